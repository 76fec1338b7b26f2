/*
 * Loads one page of daycare visits and shows it in a box of fixed height, under a heading that
 * leads to the full history. Below the rows comes at most one of three things: a loader, a retry
 * button or the note that there is nothing.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Retry } from '@/components/blocks/Retry'
import { useOptions } from '@/components/blocks/useOptions'
import { Lable } from '@/components/buttons/Lable'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Services } from '@/services'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { type Visit, VisitRow } from '../daycare/VisitRow'
import { RuledCard } from '../RuledCard'

/** The latest visits to the daycare, with the way to all of them. */
export function Result({ navigation }: { navigation: { navigate(route: 'DHistory'): void } }) {
  // Ten visits at most are asked for, and no further page is requested from here; the rest is left
  // to the history screen.
  const visits = useOptions<Visit>(Services.getDaycareTableDataParent, { page: 0, perPage: 10 })
  // The order of the checks at the end of the list matters: an empty list counts as "nothing
  // there" only when no request is running and none has failed. Rows are keyed by day and time of
  // arrival together, since one day may hold several visits.
  return (
    <View style={styles.view}>
      <Lable
        Lable="Daycare History"
        isRightLable
        RightLable="See All"
        onRightPress={() => navigation.navigate('DHistory')}
      />
      <ScrollView nestedScrollEnabled style={styles.box} contentContainerStyle={styles.content}>
        <RuledCard>
          {visits.map(visit => (
            <VisitRow key={`${visit.in_date} ${visit.in_time}`} visit={visit} />
          ))}
        </RuledCard>
        {visits.loading ? (
          <BottomLoader />
        ) : visits.retry ? (
          <Retry reason={visits.failure} onPress={visits.retry} />
        ) : (
          visits.length === 0 && <EmptyComponent />
        )}
      </ScrollView>
    </View>
  )
}

/**
 * The fixed height makes the rows scroll inside the box; on Android that needs nestedScrollEnabled
 * when the box sits in another scroll view. With flexGrow the content fills the box even when it
 * is short.
 */
const styles = StyleSheet.create({
  view: { gap: Space.small },
  box: { height: h(45) },
  content: { flexGrow: 1, padding: Space.tiny },
})
