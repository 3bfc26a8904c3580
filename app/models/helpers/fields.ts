import { type IAnyType, type IType, types } from 'mobx-state-tree'
import { ServerDateModel } from './server-date'

/** A field that a server or an old snapshot may leave out (then it takes the default) or send as null (then it stays null). */
export const safeTypeDefault = <C, S, T>(type: IType<C, S, T>, defaultValue: C | null) =>
  types.optional(types.maybeNull(type), defaultValue as never)

export const safeString = (defaultValue: string | null = '') => safeTypeDefault(types.string, defaultValue)
export const safeNumber = (defaultValue: number | null = 0) => safeTypeDefault(types.number, defaultValue)
export const safeBoolean = (defaultValue: boolean | null = false) => safeTypeDefault(types.boolean, defaultValue)
export const safeServerDate = (defaultValue: Date | null = null) => types.optional(ServerDateModel, defaultValue)
export const safeArray = <T extends IAnyType>(item: T) => types.optional(types.maybeNull(types.array(item)), [])
