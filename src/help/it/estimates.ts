/*
 * Supplies the Italian help chapter on entering jobs and working out prices, from the hail tables
 * and parking damage to photos, PDF import, scanning and keyboard entry. The whole chapter is one
 * literal handed to translateSection when the module loads. Articles lean on each other through
 * {article:…} tokens: the general form article sends readers on to the Australian and parking
 * ones, and the Swiss hail article to the keyboard one. Many rates and limits are {figure:…}
 * tokens, while other numbers are typed straight into the sentences and have to be kept right by
 * hand.
 */
import { translateSection } from '../articleTexts'
import type { estimates as german } from '../de/estimates'

/**
 * Article ids double as link targets, so renaming keyboard-grid, the one id without the estimates
 * prefix, also means changing the hail article's link. Counts in the prose are typed by hand: 14
 * panels matches the panelMap entries, six parking modes and five Australian methods match their
 * facts rows, and five Swiss tables is VFFS plus four named ones. Adding a row means editing the
 * sentence too. The 20 % divisor warning is approximate: 60 AW is 6 hours at 10 per hour but 5 at
 * 12, so 20 % too much one way and about 17 % too little the other.
 */
export const estimates = translateSection<typeof german>()({
  title: 'Incarichi e prezzi',
  articles: {
    'estimates-forms': {
      title: 'Inserire un incarico',
      search:
        'nuovo incarico creare inserire registrare rapporto preventivo offerta scegliere cliente veicolo targa assicurazione numero sinistro tecnico data di riparazione tariffa oraria cambiare tariffa tabella tariffaria cambiare tabella quale tabella paese regione salvare finestra maschera colonne interrotto bozza dov’è il mio incarico',
      content: [
        {
          text: 'Clicchi in alto su **{newHagelAuftrag}** o **{newParkschadenAuftrag}**, compili la finestra e clicchi su **{save}**. Al primo salvataggio l’incarico riceve il suo numero.',
        },
        {
          threeColumns: {
            left: 'Di che cosa si tratta',
            leftItems: 'Cliente, veicolo, tecnici, documenti, foto',
            center: '{damageInput}',
            centerItems:
              'Ammaccature e supplementi per componente, parti, smontaggio/montaggio, nota',
            right: 'Prezzo, nel campo blu',
            rightItems: 'Tariffe, sconto, somma, {gesamttotal}',
            caption: 'Così è divisa la finestra. Sul telefono i campi sono uno sotto l’altro.',
          },
        },
        { heading: 'I dati a sinistra' },
        {
          facts: [
            [
              '{kunde}',
              'Aziende e clienti privati sono nella stessa rubrica. Con **{selectFromAddressBook}** lo cerca lì.',
            ],
            ['{newPrivateCustomer}', 'Così inserisce un nuovo cliente direttamente nell’incarico.'],
            [
              '{insurance}, {schadenNr}',
              'Tutti e due sono nei dati del veicolo. Servono più tardi per la dichiarazione di cessione e per **{direktVersicherung}**.',
            ],
            [
              '{techniker}',
              'Chi toglie le ammaccature. Si può indicare più di una persona. L’elenco è nelle impostazioni, in **{settings.nav.team}**.',
            ],
            [
              '{demontageTechniker}',
              'Chi smonta e rimonta le parti. Per questo c’è lì un elenco a parte. Comincia con il cliente. Il nome compare sul rapporto.',
            ],
            [
              '{reparaturdatumLabel}',
              'Si imposta appena l’incarico passa a **{statusInArbeit}**. Si può cambiare o svuotare. Compare sul rapporto e in una colonna propria della fattura. I preventivi non hanno questo campo.',
            ],
          ],
        },
        { heading: 'Quanto costa un’ora' },
        {
          text: 'La **{ansatzAusbeulLabel}** è nel campo blu sotto il danno. Viene da _{settings} › {settings.nav.betrieb} › {allgemeineAngaben}_. Per singoli clienti aziendali se ne stabilisce un’altra nella rubrica.',
        },
        {
          text: 'Per smontaggio e montaggio si può stabilire negli stessi posti una tariffa propria. {new:4.27} Se resta vuota, vale la tariffa levabolli. Appena l’incarico contiene smontaggio/montaggio con AW, anche questa tariffa è nel campo blu. Lì la cambia solo per questo incarico. Il rapporto le indica allora entrambe.',
        },
        { note: 'I rapporti salvati mantengono le loro tariffe, anche se cambia le impostazioni.' },
        { heading: 'Quale tabella tariffaria vale' },
        {
          text: 'La tabella si sceglie in ogni incarico grandine in alto a sinistra, in **{pricingTable}**. Quali sono disponibili lo stabilisce nelle impostazioni, in **{settings.nav.hagelschaden}**. {new:4.26}',
        },
        {
          facts: [
            [
              '{region.switzerland}',
              'Tutte e cinque le tabelle. I nuovi incarichi cominciano con {figure:vffs}. Si aggiungono {figure:zurich}, {awListProfileName}, {austrianProfileLabel} e {upexProfileName}.',
            ],
            [
              '{region.germany}',
              'Le stesse tabelle. I nuovi incarichi cominciano con **{awListProfileName}**.',
            ],
            [
              '{region.austria}',
              'Le stesse tabelle. I nuovi incarichi cominciano con **{austrianProfileLabel}**.',
            ],
            [
              '{region.belgium}',
              'Le stesse tabelle. I nuovi incarichi cominciano con **{upexProfileName}**.',
            ],
            ['{region.netherlands}', 'Come in Germania.'],
            ['{region.italy}', 'Come in Germania.'],
            [
              '{region.australia}',
              'Nessuna tabella, ma cinque metodi: «{article:estimates-au-hail}».',
            ],
            [
              '{settings.nav.parkschaden}',
              'Possibili in ogni paese e senza tabella tariffaria: «{article:estimates-park}».',
            ],
          ],
        },
        { heading: 'Se viene interrotto' },
        {
          text: 'Se lascia un incarico senza salvare, l’incarico aspetta in alto a destra in **{goOnWithJob}**. Un clic riporta ai suoi dati, anche dopo un riavvio.',
        },
        {
          tip: 'Con {icon:preview} accanto al totale generale vede il documento prima di salvarlo o inviarlo.',
        },
        {
          tip: 'Per lo stesso cliente il modo più rapido di iniziare il prossimo incarico è dalla rubrica: «{article:addressbook-customers}».',
        },
      ],
    },
    'estimates-hail': {
      title: 'Danno da grandine con la tabella svizzera (VFFS, Zurigo)',
      search:
        'grandine danno da grandine grandinata vffs zurigo tabella svizzera contare ammaccature bolli bozzi piccola media grande classe di dimensione griglia componente supplemento alu alluminio acciaio altoresistenziale colla incollaggio pre-pressatura vd parte nuova paraurti componente proprio forfait senza tabella parti danneggiate pezzi di ricambio modanature prezzi smontaggio montaggio prestazioni esterne verniciatore carrozziere spese accessorie preparazione materiale di consumo sconto ordine disporre',
      content: [
        {
          text: 'Inserisca per ogni componente quante ammaccature piccole, medie e grandi ha. Zelvano legge i valori di lavoro (AW) dalla tabella e ricalcola il prezzo a ogni inserimento.',
        },
        {
          panelMap: {
            hood: '{hood}',
            fenderFL: '{fenderFL}',
            fenderFR: '{fenderFR}',
            doorFL: '{doorFL}',
            doorFR: '{doorFR}',
            doorRL: '{doorRL}',
            doorRR: '{doorRR}',
            roofRailL: '{roofRailL}',
            roofRailR: '{roofRailR}',
            roof: '{roof}',
            quarterL: '{quarterPanelL}',
            quarterR: '{quarterPanelR}',
            trunkUpper: '{trunkUpper}',
            trunkLower: '{trunkLower}',
            caption: 'I 14 componenti fissi, visti dall’alto.',
          },
        },
        {
          text: 'Le righe possono seguire il suo giro attorno all’auto. Clicchi su {icon:reorder}, trascini i componenti al loro posto e concluda con **{hailReorderDone}**. **{hailResetPanelOrder}** riporta l’ordine abituale.',
        },
        { heading: 'Classi di dimensione' },
        {
          facts: [
            ['{austrianKlein}', '0–25 mm con {figure:vffs}, 0–20 mm con {figure:zurich}.'],
            ['{austrianMittel}', '25–50 mm con {figure:vffs}, 20–35 mm con {figure:zurich}.'],
            [
              '{austrianGross}',
              'Oltre 50 mm con {figure:vffs}, oltre 35 mm con {figure:zurich}. Un’ammaccatura grande conta {figure:swissLargeDent} volte una media.',
            ],
          ],
        },
        { heading: '{zuschlage}' },
        {
          facts: [
            [
              '{aluHf}',
              'Alluminio o acciaio altoresistenziale: +{figure:swissMetal}. Lo stesso componente sull’altro lato dell’auto si attiva insieme.',
            ],
            [
              '{glueTech}',
              'Tecnica di incollaggio: +{figure:swissGlue}. Per fiancate e cornici del tetto è già attiva.',
            ],
            [
              '{vordruckenLong}',
              'Il resto lo fa il verniciatore: −{figure:swissPush}. La deduzione si cambia nelle impostazioni, in **{settings.nav.hagelschaden}**.',
            ],
            [
              '{neuTeilShort}',
              'Il componente viene sostituito. Le sue ammaccature non si possono più inserire e non costano nulla.',
            ],
          ],
        },
        { note: 'Sul telefono i supplementi appaiono quando tocca il nome del componente.' },
        { heading: '{demontageSectionTitle} {new:4.27}' },
        {
          text: 'Apra **{demontageSectionTitle}** e clicchi sulle parti da smontare. Inserisca per ognuna gli AW o un importo. I supplementi qui non contano, e sul rapporto smontaggio e montaggio sono a parte.',
        },
        {
          text: 'Le parti senza AW e senza importo le smonta il cliente. Il rapporto le riporta, la fattura no. L’elenco delle parti si gestisce nelle impostazioni, in **{settings.nav.hagelschaden}**.',
        },
        { heading: 'Componenti propri {new:4.26}' },
        {
          text: 'Se manca un componente, per esempio il paraurti, clicchi sotto la tabella su {icon:new} **{hailAddCustomPanel}** e gli dia un nome. Conta nel totale. Sul rapporto porta il segno °.',
        },
        { heading: 'A forfait, senza tabella' },
        {
          steps: [
            'In **{pricingTable}** scelga la voce **{pauschalProfileLabel}**. Le righe con i componenti spariscono.',
            'Inserisca il lavoro in AW o come importo. Fuori dalla Svizzera e dall’Austria c’è solo l’importo.',
            'Se fattura la preparazione, la inserisca nel campo blu. Parte da 0 e compare sul rapporto solo se inserisce un valore.',
            'Se serve, adatti lì anche materiale di consumo, tariffa e sconto.',
            'Aggiunga parti danneggiate, prestazioni esterne e spese accessorie. È possibile in ogni paese. Il totale generale in basso mostra ora il prezzo completo.',
          ],
        },
        { heading: '{beschaedigteTeile} {new:4.27}' },
        {
          text: 'Clicchi sulle parti o le scriva. La scelta **{teileModePriced}** le fattura, anche con la tabella tedesca e con quella belga. Un prezzo vale per i due lati dell’auto. Se sono scelti entrambi, conta due volte.',
        },
        {
          text: 'La somma è nella riga **{teileTotalRowLabel}** del campo blu e sul documento. Le singole parti sono alla fine del PDF su una pagina propria. Anche la sua nota compare sul rapporto.',
        },
        { heading: '{fremdleistungen} {new:4.27}' },
        {
          text: 'I lavori di altre aziende, per esempio del verniciatore, si inseriscono con il prezzo in **{fremdleistungen}**. Questa sezione e **{nebenkosten}** si attivano prima in _{settings} › {settings.nav.hagelschaden} › {fremdleistungenSettingsTitle}_. Lì c’è anche l’elenco delle voci da scegliere. Nel PDF seguono le parti.',
        },
        { heading: 'Il prezzo nel campo blu' },
        {
          facts: [
            ['{ansatzAusbeulLabel}', 'Quanto costa un’ora. 10 AW sono un’ora.'],
            [
              '{verbrauchsmat}',
              '{figure:swissMaterial} del lavoro, al massimo {figure:swissMaterialMax}. Si può inserire un altro importo.',
            ],
            [
              '{preparation} {new:4.26}',
              '{figure:swissPreparation} AW, con **{vordruckenLong}** su un componente {figure:swissPreparationPushed} AW. Il suo valore ha la precedenza. Se svuota il campo, vale di nuovo la regola.',
            ],
            ['{teileTotalRowLabel}', 'La somma delle parti con prezzo.'],
            ['{fremdleistungen}', 'La somma dei lavori di altre aziende.'],
            ['{nebenkosten}', 'Per esempio giro di prova, pulizia e smaltimento.'],
            [
              '{rabatt}',
              'Vale per il lavoro. Parti, prestazioni esterne e spese accessorie lo ricevono solo se lì mette la spunta.',
            ],
            [
              '{vorRabatt}, {nachRabatt}',
              'Le due righe ci sono solo con uno sconto. Il PDF porta allora nel titolo **{variantKunde}** o **{variantVersicherung}**.',
            ],
          ],
        },
        {
          note: 'La fattura riporta parti e prestazioni esterne solo se nelle impostazioni è attivo **{invoiceRowFiguresLabel}**.',
        },
        {
          note: 'Un incarico con prezzi per le parti o con prestazioni esterne non si può assegnare a un subappaltatore. I prezzi delle parti non contano mai nel suo compenso.',
        },
        { tip: 'Senza mouse è più veloce: «{article:keyboard-grid}».' },
      ],
    },
    'estimates-techniker-zuweisung': {
      title: 'Dividere i componenti tra più tecnici',
      search:
        'assegnare tecnico tecnici assegnazione dividere ripartire ripartizione sigla iniziali chi ha fatto cosa lavorare in due più tecnici quota compenso punto interrogativo analisi del team componente',
      content: [
        {
          text: 'Se alla stessa auto lavorano più tecnici, clicchi sulla sigla alla fine di ogni riga. Così Zelvano sa chi ha riparato quale componente. È possibile con le tabelle svizzere e con quella austriaca.',
        },
        {
          steps: [
            'Inserisca a sinistra, in **{techniker}**, i nomi separati da una virgola, o li scelga dall’elenco. Da due nomi in poi c’è un trattino alla fine di ogni riga con ammaccature.',
            'Clicchi sul trattino. Diventa la sigla del primo tecnico. Sul telefono lo vede quando tocca il nome del componente.',
            'Continui a cliccare finché appare la sigla giusta. Dopo l’ultima torna il trattino. Sotto la tabella si legge ora quanti AW ha ognuno.',
          ],
        },
        {
          text: 'Si possono assegnare così anche preparazione e materiale di consumo, pure con la tabella austriaca.',
        },
        {
          facts: [
            ['Trattino', 'Non è assegnato a nessuno. Il lavoro conta per tutti in parti uguali.'],
            [
              '?AB in giallo',
              'Questo nome non è più nell’incarico. Finché non torna, il lavoro conta per tutti in parti uguali.',
            ],
            ['{neuTeil}', 'Perde assegnazione e sigla, perché nessuno la ripara.'],
            ['{hagelTechTallyLabel}', 'Questa riga sotto la tabella somma gli AW per tecnico.'],
          ],
        },
        {
          tip: 'Uno ha fatto solo due componenti e l’altro il resto? Assegni prima i due. Clicchi poi sopra la colonna su {icon:technician} e su **{hagelTechRest}**.',
        },
        { heading: 'Che cosa succede poi' },
        {
          text: 'Il rapporto di lavoro stampa le sigle accanto ai componenti e per ogni tecnico una riga con la sua quota. Queste righe si possono togliere: _{settings} › {settings.nav.team} › {settingsPrintTechSplitLabel}_. Anche l’analisi del team segue l’assegnazione.',
        },
        {
          note: 'Quando un subappaltatore comunica la fine del lavoro, arriva anche la sua assegnazione. Se gli affida un incarico, l’assegnazione che ha fatto lei non parte. Ordini di lavoro, preventivi e ricevute non stampano sigle.',
        },
      ],
    },
    'estimates-bvat': {
      title: 'Danno da grandine con la lista AW tedesca e con Austria 2025',
      search:
        'lista aw tedesca lista aw germania austria 2025 tabella austriaca valori di lavoro unità di lavoro divisore 10 12 orizzontale verticale diametro mm forfait tempo di preparazione finitura trasferimento cavità zona fuori portata materiale incollaggio adattare cambiare aw matita asterisco manuale preparazione ore materiale di consumo prezzo sbagliato 20 per cento',
      content: [
        {
          text: 'Inserisca per ogni componente quante ammaccature ci sono di ogni diametro. Nella lista tedesca le classi sono otto, in quella austriaca tre. La tabella si sceglie in alto a sinistra, in **{pricingTable}**.',
        },
        { heading: 'Lista AW tedesca: le dimensioni' },
        {
          text: 'Le colonne vanno da 10 a 80 mm. Se le ammaccature hanno grandezze diverse, conta la loro media. Supplementi: {aluminium} +{figure:germanMetal}, {glueTech} +{figure:germanGlue}, {vordrucken} −{figure:germanPush}.',
        },
        { heading: 'Orizzontale e verticale' },
        {
          text: 'Per i componenti **orizzontali** ({hood}, {roof}, {trunkUpper}) vale una tabella più alta che per quelli **verticali**. Zelvano la sceglie da solo. Accanto al componente c’è per questo **{orientation.short.h}** o **{orientation.short.v}**.',
        },
        { heading: 'Due edizioni: 10 e 12' },
        {
          text: 'La lista esiste con 10 e con 12 AW all’ora. L’edizione è sopra i componenti, in **{divider.label}**. I nuovi incarichi cominciano con 10.',
        },
        {
          warning:
            'Con l’edizione sbagliata si fattura circa il 20 % in più o in meno. Prima del primo incarico chiarisca con l’assicurazione quale vale, e prima di salvare controlli il divisore.',
        },
        { heading: '{flatRate.heading}' },
        {
          facts: [
            ['{flatRate.setup}', 'Attivo.'],
            [
              '{flatRate.finish}',
              'Contano da soli per ogni componente con ammaccature, fino a un limite. La riga appare con la prima ammaccatura.',
            ],
            ['{flatRate.overreach}', 'Disattivata. La attivi per i veicoli alti 1,60 m o più.'],
            [
              '{flatRate.cavity}',
              'Disattivata. Calcola anche il materiale. Il tetto non ne fa parte.',
            ],
            ['{flatRate.transfer}', 'Attivo.'],
            [
              '{flatRate.glueMaterial}',
              'Conta da solo, in base al numero di componenti incollati.',
            ],
          ],
        },
        { text: 'Se calcola a forfait senza tabella, tutte queste voci non ci sono.' },
        { heading: 'Adattare gli AW a mano {new:4.26}' },
        {
          steps: [
            'Clicchi sugli AW del componente. La matita {icon:edit} appare quando ci passa sopra con il mouse. È possibile solo per i componenti con ammaccature.',
            'Inserisca il suo valore e prema [Invio].',
            'La cifra è ora arancione e porta un asterisco. Sul rapporto c’è la nota **{awManuallyAdjusted}**.',
            'Vuole tornare al valore della tabella? Clicchi di nuovo sulla cifra e poi su {icon:restore}.',
          ],
        },
        { heading: 'Austria 2025' },
        {
          text: 'Questa tabella calcola in ore invece che in AW. Le sue classi sono 0–20, 21–30 e 31–45 mm. Per l’alluminio ci sono valori propri, circa il 23 % più alti.',
        },
        {
          text: 'La **{vorrichten}** la conta Zelvano: {figure:austrianPreparation} ore per componente riparato, al massimo {figure:austrianPreparationMax} ora. Nel campo blu si può inserire un altro valore.',
        },
        {
          note: 'Nella tabella austriaca **{glueTech}** conta come alluminio. **{vordruckenLong}** lì non cambia il prezzo.',
        },
      ],
    },
    'estimates-upex': {
      title: 'Danno da grandine con la tabella belga UPEX',
      search:
        'upex belgio tabella belga ae unità di lavoro diametro ø10 ø20 ø30 esempio calcolo come si calcola supplemento sommare ptp push to paint voilage onda ondulato perito vecchi rapporti reinserire sovrascrivere valore',
      content: [
        {
          text: 'Inserisca per ogni componente quante ammaccature misurano circa 10, 20, 30 mm o di più. Zelvano calcola secondo la tabella UPEX {figure:upexVersion} con unità di lavoro (AE). 10 AE sono un’ora. {new:4.26}',
        },
        { heading: 'Le quattro dimensioni' },
        {
          facts: [
            ['{upexBand10Label}', 'Fino a 10 mm.'],
            ['{upexBand20Label}', 'Circa 20 mm.'],
            ['{upexBand30Label}', 'Circa 30 mm.'],
            ['{upexBandOver30Label}', 'Oltre 30 mm, fino a 50 mm.'],
          ],
        },
        {
          warning:
            'La tabella non conosce ammaccature oltre i 50 mm. Senza un accordo non le paga nessuno. Chiarisca prima il loro prezzo con il perito.',
        },
        { heading: 'Come nasce il valore di un componente' },
        {
          text: 'Prima contano **tutte** le ammaccature insieme nella colonna dei 10 mm. Poi per ogni classe più grande si aggiunge ciò che dice la sua colonna per il **suo** numero. Un esempio:',
        },
        {
          facts: [
            [
              'Ammaccature',
              '{figure:upexDents10} fino a 10 mm, {figure:upexDents20} di circa 20 mm, {figure:upexDents30} di circa 30 mm e {figure:upexDentsOver30} più grandi',
            ],
            ['Tutte le {figure:upexDents} ammaccature', '{figure:upexBase} AE'],
            ['{figure:upexDents20} di circa 20 mm', '+ {figure:upexAdd20} AE'],
            ['{figure:upexDents30} di circa 30 mm', '+ {figure:upexAdd30} AE'],
            ['{figure:upexDentsOver30} oltre 30 mm', '+ {figure:upexAddOver30} AE'],
            ['In tutto', '**{figure:upexResult} AE**'],
          ],
        },
        {
          note: 'Se un numero non è nella tabella, vale la riga più vicina. Se è esattamente a metà, vale quella più alta.',
        },
        { heading: 'Supplementi' },
        {
          text: 'L’alluminio costa +{figure:upexMetal}, la tecnica di incollaggio +{figure:upexGlue}. Insieme fanno +{figure:upexMetalAndGlue}, perché si sommano.',
        },
        { heading: 'Pre-pressatura e componenti ondulati' },
        {
          text: 'Se il resto lo fa il verniciatore, attivi **{upexPtpShort}**: −{figure:upexPush}. Se il componente è solo ondulato, usi **{upexVoilageShort}**: −{figure:upexWavy}. Entrambi sono disattivati e non sono nella tabella. Sono un’offerta della sua azienda.',
        },
        { heading: 'Sovrascrivere un valore' },
        {
          text: 'Clicchi sugli AE del componente {icon:edit} e inserisca il suo valore. Il rapporto riporta allora entrambi: il valore della tabella e quello fatturato.',
        },
        {
          note: 'Smontaggio e montaggio si sommano senza limite. Questa tabella non calcola alcuna preparazione.',
        },
        { heading: 'Rapporti più vecchi' },
        {
          warning:
            'I rapporti belgi più vecchi mantengono il loro importo, ma le loro ammaccature non sono divise nelle quattro dimensioni. Reinserisca le ammaccature prima di inviare un rapporto di questo tipo. Altrimenti la distinta non è giusta.',
        },
      ],
    },
    'estimates-au-hail': {
      title: 'Fatturare un danno da grandine in Australia',
      search:
        'australia grandine hail gst triage livello tier prezzo per parte prezzo per veicolo ore metodo metodo di calcolo senza tabella smontaggio montaggio',
      content: [
        {
          text: 'Scelga sopra i componenti uno dei cinque metodi e inserisca prezzo o ore. Una tabella tariffaria per questo non c’è. I metodi appaiono solo se la sua azienda è in Australia.',
        },
        {
          facts: [
            [
              '{hailGroupManualPrice}, {hailScopePerPanel}',
              'Un importo per ogni componente. Così cominciano i nuovi incarichi.',
            ],
            ['{hailGroupManualPrice}, {hailScopePerVehicle}', 'Un importo per tutta l’auto.'],
            [
              '{hailGroupHoursUnits}, {hailScopePerPanel}',
              'Ore per ogni componente, moltiplicate per la sua tariffa.',
            ],
            [
              '{hailGroupHoursUnits}, {hailScopePerVehicle}',
              'Ore per tutta l’auto, moltiplicate per la sua tariffa.',
            ],
            [
              '{hailModeTriageCategories}',
              'Un prezzo fisso secondo il numero di ammaccature. All’inizio sono {figure:triagePrices}. I livelli si cambiano nelle impostazioni, in **{settings.nav.hagelschaden}**.',
            ],
          ],
        },
        {
          text: 'Se calcola **per componente**, sotto si può inserire anche smontaggio e montaggio. Dia a ogni posizione un nome e un prezzo o delle ore. Sul rapporto formano una sezione propria.',
        },
        {
          tip: 'Il metodo si può cambiare in ogni momento. Ciò che ha inserito per un altro resta conservato e riappare quando ci torna.',
        },
        { note: 'GST e sconto si aggiungono alla fine.' },
      ],
    },
    'estimates-park': {
      title: 'Rilevare un danno da parcheggio',
      search:
        'danno da parcheggio singola ammaccatura bollo bozzo colpo di portiera sportellata graffio prezzo per parte prezzo forfettario calcolo aw calcolo a ore units smart smart-aw smart-chf tabella ammaccature dimensione profondità caratteristiche spigolo supplemento viaggio trasferta auto sostitutiva pezzo di ricambio lucidare materiale verniciatura tariffa danni da parcheggio due ammaccature doppio',
      content: [
        {
          text: 'Clicchi su **{newParkschadenAuftrag}**, scelga in alto come calcolare e clicchi sul componente danneggiato dell’auto. Lì inserisce le ammaccature e il loro prezzo.',
        },
        { heading: 'Sei modi di calcolare' },
        {
          facts: [
            ['{parkModeEinzelpreise}', 'Un importo per ogni danno.'],
            ['{parkModePauschalpreis}', 'Un importo per tutta l’auto.'],
            [
              '{parkModeAWBerechnung}',
              'AW per ogni danno, moltiplicati per la sua tariffa. In Austria si chiama **{parkModeStundenBerechnung}**, in Australia **{parkModeUnitsBerechnung}**.',
            ],
            [
              '{parkGroupDeutschland}: {parkGroupDeAwOption}',
              'Per ogni ammaccatura sceglie dimensione e caratteristiche, da {figure:parkSmallest} a {figure:parkLargest} mm. Gli AW vengono dalla lista tedesca. Si aggiungono {figure:parkPreparation} AW di preparazione per componente, al massimo {figure:parkPreparationMax} AW. Se un componente va comunque verniciato, attivi **{parkBvatPaintRequired}**. Il prezzo scende del {figure:parkPaint}.',
            ],
            [
              '{parkGroupSmartAwOption}',
              'Come il precedente, ma con valori stabiliti da lei. Conosce quattro caratteristiche in più: {smartMerkmalRand}, {smartMerkmalKerbe}, {smartMerkmalZugang} e {smartMerkmalInduktion}. Dalla seconda ammaccatura su un componente c’è uno sconto. Se non è possibile un risultato del tutto liscio, il prezzo scende ugualmente.',
            ],
            [
              '{parkModeDentTable}',
              'Un importo per ogni ammaccatura, da una tabella per dimensioni. In Australia è il modo predefinito, altrove lo attiva lei.',
            ],
          ],
        },
        {
          text: 'Quali modi sono disponibili nell’incarico e quali valori hanno si stabilisce nelle impostazioni, in **{settings.nav.parkschaden}**.',
        },
        { heading: 'Con importi per ammaccatura: {parkModeDentTable}' },
        {
          text: 'Scelga la dimensione in centimetri e la profondità. Altri supplementi contano in percentuale o come importo. Smontaggio e montaggio si inseriscono per componente. In **{parkDentTableServicesHeading}** ci sono importi fissi, anche accrediti, per esempio per un’offerta già pagata.',
        },
        {
          text: 'Se manca una posizione di smontaggio/montaggio, la crei con **{parkDentTableAddCustomRr}**. {new:4.26} Viene salvata ed è poi disponibile in tutti gli incarichi.',
        },
        { heading: 'Descrivere un danno' },
        {
          text: 'Scelga con un clic com’è l’ammaccatura: dimensione e materiale, in **{parkMehrOptionen}** anche posizione, stato, difficoltà e metodo. Compare **come testo** sul rapporto e non costa nulla. Con **{parkGroupDeutschland}: {parkGroupDeAwOption}** e **{parkGroupSmartAwOption}** mancano i pulsanti che contano già come caratteristica.',
        },
        {
          warning:
            'In questi due modi una caratteristica conta **per ogni ammaccatura**. **{bvatMerkmalKante}** su due ammaccature costa due volte {figure:parkEdge} AW. Se solo una delle due è nello spigolo, le inserisca separatamente. Altrimenti fattura troppo.',
        },
        { heading: '{parkSurchargesAndDiscounts}' },
        {
          facts: [
            ['{surchargAnfahrt}', 'Il suo tragitto fino al cliente.'],
            [
              '{surchargeMaterial}',
              'Con **{parkModeAWBerechnung}** anche in percentuale del lavoro.',
            ],
            ['{surchargeVorbereitung}', 'Con **{parkModeAWBerechnung}** anche in AW.'],
            ['{surchargeDeMontage}', 'Smontare e rimontare le parti.'],
            ['{surchargeSchleifPolier}', 'Levigare e lucidare.'],
            ['{surchargeErsatzteil}', 'Il pezzo nuovo che monta.'],
            ['{surchargeErsatzwagen}', 'Con il numero dei giorni.'],
            ['{surchargeBenutzerdefiniert}', 'Tutto il resto, con nome e importo propri.'],
          ],
        },
        {
          note: 'Con **{parkGroupDeutschland}: {parkGroupDeAwOption}** e **{parkGroupSmartAwOption}** materiale, preparazione e levigatura sono nascosti. I loro valori restano e contano di nuovo appena cambia modo.',
        },
        { heading: 'La tariffa per i danni da parcheggio' },
        {
          text: 'I danni da parcheggio possono avere una tariffa oraria propria. Si stabilisce in _{settings} › {settings.nav.betrieb} › {allgemeineAngaben}_ e, per singoli clienti aziendali, nella rubrica.',
        },
        { note: 'Se non ne è inserita alcuna, Zelvano calcola con {figure:parkRate} all’ora.' },
      ],
    },
    'estimates-photos': {
      title: 'Foto e documenti dell’incarico',
      search:
        'foto foto dal telefono immagine immagini aggiungere fotocamera iphone android codice qr trasferire safari connessione non privata ruotare ordine ordinare didascalia titolo mancano foto foto sparite quante foto pdf troppo grande zip archivio documento allegare pdf allegato lettera perizia categoria hotspot wlan wi-fi',
      content: [
        {
          text: 'Nell’incarico clicchi, in **{photoTitle}**, su **{cameraCapture}** o **{chooseFiles}**. Le foto sono poi anche nel PDF del rapporto.',
        },
        {
          facts: [
            ['Scattare o scegliere', 'Si possono scegliere più immagini in una volta.'],
            [
              '{photoCaption}',
              'La scriva sotto la foto. Compare anche sulla pagina delle foto nel PDF.',
            ],
            [
              '{photoRotate}',
              '{icon:rotate} gira la foto di 90 gradi, anche nel PDF e negli allegati successivi.',
            ],
            [
              'Ordine',
              'Trascini una foto al suo posto da {icon:drag} in alto a sinistra. Il PDF segue quest’ordine.',
            ],
          ],
        },
        { heading: 'Quante foto entrano nel PDF {new:4.26}' },
        {
          text: 'Un incarico contiene fino a {figure:photos} foto. Le prime {figure:printedPhotos} entrano sempre nel PDF. Le altre seguono finché non diventa troppo grande.',
        },
        {
          text: 'Se Zelvano non riesce a caricare delle foto dalla cartella di lavoro, chiede conferma prima di scaricare, stampare e inviare, e dice quante ne mancano. {new:4.27} Con **{cancel}** non nasce alcun documento, e non parte nulla. Quando apre un incarico, Zelvano cerca da solo le foto perse. A mano si fa nell’elenco degli incarichi: {icon:menu} › **{fotosPruefen}**.',
        },
        { heading: 'Foto fuori dal PDF' },
        {
          text: 'Ciò che non trova posto nel PDF arriva, quando lo scarica, nel file `photos-extra.zip`. Quando invia un rapporto, il file ha già la spunta. La può togliere.',
        },
        {
          text: 'Al posto di questo file, a un rapporto o a un preventivo si possono allegare anche tutte le foto in un archivio. {new:4.27} Questo non ha la spunta. È possibile **solo uno dei due**.',
        },
        { heading: 'Foto direttamente dal telefono' },
        {
          steps: [
            'Sul computer o sul tablet clicchi su **{photoCompanionButton}** e legga il codice QR con la fotocamera del telefono.',
            'Sul telefono si apre una piccola pagina per le foto. Scatti lì le foto.',
            'Le foto appaiono subito nell’incarico.',
          ],
        },
        {
          text: 'Le foto passano solo dalla sua rete WLAN, senza cloud e senza altre app. Se il pulsante non le serve, lo disattivi nelle impostazioni, in **{settings.nav.anwendung}**.',
        },
        {
          tip: 'La prima volta Safari avverte che la connessione non è privata. Tocchi «Mostra dettagli», poi «visita questo sito web» e ancora «Visita sito web». Se il collegamento non riesce, il suo router separa i dispositivi. Colleghi allora il computer o il tablet all’hotspot del telefono.',
        },
        { heading: 'Allegare documenti PDF' },
        {
          steps: [
            'In **{documentsTitle}** clicchi su **{documentsAdd}** e scelga il PDF.',
            'Con {icon:edit} gli dia un nome. Clicchi sul campo colorato finché la categoria è giusta: {documentsCategoryInsurance}, {documentsCategoryCustomer}, {documentsCategoryInternal} o {documentsCategoryOther}.',
            'Salvi l’incarico. Il PDF è ora nella cartella dell’incarico, in `Dokumente`.',
          ],
        },
        { note: 'Zelvano rimpicciolisce le foto e toglie il luogo dello scatto.' },
      ],
    },
    'estimates-docimport': {
      title: 'Riprendere un calcolo da un PDF',
      search:
        'import importare importazione leggere pdf documento calcolo silverdat dat protocollo ammaccature perizia ricopiare riprendere scanner grandine rapporto del perito unità di tempo ze ore verniciatura pezzi di ricambio verifica rosso annullare portellone altre classi di dimensione',
      content: [
        {
          text: 'Nell’incarico grandine clicchi su {icon:importDocument} **{docImportButton}** e scelga il PDF. Zelvano ne legge ammaccature e importi, così non deve ricopiarli. Il file viene letto sul suo dispositivo, non viene spedito nulla.',
        },
        {
          text: 'Il pulsante è disattivato finché non lo attiva in _{settings} › {settings.nav.hagelschaden} › {docImportSettingsTitle}_. Appare in Svizzera, per incarichi secondo {figure:vffs} o {figure:zurich}, sul computer e su Android.',
        },
        { heading: 'Quali documenti legge Zelvano' },
        {
          facts: [
            ['{docImportKindDellenprotokoll}', 'Il numero di ammaccature per componente.'],
            [
              '{docImportKindSilverdat}',
              'In più veicolo, smontaggio/montaggio, spese accessorie, pezzi di ricambio e verniciatura. Il tempo può essere in ore o in unità di tempo.',
            ],
          ],
        },
        { heading: 'Come si fa' },
        {
          steps: [
            'Scelga il PDF, oppure lo trascini nella finestra dell’incarico.',
            'Guardi le verifiche in cima. Verde significa: le cifre del documento tornano. Se una è rossa, non viene ripreso nulla.',
            'Passi in rassegna le righe. Se l’incarico dice altro rispetto al documento, è scelto il valore dell’incarico. Clicchi sull’altro se deve valere quello.',
            'Clicchi su **{docImportApply}**. L’incarico mostra ora le nuove cifre. Fino al salvataggio **{docImportUndoBannerAction}** riporta tutto com’era.',
          ],
        },
        { heading: 'Dove vanno gli importi' },
        {
          facts: [
            [
              'Manodopera',
              'Nella sezione **{demontageSectionTitle}**, come importo fisso, così com’è stampato.',
            ],
            ['{nebenkosten}', 'Nella sezione **{nebenkosten}**.'],
            [
              '{docImportMoneyLackierung}',
              'Nella sezione **{fremdleistungen}**, una riga per lavoro e una per il materiale di verniciatura. Insieme danno la verniciatura del documento.',
            ],
            ['{docImportMoneyParts}', 'Nella sezione **{beschaedigteTeile}**, con prezzi.'],
            ['Tariffa oraria', 'L’incarico la riprende, a meno che tolga la spunta.'],
          ],
        },
        {
          warning:
            'Con importi ripresi l’incarico non si può più assegnare a un subappaltatore. La finestra li elenca prima. La verniciatura si può tralasciare da sola.',
        },
        {
          text: 'Zelvano arrotonda ogni riga, il documento solo il suo totale. La finestra mostra i pochi centesimi di differenza. Non vengono mai aggiunti da nessuna parte.',
        },
        { heading: 'Righe particolari' },
        {
          facts: [
            [
              'Tempo con asterisco',
              'Nel documento è stato inserito a mano. Si può riprendere come AW fissi. Una successiva importazione corretta lo sostituisce, ma mai un valore scritto da lei.',
            ],
            ['Metallo leggero 25 %', 'Per il componente si attiva l’alluminio.'],
            [
              'Portellone',
              'Il documento ha per questo una sola riga. Scelga se le ammaccature contano sopra, sotto o divise. Ne risultano AW diversi.',
            ],
            ['Osservazioni', 'Zelvano le mostra, ma non le scrive nell’incarico.'],
            [
              'Altri AW con dimensioni miste',
              'Vale il valore del documento. Entrambi restano visibili finché non cambia la riga.',
            ],
          ],
        },
        {
          tip: 'Ha ricevuto un PDF corretto? Lo importi semplicemente di nuovo. Sostituisce le righe della prima importazione, e le sue restano.',
        },
        {
          warning:
            'Se il documento calcola con classi di dimensione diverse da quelle dell’incarico, non viene ripreso nulla. Imposti prima a sinistra la tabella tariffaria giusta.',
        },
        {
          note: 'Due programmi possono pesare diversamente le dimensioni miste. La finestra indica allora la differenza in AW. Il numero di ammaccature è comunque giusto.',
        },
      ],
    },
    'estimates-scanner': {
      title: 'Scansionare licenza di circolazione e VIN',
      search:
        'scansionare licenza di circolazione carta di circolazione libretto scanner documento del veicolo immatricolazione foto targa compilare automaticamente ia intelligenza artificiale fornitore chiave api infomaniak mistral protezione dei dati detentore intestatario coprire barra rossa oscurare vin numero di telaio anno del modello id prodotto credito la scansione non funziona errore',
      content: [
        {
          text: 'Nei dati del veicolo clicchi su {icon:scanDocument}, fotografi la licenza di circolazione e riprenda i valori che Zelvano propone. La foto la legge un fornitore di IA scelto da lei.',
        },
        {
          text: 'Lo scanner è disattivato. In _{settings} › {settings.nav.anwendung} › {settingsScanSection}_ lo attiva, conferma la lista di controllo sulla protezione dei dati e salva la sua chiave del fornitore. Solo allora appare il pulsante.',
        },
        {
          facts: [
            ['{scanRegionCH}', 'I dati restano in Svizzera. Qui serve anche un ID prodotto.'],
            ['{scanRegionEU}', 'I dati restano nell’UE.'],
            ['{scanRegionUS}', 'I dati lasciano la Svizzera e l’UE. Lo conferma espressamente.'],
          ],
        },
        {
          note: 'Usi un conto aziendale con un contratto sul trattamento dei dati. Il fornitore addebita ogni richiesta tramite la sua chiave.',
        },
        { heading: 'Come scansionare' },
        {
          steps: [
            'Clicchi su {icon:scanDocument} e fotografi il documento, oppure scelga un’immagine. In alto a destra c’è **{scanDocOriginCh}** o **{scanDocOriginEu}**, preimpostato secondo il suo paese. Da questo dipendono la posizione della barra rossa e il modo di leggere.',
            'Se l’immagine è di traverso, la raddrizzi con le due frecce. La barra rossa si sposta allora su nome e indirizzo del detentore. Viene letta tutta l’immagine. Con **{scanCrop}** la limita a un riquadro blu.',
            'Sposti la barra rossa in modo che copra del tutto nome e indirizzo. Nell’immagine inviata questo punto è cancellato. Il dispositivo ricorda la posizione, **{scanRedactResetButton}** la dimentica. Se la barra è tratteggiata, viene da un’immagine precedente o di traverso. Guardi allora con particolare attenzione.',
            'Clicchi su **{scanDocument}**. Così conferma che il detentore è coperto.',
            'Confronti i valori con l’immagine e clicchi su **{scanApply}**. I dati del veicolo sono ora compilati.',
          ],
        },
        {
          text: 'Vengono proposti marca, tipo, targa, numero di telaio, colore, prima immatricolazione e l’assicurazione, se è sul documento. Zelvano la cerca nella sua rubrica. In Svizzera sceglie anche la tabella tariffaria adatta.',
        },
        { heading: 'Protezione dei dati' },
        {
          warning:
            'Zelvano **non riprende dati del detentore** e non salva l’immagine. Va dal dispositivo direttamente al fornitore scelto. Informi la persona interessata. Se non è d’accordo, inserisca i dati a mano. È sempre possibile.',
        },
        {
          warning:
            'In Svizzera è preimpostato **Infomaniak**. Che cosa dice questo fornitore su memorizzazione, conservazione, addestramento e i suoi centri di calcolo a Ginevra si legge, con la data, quando attiva lo scanner. Legga le condizioni di un altro fornitore prima di cambiare. Altrimenti non sa che cosa succede con le immagini.',
        },
        { heading: 'Se non funziona' },
        {
          facts: [
            [
              'Nessun dato del veicolo',
              'Controlli il ritaglio e **{scanDocOriginCh}** o **{scanDocOriginEu}**. Oppure provi **{scanRetryFullImage}**.',
            ],
            [
              'Testo al posto dei dati, o troncato',
              'Zelvano prova da solo una seconda volta, con un’istruzione più severa. Se non basta, clicchi nelle impostazioni su **{settingsScanTest}** o scelga un altro fornitore.',
            ],
            ['ID prodotto o modello non trovato', 'Controlli l’ID prodotto nelle impostazioni.'],
            [
              'Credito o troppe richieste',
              'Guardi nel suo conto presso il fornitore, oppure aspetti un momento.',
            ],
            [
              '{scanDiagTitle}',
              'Questa riga grigia non contiene né il veicolo né il detentore. La può copiare e mandare al supporto.',
            ],
          ],
        },
        { heading: 'Solo il VIN' },
        {
          text: 'Con {icon:scanVin} fotografa il numero di telaio sul parabrezza, sul montante della porta o sul cruscotto. {new:4.25} Viene inviato solo il ritaglio con il numero. Dai suoi 17 caratteri Zelvano legge senza internet la marca e l’anno approssimativo del modello. Funziona anche se scrive il numero a mano.',
        },
        {
          note: 'L’anno del modello è un’indicazione e non la prima immatricolazione. Le due scansioni ci sono solo sul computer e sui tablet Android.',
        },
      ],
    },
    'keyboard-grid': {
      title: 'Inserire le ammaccature con la tastiera',
      search:
        'tastiera tasti frecce enter invio tabulatore tab scorciatoia scorciatoie più veloce inserire senza mouse riga successiva saltare sovrascrivere numero barra spaziatrice escape ctrl s salvare',
      content: [
        {
          text: 'Scriva un numero e prema [Invio]: è già al componente successivo. Così inserisce tutta un’auto senza toccare il mouse.',
        },
        {
          facts: [
            ['[←] [→]', 'Una colonna a sinistra o a destra.'],
            ['[↑] [↓]', 'Un componente in su o in giù.'],
            ['[Invio]', 'Come [↓]: avanti al componente successivo.'],
            ['[Tab]', 'Avanti al campo successivo della riga.'],
            [
              'Scrivere un numero',
              'Vale subito, e il prezzo si ricalcola. Non deve confermare nulla.',
            ],
            ['[{keySpace}]', '{keysSwitch}.'],
            ['[Esc]', '{keysTakeBack}.'],
            ['[Ctrl] [S]', 'Salvare l’incarico.'],
          ],
        },
        {
          tip: 'Quando entra in un campo, il suo contenuto è selezionato. Cominci semplicemente a scrivere, il nuovo numero sostituisce il vecchio.',
        },
        {
          note: 'Le frecce valgono nella tabella svizzera e in quella austriaca, nella lista AW tedesca, nella tabella belga e in Australia con prezzo o ore per componente. Lì [↑], [↓] e [Invio] portano da un componente all’altro.',
        },
      ],
    },
  },
})
