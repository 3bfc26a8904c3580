import type { ServerDrivenNode } from 'app/api/records/server-driven-ui'
import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import { TolvaComponent } from 'app/design-system/components/organisms/tolva-component'
import { TolvaComponentModel } from 'app/models/server-driven-ui/tolva-component'
import { MediaUnreadable } from './media-notices'

/** A shared match, rendered from the server's description. A notice replaces one that can't be parsed or rendered. */
export const MatchCard = ({ node }: { node: ServerDrivenNode }) => (
  <ErrorBoundary fallback={MediaUnreadable} resetKey={node}>
    <Drawn node={node} />
  </ErrorBoundary>
)

const Drawn = ({ node }: { node: ServerDrivenNode }) => <TolvaComponent data={TolvaComponentModel.readOnce(node)} />
