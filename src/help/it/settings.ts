/*
 * Supplies the Italian help for the settings area, from finding the right tab to numbering, pay,
 * currency, updates and privacy rights. It is pure data handed to translateSection at load time,
 * with the German counterpart used just for its type. Each article is a sequence of small blocks
 * whose key (text, facts, steps, list, note, tip, warning or heading) tells what kind of passage
 * it is; facts are pairs of a term and its explanation. Cross-references go by id, as in
 * {article:analytics-team} and {section:data}, so renaming a target means changing the text here
 * too.
 */
import { translateSection } from '../articleTexts'
import type { settings as german } from '../de/settings'

/**
 * In {link:privacyMail:e-mail} or {green:Verde} only the last part is wording to translate; what
 * precedes it is a key. {figure:backupsBeforeUpdates} appears twice in one sentence, so both
 * backup limits follow one value. An empty share differs between the two technician lists: a dash
 * in analyses for the first, 100 % for the second. With 10 AW to the hour, 25 AW at a rate of 60
 * and a 50 % share give 2.5 × 60 × 0.5 = 75. Backticked names such as `{Nr}` are placeholders
 * shown to the user as typed, so keep their spelling.
 */
export const settings = translateSection<typeof german>()({
  title: 'Impostazioni',
  articles: {
    'settings-overview': {
      title: 'Dove si imposta che cosa',
      search:
        'impostazioni ingranaggio opzioni adattare cambiare modificare salvare non viene salvato dove trovo scheda tab ricerca regione paese lingua dati aziendali indirizzo logo iva tariffa oraria termine di pagamento banca iban tabella tariffaria veicolo a noleggio team applicazione memoria supporto',
      content: [
        {
          text: 'In alto a destra l’ingranaggio {icon:settings} apre le impostazioni. A sinistra si sceglie la scheda, a destra si fanno le modifiche. Sono salvate solo quando clicca in basso su **{save}**.',
        },
        {
          facts: [
            [
              '{settings.nav.betrieb}',
              'Regione e lingua, dati aziendali, tariffe orarie, il logo e un’immagine per la fattura.',
            ],
            [
              '{settings.nav.finanzen}',
              'IVA, termini, coordinate bancarie, fattura elettronica e le esportazioni per la contabilità.',
            ],
            [
              '{settings.nav.hagelschaden}',
              'Le tabelle tariffarie che offre, la deduzione per la pre-pressatura (VD) e le parti che smonta e rimonta il cliente.',
            ],
            ['{settings.nav.parkschaden}', 'I modi di calcolo che offre e i loro valori.'],
            [
              '{settings.nav.mietfahrzeug}',
              'Le sue auto sostitutive, franchigie, prestazioni e condizioni di noleggio. Questa scheda esiste solo nei paesi con contratti di noleggio.',
            ],
            [
              '{settings.nav.dokumente}',
              'Numeri, nomi dei file, i testi della fattura e che cosa mostra in più.',
            ],
            [
              '{settings.nav.email}',
              'Casella di posta, mittente, firma e modelli. Qui si prova anche la connessione.',
            ],
            ['{settings.nav.team}', 'Tecnici, il loro compenso e il lavoro con i subappaltatori.'],
            [
              '{settings.nav.anwendung}',
              'Qualità delle foto, foto dal telefono, scanner veicolo e visualizzazione.',
            ],
            [
              '{settings.nav.speicher}',
              'Cartella di lavoro, dispositivi, allineamento, backup, spazio, archivio PDF e quanto resta il registro. In fondo si eliminano tutti i dati.',
            ],
            ['{settings.nav.support}', 'Aggiornamenti, diagnosi e contatto con il supporto.'],
          ],
        },
        {
          tip: 'Non sa in quale scheda si trova qualcosa? Scriva in alto, in **{settings.search}**, una parola, per esempio «logo».',
        },
        { note: 'Come fare il backup dei dati lo spiega il capitolo «{section:data}».' },
      ],
    },
    'settings-numbering': {
      title: 'Stabilire numeri e nomi dei file',
      search:
        'numero numeri numerazione serie numerica numero di documento numero di fattura numero del rapporto prefisso sigla contatore cambiare prossimo numero aumentare ricominciare da capo nuovo anno numero sbagliato nome del file nome del pdf segnaposto altro programma continuare a contare',
      content: [
        {
          text: 'Ogni documento riceve da solo il prossimo numero. Con che cosa comincia e da dove continua si stabilisce in _{settings} › {settings.nav.dokumente} › {numberingSettings}_.',
        },
        { heading: 'Con che cosa comincia un numero' },
        {
          facts: [
            ['{numberingGroupKvHagel}', '{figure:hailEstimatePrefix}'],
            ['{numberingGroupKvPark}', '{figure:parkingEstimatePrefix}'],
            ['{numberingGroupRapportHagel}', '{figure:hailReportPrefix}'],
            ['{numberingGroupRapportPark}', '{figure:parkingReportPrefix}'],
            ['{numberingGroupQuittung}', '{figure:receiptPrefix}'],
            ['{numberingGroupRechnung}', '{figure:invoicePrefix}'],
            [
              '{numberingGroupGutschrift}',
              '{figure:creditNotePrefixCH} in Svizzera, {figure:creditNotePrefixEU} nei paesi dell’euro',
            ],
            ['{numberingGroupAbtretung}', '{figure:assignmentPrefix}'],
          ],
        },
        {
          note: 'Se vuole, scriva qualcos’altro in **{praefixLabel}**. In Australia sono usuali sigle inglesi ({figure:australianPrefixes}); solo la fattura comincia anche lì con {figure:invoicePrefix}. Con una sigla nuova Zelvano ricomincia a contare da 1.',
        },
        { heading: 'Stabilire il prossimo numero {new:4.26}' },
        { text: 'Serve per esempio se finora ha lavorato con un altro programma.' },
        {
          steps: [
            'Scriva il numero in **{naechsteNr}** ed esca dal campo.',
            'Legga che cosa c’è sotto, in **{vorschau}**: così si chiamerà davvero il prossimo documento.',
            'Clicchi su **{save}**. Da ora tutti i dispositivi con la stessa cartella di lavoro continuano da lì.',
          ],
        },
        {
          note: 'Un numero assegnato non torna, a meno che con **{offerExistingInvoiceGapsLabel}** faccia riempire le lacune delle fatture. Se il suo è troppo basso, Zelvano prende il primo libero più alto; l’anteprima lo mostra. Le note di credito hanno una sigla propria e contano a parte.',
        },
        { heading: 'Come si chiamano i PDF' },
        {
          text: 'In **{filenameTemplateTitle}** si stabilisce come si chiamano i file nella cartella di lavoro, separatamente per rapporti e fatture. Zelvano compila i segnaposto `{Nr}`, `{Fahrzeug}`, `{Kennzeichen}`, `{Kunde}` e `{Datum}`. Sotto vede subito un esempio, e **{zuruecksetzen}** riporta il nome abituale.',
        },
        {
          warning:
            'Scelga le sigle prima del primo documento. Una modifica successiva vale solo per i nuovi documenti, e si ritrova con due serie parallele.',
        },
      ],
    },
    'settings-invoice-layout': {
      title: 'Che cosa può mostrare in più la fattura',
      search:
        'impostare fattura aspetto layout adattare riga di dettaglio targa numero d’incarico numero di telaio vin tipo di danno centro di costo dettagli di calcolo scomporre prezzo il cliente non capisce la fattura sconto cliente mostrare sconto lordo marchio di qualità certificato pubblicità immagine in basso a destra',
      content: [
        {
          text: 'Cinque indicazioni si attivano quando servono. Quattro sono in _{settings} › {settings.nav.dokumente} › {invoiceRowDetailTemplateTitle}_, l’immagine in _{settings} › {settings.nav.betrieb}_.',
        },
        { heading: 'Targa e numero d’incarico' },
        {
          text: '**{invoiceRowDetailEnabledLabel}** mette una piccola riga sotto ogni veicolo. Se manca la targa, c’è la fine del numero di telaio; i dati vuoti non compaiono. La riga si può riscrivere, con i segnaposto `{Kennzeichen}` e `{AuftragsNr}`.',
        },
        { heading: 'Tipo di danno' },
        {
          text: '**{invoiceShowDamageTypeLabel}** scrive sotto il centro di costo di che cosa si trattava: danno da grandine, da parcheggio o entrambi.',
        },
        { heading: 'Come nasce il prezzo {new:4.27}' },
        {
          text: 'Con **{invoiceRowFiguresLabel}** si legge sotto ogni veicolo di che cosa è fatto il suo importo:',
        },
        {
          list: [
            'gli AW per il lavoro levabolli e per smontaggio e montaggio',
            'i forfait del veicolo della lista AW tedesca o la preparazione della tariffa austriaca',
            'tariffa oraria, materiale di consumo e infine lo sconto cliente',
          ],
        },
        {
          text: 'Insieme danno l’importo della riga. Ciò che un rapporto non contiene non compare. Per le fatture ai committenti c’è un interruttore a parte, **{invoiceRowFiguresSubLabel}**.',
        },
        { heading: 'Lo sconto cliente {new:4.27}' },
        {
          text: 'Con **{invoiceShowDiscountLabel}** ci sono sotto ogni veicolo l’importo prima dello sconto e lo sconto con la sua percentuale. Così si orienta anche chi conosce il rapporto per l’assicurazione. L’importo fatturato, il totale, l’IVA e la sezione pagamento QR non cambiano. Se la fattura mostra già come nasce il prezzo, lo sconto è solo lì.',
        },
        { heading: 'Un marchio o una pubblicità' },
        {
          text: 'In **{certImageTitle}** carichi un’immagine, in JPG o PNG. Compare in basso a destra sulla fattura. Con il cursore la ingrandisce o la rimpicciolisce; all’inizio è alta al massimo 100 pixel. **{invoicePreview}** mostra la fattura finita.',
        },
        {
          warning:
            'Sulle fatture alle assicurazioni e sulle note di credito non ci sono mai dettagli del prezzo o sconti, sulle fatture ai committenti mai uno sconto cliente. Una fattura emessa mantiene le sue cifre.',
        },
      ],
    },
    'settings-team': {
      title: 'Inserire i tecnici e il loro compenso',
      search:
        'tecnico tecnici collaboratore dipendente nuovo collaboratore team inserire levabolli stipendio paga compenso percentuale provvigione tariffa oraria smontaggio montaggio il cliente smonta da solo stella standard attivare subappaltatori',
      content: [
        {
          text: 'Inserisca ogni persona una volta sola in _{settings} › {settings.nav.team}_. Nell’incarico la sceglie poi con un clic.',
        },
        { heading: 'I due elenchi' },
        {
          facts: [
            [
              '{technikerliste}',
              'Chi toglie le ammaccature. **{technikerPayoutPctLabel}** è la quota del valore dell’incarico che riceve, senza IVA. Scriva 100 se riceve tutto; con un campo vuoto le analisi mostrano solo un trattino.',
            ],
            [
              '{demontageTechnikerliste}',
              'Chi smonta e rimonta le parti. Spesso è il cliente stesso, perciò c’è già. Qui, oltre alla quota, c’è una tariffa oraria. Il compenso è AW × tariffa × quota; 10 AW sono un’ora. Una quota vuota significa 100 %.',
            ],
          ],
        },
        {
          text: 'Con la stella {icon:standard} una persona del secondo elenco diventa quella predefinita. Compare sul PDF se nell’incarico non è scelto nessuno.',
        },
        { heading: '{subcontractorEnabledLabel}' },
        {
          text: 'La attivi se affida incarichi o ne riceve da altre aziende. Solo allora ci sono la scheda nella rubrica, l’assegnazione e gli ordini di lavoro. Una **{subDefaultAwRateLabel}** è poi già indicata in ogni nuova assegnazione.',
        },
        {
          tip: 'Quanto ha guadagnato qualcuno nell’ultimo mese si legge in {analytics}. Di più in «{article:analytics-team}».',
        },
      ],
    },
    'settings-swiss-hail-currency': {
      title: 'Fatturare i danni da grandine in franchi',
      search:
        'franchi chf euro eur tabella svizzera vffs zurigo grandine lavorare in svizzera confine frontaliere azienda italiana azienda tedesca azienda austriaca valuta di fatturazione cambiare valuta fattura collettiva non riesce',
      content: [
        {
          text: 'Un’azienda di Germania, Austria, Belgio, Paesi Bassi o Italia può inserire e fatturare in franchi gli incarichi con una tabella grandine svizzera. Si tratta di {figure:vffs} e {figure:zurich}.',
        },
        {
          text: 'In _{settings} › {settings.nav.hagelschaden}_ scelga i franchi (CHF) in **{swissHailCurrencyLabel}**. Tutte le altre tabelle restano in euro. In Svizzera e in Australia questa impostazione non c’è.',
        },
        {
          facts: [
            [
              'Tariffa',
              'La sua tariffa levabolli vale per questi incarichi come importo in franchi; non si converte nulla. Se ne serve un’altra, la inserisca nel cliente o nell’incarico.',
            ],
            [
              'A forfait o a mano',
              'Anche gli incarichi senza numero di ammaccature seguono la tabella scelta.',
            ],
            [
              'Incarichi esistenti',
              'Cambiano valuta appena li salva di nuovo. Si torna all’euro allo stesso modo.',
            ],
            [
              '{awListProfileName} {new:4.27}',
              'Si fattura sempre in euro, anche da un’azienda svizzera. Le tabelle {austrianProfileLabel} e {upexProfileName} restano nella valuta della sua azienda.',
            ],
            ['Documenti inviati', 'Le fatture e i rapporti inviati mantengono la loro valuta.'],
          ],
        },
        {
          tip: 'Una fattura ha una sola valuta. Se seleziona insieme incarichi in franchi e in euro, Zelvano dice che non può farne una fattura collettiva.',
        },
      ],
    },
    'settings-update-check': {
      title: 'Aggiornare Zelvano',
      search:
        'aggiornamento aggiornare update nuova versione scaricare installare riavviare apk tablet permesso che cosa c’è di nuovo che versione ho senza internet bloccato l’aggiornamento non riesce backup prima dell’aggiornamento si blocca fermo dura a lungo saltare onedrive cartella download',
      content: [
        {
          text: 'Quando c’è una nuova versione, in basso a destra appare un piccolo riquadro. Non si installa nulla prima del suo consenso.',
        },
        { heading: 'Come aggiornare' },
        {
          steps: [
            'Clicchi nel riquadro su **{updaterDownloadButton}**. Intanto può continuare a lavorare.',
            'Clicchi su **{updaterInstallButton}** appena il riquadro lo propone. Sul computer Zelvano si riapre subito nella nuova versione, al punto in cui era. Sul tablet Android chiede la prima volta se Zelvano può installare qualcosa: lo permetta.',
          ],
        },
        {
          text: 'La sua versione è in _{settings} › {settings.nav.support} › {updaterTitle}_; **{updaterCheckButton}** ne cerca subito una nuova. Se manca internet o l’indirizzo è bloccato, non appare alcun riquadro, e lei continua a lavorare come al solito.',
        },
        { heading: 'Il backup prima dell’aggiornamento' },
        {
          text: 'Prima di tutto Zelvano fa un backup dei suoi dati fuori dalla cartella di lavoro. Sul computer è la cartella `Zelvano Backups` nei suoi documenti.',
        },
        {
          text: '{new:4.27} Un’altra cartella si sceglie in _{settings} › {settings.nav.speicher} › {preUpdateBackupTitle}_. Vale solo per questo dispositivo. Se al momento lì non si può salvare nulla, il backup va nella cartella abituale e, se necessario, nei download. Zelvano le dice allora dove si trova.',
        },
        {
          text: 'In ogni cartella restano gli ultimi {figure:backupsBeforeUpdates} backup completi e gli ultimi {figure:backupsBeforeUpdates} senza foto, anche se più dispositivi salvano lì. Nei download Zelvano non fa mai ordine. Il nome del file indica giorno, ora e la vecchia versione, per esempio `2026-03-14--081500--pre-update-v4.26.63.zip`.',
        },
        {
          text: 'Se il backup completo non riesce, ne nasce uno senza foto; il suo nome finisce con `--daten`. Se non riesce nemmeno questo, Zelvano chiede se vuole aggiornare lo stesso.',
        },
        {
          text: 'Una finestra mostra da quanto tempo è in corso il backup. Se si blocca, clicchi su **{preUpdateBackupSkipButton}** e decida lei se continuare senza. Di solito OneDrive ha allora deviato la cartella abituale. In questo caso nella scheda {settings.nav.speicher} c’è un avviso; scelga lì una cartella che si trova solo su questo computer.',
        },
        {
          tip: 'Un backup si ripristina in alto nella finestra con {icon:backup} › **{backupRestoreButton}**.',
        },
      ],
    },
    'settings-support': {
      title: 'Chiedere aiuto al supporto',
      search:
        'supporto aiuto mi serve aiuto segnalare un problema errore non funziona lento bloccato arresto hotline sviluppatori produttore contattare scrivere diagnosi rapporto di diagnosi registro log foto orfane script di manutenzione',
      content: [
        {
          text: 'In _{settings} › {settings.nav.support}_ vede se qualcosa non va e scrive al supporto.',
        },
        {
          facts: [
            ['{updaterTitle}', 'La sua versione e se ce n’è una nuova.'],
            [
              '{diagnoseTitle}',
              'Versione, tipo di dispositivo, regione, numero di voci, cartella di lavoro con l’ultimo allineamento, spazio e foto senza rapporto. {green:Verde} significa bene, giallo è un avviso, {red:rosso} un errore. Un clic su un avviso porta dove lo si risolve.',
            ],
            [
              '{supportContactTitle}',
              'Apre un’e-mail al supporto, con il rapporto di diagnosi in allegato. Su un computer Windows si aggiunge il registro del programma degli ultimi giorni. Oggetto e testo si possono cambiare.',
            ],
            [
              '{supportScriptTitle}',
              'Solo se il supporto le manda un file che corregge un errore: lo apra qui.',
            ],
          ],
        },
        {
          warning:
            'Rapporto e registro contengono solo dati tecnici, per esempio versione, memoria, tabelle, avvisi ed errori. Non c’è nulla dei suoi clienti e incarichi. Scriva quindi anche di quale rapporto si tratta.',
        },
      ],
    },
    'settings-privacy': {
      title: 'Protezione dei dati: quali diritti ha',
      search:
        'protezione dei dati privacy gdpr rgpd lpd nlpd legge sulla protezione dei dati dichiarazione sulla protezione dei dati informativa accesso cancellazione far cancellare opposizione dati personali diritti chi vede i miei dati',
      content: [
        {
          text: 'Può chiedere **accesso** ai suoi dati personali, farli **cancellare** e **opporsi** al loro uso.',
        },
        { text: 'Per questo scriva un’{link:privacyMail:e-mail} al produttore.' },
        {
          text: 'I suoi incarichi, le fatture e i clienti sono sui suoi dispositivi e nella sua cartella di lavoro. Che cosa Zelvano invia, quando e dove, si legge in basso nella finestra in **{footerDatenschutz}**.',
        },
        {
          tip: 'La {link:privacy:dichiarazione completa sulla protezione dei dati} si trova anche in internet.',
        },
      ],
    },
  },
})
