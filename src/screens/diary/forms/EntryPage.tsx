/*
 * Holds the parts that the diary's entry forms share: the page's frame, titled sections, a time
 * field and a message field. Each form keeps its values in an entry object and passes them down;
 * the parts here have no state and report changes through callbacks. The frame takes its title,
 * its way back and its submit from the same object.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Star } from '@/components/base/FieldLabel'
import { DateField } from '@/components/blocks/DateField'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { dateToUnix, mergeDateAndTime, UnixToDate } from '@/shared/dates'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { Entry } from './useEntry'

interface Props {
  /**
   * Asks for just the four members that don't depend on a form's values, so entries of different
   * forms fit.
   */
  entry: Pick<Entry, 'kind' | 'leave' | 'missing' | 'submit'>
  children: ReactNode
}

/** The frame of the forms of all kinds. */
export const EntryPage = ({ entry, children }: Props) => (
  <FormPage header={<Header isBack title={entry.kind} onBack={entry.leave} />} form={entry}>
    {children}
    <SubmitButton title="Next" onPr={entry.submit} />
  </FormPage>
)

interface SectionProps {
  heading?: string
  required?: boolean
  children: ReactNode
}

/**
 * An empty heading draws no title, which `Diaper` uses for its time. The star sits inside the
 * title, so `required` shows nothing without one.
 */
export const Section = ({ heading, required, children }: SectionProps) => (
  <View style={styles.section}>
    {!!heading && (
      <Text kind="heading" accessibilityRole="header">
        {heading}
        {required && <Star />}
      </Text>
    )}
    {children}
  </View>
)

interface TimeProps {
  heading?: string
  label?: string
  /** As it was picked, or as the service keeps it. */
  value: string
  onChange(time: string): void
}

/**
 * The form keeps the time as text, while the picker works with seconds. This field converts both
 * ways.
 */
export function TimeField({
  heading = 'Adjust Time Of Update',
  label = 'Select Time',
  value,
  onChange,
}: TimeProps) {
  // Gives the parts of the time, or something falsy that is passed on as the picker's value. Parts
  // of 02, 05 and pm are joined to "02:05 pm" and merged with a date, since the picker needs a
  // full moment and not a bare time.
  const clock = dateToUnix(value, 'date')
  return (
    <Section heading={heading}>
      <DateField
        mode="time"
        label={label}
        placeholder={label}
        text={value}
        value={clock && mergeDateAndTime(dateToUnix(), `${clock[0]}:${clock[1]} ${clock[2]}`)}
        onChange={seconds => onChange(UnixToDate(seconds, 'time'))}
      />
    </Section>
  )
}

interface MessageProps {
  /**
   * Described by shape, so any entry with a `message` among its values will do.
   */
  entry: { values: { message: string }; set(part: { message: string }): void }
  label?: string
  placeholder?: string
  required?: boolean
  multiline?: boolean
  /** Makes a tall box of it, in percent of the screen's height. */
  height?: number
}

/**
 * The order of the properties matters. Those in `field` come after `multiline` and can switch it
 * off, but before `value` and `onChangeText`, which they can't replace. `height` is taken out
 * first, as it is turned into a style and is no property of the text field. An empty label still
 * leaves a spoken one, because `||` falls back on the general word.
 */
export function MessageField({ entry, height, ...field }: MessageProps) {
  return (
    <TextField
      label={strings.message}
      placeholder="Enter Message"
      accessibilityLabel={field.label || strings.message}
      multiline
      {...field}
      value={entry.values.message}
      onChangeText={message => entry.set({ message })}
      style={!!height && { minHeight: h(height), textAlignVertical: 'top' }}
    />
  )
}

const styles = StyleSheet.create({ section: { gap: Space.small } })
