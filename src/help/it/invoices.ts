/*
 * Supplies the Italian help text on the life of an invoice, from creating it out of one or several
 * jobs, or by hand, through status and numbering to credit notes, cancellation and copies. The
 * articles form one object passed to translateSection, which receives the German section as its
 * type argument. They lean on each other: the one on editing limits links to the cancellation and
 * credit articles by id, and the rules on locking, deletion and gapless numbers recur in several
 * places. A changed rule therefore has to be carried through all the articles that state it, or
 * the help contradicts itself. The alias on the import avoids a clash with the exported name.
 */
import { translateSection } from '../articleTexts'
import type { invoices as german } from '../de/invoices'

/**
 * Article keys double as link targets: {article:invoices-cancel} and {article:invoices-credit} in
 * 'invoices-regions' must match keys below, so rename both ends together. Block order carries
 * meaning; in 'invoices-copy' a text ends in "quando" and the lower-case list items finish that
 * sentence. Regional wording differs on purpose: once delivered, an invoice stays editable after
 * confirmation in Switzerland and Australia, but in the EU can only be cancelled and reissued,
 * while a paid one is locked everywhere. Strings use the typographic ’ because a straight
 * apostrophe would end the single-quoted literal. Text within braces is a key, so translate around
 * it, never inside it.
 */
export const invoices = translateSection<typeof german>()({
  title: '{rechnungen}',
  articles: {
    'invoices-create': {
      title: 'Fatturare un incarico',
      search:
        'creare fattura fare una fattura scrivere fattura fatturare incarico emettere conteggio dal rapporto alla fattura nuova fattura indirizzo di fatturazione importo netto iva sconto valuta finito completato spunta verde',
      content: [
        {
          text: 'Da ogni incarico finito nasce una fattura con due clic. Riprende tutto dall’incarico.',
        },
        {
          steps: [
            'Apra la scheda **{arbeitsrapporte}** e passi con il mouse sulla riga dell’incarico. Sul telefono la tenga premuta.',
            'Clicchi su {icon:invoice} **{createInvoice}**. Se l’incarico non è ancora finito, la voce è nel menu {icon:menu}.',
            'Confermi con **{invoiceCreateConfirmConfirm}**. Se nella fattura manca qualcosa, la domanda lo indica e porta al punto giusto.',
            'La fattura appare con il suo numero. **{emailSenden}** la manda al cliente. Ora si trova nella scheda **{rechnungen}**, e l’incarico è su **{statusErledigt}**.',
          ],
        },
        {
          note: '**{invoiceCreateConfirmDontAskAgain}** toglie la domanda per sempre su questo dispositivo.',
        },
        { heading: 'Che cosa la fattura riprende dall’incarico' },
        {
          facts: [
            ['{kunde}', 'Nome e indirizzo. Se c’è una voce {billingAddress}, vale quella.'],
            ['{fahrzeug}', 'Marca e modello.'],
            [
              '{datum}',
              'La data di riparazione, altrimenti la data del documento, con il numero del rapporto.',
            ],
            ['{betrag}', 'Il totale dopo lo sconto, come importo netto. L’IVA si aggiunge.'],
            [
              'IVA',
              'L’aliquota indicata in _{settings} › {settings.nav.finanzen}_. Per i clienti all’estero valgono da sole le regole giuste.',
            ],
            ['{currency}', 'La valuta dell’incarico.'],
          ],
        },
        {
          tip: 'La fattura resta legata all’incarico. Se lì cambia un prezzo, la fattura lo segue finché non è bloccata. L’etichetta {mark:billed} nella riga dell’incarico porta alla fattura.',
        },
      ],
    },
    'invoices-batch': {
      title: 'Mettere più incarichi su una fattura',
      search:
        'fattura collettiva più incarichi una fattura fatturare insieme riunire raggruppare tre auto una sola fattura fattura mensile flotta ditta stesso cliente committente fattura del subappalto avviso di fine lavoro valute diverse più auto',
      content: [
        {
          text: 'Metta la spunta a tutti gli incarichi di un cliente e ne crei una fattura collettiva.',
        },
        {
          steps: [
            'Nella scheda **{arbeitsrapporte}** metta la spunta a sinistra ad almeno due incarichi dello stesso cliente. Sul telefono tenga premuta la prima riga e poi tocchi le altre.',
            'Nella barra scura in basso clicchi su {icon:invoice} **{batchInvoiceTooltip}**. La cifra dice quanti sono.',
            'Appare la fattura: un numero e per ogni incarico una riga con data, veicolo, numero del rapporto e importo, il più recente per primo.',
          ],
        },
        { heading: 'Che cosa può stare insieme su una fattura' },
        {
          facts: [
            [
              'Lo stesso cliente',
              'Altrimenti non nasce alcuna fattura, e un messaggio dice perché.',
            ],
            [
              'Non ancora fatturati',
              'Nessuno degli incarichi è già su una fattura o una ricevuta.',
            ],
            ['Una sola valuta', 'Tutti gli incarichi si fatturano nella stessa valuta.'],
          ],
        },
        {
          tip: 'Non importa quale subappaltatore ha fatto il lavoro. Solo il cliente dev’essere lo stesso.',
        },
        { heading: 'Se lavora per un committente' },
        {
          text: 'Anche gli incarichi dello stesso committente si riuniscono così su una fattura intestata a lui. Ogni riga indica l’importo che ha concordato con lui. Gli avvisi di fine lavoro che non ha ancora ricevuto partono con la fattura, un file per ogni incarico. Incarichi di committenti diversi non si possono mescolare.',
        },
        {
          warning:
            'Zelvano rifiuta incarichi in valute diverse e indica le valute. Crei una fattura per ciascuna.',
        },
      ],
    },
    'invoices-manual': {
      title: 'Scrivere una fattura senza incarico',
      search:
        'fattura manuale fattura libera fattura senza incarico fattura a mano vendere attrezzi utensili servizio prestazione rifatturare spese posizione riga quantità prezzo unitario categoria etichetta colore tipo grandine parcheggio testo introduttivo testo conclusivo euro franchi qr polizza di versamento modificare',
      content: [
        {
          text: 'Per attrezzi, prestazioni o spese da rifatturare, la fattura si scrive a mano. Clicchi su **{manualInvoiceCreate}** in alto a destra nella scheda **{rechnungen}**.',
        },
        {
          steps: [
            'Scriva il nome del cliente. Se è nella rubrica, lo scelga; altrimenti inserisca il suo indirizzo. Per le ditte all’estero serve anche il numero IVA.',
            'Scriva le posizioni: **{manualInvoiceColBeschreibung}**, **{manualInvoiceColDatum}**, **{manualInvoiceColMenge}** e **{manualInvoiceColPreis}**. Il totale si calcola da solo; [Invio] comincia la riga successiva.',
            'Controlli **{rechnungsdatum}** e **{manualInvoiceCurrency}**. È già scelta la valuta del suo paese; per i clienti all’estero si può cambiare. Appare nell’elenco, sul PDF e nei file per la contabilità.',
            'Se nell’elenco la fattura deve avere un segno colorato, apra **{invoiceCategoryLabel}** e inserisca un nome. {new:4.27}',
            'Se si tratta di un danno, accanto scelga come **{manualInvoiceDamageTypeLabel}** {invoiceDamageTypeHagel} o {invoiceDamageTypePark}. {new:4.27}',
            'Cambi **{manualInvoiceIntroText}** e **{manualInvoiceClosingText}** se quelli abituali non vanno bene. Il testo conclusivo è sotto i totali. Ciò che svuota non compare sulla fattura.',
            'Clicchi su **{manualInvoiceSubmit}**. La fattura ha subito il suo numero ed è evidenziata nell’elenco.',
          ],
        },
        { heading: 'Categoria e tipo' },
        {
          facts: [
            [
              '{invoiceCategoryLabel}',
              'Un nome scelto da lei. Appare solo nell’elenco delle fatture, mai sul PDF e mai nelle analisi.',
            ],
            [
              'Gestire le categorie',
              'In _{settings} › {settings.nav.dokumente} › {invoiceCategoryManageTitle}_. I nuovi nomi valgono anche per le vecchie fatture. Le categorie eliminate restano su queste fatture.',
            ],
            [
              '{manualInvoiceDamageTypeLabel}',
              'Con questo il filtro dell’elenco ritrova la fattura.',
            ],
            [
              'Tipo sul PDF',
              'Compare solo se in _{settings} › {settings.nav.dokumente}_ attiva **{invoiceShowDamageTypeLabel}**.',
            ],
            [
              'Cambiare più tardi',
              'In qualsiasi momento nel menu {icon:menu} con **{invoiceCategoryTypeChangeTitle}**, anche dopo l’invio o il pagamento. Un nuovo tipo appare solo sui PDF creati da allora.',
            ],
          ],
        },
        {
          tip: 'Il numero viene dalla stessa serie senza lacune di tutte le fatture, e per l’IVA valgono le stesse regole. In Svizzera si aggiunge la sezione pagamento QR se è registrato un IBAN della Svizzera o del Liechtenstein; con un altro IBAN manca.',
        },
        {
          warning:
            'La fattura si può modificare solo finché è su **{statusRechnungErstellt}**, nel menu {icon:menu} con **{bearbeiten}**. Dopo il primo invio è bloccata. Gli errori si correggono allora con una nota di credito o un annullamento.',
        },
      ],
    },
    'invoices-status': {
      title: 'Che cosa dice lo stato di una fattura',
      search:
        'stato fattura creata inviata pagata pagata in parte pagamento parziale sollecito di pagamento 1° sollecito 2° sollecito livello scaduta saldata stralciata annullata percorso a che punto è la fattura',
      content: [
        {
          text: 'Lo stato dice a che punto è la fattura: ancora da lei, dal cliente o pagata. Un clic permette di sceglierne un altro.',
        },
        {
          invoiceFlow: {
            created: '{statusRechnungErstellt}',
            delivered: '{statusRechnungZugestellt}',
            paid: '{statusRechnungBezahlt}',
            dunning: '{statusZahlungserinnerung}',
            cancelled: '{statusStorniert}',
            caption: 'Il percorso di una fattura',
          },
        },
        {
          facts: [
            [
              '{statusRechnungErstellt}',
              'Ha il suo numero, ma il cliente non l’ha ancora. Solo fino a questo punto si può modificare liberamente ovunque.',
            ],
            [
              '{statusRechnungZugestellt}',
              'Il cliente ce l’ha. Zelvano lo imposta da solo appena l’e-mail è partita. Se ha stampato la fattura, lo scelga a mano.',
            ],
            [
              '{partiallyPaidBadge}',
              'Sono arrivati meno soldi del richiesto. Il resto rimane aperto.',
            ],
            ['{statusRechnungBezahlt}', 'Ha confermato il pagamento.'],
            [
              '{statusZahlungserinnerung}, {status1Mahnung}, {status2Mahnung}',
              'I tre livelli quando il cliente non paga. Se il termine è passato, data e importo sono inoltre in rosso nell’elenco.',
            ],
            [
              '{settledBadge}',
              'Il resto aperto è stralciato. Non c’è più nulla di aperto, il caso è chiuso.',
            ],
            [
              '{statusStorniert}',
              'Non vale più, e il motivo è registrato. La riga resta in grigio nell’elenco.',
            ],
          ],
        },
      ],
    },
    'invoices-draft-issue': {
      title: 'Come il numero di fattura resta senza lacune',
      search:
        'numero di fattura numeri numerazione serie numerica lacuna nella numerazione senza lacune progressivo numero mancante manca un numero numero libero numero doppio bozza emettere eliminare fattura due dispositivi offline senza internet § 14 ustg fisco controllo fiscale',
      content: [
        {
          text: 'Ogni fattura riceve il suo numero quando viene creata, e nessun numero va a due clienti. Per questo Zelvano guarda nella cartella di lavoro e lo annota lì, così nessun altro dispositivo lo assegna.',
        },
        { heading: 'Bozza' },
        {
          text: 'Solo se l’emissione è stata impedita o interrotta resta una {mark:draft} senza numero. Clicchi nella sua riga su **{issueInvoiceButton}** e lo riceve.',
        },
        { heading: 'Eliminare una fattura' },
        {
          text: 'Una fattura mai inviata si può eliminare. Il suo numero torna libero. Se era l’ultimo, Zelvano torna indietro di uno, anche sui suoi altri dispositivi. Se era in mezzo, lo propone alla prossima fattura.',
        },
        {
          text: 'Ciò che il cliente ha avuto o pagato resta salvato con il suo numero, anche se annullato. Vale per tutto ciò che è stato inviato, stampato, scaricato o segnato come consegnato, anche in copia.',
        },
        { heading: 'Chiudere una lacuna' },
        {
          text: 'Se un numero è libero, Zelvano chiede alla prossima fattura quale usare: il numero libero, che è consigliato, oppure il prossimo. **{gapFillNeverAgain}** mette fine alla domanda per questo numero.',
        },
        {
          text: 'Le lacune più vecchie vengono proposte solo se in _{settings} › {settings.nav.dokumente}_ attiva **{offerExistingInvoiceGapsLabel}**. È disattivato perché un cliente potrebbe già avere un numero di questi.',
        },
        { heading: 'Senza connessione e con più dispositivi' },
        {
          text: 'Le fatture si creano anche senza internet. Se lavorano insieme più dispositivi, è meglio emetterle con la connessione. Se un numero compare comunque due volte, lo dice un avviso rosso sopra l’elenco delle fatture. **{duplicateAssignNewNumber}** risolve; se i clienti le hanno già entrambe, usi **{duplicateResolveStorno}**.',
        },
        {
          warning:
            'In Germania, in Austria e negli altri paesi UE la serie dev’essere senza lacune (in Germania § 14 UStG). Se ci sono già numeri più recenti, lì una fattura non si può eliminare. Zelvano propone di annullarla.',
        },
      ],
    },
    'invoices-regions': {
      title: 'Fino a quando si può modificare una fattura',
      search:
        'modificare fattura cambiare fattura correggere fattura fattura sbagliata fattura errata importo sbagliato bloccata lucchetto blocco svizzera germania austria australia ue italia paese regione targa sbagliata annulla e modifica',
      content: [
        {
          text: 'Dipende dal paese e dallo stato. Cambi l’importo nell’incarico e salvi: Zelvano chiede conferma e adatta la fattura.',
        },
        {
          facts: [
            [
              'Svizzera, Australia',
              '**{statusRechnungErstellt}**: modificabile liberamente. Da **{statusRechnungZugestellt}** in poi e a ogni livello di sollecito: modificabile se conferma la domanda. La versione che ha il cliente resta nella **{historie}**.',
            ],
            [
              'Germania, Austria e resto dell’UE',
              '**{statusRechnungErstellt}**: modificabile se conferma la domanda. Da **{statusRechnungZugestellt}** in poi e a ogni livello di sollecito: si può solo annullare ed emettere di nuovo.',
            ],
            [
              'Ovunque',
              '**{statusRechnungBezahlt}**: bloccata. Gli errori si correggono con una nota di credito o un annullamento.',
            ],
          ],
        },
        {
          text: 'Il lucchetto {icon:lock} accanto allo stato indica che la fattura è bloccata. Se apre il suo incarico, c’è **{stornierenUndBearbeiten}**: la fattura viene annullata, e al salvataggio nasce quella giusta.',
        },
        {
          tip: 'Il cliente ha una fattura sbagliata? Legga «{article:invoices-cancel}». Se era solo troppo alto un importo, basta «{article:invoices-credit}».',
        },
        { heading: 'Che cosa si può ancora fare con la fattura bloccata' },
        {
          text: 'Tecnico, nota, dati del veicolo, numero d’incarico e data si possono ancora cambiare nell’incarico, prezzi e importi no. La fattura resta com’è, anche se la ristampa. Se riporta una targa sbagliata, si può solo annullarla ed emetterla di nuovo.',
        },
      ],
    },
    'invoices-credit': {
      title: 'Emettere una nota di credito',
      search:
        'nota di credito nota d’accredito accredito fattura di annullamento parziale fatturato troppo importo troppo alto fattura sbagliata il cliente reclama sconto a posteriori restituire soldi rimborso correzione',
      content: [
        {
          text: 'Con una nota di credito si ritira, tutta o in parte, una fattura che il cliente ha già. In Germania, in Austria e nel resto dell’UE si chiama fattura di annullamento.',
        },
        {
          text: 'Nel menu {icon:menu} della fattura scelga **{gutschriftErstellen}**, nell’UE **{stornorechnungErstellen}**. È possibile quando è inviata, pagata o sollecitata. Il motivo è obbligatorio.',
        },
        {
          facts: [
            [
              'Importo intero',
              'La fattura era tutta sbagliata, oppure il lavoro non è stato fatto.',
            ],
            ['{teilgutschrift}', 'Solo una parte era di troppo. L’importo lo inserisce lei.'],
          ],
        },
        {
          text: 'La nota di credito è un documento a sé con una numerazione propria. Prefisso e prossimo numero sono in _{settings} › {settings.nav.dokumente} › {numberingSettings}_. La nota di credito si trova nella scheda **{rechnungen}**. Una fattura accreditata per intero è lì in grigio; senza **{storniertAnzeigen}** è nascosta.',
        },
        {
          tip: 'Per una bozza senza numero non si può fare una nota di credito; la emetta prima. Una nota di credito non ha la sezione pagamento QR.',
        },
      ],
    },
    'invoices-cancel': {
      title: 'Annullare e sostituire una fattura',
      search:
        'annullare annullamento storno stornare fattura sbagliata cliente sbagliato fattura doppia fatturato due volte ritirare fattura fattura sostitutiva nuova fattura sostituire rettificare correggere non riesco a eliminare la fattura correggere fattura inviata fattura già inviata',
      content: [
        {
          text: 'Una fattura che il cliente ha già si annulla, non si elimina. Si può eliminare solo ciò che il cliente non ha mai avuto; in Germania, in Austria e nel resto dell’UE nemmeno questo, se ci sono già numeri più recenti.',
        },
        { heading: 'Come procedere' },
        {
          steps: [
            'Nel menu {icon:menu} della fattura scelga **{cancelInvoiceAction}**.',
            'Scriva il motivo, per esempio «cliente sbagliato» o «fatturato due volte».',
            'Lasci la spunta a **{ersatzrechnungErstellen}** se gli stessi incarichi vanno fatturati di nuovo. La nuova fattura si può di nuovo modificare.',
            'Clicchi su **{confirmCancellation}**. La vecchia fattura è in grigio nell’elenco, e la nuova ha il prossimo numero.',
          ],
        },
        { heading: 'Che cosa vale poi' },
        {
          facts: [
            ['Numero', 'Resta alla fattura annullata e non viene riassegnato.'],
            [
              'PDF',
              'Prima la fattura viene conservata così come ce l’ha il cliente. Dalla **{historie}** si può scaricare di nuovo.',
            ],
            ['Incarico', 'È di nuovo libero e si può fatturare un’altra volta.'],
            [
              'Fattura sostitutiva',
              'Ha un nuovo numero. Le due fatture si citano a vicenda, e i soldi già arrivati contano per la nuova.',
            ],
            [
              'Elenco',
              'Le fatture annullate sono in grigio. **{storniertAnzeigen}** in {icon:menu} sopra l’elenco le nasconde e le mostra.',
            ],
            ['{historie}', 'Motivo, ora e incarichi restano per sempre.'],
          ],
        },
        {
          warning:
            'Un annullamento non si può revocare. Se era solo troppo alto un importo, basta una **{teilgutschrift}**.',
        },
      ],
    },
    'invoices-copy': {
      title: 'Inviare una fattura un’altra volta',
      search:
        'copia duplicato fattura persa fattura smarrita inviare di nuovo rispedire mandare ancora una volta secondo esemplare filigrana scritta evitare doppio pagamento stampare copia copia per e-mail scaricare copia copia del rapporto',
      content: [
        {
          text: 'Invii una copia. Porta di traverso la scritta «{pdfKopieWatermark}», così nessuno paga due volte.',
        },
        {
          text: 'Nel menu {icon:menu} della fattura, in **{kopieAction}**, scelga {drucken}, {emailAlsKopie} o {download}. Serve per esempio quando',
        },
        {
          list: [
            'il cliente ha perso la fattura,',
            'paga l’assicurazione e il cliente riceve la fattura per conoscenza.',
          ],
        },
        {
          tip: 'Una copia non cambia né lo stato né la data d’invio. Gli errori si correggono con una nota di credito o un annullamento.',
        },
        {
          warning:
            'Non invii una copia al posto della fattura. Il nome del file finisce con «{kopieFilenameSuffix}», l’oggetto comincia con «{kopieEmailSubjectPrefix}», la **{historie}** la riporta a parte, e i dati di una fattura elettronica mancano.',
        },
        { heading: 'Copie di preventivi e rapporti {new:4.27}' },
        {
          text: 'Lo stesso menu **{kopieAction}** c’è per preventivi, rapporti di lavoro e rapporti danni da parcheggio. Se l’incarico ha uno sconto, scelga la versione per il cliente o per l’assicurazione.',
        },
        {
          tip: 'Una copia per e-mail non conta come invio. Il simbolo {icon:mailSent}, la data d’invio e l’etichetta {mark:versionSent} restano come erano.',
        },
      ],
    },
  },
})
