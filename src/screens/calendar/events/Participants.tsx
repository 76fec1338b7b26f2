/*
 * Shows a few participant photos of one event and a sheet to narrow them by class, section or
 * category. Until a filter is applied it draws the list given by the parent and requests no
 * participants itself. Choices gather in filter.draft, and only filter.applied goes into a query,
 * so picking in the sheet does not change the photos yet.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/blocks/Avatar'
import { type ClassSection, ClassSectionFields } from '@/components/blocks/ClassSectionFields'
import { FilterButton } from '@/components/blocks/FilterButton'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { PickerField } from '@/components/blocks/PickerField'
import { Retry } from '@/components/blocks/Retry'
import { useFilter } from '@/components/blocks/useFilter'
import { useOptions } from '@/components/blocks/useOptions'
import { useStored } from '@/components/blocks/useRecord'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'
import type { EventCategoryRecord, EventRecord } from './event'

/**
 * The empty choice is both the filter's starting point and the default of queryOf, so an
 * unfiltered query has the same shape as a filtered one.
 */
const anybody: ClassSection & { category_id: Id } = { class_id: '', section_id: '', category_id: '' }

/**
 * The choice is spread last over fixed paging: a query asks for the first ten matches and no more.
 */
export const queryOf = (id: Id, choice = anybody) => ({ id, page: 0, perPage: 10, search: '', ...choice })

/** The photos of an event's first participants: of all of them, or of those whom the filter leaves. */
export function Participants({ id, everybody }: { id: Id; everybody: EventRecord['student_data'] }) {
  const filter = useFilter(anybody)
  const categories = useOptions<EventCategoryRecord>(Services.getEventCategoryDropdown)
  // At round 0 no filter has been applied, so null is passed and the state stays 'skipped'.
  const narrowed = useStored<EventRecord>(
    Services.viewEventAdmin,
    filter.round > 0 ? queryOf(id, filter.applied) : null,
  )
  // The test is on the state and not on missing data; otherwise a filtered answer without students
  // would bring everybody back.
  const sent = narrowed.state === 'skipped' ? everybody : narrowed.data?.student_data
  // student_data may be null or absent, and narrowed.data is undefined before an answer. All of
  // these become an empty list, so slice and length are safe to use.
  const people = Array.isArray(sent) ? sent : []
  // Looks at the draft, so the reset is offered as soon as something is picked, even before it is
  // applied.
  const hasChoice = Object.values(filter.draft).some(Boolean)
  // Six people give six photos, while seven or more give five. The sheet sits outside the failure
  // and loading branches, so it stays mounted while a filtered request runs or fails.
  return (
    <>
      <FilterButton heading="Participants" {...filter.button} />
      {narrowed.failure ? (
        <Retry reason={narrowed.failure} onPress={narrowed.reload} />
      ) : narrowed.state === 'loading' ? (
        <BottomLoader />
      ) : (
        <View style={styles.photos}>
          {people.slice(0, people.length > 6 ? 5 : 6).map((person, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a participant is but a photo
            <View key={position} accessible accessibilityRole="image" accessibilityLabel="Participant">
              <Avatar size="small" name={undefined} picture={person?.student_image} />
            </View>
          ))}
          {people.length === 0 && <Text kind="detail">{strings.no_result_found}</Text>}
        </View>
      )}
      <FilterSheet
        filter={filter}
        title="Filter By :"
        apply="Apply Filters"
        onReset={hasChoice ? filter.clear : null}
      >
        <ClassSectionFields value={filter.draft} onChange={filter.set} />
        <PickerField
          label="Category"
          placeholder="Select Category"
          options={categories}
          value={filter.draft.category_id}
          onPick={category => filter.set({ category_id: category.id })}
        />
      </FilterSheet>
    </>
  )
}

const styles = StyleSheet.create({ photos: { flexDirection: 'row', gap: Space.tiny } })
