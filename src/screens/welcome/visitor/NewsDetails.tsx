/*
 * Asks the service for one piece of news by its id and the school's `AppId`, and shows its picture
 * and text. Until `record.reply` is there, `Awaited` stands in the article's place, under a header
 * that already works.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { Awaited } from '@/components/blocks/Retry'
import { useRecord } from '@/components/blocks/useRecord'
import { Lable } from '@/components/buttons/Lable'
import { Header } from '@/components/headers/Header'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'
import { useStore } from '@/store'

interface News {
  image?: string
  description?: string
}

/** One piece of the school's news, for everybody. */
export function NewsDetails({ navigation, route }: RootScreen<'NewsDetails'>) {
  // The title comes with the route and not from the answer, so the header can show it at once.
  const { nId, title } = route.params
  const appId = useStore(state => state.CommonCMPTReducer.AppId)
  // The service gives a list even for a single id; the first entry is the one shown.
  const record = useRecord(() => Services.getNewsDetailAdmin<News[]>({ appId, news_id: nId }), { key: nId })
  return (
    <Page>
      <Header isBack title={title} onBack={navigation.goBack} />
      {record.reply ? <Article news={record.data?.[0]} /> : <Awaited record={record} />}
    </Page>
  )
}

/**
 * An empty list leaves `news` undefined: the frame and the label are still drawn, but without
 * picture or text.
 */
const Article = ({ news }: { news?: News }) => (
  <ScrollView contentContainerStyle={styles.content}>
    <View style={styles.frame}>
      {news && <AppImage url={news.image} source={MyImages.Placeholder} style={styles.picture} />}
    </View>
    <Lable Lable="Description" />
    <Text kind="body">{news?.description}</Text>
  </ScrollView>
)

/**
 * The frame sets the height, which the picture fills through `flex`, and clips it to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  content: { padding: Space.large, gap: Space.large },
  frame: {
    height: h(30),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.borderLineColor,
    borderRadius: Radius.card,
  },
  picture: { flex: 1 },
})
