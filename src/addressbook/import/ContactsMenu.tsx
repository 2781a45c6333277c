/*
 * Offers the services for all contacts in a menu and shows the chosen one in a dialog. Which one
 * is open is kept in contactsService, outside the components, so ImportContactsButton can open the
 * import without knowing the menu. The dialog itself is rendered by ContactsMenu, which must
 * therefore be mounted for the button to show anything.
 */
import { DatabaseBackup, Ellipsis, FileInput, Trash2 } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { IconButton } from '../../ui/IconButton'
import { Menu } from '../../ui/Menu'
import { ContactsImportSection } from './ContactsImportSection'
import { CustomersBackupSection } from './CustomersBackupSection'
import { contactsService } from './contactsServices'
import { DeleteAllContactsSection } from './DeleteAllContactsSection'

/**
 * The keys do double duty: they name the open service and are the text keys for its title, so a
 * new entry needs a text of the same name.
 */
const SERVICES = {
  contactsImportTitle: ContactsImportSection,
  customersBackupTitle: CustomersBackupSection,
  deleteAllContactsTitle: DeleteAllContactsSection,
}

/** The settings have these too, where others look for them. */
export function ContactsMenu() {
  const { t } = useI18n()
  const service = contactsService.use()
  // Passed on as a bare function, so close must not depend on being called on contactsService.
  const { close } = contactsService
  // Without an open service this is falsy, and no dialog is rendered.
  const Service = service && SERVICES[service]
  return (
    <>
      <Menu
        trigger={<IconButton icon={Ellipsis} label={t.parkMehrOptionen} />}
        items={[
          {
            label: t.contactsImportTitle,
            icon: FileInput,
            onClick: () => contactsService.open('contactsImportTitle'),
          },
          {
            label: t.customersBackupTitle,
            icon: DatabaseBackup,
            onClick: () => contactsService.open('customersBackupTitle'),
          },
          {
            label: t.deleteAllContactsTitle,
            icon: Trash2,
            tone: 'danger',
            onClick: () => contactsService.open('deleteAllContactsTitle'),
          },
        ]}
      />
      {Service && (
        <Dialog title={t[service]} onClose={close}>
          <Service onDone={close} />
        </Dialog>
      )}
    </>
  )
}

/** What a new business does first. */
export function ImportContactsButton() {
  const { t } = useI18n()
  return (
    <Button icon={FileInput} onClick={() => contactsService.open('contactsImportTitle')}>
      {t.contactsImportTitle}
    </Button>
  )
}
