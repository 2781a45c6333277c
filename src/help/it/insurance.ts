/*
 * Supplies the Italian help text on billing an insurer directly and on having a customer approve a
 * repair on the device. The export hands one object of articles to translateSection, with the
 * German section passed along purely as a type. Each article pairs a title and a string of search
 * words with an ordered content array, whose blocks carry text, headings, steps, facts, lists or
 * notices. Interface labels, icons and badges appear as tokens in braces instead of Italian words,
 * so the prose depends on those keys staying valid. The import is type-only, so it is erased on
 * compilation and loads no German text at run time.
 */
import { translateSection } from '../articleTexts'
import type { insurance as german } from '../de/insurance'

/**
 * Keep both calls: the first takes the type argument, the second the object. The split described
 * here must add up. With 1000 net, 100 VAT and a 200 deductible, a private customer's insurer pays
 * 1100 - 200 = 900 and the customer 200; for a company the insurer pays 1000 - 200 = 800 and the
 * customer 200 + 100 = 300, so both total 1100 before any goodwill share or rental. "Servono tre
 * cose:" announces the three-item list after it, so a new condition changes that sentence too.
 * File names in backticks stay German because they name files the reader looks for on disk.
 */
export const insurance = translateSection<typeof german>()({
  title: 'Assicurazione',
  articles: {
    'insurance-abtretung': {
      title: 'Fatturare direttamente all’assicurazione (cessione)',
      search:
        'assicurazione fatturare direttamente assicurazione diretta cessione dichiarazione di cessione cessione del credito cedere credito firma franchigia fattura divisa due fatture numero sinistro numero di polizza lettera di accompagnamento imposta precedente detrazione iva azienda privato auto sostitutiva auto a noleggio l’assicurazione paga togliere sconto sede filiale reimpostare casco grandine',
      content: [
        {
          text: 'Zelvano divide l’importo in due fatture: l’assicurazione riceve la sua parte, il cliente la franchigia. Perché l’assicurazione paghi direttamente la sua azienda, il cliente le cede prima il proprio credito.',
        },
        { heading: '{abtretungserklaerung}' },
        {
          text: 'Nel menu {icon:menu} dell’incarico scelga {icon:sign} **{abtretungserklaerungErstellen}**. Controlli assicurazione e numero di sinistro, poi il cliente firma sullo schermo. In seguito il simbolo {icon:sign} nella riga riapre la dichiarazione.',
        },
        { heading: '{direktVersicherung}' },
        {
          text: 'La voce {icon:insurance} **{direktVersicherung}** c’è per i rapporti di lavoro in cui è indicata un’assicurazione. Si trova nel menu {icon:menu}, a lavoro finito nella riga. In alto nella finestra si vedono netto, IVA e totale.',
        },
        {
          steps: [
            '**{versicherungsfall}**: inserisca la **{selbstbehalt}** e l’eventuale parte che assume la sua azienda come gesto commerciale. Scelga se il cliente è privato o un’azienda che recupera tutta l’IVA.',
            '**{abtretungserklaerung}**: se manca ancora, clicchi su **{erstellen}** e faccia firmare il cliente.',
            '**{splitRechnung}**: gli importi si aggiornano mentre scrive. Se sono giusti, clicchi su **{splitRechnungErstellen}**. Senza franchigia c’è solo la fattura all’assicurazione.',
            '**{dokumenteVersenden}**: a sinistra invia all’assicurazione lettera di accompagnamento, rapporto, cessione e fattura, a destra al cliente la sua fattura e le copie. Prima si può guardare tutto {icon:preview}. Sotto ogni pulsante si legge poi che cosa è partito e quando.',
          ],
        },
        {
          facts: [
            [
              '{insuranceVatModePrivate}',
              'L’assicurazione paga l’importo con l’IVA, meno la franchigia. Il cliente paga la franchigia.',
            ],
            [
              '{insuranceVatModeCompanyFullDeduction}',
              'L’assicurazione paga l’importo senza IVA, meno la franchigia. Il cliente paga la franchigia e tutta l’IVA.',
            ],
          ],
        },
        {
          warning:
            'Se il rapporto ha uno sconto, Zelvano chiede conferma prima di fatturare e lo toglie. L’assicurazione paga il prezzo pieno. Se più tardi lo sconto le serve di nuovo, deve reinserirlo.',
        },
        {
          text: 'L’etichetta {mark:direct} resta nell’incarico. Un clic mostra che cosa è già fatto e quando. Finché non c’è una fattura valida, **{zuruecksetzen}** toglie tutta la procedura, franchigia compresa.',
        },
        { heading: 'Che cosa c’è sui documenti' },
        {
          list: [
            'Nel campo dell’indirizzo di entrambe le fatture c’è il cliente, sotto come riferimento il numero di sinistro e quello di polizza. {new:4.25.28}',
            'La **{deckblatt}** riporta l’indirizzo completo dell’assicurazione. Se ne ha più di uno, scelga quello giusto in **{insuranceOfficeSelectLabel}**.',
            'La QR-fattura per l’assicurazione non indica chi paga, perché non la paga il cliente.',
          ],
        },
        { heading: 'Se il cliente ha avuto un’auto sostitutiva' },
        {
          text: 'Il noleggio va sulle stesse fatture. {new:4.27} In **{insuranceRentalPayerLabel}** scelga {insuranceRentalPayerInsurance}, {insuranceRentalPayerCustomer} o {insuranceRentalPayerNone}. La proposta segue la modalità di pagamento del contratto di noleggio. Servono tre cose:',
        },
        {
          list: [
            'Il contratto di noleggio ha una data di fine, oppure la riconsegna è registrata. Allora contano i giorni fino a quel momento.',
            'È valido, non gratuito e non ancora fatturato.',
            'Valuta e aliquota IVA sono le stesse dell’incarico, e l’incarico non è esente da IVA.',
          ],
        },
        {
          text: 'Per un cliente privato tutto il noleggio è su una delle due fatture. Per un’azienda l’assicurazione paga il noleggio senza IVA. La relativa IVA è una riga a sé sulla fattura del cliente. Per questo anche la sua copia della fattura all’assicurazione mostra il noleggio senza IVA.',
        },
        {
          warning:
            'Finché il noleggio è fatturato, durata, tariffa giornaliera e veicolo nel contratto di noleggio sono bloccati. Li controlli prima, altrimenti deve annullare la fattura. Tutto il resto si può ancora cambiare.',
        },
        { note: 'I contratti che qui non vanno bene si fatturano con una fattura a parte.' },
        { heading: 'Che cosa succede alla firma' },
        {
          text: 'La firma è nel PDF e nella cronologia e non cambia più. Se modifica la dichiarazione, il cliente firma di nuovo. Una volta inviata, resta bloccata.',
        },
        {
          tip: 'Il PDF firmato è anche nella cartella dell’incarico. Il suo nome comincia con `Abtretungserklärung_`, seguito dal numero. Dove si trova la cartella di lavoro lo dice _{settings} › {settings.nav.speicher}_.',
        },
      ],
    },
    'insurance-customer-approval': {
      title: 'Far confermare al cliente la riparazione sul dispositivo',
      search:
        'firma del cliente conferma cliente il cliente conferma dare l’incarico ordine di riparazione approvazione approvare autorizzazione autorizzare d’accordo firmare preventivo tablet sul posto nome in stampatello modificato dopo la conferma confermare di nuovo il cliente dice di non averlo mai ordinato',
      content: [
        {
          text: 'Il cliente firma sul posto, sul tablet o sul telefono, che il preventivo è giusto e che lei può riparare.',
        },
        {
          steps: [
            'Nel menu {icon:menu} dell’incarico scelga {icon:approve} **{customerApprovalSign}**.',
            'Dia il dispositivo al cliente. Vede la sua auto, l’importo e la frase che conferma.',
            'Il cliente scrive il suo nome in stampatello e firma sotto.',
            'Tocchi **{customerApprovalConfirm}**. Appare il PDF, e lo può subito scaricare o inviare per e-mail.',
          ],
        },
        {
          text: 'Poi nella riga c’è il simbolo {icon:insurance}. Ci passi sopra con il mouse e vede chi ha confermato e quando. Un clic apre il PDF.',
        },
        {
          text: 'Se l’incarico viene modificato più tardi, si aggiunge l’etichetta {mark:changedAfterApproval}. Il PDF indica allora la versione confermata e quella attuale. La firma vale ancora solo per quella confermata. Con **{customerApprovalReSign}** il cliente firma la nuova versione.',
        },
        {
          tip: 'Se invia il rapporto per e-mail, nell’anteprima metta la spunta alla conferma come altro allegato.',
        },
        {
          note: 'Il PDF firmato è nella cartella dell’incarico come `Kundenbestätigung.pdf`. Resta com’è, anche se più tardi modifica il rapporto.',
        },
      ],
    },
  },
})
