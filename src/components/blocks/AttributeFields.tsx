/*
 * Draws an input for each attribute that takes no file, and reports an edit as a whole new array.
 * File attributes are skipped only while drawing, so positions still match `value` and their
 * entries survive every change.
 */
import { memo } from 'react'
import { CommonDynamicComponent } from '@/components/menus/CommonDynamicComponent'
import { type Attribute, isFile } from './attributes'

interface Props {
  value: Attribute[]
  /**
   * Same length and order as `value`; untouched entries remain the same objects.
   */
  onChange(attributes: Attribute[]): void
}

/** The fields that the school has added, but for those that take a document. */
export const AttributeFields = memo(({ value, onChange }: Props) =>
  value.map(
    (attribute, position) =>
      !isFile(attribute) && (
        <CommonDynamicComponent
          key={attribute.attribute_name}
          type={attribute.attribute_type}
          label={attribute.attribute_name}
          defaultVal={attribute.attribute_value ?? ''}
          data={attribute.options}
          onChange={attribute_value =>
            onChange(value.map((each, at) => (at === position ? { ...each, attribute_value } : each)))
          }
        />
      ),
  ),
)
