import { createTarget } from '../../state/createTarget'

/** What is done with all contacts at once: the title of the dialog that is open for it. */
export const contactsService = createTarget<
  'contactsImportTitle' | 'customersBackupTitle' | 'deleteAllContactsTitle'
>()
