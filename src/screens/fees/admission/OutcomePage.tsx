import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Column } from '@/components/blocks/Column'
import { Footer } from '@/components/blocks/Footer'
import { Page } from '@/components/blocks/Page'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { inkFor } from '@/shared/textKinds'

interface Props {
  status: 'good' | 'bad'
  title: string
  text: string
  buttons: ReactNode
  children?: ReactNode
}

/** How the applicant's payment has ended. */
export const OutcomePage = ({ status, title, text, buttons, children }: Props) => (
  <Page style={styles.page}>
    <Column>
      <View style={styles.middle}>
        <View style={[styles.disc, { backgroundColor: StatusColors[status].tint }]}>
          <Glyph name={status === 'good' ? 'check' : 'close'} size={56} color={inkFor(status)} />
        </View>
        <Text kind="figure" align="center" accessibilityRole="header">
          {title}
        </Text>
        <Text kind="body" tone="quiet" align="center">
          {text}
        </Text>
        {children}
      </View>
    </Column>
    <Footer>{buttons}</Footer>
  </Page>
)

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  middle: { flexGrow: 1, justifyContent: 'center', gap: Space.large },
  disc: {
    width: 112,
    height: 112,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.round,
  },
})
