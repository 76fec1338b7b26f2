import type { VideoProps } from './video'

export type { VideoProps }

export const Video = ({ uri, autoPlay, muted, onLoad, onEnd, onError }: VideoProps) => (
  // biome-ignore lint/a11y/useMediaCaption: the schools' own films have no subtitles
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
