/*
 * Lays documents out as cards in two columns and takes them away after a question. The list
 * belongs to the parent: a card's events come back as callbacks with a position, and the parent's
 * new list brings the change. A document with an id is first deleted through the service, one
 * without is dropped from the list directly. While a deletion runs, the parent is told so through
 * setApiCall, and a card whose isRemoving is set shows a spinner in place of its buttons.
 */
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text, TextInput } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { useLatest } from '@/platform/useLatest'
import { failureText, Services } from '@/services'
import { Colors, inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'
import { nameFormater } from '@/shared/text'
import { TextKinds } from '@/shared/textKinds'

interface AttachedDocument {
  /** Only what the service keeps has one. */
  id?: number | string
  /**
   * The card shows this first; an empty or absent title falls back to name, then to an empty
   * string.
   */
  title?: string
  name?: string
  /**
   * Opening a card prefers this address to uri.
   */
  file_name?: string
  uri?: string
  isRemoving?: boolean
}

interface CardProps {
  /** The detailed card, which is opened by a press and can be given another name. */
  ctom?: boolean
  /**
   * Has an effect only together with ctom, as does hideRemove.
   */
  editable?: boolean
  hideRemove?: boolean
  viewOnly?: boolean
}

interface Props extends CardProps {
  documents: AttachedDocument[]
  removeFile: (position: number) => void
  /**
   * Called with true before the service is asked and with false after it has answered, whether it
   * agreed or refused. The two positions can differ for the same document.
   */
  setApiCall: (position: number, isBusy: boolean) => void
  onTextChange?: (text: string, position: number) => void
  handlePress?: (address?: string) => void
  /** The documents belong to a member of the staff. */
  staff?: boolean
}

/** The documents of a profile. The form keeps the list and changes it when it is told to. */
export function RenderSelectedDocument({ documents, removeFile, setApiCall, staff, ...props }: Props) {
  // A removal that waits for the service still holds the documents of the render it began in, so
  // the current list is read through this ref.
  const listed = useLatest(documents)
  const remove = async ({ id }: AttachedDocument, position: number) => {
    // Without an id there is nothing to delete at the service, so neither the busy state nor a
    // failure can arise.
    if (!id) return removeFile(position)
    // Another document may have gone in the meantime.
    const place = () => listed.current.findIndex(each => each.id === id)
    const call = staff ? Services.deleteStaffDocumentAdmin : Services.studentDocumentDestroyAdmin
    setApiCall(position, true)
    try {
      await call({ id })
      // The busy state ends before the removal, while the document still has a place. With
      // documents 1, 2, 3 and 1 gone meanwhile, document 2 is looked up at 0 although it was
      // pressed at 1.
      setApiCall(place(), false)
      removeFile(place())
    } catch (reason) {
      setApiCall(place(), false)
      // The document stays in the list, so the user can try again.
      alert(failureText(reason))
    }
  }
  // Nothing happens before Yes; No has no handler and only ends the question.
  const ask = (document: AttachedDocument, position: number) =>
    alert('Confirmation', 'Are you sure want to remove this document?', [
      { text: 'Yes', onPress: () => remove(document, position) },
      { text: 'No' },
    ])
  return (
    <View style={styles.grid}>
      {documents.map((document, position) => (
        <AppShadowView key={document.id ?? document.uri ?? document.file_name} style={styles.card}>
          {document.isRemoving ? (
            <View style={styles.busy}>
              <ActivityIndicator size="small" color={inkOf()} />
              <Text kind="body">Removing file...</Text>
            </View>
          ) : (
            <Card
              {...props}
              name={document.title || document.name || ''}
              onOpen={
                props.ctom && props.handlePress
                  ? () => props.handlePress?.(document.file_name || document.uri)
                  : undefined
              }
              onRename={text => props.onTextChange?.(text, position)}
              onRemove={() => ask(document, position)}
            />
          )}
        </AppShadowView>
      ))}
    </View>
  )
}

interface CardActions extends CardProps {
  name: string
  onOpen?: () => void
  onRename: (text: string) => void
  onRemove: () => void
}

/**
 * With ctom and editable the name moves out of the pressable area into a text field, so that
 * typing doesn't open the document. The frame marks the name in the ctom card unless viewOnly is
 * set. The Remove button is at least 40 high: if h(4) gives 32, it gets 40.
 */
const Card = ({
  ctom,
  editable = false,
  hideRemove,
  viewOnly,
  name,
  onOpen,
  onRename,
  onRemove,
}: CardActions) => (
  <>
    <Press name={`Open ${name}`} style={styles.open} onPress={onOpen}>
      <Image source={MyImages.document} resizeMode="contain" style={styles.picture} />
      {!(ctom && editable) && (
        <Text numberOfLines={1} style={[styles.name, ctom && !viewOnly && styles.framed]}>
          {nameFormater(name)}
        </Text>
      )}
    </Press>
    {ctom && editable && (
      <TextInput
        accessibilityLabel="Name of the document"
        value={name}
        onChangeText={onRename}
        style={[styles.name, !viewOnly && styles.framed]}
      />
    )}
    {!(ctom && hideRemove) && <SubmitButton title="Remove" onPr={onRemove} height={Math.max(h(4), 40)} />}
  </>
)

/**
 * Two cards of 47.5% take 95% of a row, and space-between leaves the other 5% as the gap.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: Space.large },
  card: { width: '47.5%', padding: Space.medium, backgroundColor: 'white' },
  busy: { flex: 1, minHeight: 140, alignItems: 'center', justifyContent: 'center', gap: Space.medium },
  open: { alignItems: 'center', gap: Space.medium },
  picture: { height: 80, width: '100%' },
  name: {
    ...TextKinds.detail,
    color: Colors.blackColor,
    alignSelf: 'stretch',
    padding: Space.small,
    textAlign: 'center',
  },
  framed: { borderWidth: 1, borderColor: Colors.BorderColorFirst, borderRadius: Radius.small },
})
