import type { ServerDrivenScreenRecord, TextNode, TolvaNode } from 'app/api/records/server-driven-ui'
import { EMBLEM, SCENERY } from './pictures'

const white = { type: 'tolva-text', color: '#FFFFFF', fontPreset: 'TINY_MEDIUM' } as const
const line = (text: string, node?: TextNode) => ({ ...white, text, textAlign: 'left', ...node })
const labelled = (label: string, value: string): TolvaNode => ({
  type: 'tolva-view',
  children: [line(label, { containerStyle: { width: 50, justifyContent: 'flex-start' } }), line(value)],
})

/** A sample page with the card of one match, in the format of the stores. */
export const ServerDrivenMatchDetailsCardExample: Pick<ServerDrivenScreenRecord, 'component' | 'navigationBar'> & {
  state: { state: Record<string, unknown> }
} = {
  state: { state: {} },
  navigationBar: { titleText: 'Testing' },
  component: {
    type: 'tolva-view',
    flexDirection: 'column',
    style: { padding: 16 },
    children: [
      {
        type: 'tolva-view',
        style: { borderRadius: 10, overflow: 'hidden' },
        children: [
          {
            type: 'tolva-image',
            imageUrl: SCENERY,
            resizeMode: 'cover',
            style: { position: 'absolute', zIndex: -1, width: '100%', height: '100%' },
          },
          {
            type: 'tolva-view',
            style: { position: 'absolute', left: 0, width: 8, height: '100%', backgroundColor: '#3CAE7A' },
          },
          {
            type: 'tolva-view',
            flex: 1,
            style: { padding: 14, paddingLeft: 22 },
            children: [
              {
                type: 'tolva-view',
                flexDirection: 'column',
                style: { gap: 12 },
                children: [
                  {
                    type: 'tolva-view',
                    alignItems: 'center',
                    style: { gap: 10 },
                    children: [
                      {
                        type: 'tolva-view',
                        children: [
                          { type: 'tolva-image', imageUrl: EMBLEM, size: 36, style: { borderRadius: 8 } },
                          {
                            type: 'tolva-image',
                            imageUrl: SCENERY,
                            size: 14,
                            style: { position: 'absolute', right: -4, bottom: -4, borderRadius: 4 },
                          },
                        ],
                      },
                      {
                        type: 'tolva-view',
                        flexDirection: 'column',
                        alignItems: 'flex-start',
                        children: [line('larkspur', { fontPreset: 'SUBBODY_BOLD' }), line('Premier')],
                      },
                    ],
                  },
                  {
                    type: 'tolva-view',
                    alignItems: 'center',
                    style: { gap: 10 },
                    children: [
                      { type: 'tolva-image', imageUrl: SCENERY, size: 44, resizeMode: 'cover' },
                      {
                        type: 'tolva-view',
                        flexDirection: 'column',
                        alignItems: 'flex-start',
                        children: [
                          { ...white, timestamp: '2024-04-03T18:30:00Z', timestampFormat: 'MMM D, h:mm A' },
                          labelled('Map', 'Old Mill'),
                          labelled('K/D/A', '24/11/6'),
                        ],
                      },
                    ],
                  },
                ],
              },
              { type: 'tolva-view', flexGrow: 1 },
              {
                type: 'tolva-view',
                flexDirection: 'column',
                alignItems: 'center',
                justifyContent: 'center',
                children: [
                  { type: 'tolva-cs2-premier-rating-banner', rating: 16_969 },
                  line('13 : 9', { fontPreset: 'HEADING_BOLD' }),
                ],
              },
            ],
          },
        ],
      },
    ],
  },
}
