/*
 * Supplies the Italian wording for the business settings: company and tax data, rates, document
 * numbering, accounting export, payment slips, invoice texts and file name templates. Nearly
 * everything is a fixed string, but the first-run language prompt is read from a table shared
 * outside this object, so that one text is changed there and not here. This makes the import a
 * real run-time dependency, and the table must be initialised before this object is built. The
 * German import serves only as a type and disappears on compilation, leaving it to dictate the set
 * of keys.
 */
import { CHOOSE_LANGUAGE } from '../chooseLanguage'
import type { settingsBusiness as german } from '../de/settingsBusiness'

/**
 * Quoted keys such as 'settings.nav.team' are single flat names containing dots, not nested
 * objects, so they need bracket access. Some placeholders occur twice in one text, like {satz} in
 * vatRateJobsText and {taxLabel} in vatNumberMissingWarning; replacing only the first match would
 * leave the second visible. In invoiceRowDetailFallbackNote, {Kennzeichen} is explained to the
 * user by name, so it must stay untranslated and unfilled. Several texts state limits, such as 4
 * to 7 digits from 1001 for the adviser number, and must agree with whatever enforces them. The \n
 * in the default intros puts the salutation on its own line.
 */
export const settingsBusiness: typeof german = {
  vatRateJobsTitle: 'Incarichi con un’altra aliquota',
  vatRateJobsText:
    'I nuovi incarichi sono calcolati al {satz} %. Questi hanno un’altra aliquota e non sono ancora fatturati. Quelli selezionati passano al {satz} %, con un nuovo totale.',
  vatRateJobsOpen: 'Non ancora eseguiti',
  vatRateJobsDone: 'Eseguiti o con data di riparazione',
  vatRateJobsApply: 'Applica aliquota',
  vatRateJobsNone: 'Tutti gli incarichi non ancora fatturati hanno questa aliquota.',
  vatRateJobsButton: 'Incarichi con un’altra aliquota',
  'settings.nav.betrieb': 'Azienda',
  'settings.nav.finanzen': 'Finanze',
  'settings.nav.dokumente': 'Documenti',
  'settings.nav.email': 'E-mail',
  'settings.nav.team': 'Team',
  'settings.nav.anwendung': 'Applicazione',
  'settings.nav.speicher': 'Memoria',
  'settings.nav.support': 'Supporto',
  'settings.nav.hagelschaden': 'Danni da grandine',
  'settings.nav.parkschaden': 'Danni da parcheggio',
  'settings.nav.mietfahrzeug': 'Veicolo a noleggio',
  languageQuickTitle: 'Lingua',
  languageQuickApp: 'App',
  languageQuickDocs: 'PDF ed e-mail',
  firstRunChooseLanguage: CHOOSE_LANGUAGE.it,
  docLangAuto: "Come la lingua dell'app",
  docLangHint:
    "I PDF e le e-mail ai clienti vengono scritti in questa lingua. L'app resta nella lingua impostata.",
  'settings.nav.language': 'Lingua',
  ansatzBvatLabel: 'Tariffa AW (€/h)',
  ansatzBvatHint: 'Per la lista AW tedesca. Vuoto = usare la tariffa levabolli qui sopra.',
  ansatzParkschadenHint:
    'Tariffa oraria per i rapporti danni da parcheggio. Vuoto = usare la tariffa standard.',
  ansatzParkschadenAuHint:
    'Solo per i rapporti danni da parcheggio. Vuoto = usare la tariffa standard. La manodopera è indicata in Units (1 Unit = 6 minuti).',
  ansatzAtHint: 'Tariffa consigliata: 160–190 EUR/h',
  ansatzLabelEu: 'Tariffa levabolli VFFS/Zurigo (EUR/h)',
  logoErsetzen: 'Sostituisci logo',
  logoFileHint: "JPG, JPEG o PNG — l'altezza massima si imposta sotto",
  logoMaxHeightLabel: 'Altezza max del logo (px)',
  logoMaxHeightHint: 'Vale per tutti i documenti PDF (standard: 100 px)',
  uploadLogo: 'Carica logo',
  removeLogo: 'Rimuovi logo',
  certImageTitle: 'Marchio di qualità / certificato / pubblicità',
  certImageUpload: 'Carica immagine',
  certImageReplace: 'Sostituisci immagine',
  certImageRemove: 'Rimuovi immagine',
  certImageFileHint: 'JPG o PNG — appare in basso a destra sulle fatture',
  certImageSizeLabel: 'Dimensione sulla fattura',
  certImageSizeHint: 'Altezza massima in pixel (standard: 100 px)',
  certImageUploadError: "Impossibile leggere l'immagine — scegliere un file JPG o PNG valido.",
  unternehmensdaten: 'Dati aziendali',
  persoenlicheAngaben: 'Dati personali',
  kontakt: 'Contatto',
  allgemeineAngaben: 'Dati generali',
  inhaberPlaceholder: 'Nome del titolare',
  stateLabel: 'Stato',
  invoicePreview: 'Anteprima fattura',
  mehrereBetriebeTitle: 'Più aziende',
  mehrereBetriebeDescription:
    'Gestire più aziende su questo computer — ognuna con i propri dati e documenti.',
  mehrereBetriebeDifferentFolderWarning:
    "Importante: scegliere per ogni azienda una PROPRIA cartella di lavoro. Se due aziende condividono la stessa cartella, i numeri dei rapporti e l'indice dei clienti entrano in conflitto.",
  mehrereBetriebeOpen: 'Apri',
  mehrereBetriebeRemove: 'Scollega',
  mehrereBetriebeRemoveConfirm:
    "Scollegare «{label}»? Vengono rimossi solo i collegamenti sul desktop e nel menu Start. I dati dell'azienda restano interamente conservati.",
  mehrereBetriebeErrGeneric: "Impossibile configurare l'azienda. Riprovare.",
  accountNameLabel: 'Nome del conto',
  accountNamePlaceholder: 'Nome del titolare del conto',
  accountNumberLabel: 'Numero di conto',
  datevExport: 'Esportazione DATEV',
  datevExportHint: "Configurazione per l'esportazione delle registrazioni contabili DATEV",
  datevExportButton: 'Esporta CSV',
  datevExportSuccess: 'Registrazioni esportate',
  datevExportEmpty: 'Nessuna fattura esportabile trovata.',
  datevExportSuccessOne: 'Registrazione esportata',
  datevAdviserInvalid:
    'Il numero del consulente ha da 4 a 7 cifre, a partire da 1001. Lo conosce il suo consulente fiscale.',
  datevClientInvalid:
    'Il numero del mandante ha da 1 a 5 cifre. Lo conosce il suo consulente fiscale.',
  datevRevenueInvalid: 'Un conto ricavi ha da 4 a 8 cifre.',
  datevReceivablesInvalid: 'Il conto crediti ha tante cifre quante il conto ricavi, o una in più.',
  datevReplaces:
    'Ogni file contiene tutte le registrazioni del suo anno e sostituisce i file precedenti dello stesso anno.',
  datevLeftOut: 'Non nel file, perché non in euro o senza data',
  datevUnsent: 'Non ancora consegnati e quindi non nel file; il riepilogo IVA li contiene già',
  datevCancelled:
    'Annullati e quindi non nel file, ma già consegnati o pagati. Se il suo consulente fiscale li ha già registrati, deve stornare la registrazione',
  qrSlipEnabledLabel: 'Sezione pagamento QR sulle fatture',
  qrSlipEnabledHint:
    'Aggiunge alla fine di ogni fattura in CHF o EUR una pagina con la sezione pagamento QR svizzera.',
  qrSlipIbanNotChWarning:
    'Un IBAN registrato non è un IBAN svizzero o del Liechtenstein (CH/LI). Le fatture la cui sezione pagamento userebbe questo IBAN vengono create senza sezione pagamento QR — le QR-fatture richiedono un IBAN CH o LI.',
  qrSlipAddressIncompleteWarning:
    'Nei dati aziendali mancano il CAP o la località. Senza indirizzo completo non viene aggiunta la sezione pagamento QR (campi obbligatori della QR-fattura).',
  qrIbanLabel: 'QR-IBAN (facoltativo)',
  qrIbanHint:
    'Se disponibile: QR-IBAN della propria banca. Con questo viene creato un riferimento QR strutturato (QRR). Vuoto = IBAN normale con il numero di fattura come comunicazione.',
  qrIbanPlaceholder: 'CH44 3199 9123 0008 8901 2',
  qrCreditorNameLabel: 'Titolare del conto (QR, facoltativo)',
  qrCreditorNamePlaceholder: 'Nome secondo il conto bancario',
  qrCreditorNameHint:
    "Compilare solo se il conto QR è intestato a un nome diverso da quello dell'azienda. Sulla fattura resta il nome dell'azienda.",
  zugferdSectionTitle: 'ZUGFeRD / Factur-X',
  zugferdSectionHint:
    'Fatture elettroniche strutturate (XML) per clienti aziendali tedeschi secondo EN 16931.',
  zugferdEnabledLabel: "Attiva l'esportazione ZUGFeRD",
  zugferdEnabledHint:
    'Se attivo, le fatture tedesche vengono create con dati XML incorporati. Il comportamento può essere modificato per ogni cliente.',
  zugferdProfileLabel: 'Profilo',
  zugferdProfileHint:
    'Prima versione: solo EN 16931 per B2B. XRechnung (committenti pubblici) seguirà.',
  steuerlicheAngaben: 'Dati fiscali',
  bankverbindung: 'Coordinate bancarie',
  mwstPflichtigLabel: 'dovuta?',
  mwstPflichtigLabelAu: 'registered?',
  vatRateAu: 'GST Rate',
  nein: 'No',
  bsbLabel: 'BSB',
  bsbHint: 'Numero Bank State Branch a 6 cifre',
  vatNumberMissingWarning:
    "«{taxLabel} dovuta?» è impostato su «Sì», ma non è registrato alcun numero {taxLabel}. L'imposta indicata senza registrazione è comunque dovuta — inserire il numero o passare a «No».",
  exportCenter: 'Centro esportazioni',
  exportPanelDesc: 'Esportare i dati delle fatture per la contabilità',
  reminderIntervalDaysLabel: 'Intervallo dei solleciti (giorni)',
  reminderIntervalDaysHint:
    "Tempo fino al prossimo sollecito dopo l'invio di un sollecito di pagamento",
  unbilledThresholdDaysLabel: 'Incarichi non fatturati — avviso dopo (giorni)',
  unbilledThresholdDaysHint:
    "Gli incarichi conclusi senza fattura o ricevuta vengono evidenziati nella dashboard e nell'elenco dopo questo numero di giorni. 0 = subito.",
  defaultLabel: 'Standard',
  egNumber: 'p. es. 1001',
  numberingSettings: 'Impostazioni di numerazione',
  numberingGroupKvHagel: 'Preventivo (grandine)',
  numberingGroupKvPark: 'Preventivo (danni da parcheggio)',
  numberingGroupQuittung: 'Ricevuta',
  numberingGroupRechnung: 'Fattura',
  numberingGroupGutschrift: 'Nota di credito',
  numberingGroupAbtretung: 'Cessione',
  numberingGroupRapportHagel: 'Rapporto danni grandine',
  numberingGroupRapportPark: 'Rapporto danni parcheggio',
  numberingGroupRapportHagelAu: 'Hail Job',
  numberingGroupRapportParkAu: 'Park Job',
  reportForceSetTitle: 'Applicare il prossimo numero?',
  reportForceSetBody:
    'Questo numero viene applicato come prossimo numero vincolante su tutti i dispositivi sincronizzati.',
  reportForceSetBelowMaxBody:
    'Attenzione: esistono già documenti fino a {max}. I numeri assegnati non vengono mai riutilizzati — i nuovi documenti iniziano dal successivo numero libero. Applicare comunque?',
  reportForceSetDone: 'Il prossimo numero viene applicato a tutti i dispositivi.',
  invoiceForceSetTitle: 'Applicare il numero di fattura?',
  invoiceForceSetBody:
    'Questo numero viene applicato come prossimo numero di fattura vincolante su tutti i dispositivi sincronizzati.',
  invoiceForceSetBelowMaxBody:
    'Attenzione: esistono già fatture fino a {max}. I numeri già assegnati non possono essere riutilizzati — il prossimo numero resta superiore almeno di uno al più alto assegnato. Per un numero più basso annullare/eliminare prima le fatture interessate. Applicare comunque?',
  invoiceForceSetDone: 'Il numero di fattura viene applicato a tutti i dispositivi.',
  naechsteGutschriftNr: 'Prossimo N° nota di credito',
  naechsteNr: 'Prossimo N°',
  naechsteRechnungsnummer: 'Prossimo numero di fattura',
  naechsteAbtretungNr: 'Prossimo N° cessione',
  invoiceNumberFormatHint: 'Con zeri iniziali (p. es. 004 → 005, 006…) o senza (4 → 5, 6…)',
  invoiceDbMaxHint: 'N° più alto assegnato',
  offerExistingInvoiceGapsLabel: 'Proponi lacune esistenti nella numerazione',
  offerExistingInvoiceGapsHint:
    'Alla creazione di una fattura propone di riutilizzare i numeri mancanti della numerazione recente — con un avviso, perché un numero già inviato potrebbe essere assegnato due volte.',
  praefixLabel: 'Prefisso',
  uebernehmen: 'Applica',
  filenameTemplateTitle: 'Modello dei nomi dei file',
  filenameTemplateScope:
    'Vale per i PDF nella cartella di lavoro. Ciò che scarica o invia per e-mail mantiene il suo nome fisso.',
  filenameTemplateHint: 'Segnaposto per i nomi dei file:',
  filenameTemplateRapportLabel: 'Rapporti / preventivi / ricevute',
  filenameTemplateInvoiceLabel: 'Fatture',
  filenameKennzeichenFallback:
    'Targa: se manca, vengono usati gli ultimi 6 caratteri del numero di telaio.',
  invoiceRowDetailTemplateTitle: 'Dettagli supplementari delle righe di fattura',
  invoiceRowDetailEnabledLabel: 'Mostra riga di dettaglio sulle fatture',
  invoiceRowDetailEnabledHint:
    'Attivo per impostazione predefinita nelle nuove installazioni. Se attivato, la riga appare sui PDF delle nuove fatture.',
  invoiceRowDetailTemplateLabel: 'Modello della riga di dettaglio',
  invoiceRowDetailTemplateHint:
    'Piccola riga di dettaglio facoltativa sotto il nome del veicolo in ogni riga di fattura.',
  invoiceRowDetailPreviewLabel: 'Anteprima:',
  invoiceRowDetailFallbackNote:
    'I campi vuoti vengono omessi automaticamente con la loro etichetta e il separatore. {Kennzeichen} mostra la targa — se manca, gli ultimi 6 caratteri del numero di telaio (VIN).',
  invoiceRowDetailPlaceholdersLabel: 'Segnaposto:',
  invoiceShowDamageTypeLabel: 'Mostra tipo di danno sulla fattura',
  invoiceShowDamageTypeHint:
    'Mostra sotto il centro di costo il tipo di danno (danno da grandine, danno da parcheggio o entrambi).',
  invoiceShowDiscountLabel: 'Mostra sconto cliente sulla fattura',
  invoiceShowDiscountHint:
    "Mostra sotto ogni riga di fattura «Lordo» e lo sconto cliente concesso — solo a titolo informativo: importo fatturato, totali, IVA e sezione pagamento QR restano invariati. Sulle fatture all'assicurazione e di subappalto non viene mostrato nulla; le fatture create prima della fine di luglio 2026 restano invariate. Se è attivo «Mostra dettagli di calcolo», le righe appaiono in quel blocco.",
  invoiceRowFiguresLabel: 'Mostra dettagli di calcolo',
  invoiceRowFiguresHint:
    "Mostra sotto ogni riga di fattura AW levabolli, AW s-/montaggio, forfait veicolo o preparazione, tariffa levabolli o oraria, materiale di consumo e sconto cliente — così il dettaglio dà l'importo della riga. I valori non contenuti in un rapporto vengono omessi; sulle fatture all'assicurazione non viene mostrato nulla. Per le fatture di subappalto c'è una casella separata qui sotto.",
  invoiceRowFiguresSubLabel: 'Dettagli di calcolo sulle fatture di subappalto',
  invoiceRowFiguresSubHint:
    "Mostra sotto la riga di fattura come si compone il compenso — secondo il modello di compenso (AW × tariffa o base × percentuale, con supplementi ed esclusioni); il dettaglio dà l'importo della riga. Attivo per impostazione predefinita per le nuove fatture di subappalto; con compenso a forfait non appaiono dettagli. Le fatture di subappalto create prima di questo aggiornamento restano invariate.",
  invoiceCategoryManageTitle: 'Gestisci categorie di fattura',
  invoiceCategoryManageHint:
    "Categorie proprie per le fatture manuali. Appaiono solo come badge nell'elenco delle fatture — non sul PDF né nelle analisi. Le nuove categorie vengono memorizzate automaticamente alla creazione di una fattura.",
  invoiceCategoryDeleteConfirm:
    'Eliminare la categoria «{name}»? Le fatture esistenti mantengono la loro categoria.',
  invoiceCategoryColorLabel: 'Colore',
  invoiceCategoryColorDefault: 'Standard',
  invoiceCategoryAddPlaceholder: 'Nuova categoria…',
  invoiceCategoryAdd: 'Aggiungi',
  invoiceIntroHint:
    'Testo introduttivo completo (formula di saluto + testo) per le fatture. Vuoto = standard del sistema. Gli a capo vengono ripresi nel PDF.',
  invoiceIntroCompanyLabel: 'Testo introduttivo — clienti aziendali',
  invoiceIntroMaleLabel: 'Testo introduttivo — cliente privato (signor)',
  invoiceIntroFemaleLabel: 'Testo introduttivo — cliente privata (signora)',
  invoiceClosingLabel: 'Testo conclusivo standard',
  rechnungstextAnrede: 'Testo della fattura e formula di saluto',
  rechnungstextPdfScopeHint:
    'Questi testi appaiono nelle fatture PDF. I modelli di e-mail si impostano separatamente in «E-mail → Modelli di e-mail».',
  pdfDefaultMaleIntroText:
    "Egregio signor {Nachname},\nLa ringraziamo per l'incarico e ci permettiamo di fatturare la prestazione fornita.",
  pdfDefaultFemaleIntroText:
    "Gentile signora {Nachname},\nLa ringraziamo per l'incarico e ci permettiamo di fatturare la prestazione fornita.",
  textVorlagen: 'Modelli di testo',
  vorschau: 'Anteprima',
  zuruecksetzen: 'Reimposta',
  platzhalterLabel: 'Segnaposto',
  abtretungPrefixLabel: 'Prefisso cessione',
  abtretungPara1Label: 'Testo della cessione (in alto)',
  abtretungPara2Label: 'Testo sulla responsabilità (in basso)',
  abtretungTextHint:
    'Adattare i testi della dichiarazione di cessione. Lasciare vuoto per il testo standard.',
  receiptOperatorSignatureTitle: 'Ricevuta — firma «Importo ricevuto»',
  receiptOperatorSignatureHint:
    'Registrare qui una sola volta la propria firma. Viene inserita su ogni nuova ricevuta con la nota «Importo ricevuto con ringraziamenti».',
  receiptOperatorSignatureNameLabel: 'Nome / funzione (sotto la firma)',
  receiptOperatorSignatureClear: 'Rimuovi firma',
  orSeparator: 'o',
  'settings.effect.newJobs': 'Vale per i nuovi incarichi. Quelli esistenti restano come sono.',
  'settings.effect.nextSave':
    'Vale anche per gli incarichi esistenti, non appena vengono salvati di nuovo.',
  'settings.effect.documents':
    'Vale per tutti i documenti creati da adesso, anche di vecchi incarichi. Ciò che i clienti hanno già resta com’era. Ciò che riapre o reinvia porta ditta, indirizzo e conto di oggi.',
  'settings.effect.nextDocument': 'Vale dal prossimo documento di questo tipo.',
  'settings.effect.statistics': 'Cambia anche i mesi passati nelle statistiche.',
  'settings.effect.device': 'Vale solo su questo dispositivo.',
  'settings.search': 'Cerca un’impostazione',
  'settings.unsavedCount': 'Non salvato: {n}',
  'settings.unsavedDropped': 'Le modifiche sono state annullate.',
  'settings.words.logo': 'Intestazione, immagine',
  'settings.words.company': 'Intestazione, mittente, piè di pagina, Suburb',
  ibanMistyped: 'Questo IBAN contiene un errore di battitura.',
  'settings.terms': 'Termini',
  'settings.words.rates': 'Tariffa oraria, costo orario, prezzo all’ora',
  'settings.words.taxes':
    'MwSt, USt, TVA, IVA, btw, GST, Imposta, IDI, partita IVA, regime forfettario',
  'settings.words.terms': 'Sollecito, scadenza, sconto',
  'settings.words.exports':
    'Contabilità, fiduciario, commercialista, debitori, rendiconto IVA, Excel, CSV',
  'settings.words.einvoice': 'Fattura elettronica, XML',
  'settings.words.swissCurrency': 'Fatturare la grandine in CHF, franchi, euro',
  mehrereBetriebeNew: 'Nome della nuova azienda',
  'settings.words.companies': 'Seconda azienda, mandante, filiale, profilo',
  'settings.effect.terms':
    'Il termine di pagamento vale per le nuove fatture, gli altri due termini da subito.',
}
