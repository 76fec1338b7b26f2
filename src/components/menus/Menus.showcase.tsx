/*
 * Shows the menus of this folder in named states, each a function that renders one example with
 * fixed data. Menus that need a value held for them are wrapped in a component with its own state,
 * and those that read the classes from the store are wrapped in one that fills it first if needed.
 * The remaining callbacks do nothing, so a pick there goes no further than the menu itself.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { send, store } from '@/store'
import { AllInOneDropDown } from './AllInOneDropDown'
import { ClassSectionDropdown } from './ClassSectionDropdown'
import { CommonDropdown } from './CommonDropdown'
import { CommonDynamicComponent } from './CommonDynamicComponent'
import { ForClassDropdown } from './ForClassDropdown'
import type { Value } from './optionSearch'
import { SubjectDropdown } from './SubjectDropdown'

const nothing = () => {}
/**
 * Ids start at 1, in the order of the names, so a default such as "[1,2]" below means the first
 * two teachers.
 */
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
/**
 * The same people with `label` in place of `name`, the text that `CommonDropdown` shows for an
 * option.
 */
const options = teachers.map(({ id, name }) => ({ id, label: name }))

/**
 * Order matters in the spread: a state may replace `options`, as the one without options does with
 * an empty list, but `value` and `onValueChange` come last so the state held here is always the
 * one in use.
 */
function Held({ start, ...props }: { start?: Value } & Partial<React.ComponentProps<typeof CommonDropdown>>) {
  const [value, setValue] = useState(start)
  return <CommonDropdown options={options} {...props} value={value} onValueChange={setValue} />
}

/** The staff's home page brings the classes; this page may be opened without it. */
function WithClasses({ children }: { children: ReactNode }) {
  useEffect(() => {
    // Classes already in the store are kept; the samples go in only when there are none. The
    // effect runs after the first render, so the children must cope with an empty list until the
    // store changes.
    if (store.getState().AppDataReducer.classes.length === 0) send({ type: 'ADD_CLASSES', classes })
  }, [])
  return children
}

/**
 * The states are functions, so no example is built until its own is called. Defaults for
 * `ClassSectionDropdown` and `AllInOneDropDown` are written as JSON texts of ids, while `Held`
 * takes a plain list: `start={[1, 2]}` shows "2 items selected".
 */
export const showcase = {
  title: 'Menus',
  states: {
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
