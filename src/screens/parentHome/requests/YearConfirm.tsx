/*
 * Draws requests as cards, either a list to page through or a single request in full. Both forms
 * go through `Request`, where `isWhole` decides between full and shortened text and between the
 * two looks of the button. A receipt replaces that button with a confirmed label and a download.
 * No state is kept here.
 */
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TypeLable } from '@/components/buttons/TypeLable'
import { useDownload } from '@/components/files/useDownload'
import { Pager } from '@/components/lists/Pager'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { price } from '@/shared/money'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { nameFormater } from '@/shared/text'
import { type AdmissionRequest, isPending } from './admissionRequest'

interface Props {
  /** A list to leaf through, of which the pending ones show, or one request whatever its state. */
  record: AdmissionRequest[] | AdmissionRequest
  /**
   * Isn't told which request was on the page, so the caller has to act on the whole list or
   * already know the single one.
   */
  onPress(): void
}

/** What the school wants to know from the parent. */
export function YearConfirm({ record, onPress }: Props) {
  // A single request skips the pending filter, so it also shows once it is answered.
  if (!Array.isArray(record))
    return (
      <AppShadowView style={styles.card}>
        <Request request={record} isWhole onPress={onPress} />
      </AppShadowView>
    )
  const pending = record.filter(isPending)
  // An empty list, or one with nothing pending, leaves no empty card behind.
  if (pending.length === 0) return null
  return (
    <AppShadowView style={styles.card}>
      <Pager arrows rows={pending} renderPage={request => <Request request={request} onPress={onPress} />} />
    </AppShadowView>
  )
}

/**
 * Outside the whole view, a name of up to 60 characters stays as it is and a longer one is cut to
 * 50. So 60 letters show in full, while 61 become 50 letters and three dots. A missing name counts
 * as length 0.
 */
function Request({
  request,
  isWhole,
  onPress,
}: {
  request: AdmissionRequest
  /**
   * Left out for the pages of a list, which then get shortened text and the white, outlined
   * button.
   */
  isWhole?: boolean
  onPress(): void
}) {
  const { name, description, added_by, allow_payment, amount, start_date, end_date, receipt_file } = request
  const download = useDownload()
  const color = inkOf()
  return (
    <View style={styles.page}>
      <Text kind="heading" align="center" style={{ color }}>
        {isWhole || (name ?? '').length <= 60 ? name : nameFormater(name, 50)}
      </Text>
      <Text kind="detail" align="center">
        {isWhole ? description : nameFormater(description, 80)}
      </Text>
      <Text kind="detail" align="center">
        Added By: {added_by}
      </Text>
      {allow_payment === 'yes' && (
        <Text kind="label" align="center">
          Amount: {price(amount)}
        </Text>
      )}
      <Text kind="detail" align="center">
        {UnixToDate(start_date, 'dat')} | {UnixToDate(end_date, 'dat')}
      </Text>
      {receipt_file ? (
        <View style={styles.paid}>
          <TypeLable ctom text="Confirmed" color={StatusColors.good.fill} />
          <Press name="Download receipt" hitSlop={12} onPress={() => download(receipt_file)}>
            <Glyph name="download" />
          </Press>
        </View>
      ) : (
        <SubmitButton
          title="See more"
          onPr={onPress}
          {...(!isWhole && { backgroundColor: Colors.white, borderWidth: 1, borderColor: color })}
          fontParams={isWhole ? undefined : { color }}
        />
      )}
    </View>
  )
}

/**
 * The page fills its height, and the automatic top margin of `paid` pushes the receipt row to the
 * bottom, however short the text above it is.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: Space.large, paddingVertical: Space.small, borderRadius: Radius.card },
  page: { flex: 1, gap: Space.small, paddingHorizontal: Space.medium, paddingVertical: Space.small },
  paid: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 'auto',
    paddingTop: Space.small,
  },
})
