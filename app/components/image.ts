export { Image, type ImageProps } from 'app/design-system/components/atoms/image'
