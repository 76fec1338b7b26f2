/*
 * Tells the user to contact the school, with the phone number and email address from the store's
 * app data.
 */
import { StyleSheet, View } from 'react-native'
import { Space } from '@/shared/space'
import { useStore } from '@/store'
import { BlockingCard, LabelledLine } from './BlockingCard'

export function SchoolClosedPopup() {
  // While there is no app data, both labels stand without a value.
  const school = useStore(state => state.AppDataReducer.appData)
  return (
    <BlockingCard title="Please contact your school admin.">
      <View style={styles.contacts}>
        <LabelledLine label="Mobile : " text={school?.app_phone} />
        <LabelledLine label="Email : " text={school?.app_email} />
      </View>
    </BlockingCard>
  )
}

const styles = StyleSheet.create({ contacts: { marginTop: Space.large, gap: Space.tiny } })
