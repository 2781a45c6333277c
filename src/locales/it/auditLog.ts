import type { auditLog as german } from '../de/auditLog'

export const auditLog: typeof german = {
  logContactsExported: 'Rubrica esportata in {path} ({n} voci)',
  logContactsExportFailed: 'Esportazione della rubrica non riuscita: {path}',
  logContactsMerged: 'Rubrica unita: {local} qui + {file} dal file → {result}',
  logContactsReplaced: 'Rubrica sostituita: {local} qui → {result} dal file ({file})',
  logContactsImported:
    'Importazione di contatti ({format}): {n} ripresi ({added} nuovi, {revived} riattivati), {known} già presenti, {incomplete} incompleti ({file})',
  logContactsRemoved: 'Tutti i contatti rimossi dalla rubrica ({n})',
  logContactRemoved: 'Contatto rimosso dalla rubrica ({name})',
  logContactsCleaned:
    'Committenti tolti da «Clienti propri»: {archived} archiviati, {kept} mantenuti (documenti propri), {rebound} rapporti ricollegati',
  logContactsCompared: 'Rubrica confrontata con la cartella di lavoro: {local} qui → {merged} dopo',
  logContactsComparedByHand:
    'Rubrica confrontata a mano con la cartella di lavoro: {local} qui → {merged} dopo',
  logContactsUnread: 'Impossibile leggere la cartella di lavoro per la rubrica.',
  logContactsUnreadYet:
    'Impossibile leggere la cartella di lavoro per la rubrica — nuovo tentativo al prossimo avvio.',
  logCustomersMerged: 'Elenco clienti confrontato con la cartella di lavoro: {old} → {new}',
  logNumbersFromFolder: 'Numerazione ripresa dalla cartella di lavoro: {numbers}',
  logNumbersFromBackup: "Numerazione ripresa dall'importazione: {numbers}",
  logNumbersChanged: 'Prossimi numeri modificati: {changes}',
  logRestoreStarted: 'Importazione del backup iniziata ({date})',
  logRestoreEnded:
    'Importazione del backup terminata: {jobs} rapporti, {invoices} fatture, {receipts} ricevute, {rentals} contratti di noleggio, {photos} foto',
  logBackupByHand: 'Backup manuale salvato: {file}',
  logBackupByHandFailed: 'Backup manuale non riuscito.',
  logSealedAfterRestore:
    'Catena di audit sigillata di nuovo dopo il ripristino da backup ({n} voci importate)',
  logSealedAfterSync:
    'Catena di audit sigillata dopo la sincronizzazione tra dispositivi ({n} voci importate)',
  logSealedByHand: 'Catena di audit sigillata a mano ({n} interruzioni accettate)',
  logFileMended:
    'File di audit riparato: {lines} righe decodificate, {doubles} duplicati rimossi ({path}, {sizes})',
  logArchived: "Voci di audit anteriori al {date} spostate nell'archivio ({n} voci)",
  logArchiveRestored: "Voci di audit ripristinate dall'archivio: {n} ({table})",
  logPdfsRemoved:
    'Istantanee PDF anteriori al {date} rimosse dalla cartella di lavoro ({n} file, {size} MB)',
  logFolderSwitched:
    'Dati locali scartati, cartella condivisa ripresa ({jobs} rapporti, {invoices} fatture).',
  logDocumentImported: 'Importazione di documento ({kind}) – {n} elementi ripresi',
  logDocumentRefused: 'Importazione di documento ({kind}) non ripresa',
  logPermissionAdded: 'Permesso di creare nuovi rapporti aggiunto a {n} assegnazioni',
  logScanned: '{scan} ({provider}) – campi: {fields}',
  logScanFailed: '{scan} ({provider}) non riuscita – {reason}',
  logScanVin: 'Scansione VIN',
  logScanVehicle: 'Scansione del veicolo',
  logNone: 'nessuno',
  logUnknown: 'sconosciuto',

  actorUser: 'Utente',
  actorMigration: 'Migrazione dei dati {label}',
  actorContactsExport: 'Esportazione della rubrica',
  actorContactsMerge: 'Importazione della rubrica (unione)',
  actorContactsReplace: 'Importazione della rubrica (sostituzione)',
  actorContactsCsv: 'Importazione della rubrica (CSV)',
  actorContactsCleaning: 'Pulizia della rubrica',
  actorContactsCompare: 'Confronto della rubrica',
  actorContactsCompareByHand: 'Confronto della rubrica (manuale)',
  actorSync: 'Sincronizzazione tra dispositivi',
  actorFolderScan: 'Scansione della cartella di lavoro',
  actorFolderSwitch: 'Cambio della cartella di lavoro',
  actorRetention: 'Liberazione di spazio',
  actorArchive: "Archiviazione dell'audit",
  actorRestore: 'Ripristino da backup',
  actorBackupByHand: 'Backup (manuale)',
  actorBackupWeekly: 'Backup settimanale',
  actorBackupBeforeUpdate: "Backup prima dell'aggiornamento",
}
