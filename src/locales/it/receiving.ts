/*
 * Holds the Italian wording for jobs passed between a client firm and its subcontractors:
 * forwarding a report, sending completion notices and invoices, importing corrections, and the
 * matching audit and timeline entries. It is a plain object of strings with no logic, so choosing
 * a text and filling its braces is left to the code that reads it. The German object is imported
 * as a type only, which is erased on compilation, so this module loads no German text at run time.
 * That type fixes which keys must exist here, while the wording itself is free.
 */
import type { receiving as german } from '../de/receiving'

/**
 * The annotation makes a missing or extra key a compile error, so keys have to change together
 * with the German object. Placeholders get no such check, because a misspelled {sub} is still a
 * string. Their names are case-sensitive and vary between entries, for example {company} and
 * {AuftraggeberCompany}, so copy them exactly. Percent signs belong to the text: a {vatRate} of
 * 8.1 reads "IVA 8.1 %", and a value carrying its own sign would double it. Entries ending in "a"
 * or "da", such as auditSubImported, are openings that need a name after them. The \n\n pairs
 * separate the paragraphs of the customer e-mail.
 */
export const receiving: typeof german = {
  externBilledModalTitle: 'Contrassegna come fatturato',
  externBilledModalText:
    "Il rapporto viene contrassegnato come fatturato senza una fattura nell'app — p. es. perché è stato fatturato con una fattura manuale o esternamente. La motivazione viene salvata nella cronologia.",
  externBilledReasonLabel: 'Motivazione',
  externBilledReasonPlaceholder:
    'p. es. fattura manuale MR-12 — veicolo diviso 50/50 con il partner',
  externBilledConfirm: 'Contrassegna',
  subForwardModalTitle: 'Inoltra a un altro sub',
  subForwardModalBody:
    "L'incarico di {auftraggeber} viene inoltrato a un'altra azienda, che prende in carico il rapporto e conteggia direttamente con il committente; il proprio rapporto viene archiviato.",
  subForwardRecipientTitle: 'Destinatario',
  subForwardModeContact: 'Dai contatti',
  subForwardModeManual: 'Inserisci a mano',
  subForwardPickContact: 'Scegli subappaltatore…',
  subForwardManualCompany: 'Azienda',
  subForwardManualEmail: 'E-mail',
  subForwardSaveContact: 'Salva come contatto',
  subForwardSaveContactHint:
    'La chiave di cifratura viene salvata — il prossimo inoltro a questa azienda richiede un solo clic.',
  subForwardNotifyAuftraggeber: 'Avvisa {auftraggeber}',
  subForwardNotifyAuftraggeberHint:
    "Dopo l'invio si apre una seconda e-mail al committente che annuncia l'inoltro (senza file allegato).",
  subForwardEncryptedAufHint:
    'Il collegamento con il committente è cifrato. La chiave NON viene inoltrata — la nuova azienda invia dapprima senza cifratura, finché il committente non configura con essa una propria chiave.',
  subForwardNoEmailHint:
    'Questo contatto non ha un indirizzo e-mail — è possibile solo scaricare il file.',
  subForwardFileOut:
    'Il file è stato davvero salvato o inviato? Il rapporto viene ora archiviato e appartiene poi a {sub}.',
  subForwardDownloadBtn: 'Scarica file',
  subForwardSendBtn: 'Invia per e-mail',
  subSendFailed: 'Invio non riuscito',
  subSendOriginatedRapportAndInvoice: 'Informa committente e invia fattura',
  subSendRapportToCustomer: 'Invia rapporto al cliente',
  subSendDeviationAndInvoice: 'Invia scostamento e fattura',
  subSendInvoiceNoDeviation: 'Nessuno scostamento — invia fattura',
  subPermNoCustomerContactSub: 'Nessun contatto con il cliente — lo informa il committente',
  subPermNoCustomerContactSubShort: 'Il committente informa il cliente',
  subBaseNetShort: 'netto',
  subAuftragModalTitle: 'Incarico in subappalto',
  subCompleteJob: 'Concludi incarico',
  subChangeNoteRequired: 'Descrivere che cosa è stato modificato (campo obbligatorio).',
  subChangeNotePlaceholder: "p. es. trovata un'altra ammaccatura sul tetto, 3 AW in più",
  subInvoiceCreated: 'Fattura creata',
  subDownloadCompletion: 'Scarica',
  subCustomerNotifiedBadge: 'Cliente informato',
  subAuftraggeberNotifiedBadge: 'Committente informato',
  subCustomerNotYetNotifiedBadge: 'Cliente non ancora informato',
  subAuftraggeberNotYetNotifiedBadge: 'Committente non ancora informato',
  subResendInvoiceToAuftraggeber: 'Invia di nuovo la fattura al committente',
  subResendInvoiceTooltip:
    "Se l'e-mail non è arrivata — viene riutilizzata la fattura esistente, nessun nuovo documento.",
  subCloseModal: 'Chiudi',
  subAfterDiscount: 'dopo lo sconto',
  subForwardedFromLine: 'Inoltrato da {sub}',
  subForwardedToLine: 'Inoltrato a {sub}',
  subAgreedAmountManualHint:
    "Il modello di compenso del committente non dà alcun importo per questo incarico. Inserire l'importo concordato con il committente — viene usato per fattura e conteggio e inviato al committente con il rapporto.",
  subAgreedAmountSave: 'Applica importo',
  subAgreedTerms: 'Condizioni concordate',
  subInformParties: 'Informa committente e cliente',
  subInformAuftraggeber: 'Informa committente',
  subInformAuftraggeberTooltip:
    "Invia rapporto + .zvx al committente — la fattura segue alla conclusione dell'incarico.",
  subForwardActiveHint: 'Questo rapporto è stato inoltrato a {sub} e archiviato.',
  subForwardRevokeBtn: 'Revoca inoltro',
  subForwardUnarchivedWarn:
    "Il rapporto non è più archiviato, ma l'inoltro è ancora attivo — le azioni sugli importi chiedono conferma.",
  subForwardOpenBtn: 'Inoltra a un altro sub',
  subForwardBlockedImported:
    'Si possono inoltrare solo i propri rapporti (creati per il committente) — questo è stato assegnato dal committente.',
  subForwardBlockedInvoiced: "Già fatturato — l'inoltro non è più possibile.",
  subForwardBlockedChained:
    'Questo incarico è già stato inoltrato a questa azienda — un ulteriore inoltro non è possibile.',
  aufRateCaptureTitle: 'Registra tariffe del committente',
  aufRateCaptureBody:
    'Per questo committente non ci sono ancora tariffe. Inserirle una volta sola — il rapporto viene calcolato con queste tariffe.',
  aufDetailsChanged: 'I dati del committente sono cambiati',
  aufFieldCurrent: 'Attuale',
  aufFieldNew: 'Nuovo',
  aufAcceptChanges: 'Aggiorna',
  aufIgnoreChanges: 'Ignora',
  aufRegionMismatchWarning:
    'La regione {auftraggeberRegion} è diversa dalla propria regione {userRegion}. Il rapporto viene calcolato con le tariffe del committente ({currency}, IVA {vatRate} %).',
  aufRegionMismatchTitle: 'Regione diversa',
  aufRegionMismatchBody:
    'Questo rapporto viene calcolato con le tariffe di {company} (regione {region}, {currency}, IVA {vatRate} %), non con le proprie impostazioni (regione {userRegion}). Continuare?',
  vdRate: 'Pre-pressatura (VD)',
  awRateShortLabel: 'Tariffa AW',
  ansatzDemontageHint:
    'Tariffa oraria per i lavori di s-/montaggio sui rapporti grandine. Vuoto = come la tariffa levabolli. Vale solo per i nuovi rapporti — quelli esistenti mantengono la loro tariffa.',
  fortfahren: 'Continua',
  pricingUnitPerHour: "all'ora (h)",
  pricingUnitPerAw: 'per AW (legacy)',
  subNoAuftraggeberEmail: 'Nessun indirizzo e-mail del committente registrato.',
  subInvoiceAttachFailed: 'Impossibile creare il PDF della fattura — invio interrotto.',
  subChangesLabel: 'Modifiche',
  subStepCustomer: 'Cliente',
  subStepAuftraggeber: 'Committente',
  subSkipCustomer: 'Salta cliente',
  subNoCustomerEmail: 'Nessuna e-mail del cliente — viene informato solo il committente.',
  subNotASubRapport: 'Non è un incarico in subappalto',
  subFertigmeldungEmailSubject: 'Incarico concluso',
  subFertigmeldungEmailBody:
    "L'incarico è stato concluso come concordato, senza scostamenti. In allegato trova il file dell'avviso di fine lavori per il Suo archivio.",
  subCustomerEmailOnBehalfOf: 'per conto di {AuftraggeberCompany}',
  subCompletionEmailSubject: 'Scostamento',
  subCompletionEmailBody: "In allegato trova lo scostamento relativo all'incarico concluso.",
  subCompletionUpdatedOn: 'Rapporto aggiornato',
  subOriginatedEmailSubject: 'Rapporto di lavoro',
  subOriginatedEmailBody:
    'In allegato trova il rapporto di lavoro (PDF) e il file di trasferimento (.zvx) da importare in Zelvano.',
  subOriginatedInvoiceEmailBody:
    "L'incarico è concluso. In allegato trova la fattura, il rapporto di lavoro (PDF) e il file di trasferimento (.zvx) da importare in Zelvano.",
  subOriginatedCustomerEmailSubject:
    'Incarico di {AuftraggeberCompany} — Rapporto di lavoro {RapportNr}',
  subOriginatedCustomerEmailBody:
    'Buongiorno {CustomerSalutation}\n\nMi chiamo {SubContact}. Per conto di {AuftraggeberCompany} eseguirò la riparazione prevista sul Suo veicolo.\n\nIn allegato trova il rapporto di lavoro con gli interventi previsti. Per domande o per concordare un appuntamento mi contatti direttamente.',
  auditAuftraggeberInformed: 'Committente informato',
  auditDeviationResent: 'Scostamento inviato di nuovo a',
  auditCustomerNotified: 'Cliente informato per e-mail',
  auditDeletedFinal: 'eliminato definitivamente',
  auditDeletedDraft: 'eliminato (bozza)',
  auditModified: 'modificato',
  auditInvoiceCreatedForSub: 'Fattura creata per incarico in subappalto a',
  versicherung: 'Assicurazione',
  pdfGenFailed: 'Impossibile creare il PDF',
  customerGenericSalutation: 'gentili Signore e Signori',
  emailSendFailedRetry: "Impossibile aprire l'e-mail — riprovare.",
  totalExcl: 'Totale',
  subAttachRemembered: '«Il cliente riceve» salvato per questo cliente',
  subDelegationReceivedAudit: 'Delega ricevuta',
  subDelegationReceivedToast:
    'Incarico di {company} ricevuto — creare un nuovo rapporto per questo committente; il cliente è pronto nella rubrica.',
  subJobImported: 'Incarico in subappalto importato con successo',
  subJobRenumbered: 'Qui è registrato come {number}, perché {original} è già assegnato.',
  subPrefixCollisionToast:
    'Conflitto di prefisso: {company} usa già {proposed}. Nuovo prefisso: {assigned}.',
  subTermsUpdateReceivedToast:
    'Condizioni di {company} applicate — valgono per i nuovi rapporti. I rapporti esistenti mantengono le condizioni concordate.',
  subTermsUpdateReceivedAudit: 'Condizioni aggiornate',
  subReceivedDelegationDismissConfirm:
    "Rimuovere l'incarico dall'elenco? Il cliente resta nella rubrica. Un nuovo rapporto per questo committente userà poi le ultime condizioni ricevute.",
  subReceivedDelegationDismissAudit: 'Incarico ricevuto rimosso',
  subJobUpdatedToast:
    "Aggiornamento dell'incarico applicato — il rapporto {number} è stato aggiornato.",
  subResendForwarded:
    "Il rapporto {number} è stato inoltrato a {sub} — l'aggiornamento non può essere applicato qui.",
  subResendArchived: 'Il rapporto corrispondente è archiviato — ripristinarlo e importare di nuovo',
  subCreateRapportBlocked:
    "Nuovi rapporti non consentiti — questo committente non ha concesso l'autorizzazione",
  auditAufCustomerRevived: 'Cliente del committente di nuovo visibile',
  auditDeviationReceived: 'Scostamento ricevuto',
  auditRapportModified: 'Rapporto modificato',
  auditRapportUnchanged: 'invariato',
  auditForwardTermsSet: "Compenso inserito durante l'importazione",
  auditForwardRevoked: 'Inoltro revocato',
  auditCorrectionImported: 'Correzione del committente applicata',
  auditArchivedOnForward: 'Archiviato automaticamente (inoltro)',
  auditSubAgreedAmountSet: 'Importo concordato inserito',
  auditSubOriginatedImported: 'Rapporto subappalto importato',
  auditSubOriginatedOverwritten: 'Rapporto subappalto aggiornato',
  auditSubCustomerNotified: 'Il subappaltatore ha informato il cliente',
  auditSubImported: 'Incarico in subappalto importato da',
  auditSubForwarded: 'Inoltrato a un altro subappaltatore',
  auditSubForwardImported: 'Incarico inoltrato importato',
  auditSubJobUpdated: "Aggiornamento dell'incarico applicato",
  subKeyChangedTitle: 'Chiave di cifratura cambiata',
  subKeyChangedMessage:
    'La chiave di cifratura per {partner} è cambiata. Accettare la nuova chiave? Accettarla solo se questa modifica è attesa.',
  subKeyChangedConfirm: 'Accetta nuova chiave',
  subKeyChangedCancel: 'Mantieni vecchia chiave',
  subOriginatedImportToast: 'Rapporto subappalto importato',
  subOriginatedOverwriteToast: 'Rapporto subappalto aggiornato',
  subOriginatedSubChangedWhilePaid:
    'Il rapporto {number} è contrassegnato come pagato a {sub} — rimuovere il contrassegno di pagamento e importare di nuovo.',
  subCompletionImported: 'Avviso di fine lavori importato',
  subCompletionImportedModified: 'Scostamento importato — il rapporto è stato modificato',
  subCompletionAmbiguousSub:
    'Avviso di fine lavori non attribuito: a questo numero di rapporto sono assegnati più subappaltatori e il mittente non corrisponde in modo univoco a nessuna assegnazione. Controllare le assegnazioni nella finestra di gestione.',
  subCompletionNoAssignment:
    'Avviso di fine lavori per {number} non attribuito: nessuna assegnazione corrispondente trovata. Assegnare di nuovo l’incarico al subappaltatore e importare ancora una volta il file.',
  subForwardFromSelf:
    "Questo inoltro riguarda un incarico di cui questa azienda è il committente — il file è destinato a un'altra azienda.",
  subForwardInvalidFile: 'File di inoltro incompleto — richiederlo di nuovo.',
  subForwardNoRateSnapshot:
    'Inoltro non possibile — per questo committente non è registrato alcun tariffario.',
  subForwardUpdatedToast: 'Incarico inoltrato aggiornato.',
  subForwardImportedToast: 'Incarico di {sub} accettato — il conteggio avviene con {auftraggeber}.',
  subForwardSentToast: 'Incarico {number} inoltrato a {sub} — il rapporto è stato archiviato.',
  subForwardRevokedToast: 'Inoltro revocato — il rapporto è di nuovo attivo.',
  subForwardEmailSubject: 'Inoltro incarico',
  subForwardEmailBody:
    "In allegato trova l'inoltro dell'incarico {number} di {auftraggeber}. Importi il file .zvx allegato in Zelvano — Lei prende in carico il rapporto e conteggia direttamente con il committente.",
  subForwardNotifySubject: 'Incarico {number} — inoltro a {sub}',
  subForwardNotifyBody:
    "L'incarico {number} ({vehicle}) viene ora eseguito da {sub}. L'azienda prende in carico il rapporto e conteggia direttamente con Lei.",
  subForwardSoftBlockTitle: 'Il rapporto è stato inoltrato',
  subForwardSoftBlockMessage:
    "Questo rapporto è stato inoltrato a {sub} — l'incarico appartiene ora a quell'azienda. Continuare comunque? (La via corretta: «Revoca inoltro» nella finestra del subappalto.)",
  subForwardSoftBlockConfirm: 'Continua comunque',
  subCorrectionNoMatch: 'Nessun rapporto corrispondente a questa correzione',
  subCorrectionArchived:
    'Il rapporto corrispondente è archiviato — ripristinarlo e importare di nuovo',
  subCorrectionStaleRead: 'Nel frattempo il rapporto è cambiato — importare di nuovo.',
  subCorrectionStornoReason: 'Correzione del committente — compenso {old} → {new} {currency}',
  subReportStornoReason: 'Rapporto modificato — compenso {old} → {new} {currency}',
  subReplaceInvoiceAndSend: 'Sostituire la fattura e inviarla',
  subBillChangedMeanwhile:
    'Il rapporto o la fattura sono cambiati nel frattempo. Controllare di nuovo gli importi.',
  subBillOutdated:
    'La fattura {number} indica {old} per {report}. Il rapporto è stato modificato in seguito e dà {new}. In «Incarico in subappalto» vede che cosa può fare.',
  subSendOldBill: 'Invia la vecchia fattura',
  subCorrectionReplacementFailed:
    'Impossibile creare automaticamente la fattura sostitutiva — controllare la fattura a mano (annullamento/nota di credito).',
  subCorrectionImportedToast: 'Correzione applicata — il rapporto {number} è stato aggiornato.',
  subCorrectionUnchangedToast: 'Correzione applicata — nessuna modifica dei contenuti.',
  errorSaving: 'Errore durante il salvataggio',
  timelineEventCustomerNotified: 'Cliente informato',
  timelineEventSubForwarded: 'Inoltrato a un altro subappaltatore',
  timelineEventSubForwardImported: 'Incarico inoltrato importato',
  timelineEventForwardTermsSet: 'Compenso inserito',
  timelineEventForwardRevoked: 'Inoltro revocato',
  timelineEventCorrectionSent: 'Correzione inviata al subappaltatore',
  timelineEventCorrectionImported: 'Correzione applicata',
}
