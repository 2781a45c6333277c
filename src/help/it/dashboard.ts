/*
 * Supplies the Italian help texts for the start page: what its figures and lists mean, and what
 * can be done there without opening a job. The module holds data and no logic of its own; one
 * nested object passes through translateSection when the module loads, and the result is exported.
 * The German section takes part only as a type, so this import brings in no German text at run
 * time. Within an article, content is an ordered list of blocks, and each block's key (text,
 * facts, heading, tip or warning) says what kind it is.
 */
import { translateSection } from '../articleTexts'
import type { dashboard as german } from '../de/dashboard'

/**
 * The empty first call carries just the type argument; the object goes to the function it returns.
 * Names in braces are keys, not Italian words, so keep their spelling when rewording. Apostrophes
 * are typographic (c’è), because a straight one would end the single-quoted string. Some numbers
 * are tokens, such as {figure:unbilledDays}, while others are written out, such as the five rows
 * per list and the 7 days of the backup notice, and need editing by hand if the behaviour changes.
 * Keep "più giorni" in the overdue rule: with a 30-day term, day 30 is still on time and day 31 is
 * overdue.
 */
export const dashboard = translateSection<typeof german>()({
  title: '{dashboard}',
  articles: {
    'dashboard-overview': {
      title: 'Che cosa mostra la dashboard',
      search:
        'dashboard pagina iniziale panoramica inizio riquadri cifre nuovi incarichi in corso scadute inviate aperte completati non fatturati dimenticato di fatturare termine di pagamento chi non ha pagato ordinare misto backup avviso giallo 7 giorni oggi cosa c’è da fare',
      content: [
        {
          text: 'La dashboard dice che cosa c’è da fare oggi: quali auto aspettano, quali sono in lavorazione e chi non ha ancora pagato. Un clic su una cifra apre l’elenco con esattamente questi documenti.',
        },
        {
          facts: [
            [
              '{dashNeueAuftraege}',
              'Rapporti per grandine e danni da parcheggio con lo stato **{statusNeu}**.',
            ],
            ['{dashInArbeit}', 'Rapporti a cui si sta lavorando.'],
            [
              '{dashRechnungenZugestellt}',
              'Fatture che il cliente ha ricevuto e che sono ancora aperte. Quelle pagate, annullate e accreditate non contano.',
            ],
            [
              '{dashUnbilled}',
              'Incarichi finiti che da giorni sono senza fattura e senza ricevuta. La cifra è arancione e appare solo se ce ne sono. Una bozza conta già come fattura. Nell’elenco gli stessi incarichi portano l’etichetta {mark:unbilled}.',
            ],
            [
              '{dashOverdue}',
              'Fatture il cui termine di pagamento è passato. La cifra è rossa e appare solo se ce ne sono.',
            ],
          ],
        },
        {
          text: 'Dopo quanti giorni Zelvano ricorda un incarico finito si stabilisce in _{settings} › {settings.nav.finanzen} › {settings.terms}_. All’inizio sono {figure:unbilledDays}; con 0 lo ricorda subito.',
        },
        {
          tip: 'Una fattura è scaduta quando dall’invio sono passati più giorni di quanti ne concede il termine. Vale il termine con cui è stata emessa, altrimenti quello del cliente, altrimenti il suo termine abituale. Se più tardi cambia quello abituale, per le vecchie fatture non si sposta nulla.',
        },
        { heading: 'I tre elenchi' },
        {
          facts: [
            [
              '{dashNeueAuftraege}',
              'I prossimi cinque, con data di riparazione, cliente, veicolo, targa, tipo e numero del rapporto.',
            ],
            [
              '{dashInArbeit}',
              'Fino a cinque. Con **{markCompleted}** alla fine della riga si conclude l’incarico.',
            ],
            [
              '{dashRechnungenZugestellt}',
              'Fino a cinque. Quelle scadute sono segnate in rosso. Se una fattura comprende più auto, come veicolo c’è **{dashGemischt}**.',
            ],
          ],
        },
        {
          text: 'Gli incarichi si ordinano con un clic su **{dashRepDatum}**, **{datum}** o **{rapportNr}**; un secondo clic inverte l’ordine. Un clic su una riga porta al documento nel suo elenco.',
        },
        {
          warning:
            'Se in alto c’è un avviso giallo, l’ultimo backup automatico ha più di 7 giorni. Se ora si perde qualcosa, manca il lavoro di questi giorni. Clicchi sull’avviso e poi su **{autoBackupManualButton}**.',
        },
      ],
    },
    'dashboard-actions': {
      title: 'Che cosa si fa direttamente nella dashboard',
      search:
        'completato pulsante concludere segnare come finito terminare incarico annullare delega deleghe delegazione aperte affidare subappaltatore sub panoramica quanto devo debito aperto pagato ditta incarichi in corso rimuovere crocetta',
      content: [
        {
          text: 'Tre cose si fanno qui senza aprire un incarico: concludere i lavori, tenere d’occhio i clienti affidati e vedere quanto deve ai subappaltatori.',
        },
        { heading: 'Concludere un incarico' },
        {
          text: 'Nell’elenco **{dashInArbeit}** clicchi su **{markCompleted}**. L’incarico sparisce dall’elenco ed è pronto da fatturare. Se era quello sbagliato, usi **{vaultScanUndo}** nel messaggio in basso.',
        },
        { tip: 'Così la sera spunta in pochi secondi tutte le auto finite.' },
        { heading: '{subOpenDelegationsTitle}' },
        {
          text: 'Qui ci sono i clienti che ha affidato a un subappaltatore e per i quali non c’è ancora un rapporto: nome, azienda e giorno in cui ha inviato il file. Quando l’incarico torna finito, la voce sparisce da sola. Con {icon:dismiss} la toglie a mano.',
        },
        { heading: '{subcontractorSummary}' },
        {
          text: 'In fondo ogni subappaltatore ha una riga. Un clic mostra tutti i suoi incarichi, con numero del rapporto, cliente, veicolo e importo.',
        },
        {
          facts: [
            [
              '{subJobsInProgress}, {subJobsCompleted}',
              'Quanti incarichi ha in corso e quanti sono finiti.',
            ],
            [
              '{subAmountOwed}',
              'Quanto gli deve ancora per i lavori finiti. Franchi ed euro sono separati.',
            ],
            ['{subAmountPaid}', 'Quanto ha già ricevuto.'],
          ],
        },
      ],
    },
  },
})
