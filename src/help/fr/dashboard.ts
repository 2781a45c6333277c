/*
 * Holds the French help texts for the start page as one plain object, without logic of its own.
 * The object goes through translateSection, which is given the type of the German section, and the
 * result is exported. The German section is imported as a type, so that import disappears at build
 * time and brings no German wording into the running program. One article explains the counters
 * and lists, the other what can be done on the page itself. The strings leave here with their
 * brace tokens unresolved, so labels, figures and marks are filled in later.
 */
import { translateSection } from '../articleTexts'
import type { dashboard as german } from '../de/dashboard'

/**
 * The empty first call takes the German type as an explicit argument, and the function it returns
 * receives the French object. Headings are siblings of the blocks in `content`, so a block belongs
 * to a heading only by position: moved above 'Les trois listes', the second `facts` list would
 * read as more counters, because it reuses the same three labels. Each fact pairs a label with its
 * explanation. The threshold for finished jobs comes from {figure:unbilledDays}, but "cinq" and "7
 * jours" are typed out and must be edited by hand if those limits change. Typographic apostrophes
 * need no escaping inside the single-quoted strings.
 */
export const dashboard = translateSection<typeof german>()({
  title: '{dashboard}',
  articles: {
    'dashboard-overview': {
      title: 'Ce que montre le Dashboard',
      search:
        'dashboard page d’accueil tableau de bord aperçu vue d’ensemble chiffres nouveaux mandats en cours en retard remise ouvert terminé non facturé oublié à facturer délai délai de paiement qui n’a pas payé trier mixte sauvegarde message jaune 7 jours aujourd’hui que faire',
      content: [
        {
          text: 'Le Dashboard dit ce qu’il y a à faire aujourd’hui : quelles voitures attendent, lesquelles sont en réparation et qui n’a pas encore payé. Un clic sur un chiffre ouvre la liste avec exactement ces documents.',
        },
        {
          facts: [
            [
              '{dashNeueAuftraege}',
              'Les rapports pour la grêle et les dommages parking au statut **{statusNeu}**.',
            ],
            ['{dashInArbeit}', 'Les rapports sur lesquels on travaille.'],
            [
              '{dashRechnungenZugestellt}',
              'Les factures que le client a reçues et qui sont encore ouvertes. Les factures payées, annulées et créditées ne comptent pas.',
            ],
            [
              '{dashUnbilled}',
              'Les mandats terminés qui attendent depuis des jours sans facture ni quittance. Le chiffre est orange et n’apparaît que s’il y en a. Un brouillon compte déjà comme facture. Dans la liste, les mêmes mandats portent l’étiquette {mark:unbilled}.',
            ],
            [
              '{dashOverdue}',
              'Les factures dont le délai de paiement est passé. Le chiffre est rouge et n’apparaît que s’il y en a.',
            ],
          ],
        },
        {
          text: 'Vous réglez dans _{settings} › {settings.nav.finanzen} › {settings.terms}_ après combien de jours Zelvano vous signale un mandat terminé. Au départ, c’est {figure:unbilledDays} ; avec 0, il le signale tout de suite.',
        },
        {
          tip: 'Une facture est en retard quand le délai de paiement, compté depuis sa remise, est dépassé. C’est le délai fixé à l’émission qui compte ; à défaut, celui du client, sinon votre délai habituel. Si vous changez celui-ci plus tard, rien ne bouge pour les anciennes factures.',
        },
        { heading: 'Les trois listes' },
        {
          facts: [
            [
              '{dashNeueAuftraege}',
              'Les cinq prochains, avec la date de réparation, le client, le véhicule, l’immatriculation, le type et le numéro du rapport.',
            ],
            [
              '{dashInArbeit}',
              'Jusqu’à cinq. Avec **{markCompleted}** à la fin de la ligne, vous terminez le mandat.',
            ],
            [
              '{dashRechnungenZugestellt}',
              'Jusqu’à cinq. Celles en retard sont marquées en rouge. Si une facture comprend plusieurs voitures, le véhicule indique **{dashGemischt}**.',
            ],
          ],
        },
        {
          text: 'Vous triez les mandats d’un clic sur **{dashRepDatum}**, **{datum}** ou **{rapportNr}** ; un deuxième clic inverse l’ordre. Un clic sur une ligne mène au document dans sa liste.',
        },
        {
          warning:
            'Si un message jaune figure en haut, la dernière sauvegarde automatique a plus de 7 jours. Si vous perdez des données maintenant, il vous manquera le travail de ces jours-là. Cliquez sur le message, puis sur **{autoBackupManualButton}**.',
        },
      ],
    },
    'dashboard-actions': {
      title: 'Ce que vous faites directement sur le Dashboard',
      search:
        'terminé bouton terminer fini annoncer la fin clore un mandat annuler délégation délégations ouvertes confié sous-traitant sub aperçu combien je dois ouvert payé entreprise mandats en cours retirer croix',
      content: [
        {
          text: 'Trois choses se font ici sans ouvrir de mandat : terminer des mandats, garder un œil sur les clients confiés et voir ce que vous devez aux sous-traitants.',
        },
        { heading: 'Terminer un mandat' },
        {
          text: 'Sous **{dashInArbeit}**, cliquez sur **{markCompleted}**. Le mandat disparaît de la liste et peut être facturé. Si ce n’était pas le bon, cliquez sur **{vaultScanUndo}** dans le message en bas.',
        },
        {
          tip: 'Le soir, vous terminez ainsi plusieurs voitures en quelques secondes.',
        },
        { heading: '{subOpenDelegationsTitle}' },
        {
          text: 'Vous voyez ici les clients que vous avez confiés à un sous-traitant et pour lesquels il n’y a pas encore de rapport : le nom, l’entreprise et le jour où vous avez envoyé le fichier. Quand le mandat terminé revient, l’entrée disparaît toute seule. Avec {icon:dismiss}, vous la retirez à la main.',
        },
        { heading: '{subcontractorSummary}' },
        {
          text: 'Tout en bas, chaque sous-traitant a une ligne. Un clic dessus montre tous ses mandats, avec le numéro du rapport, le client, le véhicule et le montant.',
        },
        {
          facts: [
            [
              '{subJobsInProgress}, {subJobsCompleted}',
              'Combien de mandats il a en cours et combien sont terminés.',
            ],
            [
              '{subAmountOwed}',
              'Ce que vous lui devez encore pour le travail terminé. Les francs et les euros sont séparés.',
            ],
            ['{subAmountPaid}', 'Ce qu’il a déjà reçu.'],
          ],
        },
      ],
    },
  },
})
