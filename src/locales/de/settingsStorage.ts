export const settingsStorage = {
  auditProtokoll: 'Audit-Protokoll',
  auditProtokollDesc:
    'Alle geschäftsrelevanten Aktionen werden automatisch protokolliert. Exportieren Sie das Protokoll zur externen Überprüfung.',
  auditExport: 'Audit-Export (JSON)',
  auditRetention12: '12 Monate',
  auditRetention24: '24 Monate',
  auditRetention60: '5 Jahre',
  auditRetention120: '10 Jahre',
  chainCheckButton: 'Audit-Kette prüfen',
  chainWholeEntries: '{n} eigene Einträge vollständig geprüft',
  chainWholeEntriesOne: '1 eigener Eintrag vollständig geprüft',
  chainOrderedEntries: '{n} ältere nur in ihrer Reihenfolge',
  chainOrderedEntriesOne: '1 älterer nur in seiner Reihenfolge',
  chainForeignEntries: '{n} von anderswo, nicht geprüft',
  chainForeignEntriesOne: '1 von anderswo, nicht geprüft',
  chainBreakChanged: 'Geändert',
  chainBreakAdded: 'Nachträglich eingefügt',
  chainBreakMissing: 'Daneben fehlen Einträge',
  chainChecksHistory: 'Geprüft wird die Historie, nicht die Beträge in den Dokumenten.',
  chainAllValid: 'Audit-Kette intakt',
  chainBreaksFound: '{n} unerklärte Brüche gefunden',
  chainBreaksFoundOne: '1 unerklärter Bruch gefunden',
  chainResealedAt: 'Wiederversiegelt am {date}',
  chainResealSyncDay: '{date} — {count}× Geräte-Synchronisation ({timeRange})',
  chainCausesExplainer:
    'Mögliche Ursachen: Direkter Datenbank-Eingriff, älteres App-Schema oder ein Fehler beim Speichern. Exportieren Sie das forensische Paket eines Eintrags, um den Vorgang an einen Sachverständigen weiterzugeben.',
  chainForensicExport: 'Forensisches Paket',
  chainForensicTooltip: 'Forensisches Paket (Eintrag + Nachbarn + verknüpftes Dokument)',
  chainMoreBreaks: '… und {count} weitere',
  chainCheckError: 'Prüfung fehlgeschlagen',
  chainResealsHeading: 'Wiederversiegelungen',
  chainResealsShowMore: '+ {count} weitere anzeigen',
  chainResealsShowLess: 'Weniger anzeigen',
  chainCauseBackupRestore: 'Backup-Wiederherstellung',
  chainCauseVaultSync: 'Geräte-Synchronisation',
  chainCauseManualReseal: 'Manuell versiegelt',
  chainSealButton: 'Audit-Kette versiegeln',
  chainSealHint:
    'Brüche, die durch eine Backup-Wiederherstellung oder die Geräte-Synchronisation entstanden sind, können Sie versiegeln. Künftige Bearbeitungen werden weiterhin geprüft.',
  chainSealConfirmTitle: 'Audit-Kette versiegeln?',
  chainSealConfirmMessage:
    'Sie akzeptieren {count} unerklärte Brüche und versiegeln den aktuellen Stand der Audit-Kette. Künftige Bearbeitungen werden weiterhin geprüft. Diese Aktion wird selbst protokolliert.',
  auditRetentionTitle: 'Audit-Aufbewahrung',
  auditRetentionDescription:
    'Nach Ablauf der eingestellten Frist werden Audit-Einträge in den Arbeitsordner unter _audit/archive/ verschoben. Sie werden nicht gelöscht und lassen sich bei Bedarf wiederherstellen.',
  auditRetentionLengthLabel: 'Aufbewahrung',
  auditRetentionUnlimited: 'Unbegrenzt',
  auditRetentionLastLabel: 'Letzte Archivierung',
  auditRetentionDegradedTitle: 'Audit-Archivierung gestört',
  auditRetentionDegradedSince:
    'Seit {since} konnte das Audit-Archiv nicht in den Arbeitsordner geschrieben werden. Die Einträge bleiben lokal erhalten; sobald der Arbeitsordner wieder erreichbar ist, wird die Archivierung automatisch nachgeholt.',
  auditRetentionNever: 'Noch keine Archivierung erfolgt',
  auditRetentionRunTitle: 'Jetzt archivieren?',
  auditRetentionRunConfirm:
    'Audit-Einträge älter als die eingestellte Aufbewahrung werden in den Arbeitsordner verschoben („_audit/archive/"). Die Einträge bleiben dort vollständig erhalten und können jederzeit wiederhergestellt werden.',
  auditRetentionRunButton: 'Jetzt archivieren',
  auditRetentionRunSuccess: '{count} Audit-Einträge archiviert.',
  auditRetentionRunSuccessOne: '1 Audit-Eintrag archiviert.',
  auditRetentionRestoreSection: 'Aus Archiv wiederherstellen',
  auditRetentionRestoreEmpty: 'Noch keine Archivdateien vorhanden.',
  auditRetentionRestoreButton: 'Wiederherstellen',
  auditRetentionRestoreResult: '{restored} wiederhergestellt, {skipped} übersprungen.',
  pdfArchiv: 'PDF-Archiv',
  pdfSnapshotCount: 'Archivierte PDFs',
  pdfArchivOldest: 'Ältestes',
  pdfArchivNewest: 'Neuestes',
  pdfArchivFreedLine: 'Davon bereits freigegeben',
  snapshotRetentionLabel: 'PDF-Schnappschüsse aufbewahren',
  snapshotRetentionOff: 'Aus (nichts löschen)',
  snapshotRetentionActivate: 'Aktivieren',
  snapshotRetentionWarn:
    'PDF-Schnappschüsse sind die unveränderten PDFs, die Ihre Kundschaft tatsächlich erhalten hat. Die Arbeitskopien unter «<Jahr>/Rechnungen» sind KEIN gleichwertiges Archiv — sie werden bei jeder Änderung neu erzeugt. Wird die Aufbewahrung eingeschaltet, löscht Zelvano ältere Schnappschuss-Dateien endgültig aus dem Arbeitsordner; Eintrag und Prüfsumme bleiben erhalten. Beachten Sie die gesetzliche Aufbewahrungsfrist von 10 Jahren.',
  snapshotSweepButton: 'Speicher freigeben',
  snapshotSweepConfirm:
    'Alle PDF-Schnappschüsse, die älter als {months} Monate sind, werden aus dem Arbeitsordner gelöscht. Eintrag und Prüfsumme bleiben erhalten, die PDF-Datei selbst ist danach nicht mehr abrufbar.',
  snapshotSweepSuccess: '{count} Dateien gelöscht — {mb} MB freigegeben.',
  snapshotSweepSuccessOne: '1 Datei gelöscht — {mb} MB freigegeben.',
  snapshotSweepNothing: 'Es gibt nichts freizugeben.',
  snapshotSweepFailed:
    'Der Arbeitsordner konnte nicht vollständig gelesen werden — es wurde nichts gelöscht. Bitte später erneut versuchen.',
  archivGroesse: 'Archivgröße',
  aufbewahrungsfristInfo: 'Gesetzliche Aufbewahrungsfrist: 10 Jahre',
  keineSnapshots: 'Keine archivierten PDFs vorhanden',
  vaultCloudSyncHint:
    'Tipp: Zeigen Sie den Ordner auf einen von Synology Drive oder einem NAS synchronisierten Pfad, um automatisch zwischen Geräten abzugleichen. Alle Geräte dürfen gleichzeitig damit arbeiten.',
  autoRefreshSharedFolderLabel: 'Automatisch zwischen Geräten aktualisieren',
  autoRefreshSharedFolderHint:
    'Aktiv: Änderungen von anderen Geräten erscheinen automatisch — ohne Neustart. Deaktivieren Sie diese Option nur, wenn Sie auf einem einzelnen Gerät arbeiten oder Datenverbrauch sparen möchten (z.B. Mobilfunk).',
  settingsLaunchScanCacheLabel: 'Schneller Programmstart (experimentell)',
  settingsLaunchScanCacheDescription:
    'Verwendet das Verzeichnislisting des Arbeitsordners beim Start wieder, um den anschliessenden Abgleich zu beschleunigen. Standardmässig ausgeschaltet.',
  settingsScanCacheLabel: 'Datei-Cache für den Arbeitsordner-Abgleich',
  settingsScanCacheDescription:
    'Überspringt das erneute Einlesen unveränderter Dokument-Dateien bei jedem Abgleich mit dem Arbeitsordner. Beschleunigt Start und laufende Prüfungen auf grossen Arbeitsordnern.',
  settingsPerformanceDisclosureLabel: 'Performance',
  vaultRebuildTitle: 'Arbeitsordner neu aufbauen',
  vaultRebuildAdvancedTag: 'Erweitert',
  vaultRebuildDescription:
    'Wurde der lokale Arbeitsordner versehentlich gelöscht, durch einen Sync-Konflikt beschädigt oder auf einem neuen Gerät frisch eingerichtet, schreibt diese Aktion alle Daten aus der Datenbank wieder in den Ordner. Im Normalbetrieb nicht nötig — der Arbeitsordner bleibt von selbst aktuell.',
  vaultRebuildConfirmTitle: 'Arbeitsordner neu aufbauen?',
  vaultRebuildConfirm:
    'Alle Rapporte, Rechnungen, Kunden, Zähler und der Audit-Verlauf werden aus der Datenbank in den aktuellen Arbeitsordner geschrieben. Bestehende Dateien werden überschrieben. Der Vorgang kann einige Minuten dauern.',
  vaultRebuildConfirmButton: 'Neu aufbauen',
  vaultRebuildButton: 'Jetzt neu aufbauen',
  vaultRebuildRunning: 'Wird ausgeführt…',
  vaultRebuildResult:
    '{estimates} Rapporte, {invoices} Rechnungen, {customers} Kunden, {audit} Audit-Einträge, {photos} Fotos geschrieben.',
  vaultRebuildWithErrors: 'Arbeitsordner neu aufgebaut, {errors} Fehler. Details in der Konsole.',
  vaultSeedBytesFreed: '{mb} MB aus Datenbank entfernt.',
  vaultSeedErrorsSuffix: '{errors} Fehler — siehe Konsole.',
  vaultSeedStagePreparing: 'Vorbereitung',
  vaultSeedStageCounters: 'Zähler',
  vaultSeedStageAudit: 'Audit',
  vaultSeedStageTables: 'Tabellen',
  vaultSeedStageDone: 'Fertig',
  deviceSectionTitle: 'Geräte',
  deviceSectionDescription:
    'Ein Gerät pro Arbeitsordner verwaltet die geteilten Einstellungen (Logo, Bankverbindung, E-Mail-Vorlagen). Andere Geräte lesen sie nur.',
  deviceSectionLoading: 'Status wird geladen…',
  deviceNameLabel: 'Geräte-Name',
  deviceNameUsual: 'Zelvano Gerät',
  deviceIdLabel: 'Geräte-ID',
  deviceIdCopyHint: 'Zum Kopieren klicken',
  primaryDeviceStatusNoFolder:
    'Kein Arbeitsordner ausgewählt. Einstellungen werden nur lokal gespeichert.',
  primaryDeviceStatusNone:
    'Kein Primärgerät für diesen Arbeitsordner gesetzt. Einstellungen werden nur lokal gespeichert, bis ein Gerät die Verwaltung übernimmt.',
  primaryDeviceStatusMine: 'Dieses Gerät verwaltet die Einstellungen für den Arbeitsordner.',
  primaryDeviceStatusMineHint:
    'Nur dieses Gerät schreibt Einstellungen in den Arbeitsordner – Änderungen gelten für alle verbundenen Geräte.',
  primaryDeviceStatusOther: 'Einstellungen werden vom Primärgerät «{name}» verwaltet.',
  primaryDeviceStatusOtherHint:
    'Änderungen auf diesem Gerät werden nicht in den Arbeitsordner geschrieben.',
  primaryDeviceClaimedOn: 'Übernommen am {date}.',
  primaryDeviceSetButton: 'Dieses Gerät als Primärgerät festlegen',
  primaryDeviceClaimButton: 'Primärgerät übernehmen',
  primaryDeviceClaimConfirmTitle: 'Primärgerät übernehmen?',
  primaryDeviceClaimConfirmMessage:
    'Dieses Gerät übernimmt die Einstellungen-Verwaltung. Die aktuellen Einstellungen dieses Geräts werden in den Arbeitsordner geschrieben und gelten ab sofort für alle verbundenen Geräte. Fortfahren?',
  primaryDeviceClaimFailed: 'Übernahme fehlgeschlagen. Bitte erneut versuchen.',
  autoSaveTitle: 'Arbeitsordner',
  autoSaveNoDirectory: 'Kein Verzeichnis gewählt',
  autoSaveNotSupported: 'Automatisches Speichern wird nur in Chrome und Edge unterstützt.',
  autoSaveShowOverwriteDialog: 'Bestätigung vor dem Überschreiben anzeigen',
  autoSaveShowOverwriteDialogHint:
    'Ausgeschaltet: der Auftragsordner wird bei jedem Speichern stillschweigend aktualisiert.',
  autoSaveFolderStructure: 'Ordnerstruktur: Jahr \\ Firma \\ Fahrzeug - Kennzeichen',
  autoSaveDescription:
    'Hier werden alle Arbeitsrapporte, Rechnungen, Fotos und Dokumente abgelegt. Beim Speichern werden PDF und JSON-Backup automatisch in diesem Ordner aktualisiert.',
  autoSavePickDirectory: 'Verzeichnis wählen',
  cloudSyncTitle: 'Cloud-Sync (WebDAV)',
  cloudSyncDescription:
    'Speichert Rapporte, Fotos und Vault-Daten auf einem WebDAV-Server (z. B. Synology) statt im lokalen App-Speicher. Pro Gerät einstellbar.',
  cloudSyncToggle: 'Cloud-Sync verwenden',
  cloudSyncStatusOn: 'Aktiv: Schreibvorgänge gehen an den konfigurierten WebDAV-Server.',
  cloudSyncStatusOff: 'Inaktiv: Daten bleiben im lokalen App-Speicher (Standard).',
  cloudSyncConfigureFirstHint:
    'Konfigurieren Sie zuerst die WebDAV-Verbindung oben, bevor Sie Cloud-Sync einschalten.',
  cloudSyncConfigTitle: 'WebDAV-Verbindung',
  cloudSyncConfigDescription:
    'Geben Sie die Adresse, den Benutzernamen und das Passwort Ihres WebDAV-Servers ein und prüfen Sie die Verbindung, bevor Sie speichern.',
  cloudSyncConfiguredLabel: 'Aktuell konfiguriert',
  cloudSyncNotConfigured: 'Noch nicht konfiguriert',
  cloudSyncSetupViaWizardHint:
    'Noch nicht konfiguriert. Richten Sie die Verbindung über den Assistenten «WebDAV-Verbindung einrichten» oben ein.',
  cloudSyncManagedViaWizardHint:
    'Verbindung ändern? Über den Assistenten «WebDAV-Verbindung einrichten» oben.',
  cloudSyncClearButton: 'Konfiguration löschen',
  cloudSyncClearConfirmTitle: 'Cloud-Sync-Konfiguration löschen?',
  cloudSyncClearConfirmMessage:
    'Die gespeicherten WebDAV-Zugangsdaten (Adresse, Benutzername, Passwort) werden gelöscht. Cloud-Sync wird ausgeschaltet. Lokale Daten bleiben unberührt.',
  cloudSyncClearSuccess: 'Konfiguration entfernt',
  cloudSyncClearFailure: 'Konfiguration konnte nicht entfernt werden',
  verzeichnisAendern: 'Verzeichnis ändern',
  nasCloudSectionTitle: 'NAS / Cloud-Abgleich',
  nasCloudSectionDescription: 'Optionen für den geteilten Arbeitsordner zwischen Geräten.',
  webdavSetupLauncherHint: 'Geführter Assistent — Server prüfen, Ordner wählen, Daten holen.',
  webdavSetupLauncherButton: 'Starten',
  autoBackupTitle: 'Automatische Sicherung',
  autoBackupDescription:
    'Erstellt einmal pro Tag eine ZIP-Sicherung Ihrer Daten (Rapporte, Rechnungen, Verlauf) ohne Fotos im Arbeitsordner unter «_backups». Sie schützt vor Fehleingaben, aber nicht vor dem Verlust des Arbeitsordners selbst — dafür gibt es die wöchentliche Sicherung und das Komplettbackup. Manuelle Sicherungen bleiben unberührt.',
  autoBackupEnabledLabel: 'Tägliche Sicherung aktivieren',
  autoBackupEnabledHint:
    'Beim Programmstart wird einmal pro Tag eine Sicherung Ihrer Daten erstellt (ohne Fotos).',
  autoBackupKeepCountLabel: 'Anzahl Sicherungen behalten',
  autoBackupKeepCountHint: 'Ältere Sicherungen werden automatisch entfernt.',
  autoBackupLastLabel: 'Letzte Sicherung',
  autoBackupNever: 'Noch keine automatische Sicherung erstellt',
  autoBackupVaultFolderLabel: 'Sicherung im Arbeitsordner',
  weeklyBackupTitle: 'Wöchentliche Sicherung',
  weeklyBackupDescription:
    'Alle 7 Tage eine vollständige Kopie AUSSERHALB des Arbeitsordners — mit Fotos. Das ist die Sicherung, die einen Ausfall des Arbeitsordners (NAS, Cloud-Laufwerk, externe Platte) übersteht.',
  weeklyBackupEnabledLabel: 'Wöchentliche Sicherung aktiv',
  weeklyBackupEnabledHint:
    'Läuft im Hintergrund. Die Dateien liegen im selben Ordner wie die Sicherung vor Updates; die vier neuesten werden behalten.',
  weeklyBackupLastLabel: 'Letzte Wochensicherung',
  preUpdateBackupTitle: 'Backup vor dem Update',
  preUpdateBackupLocationLabel: 'Sicherung vor Updates (lokaler Ordner):',
  preUpdateBackupOpenFolder: 'Ordner öffnen',
  preUpdateBackupChooseFolder: 'Ordner wählen…',
  preUpdateBackupUseDefault: 'Standardordner verwenden',
  preUpdateBackupCustomHint:
    'Vor jedem Update wird hier automatisch eine Sicherung abgelegt. Die Ordnerwahl gilt nur für dieses Gerät.',
  preUpdateBackupDirInvalid:
    'Dieser Ordner kann nicht verwendet werden. Bitte einen normalen Ordner wählen (kein Laufwerk- oder Benutzer-Stammordner).',
  preUpdateBackupDirInsideApp:
    'Dieser Ordner liegt innerhalb der App-Daten und kann nicht verwendet werden.',
  preUpdateBackupDirInsideVault:
    'Dieser Ordner liegt im Arbeitsordner. Die Sicherung vor Updates muss ausserhalb des Arbeitsordners liegen.',
  preUpdateBackupResetDone:
    'Der Standardordner wird wieder verwendet. Bereits erstellte Sicherungen bleiben im bisherigen Ordner.',
  preUpdateBackupResetFailed:
    'Der Standardordner konnte nicht wiederhergestellt werden. Bitte erneut versuchen.',
  preUpdateBackupCloudHint:
    'Der Standardordner liegt nicht am üblichen Ort (z. B. durch OneDrive oder eine Netzwerk-Umleitung). Falls die Sicherung vor Updates hängen bleibt, wählen Sie über «{button}» einen lokalen Ordner.',
  autoBackupManualButton: 'Jetzt sichern',
  autoBackupManualRunning: 'Sicherung läuft …',
  autoBackupManualSuccess: 'Sicherung gespeichert: {filename}',
  autoBackupManualFailed: 'Sicherung fehlgeschlagen. Arbeitsordner und Verbindung prüfen.',
  exporting: 'Exportiere...',
  sicherungSectionTitle: 'Sicherung',
  sicherungSectionDescription:
    'Tägliche Sicherung IM Arbeitsordner (ohne Fotos) — auf Knopfdruck oder automatisch.',
  customersBackfillButton: 'Adressbuch jetzt aus Arbeitsordner laden',
  customersBackfillRunButton: 'Jetzt laden',
  customersBackfillHint:
    'Liest die im Arbeitsordner gespeicherte Kundenliste neu ein. Nützlich, wenn ein zweites Gerät die Kunden nicht automatisch übernommen hat.',
  customersBackfillSuccess: 'Adressbuch aktualisiert: {n} Datensätze übernommen.',
  customersBackfillNoChange: 'Adressbuch ist bereits auf dem neuesten Stand ({n} Datensätze).',
  customersBackfillFailed:
    'Arbeitsordner konnte nicht gelesen werden. Bitte Verbindung prüfen und erneut versuchen.',
  recordHealButton: 'Fehlende Sicherungskopien wiederherstellen',
  recordHealHint:
    'Schreibt Rechnungs-, Rapport- und Quittungs-Sicherungen, die z. B. nach einem Verbindungsabbruch nicht in den Arbeitsordner gelangt sind, neu. Es werden nur fehlende Dateien geschrieben.',
  recordHealRunButton: 'Jetzt abgleichen',
  recordHealSuccess: '{n} fehlende Sicherungskopie(n) wiederhergestellt.',
  recordHealNoChange: 'Alle Sicherungskopien sind vorhanden – nichts wiederherzustellen.',
  recordHealPartial:
    '{n} wiederhergestellt, {e} fehlgeschlagen. Bitte Verbindung prüfen und erneut versuchen.',
  recordHealUnchecked: '{n} Sicherungskopien konnten nicht geprüft werden.',
  recordHealUncheckedOne: '1 Sicherungskopie konnte nicht geprüft werden.',
  auditRetentionRestoreTooLarge:
    'Diese Archivdatei ist zu gross, um sie hier wiederherzustellen. Sie bleibt im Archiv.',
  auditRetentionRestoreUnreadable:
    'Die Archivdatei konnte nicht gelesen werden. Bitte prüfen, ob der Arbeitsordner erreichbar ist.',
  recordHealUnavailable: 'Abgleich nicht möglich. Bitte Verbindung zum Arbeitsordner prüfen.',
  customersBackupTitle: 'Adressbuch sichern / wiederherstellen',
  customersBackupDescription:
    'Schreibt die Kundenliste als JSON-Datei in den Arbeitsordner oder lädt eine bestehende Sicherung. Kein Sync-Ersatz — siehe „Adressbuch jetzt aus Arbeitsordner laden" oben.',
  customersBackupExportButton: 'Exportieren',
  customersBackupExportSuccess: 'Adressbuch-Sicherung gespeichert: {path}',
  customersBackupExportFailed: 'Sicherung fehlgeschlagen. Arbeitsordner und Verbindung prüfen.',
  customersBackupImportButton: 'Importieren…',
  customersBackupImportInvalidFile: 'Datei ist keine gültige Adressbuch-Sicherung.',
  customersBackupImportEmpty: 'Die Datei enthält keine Kunden.',
  customersBackupImportChoiceTitle: 'Wie importieren?',
  customersBackupImportChoiceBody:
    'Datei „{filename}" enthält {imported} Kontakte. Im Adressbuch sind aktuell {local} Kontakte.',
  customersBackupImportChoiceMerge: 'Zusammenführen (empfohlen)',
  customersBackupImportChoiceMergeHint:
    'Neuere Daten gewinnen. Bestehende lokale Einträge bleiben erhalten, neue aus der Datei werden ergänzt.',
  customersBackupImportChoiceReplace: 'Ersetzen',
  customersBackupImportChoiceReplaceHint:
    'Löscht ALLE lokalen Kunden ({local}) und installiert nur die Einträge aus der Datei ({imported}).',
  customersBackupImportReplaceConfirmTitle: 'Adressbuch wirklich ersetzen?',
  customersBackupImportReplaceConfirmBody:
    'Alle {local} lokalen Kunden werden gelöscht. Zur Bestätigung „{phrase}" eingeben:',
  customersBackupImportReplaceConfirmPhrase: 'ERSETZEN',
  customersBackupImportSuccessMerge:
    '{imported} Kontakte importiert. Das Adressbuch enthält jetzt {result} Kontakte.',
  customersBackupImportSuccessReplace: 'Adressbuch ersetzt. Es enthält jetzt {result} Kontakte.',
  customersBackupImportFailed: 'Import fehlgeschlagen.',
  copyFailed: 'Kopieren fehlgeschlagen.',
  adressbuchSectionTitle: 'Adressbuch',
  adressbuchSectionDescription:
    'Kundenkontakte sichern, wiederherstellen, aus anderen Programmen übernehmen oder vollständig löschen.',
  photoQuotaSuggestFolder:
    'Bitte einen Arbeitsordner einrichten, damit Fotos auf der Festplatte gespeichert werden.',
  photoQuotaSuggestArchive:
    'Bitte alte Aufträge archivieren oder eine Sicherung anlegen, um Platz zu schaffen.',
  photoQualityTitle: 'Foto-Qualität',
  storageUsageTitle: 'Speicher-Nutzung',
  storageUsageDescription: 'Belegter Speicherplatz der Anwendungsdatenbank im Browser/Gerät.',
  storageUsageLoading: 'Wird gemessen…',
  storageUsageUnavailable: 'Speicher-Information vom Browser nicht verfügbar.',
  storageUsageUsedOfQuota: '{used} MB von {quota} MB',
  storageUsagePhotosInDatabase: 'Fotos in der Datenbank',
  storageUsageWarnHint: 'Speicher wird langsam knapp. Es lohnt sich, alte Aufträge zu archivieren.',
  storageUsageFolderActiveHint:
    'Neue Fotos werden im Arbeitsordner gespeichert. Bestehende Datenbank-Fotos bleiben hier, bis sie verlagert werden.',
  storageUsageRefresh: 'Aktualisieren',
  storageManagePhotoQualityLink: 'Foto-Qualität verwalten → Anwendung',
  resetDataTitle: 'Alle Daten löschen',
  resetDataDescription:
    'Entfernt sämtliche Rapporte, Rechnungen, Kunden, Einstellungen und den Audit-Verlauf aus dem Programm. Die Aktion ist unwiderruflich.',
  resetDataWhatLabel: 'Gelöscht werden',
  resetDataWhat:
    'Rapporte, Rechnungen, Kunden, Profile, Versicherungen, Subunternehmer, Auftraggeber, Einstellungen, Audit-Verlauf, Foto-Metadaten.',
  resetDataKeptLabel: 'Nicht gelöscht',
  resetDataKept:
    'Dateien in Ihrem Arbeitsordner auf der Festplatte (PDFs, Fotos, Dokumente). Löschen Sie diese bei Bedarf manuell im Explorer.',
  resetDataButton: 'Alle Daten jetzt löschen',
  resetDataInProgress: 'Wird gelöscht...',
  resetDataFailed: 'Zurücksetzen fehlgeschlagen',
  resetDataAlsoEraseFolder: 'Auch Dateien im Arbeitsordner mitlöschen',
  resetDataAlsoEraseFolderHint:
    'Bei geteilten Ordnern (NAS / OneDrive / WebDAV) sind alle synchronisierten Geräte betroffen — die Dateien werden auch dort gelöscht.',
  resetDataAlsoEraseBackups: 'Auch die Backups dieses Geräts löschen',
  resetDataBackups: '{n} Backups in {folder}',
  resetDataBackupsOne: '1 Backup in {folder}',
  resetDataFolderConfirmTitle: 'Arbeitsordner mitlöschen?',
  resetDataFolderConfirmMessage:
    'Alle Dateien im aktuellen Arbeitsordner werden gelöscht:\n{path}\n\nBei einem geteilten Ordner (NAS / OneDrive / WebDAV) werden die Daten auch auf allen anderen verbundenen Geräten beim nächsten Abgleich gelöscht.\n\nFortfahren?',
  resetDataFolderConfirmButton: 'Auch Arbeitsordner löschen',
  demoLoaderTitle: 'Demo-Daten laden',
  demoLoaderDescription:
    'Lädt eine vollständige Beispiel-Datenbank für die gewählte Region. Bestehende Rapporte, Rechnungen und Kunden werden vorher gelöscht.',
  demoLoaderRegionLabel: 'Region',
  demoLoaderConfirmPrompt: 'Zur Bestätigung «DEMO» eingeben:',
  demoLoaderButton: 'Demo-Daten jetzt laden',
  demoLoaderInProgress: 'Demo-Daten werden geladen...',
  demoLoaderNoFolder: 'Bitte zuerst einen Arbeitsordner wählen.',
  'settings.words.audit': 'Protokoll, Revision, Nachweis, GoBD, Hash, Verlauf',
  'settings.words.storageUsage': 'Festplatte, Speicherplatz, Platz, voll, Megabyte',
  'settings.words.reset': 'Zurücksetzen, neu beginnen, Werkseinstellungen, entfernen',
  storageUsageMeasurePhotos: 'Messen',
  resetDataLeft: 'Alle Daten sind gelöscht. Nicht gelöscht werden konnten:',
  resetDataLeftSecrets: 'Passwörter im Passwortspeicher dieses Geräts',
  resetDataLeftFiles: 'Dateien im Arbeitsordner',
  resetDataLeftFolder: 'Die Verbindung mit dem Arbeitsordner',
  resetDataLeftBackups: 'Backups dieses Geräts',
  resetDataLeftShared: 'Kopien von Dateien, die geteilt wurden',
  resetDataOtherWindow:
    'Zelvano ist noch in einem anderen Fenster offen. Bitte schliessen Sie es und versuchen Sie es noch einmal.',
}
