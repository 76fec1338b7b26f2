import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Id, Option } from '@/components/base/options'
import { useClasses } from '@/components/blocks/useClasses'
import type { Options } from '@/components/blocks/useOptions'
import { alert } from '@/platform/dialogs'
import { w } from '@/shared/frame'
import { Space } from '@/shared/space'
import { sameId } from '@/store/records'
import type { Picked } from './DropDown'
import { PickRow } from './PickRow'
import { TickRow } from './TickRow'
import { useSections } from './useSections'
import { useStoredChoice } from './useStoredChoice'
import { useTitle } from './useTitle'

/** The first flag that is set, in this order, decides what is picked; without one, a class and a section. */
interface Modes {
  single?: boolean
  singleWithCustom?: boolean
  multipleWithCustom?: boolean
  singleWithCustomCC?: boolean
  multipleSectionsSingleClass?: boolean
  multiple?: boolean
}

interface OneProps {
  lable?: string
  /** The text of a choice made before, or a hint; a pick replaces it until it becomes another one. */
  lableX?: string
  dCustomes?: string
  data?: Option[] | null
  /** Receives an id, or the whole picked entry from the modes "WithCustom". */
  // biome-ignore lint/suspicious/noExplicitAny: an id or an entry, as the mode says
  setID?: (picked: any) => void
  /** Leaves out the heading and the space above. */
  hide?: boolean
  /** `singleWithCustomCC` opens only while this is set. */
  isEditable?: boolean
}

interface ManyProps {
  place?: string
  customData?: Option[] | null
  /** JSON text of ids or of records with an id. */
  defultCustomes?: string | null
  onCustomValueChange?: (ids: string) => void
}

interface ClassAndSectionsProps {
  lable?: string
  lableX?: string
  dCustomes?: string
  /** JSON text of ids. */
  defaultClasses?: string | null
  defaultSections?: string | null
  setID?: (classId: Id) => void
  /** Receives null for no class, which only `multiple` can choose. */
  onSelectClass?(ids: string | null): void
  /** Receives null for no section. */
  onSelectSection?: (ids: string | null) => void
}

interface PairProps {
  selectedName?: string
  SelectedSection?: string
  setClassID?: (id: Id) => void
  setSectionID?: (id: Id) => void
}

export type ClassPickerProps = Modes & OneProps & ManyProps & ClassAndSectionsProps & PairProps

/** Where the pickers differ from each other. */
export interface Wording {
  /** The hint of a field of several entries, made from its name. */
  hintOf: (place: string) => string
  /** Whether the section field tells that its sections are on their way. */
  showLoading: boolean
  pairHeight: number
}

/** One entry, several entries, one or several classes with several sections, or a class and a section. */
export function ClassPicker({ wording, ...props }: ClassPickerProps & { wording: Wording }) {
  if (props.single) return <One {...props} handOver={entry => entry.id} />
  if (props.singleWithCustom) return <One {...props} />
  if (props.multipleWithCustom) return <Many {...props} wording={wording} />
  if (props.singleWithCustomCC) return <One {...props} isLocked={!props.isEditable} />
  if (props.multipleSectionsSingleClass) return <ClassAndSections {...props} />
  if (props.multiple) return <ClassAndSections {...props} manyClasses />
  return <Pair {...props} wording={wording} />
}

interface PickProps extends OneProps {
  isLocked?: boolean
  /** What is handed over; the whole entry without it. */
  handOver?: (entry: Picked) => unknown
}

function One({ lable = '', lableX, dCustomes, data, setID, hide, isLocked, handOver }: PickProps) {
  const { pick: setTitle, ...title } = useTitle(lable, dCustomes || lableX)
  return (
    <View style={[styles.one, !hide && styles.field]}>
      <PickRow
        head={hide ? undefined : `${lable}*`}
        {...title}
        data={data}
        locked={isLocked}
        onPick={entry => {
          setTitle(entry.extraFeild)
          setID?.(handOver ? handOver(entry) : entry)
        }}
      />
    </View>
  )
}

function Many({
  place = '',
  customData,
  defultCustomes,
  onCustomValueChange,
  wording,
}: ManyProps & { wording: Wording }) {
  const [chosen, setChosen] = useStoredChoice(defultCustomes)
  return (
    <View style={styles.field}>
      <TickRow
        head={`${place}*`}
        hint={wording.hintOf(place)}
        noun="Items"
        data={customData}
        chosen={chosen}
        onChange={ids => {
          setChosen(ids)
          onCustomValueChange?.(JSON.stringify(ids))
        }}
      />
    </View>
  )
}

/** A row that waits for its entries, tells why they have not come, and then asks again on a press. */
const offering = (data: Options<Option>) => ({
  data,
  busy: data.loading,
  failure: data.failure,
  onPress: data.retry,
})

function ClassAndSections(props: ClassAndSectionsProps & { manyClasses?: boolean }) {
  const { defaultClasses, defaultSections, setID, onSelectClass, onSelectSection } = props
  const classes = useClasses()
  const { pick: setTitle, ...title } = useTitle(props.lable, props.dCustomes || props.lableX)
  const [chosenClasses, setClasses] = useStoredChoice(defaultClasses)
  const [chosen, setChosen] = useStoredChoice(defaultSections)
  const { sections, load } = useSections(classes)
  useEffect(() => {
    if (defaultClasses) load(defaultClasses)
  }, [defaultClasses, load])
  const changeClasses = (ids: (string | number)[]) => {
    const text = JSON.stringify(ids)
    setClasses(ids)
    setChosen([])
    onSelectClass?.(ids.length > 0 ? text : null)
    onSelectSection?.(null)
    load(text)
  }
  return (
    <>
      <View style={styles.field}>
        {props.manyClasses ? (
          <TickRow
            head="Select Classes*"
            hint="Select Classes"
            noun="Classes"
            data={classes}
            chosen={chosenClasses}
            onChange={changeClasses}
          />
        ) : (
          <PickRow
            head="Select Class*"
            {...title}
            {...offering(classes)}
            onPick={({ id, name }) => {
              if (id == null || (chosenClasses.length === 1 && sameId(chosenClasses[0], id))) return
              setTitle(name)
              setID?.(id)
              changeClasses([id])
            }}
          />
        )}
      </View>
      <View style={styles.field}>
        <TickRow
          head="Select Section*"
          hint="Select Section"
          noun="Sections"
          data={sections}
          chosen={chosen}
          onChange={ids => {
            setChosen(ids)
            onSelectSection?.(ids.length > 0 ? JSON.stringify(ids) : null)
          }}
        />
      </View>
    </>
  )
}

const askForClass = () => alert('Please select class first')

function Pair({
  selectedName,
  SelectedSection,
  setClassID,
  setSectionID,
  wording,
}: PairProps & { wording: Wording }) {
  const classes = useClasses()
  const { pick: setClassName, ...className } = useTitle('Select Class', selectedName)
  const { pick: setSectionName, ...sectionName } = useTitle('Select Section', SelectedSection)
  const [classId, setClass] = useState<Id>()
  const { sections, loading, load } = useSections(classes)
  const isWaiting = loading && wording.showLoading
  return (
    <>
      <View style={styles.field}>
        <PickRow
          head="Select Class* "
          {...className}
          height={wording.pairHeight}
          {...offering(classes)}
          onPick={({ id = null, name }) => {
            if (sameId(id, classId)) return
            setClass(id)
            setClassName(name)
            setSectionName('')
            setClassID?.(id)
            load(id)
          }}
        />
      </View>
      <View style={styles.field}>
        <PickRow
          head="Select Section* "
          {...(isWaiting ? { text: 'Getting sections...' } : sectionName)}
          height={wording.pairHeight}
          busy={isWaiting}
          data={sections}
          failure={sections.failure}
          onPress={sections.length > 0 ? undefined : (sections.retry ?? askForClass)}
          onPick={({ id = null, name }) => {
            setSectionName(name)
            setSectionID?.(id)
          }}
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  field: { marginTop: Space.large },
  one: { minWidth: w(40) },
})
