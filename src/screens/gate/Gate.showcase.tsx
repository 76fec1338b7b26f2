import { useState } from 'react'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { GatepassModalView } from './passes/GatepassModalView'
import { CCTVPlayer } from './player/CCTVPlayer'
import { useCamera } from './player/useCamera'

function Camera() {
  const { play, player } = useCamera()
  return (
    <>
      <SubmitButton title="Watch" onPr={() => play('rtsp://192.0.2.11/live')} />
      <CCTVPlayer {...player} />
    </>
  )
}

function Pass() {
  const [modalView, setModalView] = useState(false)
  return (
    <>
      <SubmitButton title="Open the pass" onPr={() => setModalView(true)} />
      <GatepassModalView isTabSelect {...{ modalView, setModalView }} itemToBeSentInTheModal={{ id: 1802 }} />
    </>
  )
}

export const showcase = {
  title: 'Gate and cameras',
  states: { 'the camera player': () => <Camera />, 'a gate pass, for signed-in accounts': () => <Pass /> },
}
