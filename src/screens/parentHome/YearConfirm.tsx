/*
 * Shows admission requests in a card, in one of two forms. A list becomes a pager of shortened
 * requests, and a single request is drawn whole. Both forms use the same Request component, where
 * isWhole decides on the length of the texts and the look of the button, and the receipt decides
 * whether there is a button at all.
 */
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { price } from '@/components/blocks/money'
import { useDownload } from '@/components/blocks/useDownload'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TypeLable } from '@/components/buttons/TypeLable'
import { Pager } from '@/components/lists/Pager'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { nameFormater } from '@/shared/text'
import { type AdmissionRequest, isPending } from './admissionRequest'

interface Props {
  /** A list to leaf through, of which the pending ones show, or one request whatever its state. */
  record: AdmissionRequest[] | AdmissionRequest
  /**
   * Called without the request, so a caller that passes a list isn't told which page was showing.
   */
  onPress(): void
}

/** What the school wants to know from the parent. */
export function YearConfirm({ record, onPress }: Props) {
  // A single request isn't filtered by isPending, so one that is already settled can still be
  // looked at.
  if (!Array.isArray(record))
    return (
      <AppShadowView style={styles.card}>
        <Request request={record} isWhole onPress={onPress} />
      </AppShadowView>
    )
  const pending = record.filter(isPending)
  // Without this an empty card would remain once no request in the list is pending.
  if (pending.length === 0) return null
  return (
    <AppShadowView style={styles.card}>
      <Pager arrows rows={pending} renderPage={request => <Request request={request} onPress={onPress} />} />
    </AppShadowView>
  )
}

/**
 * Within this module the name stands for this component and hides the global Request of the fetch
 * API.
 */
function Request({
  request,
  isWhole,
  onPress,
}: {
  request: AdmissionRequest
  isWhole?: boolean
  onPress(): void
}) {
  // A receipt_file replaces the button with the "Confirmed" label and the download. The amount
  // shows only where allow_payment is exactly 'yes'.
  const { name, description, added_by, allow_payment, amount, start_date, end_date, receipt_file } = request
  const download = useDownload()
  const color = inkOf()
  // In the pager a name of up to 60 characters stays as it is, and a longer one goes through
  // nameFormater with 50: 55 characters are shown in full, 61 are not. A missing name counts as
  // length 0 and never reaches nameFormater.
  return (
    <View style={styles.page}>
      <Text style={[styles.name, { color }]}>
        {isWhole || (name ?? '').length <= 60 ? name : nameFormater(name, 50)}
      </Text>
      <Text style={styles.text}>{isWhole ? description : nameFormater(description, 80)}</Text>
      <Text style={styles.text}>Added By: {added_by}</Text>
      {allow_payment === 'yes' && <Text style={styles.amount}>Amount: {price(amount)}</Text>}
      <Text style={styles.text}>
        {UnixToDate(start_date, 'dat')} | {UnixToDate(end_date, 'dat')}
      </Text>
      {receipt_file ? (
        <View style={styles.paid}>
          <TypeLable ctom text="Confirmed" color="#3DD598" />
          <Press name="Download receipt" hitSlop={12} onPress={() => download(receipt_file)}>
            <Glyph name="download" />
          </Press>
        </View>
      ) : (
        <SubmitButton
          title="See more"
          onPr={onPress}
          {...(!isWhole && { backgroundColor: 'white', borderWidth: 1, borderColor: color })}
          fontParams={isWhole ? undefined : { color }}
        />
      )}
    </View>
  )
}

/**
 * The page fills the height it is given, and the automatic top margin of paid pushes the receipt
 * row to its bottom; the padding keeps a distance when no room is left over.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: h(2), paddingVertical: h(1), borderRadius: 20 },
  page: { flex: 1, gap: 6, paddingHorizontal: h(1.5), paddingVertical: h(1) },
  name: { fontFamily: Fonts.Bold, fontSize: textH(2), textAlign: 'center' },
  text: { color: Colors.TextColorFirst, fontSize: textH(1.7), lineHeight: textH(2.3), textAlign: 'center' },
  amount: { fontFamily: Fonts.Medium, fontSize: textH(1.8), textAlign: 'center' },
  paid: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 'auto',
    paddingTop: h(1),
  },
})
