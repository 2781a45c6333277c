/*
 * Supplies the German help texts for the settings area, from finding the right tab through
 * numbering, invoice details, team pay and currency to updates, support and privacy, as one object
 * passed to writeSection. The first article maps the tabs, and the later ones name the path to a
 * setting with the same settings.nav markers, so a reader can follow either route. Some texts lead
 * out of the section through article, section or link markers, whose targets have to exist under
 * exactly those names. Numbers that depend on the program, such as prefixes and backup counts,
 * come in through figure markers.
 */
import { writeSection } from '../articleTexts'

/**
 * Several statements depend on each other. The invoice article announces five options, four under
 * one path and the picture under another, so adding an option means changing that sentence too.
 * Pay is AW × rate × share with 10 AW to the hour: 25 AW at 60 an hour and 50 % gives 2.5 × 60 ×
 * 0.5 = 75, and an empty share counts as 100 % only in the second list. The backupsBeforeUpdates
 * figure appears twice because full and photo-free backups are counted separately: a value of 3
 * would leave up to six files per folder. Backticked names are literal text.
 */
export const settings = writeSection({
  title: 'Einstellungen',
  articles: {
    'settings-overview': {
      title: 'Wo Sie was einstellen',
      search:
        'einstellungen zahnrad optionen anpassen ändern speichern wird nicht gespeichert wo finde ich tab reiter suche region land sprache firmendaten adresse logo mehrwertsteuer stundenansatz zahlungsfrist bank iban tariftabelle mietfahrzeug team anwendung speicher',
      content: [
        {
          text: 'Oben rechts öffnet das Zahnrad {icon:settings} die Einstellungen. Links wählen Sie den Tab, rechts ändern Sie etwas. Gespeichert ist es erst, wenn Sie unten auf **{save}** klicken.',
        },
        {
          facts: [
            [
              '{settings.nav.betrieb}',
              'Region und Sprache, Firmendaten, Stundenansätze, das Logo und ein Bild für die Rechnung.',
            ],
            [
              '{settings.nav.finanzen}',
              'Steuer, Fristen, Bankverbindung, E-Rechnung und die Auswertungen für die Buchhaltung.',
            ],
            [
              '{settings.nav.hagelschaden}',
              'Die Tariftabellen, die Sie anbieten, der Abzug fürs Vordrücken (VD) und die Teile, die der Kunde selbst ab- und anbaut.',
            ],
            [
              '{settings.nav.parkschaden}',
              'Die Arten der Berechnung, die Sie anbieten, und ihre Werte.',
            ],
            [
              '{settings.nav.mietfahrzeug}',
              'Ihre Ersatzwagen, Selbstbehalte, Leistungen und Mietbedingungen. Diesen Tab gibt es nur in Ländern mit Mietverträgen.',
            ],
            [
              '{settings.nav.dokumente}',
              'Nummern, Dateinamen, die Texte der Rechnung und was sie zusätzlich zeigt.',
            ],
            [
              '{settings.nav.email}',
              'Postfach, Absender, Signatur und Vorlagen. Hier testen Sie auch die Verbindung.',
            ],
            [
              '{settings.nav.team}',
              'Techniker, ihre Vergütung und die Arbeit mit Subunternehmern.',
            ],
            [
              '{settings.nav.anwendung}',
              'Qualität der Fotos, Fotos vom Handy, Fahrzeug-Scanner und Anzeige.',
            ],
            [
              '{settings.nav.speicher}',
              'Arbeitsordner, Geräte, Abgleich, Sicherungen, Speicherplatz, PDF-Archiv und wie lange das Protokoll bleibt. Ganz unten löschen Sie alle Daten.',
            ],
            ['{settings.nav.support}', 'Updates, Diagnose und der Kontakt zum Support.'],
          ],
        },
        {
          tip: 'Wissen Sie nicht, in welchem Tab etwas steht? Tippen Sie oben bei **{settings.search}** ein Wort, zum Beispiel «Logo».',
        },
        { note: 'Wie Sie Ihre Daten sichern, steht im Kapitel «{section:data}».' },
      ],
    },
    'settings-numbering': {
      title: 'Nummern und Dateinamen festlegen',
      search:
        'nummer nummerierung nummernkreis belegnummer rechnungsnummer rapportnummer präfix kürzel zähler nächste nummer ändern höher setzen von vorne beginnen neues jahr falsche nummer dateiname pdf name platzhalter anderes programm weiterzählen',
      content: [
        {
          text: 'Jedes Dokument bekommt von selbst die nächste Nummer. Womit sie beginnt und wo sie weitergeht, bestimmen Sie in _{settings} › {settings.nav.dokumente} › {numberingSettings}_.',
        },
        { heading: 'Womit eine Nummer beginnt' },
        {
          facts: [
            ['{numberingGroupKvHagel}', '{figure:hailEstimatePrefix}'],
            ['{numberingGroupKvPark}', '{figure:parkingEstimatePrefix}'],
            ['{numberingGroupRapportHagel}', '{figure:hailReportPrefix}'],
            ['{numberingGroupRapportPark}', '{figure:parkingReportPrefix}'],
            ['{numberingGroupQuittung}', '{figure:receiptPrefix}'],
            ['{numberingGroupRechnung}', '{figure:invoicePrefix}'],
            [
              '{numberingGroupGutschrift}',
              '{figure:creditNotePrefixCH} in der Schweiz, {figure:creditNotePrefixEU} in den Euro-Ländern',
            ],
            ['{numberingGroupAbtretung}', '{figure:assignmentPrefix}'],
          ],
        },
        {
          note: 'Bei **{praefixLabel}** tippen Sie etwas anderes, wenn Sie wollen. In Australien sind englische Kürzel üblich ({figure:australianPrefixes}); nur die Rechnung beginnt auch dort mit {figure:invoicePrefix}. Unter einem neuen Kürzel zählt Zelvano wieder ab 1.',
        },
        { heading: 'Die nächste Nummer selbst bestimmen {new:4.26}' },
        {
          text: 'Das brauchen Sie zum Beispiel, wenn Sie bisher mit einem anderen Programm gearbeitet haben.',
        },
        {
          steps: [
            'Tippen Sie die Zahl bei **{naechsteNr}** und verlassen Sie das Feld.',
            'Lesen Sie, was darunter bei **{vorschau}** steht: So heisst das nächste Dokument wirklich.',
            'Klicken Sie auf **{save}**. Ab jetzt zählen alle Geräte am selben Arbeitsordner von dort weiter.',
          ],
        },
        {
          note: 'Eine vergebene Nummer kommt nicht wieder, ausser Sie lassen mit **{offerExistingInvoiceGapsLabel}** Lücken bei den Rechnungen füllen. Ist Ihre Zahl zu tief, nimmt Zelvano die nächste freie darüber; die Vorschau zeigt sie. Gutschriften haben ein eigenes Kürzel und zählen für sich.',
        },
        { heading: 'Wie die PDFs heissen' },
        {
          text: 'Bei **{filenameTemplateTitle}** bestimmen Sie, wie die Dateien im Arbeitsordner heissen, getrennt für Rapporte und Rechnungen. Zelvano füllt die Platzhalter `{Nr}`, `{Fahrzeug}`, `{Kennzeichen}`, `{Kunde}` und `{Datum}` aus. Darunter sehen Sie gleich ein Beispiel, und **{zuruecksetzen}** holt den üblichen Namen zurück.',
        },
        {
          warning:
            'Wählen Sie die Kürzel vor dem ersten Dokument. Eine spätere Änderung gilt nur für neue Dokumente, und Sie haben zwei Reihen nebeneinander.',
        },
      ],
    },
    'settings-invoice-layout': {
      title: 'Was die Rechnung zusätzlich zeigen kann',
      search:
        'rechnung gestalten aussehen layout anpassen detailzeile kennzeichen auftragsnummer fahrgestellnummer vin schadensart kostenstelle kst berechnungsdetails preis aufschlüsseln kunde versteht die rechnung nicht kundenrabatt rabatt zeigen brutto prüfsiegel zertifikat werbung bild unten rechts',
      content: [
        {
          text: 'Fünf Angaben schalten Sie ein, wenn Sie sie brauchen. Vier davon stehen in _{settings} › {settings.nav.dokumente} › {invoiceRowDetailTemplateTitle}_, das Bild in _{settings} › {settings.nav.betrieb}_.',
        },
        { heading: 'Kennzeichen und Auftragsnummer' },
        {
          text: '**{invoiceRowDetailEnabledLabel}** setzt eine kleine Zeile unter jedes Fahrzeug. Fehlt das Kennzeichen, steht dort das Ende der Fahrgestellnummer; leere Angaben fallen weg. Die Zeile können Sie umschreiben, mit den Platzhaltern `{Kennzeichen}` und `{AuftragsNr}`.',
        },
        { heading: 'Art des Schadens' },
        {
          text: '**{invoiceShowDamageTypeLabel}** schreibt unter die Kostenstelle, worum es ging: Hagelschaden, Parkschaden oder beides.',
        },
        { heading: 'Wie der Preis entsteht {new:4.27}' },
        {
          text: '**{invoiceRowFiguresLabel}** zeigt unter jedem Fahrzeug, woraus sich sein Betrag zusammensetzt:',
        },
        {
          list: [
            'die AW fürs Ausbeulen und für die De-/Montage',
            'die Fahrzeug-Pauschalen der deutschen AW-Liste oder das Vorrichten beim österreichischen Tarif',
            'Stundenansatz, Verbrauchsmaterial und zuletzt der Kundenrabatt',
          ],
        },
        {
          text: 'Zusammen ergibt das den Betrag der Zeile. Was ein Rapport nicht enthält, fällt weg. Für Rechnungen an Auftraggeber gibt es einen eigenen Schalter, **{invoiceRowFiguresSubLabel}**.',
        },
        { heading: 'Der Kundenrabatt {new:4.27}' },
        {
          text: '**{invoiceShowDiscountLabel}** zeigt unter jedem Fahrzeug den Betrag vor dem Rabatt und den Rabatt mit seinen Prozenten. So findet sich auch zurecht, wer den Rapport für die Versicherung kennt. Der verrechnete Betrag, das Total, die Steuer und der QR-Zahlteil ändern sich nicht. Zeigt die Rechnung schon, wie der Preis entsteht, steht der Rabatt nur dort.',
        },
        { heading: 'Ein Siegel oder Werbung' },
        {
          text: 'Laden Sie bei **{certImageTitle}** ein Bild hoch, als JPG oder PNG. Es steht unten rechts auf der Rechnung. Mit dem Regler machen Sie es grösser oder kleiner; am Anfang ist es höchstens 100 Pixel hoch. **{invoicePreview}** zeigt die fertige Rechnung.',
        },
        {
          warning:
            'Auf Rechnungen an Versicherungen und auf Gutschriften stehen nie Preisdetails oder Rabatte, auf Rechnungen an Auftraggeber nie ein Kundenrabatt. Eine ausgestellte Rechnung behält ihre Zahlen.',
        },
      ],
    },
    'settings-team': {
      title: 'Techniker und ihre Vergütung erfassen',
      search:
        'techniker mitarbeiter angestellte neuer mitarbeiter team erfassen ausbeuler lohn vergütung prozent provision stundenansatz de-/montage demontage kunde demontiert selbst stern standard subunternehmer einschalten',
      content: [
        {
          text: 'Erfassen Sie jede Person einmal in _{settings} › {settings.nav.team}_. Im Auftrag wählen Sie sie dann mit einem Klick.',
        },
        { heading: 'Die zwei Listen' },
        {
          facts: [
            [
              '{technikerliste}',
              'Wer die Dellen drückt. **{technikerPayoutPctLabel}** ist der Anteil am Wert des Auftrags, den er bekommt, ohne Steuer. Tippen Sie 100, wenn er alles bekommt; bei einem leeren Feld zeigen die Analysen nur einen Strich.',
            ],
            [
              '{demontageTechnikerliste}',
              'Wer Teile ab- und wieder anbaut. Oft ist das der Kunde selbst, darum steht er schon da. Hier gibt es zum Anteil noch einen Stundenansatz. Die Vergütung ist AW × Ansatz × Anteil; 10 AW sind eine Stunde. Ein leerer Anteil heisst 100 %.',
            ],
          ],
        },
        {
          text: 'Mit dem Stern {icon:standard} machen Sie eine Person der zweiten Liste zum Standard. Sie steht auf dem PDF, wenn im Auftrag niemand gewählt ist.',
        },
        { heading: '{subcontractorEnabledLabel}' },
        {
          text: 'Schalten Sie ihn ein, wenn Sie Aufträge weitergeben oder von anderen Betrieben bekommen. Erst dann gibt es den Tab im Adressbuch, das Zuweisen und die Arbeitsaufträge. Ein **{subDefaultAwRateLabel}** steht danach bei jeder neuen Zuweisung schon da.',
        },
        {
          tip: 'Was jemand im letzten Monat verdient hat, zeigen die {analytics}. Mehr dazu: «{article:analytics-team}».',
        },
      ],
    },
    'settings-swiss-hail-currency': {
      title: 'Hagelschäden in Franken verrechnen',
      search:
        'franken chf euro eur schweizer tabelle vffs zürich hagel in der schweiz arbeiten grenze grenzgänger deutscher betrieb österreichischer betrieb verrechnungswährung währung umstellen wechseln sammelrechnung geht nicht',
      content: [
        {
          text: 'Ein Betrieb aus Deutschland, Österreich, Belgien, den Niederlanden oder Italien kann Aufträge mit einer Schweizer Hageltabelle in Franken erfassen und verrechnen. Gemeint sind {figure:vffs} und {figure:zurich}.',
        },
        {
          text: 'Wählen Sie dazu in _{settings} › {settings.nav.hagelschaden}_ bei **{swissHailCurrencyLabel}** die Franken (CHF). Alle anderen Tabellen bleiben in Euro. In der Schweiz und in Australien gibt es diese Einstellung nicht.',
        },
        {
          facts: [
            [
              'Ansatz',
              'Ihr Ausbeul-Ansatz gilt für diese Aufträge als Betrag in Franken; umgerechnet wird nichts. Brauchen Sie einen anderen, tragen Sie ihn beim Kunden oder im Auftrag ein.',
            ],
            [
              'Pauschal oder von Hand',
              'Auch Aufträge ohne Dellenzahlen richten sich nach der gewählten Tabelle.',
            ],
            [
              'Bestehende Aufträge',
              'Sie wechseln die Währung, sobald Sie sie wieder speichern. Zurück zu Euro geht es genauso.',
            ],
            [
              '{awListProfileName} {new:4.27}',
              'Sie wird immer in Euro verrechnet, auch von einem Schweizer Betrieb. Die Tabellen {austrianProfileLabel} und {upexProfileName} bleiben in der Währung Ihres Betriebs.',
            ],
            ['Verschickte Dokumente', 'Rechnungen und gesendete Rapporte behalten ihre Währung.'],
          ],
        },
        {
          tip: 'Eine Rechnung hat nur eine Währung. Wählen Sie Aufträge in Franken und in Euro zusammen aus, sagt Zelvano, dass es daraus keine Sammelrechnung machen kann.',
        },
      ],
    },
    'settings-update-check': {
      title: 'Zelvano aktualisieren',
      search:
        'update aktualisieren neue version herunterladen installieren neustarten apk tablet erlaubnis was ist neu welche version habe ich kein internet gesperrt update geht nicht sicherung vor dem update hängt bleibt stehen dauert lange überspringen onedrive downloads ordner',
      content: [
        {
          text: 'Gibt es eine neue Version, erscheint unten rechts eine kleine Karte. Installiert wird nichts, bevor Sie zustimmen.',
        },
        { heading: 'So aktualisieren Sie' },
        {
          steps: [
            'Klicken Sie auf der Karte auf **{updaterDownloadButton}**. Sie können inzwischen weiterarbeiten.',
            'Klicken Sie auf **{updaterInstallButton}**, sobald die Karte es anbietet. Am Computer öffnet sich Zelvano gleich in der neuen Version, an der Stelle, wo Sie waren. Am Tablet fragt Android beim ersten Mal, ob Zelvano etwas installieren darf: Erlauben Sie es.',
          ],
        },
        {
          text: 'Ihre Version steht in _{settings} › {settings.nav.support} › {updaterTitle}_; **{updaterCheckButton}** sucht sofort nach einer neuen. Fehlt das Internet oder ist die Adresse gesperrt, erscheint keine Karte, und Sie arbeiten wie gewohnt weiter.',
        },
        { heading: 'Die Sicherung vor dem Update' },
        {
          text: 'Zuerst sichert Zelvano Ihre Daten ausserhalb des Arbeitsordners. Am Computer ist das der Ordner `Zelvano Backups` bei Ihren Dokumenten.',
        },
        {
          text: '{new:4.27} Einen anderen Ordner wählen Sie in _{settings} › {settings.nav.speicher} › {preUpdateBackupTitle}_. Er gilt nur für dieses Gerät. Lässt sich dort gerade nichts speichern, kommt die Sicherung in den üblichen Ordner und notfalls zu den Downloads. Zelvano sagt Ihnen dann, wo sie liegt.',
        },
        {
          text: 'In jedem Ordner bleiben die letzten {figure:backupsBeforeUpdates} vollständigen Sicherungen und die letzten {figure:backupsBeforeUpdates} ohne Fotos, auch wenn mehrere Geräte dort sichern. Bei den Downloads räumt Zelvano nie auf. Der Name der Datei nennt Tag, Uhrzeit und die alte Version, zum Beispiel `2026-03-14--081500--pre-update-v4.26.63.zip`.',
        },
        {
          text: 'Gelingt die vollständige Sicherung nicht, entsteht eine ohne Fotos; ihr Name endet mit `--daten`. Gelingt auch die nicht, fragt Zelvano, ob Sie trotzdem aktualisieren wollen.',
        },
        {
          text: 'Ein Fenster zeigt, wie lange die Sicherung schon läuft. Bleibt sie hängen, klicken Sie auf **{preUpdateBackupSkipButton}** und entscheiden selbst, ob Sie ohne sie weitermachen. Meistens hat dann OneDrive den üblichen Ordner umgeleitet. Im Tab {settings.nav.speicher} steht in diesem Fall ein Hinweis; wählen Sie dort einen Ordner, der nur auf diesem Computer liegt.',
        },
        {
          tip: 'Zurückholen können Sie eine Sicherung oben im Fenster mit {icon:backup} › **{backupRestoreButton}**.',
        },
      ],
    },
    'settings-support': {
      title: 'Hilfe vom Support holen',
      search:
        'support hilfe brauche hilfe problem melden fehler funktioniert nicht langsam abgestürzt hotline entwickler hersteller kontaktieren schreiben diagnose diagnose-bericht protokoll log verwaiste fotos wartungsskript skript',
      content: [
        {
          text: 'In _{settings} › {settings.nav.support}_ sehen Sie, ob etwas nicht stimmt, und schreiben dem Support.',
        },
        {
          facts: [
            ['{updaterTitle}', 'Ihre Version und ob es eine neue gibt.'],
            [
              '{diagnoseTitle}',
              'Version, Art des Geräts, Region, Zahl der Einträge, Arbeitsordner mit letztem Abgleich, Speicherplatz und Fotos ohne Rapport. {green:Grün} heisst gut, Gelb ist ein Hinweis, {red:Rot} ein Fehler. Ein Klick auf einen Hinweis führt dorthin, wo Sie ihn beheben.',
            ],
            [
              '{supportContactTitle}',
              'Öffnet eine E-Mail an den Support, mit dem Diagnose-Bericht im Anhang. Am Windows-Computer kommt das Protokoll des Programms aus den letzten Tagen dazu. Betreff und Text können Sie ändern.',
            ],
            [
              '{supportScriptTitle}',
              'Nur wenn Ihnen der Support eine Datei schickt, die einen Fehler behebt: Öffnen Sie sie hier.',
            ],
          ],
        },
        {
          warning:
            'Bericht und Protokoll enthalten nur Technisches, zum Beispiel Version, Speicher, Tabellen, Warnungen und Fehler. Von Ihren Kunden und Aufträgen steht nichts darin. Schreiben Sie also dazu, um welchen Rapport es geht.',
        },
      ],
    },
    'settings-privacy': {
      title: 'Datenschutz: welche Rechte Sie haben',
      search:
        'datenschutz dsgvo dsg revdsg datenschutzgesetz datenschutzerklärung auskunft löschung löschen lassen widerspruch personendaten persönliche daten privatsphäre rechte wer sieht meine daten',
      content: [
        {
          text: 'Sie können **Auskunft** über Ihre persönlichen Daten verlangen, sie **löschen** lassen und ihrer Nutzung **widersprechen**.',
        },
        { text: 'Schreiben Sie dazu dem Hersteller eine {link:privacyMail:E-Mail}.' },
        {
          text: 'Ihre Aufträge, Rechnungen und Kunden liegen auf Ihren Geräten und in Ihrem Arbeitsordner. Was Zelvano wann wohin sendet, steht unten im Fenster unter **{footerDatenschutz}**.',
        },
        { tip: 'Die {link:privacy:ganze Datenschutzerklärung} finden Sie auch im Internet.' },
      ],
    },
  },
})
