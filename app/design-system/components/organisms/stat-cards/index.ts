export { GameStatCard } from './game-stat-card'
export { MiniStatCard } from './mini-stat-card'
