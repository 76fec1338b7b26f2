import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Column } from '@/components/blocks/Column'
import { Facts } from '@/components/blocks/Facts'
import { isFilled, type Value } from '@/components/blocks/isFilled'
import { NumberedRow } from '@/components/blocks/NumberedRow'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { TitledCard } from '@/components/blocks/TitledCard'
import { useStored } from '@/components/blocks/useRecord'
import { Header } from '@/components/headers/Header'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { RowWithPopover } from '@/components/lists/RowWithPopover'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { listOf } from '@/shared/replies'
import { Space } from '@/shared/space'
import { capitalizeFirstLetter } from '@/shared/text'
import type { EnquiryRecord, FollowUp } from './enquiry'

type Shown = Pick<EnquiryRecord, 'type' | 'followup_trans'> &
  Record<'class_name' | 'source_name' | 'dob' | 'sex', Value> &
  Record<`${'father' | 'mother'}_${'name' | 'occupation' | 'mobile' | 'email'}`, string | null>

const programmeOf = (type: string) => (type.includes('both') ? 'School/Daycare' : capitalizeFirstLetter(type))

export function ViewEnquiry({ navigation, route }: StaffScreen<'ViewEnquiry'>) {
  const { id, name, status } = route.params
  const { data: enquiry, failure, reload } = useStored<Shown>(Services.showEnquiryAdmin, { id })
  const followUps = listOf(enquiry?.followup_trans)
  return (
    <Page>
      <Header isBack title={name} onBack={navigation.goBack} />
      {failure ? <Retry reason={failure} onPress={reload} /> : !enquiry && <BottomLoader />}
      {enquiry && (
        <Column>
          <TitledCard title="Student Information">
            <Facts
              layout="pairs"
              blank="---"
              lines={[
                ['Name', name],
                !!enquiry.type && ['Enquiry for', programmeOf(`${enquiry.type}`)],
                ['Type', status],
                ['Class', enquiry.class_name],
                ['Enquiry Source', enquiry.source_name],
                ['Birthday', UnixToDate(enquiry.dob, 'dat')],
                ['Sex', enquiry.sex],
              ]}
            />
          </TitledCard>
          <TitledCard title="Father’s Information">
            <Line label="Father's Name" value={enquiry.father_name} />
            <Line label="Father's Occupation" value={enquiry.father_occupation} />
            <Line label="Mobile Number" value={enquiry.father_mobile} options={['Copy', 'Call']} />
            <Line label="Email ID" value={enquiry.father_email} options={['Copy']} />
          </TitledCard>
          <TitledCard title="Mother’s Information">
            <Line label="Mother's Name" value={enquiry.mother_name} />
            <Line label="Mother's Occupation" value={enquiry.mother_occupation} />
            <Line label="Mobile Number" value={enquiry.mother_mobile} />
            <Line label="Email ID" value={enquiry.mother_email} />
          </TitledCard>
          <TitledCard title="Follow Up">
            {followUps.map((followUp, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a follow-up has no id, and the history never changes here
              <FollowUpRow key={position} followUp={followUp} position={position} />
            ))}
            {followUps.length === 0 && <Text kind="label">---</Text>}
          </TitledCard>
        </Column>
      )}
    </Page>
  )
}

function Line({ label, value, options = [] }: { label: string; value: string | null; options?: string[] }) {
  const hasActions = options.length > 0 && isFilled(value)
  return (
    <RowWithPopover
      options={options}
      textToUse={value}
      shouldShowPopover={hasActions}
      fromContent={
        <Facts layout="below" blank="---" lines={[[label, value, hasActions ? 'school' : undefined]]} />
      }
    />
  )
}

const FollowUpRow = ({ followUp, position }: { followUp: FollowUp; position: number }) => (
  <View style={styles.followUp}>
    <NumberedRow
      position={position}
      name={followUp.added_by}
      detail={UnixToDate(followUp.next_followup, 'dat')}
      end={<Text kind="detail">{UnixToDate(followUp.next_followup, 'time')}</Text>}
    />
    <Text kind="body">Comment : {followUp.comments}</Text>
  </View>
)

const styles = StyleSheet.create({ followUp: { gap: Space.small } })
