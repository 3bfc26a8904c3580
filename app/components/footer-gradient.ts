export { FooterGradient, type FooterGradientProps } from 'app/design-system/components/atoms/footer-gradient'
