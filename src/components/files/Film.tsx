import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text'
import { Video, type VideoProps } from '@/platform/video'
import { Space } from '@/shared/space'

/** A video that plays at once, or a word on one that doesn't come. */
export function Film(props: VideoProps) {
  const [hasFailed, setFailed] = useState(false)
  if (hasFailed)
    return (
      <Text kind="body" tone="white" align="center" style={styles.missing}>
        This video can't be played.
      </Text>
    )
  return <Video autoPlay {...props} onError={() => setFailed(true)} />
}

const styles = StyleSheet.create({
  missing: { margin: 'auto', padding: Space.huge },
})
