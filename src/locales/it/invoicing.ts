/*
 * Supplies the Italian wording for creating, issuing, cancelling, crediting, paying and writing
 * off invoices, along with the default PDF texts and the labels of the audit trail. It is one flat
 * object of strings with no logic or state: a caller picks a text by key and fills in the tokens
 * in braces itself. The German module is imported as a type, so it sets which keys must exist here
 * but adds no runtime dependency. Some entries are whole sentences, while others are fragments
 * meant to be joined with other text, so their spacing and lower case matter.
 */
import type { invoicing as german } from '../de/invoicing'

/**
 * The annotation makes a missing or additional key a compile error, so a key has to be added or
 * removed in German and here together. It doesn't check wording: a token such as {nummer} or
 * {Zahlungsfrist} must keep its exact spelling, and German and English token names are mixed. With
 * freed 12 and number 15, gapFillFallbackToast reads "Il numero libero 12 non era più disponibile
 * — la fattura è stata emessa come 15." Keep the leading space in rentalAutoBilledToastSuffix and
 * rentalAutoBillExtraHint, since they follow other text. The \n pairs in the PDF texts are real
 * line breaks.
 */
export const invoicing: typeof german = {
  cannotCreditDraft:
    'Per una bozza non si può creare una nota di credito — emettere prima la fattura.',
  cannotCreditCancelled: 'Le fatture annullate non possono essere accreditate.',
  paymentCarriedOver: 'Il pagamento di {amount} vale ora per la nuova fattura.',
  paymentOfCancelled:
    'La fattura {nummer} è stata annullata nel frattempo. Registri il pagamento per la nuova fattura.',
  paymentNotCarriedOver:
    'Per {nummer} sono stati ricevuti {amount}. La nuova fattura è in un’altra valuta e non tiene conto di questo pagamento.',
  paymentReturned: 'Rimborsato',
  paymentReturnedTooMuch:
    'In quel giorno possono essere stati rimborsati al massimo {amount}: non era entrato altro.',
  paymentReturnedSince:
    'In {nummer} una parte di questo pagamento è stata nel frattempo rimborsata o passata a un’altra fattura. Rimuova lì prima la voce con il segno meno.',
  paymentReturnedByCredit: 'La nota di credito {nummer} è impostata su «Pagata». La annulli prima.',
  paymentDayAhead: 'La data di pagamento è oltre una settimana nel futuro.',
  payInvoicesNotOpen: 'Non tutte le fatture selezionate sono aperte.',
  payInvoicesQuestion: 'Registrare {count} fatture per un totale di {amount} come pagate oggi?',
  waitingPayment: '{amount} da rimborsare o da fatturare di nuovo',
  waitingPayments: 'Credito',
  waitingPaymentsTooltip: 'Ricevuto per fatture annullate: da rimborsare o da fatturare di nuovo',
  paymentOfOtherPayer:
    'Per {nummer} sono stati ricevuti {amount}. La nuova fattura va a un altro pagante e non tiene conto di questo pagamento.',
  draftBadge: 'Bozza',
  invoiceNoJobsSelected: 'Selezionare almeno un incarico.',
  invoicePrefix: 'Prefisso fattura',
  invoiceAlreadyInvoicedJobs: 'Alcuni degli incarichi selezionati sono già fatturati.',
  invoiceAnother: 'Altra fattura',
  invoiceSameCustomerRequired:
    'Fattura collettiva possibile solo per incarichi dello stesso cliente.',
  invoiceMixedVatBlocked:
    'Questi incarichi hanno aliquote diverse ({saetze}) e non possono essere riuniti in una fattura collettiva. Fatturarli separatamente.',
  invoiceMixedCurrencyBlocked:
    'Questi incarichi vengono fatturati in valute diverse ({waehrungen}) e non possono essere riuniti in una fattura collettiva. Fatturarli separatamente.',
  invoiceNumberAdvancedToast: 'Numero di fattura {number} assegnato.',
  invoiceRecalcWarning: 'Attenzione: la fattura collegata',
  invoiceRecalcWarningSuffix: 'è già stata inviata.',
  invoiceRecalcBlockedCredited:
    'La fattura collegata {number} NON è stata aggiornata automaticamente: è stata accreditata. Annullarla e crearne una nuova.',
  invoiceRecalcBlockedSplitSub:
    "La fattura collegata {number} NON è stata aggiornata automaticamente: le fatture divise con l'assicurazione e le fatture di subappalto non possono essere ricalcolate. Annullare la fattura e crearla di nuovo.",
  vatStatusTitle: 'Con o senza IVA?',
  vatStatusNowMessage:
    "{nummer} di {betrag} è senza IVA. Oggi addebita l'IVA. Che cosa deve valere ora?",
  vatStatusPastMessage:
    "{nummer} di {betrag} comprende l'IVA. Oggi non la addebita più. Che cosa deve valere ora?",
  vatStatusWithout: 'Senza IVA',
  vatStatusWith: 'Con IVA',
  invoiceDraftExistsTitle: 'La fattura esiste già',
  invoiceDraftExistsMessage:
    "Per questo incarico esiste già una fattura ({number}). Crearne comunque un'altra?",
  invoiceRecalcBlockedRentalVatFlip:
    'La fattura collegata {number} NON è stata aggiornata automaticamente: lo stato IVA è cambiato e la fattura contiene una posizione di noleggio con IVA fissata. Annullare la fattura e crearla di nuovo.',
  issueSuccessToast: 'Fattura {number} emessa.',
  issueFailedToast: 'Emissione non riuscita — riprovare.',
  issueOfflineWarn:
    'Numero di fattura assegnato senza connessione — se si usano più dispositivi, è meglio emettere le fatture con la connessione attiva.',
  issueNoVaultWarn:
    'Numero di fattura assegnato — non è configurata alcuna cartella di lavoro. Scegliere la cartella in Impostazioni → Memoria e fare di nuovo clic su «Emetti» per concludere.',
  issueVerifyFailedToast: 'Emissione incompleta — verifica del numero non riuscita. Riprovare.',
  issueStaleVaultWarn:
    'Avviso: la sincronizzazione è rimasta inattiva a lungo — i numeri di fattura sono più sicuri con una connessione attiva.',
  issueBlockedQuittung:
    'Per questo incarico esiste già una ricevuta — la fattura non può essere emessa.',
  issueAlreadyInvoicedTitle: 'Incarico già fatturato',
  issueAlreadyInvoicedMessage:
    "L'incarico {report} è già fatturato con la fattura {number}. Emettere comunque?",
  jobTransferBlockInsuranceOnJob:
    "Per gli incarichi trasferiti o condivisi l'assicurazione diretta non è disponibile.",
  pdfDefaultCompanyIntroText:
    "Gentili Signore e Signori,\nVi ringraziamo per l'incarico e ci permettiamo di fatturare la prestazione fornita.",
  pdfManualInvoiceIntroText: "Gentili Signore e Signori,\nVi ringraziamo per l'incarico.",
  pdfDefaultClosingText:
    'La fattura è pagabile entro {Zahlungsfrist} giorni. Per qualsiasi domanda restiamo volentieri a disposizione.\n\nCordiali saluti',
  pdfSubDeviationNotice: 'Nota: avviso di fine lavori inviato al committente il {datum}.',
  pdfSubDeviationNoticeModified:
    'Nota: scostamento con modifiche inviato al committente il {datum}.',
  renumberSentBlocked:
    'I documenti già inviati non vengono rinumerati — annullarli e sostituirli (rettifica della fattura).',
  subBatchMixedAuftraggeber:
    'Fattura collettiva non possibile: gli incarichi in subappalto scelti provengono da committenti diversi.',
  subBatchMixedCurrency:
    'Fattura collettiva non possibile: gli incarichi in subappalto scelti hanno valute diverse.',
  subBatchMixedSelection:
    'Fattura collettiva non possibile: gli incarichi in subappalto e i propri rapporti non si possono mescolare.',
  wirdGespeichert: 'Salvataggio…',
  zugferdRowExportInactive:
    "Per questo tipo di fattura non è disponibile l'XML ZUGFeRD. Le fatture di subappalto e le fatture parziali all'assicurazione hanno parti contraenti diverse e non consentono di creare una fattura EN 16931 valida.",
  zugferdValidationTitle: 'Esportazione ZUGFeRD — dati mancanti',
  gapFillTitle: 'Numero di fattura libero disponibile',
  gapFillBody:
    "Con l'eliminazione, il {date}, di una fattura non inviata si è liberato il numero {freed}. È possibile colmare la lacuna nella numerazione o proseguire con il prossimo numero.",
  gapFillBodyStructural:
    'Nella numerazione delle fatture manca il numero {freed} (lacuna). È possibile usarlo per questa fattura. Attenzione: se in passato il numero è già stato assegnato a un cliente, può risultarne un numero di fattura doppio.',
  gapFillUseFreed: 'Colma lacuna — usa {number}',
  gapFillUseFreedHint: 'Consigliato: la numerazione delle fatture resta senza lacune.',
  gapFillUseNext: 'Usa il prossimo numero — {number}',
  gapFillUseNextHint: 'Il numero {freed} resta per ora libero e verrà riproposto più avanti.',
  gapFillNeverAgain: 'Non proporre più questo numero',
  gapFillFallbackToast:
    'Il numero libero {freed} non era più disponibile — la fattura è stata emessa come {number}.',
  insuranceRentalIneligibleAbort:
    "Il contratto di noleggio non è più fatturabile. Controllare la scelta nella finestra dell'assicurazione.",
  insuranceRentalIssueBlocked:
    'Il contratto di noleggio {nummer} è già fatturato. Annullare prima la fattura esistente.',
  insuranceRentalAlreadyLinkedElsewhere:
    'Il contratto di noleggio {nummer} è già collegato alla fattura {andere} — la fattura {eigene} è stata emessa senza collegamento. Controllare.',
  quittungRentalAutoBillSkippedLine:
    'Il contratto di noleggio {nummer} non viene fatturato automaticamente: {grund}.',
  quittungRentalSkipReasonVatExempt: "l'incarico è esente da IVA",
  quittungRentalSkipReasonCurrency: 'valuta diversa',
  quittungRentalSkipReasonVatRate: 'aliquota IVA diversa',
  quittungRentalSkipReasonAlreadyInvoiced: 'già fatturato',
  quittungRentalSkipReasonBilledByReceipt: 'già conteggiato con ricevuta',
  quittungRentalSkipReasonDraftPending: 'esiste una bozza di fattura',
  rentalAutoBilledToastSuffix:
    ' · Auto sostitutiva (contratto di noleggio {nummer}, {betrag}) inclusa nella fattura. Se non è desiderato: annullare la fattura (senza sostituzione), adattare la modalità di pagamento, crearla di nuovo.',
  rentalAutoBillExtraHint: ' Fatturare separatamente altri {count} contratti di noleggio.',
  rentalAutoBillOpenEndedWarning:
    'Il contratto di noleggio {nummer} è ancora aperto (senza data di fine) e NON è stato incluso nella fattura. Concludere il contratto e fatturarlo separatamente.',
  rentalAutoBillBatchHint:
    'Le fatture collettive non includono automaticamente i contratti di noleggio — contratti da fatturare separatamente: {count}.',
  rentalAutoBillParkSurchargeSkipped:
    "Il contratto di noleggio {nummer} NON è stato incluso nella fattura: il rapporto contiene già un supplemento per l'auto sostitutiva (doppia fatturazione). Fatturarlo separatamente.",
  rentalAutoBillDroppedIneligible:
    'Il contratto di noleggio {nummer} NON è stato incluso nella fattura: {grund}. Fatturarlo separatamente.',
  rentalAutoAddedIssueBlocked:
    "Il contratto di noleggio {nummer} è stato nel frattempo fatturato altrove. Eliminare questa bozza e creare di nuovo la fattura — l'auto sostitutiva non verrà più inclusa.",
  abbrechen: 'Chiudi',
  cancellationReasonPlaceholder:
    'p. es. posizioni errate, cliente sbagliato, registrazione doppia…',
  confirmCancellation: 'Conferma annullamento',
  dokumentStornieren: 'Annulla documento',
  ersatzrechnungErstellen: 'Crea fattura sostitutiva',
  gutschriftStornieren: 'Annulla nota di credito',
  gutschriftFuer: 'Creare una nota di credito per la fattura {nummer}?',
  gutschriftBetragUngueltig: 'Inserire un importo valido.',
  gutschriftBetragMax: 'Importo massimo: {max}',
  gutschriftBetragMax2: 'max',
  creditReasonPlaceholder: 'ad es. correzione, reclamo, prestazione non fornita...',
  gutschriftGrund: 'Motivo della nota di credito',
  gutschriftGrundPflicht: 'Indicare il motivo.',
  creditReasonTold: 'Il cliente può leggere questo testo.',
  quittungStornieren: 'Annulla ricevuta',
  rechnungStornieren: 'Annulla fattura',
  rentalStornieren: 'Annulla contratto di noleggio',
  replacementInvoiceHint:
    'Viene creata una nuova fattura con le stesse posizioni, che può essere modificata.',
  stornoBestaetigung: 'Annullare davvero la fattura {nummer}? Questa azione è irreversibile.',
  stornoBestaetigungGutschrift:
    'Annullare davvero la nota di credito {nummer}? Questa azione è irreversibile.',
  stornoMitGutschrift:
    "Anche la nota di credito di {betrag} viene annullata. La nuova fattura chiede di nuovo l'importo intero.",
  stornoBestaetigungDokument:
    'Annullare davvero il documento {nummer}? Il documento resta conservato e può essere ripristinato dal menu ⋮.',
  stornoBestaetigungQuittung:
    'Annullare davvero la ricevuta {nummer}? Il rapporto torna allo stato «Completato».',
  stornoBestaetigungRental:
    'Annullare davvero il contratto di noleggio {nummer}? Il contratto resta conservato per tracciabilità.',
  stornogrundPflicht: "Indicare il motivo dell'annullamento.",
  teilgutschrift: 'Nota di credito parziale',
  teilgutschriftZeile: 'Nota di credito parziale',
  teilstornoZeile: 'Annullamento parziale',
  billingEmail: 'E-mail per le fatture',
  calendarTooltip: 'Calendario',
  customerAbnNumber: 'Numero ABN del cliente',
  datePlaceholder: 'GG.MM.AAAA',
  emailPlatzhalterHint: 'Segnaposto disponibili',
  manualInvoiceTitle: 'Crea fattura manuale',
  manualInvoiceNumberPreview: 'N° {nummer}',
  manualInvoiceCustomerFromBook: 'Dalla rubrica',
  manualInvoiceLineItems: 'Posizioni',
  manualInvoiceAddRow: 'Aggiungi riga',
  manualInvoiceRemoveRow: 'Rimuovi riga',
  manualInvoiceColDatum: 'Data',
  manualInvoiceColBeschreibung: 'Descrizione',
  manualInvoiceColMenge: 'Quantità',
  manualInvoiceColPreis: 'Prezzo unitario',
  manualInvoiceColTotal: 'Totale',
  manualInvoicePlaceholderDescription: 'p. es. attrezzi, prestazione…',
  manualInvoiceCurrency: 'Valuta',
  manualInvoiceIntroText: 'Testo introduttivo',
  manualInvoiceClosingText: 'Testo conclusivo',
  manualInvoicePlaceholderInsert: 'Inserisci segnaposto',
  manualInvoiceDamageTypeLabel: 'Tipo',
  manualInvoiceDamageTypeHint:
    'Contrassegna la fattura come danno da grandine o da parcheggio (badge + filtro per tipo). Appare sul PDF solo se in Documenti è attivo «Mostra tipo di danno».',
  manualInvoiceSubmit: 'Crea fattura',
  manualInvoiceReverseChargeHint:
    "Reverse charge: non viene calcolata l'IVA (UE B2B con N° IVA valido).",
  manualInvoiceReverseChargeTip:
    'Suggerimento: per il reverse charge (senza IVA) occorre indicare il N° IVA del cliente aziendale UE.',
  manualInvoiceCustomerName: 'Nome e cognome',
  manualInvoiceOutOfScopeHint:
    "Prestazione non imponibile (§3a cpv. 2 UStG): non viene calcolata l'IVA (esportazione a clienti aziendali fuori dall'UE).",
  manualInvoiceEditTitle: 'Modifica fattura manuale',
  manualInvoiceUpdate: 'Salva modifiche',
  manualInvoiceErrorNoCustomer: 'Cliente necessario (azienda o nome).',
  manualInvoiceErrorNoLines: 'Occorre almeno una riga con descrizione e importo positivo.',
  manualInvoiceErrorNegative:
    'Il totale è inferiore a zero. Ciò che viene restituito al cliente va in una nota di credito.',
  replaceOtherVersionTitle: "Sostituire l'altra versione?",
  replaceOtherVersionAction: 'Salva la mia versione',
  replaceOtherInvoiceQuestion:
    'Nel frattempo un altro dispositivo o un’altra finestra ha modificato questa fattura. Deve valere la versione di questo dispositivo? L’altra rimane nella cronologia.',
  manualInvoiceErrorCreate: 'Errore durante la creazione della fattura manuale',
  manualInvoiceAuditLabel: 'Fattura manuale',
  manualInvoiceOutOfScopeHintGeneric:
    "Prestazione non imponibile: non viene calcolata l'IVA (esportazione a clienti aziendali fuori dall'UE).",
  manualInvoiceOnlyManualEditable:
    'Solo le fatture manuali possono essere modificate in questo modo.',
  manualInvoiceEditLocked: 'La fattura è già stata inviata — modifica non possibile.',
  mwstExkl: 'escl.',
  noResults: 'Nessun cliente trovato',
  phRechnungNr: 'Numero di fattura',
  phKunde: 'Nome del cliente',
  phDatum: 'Data odierna',
  phBetrag: 'Importo',
  phFirmaName: "Nome dell'azienda",
  phZahlungsfrist: 'Termine di pagamento (giorni)',
  rechnungsdatum: 'Data della fattura',
  invoiceDamageTypeHagel: 'Danno da grandine',
  invoiceDamageTypePark: 'Danno da parcheggio',
  invoiceCategoryLabel: 'Categoria',
  invoiceCategoryPlaceholder: 'p. es. auto sostitutiva, pulizia…',
  invoiceCategoryRenameConfirm:
    'Rinominare la categoria «{old}» in «{new}»? Fatture da adattare: {count}.',
  invoiceCategoryRenameMergeConfirm:
    '«{new}» esiste già — le categorie vengono unite. Fatture da adattare: {count}.',
  invoiceCategoryChangeTitle: 'Modifica categoria',
  invoiceCategoryChangeHint:
    "Solo il badge nell'elenco delle fatture — non appare sul PDF né nelle analisi.",
  invoiceCategoryChangeClear: 'Rimuovi categoria',
  invoiceTypeMix: 'Misto',
  invoiceTypeManual: 'Manuale',
  invoiceCategoryGroupLabel: 'Categorie',
  manualChfNoteLabel: 'Nota (facoltativa)',
  manualChfNotePlaceholder: 'p. es. estratto conto 12.03.2026, cambio 0.94',
  manualChfClear: 'Rimuovi voce',
  paymentReceivedTitle: 'Registra pagamento ricevuto',
  paymentReceivedIntro:
    "Registrare l'importo effettivamente ricevuto. Per le fatture all'assicurazione: importo secondo il conteggio dell'assicurazione.",
  paymentAmountLabel: 'Importo ricevuto',
  paymentDateLabel: 'Data del pagamento',
  paymentNoteLabel: 'Nota (facoltativa)',
  paymentNotePlaceholder: 'p. es. riduzione assicurazione: verniciatura non riconosciuta',
  paymentNoDifference: "Nessuna differenza — ricevuto l'importo completo",
  paymentClear: 'Rimuovi voce',
  writeOffTitle: 'Stralcia importo residuo',
  writeOffIntro:
    "Chiudere l'importo residuo aperto — p. es. una riduzione dell'assicurazione accettata o un importo inesigibile. L'importo della fattura resta invariato.",
  writeOffAmountLabel: 'Importo da stralciare',
  writeOffAmountExceedsHint: "L'importo non può superare il residuo aperto.",
  writeOffReasonLabel: 'Motivo',
  writeOffReasonAssessment: 'Riduzione accettata (perizia)',
  writeOffReasonRateCap: 'Limite della tariffa oraria',
  writeOffReasonBetterment: 'Deduzione «nuovo per vecchio»',
  writeOffReasonGoodwill: 'Gesto commerciale',
  writeOffReasonUncollectible: 'Inesigibile (perdita su debitori)',
  writeOffTreatmentLabel: 'Contabilizzazione',
  writeOffTreatmentCredit: 'Nota di credito',
  writeOffTreatmentExpense: 'Stralcio / perdita su debitori',
  writeOffVatNoteCredit: 'Riduce la fattura incl. {tax}.',
  writeOffVatNoteExpense: 'Contabilizzato come costo; {tax} non viene recuperata.',
  writeOffReversed: 'Stralcio revocato',
  auditInvoiceCategoryChanged: 'Categoria modificata',
  auditInvoiceDamageTypeChanged: 'Tipo modificato',
  auditPaymentRecorded: 'Pagamento ricevuto',
  auditPaymentCleared: 'Pagamento ricevuto rimosso',
  auditCreated: 'creato',
  auditEdited: 'modificato',
  auditContextInvoiced: 'fatturato',
  auditReplacementCreated: 'Fattura sostitutiva creata',
  auditReplacesFor: 'per',
  auditReplacesStorniert: 'annullata',
  auditManualLocalAmountRemoved: 'Importo in {currency} rimosso',
  auditManualLocalAmount: 'Importo manuale in {currency}',
  auditJobs: 'Incarichi',
  auditCredited: 'accreditata',
  auditCreditNote: 'Nota di credito',
  auditSplitInvoice: 'Fattura divisa',
  auditInsuranceInvoice: "Fattura all'assicurazione",
  auditInsurance: 'Assicurazione',
  auditCustomer: 'Cliente',
  auditSubInvoice: 'Fattura di subappalto',
  auditInvoiceNotFound: 'Fattura non trovata.',
  auditSplitInvoiceError: 'Errore durante la creazione della fattura divisa',
  auditSubInvoiceError: 'Errore durante la creazione della fattura di subappalto',
  auditSubAgreedPercentSet: 'Quota concordata registrata',
  auditShortfallWrittenOff: 'Importo residuo stralciato',
  auditIssued: 'emessa',
  auditMietvertragAutoBilled: 'Contratto di noleggio incluso automaticamente nella fattura',
  auditMietvertragAutoBillSkipped:
    'Contratto di noleggio non incluso automaticamente nella fattura',
  duplicateRenumberedAudit: 'Doppione rinumerato',
  saving: '...',
  keineKundenGefunden: 'Nessun cliente trovato',
  invoiceChangedSince: 'La fattura è stata modificata nel frattempo. Si prega di ricontrollarla.',
  invoiceMissingData: 'Sulla fattura manca ancora:',
  invoiceJobCancelled: '{nummer} è annullato. Ripristinarlo prima di fatturarlo.',
  remindCustomer: 'Sollecita',
  creditedInvoiceKeepsJob:
    'La fattura è stata accreditata. Il lavoro può essere rifatturato solo dopo l’annullamento della fattura.',
  invoiceDeleteCredited:
    'La nota di credito {number} si riferisce a questa fattura. Annulli prima la nota di credito.',
  auditJob: 'Incarico',
  invoiceTableDeducted: 'Deduzioni',
  invoiceTableDeductedTooltip: 'Note di credito e perdite su crediti',
  linkedInvoiceStays:
    'La fattura {nummer} è accreditata o suddivisa e resta com’è, anche se l’importo dell’incarico cambia.',
  invoiceChangedAfterSend:
    'La fattura {number} è stata adeguata. Il cliente ha ancora quella precedente.',
  principalBillStays:
    'La fattura {nummer} al committente resta com’è finché non la sostituisce in «Incarico in subappalto».',
}
