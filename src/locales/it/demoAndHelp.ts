import type { demoAndHelp as german } from '../de/demoAndHelp'

export const demoAndHelp: typeof german = {
  backupClearAllConfirm:
    'ATTENZIONE: tutti i dati (impostazioni, contatti, rapporti, fatture) verranno eliminati definitivamente!\n\nDigitare «{phrase}» per confermare:',
  backupClearAllSuccess: 'Tutti i dati sono stati eliminati con successo.',
  backupLoadDemoConfirm:
    'Caricare i dati demo?\n\nI dati esistenti verranno SOVRASCRITTI.\nDigitare «DEMO» per confermare:',
  backupLoadDemoSuccess: 'I dati demo sono stati caricati con successo.',
  errorClearingData: "Errore durante l'eliminazione dei dati.",
  errorLoadingDemoData: 'Errore durante il caricamento dei dati demo.',
  created: ' creata',
  welcomeTitle: 'Benvenuti in Zelvano',
  welcomeBody:
    "Vuoi caricare dati dimostrativi per esplorare l'applicazione?\n\nI dati possono essere rimossi in qualsiasi momento con Backup dati → Elimina tutti i dati.",
  welcomeLoadDemo: 'Carica dati demo',
  welcomeStartNewAccount: 'Inizia con un nuovo account',
  welcomeRegionLabel: 'Scegli regione',
  welcomeRegionCH: 'Svizzera (CHF)',
  welcomeRegionDE: 'Germania (EUR)',
  welcomeRegionAT: 'Austria (EUR)',
  welcomeRegionAU: 'Australia (AUD)',
  welcomeRegionBE: 'Belgio (EUR)',
  welcomeRegionNL: 'Paesi Bassi (EUR)',
  welcomeRegionIT: 'Italia (EUR)',
  welcomeNoDemoNote: 'Per questa regione non sono disponibili dati demo — iniziare da vuoto.',
  onboardingDemoHint: "Dati di esempio per provare l'app — eliminabili in qualsiasi momento.",
  onboardingEmptyHint: 'Iniziare da vuoto e lavorare subito con i propri dati.',
  docLangFirstRunHint:
    'I documenti e le e-mail ai clienti restano in {sprache} — si può cambiare in qualsiasi momento con il simbolo del globo.',
  demoImportTitle: 'Caricamento dei dati demo…',
  demoImportPhaseLoading: 'Caricamento dei dati…',
  demoImportPhaseDatabase: 'Preparazione del database…',
  demoImportPhaseImporting: 'Importazione dei dati…',
  demoImportTick1: 'Caricamento dei dati demo — può richiedere alcuni minuti.',
  demoImportTick2: 'Analisi dei dati…',
  demoImportTick3: 'Riempimento del database…',
  demoImportTick4: 'Preparazione dei dati di esempio…',
  demoImportTick5: 'Ultimi ritocchi…',
  demoPdfGenTitle: 'Preparazione dei dati demo…',
  demoPdfGenSubtitle:
    'Creazione dei PDF per tutti i rapporti e le fatture. Un momento di pazienza.',
  demoReplaceTitle: 'Sostituire i propri dati con dati demo?',
  demoReplaceBody:
    'Su questo dispositivo verrà eliminato: {parts}.\n\nBackup completo in:\n{place}\n\nPuò tornare indietro in qualsiasi momento con {menu} → {entry}. Le password andranno reinserite.',
  demoBackupTitle: 'Prima viene eseguito il backup dei suoi dati',
  demoBackupFailed: 'Il backup dei suoi dati non è riuscito. Nulla è stato caricato né eliminato.',
  demoBackupCheckTitle: 'Il backup è arrivato?',
  demoBackupCheckBody:
    'Il browser ha scaricato «{name}». Selezioni qui il file: viene letto prima di eliminare qualsiasi cosa.',
  demoBackupCheckButton: 'Seleziona backup',
  demoBackupNotWhole:
    'Questo file non è il backup appena creato oppure è danneggiato. Nulla è stato caricato né eliminato.',
  demoFolderHoldsBusiness:
    'In «{path}» c’è un’azienda. I dati demo non vanno mai nella stessa cartella: ne scelga una vuota. Quella attuale resta com’è; solo questo dispositivo la dimentica.',
  demoFolderOfPhone:
    'Su questo telefono c’è un’azienda. I dati demo si possono caricare solo dopo aver eliminato tutti i dati.',
  demoFolderNotJoined:
    'Questa cartella contiene dati demo. Non vengono mai mescolati con i propri dati; scelga un’altra cartella.',
  demoBackupNotJoined:
    'Questo backup contiene dati demo. Non vengono mai mescolati con i propri dati; si possono ripristinare solo su un dispositivo vuoto.',
  demoBackupComesBack: 'Questo backup contiene dati demo. Tornano come demo.',
  demoOtherWindowUnsaved:
    'In un’altra finestra ci sono dati non ancora salvati. Li salvi prima lì.',
  demoWorkedOn:
    'Nel frattempo si è continuato a lavorare su questo dispositivo. Perché nulla vada perso, tutto è rimasto com’era. Carichi di nuovo i dati demo.',
  demoLeaveTitle: 'Rimuovere i dati demo?',
  demoLeaveBody:
    'Su questo dispositivo ci sono dati demo. Vengono rimossi del tutto prima che arrivino i suoi dati.',
  demoLeaveOwn: 'Tra questi ci sono {n} rapporti creati da lei.',
  demoLeaveOwnOne: 'Tra questi c’è 1 rapporto creato da lei.',
  demoLeaveButton: 'Rimuovi dati demo',
  demoLeftForBackup: 'I dati demo sono stati rimossi. Scelga ora il suo backup.',
  demoLeftForFolder: 'I dati demo sono stati rimossi. Colleghi ora di nuovo la cartella.',
  arbeitsrapporte: 'Rapporti di lavoro',
  'help.title': 'Manuale utente',
  'help.searchPlaceholder': 'Cerca argomento...',
  'help.noResults': 'Nessun risultato',
  'help.news': 'Novità',
  'help.newsTitle': "Novità / Cosa c'è di nuovo",
  'help.new': 'Novità',
  'help.loadingFailed': 'Non è stato possibile caricare la guida.',
  legalModalTitle: 'Note legali',
  impressumTab: 'Impressum',
  datenschutzTab: 'Protezione dati',
  haftungTab: 'Responsabilità',
  trunkUpper: 'Cofano posteriore superiore',
  trunkLower: 'Cofano posteriore inferiore',
  doorFL: 'Porta AS',
  doorFR: 'Porta AD',
  doorRL: 'Porta PS',
  doorRR: 'Porta PD',
  fenderFL: 'Parafango AS',
  fenderFR: 'Parafango AD',
  quarterPanelL: 'Fiancata S',
  quarterPanelR: 'Fiancata D',
  roofRailL: 'Cornice tetto S',
  roofRailR: 'Cornice tetto D',
}
