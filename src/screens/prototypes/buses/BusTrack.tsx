/*
 * Shows a three-tab sample list for buses and is the way into the other bus screens. The tab from
 * useTab drives three things at once: the bar, the kind of row drawn and the form the add button
 * opens. Pressing a row opens the same bus page whichever tab is shown.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { useTab } from '@/components/blocks/useTab'
import { AddButton } from '@/components/buttons/AddButton'
import { StuSta } from '@/components/buttons/StuSta'
import { Header } from '@/components/headers/Header'
import { SearchFilter } from '@/components/lists/SearchFilter'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { SameRows } from '../parts/Card'
import { SampleRow, sampleAddress, sampleDriver } from '../parts/rows'
import { Sketch } from '../parts/Sketch'

/**
 * In the order of the tab texts below. Tabs count from 1, so tab 3 (Route) takes forms[2],
 * 'AddRoute'. The const assertion keeps the names as literal route names, which navigate needs.
 */
const forms = ['AddBus', 'AssignBus', 'AddRoute'] as const

export function BusTrack({ navigation }: StaffScreen<'BusTrack'>) {
  const tab = useTab()
  // Shared by both kinds of row; no bus is passed along, as the page it opens shows fixed data.
  const viewBus = () => navigation.navigate('ViewBus')
  // Tabs 1 and 2 share the driver row; tab 3 alone gets the address row.
  return (
    <Sketch
      header={
        <Header
          isBack
          isMenu
          title="Bus Tracking"
          menuData={[{ name: 'Manage Bus' }]}
          onBack={navigation.goBack}
          onMenu={() => navigation.navigate('ManageBus')}
        />
      }
      over={<AddButton go={() => navigation.navigate(forms[tab.shown - 1])} />}
    >
      <StuSta three text1="Details" text2="Assign" text3="Route" {...tab.bar} />
      <SearchFilter />
      <SameRows times={7}>
        {tab.shown === 3 ? (
          <SampleRow number={1} name="987967" lines={[sampleAddress]} onPress={viewBus} />
        ) : (
          <SampleRow
            name={sampleDriver}
            lines={['Bus No. 07698', 'Yellow']}
            onPress={viewBus}
            end={
              <View style={styles.end}>
                <Text kind="name">Asha Rao</Text>
                <Text kind="detail">Reg No. 07698</Text>
                <Text kind="detail">50 Seats</Text>
              </View>
            }
          />
        )}
      </SameRows>
    </Sketch>
  )
}

const styles = StyleSheet.create({ end: { alignItems: 'flex-end', gap: Space.tiny } })
