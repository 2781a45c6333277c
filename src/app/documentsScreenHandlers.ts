import { openRecordInEditor } from '../jobs/openRecord'
import type { DocumentHandlers } from '../lists/documentHandlers'

/** What the rows of the saved documents can do, put together from the features: one line each. */
export const documentsScreenHandlers = {
  onLoadEstimate: (id) => void openRecordInEditor(id),
} satisfies DocumentHandlers
