import { createTarget } from '../../state/createTarget'
import type { PeerUpdateInfo } from './peerUpdateInfo'

/** What other devices changed, to be looked at and put back. */
export const peerUpdateInfo = createTarget<PeerUpdateInfo>()
