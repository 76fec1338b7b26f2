/*
 * Shows a bar of tabs, one for each entry of `groups`, with the birthdays of the chosen group
 * below. `useTab` holds the choice: a press goes to `bar.onSelectTab`, and the new `shown` picks
 * both the highlighted tab and the group for `Birthdays`.
 */
import { StyleSheet } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { Page } from '@/components/blocks/Page'
import { useTab } from '@/components/blocks/useTab'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { inkFor } from '@/shared/textKinds'
import { Birthdays } from './Birthdays'
import { type Group, groups } from './groups'

export function BirthdayReminder({ navigation }: StaffScreen<'BirthdayReminder'>) {
  // `shown` counts from 1 and `groups` from 0, hence `position + 1` for the tabs and `shown - 1`
  // for the list. `key` goes to `Birthdays`, so that a new key mounts it afresh and a filter set
  // under one tab does not reach the next.
  const { shown, key, bar } = useTab()
  return (
    <Page>
      <Header isBack title={strings.birthday_reminder} onBack={navigation.goBack} />
      <AppShadowView style={styles.tabs}>
        {groups.map((group, position) => (
          <GroupTab
            key={group.label}
            group={group}
            isChosen={position + 1 === shown}
            onPress={() => bar.onSelectTab(position + 1)}
          />
        ))}
      </AppShadowView>
      <Birthdays key={key} group={groups[shown - 1]} />
    </Page>
  )
}

/**
 * Only the chosen tab draws its caption, so `name` gives the others their label. The icon shrinks
 * from 28 to 22 to make room for the caption.
 */
const GroupTab = ({ group, isChosen, onPress }: { group: Group; isChosen: boolean; onPress(): void }) => (
  <Press
    name={strings[group.label]}
    accessibilityRole="tab"
    accessibilityState={{ selected: isChosen }}
    style={[styles.tab, isChosen && { backgroundColor: Colors.themeColor }]}
    onPress={onPress}
  >
    <AppSvgIcon
      name={group.icon}
      customsize
      size={isChosen ? 22 : 28}
      fill={inkFor(isChosen ? 'onSchool' : 'school')}
    />
    {isChosen && (
      <Text kind="caption" tone="onSchool" numberOfLines={1}>
        {strings[group.label]}
      </Text>
    )}
  </Press>
)

/**
 * Tabs grow from the width of their content, so a caption can widen its tab.
 */
const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    marginHorizontal: Space.large,
    marginTop: Space.medium,
    marginBottom: Space.tiny,
    borderRadius: Radius.medium,
  },
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 44,
    minHeight: 56,
    paddingHorizontal: Space.small,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.medium,
  },
})
