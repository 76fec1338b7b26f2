import { type ReactNode, useCallback, useState } from 'react'
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { useInsets } from '@/components/base/useInsets'
import { useLatest } from '@/components/base/useLatest'
import { Page } from '@/components/blocks/Page'
import { RefreshRow } from '@/components/blocks/RefreshRow'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import type { ModuleCatalogueEntry } from '@/shared/modules'
import { strings } from '@/shared/strings'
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
  const open = useCallback(
    (id: string) => {
      const { menu, onOpen } = latest.current
      const module = menu.found.find(({ module_id }) => module_id === id)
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
        {menu.found.length === 0 ? (
          <EmptyComponent message="No Modules Found" />
        ) : (
          <AppShadowView style={styles.card}>
            {menu.found.map(({ module_id, module_name, iconName }, position) => (
              <ModuleRow
                key={module_id}
                id={module_id}
                name={module_name}
                icon={iconName}
                unread={unread[module_id]}
                isFirst={position === 0}
                onPress={open}
              />
            ))}
          </AppShadowView>
        )}
      </ScrollView>
      {children}
    </Page>
  )
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: h(2), paddingBottom: h(1) },
  content: { flexGrow: 1, paddingBottom: h(3) },
  card: { marginHorizontal: h(2), marginTop: h(1), paddingHorizontal: h(2) },
})
