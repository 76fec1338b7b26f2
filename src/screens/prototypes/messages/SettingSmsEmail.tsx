/*
 * Shows mock settings for sending messages, with one card of fields for SMS and another for email.
 * The tab chooses the card, and one Save button, which does nothing, stands below whichever is
 * shown.
 */
import type { StaffScreen } from '@/app/routes'
import { TextField } from '@/components/blocks/TextField'
import { useTab } from '@/components/blocks/useTab'
import { StuSta } from '@/components/buttons/StuSta'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { strings } from '@/shared/strings'
import { Card } from '../parts/Card'
import { MenuField } from '../parts/fields'
import { nothing, Sketch } from '../parts/Sketch'

export function SettingSmsEmail({ navigation }: StaffScreen<'SettingSmsEmail'>) {
  const tab = useTab()
  // The two cards sit at the same place in the tree and both begin with text fields. The different
  // keys make React mount a new card on a tab change; without them it would reuse the fields by
  // position, and text typed as "Sender ID" could turn up under the email address.
  return (
    <Sketch header={<SimpleHeader isBack title="Settings" onBack={navigation.goBack} />}>
      <StuSta text1="SMS Setting" text2="Email Setting" {...tab.bar} />
      {tab.shown === 1 ? (
        <Card key="sms">
          <TextField label="Authentication Key SID" placeholder="Enter Authentication Key SID" />
          <TextField label="Sender ID" placeholder="Enter Sender ID" />
          <TextField label="Route" placeholder="04" />
          <TextField label="Country Code" placeholder="+91" />
        </Card>
      ) : (
        <Card key="email">
          <TextField label="Name to send mail as" placeholder="Enter Name" />
          <TextField label="E-mail address to send mail from*" placeholder="Enter Email" />
          <MenuField label="Service to send mail through" text="Playground" entries={4} />
          <TextField label="" accessibilityLabel="Username" placeholder="Enter Username" />
          <TextField
            secureTextEntry
            label="Password for the selected mail service"
            placeholder="Enter Password"
          />
        </Card>
      )}
      <SubmitButton title={strings.save} onPr={nothing} />
    </Sketch>
  )
}
