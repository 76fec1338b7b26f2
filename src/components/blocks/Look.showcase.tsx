import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { OnOffSwitch } from '@/components/buttons/OnOffSwitch'
import { Ring } from '@/components/home/Ring'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { type Status, StatusColors } from '@/shared/status'
import { type TextKind, TextKinds } from '@/shared/textKinds'
import { Facts } from './Facts'
import { PersonRow } from './PersonRow'
import { StatusBadge } from './StatusBadge'

const card = { gap: Space.medium, padding: Space.large, borderRadius: Radius.card, backgroundColor: 'white' }
const Card = ({ children }: { children: ReactNode }) => <View style={card}>{children}</View>
const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Space.small }}>
    {children}
  </View>
)

function Switch(props: { label: string; starts?: boolean; hidesLabel?: boolean; words?: [string, string] }) {
  const [isOn, setOn] = useState(props.starts ?? false)
  return <OnOffSwitch {...props} isOn={isOn} onChange={setOn} />
}

export const showcase = {
  title: 'Look',
  states: {
    'kinds of text': () => (
      <Card>
        {(Object.keys(TextKinds) as TextKind[]).map(kind => (
          <Text key={kind} kind={kind}>
            {kind}: Annual Day ₹1,250
          </Text>
        ))}
      </Card>
    ),
    status: () => (
      <Card>
        <Row>
          {(Object.keys(StatusColors) as Status[]).map(status => (
            <StatusBadge key={status} status={status} text={status} />
          ))}
          <StatusBadge status="waiting" text="to change" onPress={() => {}} />
        </Row>
      </Card>
    ),
    people: () => (
      <Card>
        <PersonRow size="large" name="Meera Nair" lines={['Class teacher', 'Nursery | A']} />
        <PersonRow
          name="Aarav Sharma"
          lines={['Nursery | A', null, 'Admission No - 1042']}
          besideName={<Text kind="amount">₹24,000</Text>}
        />
        <PersonRow
          name="Venkatalakshmi Subramaniam Iyer"
          picture="missing.png"
          lines={['12 Jan to 14 Jan']}
          besideName={<StatusBadge status="good" text="Approved" />}
        />
        <PersonRow size="small" name="दिया पटेल" end={<Switch label="Access" hidesLabel starts />} />
      </Card>
    ),
    'captions and values: beside, below, pairs, end': () => (
      <Card>
        <Facts
          lines={[
            ['Father', 'Rohan Sharma'],
            ['Email', null],
            ['Address', '14, Lake View Road, near the old water tower, Pune'],
            ['Status', <StatusBadge key="status" status="waiting" text="Pending" />],
          ]}
        />
        <Facts layout="below" lines={[['Reason', 'A wedding in the family; back on Monday morning.']]} />
        <Facts
          layout="pairs"
          blank="-"
          lines={[
            ['Receipt No', 'R-2041'],
            ['Mode', 'Cheque'],
            ['Bank', ''],
          ]}
        />
        <Facts
          layout="end"
          lines={[
            ['Paid', '₹18,000', 'good'],
            ['Pending', '₹6,000', 'bad'],
          ]}
        />
      </Card>
    ),
    switches: () => (
      <Card>
        <Switch label="Leaderboard" />
        <Switch label="Choose Plan" words={['Paid', 'Free']} starts />
        <OnOffSwitch label="Without the right" isOn disabled onChange={() => {}} />
      </Card>
    ),
    rings: () => (
      <Card>
        <Row>
          <Ring percent={72}>
            <Text kind="figure">72%</Text>
          </Ring>
          <Ring percent={40} size={56} line={5} track={Colors.inactiveProgress}>
            <Text kind="caption">40%</Text>
          </Ring>
          <Ring percent={90} size={56} line={5} color={StatusColors.good.fill} />
        </Row>
      </Card>
    ),
  },
}
