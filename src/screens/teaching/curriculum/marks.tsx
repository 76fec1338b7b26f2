import { StyleSheet, View } from 'react-native'
import { isFilled, type Value } from '@/components/blocks/isFilled'
import { Text } from '@/components/Text'
import { Colors, inkOf, pSBC } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

/** How many topics and days something takes; a count that is missing isn't drawn. */
export const Counts = ({ topics, days }: { topics?: Value; days?: Value }) => (
  <View style={styles.counts}>
    {isFilled(topics) && <Count icon="TotalTopics" text={`${topics} Topics`} />}
    {isFilled(days) && <Count icon="SandClock" text={`${days} Days`} />}
  </View>
)

const Count = ({ icon, text }: { icon: string; text: string }) => (
  <View style={styles.count}>
    <AppSvgIcon name={icon} customsize size={15} fill={Colors.fillColor} />
    <Text kind="detail">{text}</Text>
  </View>
)

/** A skill in its colour; in grey where the service gives none that can be read. */
export function SkillTag({ name, color }: { name?: string; color?: string }) {
  if (!isFilled(name)) return null
  const ink = color && pSBC(0, color) ? color : Colors.grey
  return (
    <View style={[styles.tag, { backgroundColor: pSBC(0.8, ink) }]}>
      <Text kind="caption" style={{ color: inkOf(ink) }}>{` ${name} `}</Text>
    </View>
  )
}

/** Stands on every topic and subtopic of the plain lists, which name no skill. */
export const EmotionalTag = () => <SkillTag name="Emotional" color={Colors.emotionalSkill} />

export const layout = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Space.tiny },
})

const styles = StyleSheet.create({
  counts: { flexDirection: 'row', gap: Space.medium },
  count: { flexDirection: 'row', alignItems: 'center', gap: Space.tiny },
  tag: { paddingHorizontal: Space.tiny, paddingVertical: 2, borderRadius: Radius.round },
})
