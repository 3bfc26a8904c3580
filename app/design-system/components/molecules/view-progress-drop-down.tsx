import type { ReactNode } from 'react'
import { CollapsibleCell } from '../atoms/collapsible-cell'

interface ViewProgressDropDownProps {
  /** How many bars there are. */
  count?: number
  /** The initial state. */
  collapsed?: boolean
  children?: ReactNode
}

export const ViewProgressDropDown = ({ count, collapsed = true, children }: ViewProgressDropDownProps) => (
  <CollapsibleCell
    {...(count
      ? ({ tx: 'eventDetails.viewProgressCount', txOptions: { count } } as const)
      : ({ tx: 'eventDetails.viewProgress' } as const))}
    isCollapsed={collapsed}
    fontFamily="medium"
    fontSize="small"
    textColor="lightBlue"
    iconPosition="left"
    collapsedIcon="rightCarrot"
    expandedIcon="downCarrot"
    iconColor="lightBlue"
    iconSize={18}
  >
    {children}
  </CollapsibleCell>
)
