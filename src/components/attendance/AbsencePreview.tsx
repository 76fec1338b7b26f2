import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Lable } from '@/components/buttons/Lable'
import { TypeLable } from '@/components/buttons/TypeLable'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { nameFormater } from '@/shared/text'

export interface Absence {
  name: string
  start_date: number | string
  end_date: number | string
  attachment?: string | null
  status?: number | string
}

interface Props<Row> {
  absences?: Row[]
  /** Stands in a tag beside the name. */
  tagOf?: (absence: Row) => string
  /** Stands before each name. */
  beforeName?: string
  onOpen(absence: Row): void
  onDownload(file: string): void
  onAll(): void
}

/** The newest three of a person's absences, and the way to all of them. */
export const AbsencePreview = <Row extends Absence>(props: Props<Row>) => {
  const { absences = [], tagOf, beforeName, onOpen, onDownload, onAll } = props
  return (
    <>
      <Lable
        Lable={strings.absentee_histo}
        isRightLable={absences.length > 3}
        RightLable={strings.see_all}
        onRightPress={onAll}
      />
      <AppShadowView style={styles.card}>
        {absences.length === 0 && <EmptyComponent />}
        {absences.slice(0, 3).map((absence, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a refused leave may be asked for again, on the same days
          <View key={position} style={[styles.row, position > 0 && styles.ruled]}>
            <Press style={styles.texts} onPress={() => onOpen(absence)}>
              <View style={styles.head}>
                <Text kind="name" style={styles.name}>
                  {beforeName}
                  {nameFormater(absence.name)}
                </Text>
                {tagOf && <TypeLable lable="44" text={tagOf(absence)} />}
              </View>
              <Text kind="detail">
                {strings.start_date} : {UnixToDate(absence.start_date, 'dat')}
              </Text>
              <Text kind="detail">
                {strings.end_date} : {UnixToDate(absence.end_date, 'dat')}
              </Text>
            </Press>
            {!!absence.attachment && (
              <Press name="Download" hitSlop={10} onPress={() => onDownload(`${absence.attachment}`)}>
                <Glyph name="download" />
              </Press>
            )}
          </View>
        ))}
      </AppShadowView>
    </>
  )
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: Space.large },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, paddingVertical: Space.medium },
  ruled: { borderTopWidth: 1, borderTopColor: Colors.borderLineColor },
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  name: { flex: 1 },
  texts: { flex: 1, gap: Space.tiny },
})
