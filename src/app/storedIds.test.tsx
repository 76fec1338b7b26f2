/*
 * Opens each form on a record whose demanded choice came from the service as 0, and checks that it
 * can't be saved like that. Each form is first saved with its record untouched, which proves that
 * nothing else holds it back.
 */
import { open, press, service } from '@test/app'
import { recordIn } from '@/components/blocks/useRecord'
import { Services } from '@/services'

// Two rows spy on the same call, so each needs the real one back.
afterEach(() => jest.restoreAllMocks())

test.each([
  ['AddExpance', { id: 1 }, 'editExpensesAdmin', 'expenses_type_id', 'updateExpensesAdmin'],
  ['AddExpance', { id: 1 }, 'editExpensesAdmin', 'payment_type', 'updateExpensesAdmin'],
  ['AddAdditionalFees', { id: 1 }, 'additionalFeeEditAdmin', 'category_id', 'additionalFeeUpdateAdmin'],
  ['AddEvents', { data: { event_id: 304 } }, 'editEventAdmin', 'category_id', 'updateEventAdmin'],
  ['AddSectionConfig', { id: 11 }, 'editSectionAdmin', 'class_id', 'updateSectionAdmin'],
  ['AddTutorial', { id: 14001 }, 'editTutorialAdmin', 'category_id', 'updateTutorialAdmin'],
  ['AddCategoryE_Learning', { id: 1301 }, 'editCategoryAdmin', 'subject_id', 'updateCategoryAdmin'],
  [
    'EditEnquiry',
    { data: { id: 1010 }, hasUpdateAccess: true },
    'editEnquiryAdmin',
    'source_id',
    'updateEnquiryAdmin',
  ],
] as const)(
  '%s takes no stored 0 for a choice that it demands',
  async (name, params, load, field, update) => {
    await open(name, { params })
    await press(/^(Save|Update)$/)
    // Taken before the spy is set, or the replacement would call itself.
    const ask = Services[load]
    jest.spyOn(Services, load).mockImplementation(async given => {
      const reply = await ask<object>(given ?? {})
      Object.assign(recordIn(reply.data) ?? {}, { [field]: 0 })
      return reply as never
    })
    await open(name, { params })
    await press(/^(Save|Update)$/)
    // The one call is that of the first save; the second press must send nothing.
    expect(service.sent(update)).toHaveLength(1)
  },
)
