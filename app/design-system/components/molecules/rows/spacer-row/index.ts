export { SpacerRow } from './spacer-row'
