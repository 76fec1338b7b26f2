import { StyleSheet } from 'react-native'
import { Page } from '@/components/blocks/Page'
import { Text } from '@/components/Text'

// The service has nothing for these pages yet. The system's back action leaves them.

const Placeholder = ({ text }: { text: string }) => (
  <Page style={styles.page}>
    <Text kind="name">{text}</Text>
  </Page>
)

export const DayActivities = () => <Placeholder text=" DayActivities " />
export const DayRoutines = () => <Placeholder text=" DayRoutines " />
export const DayConfigurations = () => <Placeholder text=" DayConfigurations " />

const styles = StyleSheet.create({ page: { alignItems: 'center', justifyContent: 'center' } })
