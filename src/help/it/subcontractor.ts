/*
 * Holds the Italian help on passing jobs between a contractor and a subcontractor: assigning, pay,
 * job files, keys, forwarding and corrections. As static data it goes through translateSection
 * once at load, with the German section giving only its type. The formal "lei" changes sides
 * between articles: in sub-auftraggeber and sub-billing it is the contractor, in sub-sub and
 * sub-forward the subcontractor, while sub-correction covers both under separate headings.
 * Articles refer to each other by id, as sub-billing does to sub-vonsub-vergutung and that one to
 * sub-correction, so an id has to change together with its links.
 */
import { translateSection } from '../articleTexts'
import type { subcontractor as german } from '../de/subcontractor'

/**
 * Block order carries meaning. In sub-billing the text ending in "Ha tre possibilità:" introduces
 * the facts block right after it, which must keep three rows, and in sub-sub "Gli ultimi due
 * passi" means steps three and four, so a step added at the end makes it wrong. The pay figures
 * must agree too: ten AW make one hour, so 25 AW are paid as 2.5 hours. With a 25 % customer
 * discount, material listed at 100 brings in 75, hence the 75 % share; an empty field counts as
 * 100 %. That share is described only for the hourly model.
 */
export const subcontractor = translateSection<typeof german>()({
  title: 'Subappaltatori',
  articles: {
    'sub-auftraggeber': {
      title: 'Affidare un incarico a un subappaltatore',
      search:
        'subappaltatore subappalto sub affidare assegnare passare un incarico ditta esterna partner file d’incarico zvx inviare appuntamento compenso materiale di consumo preparazione contatto con il cliente permessi modificare rapporto delega senza rapporto solo cliente contabilità contrassegno contabilizzato risposta importare troppo lavoro chiedere aiuto filmato video',
      content: [
        {
          text: 'Assegni il rapporto a un subappaltatore e gli invii il file d’incarico. Cliente e fattura restano a lei.',
        },
        {
          warning:
            'All’inizio la funzione è disattivata. Attivi **{subcontractorEnabledLabel}** in _{settings} › {settings.nav.team}_ e inserisca il subappaltatore nella rubrica. Prima manca tutto ciò che è spiegato qui.',
        },
        {
          steps: [
            'Apra il rapporto di lavoro e più in basso, in **{assignSubcontractor}**, scelga l’azienda.',
            'Controlli che cosa riceve. La proposta per grandine e danni da parcheggio viene dal suo contatto; un clic sulla riga blu accanto la cambia per questo incarico. Poi clicchi su **{assignButton}**.',
            'Clicchi su **{subSendShort}**: il subappaltatore riceve il file per e-mail. Si può anche scaricare in **{subManage}**, alla voce **{subExportFileSection}**. Il rapporto riceve un numero proprio come {figure:subReportNumber} ed è ora nella scheda **{subArbeit}**.',
            'Quando arriva la sua risposta, apra il file in alto nella finestra con {icon:importDocument} **{subJobImportShort}**. Nel rapporto vede poi il lavoro fatto, e manca solo il pagamento.',
          ],
        },
        { text: 'Tutto il procedimento si vede in un {link:video:breve filmato}.' },
        { heading: 'Che cosa si stabilisce per ogni incarico' },
        {
          text: 'Al momento dell’assegnazione questi dati sono dietro la riga blu, poi in **{subEditTerms}**.',
        },
        {
          facts: [
            ['{subAppointmentLabel}', 'Compare nell’e-mail al subappaltatore.'],
            [
              '{subInclConsumables}',
              'Tolga la spunta se il materiale lo fornisce lei. Se è pagato a ore, con le tabelle svizzere il materiale si aggiunge al compenso. Nei calcoli per Germania e Austria non è compreso.',
            ],
            ['{subInclVorbereitung}', 'Tolga la spunta se l’auto la prepara lei.'],
            [
              '{subPermNoCustomerContact}',
              'Il subappaltatore non invia allora nulla al cliente. Lo informa lei.',
            ],
            [
              '{delegationAttachTitle}',
              'Solo per un incarico senza rapporto, vedere sotto. Se il rapporto avrà uno sconto, il cliente riceve la sua versione, quella per l’assicurazione o entrambe. La proposta viene dal contatto del cliente. {new:4.27}',
            ],
            [
              '{subCanEditRapport}',
              'Altrimenti può solo guardare il rapporto e comunicare la fine del lavoro.',
            ],
            ['{subCanCreateRapports}', 'Può scrivere rapporti per lei anche senza un file.'],
          ],
        },
        {
          warning:
            'Può scrivere nuovi rapporti finché lo permette l’ultimo file inviato. Un nuovo file senza questo permesso glielo toglie. Tutti i permessi richiedono che nel suo contatto ci sia la spunta a **{hasZelvano}**. Chi non usa Zelvano riceve solo PDF.',
        },
        { heading: 'Affidare un cliente senza rapporto' },
        {
          text: 'Se nessuno ha ancora visto l’auto, clicchi nella scheda **{subArbeit}** su **{subNewCustomerAction}**. Invia solo il cliente e il compenso; il subappaltatore rileva il danno sul posto. Finché non arriva il suo rapporto, l’incarico è nella dashboard in **{subOpenDelegationsTitle}**. Poi porta l’etichetta {mark:subOpen}. {new:4.27}',
        },
        { heading: 'Contrassegnare gli incarichi per la sua contabilità' },
        {
          text: 'Se tiene la contabilità altrove, attivi **{subBookedMarkerSettingLabel}** in _{settings} › {settings.nav.team}_ e dia un nome al contrassegno. Nella scheda **{subArbeit}** lo mette poi dal menu {icon:menu} dell’incarico, e il filtro lo trova. È solo per lei: non lo riceve nessuno, e stato, fattura e conteggio restano uguali.',
        },
      ],
    },
    'sub-vonsub-vergutung': {
      title: 'Controllare quanto riceve un subappaltatore per il suo rapporto',
      search:
        'controllare compenso il subappaltatore chiede troppo importo non giusto condizioni forfait adattare scostamento differenza inviare nuove condizioni cambiare tariffa ricalcolare base del compenso riduzione ridotto rapporto dal sub',
      content: [
        {
          text: 'Nella scheda **{subArbeit}** clicchi sull’etichetta {mark:subOpen} del rapporto. La finestra mostra l’importo e come nasce.',
        },
        {
          text: 'Lì ci sono a parole le condizioni concordate, per un forfait con il suo importo. Un forfait resta uguale, qualunque siano AW, netto e sconto. {new:4.27}',
        },
        { heading: 'Pagare diversamente solo questo rapporto' },
        {
          text: 'Clicchi su **{vonSubOverrideEdit}**. Vale solo nella sua azienda: il subappaltatore continua a calcolare con le sue condizioni. La finestra mostra quindi i due importi e la differenza. Quando il rapporto è pagato, non si può più adattare nulla.',
        },
        {
          warning:
            'Una fattura che il subappaltatore ha già emesso resta all’importo vecchio. Concordi con lui la modifica prima di pagare.',
        },
        { heading: 'Nuove condizioni per il futuro' },
        {
          text: 'Cambi il compenso nel suo contatto nella rubrica e salvi. Lo apra poi con {icon:preview} e clicchi su **{subSendTermsAction}**. Vale dal suo prossimo rapporto. I rapporti esistenti e gli incarichi aperti mantengono quello vecchio.',
        },
        { heading: 'Dopo aver ridotto un rapporto' },
        {
          text: 'Al salvataggio Zelvano adatta il compenso. Se in un rapporto più vecchio non è giusto, usi nella finestra **{subcontractors}** il pulsante **{vonSubRefreshExtras}**. Ciò che è pagato resta.',
        },
        {
          tip: 'Dopo ogni modifica invii una correzione: «{article:sub-correction}». Se è arrivata lo mostra solo il prossimo file del subappaltatore.',
        },
      ],
    },
    'sub-sub': {
      title: 'Eseguire un incarico di un committente',
      search:
        'committente incarico ricevuto file zvx aprire importare doppio clic lavorare come subappaltatore comunicare fine lavoro avviso di fine lavoro inviare rapporto al cliente fattura al committente scostamento modifica motivare nota più aziende azienda sbagliata committente doppio unire',
      content: [
        {
          text: 'Apra il file che le manda il committente. Ne nasce un incarico completo. Il file finisce con `.zvx` e di solito arriva per e-mail.',
        },
        {
          steps: [
            'Clicchi in alto nella finestra su {icon:importDocument} **{subJobImportShort}** e scelga il file. In Windows basta un doppio clic sul file, oppure lo trascini nella finestra. Poi clicchi su **{subJobImportConfirm}**.',
            'Modifichi l’incarico, se il committente lo permette.',
            'Clicchi nella riga su {icon:partner} **{subAuftragModalTitle}** e poi su **{subSendRapportToCustomer}**. IVA e valuta sono quelle del committente.',
            'Clicchi su **{subSendInvoiceNoDeviation}**. Così è comunicata anche la fine del lavoro, e accanto al passo c’è una spunta.',
          ],
        },
        {
          note: 'Se non vede **{subJobImportShort}**, clicchi su {icon:backup} e scelga **{jobTransferImportMenu}**. Apre gli stessi file.',
        },
        {
          text: 'Gli ultimi due passi non dipendono l’uno dall’altro. Ciò che è fatto porta una spunta e l’ora.',
        },
        {
          text: 'Se ha cambiato qualcosa nel rapporto, prima della risposta Zelvano chiede brevemente che cosa è diverso. Il pulsante si chiama allora **{subSendDeviationAndInvoice}**. Se cambia un rapporto solo dopo la fattura, **{subReplaceInvoiceAndSend}** la sostituisce con una nuova.',
        },
        {
          text: 'Se gestisce più aziende su un computer, la finestra propone di aprire il file in un’altra. Di solito appartiene a quella, se non si riesce a decifrarlo o manca l’incarico corrispondente.',
        },
        {
          tip: 'Zelvano riconosce il committente a ogni file, anche dopo un trasloco. Se è comunque due volte nella rubrica, lì appare un avviso con cui unire i due contatti.',
        },
      ],
    },
    'sub-konditionen': {
      title: 'Quale compenso vale per il suo prossimo rapporto',
      search:
        'condizioni compenso cambiato nuove condizioni del committente il committente paga meno incarichi ricevuti incarico senza rapporto delega ricevuta incarico aperto rimuovere crocetta tariffa sbagliata vecchie condizioni zvx',
      content: [
        {
          text: 'Per il suo prossimo rapporto valgono le condizioni abituali che il committente ha inviato per ultime, a meno che un suo incarico aperto dica altro. Ciò che concorda per una singola auto vale solo per quella.',
        },
        {
          text: 'Le nuove condizioni arrivano come file senza incarico. Lo apra come tutti gli altri e clicchi su **{subTermsUpdateImportConfirm}**. Valgono solo per i nuovi rapporti. {new:4.27}',
        },
        { heading: 'Incarichi che arrivano senza rapporto' },
        {
          text: 'Sono con le loro condizioni nella dashboard, in **{subReceivedDelegationsTitle}**. Da lì comincia subito il rapporto per grandine o danni da parcheggio. Finché un nuovo rapporto non indica un cliente, il compenso lo determina l’incarico aperto più vecchio. Poi conta l’incarico per quel cliente.',
        },
        {
          warning:
            'Tolga con la crocetta ogni incarico che è stato disdetto o che non eseguirà mai. Altrimenti continua a determinare il compenso, anche se ci sono da tempo nuove condizioni.',
        },
      ],
    },
    'sub-originated': {
      title: 'Scrivere lei stesso un rapporto per un committente',
      search:
        'a nome del committente creare rapporto nuovo rapporto per committente senza file rapporto sub sub- numero prefisso tariffe del committente inserire danni da parcheggio percentuale importo concordato nessun compenso fattura non creata clienti del committente nascondere unire netto lordo il cliente riceve il rapporto zvx',
      content: [
        {
          text: 'In un nuovo incarico scelga il committente: Zelvano calcola allora con il suo paese, la sua aliquota IVA e le sue tariffe. Non serve un file del committente.',
        },
        {
          warning:
            'È possibile solo se lui lo permette: con **{subCanCreateRapports}** o con un incarico senza rapporto. Altrimenti nella scelta è in grigio. Gli chieda allora un nuovo file con questo permesso.',
        },
        {
          steps: [
            'Inizi un nuovo incarico e scelga a sinistra, in **{auftraggeber}**, l’azienda. Se Zelvano non conosce ancora le sue tariffe, le inserisca; si fa una volta sola.',
            'Inserisca cliente e danno e salvi. Il rapporto riceve un numero come {figure:subReportNumber}: una sigla per voi due e un numero progressivo.',
            'Metta il rapporto su **{statusErledigt}** appena il lavoro è fatto.',
            'Clicchi nella riga su {icon:partner} **{subAuftragModalTitle}** e poi su **{subSendOriginatedRapportAndInvoice}**. La fattura parte con il file del rapporto, e la riga mostra {mark:billed}.',
          ],
        },
        {
          text: 'Per i danni da parcheggio si può scegliere tra **{parkModePauschalpreis}** e **{parkModeEinzelpreise}**. Il relativo compenso lo stabilisce a parte il committente; di solito è il {figure:parkingShare}.',
        },
        {
          warning:
            'Se dalle sue condizioni non risulta alcun importo, la finestra chiede **{subAgreedAmount}**. Senza questo dato non c’è fattura. Inserisca solo ciò che ha concordato con lui. {new:4.26.40}',
        },
        { tip: 'La sua fattura va al committente. Con il cliente fa i conti lui.' },
        { heading: 'Clienti del committente' },
        {
          text: 'Apra la sua voce nella rubrica con {icon:preview}: lì ci sono i clienti che le ha inviato. Si possono modificare {icon:edit}. **{aufCustHide}** ne toglie uno dalla scelta, finché il committente lo invia di nuovo. I doppioni si uniscono definitivamente. {new:4.27}',
        },
        { heading: 'Quale rapporto riceve il cliente' },
        {
          text: 'Se un rapporto ha uno sconto, ci sono due versioni: netta per il cliente e lorda per l’assicurazione. In **{subAttachSectionTitle}** si stabilisce per ogni cliente quale riceve per e-mail. {new:4.27}',
        },
      ],
    },
    'sub-billing': {
      title: 'Come nasce il compenso e come si paga',
      search:
        'modello di compenso tariffa tariffa oraria aw percentuale quota forfait importo fisso materiale di consumo quota preparazione escludere conteggio pagare subappaltatore segnare come pagato reimpostare pagamento materiale smontaggio montaggio supplementi fattura del sub dettagli di calcolo sconto 25 % 75 %',
      content: [
        {
          text: 'Ci sono tre modi di pagare un subappaltatore. Si scelgono nel suo contatto e, se serve, si cambiano per un singolo incarico.',
        },
        {
          facts: [
            [
              '{subPayModelAwRate}',
              'Una tariffa oraria per gli AW eseguiti; dieci AW sono un’ora. Si aggiungono materiale di consumo e supplementi fissi.',
            ],
            [
              '{subPayModelPercentage}',
              'Una quota del netto dopo lo sconto, senza IVA. Mentre scrive vede quanto riceve ognuno.',
            ],
            ['{subPayModelFixed}', 'Un importo fisso per l’incarico.'],
          ],
        },
        { heading: 'Grandine e danni da parcheggio separati' },
        {
          text: 'Ogni contatto ha un **{subHagelPaymentModel}** e un **{subParkPaymentModel}**. Gli incarichi con entrambi seguono il compenso per la grandine.',
        },
        { heading: 'Escludere materiale di consumo e preparazione' },
        {
          text: 'Se fornisce lei il materiale o prepara lei l’auto, tolga la spunta. L’importo diminuisce, e fattura e conteggio lo indicano. Con un forfait non cambia nulla. Quando un incarico è inviato, le sue condizioni sono fisse; altre valgono solo dal prossimo.',
        },
        { heading: 'Pagare solo una parte del materiale' },
        {
          text: 'Con **{subPayModelAwRate}** si stabilisce in **{subConsumablesShareLabel}** quanto del materiale di consumo riceve il subappaltatore. Se il cliente paga con il 25 % di sconto, il 75 % è giusto. Un campo vuoto significa 100 %. Il campo si trova nel contatto, nell’assegnazione, nell’incarico senza rapporto e in **{vonSubOverrideEdit}**.',
        },
        {
          warning:
            'Questa quota conta solo se entrambe le aziende hanno la nuova versione. Una più vecchia calcola con tutto il materiale. Confronti allora l’importo prima di pagare.',
        },
        { heading: 'Il conteggio' },
        {
          text: 'Quando il lavoro è finito, nella finestra dell’incarico c’è il documento **{subBillingDocument}**. Riporta data, veicolo, numero del rapporto, calcolo e importo. Con **{subPayModelAwRate}** sono indicati uno per uno lavoro levabolli, materiale, smontaggio/montaggio e supplementi. Il subappaltatore può aprire lo stesso conteggio da lui. Con **{invoiceRowFiguresSubLabel}** in _{settings} › {settings.nav.dokumente}_ il calcolo è anche sulla sua fattura.',
        },
        { heading: 'Pagare' },
        {
          text: 'Il pagamento è prima **{subPayOffen}**, poi **{subPayAbrechnungErstellt}** e alla fine **{subPayBezahlt}**. **{subPayTeilbezahlt}** compare quando un rapporto dà di più dopo il pagamento; **{subMarkPaid}** salda il resto. Ogni cambiamento è nella **{historie}**. Ha tre possibilità:',
        },
        {
          facts: [
            [
              '{icon:mail} {subBillingDocument}',
              'Riceve il conteggio per e-mail. L’importo vale da questo momento, anche se l’incarico cambia ancora.',
            ],
            ['{subMarkPaid}', 'Dopo il bonifico. L’importo è così fisso.'],
            ['{zuruecksetzen}', 'Annulla un pagamento segnato per sbaglio.'],
          ],
        },
        {
          text: 'Un rapporto scritto dal subappaltatore stesso si paga nella finestra di quel rapporto: «{article:sub-vonsub-vergutung}».',
        },
      ],
    },
    'sub-encryption': {
      title: 'Cifrare i file d’incarico',
      search:
        'cifratura cifrare crittografia chiave file di chiave pdrkey zvx protezione dei dati sicuro il file non si apre chiave sbagliata chiave persa nuovo computer reinstallato trasmettere di nuovo non cifrato in attesa confermato',
      content: [
        {
          text: 'Non deve fare nulla: la chiave nasce con il primo incarico e viaggia nel suo file. All’importazione il subappaltatore la riprende senza inserire nulla. Da allora tutti i file sono cifrati in entrambe le direzioni.',
        },
        { heading: 'Consegnare la chiave come file' },
        {
          text: 'Nella rubrica apra il contatto in _{subcontractors}_ per modificarlo e clicchi su **{subKeyExport}**. Il subappaltatore importa il file nella sua voce per lei, in _{auftraggeber}_, con **{subKeyImport}**.',
        },
        { note: 'Questa voce ce l’ha solo dopo aver importato il primo incarico.' },
        { heading: 'Se la chiave è andata persa' },
        {
          text: 'Se il subappaltatore ha un nuovo computer, apra in uno dei suoi incarichi {icon:partner} **{subcontractors}** e lì **{subEncryptionKey}**. Con **{subKeyRetransmit}** la chiave è di nuovo nel prossimo file d’incarico. {new:4.27}',
        },
        {
          tip: 'A che punto è si legge nel contatto: **{subKeyStatusNone}**, **{subKeyStatusPending}** o **{subKeyStatusConfirmed}**. Solo con l’ultimo è certo che ha la chiave.',
        },
      ],
    },
    'sub-forward': {
      title: 'Inoltrare un rapporto a un altro subappaltatore',
      search:
        'inoltrare inoltro altro subappaltatore niente tempo malato sovraccarico cedere incarico passare rapporto terza azienda inoltrato archiviato revocare inoltro avvisare committente',
      content: [
        {
          text: 'Se non riesce a fare il lavoro, inoltri il suo rapporto con le foto. L’altra azienda esegue l’incarico e fa i conti direttamente con il committente.',
        },
        {
          text: 'È possibile con i rapporti che ha scritto lei per un committente. Non si possono inoltrare i rapporti che le ha assegnato lui, quelli già fatturati e quelli che qualcuno ha inoltrato a lei.',
        },
        {
          steps: [
            'Clicchi nella riga su {icon:partner} **{subAuftragModalTitle}** e in basso su {icon:handOn} **{subForwardOpenBtn}**.',
            'Scelga l’azienda tra i suoi contatti o inserisca ditta ed e-mail. Con **{subForwardSaveContact}** resta salvata, con la chiave, per la prossima volta.',
            'Metta la spunta a **{subForwardNotifyAuftraggeber}** se il committente deve saperlo. Si apre allora una seconda e-mail per lui.',
            'Clicchi su **{subForwardSendBtn}** o **{subForwardDownloadBtn}**. Il suo rapporto è poi archiviato e porta l’etichetta {mark:forwarded}.',
          ],
        },
        {
          text: 'Se cambia idea, lo faccia riapparire con **{archiviertAnzeigen}** nel menu {icon:menu} sopra l’elenco. Clicchi sull’etichetta e poi su **{subForwardRevokeBtn}**. Lo dica anche all’altra azienda, perché il file resta lì.',
        },
        {
          text: 'Nell’altra azienda il rapporto mantiene il suo numero. Valgono le condizioni che essa ha con il committente. Se non ne ha ancora, Zelvano le chiede una volta la quota concordata.',
        },
        {
          warning:
            'La sua chiave con il committente non parte. I file tra i due all’inizio non sono quindi cifrati, finché il committente invia alla nuova azienda un incarico proprio.',
        },
      ],
    },
    'sub-correction': {
      title: 'Correggere un rapporto del subappaltatore',
      search:
        'correzione correggere rapporto del sub sbagliato errore nel rapporto modificato inviare correzione file di correzione importare correzione il committente ha cambiato fattura sostitutiva fattura adattata annullamento importo cambiato',
      content: [
        {
          text: 'Modifichi il rapporto e invii poi la correzione al subappaltatore. Così le due aziende hanno di nuovo le stesse cifre.',
        },
        { heading: 'Come committente' },
        {
          steps: [
            'Dopo il salvataggio clicchi nella riga su {mark:correctionDue}. L’etichetta glielo ricorda finché lui ha i dati vecchi.',
            'Nella finestra clicchi su **{subCorrectionSendBtn}** o scarichi il **{subCorrectionDownloadBtn}**. L’etichetta sparisce.',
          ],
        },
        { heading: 'Come subappaltatore' },
        {
          text: 'Apra il file come un nuovo incarico. Vede quale rapporto cambia e che cosa succede alla sua fattura. Solo con **{subCorrectionImportConfirm}** viene ripresa.',
        },
        {
          text: 'Se il rapporto è già fatturato e il suo importo cambia, il pulsante si chiama **{subCorrectionImportInvoiceConfirm}**. Zelvano annulla la vecchia fattura, crea la nuova e propone l’e-mail al committente.',
        },
        {
          warning:
            'Zelvano non tocca le fatture pagate e quelle annullate. Indica la differenza, e la compensa lei.',
        },
        {
          warning:
            'Se ha modificato il rapporto dopo l’ultimo invio, la correzione sostituisce le sue modifiche. La finestra avverte. Chiarisca prima con il committente che cosa deve valere.',
        },
      ],
    },
  },
})
