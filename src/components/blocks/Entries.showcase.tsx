import { NumberedRow } from './NumberedRow'
import { Retry } from './Retry'
import { TitledCard } from './TitledCard'

export const showcase = {
  title: 'Cards and entries',
  states: {
    'on a card with a heading': () => (
      <TitledCard title="Enquiry sources">
        <NumberedRow position={0} name="Website" />
        <NumberedRow position={1} name="Friends and family" detail="12 enquiries" />
      </TitledCard>
    ),
    'what has not come': () => <Retry reason="The school is out of reach." onPress={() => {}} />,
  },
}
