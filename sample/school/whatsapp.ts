/*
 * Turns a short table of talks into WhatsApp conversations with ids, pictures and message times.
 * The end of a talk is kept as a function, so it is worked out when `openWhatsapp` runs and not
 * when the module loads.
 */
import { day, lastAt } from './time'

interface WhatsappMessage {
  isOurs: boolean
  text: string
  media?: { kind: string; address: string }
  at: number
}

export interface WhatsappTalk {
  id: number
  name: string
  picture: string
  messages: WhatsappMessage[]
}

type Line = [isOurs: boolean, text: string, kind?: string, address?: string]

const talks: [name: string, endedAt: () => number, ...Line[]][] = [
  [
    'Sunita Kulkarni',
    () => lastAt(9, 30),
    [false, 'Good morning. Are there still places in *Nursery*?'],
    [true, 'Good morning! Yes, there are.\\nThe form is at https:\\/\\/alpha.example.in\\/admission'],
    [true, 'Here are our fees.', 'document', '/files/document/fee-structure.pdf'],
    [false, 'Is this the right gate?', 'image', '/files/scene/6.png'],
    [false, '', 'audio', '/files/voice.wav'],
  ],
  [
    'Imran Shetty',
    () => lastAt(9, 30) - 1800,
    [false, 'Does the bus stop at Hill Road?'],
    [true, 'Yes, at a quarter to eight.'],
  ],
  [
    'Deepak Verma',
    () => day(-3, 11),
    [false, 'When does the office close on Saturdays?'],
    [true, 'At one o’clock.'],
  ],
]

/**
 * Times count back from the end in steps of four minutes: with five lines ending at 9:30, the
 * first is at 9:14. Media needs both a kind and an address, otherwise the message has none.
 */
export const openWhatsapp = (): WhatsappTalk[] =>
  talks.map(([name, endedAt, ...lines], place) => ({
    id: 9401 + place,
    name,
    picture: place < 2 ? `/files/person/${105 + place * 20}.png` : '',
    messages: lines.map(([isOurs, text, kind, address], turn) => ({
      isOurs,
      text,
      media: kind && address ? { kind, address } : undefined,
      at: endedAt() - (lines.length - 1 - turn) * 240,
    })),
  }))
