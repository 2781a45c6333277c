/*
 * Supplies the Italian help texts on backups, the work folder, use with several devices, lost
 * devices, accounting exports and deleting data. It is a single object run through
 * translateSection at module load, with the German section serving purely as its type. The
 * articles lean on one another through {article:…} tokens: adding a device points to the NAS
 * article, for instance, and a stolen device points to the one on resetting. A change to how the
 * work folder or the backups behave therefore usually touches several articles, since the same
 * rules are told again from different angles.
 */
import { translateSection } from '../articleTexts'
import type { data as german } from '../de/data'

/**
 * Article ids are link targets, so renaming 'data-reset' also means changing each
 * {article:data-reset}; the settings- prefix on some ids does not move them out of this section.
 * Folder names such as `Rechnungen` and `Fotos` stay German because they name what is on disk.
 * Backslashes are doubled for the string literal: `\\\\NAS\\Zelvano` reads as \\NAS\Zelvano.
 * Phrases the user must type are tokens, never hand-translated words. Entries in steps depend on
 * their order: for a lost device, the settings role is taken over before passwords are changed.
 * Durations like "30 secondi" are plain text, unlike {figure:backupDays}.
 */
export const data = translateSection<typeof german>()({
  title: 'Dati, backup e dispositivi',
  articles: {
    'data-backup': {
      title: 'Fare un backup e ripristinare i dati',
      search:
        'nuovo computer backup ripristino salvare salvataggio copia di sicurezza backup completo giornaliero settimanale automatico zip ripristinare recuperare importare computer rotto disco guasto dati spariti persi rapporto eliminato nuovo computer nuovo dispositivo trasferire mancano foto esportare rubrica importare unire sostituire _record.json _backups browser chrome edge firefox safari senza installazione web installare il programma passare al programma',
      content: [
        {
          text: 'Il programma installato fa da solo un backup dei suoi dati ogni giorno e ogni settimana. Nel browser lo fa lei.',
        },
        { heading: 'Fare un backup da sé' },
        {
          text: 'Clicchi in alto nella finestra su {icon:backup} e scelga **{backupTierKomplett}**. Il file è poi nei suoi download.',
        },
        { heading: 'Nel browser' },
        {
          text: 'Se non ha installato Zelvano ma lavora in un browser, i suoi lavori si trovano solo in quel browser. Lì nulla viene salvato da solo. Faccia un **{backupTierKomplett}** ogni settimana, e prima di cancellare dati del browser.',
        },
        {
          text: 'Per passare al programma installato faccia un **{backupTierKomplett}** nel browser. Poi scelga nel programma **{backupRestoreButton}** e quel file.',
        },
        { heading: 'Ripristinare un backup' },
        {
          steps: [
            'Clicchi in alto su {icon:backup} e scelga **{backupRestoreButton}**.',
            'Scelga il file. Zelvano riconosce che tipo di backup è e di quando.',
            'Legga il riepilogo. Conta rapporti, fatture, contatti e foto: quanti sono nel backup, quanti si aggiungono e quanti vengono saltati.',
            'Clicchi su **{backupRestoreNow}**. Ciò che manca si aggiunge. Ciò che c’è già non viene mai sostituito.',
            'Aspetti finché appare «{importComplete}». Con molti dati vede passo, numero e durata. Può nascondere la finestra; l’operazione continua in background.',
          ],
        },
        {
          warning:
            'Un backup senza foto non ne riporta nessuna. Tornano appena Zelvano legge la cartella di lavoro. Oppure clicchi nel riepilogo su **{backupScanButton}** e scelga la cartella in cui si trovano.',
        },
        { heading: 'Solo un rapporto o una fattura' },
        {
          text: 'Al posto di un backup scelga il file `_record.json` dalla cartella del rapporto o il file della fattura da `Rechnungen/backup`. Un rapporto che c’è già riceve solo ciò che nel file è più recente. Una fattura che c’è già resta com’è.',
        },
        { heading: 'I quattro backup' },
        {
          facts: [
            [
              '{backupTierKomplett}',
              'Tutti i dati con le foto in un file ZIP, quando vuole. Ne faccia uno per un nuovo dispositivo e ogni anno uno per l’archivio.',
            ],
            [
              '{autoBackupTitle}',
              'Una volta al giorno dopo l’avvio, senza foto, nella cartella di lavoro.',
            ],
            [
              '{weeklyBackupTitle}',
              '{new:4.27} Ogni sette giorni una copia intera con le foto, fuori dalla cartella di lavoro. È attivo fin dall’inizio.',
            ],
            [
              '{preUpdateBackupTitle}',
              'Prima di ogni nuova versione, nella stessa cartella di quello settimanale. Se lì non si può salvare nulla, Zelvano usa un’altra cartella.',
            ],
          ],
        },
        {
          note: 'Se si perde la cartella di lavoro, contano solo i backup che si trovano fuori: quello settimanale e il suo ultimo backup completo.',
        },
        { heading: 'Backup giornaliero' },
        {
          text: 'In _{settings} › {settings.nav.speicher} › {autoBackupTitle}_ lo attiva o disattiva e sceglie quanti ne restano; all’inizio sono {figure:backupDays}. **{autoBackupManualButton}** ne fa subito uno.',
        },
        {
          text: '**{preUpdateBackupOpenFolder}** li mostra in Esplora file. Sono nella cartella di lavoro, in `_backups`.',
        },
        { heading: 'Backup settimanale' },
        {
          text: 'Il suo interruttore è nella stessa scheda, in **{weeklyBackupTitle}**. Non serve una cartella di lavoro, e restano i {figure:backupWeeks} più recenti. Un tablet salva così solo i dati; le foto le salva un computer con la stessa cartella di lavoro.',
        },
        { heading: 'Backup prima degli aggiornamenti' },
        {
          text: '{new:4.26} In **{preUpdateBackupTitle}** si sceglie dove vanno questo backup e quello settimanale. La cartella di lavoro non è ammessa. Se un servizio cloud ha deviato la cartella abituale, lì c’è un avviso. Se un backup prima dell’aggiornamento si blocca, usi **{preUpdateBackupSkipButton}**.',
        },
        {
          note: 'Le nuove versioni si cercano in _{settings} › {settings.nav.support} › {updaterTitle}_.',
        },
        { heading: 'Solo la rubrica' },
        {
          text: 'In _{settings} › {settings.nav.speicher} › {adressbuchSectionTitle}_ il pulsante **{customersBackupExportButton}** salva tutti i clienti come file nella cartella di lavoro.',
        },
        {
          text: '**{customersBackupImportButton}** legge un file di questo tipo. Zelvano chiede poi che cosa fare con i clienti già presenti:',
        },
        {
          facts: [
            [
              '{customersBackupImportChoiceMerge}',
              'Restano tutti, e i nuovi si aggiungono. In caso di differenze vale il dato più recente.',
            ],
            [
              '{customersBackupImportChoiceReplace}',
              'Elimina tutti i clienti su questo dispositivo e prende solo quelli del file. Per sicurezza si digita [{customersBackupImportReplaceConfirmPhrase}].',
            ],
          ],
        },
        {
          warning:
            'I backup giornalieri sono nella cartella di lavoro. Se sparisce, spariscono anche loro. Lasci quindi attivo quello settimanale.',
        },
        {
          tip: 'Così passa a un nuovo computer: faccia un backup completo, copi il file sul nuovo computer e lo ripristini lì.',
        },
      ],
    },
    'settings-nas-cloud': {
      title: 'Mettere la cartella di lavoro su un NAS',
      search:
        'nas memoria di rete server unità di rete synology qnap synology drive scegliere cartella di lavoro cambiare spostare secondo computer cartella comune condivisa cloud onedrive dropbox google drive icloud allineamento sincronizzare segnaposto dove sono i miei dati',
      content: [
        {
          text: 'Nella cartella di lavoro ci sono tutti gli incarichi come file. Su un NAS, una memoria nella rete, la raggiungono tutti i suoi dispositivi.',
        },
        { heading: 'Computer o NAS?' },
        {
          facts: [
            ['Su questo computer', 'Usuale, e giusto finché ha un solo dispositivo.'],
            ['Su un NAS', 'Consigliato da due dispositivi in su e con molte foto.'],
          ],
        },
        { heading: 'Come configurarlo' },
        {
          steps: [
            'In Esplora file di Windows colleghi la cartella del NAS come unità di rete, per esempio `\\\\NAS\\Zelvano` come unità `Z:`.',
            'Scelga questa unità in _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ con **{verzeichnisAendern}**. Se è ancora vuota, Zelvano vi sposta i suoi file, se è d’accordo.',
            'Scelga la stessa cartella sul secondo dispositivo. Zelvano riconosce che cosa contiene e propone di riprenderlo. Non viene sovrascritto nulla. Poi vede su entrambi gli stessi incarichi.',
          ],
        },
        { heading: 'Con Synology Drive' },
        {
          text: 'Il programma Synology Drive Client tiene su ogni computer Windows una copia della cartella. Imposti così la sua attività:',
        },
        {
          facts: [
            ['Direzione', 'Sincronizzazione bidirezionale.'],
            [
              'File su richiesta',
              'Disattivati. Altrimenti qui ci sono solo segnaposto: Zelvano diventa lento e senza connessione al NAS non trova nulla.',
            ],
            ['Controllo di coerenza avanzato', 'Attivo.'],
            [
              'Filtri',
              'Nessuno per `.json`, `.jsonl`, `.b64` e `.pdf`, e nessun limite di dimensione.',
            ],
            [
              'Contenuto',
              'Tutta la cartella. Non escluda mai `_index` e `_audit`: contengono rubrica, numeri e registro.',
            ],
          ],
        },
        {
          warning:
            'OneDrive, Dropbox, Google Drive e iCloud non sono supportati. Caricano i file secondo regole proprie. Così si perdono incarichi, oppure l’allineamento non finisce mai.',
        },
        {
          note: 'Il contenuto della cartella è descritto in «{article:settings-photo-storage}», il lavoro con più dispositivi in «{article:data-devices}».',
        },
      ],
    },
    'settings-photo-storage': {
      title: 'Che cosa c’è nella cartella di lavoro',
      search:
        'cartella di lavoro cartella file esplora file aprire senza programma trovare foto dove sono salvate le foto jpeg documenti fatture pdf cartella dell’incarico aggiornare domanda al salvataggio non chiedere più cartella eliminata danneggiata ricostruire firma dichiarazione di cessione conferma cliente',
      content: [
        {
          text: 'Nella cartella di lavoro ci sono normali cartelle e file. Li può guardare in ogni momento, anche senza Zelvano.',
        },
        { heading: '«{autoSaveOverwriteTitle}»' },
        {
          text: '{new:4.26.40} Zelvano lo chiede quando salva un incarico per la seconda volta. Le sue modifiche sono allora già salvate. Si tratta solo della copia nella cartella.',
        },
        {
          facts: [
            [
              '{autoSaveOverwriteConfirm}',
              'Sostituisce i file. Foto e documenti che ha tolto dall’incarico spariscono anche dalla cartella.',
            ],
            [
              '{autoSaveOverwriteCancel}',
              'Lascia la vecchia versione. I nuovi allegati si aggiungono comunque, e al prossimo salvataggio la domanda ritorna.',
            ],
          ],
        },
        {
          tip: 'Nella stessa finestra una spunta fa sì che Zelvano non chieda più e aggiorni sempre la cartella. La domanda si riattiva in _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ con **{autoSaveShowOverwriteDialog}**.',
        },
        { heading: 'Foto e documenti' },
        {
          text: 'Appena c’è una cartella di lavoro, le foto sono file JPEG nella cartella del loro incarico. Zelvano stesso ricorda solo didascalia, rotazione e ordine.',
        },
        {
          facts: [
            ['`Fotos`', 'Le foto, nella cartella di ogni incarico.'],
            ['`Dokumente`', 'PDF allegati e altri file, anch’essi in ogni incarico.'],
            ['`Rechnungen`', 'Tutte le fatture di un anno, accanto alle cartelle dei clienti.'],
          ],
        },
        { heading: 'Ricostruire la cartella' },
        {
          text: 'Se la cartella è stata eliminata o danneggiata, clicchi in **{autoSaveTitle}** su **{vaultRebuildButton}**. Zelvano vi riscrive allora tutto ciò che ha su questo dispositivo, anche le foto che non erano ancora nella cartella. Le foto che erano solo nella vecchia cartella sono nel backup settimanale.',
        },
        {
          text: 'Può durare alcuni minuti; vede a che punto è. Non può fare danni, nemmeno la seconda volta.',
        },
        { heading: 'Quanto spazio è occupato' },
        {
          text: 'Lo mostra **{storageUsageTitle}** nella stessa scheda. Che cosa può fare quando diventa poco lo spiega «{article:data-reset}».',
        },
        { heading: 'Documenti firmati' },
        {
          text: 'Dichiarazione di cessione e conferma del cliente entrano come PDF nella cartella dell’incarico quando salva. Zelvano poi non le cambia più.',
        },
        {
          tip: 'Cerca un incarico a mano? Apra l’anno, poi la ditta. La cartella dell’incarico indica numero, veicolo e targa: `2026/Muster AG/ARB-012 VW Golf - ZH 12345`.',
        },
      ],
    },
    'data-devices': {
      title: 'Lavorare con più dispositivi',
      search:
        'più dispositivi due computer aggiungere secondo dispositivo collegare tablet telefono ufficio officina allineamento sincronizzato sincronizzare sync non si sincronizza più mancano modifiche non arrivano nello stesso momento conflitto numero di fattura doppio assegnato due volte dispositivo principale riprendere impostazioni verde giallo grigio annullare secondo tablet',
      content: [
        {
          text: 'Scelga su tutti i dispositivi la stessa cartella di lavoro. Così hanno tutti gli stessi incarichi, fatture e clienti.',
        },
        { heading: 'Aggiungere un dispositivo' },
        {
          steps: [
            'Sul nuovo dispositivo apra _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ e clicchi su **{autoSavePickDirectory}**.',
            'Scelga la cartella di lavoro del primo dispositivo. Entrambi devono potervi accedere: «{article:settings-nas-cloud}».',
            'Clicchi su **{workFolderAdoptConfirm}**. Poi trova i suoi incarichi anche su questo dispositivo.',
          ],
        },
        {
          note: 'Per un tablet Android veda la guida sul tablet: «{article:settings-cloud-sync-android}».',
        },
        { heading: 'All’avvio' },
        {
          text: 'Zelvano legge ciò che hanno scritto gli altri, comprese foto e PDF. Se due dispositivi hanno modificato lo stesso incarico, restano entrambe le modifiche. Se riguardano lo stesso dato, vale il più recente, e il più vecchio è in {historie}.',
        },
        {
          text: 'Un messaggio dice quanto è arrivato. Resta dieci secondi. Dietro **{peerUpdateMoreInfo}** vede ogni modifica e la annulla con **{vaultScanUndo}**.',
        },
        { heading: 'Durante il lavoro' },
        {
          text: '**{autoRefreshSharedFolderLabel}** prende ogni 30 secondi ciò che è nuovo. L’interruttore è in _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ ed è attivo fin dall’inizio. Lo disattivi se lavora da solo o se in viaggio vuole risparmiare dati.',
        },
        { heading: 'Chi è al lavoro' },
        {
          text: '{new:4.27} Nella stessa scheda **{deviceSectionTitle}** mostra gli altri dispositivi. {green:Verde}: attivo negli ultimi {figure:activeMinutes} minuti. Giallo: fermo da più tempo, ma visto oggi. Grigio: assente da più tempo.',
        },
        {
          text: 'Se un dispositivo è giallo anche se qualcuno ci lavora, probabilmente è bloccato il suo allineamento, per esempio Synology Drive. Emetta allora le fatture su un solo dispositivo. Altrimenti un numero può essere assegnato due volte.',
        },
        { heading: 'Se entrambi hanno cambiato la stessa cosa' },
        {
          text: 'La finestra **{vaultConflictTitle}** mostra le due versioni una accanto all’altra. Clicchi su quella che deve valere. Con **{vaultConflictClose}** Zelvano chiede di nuovo al prossimo avvio.',
        },
        { heading: 'Il dispositivo principale' },
        {
          text: 'Un dispositivo gestisce le impostazioni comuni. È il primo che ha usato la cartella di lavoro. A tutti gli altri Zelvano chiede una volta se riprendono queste impostazioni.',
        },
        {
          text: '{new:4.27} Tre cose si possono cambiare su ogni dispositivo, e valgono poi ovunque: quali tabelle tariffarie e quali modi di calcolo dei danni da parcheggio offre, e l’ordine dei componenti.',
        },
        {
          text: 'Se le impostazioni le deve gestire un altro dispositivo, clicchi su quello, in **{deviceSectionTitle}**, su **{primaryDeviceClaimButton}**.',
        },
        {
          facts: [
            [
              'Uguali su tutti',
              'Logo, banca e sezione pagamento QR, modelli di e-mail, lingua dei documenti, server di posta senza password e lo scanner veicolo.',
            ],
            ['Unite', 'Le rubriche: ciò che aggiunge uno lo ricevono tutti.'],
            ['Solo sul dispositivo', 'Le password per le e-mail e gli elenchi dei tecnici.'],
          ],
        },
        { heading: 'Una cartella che contiene già qualcosa' },
        {
          text: 'Se sceglie una cartella con dei dati, Zelvano chiede se riprenderla. Non ci scrive sopra nulla. Se il dispositivo ha già una propria cartella di lavoro con incarichi, per questo dovrebbe rinunciarvi. Faccia prima un backup completo.',
        },
        { tip: 'Ci sono meno domande se a un incarico lavora sempre un solo dispositivo.' },
      ],
    },
    'data-device-gone': {
      title: 'Dispositivo rubato, o qualcuno lascia l’azienda',
      search:
        'nuovo portatile rubato furto perso smarrito dispositivo portatile telefono tablet effrazione polizia collaboratore dipendente lascia va via dimissioni licenziato ultimo giorno cambiare password bloccare accesso vecchio dispositivo cedere vendere dispositivo principale perso',
      content: [
        {
          text: 'Sul dispositivo ci sono clienti, prezzi e foto. Segua i passi nell’ordine; gli altri dispositivi intanto continuano a lavorare.',
        },
        { heading: 'Un dispositivo è rubato o perso' },
        {
          steps: [
            'Su un altro dispositivo apra _{settings} › {settings.nav.speicher} › {deviceSectionTitle}_. Se quello perso gestiva le impostazioni, clicchi su **{primaryDeviceClaimButton}**. Ciò che qui non ha mai inserito viene dalla cartella di lavoro.',
            'Cambi la password del server o del servizio cloud su cui si trova la cartella di lavoro. Da quel momento il dispositivo perso non riceve più dati nuovi.',
            'Cambi la password della sua casella e-mail e inserisca quella nuova in _{settings} › {settings.nav.email}_.',
          ],
        },
        { heading: 'Qualcuno lascia l’azienda' },
        {
          steps: [
            'Svuoti il suo dispositivo finché è lì: in fondo a _{settings} › {settings.nav.speicher}_ con **{resetDataTitle}**. Metta la spunta a **{resetDataAlsoEraseBackups}**, ma non alla cartella di lavoro: serve agli altri.',
            'Elimini anche i backup completi rimasti nei download e svuoti il cestino.',
            'Cambi le password del server e della casella che questa persona conosceva.',
          ],
        },
        {
          note: 'Un nuovo dispositivo si collega come in «{article:data-devices}». Tutto su **{resetDataTitle}** si trova in «{article:data-reset}».',
        },
      ],
    },
    'data-export': {
      title: 'Dati per contabilità, commercialista e fisco',
      search:
        'contabilità contabile fiduciario fiduciaria commercialista fisco ufficio delle imposte esportazione esportare excel csv datev centro esportazioni debitori aperti chi deve soldi elenco fatture rendiconto iva dichiarazione iva dichiarazione d’imposta chiusura annuale bilancio trimestre conto ricavi conto crediti 8400 1400 numero consulente numero mandante',
      content: [
        {
          text: 'Il **{exportCenter}** trasforma le sue fatture in tabelle che il suo fiduciario o commercialista può usare direttamente.',
        },
        { text: 'Si apre in _{settings} › {settings.nav.finanzen} › {exportCenter}_.' },
        { heading: 'Il formato' },
        {
          facts: [
            ['{exportFormatExcel}', 'Formattato e con totali, da leggere e stampare.'],
            [
              '{exportFormatCsv}',
              'Per altri programmi. Le colonne sono separate da un punto e virgola; all’importazione scelga UTF-8 (con BOM).',
            ],
          ],
        },
        { heading: 'Che cosa riceve' },
        {
          text: 'Ogni tabella ha il suo pulsante **{exportButton}**. Le colonne chiamano l’imposta come si chiama nel suo paese.',
        },
        {
          facts: [
            [
              '{exportOpenDebtorsYear}',
              'Quanto le dovevano i clienti al 31 dicembre dell’anno scorso. Non serve una data.',
            ],
            ['{exportOpenDebtorsCustom}', 'Lo stesso per un periodo scelto da lei.'],
            [
              '{exportAllInvoices}',
              'Tutte le fatture, le note di credito con un meno. Una fattura annullata resta al suo giorno; il giorno dell’annullamento una seconda riga la toglie di nuovo. Ogni valuta ha il suo totale.',
            ],
            [
              'IVA',
              'Cifra d’affari con e senza IVA, l’IVA dovuta e un foglio per tipo d’imposta. Solo in Svizzera, in Germania e in Austria.',
            ],
          ],
        },
        { heading: 'Il periodo' },
        {
          text: '**{exportFrom}** e **{exportTo}** valgono per tutto ciò che c’è sotto. Se in quel periodo non c’è nulla, Zelvano dice «{exportNoData}» e non crea alcun file.',
        },
        { heading: 'DATEV, solo in Germania' },
        {
          text: 'Le registrazioni per DATEV si salvano in _{settings} › {settings.nav.finanzen} › {datevExport}_ con **{datevExportButton}**. Servono quattro dati:',
        },
        {
          facts: [
            ['{datevBeraterNr}', 'Il numero del suo commercialista presso DATEV.'],
            ['{datevMandantenNr}', 'Il suo numero presso il commercialista.'],
            ['{datevKontoErloes}', 'Di solito 8400.'],
            ['{datevKontoForderungen}', 'Di solito 1400.'],
          ],
        },
        {
          text: 'Contengono fatture inviate, pagate e sollecitate, note di credito e ricevute, ma non le bozze. Ogni anno ha il suo file. Uno nuovo sostituisce i precedenti dello stesso anno.',
        },
        {
          warning:
            'Chieda prima i conti al suo commercialista. Se sono sbagliati, deve correggere a mano ogni registrazione.',
        },
        {
          tip: 'Per l’IVA usi la tabella dell’IVA, per la chiusura annuale **{exportOpenDebtorsYear}**.',
        },
      ],
    },
    'data-reset': {
      title: 'Liberare spazio ed eliminare dati',
      search:
        'memoria piena spazio poco spazio fare ordine eliminare vecchi pdf archivio pdf istantanee conservazione durata di conservazione 10 anni foto orfane qualità delle foto eliminare tutti i dati cancellare tutto reimpostare impostazioni di fabbrica ricominciare da capo rimuovere dati demo vendere computer dare via delete all data',
      content: [
        {
          text: 'In _{settings} › {settings.nav.speicher}_ vede quanto è piena la memoria e fa ordine. In fondo elimina tutto.',
        },
        { heading: 'Quando lo spazio diventa poco' },
        {
          text: '**{storageUsageTitle}** mostra quanto è occupato e quanto di questo riguarda foto che non sono ancora nella cartella di lavoro.',
        },
        {
          facts: [
            [
              'Da {figure:storageFilling} in su',
              'Un avviso giallo le consiglia di archiviare i vecchi incarichi.',
            ],
            [
              'Da {figure:storageFull} in su',
              'Un avviso rosso dice che cosa aiuta ora: se non ha ancora una cartella di lavoro, ne configuri una. Altrimenti archivi i vecchi incarichi o ne faccia un backup.',
            ],
          ],
        },
        {
          text: 'Le foto più piccole occupano meno spazio: **{storageManagePhotoQualityLink}** porta all’impostazione. Le foto il cui rapporto non esiste più le conta **{diagnoseTitle}** nella scheda {settings.nav.support}.',
        },
        { heading: '{pdfArchiv}' },
        {
          text: 'Zelvano conserva ogni PDF esattamente come l’ha ricevuto il suo cliente. L’archivio indica numero, dimensione e il più vecchio. La legge chiede di conservare questi documenti per 10 anni. I PDF nella cartella `Rechnungen` non li sostituiscono: vengono ricreati a ogni modifica.',
        },
        { heading: 'Eliminare vecchi PDF' },
        {
          text: 'Se nella cartella di lavoro non c’è abbastanza spazio, tolga dall’archivio i file più vecchi.',
        },
        { text: 'Voce e somma di controllo restano sempre. Il PDF stesso invece sparisce.' },
        {
          facts: [
            [
              '{snapshotRetentionLabel}',
              'All’inizio è disattivato. Se sceglie 12 o 24 mesi, 5 o 10 anni, Zelvano elimina ogni settimana ciò che è più vecchio. Chiarisca prima per quanto tempo deve conservare i PDF.',
            ],
            [
              '{snapshotSweepButton}',
              'Elimina subito e dice quanto spazio si è liberato. Finché sopra non è scelto nulla, riguarda solo i file più vecchi di 10 anni.',
            ],
            [
              'Più dispositivi',
              'Ognuno fa ordine nella cartella comune quando per lui è il momento.',
            ],
          ],
        },
        { heading: '{resetDataTitle}' },
        { text: 'Così ricomincia da capo, per esempio prima di dare via il computer.' },
        {
          steps: [
            'In fondo alla scheda apra **{resetDataTitle}**. Se devono sparire anche i file, metta la spunta a **{resetDataAlsoEraseFolder}**, e per i backup che si trovano altrove a **{resetDataAlsoEraseBackups}**; all’inizio non c’è nessuna spunta.',
            'Digiti a mano [{figure:resetPhrase}]. Solo allora si può cliccare su **{resetDataButton}**. Poi Zelvano riparte vuoto.',
          ],
        },
        {
          facts: [
            [
              '{resetDataWhatLabel}',
              'Tutti i documenti e i contatti, le impostazioni, la cronologia, tutto il registro e i dati sulle foto.',
            ],
            [
              '{resetDataKeptLabel}',
              'I file nella cartella di lavoro, a meno che abbia messo la spunta.',
            ],
          ],
        },
        {
          warning: 'Faccia prima un backup completo. Ciò che è eliminato non lo recupera nessuno.',
        },
        {
          warning:
            'Se la cartella di lavoro è su un NAS, con la spunta perdono i loro dati anche tutti gli altri dispositivi, al prossimo allineamento.',
        },
      ],
    },
  },
})
