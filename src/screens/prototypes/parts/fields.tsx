/*
 * Holds the form parts that the mock screens are built from. They react to touch, opening a menu,
 * a calendar or flipping a tick, but hand no chosen menu entry or day back to the screen. Ticks
 * come in two forms: one keeps its own state, the other leaves it to the caller, and the first is
 * built on the second.
 */
import { type ReactNode, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FieldRow } from '@/components/base/FieldRow'
import { Glyph } from '@/components/base/Glyph'
import { Layer } from '@/components/base/Layer'
import { Press } from '@/components/base/Press'
import { CheckBox } from '@/components/buttons/CheckBox'
import { Calender } from '@/components/dates/Calender'
import { AppImage } from '@/components/lists/AppImage'
import { DropDown, type DropDownHandle } from '@/components/menus/DropDown'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import { nothing } from './Sketch'

/**
 * Tells a prompt from a value by its first word: "Select Day" is faded, "Yes" and "Playground" are
 * not. The check is case-sensitive.
 */
const isHint = (text: string) => text.startsWith('Select')

/** A row whose menu has some blank entries. Picking one changes nothing. */
export function MenuField({ label, text, entries }: { label: string; text: string; entries: number }) {
  // The row opens the menu through this handle, so a press anywhere on the row works. Before the
  // menu is mounted the optional call does nothing.
  const menu = useRef<DropDownHandle>(null)
  // Entries carry an id and no name: 2 gives ids 0 and 1, and 0 gives an empty menu.
  const blanks = Array.from({ length: entries }, (_, id) => ({ id }))
  return (
    <FieldRow
      head={label}
      text={text}
      faded={isHint(text)}
      right={<DropDown ref={menu} data={blanks} />}
      onPress={() => menu.current?.showMenu()}
    />
  )
}

/** A row that opens the date card. No day is taken from it. */
export function DayField({ label, text }: { label: string; text: string }) {
  const [showCal, setShowCal] = useState(false)
  const close = () => setShowCal(false)
  // The layer is mounted just while showCal is true, so the calendar starts anew at each opening.
  // Cancelling, continuing and closing the layer all run the same close.
  return (
    <>
      <FieldRow
        head={label}
        text={text}
        faded={isHint(text)}
        right={<Glyph name="down" size={20} color={Colors.blackColor} />}
        onPress={() => setShowCal(true)}
      />
      {showCal && (
        <Layer onClose={close}>
          <Calender Cancle={close} Continue={close} />
        </Layer>
      )}
    </>
  )
}

/** A box that keeps its own tick. */
export function Tick({ text, ticked = false }: { text: string; ticked?: boolean }) {
  // The prop is read on the first render alone; changing it later does not move the tick, and
  // unmounting loses it.
  const [isTicked, setTicked] = useState(ticked)
  return <TickLine text={text} isTicked={isTicked} onChange={setTicked} />
}

/** A box whose tick the screen keeps. */
export const TickLine = (props: { text: string; isTicked: boolean; onChange(isTicked: boolean): void }) => (
  <CheckBox
    right
    justifyContent="flex-start"
    minHeight={Space.huge + Space.small}
    text={props.text}
    isSelectedCheck={props.isTicked}
    onPress={() => props.onChange(!props.isTicked)}
  />
)

/** A caption over whatever is no field of its own. */
export const Captioned = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.captioned}>
    <Text kind="detail">{label}</Text>
    {children}
  </View>
)

/**
 * The camera button is placed against the outer View, whose padding makes it larger than the
 * picture, so the button sits over the picture's lower right corner and juts out past it.
 */
export const PhotoBox = () => (
  <View style={styles.photo}>
    <AppImage source={MyImages.fav} style={styles.picture} />
    <Press name="Camera" style={[styles.camera, { backgroundColor: Colors.themeColor }]} onPress={nothing}>
      <AppSvgIcon name="Camera" fill={inkFor('onSchool')} />
    </Press>
  </View>
)

/**
 * The const assertion keeps 'center' a literal type; as a plain string it would not fit React
 * Native's style types.
 */
export const boxed = {
  minHeight: 48,
  justifyContent: 'center',
  paddingHorizontal: Space.medium,
  borderWidth: 1,
  borderColor: Colors.borderLineColor,
  borderRadius: Radius.medium,
} as const

const styles = StyleSheet.create({
  captioned: { gap: Space.small },
  photo: { alignSelf: 'center', padding: Space.medium },
  picture: { width: 140, height: 140, borderRadius: Radius.medium },
  camera: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.round,
  },
})
