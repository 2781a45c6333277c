/*
 * Holds the Italian wording for the application frame and for messages shared across documents:
 * navigation, search, backup, work folder access, saving, invoice locking and cancellation, audit
 * entries, input checks and the document import report. Nothing is computed here; a caller chooses
 * the key that fits the outcome and replaces the tokens in it. Several outcomes therefore have a
 * family of keys, for instance a check that passed, one that could not run, and one with manual
 * rows. Many confirmations tell users what happens to invoice numbers, linked jobs or folder
 * files, so a changed sentence changes what they believe they are agreeing to.
 */
import type { shell as german } from '../de/shell'

/**
 * Typed against the German object, so keys must match it while token names go unchecked. Singular
 * forms have their own keys: with 3, snapshotBackfillDoneToast reads "3 incarichi fissati.",
 * whereas snapshotBackfillDoneToastOne has the 1 written in and takes no token.
 * docImportCheckDvnOk contains {n} twice, so 12 must fill both places to read "12 di 12". In
 * vaultConflictAppliedToast {failed} follows {count} directly, so any separator has to arrive with
 * its value. Equal texts, such as "Completato" for statusAbgeschlossen, statusErledigt and
 * subWorkErledigt, remain separate keys because the type names each one. The \n\n pairs in
 * jobTransferKeyEmailBody set the key apart in its own paragraph.
 */
export const shell: typeof german = {
  analytics: 'Analisi',
  androidEmailIconTooltipNative: 'Modalità e-mail: app di posta. Toccare per i dettagli.',
  androidEmailIconToastNative:
    'Modalità e-mail: tramite app di posta (Gmail/Outlook). Per cambiare: Impostazioni → E-mail.',
  appSubtitle: 'Rilevamento danni professionale',
  backToDashboard: 'Torna alla dashboard',
  backupMenu: 'Backup dati',
  backupClearAll: 'Elimina tutti i dati',
  backupLoadDemo: 'Caricare dati demo',
  backupSectionSave: 'Salvare',
  backupTierKomplettDesc: 'Tutti i dati + foto',
  backupTierKomplettTooltip:
    'Consigliato. Salva tutti i dati, comprese le foto e il registro di audit. Ideale per trasferire i dati su un altro dispositivo.',
  backupRestoreButton: 'Ripristinare backup',
  dashboard: 'Dashboard',
  footerDevBadge: "Ambiente di sviluppo e di test — non destinato all'uso produttivo",
  footerChangelog: 'Changelog',
  footerImpressum: 'Colophon',
  footerDatenschutz: 'Protezione dati',
  footerHaftung: 'Responsabilità',
  footerHelp: 'Aiuto',
  globalSearchTitle: 'Cerca ovunque',
  globalSearchButtonTitle: 'Cerca ovunque',
  globalSearchKeys: 'Ctrl+K',
  globalSearchHint:
    'Inserire targa, numero di telaio, nome o numero — la ricerca copre incarichi, fatture, ricevute, contratti di noleggio e clienti.',
  globalSearchNoResults: 'Nessun risultato',
  globalSearchMoreHits: 'Altri {n} risultati',
  imapPass: 'Password',
  kostenvoranschlaege: 'Preventivi',
  newHagelAuftrag: 'Incarico grandine',
  newParkschadenAuftrag: 'Incarico parcheggio',
  newHagelAuftragTitle: 'Inizia un nuovo incarico grandine',
  newParkschadenAuftragTitle: 'Inizia un nuovo incarico danni da parcheggio',
  notifications: 'Notifiche',
  pricingUnitVersion: 'Unità tariffaria',
  smtpEnabled: "Attiva l'invio diretto SMTP",
  smtpStatusActive: 'Invio diretto SMTP attivo',
  smtpStatusInactive: 'SMTP non configurato — configurarlo nelle impostazioni',
  subArbeit: 'Subappalto',
  withDiscount: 'con sconto',
  arbeitsordnerWaehlen: 'Scegli cartella di lavoro',
  autoSaveOverwriteSkippedToast:
    "Cartella dell'incarico non aggiornata — i file nella cartella sono ancora nella versione precedente.",
  autoSaveOverwriteInvoiceSkippedToast:
    'PDF della fattura non aggiornato — il file nella cartella è ancora nella versione precedente.',
  demoNeedsFolderTitle: 'Cartella di lavoro necessaria',
  demoNeedsFolderBody:
    'Scegliere prima una cartella di lavoro. Senza una posizione di salvataggio i dati demo non possono essere archiviati correttamente e in seguito si verificano errori durante il salvataggio.',
  fsStatusMissing: 'Posizione di salvataggio mancante — sceglierne una',
  fsStatusDenied: "Riattivare l'accesso ai file — fare clic per collegare",
  fsRestoreHeading: 'Ricollegare la cartella di lavoro',
  fsRestoreDesc:
    "Manca l'accesso alla cartella di lavoro. Selezionare di nuovo la cartella, affinché rapporti, fatture e foto vengano di nuovo salvati come file.",
  fsRestoreChooseFolder: 'Scegli cartella di lavoro',
  fsRestoreSkip: 'Più tardi',
  fsRestoreChoose: 'Scegli',
  photoQuotaExceededToast: 'Memoria piena — impossibile salvare le foto.',
  pdfsWaiting:
    'Nella cartella di lavoro mancano ancora {n} PDF: è piena o non raggiungibile. Zelvano li aggiungerà appena possibile.',
  pdfsWaitingOne:
    'Nella cartella di lavoro manca ancora un PDF: è piena o non raggiungibile. Zelvano lo aggiungerà appena possibile.',
  pickFolderNow: 'Scegli cartella ora',
  demoFunctions: 'Funzioni di prova beta',
  crashTitle: 'Si è verificato un errore imprevisto',
  crashText: "L'applicazione ha rilevato un errore. I suoi dati sono salvati al sicuro.",
  crashReload: 'Ricarica la pagina',
  settingsStorageQuotaExceeded:
    'Memoria del browser piena — impossibile salvare le impostazioni o la rubrica.',
  settingsStorageQuotaSuggest:
    'Abbreviare i modelli di e-mail, eliminare le voci inutilizzate della rubrica oppure creare un backup.',
  snapshotBackfillDoneToast: '{n} incarichi fissati.',
  snapshotBackfillDoneToastOne: '1 incarico fissato.',
  snapshotBackfillErrorsToast: '{n} incarichi fissati, {errors} errori — vedere la console.',
  vaultConflictAppliedToast: 'Conflitti risolti: {count}{failed}',
  emailPhotoZipLabel: 'Altre foto ({n}) – ZIP',
  emailAllPhotosZipLabel: 'Tutte le foto ({n}) – ZIP',
  emailToneRememberedDu: "D'ora in poi al cliente si scriverà dando del tu.",
  emailToneRememberedSie: "D'ora in poi al cliente si scriverà dando del Lei.",
  gmailOutboxHint: "E-mail passata a Gmail — se l'invio si blocca, aprire brevemente l'app Gmail.",
  jobTransferKeyEmailSubject: "Chiave per il trasferimento dell'incarico",
  jobTransferKeyEmailBody:
    "La chiave per il trasferimento dell'incarico è:\n\n{key}\n\nInserirla in Zelvano al momento dell'importazione.",
  jobTransferImportMenu: 'Importa trasferimento incarico',
  jobTransferBlockInvoiceOnTransferred:
    "Questo incarico è stato trasferito a un'altra azienda, che provvede alla fatturazione. Per riprenderlo: menu ⋮ → «Revoca trasferimento».",
  subDelegationDismissConfirm:
    "Rimuovere la delega dall'elenco? Il file presso il subappaltatore resta valido.",
  subJobImportHint:
    "Importa un incarico in subappalto o un incarico trasferito (.zvx) da un'altra azienda Zelvano",
  subJobImportShort: 'Importa sub e rapporti',
  subJobFileTooLarge: 'File "{filename}" troppo grande (max 200 MB).',
  archivieren: 'Archivia',
  archivierungBestaetigung: 'Archiviare questo documento? Sarà possibile ripristinarlo in seguito.',
  bearbeiten: 'Modifica',
  deleteSubcontractorConfirm: 'Eliminare davvero il subappaltatore?',
  deleteAuftraggeberConfirm: 'Eliminare davvero il committente?',
  duplicateDeleteCopyConfirm:
    "Eliminare la copia doppia di {number}? L'altra fattura con questo numero resta.",
  endgueltigLoeschenBestaetigung:
    'Eliminare definitivamente questa voce? Non potrà essere ripristinata.',
  errorSavingDetail: 'Errore durante il salvataggio: {message}',
  savedWithoutPrice:
    'I dati sono salvati, ma non è stato possibile calcolare il prezzo. Resta {betrag}. Controllare le voci inserite.',
  jobChangedSince: 'Nel frattempo il lavoro è stato modificato. Lo controlli di nuovo.',
  editSentJobInfo: 'Il documento è stato inviato il {datum}. Le modifiche vengono registrate.',
  deleteOnlyArchives: 'Solo archiviati, non eliminati, e quindi ripristinabili: {count}',
  lockMessageDocument: 'Questo documento è bloccato e non può essere modificato.',
  whichValueTitle: 'Quale valore vale?',
  whichValueHint:
    'Nel frattempo la stessa cosa è stata modificata anche altrove. Ciò che non sceglie rimane nella cronologia.',
  whichValueYours: 'Lei',
  whichValueOtherWindow: 'altra finestra',
  whichValueDecided: '{label}: «{kept}» invece di «{lost}»',
  errorLoadingEstimate: 'Errore durante il caricamento',
  errorDeletingEstimate: "Errore durante l'eliminazione",
  errorCancellingInvoiceDetail: "Errore durante l'annullamento: {message}",
  estimateDeleted: 'Offerta eliminata',
  estimateNotFound: 'Offerta non trovata',
  externBilledClearConfirm:
    'Rimuovere il contrassegno «Fatturato esternamente»? Il rapporto risulterà di nuovo non fatturato.',
  forceSetNumberInUse:
    'Il numero {number} è già assegnato (anche le fatture annullate o archiviate occupano il proprio numero in modo permanente). Scegliere un numero libero.',
  gutschriftErfolgreich: 'Nota di credito {nummer} creata.',
  gutschriftEntwurfErstellt:
    "Nota di credito creata come bozza — il numero viene assegnato all'emissione.",
  hinweis: 'Avviso',
  invoiceDeleted: 'Fattura eliminata, incarichi collegati di nuovo liberi.',
  invoiceDeleteDraftConfirm: 'Eliminare la fattura? Gli incarichi collegati tornano liberi.',
  invoiceDeletedDraft: 'Fattura eliminata',
  invoiceNotFound: 'Fattura non trovata',
  invoiceDeleteGapBlockedEu:
    'Questa fattura non può essere eliminata: esistono già numeri di fattura più recenti. Una lacuna nella numerazione progressiva non è ammessa fiscalmente. Annullare invece la fattura — così il numero resta conservato.',
  invoiceDeleteGapWarnNonEu:
    "Attenzione: l'eliminazione lascia una lacuna nella numerazione delle fatture ({number}). Si consiglia invece l'annullamento. Eliminare comunque?",
  invoiceDeleteStornoGapBlockedEu:
    'Questa fattura annullata non può essere eliminata: esistono già numeri di fattura più recenti. Per motivi fiscali le fatture annullate devono essere conservate senza lacune.',
  invoiceKeptCancelled:
    'Annullato, ma già presso il cliente o pagato: {number}. Ciò che è uscito resta salvato con il suo numero e non può essere eliminato.',
  invoiceDeleteDraftConfirmNew: 'Eliminare questa bozza? Gli incarichi collegati tornano liberi.',
  invoiceDeleteStillBilledConfirm:
    'Eliminare {number} definitivamente? L’incarico resta fatturato, perché figura ancora su un’altra fattura.',
  invoiceDeleteNeverSentConfirm:
    'La fattura {number} non è ancora stata inviata. Eliminarla definitivamente? Gli incarichi collegati tornano liberi.',
  invoiceDeleteStornoReuseConfirm:
    'Eliminare definitivamente la fattura annullata {number}? Il numero viene liberato e riproposto alla prossima creazione.',
  kvConvertedToRapport: 'Preventivo accettato — trasferito come rapporto di lavoro {reportNumber}.',
  linkedInvoiceNewCustomer: 'La fattura {nummer} sarà poi intestata a {kunde}.',
  linkedInvoiceKeepsCustomer:
    "La fattura {nummer} resta intestata a {kunde}; solo l'importo segue l'incarico. Per un altro destinatario va annullata e creata di nuovo.",
  linkedInvoiceEditWarning:
    'Questo rapporto è collegato a una fattura. Dopo il salvataggio la fattura viene aggiornata automaticamente.',
  lockedFinancialChangeBlocked:
    'Questa modifica riguarda prezzi o importi e non può essere salvata finché la fattura {nummer} è bloccata. Usare prima «Annulla e modifica».',
  saveWithoutLocked: 'Salva senza questi dati',
  loeschen: 'Elimina',
  nachVersandBearbeitenInfo:
    'La fattura {nummer} è stata inviata per e-mail il {datum}. Le modifiche vengono registrate. La versione inviata resta conservata nella cronologia.',
  nachDruckBearbeitenInfo:
    'La fattura {nummer} è stata stampata o scaricata il {datum}. Le modifiche vengono registrate. La versione di quel giorno resta nella cronologia.',
  photoPathHealToast: 'Foto di nuovo collegate: {n}',
  photoCheckAllOk: 'Tutte le foto sono presenti',
  photoCheckMissing: 'Foto mancanti nella cartella di lavoro: {n}',
  photoCheckNoPhotos: 'Questo incarico non ha foto',
  photoCheckUnavailable: 'Cartella di lavoro non raggiungibile — impossibile controllare le foto',
  reportNumberReusedToast: '{n} (riutilizzato il numero di una bozza eliminata)',
  saved: 'Salvato con successo',
  speichernUndAktualisieren: 'Salva e aggiorna',
  stornoErfolgreich: 'La fattura {nummer} è stata annullata.',
  stornoDraftBestaetigung:
    'Impostare {nummer} su «Annullato»? Il documento potrà essere ripristinato in seguito dal menu ⋮.',
  stornoErfolgreichDokument: '{nummer} è stato annullato.',
  stornoRapportHasInvoice:
    'Questo incarico è fatturato con la fattura {nummer}. Annullare prima la fattura.',
  stornoRapportHasQuittung:
    'Per questo incarico esiste la ricevuta {nummer}. Annullare prima la ricevuta.',
  stornoDokumentNichtGefunden: 'Documento non trovato.',
  undoWriteOffConfirmTitle: 'Revocare lo stralcio?',
  undoWriteOffConfirmMessage:
    "L'importo residuo risulterà di nuovo aperto. Se il residuo è stato stralciato con una nota di credito, questa viene annullata.",
  versicherungLoeschen: 'Elimina assicurazione',
  auditNumberReused: 'Numero riutilizzato',
  auditDocument: 'Documento',
  auditContextAfterSend: "dopo l'invio",
  auditAccepted: 'Preventivo accettato → rapporto di lavoro',
  auditArchived: 'archiviato',
  auditCancelled: 'annullato',
  auditCancelledFor: 'annullato',
  auditRestored: 'ripristinato',
  auditRestoredFromCancel: 'ripristinato da «Annullato»',
  auditEditingAfterSend: "Modifica dopo l'invio",
  auditCancelAndEdit: 'Annulla e modifica',
  classifyPayloadMissing: 'Contenuto non confrontabile',
  classifyPriceFieldsChanged: 'Campi di prezzo modificati',
  classifyDocRepaired: 'Documento riparato',
  classifyFieldsChanged: 'Campi modificati',
  classifyNoChange: 'Nessuna modifica rilevante',
  verifyChain: 'Verifica integrità',
  autoSaveOverwriteTitle: "Aggiornare la cartella dell'incarico?",
  autoSaveOverwriteBody:
    "Le modifiche sono già salvate in Zelvano. Si tratta solo della copia nella cartella dell'incarico (PDF, foto, documenti):",
  autoSaveOverwriteUpdateExplain:
    'I file nella cartella vengono sostituiti dalla versione attuale. Le foto o i documenti rimossi dal rapporto vengono rimossi anche dalla cartella.',
  autoSaveOverwriteSkipExplain:
    'La cartella mantiene per ora la versione precedente; i documenti appena allegati vengono comunque archiviati. Al prossimo salvataggio Zelvano lo chiederà di nuovo.',
  autoSaveOverwriteConfirm: 'Aggiorna cartella',
  autoSaveOverwriteCancel: 'Non aggiornare',
  autoSaveOverwriteDontAskAgain:
    'Non chiedere più — aggiornare sempre la cartella automaticamente (modificabile nelle impostazioni)',
  autoSaveOverwriteInvoiceTitle: 'Aggiornare il PDF della fattura?',
  autoSaveOverwriteInvoiceBody:
    'La fattura è già salvata. Si tratta solo del file PDF nella cartella delle fatture della cartella di lavoro:',
  autoSaveOverwriteInvoiceUpdateExplain:
    'Il file PDF nella cartella viene sostituito dalla versione attuale.',
  autoSaveOverwriteInvoiceSkipExplain:
    'Il file PDF nella cartella resta per ora nella versione precedente.',
  cannotSwitchDoctypeWithSubAssigned:
    'Rimuovere prima il subappaltatore, poi cambiare il tipo di documento.',
  datePickerTitle: 'Seleziona data',
  dateResetToday: 'Reimposta alla data odierna',
  docImportUndoBannerTitle: 'Importazione applicata — non ancora salvata',
  docImportUndoBannerCounts:
    '{panels} componenti · {flags} caratteristiche · {kept} righe mantenute',
  docImportUndoBannerAction: 'Annulla importazione',
  dokumentdatum: 'Data documento',
  fullNamePlaceholder: 'Nome Cognome',
  handschriftlichUnterschreiben: 'Firma a mano',
  keinAuftraggeber: 'Nessun committente (rapporto proprio)',
  kundeBearbeiten: 'Modifica cliente',
  lockBannerTitle: 'La fattura {nummer} è bloccata',
  lockBannerEditableHint:
    'Tecnici, nota e dati del veicolo possono essere modificati e salvati — gli importi sono fissati.',
  lockBannerChangeAmounts: 'Modificare gli importi? Occorre prima annullare la fattura:',
  namePflichtError: 'Inserire nome o cognome.',
  nameEingeben: 'Inserire il nome',
  newPrivateCustomer: 'Nuovo cliente privato',
  omitFromAddressBook: 'Non salvare nella rubrica',
  parkschadenBadge: 'Parcheggio',
  peerChangedCurrentRecordBanner:
    "È disponibile un'altra versione — al salvataggio si decide quale mantenere.",
  numberLike: 'Numero, per esempio {example}',
  numberBetween: 'Numero tra {min} e {max}',
  numberAtLeast: 'Almeno {min}',
  numberAtMost: 'Al massimo {max}',
  numberWhole: 'Numero intero senza decimali',
  numberDecimals: 'Al massimo {count} decimali',
  dayLike: 'Data valida, per esempio {example}',
  withoutPrice: '{count} senza prezzo',
  customerRemoved: 'Cliente rimosso: {kunde}',
  parkDamageRemoved: 'Rimosso: {bauteil}',
  skipToDamage: 'Vai ai danni',
  skipToTotal: 'Vai al totale',
  keysTitle: 'Tasti',
  keysNextRow: 'Riga successiva',
  keysMove: 'Da cella a cella',
  keysSwitch: 'Attiva o disattiva un supplemento',
  keysTakeBack: 'Annulla quanto digitato',
  keysNextField: 'Campo successivo',
  keySpace: 'Spazio',
  pendingReInvoiceHint:
    'La fattura {nummer} è stata annullata. Al salvataggio viene creata automaticamente una nuova fattura.',
  privatBadge: 'Privato',
  privatkundeLabel: 'Cliente privato',
  rechnungStornierenHint:
    'Non viene creata una nuova fattura — la fattura resta annullata in modo definitivo.',
  remove: 'Rimuovi',
  repairDateHint: 'Impostata automaticamente con «In corso» o «Completato»',
  reparaturdatumLabel: 'Data riparazione',
  reportNumberGeneratedOnSave: '(generato al salvataggio)',
  saveAndSelect: 'Salva e seleziona',
  saveNonFinancialHint:
    'Salva solo le modifiche non finanziarie — gli importi sono bloccati dalla fattura collegata.',
  saveToContacts: 'Salva nei contatti',
  selectPricingTableHint: 'Selezionare la tabella tariffaria per questa offerta',
  selectCustomer: 'Seleziona cliente',
  selectFromAddressBook: 'Scegli dalla rubrica',
  stornierenUndBearbeiten: 'Annulla e modifica',
  stornierenUndBearbeitenHint:
    'In seguito, al salvataggio, viene creata automaticamente una nuova fattura corretta.',
  subArbeitsrapport: 'Rapporto subappalto',
  subCreateRapportBlockedShort: 'nessuna autorizzazione',
  unterschriftLoeschen: 'Elimina firma',
  arbeitsrapport: 'Rapporto di lavoro',
  dashEintraege: 'Voci',
  dashAuftraege: 'Incarichi',
  dashRepDatum: 'Data rip.',
  invoiceNumber: 'N° fattura',
  kostenvoranschlag: 'Preventivo',
  nextNumber: 'Prossimo numero',
  parkschadenrapport: 'Rapporto danni parcheggio',
  quittung: 'Ricevuta',
  rechnung: 'Fattura',
  reportNumber: 'N° rapporto',
  status: 'Stato',
  statusEntwurf: 'Bozza',
  statusAkzeptiert: 'Accettato',
  statusAbgeschlossen: 'Completato',
  statusErledigt: 'Completato',
  statusKundeUebergeben: 'Consegnato al cliente',
  statusBezahlt: 'Pagato',
  subWorkZugewiesen: 'Assegnato',
  subWorkInArbeit: 'In corso',
  subWorkErledigt: 'Completato',
  subPayOffen: 'Aperto',
  subPayAbrechnungErstellt: 'Conteggio creato',
  subPayTeilbezahlt: 'Pagato in parte',
  subPayBezahlt: 'Pagato',
  ansatz: 'Tariffa',
  austrianProfileLabel: 'Austria 2025',
  aw: 'AW',
  awListProfileName: 'Lista AW tedesca',
  damage: 'Danno',
  demontageAW: 'AW s-/montaggio',
  discountPercent: 'Sconto (%)',
  'field.steuernummer': 'Codice fiscale',
  glueTech: 'Colla',
  invoiceTitle: 'INVOICE',
  pdfOutOfScopeExportNotice:
    "Prestazione non imponibile. Il luogo della prestazione si trova all'estero (§3a cpv. 2 UStG). Il destinatario della prestazione è debitore dell'imposta nel Paese di destinazione.",
  pdfOutOfScopeExportNoticeGeneric:
    "Prestazione non imponibile. Il luogo della prestazione si trova all'estero. Il destinatario della prestazione è debitore dell'imposta nel Paese di destinazione.",
  pdfKleinunternehmerHinweisGeneric: 'IVA non esposta (regime delle piccole imprese).',
  pdfKleinunternehmerHinweis: 'IVA non esposta, in quanto piccola impresa ai sensi di {law}.',
  profileId: 'Tabella tariffaria',
  roof: 'Tetto',
  taxInvoiceTitle: 'TAX INVOICE',
  techniker: 'Tecnico',
  upexProfileName: 'Belgio (UPEX)',
  vatRate: 'Aliquota IVA',
  vat: 'IVA',
  year: 'Anno',
  zwischentotal: 'Totale intermedio',
  docImportKindSilverdat: 'Calcolo SilverDAT',
  docImportDents: 'ammaccature',
  docImportCheckAnzahl: 'Controllo ammaccature per riga: {ok} di {n} corrispondono',
  docImportCheckAnzahlNa: 'Controllo ammaccature: nessuna colonna con il numero trovata',
  docImportCheckZe: 'Riparazione senza verniciatura: {printed} secondo il documento = {read} letto',
  docImportCheckZeNa: 'Somma ZE: nessun blocco dei totali nel documento',
  docImportCheckAw: 'Controllo AW con la tabella tariffaria: {ok} righe su {n} esatte',
  docImportCheckAwNa: 'Controllo AW con la tabella tariffaria: non disponibile',
  docImportCheckAwManual:
    'Controllo AW con la tabella tariffaria: {ok} righe su {n} esatte · {m} manuali',
  docImportCheckAwAllManual:
    'Controllo AW con la tabella tariffaria: tutte le {m} righe sono inserite manualmente',
  docImportCheckAwMixed:
    'Controllo AW con la tabella tariffaria: {ok} righe su {n} esatte · {d} con altra ponderazione delle dimensioni miste',
  docImportNoteMixedSizeRule:
    "{panel}: Zelvano calcola {appAw} AW, il documento {docAw} AW. I numeri di ammaccature coincidono — i due programmi ponderano in modo diverso le classi di dimensione. La differenza rimane anche dopo l'applicazione.",
  docImportCheckPriceUnrated:
    'Controllo prezzi {rate}: {ok} righe su {n} corrispondono · {u} senza tariffa',
  docImportCheckPriceUnratedNa:
    'Controllo prezzi — righe senza tariffa attribuibile, non controllate: {n}',
  docImportNotePriceUnrated:
    'Righe di manodopera senza categoria riconoscibile: {n} ({labels}) — il prezzo non è stato confrontato con alcuna tariffa.',
  docImportCheck25: 'Righe al 25 %: {ok} di {n} corrispondono',
  docImportCheck25Na: 'Righe al 25 %: non presenti nel documento',
  docImportCheckDvnOk: 'Codici componenti (DVN): {n} di {n} attribuiti',
  docImportCheckDvnBad: 'Codici componenti (DVN): {unknown} sconosciuti, {dup} doppi',
  docImportBlockNoLsfr:
    'Nel documento non è stato trovato alcun blocco «Riparazione senza verniciatura» — non contiene numeri di ammaccature da importare.',
  docImportNoteInferredDvn:
    'Il codice componente {dvn} ({label}) è dedotto dalla regola sinistra/destra e non confermato da un modello — controllare.',
  docImportNoteRateOutOfBand:
    "{label}: {rate} CHF/h è fuori dall'intervallo plausibile ({min}–{max}) — la tariffa non viene importata.",
  docImportNoteUnrecognised: 'Righe con importo non riconosciute: {n} ({labels})',
  docImportTailgateTitle: 'Portellone — il documento prevede una sola riga',
  docImportTailgateHint:
    'Il documento tratta il portellone come UN pezzo, Zelvano come «Cofano posteriore superiore» e «inferiore». Il numero di ammaccature resta uguale con ogni scelta — gli AW no.',
  docImportTailgateUpper: 'solo parte superiore',
  docImportTailgateLower: 'solo parte inferiore',
  docImportTailgateSplit: 'suddividere',
  docImportTailgateUpperShort: 'sopra',
  docImportTailgateLowerShort: 'sotto',
  docImportSectionVehicle: 'Veicolo e lavoro',
  docImportFolderBearing: 'determina il nome della cartella',
  docImportVehicleFolderWarning:
    'Marca, modello, targa e numero di telaio determinano il nome della cartella del lavoro. Se il lavoro è già salvato, applicando questi campi la cartella viene rinominata al prossimo salvataggio — per questo qui non sono preselezionati.',
  docImportVehicleFolderWillRename:
    'La cartella del lavoro verrà rinominata al prossimo salvataggio.',
  docImportSectionReadOnlyMoney: 'Importi nel documento — letti, non importati',
  docImportNoteOtherCurrency:
    'Il documento è in {currency}, l’incarico in CHF. Perciò non viene ripreso alcun importo, tutto il resto sì.',
  docImportMoneyNotYet: 'letto, non importato in questa versione',
  docImportMoneyParts: 'Pezzi di ricambio',
  docImportMoneyNebenkosten: 'Spese accessorie',
  docImportMoneyDemontage: 'Smontaggio/montaggio (manodopera)',
  docImportMoneyKleinmaterial: 'Materiale di consumo',
  docImportMoneyKleinmaterialNote:
    'Lo calcola Zelvano — non viene mai importato (altrimenti sarebbe fatturato due volte).',
  docImportMoneyRate: 'Tariffa',
  docImportMoneyRateNote: 'Solo informativo — la tariffa del lavoro resta invariata.',
  docImportMoneyNetto: 'Costi di riparazione netti secondo il documento',
  docImportSectionMoney: 'Importi che vengono importati',
  docImportOrderAsDocument: 'Ordine come nel documento',
  docImportFremdKept: 'resta',
  docImportFremdReplaced: 'viene sostituito',
  docImportFremdNew: 'nuovo',
  docImportRabattOutcomes: 'con: {with} · senza: {without} (Δ {delta})',
  docImportNoPrice: '—',
  docImportTeileDualChecksum:
    'Documento {doc} · Zelvano {app} (arrotondamento per riga, Δ {delta})',
  docImportTeileWithPrices: 'Importare le parti con i prezzi',
  docImportTeileWithoutPricesHint:
    "Senza questa spunta l'elenco viene importato senza prezzi — il lavoro resta delegabile a un subappaltatore.",
  docImportPrepOverride:
    'Importare il tempo di preparazione {doc} AW al posto della regola ({rule} AW)',
  docImportPrepHint:
    'Un valore proprio disattiva il dimezzamento automatico con la pre-pressatura.',
  docImportPrepHasOverride:
    'Il lavoro ha già un valore proprio ({cur} AW) — questa spunta lo sovrascrive.',
  docImportFremdIdentityNote:
    'Lo s-/montaggio viene fatturato a forfait come indicato nel documento — Zelvano non lo ricalcola.',
  docImportDemontageAlwaysDiscounted:
    'Lo sconto cliente vale sempre anche per lo s-/montaggio — come nella precedente colonna s-/montaggio.',
  docImportDiscloseRendering: 'Appare sul rapporto nelle sezioni {sections}.',
  docImportDiscloseSubBlocked:
    'Non più assegnabile a un subappaltatore: {items}. Per delegare, rimuovere prima questi importi.',
  docImportTeilePricesLabel: 'Prezzi delle parti',
  docImportDiscloseGermanNames:
    '{n} nomi di posizione vengono ripresi dal documento e restano in tedesco.',
  docImportDiscloseTeileReplace:
    "Le righe esistenti in «Parti danneggiate / pezzi di ricambio» ({n}) vengono SOSTITUITE dall'elenco del documento.",
  retry: 'Riprova',
  done: 'Fatto',
  show: 'Mostra',
  hide: 'Nascondi',
  mietvertrag: 'Contratto di noleggio',
  storedDataUnreadable:
    'Non è stato possibile leggere una parte dei dati salvati. È stata messa da parte e non va persa. Controllare le impostazioni e la rubrica prima di continuare a lavorare.',
  goOnWithJob: 'Riprendi: {job}',
  discardEntries: 'Scarta i dati inseriti',
  entriesDiscarded: 'Dati inseriti scartati: {job}',
  programPartMissing:
    'Questa parte del programma non può essere caricata in questo momento. Verifichi la connessione e ricarichi la pagina.',
  programPartAwaited:
    'Questa parte del programma è ancora in arrivo. Senza connessione si apre appena questa è di nuovo disponibile.',
  databaseUnavailable:
    "La memoria di questo dispositivo non è raggiungibile. Di solito non c'è più spazio: liberare spazio e riprovare.",
  databaseLost:
    'Il browser ha dovuto eliminare il database danneggiato di questo dispositivo. I rapporti, le fatture e le foto che conteneva sono persi; i file nella cartella di lavoro non sono interessati. Controllare anche le impostazioni e la rubrica.',
  menu: 'Menu',
}
