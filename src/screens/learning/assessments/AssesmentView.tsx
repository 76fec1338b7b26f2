/*
 * Takes the assessment from the route, hands it to useAttempt and picks what to show from the
 * state that comes back. An attempt that has not begun gets a page with a start button, a running
 * one the sitting, and one that is over the review. The sitting gets the whole attempt, as it has
 * to change answers; the review gets only the questions and the list's entry.
 */
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { AssessmentEntry } from './Assesment'
import { Review } from './Review'
import { Sitting } from './Sitting'
import { type Attempt, useAttempt } from './useAttempt'

/** Where a student sits an assessment against the clock, and reads its review afterwards. */
export function AssesmentView({ navigation, route }: ParentScreen<'AssesmentView'>) {
  const { item } = route.params
  // isFocused is passed as a function and not called here, so the hook can ask at a later moment
  // whether this screen is in front.
  const attempt = useAttempt(item, navigation.isFocused)
  const { bottom } = useInsets()
  return (
    <Page style={{ paddingBottom: bottom }}>
      <HeaderWithCart isBack title={item.assessment_name ?? strings.Assessment} onBack={navigation.goBack} />
      <Content attempt={attempt} item={item} />
    </Page>
  )
}

function Content({ attempt, item }: { attempt: Attempt; item: AssessmentEntry }) {
  const { phase, questions, failed } = attempt
  // Tested before the loading state, so a failure is shown with its retry even if the attempt
  // still counts as loading.
  if (failed) return <Retry reason={failed.failure} onPress={failed.reload} />
  if (attempt.isLoading) return <BottomLoader />
  if (phase === 'unbegun')
    return (
      <View style={styles.middle}>
        <Text kind="body" tone="quiet" align="center">
          The clock runs from the moment you start.
        </Text>
        <SubmitButton title="Start" isLoading={attempt.busy} onPr={attempt.start} />
      </View>
    )
  // Covers a missing list as well as an empty one. Sitting and Review read the first question at
  // once, so neither may be given an empty list. It comes after the start page, which needs no
  // questions.
  if (!questions?.length) return <EmptyComponent />
  if (phase === 'running') return <Sitting attempt={attempt} questions={questions} />
  // Reached in any phase but the two above; all except "completed" are shown as expired.
  return <Review questions={questions} isCompleted={phase === 'completed'} item={item} />
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', gap: Space.medium, padding: 2 * Space.huge },
})
