/** What the system tells the audit log. Stored in German, and translated on showing. */
export const auditLog = {
  logContactsExported: 'Adressbuch nach {path} exportiert ({n} Datensätze)',
  logContactsExportFailed: 'Adressbuch-Export fehlgeschlagen: {path}',
  logContactsMerged: 'Adressbuch zusammengeführt: {local} lokal + {file} aus Datei → {result}',
  logContactsReplaced: 'Adressbuch ersetzt: {local} lokal → {result} aus Datei ({file})',
  logContactsImported:
    'Kontakt-Import ({format}): {n} übernommen ({added} neu, {revived} reaktiviert), {known} vorhanden, {incomplete} unvollständig ({file})',
  logContactsRemoved: 'Alle Kontakte aus Adressbuch entfernt ({n})',
  logContactRemoved: 'Kontakt aus Adressbuch entfernt ({name})',
  logContactsCleaned:
    'Auftraggeber-Kunden aus «Eigene Kunden» bereinigt: {archived} archiviert, {kept} behalten (eigene Dokumente), {rebound} Rapporte neu verknüpft',
  logContactsCompared: 'Adressbuch-Abgleich aus Arbeitsordner: lokal {local} → übernommen {merged}',
  logContactsComparedByHand:
    'Adressbuch manuell mit Arbeitsordner abgeglichen: lokal {local} → übernommen {merged}',
  logContactsUnread: 'Adressbuch-Abgleich konnte den Arbeitsordner nicht lesen.',
  logContactsUnreadYet:
    'Adressbuch-Abgleich konnte den Arbeitsordner nicht lesen — Wiederholung beim nächsten Start.',
  logCustomersMerged: 'Kundenliste mit Arbeitsordner abgeglichen: {old} → {new}',
  logNumbersFromFolder: 'Nummerierung übernommen aus Arbeitsordner: {numbers}',
  logNumbersFromBackup: 'Nummerierung übernommen aus Import: {numbers}',
  logNumbersChanged: 'Nächste Nummern geändert: {changes}',
  logRestoreStarted: 'Backup-Import gestartet ({date})',
  logRestoreEnded:
    'Backup-Import abgeschlossen: {jobs} Rapporte, {invoices} Rechnungen, {receipts} Quittungen, {rentals} Mietverträge, {photos} Fotos',
  logBackupByHand: 'Manuelle Sicherung gespeichert: {file}',
  logBackupByHandFailed: 'Manuelle Sicherung fehlgeschlagen.',
  logSealedAfterRestore:
    'Audit-Kette nach Backup-Wiederherstellung wieder versiegelt ({n} Einträge importiert)',
  logSealedAfterSync:
    'Audit-Kette nach Geräte-Synchronisation versiegelt ({n} Einträge importiert)',
  logSealedByHand: 'Audit-Kette manuell versiegelt ({n} Brüche akzeptiert)',
  logFileMended:
    'Audit-Shard repariert: {lines} Zeilen dekodiert, {doubles} Duplikate entfernt ({path}, {sizes})',
  logArchived: 'Audit-Einträge älter als {date} ins Archiv verschoben ({n} Einträge)',
  logArchiveRestored: 'Audit-Einträge aus Archiv wiederhergestellt: {n} ({table})',
  logPdfsRemoved:
    'PDF-Schnappschüsse vor {date} aus dem Arbeitsordner entfernt ({n} Dateien, {size} MB)',
  logFolderSwitched:
    'Lokale Daten verworfen, geteilter Ordner übernommen ({jobs} Rapporte, {invoices} Rechnungen).',
  logDocumentImported: 'Dokumentimport ({kind}) – {n} Bauteile übernommen',
  logDocumentRefused: 'Dokumentimport ({kind}) nicht übernommen',
  logPermissionAdded: 'Berechtigung «Neue Rapporte erstellen» auf {n} Zuweisung(en) nachgetragen',
  logScanned: '{scan} ({provider}) – Felder: {fields}',
  logScanFailed: '{scan} ({provider}) fehlgeschlagen – {reason}',
  logScanVin: 'VIN-Scan',
  logScanVehicle: 'Fahrzeug-Scan',
  logNone: 'keine',
  logUnknown: 'unbekannt',

  actorUser: 'Benutzer',
  actorMigration: 'Datenmigration {label}',
  actorContactsExport: 'Adressbuch-Export',
  actorContactsMerge: 'Adressbuch-Import (Zusammenführen)',
  actorContactsReplace: 'Adressbuch-Import (Ersetzen)',
  actorContactsCsv: 'Adressbuch-Import (CSV)',
  actorContactsCleaning: 'Adressbuch-Bereinigung',
  actorContactsCompare: 'Adressbuch-Abgleich',
  actorContactsCompareByHand: 'Adressbuch-Abgleich (manuell)',
  actorSync: 'Geräte-Synchronisation',
  actorFolderScan: 'Arbeitsordner-Scan',
  actorFolderSwitch: 'Arbeitsordner-Wechsel',
  actorRetention: 'Speicher-Freigabe',
  actorArchive: 'Audit-Archivierung',
  actorRestore: 'Backup-Wiederherstellung',
  actorBackupByHand: 'Sicherung (manuell)',
  actorBackupWeekly: 'Wöchentliche Sicherung',
  actorBackupBeforeUpdate: 'Sicherung vor Update',
}
