/*
 * Shows the subscription plans as cards in two columns and lets the user add, edit or delete them.
 * useListMode holds the mode: browse shows the plus menu, edit puts an edit button on each card,
 * and select makes the cards markable and shows the Delete footer. Adding and editing both go to
 * AddSubscription, with the plan in the route when editing. The list loads again on focus, so a
 * saved plan appears on return.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Footer } from '@/components/blocks/Footer'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { PlusMenu } from '@/components/buttons/PlusMenu'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { isOn } from '@/shared/flags'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { EditButton } from './EditButton'
import { ModeBar } from './ModeBar'
import type { CCTVPlan } from './records'
import { useListMode } from './useListMode'

export function Subscriptions({ navigation }: StaffScreen<'Subscriptions'>) {
  // Unlike the camera lists, the menu shows all its entries and asks for the right when one is
  // pressed.
  const { guard } = useAccess('cameraSubscriptions')
  const plans = usePagedList<CCTVPlan>(Services.getPackTableDataAdmin, { when: 'focus' })
  const { mode, ids, turnTo, end, toggle, marks } = useListMode(plans.rows)
  const { run } = useAction()
  // Does nothing while no plan is marked. Otherwise it asks first, then sends the ids in one call
  // as a JSON array, so plans 2 and 7 go as [2,7].
  const remove = () =>
    ids.length > 0 &&
    run(() => Services.deletePackDataAdmin({ id: JSON.stringify(ids) }), {
      ask: { title: 'Confirmation', text: 'Are you sure want to delete the selected plans?' },
      ok: () => {
        // The same ids that were sent leave the list, and then select mode ends. Both wait for
        // success, so a failed call leaves the rows in place.
        plans.drop(...ids)
        end()
      },
    })

  return (
    <Page>
      <SimpleHeader isBack title={strings.subscriptions} onBack={navigation.goBack} />
      {mode !== 'browse' && <ModeBar count={mode === 'select' ? ids.length : undefined} onClose={end} />}
      <PagedList
        list={plans}
        columns={2}
        renderRow={plan => (
          <RowCard
            {...marks(plan)}
            style={[styles.card, isOn(plan.isActive) && { backgroundColor: Colors.themeColor }]}
            onPress={mode === 'select' ? () => toggle(plan) : undefined}
          >
            <Plan
              plan={plan}
              onEdit={
                mode === 'edit' ? () => navigation.navigate('AddSubscription', { data: plan }) : undefined
              }
            />
          </RowCard>
        )}
      />
      {mode === 'select' && (
        <Footer>
          <SubmitButton title="Delete" onPr={remove} />
        </Footer>
      )}
      {mode === 'browse' && (
        <PlusMenu
          entries={[
            { name: 'Add', run: () => guard('hasAddAccess', () => navigation.navigate('AddSubscription')) },
            {
              name: 'Delete',
              // The right is asked for first, and select mode then starts only if there are plans
              // to mark.
              run: () => guard('hasDeleteAccess', () => plans.rows.length > 0 && turnTo('select')),
            },
            { name: 'Edit', run: () => guard('hasUpdateAccess', () => turnTo('edit')) },
          ]}
        />
      )}
    </Page>
  )
}

/**
 * The contents of one card. An active plan lies on the theme colour, so its texts and edit button
 * take the 'onSchool' tone. For other plans the tone is undefined: the rate falls back to 'school'
 * here, the edit button does so by its own default, and the remaining texts keep their usual ink.
 */
function Plan({ plan, onEdit }: { plan: CCTVPlan; onEdit?: () => void }) {
  const tone = isOn(plan.isActive) ? 'onSchool' : undefined
  return (
    <>
      <Text kind="name" tone={tone} align="center">
        {plan.name}
      </Text>
      <Text kind="figure" tone={tone ?? 'school'} align="center">
        {plan.rate}
        <Text kind="caption" tone={tone}>
          /Month
        </Text>
      </Text>
      <View style={styles.divider} />
      <Text kind="detail" tone={tone}>
        Total Days
      </Text>
      <Text kind="amount" tone={tone}>
        {plan.days}
      </Text>
      {onEdit && <EditButton name={plan.name} tone={tone} onPress={onEdit} />}
    </>
  )
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', borderRadius: Radius.card },
  divider: {
    alignSelf: 'stretch',
    height: 1,
    marginVertical: Space.small,
    backgroundColor: Colors.borderLineColor,
  },
})
