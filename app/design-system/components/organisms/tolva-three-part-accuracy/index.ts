export { TolvaThreePartAccuracy } from './tolva-three-part-accuracy'
