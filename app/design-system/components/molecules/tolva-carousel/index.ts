export { TolvaCarousel, type TolvaCarouselProps } from './tolva-carousel'
export { TolvaCarouselBar, TolvaCarouselDot } from './tolva-carousel-bar'
