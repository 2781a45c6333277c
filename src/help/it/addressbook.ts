/*
 * Holds the Italian wording of the address book section: three articles on customers and their
 * terms, insurers with their branches, and importing contacts. Each article has a title, a line of
 * search words and a list of content blocks such as text, facts, steps or notes. buildHelpContent
 * merges the articles with those of the other sections and replaces {article:…} and {section:…} by
 * titles; the remaining placeholders stay in the blocks for rendering. The German section is
 * imported as a type only, so it shapes this object without bringing its texts along at run time.
 */
import { translateSection } from '../articleTexts'
import type { addressbook as german } from '../de/addressbook'

/**
 * The empty first call exists to fix the German type, because TypeScript cannot take one type
 * argument explicitly and infer another. Ids and placeholder names are not translated; only the
 * words around them are. The search lines are used as they stand, so placeholders there would not
 * be replaced; they also carry spellings from other languages, such as "zurigo zürich". The rates
 * are explained as a chain to keep intact when rewording: the blue field in the job comes first,
 * then the rate for a Swiss table, then the customer's rate, then the company's own.
 */
export const addressbook = translateSection<typeof german>()({
  title: '{addressBook}',
  articles: {
    'addressbook-customers': {
      title: 'Inserire clienti e stabilire le condizioni',
      search:
        'cliente nuovo cliente clienti creare inserire indirizzo rubrica contatto cliente aziendale cliente privato persona di contatto indirizzo di fatturazione e-mail e-mail per le fatture e-mail officina più indirizzi dare del tu dare del lei saluto tariffa oraria prezzo speciale sconto tariffa propria non calcolare la preparazione smontaggio montaggio danni da parcheggio partita iva numero iva reverse charge estero garage concessionaria partner',
      content: [
        {
          text: 'Apra in alto la rubrica {icon:addressBook}, scelga **{companyCustomers}** o **{privateCustomers}** e clicchi su {icon:new}. Ogni cliente si inserisce una volta sola. Poi si può scegliere in ogni nuovo incarico.',
        },
        { heading: 'Privato o azienda' },
        {
          facts: [
            ['{privateCustomer}', 'Nome e cognome, indirizzo, e-mail e telefono.'],
            [
              '{companyCustomer}',
              'Ditta, persona di contatto, indirizzo, numero IVA, sconto e termine di pagamento. Si aggiungono le condizioni spiegate più sotto.',
            ],
          ],
        },
        { heading: 'Tre indirizzi e-mail' },
        {
          facts: [
            ['{mainEmail}', 'Per i rapporti e tutto il resto.'],
            ['{billingEmail}', 'Le fatture vanno prima di tutto a questo indirizzo.'],
            [
              '{werkstattEmail}',
              'Per l’officina, se ha un indirizzo diverso da quello dell’ufficio.',
            ],
          ],
        },
        {
          text: 'Prima dell’invio, ogni indirizzo salvato appare con una casella da spuntare. Vale per tutti i documenti, anche per ricevute, contratti di noleggio e verbali di consegna.',
        },
        { heading: '{perDu} {new:4.27}' },
        {
          text: 'Con la spunta a **{perDu}** Zelvano scrive le e-mail a questo cliente con il tu. Prima di ogni invio si può cambiare nell’anteprima. Rapporti e fatture danno sempre del lei. Di più in _{section:pdf-email} › {article:pdf-email-send}_.',
        },
        { heading: 'Condizioni per le aziende' },
        {
          facts: [
            [
              '{showContactPersonOnInvoiceLabel} {new:4.27}',
              'La spunta c’è già. Senza, sulla fattura ci sono solo ditta e indirizzo. Vale anche per le fatture esistenti, appena le stampa o le invia di nuovo.',
            ],
            [
              '{hagelVorbereitungBelongsToCustomerLabel}',
              'Per i clienti che preparano da soli le loro auto. I nuovi incarichi grandine cominciano allora senza preparazione. Nel campo blu in basso nell’incarico la si può inserire lo stesso. Danni da parcheggio e rapporti salvati non cambiano.',
            ],
            [
              '{ansatzAusbeulLabel} {new:4.27}',
              'La tariffa concordata vale su ogni tabella tariffaria per la grandine, anche su quella tedesca, austriaca e belga. Se il campo resta vuoto, vale la tariffa della sua azienda. Ciò che c’è nel campo blu ha sempre la precedenza. I rapporti salvati mantengono la loro tariffa finché lì non sceglie di nuovo il cliente e salva.',
            ],
            [
              '{ansatzAusbeulLabel} {figure:vffs}, {figure:zurich}',
              'Una tariffa propria per una delle tabelle svizzere, per esempio grazie a una convenzione con un’assicurazione. Se il campo resta vuoto, vale la tariffa del cliente. Anche qui il campo blu ha la precedenza.',
            ],
            [
              '{ansatzParkschadenLabel}',
              'Per i danni da parcheggio. Se il campo resta vuoto, vale la tariffa per i danni da parcheggio delle impostazioni.',
            ],
            [
              '{ansatzDemontageLabel} {new:4.27}',
              'Per smontaggio e montaggio nei rapporti grandine. Se il campo resta vuoto, vale la tariffa di smontaggio/montaggio della sua azienda. Se è vuota anche quella, vale la tariffa levabolli. I rapporti salvati non cambiano.',
            ],
          ],
        },
        { heading: 'Aziende in un altro paese UE' },
        {
          text: 'Inserisca il paese e il numero IVA della ditta. La fattura indica allora 0 % di IVA e il motivo. Di più in _{section:payments} › {article:invoices-reverse-charge}_.',
        },
        { heading: 'Inserire un cliente privato nell’incarico' },
        {
          text: 'Se un cliente non è ancora nella rubrica, clicchi nell’incarico su **{newPrivateCustomer}**. Con la spunta a **{saveToContacts}** entra anche nella rubrica. Senza spunta resta solo in questo incarico.',
        },
        {
          tip: 'Un incarico si può iniziare anche dal cliente. Nella rubrica clicchi nella sua riga su {icon:preview} e poi su **{newHagelAuftrag}** o **{newParkschadenAuftrag}**.',
        },
      ],
    },
    'addressbook-insurances': {
      title: 'Assicurazioni e le loro filiali',
      search:
        'assicurazione assicurazioni compagnia assicuratore inserire filiale filiali sede sedi sede principale agenzia ufficio sinistri assicurazione diretta axa zurigo zürich mobiliare mobiliar baloise basilese vaudoise allianz helvetia generali groupe mutuel smile cambiare indirizzo',
      content: [
        {
          text: 'Nella rubrica le assicurazioni hanno una scheda propria: **{versicherungen}**. Così restano separate dai clienti. Serve solo il nome della ditta. Indirizzo, telefono, e-mail, sito web, persona di contatto e nota si possono aggiungere.',
        },
        {
          text: 'Se in un incarico è indicata un’assicurazione, lo può fatturare direttamente alla compagnia con **{direktVersicherung}**.',
        },
        { heading: 'Filiali' },
        {
          facts: [
            [
              'Per ogni filiale',
              'Nome, via, CAP, località, e-mail e telefono. Con **{insuranceAddOffice}** ne inserisce quante ne servono.',
            ],
            [
              'Senza filiali',
              'Vale la sede principale. La rubrica dice allora: «{insuranceNoOffices}»',
            ],
            [
              'All’invio',
              'Nella finestra **{direktVersicherung}** si sceglie a quale sede vanno i documenti.',
            ],
          ],
        },
        { heading: 'Che cosa è già inserito' },
        {
          text: 'Le nuove aziende in Svizzera cominciano con dieci assicurazioni: AXA, Zurigo, Mobiliare, Baloise, Vaudoise, Allianz Suisse, Helvetia, Generali, Groupe Mutuel e Smile Direct. Si possono modificare, completare ed eliminare.',
        },
        {
          note: 'Se più tardi ripristina un backup, le assicurazioni che contiene sostituiscono quelle già inserite. Non nascono doppioni.',
        },
      ],
    },
    'addressbook-contacts-import': {
      title: 'Riprendere i contatti da un altro programma',
      search:
        'importare clienti importare contatti importazione riprendere file csv bexio google contatti outlook excel elenco trasloco altro programma passare cambiare programma leggere indirizzi gruppi categorie etichette doppioni dare del tu eliminare tutti i contatti svuotare rubrica salvare rubrica',
      content: [
        {
          text: 'Salvi i contatti nell’altro programma come file CSV e lo importi qui. Si fa in _{settings} › {settings.nav.speicher} › {adressbuchSectionTitle}_ oppure nella rubrica con {icon:menu}.',
        },
        {
          facts: [
            ['bexio', 'Esporti lì i suoi contatti come file CSV.'],
            ['{contactsImportFormatGoogle}', 'Scelga «Esporta» e come formato «Google CSV».'],
            [
              'Microsoft Outlook',
              'Usi la funzione «Importa/Esporta» ed esporti i contatti in un file CSV.',
            ],
          ],
        },
        {
          text: 'Da quale programma viene il file lo riconosce Zelvano. Salvi una sua lista di Excel come CSV con questi titoli delle colonne: `Company`, `First Name`, `Last Name`, `E-mail Address`, `Mobile Phone`, `Business Phone`, `Business Street`, `Business Postal Code`, `Business City`, `Notes`.',
        },
        { heading: 'Come si fa' },
        {
          steps: [
            'Clicchi su **{contactsImportButton}** e scelga il file. Un’anteprima mostra quanti contatti sono stati riconosciuti.',
            'Scelga i gruppi che vuole riprendere. Sono le categorie di bexio e Outlook o le etichette di Google.',
            'Clicchi su **{contactsImportConfirmButton}**. Un messaggio dice quanti contatti si sono aggiunti. Le ditte sono ora in **{companyCustomers}**, le persone in **{privateCustomers}**.',
          ],
        },
        { heading: 'Che cosa succede ai contatti esistenti' },
        {
          list: [
            'Chi è già nella rubrica viene saltato e resta com’è. Zelvano lo riconosce da nome e ditta, senza nome dall’indirizzo e-mail.',
            'Se importa di nuovo lo stesso file, non nascono doppioni.',
            'Le righe senza nome e senza ditta vengono saltate.',
            'Se in bexio la forma di saluto è «Du», Zelvano mette al cliente la spunta a **{perDu}**. {new:4.27}',
          ],
        },
        {
          warning:
            'Un **{perDu}** ripreso vale subito: la prossima e-mail dà del tu al cliente. Dopo l’importazione controlli una volta queste spunte. Prima di ogni invio l’anteprima mostra il saluto, e con un clic lo si cambia.',
        },
        {
          tip: 'Nello stesso riquadro si salva e si ripristina l’intera rubrica: **{customersBackupTitle}**.',
        },
        {
          note: 'In fondo al riquadro c’è **{deleteAllContactsTitle}**. Prima si digita [{deleteAllContactsPhrase}], poi si conferma ancora una volta. Rapporti e fatture esistenti mantengono i loro dati di contatto.',
        },
      ],
    },
  },
})
