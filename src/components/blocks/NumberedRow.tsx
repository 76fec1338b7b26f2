import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { isFilled, type Value } from './isFilled'

interface Props {
  /** As a list counts it, from 0. */
  position: number
  name: Value
  /** The grey line below the name. */
  detail?: Value
  /** At the end of the row. */
  end?: ReactNode
  /** Further lines below the name. */
  children?: ReactNode
}

/** An entry behind its serial number. It has no ground and takes no press: put it into a `RowCard`. */
export const NumberedRow = ({ position, name, detail, end, children }: Props) => (
  <View style={styles.row}>
    <IndexNumberComponent index={position + 1} />
    <View style={styles.texts}>
      <Text kind="name">{name}</Text>
      {isFilled(detail) && <Text kind="detail">{detail}</Text>}
      {children}
    </View>
    {end}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
})
