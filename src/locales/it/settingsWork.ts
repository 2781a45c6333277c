/*
 * Supplies the Italian wording for the settings screens on e-mail sending, subcontractors,
 * technicians, hail and parking calculation, document import and photo transfer from a phone. It
 * is one flat constant of strings with no logic, so a reader picks a text by key and fills any
 * {token} itself. The German object serves only as the type: the import is erased when compiled,
 * so loading this module does not load the German texts. Behaviour described in the hints, such as
 * default ports, a 20 % rate or a skipped IMAP copy, is plain wording here, and editing it changes
 * no setting.
 */
import type { settingsWork as german } from '../de/settingsWork'

/**
 * The annotation makes the compiler reject a missing required key or one the German type lacks,
 * but not a misspelt token. Keep {port}, {oldPort}, {secure}, {threshold} and the like exactly as
 * written; {Vorname} in emailAnredeDuHint is what users type, so translating it would mislead
 * them. Dotted keys such as 'settings.effect.mails' are single flat names, hence the quotes. Texts
 * ending in Android mirror a computer version but say tablet, so change both together.
 * demontageAnsatzHint's formula means 15 AW at a rate of 60 and 50 % pays 1.5 h × 60 × 0.5 = 45.
 */
export const settingsWork: typeof german = {
  emailSubjectLabel: 'Oggetto',
  emailBodyLabel: 'Testo',
  emailRapportTemplate: 'Rapporto di lavoro',
  emailParkTemplate: 'Rapporto danni parcheggio',
  emailKvaTemplate: 'Preventivo',
  emailRechnungTemplate: 'Fattura',
  emailGutschriftTemplate: 'E-mail: nota di credito',
  emailZahlungserinnerungTemplate: 'Sollecito di pagamento',
  emailZahlungserinnerungHint: 'Promemoria cortese alla scadenza del termine di pagamento.',
  emailLogoHint: 'Nelle e-mail di solo testo non è purtroppo possibile inserire il logo.',
  emailSignatureLogoTitle: 'Logo nella firma e-mail',
  email1MahnungTemplate: '1° sollecito',
  email1MahnungHint: 'Primo sollecito formale in caso di mancato pagamento.',
  email2MahnungTemplate: '2° sollecito',
  email2MahnungHint: 'Ultimo sollecito prima di ulteriori misure.',
  emailVorlagenSection: 'Modelli di e-mail',
  emailVorlagenHint: 'Oggetto e testo delle e-mail in uscita. Vuoto = usare il testo standard.',
  emailVorlagenPdfScopeHint:
    'Il testo delle fatture PDF si imposta separatamente in «Documenti → Testo della fattura».',
  emailFooterLabel: 'Firma / piè di pagina',
  emailFooterHint:
    'Viene aggiunta a ogni e-mail. I segnaposto vengono compilati automaticamente dalle impostazioni.',
  emailFooterPlatzhalter: 'Segnaposto per la firma',
  emailFooterEnabledHint: 'Viene aggiunta automaticamente a tutte le e-mail in uscita',
  emailFooterDisabledHint: 'Il programma di posta usa la propria firma',
  emailPerDuLabel: 'Forma «tu» per le e-mail',
  emailPerDuEnabledHint:
    "Le e-mail ai clienti con «Dare del tu» sono scritte in modo informale. Prima di ogni invio si può cambiare nell'anteprima.",
  emailPerDuDisabledHint: 'Tutte le e-mail vengono inviate dando del Lei.',
  emailToneEditLabel: 'Quale forma modificare?',
  emailToneFormal: 'Lei',
  emailToneInformal: 'Tu',
  emailAnredeDuLabel: 'Saluto nella forma «tu»',
  emailAnredeDuHint:
    'Apre ogni e-mail nella forma «tu», p. es. «Ciao {Vorname}» o «Salve {Vorname}». {Vorname} viene sostituito dal nome del cliente e omesso se non è registrato; altri segnaposto qui non vengono sostituiti.',
  emailAnredeDuPreview: 'Anteprima: «{withName}» — senza nome: «{noName}»',
  emailAnredeDuSampleName: 'Pietro',
  docLangOverridesHint:
    "I modelli propri valgono solo se la lingua dei documenti corrisponde a quella dell'app. Altrimenti vengono usati i testi forniti nella lingua dei documenti.",
  androidEmailInfoBody:
    "All'invio Zelvano apre l'app di posta con destinatario, oggetto, testo e PDF allegato. Lì basta toccare «Invia».",
  androidEmailSignatureHint:
    "Su Android viene usata la firma dell'app di posta — la firma configurata qui sotto non viene aggiunta.",
  androidEmailNativeWarning:
    "Attenzione: Android non invia in modo affidabile in background le e-mail delle app di posta. Se il tablet è bloccato o l'app di posta è chiusa, le e-mail possono restare nella posta in uscita. Aprire regolarmente l'app di posta, affinché le e-mail in sospeso vengano davvero inviate.",
  androidEmailModeTitle: "Modalità d'invio e-mail",
  androidEmailModeHint: 'Zelvano può inviare le e-mail in due modi:',
  androidEmailModeNative: 'Tramite app di posta (Gmail, Outlook)',
  androidEmailModeSmtp: 'Invio SMTP diretto (consigliato)',
  androidEmailModeSmtpHint:
    'Le e-mail vengono inviate subito dal tablet tramite il proprio server di posta — con logo, firma completa e copia automatica nella posta inviata. Occorre inserire una sola volta i dati di accesso SMTP qui sotto.',
  smtpSectionTitle: 'Invio diretto SMTP',
  smtpSectionHint:
    "Inviare e-mail con PDF allegato direttamente dall'app — senza passare da Outlook/Thunderbird.",
  smtpEnabledHint:
    'Disattivato = invio tramite un server che il fornitore del programma deve aver predisposto. Attivato = invio tramite il proprio server SMTP (mittente = e-mail aziendale).',
  smtpPortHint: '465 = SSL, 587 = STARTTLS',
  smtpUserPlaceholder: 'info@example.com',
  smtpPassPlaceholder: 'Password SMTP',
  smtpSecureHint: 'Attivare per la porta 465, disattivare per la porta 587',
  smtpTlsInsecureLabel: 'Disattiva verifica del certificato',
  smtpTlsInsecureHint:
    'Solo con un server di posta proprio con certificato autofirmato o se si usa il suo indirizzo IP. Con Gmail, GMX e simili lasciare attiva la verifica.',
  smtpTesting: 'Prova della connessione…',
  smtpFromLabel: 'E-mail del mittente',
  smtpFromHint: 'Vuoto = come mittente viene usato il nome utente',
  smtpPortCorrectedConfirm: 'Applicare ora la porta {port} e SSL/TLS={secure}?',
  switchedOn: 'ATTIVO',
  switchedOff: 'DISATTIVO',
  'settings.effect.mails': 'Vale per tutte le e-mail da adesso.',
  'settings.words.mailServer':
    'Posta in uscita, server di posta, account e-mail, provider, Gmail, Outlook',
  'settings.words.mailTexts':
    'Testo e-mail, testo di accompagnamento, oggetto, messaggio, segnaposto',
  smtpTestConnection: 'Prova connessione',
  smtpTestSuccess: 'Connessione riuscita!',
  smtpTestFailed: 'Prova della connessione non riuscita',
  smtpReplyToLabel: 'Indirizzo di risposta alternativo',
  smtpReplyToHint: 'Facoltativo: risposta a un altro indirizzo e-mail',
  smtpReplyToPlaceholder: 'ufficio@example.com',
  smtpLogoEmbedLabel: 'Inserisci automaticamente il logo aziendale',
  smtpLogoEmbedHint:
    "Inserisce il logo aziendale registrato (ridotto automaticamente) direttamente nell'e-mail. I programmi di posta moderni mostrano in modo affidabile le immagini incorporate.",
  smtpLogoEmbedNoLogo:
    'Nessun logo aziendale registrato — caricarne uno in Impostazioni → Azienda.',
  smtpLogoUrl: 'URL del logo per la firma e-mail',
  smtpLogoUrlPlaceholder: 'https://www.example.com/logo.png',
  smtpLogoUrlHint:
    'Facoltativo: URL pubblico del logo (p. es. sul proprio sito web). Se impostato, viene usato al posto del logo incorporato.',
  smtpProviderDetected: '{provider} riconosciuto',
  smtpProviderAutoSetup: 'Configura',
  smtpProviderAutoSetupTooltip: 'Inserisce automaticamente server, porta e host IMAP',
  imapCopyToSentHint: "Dopo l'invio l'e-mail viene archiviata nella posta inviata tramite IMAP.",
  imapHost: 'Server IMAP',
  imapHostPlaceholder: 'Standard: come il server SMTP',
  imapPort: 'Porta',
  imapPortHint: '993 = SSL/TLS (standard)',
  imapUser: 'Nome utente',
  imapPassPlaceholder: 'Standard: password SMTP',
  imapSecure: 'SSL/TLS',
  imapSecureHint: 'Attivare per la porta 993 (standard)',
  imapTesting: 'Prova IMAP…',
  imapAdvanced: 'Impostazioni IMAP avanzate',
  imapAdvancedHint: 'Necessarie solo se i dati di accesso IMAP sono diversi da quelli SMTP.',
  imapGmailWarning:
    "Gmail salva automaticamente le e-mail inviate. Con l'SMTP di Gmail la copia IMAP viene saltata per evitare doppioni.",
  imapPortCorrectedConfirm:
    "La connessione è riuscita sulla porta {port} (l'impostazione era {oldPort}). Applicare?",
  imapHostMissing: 'Manca il server IMAP. Indicarlo in «Impostazioni IMAP avanzate».',
  imapSentFolder: 'Cartella posta inviata',
  imapSentFolderPlaceholder: 'Riconoscimento automatico',
  imapSentFolderHint: 'Lasciare vuoto per il riconoscimento automatico (consigliato).',
  imapTestConnection: 'Prova IMAP',
  imapTestSuccess: 'Connessione riuscita! Cartella posta inviata: {folder}',
  imapTestFailed: 'Prova della connessione IMAP non riuscita',
  subcontractorActive: 'Attivo',
  subcontractorInactive: 'Non attivo',
  subcontractorEnabledLabel: 'Gestione subappaltatori',
  subcontractorEnabledHint:
    'Attiva le funzioni per i subappaltatori (scheda nella rubrica, assegnazione degli incarichi, ordini di lavoro)',
  subDefaultAwRateLabel: 'Tariffa oraria standard per subappaltatori',
  subDefaultAwRateHint:
    'Tariffa oraria standard generale per le nuove assegnazioni a subappaltatori. Modificabile per ogni incarico.',
  subBookedMarkerSettingLabel: 'Contrassegno proprio per gli incarichi contabilizzati',
  subBookedMarkerSettingHint:
    'Mostra nei subappalti quali incarichi sono già registrati nella contabilità. Non modifica né lo stato né la fattura.',
  subBookedMarkerTextLabel: 'Etichetta',
  subBookedDefaultLabel: 'Concluso',
  technikerNamePlaceholder: 'Inserire il nome…',
  technikerPayoutPctLabel: 'Compenso %',
  technikerPayoutPctTooltip:
    "Quota del valore dell'incarico (netto) versata a questo tecnico. Vuoto = 100 %.",
  technikerPayoutPctHint:
    "Compenso %: quota del valore dell'incarico (netto) versata al tecnico. Vuoto = 100 %.",
  demontageAnsatzLabel: 'Tariffa',
  demontageAnsatzTooltip:
    'Tariffa oraria con cui vengono compensati gli AW s-/montaggio di questa persona (10 AW = 1 h).',
  demontageAnsatzHint:
    'Tariffa e compenso % per tecnico: compenso = AW s-/montaggio × tariffa × % (10 AW = 1 h).',
  demontageTechnikerliste: 'Elenco tecnici s-/montaggio',
  demontageTechnikerlisteHint: 'Persone predefinite per lo s-/montaggio (p. es. cliente)',
  settingsPrintTechSplitLabel: 'Ripartizione tecnici sul rapporto di lavoro',
  settingsPrintTechSplitHint:
    'Se i componenti sono assegnati, stampa sul rapporto di lavoro una riga per tecnico con la sua quota di AW. Le sigle accanto ai componenti restano invariate.',
  technikerliste: 'Elenco tecnici',
  technikerlisteHint: "Tecnici predefiniti per la scelta rapida nell'incarico",
  addTechniker: 'Aggiungi',
  removeTechniker: 'Rimuovi',
  noTechnicians: 'Nessun tecnico definito',
  defaultDemontageTechnikerHint:
    'Questa persona viene indicata sul PDF se non è selezionato alcun tecnico',
  markAsDefault: 'Imposta come standard',
  fremdleistungenSettingsTitle: 'Prestazioni esterne e spese accessorie',
  fremdleistungenSettingsHint:
    "Registrare nell'incarico, con il prezzo, le prestazioni acquistate (p. es. verniciatura o lattoneria) e le spese accessorie (p. es. giro di prova, pulizia, smaltimento). L'elenco qui sotto è la scelta rapida per le prestazioni esterne; le spese accessorie si inseriscono direttamente nell'editor grandine.",
  fremdleistungenEnableLabel: "Offri prestazioni esterne e spese accessorie nell'editor grandine",
  fremdleistungenCatalogEmpty: 'Nessuna prestazione esterna registrata.',
  fremdleistungenCatalogAddPlaceholder: 'Aggiungi prestazione esterna…',
  fremdleistungenReset: 'Ripristina elenco standard',
  docImportSettingsTitle: 'Importazione documenti',
  docImportSettingsHint:
    "Leggere protocolli ammaccature e calcoli SilverDAT in PDF invece di ricopiare i numeri. L'elaborazione avviene interamente su questo dispositivo.",
  docImportEnableLabel: "Offri l'importazione di documenti nell'editor grandine",
  swissHailCurrencyLabel: 'Valuta di fatturazione tabelle svizzere (VFFS / Zurigo)',
  swissHailCurrencyOptionEur: 'EUR (standard)',
  swissHailCurrencyHint:
    'CHF = gli incarichi con una tabella svizzera vengono registrati e fatturati in CHF; tutte le altre tabelle restano in EUR. Per questi incarichi la tariffa levabolli vale come importo in CHF. Ha effetto al salvataggio — i documenti già emessi restano invariati.',
  hagelErfassungPanelTitle: 'Danni da grandine',
  hagelErfassungPanelHint: 'Tabelle tariffarie e impostazioni grandine per la propria regione.',
  hagelErfassungTablesHeading: 'Tabelle tariffarie',
  hagelErfassungLastTableWarning: 'Almeno una tabella tariffaria deve restare attiva.',
  hagelErfassungRatesHeading: 'Tariffe e deduzioni',
  auTriageTiersTitle: 'Livelli di triage',
  auTriageTiersHint:
    'Prezzi forfettari fissi offerti dal metodo di triage per gli incarichi grandine AU.',
  auTriageTierLabel: 'Denominazione',
  auTriageTierPrice: 'Prezzo',
  demontagePartsSettingsTitle: 'Elenco parti s-/montaggio',
  demontagePartsSettingsHint:
    "Parti che il cliente smonta/monta da sé prima/dopo la riparazione. Questo elenco appare come scelta rapida nell'editor grandine.",
  demontagePartsEmpty: 'Nessuna parte registrata.',
  demontagePartsMoveUp: 'Sposta su',
  demontagePartsMoveDown: 'Sposta giù',
  demontagePartsReset: 'Ripristina elenco standard',
  vdRateHint: 'Standard: 20 % (indicato come -20 %)',
  vdRateAu: 'Push for Paint (P2P) Deduction',
  kleinmaterialDefault: 'Materiale di consumo standard',
  kleinmaterialHint: 'Supplemento percentuale sui costi di manodopera',
  parkSmartSettingsTitle: 'Smart-AW — Tariffario',
  parkSmartSettingsHint:
    'Sistema di calcolo interamente configurabile per valori e sconti individuali.',
  parkSmartSettingsAuUnitNote: '10 Units = 1 ora (60 minuti)',
  parkSmartSettingsResetButton: 'Ripristina valori standard Smart',
  parkSmartSettingsDent2: 'Sconto 2° ammaccatura (%)',
  parkSmartSettingsMerkmalAw: 'AW dei supplementi',
  parkSmartSettingsDent3: 'Sconto 3° ammaccatura (%)',
  parkSmartSettingsDent4Plus: 'Sconto dalla 4° ammaccatura (%)',
  parkSmartSettingsRepairHint: 'Per livello: lo sconto vale dal risultato di riparazione indicato.',
  parkSmartSettingsRepairHint2:
    'Le soglie sono fisse; si può impostare solo la percentuale di sconto.',
  parkSmartSettingsRepairTierTemplate: 'Risultato della riparazione da {threshold} % =',
  parkSmartSettingsRepairTierSuffix: '%',
  parkSmartSettingsWholesaleHeading: 'Tariffa volume',
  parkSmartSettingsWholesaleHint:
    'Sconto per incarichi di volume (p. es. più veicoli di un cliente in un giorno). Attivabile manualmente per ogni incarico; lo standard è la tariffa normale.',
  parkSmartSettingsDentDiscountHeading: 'Sconto per più ammaccature',
  parkSmartSettingsRepairHeading: 'Riduzione secondo il risultato della riparazione',
  smartWholesaleDiscountLabel: 'Sconto tariffa volume (%)',
  parkErfassungPanelTitle: 'Rilevamento danni da parcheggio',
  parkErfassungPanelHint:
    "Scegliere quali sistemi di calcolo devono essere disponibili nell'editor danni da parcheggio e, se necessario, adattarne i valori standard.",
  parkErfassungSystemsHeading: 'Sistemi di calcolo disponibili',
  parkErfassungSettingsHeading: 'Impostazioni di calcolo',
  parkErfassungLastModeWarning: 'Almeno un sistema di calcolo deve restare attivo.',
  parkBvatSettingsTitle: 'Calcolo AW tedesco',
  parkBvatSettingsHint: 'Valori AW modificabili; standard = lista AW tedesca 2025.',
  parkBvatSettingsResetButton: 'Ripristina valori AW standard',
  parkBvatSettingsSizeAw: 'AW per dimensione',
  parkBvatSettingsMerkmalAw: 'AW per caratteristica',
  parkBvatSettingsPrepPerPanel: 'Preparazione per componente (AW)',
  parkBvatSettingsPrepCap: 'Preparazione massima (AW)',
  awListDisclaimer:
    'Questa è una lista di calcolo tedesca generale basata su AW. Non è legata ad alcuna associazione o a terzi, né da essi sostenuta o approvata.',
  parkModeUnitsBerechnung: 'Calcolo in Units',
  photoCompanionSettingsTitle: 'Foto dal telefono (trasferimento QR)',
  photoCompanionSettingsHint:
    "Il codice QR nell'editor apre una piccola pagina web sul telefono; le foto arrivano direttamente nell'incarico tramite la rete WLAN locale.",
  photoCompanionSettingsEnable: "Mostra il pulsante telefono nell'editor",
  photoCompanionSettingsEnableHint:
    'Disattivare se la trasmissione nella rete WLAN non funziona o si preferiscono altre vie.',
  photoQualityPercent: 'Qualità',
  perPhoto: 'Foto',
  displaySettings: 'Visualizzazione',
  displaySettingsHint: "Aspetto dell'elenco dei documenti e degli editor",
  panelRowHighlightLabel: 'Evidenziazione colorata dello sfondo',
  panelRowHighlightHint:
    'Colori di stato sulle schede dei documenti ed evidenziazione al passaggio del mouse nella griglia dei componenti',
  photoQualitySmall: 'Bassa (file piccoli)',
  photoQualityStandard: 'Standard (consigliata)',
  photoQualityHigh: 'Alta (file più grandi)',
  photoCompanionStuckNoTrafficTitle: 'Nessun contatto dal telefono',
  photoCompanionStuckNoTraffic:
    'Il telefono non raggiunge il computer. Probabilmente il firewall di Windows blocca la porta o la rete WLAN isola i dispositivi tra loro (AP isolation).',
  photoCompanionStuckNoTrafficAndroid:
    'Il telefono non raggiunge il tablet. Probabilmente non sono nella stessa rete WLAN o la rete isola i dispositivi tra loro (AP isolation).',
  photoCompanionStuckTlsRejectedTitle: 'Il telefono rifiuta il certificato',
  photoCompanionStuckTlsRejected:
    'Il telefono ha raggiunto il computer, ma rifiuta senza avviso il certificato autofirmato — di solito per la modalità «solo HTTPS» o la modalità di isolamento di iOS.',
  photoCompanionStuckTlsRejectedAndroid:
    'Il telefono ha raggiunto il tablet, ma rifiuta senza avviso il certificato autofirmato — di solito per la modalità «solo HTTPS» o la modalità di isolamento di iOS.',
  photoCompanionStuckTlsStalledTitle: "L'handshake TLS non prosegue",
  photoCompanionStuckTlsStalled:
    "La connessione dal telefono è arrivata, ma l'avviso sul certificato non è ancora stato confermato. Sul telefono toccare «Mostra dettagli → visita questo sito web».",
  photoCompanionFixFirewall:
    'Impostazioni di Windows → Rete → Wi-Fi → impostare il profilo di rete su «Privato».',
  photoCompanionFixSameNetwork:
    'Controllare che telefono e tablet siano nella stessa rete WLAN (stesso nome di rete).',
  photoCompanionFixHotspot:
    "Oppure usare l'hotspot del telefono (collegare il computer all'hotspot).",
  photoCompanionFixHotspotAndroid:
    "Oppure usare l'hotspot del telefono (collegare il tablet all'hotspot).",
  photoCompanionFixHttpsOnly:
    'iPhone: Impostazioni → Safari → Avanzate → disattivare la modalità «solo HTTPS».',
  photoCompanionFixLockdown:
    'Impostazioni → Privacy e sicurezza → Modalità di isolamento: disattivare.',
  photoCompanionFixPrivateRelay:
    'Impostazioni → [nome] → iCloud → Relay privato: disattivare (solo per questa sessione).',
  photoCompanionNetworkHintTitle: 'Problemi di connessione?',
  photoCompanionNetworkHint:
    "La prima volta il firewall di Windows deve consentire la connessione. Se la rete WLAN isola i dispositivi tra loro (AP isolation), usare invece l'hotspot del telefono — collegare il computer all'hotspot e scansionare di nuovo il codice QR.",
  photoCompanionNetworkHintAndroid:
    "Telefono e tablet devono essere nella stessa rete WLAN. Se la rete isola i dispositivi tra loro (AP isolation), usare invece l'hotspot del telefono — collegare il tablet all'hotspot e scansionare di nuovo il codice QR.",
  photoCompanionManualUrlHint:
    'Se la scansione QR non riesce: digitare questo indirizzo sul telefono in Safari / Chrome.',
  photoCompanionPickNetwork: "Scegliere un'altra rete:",
  photoCompanionReceived: 'Ricevute',
  photoCompanionExpiresIn: 'Scade tra',
  photoCompanionAllReceived: 'Tutti i posti per le foto sono occupati',
  photoCompanionExpired: 'Sessione scaduta',
  photoCompanionStopped: 'Sessione terminata',
  photoCompanionReceivedSummary: 'Foto ricevute con successo: {n}.',
  photoCompanionRestart: 'Riavvia',
  weeklyBackupCreated: 'Backup settimanale creato',
  subFigBase: 'Base (netto dopo lo sconto)',
  subFigShare: 'Quota del compenso',
}
