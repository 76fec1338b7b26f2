/*
 * Draws the shared body of the staff forms: a photo, one section for each group of fields, and the
 * documents. It keeps no state of its own: each control shows a part of `values` and writes that
 * part back through `set`. A row lands in the section whose key equals its `group`, and the
 * caller's children come first in the work section. Saved documents are only displayed, while
 * newly picked files go into `picked`.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { AttachmentField, LIMIT_15MB } from '@/components/blocks/AttachmentField'
import type { RecordDocument } from '@/components/blocks/DocumentsField'
import { FormFields } from '@/components/blocks/FormFields'
import { FormSection } from '@/components/blocks/FormSection'
import type { Form } from '@/components/blocks/useForm'
import { FilePreviewComponent } from '@/components/files/FilePreviewComponent'
import type { PickedFile } from '@/components/files/pickedFiles'
import { Text } from '@/components/Text'
import { listOf } from '@/shared/replies'
import { Space } from '@/shared/space'
import { titleOf } from '../../details/DocumentsCard'
import { PhotoField } from '../../PhotoField'
import { groups, type StaffField } from './fields'
import type { StaffValues } from './staffValues'

interface Props {
  /**
   * Saving and resetting stay with the caller; the fields need nothing but the values and their
   * setter.
   */
  form: Pick<Form<StaffValues>, 'values' | 'set'>
  /**
   * A row without a group, such as `designation`, matches no section and is not drawn from here.
   * It has to come in through `children`.
   */
  rows: StaffField[]
  needsPhoto?: boolean
  /** The documents that the service keeps. They stay, whatever happens on the form. */
  saved: unknown
  onOpen(file: PickedFile): void
  /** The designation, and what it brings along. */
  children: ReactNode
}

/** The photo, the fields and the documents of both staff forms. */
export function StaffFields({ form, rows, needsPhoto, saved, onOpen, children }: Props) {
  // The hint under a row waits for a value: an empty phone shows none, while "12345" fails the
  // ten-digit pattern and brings it up. Values are turned into text before the test, since they
  // may be numbers.
  const { values, set } = form
  return (
    <>
      <PhotoField
        label="Photo"
        required={needsPhoto}
        value={values.image}
        onChange={image => set({ image })}
      />
      {Object.entries(groups).map(([group, title]) => (
        <FormSection key={group} startsOpen title={title}>
          {group === 'work' && children}
          {rows
            .filter(row => row.group === group)
            .map(row => (
              <View key={row.key} style={{ gap: Space.tiny }}>
                <FormFields rows={[row]} form={form} />
                {row.check && !!values[row.key] && !row.check[0].test(`${values[row.key]}`) && (
                  <Text kind="caption" tone="bad">
                    {row.check[1]}
                  </Text>
                )}
              </View>
            ))}
        </FormSection>
      ))}
      <FormSection startsOpen title="Documents">
        {listOf<RecordDocument>(saved).map(document => (
          <FilePreviewComponent
            key={document.id}
            showSize={false}
            file={{ ...document, name: titleOf(document) }}
          />
        ))}
        <AttachmentField
          many
          replaces
          label="Add Documents"
          limit={LIMIT_15MB}
          value={values.picked}
          onChange={picked => set({ picked })}
          onOpen={onOpen}
        />
      </FormSection>
    </>
  )
}
