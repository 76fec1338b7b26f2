/*
 * Gathers the showcases that lie in files ending in `.showcase.tsx` and draws them on one
 * scrolling page. The list is built anew on each render: every file found is loaded, the `only`
 * parameter narrows the result by title, and sorting brings equal titles together so that one
 * heading can serve them all.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'

interface Showcase {
  /** The files of one title stand together. */
  title: string
  /** The states worth a look, by what they show. */
  states: Record<string, () => ReactNode>
}

/**
 * The bundler reads these arguments while it builds, so they must stay literals. The search starts
 * at `src` and goes into its subfolders.
 */
const files = require.context('../..', true, /\.showcase\.tsx$/)

/** Every shared component in each of its states; `with={"only":"Buttons"}` shows those of one file. */
export function Components({ route }: RootScreen<'Components'>) {
  // Without the parameter all showcases stay; "Buttons" becomes "buttons" and keeps each title
  // that contains it.
  const only = route.params?.only?.toLowerCase()
  const showcases = files
    .keys()
    .map(key => ({ key, ...(files(key) as { showcase: Showcase }).showcase }))
    .filter(({ title }) => !only || title.toLowerCase().includes(only))
    .sort((one, other) => one.title.localeCompare(other.title))
  // A heading is drawn only where the title differs from the one before; the first has none before
  // it and so gets its heading. States are drawn as components, so they may use hooks.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {showcases.map(({ key, title, states }, place) => (
        <View key={key}>
          {title !== showcases[place - 1]?.title && (
            <Text kind="title" style={styles.title}>
              {title}
            </Text>
          )}
          {Object.entries(states).map(([name, State]) => (
            <View key={name} style={styles.state}>
              <Text kind="caption">{name}</Text>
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
  content: { padding: Space.large, paddingBottom: 2 * Space.huge },
  title: { marginTop: Space.huge, marginBottom: Space.tiny },
  state: { gap: Space.small, marginVertical: Space.small },
})
