export * from './glyph'
