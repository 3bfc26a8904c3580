import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const EventStoreModel = types.model('EventStore').extend(withEnvironment).extend(withRootStore)

export interface EventStore extends Instance<typeof EventStoreModel> {}
