/*
 * Holds the Italian wording for job files that pass between businesses: subcontract jobs and their
 * completion reports, forwarded jobs, corrections, full or shared transfers, and the exported job
 * package with its readme. Like the invoicing texts it is a flat object of strings, typed by its
 * German counterpart through an import that vanishes at compile time. Many entries come in
 * families for one dialog, with a title, a body, a confirm label and the reasons an import is
 * blocked, so a change of term in one usually has to be carried through its neighbours.
 */
import type { jobFiles as german } from '../de/jobFiles'

/**
 * Some texts depend on each other or on values set elsewhere. jobTransferPlainEmailBody quotes
 * «Cifratura del file», the value of jobTransferEncrypt, so rename both together.
 * subForwardTermsPercentInvalid states the range 1 to 100 as plain text, which won't follow a
 * changed limit. With percent 80 and days 30, subForwardTermsPreview gives "80 % dell'importo
 * netto · termine di pagamento 30 giorni"; subForwardTermsPreviewOne exists for the singular
 * "giorno". In subUpdateInvoiceAffectedHint no space precedes {number}, so the inserted value must
 * bring its own separator, and an empty one leaves the sentence intact. File names and key
 * prefixes inside the texts are literal and not for translation.
 */
export const jobFiles: typeof german = {
  subImportShareOlderVersionWarning:
    "Il subappaltatore lavora con una versione più vecchia del programma ({sender}), che non conosce la quota del materiale di consumo. Il conteggio contiene probabilmente l'intero materiale di consumo; verificare l'importo prima del pagamento.",
  subSenderUnprovenTitle: 'Mittente non verificato',
  subSenderUnproven:
    'Per {company} è salvata qui una chiave, ma questo file non è cifrato con essa. Potrebbe provenire da qualcun altro. Chieda al mittente prima di accettarlo.',
  subOlderFileWarning:
    "Questo file è più vecchio dello stato che questo rapporto ha già — l'importazione lo riporta allo stato precedente.",
  subReportReplacesWarning:
    "Ha modificato questo rapporto dall'ultimo scambio — l'importazione sostituisce lavoro e foto con la versione del subappaltatore. I Suoi prezzi e i Suoi dati sul veicolo restano.",
  subSelfImportWarning:
    'Questo file proviene dalla propria installazione. Un incarico non può essere inviato a sé stessi.',
  subImportNewerVersionWarning:
    "Questo file è stato creato con una versione più recente del programma ({sender}; qui: {own}). L'importazione funziona, ma alcuni dati nuovi potrebbero non essere visualizzati.",
  subFertigmeldungImportConfirm: 'Accetta avviso di fine lavori',
  subOriginalReport: 'Incarico originale',
  subReportPriceHere: "L'incarico costerà poi qui {after} invece di {before}.",
  subReportForOlderOrder:
    "Il rapporto risponde a un incarico precedente, non all'ultimo che ha inviato.",
  subReportOfPaidOrder:
    "Il rapporto riguarda l'incarico precedente, già pagato. Il nuovo incarico resta aperto.",
  subReportKeepsEntries: 'Questi dati restano come sono qui:',
  subReportOtherEntry: '{own} (nel rapporto {reported})',
  subAuftraggeberCustomerInformedLine: 'Cliente informato',
  subDuplicateWarning: 'Questo incarico è già stato importato',
  subDelegationCardTitle: 'Delega — rilevare il danno sul posto',
  subDelegationImportHint:
    "Con l'importazione vengono ripresi committente e cliente. Creare poi un nuovo rapporto per questo committente — il cliente è pronto nella rubrica.",
  subDelegationImportConfirm: 'Accetta delega',
  subJobImportTitle: 'Importa incarico in subappalto',
  subJobImportConfirm: 'Importa',
  subJobDetails: "Dettagli dell'incarico",
  subCompletionImportTitle: 'Importa avviso di fine lavori',
  subCompletionFrom: 'Scostamento ricevuto da',
  subCompletionImportConfirm: 'Accetta scostamento',
  subRapportUnchangedHeadline: 'Incarico concluso — nessun adattamento',
  subRapportUnchangedSubtext: 'Il rapporto è identico a quello inviato.',
  subRapportModifiedHeadline: 'Incarico concluso — con adattamenti',
  subRapportModifiedSubtext: 'Il subappaltatore ha modificato il rapporto. Controllare.',
  subUpdateImportTitle: 'Aggiornamento di un incarico esistente',
  subUpdateImportBody:
    "Già importato come {number} — l'importazione aggiorna questo rapporto all'ultimo stato.",
  subUpdateImportInvoiceHint:
    "Avviso di fine lavori con fattura — l'incarico viene contrassegnato come «Completato».",
  subUpdateInvoiceAffectedHint:
    "Fattura interessata{number} — controllare dopo l'importazione (annullamento/nota di credito a mano).",
  subKeyDecryptLabel: 'Questo file è cifrato',
  subKeyWrong: 'Chiave errata. Riprovare.',
  subKeyDecryptBtn: 'Decifra',
  subKeyPlaceholder: 'PDR-… (ricevuta dal committente)',
  subForwardImportTitle: 'Incarico inoltrato',
  subForwardFrom: 'Inoltrato da',
  subForwardAuftraggeberCard: 'Committente',
  subForwardAuftraggeberHint:
    "Il rapporto viene importato come incarico in subappalto per questo committente — il conteggio avviene con il committente, non con l'azienda che ha inoltrato.",
  subForwardConflictOwn:
    'Il rapporto {number} proviene da questa azienda, che lo ha inoltrato. Usare «Revoca inoltro» sul rapporto archiviato.',
  subForwardNumberConflict:
    "Il numero di rapporto {number} esiste già in questa azienda — l'incarico non può essere importato qui.",
  subForwardStandingTermsTitle: 'Compenso — condizioni esistenti',
  subForwardStandingTermsBody: 'Vengono riprese le condizioni esistenti con {auftraggeber}.',
  subForwardReferenceTitle: 'Condizioni di {sub} (solo per informazione)',
  subForwardImportConfirm: 'Accetta incarico',
  subForwardTermsTitle: 'Compenso concordato con il committente',
  subForwardTermsBody:
    "Su questo dispositivo non sono registrate condizioni per {auftraggeber}. Inserire la quota concordata prima di accettare l'incarico.",
  subForwardTermsPercentLabel: "Quota (% dell'importo netto)",
  subForwardTermsDaysLabel: 'Termine di pagamento (giorni)',
  subForwardTermsPercentInvalid: 'Indicare una quota tra 1 e 100 %.',
  subForwardTermsPreview: "{percent} % dell'importo netto · termine di pagamento {days} giorni",
  subForwardTermsPreviewOne: "{percent} % dell'importo netto · termine di pagamento {days} giorno",
  subCorrectionImportTitle: 'Correzione del committente',
  subCorrectionImportConfirm: 'Applica correzione',
  subCorrectionImportInvoiceConfirm: 'Importa e aggiorna fattura',
  subCorrectionFrom: 'Correzione di',
  subCorrectionTargetTitle: 'Aggiorna il rapporto {number}',
  subCorrectionTargetBody:
    "Il committente ha adattato il rapporto — l'importazione riporta le modifiche nel proprio rapporto.",
  subCorrectionLocalEditsWarning:
    "Dall'ultimo invio questo rapporto è stato modificato localmente — l'importazione sostituisce le modifiche locali con lo stato del committente.",
  subCorrectionNoTargetHint:
    'In questa azienda non è stato trovato un rapporto corrispondente a questa correzione ({number}).',
  subCorrectionInvoiceTitle: 'Fattura al committente',
  subCorrectionInvoiceAutoBody:
    'Fattura {number}: {old} → {new} (annullamento + fattura sostitutiva)',
  subCorrectionInvoiceMultiJob:
    'La fattura sostitutiva ricalcola tutti i rapporti di questa fattura: {numbers}',
  subCorrectionInvoiceManualBody: 'La fattura non viene adattata automaticamente.',
  subCorrectionInvoiceDelta:
    'Finora {old} — con la correzione risulta {new}. In seguito annullare la fattura o creare una nota di credito a mano.',
  subCorrectionInvoiceReasonCancelled: 'La fattura è già annullata.',
  subCorrectionInvoiceReasonPaid:
    'Per la fattura è già registrato un pagamento — non viene annullata automaticamente.',
  subCorrectionInvoiceReasonJobMissing: 'Un rapporto di questa fattura non è stato trovato.',
  subCorrectionInvoiceReasonZeroLine:
    'Una riga della fattura risulterebbe 0.00 — chiarire prima il compenso.',
  subCorrectionInvoiceReasonBatchGate:
    'La fattura non può essere ricreata automaticamente (p. es. valute diverse).',
  subTermsUpdateCardTitle: 'Aggiornamento delle condizioni',
  subTermsUpdateCardBody:
    "{company} ha adattato il compenso per gli incarichi futuri. Con l'importazione vengono riprese solo queste condizioni — non nasce alcun nuovo incarico e i rapporti esistenti restano invariati.",
  subTermsUpdateImportConfirm: 'Applica condizioni',
  mehrereBetriebeCorrectionNoMatchHint:
    "In questa azienda non c'è un rapporto corrispondente a questa correzione. Forse appartiene all'altra azienda.",
  mehrereBetriebeCorrectionArchivedHint:
    "Il rapporto corrispondente è archiviato in questa azienda — ripristinarlo e importare di nuovo. Oppure il file appartiene all'altra azienda.",
  mehrereBetriebeForwardConflictHint:
    "Il numero di rapporto esiste già in questa azienda. Forse l'inoltro è destinato all'altra azienda.",
  mehrereBetriebeCurrentBadge: 'Azienda attuale',
  mehrereBetriebeCompletionNoMatchHint:
    "In questa azienda non c'è un incarico corrispondente a questo avviso di fine lavori. Forse appartiene all'altra azienda.",
  mehrereBetriebeDefaultLabel: 'Azienda standard',
  mehrereBetriebeOpenFileTitle: 'In quale azienda aprire?',
  mehrereBetriebeOpenFileHint:
    "Su questo computer sono configurate più aziende. Scegliere l'azienda a cui è destinato questo file.",
  mehrereBetriebeOpenFileAction: 'Apri in «{label}»',
  mehrereBetriebeOpenFileWrongKeyHint:
    "Nessuna chiave salvata è adatta. Se questo file è destinato all'altra azienda, aprirlo lì — la chiave adatta è forse registrata in quella. Altrimenti inserire qui sotto la chiave ricevuta.",
  mehrereBetriebeOpenFileError:
    "Impossibile avviare l'altra azienda. Aprirla manualmente e importare lì il file.",
  subBaseNetAfterDiscount: 'netto dopo lo sconto (senza IVA)',
  tage: 'giorni',
  parkSurchargesTotal: 'Totale supplementi',
  perHourShort: 'h',
  withInvoice: 'con fattura',
  analyzing: 'Analisi del file…',
  importieren: 'Importa',
  fotos: 'Foto',
  jobTransferExportTitle: 'Trasferisci incarico',
  jobTransferRecipientLabel: 'Destinatario (solo a uso interno)',
  jobTransferRecipientPlaceholder: 'p. es. Carrozzeria Esempio SA',
  jobTransferEncrypt: 'Cifratura del file',
  jobTransferSignatureNote:
    'Firme dei clienti, verbale di consegna, fatture e note interne NON vengono trasferiti.',
  jobTransferEmailSubject: 'Trasferimento incarico',
  jobTransferEmailBody:
    "In allegato trova l'incarico {nr}. Importi il file .zvx allegato in Zelvano — l'incarico appare come Suo, con il Suo numero e la Sua carta intestata.",
  jobTransferDoneFull: 'Incarico {nr} trasferito — la riga è ora bloccata.',
  jobTransferDoneShared: 'Incarico {nr} condiviso — la propria copia resta attiva.',
  jobTransferImportTitle: 'Accetta incarico',
  jobTransferFrom: 'Da',
  jobTransferOriginalNumber: 'Numero presso il mittente',
  jobTransferSenderTotal: 'Totale generale presso il mittente',
  jobTransferPhotoCountMismatch: 'Il file contiene {have} foto, ne erano annunciate {want}.',
  jobTransferSharedNote:
    "Incarico condiviso: ogni azienda fattura la propria parte. Creare per questo una fattura manuale — «Crea fattura» fatturerebbe l'intero importo.",
  jobTransferKeyPlaceholder: "PDR-… (ricevuta dall'azienda che trasferisce)",
  jobFileDamaged:
    'Il file «{filename}» è danneggiato o incompleto. Chieda che Le venga inviato di nuovo.',
  jobFileUnreadable:
    'Il file «{filename}» non può essere letto. Forse è stato spostato o eliminato.',
  jobTransferInvalidFile: 'File non valido',
  jobTransferIsSubFileTitle: 'Questo è un incarico in subappalto',
  jobTransferIsSubFileBody:
    'Questo file è un incarico in subappalto, non un trasferimento di incarico. Aprirlo tramite la posta in arrivo dei subappalti.',
  jobTransferImported: 'Incarico accettato come {nr}.',
  jobTransferIsTransferFile: 'Questo è un trasferimento di incarico',
  jobTransferIsTransferFileHint:
    'Questo file non è un incarico in subappalto, ma un incarico trasferito. Viene importato come incarico proprio, con il proprio numero e la propria carta intestata.',
  jobTransferOpenImport: 'Apri trasferimento',
  jobTransferModeTitle: 'Tipo di trasferimento',
  jobTransferModeFull: 'Trasferisci interamente',
  jobTransferModeFullHint:
    "L'altra azienda assume l'incarico e lo fattura al 100 %. Il proprio incarico passa a «Trasferito» e viene bloccato.",
  jobTransferModeShared: 'Condividi con un partner',
  jobTransferModeSharedHint:
    'Entrambe le aziende lavorano sul veicolo e fatturano la propria parte. Il proprio incarico resta attivo. Per la propria parte si crea una fattura manuale.',
  jobTransferMessageLabel: 'Messaggio al destinatario (facoltativo)',
  jobTransferMessagePlaceholder: 'p. es. mancano ancora le foto del tetto, le invio domani.',
  jobTransferMessageHint:
    "Viene mostrato al destinatario durante l'importazione. Viaggia nel file — quindi in chiaro, se l'esportazione non è cifrata.",
  jobTransferEncryptOn: 'attiva',
  jobTransferEncryptOff: 'disattivata',
  jobTransferEncryptHint:
    'La chiave va inviata al destinatario SEPARATAMENTE — mai nella stessa e-mail del file.',
  jobTransferKeyByEmail: 'Invia chiave per e-mail',
  jobTransferKeyRegenerate: 'Genera di nuovo',
  jobTransferKeyRegenerateHint: "La chiave precedente apre il file che l'azienda partner ha già.",
  jobTransferKeyReused: 'Chiave precedente — apre anche il file già trasferito.',
  jobTransferBlockNotFound: 'Incarico non trovato.',
  jobTransferBlockDocType: 'Si possono trasferire solo preventivi e rapporti di lavoro.',
  jobTransferBlockSubRelated:
    "Gli incarichi in subappalto non possono essere trasferiti — per questi c'è l'inoltro del subappalto.",
  jobTransferBlockInvoiced: 'Per questo incarico esiste già una fattura.',
  jobTransferBlockReceipted: 'Questo incarico è già stato concluso con una ricevuta.',
  jobTransferBlockStatus: "In questo stato l'incarico non può essere trasferito.",
  jobTransferBlockInsurance:
    'Per questo incarico è in corso una procedura di assicurazione diretta. Trasferimento e condivisione non sono previsti — concludere o interrompere la procedura.',
  jobTransferBlockRegionTitle: 'Altra regione',
  jobTransferBlockRegionBody:
    "Questo file proviene dalla regione {from}, questo dispositivo lavora in {to}. Gli importi passerebbero a un altro arrotondamento — l'importazione è quindi bloccata.",
  jobTransferBlockCurrencyTitle: 'Altra valuta di fatturazione',
  jobTransferBlockCurrencyBody:
    "Il mittente conteggia i danni da grandine con questa tabella prezzi in una valuta diversa da quella di questo dispositivo. Al primo salvataggio l'incarico cambierebbe valuta e arrotondamento — l'importazione è quindi bloccata. Allineare l'impostazione «Valuta di fatturazione tabelle svizzere (VFFS / Zurigo)».",
  jobTransferBlockSelfTitle: 'Questo è il proprio file di trasferimento',
  jobTransferBlockSelfBody:
    "Questo file è stato creato da questa azienda. Per riprendere l'incarico usare «Revoca trasferimento» nel menu ⋮ della riga — un'importazione creerebbe una seconda copia con un nuovo numero.",
  jobTransferBlockDuplicateTitle: 'Già importato',
  jobTransferBlockDuplicateBody: 'Questo trasferimento è già stato importato come {nr}.',
  jobTransferBlockVersionTitle: 'Serve una versione più recente del programma',
  jobTransferBlockVersionBody:
    'Questo file è stato creato con una versione più recente di Zelvano. Aggiornare il programma.',
  jobTransferWarnRental:
    'Per questo incarico esiste un contratto di noleggio aperto ({nr}). NON viene trasferito e resta in questa azienda.',
  jobTransferWarnAlready:
    'Questo incarico è già stato trasferito o condiviso. Una nuova esportazione sostituisce la chiave salvata — quella precedente è già inserita qui sotto.',
  jobTransferWarnSameJob:
    'Esiste già un incarico per questo veicolo e questo cliente ({nr}). Verificare che si tratti davvero di un secondo incarico.',
  jobTransferConfirmTitle: 'Trasferire il file?',
  jobTransferConfirmBody:
    "Il file è stato effettivamente salvato o inviato? L'incarico passa ora a «Trasferito» e viene bloccato.",
  jobTransferConfirmYes: 'Sì, trasferisci',
  jobTransferPlainEmailTitle: 'Inviare in chiaro?',
  jobTransferPlainEmailBody:
    "Il file contiene nome del cliente, indirizzo e l'intero danno e viene inviato per e-mail senza cifratura. In alternativa aprire «Cifratura del file» e inviare la chiave separatamente.",
  jobTransferPlainEmailYes: 'Invia comunque',
  jobTransferCustomerTitle: 'Cliente',
  jobTransferCustomerLink: 'Collega a un cliente esistente',
  jobTransferCustomerMaybe: 'Potrebbe essere questo cliente?',
  jobTransferCustomerSpellingNote: 'grafia diversa',
  jobTransferCustomerSimilarNote: 'nome simile — controllare',
  jobTransferCustomerAmbiguous: 'più clienti con questo nome — controllare',
  jobTransferCustomerCreate: 'Crea come nuovo cliente',
  jobTransferCustomerNone: 'Importa senza cliente',
  jobTransferCustomerNoneHint: "Assegnarlo in seguito nell'incarico.",
  jobTransferRevertConfirm:
    "L'incarico torna libero e può essere modificato e fatturato qui. Assicurarsi che l'altra azienda NON lo abbia accettato — altrimenti nascono due fatture per la stessa riparazione.",
  jobTransferRevertDone: "Trasferimento revocato — l'incarico è di nuovo libero.",
  jobTransferRevertSharedConfirm:
    "Il contrassegno «Condiviso» viene rimosso. L'incarico non è mai stato bloccato e resta invariato — verificare però che l'azienda partner non abbia effettivamente ricevuto il file.",
  jobTransferRevertSharedDone: 'Condivisione revocata — il contrassegno è stato rimosso.',
  auditTransferredOutFull: 'Incarico trasferito interamente',
  auditTransferredOutShared: 'Incarico condiviso con un partner',
  auditTransferredIn: 'Trasferimento accettato',
  timelineEventTransferredOut: 'Incarico trasferito',
  timelineEventTransferredIn: 'Trasferimento accettato',
  timelineEventTransferReverted: 'Trasferimento revocato',
  jobPackageExportMissingAttachments:
    "Pacchetto creato — allegati non leggibili: {n} (manca l'accesso alla cartella dell'incarico).",
  jobPackageExportWithWarnings: 'Pacchetto creato — avvisi nel file README.txt dello ZIP.',
  jobPackageExportFailed: 'Esportazione non riuscita.',
  jobPackageReadmeTitle: 'Zelvano — Pacchetto incarico',
  jobPackageReadmeCreated: 'Creato il',
  jobPackageReadmeReport: 'N° rapporto',
  jobPackageReadmeCustomer: 'Cliente',
  jobPackageReadmeVehicle: 'Veicolo',
  jobPackageReadmePlate: 'Targa',
  jobPackageReadmeVin: 'N° telaio',
  jobPackageReadmeDate: 'Data',
  jobPackageReadmeStatus: 'Stato',
  jobPackageReadmeRegion: 'Regione',
  jobPackageReadmeContents: 'Contenuto',
  jobPackageReadmeNotes: 'Avvisi',
  jobPackageReadmePhotos: 'Foto',
  jobPackageReadmeAttachments: 'Allegati',
  jobPackageReadmeHistory: 'voci di attività',
  jobPackageReadmeAttachmentsMissing:
    "Allegati non leggibili: {n} (manca l'accesso alla cartella dell'incarico o file non trovato).",
  jobPackageReadmeChainValid: 'Catena hash verificata',
  jobPackageReadmeChainInvalid: 'Catena hash non valida dalla voce {id}',
  jobPackageReadmePdfFallback: 'Conversione in PDF non riuscita — HTML allegato',
  jobPackageReadmeReportFailed: 'Impossibile generare il rapporto',
  jobPackageReadmeGenerated: 'Creato con Zelvano',
  subStateZugewiesen: 'assegnato',
  subStateInArbeit: 'in corso',
  subStateOffen: 'aperto',
  subStateBezahlt: 'pagato',
  subStateStorniert: 'annullato',
}
