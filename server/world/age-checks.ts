import { forgetKeys } from './forget'
import { onDeletion, stateSlice, type World } from './world'

/** The minimum age for most adult content. */
const ADULT = 21

/** Birthdays as read from identity documents, by the person's id. */
export const provenBirthdays = stateSlice(() => new Map<string, Date>())
onDeletion(provenBirthdays, forgetKeys)

/** "verified" if the person has proved to be at least that old. */
export function ageStatus(world: World, person: string, minimumAge: number = ADULT) {
  const birthday = provenBirthdays(world).get(person)
  if (!birthday) return 'unverified'
  const since = new Date()
  since.setFullYear(since.getFullYear() - minimumAge)
  return birthday <= since ? 'verified' : 'not-eligible'
}

/** From "7/4/1990", month first. Undefined for what is no date in the past. */
export function readBirthday(text: unknown) {
  const [, month, day, year] = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/.exec(String(text)) ?? []
  const date = new Date(Number(year), Number(month) - 1, Number(day))
  return date.getDate() === Number(day) && date.getMonth() === Number(month) - 1 && date < new Date() ? date : undefined
}
