import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { useOptions } from '@/components/blocks/useOptions'
import { useRecord } from '@/components/blocks/useRecord'
import { CommonPopup } from '@/components/dialogs/CommonPopup'
import { DropDown, type DropDownHandle } from '@/components/menus/DropDown'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { inkOf } from '@/shared/colors'
import { h, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { type Choice, type Id, sameId } from '@/store/records'

/** Shows the academic year and changes it, where the school lets its fee screens do so. */
export function YearChooser({ value, onChange }: { value?: Id; onChange(year: Choice): void }) {
  const settings = useRecord<{ show_year_dropdown?: string }>(Services.showFeeSettingAdmin)
  const years = useOptions<Choice>(Services.academicYearDropdownAdmin)
  const [waiting, setWaiting] = useState<Choice>()
  const menu = useRef<DropDownHandle>(null)
  // The students below stay where they are when the answer comes.
  if (settings.state === 'loading')
    return (
      <AppShadowView>
        <View style={styles.row} />
      </AppShadowView>
    )
  if (settings.data?.show_year_dropdown !== 'yes') return null

  const name = years.find(({ id }) => sameId(id, value))?.name
  return (
    <AppShadowView>
      <Press style={styles.row} onPress={() => (years.failure ? years.retry?.() : menu.current?.showMenu())}>
        <AppSvgIcon name="yearDropdown" customsize size={textH(2.6)} fill={inkOf()} />
        <Text kind="name" style={styles.name}>
          {name ?? (years.loading ? '' : (years.failure ?? 'Select Acedemic Year'))}
        </Text>
        <DropDown ref={menu} data={years} year={name} _onItemPress={setWaiting} />
      </Press>
      <CommonPopup
        visible={Boolean(waiting)}
        type="fees"
        title="Change Year"
        year={waiting?.name}
        onClickCancle={() => setWaiting(undefined)}
        onClickConfirm={() => {
          if (waiting) onChange(waiting)
          setWaiting(undefined)
        }}
      />
    </AppShadowView>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    minHeight: Math.max(h(6), 44),
    paddingHorizontal: Space.large,
  },
  name: { flex: 1 },
})
