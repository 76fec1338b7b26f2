/*
 * Keeps the state of choosing students for a mass sending of their details, and draws the bar that
 * controls it. The page calls useSending with its rows, ticks students through choice, and spreads
 * the whole result into SendBar. The mode says whether choosing is on, and choice holds the ticked
 * ids.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { useChoice } from '@/components/blocks/useChoice'
import { IconPress } from '@/components/headers/IconPress'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { TickLine } from '../TickLine'
import { type StudentRow, useStudentActions } from './student'

/** The students whose details are to be sent. They stay chosen over searches and tabs. */
export function useSending(rows: StudentRow[]) {
  const [mode, setMode] = useState({ isOn: false, isAll: false })
  const choice = useChoice(rows, student => student.id, { keep: true })
  const { sendDetails } = useStudentActions()
  // Clears the ticks as well as the mode. Since keep holds ticks over a change of rows, they would
  // otherwise still be there at the next begin.
  const end = () => {
    choice.all(false)
    setMode({ isOn: false, isAll: false })
  }
  return {
    ...mode,
    choice,
    end,
    begin: () => setMode({ isOn: true, isAll: false }),
    // Both calls read the isAll of the last draw: if it is false, the rows are ticked and the flag
    // turns true.
    toggleAll() {
      choice.all(!mode.isAll)
      setMode({ isOn: true, isAll: !mode.isAll })
    },
    // The function end goes along as a callback, so choosing stops through sendDetails. With
    // nothing ticked there is just the alert, and the bar stays.
    send: () => (choice.ids.length > 0 ? sendDetails(choice.ids, end) : alert('Please select students!')),
  }
}

export const SendBar = ({ isAll, toggleAll, choice, end, send }: ReturnType<typeof useSending>) => (
  <View style={styles.bar}>
    <TickLine text="Select All" checked={isAll} style={styles.all} onPress={toggleAll} />
    {choice.ids.length > 0 && <Text kind="detail">{`${choice.ids.length} selected`}</Text>}
    <IconPress name="End selection" onPress={end}>
      <Glyph name="close" />
    </IconPress>
    <IconPress name="Send" onPress={send}>
      <AppSvgIcon name="send" fill={inkOf()} />
    </IconPress>
  </View>
)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: Space.small, paddingLeft: Space.large },
  all: { flex: 1 },
})
