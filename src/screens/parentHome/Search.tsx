/*
 * Builds the menu of modules for a parent or student. The rows come from two sources: the modules
 * granted by the user's rights, and extras that depend on planners and on two settings fetched
 * from the service. Both go through useModuleMenu into ModuleMenu, which also gets the unread
 * counters by module id and the handlers for opening and refreshing.
 */
import { useMemo } from 'react'
import type { Door, ParentReach, ParentScreen } from '@/app/routes'
import { ModuleMenu } from '@/components/account/ModuleMenu'
import type { UnreadOf } from '@/components/account/ModuleRow'
import { plannersOf, useModuleMenu } from '@/components/account/useModuleMenu'
import { openDoor } from '@/components/base/openDoor'
import { useRecord } from '@/components/blocks/useRecord'
import { loadCounters, parentCounters } from '@/components/home/moduleLog'
import { Services } from '@/services'
import type { ModuleCatalogueEntry } from '@/shared/modules'
import { pause } from '@/shared/pause'
import { useStore } from '@/store'
import { type Id, sameId } from '@/store/records'
import { modulesOf } from './modules'

/**
 * Keyed by module_id, and each entry picks its number from the counters. JavaScript turns these
 * numeric keys into strings, so a lookup with '32' finds the first one.
 */
const unread: Record<string, UnreadOf> = {
  32: counters => counters.homeWorkCounters,
  22: counters => counters.videoCounters,
  29: counters => counters.eLearningCounters,
  19: counters => counters.chatCountersParent,
  33: counters => counters.plannerResourcesCounters,
  6: counters => counters.feeCounter,
  227: counters => counters.parentConfirmationCounter,
}

type Tile = ModuleCatalogueEntry<Door<ParentReach>>

const gatePass: Tile = {
  module_id: '98',
  module_name: 'Gate Pass',
  screen_name: 'GatePassStudent',
  iconName: 'Getpass',
}
const kitShop: Tile = {
  module_id: '108',
  module_name: 'Kit Ordering',
  screen_name: 'kitOrdering',
  iconName: 'kit',
}

/** Alerts and the diary have places of their own beside the menu. */
const elsewhere = ['7', '18']

/** What only adds to the menu doesn't hold up its first rows. */
const afterwards =
  <Answer,>(ask: () => Promise<Answer>) =>
  () =>
    pause(0).then(ask)

/** What a parent or student may open. */
export function Search({ navigation }: ParentScreen<'Search'>) {
  const user = useStore(state => state.UserReducer.userData)
  const passes = useRecord(afterwards(() => Services.gatePassSettingsEdit<PassSetting>()))
  const kits = useRecord(afterwards(() => Services.franchiseKitSettingShow<KitSetting[]>()))

  // Memoised so that the list keeps its identity until the rights change.
  const granted = useMemo(
    () => modulesOf(user.rights).filter(({ module_id }) => !elsewhere.includes(module_id)),
    [user.rights],
  )
  // While a setting is loading or has failed its data is missing, so its tile stays out and
  // appears once the answer allows it.
  const extras = useMemo(
    () => [
      ...plannersOf(user, '33'),
      ...(sameId(passes.data?.parent_side, 1) ? [gatePass] : []),
      ...(sellsTo(user.school_id, kits.data?.[0]) ? [kitShop] : []),
    ],
    [user, passes.data, kits.data],
  )
  const refresh = () => {
    // Only a setting that failed is asked for again; one that is loaded or still under way is left
    // alone. These reloads aren't awaited: the returned promise is that of the counters.
    for (const { state, reload } of [passes, kits]) if (state === 'failed') reload()
    return loadCounters(parentCounters)
  }
  return (
    <ModuleMenu
      menu={useModuleMenu<Tile>(granted, extras)}
      unread={unread}
      onOpen={({ screen_name }) =>
        openDoor(navigation, screen_name, { homework_type: '1', calldigital: true })
      }
      onRefresh={refresh}
    />
  )
}

interface PassSetting {
  parent_side?: Id
}

interface KitSetting {
  parent_side_kit_status?: string
  parent_side_product_status?: string
  /** The schools without a shop, as JSON text; empty where every school has one. */
  school_id?: string
}

/**
 * Either status being 'yes' is enough to go on; a setting that hasn't arrived has neither and
 * gives false. With school_id '["4","9"]', school "9" gets no shop and school "5" does.
 */
function sellsTo(school?: Id, setting?: KitSetting) {
  if (setting?.parent_side_kit_status !== 'yes' && setting?.parent_side_product_status !== 'yes') return false
  const { school_id: excluded } = setting
  if (!excluded) return true
  try {
    return !(JSON.parse(excluded) as Id[]).some(id => sameId(id, school))
  } catch {
    // Reached when the text isn't valid JSON, and also when it parses to something without some(),
    // such as null or a number. The shop then stays hidden.
    return false
  }
}
