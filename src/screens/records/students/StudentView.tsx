/*
 * Loads the full record of one student and shows it as cards, with a header menu for what can be
 * done to the student. The route brings the short row from the list, which stands in for names and
 * status until the record and the option lists arrive. From these the page builds holder, the
 * summary shared by the top card, the QR code, the student card and the export. Changing the
 * division and charging fees only gather input here and then open another page to finish the work.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { type ClassSection, ClassSectionFields } from '@/components/blocks/ClassSectionFields'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { joinFilled } from '@/components/blocks/isFilled'
import { PersonRow } from '@/components/blocks/PersonRow'
import { PickerField } from '@/components/blocks/PickerField'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { useClasses } from '@/components/blocks/useClasses'
import { useFilter } from '@/components/blocks/useFilter'
import { useOptions } from '@/components/blocks/useOptions'
import { useReturn } from '@/components/blocks/useReturn'
import { QuietButton } from '@/components/buttons/QuietButton'
import { useSaveFile } from '@/components/files/useSaveFile'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { listOf } from '@/shared/replies'
import { Space } from '@/shared/space'
import { type Choice, type Id, isId, nameOf } from '@/store/records'
import { DetailsPage } from '../details/DetailsPage'
import { DocumentsCard } from '../details/DocumentsCard'
import { AttributesCard, FactsCard } from '../details/FactsCard'
import { StatusButton } from '../StatusButton'
import { StudentCard } from './card/StudentCard'
import { StudentCode } from './card/StudentCode'
import { factsOf, textOf } from './facts'
import { groups } from './form/fields'
import { type StudentRecord, useStudentActions } from './student'
import { useStoredStudent } from './useStoredStudent'

/** All that the school knows of one student. */
export function StudentView({ navigation, route }: StaffScreen<'StudentView'>) {
  const { item, tab } = route.params
  const { id } = item
  const stored = useStoredStudent(Services.viewStudentModuleAdmin, id)
  // Edit_Student goes back to this page after saving, so the record has to be read again or the
  // old division would still be shown.
  useReturn(stored.reload)
  // An empty record stands in until the data is there, so the lines below can read its fields
  // without checks. Use isLoaded to tell an empty record from a loaded one.
  const record: StudentRecord = stored.data?.student_data ?? {}
  const years = useOptions<Choice>(Services.academicYearDropdownAdmin)
  const [chosenYear, setYear] = useState<Id>()
  // The user's pick wins over the student's own year. With a stored year of 3 and no pick this
  // gives 3; after picking 5 it gives 5, even if the record is loaded again. It is an empty string
  // while neither is known.
  const year = chosenYear ?? record.year ?? ''
  const classes = useClasses()
  // Sections depend on the class, so null is passed instead of parameters until the record brings
  // a valid class id.
  const sections = useOptions<Choice>(
    Services.getsectionDropdown,
    isId(record.class_id) ? { class_id: record.class_id } : null,
  )
  const access = useAccess('students')
  // The right to add fees belongs to another module than the student's own rights, hence the
  // second useAccess.
  const mayCharge = useAccess('additionalFeeList').may('hasAddAccess')
  const { changeStatus, sendDetails, remove } = useStudentActions()
  const { run } = useAction()
  const save = useSaveFile()
  // Takes the status of the opened row as its start and is changed by setStatus from then on. The
  // route's item keeps the old value, so read this state and not item.status.
  const [status, setStatus] = useState(item.status)
  const [shown, setShown] = useState<'code' | 'card'>()
  const division = useFilter<ClassSection>({})

  // The record holds ids, and their names are looked up in the option lists. Where no name is
  // found, the class and section names of the opened row are used.
  const place = joinFilled([
    nameOf(classes, record.class_id) ?? item.class_name,
    nameOf(sections, record.section_id) ?? item.section_name,
  ])
  // The fallback uses || because joining three missing names gives an empty string, which ?? would
  // let through. The picture is always a string, empty if there is none, as CardHolder asks.
  const holder = {
    id,
    name: joinFilled([record.first_name, record.middle_name, record.last_name], ' ') || item.name,
    place: joinFilled([place, nameOf(years, record.year)]),
    picture: `${record.image ?? ''}`,
  }
  // The sheet is given the student's present class and section before it opens, so the user starts
  // from the division as it is.
  const chooseDivision = () => {
    division.applyWith({ class_id: record.class_id ?? '', section_id: record.section_id ?? '' })
    division.open()
  }
  // Nothing is saved here: the chosen ids travel to Edit_Student, whose Update sends them. If
  // either id is missing, the alert returns before the sheet is closed, so the user can go on
  // choosing.
  const changeDivision = () => {
    const { class_id = '', section_id = '' } = division.draft
    if (!isId(class_id) || !isId(section_id)) return alert('Please select class and section')
    division.close()
    navigation.navigate('Edit_Student', { id, class_id, section_id })
  }
  /** The form takes the configuration types from here. */
  const charge = () =>
    run(() => Services.classConfigTypeDropdownAdmin<Choice[]>(), {
      // The fee page opens only after the configuration types have arrived. It gets the year
      // picked on this page, which may differ from the student's own.
      ok: ({ data }) =>
        navigation.navigate('FeeConfiguration', {
          res: { classConfigTypeDropDown: listOf(data), class_id: record.class_id ?? '', student_id: id },
          selectedAcademicID: year,
        }),
    })

  // Export, the card and the change of division read the record, so they wait for it. The other
  // actions need no more than the id and the status, which are there from the start.
  const isLoaded = stored.data !== undefined
  const actions = [
    {
      name: 'Export',
      offered: isLoaded && access.may('hasExportAccess'),
      // The time in the name keeps a second export of the same student from taking the first one's
      // file name.
      run: () =>
        save(`Student_${holder.name}_${Date.now()}.txt`, () => textOf(record, [holder.name, holder.place])),
    },
    {
      name: 'Change Status',
      offered: access.may('hasUpdateAccess'),
      // The present status is sent along with the id, and setStatus receives the status that is to
      // be shown afterwards.
      run: () => changeStatus({ id, status }, setStatus),
    },
    { name: 'Send Details', offered: access.isAdmin, run: () => sendDetails([id]) },
    { name: 'Generate QR', offered: true, run: () => setShown('code') },
    {
      name: 'Download Card',
      offered: isLoaded && access.may('hasDownloadAccess'),
      // This just mounts StudentCard, which draws the card and has its own button for saving. It
      // must wait for the record, because the card keeps the holder it was mounted with.
      run: () => setShown('card'),
    },
    {
      name: 'Change Division',
      offered: isLoaded && access.may('hasUpdateAccess'),
      run: chooseDivision,
    },
    {
      name: 'Delete',
      offered: true,
      // Always offered, unlike its neighbours: the right is checked when it is pressed, so a user
      // without it is told why. After the removal the page goes back, as its student is no longer
      // in the list.
      run: () => access.guard('hasDeleteAccess', () => remove(id, navigation.goBack)),
    },
  ].filter(({ offered }) => offered)

  // The menu, the status button and the fees belong to current students, so they need the List
  // tab. A student opened from the ex-student list can be read but not changed here.
  return (
    <DetailsPage
      record={stored}
      header={
        <>
          <Header
            isBack
            title="Student Details"
            onBack={navigation.goBack}
            isMenu={tab === 'List'}
            menuData={actions}
            onMenu={action => action.run()}
          />
          {shown === 'code' && <StudentCode holder={holder} onClose={() => setShown(undefined)} />}
          {shown === 'card' && <StudentCard holder={holder} onClose={() => setShown(undefined)} />}
          <FilterSheet
            title="Change Division"
            apply="Next"
            filter={division}
            onReset={null}
            onApply={changeDivision}
          >
            <ClassSectionFields required value={division.draft} onChange={division.set} />
            <Text kind="detail">Press “Update” on the next page to move the student.</Text>
          </FilterSheet>
        </>
      }
    >
      {({ student_document }) => (
        <>
          <RowCard style={{ gap: Space.medium }}>
            <PersonRow size="large" name={holder.name} picture={holder.picture} lines={[holder.place]}>
              {tab === 'List' && !!status && <StatusButton status={status} />}
            </PersonRow>
            {tab === 'List' && mayCharge && (
              <>
                <PickerField
                  label="Academic Year of the Additional Fees"
                  placeholder="Select Academic Year"
                  options={years}
                  value={year}
                  onPick={({ id }) => setYear(id)}
                />
                <QuietButton title="Allocate Additional Fees" onPr={charge} />
              </>
            )}
          </RowCard>
          {Object.entries(groups).map(([group, title]) => (
            <FactsCard key={group} title={title} lines={factsOf(record, group)} />
          ))}
          <AttributesCard text={record.other_attributes_data} />
          <DocumentsCard documents={student_document} />
        </>
      )}
    </DetailsPage>
  )
}
