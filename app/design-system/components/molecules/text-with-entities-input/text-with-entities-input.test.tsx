import { act, fireEvent, render, screen } from '@testing-library/react'
import { Environment } from 'app/models/environment'
import { TextWithEntitiesModel } from 'app/models/records/text-with-entities'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { observable } from 'mobx'
import { type Mentions, MentionsContext } from './mentions'
import { TextWithEntitiesInput } from './text-with-entities-input'

const mentions = observable({
  mentionsViewVisible: false,
  selectedResult: null as Mentions['selectedResult'],
  searched: [] as string[],
  activeIndex: -1,
  moveActive: () => false,
  selectActive: () => false,
  showMentionsView: () => Object.assign(mentions, { mentionsViewVisible: true }),
  hideMentionsView: () => Object.assign(mentions, { mentionsViewVisible: false, selectedResult: null }),
  search: (query: string) => mentions.searched.push(query),
  choose: (person: Mentions['selectedResult']) => Object.assign(mentions, { selectedResult: person }),
})

test('a mention is inserted only into the field where the @ was typed', () => {
  const comment = TextWithEntitiesModel.create({ text: 'unsent @b' })
  const post = TextWithEntitiesModel.create({ text: 'hi ' })
  render(
    <RootStoreProvider value={RootStoreModel.create({}, new Environment())}>
      <MentionsContext value={{ mentions, MentionsView: () => null }}>
        <TextWithEntitiesInput textWithEntities={comment} />
        <TextWithEntitiesInput textWithEntities={post} placeholder="Post" />
      </MentionsContext>
    </RootStoreProvider>,
  )
  fireEvent.change(screen.getByPlaceholderText('Post'), { target: { value: 'hi @' } })
  expect(mentions.searched).toEqual([''])

  act(() => void mentions.choose({ id: 'r', username: 'redfox' }))
  expect(post.text).toBe('hi @redfox ')
  expect(comment).toMatchObject({ text: 'unsent @b', entities: [] })
  expect(mentions.mentionsViewVisible).toBe(false)
})
