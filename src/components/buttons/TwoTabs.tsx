import { View } from 'react-native'
import { Space } from '@/shared/space'
import { StuSta } from './StuSta'

interface Props {
  texts: [string, string]
  isFirst: boolean
  /** Also for the tab that is on show. */
  onChoose(isFirst: boolean): void
}

/** The switch between a screen's two halves, in its place below the header. */
export const TwoTabs = ({ texts: [text1, text2], isFirst, onChoose }: Props) => (
  <View style={{ paddingTop: Space.medium, paddingBottom: Space.tiny }}>
    <StuSta {...{ text1, text2 }} isTabSelect={isFirst} onSelectTab={tab => onChoose(tab === 1)} />
  </View>
)
