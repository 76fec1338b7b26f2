import { useEffect, useMemo, useRef, useState } from 'react'
import type { Audio as Player } from './audio'

const changes = ['play', 'pause', 'timeupdate', 'durationchange', 'error']

export function useAudio(uri: string): Player {
  const element = useRef<HTMLAudioElement>(undefined)
  const [state, setState] = useState({ isPlaying: false, position: 0, duration: 0, hasFailed: false })

  useEffect(() => {
    const audio = new Audio(uri)
    const tell = () =>
      setState({
        isPlaying: !audio.paused,
        position: audio.currentTime,
        duration: Number.isFinite(audio.duration) ? audio.duration : 0,
        hasFailed: Boolean(audio.error),
      })
    for (const change of changes) audio.addEventListener(change, tell)
    element.current = audio
    return () => audio.pause()
  }, [uri])

  const controls = useMemo(
    () => ({
      // A pause that comes before the first sound rejects; a real failure is told by its event.
      play: () => void element.current?.play().catch(() => {}),
      pause: () => element.current?.pause(),
      seek: (seconds: number) => {
        if (element.current) element.current.currentTime = seconds
      },
    }),
    [],
  )
  return { ...state, ...controls }
}
