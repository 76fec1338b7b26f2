/*
 * Shows a PDF or a picture below a header, with a cover while it loads and an explanation when it
 * fails. useDocument keeps the state, and the viewer reports to it through loaded and failed. An
 * error takes the viewer away and brings up Retry; once the error is cleared, the viewer is drawn
 * again.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { useBack } from '@/components/base/useBack'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { Image } from '@/platform/image'
import { PdfView } from '@/platform/pdfView'
import { Colors, inkOf } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { nameFormater } from '@/shared/text'
import { useDocument } from './useDocument'
import { ZoomFrame } from './Zoom'

interface Props {
  /** An address of the web or of the phone. */
  uri?: string
  /**
   * Passed through nameFormater for the title; when it is missing, the title is made from an empty
   * string.
   */
  filename?: string
  /** "pdf" or "application/pdf"; anything else is a picture. */
  type?: string
  close: () => void
}

/** A document over the whole screen that places it, for as long as the screen draws it. */
export function PDFComponent({ uri, filename, type, close }: Props) {
  // The rest, named document, holds loaded, failed and retry, and hides the browser's global of
  // that name within this component.
  const { address, error, loading, attempt, ...document } = useDocument(uri)
  // Spaces and case don't matter, so " Application/PDF " counts as a PDF. A missing type becomes
  // an empty string and is treated as a picture.
  const isPdf = ['pdf', 'application/pdf'].includes(type?.trim().toLowerCase() ?? '')
  useBack(true, () => close())
  // The viewer is drawn beneath the loading cover, not after it: it has to be there to load and to
  // call onLoad, which ends the wait. Its key is the attempt, so a new attempt mounts a fresh
  // viewer instead of reusing the failed one. The error is compared with undefined, so even an
  // empty message would count as a failure.
  return (
    <View style={styles.screen}>
      <SimpleHeader title={nameFormater(filename ?? '')} isBack onBack={() => close()} />
      <View style={styles.content}>
        {error === undefined &&
          (isPdf ? (
            <PdfView
              key={attempt}
              uri={address ?? ''}
              Elsewhere={Elsewhere}
              onLoad={document.loaded}
              onError={reason =>
                document.failed(reason ? `PDF Error: ${reason}` : 'Failed to load PDF document')
              }
            />
          ) : (
            <ZoomFrame key={attempt}>
              <Image
                source={address}
                contentFit="contain"
                style={styles.picture}
                onLoad={document.loaded}
                onError={() => document.failed('Failed to load image')}
              />
            </ZoomFrame>
          ))}
        {error === undefined && loading && (
          <View style={[styles.cover, StyleSheet.absoluteFill]}>
            <ActivityIndicator size="large" color={inkOf()} />
            <Text kind="body">Loading document...</Text>
          </View>
        )}
        {error !== undefined && (
          <View style={styles.cover}>
            <AppSvgIcon name="Warning" fill={StatusColors.bad.fill} />
            <Text kind="heading">Failed to load document</Text>
            <Text kind="body" tone="quiet" align="center">
              {error}
            </Text>
            <SubmitButton title="Retry" onPr={document.retry} minWidth={w(40)} />
          </View>
        )}
      </View>
    </View>
  )
}

/**
 * Given to PdfView, which supplies onOpen and decides when to draw it. It stands outside of
 * PDFComponent so that it remains the same component between renders; defined inside, it would be
 * mounted anew each time.
 */
const Elsewhere = ({ onOpen }: { onOpen: () => void }) => (
  <View style={styles.cover}>
    <AppSvgIcon name="template" customsize size={h(8)} fill={Colors.TextColorFirst} />
    <Text kind="body" align="center">
      This browser opens documents outside of the page.
    </Text>
    <SubmitButton title="Open document" minWidth={w(50)} onPr={onOpen} />
  </View>
)

/**
 * The screen lies over its siblings by its absolute position and zIndex. The cover serves twice:
 * on its own it fills the content, and with absoluteFill it lies over the viewer, where its white
 * background hides a half-loaded page.
 */
const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, zIndex: 100, backgroundColor: Colors.backColor },
  content: { flex: 1, backgroundColor: 'white' },
  picture: { width: w(100), height: h(80) },
  cover: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.medium,
    padding: Space.huge,
    backgroundColor: 'white',
  },
})
