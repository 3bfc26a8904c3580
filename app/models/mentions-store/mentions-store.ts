import { startsWithFirst } from 'app/platform/inputs/combobox'
import { applySnapshot, flow, type Instance, types } from 'mobx-state-tree'
import { SearchUserModel } from '../discover-store/search'
import type { Friend } from '../friends-store/friend'
import { sortFriends } from '../friends-store/sort-friends'
import { callApiLatest, type Flow } from '../helpers/call-api'
import { safeString } from '../helpers/fields'
import { replaceById } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

/** Debounce time of the search. */
const QUIET_MILLIS = 500
const LIMIT = 10

export type MentionedPerson = Pick<Friend, 'id' | 'username' | 'profilePicUrl'>

/** The users suggested during the typing of a mention: friends at first, then those whom the server finds. */
export const MentionsStoreModel = types
  .model('MentionsStore', {
    /** The text after the "@". */
    searchString: '',
    loadingSearch: false,
    /** Whether the search for `searchString` has failed. */
    hasFailed: false,
    searchResults: types.map(SearchUserModel),
    selectedMentionItemId: safeString(),
    mentionsViewVisible: false,
    /** The row that the arrow keys have reached. */
    reachedIndex: -1,
    /** Users who take part in the current conversation. */
    nearby: types.array(types.frozen<MentionedPerson>()),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get mentionsListItems(): MentionedPerson[] {
      const { friendsStore } = self.rootStore
      const isNearby = ({ id }: MentionedPerson) => self.nearby.some((person) => person.id === id)
      if (!self.searchString) {
        const friends: MentionedPerson[] = sortFriends([...friendsStore.friends.values()], self.rootStore)
        return [...self.nearby, ...friends.filter((friend) => !isNearby(friend))]
      }
      const found = [...self.searchResults.values()] as MentionedPerson[]
      const isKnown = (person: MentionedPerson) => friendsStore.areFriends(person.id) || isNearby(person)
      return [...found.filter(isKnown), ...found.filter((person) => !isKnown(person))]
    },
    get selectedResult(): MentionedPerson | null | undefined {
      const { selectedMentionItemId: id } = self
      return id ? this.mentionsListItems.find((person) => person.id === id) : null
    },
    /** -1 while a search is loading: the list still shows older results. */
    get activeIndex() {
      return self.loadingSearch ? -1 : Math.min(self.reachedIndex, this.mentionsListItems.length - 1)
    },
    get noSearchResults() {
      return Boolean(self.searchString) && !self.loadingSearch && !self.hasFailed && !self.searchResults.size
    },
  }))
  .actions((self) => ({
    showMentionsView() {
      self.mentionsViewVisible = true
    },
    hideMentionsView() {
      self.mentionsViewVisible = false
      self.searchResults.clear()
      self.selectedMentionItemId = null
    },
    setNearby(people: MentionedPerson[]) {
      self.nearby.replace(people)
    },
    setSelectedMentionItemId(id: string) {
      self.selectedMentionItemId = id
    },
    moveActive(step: 1 | -1) {
      const count = self.mentionsListItems.length
      if (!count || self.loadingSearch) return false
      const next = self.activeIndex < 0 && step < 0 ? -1 : self.activeIndex + step
      self.reachedIndex = (next + count) % count
      return true
    },
    selectActive() {
      const person = self.mentionsListItems[self.activeIndex]
      if (person) self.selectedMentionItemId = person.id
      return Boolean(person) || (self.loadingSearch && self.reachedIndex >= 0) // results are about to arrive
    },
    _search: flow(function* (text: string): Flow {
      self.loadingSearch = true
      const result = yield* callApiLatest(self, 'search', (api) => api.searchUsers(text, LIMIT, 0))
      if (result.kind === 'stale' || text !== self.searchString) return // a newer search is under way
      if (result.kind === 'ok') {
        if (self.mentionsViewVisible) replaceById(self.searchResults, result.users, 'id')
        else self.searchResults.clear()
      }
      self.hasFailed = result.kind !== 'ok'
      self.loadingSearch = false
    }),
  }))
  .actions((self) => {
    let waiting: ReturnType<typeof setTimeout> | undefined
    return {
      search(text: string) {
        self.searchString = text
        self.reachedIndex = startsWithFirst() ? 0 : -1
        self.loadingSearch = Boolean(text)
        self.hasFailed = false
        clearTimeout(waiting)
        if (text) waiting = setTimeout(() => void self._search(text), QUIET_MILLIS)
      },
      clearUserData() {
        clearTimeout(waiting)
        applySnapshot(self, {})
      },
      beforeDestroy: () => clearTimeout(waiting),
    }
  })

export interface MentionsStore extends Instance<typeof MentionsStoreModel> {}
