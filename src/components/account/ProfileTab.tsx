import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Heading } from '@/components/base/Heading'
import { Page } from '@/components/blocks/Page'
import { useRecord } from '@/components/blocks/useRecord'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { appVersion, os } from '@/platform/device'
import { shareText } from '@/platform/share'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { store } from '@/store'
import { AccountSheet } from './AccountSheet'
import { IconRow, RowsCard } from './IconRow'
import { LangPopup } from './LangPopup'
import { ProfileCard } from './ProfileCard'
import { TechnicalSupport } from './TechnicalSupport'
import type { Accounts } from './useAccounts'

export interface Profile {
  name?: string
  email?: string
  image?: string
  phone?: string
}

interface Props {
  accounts: Accounts
  navigation: { navigate(route: 'LoginScreen' | 'ChangePass' | 'PrivacyPolicy'): void }
  /** Opens the form for changes to the profile, for those who may ask for any. */
  onEdit?: (profile: Profile) => void
  onSchoolSupport(): void
  /** Stands before the number of the app's version. */
  version: string
  /** What else the school knows of the account, below its name. */
  children?: ReactNode
}

/** The page of the signed-in account: who it is, the other accounts on the phone, settings and help. */
export function ProfileTab({ accounts, navigation, onEdit, onSchoolSupport, version, children }: Props) {
  const { user, others, switchTo, signOut } = accounts
  const { data } = useRecord(() => Services.getMyProfile<Profile>({}), { when: 'focus' })
  const [open, setOpen] = useState<'accounts' | 'language'>()
  const close = () => setOpen(undefined)
  return (
    <Page>
      <SimpleHeader title={strings.my_profile} />
      <ScrollView contentContainerStyle={styles.content}>
        <ProfileCard
          user={user}
          profile={data}
          others={others}
          onEdit={onEdit && data && (() => onEdit(data))}
          onAdd={() => navigation.navigate('LoginScreen')}
          onChoose={() => setOpen('accounts')}
          onSwitch={switchTo}
        >
          {children}
        </ProfileCard>

        <Heading text={strings.setting} />
        <RowsCard>
          <IconRow
            icon="changePassword"
            label={strings.change_password}
            onPress={() => navigation.navigate('ChangePass')}
          />
          <IconRow icon="Chain" label={strings.share} onPress={share} />
        </RowsCard>

        <Heading text={strings.support} />
        <RowsCard>
          <IconRow icon="Help" label={strings.school_support} onPress={onSchoolSupport} />
          <TechnicalSupport phone={user.tech_support_number} email={user.tech_support_email} />
          <IconRow icon="Lang" label={strings.change_language} onPress={() => setOpen('language')} />
          <IconRow
            icon="PrivacyPolicy"
            label="Privacy Policy"
            onPress={() => navigation.navigate('PrivacyPolicy')}
          />
          <IconRow icon="logout" label={strings.log_out} onPress={signOut} />
        </RowsCard>
        <Text kind="detail" align="center" style={styles.version}>
          {version} {appVersion}
        </Text>
      </ScrollView>

      <AccountSheet open={open === 'accounts'} accounts={others} onPick={switchTo} onClose={close} />
      {open === 'language' && <LangPopup closeModal={close} />}
    </Page>
  )
}

function share() {
  const { app_name, ios_link, android_link } = store.getState().AppDataReducer.appData ?? {}
  const link = os === 'ios' ? ios_link : android_link
  shareText(['Please check this amazing app.', link].filter(Boolean).join('\n'), app_name).catch(reason =>
    console.log('The app was not shared:', reason),
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Space.large, paddingBottom: Space.huge },
  version: {
    marginTop: Space.large,
  },
})
