import { type IAnyType, type IType, types } from 'mobx-state-tree'
import { ServerDateModel } from './server-date'

/** An optional, nullable field: a server or an old snapshot may omit it (default value) or send null (stays null). */
export const safeTypeDefault = <C, S, T>(type: IType<C, S, T>, defaultValue: C | null) =>
  types.optional(types.maybeNull(type), defaultValue as never)

export const safeString = (defaultValue: string | null = '') => safeTypeDefault(types.string, defaultValue)
export const safeNumber = (defaultValue: number | null = 0) => safeTypeDefault(types.number, defaultValue)
export const safeBoolean = (defaultValue: boolean | null = false) => safeTypeDefault(types.boolean, defaultValue)

/** Null, too, becomes the default. */
export const filledString = (defaultValue = '') => types.optional(types.string, defaultValue, [undefined, null])
export const filledNumber = (defaultValue = 0) => types.optional(types.number, defaultValue, [undefined, null])

export const safeServerDate = (defaultValue: Date | null = null) => types.optional(ServerDateModel, defaultValue)
export const safeArray = <T extends IAnyType>(item: T) => types.optional(types.maybeNull(types.array(item)), [])
