/*
 * Draws a sheet with one row for each account that it is given, showing picture, name, school if
 * there is one, and role. It holds no state: whether it is open, which accounts it lists and what
 * a press does all come from the caller.
 */
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Sheet } from '@/components/base/Sheet'
import { TypeLable } from '@/components/buttons/TypeLable'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { UserRecord } from '@/store/records'
import { roleOf } from './roleOf'

interface Props {
  open: boolean
  /**
   * Listed as given, in this order and without a filter, so the caller leaves out the account in
   * use. Each user_id may come only once, because it is the key of its row.
   */
  accounts: UserRecord[]
  /**
   * A press on a row calls this and nothing more. The sheet stays until the caller sets open to
   * false.
   */
  onPick(user: UserRecord): void
  /**
   * Called by the Close button, and handed to the sheet for its own ways of closing.
   */
  onClose(): void
}

/** The other accounts on this phone: a press on one goes on with it. */
export const AccountSheet = ({ open, accounts, onPick, onClose }: Props) => (
  <Sheet open={open} maxHeight={h(70)} onClose={onClose}>
    <View style={styles.head}>
      <Text accessibilityRole="header" kind="title">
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
          <Text numberOfLines={2} kind="name">
            {user.name}
          </Text>
          {!!user.school_name && <Text kind="detail">{user.school_name}</Text>}
        </View>
        <TypeLable lable="44" text={roleOf(user)} />
      </Press>
    ))}
  </Sheet>
)

/**
 * Kept in one place because the picture is round only while its radius is half of its side.
 */
const side = h(6)
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    minHeight: h(9),
    paddingVertical: Space.small,
    borderTopWidth: 1,
    borderTopColor: Colors.borderLineColor,
  },
  picture: { width: side, height: side, borderRadius: side / 2 },
  texts: { flex: 1, gap: 2 },
})
