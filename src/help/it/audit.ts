/*
 * Holds the Italian help on document history, stored versions and the retention and checking of
 * the log. The three articles build on each other: the first explains what is recorded and where
 * it is seen, the second when a version and its PDF are kept, the third how old entries are
 * archived, exported and verified. It is static data handed to translateSection at load time, with
 * the German section used purely as a type. Search strings hold everyday words and likely
 * complaints beside the proper terms, so they are keyword lists and need not read as sentences.
 */
import { translateSection } from '../articleTexts'
import type { audit as german } from '../de/audit'

/**
 * Several sentences announce a number that the following block must match: three kinds of record,
 * two tabs, four moments for keeping a PDF, two choices after a chain break. Adding or removing a
 * row means changing the sentence above it. In colour tokens such as the green one, the part
 * before the colon is the token name and the part after it is the visible Italian word, so only
 * the latter is translated. The retention text names the 24 option as the starting value and lists
 * the others around it, so a different default or choice needs an edit here as well.
 */
export const audit = translateSection<typeof german>()({
  title: 'Cronologia e prove',
  articles: {
    'audit-trail': {
      title: 'Chi ha cambiato che cosa e quando?',
      search:
        'cronologia storico registro registro attività orologio chi ha modificato quando è stato inviato e-mail arrivata inviata prova dimostrare ricostruire ufficio delle imposte fisco controllo fiscale revisione revisore l’assicurazione chiede manipolazione a prova di falsificazione linea del tempo dettagli nota audit',
      content: [
        {
          text: 'Per ogni documento Zelvano annota chi l’ha creato, modificato, inviato o annullato e quando. Non deve attivare nulla. Si conservano tre cose:',
        },
        {
          facts: [
            [
              '{activityLog}',
              'Ogni azione, per esempio creare, modificare, inviare, annullare e archiviare, con data, ora e chi l’ha fatta.',
            ],
            [
              '{emailHistory}',
              'Ogni e-mail inviata con destinatario e ora, e se è stata recapitata.',
            ],
            [
              '{documentVersions}',
              'Lo stato prima di ogni modifica importante, con il PDF che il cliente ha ricevuto allora.',
            ],
          ],
        },
        { heading: 'Perché il registro vale come prova' },
        {
          text: 'Ogni voce è concatenata con la precedente. Se qualcuno cambia una voce a posteriori, la catena non torna più, e una verifica mostra il punto.',
        },
        { heading: 'Dove si vede la cronologia' },
        {
          text: 'Apra {icon:menu} nella riga del documento e clicchi su {icon:history} **{historie}**. La cronologia si apre a destra, con due schede:',
        },
        {
          facts: [
            [
              '{timelineStory}',
              'I passi più importanti su una linea del tempo: creato, in corso, completato, fatturato, pagato.',
            ],
            [
              '{timelineDetails}',
              'Tutto, anche i salvataggi intermedi e i ricalcoli. Qui ci sono anche le e-mail e le versioni.',
            ],
          ],
        },
        {
          text: 'I colori sulla linea del tempo: grigio significa creato, blu in corso, {green:verde} completato, inviato o pagato, {red:rosso} annullato. In cima si può scrivere una nota, per esempio dopo una telefonata.',
        },
      ],
    },
    'audit-versions': {
      title: 'Versioni precedenti e il PDF di allora',
      search:
        'versione versioni v2 v3 stato precedente vecchia versione prima dopo pdf di allora che cosa ha ricevuto il cliente reclamo lite riduzione l’assicurazione riduce prova sovrascritto modificato dopo l’invio originale ritrovare rapporto fattura',
      content: [
        {
          text: 'Se modifica un documento già inviato, il suo stato precedente resta conservato. Nella cronologia {icon:history} trova ogni versione in **{timelineDetails}** › **{documentVersions}**.',
        },
        {
          text: 'Nell’elenco il documento porta allora un’etichetta: {mark:version}, più tardi v3 e così via. Per gli incarichi un clic sull’etichetta apre le versioni.',
        },
        { heading: 'Quando nasce una versione' },
        {
          facts: [
            ['{versionTriggerSend}', 'Prima che il documento parta per e-mail.'],
            ['{versionTriggerHandOut}', 'Quando una fattura viene stampata o scaricata.'],
            ['{versionTriggerEdit}', 'Prima che modifichi un documento già inviato.'],
            [
              '{versionTriggerStatus}',
              'Quando cambia lo stato, per esempio a **{statusErledigt}**.',
            ],
            ['{versionTriggerCancel}', 'Prima che annulli una fattura.'],
            ['{versionTriggerCreditNote}', 'Prima che crei una nota di credito.'],
            ['{versionTriggerRecalc}', 'Prima che l’importo venga ricalcolato.'],
            [
              '{versionTriggerCustomerApproval}',
              'Quando il cliente firma il rapporto sullo schermo.',
            ],
            [
              '{versionTriggerSyncMerge}',
              'Prima che venga ripresa la modifica di un altro dispositivo.',
            ],
          ],
        },
        { heading: 'Il PDF di allora' },
        {
          text: 'A ogni invio e a ogni conclusione Zelvano conserva il PDF così com’era in quel momento. Si scarica accanto alla versione con {icon:download}. Per questo dev’essere scelta una cartella di lavoro. Viene eliminato solo se lo attiva in _{settings} › {settings.nav.speicher} › {pdfArchiv}_.',
        },
        { text: 'Succede in quattro momenti:' },
        {
          list: [
            'Invia per e-mail un rapporto, una fattura, una nota di credito o una dichiarazione di cessione.',
            'Un incarico passa a **{statusErledigt}** o una fattura a **{statusRechnungZugestellt}**.',
            'Annulla una fattura.',
            'Crea una nota di credito.',
          ],
        },
        {
          tip: 'Se un cliente reclama o un’assicurazione riduce l’importo, risponda con questo PDF. Mostra esattamente che cosa ha inviato.',
        },
      ],
    },
    'audit-retention': {
      title: 'Conservare, esportare e verificare il registro',
      search:
        'conservazione durata di conservazione obbligo di conservazione archivio archiviare 10 anni gobd gebüv olc legge obbligo controllo fiscale ufficio delle imposte revisore verifica contabile esportare json consegnare registro verificare catena interruzione interruzioni sigillare pacchetto forense perito vecchie voci scomparse',
      content: [
        {
          text: 'Le vecchie voci del registro passano da sole in un archivio. Così Zelvano resta veloce, e non si perde nulla.',
        },
        { heading: 'Quanto restano qui le voci' },
        {
          text: 'La durata si sceglie sul computer in _{settings} › {settings.nav.speicher} › {auditRetentionTitle}_. All’inizio è **{auditRetention24}**. Si possono scegliere anche {auditRetention12}, {auditRetention60}, {auditRetention120} e **{auditRetentionUnlimited}**. L’archivio è formato da file nella cartella di lavoro e fa quindi parte del suo backup.',
        },
        {
          text: '**{auditRetentionRunButton}** lo fa subito. In **{auditRetentionRestoreSection}** riprende singoli anni. Nella cronologia di un documento la spunta a **{auditRetentionShowArchived}** fa vedere anche l’archivio.',
        },
        {
          warning:
            'L’archivio fa parte della conservazione prevista dalla legge: 10 anni secondo l’Olc (GeBüV) in Svizzera e secondo i GoBD in Germania. Zelvano non ne elimina nulla. Se però si perde la cartella di lavoro, manca anche l’archivio. Faccia quindi sempre il backup di tutta la cartella di lavoro.',
        },
        { heading: 'Consegnare il registro' },
        {
          text: 'Se il suo fiduciario, il commercialista o un revisore chiede il registro, clicchi in _{settings} › {settings.nav.speicher} › {auditProtokoll}_ su **{auditExport}**. Il file contiene tutto il registro.',
        },
        { heading: 'Verificare che nulla sia cambiato' },
        {
          text: 'Nello stesso riquadro clicchi su **{chainCheckButton}**. Se tutto è in ordine, si legge: «{chainAllValid}».',
        },
        {
          text: 'La verifica salta le voci di un backup o di un secondo dispositivo. Ogni interruzione che non sa spiegarsi la mostra con data, documento e autore. Ha allora due possibilità:',
        },
        {
          facts: [
            [
              '{chainForensicExport}',
              'Salva in un file la voce, quelle vicine e il relativo documento. Con questo un perito può esaminare il caso.',
            ],
            [
              '{chainSealButton}',
              'Accetta le interruzioni che vengono da vecchi backup o dall’allineamento tra dispositivi. Le modifiche successive continuano a essere verificate. Anche il sigillo viene poi annotato nel registro.',
            ],
          ],
        },
      ],
    },
  },
})
