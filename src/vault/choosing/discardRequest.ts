import { sessionNote } from '../../utils/sessionNote'

const request = sessionNote('_zelvano_discard')

/** The next start of this window gives up what is stored here, before anything else can write. */
export const requestDiscard = () => request.leave('true')

export const takeDiscardRequest = () => request.take() !== null
