/*
 * Shows a mock page for sending messages, either through a form on the first tab or through a
 * student list on the second. The tab swaps the whole body, so the hidden half is unmounted. The
 * ticks are therefore kept by the screen, while the buttons run an empty action.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { TextField } from '@/components/blocks/TextField'
import { useTab } from '@/components/blocks/useTab'
import { QuietButton } from '@/components/buttons/QuietButton'
import { StuSta } from '@/components/buttons/StuSta'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { SearchFilter } from '@/components/lists/SearchFilter'
import { Card } from '../parts/Card'
import { Captioned, MenuField, TickLine } from '../parts/fields'
import { SideBySide } from '../parts/rows'
import { nothing, Sketch } from '../parts/Sketch'
import { RegisteredStudents } from './RegisteredStudents'

export function SendSmsEmail({ navigation }: StaffScreen<'SendSmsEmail'>) {
  const tab = useTab()
  // Kept here and not in Tick, because the form's card unmounts on the second tab. If Plain is
  // unticked, it is still unticked after a visit to "Send To User"; inside Tick it would start
  // afresh.
  const [isPlain, setPlain] = useState(true)
  // TickLine hands over the value already flipped, so the setter can be passed as it is: from
  // false, a press calls setUnicode(true).
  const [isUnicode, setUnicode] = useState(false)
  const [isForAll, setForAll] = useState(true)
  return (
    <Sketch header={<SimpleHeader isBack title="Send SMS/Email" onBack={navigation.goBack} />}>
      <StuSta text1="Send To Any" text2="Send To User" {...tab.bar} />
      {tab.shown === 1 ? (
        <Card>
          <SideBySide>
            <QuietButton title="Upload CSV" flex={1} onPr={nothing} />
            <QuietButton title="Import" flex={1} onPr={nothing} />
          </SideBySide>
          <TextField label="Student Message" placeholder="Enter Student Message" />
          <Captioned label="SMS Type">
            <SideBySide>
              <TickLine text="Plain" isTicked={isPlain} onChange={setPlain} />
              <TickLine text="Unicode" isTicked={isUnicode} onChange={setUnicode} />
            </SideBySide>
          </Captioned>
          <Captioned label="Select :">
            <TickLine text="Send To All" isTicked={isForAll} onChange={setForAll} />
          </Captioned>
          <MenuField label="Select Class* " text="Playground" entries={6} />
          <SubmitButton title="Send" onPr={nothing} />
        </Card>
      ) : (
        <>
          <SearchFilter />
          <RegisteredStudents />
        </>
      )}
    </Sketch>
  )
}
