/*
 * Shows the account components in their states, with presses that do nothing where the result lies
 * outside the component. Two of the states need a component of their own, because they change when
 * pressed.
 */
import { useState } from 'react'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Couter } from '@/components/headers/Couter'
import { BirthDayPopup } from './BirthDayPopup'
import { IconRow, RowsCard } from './IconRow'
import { LanguageCards } from './LanguageCards'
import { ModuleRow } from './ModuleRow'
import { PictureField } from './PictureField'
import { TechnicalSupport } from './TechnicalSupport'

const press = () => {}

function Languages() {
  // The cards don't keep the choice themselves, so it is held here for a press to show.
  const [chosen, choose] = useState('hin')
  return <LanguageCards chosen={chosen} onChoose={choose} />
}

function Greeting() {
  // The greeting is mounted only while open: its eight seconds begin with the press, and
  // unmounting it gives the status bar its colour back.
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <SubmitButton title="Wish a happy birthday" onPr={() => setOpen(true)} />
      {isOpen && <BirthDayPopup closePopup={() => setOpen(false)} />}
    </>
  )
}

export const showcase = {
  title: 'Account',
  states: {
    rows: () => (
      <RowsCard>
        <IconRow icon="Homework" label="Homework & Assignment" badge={<Couter cnt={12} />} onPress={press} />
        <IconRow icon="Lang" label="Change Language" onPress={press} />
        <TechnicalSupport />
      </RowsCard>
    ),
    'a picture to change': () => <PictureField onPick={press} />,
    languages: Languages,
    'a birthday': Greeting,
    'a module of the menu': () => <ModuleRow id="6" name="Fees" unread={() => 2} onPress={press} />,
  },
}
