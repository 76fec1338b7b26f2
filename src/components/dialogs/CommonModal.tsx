import { useState } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native'
import { Dialog } from '@/components/base/Dialog'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { joinFilled } from '@/components/blocks/isFilled'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { failureText } from '@/services'
import { Colors, inkOf } from '@/shared/colors'
import { DownloadTollFiles, NotAllowed } from '@/shared/files'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'

interface Document {
  title: string
  file_name: string
}

interface Props {
  visible?: boolean
  documents?: Document[]
  Close?: () => void
}

/** The documents that belong to a lesson, each with its download. */
export function CommonModal({ visible, documents = [], Close }: Props) {
  const [running, setRunning] = useState<Document>()
  if (!visible) return null

  async function download(document: Document) {
    setRunning(document)
    try {
      await DownloadTollFiles(document.file_name)
    } catch (reason) {
      if (!(reason instanceof NotAllowed)) alert(failureText(reason))
    } finally {
      setRunning(undefined)
    }
  }

  return (
    <Dialog>
      <View style={styles.head}>
        <Text accessibilityRole="header" kind="title">
          Attachments
        </Text>
        <Press name="Close" hitSlop={10} onPress={Close}>
          <Glyph name="close" />
        </Press>
      </View>
      <ScrollView style={styles.list}>
        {documents.map((document, position) => (
          <View key={document.file_name} style={[styles.row, position > 0 && styles.divided]}>
            <Text kind="body" style={styles.name}>
              File name : {document.title}
            </Text>
            {running === document ? (
              <ActivityIndicator color={inkOf()} />
            ) : (
              <Press
                name={joinFilled(['Download', document.title], ' ')}
                disabled={Boolean(running)}
                hitSlop={10}
                onPress={() => download(document)}
              >
                <Glyph name="download" />
              </Press>
            )}
          </View>
        ))}
      </ScrollView>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Space.small },
  list: { flexGrow: 0, maxHeight: h(50) },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, minHeight: 48 },
  divided: { borderTopWidth: 1, borderTopColor: Colors.borderLineColor },
  name: { flex: 1, paddingVertical: Space.small },
})
