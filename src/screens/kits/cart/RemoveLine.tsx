/*
 * Draws a pressable bin whose label carries the line's name, which tells the bins of a cart apart
 * for screen readers.
 */
import { StyleSheet } from 'react-native'
import { IconPress } from '@/components/headers/IconPress'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'

/** The bin at the end of a cart's line. */
export const RemoveLine = ({ name, onPress }: { name?: string; onPress(): void }) => (
  <IconPress name={`Remove ${name ?? ''}`} style={styles.corner} onPress={onPress}>
    <AppSvgIcon name="dell" fill={inkFor('bad')} />
  </IconPress>
)

/**
 * Negative margins pull the icon up and to the right by one medium space.
 */
const styles = StyleSheet.create({ corner: { marginTop: -Space.medium, marginRight: -Space.medium } })
