import { installTexts } from 'app/i18n/catalogue'
import { Environment } from '../environment'
import { type RootStore, RootStoreModel } from './root-store'

export const setupRootStore = async (): Promise<RootStore> => {
  await installTexts()
  return RootStoreModel.create({}, new Environment())
}
