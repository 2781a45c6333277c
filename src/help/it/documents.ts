/*
 * Supplies the Italian help chapter on handling documents: row symbols, tabs, search, badges,
 * batch actions and the archive. The data is one object literal, passed once at module load
 * through translateSection, and the result is what importers receive. Each article pairs a title
 * and a string of search words with an ordered content array, whose blocks each carry a kind as
 * their key, such as text, facts, legend or warning. Words in braces stand in for interface
 * labels, icons and version marks, so the prose does not spell those out itself. The German
 * chapter enters only as a type and adds no import at run time.
 */
import { translateSection } from '../articleTexts'
import type { documents as german } from '../de/documents'

/**
 * The empty first call exists because TypeScript cannot take one type argument explicitly and
 * infer another in the same call: it fixes the German type, and the second call receives the
 * Italian object. The alias german is needed since the imported name would clash with this
 * constant. Translate values only; article ids, block keys and brace tokens are identifiers.
 * Legend keys have meaning only within their block: insurance labels the split invoice in one
 * legend and the customer's confirmation in another. The token {mark:versionSent} repeats a key of
 * the marks block above it, so both must change together. Apostrophes are typographic because a
 * straight one would end a single-quoted string.
 */
export const documents = translateSection<typeof german>()({
  title: 'Gestire i documenti',
  articles: {
    'documents-icons': {
      title: 'Che cosa fanno i simboli e i menu di una riga',
      search:
        'simboli icone pulsanti bottoni menu tre puntini azioni matita modificare occhio anteprima busta e-mail inviare aprire cartella scaricare download pdf stampare stampante cestino eliminare casco stretta di mano subappaltatore fattura emettere ricevuta nota di credito fattura di annullamento contratto di noleggio cessione firma verbale di consegna controllare foto duplicare copia esportare zip ripristinare cronologia cosa significa il simbolo',
      content: [
        {
          text: 'Un clic sulla riga apre il documento. Tutto il resto è a destra: i prossimi passi come simboli, le altre azioni nel menu {icon:menu}.',
        },
        {
          text: 'Sul computer i simboli di un incarico appaiono quando passa con il mouse sulla sua riga. Su telefono e tablet il menu {icon:menu} è sempre accanto all’incarico, sul telefono insieme al prossimo passo.',
        },
        { heading: 'Simboli di un incarico' },
        {
          legend: {
            preview: '**{vorschau}**: mostra il PDF finito. Non viene inviato nulla.',
            mail: '**{emailSenden}**: apre l’anteprima dell’e-mail. Se c’è un verbale di consegna, scelga prima che cosa inviare: il rapporto o il verbale.',
            done: 'Il prossimo stato, per esempio **{markAccepted}** o **{markCompleted}**.',
            insurance: '**{direktVersicherung}**: divide la fattura tra assicurazione e cliente.',
            invoice: '**{createInvoice}**: fattura il lavoro finito.',
            receipt: '**{quittungSubmenuLabel}**: il cliente paga subito, la fattura non serve.',
            partner:
              '**{subcontractors}** o **{subAuftragModalTitle}**: compenso, documenti e pagamento di un lavoro che ha affidato o ricevuto. Una cifra come 2/4 dice a che punto è.',
            menu: '**{invoiceTableActions}**: tutto il resto.',
          },
        },
        {
          note: 'Se un committente non ha permesso le modifiche, il suo incarico non si apre. Al clic la riga lo dice.',
        },
        { heading: 'Riga di una fattura' },
        {
          text: 'Un clic sulla riga mostra la fattura. Accanto c’è il prossimo passo con il suo nome: **{issueInvoiceButton}** per una bozza, perché solo l’emissione dà il numero, poi **{emailSenden}**, **{remindCustomer}** o **{markPaidShort}**. Nel menu {icon:menu} trova:',
        },
        {
          legend: {
            history: '**{historie}**: chi ha fatto che cosa e quando con la fattura.',
            mail: '**{emailSenden}**: nell’anteprima i rapporti sono pronti come ulteriori allegati.',
            print: '**{drucken}**: apre la finestra di stampa con il PDF.',
            download: '**{download}**: salva il PDF.',
            folder: '**{ordnerOeffnen}**: la cartella con i PDF salvati, sul computer.',
            payment: '**{paymentReceivedAction}**: quanto è arrivato davvero.',
            creditNote:
              '**{gutschriftErstellen}**: corregge una fattura che il cliente ha già. Nei paesi UE la voce si chiama **{stornorechnungErstellen}**.',
            cancel: '**{cancelInvoiceAction}**: la fattura non vale più, il suo numero resta.',
            delete:
              '**{delete}**: toglie le bozze e le fatture mai inviate. Per tutte le altre la voce porta all’annullamento.',
          },
        },
        { heading: 'Menu di un incarico' },
        {
          legend: {
            history: '**{historie}**: che cosa è successo, e-mail inviate e versioni precedenti.',
            print:
              '**{drucken}**: apre la finestra di stampa. Per un incarico con sconto si sceglie la versione per il cliente o per l’assicurazione.',
            download: '**{downloadPDF}**: con la stessa scelta.',
            copy: '**{kopieAction}**: lo stesso documento con la scritta «{pdfKopieWatermark}».',
            folder:
              '**{ordnerOeffnen}**: la cartella dell’incarico, se c’è una cartella di lavoro.',
            photos:
              '**{fotosPruefen}**: verifica che tutte le foto siano nella cartella di lavoro e ritrova quelle spostate. Dice quante ne mancano e non ne elimina mai. {new:4.27}',
            sign: '**{abtretungserklaerungErstellen}**: il cliente cede il suo credito verso l’assicurazione. Più tardi la voce mostra la dichiarazione.',
            insurance:
              '**{direktVersicherung}**: solo se nell’incarico è indicata un’assicurazione.',
            approve:
              '**{customerApprovalSign}**: il cliente conferma l’incarico sul dispositivo. Poi la voce mostra la conferma.',
            rental:
              '**{rentalSubmenuLabel}**: per l’auto sostitutiva. Se non è ancora inserito alcun veicolo a noleggio, la voce porta lì.',
            protocol:
              '**{abnahmeSubmenuCreateLabel}**: il cliente firma alla consegna. Poi il verbale si può mostrare o rifare.',
            billedElsewhere:
              '**{externBilledMenuSet}**: per lavori che ha fatturato fuori da Zelvano.',
            duplicate: '**{parkDuplicate}**: un nuovo incarico con gli stessi dati.',
            package:
              '**{jobPackageExport}**: tutto l’incarico in un file, per assicurazione, avvocato o archivio.',
            transfer: '**{jobTransferExport}**: a un’altra azienda che usa Zelvano.',
            restore:
              '**{wiederherstellen}**: riporta indietro un documento archiviato o annullato.',
            delete:
              '**{delete}**, in rosso: toglie i nuovi incarichi. Ciò che è già inviato o fatturato finisce solo nell’archivio.',
          },
        },
        {
          note: 'Il menu mostra solo ciò che è possibile al momento. Il prossimo passo appare come simbolo nella riga, per esempio la fattura appena il lavoro è finito.',
        },
        {
          tip: '{new:4.25.28} Prima di creare una fattura, Zelvano chiede conferma. Con **{invoiceCreateConfirmDontAskAgain}** la domanda sparisce per sempre su questo dispositivo. Se nella fattura manca qualcosa, chiede comunque.',
        },
      ],
    },
    'documents-tabs': {
      title: 'Quale documento si trova in quale scheda',
      search:
        'schede tab linguette elenchi liste preventivo offerta rapporto di lavoro incarico subappalto subappaltatore fattura nota di credito ricevuta contanti pagato veicolo a noleggio auto sostitutiva contratto di noleggio dove trovo scheda manca non si vede',
      content: [
        {
          text: 'Ogni tipo di documento ha la sua scheda in alto nella finestra. Ogni riga mostra data, cliente, veicolo e stato, e che cosa si può fare dopo.',
        },
        {
          facts: [
            [
              '{kostenvoranschlaege}',
              'Offerte non vincolanti, grandine e parcheggio insieme. Quando una è accettata, prosegue come rapporto.',
            ],
            [
              '{arbeitsrapporte}',
              'Le riparazioni. Per separare grandine e parcheggio c’è il filtro {icon:filter} con **{typ}**.',
            ],
            [
              '{subArbeit}',
              'Incarichi che ha dato a un subappaltatore o ricevuto da un committente.',
            ],
            [
              '{rechnungen}',
              'Fatture, note di credito e fatture di annullamento, in una tabella propria con importi e termini.',
            ],
            [
              '{tabQuittungen}',
              'Incarichi pagati subito. La ricevuta sostituisce la fattura; le due cose insieme non ci sono mai.',
            ],
            ['{tabMietvertraege}', 'Contratti per auto sostitutive.'],
          ],
        },
        {
          warning:
            'Se manca una scheda, è disattivata. **{tabMietvertraege}** esiste solo nei paesi con contratti di noleggio e solo dopo che li ha attivati in _{settings} › {settings.nav.mietfahrzeug}_. Per **{subArbeit}** serve **{subcontractorEnabledLabel}** in _{settings} › {settings.nav.team}_.',
        },
      ],
    },
    'documents-search': {
      title: 'Cercare, filtrare e ordinare i documenti',
      search:
        'cercare trovare ricerca ovunque ricerca globale ctrl+k lente targa numero di telaio vin telaio cliente nome numero filtro filtri filtrare reimpostare stato tipo grandine parcheggio manuale categoria assicurazione ditta sub ordinare ordine data importo sconto importo assicurazione incarico sparito scomparso non trovato non trovo',
      content: [
        {
          text: 'Scriva nel campo di ricerca sopra l’elenco ciò che sa dell’auto o del cliente. Basta una parte, e l’ordine delle parole non conta.',
        },
        { heading: 'Campo di ricerca dell’elenco' },
        {
          text: 'Nelle schede {kostenvoranschlaege}, {arbeitsrapporte} e {subArbeit} trova numero del documento, cliente, ditta, targa, numero di telaio, marca, modello, assicurazione, numero d’incarico e tecnico. Spazi e trattini non contano. Se un’auto è stata trovata con il numero di telaio, nella riga ci sono le ultime sei cifre. {new:4.27}',
        },
        {
          text: 'Nelle altre schede cerca numero, cliente, veicolo e numero del rapporto. Se qui non c’è nulla, l’elenco indica le schede in cui ci sono risultati.',
        },
        { heading: '{globalSearchTitle}' },
        {
          text: 'La lente {icon:search} in alto o [{globalSearchKeys}] cerca insieme in incarichi, fatture, ricevute, contratti di noleggio e clienti. Con [↓] e [↑] sceglie, [Invio] apre, [Esc] chiude. Un documento appare evidenziato nella sua scheda, un cliente nella rubrica. {new:4.27}',
        },
        { heading: '{listFilters}' },
        {
          text: 'Gli stati sono pulsanti sopra l’elenco, tutti gli altri filtri sono dietro {icon:filter}. Se ne ha scelto uno, **{zuruecksetzen}** mostra di nuovo tutto.',
        },
        {
          facts: [
            [
              '{status}',
              'Cambia secondo la scheda. La cifra dice quanti documenti sono. I singoli stati di una fattura sono dietro {icon:filter}.',
            ],
            ['{typ}: {arbeitsrapporte}', '{hagelschaden} o {parkBadge}.'],
            [
              '{typ}: {rechnungen}',
              '{hagelschaden}, {parkBadge}, {invoiceTypeMix}, {invoiceTypeManual}, {gutschrift} e le sue categorie.',
            ],
            ['{versicherung}', 'Tutte quelle presenti nell’elenco.'],
            ['{subFirma}', 'Solo in {subArbeit}.'],
            [
              '{subStateFilterLabel}',
              'Solo in {subArbeit}: a che punto sono il lavoro e il suo pagamento.',
            ],
            ['{kunde}', 'Mentre scrive appaiono i suggerimenti.'],
          ],
        },
        { heading: 'Ordine' },
        {
          text: 'Clicchi sul titolo di una colonna: **{kunde}**, **{versicherung}**, **{betrag}** o **{datum}**. Un secondo clic inverte l’ordine. Le fatture si ordinano per **{invoiceTableNr}** o **{datum}**, la più recente per prima. Il dispositivo ricorda la scelta. Sugli schermi più piccoli l’ordine degli incarichi si sceglie in {icon:menu} sopra l’elenco.',
        },
        {
          note: 'Sul telefono questo menu non c’è. Tutto ciò che contiene si trova lì dietro {icon:filter}.',
        },
        { heading: 'Importo per il cliente o per l’assicurazione' },
        {
          text: 'In {icon:menu} sopra l’elenco si sceglie per **{betrag}** tra **{variantKunde}** e **{variantVersicherung}**. L’assicurazione vede il totale senza lo sconto del cliente; l’importo è allora in blu. Non viene salvato né ricalcolato nulla. Sono possibili piccole differenze di arrotondamento, e l’ordine segue ancora l’importo del cliente. {new:4.27}',
        },
        { heading: 'Data di un rapporto' },
        {
          text: 'La riga mostra il giorno in cui il rapporto è passato l’ultima volta a **{statusInArbeit}** o **{statusErledigt}**. Così i lavori in corso stanno in alto. La data di riparazione e quella della fattura restano come sono.',
        },
      ],
    },
    'documents-badges': {
      title: 'Che cosa significano le etichette di una riga',
      search:
        'etichette badge targhette colori fatturato non fatturato quietanzato con ricevuta scaduta rosso verde arancione giallo bozza versione v2 v3 modificato dopo l’invio lucchetto bloccato sub aperto sub-in diretta tecnici graffetta allegati auto sostitutiva nota di credito fattura di annullamento pagata in parte cosa significa',
      content: [
        {
          text: 'Le etichette dicono a che punto è un incarico. Un’etichetta colorata significa: qui c’è qualcosa da fare.',
        },
        {
          facts: [
            [
              'Cerchio davanti alla riga',
              'Lo stato. Un clic permette di sceglierne un altro. Verde significa finito.',
            ],
            ['Piccoli simboli', 'Altri documenti dell’incarico. Un clic li apre.'],
            [
              'Parola davanti all’importo',
              'La cosa più importante per prima. Se c’è altro, accanto appare una cifra come +2; un clic mostra tutto.',
            ],
          ],
        },
        { note: 'Sul telefono la parola e i simboli stanno sotto l’incarico.' },
        { heading: 'Parole di un incarico' },
        {
          marks: {
            billed: 'C’è una fattura. Un clic porta alla fattura.',
            billOverdue: 'La fattura è scaduta.',
            unbilled: 'Il lavoro è finito da alcuni giorni, ma nessuno l’ha fatturato.',
            receipted: 'Pagato subito. Un clic porta alla ricevuta.',
            billedElsewhere: 'Fatturato fuori da Zelvano.',
            direct: 'La fattura è divisa tra assicurazione e cliente.',
            subOpen:
              'L’incarico è presso un subappaltatore. È {subStateZugewiesen}, {subStateInArbeit}, {subStateOffen} (il lavoro è tornato, il compenso è ancora da pagare) o {subStateBezahlt}. {new:4.27}',
            subOutdated: 'Il subappaltatore ha ancora le cifre di prima di una modifica.',
            received: 'L’incarico viene da un committente.',
            technicians:
              'Quanti tecnici ci lavorano. Ci passi sopra con il mouse per vedere i nomi.',
            version: 'Modificato più tardi; prima nessuno aveva il documento.',
            versionSent:
              'Modificato dopo che era stato inviato, confermato o fatturato. L’etichetta dice il motivo.',
            photosMissing: 'Dopo un ripristino mancano delle foto.',
          },
        },
        { heading: 'Simboli di un incarico' },
        {
          legend: {
            rental: 'C’è un contratto di noleggio per un’auto sostitutiva.',
            mailSent:
              'Inviato per e-mail. Ci passi sopra con il mouse per vedere giorno e destinatario.',
            sign: 'Il cliente ha ceduto il suo credito.',
            insurance: 'Il cliente ha confermato l’incarico.',
            protocolSigned: 'Il cliente ha firmato il verbale di consegna.',
            report: 'Quanti documenti sono allegati.',
          },
        },
        { heading: 'Etichette di una fattura' },
        {
          marks: {
            draft: 'Non ha ancora un numero. Lo riceve all’emissione.',
            partlyPaid: 'Una parte è pagata, il resto rimane aperto.',
            overpaid: 'Sono arrivati più soldi del richiesto.',
            settled: 'Il resto aperto è stato stralciato.',
            paid: 'Il lucchetto dice: lo stato non cambia più. Si corregge con una nota di credito o un annullamento.',
          },
        },
        {
          note: 'Le note di credito, nei paesi UE le fatture di annullamento, hanno importi rossi. La freccia nella loro riga porta alla fattura.',
        },
        {
          warning:
            'Con {mark:versionSent} il cliente o l’assicurazione ha una versione diversa dalla sua. Legga la **{historie}** prima di inviare di nuovo il documento.',
        },
      ],
    },
    'documents-batch': {
      title: 'Trattare più documenti in una volta',
      search:
        'più documenti selezionare tutti selezione spunta casella insieme in una volta in blocco fattura collettiva e-mail collettiva più pdf scaricare eliminare molti segnare come pagati',
      content: [
        {
          text: 'Metta la spunta ai documenti; ciò che poi sceglie in basso sullo schermo vale per tutti.',
        },
        {
          steps: [
            'Metta la spunta a sinistra in ogni riga. La casella in testa all’elenco seleziona tutte le righe visibili.',
            'In basso appare una barra scura. Dice quanti documenti sono selezionati e a quanto ammontano insieme.',
            'Nella barra clicchi su ciò che deve succedere con tutti. Un messaggio dice quando è fatto.',
          ],
        },
        {
          note: 'Sul telefono tenga premuta la prima riga e poi tocchi le altre. È possibile per gli incarichi, non per le fatture.',
        },
        {
          facts: [
            ['{downloadPDF}', 'Ogni documento come PDF a sé.'],
            [
              '{emailSenden}',
              'Una sola e-mail con tutti i documenti. Devono essere dello stesso cliente, e al massimo dieci.',
            ],
            ['{batchInvoiceTooltip}', 'Una fattura comune per incarichi dello stesso cliente.'],
            ['{techJobsMarkPaid}', 'Per le fatture: oggi è arrivato tutto l’importo aperto.'],
            [
              '{delete}',
              'Toglie i documenti nuovi e mette gli altri nell’archivio. Le fatture che il cliente ha già restano.',
            ],
          ],
        },
        {
          tip: 'Per una fattura collettiva scelga prima il cliente nel filtro {icon:filter}. Così la casella in testa all’elenco prende solo i suoi incarichi.',
        },
        {
          warning:
            'Prima di eliminare, Zelvano chiede una sola volta per tutti. Controlli il numero e i nomi nella domanda. Anche i documenti che dopo una nuova ricerca non vede più restano selezionati; la barra ne indica il numero.',
        },
      ],
    },
    'documents-archive': {
      title: 'Eliminare, archiviare e ripristinare',
      search:
        'eliminare cancellare archivio archiviare archiviato ripristinare recuperare cestino annullare annullato eliminato per sbaglio documento sparito scomparso manca incarico tornare indietro conservare definitivamente eliminare un rapporto',
      content: [
        {
          text: 'Si elimina definitivamente solo ciò che nessun altro possiede. Tutto il resto va nell’archivio, e da lì si può ripristinare.',
        },
        {
          facts: [
            [
              'Nuovo incarico',
              'Se è su {statusEntwurf} o {statusNeu} e non è mai stato inviato o fatturato, **{delete}** lo toglie definitivamente.',
            ],
            [
              'Ogni altro incarico',
              'Inviato, accettato o fatturato che sia: **{delete}** lo mette nell’archivio. Sparisce solo dall’elenco.',
            ],
            [
              'Fattura',
              'Se il cliente ce l’ha, si annulla con un motivo invece di eliminarla. Una fattura annullata non torna; al suo posto c’è una fattura sostitutiva.',
            ],
            [
              'Stato {statusStorniert}',
              'Zelvano chiede un motivo, per le bozze solo un sì. Dal campo dello stato non si può tornare indietro, con **{wiederherstellen}** invece sì.',
            ],
          ],
        },
        { heading: 'Ripristinare un documento' },
        {
          steps: [
            'Apra {icon:menu} sopra l’elenco, sul telefono {icon:filter}, e scelga **{archiviertAnzeigen}**. Nella scheda {rechnungen} la voce si chiama **{storniertAnzeigen}**.',
            'Cerchi il documento in fondo all’elenco. È in grigio.',
            'Nel suo menu {icon:menu} scelga **{wiederherstellen}** {icon:restore}. È di nuovo insieme agli altri. Per le fatture annullate questa voce manca.',
          ],
        },
        {
          tip: 'Manca un documento? Mostri prima quelli archiviati, poi clicchi su **{zuruecksetzen}** se è ancora scelto un filtro.',
        },
        {
          warning:
            'Chi elimina di nuovo un documento archiviato lo perde con foto e allegati. Zelvano chiede prima conferma. Nel registro rimane scritto che il documento c’era e chi l’ha eliminato; così la numerazione resta comprensibile per il cliente e per l’ufficio delle imposte.',
        },
      ],
    },
  },
})
