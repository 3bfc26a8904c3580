import { deviceLanguages } from 'app/platform/locale'
import { en } from './en'

type Texts = Record<string, Record<string, unknown>>

let own: Texts = en

/** Picks the language for the life of the app. Await it before anything asks for a text. */
export const installTexts = async () => {
  const language = deviceLanguages().find((code) => code === 'en' || code === 'ja')
  // A language that can't be loaded must not keep the app from starting: English is always at hand.
  own = language === 'ja' ? await import('./ja').then(({ ja }) => ja).catch(() => en) : en
}

/** The text as the catalogue holds it; English where the user's own language lacks it. */
export const findText = (key: string) => {
  const point = key.indexOf('.')
  const section = key.slice(0, point)
  const name = key.slice(point + 1)
  // Keys also come from the server: "errors.toString" must not find what every object has.
  return [own, en as Texts].map((texts) => texts[section]?.[name]).find((text) => typeof text === 'string')
}
