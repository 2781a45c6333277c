/*
 * Supplies the Italian wording for the settings screens that deal with the audit log and its chain
 * check, archived PDFs, the work folder, device roles, WebDAV sync, backups, the customer address
 * book and data reset. It holds only constant strings, with no logic and no state. The German
 * table is imported purely as a type, so it sets which keys must exist here but adds nothing at
 * run time. Names in braces, such as {count} or {date}, are plain text in this object and need to
 * be substituted before display. A wording change here therefore affects only what the user reads,
 * while renaming a key or placeholder also touches whatever looks it up.
 */
import type { settingsStorage as german } from '../de/settingsStorage'

/**
 * The annotation makes a missing or misspelled key a compile error, but placeholders inside the
 * strings go unchecked, so keep their names exactly. Keys ending in One hold the singular because
 * Italian changes noun and participle too: "{n} voci proprie verificate" becomes "1 voce propria
 * verificata". Such a form drops the count but keeps other placeholders, as
 * snapshotSweepSuccessOne does with {mb}. Some texts quote others: customersBackupDescription
 * repeats the customersBackfillButton label word for word, so edit both together. In
 * autoSaveFolderStructure each doubled backslash yields one. The settings.words keys are quoted
 * because dots are not allowed in a bare property name.
 */
export const settingsStorage: typeof german = {
  auditProtokoll: 'Registro di audit',
  auditProtokollDesc:
    "Tutte le azioni rilevanti per l'attività vengono registrate automaticamente. Il registro può essere esportato per una verifica esterna.",
  auditExport: 'Esporta audit (JSON)',
  auditRetention12: '12 mesi',
  auditRetention24: '24 mesi',
  auditRetention60: '5 anni',
  auditRetention120: '10 anni',
  chainCheckButton: 'Verifica catena di audit',
  chainWholeEntries: '{n} voci proprie verificate per intero',
  chainWholeEntriesOne: '1 voce propria verificata per intero',
  chainOrderedEntries: '{n} più vecchie solo nel loro ordine',
  chainOrderedEntriesOne: '1 più vecchia solo nel suo ordine',
  chainForeignEntries: '{n} provenienti da altrove, non verificate',
  chainForeignEntriesOne: '1 proveniente da altrove, non verificata',
  chainBreakChanged: 'Modificata',
  chainBreakAdded: 'Inserita in seguito',
  chainBreakMissing: 'Accanto mancano voci',
  chainChecksHistory: 'La verifica riguarda la cronologia, non gli importi nei documenti.',
  chainAllValid: 'Catena di audit intatta',
  chainBreaksFound: '{n} interruzioni senza spiegazione trovate',
  chainBreaksFoundOne: '1 interruzione senza spiegazione trovata',
  chainResealedAt: 'Sigillata di nuovo il {date}',
  chainResealSyncDay: '{date} — {count}× sincronizzazione tra dispositivi ({timeRange})',
  chainCausesExplainer:
    "Possibili cause: intervento diretto sul database, schema dell'app più vecchio o errore durante il salvataggio. Esportare il pacchetto forense di una voce per sottoporre il caso a un perito.",
  chainForensicExport: 'Pacchetto forense',
  chainForensicTooltip: 'Pacchetto forense (voce + voci vicine + documento collegato)',
  chainMoreBreaks: '… e altre {count}',
  chainCheckError: 'Verifica non riuscita',
  chainResealsHeading: 'Nuove sigillature',
  chainResealsShowMore: '+ mostra altre {count}',
  chainResealsShowLess: 'Mostra meno',
  chainCauseBackupRestore: 'Ripristino da backup',
  chainCauseVaultSync: 'Sincronizzazione tra dispositivi',
  chainCauseManualReseal: 'Sigillata manualmente',
  chainSealButton: 'Sigilla catena di audit',
  chainSealHint:
    'Le interruzioni dovute a un ripristino da backup o alla sincronizzazione tra dispositivi possono essere sigillate. Le modifiche future continuano a essere verificate.',
  chainSealConfirmTitle: 'Sigillare la catena di audit?',
  chainSealConfirmMessage:
    'Vengono accettate {count} interruzioni senza spiegazione e sigillato lo stato attuale della catena di audit. Le modifiche future continuano a essere verificate. Anche questa azione viene registrata.',
  auditRetentionTitle: "Conservazione dell'audit",
  auditRetentionDescription:
    'Alla scadenza del termine impostato le voci di audit vengono spostate nella cartella di lavoro in _audit/archive/. Non vengono eliminate e possono essere ripristinate se necessario.',
  auditRetentionLengthLabel: 'Conservazione',
  auditRetentionUnlimited: 'Illimitata',
  auditRetentionLastLabel: 'Ultima archiviazione',
  auditRetentionDegradedTitle: "Archiviazione dell'audit disturbata",
  auditRetentionDegradedSince:
    "Dal {since} non è stato possibile scrivere l'archivio di audit nella cartella di lavoro. Le voci restano conservate localmente; appena la cartella di lavoro è di nuovo raggiungibile, l'archiviazione viene recuperata automaticamente.",
  auditRetentionNever: 'Ancora nessuna archiviazione eseguita',
  auditRetentionRunTitle: 'Archiviare ora?',
  auditRetentionRunConfirm:
    'Le voci di audit più vecchie del termine di conservazione impostato vengono spostate nella cartella di lavoro («_audit/archive/»). Lì restano interamente conservate e possono essere ripristinate in qualsiasi momento.',
  auditRetentionRunButton: 'Archivia ora',
  auditRetentionRunSuccess: '{count} voci di audit archiviate.',
  auditRetentionRunSuccessOne: '1 voce di audit archiviata.',
  auditRetentionRestoreSection: "Ripristina dall'archivio",
  auditRetentionRestoreEmpty: "Ancora nessun file d'archivio presente.",
  auditRetentionRestoreButton: 'Ripristina',
  auditRetentionRestoreResult: '{restored} ripristinate, {skipped} saltate.',
  pdfArchiv: 'Archivio PDF',
  pdfSnapshotCount: 'PDF archiviati',
  pdfArchivOldest: 'Più vecchio',
  pdfArchivNewest: 'Più recente',
  pdfArchivFreedLine: 'Di cui già liberati',
  snapshotRetentionLabel: 'Conserva istantanee PDF',
  snapshotRetentionOff: 'No (non eliminare nulla)',
  snapshotRetentionActivate: 'Attiva',
  snapshotRetentionWarn:
    'Le istantanee PDF sono i PDF invariati che la clientela ha effettivamente ricevuto. Le copie di lavoro in «<anno>/Rechnungen» NON sono un archivio equivalente — vengono ricreate a ogni modifica. Se si attiva il termine di conservazione, Zelvano elimina definitivamente dalla cartella di lavoro i file delle istantanee più vecchie; la voce e la somma di controllo restano. Rispettare il termine legale di conservazione di 10 anni.',
  snapshotSweepButton: 'Libera spazio',
  snapshotSweepConfirm:
    'Tutte le istantanee PDF più vecchie di {months} mesi vengono eliminate dalla cartella di lavoro. La voce e la somma di controllo restano, ma il file PDF non sarà più disponibile.',
  snapshotSweepSuccess: '{count} file eliminati — {mb} MB liberati.',
  snapshotSweepSuccessOne: '1 file eliminato — {mb} MB liberati.',
  snapshotSweepNothing: "Non c'è nulla da liberare.",
  snapshotSweepFailed:
    'Impossibile leggere interamente la cartella di lavoro — non è stato eliminato nulla. Riprovare più tardi.',
  archivGroesse: "Dimensione dell'archivio",
  aufbewahrungsfristInfo: 'Termine legale di conservazione: 10 anni',
  keineSnapshots: 'Nessun PDF archiviato presente',
  vaultCloudSyncHint:
    'Suggerimento: scegliere una cartella sincronizzata da Synology Drive o un NAS per allineare automaticamente i dispositivi. Tutti i dispositivi possono lavorarci contemporaneamente.',
  autoRefreshSharedFolderLabel: 'Aggiorna automaticamente tra dispositivi',
  autoRefreshSharedFolderHint:
    "Attivo: le modifiche di altri dispositivi appaiono automaticamente — senza riavvio. Disattivare l'opzione solo se si lavora su un unico dispositivo o si vuole ridurre il consumo di dati (p. es. rete mobile).",
  settingsLaunchScanCacheLabel: 'Avvio rapido del programma (sperimentale)',
  settingsLaunchScanCacheDescription:
    "Riutilizza all'avvio l'elenco dei file della cartella di lavoro per accelerare il successivo allineamento. Disattivato per impostazione predefinita.",
  settingsScanCacheLabel: "Cache dei file per l'allineamento della cartella di lavoro",
  settingsScanCacheDescription:
    "Evita di rileggere i file invariati a ogni allineamento con la cartella di lavoro. Accelera l'avvio e i controlli con cartelle di lavoro grandi.",
  settingsPerformanceDisclosureLabel: 'Prestazioni',
  vaultRebuildTitle: 'Ricostruisci cartella di lavoro',
  vaultRebuildAdvancedTag: 'Avanzato',
  vaultRebuildDescription:
    "Se la cartella di lavoro locale è stata eliminata per errore, danneggiata da un conflitto di sincronizzazione o appena configurata su un nuovo dispositivo, questa azione vi riscrive tutti i dati dal database. Nell'uso normale non è necessaria — la cartella di lavoro resta aggiornata da sé.",
  vaultRebuildConfirmTitle: 'Ricostruire la cartella di lavoro?',
  vaultRebuildConfirm:
    "Tutti i rapporti, le fatture, i clienti, i contatori e la cronologia di audit vengono scritti dal database nella cartella di lavoro attuale. I file esistenti vengono sovrascritti. L'operazione può richiedere alcuni minuti.",
  vaultRebuildConfirmButton: 'Ricostruisci',
  vaultRebuildButton: 'Ricostruisci ora',
  vaultRebuildRunning: 'In esecuzione…',
  vaultRebuildResult:
    'Scritti {estimates} rapporti, {invoices} fatture, {customers} clienti, {audit} voci di audit, {photos} foto.',
  vaultRebuildWithErrors:
    'Cartella di lavoro ricostruita, {errors} errori. Dettagli nella console.',
  vaultSeedBytesFreed: '{mb} MB rimossi dal database.',
  vaultSeedErrorsSuffix: '{errors} errori — vedere la console.',
  vaultSeedStagePreparing: 'Preparazione',
  vaultSeedStageCounters: 'Contatori',
  vaultSeedStageAudit: 'Audit',
  vaultSeedStageTables: 'Tabelle',
  vaultSeedStageDone: 'Fatto',
  deviceSectionTitle: 'Dispositivi',
  deviceSectionDescription:
    'Un dispositivo per cartella di lavoro gestisce le impostazioni condivise (logo, coordinate bancarie, modelli di e-mail). Gli altri dispositivi le leggono soltanto.',
  deviceSectionLoading: 'Caricamento dello stato…',
  deviceNameLabel: 'Nome del dispositivo',
  deviceNameUsual: 'Dispositivo Zelvano',
  deviceIdLabel: 'ID del dispositivo',
  deviceIdCopyHint: 'Fare clic per copiare',
  primaryDeviceStatusNoFolder:
    'Nessuna cartella di lavoro scelta. Le impostazioni vengono salvate solo localmente.',
  primaryDeviceStatusNone:
    'Nessun dispositivo principale impostato per questa cartella di lavoro. Le impostazioni vengono salvate solo localmente finché un dispositivo non ne assume la gestione.',
  primaryDeviceStatusMine: 'Questo dispositivo gestisce le impostazioni per la cartella di lavoro.',
  primaryDeviceStatusMineHint:
    'Solo questo dispositivo scrive le impostazioni nella cartella di lavoro — le modifiche valgono per tutti i dispositivi collegati.',
  primaryDeviceStatusOther: 'Le impostazioni sono gestite dal dispositivo principale «{name}».',
  primaryDeviceStatusOtherHint:
    'Le modifiche su questo dispositivo non vengono scritte nella cartella di lavoro.',
  primaryDeviceClaimedOn: 'Dispositivo principale dal {date}.',
  primaryDeviceSetButton: 'Imposta questo dispositivo come principale',
  primaryDeviceClaimButton: 'Diventa dispositivo principale',
  primaryDeviceClaimConfirmTitle: 'Diventare dispositivo principale?',
  primaryDeviceClaimConfirmMessage:
    'Questo dispositivo assume la gestione delle impostazioni. Le sue impostazioni attuali vengono scritte nella cartella di lavoro e valgono da subito per tutti i dispositivi collegati. Continuare?',
  primaryDeviceClaimFailed: 'Operazione non riuscita. Riprovare.',
  autoSaveTitle: 'Cartella di lavoro',
  autoSaveNoDirectory: 'Nessuna cartella scelta',
  autoSaveNotSupported: 'Il salvataggio automatico è supportato solo in Chrome ed Edge.',
  autoSaveShowOverwriteDialog: 'Chiedi conferma prima di sovrascrivere',
  autoSaveShowOverwriteDialogHint:
    "Disattivato: la cartella dell'incarico viene aggiornata a ogni salvataggio senza chiedere.",
  autoSaveFolderStructure: 'Struttura delle cartelle: anno \\ azienda \\ veicolo - targa',
  autoSaveDescription:
    'Qui vengono archiviati tutti i rapporti di lavoro, le fatture, le foto e i documenti. Al salvataggio il PDF e il backup JSON in questa cartella vengono aggiornati automaticamente.',
  autoSavePickDirectory: 'Scegli cartella',
  cloudSyncTitle: 'Sincronizzazione cloud (WebDAV)',
  cloudSyncDescription:
    "Salva rapporti, foto e dati dell'archivio su un server WebDAV (p. es. Synology) anziché nella memoria locale dell'app. Impostabile per ogni dispositivo.",
  cloudSyncToggle: 'Usa sincronizzazione cloud',
  cloudSyncStatusOn: 'Attiva: i dati vengono scritti sul server WebDAV configurato.',
  cloudSyncStatusOff: "Non attiva: i dati restano nella memoria locale dell'app (standard).",
  cloudSyncConfigureFirstHint:
    'Configurare prima la connessione WebDAV qui sopra, poi attivare la sincronizzazione cloud.',
  cloudSyncConfigTitle: 'Connessione WebDAV',
  cloudSyncConfigDescription:
    'Inserire indirizzo, nome utente e password del server WebDAV e verificare la connessione prima di salvare.',
  cloudSyncConfiguredLabel: 'Configurazione attuale',
  cloudSyncNotConfigured: 'Non ancora configurata',
  cloudSyncSetupViaWizardHint:
    "Non ancora configurata. Configurare la connessione con l'assistente «Configura connessione WebDAV» qui sopra.",
  cloudSyncManagedViaWizardHint:
    "Modificare la connessione? Con l'assistente «Configura connessione WebDAV» qui sopra.",
  cloudSyncClearButton: 'Elimina configurazione',
  cloudSyncClearConfirmTitle: 'Eliminare la configurazione della sincronizzazione cloud?',
  cloudSyncClearConfirmMessage:
    'I dati di accesso WebDAV salvati (indirizzo, nome utente, password) vengono eliminati. La sincronizzazione cloud viene disattivata. I dati locali restano intatti.',
  cloudSyncClearSuccess: 'Configurazione rimossa',
  cloudSyncClearFailure: 'Impossibile rimuovere la configurazione',
  verzeichnisAendern: 'Cambia cartella',
  nasCloudSectionTitle: 'Allineamento NAS / cloud',
  nasCloudSectionDescription: 'Opzioni per la cartella di lavoro condivisa tra dispositivi.',
  webdavSetupLauncherHint:
    'Assistente guidato — verificare il server, scegliere la cartella, scaricare i dati.',
  webdavSetupLauncherButton: 'Avvia',
  autoBackupTitle: 'Backup automatico',
  autoBackupDescription:
    'Crea una volta al giorno un backup ZIP dei dati (rapporti, fatture, cronologia) senza foto nella cartella di lavoro, in «_backups». Protegge da errori di inserimento, ma non dalla perdita della cartella di lavoro stessa — per questo ci sono il backup settimanale e il backup completo. I backup manuali restano intatti.',
  autoBackupEnabledLabel: 'Attiva backup giornaliero',
  autoBackupEnabledHint:
    "All'avvio del programma viene creato una volta al giorno un backup dei dati (senza foto).",
  autoBackupKeepCountLabel: 'Numero di backup da conservare',
  autoBackupKeepCountHint: 'I backup più vecchi vengono rimossi automaticamente.',
  autoBackupLastLabel: 'Ultimo backup',
  autoBackupNever: 'Nessun backup automatico ancora creato',
  autoBackupVaultFolderLabel: 'Backup nella cartella di lavoro',
  weeklyBackupTitle: 'Backup settimanale',
  weeklyBackupDescription:
    'Ogni 7 giorni una copia completa FUORI dalla cartella di lavoro — con le foto. È il backup che sopravvive a un guasto della cartella di lavoro (NAS, unità cloud, disco esterno).',
  weeklyBackupEnabledLabel: 'Backup settimanale attivo',
  weeklyBackupEnabledHint:
    'Lavora in background. I file si trovano nella stessa cartella del backup prima degli aggiornamenti; vengono conservati i quattro più recenti.',
  weeklyBackupLastLabel: 'Ultimo backup settimanale',
  preUpdateBackupTitle: "Backup prima dell'aggiornamento",
  preUpdateBackupLocationLabel: 'Backup prima degli aggiornamenti (cartella locale):',
  preUpdateBackupOpenFolder: 'Apri cartella',
  preUpdateBackupChooseFolder: 'Scegli cartella…',
  preUpdateBackupUseDefault: 'Usa cartella standard',
  preUpdateBackupCustomHint:
    'Prima di ogni aggiornamento viene salvato qui automaticamente un backup. La scelta della cartella vale solo per questo dispositivo.',
  preUpdateBackupDirInvalid:
    "Questa cartella non può essere usata. Scegliere una cartella normale (non la radice di un'unità o dell'utente).",
  preUpdateBackupDirInsideApp:
    "Questa cartella si trova all'interno dei dati dell'app e non può essere usata.",
  preUpdateBackupDirInsideVault:
    'Questa cartella si trova nella cartella di lavoro. Il backup prima degli aggiornamenti deve stare fuori dalla cartella di lavoro.',
  preUpdateBackupResetDone:
    'Viene di nuovo usata la cartella standard. I backup già creati restano nella cartella precedente.',
  preUpdateBackupResetFailed: 'Impossibile ripristinare la cartella standard. Riprovare.',
  preUpdateBackupCloudHint:
    'La cartella standard non si trova nella posizione abituale (p. es. a causa di OneDrive o di un reindirizzamento di rete). Se il backup prima degli aggiornamenti si blocca, scegliere una cartella locale con «{button}».',
  autoBackupManualButton: 'Crea backup ora',
  autoBackupManualRunning: 'Backup in corso…',
  autoBackupManualSuccess: 'Backup salvato: {filename}',
  autoBackupManualFailed: 'Backup non riuscito. Controllare cartella di lavoro e connessione.',
  exporting: 'Esportazione…',
  sicherungSectionTitle: 'Backup',
  sicherungSectionDescription:
    'Backup giornaliero NELLA cartella di lavoro (senza foto) — con un clic o automatico.',
  customersBackfillButton: 'Carica ora la rubrica dalla cartella di lavoro',
  customersBackfillRunButton: 'Carica ora',
  customersBackfillHint:
    "Rilegge l'elenco clienti salvato nella cartella di lavoro. Utile se un secondo dispositivo non ha ripreso automaticamente i clienti.",
  customersBackfillSuccess: 'Rubrica aggiornata: {n} record ripresi.',
  customersBackfillNoChange: 'La rubrica è già aggiornata ({n} record).',
  customersBackfillFailed:
    'Impossibile leggere la cartella di lavoro. Controllare la connessione e riprovare.',
  recordHealButton: 'Ripristina copie di sicurezza mancanti',
  recordHealHint:
    "Riscrive le copie di sicurezza di fatture, rapporti e ricevute che, p. es. per un'interruzione della connessione, non sono arrivate nella cartella di lavoro. Vengono scritti solo i file mancanti.",
  recordHealRunButton: 'Allinea ora',
  recordHealSuccess: 'Copie di sicurezza mancanti ripristinate: {n}.',
  recordHealNoChange: 'Tutte le copie di sicurezza sono presenti — nulla da ripristinare.',
  recordHealPartial: '{n} ripristinate, {e} non riuscite. Controllare la connessione e riprovare.',
  recordHealUnchecked: '{n} copie di sicurezza non hanno potuto essere verificate.',
  recordHealUncheckedOne: '1 copia di sicurezza non ha potuto essere verificata.',
  auditRetentionRestoreTooLarge:
    'Questo file d’archivio è troppo grande per essere ripristinato qui. Resta nell’archivio.',
  auditRetentionRestoreUnreadable:
    'Il file d’archivio non ha potuto essere letto. Verifichi se la cartella di lavoro è raggiungibile.',
  recordHealUnavailable:
    'Allineamento non possibile. Controllare la connessione alla cartella di lavoro.',
  customersBackupTitle: 'Backup / ripristino della rubrica',
  customersBackupDescription:
    "Scrive l'elenco clienti come file JSON nella cartella di lavoro o carica un backup esistente. Non sostituisce la sincronizzazione — vedere «Carica ora la rubrica dalla cartella di lavoro» qui sopra.",
  customersBackupExportButton: 'Esporta',
  customersBackupExportSuccess: 'Backup della rubrica salvato: {path}',
  customersBackupExportFailed: 'Backup non riuscito. Controllare cartella di lavoro e connessione.',
  customersBackupImportButton: 'Importa…',
  customersBackupImportInvalidFile: 'Il file non è un backup valido della rubrica.',
  customersBackupImportEmpty: 'Il file non contiene clienti.',
  customersBackupImportChoiceTitle: 'Come importare?',
  customersBackupImportChoiceBody:
    'Il file «{filename}» contiene {imported} contatti. Nella rubrica ci sono attualmente {local} contatti.',
  customersBackupImportChoiceMerge: 'Unisci (consigliato)',
  customersBackupImportChoiceMergeHint:
    'Prevalgono i dati più recenti. Le voci locali esistenti restano, quelle nuove del file vengono aggiunte.',
  customersBackupImportChoiceReplace: 'Sostituisci',
  customersBackupImportChoiceReplaceHint:
    'Elimina TUTTI i clienti locali ({local}) e inserisce solo le voci del file ({imported}).',
  customersBackupImportReplaceConfirmTitle: 'Sostituire davvero la rubrica?',
  customersBackupImportReplaceConfirmBody:
    'Tutti i {local} clienti locali vengono eliminati. Digitare «{phrase}» per confermare:',
  customersBackupImportReplaceConfirmPhrase: 'SOSTITUISCI',
  customersBackupImportSuccessMerge:
    '{imported} contatti importati. La rubrica contiene ora {result} contatti.',
  customersBackupImportSuccessReplace: 'Rubrica sostituita. Contiene ora {result} contatti.',
  customersBackupImportFailed: 'Importazione non riuscita.',
  copyFailed: 'Copia non riuscita.',
  adressbuchSectionTitle: 'Rubrica',
  adressbuchSectionDescription:
    'Salvare, ripristinare, riprendere da altri programmi o eliminare interamente i contatti dei clienti.',
  photoQuotaSuggestFolder:
    'Configurare una cartella di lavoro, affinché le foto vengano salvate sul disco.',
  photoQuotaSuggestArchive: 'Archiviare vecchi incarichi o creare un backup per fare spazio.',
  photoQualityTitle: 'Qualità delle foto',
  storageUsageTitle: 'Uso della memoria',
  storageUsageDescription:
    "Spazio occupato dal database dell'applicazione nel browser/dispositivo.",
  storageUsageLoading: 'Misurazione…',
  storageUsageUnavailable: 'Informazioni sulla memoria non disponibili dal browser.',
  storageUsageUsedOfQuota: '{used} MB di {quota} MB',
  storageUsagePhotosInDatabase: 'Foto nel database',
  storageUsageWarnHint: 'Lo spazio comincia a scarseggiare. Conviene archiviare vecchi incarichi.',
  storageUsageFolderActiveHint:
    'Le nuove foto vengono salvate nella cartella di lavoro. Le foto già nel database restano qui finché non vengono spostate.',
  storageUsageRefresh: 'Aggiorna',
  storageManagePhotoQualityLink: 'Gestisci qualità delle foto → Applicazione',
  resetDataTitle: 'Elimina tutti i dati',
  resetDataDescription:
    "Rimuove dal programma tutti i rapporti, le fatture, i clienti, le impostazioni e la cronologia di audit. L'azione è irreversibile.",
  resetDataWhatLabel: 'Vengono eliminati',
  resetDataWhat:
    'Rapporti, fatture, clienti, profili, assicurazioni, subappaltatori, committenti, impostazioni, cronologia di audit, metadati delle foto.',
  resetDataKeptLabel: 'Non eliminati',
  resetDataKept:
    'I file nella cartella di lavoro sul disco (PDF, foto, documenti). Se necessario eliminarli manualmente in Esplora file.',
  resetDataButton: 'Elimina ora tutti i dati',
  resetDataInProgress: 'Eliminazione…',
  resetDataFailed: 'Eliminazione non riuscita',
  resetDataAlsoEraseFolder: 'Elimina anche i file nella cartella di lavoro',
  resetDataAlsoEraseFolderHint:
    'Con cartelle condivise (NAS / OneDrive / WebDAV) sono interessati tutti i dispositivi sincronizzati — i file vengono eliminati anche lì.',
  resetDataAlsoEraseBackups: 'Eliminare anche i backup di questo dispositivo',
  resetDataBackups: '{n} backup in {folder}',
  resetDataBackupsOne: '1 backup in {folder}',
  resetDataFolderConfirmTitle: 'Eliminare anche la cartella di lavoro?',
  resetDataFolderConfirmMessage:
    'Tutti i file nella cartella di lavoro attuale vengono eliminati:\n{path}\n\nCon una cartella condivisa (NAS / OneDrive / WebDAV) i dati vengono eliminati anche su tutti gli altri dispositivi collegati al prossimo allineamento.\n\nContinuare?',
  resetDataFolderConfirmButton: 'Elimina anche la cartella di lavoro',
  demoLoaderTitle: 'Carica dati demo',
  demoLoaderDescription:
    'Carica un database di esempio completo per la regione scelta. I rapporti, le fatture e i clienti esistenti vengono prima eliminati.',
  demoLoaderRegionLabel: 'Regione',
  demoLoaderConfirmPrompt: 'Digitare «DEMO» per confermare:',
  demoLoaderButton: 'Carica ora i dati demo',
  demoLoaderInProgress: 'Caricamento dei dati demo…',
  demoLoaderNoFolder: 'Scegliere prima una cartella di lavoro.',
  'settings.words.audit': 'Registro, revisione, prova, hash, cronologia',
  'settings.words.storageUsage': 'Disco, spazio, pieno, megabyte',
  'settings.words.reset': 'Ripristinare, ricominciare, impostazioni di fabbrica, rimuovere',
  storageUsageMeasurePhotos: 'Misura',
  resetDataLeft: 'Tutti i dati sono stati eliminati. Non è stato possibile eliminare:',
  resetDataLeftSecrets: 'Le password nel portachiavi di questo dispositivo',
  resetDataLeftFiles: 'File nella cartella di lavoro',
  resetDataLeftFolder: 'Il collegamento con la cartella di lavoro',
  resetDataLeftBackups: 'Backup di questo dispositivo',
  resetDataLeftShared: 'Copie dei file condivisi',
  resetDataOtherWindow: 'Zelvano è ancora aperto in un’altra finestra. Chiuderla e riprovare.',
}
