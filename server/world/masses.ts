import type { Person } from './people'

const firsts =
  'amber brave calm clever cosmic crimson daring eager early fancy fuzzy gentle giant golden happy hasty hidden humble icy jolly keen lazy little lucky magic merry mighty misty noisy odd polite proud purple rapid rusty shy silent silver sleepy sneaky solar spicy steady stormy tiny vivid wild witty'
const seconds =
  'acorn anchor badger bagel beacon beetle bison cactus comet cookie cricket dragon falcon ferret goblin hammer heron hornet kettle knight koala lemon lizard lobster mango mole moose muffin newt noodle otter owl panda pepper pickle pirate pixel potato puffin rocket sparrow spoon squid turnip'

const makeMasses = (end: string, firstNumber: number) =>
  firsts.split(' ').flatMap((first, row) =>
    seconds
      .split(' ')
      .map((second, column): Pick<Person, 'id' | 'username' | 'phone_number' | 'phone_country_code'> => {
        const username = `${first}-${second}${end}`
        const phone_number = `2016${String(firstNumber + row * 100 + column).padStart(6, '0')}`
        return { id: `user-${username}`, username, phone_number, phone_country_code: '1' }
      }),
  )

/** Unlisted people who fill the largest club. */
export const massesPeople = makeMasses('', 550_000)

/** Together with `massesPeople`, they fill the largest event. */
export const moreMasses = [...makeMasses('_tv', 560_000), ...makeMasses('99', 570_000)]
