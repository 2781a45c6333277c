/*
 * Holds the Italian wording of the help section for newcomers, from finding the way around to
 * region and language. The data is static: one object is handed to translateSection when the
 * module loads, and the result is exported. Each article joins a title, a string of search words
 * and an ordered content list, where a block's single key, such as text, steps or warning, says
 * what kind of block it is. Labels, icons, rates and links to other articles stand as brace
 * placeholders inside the sentences. The German section is imported as a type only, so its texts
 * are not loaded from here at runtime.
 */
import { translateSection } from '../articleTexts'
import type { start as german } from '../de/start'

/**
 * The empty first call takes only the German type; the object goes to the function it returns.
 * Article ids, legend keys and placeholder names stay untranslated, since start-setup links to
 * start-demo by id. Counts written in prose must be kept in step by hand: "undici schede" matches
 * eleven settings.nav placeholders, "sette passi" seven steps and "Dieci passi" ten. VAT rates
 * come from figure placeholders, so no percentage is typed here. The search strings hold words the
 * reader may think of but the article never shows, such as "succursale". Apostrophes are
 * typographic, because a straight one would end the single-quoted string.
 */
export const start = translateSection<typeof german>()({
  title: 'Primi passi',
  articles: {
    'start-orientation': {
      title: 'Com’è organizzato Zelvano',
      search:
        'struttura panoramica orientamento sono nuovo qui da dove comincio cominciare iniziare primi passi introduzione conoscere dove trovo cosa menu intestazione in alto simboli icone logo pagina iniziale dashboard viste schede simbolo rosso nuovo incarico tornare indietro',
      content: [
        {
          text: 'In alto nella finestra si iniziano gli incarichi, si cambia vista e si aprono gli strumenti. Sotto c’è il lavoro che sta facendo.',
        },
        { heading: 'Le quattro viste' },
        {
          facts: [
            [
              '{dashboard}',
              'Che cosa c’è da fare oggi. La giornata comincia qui, e un clic sul logo riporta qui da qualsiasi punto.',
            ],
            [
              'Incarico',
              'Qui si inseriscono cliente, veicolo e danno. La vista si apre con un nuovo incarico e con ogni clic su uno salvato.',
            ],
            [
              'Elenchi',
              'Ogni tipo di documento ha la sua scheda sotto il logo: {kostenvoranschlaege}, {arbeitsrapporte}, {rechnungen} e altre.',
            ],
            ['{analytics}', 'Cifra d’affari, importi aperti e lavoro del team in cifre.'],
          ],
        },
        { heading: 'Iniziare un incarico' },
        {
          text: 'Accanto al logo ci sono sempre due pulsanti: **{newHagelAuftrag}** e **{newParkschadenAuftrag}**.',
        },
        { heading: 'I simboli in alto a destra' },
        {
          legend: {
            addressBook: '**{addressBook}**: clienti, assicurazioni e partner.',
            backup: '**{backupMenu}**: salvare e ripristinare tutti i dati.',
            settings:
              '**{settings}**: tutto ciò che si può adattare, in undici schede: {settings.nav.betrieb}, {settings.nav.finanzen}, {settings.nav.hagelschaden}, {settings.nav.parkschaden}, {settings.nav.mietfahrzeug}, {settings.nav.dokumente}, {settings.nav.email}, {settings.nav.team}, {settings.nav.anwendung}, {settings.nav.speicher} e {settings.nav.support}.',
            mail: '**{email}**: dice se Zelvano può inviare dalla sua casella di posta. {red:Rosso} significa: non ancora configurata. Un clic porta alla configurazione. Se è già configurata, un clic prova la connessione.',
            folderMissing:
              '**{autoSaveTitle}**: questo simbolo è sempre {red:rosso} e appare solo se manca qualcosa. In quel caso non è stata scelta alcuna cartella, oppure Zelvano non riesce ad accedervi. Un clic risolve il problema.',
          },
        },
        {
          text: 'Si aggiungono {icon:search} per cercare ovunque e {icon:language} per la lingua. Sul telefono e in una finestra stretta la maggior parte di questi simboli si trova nel menu {icon:headerMenu}.',
        },
        {
          tip: 'Anche questa guida ha in alto un campo di ricerca. Basta una sola parola, per esempio «sollecito».',
        },
      ],
    },
    'start-setup': {
      title: 'Preparare Zelvano per la sua azienda',
      search:
        'configurare configurazione impostare installazione iniziare da capo ditta azienda indirizzo logo caricare tariffa oraria iva partita iva numero iva idi banca iban qr-fattura polizza di versamento numeri prefisso sigla e-mail posta casella tecnici cartella di lavoro dove salvare cosa devo impostare prima lista di controllo',
      content: [
        {
          text: 'Bastano sette passi nelle impostazioni. Le apra in alto a destra con {icon:settings}; le schede sono a sinistra.',
        },
        {
          steps: [
            '**{settings.nav.betrieb}**: scelga per prima cosa **{region.label}** e **{settings.nav.language}**. La regione determina valuta, IVA e tabelle tariffarie.',
            'Nella stessa scheda inserisca ditta, indirizzo e tariffe orarie, e carichi il suo logo.',
            '**{settings.nav.finanzen}**: controlli l’aliquota IVA. Aggiunga il suo numero IVA e le coordinate bancarie. La sezione pagamento QR esiste solo con un IBAN della Svizzera o del Liechtenstein.',
            '**{settings.nav.dokumente}**: stabilisca il prefisso e il prossimo numero per ogni tipo di documento.',
            '**{settings.nav.email}**: clicchi su **{smtpEnabled}** e inserisca il suo indirizzo aziendale e la password. Per i fornitori conosciuti Zelvano compila da solo server, porta e server IMAP.',
            '**{settings.nav.team}**: inserisca i suoi tecnici.',
            '**{settings.nav.speicher}**: scelga la **{autoSaveTitle}** per foto, PDF e backup, e clicchi su **{save}**. Quando tutto è pronto, in alto a destra non c’è più alcun simbolo rosso.',
          ],
        },
        {
          warning:
            'Stabilisca regione, prefissi e numeri prima del primo documento. Ciò che è già emesso mantiene il suo numero e la sua aliquota IVA.',
        },
        {
          tip: 'Vuole prima esercitarsi? Con i dati demo non corre rischi: «{article:start-demo}».',
        },
      ],
    },
    'start-first-job': {
      title: 'Dal primo incarico al pagamento',
      search:
        'svolgimento primo incarico istruzioni passo per passo come funziona come si fa preventivo offerta rapporto di lavoro differenza accettato trasformare stato nuovo in corso completato fattura ricevuta contanti carta pagamento pagato foto salvare numero il cliente paga subito',
      content: [
        {
          text: 'Dieci passi portano dal modulo vuoto ai soldi. Prima decida con quale documento cominciare.',
        },
        { heading: '{kostenvoranschlag} o {arbeitsrapport}?' },
        {
          facts: [
            [
              '{kostenvoranschlag}',
              'Non è ancora stato riparato nulla; il cliente vuole sapere il prezzo. Se è d’accordo, metta il documento su **{statusAkzeptiert}**. Diventa così un rapporto di lavoro con lo stato **{statusNeu}** e un nuovo numero.',
            ],
            [
              '{arbeitsrapport}',
              'La riparazione è concordata. Da qui nasce la fattura o la ricevuta.',
            ],
          ],
        },
        { heading: 'In dieci passi fino ai soldi' },
        {
          steps: [
            'Clicchi in alto su **{newHagelAuftrag}** o **{newParkschadenAuftrag}**. Se la riparazione è già concordata, scelga subito **{arbeitsrapport}** in **{documentType}**.',
            'Prenda il cliente con **{selectFromAddressBook}**, oppure lo inserisca in **{newPrivateCustomer}**.',
            'Inserisca il veicolo. Se paga un’assicurazione, aggiunga **{insurance}** e **{schadenNr}**.',
            'Inserisca il danno. Il totale in basso si aggiorna da solo.',
            'Aggiunga le foto {icon:camera} e clicchi su **{save}**. Ora l’incarico riceve il suo numero.',
            'Quando comincia la riparazione, metta il rapporto su **{statusInArbeit}** nell’elenco. Per farlo clicchi sul cerchio davanti alla riga.',
            'Quando l’auto è pronta, lo metta su **{statusErledigt}**. Da quel momento può creare la fattura o la ricevuta.',
            'Guardi il PDF {icon:preview}, oppure lo invii al cliente {icon:mail}.',
            'Clicchi su **{createInvoice}** {icon:invoice}. Se il cliente paga subito in contanti, con carta o con TWINT, scelga invece **{quittungSubmenuLabel}** nel menu {icon:menu}.',
            'Quando arrivano i soldi della fattura, scelga **{paymentReceivedAction}** nel suo menu {icon:menu}. Se è pagata per intero, porta l’etichetta {mark:paid}.',
          ],
        },
        {
          warning:
            'Un incarico termina con una fattura o con una ricevuta, mai con entrambe. Altrimenti chiede i soldi due volte.',
        },
        {
          tip: 'A ogni salvataggio Zelvano mette da solo il PDF e un backup dell’incarico nella cartella di lavoro.',
        },
      ],
    },
    'start-companies': {
      title: 'Gestire più aziende su un computer',
      search:
        'più aziende seconda ditta seconda azienda altra ditta filiale succursale due ditte separate separare collegamento desktop menu start profilo cambiare azienda numeri mescolati confusione',
      content: [
        {
          text: 'Ogni azienda ha i propri dati, numeri e impostazioni. Se ne aggiunge un’altra in _{settings} › {settings.nav.betrieb} › {mehrereBetriebeTitle}_. Zelvano la apre subito in una finestra propria e crea i suoi collegamenti sul desktop e nel menu Start. È possibile solo sul computer, non sul tablet e non nel browser.',
        },
        {
          warning:
            'Scelga per ogni azienda una cartella di lavoro propria. Se due aziende usano la stessa, i loro numeri e i loro elenchi di clienti si mescolano.',
        },
      ],
    },
    'start-demo': {
      title: 'Esercitarsi con i dati demo',
      search:
        'demo dati demo dati dimostrativi dati di esempio dati di prova esercitarsi provare testare conoscere giocare formazione imparare azienda inventata caricare rimuovere eliminare togliere cominciare da vuoto riavere i miei dati',
      content: [
        {
          text: 'Con un’azienda inventata può provare tutto senza che un vero cliente se ne accorga.',
        },
        { heading: 'Che cosa riceve' },
        {
          text: 'Clienti, assicurazioni e subappaltatori, oltre a preventivi, rapporti di lavoro, ricevute e fatture. Sono come nella realtà: appena creati, inviati, pagati, sollecitati o annullati. Tutto è calcolato secondo le tariffe e l’IVA della regione scelta.',
        },
        { heading: 'Caricare i dati demo' },
        {
          steps: [
            'Apra {icon:settings} _{settings} › {settings.nav.speicher} › {demoLoaderTitle}_. Le serve una cartella di lavoro vuota.',
            'Scelga la **{demoLoaderRegionLabel}** e digiti [{figure:demoPhrase}].',
            'Clicchi su **{demoLoaderButton}**. Zelvano elimina prima i rapporti, le fatture e i clienti su questo dispositivo. Se sono i suoi, ne fa prima un backup e chiede ancora una volta conferma. Dopo pochi secondi si apre la {dashboard} dell’azienda demo.',
          ],
        },
        {
          note: 'Al primissimo avvio è ancora più rapido: sotto la scelta della regione c’è **{welcomeLoadDemo}**.',
        },
        { heading: 'Toglierli di nuovo' },
        {
          text: 'Nella stessa scheda apra **{resetDataTitle}**, digiti [{figure:resetPhrase}] e clicchi su **{resetDataButton}**. Zelvano riparte poi da vuoto. PDF e foto restano nella cartella di lavoro se toglie la spunta da **{resetDataAlsoEraseFolder}**.',
        },
        {
          text: 'Se prima aveva dati suoi, scelga invece {icon:backup} › **{backupRestoreButton}**. Zelvano rimuove i dati demo e ripristina il suo backup.',
        },
        {
          warning:
            'Non carichi mai i dati demo dove lavora con incarichi veri. Questi spariscono dal dispositivo e tornano solo dal backup.',
        },
      ],
    },
    'start-regions': {
      title: 'Regione, lingua e valuta',
      search:
        'regione paese nazione svizzera ticino italia germania austria belgio paesi bassi olanda australia valuta franchi euro dollari aliquota iva gst qr-fattura cambiare lingua tedesco francese inglese lingua dei documenti pdf in un’altra lingua fattura in tedesco il cliente non parla italiano globo mappamondo',
      content: [
        {
          text: 'La regione determina valuta, IVA, tabelle tariffarie e tipi di documento. La lingua si sceglie a parte: una per lei e una per i suoi clienti.',
        },
        { heading: 'Che cosa stabilisce la regione' },
        {
          facts: [
            ['{region.switzerland}', 'CHF, IVA {figure:vatCH}, sezione pagamento QR sulla fattura'],
            ['{region.germany}', 'EUR, {figure:vatDE}'],
            ['{region.austria}', 'EUR, {figure:vatAT}'],
            ['{region.belgium}', 'EUR, {figure:vatBE}'],
            ['{region.netherlands}', 'EUR, {figure:vatNL}'],
            ['{region.italy}', 'EUR, {figure:vatIT}'],
            ['{region.australia}', 'AUD, GST {figure:vatAU}'],
          ],
        },
        {
          text: 'La regione si sceglie in _{settings} › {settings.nav.betrieb}_. La sezione pagamento QR esiste solo in Svizzera e solo con un IBAN della Svizzera o del Liechtenstein.',
        },
        {
          warning:
            'Se cambia regione più tardi, la nuova vale solo per i nuovi documenti. Se ce ne sono già, Zelvano chiede prima conferma.',
        },
        { heading: 'La lingua dell’applicazione' },
        {
          text: 'Si trova subito accanto alla regione. Può scegliere tra {figure:languages}; in Australia c’è solo l’inglese.',
        },
        { heading: 'La lingua dei suoi documenti' },
        {
          text: '{new:4.27} PDF ed e-mail possono avere una lingua diversa da quella dell’applicazione. Clicchi su {icon:language} accanto alla ricerca: la finestra chiede prima la lingua dell’applicazione e poi quella per **{languageQuickDocs}**. Trova la stessa scelta come **{docLangTitle}** in _{settings} › {settings.nav.betrieb}_.',
        },
        {
          text: 'All’inizio vale la lingua dell’applicazione. C’è un’eccezione: chi apre Zelvano la prima volta in una lingua diversa da quella usuale del suo paese scrive ai clienti in quella usuale. Se più tardi l’applicazione cambia lingua, i documenti mantengono la loro. Se devono seguirla, scelga **{docLangAuto}**.',
        },
        {
          warning:
            'I suoi modelli di e-mail e i suoi testi delle fatture valgono solo nella lingua in cui li ha scritti. Nei documenti in un’altra lingua Zelvano usa i propri testi. Solo le condizioni di noleggio restano sempre come le ha scritte lei.',
        },
        {
          warning:
            'Zelvano traduce i nomi predefiniti che si scelgono con un clic: parti danneggiate, smontaggio/montaggio e prestazioni esterne. Ciò che ha scritto o rinominato lei resta com’è.',
        },
        {
          text: 'Se lavora per un committente, vale la sua lingua. Zelvano la legge nel file d’incarico; se non è giusta, la cambi nella scheda del committente, nella rubrica.',
        },
      ],
    },
  },
})
