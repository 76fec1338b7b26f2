import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { useInsets } from '@/components/base/useInsets'
import { joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useStored } from '@/components/blocks/useRecord'
import { PDFComponent } from '@/components/files/PDFComponent'
import { useDownload } from '@/components/files/useDownload'
import { Header } from '@/components/headers/Header'
import { IconPress } from '@/components/headers/IconPress'
import { HtmlView } from '@/components/html/HtmlView'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { _getFileName, get_url_extension } from '@/shared/files'
import { Radius, Space } from '@/shared/space'
import { type DownloadRule, mayDownload, usePlannerSide } from './sides'

interface Item extends DownloadRule {
  subject_name?: string | null
  category?: string | null
  sub_category?: string | null
  added_by?: string | null
  attachment?: ({ file_name?: string | null } | null)[] | null
  /** HTML. */
  message?: string | null
}

const filesOf = ({ attachment }: Item) =>
  Array.isArray(attachment) ? attachment.map(file => file?.file_name ?? '') : []

/** One planner with its files and its text, for either side. */
export function ListDataCommunicationsShow({
  navigation,
  route,
}: ParentScreen<'ListDataCommunicationsShow'>) {
  const side = usePlannerSide()
  const {
    data: item,
    failure,
    reload,
  } = useStored<Item>(Services.communicationShowParent, { id: route.params.id })
  const [viewed, setViewed] = useState<string>()
  const download = useDownload()
  const { bottom } = useInsets()
  const downLoadFile = (address: string) => download(address.replaceAll(' ', '%20'))

  return (
    <Page>
      <Header isBack title={side.words.details} onBack={navigation.goBack} />
      {item ? (
        <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
          <AppShadowView style={styles.card}>
            <View style={styles.part}>
              <Text kind="title" tone="school">
                {item.subject_name}
              </Text>
              <Text kind="label">{joinFilled([item.category, item.sub_category])}</Text>
              <Text kind="detail">{`${side.words.addedBy} : ${item.added_by ?? ''}`}</Text>
            </View>
            {filesOf(item).length > 0 && (
              <View>
                <Text kind="name">Document :</Text>
                {filesOf(item).map(address => (
                  <FileRow
                    key={address}
                    name={_getFileName(address)}
                    onDownload={mayDownload(item, side) ? () => downLoadFile(address) : undefined}
                    onView={() => setViewed(address)}
                  />
                ))}
              </View>
            )}
            <View style={styles.part}>
              <Text kind="name">{side.words.message}</Text>
              <HtmlView html={item.message} />
            </View>
          </AppShadowView>
        </ScrollView>
      ) : failure ? (
        <Retry reason={failure} onPress={reload} />
      ) : (
        <BottomLoader />
      )}
      {viewed !== undefined && (
        <PDFComponent
          uri={viewed}
          filename={_getFileName(viewed)}
          type={get_url_extension(viewed).toLowerCase() === 'pdf' ? 'pdf' : 'image'}
          close={() => setViewed(undefined)}
        />
      )}
    </Page>
  )
}

const FileRow = ({ name, onDownload, onView }: { name: string; onDownload?: () => void; onView(): void }) => (
  <View style={styles.file}>
    <Text kind="label" tone="school" style={styles.name}>
      {name}
    </Text>
    {onDownload && (
      <IconPress name={`Download ${name}`} onPress={onDownload}>
        <Glyph name="download" />
      </IconPress>
    )}
    <IconPress name={`View ${name}`} onPress={onView}>
      <Glyph name="eye" />
    </IconPress>
  </View>
)

const styles = StyleSheet.create({
  card: { gap: Space.large, margin: Space.large, padding: Space.large, borderRadius: Radius.card },
  part: { gap: Space.tiny },
  file: { flexDirection: 'row', alignItems: 'center', gap: Space.tiny, minHeight: 44 },
  name: { flex: 1, textDecorationLine: 'underline' },
})
