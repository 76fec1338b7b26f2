import { View } from 'react-native'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { inkFor } from '@/shared/textKinds'
import { diaryKinds } from './kinds'

/** The icon of a diary entry's kind. An unknown kind has none, and keeps its place free. */
export function KindIcon({ kind, size = 26 }: { kind?: string | null; size?: number }) {
  const icon = diaryKinds.find(({ name }) => name === kind)?.icon
  return (
    <View style={{ width: size, height: size }}>
      {icon && <AppSvgIcon name={icon} customsize size={size} fill={inkFor('school')} />}
    </View>
  )
}
