/*
 * Holds the French help on the analytics page as data, built like the other help sections:
 * articles under fixed ids, with search words beside the visible blocks. The articles lead from
 * the key figures through the filters and the page's sections to the pay of each technician, and
 * the third links to the last by its id. The German section is imported as a type alone and serves
 * translateSection as the pattern. Labels of the program appear as braced names, so that a renamed
 * button or heading need not be changed in this text.
 */
import { translateSection } from '../articleTexts'
import type { analytics as german } from '../de/analytics'

/**
 * Some counts are typed into headings and must follow their lists: seven key figures and seven
 * sections. The rules for shares have an order: an amount entered by hand (†) comes before
 * assigned parts (‡), and these before equal shares. For a job worth 900 with three technicians,
 * each gets 300; if one is set to 500, 400 remain for the other two. Pay for removing and
 * refitting parts counts 10 AW as an hour, so 25 AW at 80 an hour and 50 % come to 2.5 × 80 × 0.5
 * = 100. H and P are explained because they stay the same in all languages.
 */
export const analytics = translateSection<typeof german>()({
  title: '{analytics}',
  articles: {
    'analytics-overview': {
      title: 'Ce que signifient les chiffres clés',
      search:
        'chiffres clés indicateurs chiffres statistique statistiques analyse chiffre d’affaires combien gagné paiements reçus argent reçu créances ouvertes à recevoir moyenne valeur du mandat délai de paiement quand les clients paient conversion taux accepté vide pas de données serveur',
      content: [
        {
          text: 'L’onglet **{analytics}** tire des chiffres de vos rapports et factures : ce que vous avez facturé, ce qui reste ouvert et à quelle vitesse les clients paient.',
        },
        {
          warning:
            'Zelvano calcule tout cela sur votre appareil, avec les données qui s’y trouvent. Rien ne part vers un serveur pour cela.',
        },
        { heading: 'Les sept cases du haut' },
        {
          facts: [
            [
              '{analyticsKpiReceived}',
              '{new:4.27} Ce qui est vraiment arrivé pour des factures. Si une assurance paie trop, cela compte ici, mais pas dans le chiffre d’affaires. Les chiffres correspondent ainsi aux tableaux pour la TVA. Les quittances ne comptent pas.',
            ],
            [
              '{analyticsKpiOutstanding}',
              '{new:4.27} Ce que les clients doivent encore, après les paiements partiels et les passages en perte. Le même total figure au-dessus de la liste des factures.',
            ],
            [
              '{analyticsKpiRevenue}',
              'Ce que vous avez facturé pendant la période, une ligne par monnaie. Peu importe si c’est déjà payé.',
            ],
            ['{analyticsKpiAvgJob}', 'Ce qu’un mandat rapporte en moyenne.'],
            ['{analyticsKpiPaidJobs}', 'Combien de mandats sont payés, aussi en pourcentage.'],
            ['{analyticsKpiLeadTime}', 'Combien de jours les clients mettent en moyenne.'],
            ['{analyticsKpiConversion}', 'Combien de mandats sont devenus une facture.'],
          ],
        },
        {
          text: 'Si vous n’avez pas encore de rapports ni de factures, la page reste vide. Elle ne montre alors pas de zéros.',
        },
      ],
    },
    'analytics-filters': {
      title: 'Choisir la période et les filtres',
      search:
        'période filtre filtres filtrer date du au mois trimestre cette année année passée 30 derniers jours 90 jours 12 mois monnaie région grêle dommages parking type de dommage limiter comparer francs euro additionner',
      content: [
        {
          text: 'Ce que vous choisissez dans la barre du haut vaut pour tous les chiffres de la page.',
        },
        {
          facts: [
            ['{analyticsDateRange_all}', 'Tout ce que vous avez saisi jusqu’ici.'],
            ['{analyticsDateRange_ytd}', 'Depuis le 1er janvier.'],
            ['{analyticsDateRange_last12m}', 'Une année en arrière à partir d’aujourd’hui.'],
            ['{analyticsDateRange_last90d}', 'Environ un trimestre.'],
            ['{analyticsDateRange_last30d}', 'Environ un mois.'],
            [
              '{analyticsDateRange_custom}',
              'Vous choisissez vous-même le premier et le dernier jour.',
            ],
          ],
        },
        {
          text: 'À côté, vous choisissez la monnaie, la région et le type de dommage, donc grêle ou parking. La monnaie et la région n’apparaissent que si vous travaillez vraiment avec plusieurs.',
        },
        {
          warning:
            'Zelvano n’additionne jamais des montants en monnaies différentes. Les francs, les euros et les dollars ont chacun leur ligne.',
        },
        {
          tip: 'Cliquez sur une ligne, par exemple sur un client en retard. Vous voyez alors tout de suite ses factures.',
        },
      ],
    },
    'analytics-sections': {
      title: 'Les sept sections',
      search:
        'sections blocs diagramme graphique chiffre d’affaires mensuel trésorerie cash-flow meilleurs clients top clients assurances clients en retard entonnoir conversion tailles des bosses pièces les plus fréquentes marques de voitures rabais marge sous-traitants donneurs d’ordre réorganiser déplacer ordre replier section manque',
      content: [
        {
          text: 'Chaque section répond à une question sur votre atelier. Sans données, elle n’apparaît pas. Si vous travaillez seul, vous ne voyez donc pas de cases vides.',
        },
        {
          facts: [
            [
              '{analyticsRevenueTitle}',
              'Le chiffre d’affaires de chaque mois en barres, les factures ouvertes selon leur âge et les cinq clients qui tardent le plus à payer.',
            ],
            [
              '{analyticsCustomersTitle}',
              'Vos meilleurs clients avec leur dernier mandat, les assurances les plus importantes et la répartition entre entreprises, particuliers et assurances.',
            ],
            [
              '{analyticsFunnelTitle}',
              'Comment les mandats deviennent des factures et les factures des paiements, avec le taux de chaque étape.',
            ],
            [
              '{analyticsOperationsTitle}',
              'La valeur des mandats par type de dommage, la taille des bosses, les éléments et les marques les plus fréquents, et ce que les rabais vous coûtent.',
            ],
            [
              '{analyticsTeamTitle}',
              'Ce que chaque technicien a fait et ce que cela lui rapporte. Plus de détails sous «{article:analytics-team}».',
            ],
            [
              '{analyticsSubTitle}',
              'Seulement si vous confiez des mandats : rémunération, marge, ce qui est payé, ce qui est ouvert et le temps jusqu’au paiement, pour chaque entreprise. Ce qu’elle a annoncé elle-même figure sur sa propre ligne.',
            ],
            [
              '{analyticsAufTitle}',
              'Seulement si vous travaillez pour d’autres entreprises : combien de mandats vous avez reçus de chacune, et combien sont terminés, facturés et payés.',
            ],
          ],
        },
        {
          tip: 'Avec **{analyticsArrange}** en haut à droite, vous glissez les sections avec {icon:drag} dans l’ordre qui vous convient. **{analyticsArrangeDone}** y met fin, **{analyticsLayoutReset}** rétablit l’ordre habituel. Un clic sur un titre replie ou déplie la section. Tout cela ne vaut que pour cet appareil.',
        },
      ],
    },
    'analytics-team': {
      title: 'Ce que chaque technicien a gagné',
      search:
        'technicien salaire salaires décompte de salaire rémunération bonus prime commission verser versé marquer comme payé employé collaborateur performance chiffre d’affaires par technicien répartir valeur du mandat part modifier adapter deux techniciens dé-/montage aw copier excel semaine salaire horaire monteur',
      content: [
        {
          text: 'La section **{analyticsTeamTitle}** montre ce que chaque technicien a fait et ce qui lui revient. C’est la base pour les salaires et les primes.',
        },
        { heading: 'Comment le chiffre d’affaires se répartit' },
        {
          text: 'La valeur de chaque mandat, après rabais et sans TVA, se répartit entre les techniciens débosseleurs indiqués pour le véhicule. Cette valeur mesure donc le travail et non les factures ; **{analyticsCustomersTitle}** montre leurs montants entiers.',
        },
        {
          text: 'Si personne ne figure dans le mandat, il compte pour l’utilisateur principal. C’est la personne dont le prénom et le nom figurent dans _{settings} › {settings.nav.betrieb} › {unternehmensdaten}_. Seuls comptent les rapports de travail terminés, à la date qui figure dans la liste, sans ceux qui sont archivés.',
        },
        { heading: 'Les mandats d’un technicien' },
        {
          text: 'Cliquez sur un nom pour voir ses mandats. Un clic sur l’un d’eux ouvre l’aperçu du rapport ; vous pouvez aussi l’y imprimer.',
        },
        {
          facts: [
            [
              'Chaque ligne',
              'Date, entreprise, marque, type, immatriculation ou numéro de châssis et valeur du mandat.',
            ],
            ['H et P', 'Grêle («Hagel») et dommages parking, dans toutes les langues.'],
            ['Étoile *', 'Plusieurs techniciens se partagent le mandat.'],
            [
              '{analyticsRrWorkload}',
              'Ceux qui démontent et remontent des pièces ont leur propre tableau. Il montre des AW au lieu d’un montant, car la valeur du mandat va entièrement à ceux qui débossellent.',
            ],
          ],
        },
        { heading: 'Rémunération et «{techJobsColPaid}» {new:4.26}' },
        {
          text: 'Ceux qui débossellent reçoivent un pourcentage de leur part. Ceux qui démontent et remontent des pièces reçoivent AW × taux horaire × pourcentage ; 10 AW font une heure. Les deux se règlent dans _{settings} › {settings.nav.team}_. Tant que rien n’y est saisi, un trait figure ici.',
        },
        {
          text: 'Quand vous avez versé l’argent d’un mandat, cochez-le sous **{techJobsColPaid}**. En bas, vous voyez alors ce qui manque encore. Si du travail s’ajoute plus tard, la ligne indique le reste ; un clic sur la case le note aussi comme payé. Cette colonne n’existe pas pour l’utilisateur principal : il ne se paie pas lui-même.',
        },
        { heading: 'Modifier une part à la main' },
        {
          steps: [
            'Dans la ligne, cliquez sur la valeur du mandat.',
            'Saisissez le montant et appuyez sur [Enter].',
            'Les autres techniciens reçoivent le reste. Le total du mandat ne change pas.',
            'Le signe † montre que quelqu’un a modifié la part.',
            'Pour partager de nouveau à parts égales, cliquez encore une fois sur la valeur, puis sur {icon:undo}. Le † disparaît.',
          ],
        },
        {
          text: 'Ce montant s’entend lui aussi après rabais et sans TVA. Zelvano retient la proportion : si le rapport change, toutes les parts changent avec lui. Le dé-/montage se partage toujours à parts égales.',
        },
        {
          text: 'Si vous avez attribué des éléments dans le mandat grêle, c’est cette répartition qui compte. Le signe ‡ le montre. Un montant saisi à la main est prioritaire, et {icon:undo} ramène aux éléments. Les parts ne sont égales que sans attribution.',
        },
        { heading: 'Mandats avec d’autres entreprises' },
        {
          warning:
            'Les mandats confiés, reçus ou exécutés comme sous-traitant ne comptent pas pour les techniciens débosseleurs, car leur rapport indique le prix complet pour le client. Leur argent figure sous **{analyticsSubTitle}** et **{analyticsAufTitle}**. Le tableau du dé-/montage les contient.',
        },
        { heading: 'Transmettre la liste' },
        {
          text: '**{copy}** en haut à droite prend toute la liste. Dans un e-mail, vous la collez comme tableau, dans Excel comme chiffres. **{techJobsGroupByWeek}** donne à chaque semaine un titre et un total, et avec {icon:copy}, vous copiez une seule semaine.',
        },
      ],
    },
  },
})
