import type { VideoProps } from './video'

export type { VideoProps }

export const Video = ({ uri, autoPlay, muted, onLoad, onEnd, onError }: VideoProps) => (
  <video
    src={uri}
    controls
    playsInline
    autoPlay={autoPlay}
    muted={muted}
    onLoadedData={onLoad}
    onEnded={onEnd}
    onError={event => onError?.(event.currentTarget.error?.message)}
    style={{ flex: 1, width: '100%', minHeight: 0, background: 'black' }}
  />
)
