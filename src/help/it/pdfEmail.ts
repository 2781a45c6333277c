/*
 * Holds the Italian help on PDFs, printing and e-mail as one nested object: a section title, then
 * articles keyed by id, each with a title, a string of search words and an array of content
 * blocks. The object passes through translateSection once, when the module loads, and the result
 * is what gets exported. The German section arrives through a type-only import, which is erased on
 * compile, so that import brings in no German text at run time and serves purely as a type
 * argument. Names in braces, such as {smtpUser}, mark where a label, icon or figure belongs, which
 * keeps the prose apart from interface wording.
 */
import { translateSection } from '../articleTexts'
import type { pdfEmail as german } from '../de/pdfEmail'

/**
 * Splitting the call in two lets the German type be given by hand while the type of the Italian
 * object can still be inferred, which TypeScript does not do within a single call. Translate the
 * prose but keep article ids and brace names unchanged. Block order carries meaning: after a
 * broken connection the steps go from resending, to splitting attachments, to checking antivirus
 * or network. `{Vorname}` stands in backticks because it is a placeholder users see in their
 * salutation, unlike the bare {perDu}. Search strings are lower case and add words the Italian
 * prose does not use, such as hotmail.
 */
export const pdfEmail = translateSection<typeof german>()({
  title: 'PDF, stampa ed e-mail',
  articles: {
    'pdf-email-send': {
      title: 'Configurare e inviare le e-mail',
      search:
        'e-mail email mail posta inviare spedire configurare casella di posta smtp configurazione automatica server porta password password per app gmail gmx outlook hotmail microsoft 365 yahoo icloud t-online bluewin swisscom sunrise hispeed provare connessione certificato autofirmato interrotta errore e-mail non parte non funziona non arriva allegato troppo grande indirizzo di risposta mittente destinatario oggetto modello saluto dare del tu dare del lei',
      content: [
        {
          text: 'La cosa migliore è che Zelvano invii dalla sua casella di posta. Si configura una volta sola, in quattro passi.',
        },
        {
          facts: [
            [
              '{smtpSectionTitle} (consigliato)',
              'Il cliente vede come mittente il suo indirizzo aziendale. Con **{imapCopyToSent}** una copia resta nella sua casella.',
            ],
            [
              'Servizio d’invio',
              'Non serve alcuna configurazione. Il mittente non è allora la sua casella, ma le risposte dei clienti arrivano al suo indirizzo aziendale. Se il servizio non è disponibile, all’invio Zelvano chiede la sua casella.',
            ],
          ],
        },
        {
          note: 'Sul tablet sceglie in **{androidEmailModeTitle}** anche se invia Zelvano stesso o se si apre la sua app di posta.',
        },
        { heading: 'Configurare la casella' },
        {
          steps: [
            'Apra _{settings} › {settings.nav.email}_ e clicchi su **{smtpEnabled}**.',
            'Inserisca il suo indirizzo aziendale come **{smtpUser}**. Per i fornitori conosciuti il server si compila da solo; **{smtpProviderAutoSetup}** ripristina questi dati se li ha cambiati.',
            'Inserisca la **{smtpPass}**. La maggior parte dei fornitori richiede una password per app dedicata.',
            'Clicchi su **{smtpTestConnection}**. Se non riesce subito, Zelvano prova le altre impostazioni usuali e chiede se tenerle. Quando appare «{smtpTestSuccess}», clicchi su **{save}**.',
          ],
        },
        {
          note: 'Vengono riconosciuti da soli {figure:mailProviders}. Per tutti gli altri inserisca il server che indica il suo fornitore.',
        },
        {
          tip: 'Una password per app si crea presso il fornitore; vale solo per Zelvano. Serve con {figure:mailProvidersWithHint}. Con {figure:mailProvidersToOpen} bisogna inoltre permettere nella webmail l’accesso di altri programmi. Appena Zelvano riconosce il fornitore, mostra dove si fa.',
        },
        {
          note: '**{smtpReplyToLabel}**: se i clienti devono rispondere a un altro indirizzo, lo inserisca qui. Se il campo resta vuoto, rispondono al mittente. {new:4.27}',
        },
        { heading: 'Se il certificato viene rifiutato' },
        {
          text: 'Zelvano controlla di parlare davvero con il suo server di posta. Il controllo fallisce quasi solo con un server interno, che si è rilasciato da solo il certificato o che si raggiunge con l’indirizzo IP. La prova della connessione lo dice.',
        },
        {
          tip: '**{smtpTlsInsecureLabel}** aiuta, ma solo con un server suo. Altrimenti un estraneo potrebbe leggere la sua password.',
        },
        { heading: 'Se la connessione s’interrompe durante l’invio' },
        {
          text: 'Le sue impostazioni sono allora quasi sempre giuste. La causa è un antivirus che controlla le e-mail, il firewall del router, una VPN o un breve disturbo.',
        },
        {
          steps: [
            'Invii l’e-mail un’altra volta.',
            'Se non riesce, divida gli allegati in due e-mail.',
            'Se non basta, controlli antivirus e firewall o usi un’altra rete, per esempio l’hotspot del telefono. Quando l’e-mail parte, Zelvano lo comunica.',
          ],
        },
        {
          note: 'L’ultima riga del messaggio d’errore, «{emailErrorTechnicalDetail}», è per il supporto.',
        },
        { heading: 'Inviare un’e-mail' },
        {
          text: 'Prima di ogni invio si apre **{emailPreviewTitle}**. Lì si cambiano destinatario, oggetto e testo e si mette la spunta ai PDF da allegare. Se il cliente ha più indirizzi, spunti quelli che vuole; passano nel campo **{emailPreviewTo}**. Le fatture vanno a **{billingEmail}**, se c’è.',
        },
        {
          text: '**{emailPreviewSend}** spedisce l’e-mail. La fattura è poi su **{statusRechnungZugestellt}**, e la **{historie}** riporta giorno e destinatario.',
        },
        {
          tip: 'Se gli allegati sono molto grandi, l’anteprima avverte. Ne tolga allora qualcuno o invii due e-mail.',
        },
        { heading: 'Tu o lei {new:4.27}' },
        {
          text: 'Se nella {addressBook} mette al cliente la spunta a **{perDu}**, Zelvano propone le sue e-mail con il tu. Sotto il testo dell’anteprima si cambia in ogni momento tra **{emailToneFormal}** e **{emailToneInformal}**. Se ha già cambiato il testo, Zelvano chiede prima di sostituirlo. Propone anche di ricordare la scelta per il cliente.',
        },
        {
          text: 'I testi delle due forme sono in _{settings} › {settings.nav.email} › {emailVorlagenSection}_; **{emailToneEditLabel}** passa dall’una all’altra. La forma con il tu esiste solo in tedesco e in olandese e non in Australia. Nelle altre lingue la scelta manca.',
        },
        {
          text: 'In **{emailPerDuLabel}** si scrive il **{emailAnredeDuLabel}**. `{Vorname}` diventa il nome di battesimo e sparisce se non è registrato; l’anteprima sotto mostra entrambi i casi. Se lì disattiva la forma con il tu, la sua azienda dà a tutti del lei.',
        },
        {
          warning:
            'I documenti stessi danno sempre del lei. Un PDF viene archiviato, inoltrato e letto da altri.',
        },
      ],
    },
    'pdf-types': {
      title: 'Quali documenti esistono in PDF',
      search:
        'pdf documenti tipi preventivo rapporto di lavoro rapporto danni parcheggio fattura fattura di annullamento nota di credito ricevuta dichiarazione di cessione conferma cliente verbale di consegna contratto di noleggio lettera di accompagnamento ordine di lavoro conteggio subappaltatore qr-fattura codice qr sezione pagamento polizza di versamento manca iban versione per l’assicurazione senza sconto',
      content: [
        {
          text: 'Ogni documento nasce come PDF finito. Quali ci sono dipende dallo stato dell’incarico e dal suo paese.',
        },
        {
          facts: [
            ['{kostenvoranschlag}', 'Quanto costerà la riparazione.'],
            [
              '{arbeitsrapport}',
              'Il lavoro su un danno da grandine. È la base per la fattura e per la richiesta all’assicurazione.',
            ],
            ['{parkschadenrapport}', 'Lo stesso per i danni da parcheggio, con il calcolo scelto.'],
            ['{rechnung}', 'Anche come fattura rettificata, {gutschrift} o {stornorechnungLabel}.'],
            [
              '{quittung}',
              'Conferma un pagamento senza fattura, per i clienti che pagano in contanti o subito.',
            ],
            [
              '{abtretungserklaerung}',
              'Il cliente cede all’officina il suo credito verso l’assicurazione. Firmata.',
            ],
            ['{customerApprovalTitle}', 'Il cliente accetta il prezzo e dà l’incarico. Firmata.'],
            [
              '{abnahmePdfTitle}',
              'La consegna dell’auto finita, con le riserve se ce ne sono. Firmato.',
            ],
            ['{mietvertrag}', 'Per l’auto sostitutiva, nei paesi con contratti di noleggio.'],
            ['{deckblatt}', 'La lettera all’assicurazione quando paga direttamente.'],
            ['{workOrderTitle}', 'Che cosa deve fare un subappaltatore.'],
            ['{subBillingTitle}', 'Quanto riceve per ogni incarico.'],
          ],
        },
        {
          text: 'Solo in Svizzera la fattura ha in fondo la sezione pagamento QR con IBAN e importo, per clienti in Svizzera e nel Liechtenstein. Servono **{qrSlipEnabledLabel}** in _{settings} › {settings.nav.finanzen}_, un IBAN della Svizzera o del Liechtenstein e il suo indirizzo completo con CAP e località. Con un altro IBAN la fattura ne è priva.',
        },
        {
          tip: 'Se un incarico ha uno sconto, ci sono due versioni: per il cliente con lo sconto, per l’assicurazione senza. Quando scarica, stampa o invia, sceglie quale.',
        },
      ],
    },
    'pdf-print': {
      title: 'Stampare un documento',
      search:
        'stampare stampa stampante carta finestra di stampa pagine copie esemplari stampare copia non stampa il pdf non va troppo grande troppe foto ctrl+p',
      content: [
        { text: 'Ogni PDF si può stampare direttamente, senza prima scaricarlo.' },
        {
          steps: [
            'Apra il menu {icon:menu} nella riga del documento.',
            'Scelga {icon:print} **{drucken}**. Zelvano crea il PDF e apre la finestra di stampa.',
            'Scelga come al solito stampante, pagine e numero di copie. Il documento esce dalla stampante.',
          ],
        },
        { heading: 'Rapporti con sconto e copie' },
        {
          text: 'Se un rapporto ha uno sconto, scelga prima la versione per **{variantKunde}** o **{variantVersicherung}**. Se il foglio non deve valere come il documento stesso, prenda nel menu **{kopieAction}** la voce **{druckenAlsKopie}**. Porta allora la scritta «{pdfKopieWatermark}».',
        },
        { heading: 'Dall’anteprima' },
        {
          text: 'Anche ogni anteprima ha in basso il pulsante {icon:print} **{drucken}**: per le fatture, per la dichiarazione di cessione, per la conferma del cliente e per i documenti destinati all’assicurazione.',
        },
        {
          tip: 'Se non succede nulla o il PDF non si può creare, di solito il documento è troppo grande, oppure il servizio PDF era per un momento irraggiungibile. Provi un’altra volta o tolga qualche foto.',
        },
      ],
    },
  },
})
