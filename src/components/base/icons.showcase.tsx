/*
 * Lays out the app's icons for looking over: those the module catalogues use, all registered
 * names, and the picture components drawn directly. The first two share one grid, five icons to a
 * row.
 */
import { View } from 'react-native'
import { Text } from '@/components/Text'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { icons } from '@/shared/icons/icons'
import * as pictures from '@/shared/icons/pictures'
import { AdminModuleCatalogue, ParentModuleCatalogue } from '@/shared/modules'
import { Space } from '@/shared/space'

/**
 * The label is also the React key, so labels must differ within one call.
 */
function Icons({ rows }: { rows: [name: string, label: string][] }) {
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      {rows.map(([name, label]) => (
        <View key={label} style={{ width: '20%', alignItems: 'center', paddingVertical: Space.small }}>
          <AppSvgIcon name={name} />
          <Text style={{ fontSize: 9 }}>{label}</Text>
        </View>
      ))}
    </View>
  )
}

const modules = [...AdminModuleCatalogue, ...ParentModuleCatalogue].map(
  ({ iconName = '', module_name }): [string, string] => [iconName, module_name],
)

/**
 * The map is keyed by module name, so a module in both catalogues shows once, with the icon of its
 * last entry. Pictures whose names end in `Svg` or `Scg` are given 30 by 30; the others keep their
 * default size.
 */
export const showcase = {
  title: 'Icons',
  states: {
    'of the modules': () => <Icons rows={[...new Map(modules.map(row => [row[1], row])).values()]} />,
    'by name': () => <Icons rows={Object.keys(icons).map(name => [name, name])} />,
    'with a size of their own': () => (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: Space.medium, padding: Space.medium }}>
        {Object.entries(pictures).map(([name, Picture]) => (
          <Picture key={name} {...(/S[vc]g$/.test(name) && { height: 30, width: 30 })} />
        ))}
      </View>
    ),
  },
}
