import type { ParentScreen } from '@/app/routes'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { TileRows } from '@/components/lists/TileRows'
import { Text } from '@/components/Text'
import { strings } from '@/shared/strings'

const subjects = (['Cal', 'Mag', 'Spoon', 'Mag'] as const).map(icon => ({ icon, name: 'Methematics' }))

/** A fixed list of subjects before the homework. Its file has another name, as some disks take "HomeWork" for the same. */
export const Homework = ({ navigation }: ParentScreen<'Homework'>) => (
  <Page>
    <HeaderWithCart isBack title={strings.homework} onBack={navigation.goBack} />
    <Column>
      <Text kind="heading" tone="school">
        Subject List
      </Text>
      <TileRows rows={subjects} onPress={() => navigation.navigate('WorkDetails')} />
    </Column>
  </Page>
)
