import type { auditLog as german } from '../de/auditLog'

export const auditLog: typeof german = {
  logContactsExported: 'Adresboek geëxporteerd naar {path} ({n} records)',
  logContactsExportFailed: 'Export van het adresboek mislukt: {path}',
  logContactsMerged: 'Adresboek samengevoegd: {local} hier + {file} uit bestand → {result}',
  logContactsReplaced: 'Adresboek vervangen: {local} hier → {result} uit bestand ({file})',
  logContactsImported:
    'Contacten geïmporteerd ({format}): {n} overgenomen ({added} nieuw, {revived} opnieuw geactiveerd), {known} al aanwezig, {incomplete} onvolledig ({file})',
  logContactsRemoved: 'Alle contacten uit het adresboek verwijderd ({n})',
  logContactRemoved: 'Contact uit het adresboek verwijderd ({name})',
  logContactsCleaned:
    'Opdrachtgevers uit «Eigen klanten» gehaald: {archived} gearchiveerd, {kept} behouden (eigen documenten), {rebound} rapporten opnieuw gekoppeld',
  logContactsCompared: 'Adresboek vergeleken met de werkmap: {local} hier → {merged} daarna',
  logContactsComparedByHand:
    'Adresboek handmatig vergeleken met de werkmap: {local} hier → {merged} daarna',
  logContactsUnread: 'De werkmap kon niet worden gelezen voor het adresboek.',
  logContactsUnreadYet:
    'De werkmap kon niet worden gelezen voor het adresboek — nieuwe poging bij de volgende start.',
  logCustomersMerged: 'Klantenlijst vergeleken met de werkmap: {old} → {new}',
  logNumbersFromFolder: 'Nummering overgenomen uit de werkmap: {numbers}',
  logNumbersFromBackup: 'Nummering overgenomen uit de import: {numbers}',
  logNumbersChanged: 'Volgende nummers gewijzigd: {changes}',
  logRestoreStarted: 'Import van de back-up gestart ({date})',
  logRestoreEnded:
    "Import van de back-up voltooid: {jobs} rapporten, {invoices} facturen, {receipts} kwitanties, {rentals} huurovereenkomsten, {photos} foto's",
  logBackupByHand: 'Handmatige back-up opgeslagen: {file}',
  logBackupByHandFailed: 'Handmatige back-up mislukt.',
  logSealedAfterRestore:
    'Auditketen opnieuw verzegeld na het terugzetten van een back-up ({n} regels geïmporteerd)',
  logSealedAfterSync: 'Auditketen verzegeld na apparaatsynchronisatie ({n} regels geïmporteerd)',
  logSealedByHand: 'Auditketen handmatig verzegeld ({n} breuken geaccepteerd)',
  logFileMended:
    'Auditbestand hersteld: {lines} regels gedecodeerd, {doubles} dubbele verwijderd ({path}, {sizes})',
  logArchived: 'Auditregels van vóór {date} naar het archief verplaatst ({n} regels)',
  logArchiveRestored: 'Auditregels uit het archief hersteld: {n} ({table})',
  logPdfsRemoved:
    'PDF-momentopnamen van vóór {date} uit de werkmap verwijderd ({n} bestanden, {size} MB)',
  logFolderSwitched:
    'Lokale gegevens verworpen, gedeelde map overgenomen ({jobs} rapporten, {invoices} facturen).',
  logDocumentImported: 'Documentimport ({kind}) – {n} onderdelen overgenomen',
  logDocumentRefused: 'Documentimport ({kind}) niet overgenomen',
  logPermissionAdded: 'Recht om nieuwe rapporten te maken toegevoegd aan {n} toewijzing(en)',
  logScanned: '{scan} ({provider}) – velden: {fields}',
  logScanFailed: '{scan} ({provider}) mislukt – {reason}',
  logScanVin: 'VIN-scan',
  logScanVehicle: 'Voertuigscan',
  logNone: 'geen',
  logUnknown: 'onbekend',

  actorUser: 'Gebruiker',
  actorMigration: 'Gegevensmigratie {label}',
  actorContactsExport: 'Export van het adresboek',
  actorContactsMerge: 'Import van het adresboek (samenvoegen)',
  actorContactsReplace: 'Import van het adresboek (vervangen)',
  actorContactsCsv: 'Import van het adresboek (CSV)',
  actorContactsCleaning: 'Opschoning van het adresboek',
  actorContactsCompare: 'Vergelijking van het adresboek',
  actorContactsCompareByHand: 'Vergelijking van het adresboek (handmatig)',
  actorSync: 'Apparaatsynchronisatie',
  actorFolderScan: 'Scan van de werkmap',
  actorFolderSwitch: 'Wissel van werkmap',
  actorRetention: 'Opslagruimte vrijmaken',
  actorArchive: 'Auditarchivering',
  actorRestore: 'Back-up teruggezet',
  actorBackupByHand: 'Back-up (handmatig)',
  actorBackupWeekly: 'Wekelijkse back-up',
  actorBackupBeforeUpdate: 'Back-up vóór update',
}
