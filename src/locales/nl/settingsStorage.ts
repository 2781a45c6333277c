/*
 * Supplies the Dutch wording for storage settings: the audit log and its chain check, archiving,
 * folder and cloud synchronisation, backups, address book import, and wiping or loading data. It
 * holds only constant strings; counts, dates, paths and names enter through brace tokens that the
 * reading code fills. Several messages come as a pair, a general one with a number token and a
 * partner ending in One with the singular written out, and the caller has to pick between them.
 * The sole import is a type, so loading this module pulls in no German text.
 */
import type { settingsStorage as german } from '../de/settingsStorage'

/**
 * Keys must match the German object, while token names inside the strings go unchecked by the
 * compiler. For one break, chainBreaksFoundOne gives "1 onverklaarde breuk gevonden"; for three,
 * chainBreaksFound with {n} = 3 gives "3 onverklaarde breuken gevonden". The audit retention
 * suffixes count months, so auditRetention120 reads as 10 years (120 / 12). The address book
 * prompt takes its word to type through {phrase}, with customersBackupImportReplaceConfirmPhrase
 * holding the Dutch word, whereas the demo prompt has DEMO written into the sentence itself. In
 * autoSaveFolderStructure each doubled backslash displays as one. Double quotes surround texts
 * containing an apostrophe, such as pdf's.
 */
export const settingsStorage: typeof german = {
  auditProtokoll: 'Auditlogboek',
  auditProtokollDesc:
    'Alle bedrijfsrelevante handelingen worden automatisch vastgelegd. Exporteer het logboek voor een externe controle.',
  auditExport: 'Auditlogboek exporteren (JSON)',
  auditRetention12: '12 maanden',
  auditRetention24: '24 maanden',
  auditRetention60: '5 jaar',
  auditRetention120: '10 jaar',
  chainCheckButton: 'Auditketen controleren',
  chainWholeEntries: '{n} eigen vermeldingen volledig gecontroleerd',
  chainWholeEntriesOne: '1 eigen vermelding volledig gecontroleerd',
  chainOrderedEntries: '{n} oudere alleen op hun volgorde',
  chainOrderedEntriesOne: '1 oudere alleen op zijn volgorde',
  chainForeignEntries: '{n} van elders, niet gecontroleerd',
  chainForeignEntriesOne: '1 van elders, niet gecontroleerd',
  chainBreakChanged: 'Gewijzigd',
  chainBreakAdded: 'Later ingevoegd',
  chainBreakMissing: 'Ernaast ontbreken vermeldingen',
  chainChecksHistory: 'Gecontroleerd wordt de geschiedenis, niet de bedragen in de documenten.',
  chainAllValid: 'Auditketen intact',
  chainBreaksFound: '{n} onverklaarde breuken gevonden',
  chainBreaksFoundOne: '1 onverklaarde breuk gevonden',
  chainResealedAt: 'Opnieuw verzegeld op {date}',
  chainResealSyncDay: '{date} — {count}× apparaatsynchronisatie ({timeRange})',
  chainCausesExplainer:
    'Mogelijke oorzaken: rechtstreekse ingreep in de database, een ouder app-schema of een fout bij het opslaan. Exporteer het forensische pakket van een item om het aan een deskundige voor te leggen.',
  chainForensicExport: 'Forensisch pakket',
  chainForensicTooltip: 'Forensisch pakket (item + aangrenzende items + gekoppeld document)',
  chainMoreBreaks: '… en nog {count}',
  chainCheckError: 'Controle mislukt',
  chainResealsHeading: 'Nieuwe verzegelingen',
  chainResealsShowMore: '+ nog {count} tonen',
  chainResealsShowLess: 'Minder tonen',
  chainCauseBackupRestore: 'Back-up teruggezet',
  chainCauseVaultSync: 'Apparaatsynchronisatie',
  chainCauseManualReseal: 'Handmatig verzegeld',
  chainSealButton: 'Auditketen verzegelen',
  chainSealHint:
    'Breuken die door het terugzetten van een back-up of door apparaatsynchronisatie zijn ontstaan, kunt u verzegelen. Toekomstige bewerkingen worden nog steeds gecontroleerd.',
  chainSealConfirmTitle: 'Auditketen verzegelen?',
  chainSealConfirmMessage:
    'U aanvaardt {count} onverklaarde breuken en verzegelt de huidige stand van de auditketen. Toekomstige bewerkingen worden nog steeds gecontroleerd. Ook deze handeling wordt vastgelegd.',
  auditRetentionTitle: 'Auditbewaring',
  auditRetentionDescription:
    'Na afloop van de ingestelde termijn worden audititems naar de werkmap verplaatst, onder _audit/archive/. Ze worden niet verwijderd en kunnen indien nodig worden teruggezet.',
  auditRetentionLengthLabel: 'Bewaartermijn',
  auditRetentionUnlimited: 'Onbeperkt',
  auditRetentionLastLabel: 'Laatste archivering',
  auditRetentionDegradedTitle: 'Auditarchivering verstoord',
  auditRetentionDegradedSince:
    'Sinds {since} kon het auditarchief niet in de werkmap worden opgeslagen. De items blijven op dit apparaat bewaard; zodra de werkmap weer bereikbaar is, wordt de archivering automatisch ingehaald.',
  auditRetentionNever: 'Nog niets gearchiveerd',
  auditRetentionRunTitle: 'Nu archiveren?',
  auditRetentionRunConfirm:
    'Audititems die ouder zijn dan de ingestelde bewaartermijn worden naar de werkmap verplaatst («_audit/archive/»). Daar blijven ze volledig bewaard en kunnen ze altijd worden teruggezet.',
  auditRetentionRunButton: 'Nu archiveren',
  auditRetentionRunSuccess: '{count} audititems gearchiveerd.',
  auditRetentionRunSuccessOne: '1 audititem gearchiveerd.',
  auditRetentionRestoreSection: 'Uit archief terugzetten',
  auditRetentionRestoreEmpty: 'Nog geen archiefbestanden.',
  auditRetentionRestoreButton: 'Terugzetten',
  auditRetentionRestoreResult: '{restored} teruggezet, {skipped} overgeslagen.',
  pdfArchiv: 'Pdf-archief',
  pdfSnapshotCount: "Gearchiveerde pdf's",
  pdfArchivOldest: 'Oudste',
  pdfArchivNewest: 'Nieuwste',
  pdfArchivFreedLine: 'Waarvan al vrijgemaakt',
  snapshotRetentionLabel: 'Pdf-momentopnamen bewaren',
  snapshotRetentionOff: 'Uit (niets verwijderen)',
  snapshotRetentionActivate: 'Inschakelen',
  snapshotRetentionWarn:
    "Pdf-momentopnamen zijn de ongewijzigde pdf's die uw klanten werkelijk hebben ontvangen. De werkkopieën onder «<jaar>/Rechnungen» zijn GEEN gelijkwaardig archief — ze worden bij elke wijziging opnieuw gemaakt. Als u de bewaartermijn inschakelt, verwijdert Zelvano oudere momentopnamen definitief uit de werkmap; item en controlesom blijven behouden. Houd rekening met de wettelijke bewaartermijn van 10 jaar.",
  snapshotSweepButton: 'Opslag vrijmaken',
  snapshotSweepConfirm:
    'Alle pdf-momentopnamen ouder dan {months} maanden worden uit de werkmap verwijderd. Item en controlesom blijven behouden, maar het pdf-bestand zelf kan daarna niet meer worden geopend.',
  snapshotSweepSuccess: '{count} bestanden verwijderd — {mb} MB vrijgemaakt.',
  snapshotSweepSuccessOne: '1 bestand verwijderd — {mb} MB vrijgemaakt.',
  snapshotSweepNothing: 'Er is niets vrij te maken.',
  snapshotSweepFailed:
    'De werkmap kon niet volledig worden gelezen — er is niets verwijderd. Probeer het later opnieuw.',
  archivGroesse: 'Archiefgrootte',
  aufbewahrungsfristInfo: 'Wettelijke bewaartermijn: 10 jaar',
  keineSnapshots: "Geen gearchiveerde pdf's",
  vaultCloudSyncHint:
    'Tip: kies een map die door Synology Drive of een NAS wordt gesynchroniseerd om uw apparaten automatisch gelijk te houden. Alle apparaten mogen er tegelijk mee werken.',
  autoRefreshSharedFolderLabel: 'Automatisch bijwerken tussen apparaten',
  autoRefreshSharedFolderHint:
    'Aan: wijzigingen van andere apparaten verschijnen automatisch — zonder herstart. Schakel dit alleen uit als u op één apparaat werkt of data wilt besparen (bijv. mobiel internet).',
  settingsLaunchScanCacheLabel: 'Snel opstarten (experimenteel)',
  settingsLaunchScanCacheDescription:
    'Gebruikt bij het opstarten de bestandslijst van de werkmap opnieuw om de synchronisatie daarna te versnellen. Standaard uitgeschakeld.',
  settingsScanCacheLabel: 'Bestandscache voor werkmapsynchronisatie',
  settingsScanCacheDescription:
    'Slaat bij elke synchronisatie met de werkmap het opnieuw inlezen van ongewijzigde documentbestanden over. Versnelt het opstarten en de doorlopende controles bij grote werkmappen.',
  settingsPerformanceDisclosureLabel: 'Prestaties',
  vaultRebuildTitle: 'Werkmap opnieuw opbouwen',
  vaultRebuildAdvancedTag: 'Geavanceerd',
  vaultRebuildDescription:
    'Is de lokale werkmap per ongeluk verwijderd, door een synchronisatieconflict beschadigd of op een nieuw apparaat pas ingesteld, dan schrijft deze actie alle gegevens uit de database terug naar de map. Bij normaal gebruik niet nodig — de werkmap blijft vanzelf actueel.',
  vaultRebuildConfirmTitle: 'Werkmap opnieuw opbouwen?',
  vaultRebuildConfirm:
    'Alle werkrapporten, facturen, klanten, tellers en de auditgeschiedenis worden uit de database naar de huidige werkmap geschreven. Bestaande bestanden worden overschreven. Dit kan enkele minuten duren.',
  vaultRebuildConfirmButton: 'Opnieuw opbouwen',
  vaultRebuildButton: 'Nu opnieuw opbouwen',
  vaultRebuildRunning: 'Bezig…',
  vaultRebuildResult:
    "{estimates} werkrapporten, {invoices} facturen, {customers} klanten, {audit} audititems en {photos} foto's geschreven.",
  vaultRebuildWithErrors: 'Werkmap opnieuw opgebouwd, {errors} fouten. Details in de console.',
  vaultSeedBytesFreed: '{mb} MB uit de database verwijderd.',
  vaultSeedErrorsSuffix: '{errors} fouten — zie console.',
  vaultSeedStagePreparing: 'Voorbereiding',
  vaultSeedStageCounters: 'Tellers',
  vaultSeedStageAudit: 'Audit',
  vaultSeedStageTables: 'Tabellen',
  vaultSeedStageDone: 'Klaar',
  deviceSectionTitle: 'Apparaten',
  deviceSectionDescription:
    'Eén apparaat per werkmap beheert de gedeelde instellingen (logo, bankgegevens, e-mailsjablonen). Andere apparaten lezen ze alleen.',
  deviceSectionLoading: 'Status wordt geladen…',
  deviceNameLabel: 'Apparaatnaam',
  deviceNameUsual: 'Zelvano-apparaat',
  deviceIdLabel: 'Apparaat-ID',
  deviceIdCopyHint: 'Klik om te kopiëren',
  primaryDeviceStatusNoFolder:
    'Geen werkmap gekozen. Instellingen worden alleen op dit apparaat opgeslagen.',
  primaryDeviceStatusNone:
    'Voor deze werkmap is geen hoofdapparaat ingesteld. Instellingen worden alleen lokaal opgeslagen tot een apparaat het beheer overneemt.',
  primaryDeviceStatusMine: 'Dit apparaat beheert de instellingen voor de werkmap.',
  primaryDeviceStatusMineHint:
    'Alleen dit apparaat schrijft instellingen naar de werkmap – wijzigingen gelden voor alle verbonden apparaten.',
  primaryDeviceStatusOther: 'De instellingen worden beheerd door het hoofdapparaat «{name}».',
  primaryDeviceStatusOtherHint:
    'Wijzigingen op dit apparaat worden niet naar de werkmap geschreven.',
  primaryDeviceClaimedOn: 'Overgenomen op {date}.',
  primaryDeviceSetButton: 'Dit apparaat als hoofdapparaat instellen',
  primaryDeviceClaimButton: 'Hoofdapparaat overnemen',
  primaryDeviceClaimConfirmTitle: 'Hoofdapparaat overnemen?',
  primaryDeviceClaimConfirmMessage:
    'Dit apparaat neemt het beheer van de instellingen over. De huidige instellingen van dit apparaat worden naar de werkmap geschreven en gelden meteen voor alle verbonden apparaten. Doorgaan?',
  primaryDeviceClaimFailed: 'Overnemen mislukt. Probeer het opnieuw.',
  autoSaveTitle: 'Werkmap',
  autoSaveNoDirectory: 'Geen map gekozen',
  autoSaveNotSupported: 'Automatisch opslaan wordt alleen in Chrome en Edge ondersteund.',
  autoSaveShowOverwriteDialog: 'Bevestiging vragen vóór het overschrijven',
  autoSaveShowOverwriteDialogHint:
    'Uitgeschakeld: de opdrachtmap wordt bij elke keer opslaan stilzwijgend bijgewerkt.',
  autoSaveFolderStructure: 'Mappenstructuur: Jaar \\ Bedrijf \\ Voertuig - Nummerplaat',
  autoSaveDescription:
    "Hier worden alle werkrapporten, facturen, foto's en documenten bewaard. Bij het opslaan worden pdf en JSON-back-up in deze map automatisch bijgewerkt.",
  autoSavePickDirectory: 'Map kiezen',
  cloudSyncTitle: 'Cloudsynchronisatie (WebDAV)',
  cloudSyncDescription:
    "Bewaart werkrapporten, foto's en de overige gegevens van de werkmap op een WebDAV-server (bijv. Synology) in plaats van in de lokale app-opslag. Per apparaat in te stellen.",
  cloudSyncToggle: 'Cloudsynchronisatie gebruiken',
  cloudSyncStatusOn: 'Aan: alles wordt naar de ingestelde WebDAV-server geschreven.',
  cloudSyncStatusOff: 'Uit: gegevens blijven in de lokale app-opslag (standaard).',
  cloudSyncConfigureFirstHint:
    'Stel eerst hierboven de WebDAV-verbinding in voordat u cloudsynchronisatie inschakelt.',
  cloudSyncConfigTitle: 'WebDAV-verbinding',
  cloudSyncConfigDescription:
    'Vul het adres, de gebruikersnaam en het wachtwoord van uw WebDAV-server in en test de verbinding voordat u opslaat.',
  cloudSyncConfiguredLabel: 'Nu ingesteld',
  cloudSyncNotConfigured: 'Nog niet ingesteld',
  cloudSyncSetupViaWizardHint:
    'Nog niet ingesteld. Stel de verbinding in met de assistent «WebDAV-verbinding instellen» hierboven.',
  cloudSyncManagedViaWizardHint:
    'Verbinding wijzigen? Gebruik de assistent «WebDAV-verbinding instellen» hierboven.',
  cloudSyncClearButton: 'Configuratie verwijderen',
  cloudSyncClearConfirmTitle: 'Configuratie van cloudsynchronisatie verwijderen?',
  cloudSyncClearConfirmMessage:
    'De opgeslagen WebDAV-gegevens (adres, gebruikersnaam, wachtwoord) worden verwijderd. Cloudsynchronisatie wordt uitgeschakeld. Lokale gegevens blijven ongewijzigd.',
  cloudSyncClearSuccess: 'Configuratie verwijderd',
  cloudSyncClearFailure: 'De configuratie kon niet worden verwijderd',
  verzeichnisAendern: 'Map wijzigen',
  nasCloudSectionTitle: 'NAS-/cloudsynchronisatie',
  nasCloudSectionDescription: 'Opties voor een werkmap die apparaten met elkaar delen.',
  webdavSetupLauncherHint:
    'Stapsgewijze assistent — server controleren, map kiezen, gegevens ophalen.',
  webdavSetupLauncherButton: 'Starten',
  autoBackupTitle: 'Automatische back-up',
  autoBackupDescription:
    "Maakt één keer per dag een ZIP-back-up van uw gegevens (werkrapporten, facturen, geschiedenis) zonder foto's in de werkmap onder «_backups». Die beschermt tegen invoerfouten, maar niet tegen verlies van de werkmap zelf — daarvoor zijn er de wekelijkse en de volledige back-up. Handmatige back-ups blijven ongewijzigd.",
  autoBackupEnabledLabel: 'Dagelijkse back-up inschakelen',
  autoBackupEnabledHint:
    "Bij het opstarten wordt één keer per dag een back-up van uw gegevens gemaakt (zonder foto's).",
  autoBackupKeepCountLabel: 'Aantal te bewaren back-ups',
  autoBackupKeepCountHint: 'Oudere back-ups worden automatisch verwijderd.',
  autoBackupLastLabel: 'Laatste back-up',
  autoBackupNever: 'Nog geen automatische back-up gemaakt',
  autoBackupVaultFolderLabel: 'Back-up in de werkmap',
  weeklyBackupTitle: 'Wekelijkse back-up',
  weeklyBackupDescription:
    "Elke 7 dagen een volledige kopie BUITEN de werkmap — met foto's. Dit is de back-up die het uitvallen van de werkmap (NAS, cloudschijf, externe schijf) overleeft.",
  weeklyBackupEnabledLabel: 'Wekelijkse back-up actief',
  weeklyBackupEnabledHint:
    'Loopt op de achtergrond. De bestanden staan in dezelfde map als de back-up vóór updates; de vier nieuwste worden bewaard.',
  weeklyBackupLastLabel: 'Laatste wekelijkse back-up',
  preUpdateBackupTitle: 'Back-up vóór de update',
  preUpdateBackupLocationLabel: 'Back-up vóór updates (lokale map):',
  preUpdateBackupOpenFolder: 'Map openen',
  preUpdateBackupChooseFolder: 'Map kiezen…',
  preUpdateBackupUseDefault: 'Standaardmap gebruiken',
  preUpdateBackupCustomHint:
    'Vóór elke update wordt hier automatisch een back-up bewaard. De mapkeuze geldt alleen voor dit apparaat.',
  preUpdateBackupDirInvalid:
    'Deze map kan niet worden gebruikt. Kies een gewone map (niet de hoofdmap van een schijf of gebruiker).',
  preUpdateBackupDirInsideApp: 'Deze map ligt binnen de app-gegevens en kan niet worden gebruikt.',
  preUpdateBackupDirInsideVault:
    'Deze map ligt in de werkmap. De back-up vóór updates moet buiten de werkmap staan.',
  preUpdateBackupResetDone:
    'De standaardmap wordt weer gebruikt. Bestaande back-ups blijven in de vorige map.',
  preUpdateBackupResetFailed: 'De standaardmap kon niet worden hersteld. Probeer het opnieuw.',
  preUpdateBackupCloudHint:
    'De standaardmap staat niet op de gebruikelijke plaats (bijv. door OneDrive of een netwerkomleiding). Blijft de back-up vóór updates hangen, kies dan via «{button}» een lokale map.',
  autoBackupManualButton: 'Nu back-up maken',
  autoBackupManualRunning: 'Back-up wordt gemaakt …',
  autoBackupManualSuccess: 'Back-up opgeslagen: {filename}',
  autoBackupManualFailed: 'Back-up mislukt. Controleer werkmap en verbinding.',
  exporting: 'Exporteren...',
  sicherungSectionTitle: 'Back-up',
  sicherungSectionDescription:
    "Dagelijkse back-up IN de werkmap (zonder foto's) — met één druk op de knop of automatisch.",
  customersBackfillButton: 'Adresboek nu uit werkmap laden',
  customersBackfillRunButton: 'Nu laden',
  customersBackfillHint:
    'Leest de in de werkmap opgeslagen klantenlijst opnieuw in. Handig als een tweede apparaat de klanten niet automatisch heeft overgenomen.',
  customersBackfillSuccess: 'Adresboek bijgewerkt: {n} records overgenomen.',
  customersBackfillNoChange: 'Het adresboek is al actueel ({n} records).',
  customersBackfillFailed:
    'De werkmap kon niet worden gelezen. Controleer de verbinding en probeer het opnieuw.',
  recordHealButton: 'Ontbrekende reservekopieën herstellen',
  recordHealHint:
    'Schrijft reservekopieën van facturen, werkrapporten en kwitanties die bijv. door een verbroken verbinding niet in de werkmap zijn beland, opnieuw. Alleen ontbrekende bestanden worden geschreven.',
  recordHealRunButton: 'Nu controleren',
  recordHealSuccess: '{n} ontbrekende reservekopie(ën) hersteld.',
  recordHealNoChange: 'Alle reservekopieën zijn aanwezig – niets te herstellen.',
  recordHealPartial: '{n} hersteld, {e} mislukt. Controleer de verbinding en probeer het opnieuw.',
  recordHealUnchecked: '{n} reservekopieën konden niet worden gecontroleerd.',
  recordHealUncheckedOne: '1 reservekopie kon niet worden gecontroleerd.',
  auditRetentionRestoreTooLarge:
    'Dit archiefbestand is te groot om hier te herstellen. Het blijft in het archief.',
  auditRetentionRestoreUnreadable:
    'Het archiefbestand kon niet worden gelezen. Controleer of de werkmap bereikbaar is.',
  recordHealUnavailable: 'Controle niet mogelijk. Controleer de verbinding met de werkmap.',
  customersBackupTitle: 'Back-up adresboek maken / terugzetten',
  customersBackupDescription:
    'Schrijft de klantenlijst als JSON-bestand naar de werkmap of laadt een bestaande back-up. Vervangt de synchronisatie niet — zie «Adresboek nu uit werkmap laden» hierboven.',
  customersBackupExportButton: 'Exporteren',
  customersBackupExportSuccess: 'Back-up van adresboek opgeslagen: {path}',
  customersBackupExportFailed: 'Back-up mislukt. Controleer werkmap en verbinding.',
  customersBackupImportButton: 'Importeren…',
  customersBackupImportInvalidFile: 'Het bestand is geen geldige back-up van het adresboek.',
  customersBackupImportEmpty: 'Het bestand bevat geen klanten.',
  customersBackupImportChoiceTitle: 'Hoe importeren?',
  customersBackupImportChoiceBody:
    'Bestand «{filename}» bevat {imported} contacten. Het adresboek bevat nu {local} contacten.',
  customersBackupImportChoiceMerge: 'Samenvoegen (aanbevolen)',
  customersBackupImportChoiceMergeHint:
    'Nieuwere gegevens gaan voor. Bestaande contacten op dit apparaat blijven behouden, nieuwe uit het bestand worden toegevoegd.',
  customersBackupImportChoiceReplace: 'Vervangen',
  customersBackupImportChoiceReplaceHint:
    'Verwijdert ALLE klanten op dit apparaat ({local}) en neemt alleen de contacten uit het bestand over ({imported}).',
  customersBackupImportReplaceConfirmTitle: 'Adresboek echt vervangen?',
  customersBackupImportReplaceConfirmBody:
    'Alle {local} klanten op dit apparaat worden verwijderd. Type «{phrase}» om te bevestigen:',
  customersBackupImportReplaceConfirmPhrase: 'VERVANGEN',
  customersBackupImportSuccessMerge:
    '{imported} contacten geïmporteerd. Het adresboek bevat nu {result} contacten.',
  customersBackupImportSuccessReplace: 'Adresboek vervangen. Het bevat nu {result} contacten.',
  customersBackupImportFailed: 'Import mislukt.',
  copyFailed: 'Kopiëren mislukt.',
  adressbuchSectionTitle: 'Adresboek',
  adressbuchSectionDescription:
    "Back-up van klantcontacten maken of terugzetten, contacten uit andere programma's overnemen of allemaal verwijderen.",
  photoQuotaSuggestFolder: "Stel een werkmap in, zodat foto's op de schijf worden opgeslagen.",
  photoQuotaSuggestArchive:
    'Archiveer oude opdrachten of maak een back-up om ruimte vrij te maken.',
  photoQualityTitle: 'Fotokwaliteit',
  storageUsageTitle: 'Opslaggebruik',
  storageUsageDescription:
    'Ruimte die de database van de applicatie in deze browser / op dit apparaat inneemt.',
  storageUsageLoading: 'Wordt gemeten…',
  storageUsageUnavailable: 'De browser geeft geen informatie over de opslag.',
  storageUsageUsedOfQuota: '{used} MB van {quota} MB',
  storageUsagePhotosInDatabase: "Foto's in de database",
  storageUsageWarnHint: 'De opslag raakt langzaam vol. Het loont om oude opdrachten te archiveren.',
  storageUsageFolderActiveHint:
    "Nieuwe foto's worden in de werkmap opgeslagen. Bestaande foto's in de database blijven hier tot ze worden verplaatst.",
  storageUsageRefresh: 'Vernieuwen',
  storageManagePhotoQualityLink: 'Fotokwaliteit beheren → Applicatie',
  resetDataTitle: 'Alle gegevens verwijderen',
  resetDataDescription:
    'Verwijdert alle werkrapporten, facturen, klanten, instellingen en de auditgeschiedenis uit het programma. Dit kan niet ongedaan worden gemaakt.',
  resetDataWhatLabel: 'Wordt verwijderd',
  resetDataWhat:
    'Werkrapporten, facturen, klanten, profielen, verzekeringen, onderaannemers, opdrachtgevers, instellingen, auditgeschiedenis, fotometadata.',
  resetDataKeptLabel: 'Blijft behouden',
  resetDataKept:
    "Bestanden in uw werkmap op de schijf (pdf's, foto's, documenten). Verwijder die indien nodig zelf in de Verkenner.",
  resetDataButton: 'Alle gegevens nu verwijderen',
  resetDataInProgress: 'Bezig met verwijderen...',
  resetDataFailed: 'Verwijderen mislukt',
  resetDataAlsoEraseFolder: 'Ook bestanden in de werkmap verwijderen',
  resetDataAlsoEraseFolderHint:
    'Bij gedeelde mappen (NAS / OneDrive / WebDAV) geldt dit voor alle gesynchroniseerde apparaten — de bestanden worden ook daar verwijderd.',
  resetDataAlsoEraseBackups: 'Ook de back-ups van dit apparaat verwijderen',
  resetDataBackups: '{n} back-ups in {folder}',
  resetDataBackupsOne: '1 back-up in {folder}',
  resetDataFolderConfirmTitle: 'Ook de werkmap wissen?',
  resetDataFolderConfirmMessage:
    'Alle bestanden in de huidige werkmap worden verwijderd:\n{path}\n\nBij een gedeelde map (NAS / OneDrive / WebDAV) worden de gegevens bij de volgende synchronisatie ook op alle andere verbonden apparaten verwijderd.\n\nDoorgaan?',
  resetDataFolderConfirmButton: 'Ook werkmap wissen',
  demoLoaderTitle: 'Demogegevens laden',
  demoLoaderDescription:
    'Laadt een volledige voorbeelddatabase voor de gekozen regio. Bestaande werkrapporten, facturen en klanten worden vooraf verwijderd.',
  demoLoaderRegionLabel: 'Regio',
  demoLoaderConfirmPrompt: 'Type «DEMO» om te bevestigen:',
  demoLoaderButton: 'Demogegevens nu laden',
  demoLoaderInProgress: 'Demogegevens worden geladen...',
  demoLoaderNoFolder: 'Kies eerst een werkmap.',
  'settings.words.audit': 'Logboek, controle, bewijs, hash, geschiedenis',
  'settings.words.storageUsage': 'Schijf, ruimte, vol, megabyte',
  'settings.words.reset': 'Resetten, opnieuw beginnen, fabrieksinstellingen, verwijderen',
  storageUsageMeasurePhotos: 'Meten',
  resetDataLeft: 'Alle gegevens zijn verwijderd. Niet verwijderd konden worden:',
  resetDataLeftSecrets: 'Wachtwoorden in de wachtwoordopslag van dit apparaat',
  resetDataLeftFiles: 'Bestanden in de werkmap',
  resetDataLeftFolder: 'De koppeling met de werkmap',
  resetDataLeftBackups: 'Back-ups van dit apparaat',
  resetDataLeftShared: 'Kopieën van gedeelde bestanden',
  resetDataOtherWindow:
    'Zelvano is nog in een ander venster open. Sluit het en probeer het opnieuw.',
}
