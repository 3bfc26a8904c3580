import { convertJSXToSDUIObject } from './convert-jsx'

test.each([
  [
    '<TolvaView><TolvaText text="Hi" fontPreset="TINY_BOOK" /></TolvaView>',
    { type: 'tolva-view', children: [{ type: 'tolva-text', text: 'Hi', fontPreset: 'TINY_BOOK' }] },
  ],
  ['<TolvaView flexGrow={1} />', { type: 'tolva-view', flexGrow: 1 }],
  ['<TolvaView></TolvaView>', { type: 'tolva-view' }],
  ['<TolvaView>\n// {a remark}\n</TolvaView>', { type: 'tolva-view', children: [] }],
  [
    `<TolvaView style={{ zIndex: -10, opacity: .5, top: +2, flag: true, color: 'red, or so', inner: { a: 1 }, list: [1, 2], name: x }} />`,
    { type: 'tolva-view', style: { zIndex: -10, opacity: 0.5, top: 2, flag: true, color: 'red, or so' } },
  ],
  [`<TolvaImage size={-2} withAspectRatio={true} imageUrl={'a'} tabs={[1]} />`, { type: 'tolva-image' }],
  ['<TolvaMatchOverview />', undefined],
  ['/* first */ <TolvaMatchoverview type="other" />', { type: 'other' }],
  [
    `<TolvaView><Other><TolvaText /></Other>{/* it's } */}<Tolva.Text /><></><TolvaTable /></TolvaView>`,
    { type: 'tolva-view', children: [{ type: 'tolva-table' }] },
  ],
  ['12', undefined],
])('the markup %s is accepted', (markup, node) => {
  expect(convertJSXToSDUIObject(markup)).toEqual(node)
})

test.each([
  '',
  '<TolvaText bold />',
  '<TolvaText {...all} />',
  '<TolvaView>',
  '<TolvaView></TolvaText>',
  '<TolvaView a={1',
])('the markup "%s" is invalid', (markup) => {
  expect(() => convertJSXToSDUIObject(markup)).toThrow(SyntaxError)
})
