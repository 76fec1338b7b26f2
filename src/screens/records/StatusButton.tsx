import { StatusBadge } from '@/components/blocks/StatusBadge'

/** Shows whether a person or a class is active; a press turns that over. */
export const StatusButton = ({ status, onPress }: { status?: string | null; onPress?: () => void }) => (
  <StatusBadge text={status || 'Inactive'} status={status === 'Active' ? 'good' : 'bad'} onPress={onPress} />
)
