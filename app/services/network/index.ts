export { NetworkContext, NetworkProvider } from './network-provider'
