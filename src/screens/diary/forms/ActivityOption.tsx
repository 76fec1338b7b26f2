/*
 * Shows the kinds of diary entry as tiles and opens the form of the one pressed, if the user may
 * add entries.
 */
import type { StaffScreen } from '@/app/routes'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { useAccess } from '@/components/blocks/useAccess'
import { diaryKinds } from '@/components/diary/kinds'
import { Header } from '@/components/headers/Header'
import { TileRows } from '@/components/lists/TileRows'

/** Chooses what a new entry is about. */
export function ActivityOption({ navigation }: StaffScreen<'ActivityOption'>) {
  const access = useAccess('diary')
  // A kind's `name` doubles as its route name, so each one in `diaryKinds` needs a screen
  // registered under exactly that name.
  return (
    <Page>
      <Header isBack title="Activity Options" onBack={navigation.goBack} />
      <Column>
        <TileRows
          rows={diaryKinds}
          onPress={({ name }) => access.guard('hasAddAccess', () => navigation.navigate(name))}
        />
      </Column>
    </Page>
  )
}
