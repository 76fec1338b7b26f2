import { useOptions } from '@/components/blocks/useOptions'
import { useRecord } from '@/components/blocks/useRecord'
import { brand } from '@/platform/brand'
import { WhiteLabelConfig } from '@/sdk/config'
import { Services } from '@/services'
import { type Id, sameId } from '@/store/records'

interface Category {
  id?: Id
  value?: Id
  name?: string
  label?: string
}

const asOptions = (rows: Category[]) =>
  rows.map(({ id, value, name, label }) => ({ label: name || label || '', value: id ?? value ?? name ?? '' }))

/** The categories of a feedback. Only one build has any, and only where the school has switched them on. */
export function useCategories() {
  const settings = useRecord(
    () => Services.getFeedbackCategorySettingsDetails<{ use_category?: unknown }>(),
    {
      skip: !sameId(WhiteLabelConfig.APP_ID, brand.developmentSchoolId),
    },
  )
  const isUsed = `${settings.data?.use_category}` === '1'
  const options = useOptions(Services.getFeedbackCategoryDropdown, isUsed ? {} : null, asOptions)
  const loading = Boolean(options.loading)
  // With nothing to choose from, a required choice would keep every feedback from being sent.
  return { options, loading, isShown: loading || options.length > 0 }
}
