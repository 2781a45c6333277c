/*
 * Supplies the Italian wording for the help section on payments and VAT, from recording money
 * received through reminders and write-offs to foreign currency, reverse charge and electronic
 * invoices. It is static data handed to translateSection at module load, with the German section
 * used purely as a compile-time type. Articles lean on one another by subject: a shortfall
 * recorded as a payment is what the write-off article later closes, and reminders concern amounts
 * still open. A change to one explanation may therefore need the same change in its neighbours.
 */
import { translateSection } from '../articleTexts'
import type { payments as german } from '../de/payments'

/**
 * Each facts row is a pair, term first and explanation second; swapping them would still be two
 * strings, so order needs care. Either half may be a label token, as with {waitingPayments} and
 * its tooltip, which keeps the wording tied to the label. The text promises that open amounts
 * never drop below zero: if one customer owes 100 and another overpaid 30, it describes 100 open
 * and 30 listed apart, not 70. Typographic apostrophes (’) let the single-quoted strings go
 * unescaped; a straight one would end the string. `{RechnungNr}` stays in backticks because
 * readers copy it literally into their mail templates.
 */
export const payments = translateSection<typeof german>()({
  title: 'Pagamenti e IVA',
  articles: {
    'invoices-payment': {
      title: 'Registrare un pagamento ricevuto',
      search:
        'pagamento pagamento pagamento ricevuto incasso soldi sul conto segnare come pagata assicurazione paga meno riduzione ridotto pagamento ridotto deduzione sconto cassa acconto pagamento parziale pagata in parte pagato troppo importo aperto resto estratto conto totale aperto ricevuto bonifico',
      content: [
        {
          text: 'Se è arrivato tutto l’importo, clicchi nella riga della fattura su **{markPaidShort}**. Se l’assicurazione o il cliente ha pagato di meno, registri quanto è arrivato davvero.',
        },
        {
          text: 'Scelga nel menu {icon:menu} della fattura **{paymentReceivedAction}** {icon:payment}:',
        },
        {
          facts: [
            [
              '{paymentAmountLabel}',
              'Quanto è arrivato sul conto. Se più tardi arriva altro, lo inserisca come **{paymentFurther}**.',
            ],
            ['{paymentDateLabel}', 'Il giorno sull’estratto conto.'],
            [
              '{paymentNoteLabel}',
              'Perché era meno, per esempio «L’assicurazione non ha riconosciuto la verniciatura».',
            ],
          ],
        },
        {
          text: 'Mentre inserisce vede già quanto mancherà ancora come **{invoiceTableOutstanding}**, e quanto è arrivato di troppo come **{paymentOverpayment}**. Nell’elenco la fattura riceve l’etichetta {mark:partlyPaid}. Il resto rimane aperto finché è pagato o stralciato.',
        },
        {
          text: '{new:4.27} Sopra figura ogni pagamento. **{paymentClear}** toglie quello sbagliato; se la fattura era pagata con quello, è di nuovo aperta. Ciò che restituisce al cliente lo inserisca come **{paymentReturned}**.',
        },
        { heading: 'I totali sopra l’elenco' },
        {
          text: '{new:4.26} Per ogni valuta si legge quanti soldi devono ancora arrivare. Contano le fatture che il filtro mostra.',
        },
        {
          facts: [
            ['{invoiceTableOutstanding}', 'Quanto devono ancora i clienti. Mai sotto zero.'],
            ['{invoiceTableReceived}', 'Tutti i pagamenti registrati.'],
            ['{invoiceTableInvoiced}', 'Gli importi di tutte le fatture.'],
            ['{invoiceTableDeducted}', '{invoiceTableDeductedTooltip}, se ce ne sono.'],
            [
              '{overpaidBadge}',
              'Solo se qualcuno ha pagato troppo: la differenza si restituisce o si compensa. {new:4.27}',
            ],
            ['{waitingPayments}', '{waitingPaymentsTooltip}. {new:4.27}'],
          ],
        },
        {
          note: 'Ciò che è stato pagato di troppo è indicato a parte. Così i soldi di un cliente non riducono il debito di un altro.',
        },
        {
          tip: 'Un pagamento si può registrare in qualsiasi momento, qualunque sia lo stato della fattura, finché non è annullata. Se una fattura pagata viene annullata e sostituita, i suoi soldi contano per la nuova allo stesso pagatore. Nel **{exportCenter}** l’importo pagato, la parte stralciata e la data sono in colonne proprie.',
        },
      ],
    },
    'invoices-dunning': {
      title: 'Sollecito: quando un cliente non paga',
      search:
        '1º sollecito inviare un sollecito sollecitare sollecito solleciti sollecito di pagamento 1° sollecito 2° sollecito primo sollecito secondo sollecito diffida livello il cliente non paga scaduta mora ritardo termine scaduto termine di pagamento intervallo testo del sollecito debitori crediti aperti chi deve soldi ricordare',
      content: [
        {
          text: 'Quando il termine è passato, nella riga della fattura appare **{remindCustomer}**. Un clic apre l’e-mail adatta.',
        },
        {
          warning:
            'Zelvano non sollecita mai da solo. Mette una fattura scaduta su **{statusZahlungserinnerung}**, ma non invia nulla e non aumenta il livello. Se lei non fa nulla, il cliente non viene a saperlo.',
        },
        { heading: 'I tre livelli' },
        {
          facts: [
            ['{statusZahlungserinnerung}', 'Gentile, appena il termine di pagamento è passato.'],
            ['{status1Mahnung}', 'Il primo sollecito formale.'],
            ['{status2Mahnung}', 'L’ultimo, prima di altri passi.'],
          ],
        },
        { heading: 'Come sollecitare' },
        {
          steps: [
            'Clicchi su **{remindCustomer}** o, nel menu {icon:menu}, su {icon:mail} **{emailSenden}**. Se il cliente ha già la lettera del livello attuale, Zelvano propone la successiva; la fattura passa a quel livello appena è inviata. Un’altra lettera, o di nuovo l’ultima, si sceglie nell’e-mail sotto **{mailReminderLetter}**.',
            'Legga l’e-mail, cambi ciò che vuole e clicchi su **{emailPreviewSend}**. La **{historie}** della fattura mostra il sollecito in rosso.',
          ],
        },
        {
          text: 'Oggetto e testo dei tre livelli si cambiano in _{settings} › {settings.nav.email} › {emailVorlagenSection}_. `{RechnungNr}` diventa lì il numero della fattura.',
        },
        { heading: 'Chi deve quanto?' },
        {
          text: 'Una fattura è scaduta quando il suo termine di pagamento è passato; il livello del sollecito non conta. Il termine abituale è in _{settings} › {settings.nav.finanzen}_, quello di un singolo cliente nella {addressBook}.',
        },
        {
          text: 'In **{analytics}** la voce **{analyticsArAging}** ordina i soldi aperti per giorni ({figure:agingBands}), e **{analyticsTopOverdueCustomersTitle}** dice dove ce ne sono di più. Una fattura sparisce da lì solo quando registra il suo pagamento.',
        },
        { heading: 'Che cosa registra la cronologia' },
        {
          text: '{new:4.27} Promemoria e solleciti sono in rosso nella **{historie}**, sia in **{timelineStory}** sia in **{timelineDetails}**. Lì si leggono anche **{dunningInfoDueSince}**, **{dunningInfoSentAt}** e **{dunningInfoNextNotice}**.',
        },
        {
          text: 'L’intervallo fino al prossimo livello, di solito {figure:reminderDays} giorni, si cambia in _{settings} › {settings.nav.finanzen}_ come **{reminderIntervalDaysLabel}**. Poi nella riga riappare **{remindCustomer}**. Con `0` non succede, e l’ultima indicazione manca.',
        },
        {
          tip: 'Anche una fattura sollecitata si può annullare o accreditare. Se il suo importo si può ancora cambiare lo dice «{article:invoices-regions}».',
        },
      ],
    },
    'invoices-writeoff': {
      title: 'Stralciare un resto aperto',
      search:
        'stralciare stralcio importo residuo resto aperto accettare riduzione l’assicurazione riduce perizia tariffa oraria nuovo per vecchio gesto commerciale inesigibile perdita su debitori perdita su crediti chiudere saldare revocare stralcio il cliente non paga più fallimento',
      content: [
        {
          text: '{new:4.26} Se accetta una riduzione o i soldi non arriveranno più, chiuda il resto con **{writeOffShortfallAction}**. La voce è nel menu {icon:menu} della fattura quando una parte è pagata e qualcosa è ancora aperto.',
        },
        { heading: 'Il motivo' },
        {
          facts: [
            [
              '{writeOffReasonAssessment}',
              'L’assicurazione ha ridotto l’importo dopo una perizia, e lei è d’accordo.',
            ],
            ['{writeOffReasonRateCap}', 'Paga solo una tariffa oraria più bassa.'],
            [
              '{writeOffReasonBetterment}',
              'Deduce quanto l’auto vale di più grazie ai pezzi nuovi.',
            ],
            ['{writeOffReasonGoodwill}', 'Viene incontro al cliente.'],
            ['{writeOffReasonUncollectible}', 'Il cliente non può o non vuole pagare.'],
          ],
        },
        { heading: 'La registrazione contabile' },
        {
          facts: [
            [
              '{writeOffTreatmentCredit}',
              'Nasce una nota di credito parziale. La fattura diminuisce, IVA compresa. È giusta per una riduzione accettata.',
            ],
            ['{writeOffTreatmentExpense}', 'Il resto vale come costo. L’IVA non viene recuperata.'],
          ],
        },
        {
          text: 'Poi non c’è più nulla di aperto, e la fattura porta l’etichetta {mark:settled}. Ci passi sopra con il mouse per vedere la registrazione. Anche la **{historie}** riporta lo stralcio.',
        },
        {
          warning:
            'L’importo della fattura resta sempre com’è. **{writeOffUndoAction}** nel menu {icon:menu} riapre il resto e annulla la nota di credito nata per questo.',
        },
      ],
    },
    'invoices-currency': {
      title: 'Fatture in valuta estera',
      search:
        'valuta estera valuta straniera euro franchi dollari chf eur aud convertire cambio corso di cambio tasso di cambio estratto conto importo in franchi contabilità estero cliente italia germania',
      content: [
        {
          text: 'Ogni fattura è nell’elenco nella propria valuta, e sopra ogni valuta ha il suo totale. Quanto la banca ha accreditato nella sua valuta si annota in più.',
        },
        { heading: 'Registrare l’importo della banca' },
        {
          steps: [
            'Apra il menu {icon:menu} della fattura in valuta estera.',
            'Scelga **{manualLocalAmountAction}**. La voce indica la sua valuta.',
            'Inserisca l’importo dell’estratto conto. Nella nota si scrive da dove viene: «{manualChfNotePlaceholder}».',
            'Clicchi su **{save}**. L’importo appare in piccolo sotto quello della fattura. **{manualChfClear}** lo toglie più tardi.',
          ],
        },
        {
          tip: 'È solo un’annotazione per la contabilità. Zelvano non converte nulla e non scarica corsi di cambio; l’importo della fattura resta com’è.',
        },
      ],
    },
    'invoices-reverse-charge': {
      title: 'Quando una fattura all’estero è senza IVA',
      search:
        'reverse charge inversione contabile inversione dell’onere fiscale iva estero imposta 0 per cento senza iva esente ue cliente ditta all’estero partita iva numero iva idi cliente svizzero dalla germania azienda tedesca § 3a ustg esportazione paese terzo perché manca l’iva',
      content: [
        {
          text: 'Per una ditta all’estero l’IVA la deve spesso il cliente. Zelvano lo riconosce da solo ed emette la fattura con 0 %.',
        },
        { heading: 'Ditta in un paese UE' },
        {
          text: 'Se sono soddisfatti tutti e tre i punti, il PDF riporta l’indicazione dell’inversione contabile (reverse charge) e, nell’indirizzo, il numero IVA del cliente. Lo chiedono le autorità fiscali dei due paesi. Vale anche se la sua azienda è in Svizzera.',
        },
        {
          facts: [
            [
              'Lei',
              'È soggetto all’IVA, e il suo numero è in _{settings} › {settings.nav.finanzen}_.',
            ],
            [
              'Il paese',
              'Il cliente ha sede nell’UE, ma in un paese diverso da quello della sua azienda.',
            ],
            ['Il numero del cliente', '**{kundeUstIdNr}** è compilato nella {addressBook}.'],
          ],
        },
        {
          warning:
            'Senza questo numero vale la sua aliquota abituale, anche per l’estero. Per i clienti privati è giusto. Se un numero è valido, Zelvano non lo verifica presso il fisco. Ne è responsabile lei.',
        },
        { heading: 'Azienda nell’UE, ditta fuori dall’UE' },
        {
          text: 'Se un’azienda tedesca o austriaca fattura a una ditta svizzera, la prestazione non è imponibile nel paese dell’azienda (§ 3a cpv. 2 UStG). Inserisca l’IDI della ditta nello stesso campo, per esempio `CHE-123.456.789`. La fattura è allora in euro con 0 %, e il cliente versa l’IVA nel suo paese.',
        },
        {
          note: 'Vale per le fatture da incarichi e per quelle manuali. Mentre scrive una fattura manuale, un avviso lo dice appena è il caso.',
        },
      ],
    },
    'invoices-zugferd': {
      title: 'Fattura elettronica (ZUGFeRD)',
      search:
        'zugferd fattura elettronica e-fattura fatturazione elettronica xrechnung factur-x xml en 16931 comfort obbligo germania cliente aziendale ente pubblico piccolo imprenditore § 19 ustg numero fiscale importare programma di contabilità datev',
      content: [
        {
          text: 'Una fattura elettronica è un normale PDF che contiene gli importi anche in una forma che la contabilità del cliente può importare. In Germania le aziende devono accettare queste fatture; l’invio diventa obbligatorio a tappe. Il formato si chiama ZUGFeRD.',
        },
        { heading: 'Attivarla' },
        {
          text: 'In _{settings} › {settings.nav.finanzen}_ clicchi su **{zugferdEnabledLabel}**. L’interruttore esiste solo nella regione Germania. All’inizio è spento, nei dati demo è acceso.',
        },
        {
          text: 'Il profilo è EN 16931 (COMFORT) per clienti aziendali. XRechnung per gli enti pubblici seguirà più tardi. Da quel momento contengono i dati tutte le fatture che scarica o invia per e-mail. Nel menu {icon:menu} **{zugferdExportXmlAction}** salva solo i dati.',
        },
        {
          text: 'Se un cliente non ne vuole, tolga nella {addressBook} la spunta da **{customerAcceptsEInvoicesLabel}**. Riceve allora normali PDF.',
        },
        {
          warning:
            'Se manca un’indicazione, non nasce alcuna fattura elettronica, e Zelvano dice che cosa manca. Della sua azienda servono ditta, numero IVA (USt-IdNr.), via, CAP, località e IBAN, del cliente nome, via, CAP, località e paese. Completi i dati prima di inviare l’e-mail: altrimenti parte un normale PDF.',
        },
        { heading: 'Piccoli imprenditori e casi particolari' },
        {
          text: 'Se come piccolo imprenditore non è soggetto all’IVA (§ 19 UStG), basta il numero fiscale al posto del numero IVA. La fattura riporta l’indicazione dell’esenzione. Con uno dei due numeri il destinatario la accetta, senza nessuno dei due la respinge.',
        },
        {
          text: 'Le fatture a un committente e le fatture parziali di **{direktVersicherung}** sono sempre normali PDF, perché lì chi paga e il cliente non sono la stessa persona. Manca anche la voce per i dati.',
        },
        { tip: 'Una copia non contiene mai i dati.' },
      ],
    },
  },
})
