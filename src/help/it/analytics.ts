/*
 * Supplies the Italian help texts for the statistics page as one nested object: a section title,
 * then articles keyed by id, each with its own title, search words and an ordered list of content
 * blocks. Nothing is calculated here; the object passes through translateSection once, when the
 * module loads, and the result is exported. The German section comes in through a type-only
 * import, so its shape is available to the compiler while its texts are not loaded at run time.
 * Names in braces inside the strings are placeholders rather than Italian words, so they keep
 * their spelling while the text around them is translated.
 */
import { translateSection } from '../articleTexts'
import type { analytics as german } from '../de/analytics'

/**
 * The empty first call takes the German type explicitly and leaves the type of the object to
 * inference, which one generic call cannot do for two parameters. Article ids are also link
 * targets: the sections article points to analytics-team, so renaming that key means changing the
 * link too. The headings promise seven fields and seven sections, matching the rows below them.
 * The pay rules need care when reworded: 10 AW are one hour, so 25 AW at 100 per hour and 50
 * percent give 125. A manual share keeps its proportion: 400 of 600 becomes 600 when the job grows
 * to 900.
 */
export const analytics = translateSection<typeof german>()({
  title: '{analytics}',
  articles: {
    'analytics-overview': {
      title: 'Che cosa significano gli indicatori',
      search:
        'indicatori cifre numeri statistica analisi cifra d’affari fatturato quanto ho guadagnato pagamenti ricevuti soldi arrivati crediti aperti in sospeso media valore dell’incarico durata del pagamento quando pagano i clienti conversione quota accettati vuoto nessun dato server',
      content: [
        {
          text: 'La scheda **{analytics}** trasforma i suoi rapporti e le sue fatture in cifre: quanto ha fatturato, quanto è ancora aperto e quanto in fretta pagano i clienti.',
        },
        {
          warning:
            'Zelvano calcola tutto sul suo dispositivo, con i dati che ci sono qui. Per questo non va nulla a un server.',
        },
        { heading: 'I sette campi in alto' },
        {
          facts: [
            [
              '{analyticsKpiReceived}',
              '{new:4.27} Quanto è arrivato davvero per le fatture. Se un’assicurazione paga troppo, qui conta anche l’eccedenza, nella cifra d’affari no. Così le cifre corrispondono alle tabelle per l’IVA. Le ricevute non contano.',
            ],
            [
              '{analyticsKpiOutstanding}',
              '{new:4.27} Quanto devono ancora i clienti, dopo pagamenti parziali e stralci. Lo stesso totale è sopra l’elenco delle fatture.',
            ],
            [
              '{analyticsKpiRevenue}',
              'Quanto ha fatturato nel periodo, una riga per ogni valuta. Non importa se è già pagato.',
            ],
            ['{analyticsKpiAvgJob}', 'Quanto rende in media un incarico.'],
            ['{analyticsKpiPaidJobs}', 'Quanti degli incarichi sono pagati, anche in percentuale.'],
            ['{analyticsKpiLeadTime}', 'Quanti giorni ci mettono in media i clienti.'],
            ['{analyticsKpiConversion}', 'Da quanti incarichi è nata una fattura.'],
          ],
        },
        {
          text: 'Se non ha ancora rapporti e fatture, la pagina resta vuota. Non mostra allora degli zeri.',
        },
      ],
    },
    'analytics-filters': {
      title: 'Scegliere periodo e filtri',
      search:
        'periodo filtro filtri filtrare data dal al mese trimestre quest’anno anno scorso ultimi 30 giorni 90 giorni 12 mesi valuta regione grandine danni da parcheggio tipo di danno limitare confrontare franchi euro sommare',
      content: [
        { text: 'Ciò che sceglie nella barra in alto vale per tutte le cifre della pagina.' },
        {
          facts: [
            ['{analyticsDateRange_all}', 'Tutto ciò che ha mai inserito.'],
            ['{analyticsDateRange_ytd}', 'Dal 1° gennaio.'],
            ['{analyticsDateRange_last12m}', 'Da oggi indietro di un anno.'],
            ['{analyticsDateRange_last90d}', 'Circa un trimestre.'],
            ['{analyticsDateRange_last30d}', 'Circa un mese.'],
            ['{analyticsDateRange_custom}', 'Sceglie lei il primo e l’ultimo giorno.'],
          ],
        },
        {
          text: 'Accanto si scelgono valuta, regione e tipo di danno, cioè grandine o parcheggio. Valuta e regione ci sono solo se lavora davvero con più d’una.',
        },
        {
          warning:
            'Zelvano non somma mai importi in valute diverse. Franchi, euro e dollari hanno ognuno una riga propria.',
        },
        {
          tip: 'Clicchi su una riga, per esempio su un cliente in ritardo. Vede subito le sue fatture.',
        },
      ],
    },
    'analytics-sections': {
      title: 'Le sette sezioni',
      search:
        'sezioni blocchi grafico diagramma cifra d’affari mensile liquidità cashflow migliori clienti top clienti assicurazioni clienti in ritardo imbuto conversione dimensioni ammaccature parti più frequenti marche sconto margine subappaltatori committenti disporre spostare ordine chiudere manca una sezione',
      content: [
        {
          text: 'Ogni sezione risponde a una domanda sulla sua azienda. Se non ci sono dati, manca. Chi lavora da solo non vede quindi riquadri vuoti.',
        },
        {
          facts: [
            [
              '{analyticsRevenueTitle}',
              'La cifra d’affari di ogni mese in barre, le fatture aperte secondo la loro età e i cinque clienti che non pagano da più tempo.',
            ],
            [
              '{analyticsCustomersTitle}',
              'I suoi migliori clienti con l’ultimo incarico, le assicurazioni più importanti e la ripartizione tra aziende, privati e assicurazioni.',
            ],
            [
              '{analyticsFunnelTitle}',
              'Come dagli incarichi nascono fatture e dalle fatture pagamenti, con la quota di ogni passaggio.',
            ],
            [
              '{analyticsOperationsTitle}',
              'Il valore degli incarichi per tipo di danno, la dimensione delle ammaccature, i componenti e le marche più frequenti e quanto le costano gli sconti.',
            ],
            [
              '{analyticsTeamTitle}',
              'Che cosa ha fatto ogni tecnico e quanto riceve per questo. Di più in «{article:analytics-team}».',
            ],
            [
              '{analyticsSubTitle}',
              'Solo se affida incarichi: compenso, margine, quanto è pagato e quanto è aperto e quanto tempo passa fino al pagamento, per ogni azienda. I rapporti che ha scritto da sé stanno in una riga a parte.',
            ],
            [
              '{analyticsAufTitle}',
              'Solo se lavora per altre aziende: quanti incarichi ha ricevuto da ognuna, quanti ne ha finiti e fatturati e quanti le sono stati pagati.',
            ],
          ],
        },
        {
          tip: 'Con **{analyticsArrange}** in alto a destra trascina le sezioni da {icon:drag} nell’ordine che preferisce. **{analyticsArrangeDone}** conclude, **{analyticsLayoutReset}** riporta l’ordine abituale. Un clic su un titolo chiude o apre la sezione. Tutto questo vale solo per questo dispositivo.',
        },
      ],
    },
    'analytics-team': {
      title: 'Quanto ha guadagnato ogni tecnico',
      search:
        'tecnico tecnici stipendio paga salario busta paga compenso premio bonus provvigione versare versato segnare come pagato collaboratore dipendente prestazione cifra d’affari per tecnico ripartire valore dell’incarico quota cambiare adattare due tecnici smontaggio montaggio aw copiare excel settimana paga oraria montatore',
      content: [
        {
          text: 'La sezione **{analyticsTeamTitle}** mostra che cosa ha lavorato ogni tecnico e quanto gli spetta. È la base per stipendi e premi.',
        },
        { heading: 'Come si divide la cifra d’affari' },
        {
          text: 'Il valore di ogni incarico, dopo lo sconto e senza IVA, si divide tra i tecnici levabolli indicati per il veicolo. Misura quindi il lavoro e non le fatture; i loro importi interi li mostra **{analyticsCustomersTitle}**.',
        },
        {
          text: 'Se nell’incarico non c’è nessuno, conta per l’utente principale. È chi ha nome e cognome in _{settings} › {settings.nav.betrieb} › {unternehmensdaten}_. Contano solo i rapporti di lavoro completati, alla data indicata nell’elenco, senza quelli archiviati.',
        },
        { heading: 'Gli incarichi di un tecnico' },
        {
          text: 'Clicchi su un nome per vedere i suoi incarichi. Un clic su uno di questi apre l’anteprima del rapporto; lì lo può anche stampare.',
        },
        {
          facts: [
            [
              'Ogni riga',
              'Data, ditta, marca, tipo, targa o numero di telaio e il valore dell’incarico.',
            ],
            ['H e P', 'Grandine e danno da parcheggio, in ogni lingua.'],
            ['Asterisco *', 'Più tecnici si dividono l’incarico.'],
            [
              '{analyticsRrWorkload}',
              'Chi smonta e rimonta le parti ha una tabella propria. Mostra gli AW al posto di un importo, perché il valore dell’incarico va tutto a chi toglie le ammaccature.',
            ],
          ],
        },
        { heading: 'Compenso e «{techJobsColPaid}» {new:4.26}' },
        {
          text: 'Chi toglie le ammaccature riceve una percentuale della sua quota. Chi smonta e rimonta le parti riceve AW × tariffa oraria × percentuale; 10 AW sono un’ora. Entrambi i valori sono in _{settings} › {settings.nav.team}_. Finché lì non c’è nulla, qui c’è un trattino.',
        },
        {
          text: 'Quando ha versato un incarico, metta la spunta in **{techJobsColPaid}**. In basso si legge allora quanto manca ancora. Se in seguito si aggiunge altro lavoro, la riga indica il resto; un clic sulla casella segna come pagato anche quello. Per l’utente principale questa colonna non c’è: non paga sé stesso.',
        },
        { heading: 'Cambiare una quota a mano' },
        {
          steps: [
            'Clicchi nella riga sul valore dell’incarico.',
            'Scriva l’importo e prema [Invio].',
            'Gli altri tecnici ricevono il resto. Il totale dell’incarico resta uguale.',
            'Il segno † indica che qualcuno ha cambiato la quota.',
            'Se vuole dividere di nuovo in parti uguali, clicchi ancora sul valore e poi su {icon:undo}. Il † è poi sparito.',
          ],
        },
        {
          text: 'Anche quest’importo s’intende dopo lo sconto e senza IVA. Zelvano ricorda la proporzione: se cambia il rapporto, cambiano tutte le quote. Per smontaggio e montaggio si divide sempre in parti uguali.',
        },
        {
          text: 'Se in un incarico grandine ha assegnato singoli componenti, vale questa ripartizione. Lo indica il segno ‡. Un importo inserito a mano ha la precedenza, e {icon:undo} riporta ai componenti. In parti uguali si divide solo senza assegnazione.',
        },
        { heading: 'Incarichi con altre aziende' },
        {
          warning:
            'Gli incarichi affidati, ricevuti ed eseguiti come subappaltatore non contano per i tecnici levabolli, perché il loro rapporto indica il prezzo intero per il cliente. I loro soldi sono in **{analyticsSubTitle}** e **{analyticsAufTitle}**. La tabella di smontaggio e montaggio li comprende.',
        },
        { heading: 'Consegnare l’elenco' },
        {
          text: '**{copy}** in alto a destra prende tutto l’elenco. In un’e-mail lo incolla come tabella, in Excel come cifre. **{techJobsGroupByWeek}** dà a ogni settimana un titolo e un totale, e con {icon:copy} copia una singola settimana.',
        },
      ],
    },
  },
})
