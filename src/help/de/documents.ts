/*
 * Builds the German help section on managing documents by passing one object literal to
 * `writeSection` and exporting the result; there is no logic or state here. Articles are keyed by
 * id, and each holds a title, a string of lower-case search words and an ordered `content` array
 * of blocks. A block's main key, such as `text`, `facts`, `steps` or `warning`, says what kind it
 * is, and the array order is the order of the explanation. Parts in braces, such as `{icon:menu}`
 * or `{emailSenden}`, are placeholders rather than German prose, so they must survive any
 * rewording unchanged.
 */
import { writeSection } from '../articleTexts'

/**
 * The wording states application behaviour, so a changed rule has to be followed through several
 * articles: what delete removes and what it only archives is told in `documents-icons`,
 * `documents-batch` and `documents-archive`. Keys in `legend` and `marks` are identifiers, not
 * translations, and their text depends on the block: `insurance` explains splitting an invoice in
 * one legend and a customer's confirmation in another. `{mark:versionSent}` in the closing warning
 * of `documents-badges` names a key of the `marks` block above it, so rename both together.
 * `facts` rows are pairs with the term first and the explanation second. Limits such as ten
 * documents per e-mail are plain text and need editing by hand.
 */
export const documents = writeSection({
  title: 'Dokumente verwalten',
  articles: {
    'documents-icons': {
      title: 'Was die Zeichen und Menüs einer Zeile tun',
      search:
        'zeichen symbole icons knöpfe buttons menü drei punkte aktionen stift bearbeiten auge vorschau briefumschlag e-mail senden ordner öffnen herunterladen download pdf drucken drucker papierkorb löschen bauhelm handschlag subunternehmer rechnung ausstellen quittung gutschrift stornorechnung mietvertrag abtretung unterschrift abnahmeprotokoll fotos prüfen duplizieren kopie exportieren zip wiederherstellen verlauf was bedeutet das zeichen',
      content: [
        {
          text: 'Ein Klick auf die Zeile öffnet das Dokument. Was Sie sonst damit tun können, steht rechts: die nächsten Schritte als Zeichen, alles Übrige im Menü {icon:menu}.',
        },
        {
          text: 'Am Computer erscheinen die Zeichen eines Auftrags, sobald Sie auf seine Zeile zeigen. Auf Handy und Tablet steht das Menü {icon:menu} immer beim Auftrag, auf dem Handy mit dem nächsten Schritt daneben.',
        },
        { heading: 'Zeichen eines Auftrags' },
        {
          legend: {
            preview: '**{vorschau}**: zeigt das fertige PDF. Gesendet wird nichts.',
            mail: '**{emailSenden}**: öffnet die Vorschau der E-Mail. Gibt es ein Abnahmeprotokoll, wählen Sie zuerst, was Sie senden: den Rapport oder das Protokoll.',
            done: 'Der nächste Status, zum Beispiel **{markAccepted}** oder **{markCompleted}**.',
            insurance:
              '**{direktVersicherung}**: teilt die Rechnung zwischen Versicherung und Kunde.',
            invoice: '**{createInvoice}**: verrechnet die fertige Arbeit.',
            receipt: '**{quittungSubmenuLabel}**: der Kunde zahlt sofort, eine Rechnung entfällt.',
            partner:
              '**{subcontractors}** oder **{subAuftragModalTitle}**: Vergütung, Dokumente und Zahlung einer Arbeit, die Sie vergeben oder bekommen haben. Eine Zahl wie 2/4 sagt, wie weit sie ist.',
            menu: '**{invoiceTableActions}**: alles Übrige.',
          },
        },
        {
          note: 'Hat ein Auftraggeber das Ändern nicht erlaubt, öffnet sich sein Auftrag nicht. Die Zeile sagt es beim Klick.',
        },
        { heading: 'Zeile einer Rechnung' },
        {
          text: 'Ein Klick auf die Zeile zeigt die Rechnung. Der nächste Schritt steht beim Namen daneben: **{issueInvoiceButton}** bei einem Entwurf, denn erst das Ausstellen gibt die Nummer, danach **{emailSenden}**, **{remindCustomer}** oder **{markPaidShort}**. Im Menü {icon:menu} finden Sie:',
        },
        {
          legend: {
            history: '**{historie}**: wer wann was mit der Rechnung getan hat.',
            mail: '**{emailSenden}**: die Rapporte stehen in der Vorschau als weitere Anhänge bereit.',
            print: '**{drucken}**: öffnet das Druckfenster mit dem PDF.',
            download: '**{download}**: speichert das PDF.',
            folder: '**{ordnerOeffnen}**: der Ordner mit den gespeicherten PDFs, am Computer.',
            payment: '**{paymentReceivedAction}**: was wirklich eingegangen ist.',
            creditNote:
              '**{gutschriftErstellen}**: berichtigt eine Rechnung, die der Kunde schon hat. In den EU-Ländern heisst der Eintrag **{stornorechnungErstellen}**.',
            cancel: '**{cancelInvoiceAction}**: die Rechnung gilt nicht mehr, ihre Nummer bleibt.',
            delete:
              '**{delete}**: entfernt Entwürfe und nie versendete Rechnungen. Bei allen anderen führt der Eintrag zum Stornieren.',
          },
        },
        { heading: 'Menü eines Auftrags' },
        {
          legend: {
            history: '**{historie}**: was geschah, gesendete E-Mails und frühere Fassungen.',
            print:
              '**{drucken}**: öffnet das Druckfenster. Bei einem Auftrag mit Rabatt wählen Sie die Fassung für den Kunden oder die Versicherung.',
            download: '**{downloadPDF}**: mit derselben Auswahl.',
            copy: '**{kopieAction}**: dasselbe Dokument mit dem Aufdruck «{pdfKopieWatermark}».',
            folder:
              '**{ordnerOeffnen}**: der Ordner des Auftrags, wenn es einen Arbeitsordner gibt.',
            photos:
              '**{fotosPruefen}**: sieht nach, ob alle Fotos im Arbeitsordner liegen, und findet verschobene wieder. Es sagt, wie viele fehlen, und löscht nie eines. {new:4.27}',
            sign: '**{abtretungserklaerungErstellen}**: der Kunde tritt seine Forderung an die Versicherung ab. Später zeigt der Eintrag die Erklärung.',
            insurance:
              '**{direktVersicherung}**: nur, wenn beim Auftrag eine Versicherung eingetragen ist.',
            approve:
              '**{customerApprovalSign}**: der Kunde bestätigt den Auftrag auf dem Gerät. Danach zeigt der Eintrag die Bestätigung.',
            rental:
              '**{rentalSubmenuLabel}**: für den Ersatzwagen. Ist noch kein Mietfahrzeug erfasst, führt der Eintrag dorthin.',
            protocol:
              '**{abnahmeSubmenuCreateLabel}**: der Kunde unterschreibt bei der Übergabe. Danach lässt sich das Protokoll anzeigen oder neu erfassen.',
            billedElsewhere:
              '**{externBilledMenuSet}**: für Arbeit, die Sie ausserhalb von Zelvano verrechnet haben.',
            duplicate: '**{parkDuplicate}**: ein neuer Auftrag mit denselben Angaben.',
            package:
              '**{jobPackageExport}**: alles zum Auftrag in einer Datei, für Versicherung, Anwalt oder Ablage.',
            transfer: '**{jobTransferExport}**: an einen anderen Betrieb mit Zelvano.',
            restore:
              '**{wiederherstellen}**: holt ein archiviertes oder storniertes Dokument zurück.',
            delete:
              '**{delete}**, in Rot: entfernt neue Aufträge. Was schon versendet oder verrechnet ist, kommt nur ins Archiv.',
          },
        },
        {
          note: 'Das Menü zeigt nur, was gerade möglich ist. Was als Nächstes ansteht, rückt als Zeichen in die Zeile, zum Beispiel die Rechnung, sobald die Arbeit fertig ist.',
        },
        {
          tip: '{new:4.25.28} Bevor eine Rechnung entsteht, fragt Zelvano nach. Mit **{invoiceCreateConfirmDontAskAgain}** schalten Sie die Frage auf diesem Gerät für immer ab. Fehlt etwas auf der Rechnung, fragt es trotzdem.',
        },
      ],
    },
    'documents-tabs': {
      title: 'Welches Dokument in welchem Tab steht',
      search:
        'tabs reiter register listen kostenvoranschlag offerte angebot kva arbeitsrapport rapport auftrag sub-arbeit subunternehmer rechnung gutschrift quittung bar bezahlt mietfahrzeug ersatzwagen mietvertrag wo finde ich tab fehlt nicht sichtbar',
      content: [
        {
          text: 'Jede Art von Dokument hat ihren eigenen Tab oben im Fenster. Jede Zeile zeigt Datum, Kunde, Fahrzeug und Status und was Sie als Nächstes tun können.',
        },
        {
          facts: [
            [
              '{kostenvoranschlaege}',
              'Unverbindliche Offerten, Hagel und Parkschaden zusammen. Wird eine angenommen, geht sie als Rapport weiter.',
            ],
            [
              '{arbeitsrapporte}',
              'Die Reparaturen. Hagel und Parkschaden trennt der Filter {icon:filter} mit **{typ}**.',
            ],
            [
              '{subArbeit}',
              'Aufträge, die Sie einem Subunternehmer gegeben oder von einem Auftraggeber bekommen haben.',
            ],
            [
              '{rechnungen}',
              'Rechnungen und Gutschriften oder Stornorechnungen, in einer eigenen Tabelle mit Beträgen und Fristen.',
            ],
            [
              '{tabQuittungen}',
              'Aufträge, die sofort bezahlt wurden. Die Quittung ersetzt die Rechnung; beides zusammen gibt es nie.',
            ],
            ['{tabMietvertraege}', 'Verträge über Ersatzwagen.'],
          ],
        },
        {
          warning:
            'Fehlt ein Tab, ist er ausgeschaltet. **{tabMietvertraege}** gibt es nur in Ländern mit Mietverträgen und erst, wenn Sie sie in _{settings} › {settings.nav.mietfahrzeug}_ einschalten. **{subArbeit}** braucht den **{subcontractorEnabledLabel}** in _{settings} › {settings.nav.team}_.',
        },
      ],
    },
    'documents-search': {
      title: 'Ein Dokument suchen, filtern und sortieren',
      search:
        'suchen finden suche überall globale suche strg+k ctrl+k lupe kennzeichen kontrollschild fahrgestellnummer vin chassis kunde name nummer filter filtern zurücksetzen status typ hagel park manuell kategorie versicherung sub-firma sortieren reihenfolge datum betrag rabatt versicherungsbetrag auftrag weg verschwunden nicht gefunden alten auftrag finden',
      content: [
        {
          text: 'Tippen Sie in das Suchfeld über der Liste, was Sie vom Auto oder vom Kunden wissen. Ein Teil genügt, und die Reihenfolge der Wörter ist egal.',
        },
        { heading: 'Suchfeld der Liste' },
        {
          text: 'In den Tabs {kostenvoranschlaege}, {arbeitsrapporte} und {subArbeit} findet es Dokumentnummer, Kunde, Firma, Kennzeichen, Fahrgestellnummer, Marke, Modell, Versicherung, Auftragsnummer und Techniker. Abstände und Bindestriche spielen keine Rolle. Wurde ein Auto über die Fahrgestellnummer gefunden, stehen ihre letzten sechs Stellen in der Zeile. {new:4.27}',
        },
        {
          text: 'In den anderen Tabs sucht es Nummer, Kunde, Fahrzeug und Rapportnummer. Ist hier nichts zu finden, nennt die Liste die Tabs, in denen es Treffer gibt.',
        },
        { heading: '{globalSearchTitle}' },
        {
          text: 'Die Lupe {icon:search} im Kopf oder [{globalSearchKeys}] sucht in Aufträgen, Rechnungen, Quittungen, Mietverträgen und Kunden zugleich. Mit [↓] und [↑] wählen Sie, [Enter] öffnet, [Esc] schliesst. Ein Dokument erscheint markiert in seinem Tab, ein Kunde im Adressbuch. {new:4.27}',
        },
        { heading: '{listFilters}' },
        {
          text: 'Die Status stehen als Knöpfe über der Liste, alle anderen Filter hinter {icon:filter}. Ist einer gewählt, zeigt **{zuruecksetzen}** wieder alles.',
        },
        {
          facts: [
            [
              '{status}',
              'Je nach Tab andere. Die Zahl sagt, wie viele Dokumente es sind. Die einzelnen Status einer Rechnung stehen hinter {icon:filter}.',
            ],
            ['{typ}: {arbeitsrapporte}', '{hagelschaden} oder {parkBadge}.'],
            [
              '{typ}: {rechnungen}',
              '{hagelschaden}, {parkBadge}, {invoiceTypeMix}, {invoiceTypeManual}, {gutschrift} und Ihre eigenen Kategorien.',
            ],
            ['{versicherung}', 'Alle, die in der Liste vorkommen.'],
            ['{subFirma}', 'Nur in {subArbeit}.'],
            [
              '{subStateFilterLabel}',
              'Nur in {subArbeit}: wie weit die Arbeit und ihre Bezahlung sind.',
            ],
            ['{kunde}', 'Beim Tippen kommen Vorschläge.'],
          ],
        },
        { heading: 'Reihenfolge' },
        {
          text: 'Klicken Sie auf einen Spaltentitel: **{kunde}**, **{versicherung}**, **{betrag}** oder **{datum}**. Ein zweiter Klick kehrt die Reihenfolge um. Rechnungen ordnen Sie nach **{invoiceTableNr}** oder **{datum}**, die neueste zuerst. Das Gerät merkt sich Ihre Wahl. Auf kleineren Bildschirmen wählen Sie die Reihenfolge der Aufträge unter {icon:menu} über der Liste.',
        },
        {
          note: 'Auf dem Handy gibt es dieses Menü nicht. Alles, was darin steht, finden Sie dort hinter {icon:filter}.',
        },
        { heading: 'Betrag für Kunde oder Versicherung' },
        {
          text: 'Unter {icon:menu} über der Liste wählen Sie beim **{betrag}** zwischen **{variantKunde}** und **{variantVersicherung}**. Die Versicherung sieht das Total ohne den Rabatt des Kunden; es steht dann blau da. Gespeichert oder neu gerechnet wird dabei nichts. Kleine Rundungsunterschiede sind möglich, und sortiert wird weiter nach dem Betrag des Kunden. {new:4.27}',
        },
        { heading: 'Datum eines Rapports' },
        {
          text: 'Die Zeile zeigt den Tag, an dem der Rapport zuletzt auf **{statusInArbeit}** oder **{statusErledigt}** kam. So steht laufende Arbeit oben. Reparatur- und Rechnungsdatum bleiben, wie sie sind.',
        },
      ],
    },
    'documents-badges': {
      title: 'Was die Marken einer Zeile bedeuten',
      search:
        'marken badges etiketten farben verrechnet nicht verrechnet quittiert überfällig rot grün orange gelb entwurf version v2 v3 geändert nach versand schloss gesperrt sub offen sub-in direkt techniker büroklammer anhänge ersatzwagen gutschrift stornorechnung teilbezahlt was bedeutet das schild',
      content: [
        {
          text: 'Die Marken sagen, wie es um einen Auftrag steht. Eine farbige Marke heisst: Hier ist etwas zu tun.',
        },
        {
          facts: [
            [
              'Kreis vor der Zeile',
              'Der Status. Ein Klick darauf wählt einen anderen. Grün heisst fertig.',
            ],
            ['Kleine Zeichen', 'Weitere Dokumente zum Auftrag. Ein Klick öffnet sie.'],
            [
              'Wort vor dem Betrag',
              'Das Wichtigste zuerst. Gibt es mehr, steht daneben eine Zahl wie +2; ein Klick zeigt alle.',
            ],
          ],
        },
        { note: 'Auf dem Handy stehen Wort und Zeichen unter dem Auftrag.' },
        { heading: 'Wörter bei einem Auftrag' },
        {
          marks: {
            billed: 'Es gibt eine Rechnung. Ein Klick führt zu ihr.',
            billOverdue: 'Die Rechnung ist überfällig.',
            unbilled: 'Die Arbeit ist seit einigen Tagen fertig, aber niemand hat sie verrechnet.',
            receipted: 'Sofort bezahlt. Ein Klick führt zur Quittung.',
            billedElsewhere: 'Ausserhalb von Zelvano verrechnet.',
            direct: 'Die Rechnung wird zwischen Versicherung und Kunde geteilt.',
            subOpen:
              'Ein Subunternehmer hat den Auftrag. Er ist {subStateZugewiesen}, {subStateInArbeit}, {subStateOffen} (die Arbeit ist zurück, das Geld schulden Sie noch) oder {subStateBezahlt}. {new:4.27}',
            subOutdated: 'Der Subunternehmer hat noch die Zahlen von vor einer Änderung.',
            received: 'Der Auftrag kommt von einem Auftraggeber.',
            technicians:
              'So viele Techniker arbeiten daran. Zeigen Sie darauf, um die Namen zu sehen.',
            version: 'Später bearbeitet; vorher hatte niemand das Dokument.',
            versionSent:
              'Bearbeitet, nachdem es versendet, bestätigt oder verrechnet war. Die Marke nennt den Grund.',
            photosMissing: 'Nach einer Wiederherstellung fehlen Fotos.',
          },
        },
        { heading: 'Zeichen bei einem Auftrag' },
        {
          legend: {
            rental: 'Es gibt einen Mietvertrag für einen Ersatzwagen.',
            mailSent: 'Per E-Mail gesendet. Zeigen Sie darauf, um Tag und Empfänger zu sehen.',
            sign: 'Der Kunde hat seine Forderung abgetreten.',
            insurance: 'Der Kunde hat den Auftrag bestätigt.',
            protocolSigned: 'Der Kunde hat die Abnahme unterschrieben.',
            report: 'So viele Dokumente sind angehängt.',
          },
        },
        { heading: 'Marken einer Rechnung' },
        {
          marks: {
            draft: 'Sie hat noch keine Nummer. Die bekommt sie beim Ausstellen.',
            partlyPaid: 'Ein Teil ist bezahlt, der Rest bleibt offen.',
            overpaid: 'Es kam mehr Geld als verlangt.',
            settled: 'Der offene Rest ist abgeschrieben.',
            paid: 'Das Schloss sagt: Der Status ändert sich nicht mehr. Berichtigt wird mit einer Gutschrift oder einer Stornierung.',
          },
        },
        {
          note: 'Gutschriften, in den EU-Ländern Stornorechnungen, haben rote Beträge. Der Pfeil in ihrer Zeile führt zur Rechnung.',
        },
        {
          warning:
            'Bei {mark:versionSent} hat der Kunde oder die Versicherung eine andere Fassung als Sie. Lesen Sie den **{historie}**, bevor Sie das Dokument wieder senden.',
        },
      ],
    },
    'documents-batch': {
      title: 'Mehrere Dokumente auf einmal bearbeiten',
      search:
        'mehrere auswählen alle auswählen häkchen kästchen auswahl stapel sammelaktion gemeinsam sammelrechnung sammel-e-mail mehrere pdf herunterladen löschen viele auf einmal bezahlt markieren',
      content: [
        {
          text: 'Haken Sie die Dokumente an; was Sie dann unten im Bild wählen, gilt für alle.',
        },
        {
          steps: [
            'Setzen Sie links in jeder Zeile das Häkchen. Das Kästchen im Kopf der Liste wählt alle Zeilen, die Sie sehen.',
            'Unten erscheint eine dunkle Leiste. Sie sagt, wie viele Dokumente gewählt sind und wie viel sie zusammen ausmachen.',
            'Klicken Sie in der Leiste auf das, was mit allen geschehen soll. Eine Meldung sagt, wenn es getan ist.',
          ],
        },
        {
          note: 'Auf dem Handy halten Sie die erste Zeile gedrückt und tippen dann die anderen an. Das geht bei Aufträgen, nicht bei Rechnungen.',
        },
        {
          facts: [
            ['{downloadPDF}', 'Jedes Dokument als eigenes PDF.'],
            [
              '{emailSenden}',
              'Eine einzige E-Mail mit allen Dokumenten. Sie müssen demselben Kunden gehören, und mehr als zehn gehen nicht.',
            ],
            ['{batchInvoiceTooltip}', 'Eine gemeinsame Rechnung für Aufträge desselben Kunden.'],
            [
              '{techJobsMarkPaid}',
              'Bei Rechnungen: Der ganze offene Betrag ist heute eingegangen.',
            ],
            [
              '{delete}',
              'Entfernt neue Dokumente und legt die anderen ins Archiv. Rechnungen, die der Kunde schon hat, bleiben stehen.',
            ],
          ],
        },
        {
          tip: 'Für eine Sammelrechnung wählen Sie zuerst den Kunden im Filter {icon:filter}. Dann trifft das Kästchen im Kopf nur seine Aufträge.',
        },
        {
          warning:
            'Vor dem Löschen fragt Zelvano nur einmal für alle. Prüfen Sie die Zahl und die Namen in der Frage. Auch Dokumente, die Sie nach einer neuen Suche nicht mehr sehen, bleiben gewählt; die Leiste nennt ihre Zahl.',
        },
      ],
    },
    'documents-archive': {
      title: 'Löschen, archivieren und zurückholen',
      search:
        'löschen archiv archivieren archiviert wiederherstellen zurückholen papierkorb stornieren storniert gelöscht versehentlich dokument weg verschwunden auftrag fehlt rückgängig aufbewahren endgültig rapport löschen',
      content: [
        {
          text: 'Endgültig löschen lässt sich nur, was ausser Ihnen niemand hat. Alles andere kommt ins Archiv, und von dort holen Sie es zurück.',
        },
        {
          facts: [
            [
              'Neuer Auftrag',
              'Steht er auf {statusEntwurf} oder {statusNeu} und wurde nie versendet oder verrechnet, entfernt ihn **{delete}** endgültig.',
            ],
            [
              'Jeder andere Auftrag',
              'Ob versendet, angenommen oder verrechnet: **{delete}** legt ihn ins Archiv. Er verschwindet nur aus der Liste.',
            ],
            [
              'Rechnung',
              'Hat sie der Kunde, wird sie mit einem Grund storniert statt gelöscht. Eine stornierte Rechnung kommt nicht zurück; an ihre Stelle tritt eine Ersatzrechnung.',
            ],
            [
              'Status {statusStorniert}',
              'Zelvano verlangt einen Grund, bei Entwürfen nur ein Ja. Im Statusfeld lässt sich das nicht zurücknehmen, mit **{wiederherstellen}** aber schon.',
            ],
          ],
        },
        { heading: 'Ein Dokument zurückholen' },
        {
          steps: [
            'Öffnen Sie {icon:menu} über der Liste, auf dem Handy {icon:filter}, und wählen Sie **{archiviertAnzeigen}**. Im Tab {rechnungen} heisst es **{storniertAnzeigen}**.',
            'Suchen Sie das Dokument am Ende der Liste. Es steht grau da.',
            'Wählen Sie in seinem Menü {icon:menu} **{wiederherstellen}** {icon:restore}. Es steht wieder bei den anderen. Bei stornierten Rechnungen fehlt dieser Eintrag.',
          ],
        },
        {
          tip: 'Ein Dokument fehlt? Zeigen Sie zuerst die archivierten an, dann klicken Sie auf **{zuruecksetzen}**, falls noch ein Filter gewählt ist.',
        },
        {
          warning:
            'Wer ein archiviertes Dokument noch einmal löscht, verliert es samt Fotos und Anhängen. Zelvano fragt vorher. Im Protokoll bleibt stehen, dass es das Dokument gab und wer es gelöscht hat; so bleibt die Nummerierung für Kunde und Steueramt nachvollziehbar.',
        },
      ],
    },
  },
})
