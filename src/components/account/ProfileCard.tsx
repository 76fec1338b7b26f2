import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { joinFilled } from '@/components/blocks/isFilled'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TypeLable } from '@/components/buttons/TypeLable'
import { IconPress } from '@/components/headers/IconPress'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, moderateScale } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { MyImages } from '@/shared/images'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { capitalizeFirstLetter } from '@/shared/text'
import type { UserRecord } from '@/store/records'
import { PictureField } from './PictureField'
import type { Profile } from './ProfileTab'
import { roleOf } from './roleOf'

interface Props {
  user: UserRecord
  /** As the service holds it now. */
  profile?: Profile
  others: UserRecord[]
  onEdit?: () => void
  onAdd(): void
  /** Shows all the other accounts. */
  onChoose(): void
  onSwitch(user: UserRecord): void
  children?: ReactNode
}

/** Who is signed in, with the ways to the other accounts on the phone. */
export function ProfileCard({ user, profile, others, onEdit, children, ...ways }: Props) {
  const { name = user.name, image = user.image } = profile ?? {}
  const color = inkOf()
  return (
    <AppShadowView style={styles.card}>
      <View style={styles.siblings}>
        {others.slice(0, 2).map(other => (
          <Press
            key={other.user_id}
            name={joinFilled(['Switch to', other.name], ' ')}
            onPress={() => ways.onSwitch(other)}
          >
            <AppImage
              url={other.image}
              source={MyImages.userImage}
              placeholderSource={MyImages.userImage}
              style={[styles.sibling, { borderColor: Colors.themeColor }]}
            />
          </Press>
        ))}
      </View>
      {onEdit && (
        <IconPress name="Edit profile" style={styles.edit} onPress={onEdit}>
          <AppSvgIcon name="edit" fill={color} />
        </IconPress>
      )}
      <PictureField url={image} />
      <Text kind="title" align="center">
        {name}
      </Text>
      <TypeLable lable="44" text={roleOf(user)} />
      <View style={styles.facts}>
        {!!user.school_name && (
          <Text kind="name" align="center">
            {capitalizeFirstLetter(user.school_name)}
          </Text>
        )}
        {children}
      </View>
      <SubmitButton
        title={strings.add_new_account}
        alignSelf="stretch"
        marginVertical={0}
        onPr={ways.onAdd}
      />
      {others.length > 0 && (
        <QuietButton
          title={strings.switch_account}
          alignSelf="stretch"
          marginVertical={0}
          onPr={ways.onChoose}
        />
      )}
    </AppShadowView>
  )
}

/** One thing that the school knows of the account. */
export const Fact = ({ label, text }: { label: string; text: string }) => (
  <Text kind="body" tone="quiet" align="center">
    {label}:{' '}
    <Text kind="body" tone="quiet" align="center" style={[styles.strong, { color: inkOf() }]}>
      {text}
    </Text>
  </Text>
)

const side = moderateScale(40)
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: Space.small, marginTop: Space.small, padding: Space.large },
  siblings: {
    position: 'absolute',
    top: h(1.5),
    left: h(1.5),
    flexDirection: 'row',
    gap: Space.small,
    zIndex: 1,
  },
  sibling: { width: side, height: side, borderRadius: side / 2, borderWidth: 2 },
  edit: { position: 'absolute', top: h(1), right: h(1), zIndex: 1, minWidth: 44, minHeight: 44 },
  facts: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: Space.small,
    paddingTop: Space.medium,
    paddingBottom: Space.tiny,
    borderTopWidth: 1,
    borderTopColor: Colors.borderLineColor,
  },
  strong: { fontFamily: Fonts.Medium },
})
