/*
 * Draws a cheque list from numbers made when the module loads, with a header menu, a filter sheet
 * and a calendar laid over it. Separate pieces of local state decide what is on top: showDrop for
 * the panel, showCal for the calendar and the filter handle for the sheet. Both date rows in the
 * sheet open the same calendar, which does not know which of them was pressed.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { FieldRow } from '@/components/base/FieldRow'
import { Layer } from '@/components/base/Layer'
import { Column } from '@/components/blocks/Column'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { Page } from '@/components/blocks/Page'
import { useFilter } from '@/components/blocks/useFilter'
import { Calender } from '@/components/dates/Calender'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'

/**
 * Eight numbers 37 apart, from 104521 to 104780. They differ from one another, so they can also be
 * the rows' keys.
 */
const cheques = Array.from({ length: 8 }, (_, place) => 104_521 + place * 37)
/**
 * Pressing the header's menu flips an empty panel here, and no handler for a choice among these
 * names is passed.
 */
const menu = ['Report', 'Collect', 'Cheque', 'Configuration', 'Fee Reports', 'Delete Fees'].map(name => ({
  name,
}))

/** The layout of a list of cheques, with examples. It asks for nothing and opens no other screen. */
export function ChequeFee({ navigation }: StaffScreen<'ChequeFee'>) {
  const [showDrop, setShowDrop] = useState(false)
  const [showCal, setShowCal] = useState(false)
  // No field of the sheet writes to this filter, so applying it does no more than close the sheet.
  const filter = useFilter({})
  // Cancelling, continuing and closing the layer all end here, so a picked date is dropped
  // whichever way the calendar is left.
  const hideCal = () => setShowCal(false)
  return (
    <Page>
      <Header
        isBack
        isMenu
        title={strings.cheque_details}
        onBack={navigation.goBack}
        menuData={menu}
        onMenu={() => setShowDrop(old => !old)}
      />
      <Column>
        <AppShadowView paddingHorizontal={Space.large}>
          {cheques.map((number, place) => (
            <View key={number} style={[styles.row, place > 0 && styles.ruled]}>
              <View style={styles.side}>
                <Text kind="title">{number}</Text>
                <Text kind="detail">10 October</Text>
              </View>
              <View style={styles.side}>
                <Text kind="label" align="right">
                  State Bank
                </Text>
                <Text kind="detail" align="right">
                  Balance
                </Text>
              </View>
            </View>
          ))}
        </AppShadowView>
      </Column>
      {showDrop && <AppShadowView style={styles.panel} />}
      <FilterSheet filter={filter} onReset={null} onApply={filter.close}>
        <FieldRow faded head={strings.start_date} text="Select Date" onPress={() => setShowCal(true)} />
        <FieldRow faded head={strings.end_date} text="Select Date" onPress={() => setShowCal(true)} />
      </FilterSheet>
      {showCal && (
        <Layer onClose={hideCal}>
          <Calender Cancle={hideCal} Continue={hideCal} />
        </Layer>
      )}
    </Page>
  )
}

/**
 * The panel is positioned absolutely, so it lies over the list instead of pushing it down.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Space.medium },
  ruled: { borderTopWidth: 1, borderTopColor: Colors.lineColor },
  side: { flex: 1, gap: Space.tiny },
  panel: { position: 'absolute', top: h(8), right: Space.large, width: w(51), height: h(30.54) },
})
