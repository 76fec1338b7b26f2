/*
 * Lists the curricula of one teacher, with a search box above and the progress and a link on each
 * card. The route may name the teacher; useTeacherId turns that optional id into the one sent with
 * the query. The search text goes out in the same query, so no row is filtered here. A tap hands
 * the curriculum's id and name to the section screen.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Glyph } from '@/components/base/Glyph'
import { ProgressBar } from '@/components/base/ProgressBar'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Header } from '@/components/headers/Header'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'
import { layout } from './marks'
import { useTeacherId } from './sessions'
import { useSearchText } from './useSearchText'

/**
 * The progress may come as a number or as text, so it goes through Number() wherever it is drawn.
 */
interface Curriculum {
  id: Id
  curriculum_name?: string
  category_name?: string
  /** In percent. */
  progress?: number | string
}

/** A teacher's curricula, with how far she has come in each. */
export function CurriculumList({ navigation, route }: StaffScreen<'CurriculumList'>) {
  const staffId = route.params?.staffId
  const { search, box } = useSearchText()
  // Loading is tied to focus because sessions are started and ended on screens further in, and the
  // progress shown here may have moved by the time the teacher comes back.
  const curricula = usePagedList<Curriculum>(Services.getSchoolCurriculumList, {
    query: { staff_id: useTeacherId(staffId), search },
    when: 'focus',
  })
  // Passes on the route's staffId and not the resolved one. CurriculumSection puts it through
  // useTeacherId again and so arrives at the same teacher.
  const open = ({ id, curriculum_name }: Curriculum) =>
    navigation.navigate('CurriculumSection', { curriculumId: id, curriculumName: curriculum_name, staffId })
  // The caption falls back to 0 when the progress is missing or no number: '45' gives "45%
  // complete", while undefined turns into NaN and so gives "0% complete".
  return (
    <Page>
      <Header isBack title="Curriculum" onBack={navigation.goBack} />
      <PagedList
        list={curricula}
        header={<TextBoxWithFilter hideFilter {...box} />}
        renderRow={(curriculum, position) => (
          <RowCard style={styles.card} onPress={() => open(curriculum)}>
            <View style={layout.row}>
              <IndexNumberComponent index={position + 1} />
              <View style={layout.texts}>
                <Text kind="name">{curriculum.curriculum_name}</Text>
                <Text kind="detail">{curriculum.category_name}</Text>
              </View>
            </View>
            <Text kind="caption" tone="school">{`${Number(curriculum.progress) || 0}% complete`}</Text>
            <ProgressBar percent={Number(curriculum.progress)} />
            <View style={styles.link}>
              <Text kind="label" tone="school">
                View Curriculum
              </Text>
              <Glyph name="forward" size={18} />
            </View>
          </RowCard>
        )}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  card: { gap: Space.small, paddingBottom: Space.medium },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: Space.small,
    paddingTop: Space.medium,
    borderTopWidth: 1,
    borderTopColor: Colors.lineColor,
  },
})
