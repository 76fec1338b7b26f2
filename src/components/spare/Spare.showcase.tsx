import { type ComponentType, useRef } from 'react'
import { View } from 'react-native'
import { FieldRow } from '@/components/base/FieldRow'
import { Colors } from '@/shared/colors'
import { ActionBar } from './ActionBar'
import { AppDropdownSignle } from './AppDropdownSignle'
import { CheckBox } from './CheckBox'
import { CustomDRP } from './CustomDRP'
import { CustomMultiple } from './CustomMultiple'
import { E_learningCard } from './E_learningCard'
import { ImageViewer } from './ImageViewer'
import { MultiDropdown } from './MultiDropdown'
import { MultipleSection } from './MultipleSection'
import { MultipleValDropDown } from './MultipleValDropDown'
import { ParentInstallmentFeeCard } from './ParentInstallmentFeeCard'
import type { PresetMenuHandle, PresetMenuProps } from './PresetMenu'
import { ProfileImageComponent } from './ProfileImageComponent'
import { RegisterNow } from './RegisterNow'
import { SectionCopy } from './SectionCopy'
import { Testdetail } from './Testdetail'
import { TouchableWithArrow } from './TouchableWithArrow'

const nothing = () => {}
const named = (names: string[]) => names.map((name, position) => ({ id: position + 1, name }))
const teachers = named(['Anantharamakrishnan Venkatasubramanian', 'Bhavna Chaudhary', 'Deepa Nair'])
const classes = named(['Nursery', 'Class I', 'Class II'])
const sections = named(['A', 'B', 'C'])
const instalments = [1, 2].map(installment_no => ({
  installment_no,
  student_fee_schedule_id: installment_no,
  installment_amount: '11550.50',
  due_date: 1_790_000_000,
  partPayments: {
    total_amount: '11200.50',
    balance_amount: '9200.50',
    pending_fee: '21000',
    late_fee: 150,
    is_part_allowed: true,
  },
}))

function Bare({
  Menu,
  text,
  data,
}: {
  Menu: ComponentType<PresetMenuProps>
  text: string
  data: typeof teachers
}) {
  const menu = useRef<PresetMenuHandle>(null)
  return (
    <FieldRow text={text} right={<Menu ref={menu} data={data} />} onPress={() => menu.current?.showMenu()} />
  )
}

export const showcase = {
  title: 'Spare parts, which no screen draws yet',
  states: {
    'one entry': () => (
      <AppDropdownSignle label="Branch" placeholder="Select Branch" data={teachers} onItemPress={nothing} />
    ),
    'nothing to choose from': () => (
      <AppDropdownSignle label="Branch" placeholder="Select Branch" onItemPress={nothing} />
    ),
    'several entries': () => <CustomDRP place="Teachers" data={teachers} defultCustomes="[2]" />,
    'several sections': () => <MultipleSection data={sections} onSelectSection={nothing} />,
    'one entry at a time, as chips': () => (
      <MultipleValDropDown
        Title="Teachers"
        placeholder="Add a teacher"
        DropDownData={teachers}
        MultipleValues={teachers.slice(1)}
        onChangeValue={nothing}
      />
    ),
    'bare menus that keep their choice': () => (
      <>
        <Bare Menu={MultiDropdown} text="Classes" data={classes} />
        <Bare Menu={SectionCopy} text="Sections" data={sections} />
        <Bare Menu={CustomMultiple} text="Teachers" data={teachers} />
      </>
    ),
    'instalments on pages': () => (
      <ParentInstallmentFeeCard data={instalments} success={nothing} failed={nothing} />
    ),
    'a date of the screen': () => <TouchableWithArrow lable="Receipt date*" date="05 Mar, 2026" />,
    'the tick of a register': () => (
      <CheckBox custom isSelectedCheck text="Mark All Present" onPress={nothing} />
    ),
    'a person’s picture': () => <ProfileImageComponent />,
    'a plain bar': () => <ActionBar color={Colors.themeColor} title="Notice board" />,
    'a black page with a way back': () => (
      <View style={{ height: 160 }}>
        <ImageViewer navigation={{ goBack: nothing }} />
      </View>
    ),
    'tests on pages': () => <Testdetail onPress={nothing} />,
    'a call to register': () => <RegisterNow />,
    'chapters side by side': () => <E_learningCard play={nothing} />,
  },
}
