import { en, type Texts } from './en'

/** The languages in the order in which they are offered, each under its own name. */
export const languages = [
  { label: 'English', code: 'en' },
  { label: 'हिन्दी', code: 'hin' },
  { label: 'اردو', code: 'urdu' },
  { label: 'ગુજરાતી', code: 'guj' },
  { label: 'ಕನ್ನಡ', code: 'kann' },
  { label: 'मराठी', code: 'mar' },
  { label: 'বাংলা', code: 'bengali' },
  { label: 'తెలుగు', code: 'tel' },
  { label: 'മലയാളം', code: 'malyalam' },
] as const
type LanguageCode = (typeof languages)[number]['code']

const tables: Record<LanguageCode, () => Promise<Texts>> = {
  en: async () => en,
  hin: () => import('./hin').then(file => file.HIN),
  urdu: () => import('./urdu').then(file => file.URDU),
  guj: () => import('./guj').then(file => file.GUJ),
  kann: () => import('./kann').then(file => file.KANN),
  mar: () => import('./mar').then(file => file.MAR),
  bengali: () => import('./bengali').then(file => file.BENGALI),
  tel: () => import('./tel').then(file => file.TEL),
  malyalam: () => import('./malyalam').then(file => file.MALYALAM),
}

let chosen = 'en'

/** Switches the texts once the language is loaded: wait for it before drawing. An unknown code changes nothing. */
async function setLanguage(code: string) {
  if (!Object.hasOwn(tables, code)) return
  chosen = code
  const texts = await tables[code as LanguageCode]()
  // A slow language must not overwrite one that was chosen after it.
  if (chosen === code) Object.assign(strings, texts)
}

/** The interface texts in the language in use: `strings.log_out`. */
export const strings = { ...(en as Texts), setLanguage }
