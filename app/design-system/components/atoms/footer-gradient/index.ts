export { FooterGradient, type FooterGradientProps } from './footer-gradient'
