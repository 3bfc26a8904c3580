import { uuid } from 'expo'

/** Nobody can guess it. */
export const randomId = () => uuid.v4()
