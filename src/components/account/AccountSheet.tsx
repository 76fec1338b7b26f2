import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Sheet } from '@/components/base/Sheet'
import { TypeLable } from '@/components/buttons/TypeLable'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { strings } from '@/shared/strings'
import type { UserRecord } from '@/store/records'
import { roleOf } from './roleOf'

interface Props {
  open: boolean
  accounts: UserRecord[]
  onPick(user: UserRecord): void
  onClose(): void
}

/** The other accounts on this phone: a press on one goes on with it. */
export const AccountSheet = ({ open, accounts, onPick, onClose }: Props) => (
  <Sheet open={open} maxHeight={h(70)} onClose={onClose}>
    <View style={styles.head}>
      <Text accessibilityRole="header" style={styles.title}>
        {strings.switch_account}
      </Text>
      <Press name="Close" hitSlop={10} onPress={onClose}>
        <Glyph name="close" />
      </Press>
    </View>
    {accounts.map(user => (
      <Press key={user.user_id} style={styles.row} onPress={() => onPick(user)}>
        <AppImage
          url={user.image}
          source={MyImages.userImage}
          placeholderSource={MyImages.userImage}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {user.name}
          </Text>
          {!!user.school_name && <Text style={styles.school}>{user.school_name}</Text>}
        </View>
        <TypeLable lable="44" text={roleOf(user)} />
      </Press>
    ))}
  </Sheet>
)

const side = h(6)
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  title: { fontFamily: Fonts.Bold, fontSize: textH(2.3) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: h(1.5),
    minHeight: h(9),
    paddingVertical: h(1),
    borderTopWidth: 1,
    borderTopColor: Colors.borderLineColor,
  },
  picture: { width: side, height: side, borderRadius: side / 2 },
  texts: { flex: 1, gap: 2 },
  name: { fontFamily: Fonts.Medium, fontSize: textH(2) },
  school: { color: Colors.TextColorFirst, fontSize: textH(1.6) },
})
