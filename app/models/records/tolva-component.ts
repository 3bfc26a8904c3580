import type { ServerDrivenNode } from 'app/api/records/server-driven-ui'
import { types } from 'mobx-state-tree'

/** A piece of the page as the server describes it. Taken and replaced as a whole. */
export const TolvaComponentModel = types.frozen<ServerDrivenNode>({})
