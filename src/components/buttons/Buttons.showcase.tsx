import { useState } from 'react'
import { View } from 'react-native'
import type { StaffReach } from '@/app/routes'
import { AddButton } from './AddButton'
import { CheckBox } from './CheckBox'
import { CloseButton } from './CloseButton'
import { CollapseIcon } from './CollapseIcon'
import { CommonPlusWithMenu, type MenuEntry } from './CommonPlusWithMenu'
import { DisabledButton } from './DisabledButton'
import { IconTabs } from './IconTabs'
import { Lable } from './Lable'
import { Number as Step } from './Number'
import { PlusMenu } from './PlusMenu'
import { QuietButton } from './QuietButton'
import { RemoveButton } from './RemoveButton'
import { SelectedItemView } from './SelectedItemView'
import { StuSta } from './StuSta'
import { SubmitButton } from './SubmitButton'
import { SubmitButtonWithLoader } from './SubmitButtonWithLoader'
import { TopTabs } from './TopTabs'
import { TypeLable } from './TypeLable'

const press = () => {}
const menu: MenuEntry[] = [
  { name: 'Add Student', navigation: 'AddStudent' },
  { name: 'Profile change requests', navigation: 'ProfileChangeRequest', cts: 3 },
  { name: 'Import', navigation: 'StudentInfo', cts: 12 },
]

function Tabs() {
  const [first, setFirst] = useState(true)
  return (
    <StuSta
      text1="History"
      text2="ദിവസേന പരിപാലനം"
      showCnt
      counter={12}
      isTabSelect={first}
      onSelectTab={tab => setFirst(tab === 1)}
    />
  )
}

function Ticks() {
  const [on, setOn] = useState(true)
  const toggle = () => setOn(!on)
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
      <CheckBox text="Select All" isSelectedCheck={on} onPress={toggle} right />
      <CheckBox text="Off" isSelectedCheck={!on} onPress={toggle} />
      <CheckBox text="Monthly" radio isSelectedCheck={on} onPress={toggle} />
      <CheckBox text="Yearly" radio isSelectedCheck={!on} onPress={toggle} />
    </View>
  )
}

export const showcase = {
  title: 'Buttons',
  states: {
    submit: () => <SubmitButton title="Save" onPr={press} />,
    'submit, loading and off': () => (
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <SubmitButton title="Save" isLoading flex={1} />
        <SubmitButton title="Save" disabled flex={1} />
        <SubmitButtonWithLoader flex={1} backgroundColor="white" />
      </View>
    ),
    'the second choice': () => <QuietButton title="Cancel" onPr={press} />,
    'two tabs': () => <Tabs />,
    'three tabs': () => <StuSta three text1="Today" text2="Upcoming" text3="Past" onSelectTab={press} />,
    'tabs within a tab': () => (
      <IconTabs
        tabs={[
          { id: 1, icon: 'IN', text: 'In Entry' },
          { id: 2, icon: 'OUT', text: 'Out Entry' },
        ]}
        shown={1}
        onSelect={press}
      />
    ),
    labels: () => (
      <>
        <Lable Lable="Attachments" isRightLable RightLable="See all" onRightPress={press} />
        <Lable
          Lable="Guardians"
          isRightLableWithPlus
          onPress={press}
          isRightLableWithMinus
          onPressX={press}
        />
      </>
    ),
    tags: () => (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        <TypeLable lable="0" horizontal />
        <TypeLable ctom text="Approved" color="#01A885" />
        <TypeLable ctom text="Pending" color="#EFC244" borderWidth={0} />
        <TypeLable ctom text="Rejected" color="red" />
      </View>
    ),
    'tick boxes': () => <Ticks />,
    'form rows': () => (
      <View style={{ flexDirection: 'row', gap: 10 }}>
        <CloseButton plus onPress={press} />
        <CloseButton onPress={press} />
        <RemoveButton onPress={press} />
        <Step number="1" index={0} isTabSelect onSelect={press} />
        <Step number="2" index={3} onSelect={press} />
      </View>
    ),
    'a marked card': () => (
      <View style={{ height: 90, borderRadius: 15, backgroundColor: 'white' }}>
        <SelectedItemView style onPress={press} />
      </View>
    ),
    'add, with a menu, without the right, with actions': () => (
      <View style={{ height: 90 }}>
        <AddButton go={press} />
        <View style={{ position: 'absolute', right: 72, bottom: 0 }}>
          <CommonPlusWithMenu<StaffReach>
            menu={menu}
            counters={3}
            navigation={{ navigate: press } as never}
          />
        </View>
        <View style={{ position: 'absolute', right: 144, bottom: 0 }}>
          <DisabledButton text="Only the office adds students." />
        </View>
        <View style={{ position: 'absolute', right: 216, bottom: 0 }}>
          <PlusMenu entries={[{ name: 'Absence notes', count: 2, run: press }]} />
        </View>
      </View>
    ),
    'tabs under a header': () => <TopTabs isTabSelect text1="Pending" text2="Paid" onSelectTab={press} />,
    'open and close': () => (
      <>
        <CollapseIcon onPress={press} />
        <CollapseIcon isExpanded onPress={press} />
      </>
    ),
  },
}
