/**
 * Holds the wording for what arrived from another device, for what can no longer be undone, and
 * for a device clock that disagrees with the work folder. Counts come in pairs: the `One` form has
 * its 1 written in and no `{n}`, so it fits a count of exactly 1, while 0 or 2 need the plural
 * form. Finished counts go into `{parts}` of `arrivedFrom`, for instance "Vom Gerät Büro: 3
 * Rapporte". Placeholder names are part of the contract with the caller and must survive a
 * rewording.
 */
export const arrivals = {
  conflictsFailed: '{n} Fehler',
  arrivedFrom: 'Vom Gerät {name}: {parts}',
  arrivedJobs: '{n} Rapporte',
  arrivedJobsOne: '1 Rapport',
  arrivedInvoices: '{n} Rechnungen',
  arrivedInvoicesOne: '1 Rechnung',
  arrivedReceipts: '{n} Quittungen',
  arrivedReceiptsOne: '1 Quittung',
  arrivedRentals: '{n} Mietverträge',
  arrivedRentalsOne: '1 Mietvertrag',
  arrivedUndoLate: 'Das wurde seither weiterbearbeitet und bleibt so.',
  arrivedUndoKept:
    'Storniertes bleibt storniert, und eine Zahlung wird bei der Rechnung selbst entfernt.',
  arrivedUndoOut: 'Was verschickt, ausgehändigt oder unterschrieben ist, bleibt so.',
  arrivedOutlived:
    '{labels}: auf einem Gerät gelöscht, auf einem anderen weiterbearbeitet. Deshalb bleibt es bestehen.',
  primaryTakeSettings: 'Einstellungen von dort übernehmen',
  clockDiffers:
    'Die Uhr dieses Geräts weicht um {minutes} Minuten von der des Arbeitsordners ab. Bitte Datum und Zeit prüfen.',
  clockDiffersByDays:
    'Dieses Gerät glaubt, es sei der {own}; im Arbeitsordner ist der {folder}. Bitte stellen Sie Datum und Zeit richtig: Rechnungen tragen sie.',
}
