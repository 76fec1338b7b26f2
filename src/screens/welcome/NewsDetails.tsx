/*
 * Loads one piece of news by the id in the route and shows its picture and description. The title
 * comes with the route, so the header is complete before the reply arrives. A failed load adds a
 * retry button under the otherwise empty page.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/PagedList'
import { useRecord } from '@/components/blocks/useRecord'
import { Lable } from '@/components/buttons/Lable'
import { Header } from '@/components/headers/Header'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { h, textH } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { useStore } from '@/store'

interface News {
  image?: string
  description?: string
}

/** One piece of the school's news, for everybody. */
export function NewsDetails({ navigation, route }: RootScreen<'NewsDetails'>) {
  const { nId, title } = route.params
  const appId = useStore(state => state.CommonCMPTReducer.AppId)
  // The id is the record's key as well as the request's parameter, which ties the record to this
  // piece of news.
  const record = useRecord(() => Services.getNewsDetailAdmin<News[]>({ appId, news_id: nId }), { key: nId })
  // The service replies with a list, of which the first entry counts. This is undefined while
  // loading, after a failure and for an empty list; then neither picture nor description is filled
  // in.
  const news = record.data?.[0]
  return (
    <Page>
      <Header isBack title={title} onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.frame}>
          {news && <AppImage url={news.image} source={MyImages.Placeholder} style={styles.picture} />}
        </View>
        <Lable Lable="Description" />
        <Text style={styles.description}>{news?.description}</Text>
        {record.state === 'failed' && <Retry reason={record.failure} onPress={record.reload} />}
      </ScrollView>
    </Page>
  )
}

/**
 * The frame has a fixed height, so the text below doesn't move when the picture comes. Its
 * `overflow` cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  content: { padding: h(2), gap: h(2) },
  frame: { height: h(30), overflow: 'hidden', borderWidth: 1, borderColor: '#DFDFDF', borderRadius: h(2) },
  picture: { flex: 1 },
  description: { fontSize: textH(1.95), lineHeight: textH(2.9) },
})
