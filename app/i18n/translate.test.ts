import { installTexts } from './catalogue'
import { translate, translatePlural, txKey, txOrTextToText } from './translate'

describe('looking up a text', () => {
  test.each([
    ['values take their places', translate('errors.noOne', { point: 'player' }), 'Not a single player was found'],
    ['a value is never expanded itself', translate('common.editUser', { user: '{{user}}' }), 'Edit {{user}}'],
    ['a missing value is named', translate('common.editUser'), 'Edit [missing "user"]'],
    ['no key, no text', [translate(''), translate(null), translate(undefined)], [null, null, null]],
    ['a known key ignores the default', translate('common.done', { defaultText: 'Ready' }), 'Done'],
    ['an unknown key is named', translate(txKey('errors.TEAPOT')), '[missing "errors.TEAPOT"]'],
    [
      'an unknown error code falls back',
      translate(txKey('errors.toString'), { defaultTx: 'errors.default' }),
      'Something went wrong. Please try again.',
    ],
    [
      'the literal default takes values too',
      translate(txKey('errors.TEAPOT'), { defaultText: 'No {{drink}}', drink: 'tea' }),
      'No tea',
    ],
  ])('%s', (_, text, expected) => expect(text).toEqual(expected))

  test.each([
    [1, '1 Mutual Friend'],
    [0, '0 Mutual Friends'],
    [2, '2 Mutual Friends'],
    [null, '0 Mutual Friends'],
  ])('count %p', (count, expected) => expect(translatePlural('discoverScreen.mutualFriend', { count })).toBe(expected))

  test('a key takes precedence over a text; without either, the result is empty', () => {
    expect(txOrTextToText({ tx: 'common.done', text: 'Ready' })).toBe('Done')
    expect(txOrTextToText({ tx: '', text: 'Ready' })).toBe('Ready')
    expect(txOrTextToText({})).toBe('')
  })
})

test.each([
  [['ja-JP', 'en-US'], 'Cancel 🇯🇵'],
  [['en-GB', 'ja'], 'Cancel'],
  [['fr', 'ja'], 'Cancel 🇯🇵'],
  [['fr'], 'Cancel'],
])('translation on a device set to %p', async (languages, cancel) => {
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue(languages)
  await installTexts()
  expect(translate('common.cancel')).toBe(cancel)
  expect(translate('common.done')).toBe('Done')
})
