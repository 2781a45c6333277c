/*
 * Supplies the French wording of the help section on settings, from finding the right tab through
 * numbering, invoice details, technicians, Swiss hail currency and updates to support and privacy.
 * As in the PDF and e-mail section, one literal is passed through `translateSection` against the
 * German type and exported. Articles refer to the interface through tokens and chain them with "›"
 * to spell out a menu path, so a path reads correctly only if its tokens stay in order. Some
 * articles also point elsewhere in the help, through tokens such as `{section:data}` and
 * `{article:analytics-team}`.
 */
import { translateSection } from '../articleTexts'
import type { settings as german } from '../de/settings'

/**
 * In `{green:Vert}` and `{link:privacyMail:e-mail}` only the last part is wording to translate;
 * what precedes it is a key. The filename placeholders `{Nr}`, `{Fahrzeug}` and `{Kunde}` remain
 * German because readers type them. "Cinq indications" in the invoice article matches its five
 * headings, so adding one means changing that number. Keep the two empty-share rules in the team
 * article apart: a blank share shows a dash for the first list but counts as 100 % in the second.
 * There, 25 AW at 60 an hour with a 50 % share is 2.5 × 60 × 0.5 = 75.
 */
export const settings = translateSection<typeof german>()({
  title: 'Paramètres',
  articles: {
    'settings-overview': {
      title: 'Où trouver chaque réglage',
      search:
        'paramètres réglages roue dentée options adapter changer modifier enregistrer n’est pas enregistré où trouver onglet recherche région pays langue données de l’entreprise adresse logo tva taux horaire délai de paiement banque iban tableau tarifaire véhicule de location équipe application stockage',
      content: [
        {
          text: 'En haut à droite, la roue dentée {icon:settings} ouvre les paramètres. À gauche, vous choisissez l’onglet, à droite, vous modifiez quelque chose. Ce n’est enregistré que lorsque vous cliquez en bas sur **{save}**.',
        },
        {
          facts: [
            [
              '{settings.nav.betrieb}',
              'Région et langue, données de l’entreprise, taux horaires, logo et une image pour la facture.',
            ],
            [
              '{settings.nav.finanzen}',
              'TVA, délais, coordonnées bancaires, facture électronique et tableaux pour la comptabilité.',
            ],
            [
              '{settings.nav.hagelschaden}',
              'Les tableaux tarifaires que vous proposez, la déduction pour le prépressage (VD) et les pièces que le client démonte et remonte lui-même.',
            ],
            [
              '{settings.nav.parkschaden}',
              'Les modes de calcul que vous proposez, et leurs valeurs.',
            ],
            [
              '{settings.nav.mietfahrzeug}',
              'Vos véhicules de remplacement, franchises, prestations et conditions de location. Cet onglet n’existe que dans les pays avec contrats de location.',
            ],
            [
              '{settings.nav.dokumente}',
              'Numéros, noms de fichier, textes de la facture et ce qu’elle montre en plus.',
            ],
            [
              '{settings.nav.email}',
              'Boîte mail, expéditeur, signature et modèles. Vous y testez aussi la connexion.',
            ],
            [
              '{settings.nav.team}',
              'Les techniciens, leur rémunération et le travail avec des sous-traitants.',
            ],
            [
              '{settings.nav.anwendung}',
              'Qualité des photos, photos du téléphone, scanner de véhicule et affichage.',
            ],
            [
              '{settings.nav.speicher}',
              'Dossier de travail, appareils, synchronisation, sauvegardes, espace de stockage, archive PDF et durée de conservation du journal. Tout en bas, vous supprimez toutes les données.',
            ],
            ['{settings.nav.support}', 'Mises à jour, diagnostic et contact avec le support.'],
          ],
        },
        {
          tip: 'Vous ne savez pas dans quel onglet se trouve un réglage ? Tapez un mot en haut sous **{settings.search}**, par exemple «logo».',
        },
        { note: 'Le chapitre «{section:data}» explique comment sauvegarder vos données.' },
      ],
    },
    'settings-numbering': {
      title: 'Régler les numéros et les noms de fichier',
      search:
        'numéro numéros numérotation suite de numéros numéro de document numéro de facture numéro de rapport préfixe abréviation compteur prochain numéro modifier augmenter recommencer à zéro nouvelle année numéro faux nom de fichier nom du pdf espace réservé autre programme continuer à compter',
      content: [
        {
          text: 'Chaque document reçoit tout seul le numéro suivant. Vous réglez son début et sa suite dans _{settings} › {settings.nav.dokumente} › {numberingSettings}_.',
        },
        { heading: 'Comment commence un numéro' },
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
              '{figure:creditNotePrefixCH} en Suisse, {figure:creditNotePrefixEU} dans les pays de l’euro',
            ],
            ['{numberingGroupAbtretung}', '{figure:assignmentPrefix}'],
          ],
        },
        {
          note: 'Sous **{praefixLabel}**, saisissez autre chose si vous le souhaitez. En Australie, des abréviations anglaises sont d’usage ({figure:australianPrefixes}) ; seule la facture y commence aussi par {figure:invoicePrefix}. Sous une nouvelle abréviation, Zelvano recommence à compter à 1.',
        },
        { heading: 'Fixer soi-même le prochain numéro {new:4.26}' },
        {
          text: 'C’est utile par exemple si vous avez travaillé jusqu’ici avec un autre programme.',
        },
        {
          steps: [
            'Saisissez le chiffre sous **{naechsteNr}** et quittez le champ.',
            'Lisez ce qui figure en dessous sous **{vorschau}** : c’est le vrai numéro du prochain document.',
            'Cliquez sur **{save}**. Dès lors, tous les appareils qui utilisent le même dossier de travail continuent à partir de là.',
          ],
        },
        {
          note: 'Un numéro attribué ne revient pas, sauf si vous laissez combler les lacunes des factures avec **{offerExistingInvoiceGapsLabel}**. Si votre chiffre est trop bas, Zelvano prend le prochain libre au-dessus ; l’aperçu le montre. Les notes de crédit ont leur propre préfixe et comptent à part.',
        },
        { heading: 'Comment s’appellent les PDF' },
        {
          text: 'Sous **{filenameTemplateTitle}**, vous réglez le nom des fichiers du dossier de travail, séparément pour les rapports et les factures. Zelvano remplit `{Nr}`, `{Fahrzeug}`, `{Kennzeichen}`, `{Kunde}` et `{Datum}`. En dessous, vous voyez tout de suite un exemple, et **{zuruecksetzen}** rétablit le nom habituel.',
        },
        {
          warning:
            'Choisissez les préfixes avant le premier document. Un changement ultérieur ne vaut que pour les nouveaux documents, et vous avez deux séries côte à côte.',
        },
      ],
    },
    'settings-invoice-layout': {
      title: 'Ce que la facture peut montrer en plus',
      search:
        'présentation de la facture aspect mise en page adapter ligne de détail immatriculation plaque numéro de commande numéro de mandat numéro de châssis vin type de dommage centre de coûts détails du calcul d’où vient le prix détailler le client ne comprend pas la facture rabais client montrer le rabais brut label de qualité certificat publicité image en bas à droite',
      content: [
        {
          text: 'Vous pouvez ajouter cinq indications, si vous en avez besoin. Quatre se trouvent dans _{settings} › {settings.nav.dokumente} › {invoiceRowDetailTemplateTitle}_, l’image dans _{settings} › {settings.nav.betrieb}_.',
        },
        { heading: 'Immatriculation et numéro de commande' },
        {
          text: '**{invoiceRowDetailEnabledLabel}** ajoute une petite ligne sous chaque véhicule. S’il n’y a pas d’immatriculation, la fin du numéro de châssis la remplace ; les indications vides disparaissent. Vous pouvez récrire la ligne avec `{Kennzeichen}` et `{AuftragsNr}`, que Zelvano remplit.',
        },
        { heading: 'Type de dommage' },
        {
          text: '**{invoiceShowDamageTypeLabel}** indique sous le centre de coûts de quoi il s’agissait : grêle, dommages parking ou les deux.',
        },
        { heading: 'D’où vient le prix {new:4.27}' },
        {
          text: '**{invoiceRowFiguresLabel}** montre sous chaque véhicule de quoi se compose son montant :',
        },
        {
          list: [
            'les AW pour le débosselage et pour le dé-/montage',
            'les forfaits véhicule de la liste AW allemande ou la préparation du tarif autrichien',
            'le taux horaire, les consommables et en dernier le rabais client',
          ],
        },
        {
          text: 'Le tout donne le montant de la ligne. Ce qu’un rapport ne contient pas n’y figure pas. Pour les factures à des donneurs d’ordre, il y a une option à part, **{invoiceRowFiguresSubLabel}**.',
        },
        { heading: 'Le rabais client {new:4.27}' },
        {
          text: '**{invoiceShowDiscountLabel}** montre sous chaque véhicule le montant avant rabais et le rabais avec son pourcentage. Ainsi, même une personne qui connaît le rapport pour l’assurance s’y retrouve. Le montant facturé, le total, la TVA et la section paiement QR ne changent pas. Si la facture montre déjà d’où vient le prix, le rabais ne figure que là.',
        },
        { heading: 'Un label ou une publicité' },
        {
          text: 'Sous **{certImageTitle}**, chargez une image en JPG ou PNG. Elle figure en bas à droite de la facture. Le curseur l’agrandit ou la réduit ; au départ, elle a au plus 100 pixels de haut. **{invoicePreview}** montre la facture terminée.',
        },
        {
          warning:
            'Les factures aux assurances et les notes de crédit ne montrent jamais de détails de prix ni de rabais, les factures aux donneurs d’ordre jamais de rabais client. Une facture émise garde ses chiffres.',
        },
      ],
    },
    'settings-team': {
      title: 'Saisir les techniciens et leur rémunération',
      search:
        'technicien techniciens employé employés collaborateur nouveau collaborateur équipe saisir débosseleur salaire rémunération pour cent pourcentage commission taux horaire dé-/montage démontage le client démonte lui-même étoile standard par défaut activer les sous-traitants',
      content: [
        {
          text: 'Saisissez chaque personne une fois dans _{settings} › {settings.nav.team}_. Dans le mandat, vous la choisissez ensuite d’un clic.',
        },
        { heading: 'Les deux listes' },
        {
          facts: [
            [
              '{technikerliste}',
              'Ceux qui débossellent. **{technikerPayoutPctLabel}** est la part de la valeur du mandat que la personne reçoit, sans TVA. Saisissez 100 si tout lui revient ; si le champ est vide, les analyses n’affichent qu’un trait.',
            ],
            [
              '{demontageTechnikerliste}',
              'Ceux qui démontent et remontent des pièces. Souvent, c’est le client lui-même, c’est pourquoi il y figure déjà. En plus de la part, il y a ici un taux horaire. La rémunération est AW × taux × part ; 10 AW font une heure. Une part vide signifie 100 %.',
            ],
          ],
        },
        {
          text: 'Avec l’étoile {icon:standard}, une personne de la deuxième liste devient le choix par défaut. Elle figure sur le PDF si personne n’est choisi dans le mandat.',
        },
        { heading: '{subcontractorEnabledLabel}' },
        {
          text: 'Activez-la si vous confiez des mandats ou en recevez d’autres entreprises. C’est seulement alors qu’existent l’onglet dans le carnet d’adresses, l’attribution et les ordres de travail. Un **{subDefaultAwRateLabel}** est ensuite déjà rempli à chaque nouvelle attribution.',
        },
        {
          tip: 'Les {analytics} montrent ce que quelqu’un a gagné le mois dernier. Plus de détails sous «{article:analytics-team}».',
        },
      ],
    },
    'settings-swiss-hail-currency': {
      title: 'Facturer la grêle en francs',
      search:
        'francs suisses chf euro eur tableau suisse vffs zurich grêle travailler en suisse frontière frontalier atelier allemand atelier autrichien monnaie de facturation monnaie changer facture groupée impossible',
      content: [
        {
          text: 'Un atelier d’Allemagne, d’Autriche, de Belgique, des Pays-Bas ou d’Italie peut saisir et facturer en francs les mandats avec un tableau de grêle suisse. Il s’agit de {figure:vffs} et de {figure:zurich}.',
        },
        {
          text: 'Pour cela, choisissez les francs (CHF) dans _{settings} › {settings.nav.hagelschaden}_ sous **{swissHailCurrencyLabel}**. Tous les autres tableaux restent en euros. En Suisse et en Australie, ce réglage n’existe pas.',
        },
        {
          facts: [
            [
              'Taux',
              'Pour ces mandats, votre taux débosselage est pris tel quel en francs ; rien n’est converti. S’il vous en faut un autre, saisissez-le dans l’entrée du client ou dans le mandat.',
            ],
            [
              'Forfait ou à la main',
              'Les mandats sans nombre de bosses suivent eux aussi le tableau choisi.',
            ],
            [
              'Mandats existants',
              'Ils changent de monnaie dès que vous les enregistrez de nouveau. Le retour à l’euro se fait de la même façon.',
            ],
            [
              '{awListProfileName} {new:4.27}',
              'Elle est toujours facturée en euros, même par un atelier suisse. Les tableaux {austrianProfileLabel} et {upexProfileName} restent dans la monnaie de votre atelier.',
            ],
            ['Documents envoyés', 'Les factures et les rapports envoyés gardent leur monnaie.'],
          ],
        },
        {
          tip: 'Une facture n’a qu’une monnaie. Si vous choisissez ensemble des mandats en francs et en euros, Zelvano dit qu’il ne peut pas en faire une facture groupée.',
        },
      ],
    },
    'settings-update-check': {
      title: 'Mettre Zelvano à jour',
      search:
        'mise à jour mettre à jour update actualiser nouvelle version télécharger installer redémarrer apk tablette autorisation nouveautés quelle version ai-je pas d’internet bloqué la mise à jour ne marche pas sauvegarde avant la mise à jour bloquée dure longtemps passer onedrive téléchargements dossier',
      content: [
        {
          text: 'Quand il y a une nouvelle version, une petite carte apparaît en bas à droite. Rien n’est installé avant votre accord.',
        },
        { heading: 'Comment mettre à jour' },
        {
          steps: [
            'Sur la carte, cliquez sur **{updaterDownloadButton}**. Vous pouvez continuer à travailler pendant ce temps.',
            'Cliquez sur **{updaterInstallButton}** dès que la carte le propose. Sur l’ordinateur, Zelvano s’ouvre tout de suite dans la nouvelle version, à l’endroit où vous étiez. Sur la tablette, Android demande la première fois si Zelvano peut installer quelque chose : autorisez-le.',
          ],
        },
        {
          text: 'Votre version figure dans _{settings} › {settings.nav.support} › {updaterTitle}_ ; **{updaterCheckButton}** en cherche tout de suite une nouvelle. Sans internet ou si l’adresse est bloquée, aucune carte n’apparaît, et vous continuez à travailler comme d’habitude.',
        },
        { heading: 'La sauvegarde avant la mise à jour' },
        {
          text: 'Zelvano sauvegarde d’abord vos données hors du dossier de travail. Sur l’ordinateur, c’est dans le dossier `Zelvano Backups`, parmi vos documents.',
        },
        {
          text: '{new:4.27} Vous choisissez un autre dossier dans _{settings} › {settings.nav.speicher} › {preUpdateBackupTitle}_. Il ne vaut que pour cet appareil. Si rien ne peut y être enregistré en ce moment, la sauvegarde va dans le dossier habituel et, au besoin, dans les téléchargements. Zelvano vous dit alors où elle se trouve.',
        },
        {
          text: 'Dans chaque dossier restent les {figure:backupsBeforeUpdates} dernières sauvegardes complètes et les {figure:backupsBeforeUpdates} dernières sans photos, même si plusieurs appareils y sauvegardent. Zelvano ne supprime jamais rien dans les téléchargements. Le nom du fichier indique le jour, l’heure et l’ancienne version, par exemple `2026-03-14--081500--pre-update-v4.26.63.zip`.',
        },
        {
          text: 'Si la sauvegarde complète ne réussit pas, Zelvano en fait une sans photos ; son nom finit par `--daten`. Si celle-ci échoue aussi, il demande si vous voulez quand même mettre à jour.',
        },
        {
          text: 'Une fenêtre montre depuis combien de temps la sauvegarde est en cours. Si elle reste bloquée, cliquez sur **{preUpdateBackupSkipButton}** et décidez vous-même si vous continuez sans elle. En général, c’est que OneDrive a redirigé le dossier habituel. Un message le signale alors dans l’onglet {settings.nav.speicher} ; choisissez-y un dossier qui ne se trouve que sur cet ordinateur.',
        },
        {
          tip: 'Vous restaurez une sauvegarde en haut de la fenêtre avec {icon:backup} › **{backupRestoreButton}**.',
        },
      ],
    },
    'settings-support': {
      title: 'Obtenir de l’aide du support',
      search:
        'support aide besoin d’aide problème signaler erreur ne fonctionne pas ne marche pas lent planté bloqué hotline développeur fabricant contacter écrire diagnostic rapport de diagnostic journal log photos orphelines script de maintenance script',
      content: [
        {
          text: 'Dans _{settings} › {settings.nav.support}_, vous voyez si quelque chose ne va pas et vous écrivez au support.',
        },
        {
          facts: [
            ['{updaterTitle}', 'Votre version, et s’il y en a une nouvelle.'],
            [
              '{diagnoseTitle}',
              'Version, type d’appareil, région, nombre d’entrées, dossier de travail avec la dernière synchronisation, espace de stockage et photos sans rapport. {green:Vert} : tout va bien. Jaune : une remarque. {red:Rouge} : une erreur. Un clic sur une remarque mène là où vous y remédiez.',
            ],
            [
              '{supportContactTitle}',
              'Ouvre un e-mail au support, avec le rapport de diagnostic en pièce jointe. Sur un ordinateur Windows, le journal du programme des derniers jours s’y ajoute. Vous pouvez modifier l’objet et le texte.',
            ],
            [
              '{supportScriptTitle}',
              'Seulement si le support vous envoie un fichier qui corrige une erreur : ouvrez-le ici.',
            ],
          ],
        },
        {
          warning:
            'Le rapport et le journal ne contiennent que des données techniques, par exemple la version, le stockage, les tableaux, les avertissements et les erreurs. Rien sur vos clients ni sur vos mandats. Écrivez donc aussi de quel rapport il s’agit.',
        },
      ],
    },
    'settings-privacy': {
      title: 'Protection des données : vos droits',
      search:
        'protection des données rgpd lpd nlpd loi sur la protection des données déclaration de protection des données politique de confidentialité accès renseignement suppression faire supprimer opposition données personnelles vie privée droits qui voit mes données',
      content: [
        {
          text: 'Vous pouvez demander l’**accès** à vos données personnelles, les faire **supprimer** et vous **opposer** à leur utilisation.',
        },
        { text: 'Écrivez pour cela un {link:privacyMail:e-mail} au fabricant.' },
        {
          text: 'Vos mandats, factures et clients se trouvent sur vos appareils et dans votre dossier de travail. Ce que Zelvano envoie, quand et où, figure en bas de la fenêtre sous **{footerDatenschutz}**.',
        },
        {
          tip: 'Vous trouvez aussi la {link:privacy:déclaration de protection des données complète} sur internet.',
        },
      ],
    },
  },
})
