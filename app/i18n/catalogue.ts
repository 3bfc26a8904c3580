import { deviceLanguages } from 'app/platform/device/locale'
import { en } from './en'

type Texts = Record<string, Record<string, unknown>>

let own: Texts = en

/** Loads the catalogue of the device's language. Await it before the first `translate`. */
export const installTexts = async () => {
  const language = deviceLanguages().find((code) => code === 'en' || code === 'ja')
  // Falls back to English, which is bundled, so that a failed download can't stop the start.
  own = language === 'ja' ? await import('./ja').then(({ ja }) => ja).catch(() => en) : en
}

/** Looks a text up; falls back to English where the translation lacks it. */
export const findText = (key: string) => {
  const point = key.indexOf('.')
  const section = key.slice(0, point)
  const name = key.slice(point + 1)
  // Keys may come from the server: "errors.toString" must not find inherited members.
  return [own, en as Texts].map((texts) => texts[section]?.[name]).find((text) => typeof text === 'string')
}
