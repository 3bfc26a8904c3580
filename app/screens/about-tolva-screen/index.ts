export { AboutTolvaScreen } from './about-tolva-screen'
