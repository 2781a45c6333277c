/*
 * Builds the German help section on backups, the shared work folder, several devices, exports and
 * deletion, again as one object literal handed to writeSection. The articles lean on each other:
 * {article:...} marks inside the text point to other articles by their key, so a reader moves from
 * setting up a folder to connecting devices to clearing one. They also share one premise, that
 * daily backups lie inside the work folder and weekly ones outside it. A change to that premise
 * touches the backup, photo storage and reset texts together. Steps blocks hold ordered
 * instructions, so their sequence matters, whereas facts blocks pair a label with its explanation.
 */
import { writeSection } from '../articleTexts'

/**
 * Article keys double as link targets: renaming data-reset, for instance, would leave the marks in
 * settings-photo-storage and data-device-gone pointing at the old key. Keys start with data- or
 * settings-, yet both kinds belong to this section. Backslashes in the sample network path are
 * escaped, so four in the source give two in the string and the text reads \\NAS\Zelvano. Values
 * such as {figure:backupDays} and {figure:storageFull} are placeholders, but the 30-second
 * refresh, the ten-second message and the 10-year retention are typed out and must be kept in step
 * by hand. A {new:...} mark stands at the very start of its string.
 */
export const data = writeSection({
  title: 'Daten, Sicherung und Geräte',
  articles: {
    'data-backup': {
      title: 'Daten sichern und zurückholen',
      search:
        'backup sichern sicherung datensicherung wiederherstellen zurückholen neuer computer daten weg verloren rapport gelöscht computer kaputt festplatte defekt komplettbackup täglich wöchentlich automatisch zip import neues gerät umziehen fotos fehlen adressbuch exportieren importieren zusammenführen ersetzen _record.json _backups sicherung zurückspielen einspielen browser chrome edge firefox safari ohne installation im internet programm installieren umziehen',
      content: [
        {
          text: 'Das installierte Programm sichert Ihre Daten jeden Tag und jede Woche von selbst. Im Browser tun Sie es.',
        },
        { heading: 'Selbst ein Backup machen' },
        {
          text: 'Klicken Sie oben im Fenster auf {icon:backup} und wählen Sie **{backupTierKomplett}**. Die Datei liegt danach bei Ihren Downloads.',
        },
        { heading: 'Im Browser' },
        {
          text: 'Haben Sie Zelvano nicht installiert, sondern arbeiten in einem Browser, dann liegen Ihre Aufträge nur in diesem Browser. Von selbst gesichert wird dort nichts. Machen Sie jede Woche ein **{backupTierKomplett}**, und bevor Sie Daten des Browsers löschen.',
        },
        {
          text: 'So ziehen Sie in das installierte Programm um: Machen Sie im Browser ein **{backupTierKomplett}**. Wählen Sie dann im Programm **{backupRestoreButton}** und diese Datei.',
        },
        { heading: 'Eine Sicherung zurückholen' },
        {
          steps: [
            'Klicken Sie oben auf {icon:backup} und wählen Sie **{backupRestoreButton}**.',
            'Wählen Sie die Datei. Zelvano erkennt, was für eine Sicherung es ist und von wann.',
            'Lesen Sie die Übersicht. Sie zählt Rapporte, Rechnungen, Kontakte und Fotos: wie viele im Backup sind, wie viele neu dazukommen und wie viele übersprungen werden.',
            'Klicken Sie auf **{backupRestoreNow}**. Was fehlt, kommt dazu. Was da ist, wird nie ersetzt.',
            'Warten Sie, bis «{importComplete}» dasteht. Bei vielen Daten sehen Sie Schritt, Anzahl und Dauer. Sie dürfen das Fenster ausblenden; es geht im Hintergrund weiter.',
          ],
        },
        {
          warning:
            'Eine Sicherung ohne Fotos bringt keine zurück. Sie kommen wieder, sobald Zelvano den Arbeitsordner liest. Oder Sie klicken in der Übersicht auf **{backupScanButton}** und wählen den Ordner, in dem sie liegen.',
        },
        { heading: 'Nur einen Rapport oder eine Rechnung' },
        {
          text: 'Wählen Sie anstelle einer Sicherung die Datei `_record.json` aus dem Ordner des Rapports oder die Datei der Rechnung aus `Rechnungen/backup`. Ein Rapport, der schon da ist, bekommt nur, was in der Datei neuer ist. Eine Rechnung, die schon da ist, bleibt, wie sie ist.',
        },
        { heading: 'Die vier Sicherungen' },
        {
          facts: [
            [
              '{backupTierKomplett}',
              'Alle Daten mit Fotos in einer ZIP-Datei, wann immer Sie wollen. Machen Sie eines für ein neues Gerät und jedes Jahr eines fürs Archiv.',
            ],
            [
              '{autoBackupTitle}',
              'Einmal am Tag nach dem Start, ohne Fotos, in den Arbeitsordner.',
            ],
            [
              '{weeklyBackupTitle}',
              '{new:4.27} Alle sieben Tage eine ganze Kopie mit Fotos, ausserhalb des Arbeitsordners. Sie ist von Anfang an eingeschaltet.',
            ],
            [
              '{preUpdateBackupTitle}',
              'Vor jeder neuen Version, im selben Ordner wie die wöchentliche. Lässt sich dort nichts speichern, weicht Zelvano auf einen anderen aus.',
            ],
          ],
        },
        {
          note: 'Geht der Arbeitsordner verloren, zählen nur Sicherungen, die ausserhalb liegen: die wöchentliche und Ihr letztes Komplettbackup.',
        },
        { heading: 'Tägliche Sicherung' },
        {
          text: 'In _{settings} › {settings.nav.speicher} › {autoBackupTitle}_ schalten Sie sie ein oder aus und wählen, wie viele bleiben; am Anfang sind es {figure:backupDays}. **{autoBackupManualButton}** macht sofort eine.',
        },
        {
          text: '**{preUpdateBackupOpenFolder}** zeigt sie im Explorer. Sie liegen im Arbeitsordner unter `_backups`.',
        },
        { heading: 'Wöchentliche Sicherung' },
        {
          text: 'Ihr Schalter steht im selben Tab bei **{weeklyBackupTitle}**. Sie braucht keinen Arbeitsordner, und die {figure:backupWeeks} neuesten bleiben. Ein Tablet sichert so nur die Daten; die Fotos sichert ein Computer mit demselben Arbeitsordner.',
        },
        { heading: 'Sicherung vor Updates' },
        {
          text: '{new:4.26} Bei **{preUpdateBackupTitle}** wählen Sie, wohin diese und die wöchentliche Sicherung kommen. Im Arbeitsordner darf es nicht sein. Hat ein Cloud-Dienst den üblichen Ordner umgeleitet, steht dort ein Hinweis. Bleibt eine Sicherung vor dem Update hängen, hilft **{preUpdateBackupSkipButton}**.',
        },
        {
          note: 'Neue Versionen suchen Sie in _{settings} › {settings.nav.support} › {updaterTitle}_.',
        },
        { heading: 'Nur das Adressbuch' },
        {
          text: 'In _{settings} › {settings.nav.speicher} › {adressbuchSectionTitle}_ speichert **{customersBackupExportButton}** alle Kunden als Datei im Arbeitsordner.',
        },
        {
          text: '**{customersBackupImportButton}** liest eine solche Datei. Zelvano fragt dann, was mit den Kunden geschieht, die schon da sind:',
        },
        {
          facts: [
            [
              '{customersBackupImportChoiceMerge}',
              'Alle bleiben, und neue kommen dazu. Bei Unterschieden gilt die neuere Angabe.',
            ],
            [
              '{customersBackupImportChoiceReplace}',
              'Löscht alle Kunden auf diesem Gerät und nimmt nur die aus der Datei. Zur Sicherheit tippen Sie [{customersBackupImportReplaceConfirmPhrase}].',
            ],
          ],
        },
        {
          warning:
            'Die täglichen Sicherungen liegen im Arbeitsordner. Ist er weg, sind sie es auch. Lassen Sie darum die wöchentliche eingeschaltet.',
        },
        {
          tip: 'So ziehen Sie auf einen neuen Computer um: Machen Sie ein Komplettbackup, kopieren Sie die Datei hinüber und holen Sie sie dort zurück.',
        },
      ],
    },
    'settings-nas-cloud': {
      title: 'Den Arbeitsordner auf ein NAS legen',
      search:
        'nas netzwerkspeicher server netzlaufwerk synology qnap synology drive arbeitsordner wählen ändern verschieben anderer computer gemeinsamer ordner cloud onedrive dropbox google drive icloud abgleich platzhalter wo liegen meine daten',
      content: [
        {
          text: 'Im Arbeitsordner liegen alle Aufträge als Dateien. Auf einem NAS, einem Speicher im Netzwerk, erreichen ihn alle Ihre Geräte.',
        },
        { heading: 'Computer oder NAS?' },
        {
          facts: [
            ['Auf diesem Computer', 'Üblich, und richtig, solange Sie nur ein Gerät haben.'],
            ['Auf einem NAS', 'Empfohlen ab zwei Geräten und bei vielen Fotos.'],
          ],
        },
        { heading: 'So richten Sie es ein' },
        {
          steps: [
            'Verbinden Sie den Ordner des NAS im Windows-Explorer als Netzlaufwerk, zum Beispiel `\\\\NAS\\Zelvano` als Laufwerk `Z:`.',
            'Wählen Sie dieses Laufwerk in _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ mit **{verzeichnisAendern}**. Ist es noch leer, verschiebt Zelvano Ihre Dateien dorthin, wenn Sie zustimmen.',
            'Wählen Sie denselben Ordner am zweiten Gerät. Zelvano erkennt, was darin liegt, und bietet an, es zu übernehmen. Überschrieben wird nichts. Danach sehen Sie auf beiden dieselben Aufträge.',
          ],
        },
        { heading: 'Mit Synology Drive' },
        {
          text: 'Das Programm Synology Drive Client hält auf jedem Windows-Computer eine eigene Kopie des Ordners. Stellen Sie seine Aufgabe so ein:',
        },
        {
          facts: [
            ['Richtung', 'Abgleich in beide Richtungen.'],
            [
              'Dateien bei Bedarf',
              'Aus. Sonst liegen hier nur Platzhalter: Zelvano wird langsam und findet ohne Verbindung zum NAS nichts.',
            ],
            ['Erweiterte Konsistenzprüfung', 'Ein.'],
            [
              'Filter',
              'Keiner für `.json`, `.jsonl`, `.b64` und `.pdf`, und keine Grenze für die Grösse.',
            ],
            [
              'Umfang',
              'Der ganze Ordner. Lassen Sie nie `_index` und `_audit` weg: Darin stecken Adressbuch, Nummern und Protokoll.',
            ],
          ],
        },
        {
          warning:
            'OneDrive, Dropbox, Google Drive und iCloud werden nicht unterstützt. Sie laden nach eigenen Regeln hoch. Dabei gehen Aufträge verloren, oder der Abgleich wird nie fertig.',
        },
        {
          note: 'Was im Ordner liegt, steht in «{article:settings-photo-storage}». Wie die Geräte zusammenarbeiten, steht in «{article:data-devices}».',
        },
      ],
    },
    'settings-photo-storage': {
      title: 'Was im Arbeitsordner liegt',
      search:
        'arbeitsordner ordner dateien explorer öffnen ohne programm fotos finden wo liegen die fotos gespeichert jpeg dokumente rechnungen pdf auftragsordner aktualisieren frage beim speichern nicht mehr fragen ordner gelöscht beschädigt neu aufbauen unterschrift abtretungserklärung kundenbestätigung',
      content: [
        {
          text: 'Im Arbeitsordner liegen gewöhnliche Ordner und Dateien. Sie können sie jederzeit ansehen, auch ohne Zelvano.',
        },
        { heading: '«{autoSaveOverwriteTitle}»' },
        {
          text: '{new:4.26.40} Das fragt Zelvano, wenn Sie einen Auftrag zum zweiten Mal speichern. Ihre Änderungen sind dann schon gespeichert. Es geht nur um die Kopie im Ordner.',
        },
        {
          facts: [
            [
              '{autoSaveOverwriteConfirm}',
              'Ersetzt die Dateien. Fotos und Dokumente, die Sie im Auftrag entfernt haben, verschwinden auch im Ordner.',
            ],
            [
              '{autoSaveOverwriteCancel}',
              'Lässt die alte Fassung liegen. Neue Anhänge kommen trotzdem dazu, und beim nächsten Speichern werden Sie wieder gefragt.',
            ],
          ],
        },
        {
          tip: 'Im selben Fenster können Sie ankreuzen, dass Zelvano nicht mehr fragt und den Ordner immer aktualisiert. Wieder einschalten lässt sich die Frage in _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ mit **{autoSaveShowOverwriteDialog}**.',
        },
        { heading: 'Fotos und Dokumente' },
        {
          text: 'Sobald Sie einen Arbeitsordner haben, liegen die Fotos als JPEG-Dateien im Ordner ihres Auftrags. Zelvano selbst merkt sich nur Beschriftung, Drehung und Reihenfolge.',
        },
        {
          facts: [
            ['`Fotos`', 'Die Fotos, im Ordner jedes Auftrags.'],
            ['`Dokumente`', 'Angehängte PDFs und andere Dateien, ebenfalls bei jedem Auftrag.'],
            ['`Rechnungen`', 'Alle Rechnungen eines Jahres, neben den Ordnern der Kunden.'],
          ],
        },
        { heading: 'Den Ordner neu aufbauen' },
        {
          text: 'Wurde der Ordner gelöscht oder beschädigt, klicken Sie bei **{autoSaveTitle}** auf **{vaultRebuildButton}**. Zelvano schreibt dann alles neu hinein, was es auf diesem Gerät hat, auch Fotos, die noch nicht im Ordner lagen. Fotos, die nur im alten Ordner waren, stecken in der wöchentlichen Sicherung.',
        },
        {
          text: 'Das kann einige Minuten dauern; Sie sehen, wie weit es ist. Schaden kann es nicht, auch nicht beim zweiten Mal.',
        },
        { heading: 'Wie viel Platz belegt ist' },
        {
          text: '**{storageUsageTitle}** im selben Tab zeigt es. Was Sie tun können, wenn es knapp wird, steht in «{article:data-reset}».',
        },
        { heading: 'Unterschriebene Papiere' },
        {
          text: 'Abtretungserklärung und Kundenbestätigung kommen beim Speichern als PDF in den Ordner des Auftrags. Zelvano ändert sie danach nie mehr.',
        },
        {
          tip: 'Suchen Sie einen Auftrag von Hand? Öffnen Sie das Jahr, dann die Firma. Der Ordner des Auftrags nennt Nummer, Fahrzeug und Kennzeichen: `2026/Muster AG/ARB-012 VW Golf - ZH 12345`.',
        },
      ],
    },
    'data-devices': {
      title: 'Mit mehreren Geräten arbeiten',
      search:
        'mehrere geräte zwei computer zweites gerät hinzufügen verbinden tablet handy büro werkstatt abgleich synchronisiert synchronisieren sync geht nicht mehr änderungen fehlen kommen nicht an gleichzeitig konflikt doppelte rechnungsnummer zweimal vergeben primärgerät einstellungen übernehmen grün gelb grau rückgängig neues tablet zweiter computer',
      content: [
        {
          text: 'Wählen Sie auf allen Geräten denselben Arbeitsordner. Dann haben alle dieselben Aufträge, Rechnungen und Kunden.',
        },
        { heading: 'Ein Gerät hinzufügen' },
        {
          steps: [
            'Öffnen Sie am neuen Gerät _{settings} › {settings.nav.speicher} › {autoSaveTitle}_ und klicken Sie auf **{autoSavePickDirectory}**.',
            'Wählen Sie den Arbeitsordner des ersten Geräts. Beide müssen ihn erreichen: «{article:settings-nas-cloud}».',
            'Klicken Sie auf **{workFolderAdoptConfirm}**. Danach stehen Ihre Aufträge auch auf diesem Gerät.',
          ],
        },
        {
          note: 'Für ein Android-Tablet steht es in der Hilfe auf dem Tablet: «{article:settings-cloud-sync-android}».',
        },
        { heading: 'Beim Start' },
        {
          text: 'Zelvano liest ein, was die anderen geschrieben haben, samt Fotos und PDFs. Haben zwei Geräte denselben Auftrag geändert, bleiben beide Änderungen. Betreffen sie dieselbe Angabe, gilt die neuere, und die ältere steht im {historie}.',
        },
        {
          text: 'Eine Meldung sagt, wie viel gekommen ist. Sie bleibt zehn Sekunden. Hinter **{peerUpdateMoreInfo}** sehen Sie jede Änderung und machen sie mit **{vaultScanUndo}** ungeschehen.',
        },
        { heading: 'Während der Arbeit' },
        {
          text: '**{autoRefreshSharedFolderLabel}** holt alle 30 Sekunden, was neu ist. Der Schalter steht in _{settings} › {settings.nav.speicher} › {nasCloudSectionTitle}_ und ist am Anfang ein. Schalten Sie ihn aus, wenn Sie allein arbeiten oder unterwegs Daten sparen wollen.',
        },
        { heading: 'Wer gerade dabei ist' },
        {
          text: '{new:4.27} Im selben Tab zeigt **{deviceSectionTitle}** die anderen Geräte. {green:Grün}: in den letzten {figure:activeMinutes} Minuten aktiv. Gelb: länger still, aber heute noch gesehen. Grau: schon länger nicht mehr da.',
        },
        {
          text: 'Ist ein Gerät gelb, obwohl dort jemand arbeitet, hängt wohl sein Abgleich, zum Beispiel Synology Drive. Stellen Sie Rechnungen dann nur auf einem Gerät aus. Sonst kann eine Nummer zweimal vergeben werden.',
        },
        { heading: 'Wenn beide dasselbe geändert haben' },
        {
          text: 'Das Fenster **{vaultConflictTitle}** zeigt beide Fassungen nebeneinander. Klicken Sie auf die, die gelten soll. Mit **{vaultConflictClose}** fragt Zelvano beim nächsten Start wieder.',
        },
        { heading: 'Das Primärgerät' },
        {
          text: 'Ein Gerät verwaltet die gemeinsamen Einstellungen. Es ist das erste, das den Arbeitsordner benutzt hat. Alle anderen fragt Zelvano einmal, ob sie diese Einstellungen übernehmen.',
        },
        {
          text: '{new:4.27} Drei Dinge dürfen Sie auf jedem Gerät ändern, und sie gelten danach überall: welche Tariftabellen und welche Arten der Parkschaden-Berechnung Sie anbieten, und die Reihenfolge der Bauteile.',
        },
        {
          text: 'Soll ein anderes Gerät die Einstellungen verwalten, klicken Sie dort bei **{deviceSectionTitle}** auf **{primaryDeviceClaimButton}**.',
        },
        {
          facts: [
            [
              'Auf allen gleich',
              'Logo, Bank und QR-Zahlteil, E-Mail-Vorlagen, Sprache der Dokumente, Mailserver ohne Passwort und der Fahrzeug-Scanner.',
            ],
            ['Zusammengeführt', 'Die Adressbücher: Was einer ergänzt, bekommen alle.'],
            ['Nur auf dem Gerät', 'Die Passwörter für E-Mails und die Listen der Techniker.'],
          ],
        },
        { heading: 'Ein Ordner, in dem schon etwas liegt' },
        {
          text: 'Wählen Sie einen Ordner mit Daten, fragt Zelvano, ob es ihn übernehmen soll. Es schreibt nichts darüber. Hat das Gerät schon einen eigenen Arbeitsordner mit Aufträgen, müssten Sie diese dafür aufgeben. Machen Sie vorher ein Komplettbackup.',
        },
        {
          tip: 'Am wenigsten Fragen gibt es, wenn an einem Auftrag immer nur ein Gerät arbeitet.',
        },
      ],
    },
    'data-device-gone': {
      title: 'Gerät gestohlen, oder jemand verlässt den Betrieb',
      search:
        'neuer laptop gestohlen diebstahl geklaut verloren gerät weg laptop handy tablet einbruch polizei mitarbeiter geht verlässt kündigung gekündigt austritt entlassen letzter arbeitstag passwort ändern sperren zugang altes gerät weitergeben verkaufen primärgerät weg',
      content: [
        {
          text: 'Auf dem Gerät liegen Kunden, Preise und Fotos. Gehen Sie die Schritte der Reihe nach durch; Ihre übrigen Geräte arbeiten dabei weiter.',
        },
        { heading: 'Ein Gerät ist gestohlen oder verloren' },
        {
          steps: [
            'Öffnen Sie auf einem anderen Gerät _{settings} › {settings.nav.speicher} › {deviceSectionTitle}_. Verwaltete das verlorene die Einstellungen, klicken Sie auf **{primaryDeviceClaimButton}**. Was Sie hier nie selbst eingetragen haben, kommt aus dem Arbeitsordner.',
            'Ändern Sie das Passwort des Servers oder Cloud-Dienstes, auf dem der Arbeitsordner liegt. Danach kommt das verlorene Gerät nicht mehr an neue Daten.',
            'Ändern Sie das Passwort Ihres E-Mail-Postfachs, und tragen Sie das neue in _{settings} › {settings.nav.email}_ ein.',
          ],
        },
        { heading: 'Jemand verlässt den Betrieb' },
        {
          steps: [
            'Leeren Sie sein Gerät, solange es da ist: ganz unten in _{settings} › {settings.nav.speicher}_ mit **{resetDataTitle}**. Kreuzen Sie **{resetDataAlsoEraseBackups}** an, aber nicht den Arbeitsordner: Ihn brauchen die anderen.',
            'Löschen Sie auch Komplettbackups, die noch unter den Downloads liegen, und leeren Sie den Papierkorb.',
            'Ändern Sie die Passwörter des Servers und des Postfachs, die er kannte.',
          ],
        },
        {
          note: 'Ein neues Gerät verbinden Sie wie in «{article:data-devices}». Den ganzen Umgang mit **{resetDataTitle}** zeigt «{article:data-reset}».',
        },
      ],
    },
    'data-export': {
      title: 'Daten für Buchhaltung und Steuer',
      search:
        'buchhaltung buchhalter treuhänder steuerberater finanzamt export exportieren excel csv datev buchungsstapel export-center offene debitoren wer schuldet rechnungsliste mwst-abrechnung umsatzsteuer voranmeldung steuererklärung jahresabschluss quartal erlöskonto forderungskonto 8400 1400 berater-nr mandanten-nr',
      content: [
        {
          text: 'Das **{exportCenter}** macht aus Ihren Rechnungen Tabellen, die Ihr Treuhänder oder Steuerberater direkt verwenden kann.',
        },
        { text: 'Sie öffnen es in _{settings} › {settings.nav.finanzen} › {exportCenter}_.' },
        { heading: 'Das Format' },
        {
          facts: [
            ['{exportFormatExcel}', 'Formatiert und mit Summen, zum Lesen und Drucken.'],
            [
              '{exportFormatCsv}',
              'Für andere Programme. Die Spalten trennt ein Semikolon; beim Einlesen wählen Sie UTF-8 (mit BOM).',
            ],
          ],
        },
        { heading: 'Was Sie bekommen' },
        {
          text: 'Jede Auswertung hat einen eigenen Knopf **{exportButton}**. Die Spalten nennen die Steuer so, wie sie in Ihrem Land heisst.',
        },
        {
          facts: [
            [
              '{exportOpenDebtorsYear}',
              'Was Kunden Ihnen am 31. Dezember des letzten Jahres schuldeten. Ein Datum brauchen Sie nicht.',
            ],
            ['{exportOpenDebtorsCustom}', 'Dasselbe für einen Zeitraum, den Sie wählen.'],
            [
              '{exportAllInvoices}',
              'Alle Rechnungen, Gutschriften mit einem Minus. Eine stornierte Rechnung bleibt an ihrem Tag stehen; am Tag der Stornierung zieht eine zweite Zeile sie wieder ab. Jede Währung hat ein eigenes Total.',
            ],
            [
              'Steuer',
              'Umsatz mit und ohne Steuer, die geschuldete Steuer und ein Blatt nach Art der Steuer. Nur in der Schweiz, in Deutschland und in Österreich.',
            ],
          ],
        },
        { heading: 'Der Zeitraum' },
        {
          text: '**{exportFrom}** und **{exportTo}** gelten für alles, was darunter steht. Gibt es in dieser Zeit nichts, sagt Zelvano «{exportNoData}» und macht keine Datei.',
        },
        { heading: 'DATEV, nur in Deutschland' },
        {
          text: 'Den Buchungsstapel für DATEV speichern Sie in _{settings} › {settings.nav.finanzen} › {datevExport}_ mit **{datevExportButton}**. Vier Angaben gehören dazu:',
        },
        {
          facts: [
            ['{datevBeraterNr}', 'Die Nummer Ihres Steuerberaters bei DATEV.'],
            ['{datevMandantenNr}', 'Ihre Nummer bei ihm.'],
            ['{datevKontoErloes}', 'Meist 8400.'],
            ['{datevKontoForderungen}', 'Meist 1400.'],
          ],
        },
        {
          text: 'Darin stehen zugestellte, bezahlte und gemahnte Rechnungen, Gutschriften und Quittungen, aber keine Entwürfe. Jedes Jahr bekommt eine eigene Datei. Eine neue ersetzt die früheren desselben Jahres.',
        },
        {
          warning:
            'Fragen Sie zuerst Ihren Steuerberater nach den Konten. Sind sie falsch, muss er jede Buchung von Hand ändern.',
        },
        {
          tip: 'Für die Steuer nehmen Sie die Auswertung der Steuer, für den Jahresabschluss **{exportOpenDebtorsYear}**.',
        },
      ],
    },
    'data-reset': {
      title: 'Platz schaffen und Daten löschen',
      search:
        'speicher voll speicherplatz platz knapp aufräumen alte pdf löschen pdf-archiv schnappschüsse aufbewahrung aufbewahrungsfrist 10 jahre verwaiste fotos foto-qualität alle daten löschen alles löschen zurücksetzen werkseinstellungen neu anfangen von vorne demodaten entfernen computer verkaufen weitergeben delete all data',
      content: [
        {
          text: 'In _{settings} › {settings.nav.speicher}_ sehen Sie, wie voll der Speicher ist, und räumen auf. Ganz unten löschen Sie alles.',
        },
        { heading: 'Wenn der Platz knapp wird' },
        {
          text: '**{storageUsageTitle}** zeigt, wie viel belegt ist und wie viel davon auf Fotos entfällt, die noch nicht im Arbeitsordner liegen.',
        },
        {
          facts: [
            [
              'Ab {figure:storageFilling}',
              'Ein gelber Hinweis rät Ihnen, alte Aufträge zu archivieren.',
            ],
            [
              'Ab {figure:storageFull}',
              'Ein roter Hinweis sagt, was jetzt hilft: Haben Sie noch keinen Arbeitsordner, richten Sie einen ein. Sonst archivieren Sie alte Aufträge oder sichern sie.',
            ],
          ],
        },
        {
          text: 'Kleinere Fotos brauchen weniger Platz: **{storageManagePhotoQualityLink}** führt zur Einstellung. Fotos, deren Rapport es nicht mehr gibt, zählt die **{diagnoseTitle}** im Tab {settings.nav.support}.',
        },
        { heading: '{pdfArchiv}' },
        {
          text: 'Zelvano behält jedes PDF genau so, wie Ihr Kunde es bekommen hat. Das Archiv nennt Anzahl, Grösse und das älteste. Das Gesetz verlangt, dass Sie solche Papiere 10 Jahre aufbewahren. Die PDFs im Ordner `Rechnungen` sind kein Ersatz: Sie entstehen bei jeder Änderung neu.',
        },
        { heading: 'Alte PDFs löschen' },
        {
          text: 'Reicht der Platz im Arbeitsordner nicht, entfernen Sie die ältesten Dateien aus dem Archiv.',
        },
        {
          text: 'Eintrag und Prüfsumme bleiben immer stehen. Das PDF selbst ist danach weg.',
        },
        {
          facts: [
            [
              '{snapshotRetentionLabel}',
              'Am Anfang aus. Wählen Sie 12 oder 24 Monate, 5 oder 10 Jahre, löscht Zelvano jede Woche, was älter ist. Klären Sie vorher, wie lange Sie die PDFs aufbewahren müssen.',
            ],
            [
              '{snapshotSweepButton}',
              'Löscht sofort und sagt, wie viel Platz frei wurde. Solange oben nichts gewählt ist, trifft es nur Dateien, die älter als 10 Jahre sind.',
            ],
            [
              'Mehrere Geräte',
              'Jedes räumt den gemeinsamen Ordner auf, wenn es für es an der Zeit ist.',
            ],
          ],
        },
        { heading: '{resetDataTitle}' },
        {
          text: 'Damit beginnen Sie wieder ganz von vorne, zum Beispiel bevor Sie den Computer weitergeben.',
        },
        {
          steps: [
            'Öffnen Sie ganz unten im Tab **{resetDataTitle}**. Sollen auch die Dateien weg, kreuzen Sie **{resetDataAlsoEraseFolder}** an, und für die Sicherungen ausserhalb davon **{resetDataAlsoEraseBackups}**; am Anfang ist beides nicht der Fall.',
            'Tippen Sie von Hand [{figure:resetPhrase}]. Erst dann lässt sich **{resetDataButton}** anklicken. Danach beginnt Zelvano leer.',
          ],
        },
        {
          facts: [
            [
              '{resetDataWhatLabel}',
              'Alle Dokumente und Kontakte, die Einstellungen, der Verlauf, das ganze Protokoll und die Angaben zu den Fotos.',
            ],
            [
              '{resetDataKeptLabel}',
              'Die Dateien im Arbeitsordner, ausser Sie haben das Kästchen angekreuzt.',
            ],
          ],
        },
        {
          warning: 'Machen Sie zuerst ein Komplettbackup. Was gelöscht ist, holt niemand zurück.',
        },
        {
          warning:
            'Liegt der Arbeitsordner auf einem NAS, verlieren mit dem Kästchen auch alle anderen Geräte ihre Daten, sobald sie das nächste Mal abgleichen.',
        },
      ],
    },
  },
})
