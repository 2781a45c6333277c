import { datevCards, exportCenterCards } from '../accounting/settings/accountingCards'
import { addressBookCards } from '../addressbook/import/addressBookCards'
import { backupCards } from '../backup/settings/backupCards'
import { docImportCards } from '../capture/settings/docImportCards'
import { phoneCards } from '../capture/settings/phoneCards'
import { scannerCards } from '../capture/settings/scannerCards'
import { demoCards } from '../demo/settings/demoCards'
import { categoryCards } from '../invoicing/categories/categoryCards'
import { displayCards, photoCards } from '../settings/application/applicationCards'
import { companiesCards } from '../settings/companies/companiesCards'
import { companyCards } from '../settings/company/companyCards'
import { documentCards } from '../settings/documents/documentCards'
import { einvoiceCards, financeCards } from '../settings/finance/financeCards'
import { hailCards } from '../settings/hail/hailCards'
import { mailCards } from '../settings/mail/mailCards'
import { parkingCards } from '../settings/parking/parkingCards'
import { rentalCards } from '../settings/rental/rentalCards'
import type { SettingsCard } from '../settings/settingsCard'
import { storageCards } from '../settings/storage/storageCards'
import { upkeepCards } from '../settings/storage/upkeepCards'
import { teamCards } from '../settings/team/teamCards'
import { subcontractingCards } from '../subcontracting/settings/subcontractingCards'
import { supportCards } from '../support/settings/supportCards'
import { updateCards } from '../updates/settings/updateCards'

/** What can be set, in the order of each tab. One line a feature. */
export const SETTINGS_CARDS: readonly SettingsCard[] = [
  ...companyCards,
  ...companiesCards,
  ...financeCards,
  ...exportCenterCards,
  ...einvoiceCards,
  ...datevCards,
  ...hailCards,
  ...docImportCards,
  ...parkingCards,
  ...rentalCards,
  ...documentCards,
  ...categoryCards,
  ...mailCards,
  ...teamCards,
  ...subcontractingCards,
  ...photoCards,
  ...phoneCards,
  ...scannerCards,
  ...displayCards,
  ...storageCards,
  ...backupCards,
  ...addressBookCards,
  ...upkeepCards,
  ...demoCards,
  ...updateCards,
  ...supportCards,
]
