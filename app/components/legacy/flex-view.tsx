import { FlexView as Box, type FlexViewProps as BoxProps } from 'app/design-system/components/atoms/flex-view'

export type FlexViewProps = Omit<BoxProps, 'flexGrow' | 'flexShrink' | 'backgroundColor' | 'absoluteFill' | 'centerAll'>

/** The legacy components' `FlexView`: a column by default. */
export const FlexView = ({ flexDirection = 'column', ...props }: FlexViewProps) => (
  <Box flexDirection={flexDirection} {...props} />
)
