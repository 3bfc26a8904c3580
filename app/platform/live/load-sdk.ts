import { firstPage } from 'app/late/first-page'

export const loadSdk = () => firstPage.then(() => import('./sdk'))
