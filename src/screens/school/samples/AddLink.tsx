import type { ParentScreen } from '@/app/routes'
import { Footer } from '@/components/blocks/Footer'
import { FormPage } from '@/components/blocks/FormPage'
import { Page } from '@/components/blocks/Page'
import { TextField } from '@/components/blocks/TextField'
import { QuietButton } from '@/components/buttons/QuietButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'

const hint = 'name@example.com'

/** A sample of the form for a link to a relative. It keeps nothing. */
export const AddLink = ({ navigation }: ParentScreen<'AddLink'>) => (
  <Page>
    <FormPage header={<HeaderWithCart isBack title="Add Link" onBack={navigation.goBack} />}>
      <TextField label="Write Your Relation" placeholder={hint} />
      <TextField label="Enter Link" placeholder={hint} />
    </FormPage>
    <Footer>
      <QuietButton title="Continue" />
    </Footer>
  </Page>
)
