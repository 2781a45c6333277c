/*
 * Defines the German help section about who changed a document, which earlier states are kept and
 * how long the log is retained. Three articles go from reading the history, to versions and stored
 * PDFs, to archiving, exporting and checking the log. They build on each other: the first
 * introduces the log, the email history and the versions, the second expands on the versions, and
 * the third returns to the chained entries and explains what a reported break means. The whole
 * structure is one literal handed to writeSection when the module loads, with no state of its own.
 */
import { writeSection } from '../articleTexts'

/**
 * Two lists in audit-versions look alike but answer different questions. The nine trigger pairs
 * say when a version arises, and their wording matters: Bevor means the state before the action is
 * kept, Wenn ties the version to the event itself. The shorter list names the four moments when a
 * PDF is stored, so an ordinary edit or a recalculation appears only in the first. Keep the
 * spelled-out counts (dreierlei, zwei Reitern, vier Momenten, zwei Möglichkeiten) equal to the
 * entries that follow. Search strings hold words the articles never show, such as gutachter, so
 * rewording the content does not make them redundant.
 */
export const audit = writeSection({
  title: 'Verlauf und Nachweise',
  articles: {
    'audit-trail': {
      title: 'Wer hat wann was geändert?',
      search:
        'verlauf historie protokoll aktivitätsprotokoll uhr wer hat geändert wann wurde verschickt e-mail angekommen gesendet nachweis beweis nachvollziehen steueramt revision prüfer versicherung fragt manipulation fälschungssicher zeitstrahl details notiz audit',
      content: [
        {
          text: 'Zelvano schreibt zu jedem Dokument mit, wer es wann erstellt, geändert, verschickt oder storniert hat. Sie müssen dafür nichts einschalten. Aufbewahrt wird dreierlei:',
        },
        {
          facts: [
            [
              '{activityLog}',
              'Jede Handlung, zum Beispiel Erstellen, Bearbeiten, Senden, Stornieren und Archivieren. Dabei stehen Datum, Uhrzeit und wer sie ausgelöst hat.',
            ],
            [
              '{emailHistory}',
              'Jede verschickte E-Mail mit Empfänger und Zeit, und ob sie zugestellt wurde.',
            ],
            [
              '{documentVersions}',
              'Der Stand vor jeder wichtigen Änderung, mit dem PDF, das der Kunde damals bekam.',
            ],
          ],
        },
        { heading: 'Warum das Protokoll als Nachweis taugt' },
        {
          text: 'Jeder Eintrag ist mit dem vorherigen verkettet. Ändert jemand nachträglich einen Eintrag, passt die Kette nicht mehr zusammen, und eine Prüfung zeigt die Stelle.',
        },
        { heading: 'Wo Sie den Verlauf sehen' },
        {
          text: 'Öffnen Sie in der Zeile des Dokuments {icon:menu} und klicken Sie auf {icon:history} **{historie}**. Der Verlauf öffnet sich rechts, mit zwei Reitern:',
        },
        {
          facts: [
            [
              '{timelineStory}',
              'Die wichtigsten Schritte auf einem Zeitstrahl: erstellt, in Arbeit, erledigt, verrechnet, bezahlt.',
            ],
            [
              '{timelineDetails}',
              'Alles, auch zwischendurch Gespeichertes und Neuberechnungen. Hier stehen auch die E-Mails und die Versionen.',
            ],
          ],
        },
        {
          text: 'Die Farben auf dem Zeitstrahl: Grau heisst erstellt, Blau in Arbeit, {green:Grün} erledigt, verschickt oder bezahlt, {red:Rot} storniert. Zuoberst können Sie eine Notiz festhalten, etwa nach einem Telefongespräch.',
        },
      ],
    },
    'audit-versions': {
      title: 'Frühere Versionen und das PDF von damals',
      search:
        'version versionen v2 v3 früherer stand alte fassung vorher nachher pdf von damals was hat der kunde bekommen reklamation streit kürzung versicherung kürzt beweis überschrieben geändert nach versand original rapport rechnung wiederfinden',
      content: [
        {
          text: 'Ändern Sie ein Dokument, das schon verschickt ist, bleibt sein früherer Stand erhalten. Im Verlauf {icon:history} finden Sie unter **{timelineDetails}** › **{documentVersions}** jede Version.',
        },
        {
          text: 'In der Liste trägt das Dokument dann ein Zeichen: {mark:version}, später v3 und so weiter. Bei Aufträgen öffnet ein Klick darauf die Versionen.',
        },
        { heading: 'Wann eine Version entsteht' },
        {
          facts: [
            ['{versionTriggerSend}', 'Bevor das Dokument per E-Mail hinausgeht.'],
            ['{versionTriggerHandOut}', 'Wenn eine Rechnung gedruckt oder heruntergeladen wird.'],
            ['{versionTriggerEdit}', 'Bevor Sie ein verschicktes Dokument ändern.'],
            [
              '{versionTriggerStatus}',
              'Wenn der Status wechselt, zum Beispiel auf **{statusErledigt}**.',
            ],
            ['{versionTriggerCancel}', 'Bevor Sie eine Rechnung stornieren.'],
            ['{versionTriggerCreditNote}', 'Bevor Sie eine Gutschrift erstellen.'],
            ['{versionTriggerRecalc}', 'Bevor der Betrag neu berechnet wird.'],
            [
              '{versionTriggerCustomerApproval}',
              'Wenn der Kunde den Rapport auf dem Bildschirm unterschreibt.',
            ],
            [
              '{versionTriggerSyncMerge}',
              'Bevor die Änderung eines anderen Geräts übernommen wird.',
            ],
          ],
        },
        { heading: 'Das PDF von damals' },
        {
          text: 'Bei jedem Versand und bei jedem Abschluss bewahrt Zelvano das PDF so auf, wie es in diesem Moment war. Sie laden es bei der Version mit {icon:download} herunter. Dafür muss ein Arbeitsordner gewählt sein. Gelöscht wird es nur, wenn Sie das unter _{settings} › {settings.nav.speicher} › {pdfArchiv}_ einschalten.',
        },
        { text: 'Das geschieht in vier Momenten:' },
        {
          list: [
            'Sie senden einen Rapport, eine Rechnung, eine Gutschrift oder eine Abtretungserklärung per E-Mail.',
            'Ein Auftrag wechselt auf **{statusErledigt}** oder eine Rechnung auf **{statusRechnungZugestellt}**.',
            'Sie stornieren eine Rechnung.',
            'Sie erstellen eine Gutschrift.',
          ],
        },
        {
          tip: 'Reklamiert ein Kunde oder kürzt eine Versicherung den Betrag, antworten Sie mit diesem PDF. Es zeigt genau, was Sie verschickt haben.',
        },
      ],
    },
    'audit-retention': {
      title: 'Protokoll aufbewahren, exportieren und prüfen',
      search:
        'aufbewahrung aufbewahrungsfrist archiv archivieren 10 jahre gobd gebüv gesetz pflicht steuerprüfung steueramt steuerberater treuhänder revisor buchprüfung export json protokoll weitergeben kette prüfen bruch brüche versiegeln forensisches paket gutachter sachverständiger alte einträge verschwunden',
      content: [
        {
          text: 'Alte Einträge des Protokolls wandern von selbst in ein Archiv. So bleibt Zelvano schnell, und es geht nichts verloren.',
        },
        { heading: 'Wie lange Einträge hier bleiben' },
        {
          text: 'Die Dauer wählen Sie am Computer unter _{settings} › {settings.nav.speicher} › {auditRetentionTitle}_. Voreingestellt sind **{auditRetention24}**. Zur Wahl stehen auch {auditRetention12}, {auditRetention60}, {auditRetention120} und **{auditRetentionUnlimited}**. Das Archiv liegt als Dateien im Arbeitsordner und gehört damit zu dessen Sicherung.',
        },
        {
          text: 'Mit **{auditRetentionRunButton}** archivieren Sie sofort. Unter **{auditRetentionRestoreSection}** holen Sie einzelne Jahre zurück. Im Verlauf eines Dokuments zeigt der Haken **{auditRetentionShowArchived}** auch das Archiv.',
        },
        {
          warning:
            'Das Archiv zählt zur gesetzlichen Aufbewahrung: 10 Jahre nach GeBüV in der Schweiz und nach GoBD in Deutschland. Zelvano löscht daraus nichts. Geht aber der Arbeitsordner verloren, fehlt auch das Archiv. Sichern Sie deshalb immer den ganzen Arbeitsordner.',
        },
        { heading: 'Protokoll weitergeben' },
        {
          text: 'Verlangt Ihr Treuhänder oder ein Prüfer das Protokoll, klicken Sie unter _{settings} › {settings.nav.speicher} › {auditProtokoll}_ auf **{auditExport}**. Die Datei enthält das ganze Protokoll.',
        },
        { heading: 'Prüfen, ob alles unverändert ist' },
        {
          text: 'Klicken Sie auf derselben Karte auf **{chainCheckButton}**. Ist alles in Ordnung, steht da: «{chainAllValid}».',
        },
        {
          text: 'Einträge aus einem Backup oder von einem zweiten Gerät überspringt die Prüfung. Jeden Bruch, den sie sich nicht erklären kann, zeigt sie mit Datum, Dokument und Auslöser. Dann haben Sie zwei Möglichkeiten:',
        },
        {
          facts: [
            [
              '{chainForensicExport}',
              'Speichert den Eintrag, seine Nachbarn und das Dokument dazu in einer Datei. Damit kann ein Sachverständiger den Fall untersuchen.',
            ],
            [
              '{chainSealButton}',
              'Sie akzeptieren Brüche, die aus alten Backups oder vom Abgleich zwischen Geräten stammen. Spätere Änderungen werden weiterhin geprüft. Auch das Versiegeln steht danach im Protokoll.',
            ],
          ],
        },
      ],
    },
  },
})
