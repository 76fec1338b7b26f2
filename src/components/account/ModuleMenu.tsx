import { type ComponentProps, memo, type ReactNode, useCallback, useDeferredValue, useState } from 'react'
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { RefreshRow } from '@/components/blocks/RefreshRow'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { useLatest } from '@/platform/useLatest'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import type { ModuleCatalogueEntry } from '@/shared/modules'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { RowsCard } from './IconRow'
import { ModuleRow, type UnreadOf } from './ModuleRow'
import type { SearchedModules } from './useModuleMenu'

interface Props<Module extends ModuleCatalogueEntry> {
  menu: SearchedModules<Module>
  /** What a badge counts, by the module's id. */
  unread: Record<string, UnreadOf>
  onOpen(module: Module): void
  /** Runs while the user waits for what is new. */
  onRefresh(): Promise<unknown>
  /** What lies over the menu. */
  children?: ReactNode
}

/** Everything that an account may open, one row each, under a search. */
export function ModuleMenu<Module extends ModuleCatalogueEntry>(props: Props<Module>) {
  const { menu, unread, onRefresh, children } = props
  const { top } = useInsets()
  const latest = useLatest(props)
  const [isRefreshing, setRefreshing] = useState(false)
  const refresh = () => {
    setRefreshing(true)
    onRefresh().finally(() => setRefreshing(false))
  }
  // Most of what fits on the screen comes at once, the rest right after it.
  const drawn = useDeferredValue(menu.modules, menu.modules.slice(0, 6))
  const open = useCallback(
    (id: string) => {
      const { menu, onOpen } = latest.current
      const module = menu.modules.find(({ module_id }) => module_id === id)
      if (module) onOpen(module)
    },
    [latest],
  )
  return (
    <Page>
      <View style={[styles.search, { paddingTop: top + h(1.5) }]}>
        <TextBoxWithFilter hideFilter placeholder={strings.search_modules} onTextChange={menu.search} />
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        refreshControl={
          <RefreshControl refreshing={isRefreshing} onRefresh={refresh} colors={[Colors.themeColor]} />
        }
      >
        <RefreshRow busy={isRefreshing} onPress={refresh} />
        {menu.found.size === 0 && <EmptyComponent message="No Modules Found" />}
        <RowsCard style={[styles.card, menu.found.size === 0 && styles.hidden]}>
          {drawn.map(module => (
            <Line
              key={module.module_id}
              isHidden={!menu.found.has(module)}
              id={module.module_id}
              name={module.module_name}
              icon={module.iconName}
              unread={unread[module.module_id]}
              onPress={open}
            />
          ))}
        </RowsCard>
      </ScrollView>
      {children}
    </Page>
  )
}

/** A row that the search leaves out stays where it is: to make it anew would hold up the typing. */
const Line = memo(({ isHidden, ...row }: ComponentProps<typeof ModuleRow> & { isHidden: boolean }) => (
  <View style={isHidden && styles.hidden}>
    <ModuleRow {...row} />
  </View>
))

const styles = StyleSheet.create({
  search: { paddingHorizontal: Space.large, paddingBottom: Space.small },
  content: { flexGrow: 1, paddingBottom: Space.huge },
  card: { marginHorizontal: Space.large, marginTop: Space.small },
  hidden: { display: 'none' },
})
