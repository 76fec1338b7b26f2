/*
 * Lets staff change the marks of one student's report. The stored record is laid out as terms,
 * items and fields, whose boxes write into `typed`; saving puts the record and the typed texts
 * together and sends the result once the user has agreed. Only success leads back, so after a
 * refusal the marks are still there for another try.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { PersonRow } from '@/components/blocks/PersonRow'
import { useAction } from '@/components/blocks/useAction'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { Colors, pSBC } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { CardsPage } from '../CardsPage'
import { Fold } from '../Fold'
import { withOrWithout } from '../withOrWithout'
import { ReportFields } from './ReportFields'
import { detailsOf, isWhole, type MarksRecord, reportDataOf, type TypedFields, termsOf } from './reportMarks'

export function SelectStudent({ navigation, route }: StaffScreen<'SelectStudent'>) {
  const { student_id, report_id } = route.params
  const stored = useStored<MarksRecord>(Services.progressReportV3SujectDataAdmin, { student_id, report_id })
  // Stands in until the answer is there, so neither the layout nor `save` has to deal with
  // undefined.
  const record = stored.data ?? {}
  // One object for the life of the screen, changed in place: a keystroke renders nothing anew, and
  // a box that is mounted again finds its text here. All blocks share it, so a key must not mean
  // two different fields.
  const typed = useRef<TypedFields>({}).current
  const onType = (key: string, text: string) => {
    typed[key] = text
    // Tells the box that the text is taken; no text is turned down here.
    return true
  }
  // A single key, so opening one term closes the other, while items keep a list and can be open
  // side by side.
  const [openTerm, setOpenTerm] = useState<string>()
  // Holds the keys of items and 'details' for the last block, so no item may use that key.
  const [opened, setOpened] = useState<string[]>([])
  const foldOf = (key: string) => ({
    isOpen: opened.includes(key),
    // Works on the latest list, so two toggles before a render both count.
    onToggle: () => setOpened(old => withOrWithout(old, key)),
  })
  const tint = { backgroundColor: pSBC(0.9, Colors.themeColor, undefined, true) }

  const { run, busy } = useAction()
  const save = () => {
    // The update is built on the stored record and not on the typed texts alone, so without its
    // parts it stops here, before any question or request.
    if (!isWhole(record))
      return alert('This report has come without its student or its subjects, so nothing can be saved.')
    // Worked out at the press, before the user is asked.
    const report_data = reportDataOf(record, student_id, typed)
    run(() => Services.progressReportV3StudentReportDataUpdateAdmin({ id: report_id, report_data }), {
      ask: { title: 'Are you sure you want to save marks?', yes: 'OK', no: 'Cancel' },
      leave: true,
      ok: { title: 'Successful', text: 'Marks updated successfully', button: 'OK', after: navigation.goBack },
    })
  }

  return (
    <CardsPage
      record={stored}
      header={<Header isBack title="Configure marks" onBack={navigation.goBack} />}
      button={<SubmitButton title={strings.save} isLoading={busy} onPr={save} />}
    >
      {!!record.student_data?.name && <PersonRow size="small" name={record.student_data.name} />}
      {termsOf(record).map(({ key, title, items }) => (
        <AppShadowView key={key}>
          <Fold
            kind="heading"
            title={title}
            isOpen={key === openTerm}
            onToggle={() => setOpenTerm(key === openTerm ? undefined : key)}
          >
            {items.map(item => (
              <View key={item.key} style={[styles.item, opened.includes(item.key) && tint]}>
                <Fold title={item.title} {...foldOf(item.key)}>
                  <ReportFields fields={item.fields} typed={typed} onType={onType} />
                </Fold>
              </View>
            ))}
          </Fold>
        </AppShadowView>
      ))}
      {Array.isArray(record.result_data) && (
        <AppShadowView>
          <Fold kind="heading" title="Additional Details" {...foldOf('details')}>
            <View style={[styles.item, styles.details, tint]}>
              <ReportFields words fields={detailsOf(record)} typed={typed} onType={onType} />
            </View>
          </Fold>
        </AppShadowView>
      )}
    </CardsPage>
  )
}

const styles = StyleSheet.create({
  item: { borderWidth: 1, borderColor: Colors.lineColor, borderRadius: Radius.medium },
  details: { gap: Space.small, padding: Space.medium },
})
