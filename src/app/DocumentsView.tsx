import { SavedDocumentsScreen } from '../lists/SavedDocumentsScreen'
import { documentsScreenHandlers } from './documentsScreenHandlers'

export const DocumentsView = () => <SavedDocumentsScreen handlers={documentsScreenHandlers} />
