import { writeSection } from '../articleTexts'

export const dashboard = writeSection({
  title: '{dashboard}',
  articles: {
    'dashboard-overview': {
      title: 'Was die Startseite zeigt',
      search:
        'startseite dashboard übersicht start kacheln zahlen neue aufträge in arbeit überfällig zugestellt fertig nicht verrechnet vergessen frist zahlungsfrist sortieren backup hinweis heute was ist zu tun',
      content: [
        {
          text: 'Die Startseite sagt, was heute zu tun ist: welche Wagen warten, welche in Arbeit sind und wer noch nicht bezahlt hat. Ein Klick auf das Logo führt von überall hierher zurück.',
        },
        {
          facts: [
            ['{dashNeueAuftraege}', 'Rapporte mit dem Status «{statusNeu}».'],
            ['{dashInArbeit}', 'Rapporte, an denen gearbeitet wird.'],
            [
              '{dashRechnungenZugestellt}',
              'Zugestellte Rechnungen, auf denen noch etwas offen ist. Bezahlte, stornierte und gutgeschriebene zählen nicht.',
            ],
            [
              '{dashUnbilled}',
              'Fertige Aufträge, die seit einigen Tagen ohne Rechnung und Quittung daliegen. Die Zahl steht nur da, wenn es solche gibt. Ein Entwurf gilt als verrechnet. Nach wie vielen Tagen gewarnt wird, steht in _{settings} › {settings.nav.finanzen}_; bei 0 sofort.',
            ],
            [
              '{dashOverdue}',
              'Rechnungen, deren Zahlungsfrist vorbei ist. Auch diese Zahl steht nur da, wenn es solche gibt.',
            ],
          ],
        },
        {
          text: 'Ein Klick auf eine Zahl öffnet die Liste mit genau diesen Dokumenten.',
        },
      ],
    },
  },
})
