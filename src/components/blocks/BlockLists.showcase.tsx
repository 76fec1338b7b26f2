/*
 * Runs the list blocks against 5,000 generated students in memory, through a loader that filters,
 * cuts pages and waits. A list hook takes the loader with its query, and `PagedList` draws what
 * the hook holds. The row menu is built from that same list and supplies the props of the header,
 * the hint and the rows, so all three must come from one `menu`. Two more loaders give an empty
 * answer and a rejection.
 */
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { Layer } from '@/components/base/Layer'
import { AddButton } from '@/components/buttons/AddButton'
import { CheckBox } from '@/components/buttons/CheckBox'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Text } from '@/components/Text'
import type { Reply } from '@/services'
import { h } from '@/shared/frame'
import { pause } from '@/shared/pause'
import { FilterSheet } from './FilterSheet'
import { byHeading } from './groups'
import { Page } from './Page'
import { PagedList } from './PagedList'
import { PickerField } from './PickerField'
import { Retry } from './Retry'
import { RowCard } from './RowCard'
import { useAccess } from './useAccess'
import { useAction } from './useAction'
import { useChoice } from './useChoice'
import { useFilter } from './useFilter'
import { usePagedList } from './usePagedList'
import { useRecord } from './useRecord'
import { useRowMenu } from './useRowMenu'

interface Student {
  id: number
  name: string
  class_id: number
}
interface Asked {
  page: number
  perPage: number
  search?: string
  /**
   * A number is compared strictly, so the text "1" would match nobody. The empty text stands for
   * all classes.
   */
  class_id?: number | string
}

/**
 * Each id equals its position, which lets `classes[class_id]` find a class further down.
 */
const classes = ['Nursery', 'Class 1', 'Class 2'].map((name, id) => ({ id, name }))
const names = ['Anantharamakrishnan Venkatasubramanian', 'Bhavna Chaudhary', 'ദേവിക നായർ', 'محمد عمران قریشی']
/**
 * Names repeat after four students and classes after three: id 4 gets the first name with the
 * number 5, and class 1.
 */
const students: Student[] = Array.from({ length: 5000 }, (_, id) => ({
  id,
  name: `${names[id % names.length]} ${id + 1}`,
  class_id: id % classes.length,
}))

/** Answers as the service does: a page at a time, a moment later. */
async function listStudents({ page, perPage, search = '', class_id = '' }: Asked): Promise<Reply<Student[]>> {
  await pause(300)
  // Both conditions must hold. An empty search lets everyone through, since every text includes
  // the empty one.
  const found = students.filter(
    ({ name, class_id: own }) =>
      name.toLowerCase().includes(search.toLowerCase()) && (class_id === '' || own === class_id),
  )
  // Pages count from 0, so a next page of 0 can mean that none follows. With 45 matches and 20 per
  // page, page 2 ends at 60, returns the last five and answers 0.
  const end = (page + 1) * perPage
  return {
    status: 'success',
    data: found.slice(page * perPage, end),
    page: end < found.length ? page + 1 : 0,
  }
}
const noStudents = async (): Promise<Reply<Student[]>> => ({ status: 'success', data: [] })
/**
 * Rejects with a plain text, not an `Error`; a list and a record both use it.
 */
const noAnswer = (): Promise<Reply<Student[]>> => Promise.reject('The school can’t be reached.')

/**
 * `children` is a function so that the content can close the layer from its own header. The
 * content is mounted only while open, so its state starts afresh each time.
 */
function Opener({ name, children }: { name: string; children(close: () => void): ReactNode }) {
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <SubmitButton title={name} onPr={() => setOpen(true)} />
      {isOpen && <Layer onClose={close}>{children(close)}</Layer>}
    </>
  )
}

function Students({ close }: { close(): void }) {
  const [search, setSearch] = useState('')
  // The empty text is the loader's sign for all classes. The sheet's picker reads and sets the
  // draft of this filter.
  const filter = useFilter<{ class_id: number | string }>({ class_id: '' })
  const { run } = useAction()
  // The loader's `search` comes from the query, its `class_id` from the filter.
  const list = usePagedList<Student>(listStudents, { query: { search }, filter })
  const menu = useRowMenu(list, [
    {
      name: 'Delete',
      // The action itself does nothing. Once it succeeds, `ok` drops the row from the list alone;
      // `students` keeps it, so loading again can bring it back.
      run: ({ id }) =>
        run(async () => {}, {
          ask: { title: 'Delete', text: 'Are you sure want to delete this student ?' },
          ok: () => list.drop(id),
        }),
    },
  ])
  // Headings follow the id, not the place in the list: id 250 gives floor(2.5) + 1, so "Page 3",
  // even if a search leaves few rows.
  return (
    <Page>
      <Header isBack title="Students" onBack={close} {...menu.header} />
      <PagedList
        pull
        list={list}
        hint={menu.hint}
        header={<TextBoxWithFilter onTextChange={setSearch} {...filter.button} />}
        headingOf={({ id }) => `Page ${Math.floor(id / 100) + 1}`}
        renderRow={student => (
          <RowCard {...menu.row(student)}>
            <Text kind="name">{student.name}</Text>
          </RowCard>
        )}
      />
      <AddButton />
      <FilterSheet filter={filter}>
        <PickerField
          label="Class"
          options={classes}
          value={filter.draft.class_id}
          onPick={({ id }) => filter.set({ class_id: id })}
        />
      </FilterSheet>
    </Page>
  )
}

/**
 * The first argument lists the headings, the second finds the heading of a row: a student with
 * `class_id` 2 goes under "Class 2". Both use the same names, so they can't drift apart.
 */
const byClass = byHeading<Student>(
  classes.map(({ name }) => name),
  ({ class_id }) => classes[class_id].name,
)

/**
 * Everything but `close` is handed on to `PagedList`, so a prop added here reaches it too.
 */
function Groups({ close, ...look }: { close(): void; joined?: boolean; columns?: number }) {
  // Matches the number within the name, which leaves 95 students, from 77 to 4977.
  const list = usePagedList<Student>(listStudents, { query: { search: '77' } })
  const menu = useRowMenu(list, [{ name: 'Delete', run: ({ id }) => list.drop(id) }])
  return (
    <Page>
      <Header isBack title="Students by class" onBack={close} {...menu.header} />
      <PagedList
        {...look}
        list={list}
        hint={menu.hint}
        groups={byClass}
        renderRow={student => (
          <RowCard {...menu.row(student)}>
            <Text kind="name">{student.name}</Text>
          </RowCard>
        )}
      />
    </Page>
  )
}

function Few({ load, isClosed }: { load: typeof noStudents; isClosed?: boolean }) {
  // Called even when the result isn't used, because a hook must not depend on a condition. Only
  // `isClosed` passes the result on to the list.
  const access = useAccess('students')
  const list = usePagedList(load, { access: isClosed ? access : undefined })
  // A row may draw nothing, as neither loader used here yields one.
  return <PagedList list={list} renderRow={() => null} style={{ height: h(50) }} />
}

function Ticks() {
  // `start` takes ids, so Class 1 is ticked at first, while `has` and `toggle` take the row
  // itself. With one of three ticked `isAll` is false, and "Select All" calls `all(true)`.
  const ticked = useChoice(classes, each => each.id, { start: [1] })
  return (
    <View style={{ gap: 12 }}>
      <CheckBox
        text="Select All"
        isSelectedCheck={ticked.isAll}
        onPress={() => ticked.all(!ticked.isAll)}
        justifyContent="flex-start"
      />
      {classes.map(each => (
        <CheckBox
          key={each.id}
          text={each.name}
          isSelectedCheck={ticked.has(each)}
          onPress={() => ticked.toggle(each)}
          justifyContent="flex-start"
        />
      ))}
    </View>
  )
}

function Failing() {
  // The loader rejects each time, so a press on Retry ends in the failed state again. Any other
  // state shows the loader.
  const record = useRecord(noAnswer)
  return record.state === 'failed' ? (
    <Retry reason={record.failure} onPress={record.reload} />
  ) : (
    <BottomLoader />
  )
}

export const showcase = {
  title: 'Blocks of lists',
  states: {
    'search, filter, a menu for marked rows': () => (
      <Opener name="5,000 students">{close => <Students close={close} />}</Opener>
    ),
    'groups, each in one card': () => (
      <Opener name="Students by class">{close => <Groups joined close={close} />}</Opener>
    ),
    'groups as a grid': () => (
      <Opener name="Two in a line">{close => <Groups columns={2} close={close} />}</Opener>
    ),
    'nothing, no answer, no right': () => (
      <Opener name="Lists without rows">
        {close => (
          <Page>
            <Header isBack title="Lists without rows" onBack={close} />
            <Few load={noStudents} />
            <Few load={noAnswer} />
            <Few load={noStudents} isClosed />
          </Page>
        )}
      </Opener>
    ),
    'a choice of rows': Ticks,
    'a record that does not come': Failing,
  },
}
