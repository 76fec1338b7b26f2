import { useState } from 'react'
import type { ParentScreen } from '@/app/routes'
import { Card } from '@/components/blocks/Card'
import { Column } from '@/components/blocks/Column'
import { Facts } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { useAction } from '@/components/blocks/useAction'
import { recordIn, useRecord } from '@/components/blocks/useRecord'
import { FileButton } from '@/components/buttons/FileButton'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { _convertImagesToPdfFile } from '@/components/files/compression'
import type { PickedFile } from '@/components/files/DocumentPickerModal'
import { useDownload } from '@/components/files/useDownload'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { AppText } from '@/components/html/AppText'
import { CenterLoader } from '@/components/lists/CenterLoader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { _getFileName } from '@/shared/files'
import { strings } from '@/shared/strings'
import { TextKinds } from '@/shared/textKinds'
import { PagesField } from './PagesField'
import type { HomeworkItem } from './sections'

type Detail = HomeworkItem & { notes?: string | null; homework_file?: string | null }

/** The school takes one file: several pictures become the pages of a PDF. */
async function joined(files: PickedFile[]) {
  if (files.length < 2) return files[0]
  try {
    return (await _convertImagesToPdfFile(files))[0]
  } catch (error) {
    console.warn('The pictures could not be joined:', error)
    throw 'Error while conver to pdf..'
  }
}

/** One homework: what is to be done, its worksheet, and the way to hand in the child's work. */
export function ViewSubject({ navigation, route }: ParentScreen<'SubjectWorkDetails'>) {
  const { id: homework_id, name } = route.params
  const { data, state, failure, reload } = useRecord<Detail[]>(
    () => Services.getHomeworkDetailParent({ homework_id }),
    { key: homework_id, when: 'answer' },
  )
  const homework = recordIn<Detail>(data)
  const [files, setFiles] = useState<PickedFile[]>([])
  const [handedIn, setHandedIn] = useState<PickedFile[]>()
  const { run } = useAction()
  const submit = () =>
    run(async () => Services.submitHomeworkParent({ homework_id, homework_file: await joined(files) }), {
      creates: true,
      leave: true,
      ok: () => {
        setHandedIn(files)
        reload()
      },
    })

  return (
    <Page>
      <HeaderWithCart isBack title={name} onBack={navigation.goBack} />
      {state === 'loading' && <CenterLoader />}
      {state === 'failed' && <Retry reason={failure} onPress={reload} />}
      {state === 'ready' && !homework && <EmptyComponent />}
      {homework && (
        <Column>
          <Task homework={homework} />
          <Card>
            <PagesField files={files} onChange={setFiles} />
            {files.length > 0 && files !== handedIn && <SubmitButton title="Submit" onPr={submit} />}
            {files.length > 0 && files === handedIn && (
              <>
                <StatusBadge text="Submitted" status="good" />
                <QuietButton title="Submit again" onPr={submit} />
              </>
            )}
          </Card>
        </Column>
      )}
    </Page>
  )
}

function Task({ homework }: { homework: Detail }) {
  const { name, notes, homework_file } = homework
  const download = useDownload('File Downloaded successfully!!')
  return (
    <Card>
      <Text kind="title">{name}</Text>
      {isFilled(notes) && <AppText style={TextKinds.body}>{notes}</AppText>}
      <Facts
        lines={[
          ['Subject', homework.subject_name],
          [strings.start_date, UnixToDate(homework.schedule_date, 'dat')],
          [strings.end_date, UnixToDate(homework.end_date, 'dat')],
          ['Status', homework.homework_status, 'school'],
        ]}
      />
      {isFilled(homework_file) && (
        <FileButton title={_getFileName(homework_file)} onPress={() => download(homework_file)} />
      )}
    </Card>
  )
}
