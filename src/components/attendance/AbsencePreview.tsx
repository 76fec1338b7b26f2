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
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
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
  /** Stands in a tag at the end of a row. */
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
              <Text style={styles.name}>
                {beforeName}
                {nameFormater(absence.name)}
              </Text>
              <Text style={styles.date}>
                {strings.start_date} : {UnixToDate(absence.start_date, 'dat')}
              </Text>
              <Text style={styles.date}>
                {strings.end_date} : {UnixToDate(absence.end_date, 'dat')}
              </Text>
            </Press>
            {!!absence.attachment && (
              <Press name="Download" hitSlop={10} onPress={() => onDownload(`${absence.attachment}`)}>
                <Glyph name="download" />
              </Press>
            )}
            {tagOf && <TypeLable lable="44" text={tagOf(absence)} />}
          </View>
        ))}
      </AppShadowView>
    </>
  )
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: h(2) },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: h(1.6) },
  ruled: { borderTopWidth: 1, borderTopColor: Colors.borderLineColor },
  texts: { flex: 1, gap: 3 },
  name: { fontFamily: Fonts.Medium, fontSize: textH(2) },
  date: { color: Colors.TextColorFirst, fontSize: textH(1.6) },
})
