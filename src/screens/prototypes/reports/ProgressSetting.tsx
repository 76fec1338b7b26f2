/*
 * Shows one fixed grade, given to SameRows to be repeated seven times, below a heading. The add
 * button is passed through over, apart from the rows, and leads to AddSettingResult, while the
 * header goes back. The grade, its range and its caption are literals, so nothing is loaded.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AddButton } from '@/components/buttons/AddButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { SameRows } from '../parts/Card'
import { Sketch } from '../parts/Sketch'

export const ProgressSetting = ({ navigation }: StaffScreen<'ProgressSetting'>) => (
  <Sketch
    header={<SimpleHeader isBack title="Settings" onBack={navigation.goBack} />}
    over={<AddButton go={() => navigation.navigate('AddSettingResult')} />}
  >
    <Text kind="heading">Category</Text>
    <SameRows times={7}>
      <View style={styles.grade}>
        <Text kind="name">NOT SATISFACTORY</Text>
        <Text kind="detail">Grade : D</Text>
        <Text kind="detail">Range 0 - 4</Text>
      </View>
    </SameRows>
  </Sketch>
)

const styles = StyleSheet.create({ grade: { gap: Space.tiny } })
