export { Wallpaper } from './wallpaper'
