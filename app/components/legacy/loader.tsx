import { Loader as Spinner, type LoaderProps as SpinnerProps } from 'app/design-system/components/atoms/loader'
import { color as colors } from 'app/theme'

const sizes = { small: 20, large: 36 }

export type LoaderProps = Omit<SpinnerProps, 'size'> & { size?: keyof typeof sizes }

export const Loader = ({ size = 'large', color = colors.loader, ...props }: LoaderProps) => (
  <Spinner {...props} size={sizes[size]} color={color} />
)
