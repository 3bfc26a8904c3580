import { upperFirst } from 'app/utils/text'

type Setters<Self, Name extends keyof Self & string> = {
  [One in Name as `set${Capitalize<One>}`]: (value: Self[One]) => void
}

/** Creates setters: `.actions((self) => setters(self, 'limit'))` adds `setLimit`. */
export const setters = <Self extends object, Name extends keyof Self & string>(self: Self, ...names: Name[]) =>
  Object.fromEntries(
    names.map((name) => [
      `set${upperFirst(name)}`,
      (value: Self[Name]) => {
        self[name] = value
      },
    ]),
  ) as unknown as Setters<Self, Name>
