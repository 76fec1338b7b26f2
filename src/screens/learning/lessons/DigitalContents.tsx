/*
 * Shows one web page inside the app, at the address that came in with the route. The address is
 * checked first: one that isWebAddress turns down gives the empty view, and WebPage is not mounted
 * at all. While the page loads, a spinner covers it.
 */
import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { useBack } from '@/components/base/useBack'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { isWebAddress } from '@/platform/webAddress'
import { WebPage } from '@/platform/webPage'
import { inkOf } from '@/shared/colors'

/** The school's digital content. Only the header leads out: a slip on the back key would lose the child's place. */
export function DigitalContents({ navigation, route }: ParentScreen<'DigitalContents'>) {
  // A route without an address takes the same path through the check as one with a bad address.
  const uri = route.params.digital_url ?? ''
  // Starts as true because loading begins with the first render. Success and failure both clear
  // it, otherwise a failed page would stay under the spinner.
  const [isLoading, setLoading] = useState(true)
  const { bottom } = useInsets()
  useBack(true, () => {})
  return (
    <Page style={{ paddingBottom: bottom }}>
      <HeaderWithCart isBack title="Digital Content" onBack={navigation.goBack} />
      {isWebAddress(uri) ? (
        <View style={styles.page}>
          <WebPage source={{ uri }} onLoad={() => setLoading(false)} onError={() => setLoading(false)} />
          {isLoading && <ActivityIndicator size="large" color={inkOf()} style={StyleSheet.absoluteFill} />}
        </View>
      ) : (
        <EmptyComponent />
      )}
    </Page>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
