/*
 * Renders one child of a homework: a name line with a status and a Verify button, then up to two
 * boxes, one for the file handed in and one for the teacher's answer. It keeps no state and calls
 * no service; presses go out through the callbacks. The boxes hang on separate tests, so a child
 * can be verified without having handed in a file.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { isFilled } from '@/components/blocks/isFilled'
import { PersonRow } from '@/components/blocks/PersonRow'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { isOn } from '@/shared/flags'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import type { Id } from '@/store/records'
import { FileLink } from './FileLink'

export interface Submission {
  student_id: Id
  name?: string
  avatar?: string
  /** What the child has handed in. */
  homework_file?: string | null
  /**
   * Comes as text or number, so it is read through `isOn`: the text '0' would be truthy in
   * JavaScript.
   */
  verified?: string | number
  remark?: string | null
  /** What the teacher has sent back. */
  verified_file?: string | null
}

interface Props {
  submission: Submission
  onVerify(): void
  /**
   * Serves the child's file and the teacher's alike. The type allows a missing address, though
   * both calls below sit behind an `isFilled` test.
   */
  onDownload(url?: string | null): void
  onDeleteSubmission(): void
  onDeleteVerification(): void
}

export function SubmissionRow({
  submission,
  onVerify,
  onDownload,
  onDeleteSubmission,
  onDeleteVerification,
}: Props) {
  const { homework_file, remark, verified_file } = submission
  // Goes into the names of the buttons; without the fallback a child with no name would give
  // "Verify undefined".
  const name = submission.name ?? ''
  // Comes before the file in the status: a verified child reads "Verified" with or without a file,
  // an unverified one "Submitted" with a file and "Not submitted" without.
  const isVerified = isOn(submission.verified)
  // Decides both the status and the first box, so "Submitted" never stands without a file to open.
  const isHandedIn = isFilled(homework_file)
  return (
    <View style={styles.all}>
      <PersonRow
        size="small"
        name={name}
        picture={submission.avatar}
        end={
          <Press name={`Verify ${name}`} style={styles.control} onPress={onVerify}>
            <Text kind="label" tone="school">
              Verify
            </Text>
          </Press>
        }
      >
        <Text kind="caption" tone={isVerified ? 'good' : isHandedIn ? 'waiting' : 'quiet'}>
          {isVerified ? 'Verified' : isHandedIn ? 'Submitted' : 'Not submitted'}
        </Text>
      </PersonRow>
      {isHandedIn && (
        <Paper name={`Delete the submission of ${name}`} onDelete={onDeleteSubmission}>
          <FileLink text="Submitted file" onPress={() => onDownload(homework_file)} />
        </Paper>
      )}
      {isVerified && (
        <Paper name={`Delete the verification of ${name}`} onDelete={onDeleteVerification}>
          {isFilled(remark) && (
            <Text kind="body" style={styles.remark}>
              {remark}
            </Text>
          )}
          {isFilled(verified_file) && (
            <FileLink text="Verified file" onPress={() => onDownload(verified_file)} />
          )}
        </Paper>
      )}
    </View>
  )
}

/** What the child or the teacher has put in, with the way to take it out again. */
const Paper = ({ name, onDelete, children }: { name: string; onDelete(): void; children: ReactNode }) => (
  <View style={styles.paper}>
    <View style={styles.content}>{children}</View>
    <Press name={name} style={styles.control} onPress={onDelete}>
      <AppSvgIcon name="delete" customsize size={20} fill={inkFor('bad')} />
    </Press>
  </View>
)

/**
 * `control` gives the delete icon, drawn at 20, a touch area of at least 44 by 44. `content` takes
 * the width that is left, which keeps that icon at the right edge.
 */
const styles = StyleSheet.create({
  all: { gap: Space.small },
  control: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  paper: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Space.medium,
    borderRadius: Radius.small,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  content: { flex: 1 },
  remark: { paddingVertical: Space.small },
})
