/*
 * Shows one tutorial: its category and subject, the video, the description with a button for its
 * documents, and the students by class. The record is loaded by the route's id, and Awaited fills
 * the page until it arrives. The download button and the modal work together through one flag: the
 * button raises it and the modal's Close lowers it.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Card } from '@/components/blocks/Card'
import { Column } from '@/components/blocks/Column'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { Awaited } from '@/components/blocks/Retry'
import { useStored } from '@/components/blocks/useRecord'
import { DownloadButton } from '@/components/buttons/DownloadButton'
import { CommonModal } from '@/components/dialogs/CommonModal'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { LessonPlayer } from '@/components/media/LessonPlayer'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { listOf } from '@/shared/replies'
import { Space } from '@/shared/space'
import { FullCard, Labelled } from '../Details'
import { type TutorialClass, TutorialClassAccordion } from './TutorialClassAccordion'

interface Tutorial {
  /**
   * Every field is optional, so the screen has to do without any of them: a missing description
   * shows as a dash, and a missing link is left to the player.
   */
  video_url?: string
  subject_name?: string
  description?: string
  documents?: { title: string; file_name: string }[]
  classData?: TutorialClass[]
}

/** A tutorial's film and papers, and who has watched it. */
export function VideoLearning({ navigation, route }: StaffScreen<'VideoLearning'>) {
  // The name and the category come from the list the user tapped, not from the record, so the
  // header has its title while the record is still loading.
  const { id, name, category } = route.params
  const record = useStored<Tutorial>(Services.viewTutorialAdmin, { id })
  const [showsDocuments, setShowsDocuments] = useState(false)
  const tutorial = record.data
  // A record that is still loading or has no documents gives an empty list, which keeps the
  // download button hidden and still gives the modal a list to work with.
  const documents = listOf(tutorial?.documents)
  // The modal sits beside the loaded content rather than inside it, so it stays mounted whether or
  // not there is a record.
  return (
    <Page>
      <HeaderWithCart isBack title={name} onBack={navigation.goBack} />
      {tutorial ? (
        <Column>
          <Card gap={Space.small}>
            <Labelled label="Category Name : " value={category} />
            <Labelled label="Subject Name : " value={tutorial.subject_name} />
          </Card>
          <FullCard>
            <LessonPlayer link={tutorial.video_url} options="&controls=1&fullscreen=1&rel=1" />
          </FullCard>
          <Card gap={Space.small}>
            <View style={styles.description}>
              <View style={styles.text}>
                <Labelled
                  label="Description : "
                  value={isFilled(tutorial.description) ? tutorial.description : '-'}
                />
              </View>
              {documents.length > 0 && <DownloadButton onPress={() => setShowsDocuments(true)} />}
            </View>
          </Card>
          <FullCard>
            <Text kind="heading" style={styles.heading}>
              {'Students List : '}
            </Text>
            <TutorialClassAccordion classes={tutorial.classData} />
          </FullCard>
        </Column>
      ) : (
        <Awaited record={record} />
      )}
      <CommonModal visible={showsDocuments} documents={documents} Close={() => setShowsDocuments(false)} />
    </Page>
  )
}

/**
 * The text takes the width left in the row, so a long description wraps beside the download button
 * instead of pushing it off the screen.
 */
const styles = StyleSheet.create({
  description: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  text: { flex: 1 },
  heading: { padding: Space.large },
})
