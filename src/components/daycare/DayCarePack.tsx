import { StyleSheet, View } from 'react-native'
import { isFilled } from '@/components/blocks/isFilled'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { isOn } from '@/shared/flags'
import { Radius, Space } from '@/shared/space'
import { nameFormater } from '@/shared/text'
import { inkFor, type Tone } from '@/shared/textKinds'

interface Package {
  name?: string | null
  /** For a month. */
  rate?: number | string | null
  /** The hours of a day. */
  unit?: number | string | null
  extra_charge?: number | string | null
  isActive?: unknown
}

const load = async () => ({ ...(await Services.getDaycarePackageParent<Package[]>()), page: 0 })

/** The packages that the daycare offers. It loads them by itself, and fills whatever room it is given. */
export function DayCarePack() {
  const packages = usePagedList<Package>(load, { id: null })
  return <PagedList list={packages} columns={2} renderRow={each => <PackageCard {...each} />} />
}

function PackageCard({ name, rate, unit, extra_charge, isActive }: Package) {
  const isOwn = isOn(isActive)
  const ink = (usual: Tone) => (isOwn ? 'onSchool' : usual)
  const fact = (caption: string, value: string | false) => (
    <View>
      <Text kind="detail" tone={ink('quiet')}>
        {caption}
      </Text>
      <Text kind="name" tone={ink('plain')}>
        {value || '-'}
      </Text>
    </View>
  )
  return (
    <RowCard style={[styles.card, isOwn && { backgroundColor: Colors.themeColor }]}>
      <Text kind="name" tone={ink('plain')}>
        {nameFormater(name)}
      </Text>
      <Text kind="figure" tone={ink('school')}>
        {isFilled(rate) ? rate : '-'}
        <Text kind="caption" tone={ink('school')}>
          /Mth
        </Text>
      </Text>
      {fact('Hours Per day', isFilled(unit) && `${unit} hours`)}
      <View style={[styles.divider, { backgroundColor: inkFor(ink('quiet')) }]} />
      {fact('Extra Hour Charge', isFilled(extra_charge) && `Rs ${extra_charge}`)}
    </RowCard>
  )
}

const styles = StyleSheet.create({
  card: { gap: Space.small, borderRadius: Radius.card },
  divider: { height: 1, opacity: 0.25 },
})
