import { useVideoPlayer, VideoView } from 'expo-video'

/** A video with the system's controls. */
export function Video({ uri, headers }: { uri: string; headers?: Record<string, string> }) {
  const player = useVideoPlayer({ uri, headers })
  return <VideoView player={player} style={{ flex: 1 }} />
}
