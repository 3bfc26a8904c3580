import { createElement } from 'react'
import type { EndOfText } from './text-end.types'

jest.mock('../constants', () => ({ IS_IOS: true }))

const { endOfText }: { endOfText: EndOfText } = jest.requireActual('./text-end.ts')

test('iPhones put no "…" into text with stacked marks, which would crash the app', () => {
  const cut = { ellipsizeMode: 'clip' }
  const name = 'Z\u0337\u0311a\u0334\u035dl\u0335'
  expect(endOfText(name, { numberOfLines: 1 })).toEqual(cut)
  expect(endOfText(['Hi ', createElement('b', {}, name)], { numberOfLines: 2 })).toEqual(cut)
  expect(endOfText('T\u0489e\u0489', { numberOfLines: 1 })).toEqual(cut)
  expect(endOfText('Zoé Việt में ที่ شُكْرًا ❤️ 1️⃣ 1\u20e3', { numberOfLines: 1 })).toEqual({})
})
