import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const VoiceStoreModel = types.model('VoiceStore').extend(withEnvironment).extend(withRootStore)

export interface VoiceStore extends Instance<typeof VoiceStoreModel> {}
