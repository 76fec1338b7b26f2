/*
 * Uploads a video picked on the phone to the user's Google Drive, then stores the resulting link
 * with the school. `useVideoForm` holds the text values, while this component holds the file, the
 * progress and the way to stop. A submit runs `save`, which waits for `upload` and stores only
 * once that has given a link. `progress` doubles as the sign of a running upload: while it is a
 * number, the veil and the loader with its Cancel button are drawn.
 */
import { useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { DocumentPickerModal, type PickedFile } from '@/components/files/DocumentPickerModal'
import { GooglePlayer } from '@/components/files/GooglePlayer'
import { Header } from '@/components/headers/Header'
import { Ring } from '@/components/home/Ring'
import { ClassesFields } from '@/components/menus/ClassesFields'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Radius } from '@/shared/space'
import { useStore } from '@/store'
import { covered } from '@/store/loader'
import { lacksClasses } from '../audience'
import { DropMark, PickTile } from '../PickTile'
import { driveFolder, driveLink, UploadFileToGoogleDrive } from './drive'
import { useVideoForm } from './useVideoForm'
import { VideoProccesingLoader } from './VideoProccesingLoader'

/** A video of the phone goes into the user's own Google Drive, and its link to the school. */
export function AddVideoDrive({ navigation, route }: StaffScreen<'AddVideoDrive'>) {
  const data = route.params?.data
  // `SignInGoogle` puts this token in the store before it opens this form.
  const token = useStore(state => state.CommonCMPTReducer.googleToken) ?? ''
  const [file, setFile] = useState<PickedFile>()
  const [isPicking, setPicking] = useState(false)
  /** In percent, while the video is on its way. */
  const [progress, setProgress] = useState<number>()
  /** Ends the upload that runs. */
  const stop = useRef(() => {})

  // Finds or makes the folder, sends the film into it and answers with the link to play it. The
  // order matters, because the upload names the folder's id as its parent.
  const sendToDrive = async (video: PickedFile, signal: AbortSignal) => {
    const folderId = await driveFolder(token)
    // A percentage that arrives after a stop is dropped. It would otherwise make `progress` a
    // number again and bring the loader back with no upload to end.
    const show = (percent: number) => signal.aborted || setProgress(percent)
    // Drive's refusals arrive as plain records, not as errors. They are turned into text so that
    // the form can show them: `{ error: 'quota' }` becomes `{"error":"quota"}`.
    const { id } = await UploadFileToGoogleDrive(video, folderId, token, show, signal).catch(reason => {
      throw reason instanceof Error ? reason : JSON.stringify(reason)
    })
    // A successful status doesn't promise an id: a body such as `{}` gets this far, and a link
    // built from it would lead nowhere.
    if (!id) throw new Error('Google Drive has not taken the video.')
    return driveLink(id)
  }
  // Runs one upload that either gives the link or rejects, and takes the loader away in both
  // cases.
  const upload = async (video: PickedFile) => {
    setProgress(0)
    const connection = new AbortController()
    // Never resolves, it can only reject, so the race below ends with the link, with the upload's
    // own failure or with a stop.
    const stopped = new Promise<never>((_resolve, reject) => {
      stop.current = () => {
        connection.abort()
        reject(new Error('The upload was stopped.'))
      }
    })
    try {
      // `driveFolder` isn't given the signal, so an abort alone would leave the user waiting for
      // its answer. The race lets Cancel end the form's wait at once. It also handles the loser's
      // late rejection.
      return await Promise.race([sendToDrive(video, connection.signal), stopped])
    } finally {
      // Clears the progress on success, failure and stop alike. `file` is left as it was, so the
      // user can press Upload again without picking anew.
      setProgress(undefined)
    }
  }
  const form = useVideoForm(data, {
    test: ['Please fill require details!', video => lacksClasses(video) || !video.video_title],
    async save(video, store, work) {
      // The cast holds because the Upload button is drawn only when a file is chosen. If the
      // upload rejects, the next line isn't reached and nothing is stored.
      const video_link = await upload(file as PickedFile)
      return covered(store({ ...video, video_link }), work)
    },
    loader: false,
    ok: {
      title: 'Success',
      text: data?.[0]?.id ? 'Video Updated Successfully' : 'Video Added Successfully',
      after: navigation.goBack,
    },
  })

  return (
    <FormPage form={form} header={<Header isBack title={form.title} onBack={navigation.goBack} />}>
      <ClassesFields values={form.values} set={form.set} />
      <TextField
        required
        label="Title"
        placeholder="Enter Title"
        returnKeyType="done"
        value={form.values.video_title}
        onChangeText={video_title => form.set({ video_title })}
      />
      {file ? (
        <>
          <View style={styles.preview}>
            <GooglePlayer uri={file.uri} />
            {progress === undefined ? (
              <DropMark name="Remove video" onPress={() => setFile(undefined)} />
            ) : (
              <Veil progress={progress} />
            )}
          </View>
          <SubmitButton title="Upload" isLoading={form.busy} onPr={form.submit} />
        </>
      ) : (
        <PickTile icon="addVideoIcon" text="Add Video" onPress={() => setPicking(true)} />
      )}
      {progress !== undefined && (
        <VideoProccesingLoader percentage={progress} onCancel={() => stop.current()} />
      )}
      {isPicking && (
        <DocumentPickerModal
          mediaType="video"
          type="video"
          isChoosFile
          noLimit
          onPicked={setFile}
          onClose={() => setPicking(false)}
        />
      )}
    </FormPage>
  )
}

/**
 * At 0 a spinner stands in for the figure, because the folder search and the opening of the upload
 * report no percentage. From the first report on, say 37, the ring shows `37%`.
 */
const Veil = ({ progress }: { progress: number }) => (
  <View style={styles.veil}>
    <Ring percent={progress} size={h(20)}>
      {progress === 0 ? (
        <ActivityIndicator color={Colors.white} />
      ) : (
        <>
          <Text kind="figure" tone="white">{`${progress}%`}</Text>
          <Text kind="detail" tone="white">
            Uploaded
          </Text>
        </>
      )}
    </Ring>
  </View>
)

const styles = StyleSheet.create({
  preview: { height: 250 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.card,
    backgroundColor: Colors.veil,
  },
})
