import { useState } from 'react'
import { ProgressBar } from '@/components/base/ProgressBar'
import { FileButton } from '@/components/buttons/FileButton'
import { PackCard } from '@/components/daycare/PackCard'
import { DropdownWithLable } from '@/components/menus/DropdownWithLable'
import { TotalFeesComponent } from './TotalFeesComponent'

const years = ['2025-2026', '2026-2027'].map((label, id) => ({ id, label }))

function YearBox() {
  const [label, setLabel] = useState<string>()
  return (
    <DropdownWithLable
      Placeholder="Academic Year"
      label={label}
      dropDownData={years}
      onValueChange={year => setLabel(year.label)}
    />
  )
}

export const showcase = {
  title: 'Parts of fee screens',
  states: {
    'an amount': () => <TotalFeesComponent title="Total Fees" amount="12500" />,
    'a share': () => <ProgressBar percent={40} />,
    'a choice under its caption': () => <YearBox />,
    'a file to fetch': () => <FileButton title="Download Receipt" onPress={() => {}} />,
    'a daycare’s pack': () => (
      <PackCard pack={{ name: 'Full Day', rate: 6500, unit: 9, extra_charge: 80, isActive: true }} />
    ),
  },
}
