import { Card } from '@/components/blocks/Card'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'

/** A sample invitation; its button leads nowhere. */
export const RegisterNow = () => (
  <Card gap={Space.small}>
    <Text kind="heading">Summer Camp</Text>
    <Text kind="detail">Two weeks of sports, crafts and stories.</Text>
    <SubmitButton title="Register Now" />
  </Card>
)
