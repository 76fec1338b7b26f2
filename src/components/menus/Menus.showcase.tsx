import { type ComponentType, type ReactNode, useEffect, useRef, useState } from 'react'
import { FieldRow } from '@/components/base/FieldRow'
import { send, store } from '@/store'
import { AllInOneDropDown } from './AllInOneDropDown'
import { AppDropdownSignle } from './AppDropdownSignle'
import { ClassSectionDropdown } from './ClassSectionDropdown'
import { CommonDropdown } from './CommonDropdown'
import { CommonDynamicComponent } from './CommonDynamicComponent'
import { CustomDRP } from './CustomDRP'
import { CustomMultiple } from './CustomMultiple'
import { ForClassDropdown } from './ForClassDropdown'
import { MultiDropdown } from './MultiDropdown'
import { MultipleSection } from './MultipleSection'
import { MultipleValDropDown } from './MultipleValDropDown'
import type { Value } from './optionSearch'
import type { PresetMenuHandle, PresetMenuProps } from './PresetMenu'
import { SectionCopy } from './SectionCopy'
import { SubjectDropdown } from './SubjectDropdown'

const nothing = () => {}
const teachers = [
  'Anantharamakrishnan Venkatasubramanian',
  'Bhavna Chaudhary',
  'Deepa Nair',
  'Fatima Sheikh',
  'Gurpreet Kaur',
  'Harish Iyer',
  'Imran Qureshi',
  'Jaya Menon',
  'Kavita Deshpande',
  'Latha Ramaswamy',
].map((name, position) => ({ id: position + 1, name }))
const classes = ['Nursery', 'Class I', 'Class II'].map((name, position) => ({ id: position + 1, name }))
const sections = ['A', 'B', 'C'].map((name, position) => ({ id: position + 1, name }))
const options = teachers.map(({ id, name }) => ({ id, label: name }))

function Held({ start, ...props }: { start?: Value } & Partial<React.ComponentProps<typeof CommonDropdown>>) {
  const [value, setValue] = useState(start)
  return <CommonDropdown options={options} {...props} value={value} onValueChange={setValue} />
}

/** The staff's home page brings the classes; this page may be opened without it. */
function WithClasses({ children }: { children: ReactNode }) {
  useEffect(() => {
    if (store.getState().AppDataReducer.classes.length === 0) send({ type: 'ADD_CLASSES', classes })
  }, [])
  return children
}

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
  title: 'Menus',
  states: {
    'one entry': () => (
      <AppDropdownSignle label="Branch" placeholder="Select Branch" data={teachers} onItemPress={nothing} />
    ),
    'nothing to choose from': () => (
      <AppDropdownSignle label="Branch" placeholder="Select Branch" onItemPress={nothing} />
    ),
    'one entry, required': () => (
      <ClassSectionDropdown singleWithCustom lable="Payment Mode" data={teachers} setID={nothing} />
    ),
    'one entry, locked': () => (
      <ClassSectionDropdown singleWithCustomCC lable="Category" lableX="Full day care" data={teachers} />
    ),
    'several entries': () => (
      <ClassSectionDropdown
        multipleWithCustom
        place="Subject"
        customData={teachers}
        defultCustomes="[1,2]"
        onCustomValueChange={nothing}
      />
    ),
    'class and section': () => (
      <WithClasses>
        <ClassSectionDropdown setClassID={nothing} setSectionID={nothing} />
      </WithClasses>
    ),
    'a class and its sections': () => (
      <ClassSectionDropdown multipleSectionsSingleClass lable="Select Class" />
    ),
    'fee types': () => <ForClassDropdown multipleWithCustom place="Select fee type" customData={null} />,
    'teachers as chips': () => (
      <AllInOneDropDown label="Teachers" data={teachers} defaultIds="[1,2,3,4,5,6]" onItemChange={nothing} />
    ),
    'one teacher': () => (
      <AllInOneDropDown single label="Designation" data={teachers} onItemChange={nothing} />
    ),
    'classes with sections': () => <AllInOneDropDown isClassSection label="Classes" />,
    'searched under the field': () => <Held label="Category" placeholder="Select a category" required />,
    'searched on a page': () => (
      <Held label="Route" placeholder="Select a route" isSearchAllowed multiSelect start={[1, 2]} />
    ),
    'several, with an error': () => (
      <Held label="Service" multiSelect start={[3]} error="Please select a service" />
    ),
    'without options': () => (
      <Held label="Service" placeholder="Select a service" options={[]} searchable={false} />
    ),
    'not now': () => <Held label="Service" placeholder="Select a service" disabled />,
    'several, under the names of forms': () => (
      <CustomDRP place="Teachers" data={teachers} defultCustomes="[2]" />
    ),
    'several sections': () => <MultipleSection data={sections} onSelectSection={nothing} />,
    'one entry at a time, as chips': () => (
      <MultipleValDropDown
        Title="Teachers"
        placeholder="Add a teacher"
        DropDownData={teachers}
        MultipleValues={teachers.slice(1, 3)}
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
    'a class and its subjects': () => (
      <WithClasses>
        <SubjectDropdown />
      </WithClasses>
    ),
    'a field of the school’s own': () => (
      <CommonDynamicComponent type="text" label="House" onChange={nothing} />
    ),
  },
}
