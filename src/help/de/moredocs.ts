/*
 * Holds the German help texts for receipts, rental cars, handover protocols and passing a job on
 * as a file, as one section built when the module loads. The data goes straight into writeSection,
 * and its return value is the export, so there is no logic or state here to call in order. Each
 * article pairs a title and a string of search words with an ordered list of content blocks.
 * Wording that belongs to the app, such as button labels, icons, status marks and sample numbers,
 * appears as tokens in braces instead of being typed out, so the prose around them must read
 * correctly with the token filled in.
 */
import { writeSection } from '../articleTexts'

/**
 * Article keys act as ids: text elsewhere can point at one through an {article:...} token, as the
 * rental article does with insurance-abtretung, so renaming a key means updating its links.
 * Prefixes vary within the section and don't show where an article lives. Facts are pairs of term
 * and explanation, while legend and marks are keyed by name, so warning inside legend is an entry,
 * not a warning block. Braces inside backticks, like {tage}, are placeholders the reader types.
 * Rental rules span two articles and must agree: first and last day both count, so the 3rd to the
 * 5th is three days.
 */
export const moredocs = writeSection({
  title: 'Weitere Dokumente',
  articles: {
    'invoices-quittung': {
      title: 'Eine Quittung ausstellen, wenn der Kunde gleich zahlt',
      search:
        'quittung beleg zahlungsbeleg kassenbeleg bar bargeld barzahlung karte kartenzahlung twint überweisung sofort bezahlt zahlt beim abholen empfang bestätigen betrag dankend erhalten quittiert unterschrift statt rechnung quittung senden quittung stornieren quittung falsch',
      content: [
        {
          text: 'Die Quittung ist der Beleg dafür, dass der Kunde beim Abholen bezahlt hat. Ein Auftrag bekommt eine Rechnung oder eine Quittung, nie beides.',
        },
        {
          steps: [
            'Öffnen Sie im Tab **{arbeitsrapporte}** das Menü {icon:menu} eines Rapports mit dem Status **{statusErledigt}** und wählen Sie **{quittungSubmenuLabel}**.',
            'Wählen Sie **{receiptModalMethodLabel}** und **{receiptModalPaymentDateLabel}**. Der Betrag kommt aus dem Rapport.',
            'Lassen Sie den Kunden unterschreiben, wenn Sie das möchten.',
            'Klicken Sie auf **{receiptModalConfirm}**. Das PDF erscheint, und die Quittung steht im Tab **{tabQuittungen}**.',
          ],
        },
        {
          text: 'Zur Wahl stehen {paymentMethodCash}, {paymentMethodCard}, {paymentMethodTransfer} und {paymentMethodOther}, in der Schweiz auch {paymentMethodTwint}.',
        },
        { heading: 'Nummer, Ablage und Unterschrift' },
        {
          list: [
            'Quittungen haben eigene Nummern, zum Beispiel {figure:receiptNumber}.',
            'Das PDF liegt im Arbeitsordner unter dem Jahr in _{figure:receiptsFolder}_. Jede Quittung hat dort ihren eigenen Ordner.',
            'Der Rapport trägt die Marke {mark:receipted} und ist damit abgeschlossen. Ein Klick darauf führt zur Quittung.',
            'Ihre eigene Unterschrift erfassen Sie einmal in _{settings} › {settings.nav.dokumente} › {receiptOperatorSignatureTitle}_. Sie steht auf jeder neuen Quittung.',
          ],
        },
        { heading: 'Ansehen und senden' },
        {
          text: 'Ein Klick auf die Zeile zeigt die Quittung {icon:preview}. Rechts daneben senden Sie sie per E-Mail {icon:mail} oder drucken sie. **{download}** und **{historie}** stehen im Menü {icon:menu}.',
        },
        {
          text: 'Die E-Mail bietet den Rapport und den Mietvertrag als weitere Anhänge an, wenn es sie gibt. Haken Sie an, was mitgehen soll; die Quittung ist immer dabei. {new:4.27}',
        },
        { heading: 'Eine Quittung stornieren' },
        {
          text: 'Wählen Sie im Menü {icon:menu} der Quittung **{stornieren}** und nennen Sie den Grund. Der Auftrag ist danach wieder **{statusErledigt}**, und Sie können eine neue Quittung ausstellen. Die alte bleibt grau in der Liste stehen und behält ihr PDF.',
        },
      ],
    },
    'invoices-mietvertrag': {
      title: 'Dem Kunden einen Ersatzwagen vermieten',
      search:
        'mietvertrag mietwagen mietfahrzeug ersatzwagen ersatzfahrzeug leihwagen auto ausleihen vermieten flotte tagessatz selbstbehalt haftpflicht neulenker kalender mietdauer enddatum offen rückgabe zurückgeben abholzeit überfällig kostenlos mietbedingungen platzhalter unterschrift neu ausstellen tippfehler mietvertrag stornieren',
      content: [
        {
          text: 'Der Kunde unterschreibt den Mietvertrag auf dem Bildschirm, und nach der Rückgabe verrechnen Sie die Miete. Das gibt es in diesen Ländern: {region.switzerland}, {region.germany}, {region.austria}, {region.belgium} und {region.netherlands}. {new:4.26}',
        },
        {
          steps: [
            'Schalten Sie in _{settings} › {settings.nav.mietfahrzeug}_ ganz oben **{mietfahrzeugEnableTitle}** ein, erfassen Sie darunter Ihre Autos und speichern Sie.',
            'Wählen Sie im Menü {icon:menu} eines Kostenvoranschlags oder Arbeitsrapports **{rentalSubmenuLabel}** und lassen Sie den Kunden unterschreiben.',
            'Ist das Auto zurück, klicken Sie im Tab **{tabMietvertraege}** beim Vertrag auf {icon:rental} **{rentalRecordReturn}**. Geben Sie den Tag an, an dem es wirklich kam.',
            'Klicken Sie dort auf {icon:invoice} **{rentalCreateInvoiceAction}** und stellen Sie die Rechnung aus. Die Spalte **{rentalInvoicedBadge}** nennt danach ihre Nummer.',
          ],
        },
        {
          note: 'In der Zeile steht, was als Nächstes fällig ist: {icon:rental} bei einem überfälligen Auto, {icon:invoice} bei einem zurückgegebenen. Sonst finden Sie beides im Menü {icon:menu}.',
        },
        { heading: 'Was Sie in den Einstellungen festlegen' },
        {
          list: [
            '**{mietfahrzeugFleetTitle}**: Marke, Modell, Kennzeichen und Tagessatz. Der Tagessatz enthält die Mehrwertsteuer.',
            '**{mietfahrzeugExcessTitle}**: was der Mieter nach einem Schaden selbst zahlt, für {mietfahrzeugExcessHaftpflicht}, {mietfahrzeugExcessNeulenker}, {mietfahrzeugExcessUnder25} und {mietfahrzeugExcessVollkasko}. Leere Felder stehen nicht im Vertrag.',
            '**{mietfahrzeugIncludedTitle}**: was im Mietpreis dabei ist.',
            '**{mietfahrzeugTermsTitle}**: der Text auf jedem Vertrag. Im einzelnen Vertrag lässt er sich ändern.',
            '**{mietfahrzeugInvoiceTextTitle}**: `{fahrzeug}`, `{vertrag}` und `{tage}` füllt Zelvano selbst aus.',
            '**{mietfahrzeugEmailTextTitle}**: mit `{nummer}` und `{datum}`. Hängt Zelvano Ihre Signatur an, lassen Sie die Grussformel weg; sie stünde sonst zweimal da. {new:4.27}',
          ],
        },
        { heading: 'Mietdauer und Preis' },
        {
          list: [
            'Ein Auto, das frei ist, steht schon da.',
            'Nur das Startdatum ist Pflicht. Ohne Enddatum ist die Mietdauer offen.',
            'Abholzeit und Rückgabezeit können Sie leer lassen. Kommt das Auto am selben Tag zurück, schlägt Zelvano die Rückgabe eine Stunde nach der Abholung vor.',
            'Im Kalender wählen Sie zuerst **{rentalSelectStartHint}** oder **{rentalSelectEndHint}**, dann den Tag. Die Mietdauer erscheint farbig.',
            'Unten rechnen Netto, Mehrwertsteuer und Total mit. Der erste und der letzte Tag zählen beide.',
            'Der Tagessatz lässt sich für diesen Vertrag ändern. Mit **{rentalKostenlosLabel}** fallen Tagessatz, Betrag und Rechnung weg.',
          ],
        },
        {
          warning:
            'Rote Tage im Kalender sind schon vermietet. Zelvano warnt davor, verhindert es aber nicht: Wählen Sie ein anderes Auto, sonst warten zwei Kunden auf dasselbe.',
        },
        { heading: 'Was der Status sagt' },
        {
          marks: {
            rentalPlanned: 'Die Miete beginnt erst noch.',
            rentalRunning: 'Das Auto ist beim Kunden.',
            rentalOverdue: 'Das Enddatum ist vorbei, und niemand hat die Rückgabe erfasst.',
            rentalReturned: 'Das Auto ist zurück.',
            cancelled: 'Der Vertrag gilt nicht mehr. Der Grund steht im **{historie}**.',
          },
        },
        { heading: 'Verträge finden, berichtigen und stornieren' },
        {
          list: [
            'Alle Verträge stehen im Tab **{tabMietvertraege}**. Vom Auftrag führt das Auto {icon:rental} in seiner Zeile dorthin.',
            'Die Nummern sehen so aus: {figure:rentalNumber}. Das PDF liegt im Arbeitsordner unter dem Jahr in _{figure:rentalsFolder}_.',
            'Tippfehler beheben Sie im Menü mit {icon:correct} **{rentalEditSubmenuLabel}**. Nummer und Unterschrift bleiben.',
            'Wurde etwas anderes vereinbart, wählen Sie **{rentalReissueAction}**. Der neue Vertrag hat eine neue Nummer, und der Kunde unterschreibt noch einmal.',
            'Einen verrechneten Vertrag stornieren Sie erst, nachdem Sie seine Rechnung oder Quittung storniert haben.',
          ],
        },
        {
          tip: 'War die Mietdauer offen, rechnen Sie über die Rechnung ab: Sie zählt die Tage bis zur erfassten Rückgabe. Tragen Sie im unterschriebenen Vertrag kein Enddatum nach. So bleibt er, wie ihn der Kunde unterschrieben hat.',
        },
        {
          warning:
            'Enthält ein Parkschaden schon einen Zuschlag für den Ersatzwagen, weist die Mietrechnung darauf hin. Streichen Sie dann eines von beiden, sonst zahlt der Kunde das Auto zweimal.',
        },
        {
          text: 'Zahlt eine Versicherung, kommt die Miete auf die geteilte Rechnung. Wie das geht, steht unter «{article:insurance-abtretung}». {new:4.27}',
        },
      ],
    },
    'mietvertrag-autobill': {
      title: 'Wann die Miete von selbst auf die Rechnung kommt',
      search:
        'ersatzwagen automatisch verrechnen mietwagen auf rechnung mietvertrag zahlungsart rechnung an mieter rechnung an versicherung barzahlung kostenlos enddatum mietauto fehlt auf rechnung mietauto doppelt verrechnet falsch verrechnet ersatzrechnung quittung mit mietwagen sammelrechnung ältere version geräte',
      content: [
        {
          text: 'Die **{rentalModalPayment}** im Mietvertrag entscheidet, ob die Miete auf die nächste Rechnung oder Quittung des Auftrags kommt.',
        },
        {
          facts: [
            [
              '{rentalPaymentInvoiceRenter}, {rentalPaymentInvoiceInsurance}',
              'Die Miete kommt von selbst dazu, sobald der Vertrag ein Enddatum hat oder das Auto zurück ist.',
            ],
            [
              '{rentalPaymentCash}, {rentalPaymentOther}, {rentalKostenlosLabel}',
              'Die Miete kommt nie von selbst dazu.',
            ],
          ],
        },
        {
          list: [
            'Auch eine Miete, die erst **{rentalStatusPlanned}** ist, wird verrechnet. Kommt sie nicht zustande, stornieren Sie den Vertrag vorher.',
            'Ohne Enddatum bleibt die Miete weg, bis Sie im Menü des Vertrags die Rückgabe erfassen: **{rentalRecordReturn}**. Dann zählen die Tage bis dahin.',
            'Mit **{rentalCreateInvoiceAction}** beim Vertrag verrechnen Sie die Miete für sich allein. Das geht bei jeder Zahlungsart.',
          ],
        },
        {
          tip: 'Fehlt eine Miete auf der Rechnung, sagt Zelvano gleich nach dem Ausstellen, welche und warum. Das gilt auch für Sammelrechnungen und für einen zweiten Mietvertrag: Verrechnen Sie diese einzeln.',
        },
        { heading: 'Die Miete steht zu Unrecht auf der Rechnung' },
        {
          steps: [
            'Stornieren Sie die Rechnung und entfernen Sie dabei den Haken bei **{ersatzrechnungErstellen}**.',
            'Wählen Sie im Mietvertrag eine andere **{rentalModalPayment}**, zum Beispiel **{rentalPaymentCash}**.',
            'Erstellen Sie die Rechnung neu. Die Miete steht nicht mehr darauf.',
          ],
        },
        {
          warning:
            'Eine Ersatzrechnung übernimmt die Miete der stornierten Rechnung, aber nur einmal. Mit dem Haken bei **{ersatzrechnungErstellen}** stünde sie also wieder da.',
        },
        { heading: 'Auf der Quittung' },
        {
          text: 'Für Quittungen gelten dieselben Regeln. Bevor der Kunde unterschreibt, sieht er drei Beträge: den Auftrag, die Miete und beides zusammen.',
        },
        {
          note: 'Eine so bezahlte Miete steht in den Dateien für die Buchhaltung bei den Quittungen. Im Umsatz der Analysen fehlt sie, denn dort zählen nur Rechnungen.',
        },
        {
          warning:
            'Schalten Sie die Mietverträge erst ein, wenn alle Ihre Geräte die neue Version haben. Ältere Versionen rechnen eine solche Rechnung ohne die Miete neu, und der Betrag stimmt nicht mehr.',
        },
      ],
    },
    'documents-abnahme': {
      title: 'Den Kunden die Übergabe des Autos bestätigen lassen',
      search:
        'abnahmeprotokoll abnahme übergabe übergabeprotokoll auto abholen fahrzeug zurückgeben kilometerstand tankfüllung mangel mängel vorbehalt beanstandung reklamation gewährleistung checkliste unterschrift kunde werkstatt fertig',
      content: [
        {
          text: 'Im Abnahmeprotokoll bestätigt der Kunde, dass er das fertige Auto übernommen hat. Es gehört zum Rapport und hat keine eigene Nummer. Es gibt es in diesen Ländern: {region.switzerland}, {region.germany}, {region.austria} und {region.australia}.',
        },
        {
          legend: {
            protocol:
              '**{abnahmeSubmenuCreateLabel}**: in der Zeile oder im Menü {icon:menu} eines erledigten Arbeits- oder Parkschadenrapports, auch wenn er schon verrechnet ist. Kunde und Auto stehen bereits da. Name und Ort können Sie ändern.',
            edit: '**Angaben und Unterschrift**: Kilometerstand, Tankfüllung und die Unterschrift auf dem Gerät. Ohne sie bleibt das Feld leer, und der Kunde unterschreibt auf Papier. Ihre hinterlegte Unterschrift kommt von selbst dazu.',
            warning:
              '**Vorbehalt**: Ist der Kunde nicht zufrieden, haken Sie **{abnahmeWithReservationsToggle}** an und schreiben auf, was er beanstandet. Die Erklärung im Protokoll lautet dann anders. Seine gesetzliche Gewährleistung bleibt in jedem Fall.',
            protocolSigned:
              '**Drei Haken**: Die Reparatur ist fertig, Restschäden sind besprochen, das Auto ist sauber. Was angehakt ist, steht im PDF.',
            preview:
              '**{abnahmeSubmenuViewLabel}**: Von hier drucken oder senden Sie das Protokoll noch einmal. **{abnahmeSubmenuResignLabel}** ersetzt es nach einer Rückfrage durch ein neues.',
          },
        },
        { note: 'Der rechtliche Hinweis am Ende des Protokolls richtet sich nach Ihrem Land.' },
      ],
    },
    'moredocs-jobpackage': {
      title: 'Alles zu einem Auftrag in einer Datei weitergeben',
      search:
        'job-paket auftragspaket zip exportieren export alles zusammen ganzer auftrag unterlagen dossier akte versicherung anwalt rechtsfall streit gericht archiv ablage beweis readme fotos dokumente anhänge backup',
      content: [
        {
          text: 'Wählen Sie im Menü {icon:menu} des Auftrags **{jobPackageExport}**. Sie bekommen eine ZIP-Datei für die Versicherung, einen Rechtsfall oder Ihre Ablage. Ihr Name besteht aus der Rapportnummer und dem Kunden.',
        },
        { heading: 'Was darin ist' },
        {
          facts: [
            ['{rapport}', 'Der Rapport als neues PDF.'],
            [
              '{rechnung}',
              'Die Rechnung, auf der der Auftrag steht, mit ihren Gutschriften oder Stornorechnungen. Ist sie mit einer Versicherung geteilt, sind es beide Teile.',
            ],
            ['{abtretungserklaerung}', 'Mit der Unterschrift des Kunden, wenn es eine gibt.'],
            ['`fotos/`', 'Alle Fotos des Auftrags.'],
            ['`dokumente/`', 'Die Dateien, die Sie angehängt haben.'],
            [
              '`backup/`',
              'Der Verlauf, das Protokoll aller Änderungen und eine vollständige Sicherung der Auftragsdaten.',
            ],
            [
              '`README.txt`',
              'Das Deckblatt: Kunde, Auto, Kennzeichen, Datum, Status und eine Liste des Inhalts.',
            ],
          ],
        },
        { heading: 'Wenn Anhänge fehlen' },
        {
          text: 'Die Anhänge kommen aus dem Ordner des Auftrags. Ist er nicht erreichbar oder wurde eine Datei verschoben, entsteht das Paket trotzdem. Eine Meldung sagt, wie viele Anhänge fehlen. Dasselbe steht im `README.txt`.',
        },
        {
          tip: 'Lesen Sie das `README.txt`, bevor Sie das Paket weitergeben. Es belegt, was darin liegt.',
        },
      ],
    },
    'moredocs-jobtransfer': {
      title: 'Einen Auftrag einem anderen Betrieb übergeben oder mit ihm teilen',
      search:
        'auftrag übergeben übergabe teilen abgeben weitergeben anderer betrieb partner partnerbetrieb kollege zvx datei senden importieren übernehmen verschlüsseln schlüssel geteilt übernommen 50/50 zurückholen übergabe aufheben teilung aufheben zu viel arbeit',
      content: [
        {
          text: 'Senden Sie dem anderen Betrieb den Auftrag als `.zvx`-Datei. Er macht daraus einen eigenen Auftrag mit seiner Nummer, seinem Briefkopf und seiner Bankverbindung. Bei einem Subunternehmer dagegen bleiben Auftrag und Kunde bei Ihnen.',
        },
        {
          text: 'Wählen Sie dafür im Menü {icon:menu} eines Kostenvoranschlags oder Arbeitsrapports **{jobTransferExport}**. Bestimmen Sie die **{jobTransferModeTitle}** und klicken Sie auf **{emailSenden}** oder **{download}**.',
        },
        { heading: 'Übergeben oder teilen' },
        {
          facts: [
            [
              '{jobTransferModeFull}',
              'Der andere Betrieb macht und verrechnet alles. Ihr Auftrag bekommt den Status **{statusUebergeben}** und steht violett in der Liste. Sie können ihn nur noch ansehen und archivieren. Er zählt nicht mehr zum Umsatz und nicht zur Vergütung der Techniker.',
            ],
            [
              '{jobTransferModeShared}',
              'Beide arbeiten am Auto, und jeder verrechnet seinen Teil. Ihr Auftrag bleibt aktiv und trägt die Marke {mark:shared}.',
            ],
          ],
        },
        {
          warning:
            'Verrechnen Sie Ihren Teil eines geteilten Auftrags mit **{manualInvoiceCreate}** im Tab **{rechnungen}**. **{createInvoice}** beim Auftrag verlangt vom Kunden den vollen Betrag.',
        },
        { heading: 'Was mitgeht und was bleibt' },
        {
          facts: [
            ['Geht mit', 'Kunde, Auto, Schäden, Preise und Fotos.'],
            [
              'Bleibt bei Ihnen',
              'Unterschriften, Abnahmeprotokoll, Rechnungen, angehängte Dokumente, Mietverträge und interne Notizen.',
            ],
          ],
        },
        {
          warning:
            'Läuft für den Auftrag eine **{direktVersicherung}**, lässt er sich weder übergeben noch teilen. Setzen Sie sie zuerst zurück. Nach einer Übergabe oder Teilung gibt es sie für diesen Auftrag nicht mehr.',
        },
        { heading: 'Die Datei verschlüsseln' },
        {
          text: '**{jobTransferEncrypt}** ist am Anfang aus. Schalten Sie es ein, entsteht ein Schlüssel. **{jobTransferKeyByEmail}** schickt ihn in einer eigenen E-Mail, damit nicht beides in falsche Hände kommt. Später finden Sie ihn im Menü der Zeile unter **{jobTransferShowKey}**.',
        },
        {
          warning:
            'Ohne Verschlüsselung kann jeder mit der Datei Name, Adresse und Schaden des Kunden lesen. Vor dem Senden per E-Mail fragt Zelvano einmal nach, beim **{download}** nicht.',
        },
        { heading: 'Eine Datei übernehmen' },
        {
          text: 'Am Computer genügt ein Doppelklick auf die Datei. Oder klicken Sie oben im Fenster auf {icon:backup} und wählen **{jobTransferImportMenu}**. Sie sehen Absender, Kunde, Auto und die Zahl der Fotos. Ist die Datei verschlüsselt, geben Sie den Schlüssel ein.',
        },
        {
          text: 'Dann wählen Sie, was mit dem Kunden geschieht: verknüpfen, neu anlegen oder weglassen. Steht derselbe Name schon im Adressbuch, auch «Mueller» für «Müller», schlägt Zelvano das Verknüpfen vor. Ist er nur ähnlich, fragt es nach und legt sonst einen neuen Kunden an. Dieselbe E-Mail-Adresse allein genügt nie.',
        },
        {
          warning:
            'Rechnen beide Betriebe Hagelschäden in verschiedenen Währungen ab, wird die Datei abgelehnt. Gleichen Sie zuerst die Einstellung **{swissHailCurrencyLabel}** ab.',
        },
        {
          warning:
            'Abgelehnt wird auch eine Datei aus einem anderen Land, eine schon übernommene und Ihre eigene.',
        },
        { heading: 'Eine Übergabe aufheben' },
        {
          text: '**{jobTransferRevert}** im Menü der Zeile gibt den Auftrag wieder frei. Der Verlauf hält das fest. **{jobTransferRevertShared}** entfernt die Marke {mark:shared}.',
        },
        {
          warning:
            'Heben Sie eine Übergabe nur auf, wenn der andere Betrieb den Auftrag nicht übernommen hat. Sonst bekommt der Kunde zwei Rechnungen für dieselbe Reparatur.',
        },
      ],
    },
  },
})
