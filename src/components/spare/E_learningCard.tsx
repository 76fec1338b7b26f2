import { StyleSheet } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { Ring } from '@/components/home/Ring'
import { Strip } from '@/components/lists/Strip'
import { Text } from '@/components/Text'
import { inkOf } from '@/shared/colors'
import { textH, w } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

const chapters = [
  { subject: 'Mathematics', chapter: 'Fractions' },
  { subject: 'Science', chapter: 'Plants' },
  { subject: 'English', chapter: 'Poems' },
]

/** Sample chapters, each with how far the child has come. */
export const E_learningCard = ({ play }: { play?: () => void }) => (
  <Strip>
    {chapters.map(({ subject, chapter }) => (
      <AppShadowView key={subject} style={styles.card}>
        <Text kind="name">{subject}</Text>
        <Text kind="detail">{chapter}</Text>
        <Ring percent={30} size={textH(9)}>
          <Text kind="label">30%</Text>
        </Ring>
        <Press style={styles.play} onPress={play}>
          <AppSvgIcon name="Play" customsize size={textH(2)} fill={inkOf()} />
          <Text kind="label" tone="school">
            Play
          </Text>
        </Press>
      </AppShadowView>
    ))}
  </Strip>
)

const styles = StyleSheet.create({
  card: {
    width: w(41.87),
    alignItems: 'center',
    gap: Space.small,
    padding: Space.medium,
    borderRadius: Radius.card,
  },
  play: { flexDirection: 'row', alignItems: 'center', gap: Space.small, minHeight: 40 },
})
