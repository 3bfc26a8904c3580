export { TolvaCarousel } from './tolva-carousel'
export { TolvaCarouselBar, TolvaCarouselDot } from './tolva-carousel-bar'
