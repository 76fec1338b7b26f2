import { useState } from 'react'
import type { RootScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { useAction } from '@/components/blocks/useAction'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { useStore } from '@/store'
import type { Id, SchoolRecord } from '@/store/records'
import { CentreFields, type Place } from './CentreFields'

interface Props {
  navigation: RootScreen<'SearchCenter'>['navigation']
  title: string
  button: string
  franchise?: Id
}

/** Finds one of the school's centres and shows how to reach it. */
function CentreSearch({ navigation, title, button, franchise }: Props) {
  const [place, setPlace] = useState<Place>({})
  const { busy, run } = useAction()

  const search = () => {
    if (!place.centre) return alert('Please fill mandatory details!')
    const asked = { franchiser_id: franchise, school_id: place.centre.id }
    run(() => Services.ourCentersSchoolDetails<SchoolRecord[]>(asked), {
      loader: false,
      ok: ({ data }) => {
        const centre = data?.[0]
        if (!centre) return alert('No data found')
        const { latitude, longitude } = centre
        navigation.navigate('ContactUs', { latitude, longitude, AppData: centre })
      },
    })
  }

  return (
    <FormPage header={<HeaderWithCart isBack title={title} onBack={navigation.goBack} />}>
      <CentreFields
        franchise={franchise}
        labels={['State', 'City', 'Center']}
        noun="Center"
        place={place}
        onChange={setPlace}
      />
      <SubmitButton title={button} isLoading={busy} onPr={search} />
    </FormPage>
  )
}

export const SearchCenter = ({ navigation, route }: RootScreen<'SearchCenter'>) => (
  <CentreSearch
    navigation={navigation}
    title="Our Centers"
    button="Submit"
    franchise={route.params?.AppData?.franchiser_id}
  />
)

export function FindCenter({ navigation }: RootScreen<'FindCenter'>) {
  const franchise = useStore(state => state.AppDataReducer.appData?.franchiser_id)
  return <CentreSearch navigation={navigation} title="Find Center" button="Search" franchise={franchise} />
}
