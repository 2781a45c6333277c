/*
 * Supplies the Italian wording for one help section, covering receipts, rental contracts, handover
 * records, job export and job transfer. The exported value is built once, when the module loads,
 * by passing a plain object through translateSection. The German section is imported as a type
 * only, so it shapes the check at compile time and adds no runtime dependency on the German text.
 * Within an article, data runs from title and search words to an ordered content array, where
 * headings introduce the blocks after them, so moving a block can put it under the wrong heading.
 */
import { translateSection } from '../articleTexts'
import type { moredocs as german } from '../de/moredocs'

/**
 * The empty first call only carries the German type; the second takes the texts. Article ids and
 * the keys inside legend and marks are identifiers, so translate their values, never the keys. Id
 * prefixes vary here (invoices-, documents-, moredocs-), so a prefix does not reveal the section.
 * Keep brace tokens such as {icon:menu} or {article:insurance-abtretung} exactly as spelled.
 * Backticked ones like `{tage}` are different: the reader types them into a template. Figures in
 * the prose describe app behaviour and must change with it: first and last rental day both count,
 * so Monday to Wednesday is 3 days.
 */
export const moredocs = translateSection<typeof german>()({
  title: 'Altri documenti',
  articles: {
    'invoices-quittung': {
      title: 'Emettere una ricevuta se il cliente paga subito',
      search:
        'ricevuta quietanza scontrino giustificativo contanti pagamento in contanti carta pagamento con carta twint bonifico pagato subito paga al ritiro confermare ricevuto importo firma al posto della fattura inviare ricevuta annullare ricevuta ricevuta sbagliata',
      content: [
        {
          text: 'La ricevuta attesta che il cliente ha pagato al ritiro dell’auto. Un incarico riceve una fattura o una ricevuta, mai entrambe.',
        },
        {
          steps: [
            'Nella scheda **{arbeitsrapporte}** apra il menu {icon:menu} di un rapporto con lo stato **{statusErledigt}** e scelga **{quittungSubmenuLabel}**.',
            'Scelga **{receiptModalMethodLabel}** e **{receiptModalPaymentDateLabel}**. L’importo viene dal rapporto.',
            'Se vuole, faccia firmare il cliente.',
            'Clicchi su **{receiptModalConfirm}**. Appare il PDF, e la ricevuta si trova nella scheda **{tabQuittungen}**.',
          ],
        },
        {
          text: 'Può scegliere tra {paymentMethodCash}, {paymentMethodCard}, {paymentMethodTransfer} e {paymentMethodOther}, in Svizzera anche {paymentMethodTwint}.',
        },
        { heading: 'Numero, archiviazione e firma' },
        {
          list: [
            'Le ricevute hanno numeri propri, per esempio {figure:receiptNumber}.',
            'Il PDF è nella cartella di lavoro, sotto l’anno, in _{figure:receiptsFolder}_. Lì ogni ricevuta ha la sua cartella.',
            'Il rapporto porta l’etichetta {mark:receipted} ed è così concluso. Un clic sull’etichetta porta alla ricevuta.',
            'La sua firma si registra una volta sola in _{settings} › {settings.nav.dokumente} › {receiptOperatorSignatureTitle}_. Appare su ogni nuova ricevuta.',
          ],
        },
        { heading: 'Guardare e inviare' },
        {
          text: 'Un clic sulla riga mostra la ricevuta {icon:preview}. Accanto, a destra, la invia per e-mail {icon:mail} o la stampa. **{download}** e **{historie}** sono nel menu {icon:menu}.',
        },
        {
          text: 'L’e-mail propone il rapporto e il contratto di noleggio come altri allegati, se ci sono. Metta la spunta a ciò che deve partire; la ricevuta c’è sempre. {new:4.27}',
        },
        { heading: 'Annullare una ricevuta' },
        {
          text: 'Nel menu {icon:menu} della ricevuta scelga **{stornieren}** e indichi il motivo. L’incarico è poi di nuovo su **{statusErledigt}**, e può emettere una nuova ricevuta. La vecchia resta in grigio nell’elenco e conserva il suo PDF.',
        },
      ],
    },
    'invoices-mietvertrag': {
      title: 'Noleggiare al cliente un’auto sostitutiva',
      search:
        'contratto di noleggio auto a noleggio veicolo a noleggio auto sostitutiva vettura sostitutiva auto di cortesia prestare auto noleggiare flotta tariffa giornaliera franchigia responsabilità civile neoconducenti calendario durata data di fine aperta riconsegna restituire ora del ritiro in ritardo gratuito condizioni di noleggio segnaposto firma riemettere errore di battitura annullare contratto di noleggio',
      content: [
        {
          text: 'Il cliente firma il contratto di noleggio sullo schermo, e dopo la riconsegna si fattura il noleggio. Esiste in questi paesi: {region.switzerland}, {region.germany}, {region.austria}, {region.belgium} e {region.netherlands}. {new:4.26}',
        },
        {
          steps: [
            'In _{settings} › {settings.nav.mietfahrzeug}_ clicchi in cima su **{mietfahrzeugEnableTitle}**, inserisca sotto le sue auto e salvi.',
            'Nel menu {icon:menu} di un preventivo o di un rapporto di lavoro scelga **{rentalSubmenuLabel}** e faccia firmare il cliente.',
            'Quando l’auto è tornata, nella scheda **{tabMietvertraege}** clicchi accanto al contratto su {icon:rental} **{rentalRecordReturn}**. Indichi il giorno in cui è tornata davvero.',
            'Clicchi lì su {icon:invoice} **{rentalCreateInvoiceAction}** ed emetta la fattura. La colonna **{rentalInvoicedBadge}** ne indica poi il numero.',
          ],
        },
        {
          note: 'Nella riga c’è il prossimo passo: {icon:rental} per un’auto in ritardo, {icon:invoice} per una riconsegnata. Altrimenti trova entrambi nel menu {icon:menu}.',
        },
        { heading: 'Che cosa si stabilisce nelle impostazioni' },
        {
          list: [
            '**{mietfahrzeugFleetTitle}**: marca, modello, targa e tariffa giornaliera. La tariffa giornaliera comprende l’IVA.',
            '**{mietfahrzeugExcessTitle}**: quanto paga di tasca sua il locatario dopo un danno, per {mietfahrzeugExcessHaftpflicht}, {mietfahrzeugExcessNeulenker}, {mietfahrzeugExcessUnder25} e {mietfahrzeugExcessVollkasko}. I campi vuoti non compaiono nel contratto.',
            '**{mietfahrzeugIncludedTitle}**: che cosa è compreso nel prezzo del noleggio.',
            '**{mietfahrzeugTermsTitle}**: il testo su ogni contratto. Nel singolo contratto si può cambiare.',
            '**{mietfahrzeugInvoiceTextTitle}**: `{fahrzeug}`, `{vertrag}` e `{tage}` li compila Zelvano.',
            '**{mietfahrzeugEmailTextTitle}**: con `{nummer}` e `{datum}`. Se Zelvano aggiunge la sua firma e-mail, tolga la formula di saluto; altrimenti c’è due volte. {new:4.27}',
          ],
        },
        { heading: 'Durata e prezzo del noleggio' },
        {
          list: [
            'Un’auto libera è già indicata.',
            'È obbligatoria solo la data d’inizio. Senza data di fine la durata è aperta.',
            'L’ora del ritiro e quella della riconsegna si possono lasciare vuote. Se l’auto torna lo stesso giorno, Zelvano propone la riconsegna un’ora dopo il ritiro.',
            'Nel calendario scelga prima **{rentalSelectStartHint}** o **{rentalSelectEndHint}**, poi il giorno. La durata appare colorata.',
            'In basso si aggiornano netto, IVA e totale. Il primo e l’ultimo giorno contano entrambi.',
            'La tariffa giornaliera si può cambiare per questo contratto. Con **{rentalKostenlosLabel}** non ci sono tariffa giornaliera, importo e fattura.',
          ],
        },
        {
          warning:
            'I giorni rossi nel calendario sono già occupati. Zelvano avverte, ma non lo impedisce: scelga un’altra auto, altrimenti due clienti aspettano la stessa.',
        },
        { heading: 'Che cosa dice lo stato' },
        {
          marks: {
            rentalPlanned: 'Il noleggio deve ancora cominciare.',
            rentalRunning: 'L’auto è dal cliente.',
            rentalOverdue: 'La data di fine è passata, e nessuno ha registrato la riconsegna.',
            rentalReturned: 'L’auto è tornata.',
            cancelled: 'Il contratto non vale più. Il motivo è nella **{historie}**.',
          },
        },
        { heading: 'Trovare, correggere e annullare i contratti' },
        {
          list: [
            'Tutti i contratti sono nella scheda **{tabMietvertraege}**. Dall’incarico ci porta l’auto {icon:rental} nella sua riga.',
            'I numeri sono fatti così: {figure:rentalNumber}. Il PDF è nella cartella di lavoro, sotto l’anno, in _{figure:rentalsFolder}_.',
            'Gli errori di battitura si correggono nel menu con {icon:correct} **{rentalEditSubmenuLabel}**. Numero e firma restano.',
            'Se gli accordi sono cambiati, scelga **{rentalReissueAction}**. Il nuovo contratto ha un nuovo numero, e il cliente firma di nuovo.',
            'Un contratto fatturato si annulla solo dopo aver annullato la sua fattura o ricevuta.',
          ],
        },
        {
          tip: 'Se la durata era aperta, il conto si fa con la fattura: conta i giorni fino alla riconsegna registrata. Non aggiunga una data di fine nel contratto firmato. Così resta come l’ha firmato il cliente.',
        },
        {
          warning:
            'Se un danno da parcheggio contiene già un supplemento per l’auto sostitutiva, la fattura del noleggio lo segnala. Tolga allora uno dei due, altrimenti il cliente paga l’auto due volte.',
        },
        {
          text: 'Se paga un’assicurazione, il noleggio va sulla fattura divisa. Come si fa lo spiega «{article:insurance-abtretung}». {new:4.27}',
        },
      ],
    },
    'mietvertrag-autobill': {
      title: 'Quando il noleggio va da solo sulla fattura',
      search:
        'auto sostitutiva fatturata automaticamente noleggio sulla fattura contratto di noleggio modalità di pagamento fattura al locatario fattura all’assicurazione pagamento in contanti gratuito data di fine noleggio manca sulla fattura noleggio fatturato due volte fatturato per errore fattura sostitutiva ricevuta con noleggio fattura collettiva vecchia versione dispositivi',
      content: [
        {
          text: 'Se il noleggio va sulla prossima fattura o ricevuta dell’incarico lo decide **{rentalModalPayment}** nel contratto di noleggio.',
        },
        {
          facts: [
            [
              '{rentalPaymentInvoiceRenter}, {rentalPaymentInvoiceInsurance}',
              'Il noleggio si aggiunge da solo appena il contratto ha una data di fine o l’auto è tornata.',
            ],
            [
              '{rentalPaymentCash}, {rentalPaymentOther}, {rentalKostenlosLabel}',
              'Il noleggio non si aggiunge mai da solo.',
            ],
          ],
        },
        {
          list: [
            'Viene fatturato anche un noleggio che è ancora **{rentalStatusPlanned}**. Se non se ne fa nulla, annulli prima il contratto.',
            'Senza data di fine il noleggio resta fuori finché non registra la riconsegna nel menu del contratto: **{rentalRecordReturn}**. Allora contano i giorni fino a quel momento.',
            'Con **{rentalCreateInvoiceAction}** nel contratto si fattura il noleggio da solo. È possibile con ogni modalità di pagamento.',
          ],
        },
        {
          tip: 'Se sulla fattura manca un noleggio, Zelvano dice subito dopo l’emissione quale e perché. Vale anche per le fatture collettive e per un secondo contratto di noleggio: li fatturi singolarmente.',
        },
        { heading: 'Il noleggio è sulla fattura per errore' },
        {
          steps: [
            'Annulli la fattura e tolga la spunta da **{ersatzrechnungErstellen}**.',
            'Nel contratto di noleggio scelga un’altra **{rentalModalPayment}**, per esempio **{rentalPaymentCash}**.',
            'Crei di nuovo la fattura. Il noleggio non c’è più.',
          ],
        },
        {
          warning:
            'Una fattura sostitutiva riprende il noleggio della fattura annullata, ma una sola volta. Con la spunta a **{ersatzrechnungErstellen}** sarebbe quindi di nuovo lì.',
        },
        { heading: 'Sulla ricevuta' },
        {
          text: 'Per le ricevute valgono le stesse regole. Prima di firmare, il cliente vede tre importi: l’incarico, il noleggio e la somma dei due.',
        },
        {
          note: 'Un noleggio pagato così si trova, nei file per la contabilità, tra le ricevute. Nella cifra d’affari delle analisi manca, perché lì contano solo le fatture.',
        },
        {
          warning:
            'Attivi i contratti di noleggio solo quando tutti i suoi dispositivi hanno la nuova versione. Le versioni più vecchie ricalcolano una fattura di questo tipo senza il noleggio, e l’importo non è più giusto.',
        },
      ],
    },
    'documents-abnahme': {
      title: 'Far confermare al cliente la consegna dell’auto',
      search:
        'verbale di consegna consegna ritiro riconsegna ritirare auto restituire veicolo chilometraggio chilometri serbatoio carburante difetto difetti riserva contestazione reclamo garanzia lista di controllo firma cliente officina carrozzeria auto pronta',
      content: [
        {
          text: 'Con il verbale di consegna il cliente conferma di aver ritirato l’auto finita. Fa parte del rapporto e non ha un numero proprio. Esiste in questi paesi: {region.switzerland}, {region.germany}, {region.austria} e {region.australia}.',
        },
        {
          legend: {
            protocol:
              '**{abnahmeSubmenuCreateLabel}**: nella riga o nel menu {icon:menu} di un rapporto di lavoro o di un rapporto danni da parcheggio completato, anche se è già fatturato. Cliente e auto sono già indicati. Nome e luogo si possono cambiare.',
            edit: '**Dati e firma**: chilometraggio, livello del serbatoio e firma sul dispositivo. Senza firma il campo resta vuoto, e il cliente firma su carta. La sua firma registrata si aggiunge da sola.',
            warning:
              '**Riserva**: se il cliente non è contento, metta la spunta a **{abnahmeWithReservationsToggle}** e scriva che cosa contesta. La dichiarazione nel verbale ha allora un altro testo. La garanzia prevista dalla legge gli resta in ogni caso.',
            protocolSigned:
              '**Tre spunte**: la riparazione è finita, i danni residui sono stati discussi, l’auto è pulita. Ciò che ha la spunta compare nel PDF.',
            preview:
              '**{abnahmeSubmenuViewLabel}**: da qui si stampa o si invia di nuovo il verbale. **{abnahmeSubmenuResignLabel}** lo sostituisce, dopo una conferma, con uno nuovo.',
          },
        },
        { note: 'L’avvertenza legale alla fine del verbale dipende dal suo paese.' },
      ],
    },
    'moredocs-jobpackage': {
      title: 'Consegnare tutto un incarico in un solo file',
      search:
        'pacchetto incarico zip esportare esportazione tutto insieme incarico completo documentazione dossier pratica fascicolo assicurazione avvocato causa legale lite tribunale archivio prova readme foto documenti allegati backup',
      content: [
        {
          text: 'Nel menu {icon:menu} dell’incarico scelga **{jobPackageExport}**. Riceve un file ZIP per l’assicurazione, per una causa o per il suo archivio. Il nome è composto dal numero del rapporto e dal cliente.',
        },
        { heading: 'Che cosa contiene' },
        {
          facts: [
            ['{rapport}', 'Il rapporto come nuovo PDF.'],
            [
              '{rechnung}',
              'La fattura su cui c’è l’incarico, con le sue note di credito o fatture di annullamento. Se è divisa con un’assicurazione, ci sono entrambe le parti.',
            ],
            ['{abtretungserklaerung}', 'Con la firma del cliente, se c’è.'],
            ['`fotos/`', 'Tutte le foto dell’incarico.'],
            ['`dokumente/`', 'I file che ha allegato.'],
            [
              '`backup/`',
              'La cronologia, il registro di tutte le modifiche e un backup completo dei dati dell’incarico.',
            ],
            [
              '`README.txt`',
              'Il foglio di copertina: cliente, auto, targa, data, stato e un elenco del contenuto.',
            ],
          ],
        },
        { heading: 'Se mancano allegati' },
        {
          text: 'Gli allegati vengono dalla cartella dell’incarico. Se non è raggiungibile o se un file è stato spostato, il pacchetto nasce lo stesso. Un messaggio dice quanti allegati mancano. Lo stesso si legge in `README.txt`.',
        },
        { tip: 'Legga `README.txt` prima di consegnare il pacchetto. Attesta che cosa contiene.' },
      ],
    },
    'moredocs-jobtransfer': {
      title: 'Trasferire un incarico a un’altra azienda o condividerlo',
      search:
        'trasferire incarico trasferimento condividere cedere passare altra azienda partner collega zvx inviare file importare riprendere cifrare chiave condiviso ripreso 50/50 riprendersi revocare trasferimento revocare condivisione troppo lavoro',
      content: [
        {
          text: 'Invii all’altra azienda l’incarico come file `.zvx`. Ne fa un incarico proprio, con il suo numero, la sua carta intestata e le sue coordinate bancarie. Con un subappaltatore, invece, incarico e cliente restano a lei.',
        },
        {
          text: 'Nel menu {icon:menu} di un preventivo o di un rapporto di lavoro scelga **{jobTransferExport}**. Stabilisca **{jobTransferModeTitle}** e clicchi su **{emailSenden}** o **{download}**.',
        },
        { heading: 'Trasferire o condividere' },
        {
          facts: [
            [
              '{jobTransferModeFull}',
              'L’altra azienda fa e fattura tutto. Il suo incarico riceve lo stato **{statusUebergeben}** ed è in viola nell’elenco. Può solo guardarlo e archiviarlo. Non conta più nella cifra d’affari né nel compenso dei tecnici.',
            ],
            [
              '{jobTransferModeShared}',
              'Tutti e due lavorano all’auto, e ognuno fattura la sua parte. Il suo incarico resta attivo e porta l’etichetta {mark:shared}.',
            ],
          ],
        },
        {
          warning:
            'Fatturi la sua parte di un incarico condiviso con **{manualInvoiceCreate}** nella scheda **{rechnungen}**. **{createInvoice}** nell’incarico chiede al cliente l’importo intero.',
        },
        { heading: 'Che cosa parte e che cosa resta' },
        {
          facts: [
            ['Parte', 'Cliente, auto, danni, prezzi e foto.'],
            [
              'Resta a lei',
              'Firme, verbale di consegna, fatture, documenti allegati, contratti di noleggio e note interne.',
            ],
          ],
        },
        {
          warning:
            'Se per l’incarico è in corso **{direktVersicherung}**, non si può né trasferire né condividere. La reimposti prima. Dopo un trasferimento o una condivisione non è più disponibile per questo incarico.',
        },
        { heading: 'Cifrare il file' },
        {
          text: '**{jobTransferEncrypt}** all’inizio è disattivata. Se la attiva, nasce una chiave. **{jobTransferKeyByEmail}** la manda in un’e-mail a parte, così file e chiave non finiscono insieme in mani sbagliate. Più tardi la trova nel menu della riga in **{jobTransferShowKey}**.',
        },
        {
          warning:
            'Senza cifratura chiunque abbia il file può leggere nome, indirizzo e danno del cliente. Prima dell’invio per e-mail Zelvano chiede una volta conferma, con **{download}** no.',
        },
        { heading: 'Importare un file' },
        {
          text: 'Sul computer basta un doppio clic sul file. Oppure clicchi in alto nella finestra su {icon:backup} e scelga **{jobTransferImportMenu}**. Vede mittente, cliente, auto e numero delle foto. Se il file è cifrato, inserisca la chiave.',
        },
        {
          text: 'Poi scelga che cosa succede con il cliente: collegarlo, crearlo nuovo o tralasciarlo. Se lo stesso nome è già nella rubrica, anche «Mueller» per «Müller», Zelvano propone di collegarlo. Se è solo simile, chiede; altrimenti crea un nuovo cliente. Lo stesso indirizzo e-mail da solo non basta mai.',
        },
        {
          warning:
            'Se le due aziende fatturano i danni da grandine in valute diverse, il file viene rifiutato. Allinei prima l’impostazione **{swissHailCurrencyLabel}**.',
        },
        {
          warning: 'Viene rifiutato anche un file di un altro paese, uno già importato e uno suo.',
        },
        { heading: 'Revocare un trasferimento' },
        {
          text: '**{jobTransferRevert}** nel menu della riga libera di nuovo l’incarico. La cronologia lo registra. **{jobTransferRevertShared}** toglie l’etichetta {mark:shared}.',
        },
        {
          warning:
            'Revochi un trasferimento solo se l’altra azienda non ha importato l’incarico. Altrimenti il cliente riceve due fatture per la stessa riparazione.',
        },
      ],
    },
  },
})
