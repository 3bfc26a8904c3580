import type { ImageNode, SeparatedTextRecord, TextNode } from 'app/api/records/server-driven-ui'
import { FONT_PRESETS, type FontPreset } from 'app/theme/typography'
import {
  boolean,
  date,
  free,
  listOf,
  mapOf,
  number,
  oneOf,
  orNull,
  plainModel,
  record,
  text,
} from '../helpers/plain-model'

export const FontPresetEnum = oneOf(...(Object.keys(FONT_PRESETS) as FontPreset[]))
export const ResizeModeEnum = oneOf('cover', 'contain', 'stretch', 'repeat', 'center')

export const TolvaImageModel = plainModel(
  'TolvaImage',
  record<ImageNode>({
    type: orNull(oneOf('tolva-image'), 'tolva-image'),
    imageUrl: orNull(text),
    accessibilityLabel: orNull(text),
    size: orNull(number),
    resizeMode: orNull(ResizeModeEnum),
    style: orNull(free, {}),
    withAspectRatio: orNull(boolean),
  }),
)

export const TolvaTextModel = plainModel(
  'TolvaText',
  record<TextNode>({
    type: orNull(oneOf('tolva-text'), 'tolva-text'),
    text: orNull(text),
    tx: orNull(text),
    txOptions: orNull(mapOf(text), {}),
    timestamp: orNull(date, null),
    timestampFormat: orNull(text, ''),
    fontPreset: orNull(FontPresetEnum),
    color: orNull(text),
    style: orNull(free, {}),
    leftImage: orNull(TolvaImageModel.read),
    rightImage: orNull(TolvaImageModel.read),
    numberOfLines: orNull(number),
    containerStyle: orNull(free, {}),
    maxFontSizeMultiplier: orNull(number),
  }),
)

/** For fields of other records: if absent, they become an empty image or text, not undefined. */
export const SafeTolvaImageModel = orNull(TolvaImageModel.read, TolvaImageModel.read({}))
export const SafeTolvaTextModel = orNull(TolvaTextModel.read, TolvaTextModel.read({}))

export const SeparatedTextSeparatorModel = plainModel(
  'SeparatedTextSeparator',
  record<NonNullable<SeparatedTextRecord['separator']>>({
    type: orNull(text),
    color: orNull(text),
    size: orNull(number),
    style: orNull(mapOf(text), {}),
  }),
)

export const SeparatedTextModel = plainModel(
  'SeparatedText',
  record<SeparatedTextRecord>({
    texts: orNull(listOf(TolvaTextModel.read), []),
    textProps: SafeTolvaTextModel,
    separator: orNull(SeparatedTextSeparatorModel.read, SeparatedTextSeparatorModel.read({})),
  }),
)
