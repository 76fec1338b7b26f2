/*
 * Gives a family the form for a new feedback: a category where there are any, the text and
 * optional files. `useForm` holds the values, while `lacks` holds which required fields were found
 * empty. `send` checks first and calls `submit` only when nothing is missing; `save` then builds
 * the request, and `ok` goes back. Files come from the picker through `take`, which checks their
 * size.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { FieldLabel } from '@/components/base/FieldLabel'
import { LIMIT_15MB } from '@/components/blocks/AttachmentField'
import { FormPage } from '@/components/blocks/FormPage'
import { useForm } from '@/components/blocks/useForm'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { DocumentPickerModal, type PickedFile } from '@/components/files/DocumentPickerModal'
import { FilePreviewComponent } from '@/components/files/FilePreviewComponent'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { CommonDropdown } from '@/components/menus/CommonDropdown'
import { Text, TextInput } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { strings } from '@/shared/strings'
import { TextKinds } from '@/shared/textKinds'
import { FileUploadBox } from './FileUploadBox'
import { useCategories } from './useCategories'

/** A family writes to the school. */
export function GlobalFeedback({ navigation }: ParentScreen<'GlobalFeedback'>) {
  const categories = useCategories()
  const [isPicking, setPicking] = useState(false)
  // Both start as false, so no field is marked before the family has tried to send.
  const [lacks, setLacks] = useState({ category: false, comment: false })
  const { values, set, submit } = useForm({
    start: { category: '' as string | number, comment: '', files: [] as PickedFile[] },
    // Files become keys of their own: two of them go out as `attachment[0]` and `attachment[1]`.
    // `category_id` is sent in any case, as an empty text when nothing was chosen, but `category`
    // only where the choice is shown.
    save: ({ category, comment, files }) =>
      Services.addFeedbackParent({
        comment,
        category_id: category,
        ...(categories.isShown && { category }),
        ...Object.fromEntries(files.map((file, position) => [`attachment[${position}]`, file])),
      }),
    ok: () => navigation.goBack(),
  })
  const { category, comment, files } = values

  const send = () => {
    // A comment of spaces or line breaks counts as missing, though the trimmed text is used for
    // this check only and the comment goes out as typed. The category counts only while its
    // dropdown is shown, since nobody could fill in a hidden field. It is compared with '' so that
    // an id of 0 still counts as chosen.
    const missing = { category: categories.isShown && category === '', comment: !comment.trim() }
    setLacks(missing)
    // Goes by `missing` and not by `lacks`, whose new value is seen only at the next render.
    if (!missing.category && !missing.comment) submit()
  }
  // One file over the limit turns the whole pick down, and the files chosen before stay. A pick
  // that passes replaces them and is not added to them.
  const take = (picked: PickedFile[]) =>
    picked.some(({ size = 0 }) => size > LIMIT_15MB.bytes)
      ? alert(LIMIT_15MB.textOfMany ?? LIMIT_15MB.text)
      : set({ files: picked })

  // Only the first file has a preview, and removing it brings up the next: of a, b and c, taking a
  // away shows b and leaves b and c to be sent.
  return (
    <FormPage header={<HeaderWithCart isBack title={strings.add_feedback} onBack={navigation.goBack} />}>
      {categories.isShown && (
        <Field label="Category" required>
          <CommonDropdown
            placeholder={strings.select_category || 'Select Category'}
            customStyle={styles.categories}
            options={categories.options}
            disabled={categories.loading}
            value={category}
            error={lacks.category ? 'Category is required' : undefined}
            onValueChange={category => {
              // Choosing clears this field's mark alone; the comment's mark stays until its own
              // text changes.
              set({ category })
              setLacks({ ...lacks, category: false })
            }}
          />
          {categories.loading && <Text kind="detail">Loading categories...</Text>}
        </Field>
      )}
      <Field label="Your feedback" required>
        <TextInput
          multiline
          accessibilityLabel="Your feedback"
          placeholder="Write your feedback here..."
          value={comment}
          onChangeText={comment => {
            // Any change clears the mark, even one that leaves the text blank, because the next
            // press of Submit checks again.
            set({ comment })
            setLacks({ ...lacks, comment: false })
          }}
          style={[styles.comment, lacks.comment && styles.lacking]}
        />
        {lacks.comment && (
          <Text kind="caption" tone="bad">
            Feedback is required
          </Text>
        )}
      </Field>
      <Field label="Attach Documents " note="(Optional)">
        <FileUploadBox disabled={categories.loading} onPress={() => setPicking(true)} />
        {files.length > 0 && (
          <FilePreviewComponent
            file={files[0]}
            showSize={false}
            onRemove={() => set({ files: files.slice(1) })}
          />
        )}
      </Field>
      <SubmitButton title="Submit Feedback" onPr={send} />
      {isPicking && (
        <DocumentPickerModal
          multiple
          isChoosFile
          mediaType="any"
          type="any"
          onPicked={take}
          onClose={() => setPicking(false)}
        />
      )}
    </FormPage>
  )
}

interface FieldProps {
  label: string
  note?: string
  required?: boolean
  children: ReactNode
}

/**
 * `required` only reaches the label. The check itself is in `send`, so the two have to be kept in
 * step.
 */
const Field = ({ label, note, required, children }: FieldProps) => (
  <View style={styles.field}>
    <FieldLabel required={required}>
      {label}
      {!!note && <Text kind="caption">{note}</Text>}
    </FieldLabel>
    {children}
  </View>
)

/**
 * `TextKinds.name` is spread first so that the values after it win. `lacking` changes nothing but
 * the border's colour, so a marked box keeps its size.
 */
const styles = StyleSheet.create({
  field: { gap: Space.small },
  categories: { marginTop: 0 },
  comment: {
    ...TextKinds.name,
    minHeight: h(20),
    maxHeight: h(50),
    padding: Space.medium,
    borderWidth: 1,
    borderColor: Colors.BorderColorFirst,
    borderRadius: Radius.medium,
    textAlignVertical: 'top',
  },
  lacking: { borderColor: StatusColors.bad.fill },
})
