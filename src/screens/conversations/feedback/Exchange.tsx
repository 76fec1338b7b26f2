/*
 * Draws one feedback as up to two groups of bubbles: what the family wrote with its files, and the
 * school's answer once there is one. `isStaff` alone decides which group counts as the viewer's
 * own, and with it whose picture stands beside which group.
 */
import { isFilled } from '@/components/blocks/isFilled'
import { UnixToDate } from '@/shared/dates'
import { isOn } from '@/shared/flags'
import { Bubble, Said } from '../messages/Bubble'
import { type FileActions, FileTile } from '../messages/FileTile'

export interface FeedbackDetail {
  comment?: string | null
  created_at?: number | string | null
  avatar?: string | null
  document_name?: string[] | string | null
  /** Empty until the school has answered. */
  replied_on?: number | string | null
  reply_message?: string | null
  replied_image?: string | null
}

interface Props {
  record: FeedbackDetail
  isStaff: boolean
  ownPicture?: string | null
  files: FileActions
}

/** The feedback with its files and, below it, the reply. Each side has its own words on the right. */
export function Exchange({ record, isStaff, ownPicture, files }: Props) {
  const isSender = !isStaff
  // One address, a list or nothing may come. 'a.pdf' becomes ['a.pdf'], a list is flattened into
  // its addresses, and a null is left for `isFilled` to judge.
  const tiles = [record.document_name]
    .flat()
    .filter(isFilled)
    .map(address => (
      <FileTile key={address} savesPictures address={`${address}`} isOwn={isSender} actions={files} />
    ))
  // Exactly one of the two places for `tiles` applies, so the files stand above the words for a
  // family and below them for staff.
  return (
    <>
      <Said isOwn={isSender} face={{ picture: isSender ? ownPicture : record.avatar }}>
        {isSender && tiles}
        <Bubble
          isOwn={isSender}
          text={`${record.comment ?? ''}`.trim()}
          time={UnixToDate(record.created_at)}
        />
        {isStaff && tiles}
      </Said>
      {isOn(record.replied_on) && (
        <Said isOwn={isStaff} face={{ picture: isStaff ? ownPicture : record.replied_image }}>
          <Bubble
            isOwn={isStaff}
            text={`${record.reply_message ?? ''}`.trim()}
            time={UnixToDate(record.replied_on)}
          />
        </Said>
      )}
    </>
  )
}
