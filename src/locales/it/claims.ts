import type { claims as german } from '../de/claims'

export const claims: typeof german = {
  abtretungNichtGefunden: 'Cessione non trovata',
  abtretungInsurerLabel: 'Assicurazione',
  abtretungSignedNote: 'Rilevato digitalmente e firmato sul posto il',
  abtretungEditWarning:
    'La dichiarazione di cessione è già stata firmata. Con la modifica la firma perde validità e va apposta di nuovo.',
  abtretungEditConfirm: 'Modifica e azzera la firma',
  abtretungLocked:
    'Questa dichiarazione di cessione è già stata inviata e non può più essere modificata.',
  abtretungDeleteConfirm: 'Eliminare la dichiarazione di cessione {number}?',
  abtretungEmailHint: 'I documenti del sinistro vengono inviati lì.',
  abtretungDeleted: 'Dichiarazione di cessione eliminata.',
  abtretungSaved: 'Dichiarazione di cessione salvata.',
  abtretungPdfDownload: 'Scarica PDF',
  abtretungSignerName: 'Nome completo',
  abtretungSignerNamePlaceholder: 'Nome Cognome',
  abtretungSignerNameHint: 'Appare nel PDF sotto la firma, affinché sia chiaro chi ha firmato.',
  abtretungConsentText:
    "Con la presente io, {Kundenname}, cedo a {Firma} i miei diritti derivanti dal sinistro assicurativo (N° sinistro {SchadenNr}) nei confronti di {Versicherung}. {Firma} è autorizzata a far valere i costi di riparazione pari a {Betrag} direttamente presso l'assicurazione.",
  abtretungConsentPara1:
    "Con la presente cedo alla seguente azienda di riparazione i miei diritti al rimborso dei costi di riparazione derivanti dal sinistro sopra indicato nei confronti dell'assicurazione:",
  abtretungConsentPara2:
    "L'azienda di riparazione è autorizzata a conteggiare i costi di riparazione direttamente con l'assicurazione. Se l'assicurazione non si assume i costi o li assume solo in parte, il detentore del veicolo resta tenuto al pagamento degli importi ancora dovuti.",
  statusErstellt: 'Creato',
  statusVersendet: 'Inviato',
  abtretungserklaerung: 'Dichiarazione di cessione',
  abtretungserklaerungTitle: 'Dichiarazione di cessione',
  versicherungsnehmer: 'Stipulante',
  versicherungsgesellschaft: 'Compagnia di assicurazione',
  versicherungsadresse: "Indirizzo dell'assicurazione",
  schadensdatum: 'Data del sinistro',
  reparaturdatum: 'Data riparazione',
  unterschrift: 'Firma',
  unterschriftDesVersicherungsnehmers: 'Firma dello stipulante',
  erstellenUndUnterschreiben: 'Crea e firma',
  speichernUndUnterschreiben: 'Salva e firma',
  ortDatum: 'Luogo, data',
  fahrgestellNr: 'N° telaio',
  addressPlaceholder: 'Via, CAP Località',
  auditUpdated: 'aggiornato',
  customerApprovalTitle: 'Conferma cliente',
  customerApprovalConfirm: 'Conferma',
  customerApprovalAmountUntaxed: 'Importo approvato',
  customerApprovalAmountLabel: 'Importo approvato (IVA incl.)',
  customerApprovalSignatureLabel: 'Firma del cliente',
  customerApprovalConsentText:
    "Con la presente confermo l'esattezza del preventivo e conferisco l'incarico di riparazione.",
  customerApprovalDownload: 'Scarica PDF',
  customerApprovalSendEmail: 'Invia per e-mail',
  customerApprovalSavedNotice: 'Conferma cliente salvata. Scaricare il PDF o inviarlo per e-mail.',
  customerApprovalReSign: 'Conferma di nuovo',
  customerApprovalReSignWarningTitle: 'Registrare una nuova firma?',
  customerApprovalReSignReassurance:
    'La conferma attuale (nome, data, firma) resta interamente conservata nella cronologia. La nuova conferma viene salvata in aggiunta.',
  customerApprovalReSignConfirm: 'Fai firmare di nuovo',
  customerApprovalReSignHint:
    'Rinnova la conferma (sostituisce la firma attiva; la precedente resta nella cronologia)',
  currentApprovalLabel: 'Conferma attuale',
  printedNameHint: 'Appare nel PDF sotto la firma, affinché sia chiaro chi ha firmato.',
  signedDateLabel: 'Data',
  placeAndDateLabel: 'Luogo, data',
  signatureRequired: 'La firma è necessaria.',
  approvedOn: 'Confermato il',
  approvedVersionLabel: 'Versione confermata',
  changedAfterApprovalNotice:
    'Questo documento è stato modificato dopo la conferma del cliente. Si consiglia una nuova conferma.',
  auditCustomerApproved: 'confermato dal cliente',
  auditCustomerReApproved: 'riconfermato dal cliente',
  deckblattBetreffPrefix: 'Oggetto:',
  deckblattDateLabel: 'Data:',
  deckblattSalutation: 'Gentili Signore e Signori,',
  deckblattBodyIntroTemplate:
    'In allegato trovate il rapporto di lavoro {invoiceNr} concernente la seguente persona assicurata:',
  deckblattBodyIntroTemplateMr:
    'In allegato trovate il rapporto di lavoro {invoiceNr} concernente il seguente assicurato:',
  deckblattBodyIntroTemplateMrs:
    'In allegato trovate il rapporto di lavoro {invoiceNr} concernente la seguente assicurata:',
  deckblattClosing:
    'Confidiamo che la documentazione vi sia utile e restiamo volentieri a disposizione per eventuali domande.',
  deckblattSignOff: 'Cordiali saluti',
  deckblattCheckboxLabel: "Crea lettera d'accompagnamento per l'assicurazione",
  deckblatt: 'Lettera di accompagnamento',
  deckblattFilenamePrefix: 'Lettera-accompagnamento',
  insuranceOfficeSelectLabel: 'Sede / filiale',
  insuranceHeadOffice: 'Sede principale',
  insuranceAnhaengeGesendet: 'Allegati inviati',
  insuranceNoAddress: 'Nessun indirizzo registrato per l’assicurazione',
  insuranceNoEmail: "Nessun indirizzo e-mail registrato per l'assicurazione",
  insuranceEmailSubjectDefault: 'Notifica di sinistro {SchadenNr} – {Fahrzeug}',
  insuranceEmailBodyDefault:
    'Gentili Signore e Signori,\n\nin allegato trovate il rapporto di lavoro {RapportNr} e la dichiarazione di cessione per il sinistro sopra indicato.\n\nCordiali saluti\n{FirmaName}',
  insuranceEmailBodyUnassigned:
    'Gentili Signore e Signori,\n\nin allegato trovate il rapporto di lavoro {RapportNr} per il sinistro sopra indicato.\n\nCordiali saluti\n{FirmaName}',
  insuranceVatModeLabel: 'Trattamento IVA',
  insuranceVatModePrivate: "Privato / nessuna deduzione dell'imposta precedente",
  insuranceVatModeCompanyFullDeduction: "Azienda con deduzione integrale dell'imposta precedente",
  insuranceVatModePrivateHint:
    "L'assicurazione paga il lordo meno la franchigia. Il cliente paga la franchigia.",
  insuranceVatModeCompanyHint:
    "L'assicurazione paga il netto meno la franchigia. Il cliente paga la franchigia più l'intera IVA (recuperabile con la deduzione dell'imposta precedente).",
  insuranceKopieMissingEmail: 'Nessun indirizzo e-mail registrato per il cliente.',
  insuranceKopieEmailSubject: 'Copia: fattura {invoiceNr} — {customerName}',
  insuranceKopieEmailBody:
    'Gentile {customerSalutationName},\n\nin allegato trova, in copia per conoscenza, i documenti relativi al Suo sinistro assicurativo.\n\nCordiali saluti\n{userName}\n{userCompany}',
  insuranceKundeKopieRapport: 'Copia rapporto',
  insuranceKundeKopieRechnung: 'Copia fattura assicurazione',
  insuranceKundeRealRechnung: 'Fattura (franchigia)',
  insuranceDiscountWarningTitle: 'Attenzione — sconto sul rapporto',
  insuranceDiscountWarningBody:
    "Sul rapporto {rapportNr} è registrato uno sconto del {pct} % ({amount}).\n\nPer l'assicurazione diretta lo sconto viene rimosso dal rapporto.",
  insuranceDiscountWarningConfirm: 'Rimuovi sconto e continua',
  insuranceDiscountWarningCancel: 'Chiudi',
  resetWorkflowConfirmTitle: "Azzerare l'assicurazione diretta?",
  resetWorkflowDone: 'Assicurazione diretta azzerata',
  resetWorkflowDiscount: 'Lo sconto del {pct} % resta rimosso dal rapporto.',
  resetWorkflowConfirmBody:
    'La procedura assicurativa di questo incarico viene rimossa (franchigia compresa). La dichiarazione di cessione ed eventuali fatture restano. Continuare?',
  resetWorkflowBlockedInvoices:
    'Annullare prima la fattura o le fatture create, poi sarà possibile azzerare la procedura.',
  customerCopyEmailSubject: 'Copia della Sua documentazione — {customerName}',
  customerCopyEmailBody:
    'Gentili Signore e Signori,\n\nin allegato trova una copia della documentazione relativa al Suo incarico.\n\nCordiali saluti\n{userCompany}',
  splitRechnung: 'Fattura divisa',
  splitRechnungErstellen: 'Crea fattura divisa',
  splitInvoicesCreated: 'Fatture divise create',
  rechnungVersicherung: 'Fattura assicurazione',
  rechnungKunde: 'Fattura cliente (franchigia)',
  rechnungErstellen: 'Crea fattura',
  kundeZahltSelbstbehalt: 'Il cliente paga la franchigia',
  kundeZahltNichts: 'Il cliente non paga nulla',
  kundeZahlt: 'Il cliente paga',
  werkstattUebernimmtTeilweise: '{company} si assume una parte',
  werkstattUebernimmtVollstaendig: '{company} si assume tutto',
  werkstatt: 'Officina',
  werkstattKulanz: 'Gesto commerciale {company}',
  versicherungsfall: 'Caso assicurativo',
  abtretungFormerInsurer: 'Firmata per {angaben}. Per {versicherung} serve una nuova firma.',
  abtretungEmpfehlung: "Consigliato: firmata prima dell'invio",
  erneutSenden: 'Invia di nuovo',
  kontrolltotal: 'Totale di controllo',
  keinSelbstbehalt: "Nessuna franchigia — solo fattura all'assicurazione",
  prozent: 'Percentuale',
  festbetrag: 'Importo fisso',
  invoiceNachStep3Hint: 'Fattura disponibile solo dopo la sua creazione (passaggio 3).',
  kopieRechnungNachStep4Hint:
    "La copia della fattura all'assicurazione è disponibile solo dopo la creazione della fattura (passaggio 3).",
  versicherungsrechnung: "Fattura all'assicurazione",
  hagelschadenLabel: 'Danno da grandine',
  dokumenteVersenden: 'Invia documenti',
  sektionVersicherung: "All'assicurazione",
  sektionKunde: 'Al cliente',
  anVersicherungSenden: "Invia all'assicurazione",
  anKundeSenden: 'Invia al cliente',
  autoCompleteHint: "Alla creazione della fattura l'incarico passa automaticamente a «Completato»",
  insuranceRentalPayerLabel: 'Chi paga il veicolo a noleggio?',
  insuranceRentalPayerInsurance: 'Assicurazione',
  insuranceRentalPayerCustomer: 'Cliente',
  insuranceRentalPayerNone: 'Non includere',
  insuranceRentalContractLine:
    'Contratto di noleggio {nummer} — {fahrzeug}, {tage} giorni ({periode}) · {betrag}',
  insuranceRentalContractLineOne:
    'Contratto di noleggio {nummer} — {fahrzeug}, {tage} giorno ({periode}) · {betrag}',
  insuranceRentalPickerLabel: 'Contratto di noleggio',
  insuranceRentalOpenEndedHint:
    'Registrare prima la restituzione — allora si sa quanto costa il veicolo.',
  insuranceRentalAlreadyBilledHint: 'Già fatturato',
  insuranceRentalCurrencyMismatchHint: 'Valuta diversa — fatturarlo separatamente',
  insuranceRentalVatRateMismatchHint: 'Aliquota IVA diversa — fatturarlo separatamente',
  insuranceRentalVatExemptHint:
    'Incarico esente da IVA — fatturare separatamente il contratto di noleggio',
  insuranceRentalPendingSplitHint:
    'Bloccato da bozze di fatture divise in sospeso — scegliere sotto «Scarta bozze fatture divise».',
  insuranceRentalDraftPendingHint:
    'Una bozza di fattura rimanda a questo contratto di noleggio — vedere la scheda Fatture.',
  insuranceRentalMoreContractsHint: 'Fatturare separatamente gli altri contratti di noleggio.',
  insuranceRentalSeedCashHint:
    'Secondo il contratto di noleggio già pagato in contanti o in altro modo — standard: non includere.',
  insuranceRentalCashOverrideHint:
    'Secondo il contratto di noleggio già pagato in contanti o in altro modo — controllare che non venga fatturato due volte.',
  insuranceRentalPreviewDavon: 'di cui auto sostitutiva ({nummer})',
  insuranceRentalKontrolltotalSuffix: '(incl. auto sostitutiva)',
  insuranceRentalBilledSummary:
    'Auto sostitutiva (contratto di noleggio {nummer}) fatturata: {zahler}, {betrag}',
  insuranceRentalNotBilledSummary: 'Auto sostitutiva: non inclusa',
  insuranceRentalNotBilledYetHint:
    'Contratto di noleggio non ancora fatturato — fatturarlo separatamente.',
  insuranceRentalForeignInvoiceWarning:
    'Il contratto di noleggio è stato fatturato separatamente — controllare gli importi.',
  insuranceRentalSnapshotMismatchWarning:
    'Il contratto di noleggio è stato modificato dopo la fatturazione — controllare gli importi.',
  insuranceRentalParkSurchargeConfirm:
    "Il rapporto contiene già un supplemento per l'auto sostitutiva ({zuschlag}). Includere comunque il contratto di noleggio {nummer} ({betrag})?",
  insuranceRentalStalePickConfirm:
    'Il contratto di noleggio scelto {nummer} non corrisponde più alla scelta più recente. Continuare comunque con questo contratto?',
  insuranceRentalDiscardDrafts: 'Scarta bozze fatture divise',
  insuranceRentalDiscardDraftsConfirm:
    'Scartare definitivamente entrambe le bozze delle fatture divise? Non sono ancora stati assegnati numeri di fattura.',
  insuranceRentalProbeError:
    'Impossibile verificare i contratti di noleggio — riaprire la finestra.',
  insuranceRentalBilledSummarySplit:
    'Auto sostitutiva (contratto di noleggio {nummer}) {gesamt} fatturata: assicurazione {netto} (netto), cliente {mwst} ({steuer})',
  insuranceRentalReasonBilledByReceipt:
    'Già fatturato con ricevuta — per la fattura divisa annullare prima la ricevuta.',
  rentalInvoiceInsuranceAgreed:
    'È stato concordato che l’assicurazione paga l’auto sostitutiva. Questa fattura è indirizzata al locatario.',
  rentalInvoiceParkSurchargeWarning:
    "Avviso: il relativo danno da parcheggio contiene già un supplemento per l'auto sostitutiva. Controllare che non venga fatturato due volte.",
  auditSplitDraftsDiscarded: 'Bozze delle fatture divise scartate',
  color: 'Colore',
  insurance: 'Assicurazione',
  schadenNr: 'N° sinistro',
  drucken: 'Stampa',
  fahrzeug: 'Veicolo',
  insuranceBilledAs: 'Sulla fattura {nummer} figura: {angaben}',
  insuranceLockedHint:
    'Franchigia e trattamento IVA restano come sono stati fatturati. Per modificarli, annulla prima le fatture.',
  insuranceDiscountStays:
    'Lo sconto su {rapportNr} non può essere rimosso qui, perché questa versione non conosce la tariffa. Aggiorna Zelvano.',
  receiptInsuranceHint:
    'Assicurazione diretta: {versicherung} deve pagarne {betrag}. Con questa ricevuta il cliente paga tutto.',
  insuranceNotNamed: 'Nell’incarico non è indicata alcuna assicurazione.',
  insuranceHalfMissing:
    '{betrag} non sono fatturati: una delle due fatture manca o è annullata. Rimuovi anche l’altra per fatturare di nuovo.',
  invoiceInsuranceHint:
    'Assicurazione diretta: {versicherung} deve pagarne {betrag}. Con questa fattura il cliente paga tutto.',
  insuranceDeductibleLimit:
    'La franchigia deve essere inferiore a {limit}, altrimenti all’assicurazione non resta nulla da pagare.',
  selbstbehalt: 'Franchigia',
  dokumente: 'Documenti',
  preparing: 'Preparazione…',
  gesendet: 'Inviato',
  erstellt: 'Creato',
  abtretung: 'Dichiarazione di cessione',
  erstellen: 'Crea',
  anzeigen: 'Mostra',
  netto: 'Netto',
  rapport: 'Rapporto',
  loading: 'Caricamento…',
  errorGeneric: 'Si è verificato un errore.',
  errorPrintJob: 'Errore durante la stampa',
  nurRechnung: 'Solo fattura',
}
