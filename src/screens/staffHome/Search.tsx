/*
 * Builds the menu of modules for the signed-in user and opens the one that is pressed. The tiles
 * come from two sources: the modules the user's rights give, and extras chosen by role and school.
 * Both go through useModuleMenu, whose result ModuleMenu draws with the unread counts. For staff
 * this is the first screen, so it also does the work of a sign-in, which Home does for
 * administrators.
 */
import { useEffect, useMemo } from 'react'
import type { Door, StaffReach, StaffScreen } from '@/app/routes'
import { ModuleMenu } from '@/components/account/ModuleMenu'
import type { UnreadOf } from '@/components/account/ModuleRow'
import { useArrivalPopups } from '@/components/account/useArrivalPopups'
import { plannersOf, useModuleMenu } from '@/components/account/useModuleMenu'
import { openDoor } from '@/components/base/openDoor'
import { useNewDay } from '@/components/blocks/useToday'
import { loadCounters, staffCounters } from '@/components/home/moduleLog'
import { brand } from '@/platform/brand'
import { followNotification } from '@/session/notifications/followNotification'
import type { ModuleCatalogueEntry } from '@/shared/modules'
import { send, useStore } from '@/store'
import { sameId } from '@/store/records'
import { accessibleModules, grantedIn } from './accessibleModules'
import { useChoices } from './useChoices'

/**
 * Keyed by module id, and the keys must match the `module_id` of the tiles. Modules not named here
 * have no count of their own.
 */
const unread: Record<string, UnreadOf> = {
  122: counters => counters.plannerResourcesCounters,
  11: counters => counters.staffCounters,
  12: counters => counters.studentCounters,
  17: counters => counters.attendanceCounter,
}

const ownAttendance: Tile = {
  module_id: '3232',
  module_name: 'My Attendance',
  screen_name: 'MyAttendance',
  iconName: 'HomeCalender',
}
const configuration: Tile = {
  module_id: '13',
  module_name: 'Configuration',
  screen_name: 'Configuration',
  iconName: 'configuration',
}
/** Its screens test no rights, so only the office gets it. */
const whatsapp: Tile = {
  module_id: 'whatsapp',
  module_name: 'WhatsApp',
  screen_name: 'Whatsapp',
  iconName: 'sendIconWhatsapp',
}
/** Its screens test no rights either. */
const kitShop: Tile = {
  module_id: '108',
  module_name: 'Kit Ordering',
  screen_name: 'KitOrderList',
  iconName: 'kit',
}
/**
 * One tile with two possible screens: school administrators get the list of teachers, others the
 * curriculum itself.
 */
const curriculumIn = (screen_name: Tile['screen_name']): Tile => ({
  module_id: '0012',
  module_name: 'Curriculum',
  screen_name,
  iconName: 'HomeCalender',
})

/**
 * What the user holds within the module; it travels with the tile so that the screen can be opened
 * with it.
 */
interface Tile extends ModuleCatalogueEntry<Door<StaffReach>> {
  submodules?: unknown
}

/** What a member of the staff, or an administrator, may open. Staff start here. */
export function Search({ navigation, route }: StaffScreen<'Search'>) {
  const user = useStore(state => state.UserReducer.userData)
  const isDevelopment = useStore(state => sameId(state.CommonCMPTReducer.AppId, brand.developmentSchoolId))
  const isAdmin = useStore(state => state.UserReducer.isAdmin)
  const isStaff = user.userType === 'lv_staff'
  // accessibleModules builds a new array on each call. Without the memo, the tiles derived from it
  // would be new on every render too.
  const modules = useMemo(() => accessibleModules(user), [user])

  useChoices()
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each sign-in
  useEffect(() => {
    // Administrators have had all this from Home. Without the test, opening this tab would follow
    // their notification a second time.
    if (!isStaff) return
    send({ type: 'SET_STUDENT_MODULES', payload: modules })
    followNotification(route.params, navigation)
    loadCounters(staffCounters)
  }, [])
  useNewDay(() => {
    if (isStaff) loadCounters(staffCounters)
  })

  const granted = useMemo(
    () => modules.map(({ module, submodules }) => ({ ...module, submodules })),
    [modules],
  )
  // Added beside the granted modules. A staff member whose rights lack 13, outside the development
  // school and without `isAdmin`, gets "My Attendance" and the planners; an administrator gets
  // WhatsApp and Configuration in any case. grantedIn keys its map by number, so the test must be
  // for 13 and not '13'.
  const extras = useMemo(
    () => [
      ...(isDevelopment
        ? [curriculumIn(user.userType === 'lv_schooladmin' ? 'CurriculumTeacherList' : 'CurriculumList')]
        : []),
      ...(isStaff ? [ownAttendance] : [whatsapp]),
      ...(!isStaff || grantedIn(user.rights).has(13) ? [configuration] : []),
      ...(isAdmin ? [kitShop] : []),
      ...plannersOf(user, '122'),
    ],
    [user, isAdmin, isStaff, isDevelopment],
  )
  const menu = useModuleMenu<Tile>(granted, extras)
  // A refresh loads the counters and then shows all tiles again. The popups' hook may be called
  // among the children because every render reaches this point.
  return (
    <ModuleMenu
      menu={menu}
      unread={unread}
      onOpen={({ screen_name, submodules }) => openDoor(navigation, screen_name, submodules as object)}
      onRefresh={() => loadCounters(staffCounters).then(menu.showAll)}
    >
      {useArrivalPopups()}
    </ModuleMenu>
  )
}
