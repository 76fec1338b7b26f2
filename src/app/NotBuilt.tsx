import { StyleSheet, View } from 'react-native'
import { HeaderBar } from '@/components/headers/HeaderBar'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Colors } from '@/shared/colors'
import { AdminModuleCatalogue, ParentModuleCatalogue } from '@/shared/modules'
import { getTransaltedModuleName } from '@/shared/text'
import type { RootScreen } from './routes'

/** What the menus offer beside the modules of the catalogues. */
const extras: Record<string, string> = {
  ListCats: 'Planners & Resources',
  ListRecords: 'Planners & Resources',
  GatePassStudent: 'Gate Pass',
  kitOrdering: 'Kit Ordering',
  MyAttendance: 'My Attendance',
}

const inWords = (route: string) => route.replace(/([a-z])([A-Z])/g, '$1 $2').replaceAll('_', ' ')

/** A module's name as the menu has it; another screen goes by its route. */
function titleOf(route: string) {
  const module = [...ParentModuleCatalogue, ...AdminModuleCatalogue].findLast(
    ({ screen_name }) => screen_name === route,
  )
  return module ? getTransaltedModuleName(module.module_name) : (extras[route] ?? inWords(route))
}

type Props = Pick<RootScreen<'NotBuilt'>, 'route'> & Partial<RootScreen<'NotBuilt'>>

/** Stands in for a module whose screens are still to come. It shows a way back where there is one. */
export function NotBuilt({ route, navigation }: Props) {
  const title = titleOf(route.params.name)
  return (
    <View style={styles.page}>
      <HeaderBar isBack={navigation?.canGoBack()} title={title} onBack={navigation?.goBack} />
      <EmptyComponent message={`${title} is not built yet.`} />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.backColor } })
