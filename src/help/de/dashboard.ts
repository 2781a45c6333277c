/*
 * Builds the German help section for the dashboard by passing one nested object literal to
 * writeSection and exporting the result. Each article pairs a title and a lowercase string of
 * search words with an ordered list of content blocks, and a block's key (text, facts, heading,
 * tip or warning) says what kind of passage it holds. The array order is the reading order: a
 * heading has no link to the blocks after it, so moving one without the other changes what it
 * introduces. Interface labels are written as names in braces, while the sentences around them are
 * plain German.
 */
import { writeSection } from '../articleTexts'

/**
 * Headings and list names reuse the same brace names in both articles, such as {dashInArbeit} and
 * {markCompleted}, so a renamed label has to change in each place. The waiting period for unbilled
 * jobs comes from {figure:unbilledDays}, but the five rows per list and the 7 days of the backup
 * notice are typed into the prose, the latter also into the search words, and need editing by
 * hand. The overdue tip describes a strict comparison: with a 30-day term, day 30 after delivery
 * is still on time and day 31 is overdue. The invoice's own term comes first, then the customer's,
 * then the usual one.
 */
export const dashboard = writeSection({
  title: '{dashboard}',
  articles: {
    'dashboard-overview': {
      title: 'Was das Dashboard zeigt',
      search:
        'dashboard startseite übersicht start kacheln zahlen neue aufträge in arbeit überfällig zugestellt offen fertig nicht verrechnet vergessen zu verrechnen frist zahlungsfrist wer hat nicht bezahlt sortieren gemischt backup sicherung hinweis gelb 7 tage heute was ist zu tun',
      content: [
        {
          text: 'Das Dashboard sagt, was heute zu tun ist: welche Wagen warten, welche in Arbeit sind und wer noch nicht bezahlt hat. Ein Klick auf eine Zahl öffnet die Liste mit genau diesen Dokumenten.',
        },
        {
          facts: [
            [
              '{dashNeueAuftraege}',
              'Rapporte für Hagel und Parkschäden mit dem Status **{statusNeu}**.',
            ],
            ['{dashInArbeit}', 'Rapporte, an denen gearbeitet wird.'],
            [
              '{dashRechnungenZugestellt}',
              'Rechnungen, die der Kunde hat und die noch offen sind. Bezahlte, stornierte und gutgeschriebene zählen nicht.',
            ],
            [
              '{dashUnbilled}',
              'Fertige Aufträge, die seit Tagen ohne Rechnung und Quittung daliegen. Die Zahl ist orange und steht nur da, wenn es solche gibt. Ein Entwurf gilt schon als Rechnung. In der Liste tragen dieselben Aufträge die Marke {mark:unbilled}.',
            ],
            [
              '{dashOverdue}',
              'Rechnungen, deren Zahlungsfrist vorbei ist. Die Zahl ist rot und steht nur da, wenn es solche gibt.',
            ],
          ],
        },
        {
          text: 'Nach wie vielen Tagen Zelvano an einen fertigen Auftrag erinnert, bestimmen Sie in _{settings} › {settings.nav.finanzen} › {settings.terms}_. Am Anfang sind es {figure:unbilledDays}; bei 0 erinnert es sofort.',
        },
        {
          tip: 'Überfällig ist eine Rechnung, wenn seit der Zustellung mehr Tage vergangen sind, als die Frist erlaubt. Es zählt die Frist, mit der sie ausgestellt wurde, sonst die des Kunden, sonst Ihre übliche. Ändern Sie die übliche später, verschiebt sich bei alten Rechnungen nichts.',
        },
        { heading: 'Die drei Listen' },
        {
          facts: [
            [
              '{dashNeueAuftraege}',
              'Die nächsten fünf, mit Reparaturdatum, Kunde, Fahrzeug, Kennzeichen, Art und Rapportnummer.',
            ],
            [
              '{dashInArbeit}',
              'Bis zu fünf. Mit **{markCompleted}** am Ende der Zeile schliessen Sie den Auftrag ab.',
            ],
            [
              '{dashRechnungenZugestellt}',
              'Bis zu fünf. Überfällige sind rot markiert. Umfasst eine Rechnung mehrere Wagen, steht beim Fahrzeug **{dashGemischt}**.',
            ],
          ],
        },
        {
          text: 'Aufträge sortieren Sie mit einem Klick auf **{dashRepDatum}**, **{datum}** oder **{rapportNr}**; ein zweiter Klick dreht die Reihenfolge um. Ein Klick auf eine Zeile führt zum Dokument in seiner Liste.',
        },
        {
          warning:
            'Steht oben ein gelber Hinweis, ist die letzte automatische Sicherung älter als 7 Tage. Geht jetzt etwas verloren, fehlt die Arbeit dieser Tage. Klicken Sie auf den Hinweis und dann auf **{autoBackupManualButton}**.',
        },
      ],
    },
    'dashboard-actions': {
      title: 'Was Sie direkt auf dem Dashboard erledigen',
      search:
        'erledigt knopf abschliessen fertig melden auftrag beenden rückgängig delegation delegationen offene übergeben subunternehmer sub übersicht wie viel schulde ich offen bezahlt firma laufende aufträge entfernen kreuz',
      content: [
        {
          text: 'Drei Dinge gehen hier, ohne dass Sie einen Auftrag öffnen: Arbeiten abschliessen, übergebene Kunden im Auge behalten und sehen, was Sie Subunternehmern schulden.',
        },
        { heading: 'Einen Auftrag abschliessen' },
        {
          text: 'Klicken Sie bei **{dashInArbeit}** auf **{markCompleted}**. Der Auftrag verschwindet aus der Liste und ist bereit zum Verrechnen. War es der falsche, hilft **{vaultScanUndo}** in der Meldung unten.',
        },
        {
          tip: 'So haken Sie am Abend mehrere fertige Wagen in wenigen Sekunden ab.',
        },
        { heading: '{subOpenDelegationsTitle}' },
        {
          text: 'Hier stehen Kunden, die Sie einem Subunternehmer übergeben haben und für die es noch keinen Rapport gibt: Name, Betrieb und der Tag, an dem Sie die Datei gesendet haben. Kommt der fertige Auftrag zurück, verschwindet der Eintrag von selbst. Mit {icon:dismiss} entfernen Sie ihn von Hand.',
        },
        { heading: '{subcontractorSummary}' },
        {
          text: 'Ganz unten hat jeder Subunternehmer eine Zeile. Ein Klick darauf zeigt alle seine Aufträge, mit Rapportnummer, Kunde, Fahrzeug und Betrag.',
        },
        {
          facts: [
            [
              '{subJobsInProgress}, {subJobsCompleted}',
              'Wie viele Aufträge er in Arbeit hat und wie viele fertig sind.',
            ],
            [
              '{subAmountOwed}',
              'Was Sie ihm für fertige Arbeit noch schulden. Franken und Euro stehen getrennt.',
            ],
            ['{subAmountPaid}', 'Was er schon bekommen hat.'],
          ],
        },
      ],
    },
  },
})
