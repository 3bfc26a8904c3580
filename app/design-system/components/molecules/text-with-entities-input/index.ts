export { type Mentions, MentionsContext } from './mentions'
export { TextWithEntitiesInput, type TextWithEntitiesInputProps } from './text-with-entities-input'
