/*
 * Shows the details of one absence request, followed by the reply if there is one and a download
 * button if a file is attached. Everything comes from the item in the route parameters, and
 * nothing is loaded here. A reply that arrives later is therefore seen only once the screen is
 * given a newer item.
 */
import { StyleSheet } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Card } from '@/components/blocks/Card'
import { Column } from '@/components/blocks/Column'
import { Facts } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { FileButton } from '@/components/buttons/FileButton'
import { useDownload } from '@/components/files/useDownload'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'

/** One request for days off, with the school's answer. The staff's own leaves are shown by it too. */
export function ViewAbsenteeHistory({ navigation, route }: ParentScreen<'ViewAbsenteeHistory'>) {
  // Without parameters or without an item, every field is undefined and the page still draws its
  // labels instead of failing on the destructuring.
  const { name, start_date, end_date, reason, attachment, reply_on, reply_msg } = route.params?.item ?? {}
  const download = useDownload()
  // The reply appears only for a reply_on above zero. A missing value turns into NaN, and both ""
  // and "0" turn into 0, so all of these hide it, while a timestamp shows it whether it comes as a
  // number or as a string. Going by the date and not by the message means that an answer without
  // words is still shown with its date.
  return (
    <Page>
      <HeaderWithCart isBack title={strings.absentee_form} onBack={navigation.goBack} />
      <Column>
        <Card>
          <Text kind="heading" tone="school">{`${strings.leave_details} : `}</Text>
          <Facts
            blank=" "
            lines={[
              [`${strings.applicant_name} : `, name],
              [`${strings.start_date} : `, UnixToDate(start_date)],
              [`${strings.end_date} : `, UnixToDate(end_date)],
              [`${strings.reason} : `, reason],
            ]}
          />
          {Number(reply_on) > 0 && (
            <>
              <Text
                kind="heading"
                tone="school"
                style={styles.reply}
              >{`${strings.reply_from_teacher} :`}</Text>
              <Facts
                blank=" "
                lines={[
                  [`${strings.date} : `, UnixToDate(reply_on)],
                  [`${strings.message} : `, reply_msg],
                ]}
              />
            </>
          )}
          {isFilled(attachment) && <FileButton title="Download" onPress={() => download(attachment)} />}
        </Card>
      </Column>
    </Page>
  )
}

/**
 * Sets the reply apart from the details above it, as both stand in the same card.
 */
const styles = StyleSheet.create({
  reply: { marginTop: Space.medium },
})
