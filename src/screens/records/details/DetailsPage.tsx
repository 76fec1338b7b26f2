/*
 * Frames one record as a page: the header stays on top, the middle scrolls, and a foot is added
 * only if there is one. The record's state picks the loader or the retry, and its data is handed
 * to the children function.
 */
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { Footer } from '@/components/blocks/Footer'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import type { RecordState } from '@/components/blocks/useRecord'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { useSafeAreaInsets } from '@/platform/safeArea'
import { Space } from '@/shared/space'

interface Props<Data> {
  header: ReactNode
  record: RecordState<Data>
  /**
   * Called only with data that is there, so callers need no check for a missing record.
   */
  children(data: Data): ReactNode
  /** Stays below the cards while they scroll. */
  foot?: ReactNode
}

/** One record on cards, or why it is not there. */
export function DetailsPage<Data>({ header, record, children, foot }: Props<Data>) {
  const { bottom } = useSafeAreaInsets()
  // Data is tested apart from state, so if a record is still held during a reload or after a
  // failure, it shows below the loader or the retry.
  const { data, state, failure, reload } = record
  return (
    <Page>
      {header}
      <ScrollView contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom + Space.huge }}>
        {state === 'loading' && <BottomLoader />}
        {state === 'failed' && <Retry reason={failure} onPress={reload} />}
        {data && children(data)}
      </ScrollView>
      {!!foot && <Footer>{foot}</Footer>}
    </Page>
  )
}
