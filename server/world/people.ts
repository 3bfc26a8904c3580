import { randomUUID } from 'node:crypto'
import type { UserRecord } from 'app/api/records/account'
import { pictureUrl } from '../pictures/picture-url'
import { crowdPeople } from './crowd'
import { massesPeople, moreMasses } from './masses'
import { DAY } from './rate-limits'
import { strangerPeople } from './strangers'
import { deleteUpload } from './uploads'
import { forgetEverywhere, stateSlice, type World } from './world'

export interface Person extends UserRecord {
  first_name: string | null
  last_name: string | null
  phone_number: string
  phone_country_code: string
  /** Milliseconds since 1970. */
  birthday: number | null
  created_at: number
  /** Excluded from searches. */
  isUnlisted?: boolean
}

/** Every password, and every code sent by text message. */
export const CODE = '123456'

const seeds: [username: string, firstName: string, lastName: string, phone: string][] = [
  ['ana', 'Ana', 'Moreno', '2015550123'],
  ['ben', 'Ben', 'Okafor', '2015550124'],
  ['cara', 'Cara', 'Lindqvist', '2015550125'],
  ['rowan', 'Rowan', 'Hale', '2015550126'],
  ['root', 'Robin', 'Root', '2015550100'],
]

/** For signing in by password: eve waits to be let in, and newt has yet to give a phone number. */
const newcomers = [
  { username: 'eve', phone_number: '2015550190', phone_country_code: '1' },
  { username: 'newt', phone_number: '', phone_country_code: '' },
]

export const people = stateSlice(
  () =>
    new Map(
      seeds.map(([username, first_name, last_name, phone_number]) => {
        const id = `user-${username}`
        const names = { username, first_name, last_name }
        return [id, newPerson({ id, ...names, phone_number, phone_country_code: '1', admin: username === 'root' })]
      }),
    ),
  (all, world) => {
    for (const known of crowdPeople) all.set(known.id, newPerson(known))
    for (const person of all.values()) person.profilePicUrl = pictureUrl(world, 'portraits', person.username)
    for (const [at, known] of strangerPeople.entries()) {
      const profilePicUrl = at % 4 === 3 ? null : pictureUrl(world, 'portraits', known.username)
      all.set(known.id, newPerson({ ...known, profilePicUrl }))
    }
    for (const known of [...massesPeople, ...moreMasses]) {
      const profilePicUrl = pictureUrl(world, 'portraits', known.username)
      all.set(known.id, newPerson({ ...known, profilePicUrl, isUnlisted: true }))
    }
    for (const known of newcomers)
      all.set(`user-${known.username}`, newPerson({ ...known, id: `user-${known.username}`, isUnlisted: true }))
    for (const [at, person] of [...all.values()].entries()) person.created_at -= (30 + ((at * 137) % 1500)) * DAY
  },
)

export const listedPeople = (world: World) => [...people(world).values()].filter(({ isUnlisted }) => !isUnlisted)

const newPerson = (
  known: Pick<Person, 'username' | 'phone_number' | 'phone_country_code'> & Partial<Person>,
): Person => ({
  id: known.id ?? randomUUID(), // only if needed: each world has thousands of people
  first_name: null,
  last_name: null,
  profilePicUrl: null,
  birthday: null,
  admin: false,
  verified: false,
  created_at: Date.now(),
  ...known,
})

export function addPerson(world: World, known: Parameters<typeof newPerson>[0]) {
  const person = newPerson(known)
  people(world).set(person.id, person)
  return person
}

export function deletePerson(world: World, { id, profilePicUrl }: Person) {
  deleteUpload(world, profilePicUrl ?? '')
  forgetEverywhere(world, id)
  people(world).delete(id)
}

const findPerson = (world: World, test: (person: Person) => boolean) => [...people(world).values()].find(test)

export const personNamed = (world: World, username: string) =>
  findPerson(world, (person) => person.username.toLowerCase() === username.toLowerCase())

export const personWithPhone = (world: World, phone: Pick<Person, 'phone_number' | 'phone_country_code'>) =>
  findPerson(
    world,
    (person) => person.phone_number === phone.phone_number && person.phone_country_code === phone.phone_country_code,
  )
