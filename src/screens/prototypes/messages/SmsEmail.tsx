/*
 * Shows the start page of the messages module: a sample list of students from which the other
 * message screens are reached. The header leads to the settings, the stats and the menu's screens,
 * and the add button to the send form. Pressing a student opens a bottom sheet instead, whose
 * Continue button goes on to the staff form.
 */
import { useRef } from 'react'
import type { StaffScreen } from '@/app/routes'
import { BottomSheet, type BottomSheetHandle } from '@/components/base/BottomSheet'
import { SheetHead } from '@/components/base/SheetHead'
import { AddButton } from '@/components/buttons/AddButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { SearchFilter } from '@/components/lists/SearchFilter'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { Tick } from '../parts/fields'
import { Sketch } from '../parts/Sketch'
import { RegisteredStudents } from './RegisteredStudents'

/**
 * Each entry carries its own target, so onMenu needs no lookup. The narrow type lets the compiler
 * check the names against the routes.
 */
const menu: { name: string; navigation: 'Module' | 'LogsSmsEmail' }[] = [
  { name: 'Module', navigation: 'Module' },
  { name: 'Logs', navigation: 'LogsSmsEmail' },
]

export function SmsEmail({ navigation }: StaffScreen<'SmsEmail'>) {
  const sheet = useRef<BottomSheetHandle>(null)
  // Used both by the rows and by the sheet's close button, so one call opens and the next closes.
  // The optional call does nothing while the sheet is not mounted.
  const toggleSheet = () => sheet.current?.togglePanel()
  // The sheet goes into over and not among the children, so it does not scroll away with the list.
  return (
    <Sketch
      header={
        <Header
          isBack
          isSetting
          isVisible
          isMenu
          title={strings.sms_email}
          menuData={menu}
          onBack={navigation.goBack}
          onSetting={() => navigation.navigate('SettingSmsEmail')}
          onStats={() => navigation.navigate('StatsEmail')}
          onMenu={entry => navigation.navigate(entry.navigation)}
        />
      }
      over={
        <>
          <AddButton go={() => navigation.navigate('SendSmsEmail')} />
          <BottomSheet ref={sheet}>
            <SheetHead title="Select Service" onClose={toggleSheet} />
            <Tick text="SMS" />
            <Tick text="Email" />
            <SubmitButton
              title="Continue"
              marginTop={Space.large}
              onPr={() => navigation.navigate('SendStaff')}
            />
          </BottomSheet>
        </>
      }
    >
      <SearchFilter />
      <Text kind="heading">Registered Student</Text>
      <RegisteredStudents onPress={toggleSheet} />
    </Sketch>
  )
}
