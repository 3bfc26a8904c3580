import { firstPage } from 'app/utils/first-page'

export const loadSdk = () => firstPage.then(() => import('./sdk'))
