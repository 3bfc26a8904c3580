import { Environment } from '../environment'
import { type RootStore, RootStoreModel } from './root-store'

export const setupRootStore = async (): Promise<RootStore> => RootStoreModel.create({}, new Environment())
