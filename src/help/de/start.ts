/*
 * Builds the German help section for new users as one data object, passed through `writeSection`
 * when the module loads and exported as the result. Each article pairs a title and a string of
 * search words with an ordered list of content blocks, and each block is an object whose single
 * key (`text`, `steps`, `facts`, `warning` and so on) states its kind. The articles go from the
 * layout of the window through setup and a first job to running several businesses, demo data and
 * regions. Button and tab names mostly appear as keys in braces, so the prose carries no second
 * copy of their wording.
 */
import { writeSection } from '../articleTexts'

/**
 * Article ids double as link targets: `start-setup` points to `{article:start-demo}`, so renaming
 * that key means changing the link too. Some counts are written out in the prose and must follow
 * the lists: "elf Tabs" matches eleven `settings.nav` keys, "Sieben Schritte" seven `steps`
 * entries, and "Zehn Schritte" ten, repeated in that article's heading. Adding a step without
 * editing the sentence leaves the two contradicting each other. `search` holds lower-case words,
 * including synonyms the article itself doesn't use, such as "offerte" for an estimate. Each
 * `facts` row is a pair, label first, and the label may be a brace key or plain German.
 */
export const start = writeSection({
  title: 'Erste Schritte',
  articles: {
    'start-orientation': {
      title: 'Wie Zelvano aufgebaut ist',
      search:
        'aufbau übersicht überblick orientierung neu hier anfangen erste schritte einführung kennenlernen wo finde ich was menü kopfzeile oben zeichen symbole icons logo startseite dashboard ansichten tabs rotes zeichen neuer auftrag beginnen zurück',
      content: [
        {
          text: 'Oben im Fenster beginnen Sie Aufträge, wechseln die Ansicht und öffnen die Werkzeuge. Darunter steht, woran Sie gerade arbeiten.',
        },
        { heading: 'Die vier Ansichten' },
        {
          facts: [
            [
              '{dashboard}',
              'Was heute zu tun ist. Hier beginnt der Tag, und ein Klick auf das Logo führt von überall hierher zurück.',
            ],
            [
              'Auftrag',
              'Hier erfassen Sie Kunde, Fahrzeug und Schaden. Die Ansicht öffnet sich mit einem neuen Auftrag und mit jedem Klick auf einen gespeicherten.',
            ],
            [
              'Listen',
              'Jede Art von Dokument hat unter dem Logo ihren Tab: {kostenvoranschlaege}, {arbeitsrapporte}, {rechnungen} und weitere.',
            ],
            ['{analytics}', 'Umsatz, offene Beträge und die Arbeit des Teams in Zahlen.'],
          ],
        },
        { heading: 'Einen Auftrag beginnen' },
        {
          text: 'Neben dem Logo stehen immer zwei Knöpfe: **{newHagelAuftrag}** und **{newParkschadenAuftrag}**.',
        },
        { heading: 'Die Zeichen oben rechts' },
        {
          legend: {
            addressBook: '**{addressBook}**: Kunden, Versicherungen und Partner.',
            backup: '**{backupMenu}**: alle Daten sichern und zurückholen.',
            settings:
              '**{settings}**: alles, was Sie anpassen können, in elf Tabs: {settings.nav.betrieb}, {settings.nav.finanzen}, {settings.nav.hagelschaden}, {settings.nav.parkschaden}, {settings.nav.mietfahrzeug}, {settings.nav.dokumente}, {settings.nav.email}, {settings.nav.team}, {settings.nav.anwendung}, {settings.nav.speicher} und {settings.nav.support}.',
            mail: '**{email}**: ob Zelvano aus Ihrem Postfach senden kann. {red:Rot} heisst: noch nicht eingerichtet. Ein Klick führt dorthin. Ist es eingerichtet, prüft ein Klick die Verbindung.',
            folderMissing:
              '**{autoSaveTitle}**: Dieses Zeichen ist immer {red:rot} und steht nur da, wenn etwas fehlt. Dann ist kein Ordner gewählt, oder Zelvano kommt nicht hinein. Ein Klick behebt es.',
          },
        },
        {
          text: 'Dazu kommen {icon:search} für die Suche in allem und {icon:language} für die Sprache. Auf dem Handy und in einem schmalen Fenster stehen die meisten dieser Zeichen im Menü {icon:headerMenu}.',
        },
        {
          tip: 'Auch diese Hilfe hat oben ein Suchfeld. Ein einziges Stichwort genügt, zum Beispiel «Mahnung».',
        },
      ],
    },
    'start-setup': {
      title: 'Zelvano für Ihren Betrieb einrichten',
      search:
        'einrichten einrichtung installation neu anfangen firma adresse logo hochladen stundenansatz steuer mwst uid bank iban qr-rechnung einzahlungsschein nummern präfix e-mail postfach techniker arbeitsordner speicherort was muss ich zuerst einstellen checkliste',
      content: [
        {
          text: 'Sieben Schritte in den Einstellungen genügen. Öffnen Sie sie oben rechts mit {icon:settings}; links stehen die Tabs.',
        },
        {
          steps: [
            '**{settings.nav.betrieb}**: Wählen Sie zuerst **{region.label}** und **{settings.nav.language}**. Die Region bestimmt Währung, Steuer und Tariftabellen.',
            'Tragen Sie im selben Tab Firma, Adresse und Stundenansätze ein, und laden Sie Ihr Logo hoch.',
            '**{settings.nav.finanzen}**: Prüfen Sie den Steuersatz. Ergänzen Sie Ihre Steuernummer und die Bankverbindung. Den QR-Zahlteil gibt es nur mit einer IBAN aus der Schweiz oder aus Liechtenstein.',
            '**{settings.nav.dokumente}**: Legen Sie für jede Art von Dokument das Kürzel und die nächste Nummer fest.',
            '**{settings.nav.email}**: Schalten Sie **{smtpEnabled}** ein und tippen Sie Ihre Geschäftsadresse und das Passwort. Bei bekannten Anbietern trägt Zelvano Server, Port und IMAP-Server selbst ein.',
            '**{settings.nav.team}**: Erfassen Sie Ihre Techniker.',
            '**{settings.nav.speicher}**: Wählen Sie den **{autoSaveTitle}** für Fotos, PDFs und Sicherungen, und klicken Sie auf **{save}**. Ist alles eingerichtet, steht oben rechts kein rotes Zeichen mehr.',
          ],
        },
        {
          warning:
            'Legen Sie Region, Kürzel und Nummern vor dem ersten Dokument fest. Was ausgestellt ist, behält seine Nummer und seinen Steuersatz.',
        },
        {
          tip: 'Möchten Sie zuerst üben? Mit Demodaten geht das ohne Risiko: «{article:start-demo}».',
        },
      ],
    },
    'start-first-job': {
      title: 'Vom ersten Auftrag bis zur Zahlung',
      search:
        'ablauf erster auftrag anleitung schritt für schritt wie geht das kostenvoranschlag offerte arbeitsrapport unterschied akzeptiert angenommen umwandeln status neu in arbeit erledigt rechnung quittung bar karte zahlung bezahlt foto speichern nummer kunde zahlt sofort',
      content: [
        {
          text: 'Zehn Schritte führen vom leeren Formular bis zum Geld. Vorher entscheiden Sie, womit Sie beginnen.',
        },
        { heading: '{kostenvoranschlag} oder {arbeitsrapport}?' },
        {
          facts: [
            [
              '{kostenvoranschlag}',
              'Noch ist nichts repariert; der Kunde will den Preis wissen. Sagt er zu, setzen Sie das Dokument auf **{statusAkzeptiert}**. Dann wird daraus ein Arbeitsrapport mit dem Status **{statusNeu}** und einer neuen Nummer.',
            ],
            [
              '{arbeitsrapport}',
              'Die Reparatur ist vereinbart. Aus ihm entsteht die Rechnung oder die Quittung.',
            ],
          ],
        },
        { heading: 'In zehn Schritten zum Geld' },
        {
          steps: [
            'Klicken Sie oben auf **{newHagelAuftrag}** oder **{newParkschadenAuftrag}**. Ist die Reparatur schon vereinbart, wählen Sie bei **{documentType}** gleich **{arbeitsrapport}**.',
            'Holen Sie den Kunden mit **{selectFromAddressBook}**, oder tippen Sie ihn bei **{newPrivateCustomer}** ein.',
            'Erfassen Sie das Fahrzeug. Zahlt eine Versicherung, gehören **{insurance}** und **{schadenNr}** dazu.',
            'Tragen Sie den Schaden ein. Das Total unten rechnet mit.',
            'Fügen Sie Fotos hinzu {icon:camera}, und klicken Sie auf **{save}**. Jetzt bekommt der Auftrag seine Nummer.',
            'Beginnen Sie mit der Reparatur, setzen Sie den Rapport in der Liste auf **{statusInArbeit}**. Klicken Sie dafür auf den Kreis vor der Zeile.',
            'Ist der Wagen fertig, setzen Sie ihn auf **{statusErledigt}**. Danach stehen Rechnung und Quittung bereit.',
            'Sehen Sie sich das PDF an {icon:preview}, oder senden Sie es dem Kunden {icon:mail}.',
            'Klicken Sie auf **{createInvoice}** {icon:invoice}. Zahlt der Kunde gleich bar, mit Karte oder mit TWINT, wählen Sie stattdessen im Menü {icon:menu} **{quittungSubmenuLabel}**.',
            'Ist das Geld der Rechnung da, wählen Sie in ihrem Menü {icon:menu} **{paymentReceivedAction}**. Ist alles bezahlt, trägt sie die Marke {mark:paid}.',
          ],
        },
        {
          warning:
            'Ein Auftrag endet mit einer Rechnung oder mit einer Quittung, nie mit beidem. Sonst verlangen Sie das Geld zweimal.',
        },
        {
          tip: 'Bei jedem Speichern legt Zelvano das PDF und eine Sicherung des Auftrags von selbst in den Arbeitsordner.',
        },
      ],
    },
    'start-companies': {
      title: 'Mehrere Betriebe auf einem Computer führen',
      search:
        'mehrere betriebe zweite firma zweiter betrieb weitere firma filiale mandant zwei firmen getrennt trennen verknüpfung desktop startmenü profil wechseln nummern durcheinander',
      content: [
        {
          text: 'Jeder Betrieb hat seine eigenen Daten, Nummern und Einstellungen. Einen weiteren legen Sie in _{settings} › {settings.nav.betrieb} › {mehrereBetriebeTitle}_ an. Zelvano öffnet ihn gleich in einem eigenen Fenster und erstellt für ihn Verknüpfungen auf dem Desktop und im Startmenü. Das geht nur am Computer, nicht auf dem Tablet und nicht im Browser.',
        },
        {
          warning:
            'Wählen Sie für jeden Betrieb einen eigenen Arbeitsordner. Teilen sich zwei denselben, geraten ihre Nummern und ihre Kundenlisten durcheinander.',
        },
      ],
    },
    'start-demo': {
      title: 'Mit Demodaten üben',
      search:
        'demo demodaten beispieldaten testdaten üben ausprobieren testen kennenlernen spielen schulung lernen musterfirma laden entfernen löschen wieder weg leer starten eigene daten zurück',
      content: [
        {
          text: 'An einem erfundenen Betrieb probieren Sie alles aus, ohne dass ein echter Kunde etwas davon merkt.',
        },
        { heading: 'Was Sie bekommen' },
        {
          text: 'Kunden, Versicherungen und Subunternehmer, dazu Kostenvoranschläge, Arbeitsrapporte, Quittungen und Rechnungen. Sie stehen mitten im Leben: eben erstellt, zugestellt, bezahlt, gemahnt oder storniert. Alles ist nach den Tarifen und Steuern der gewählten Region gerechnet.',
        },
        { heading: 'So laden Sie die Demodaten' },
        {
          steps: [
            'Öffnen Sie {icon:settings} _{settings} › {settings.nav.speicher} › {demoLoaderTitle}_. Sie brauchen dafür einen leeren Arbeitsordner.',
            'Wählen Sie die **{demoLoaderRegionLabel}**, und tippen Sie [{figure:demoPhrase}].',
            'Klicken Sie auf **{demoLoaderButton}**. Zelvano löscht zuerst die Rapporte, Rechnungen und Kunden auf diesem Gerät. Sind es Ihre eigenen, sichert es sie vorher und fragt noch einmal. Nach wenigen Sekunden begrüsst Sie das {dashboard} des Demobetriebs.',
          ],
        },
        {
          note: 'Beim allerersten Start geht es noch schneller: Unter der Wahl der Region steht **{welcomeLoadDemo}**.',
        },
        { heading: 'So werden Sie sie wieder los' },
        {
          text: 'Öffnen Sie im selben Tab **{resetDataTitle}**, tippen Sie [{figure:resetPhrase}] und klicken Sie auf **{resetDataButton}**. Zelvano beginnt danach leer. PDFs und Fotos bleiben im Arbeitsordner, wenn Sie das Häkchen bei **{resetDataAlsoEraseFolder}** entfernen.',
        },
        {
          text: 'Hatten Sie vorher eigene Daten, wählen Sie stattdessen {icon:backup} › **{backupRestoreButton}**. Zelvano entfernt die Demodaten und holt Ihre Sicherung zurück.',
        },
        {
          warning:
            'Laden Sie Demodaten nie dort, wo Sie echte Aufträge bearbeiten. Diese verschwinden vom Gerät und kommen nur aus der Sicherung zurück.',
        },
      ],
    },
    'start-regions': {
      title: 'Region, Sprache und Währung',
      search:
        'region land schweiz deutschland österreich belgien niederlande holland italien australien währung franken euro dollar steuersatz mwst ust gst qr-rechnung sprache ändern umstellen englisch französisch italienisch dokumentsprache pdf in anderer sprache rechnung auf französisch kunde spricht kein deutsch weltkugel globus',
      content: [
        {
          text: 'Die Region bestimmt Währung, Steuer, Tariftabellen und die Arten von Dokumenten. Die Sprache wählen Sie unabhängig davon, für sich und für Ihre Kunden getrennt.',
        },
        { heading: 'Was die Region festlegt' },
        {
          facts: [
            ['{region.switzerland}', 'CHF, {figure:vatCH} Steuer, QR-Zahlteil auf der Rechnung'],
            ['{region.germany}', 'EUR, {figure:vatDE}'],
            ['{region.austria}', 'EUR, {figure:vatAT}'],
            ['{region.belgium}', 'EUR, {figure:vatBE}'],
            ['{region.netherlands}', 'EUR, {figure:vatNL}'],
            ['{region.italy}', 'EUR, {figure:vatIT}'],
            ['{region.australia}', 'AUD, {figure:vatAU} GST'],
          ],
        },
        {
          text: 'Sie wählen die Region in _{settings} › {settings.nav.betrieb}_. Den QR-Zahlteil gibt es nur in der Schweiz und nur mit einer IBAN aus der Schweiz oder aus Liechtenstein.',
        },
        {
          warning:
            'Wechseln Sie die Region später, gilt sie nur für neue Dokumente. Gibt es schon welche, fragt Zelvano vorher nach.',
        },
        { heading: 'Die Sprache der Anwendung' },
        {
          text: 'Sie steht gleich neben der Region. Zur Wahl stehen {figure:languages}, in Australien nur Englisch.',
        },
        { heading: 'Die Sprache Ihrer Dokumente' },
        {
          text: '{new:4.27} PDFs und E-Mails können eine andere Sprache haben als die Anwendung. Klicken Sie neben der Suche auf {icon:language}: Das Fenster fragt einmal nach der Sprache der Anwendung und einmal nach der für **{languageQuickDocs}**. Dasselbe steht als **{docLangTitle}** in _{settings} › {settings.nav.betrieb}_.',
        },
        {
          text: 'Am Anfang ist es die Sprache der Anwendung. Nur wer Zelvano beim ersten Start in einer anderen Sprache öffnet, als in seinem Land üblich ist, schreibt den Kunden in der üblichen. Wird die Anwendung später umgestellt, behalten die Dokumente ihre Sprache. Sollen sie mitgehen, wählen Sie **{docLangAuto}**.',
        },
        {
          warning:
            'Ihre eigenen E-Mail-Vorlagen und Rechnungstexte gelten nur in der Sprache, in der Sie sie geschrieben haben. In Dokumenten in einer anderen Sprache nimmt Zelvano seine eigenen Texte. Nur die Mietbedingungen stehen immer so da, wie Sie sie erfasst haben.',
        },
        {
          warning:
            'Die vorgegebenen Namen zum Anklicken übersetzt Zelvano: beschädigte Teile, De-/Montage und Fremdleistungen. Was Sie selbst getippt oder umbenannt haben, bleibt, wie es ist.',
        },
        {
          text: 'Arbeiten Sie für einen Auftraggeber, gilt seine Sprache. Zelvano liest sie aus seiner Auftragsdatei; stimmt sie nicht, ändern Sie sie bei ihm im Adressbuch.',
        },
      ],
    },
  },
})
