import { uuid } from 'expo'

/** An ID that nobody can guess. */
export const randomId = () => uuid.v4()
