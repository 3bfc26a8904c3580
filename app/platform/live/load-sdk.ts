import { firstPage } from 'app/lazy/first-page'

export const loadSdk = () => firstPage.then(() => import('./sdk'))
