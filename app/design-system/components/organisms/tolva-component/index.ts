export { ServerDrivenScreenContext } from './server-driven-screen-context'
export { TolvaComponent } from './tolva-component'
