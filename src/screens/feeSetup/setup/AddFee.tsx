/*
 * Shows three lists under three numbered circles, one at a time. Each useSetupList call keeps its
 * own access, rows and menu, and the chosen place picks which of them the header, the list and the
 * add button use. What differs between the lists, such as heading, form and row words, comes from
 * the tab objects, so the markup is shared.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { joinFilled } from '@/components/blocks/isFilled'
import { NumberedRow } from '@/components/blocks/NumberedRow'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { Number as Step } from '@/components/buttons/Number'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { expensesTab, feeTypesTab, finesTab, type SetupRecord, type SetupTab } from './tabs'
import { useSetupList } from './useSetupList'

/** The places of the circles among four steps: the fourth is the one that draws no line after it. */
const steps = [0, 2, 3]

/** The fee types, the fines and the expenses, one list at a time. */
export function AddFee({ navigation }: StaffScreen<'AddFee'>) {
  // useSetupList calls this only through its access guard, which is why hasUpdateAccess can be a
  // plain true.
  const edit = ({ form }: SetupTab, data: SetupRecord) =>
    navigation.navigate(form, { id: data.id, data, hasUpdateAccess: true })
  // All three hooks run at every render, as React requires, so a list keeps its marks while
  // another is shown. Their order must match the circles.
  const lists = [
    useSetupList(feeTypesTab, edit),
    useSetupList(finesTab, edit),
    useSetupList(expensesTab, edit),
  ]
  // Holds a place in lists, not a circle's index: the second circle has place 1, index 2 and
  // number 2. It also keys PagedList, so a switch mounts a fresh one.
  const [shown, show] = useState(0)
  const { tab, access, list, menu } = lists[shown]

  return (
    <Page>
      <Header isBack title={strings.add_fees} onBack={navigation.goBack} {...menu.header} />
      <View style={styles.steps}>
        {steps.map((index, place) => (
          <Step
            key={index}
            index={index}
            number={place + 1}
            isTabSelect={place === shown}
            onSelect={() => show(place)}
          />
        ))}
      </View>
      <Text kind="heading" accessibilityRole="header" style={styles.heading}>
        {tab.heading}
      </Text>
      <PagedList
        key={shown}
        joined
        list={list}
        hint={menu.hint}
        renderRow={(row, position) => {
          // Only the exact word "Applicable" makes the badge good; "Not Applicable" or no word at
          // all stays neutral.
          const { name, lines, end } = tab.wordsOf(row)
          return (
            <RowCard {...menu.row(row)}>
              <NumberedRow position={position} name={name} detail={joinFilled(lines, '\n')}>
                <StatusBadge text={end} status={end === 'Applicable' ? 'good' : 'neutral'} />
              </NumberedRow>
            </RowCard>
          )
        }}
      />
      <AddIfAllowed access={access} go={() => navigation.navigate(tab.form)} />
    </Page>
  )
}

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', justifyContent: 'center', padding: Space.large },
  heading: { marginHorizontal: Space.large, marginBottom: Space.tiny },
})
