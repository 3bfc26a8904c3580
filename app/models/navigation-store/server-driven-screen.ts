import { types } from 'mobx-state-tree'

export const ServerDrivenScreenModel = types.model('ServerDrivenScreenModel', { url: '' })
