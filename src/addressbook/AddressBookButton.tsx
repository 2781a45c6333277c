/*
 * Draws an icon button that opens the address book with an empty target, so without a preset
 * search.
 */
import { BookUser } from 'lucide-react'
import { addressBookTarget } from '../app/state/addressBookTarget'
import { useI18n } from '../locales/LocaleProvider'
import { IconButton } from '../ui/IconButton'

export function AddressBookButton() {
  const { t } = useI18n()
  return (
    <IconButton icon={BookUser} label={t.addressBook} onClick={() => addressBookTarget.open({})} />
  )
}
