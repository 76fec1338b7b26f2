/*
 * Shows the base components in their various states, each under a name with a function that draws
 * it. Those that need nothing kept are written out in the list. Those that open and close have a
 * small component of their own, because a hook needs a component to live in: menus and screen
 * sheets are driven through a ref, while the modal sheet and the dialogs follow a state that the
 * sample holds.
 */
import { useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { CommonModal } from '@/components/dialogs/CommonModal'
import { CommonPopup } from '@/components/dialogs/CommonPopup'
import { AppInput } from '@/components/lists/AppInput'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'
import { AppShadowView } from './AppShadowView'
import { BottomSheet, type BottomSheetHandle } from './BottomSheet'
import { FieldRow } from './FieldRow'
import { Glyph } from './Glyph'
import { Heading } from './Heading'
import { PopupMenu, type PopupMenuHandle } from './PopupMenu'
import { SearchBox } from './SearchBox'
import { Sheet } from './Sheet'
import { Slider } from './Slider'

/**
 * The row is the menu's anchor and also what opens it, by way of the handle in `menu`. Until the
 * menu is mounted the ref is null, hence the optional call.
 */
function Menu() {
  const menu = useRef<PopupMenuHandle>(null)
  return (
    <PopupMenu
      ref={menu}
      width={240}
      anchor={
        <FieldRow
          head="Class"
          text="Choose a class"
          faded
          right={<Glyph name="down" />}
          onPress={() => menu.current?.show()}
        />
      }
    >
      <Text style={{ padding: Space.large }}>Nursery</Text>
      <Text style={{ padding: Space.large }}>Class 1</Text>
    </PopupMenu>
  )
}

/**
 * The sheet doesn't close by itself here: both `onClose` and the Apply button have to set `open`
 * back to false.
 */
function OpenSheet() {
  const [open, setOpen] = useState(false)
  return (
    <>
      <SubmitButton title="Open a sheet" onPr={() => setOpen(true)} />
      <Sheet open={open} onClose={() => setOpen(false)}>
        <FieldRow head="Section" text="A" />
        <AppInput label="Name" placeholder="Enter a name" />
        <SubmitButton title="Apply" onPr={() => setOpen(false)} />
      </Sheet>
    </>
  )
}

/**
 * `BottomSheet` fills its parent rather than the window, so the box of 300 points stands for a
 * screen and cuts off what lies outside. Without `peek` the sheet isn't built before the first
 * toggle. With 90, that much of it stays visible when closed. Open, it may take up to 220 points,
 * which leaves 80 of the box.
 */
function OwnSheet({ peek }: { peek?: number }) {
  // The sheet keeps its own open state, so the button can only ask it to toggle.
  const sheet = useRef<BottomSheetHandle>(null)
  return (
    <View style={{ height: 300, overflow: 'hidden', backgroundColor: Colors.offColor }}>
      <SubmitButton title="Toggle" margin={16} onPr={() => sheet.current?.togglePanel()} />
      <BottomSheet ref={sheet} sliderMinHeight={peek} sliderMaxHeight={220}>
        <ScrollView>
          {['Lake Road', 'Station', 'Park Street', 'Temple Square', 'School'].map(stop => (
            <Text key={stop} style={{ padding: Space.large }}>
              {stop}
            </Text>
          ))}
        </ScrollView>
      </BottomSheet>
    </View>
  )
}

function OpenDialogs() {
  // One value names the dialog on show, so the two can't be visible together, and a single `close`
  // serves both.
  const [shown, setShown] = useState('')
  const close = () => setShown('')
  return (
    <>
      <SubmitButton title="Ask about a year" onPr={() => setShown('year')} />
      <SubmitButton title="Show documents" onPr={() => setShown('documents')} />
      <CommonPopup
        visible={shown === 'year'}
        title="Change year"
        type="fees"
        year="2025-2026"
        onClickCancle={close}
        onClickConfirm={close}
      />
      <CommonModal
        visible={shown === 'documents'}
        documents={[{ title: 'Lesson plan', file_name: '/plan.pdf' }]}
        Close={close}
      />
    </>
  )
}

export const showcase = {
  title: 'Base',
  states: {
    slider: () => <Slider name="Level" maximumValue={5} step={1} value={2} />,
    // The padding is given as a property instead of within `style`, which `AppShadowView` lays
    // over the card's own look.
    card: () => (
      <AppShadowView padding={16}>
        <Text>A card</Text>
      </AppShadowView>
    ),
    'field with a menu': () => <Menu />,
    'field at work': () => <FieldRow head="Section" text="Getting sections..." busy />,
    search: () => <SearchBox placeholder="Search" />,
    sheet: () => <OpenSheet />,
    dialogs: () => <OpenDialogs />,
    'a sheet of its screen': () => <OwnSheet />,
    'a sheet that stays': () => <OwnSheet peek={90} />,
    heading: () => <Heading text="Select Class" />,
  },
}
