export { type Mentions, MentionsContext } from './mentions'
export { TextWithEntitiesInput } from './text-with-entities-input'
