/*
 * Holds the French help texts on entering and pricing a job: the job window, hail by the various
 * price tables or the Australian methods, parking damage, splitting work among technicians,
 * photos, PDF import, scanning and keyboard entry. As with the documents section, one object typed
 * against its German counterpart goes through translateSection and is exported. Articles point to
 * one another by id through {article:…}, so ids work as link targets as well as keys. Many amounts
 * and percentages are {figure:…} placeholders, while others are typed directly into the sentences
 * and have to be kept right by hand.
 */
import { translateSection } from '../articleTexts'
import type { estimates as german } from '../de/estimates'

/**
 * Renaming an article id breaks links: estimates-forms refers to estimates-au-hail and
 * estimates-park, and estimates-hail to keyboard-grid, which lacks the usual prefix. Counts in
 * prose must match their lists: "14 éléments fixes" equals the panelMap entries without caption,
 * "cinq méthodes" and "Six façons" the rows of their facts. The divisor warning rests on plain
 * arithmetic: the same 120 AW make 12 hours at 10 per hour but 10 hours at 12, a fifth more. In
 * the UPEX example, dents, base, additions and result are all figure placeholders; replacing one
 * with a typed number could make the sum disagree.
 */
export const estimates = translateSection<typeof german>()({
  title: 'Mandats et prix',
  articles: {
    'estimates-forms': {
      title: 'Saisir un mandat',
      search:
        'devis nouveau mandat créer ajouter saisir commencer rapport offre choisir le client véhicule immatriculation plaque assurance numéro de sinistre technicien date de réparation taux horaire taux modifier changer de tableau tarifaire quel tableau pays région enregistrer fenêtre formulaire colonnes interrompu brouillon où est mon mandat',
      content: [
        {
          text: 'Cliquez en haut sur **{newHagelAuftrag}** ou **{newParkschadenAuftrag}**, remplissez la fenêtre et cliquez sur **{save}**. Le mandat reçoit son numéro au premier enregistrement.',
        },
        {
          threeColumns: {
            left: 'De quoi il s’agit',
            leftItems: 'Client, véhicule, technicien, documents, photos',
            center: '{damageInput}',
            centerItems: 'Bosses et suppléments par élément, pièces, dé-/montage, note',
            right: 'Le prix, dans le champ bleu',
            rightItems: 'Taux, rabais, somme, {gesamttotal}',
            caption:
              'La fenêtre est organisée ainsi. Sur le téléphone, les champs se suivent de haut en bas.',
          },
        },
        { heading: 'Les données à gauche' },
        {
          facts: [
            [
              '{kunde}',
              'Les entreprises et les clients privés se trouvent dans le même carnet d’adresses. Avec **{selectFromAddressBook}**, vous y cherchez le client.',
            ],
            ['{newPrivateCustomer}', 'Pour saisir un nouveau client directement dans le mandat.'],
            [
              '{insurance}, {schadenNr}',
              'Les deux figurent dans les données du véhicule. Vous en aurez besoin pour la déclaration de cession et pour **{direktVersicherung}**.',
            ],
            [
              '{techniker}',
              'La personne qui débosselle. Vous pouvez en indiquer plusieurs. La liste se trouve dans les paramètres sous **{settings.nav.team}**.',
            ],
            [
              '{demontageTechniker}',
              'La personne qui démonte et remonte des pièces. Il y a pour cela une liste à part, au même endroit. Elle commence par le client. Le nom figure sur le rapport.',
            ],
            [
              '{reparaturdatumLabel}',
              'Elle se remplit dès que le mandat passe sur **{statusInArbeit}**. Vous pouvez la modifier ou la vider. Elle figure sur le rapport et dans une colonne à part de la facture. Les devis n’ont pas ce champ.',
            ],
          ],
        },
        { heading: 'Ce que coûte une heure' },
        {
          text: 'Le **{ansatzAusbeulLabel}** figure dans le champ bleu, sous les dommages. Il vient de _{settings} › {settings.nav.betrieb} › {allgemeineAngaben}_. Pour certains clients entreprises, vous en fixez un autre dans le carnet d’adresses.',
        },
        {
          text: 'Aux mêmes endroits, vous pouvez fixer un taux à part pour le dé-/montage. {new:4.27} S’il reste vide, le taux débosselage s’applique. Dès que le mandat contient du dé-/montage en AW, ce taux figure lui aussi dans le champ bleu. Vous l’y modifiez pour ce seul mandat. Le rapport indique alors les deux.',
        },
        {
          note: 'Les rapports enregistrés gardent leurs taux, même si vous changez les paramètres.',
        },
        { heading: 'Quel tableau tarifaire s’applique' },
        {
          text: 'Dans chaque mandat grêle, vous choisissez le tableau en haut à gauche sous **{pricingTable}**. Vous réglez dans les paramètres, sous **{settings.nav.hagelschaden}**, lesquels y sont proposés. {new:4.26}',
        },
        {
          facts: [
            [
              '{region.switzerland}',
              'Les cinq tableaux. Les nouveaux mandats commencent avec {figure:vffs}. S’y ajoutent {figure:zurich}, la {awListProfileName}, {austrianProfileLabel} et {upexProfileName}.',
            ],
            [
              '{region.germany}',
              'Les mêmes tableaux. Les nouveaux mandats commencent avec la **{awListProfileName}**.',
            ],
            [
              '{region.austria}',
              'Les mêmes tableaux. Les nouveaux mandats commencent avec **{austrianProfileLabel}**.',
            ],
            [
              '{region.belgium}',
              'Les mêmes tableaux. Les nouveaux mandats commencent avec **{upexProfileName}**.',
            ],
            ['{region.netherlands}', 'Comme en Allemagne.'],
            ['{region.italy}', 'Comme en Allemagne.'],
            [
              '{region.australia}',
              'Pas de tableau, mais cinq méthodes : «{article:estimates-au-hail}».',
            ],
            [
              '{settings.nav.parkschaden}',
              'Possibles dans chaque pays et sans tableau tarifaire : «{article:estimates-park}».',
            ],
          ],
        },
        { heading: 'Si l’on vous interrompt' },
        {
          text: 'Si vous quittez un mandat sans l’enregistrer, il attend en haut à droite sous **{goOnWithJob}**. Un clic ramène à vos données, même après un redémarrage.',
        },
        {
          tip: 'Avec {icon:preview} à côté du total général, vous voyez le document avant de l’enregistrer ou de l’envoyer.',
        },
        {
          tip: 'Pour le même client, le plus rapide est de commencer le mandat suivant dans le carnet d’adresses : «{article:addressbook-customers}».',
        },
      ],
    },
    'estimates-hail': {
      title: 'Grêle selon un tableau suisse (VFFS, Zurich)',
      search:
        'grêle dégâts de grêle dsp débosselage sans peinture vffs zurich zürich tableau suisse compter les bosses impacts petit moyen grand classe de taille grille élément supplément alu aluminium acier haute résistance colle technique de collage prépressage vd pièce neuve pare-chocs propre élément forfait sans tableau pièces endommagées pièces de rechange baguettes prix dé-/montage prestations externes peintre frais annexes préparation consommables rabais ordre trier',
      content: [
        {
          text: 'Pour chaque élément, saisissez combien de petites, moyennes et grandes bosses il a. Zelvano lit les valeurs de travail (AW) dans le tableau et recalcule le prix à chaque saisie.',
        },
        {
          panelMap: {
            hood: '{hood}',
            fenderFL: '{fenderFL}',
            fenderFR: '{fenderFR}',
            doorFL: '{doorFL}',
            doorFR: '{doorFR}',
            doorRL: '{doorRL}',
            doorRR: '{doorRR}',
            roofRailL: '{roofRailL}',
            roofRailR: '{roofRailR}',
            roof: '{roof}',
            quarterL: '{quarterPanelL}',
            quarterR: '{quarterPanelR}',
            trunkUpper: '{trunkUpper}',
            trunkLower: '{trunkLower}',
            caption: 'Les 14 éléments fixes, vus d’en haut.',
          },
        },
        {
          text: 'Les lignes peuvent suivre votre tour de la voiture. Cliquez sur {icon:reorder}, glissez les éléments à leur place et terminez avec **{hailReorderDone}**. **{hailResetPanelOrder}** ramène l’ordre habituel.',
        },
        { heading: 'Classes de taille' },
        {
          facts: [
            ['{austrianKlein}', '0–25 mm avec {figure:vffs}, 0–20 mm avec {figure:zurich}.'],
            ['{austrianMittel}', '25–50 mm avec {figure:vffs}, 20–35 mm avec {figure:zurich}.'],
            [
              '{austrianGross}',
              'Plus de 50 mm avec {figure:vffs}, plus de 35 mm avec {figure:zurich}. Une grande bosse compte {figure:swissLargeDent} fois autant qu’une moyenne.',
            ],
          ],
        },
        { heading: '{zuschlage}' },
        {
          facts: [
            [
              '{aluHf}',
              'Aluminium ou acier haute résistance : +{figure:swissMetal}. Le même élément de l’autre côté de la voiture suit tout seul.',
            ],
            [
              '{glueTech}',
              'Technique de collage : +{figure:swissGlue}. Elle est déjà activée pour les ailes arrière et les pavillons.',
            ],
            [
              '{vordruckenLong}',
              'Le peintre fait le reste : −{figure:swissPush}. Vous modifiez la déduction dans les paramètres sous **{settings.nav.hagelschaden}**.',
            ],
            [
              '{neuTeilShort}',
              'L’élément est remplacé. Ses bosses ne peuvent alors plus être saisies et ne coûtent rien.',
            ],
          ],
        },
        {
          note: 'Sur le téléphone, les suppléments apparaissent dès que vous touchez le nom de l’élément.',
        },
        { heading: '{demontageSectionTitle} {new:4.27}' },
        {
          text: 'Dépliez **{demontageSectionTitle}** et cliquez sur les pièces à démonter. Pour chacune, saisissez des AW ou un montant. Les suppléments ne comptent pas ici, et le dé-/montage figure à part sur le rapport.',
        },
        {
          text: 'Le client démonte lui-même les pièces sans AW ni montant. Le rapport les mentionne, la facture non. Vous gérez la liste des pièces dans les paramètres sous **{settings.nav.hagelschaden}**.',
        },
        { heading: 'Vos propres éléments {new:4.26}' },
        {
          text: 'S’il manque un élément, par exemple le pare-chocs, cliquez sous le tableau sur {icon:new} **{hailAddCustomPanel}** et donnez-lui un nom. Il compte dans le total. Sur le rapport, il porte le signe °.',
        },
        { heading: 'Au forfait, sans tableau' },
        {
          steps: [
            'Sous **{pricingTable}**, choisissez **{pauschalProfileLabel}**. Les lignes des éléments disparaissent.',
            'Saisissez le travail en AW ou comme montant. En dehors de la Suisse et de l’Autriche, seul un montant est possible.',
            'Si vous facturez une préparation, saisissez-la dans le champ bleu. Elle commence à 0 et ne figure sur le rapport que si vous la saisissez.',
            'Au besoin, adaptez-y aussi les consommables, le taux et le rabais.',
            'Ajoutez les pièces endommagées, les prestations externes et les frais annexes. C’est possible dans chaque pays. Le total général en bas montre maintenant le prix complet.',
          ],
        },
        { heading: '{beschaedigteTeile} {new:4.27}' },
        {
          text: 'Cliquez sur les pièces ou écrivez-les. Choisissez **{teileModePriced}** pour les facturer, y compris avec le tableau allemand et le tableau belge. Un prix vaut pour les deux côtés de la voiture. Si les deux sont choisis, il compte deux fois.',
        },
        {
          text: 'La somme figure sur la ligne **{teileTotalRowLabel}** dans le champ bleu et sur le document. Le détail des pièces se trouve à la fin du PDF, sur une page à part. Votre note apparaît aussi sur le rapport.',
        },
        { heading: '{fremdleistungen} {new:4.27}' },
        {
          text: 'Saisissez avec leur prix les travaux d’autres entreprises, par exemple du peintre, sous **{fremdleistungen}**. Activez d’abord cette section et **{nebenkosten}** sous _{settings} › {settings.nav.hagelschaden} › {fremdleistungenSettingsTitle}_. La liste de choix s’y trouve aussi. Dans le PDF, ils suivent les pièces.',
        },
        { heading: 'Le prix dans le champ bleu' },
        {
          facts: [
            ['{ansatzAusbeulLabel}', 'Ce que coûte une heure. 10 AW font une heure.'],
            [
              '{verbrauchsmat}',
              '{figure:swissMaterial} du travail, au plus {figure:swissMaterialMax}. Vous pouvez saisir un autre montant.',
            ],
            [
              '{preparation} {new:4.26}',
              '{figure:swissPreparation} AW, avec **{vordruckenLong}** sur un élément {figure:swissPreparationPushed} AW. Votre propre valeur est prioritaire. Si vous videz le champ, la règle s’applique de nouveau.',
            ],
            ['{teileTotalRowLabel}', 'La somme des pièces avec prix.'],
            ['{fremdleistungen}', 'La somme des travaux d’autres entreprises.'],
            ['{nebenkosten}', 'Par exemple course d’essai, nettoyage et élimination.'],
            [
              '{rabatt}',
              'Il s’applique au travail. Pour les pièces, prestations externes et frais annexes, il ne compte que si vous y cochez la case.',
            ],
            [
              '{vorRabatt}, {nachRabatt}',
              'Ces deux lignes n’existent qu’avec un rabais. Le titre du PDF porte alors **{variantKunde}** ou **{variantVersicherung}**.',
            ],
          ],
        },
        {
          note: 'La facture ne mentionne les pièces et les prestations externes que si **{invoiceRowFiguresLabel}** est activé dans les paramètres.',
        },
        {
          note: 'Vous ne pouvez pas attribuer à un sous-traitant un mandat avec des prix de pièces ou des prestations externes. Les prix des pièces ne comptent jamais dans sa rémunération.',
        },
        {
          tip: 'Sans souris, cela va plus vite : «{article:keyboard-grid}».',
        },
      ],
    },
    'estimates-techniker-zuweisung': {
      title: 'Répartir les éléments entre techniciens',
      search:
        'technicien attribuer attribution répartir partager initiales abréviation qui a fait quoi travailler à deux plusieurs techniciens part rémunération point d’interrogation équipe analyse élément',
      content: [
        {
          text: 'Si plusieurs techniciens travaillent sur la même voiture, cliquez sur les initiales à la fin de chaque ligne. Zelvano sait ainsi qui a réparé quel élément. C’est possible avec les tableaux suisses et le tableau autrichien.',
        },
        {
          steps: [
            'À gauche sous **{techniker}**, saisissez les noms, séparés par une virgule, ou choisissez-les dans la liste. À partir de deux noms, un trait figure à la fin de chaque ligne avec des bosses.',
            'Cliquez sur le trait. Il devient les initiales du premier technicien. Sur le téléphone, vous le voyez dès que vous touchez le nom de l’élément.',
            'Continuez de cliquer jusqu’aux bonnes initiales. Après les dernières, le trait revient. Sous le tableau figure maintenant le nombre d’AW de chacun.',
          ],
        },
        {
          text: 'Vous pouvez attribuer de la même façon la préparation et les consommables. Dans le tableau autrichien, ce sont la préparation et le petit matériel.',
        },
        {
          facts: [
            ['Trait', 'Le travail n’est attribué à personne. Il compte pour tous à parts égales.'],
            [
              '?AB en jaune',
              'Ce nom ne figure plus dans le mandat. Jusqu’à ce qu’il y revienne, le travail compte pour tous à parts égales.',
            ],
            ['{neuTeil}', 'Elle perd l’attribution et les initiales, car personne ne la répare.'],
            [
              '{hagelTechTallyLabel}',
              'Cette ligne sous le tableau additionne les AW de chaque technicien.',
            ],
          ],
        },
        {
          tip: 'L’un n’a fait que deux éléments et l’autre tout le reste ? Attribuez d’abord les deux. Cliquez ensuite au-dessus de la colonne sur {icon:technician}, puis sur **{hagelTechRest}**.',
        },
        { heading: 'Ce qui en résulte' },
        {
          text: 'Le rapport de travail imprime les initiales derrière les éléments et, pour chaque technicien, une ligne avec sa part. Vous pouvez désactiver ces lignes : _{settings} › {settings.nav.team} › {settingsPrintTechSplitLabel}_. Les chiffres de l’équipe dans les analyses suivent eux aussi l’attribution.',
        },
        {
          note: 'Quand un sous-traitant annonce la fin de son travail, vous recevez aussi son attribution. Quand vous lui confiez un mandat, la vôtre n’est pas transmise. Les ordres de travail, devis et quittances n’impriment pas d’initiales.',
        },
      ],
    },
    'estimates-bvat': {
      title: 'Grêle selon la liste AW allemande ou Autriche 2025',
      search:
        'liste aw allemande german aw list allemagne autriche 2025 tableau autrichien valeurs de travail unités de travail diviseur 10 12 horizontal vertical diamètre mm forfait temps de préparation finition transfert cavités zone hors portée matériel de collage modifier les aw changer crayon étoile manuel préparation heures petit matériel prix faux 20 pour cent',
      content: [
        {
          text: 'Pour chaque élément, saisissez le nombre de bosses de chaque diamètre. La liste allemande a huit classes, la liste autrichienne trois. Vous choisissez le tableau en haut à gauche sous **{pricingTable}**.',
        },
        { heading: 'Liste AW allemande : les tailles' },
        {
          text: 'Les colonnes vont de 10 à 80 mm. Si les bosses sont de tailles différentes, c’est leur moyenne qui compte. Suppléments : {aluminium} +{figure:germanMetal}, {glueTech} +{figure:germanGlue}, {vordrucken} −{figure:germanPush}.',
        },
        { heading: 'Horizontal et vertical' },
        {
          text: 'Les éléments **horizontaux** ({hood}, {roof}, {trunkUpper}) ont des valeurs plus élevées que les éléments **verticaux**. Zelvano choisit lui-même le bon tableau et l’indique à côté de l’élément : **{orientation.short.h}** ou **{orientation.short.v}**.',
        },
        { heading: 'Deux éditions : diviseur 10 et diviseur 12' },
        {
          text: 'La liste existe avec 10 et avec 12 AW par heure. L’édition figure au-dessus des éléments sous **{divider.label}**. Les nouveaux mandats commencent avec 10.',
        },
        {
          warning:
            'Avec la mauvaise édition, vous facturez environ 20 % de trop ou de trop peu. Avant le premier mandat, demandez à l’assurance laquelle s’applique, et contrôlez le diviseur avant d’enregistrer.',
        },
        { heading: '{flatRate.heading}' },
        {
          facts: [
            ['{flatRate.setup}', 'Activé.'],
            [
              '{flatRate.finish}',
              'Se calcule tout seul pour chaque élément avec des bosses, jusqu’à un maximum. La ligne apparaît avec la première bosse.',
            ],
            [
              '{flatRate.overreach}',
              'Désactivée. Activez-la pour les véhicules d’une hauteur de 1,60 m ou plus.',
            ],
            [
              '{flatRate.cavity}',
              'Désactivée. Elle ajoute aussi du matériel. Le toit n’en fait pas partie.',
            ],
            ['{flatRate.transfer}', 'Activé.'],
            [
              '{flatRate.glueMaterial}',
              'Se calcule tout seul, selon le nombre d’éléments traités à la colle.',
            ],
          ],
        },
        {
          text: 'Si vous calculez au forfait sans tableau, tous ces forfaits disparaissent.',
        },
        { heading: 'Modifier les AW à la main {new:4.26}' },
        {
          steps: [
            'Cliquez sur les AW de l’élément. Le crayon {icon:edit} apparaît dès que vous les survolez. Ce n’est possible que pour les éléments avec des bosses.',
            'Saisissez votre valeur et appuyez sur [Enter].',
            'Le chiffre est maintenant orange et porte une étoile. Le rapport ajoute la note de bas de page **{awManuallyAdjusted}**.',
            'Vous voulez revenir à la valeur du tableau ? Cliquez encore une fois sur le chiffre, puis sur {icon:restore}.',
          ],
        },
        { heading: 'Autriche 2025' },
        {
          text: 'Ce tableau calcule en heures au lieu d’AW. Ses classes sont 0–20, 21–30 et 31–45 mm. Il contient des valeurs à part pour l’aluminium, environ 23 % plus élevées.',
        },
        {
          text: 'Zelvano compte lui-même la **{vorrichten}** : {figure:austrianPreparation} heure par élément réparé, au plus {figure:austrianPreparationMax} heure. Vous pouvez saisir une autre valeur dans le champ bleu.',
        },
        {
          note: 'Dans le tableau autrichien, **{glueTech}** compte comme l’aluminium. **{vordruckenLong}** n’y change pas le prix.',
        },
      ],
    },
    'estimates-upex': {
      title: 'Grêle selon le tableau belge UPEX',
      search:
        'upex belgique tableau belge grille ut unités de travail diamètre ø10 ø20 ø30 exemple calcul comment est-ce calculé supplément majoration additionner ptp push to paint voilage ondulé voilé expert anciens rapports ressaisir écraser la valeur',
      content: [
        {
          text: 'Pour chaque élément, saisissez combien de bosses mesurent environ 10, 20, 30 mm ou plus. Zelvano calcule avec le tableau UPEX {figure:upexVersion} en unités de travail (UT). 10 UT font une heure. {new:4.26}',
        },
        { heading: 'Les quatre tailles' },
        {
          facts: [
            ['{upexBand10Label}', 'Jusqu’à 10 mm.'],
            ['{upexBand20Label}', 'Environ 20 mm.'],
            ['{upexBand30Label}', 'Environ 30 mm.'],
            ['{upexBandOver30Label}', 'Plus de 30 mm, jusqu’à 50 mm.'],
          ],
        },
        {
          warning:
            'Le tableau ne prévoit pas les bosses de plus de 50 mm. Sans accord, personne ne les paie. Convenez d’abord de leur prix avec l’expert.',
        },
        { heading: 'D’où vient la valeur d’un élément' },
        {
          text: 'D’abord, **toutes** les bosses comptent ensemble dans la colonne de 10 mm. Puis s’ajoute, pour chaque classe plus grande, ce que sa colonne indique pour **son** nombre. Un exemple :',
        },
        {
          facts: [
            [
              'Bosses',
              '{figure:upexDents10} jusqu’à 10 mm, {figure:upexDents20} d’environ 20 mm, {figure:upexDents30} d’environ 30 mm et {figure:upexDentsOver30} au-dessus',
            ],
            ['Les {figure:upexDents} bosses ensemble', '{figure:upexBase} UT'],
            ['{figure:upexDents20} d’environ 20 mm', '+ {figure:upexAdd20} UT'],
            ['{figure:upexDents30} d’environ 30 mm', '+ {figure:upexAdd30} UT'],
            ['{figure:upexDentsOver30} de plus de 30 mm', '+ {figure:upexAddOver30} UT'],
            ['Total', '**{figure:upexResult} UT**'],
          ],
        },
        {
          note: 'Si un nombre ne figure pas dans le tableau, la ligne la plus proche s’applique. S’il est exactement au milieu, c’est la plus élevée.',
        },
        { heading: 'Suppléments' },
        {
          text: 'L’aluminium coûte +{figure:upexMetal}, la technique de collage +{figure:upexGlue}. Ensemble, cela fait +{figure:upexMetalAndGlue}, car ils s’additionnent.',
        },
        { heading: 'Prépressage et éléments voilés' },
        {
          text: 'Si le peintre fait le reste, activez **{upexPtpShort}** : −{figure:upexPush}. Si l’élément est seulement voilé, prenez **{upexVoilageShort}** : −{figure:upexWavy}. Les deux sont désactivés et ne figurent pas dans le tableau. C’est une offre de votre atelier.',
        },
        { heading: 'Remplacer une valeur' },
        {
          text: 'Cliquez sur les UT de l’élément {icon:edit} et saisissez votre valeur. Le rapport indique alors les deux : la valeur du tableau et celle qui est facturée.',
        },
        {
          note: 'Le dé-/montage s’additionne sans maximum. Ce tableau ne calcule pas de préparation.',
        },
        { heading: 'Rapports plus anciens' },
        {
          warning:
            'Les anciens rapports belges gardent leur montant, mais leurs bosses ne sont pas saisies selon les quatre tailles. Ressaisissez les bosses avant d’envoyer un tel rapport. Sinon, le détail n’est pas juste.',
        },
      ],
    },
    'estimates-au-hail': {
      title: 'Calculer la grêle en Australie',
      search:
        'australie grêle hail australia gst triage catégorie niveau tier prix par élément prix par véhicule heures méthode méthode de calcul sans tableau dé-/montage',
      content: [
        {
          text: 'Choisissez au-dessus des éléments une des cinq méthodes et saisissez un prix ou des heures. Il n’y a pas de tableau tarifaire pour cela. Les méthodes n’apparaissent que si votre atelier est en Australie.',
        },
        {
          facts: [
            [
              '{hailGroupManualPrice}, {hailScopePerPanel}',
              'Un montant pour chaque élément. Les nouveaux mandats commencent ainsi.',
            ],
            ['{hailGroupManualPrice}, {hailScopePerVehicle}', 'Un montant pour toute la voiture.'],
            [
              '{hailGroupHoursUnits}, {hailScopePerPanel}',
              'Des heures pour chaque élément, multipliées par votre taux.',
            ],
            [
              '{hailGroupHoursUnits}, {hailScopePerVehicle}',
              'Des heures pour toute la voiture, multipliées par votre taux.',
            ],
            [
              '{hailModeTriageCategories}',
              'Un prix fixe selon le nombre de bosses. Le réglage de départ est {figure:triagePrices}. Vous modifiez les niveaux dans les paramètres sous **{settings.nav.hagelschaden}**.',
            ],
          ],
        },
        {
          text: 'Si vous calculez **par élément**, vous pouvez aussi saisir le dé-/montage en dessous. Donnez à chaque position un nom et un prix ou des heures. Sur le rapport, elles forment une section à part.',
        },
        {
          tip: 'Vous pouvez changer de méthode à tout moment. Ce que vous avez saisi pour une autre est conservé et réapparaît quand vous y revenez.',
        },
        { note: 'La GST et le rabais s’ajoutent à la fin.' },
      ],
    },
    'estimates-park': {
      title: 'Saisir des dommages parking',
      search:
        'dommages parking dégâts de stationnement bosse isolée coup de portière choc rayure prix par élément forfait calcul aw calcul en heures units smart smart-aw smart-chf tableau des bosses taille profondeur caractéristiques arête supplément déplacement véhicule de remplacement pièce de rechange polissage matériel peinture taux dommages parking deux bosses deux fois',
      content: [
        {
          text: 'Cliquez sur **{newParkschadenAuftrag}**, choisissez en haut comment vous calculez, et cliquez sur l’élément endommagé de la voiture. Vous y saisissez les bosses et leur prix.',
        },
        { heading: 'Six façons de calculer' },
        {
          facts: [
            ['{parkModeEinzelpreise}', 'Un montant pour chaque dommage.'],
            ['{parkModePauschalpreis}', 'Un montant pour toute la voiture.'],
            [
              '{parkModeAWBerechnung}',
              'Des AW pour chaque dommage, multipliées par votre taux. En Autriche, cela s’appelle **{parkModeStundenBerechnung}**, en Australie **{parkModeUnitsBerechnung}**.',
            ],
            [
              '{parkGroupDeutschland} : {parkGroupDeAwOption}',
              'Pour chaque bosse, vous choisissez la taille et les caractéristiques, de {figure:parkSmallest} à {figure:parkLargest} mm. Les AW viennent de la liste allemande. S’y ajoutent {figure:parkPreparation} AW de préparation par élément, au plus {figure:parkPreparationMax} AW. Si un élément est de toute façon repeint, activez **{parkBvatPaintRequired}**. Cela baisse le prix de {figure:parkPaint}.',
            ],
            [
              '{parkGroupSmartAwOption}',
              'Comme la précédente, mais avec des valeurs que vous fixez vous-même. Elle connaît quatre caractéristiques de plus : {smartMerkmalRand}, {smartMerkmalKerbe}, {smartMerkmalZugang} et {smartMerkmalInduktion}. Dès la deuxième bosse sur un élément, il y a un rabais. Si un résultat tout à fait lisse n’est pas possible, le prix baisse aussi.',
            ],
            [
              '{parkModeDentTable}',
              'Un montant pour chaque bosse, tiré d’un tableau selon la taille. En Australie, c’est le choix par défaut, ailleurs vous l’activez.',
            ],
          ],
        },
        {
          text: 'Vous réglez dans les paramètres, sous **{settings.nav.parkschaden}**, les façons de calculer proposées dans le mandat et leurs valeurs.',
        },
        { heading: 'Avec un montant par bosse : {parkModeDentTable}' },
        {
          text: 'Choisissez la taille en centimètres et la profondeur. D’autres suppléments comptent en pourcentage ou en montant fixe. Vous saisissez le dé-/montage par élément. Sous **{parkDentTableServicesHeading}** se trouvent des montants fixes, y compris des crédits, par exemple pour un devis payé.',
        },
        {
          text: 'S’il manque une position de dé-/montage, créez-la avec **{parkDentTableAddCustomRr}**. {new:4.26} Elle est enregistrée et ensuite proposée dans tous les mandats.',
        },
        { heading: 'Décrire un dommage' },
        {
          text: 'Cliquez sur ce qui décrit la bosse : la taille et le matériau, sous **{parkMehrOptionen}** aussi la position, l’état, la difficulté et la méthode. Cela figure **en texte** sur le rapport et ne coûte rien. Avec **{parkGroupDeutschland} : {parkGroupDeAwOption}** et **{parkGroupSmartAwOption}**, les boutons qui comptent déjà comme caractéristique n’apparaissent pas.',
        },
        {
          warning:
            'Avec ces deux façons de calculer, une caractéristique compte **pour chaque bosse**. **{bvatMerkmalKante}** pour deux bosses coûte deux fois {figure:parkEdge} AW. Si une seule des deux est sur l’arête, saisissez-les séparément. Sinon, vous facturez trop.',
        },
        { heading: '{parkSurchargesAndDiscounts}' },
        {
          facts: [
            ['{surchargAnfahrt}', 'Votre trajet jusqu’au client.'],
            [
              '{surchargeMaterial}',
              'Avec **{parkModeAWBerechnung}**, aussi en pourcentage du travail.',
            ],
            ['{surchargeVorbereitung}', 'Avec **{parkModeAWBerechnung}**, aussi en AW.'],
            ['{surchargeDeMontage}', 'Démonter et remonter des pièces.'],
            ['{surchargeSchleifPolier}', 'Poncer et polir.'],
            ['{surchargeErsatzteil}', 'Ce que vous montez.'],
            ['{surchargeErsatzwagen}', 'Avec le nombre de jours.'],
            ['{surchargeBenutzerdefiniert}', 'Tout le reste, avec votre propre nom et montant.'],
          ],
        },
        {
          note: 'Avec **{parkGroupDeutschland} : {parkGroupDeAwOption}** et **{parkGroupSmartAwOption}**, le matériel, la préparation et le ponçage sont masqués. Leurs valeurs restent et comptent de nouveau dès que vous changez de façon de calculer.',
        },
        { heading: 'Le taux pour les dommages parking' },
        {
          text: 'Les dommages parking peuvent avoir leur propre taux horaire. Vous le fixez sous _{settings} › {settings.nav.betrieb} › {allgemeineAngaben}_ et, pour certains clients entreprises, dans le carnet d’adresses.',
        },
        { note: 'Si aucun n’est saisi, Zelvano calcule avec {figure:parkRate} par heure.' },
      ],
    },
    'estimates-photos': {
      title: 'Photos et documents du mandat',
      search:
        'photo photos du téléphone image images ajouter appareil photo caméra iphone android code qr transférer safari connexion pas privée tourner pivoter ordre trier légende titre photos manquent disparues combien de photos pdf trop lourd trop grand zip archive document joindre un pdf annexe lettre expertise catégorie partage de connexion wi-fi wifi wlan',
      content: [
        {
          text: 'Dans le mandat, cliquez sous **{photoTitle}** sur **{cameraCapture}** ou **{chooseFiles}**. Les photos figurent ensuite aussi dans le PDF du rapport.',
        },
        {
          facts: [
            ['Photographier ou choisir', 'Vous pouvez choisir plusieurs images à la fois.'],
            [
              '{photoCaption}',
              'Écrivez-la sous la photo. Elle figure aussi sur la page de photos du PDF.',
            ],
            [
              '{photoRotate}',
              '{icon:rotate} tourne la photo de 90 degrés, y compris dans le PDF et dans les pièces jointes suivantes.',
            ],
            [
              'Ordre',
              'Glissez une photo à sa place avec {icon:drag}, en haut à gauche. Le PDF suit cet ordre.',
            ],
          ],
        },
        { heading: 'Combien de photos vont dans le PDF {new:4.26}' },
        {
          text: 'Un mandat peut contenir {figure:photos} photos. Les {figure:printedPhotos} premières vont toujours dans le PDF. D’autres suivent tant qu’il ne devient pas trop lourd.',
        },
        {
          text: 'Si Zelvano ne peut pas charger des photos du dossier de travail, il vous demande comment continuer avant de télécharger, d’imprimer et d’envoyer, et dit combien il en manque. {new:4.27} Avec **{cancel}**, aucun document n’est créé et rien ne part. À l’ouverture d’un mandat, Zelvano cherche lui-même les photos perdues. À la main, cela se fait dans la liste des mandats : {icon:menu} › **{fotosPruefen}**.',
        },
        { heading: 'Photos en dehors du PDF' },
        {
          text: 'Ce qui n’a pas de place dans le PDF est téléchargé avec lui dans le fichier `photos-extra.zip`. À l’envoi d’un rapport, ce fichier est déjà coché. Vous pouvez le décocher.',
        },
        {
          text: 'Au lieu de ce fichier, vous pouvez aussi joindre à un rapport ou à un devis toutes les photos dans une archive. {new:4.27} Celle-ci n’est pas cochée. Vous ne pouvez joindre que **l’un des deux**.',
        },
        { heading: 'Photos directement du téléphone' },
        {
          steps: [
            'Sur l’ordinateur ou la tablette, cliquez sur **{photoCompanionButton}** et scannez le code QR avec l’appareil photo du téléphone.',
            'Une petite page de photos s’ouvre sur le téléphone. Prenez-y les photos.',
            'Les photos apparaissent tout de suite dans le mandat.',
          ],
        },
        {
          text: 'Les photos ne passent que par votre Wi-Fi, sans cloud et sans application supplémentaire. Si vous n’avez pas besoin du bouton, désactivez-le dans les paramètres sous **{settings.nav.anwendung}**.',
        },
        {
          tip: 'La première fois, Safari avertit que la connexion n’est pas privée. Touchez «Afficher les détails», puis «visiter ce site web» et encore une fois «Visiter le site web». Si la connexion ne s’établit pas, votre routeur sépare les appareils. Connectez alors l’ordinateur ou la tablette au partage de connexion du téléphone.',
        },
        { heading: 'Joindre des documents PDF' },
        {
          steps: [
            'Sous **{documentsTitle}**, cliquez sur **{documentsAdd}** et choisissez le PDF.',
            'Avec {icon:edit}, vous lui donnez un nom. Cliquez sur le champ de couleur jusqu’à la bonne catégorie : {documentsCategoryInsurance}, {documentsCategoryCustomer}, {documentsCategoryInternal} ou {documentsCategoryOther}.',
            'Enregistrez le mandat. Le PDF se trouve maintenant dans le dossier du mandat, sous `Dokumente`.',
          ],
        },
        {
          note: 'Zelvano réduit la taille des photos et efface le lieu de la prise de vue.',
        },
      ],
    },
    'estimates-docimport': {
      title: 'Reprendre un calcul depuis un PDF',
      search:
        'import importer lire pdf document calcul silverdat dat relevé d’impacts expertise recopier reprendre scanner de grêle rapport d’expert unités de temps ze heures peinture pièces de rechange contrôle rouge annuler hayon autres classes de taille',
      content: [
        {
          text: 'Dans le mandat grêle, cliquez sur {icon:importDocument} **{docImportButton}** et choisissez le PDF. Zelvano y lit les bosses et les montants, et vous n’avez pas à les recopier. Le fichier est lu sur votre appareil, rien n’est envoyé.',
        },
        {
          text: 'Le bouton est désactivé jusqu’à ce que vous l’activiez sous _{settings} › {settings.nav.hagelschaden} › {docImportSettingsTitle}_. Il apparaît en Suisse, dans les mandats selon {figure:vffs} ou {figure:zurich}, sur l’ordinateur et sur Android.',
        },
        { heading: 'Les documents que Zelvano comprend' },
        {
          facts: [
            ['{docImportKindDellenprotokoll}', 'Le nombre de bosses par élément.'],
            [
              '{docImportKindSilverdat}',
              'En plus le véhicule, le dé-/montage, les frais annexes, les pièces de rechange et la peinture. Le temps peut être en heures ou en unités de temps.',
            ],
          ],
        },
        { heading: 'Comment faire' },
        {
          steps: [
            'Choisissez le PDF ou glissez-le dans la fenêtre du mandat.',
            'Regardez les contrôles tout en haut. Vert signifie que les chiffres du document sont cohérents. Si l’un est rouge, rien n’est repris.',
            'Passez les lignes en revue. Si le mandat dit autre chose que le document, la valeur du mandat est présélectionnée. Cliquez sur l’autre si c’est la bonne.',
            'Cliquez sur **{docImportApply}**. Le mandat montre maintenant les nouveaux chiffres. Jusqu’à l’enregistrement, **{docImportUndoBannerAction}** annule tout.',
          ],
        },
        { heading: 'Où vont les montants' },
        {
          facts: [
            [
              'Main-d’œuvre',
              'Dans la section **{demontageSectionTitle}**, comme montant fixe, tel qu’il est imprimé.',
            ],
            ['{nebenkosten}', 'Dans la section **{nebenkosten}**.'],
            [
              '{docImportMoneyLackierung}',
              'Dans la section **{fremdleistungen}**, une ligne par travail et une pour le matériel de peinture. Ensemble, elles donnent la peinture du document.',
            ],
            ['{docImportMoneyParts}', 'Dans la section **{beschaedigteTeile}**, avec les prix.'],
            ['Taux horaire', 'Le mandat le reprend, sauf si vous décochez la case.'],
          ],
        },
        {
          warning:
            'Avec des montants repris, vous ne pouvez plus attribuer le mandat à un sous-traitant. La fenêtre les énumère avant. Vous pouvez laisser de côté la peinture seule.',
        },
        {
          text: 'Zelvano arrondit chaque ligne, le document seulement son total. La fenêtre indique les quelques centimes de différence. Ils ne sont jamais ajoutés nulle part.',
        },
        { heading: 'Lignes particulières' },
        {
          facts: [
            [
              'Temps avec étoile',
              'Il a été saisi à la main dans le document. Vous pouvez le reprendre comme AW fixes. Un import corrigé plus tard le remplace, mais jamais une valeur que vous avez saisie vous-même.',
            ],
            ['Métal léger 25 %', 'L’aluminium est activé pour l’élément.'],
            [
              'Hayon',
              'Le document n’a qu’une ligne pour cet élément. Vous choisissez si les bosses comptent en haut, en bas ou réparties. Cela donne des AW différentes.',
            ],
            ['Remarques', 'Zelvano les montre, mais ne les reprend pas dans le mandat.'],
            [
              'Autres AW avec des tailles mélangées',
              'C’est la valeur du document qui compte. Les deux restent affichées jusqu’à ce que vous modifiiez la ligne.',
            ],
          ],
        },
        {
          tip: 'Vous avez reçu un PDF corrigé ? Importez-le simplement encore une fois. Il remplace les lignes du premier import, et les vôtres restent.',
        },
        {
          warning:
            'Si le document calcule avec d’autres classes de taille que le mandat, rien n’est repris. Réglez d’abord à gauche le bon tableau tarifaire.',
        },
        {
          note: 'Deux programmes peuvent pondérer différemment les tailles mélangées. La fenêtre indique alors la différence en AW. Le nombre de bosses est quand même juste.',
        },
      ],
    },
    'estimates-scanner': {
      title: 'Scanner le permis de circulation et le VIN',
      search:
        'permis de circulation scanner scan carte grise certificat d’immatriculation photo du permis plaque immatriculation remplir automatiquement ia intelligence artificielle fournisseur clé api infomaniak mistral protection des données détenteur couvrir barre rouge noircir vin numéro de châssis année-modèle id de produit crédit le scan ne marche pas erreur',
      content: [
        {
          text: 'Dans les données du véhicule, cliquez sur {icon:scanDocument}, photographiez le permis de circulation et reprenez les valeurs que Zelvano propose. C’est un fournisseur d’IA de votre choix qui lit la photo.',
        },
        {
          text: 'Le scanner est désactivé. Sous _{settings} › {settings.nav.anwendung} › {settingsScanSection}_, vous l’activez, vous confirmez la liste de contrôle sur la protection des données et vous enregistrez votre propre clé du fournisseur. Le bouton n’apparaît qu’ensuite.',
        },
        {
          facts: [
            [
              '{scanRegionCH}',
              'Les données restent en Suisse. Il faut ici aussi un ID de produit.',
            ],
            ['{scanRegionEU}', 'Les données restent dans l’UE.'],
            ['{scanRegionUS}', 'Les données quittent la Suisse et l’UE. Vous le confirmez à part.'],
          ],
        },
        {
          note: 'Prenez un compte professionnel avec un contrat de sous-traitance des données. Le fournisseur facture chaque demande faite avec votre clé.',
        },
        { heading: 'Comment scanner' },
        {
          steps: [
            'Cliquez sur {icon:scanDocument} et photographiez le document, ou choisissez une image. En haut à droite figure **{scanDocOriginCh}** ou **{scanDocOriginEu}**, réglé d’avance selon votre pays. La place de la barre rouge et la lecture en dépendent.',
            'Si l’image est couchée, redressez-la avec les deux flèches. La barre rouge se place alors sur le nom et l’adresse du détenteur. Toute l’image est lue. Avec **{scanCrop}**, vous la limitez à un cadre bleu.',
            'Placez la barre rouge de façon à couvrir tout le nom et toute l’adresse. Dans l’image envoyée, cet endroit est masqué. L’appareil retient la place, **{scanRedactResetButton}** l’oublie. Si la barre est hachurée, elle vient d’une image précédente ou couchée. Regardez alors de très près.',
            'Cliquez sur **{scanDocument}**. Vous confirmez ainsi que le détenteur est couvert.',
            'Comparez les valeurs avec l’image et cliquez sur **{scanApply}**. Les données du véhicule sont maintenant remplies.',
          ],
        },
        {
          text: 'Zelvano propose la marque, le type, l’immatriculation, le numéro de châssis, la couleur, la première mise en circulation et l’assurance, si elle figure sur le permis. Il la cherche dans votre carnet d’adresses. En Suisse, il choisit aussi le tableau tarifaire correspondant.',
        },
        { heading: 'Protection des données' },
        {
          warning:
            'Zelvano ne reprend **aucune donnée du détenteur** et n’enregistre pas l’image. Elle va directement de l’appareil au fournisseur choisi. Informez la personne concernée. Si elle n’est pas d’accord, saisissez les données à la main. C’est toujours possible.',
        },
        {
          warning:
            'En Suisse, **Infomaniak** est réglé d’avance. Ce que ce fournisseur dit du stockage, de la conservation, de l’entraînement de l’IA et de ses centres de données à Genève s’affiche, avec la date, à l’activation. Lisez les conditions d’un autre fournisseur avant de changer. Sinon, vous ne savez pas ce que deviennent les images.',
        },
        { heading: 'Si cela ne marche pas' },
        {
          facts: [
            [
              'Pas de données du véhicule',
              'Contrôlez le cadrage et **{scanDocOriginCh}** ou **{scanDocOriginEu}**. Ou essayez **{scanRetryFullImage}**.',
            ],
            [
              'Du texte au lieu de données, ou une réponse coupée',
              'Zelvano essaie de lui-même une deuxième fois, avec une consigne plus stricte. Si cela n’aide pas, cliquez dans les paramètres sur **{settingsScanTest}** ou choisissez un autre fournisseur.',
            ],
            [
              'ID de produit ou modèle introuvable',
              'Contrôlez l’ID de produit dans les paramètres.',
            ],
            [
              'Crédit ou trop de demandes',
              'Regardez dans votre compte chez le fournisseur, ou attendez un peu.',
            ],
            [
              '{scanDiagTitle}',
              'Cette ligne grise ne contient ni véhicule ni détenteur. Vous pouvez la copier et l’envoyer au support.',
            ],
          ],
        },
        { heading: 'Seulement le VIN' },
        {
          text: 'Avec {icon:scanVin}, vous photographiez le numéro de châssis sur le pare-brise, le montant de porte ou le tableau de bord. {new:4.25} Seule la partie avec le numéro est envoyée. De ses 17 caractères, Zelvano tire sans internet la marque et l’année-modèle approximative. Cela marche aussi si vous tapez le numéro.',
        },
        {
          note: 'L’année-modèle est une indication et non la première mise en circulation. Les deux scans n’existent que sur l’ordinateur et sur les tablettes Android.',
        },
      ],
    },
    'keyboard-grid': {
      title: 'Saisir les bosses au clavier',
      search:
        'clavier touches flèches enter entrée tabulateur tab raccourci raccourcis saisir plus vite sans souris ligne suivante sauter écraser le chiffre espace escape échap ctrl s enregistrer',
      content: [
        {
          text: 'Tapez un chiffre et appuyez sur [Enter] : vous êtes à l’élément suivant. Vous saisissez ainsi toute une voiture sans toucher la souris.',
        },
        {
          facts: [
            ['[←] [→]', 'Une colonne à gauche ou à droite.'],
            ['[↑] [↓]', 'Un élément plus haut ou plus bas.'],
            ['[Enter]', 'Comme [↓] : à l’élément suivant.'],
            ['[Tab]', 'Au champ suivant de la ligne.'],
            [
              'Taper un chiffre',
              'Il compte tout de suite, et le prix est recalculé. Vous n’avez rien à confirmer.',
            ],
            ['[{keySpace}]', '{keysSwitch}.'],
            ['[Esc]', '{keysTakeBack}.'],
            ['[Ctrl] [S]', 'Enregistrer le mandat.'],
          ],
        },
        {
          tip: 'Quand vous arrivez dans un champ, son contenu est sélectionné. Tapez simplement, le nouveau chiffre remplace l’ancien.',
        },
        {
          note: 'Les flèches fonctionnent dans les tableaux suisses et le tableau autrichien, dans la liste AW allemande, dans le tableau belge et, en Australie, avec un prix ou des heures par élément. Là, [↑], [↓] et [Enter] mènent d’élément en élément.',
        },
      ],
    },
  },
})
