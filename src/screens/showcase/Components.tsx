import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'

interface Showcase {
  title: string
  /** The states worth a look, by what they show. */
  states: Record<string, () => ReactNode>
}

const files = require.context('../..', true, /\.showcase\.tsx$/)

/** Every shared component in each of its states; `with={"only":"Buttons"}` shows those of one file. */
export function Components({ route }: RootScreen<'Components'>) {
  const only = route.params?.only?.toLowerCase()
  const showcases = files
    .keys()
    .map(key => (files(key) as { showcase: Showcase }).showcase)
    .filter(({ title }) => !only || title.toLowerCase().includes(only))
    .sort((one, other) => one.title.localeCompare(other.title))
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {showcases.map(({ title, states }) => (
        <View key={title}>
          <Text style={styles.title}>{title}</Text>
          {Object.entries(states).map(([name, State]) => (
            <View key={name} style={styles.state}>
              <Text style={styles.name}>{name}</Text>
              <State />
            </View>
          ))}
        </View>
      ))}
      {showcases.length === 0 && <Text>No component has a showcase yet.</Text>}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.backColor },
  content: { padding: 16, paddingBottom: 48 },
  title: { fontSize: 20, fontFamily: Fonts.Bold, marginTop: 24, marginBottom: 4 },
  state: { marginVertical: 8 },
  name: { fontSize: 12, color: Colors.TextColorFirst, marginBottom: 6 },
})
