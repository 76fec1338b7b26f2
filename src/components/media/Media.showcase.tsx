/*
 * Gathers sample states of the media components under readable names, fed with made-up data. Four
 * photos serve both the covers and the grid through one hook; the other states get fixed props.
 * Only the marked photo changes when pressed, as the other handlers written here do nothing.
 */
import { type ReactNode, useState } from 'react'
import { ScrollView } from 'react-native'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Text } from '@/components/Text'
import { w } from '@/shared/frame'
import { Space } from '@/shared/space'
import { CoverCard } from './CoverCard'
import { LessonPlayer } from './LessonPlayer'
import { PhotoCell, PhotoGrid } from './PhotoGrid'
import { QuestionChooser } from './QuestionChooser'
import { QuestionPicture } from './QuestionPicture'

/**
 * Times are in seconds, and 86,400 of them make a day: photo 4 falls on the day before the others,
 * which gives the grid two days to show.
 */
const photos = [1, 2, 3, 4].map(id => ({
  id,
  image: `/files/scene/${id}.png`,
  created_at: Date.now() / 1000 - (id > 3 ? 86_400 : 0),
}))
/**
 * Answers with all four photos at once and asks no server.
 */
const usePhotos = () => usePagedList<(typeof photos)[0]>(async () => ({ status: 'success', data: photos }))

/** A list may not lie in a page that scrolls the same way. */
const ListBox = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal contentContainerStyle={{ width: w(100) - 2 * Space.large, height: 420 }}>
    {children}
  </ScrollView>
)

/**
 * Ids 1 and 2 pose as albums, 3 and 4 as videos, so both kinds of cover appear side by side.
 */
const Covers = () => (
  <ListBox>
    <PagedList
      list={usePhotos()}
      columns={2}
      renderRow={({ id, image }) => (
        <CoverCard
          picture={image}
          title={id > 2 ? 'A video' : 'An album'}
          isVideo={id > 2}
          onInfo={() => {}}
        />
      )}
    />
  </ListBox>
)

function Photos() {
  // Holds a single id, so marking one photo unmarks the last, and pressing the marked one changes
  // nothing.
  const [marked, setMarked] = useState(2)
  return (
    <ListBox>
      <PhotoGrid
        list={usePhotos()}
        renderPhoto={(photo, position) => (
          <PhotoCell
            {...{ photo, position }}
            isMarked={photo.id === marked}
            onPress={() => setMarked(photo.id)}
          />
        )}
      />
    </ListBox>
  )
}

/**
 * Each state is a function, so nothing is built before it is called. In the chooser, `shown={1}`
 * goes with "Question 2 of 3", because positions count from 0.
 */
export const showcase = {
  title: 'Albums and videos',
  states: {
    'covers of albums and videos': () => <Covers />,
    'photos by day, one marked': () => <Photos />,
    'the questions of an assessment': () => (
      <QuestionChooser
        standings={[{ status: 'good', text: 'answered' }, undefined, undefined]}
        shown={1}
        onChoose={() => {}}
      >
        <Text kind="detail">Question 2 of 3</Text>
      </QuestionChooser>
    ),
    'a lesson without a film': () => <LessonPlayer link="https://school.example/films" />,
    'the picture of a question': () => (
      <QuestionPicture url={photos[0].image} place={0} style={{ height: 140 }} />
    ),
  },
}
