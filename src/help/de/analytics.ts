/*
 * Builds the German help section on business figures by passing one object literal to writeSection
 * and exporting the result. The articles run from the meaning of the figures, through filters and
 * page sections, to the split of revenue and pay between technicians. Each article pairs a title
 * and a search string with content, a flat list of one-key blocks, so a heading governs the blocks
 * after it by position alone. Names in braces stand in the text where labels, icons or article
 * links belong, and the sections article points to the technician article through its key.
 */
import { writeSection } from '../articleTexts'

/**
 * Counts in the prose are typed by hand: the seven fields and seven sections must match the pairs
 * in their facts lists. Renaming analytics-team also means changing the article reference in
 * analytics-sections. The pay text counts 10 AW as one hour, so 25 AW at an hourly rate of 80 and
 * 50 percent give 2.5 × 80 × 0.5 = 100. Shares follow a precedence: manual amount, then assigned
 * parts, then equal split. A manual 600 of 1000 leaves 400 for a second technician; since the
 * ratio is kept, a job raised to 1200 gives 720 and 480.
 */
export const analytics = writeSection({
  title: '{analytics}',
  articles: {
    'analytics-overview': {
      title: 'Was die Kennzahlen bedeuten',
      search:
        'kennzahlen zahlen statistik auswertung umsatz wie viel verdient zahlungseingänge geld eingegangen offene forderungen ausstehend durchschnitt auftragswert zahlungsdauer wann zahlen kunden conversion quote angenommen leer keine daten server',
      content: [
        {
          text: 'Der Tab **{analytics}** macht aus Ihren Rapporten und Rechnungen Zahlen: was Sie verrechnet haben, was noch offen ist und wie schnell Kunden zahlen.',
        },
        {
          warning:
            'Zelvano rechnet das alles auf Ihrem Gerät aus, mit den Daten, die hier liegen. Dafür geht nichts an einen Server.',
        },
        { heading: 'Die sieben Felder oben' },
        {
          facts: [
            [
              '{analyticsKpiReceived}',
              '{new:4.27} Was auf Rechnungen wirklich eingegangen ist. Zahlt eine Versicherung zu viel, zählt das hier mit, beim Umsatz aber nicht. So stimmen die Zahlen mit den Tabellen für die Steuer überein. Quittungen zählen nicht.',
            ],
            [
              '{analyticsKpiOutstanding}',
              '{new:4.27} Was Kunden noch schulden, nach Teilzahlungen und Abschreibungen. Das gleiche Total steht über der Liste der Rechnungen.',
            ],
            [
              '{analyticsKpiRevenue}',
              'Was Sie im Zeitraum verrechnet haben, für jede Währung eine Zeile. Es spielt keine Rolle, ob es schon bezahlt ist.',
            ],
            ['{analyticsKpiAvgJob}', 'Was ein Auftrag im Durchschnitt einbringt.'],
            ['{analyticsKpiPaidJobs}', 'Wie viele der Aufträge bezahlt sind, auch in Prozent.'],
            ['{analyticsKpiLeadTime}', 'Wie viele Tage Kunden im Durchschnitt brauchen.'],
            ['{analyticsKpiConversion}', 'Aus wie vielen Aufträgen eine Rechnung wurde.'],
          ],
        },
        {
          text: 'Haben Sie noch keine Rapporte und Rechnungen, bleibt die Seite leer. Sie zeigt dann keine Nullen.',
        },
      ],
    },
    'analytics-filters': {
      title: 'Zeitraum und Filter wählen',
      search:
        'zeitraum filter filtern datum von bis monat quartal dieses jahr letztes jahr letzte 30 tage 90 tage 12 monate währung region hagel parkschaden schadenart eingrenzen vergleichen franken euro zusammenzählen',
      content: [
        {
          text: 'Was Sie in der Leiste oben wählen, gilt für alle Zahlen der Seite.',
        },
        {
          facts: [
            ['{analyticsDateRange_all}', 'Alles, was Sie je erfasst haben.'],
            ['{analyticsDateRange_ytd}', 'Seit dem 1. Januar.'],
            ['{analyticsDateRange_last12m}', 'Von heute ein Jahr zurück.'],
            ['{analyticsDateRange_last90d}', 'Ungefähr ein Quartal.'],
            ['{analyticsDateRange_last30d}', 'Ungefähr ein Monat.'],
            ['{analyticsDateRange_custom}', 'Sie wählen selbst den ersten und den letzten Tag.'],
          ],
        },
        {
          text: 'Daneben wählen Sie Währung, Region und Art des Schadens, also Hagel oder Parkschaden. Währung und Region stehen nur da, wenn Sie wirklich mit mehreren arbeiten.',
        },
        {
          warning:
            'Beträge in verschiedenen Währungen zählt Zelvano nie zusammen. Franken, Euro und Dollar haben je eine eigene Zeile.',
        },
        {
          tip: 'Klicken Sie auf eine Zeile, zum Beispiel auf einen überfälligen Kunden. Sie sehen dann gleich seine Rechnungen.',
        },
      ],
    },
    'analytics-sections': {
      title: 'Die sieben Abschnitte',
      search:
        'abschnitte blöcke diagramm monatsumsatz cashflow beste kunden top kunden versicherungen überfällige kunden trichter konversion dellengrössen häufigste teile fahrzeugmarken rabatt marge subunternehmer auftraggeber anordnen verschieben reihenfolge einklappen abschnitt fehlt',
      content: [
        {
          text: 'Jeder Abschnitt beantwortet eine Frage zu Ihrem Betrieb. Gibt es dazu keine Daten, fehlt er. Wer allein arbeitet, sieht also keine leeren Kästen.',
        },
        {
          facts: [
            [
              '{analyticsRevenueTitle}',
              'Der Umsatz jedes Monats als Balken, offene Rechnungen nach ihrem Alter und die fünf Kunden, die am längsten nicht zahlen.',
            ],
            [
              '{analyticsCustomersTitle}',
              'Ihre besten Kunden mit dem letzten Auftrag, die wichtigsten Versicherungen und wie sich Firmen, Private und Versicherungen aufteilen.',
            ],
            [
              '{analyticsFunnelTitle}',
              'Wie aus Aufträgen Rechnungen und aus Rechnungen Zahlungen werden, mit der Quote jeder Stufe.',
            ],
            [
              '{analyticsOperationsTitle}',
              'Der Wert der Aufträge nach Art des Schadens, die Grösse der Dellen, die häufigsten Bauteile und Marken und was Rabatte Sie kosten.',
            ],
            [
              '{analyticsTeamTitle}',
              'Was jeder Techniker geleistet hat und dafür bekommt. Mehr dazu: «{article:analytics-team}».',
            ],
            [
              '{analyticsSubTitle}',
              'Nur wenn Sie Aufträge weitergeben: Vergütung, Marge, was bezahlt und was offen ist und wie lange es bis zur Zahlung dauert, für jeden Betrieb. Was er selbst berichtet hat, steht in einer eigenen Zeile.',
            ],
            [
              '{analyticsAufTitle}',
              'Nur wenn Sie für andere Betriebe arbeiten: wie viele Aufträge Sie von jedem bekommen, erledigt, verrechnet und bezahlt bekommen haben.',
            ],
          ],
        },
        {
          tip: 'Mit **{analyticsArrange}** oben rechts ziehen Sie die Abschnitte an {icon:drag} in Ihre Reihenfolge. **{analyticsArrangeDone}** beendet das, **{analyticsLayoutReset}** stellt die übliche wieder her. Ein Klick auf einen Titel klappt den Abschnitt zu oder auf. All das gilt nur für dieses Gerät.',
        },
      ],
    },
    'analytics-team': {
      title: 'Was jeder Techniker verdient hat',
      search:
        'techniker lohn lohnabrechnung vergütung bonus provision auszahlen ausbezahlt bezahlt markieren mitarbeiter leistung umsatz pro techniker aufteilen auftragswert anteil ändern anpassen zwei techniker de-/montage aw kopieren excel woche kalenderwoche stundenlohn monteur',
      content: [
        {
          text: 'Der Abschnitt **{analyticsTeamTitle}** zeigt, was jeder Techniker gearbeitet hat und was ihm dafür zusteht. Er ist die Grundlage für Löhne und Prämien.',
        },
        { heading: 'Wie sich der Umsatz verteilt' },
        {
          text: 'Der Wert jedes Auftrags, nach dem Rabatt und ohne Steuer, wird auf die Ausbeul-Techniker verteilt, die beim Fahrzeug stehen. Er misst also die Arbeit und nicht die Rechnungen; deren ganze Beträge zeigt **{analyticsCustomersTitle}**.',
        },
        {
          text: 'Steht im Auftrag niemand, zählt er für den Hauptbenutzer. Das ist, wer in _{settings} › {settings.nav.betrieb} › {unternehmensdaten}_ mit Vor- und Nachname eingetragen ist. Gezählt werden nur erledigte Arbeitsrapporte, an dem Datum, das in der Liste steht, und keine archivierten.',
        },
        { heading: 'Die Aufträge eines Technikers' },
        {
          text: 'Klicken Sie auf einen Namen, um seine Aufträge zu sehen. Ein Klick auf einen davon öffnet die Vorschau des Rapports; dort drucken Sie ihn auch.',
        },
        {
          facts: [
            [
              'Jede Zeile',
              'Datum, Firma, Marke, Typ, Kennzeichen oder Fahrgestellnummer und der Wert des Auftrags.',
            ],
            ['H und P', 'Hagel und Parkschaden, in jeder Sprache.'],
            ['Stern *', 'Mehrere Techniker teilen sich den Auftrag.'],
            [
              '{analyticsRrWorkload}',
              'Wer Teile ab- und anbaut, hat eine eigene Tabelle. Sie zeigt AW anstelle eines Betrags, denn der Wert des Auftrags geht ganz an die, die ausbeulen.',
            ],
          ],
        },
        { heading: 'Vergütung und «{techJobsColPaid}» {new:4.26}' },
        {
          text: 'Wer ausbeult, bekommt einen Prozentsatz seines Anteils. Wer Teile ab- und anbaut, bekommt AW × Stundenansatz × Prozentsatz; 10 AW sind eine Stunde. Beides steht in _{settings} › {settings.nav.team}_. Solange dort nichts eingetragen ist, steht hier ein Strich.',
        },
        {
          text: 'Haben Sie einen Auftrag ausbezahlt, kreuzen Sie ihn bei **{techJobsColPaid}** an. Unten steht dann, was noch fehlt. Kommt später Arbeit dazu, nennt die Zeile den Rest; ein Klick auf das Kästchen hält auch ihn als bezahlt fest. Beim Hauptbenutzer gibt es diese Spalte nicht: Er bezahlt sich nicht selbst.',
        },
        { heading: 'Einen Anteil von Hand ändern' },
        {
          steps: [
            'Klicken Sie in der Zeile auf den Wert des Auftrags.',
            'Tippen Sie den Betrag und drücken Sie [Enter].',
            'Die anderen Techniker bekommen den Rest. Das Total des Auftrags bleibt gleich.',
            'Das Zeichen † zeigt, dass jemand den Anteil geändert hat.',
            'Wollen Sie wieder gleichmässig teilen, klicken Sie noch einmal auf den Wert und dann auf {icon:undo}. Das † ist danach weg.',
          ],
        },
        {
          text: 'Auch dieser Betrag versteht sich nach dem Rabatt und ohne Steuer. Zelvano merkt sich das Verhältnis: Ändert sich der Rapport, ändern sich alle Anteile mit. Bei der De-/Montage wird immer gleichmässig geteilt.',
        },
        {
          text: 'Haben Sie im Hagel-Auftrag einzelne Bauteile zugewiesen, gilt diese Aufteilung. Das Zeichen ‡ zeigt es. Ein Betrag von Hand geht vor, und {icon:undo} führt zurück zu den Bauteilen. Gleichmässig geteilt wird nur ohne Zuweisung.',
        },
        { heading: 'Aufträge mit anderen Betrieben' },
        {
          warning:
            'Weitergegebene, erhaltene und als Subunternehmer erledigte Aufträge zählen bei den Ausbeul-Technikern nicht mit, denn ihr Rapport nennt den ganzen Preis für den Kunden. Ihr Geld steht bei **{analyticsSubTitle}** und **{analyticsAufTitle}**. Die Tabelle der De-/Montage enthält sie.',
        },
        { heading: 'Die Liste weitergeben' },
        {
          text: '**{copy}** oben rechts nimmt die ganze Liste mit. In einer E-Mail fügen Sie sie als Tabelle ein, in Excel als Zahlen. **{techJobsGroupByWeek}** gibt jeder Woche einen Titel und ein Total, und mit {icon:copy} kopieren Sie eine Woche allein.',
        },
      ],
    },
  },
})
