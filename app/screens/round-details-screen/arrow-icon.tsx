import { Icon } from 'app/design-system/components/atoms/icon'

const icons = { arrowUp: 'sortUpSolid', arrowDown: 'sortDownSolid' } as const

/** Any other name draws nothing. */
export const ArrowIcon = ({ icon, size }: { icon?: string | null; size: number }) =>
  icon === 'arrowUp' || icon === 'arrowDown' ? <Icon icon={icons[icon]} size={size} /> : null
