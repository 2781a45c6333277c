/*
 * Supplies the French wording of a help section for newcomers: finding your way around the window,
 * first setup, the path from job to payment, several companies on one computer, demo data, and
 * region and language. It is pure data handed once to translateSection, with the German section
 * serving as the type it is written against. Articles are keyed by id, and each pairs a title and
 * a string of search words with an ordered list of content blocks. Braced tokens inside the prose
 * stand in for interface labels, icons, figures and links to other articles, so the French
 * sentences are built around them.
 */
import { translateSection } from '../articleTexts'
import type { start as german } from '../de/start'

/**
 * The empty first call fixes the German type explicitly and leaves the second call free to infer
 * the type of the object, since TypeScript cannot infer some type arguments while others are
 * given. Article ids and braced tokens are identifiers, so keep them untranslated: the setup
 * article links to start-demo by its key. Some counts are written out in prose and must follow the
 * lists: "onze onglets" matches eleven settings.nav tokens, "Sept étapes" seven steps, "Dix
 * étapes" ten. VAT rates and confirmation phrases come through figure tokens instead. Apostrophes
 * are typographic because a straight one would end the single-quoted string.
 */
export const start = translateSection<typeof german>()({
  title: 'Premiers pas',
  articles: {
    'start-orientation': {
      title: 'Comment Zelvano est organisé',
      search:
        'organisation structure vue d’ensemble orientation nouveau ici débuter commencer premiers pas introduction découvrir où trouver quoi menu en-tête haut symboles icônes logo page d’accueil dashboard vues onglets symbole rouge commencer un nouveau mandat retour',
      content: [
        {
          text: 'En haut de la fenêtre, vous commencez des mandats, changez de vue et ouvrez les outils. En dessous s’affiche ce sur quoi vous travaillez.',
        },
        { heading: 'Les quatre vues' },
        {
          facts: [
            [
              '{dashboard}',
              'Ce qu’il y a à faire aujourd’hui. La journée commence ici, et un clic sur le logo y ramène de partout.',
            ],
            [
              'Mandat',
              'Vous y saisissez le client, le véhicule et les dommages. Cette vue s’ouvre avec un nouveau mandat et à chaque clic sur un mandat enregistré.',
            ],
            [
              'Listes',
              'Chaque sorte de document a son onglet sous le logo : {kostenvoranschlaege}, {arbeitsrapporte}, {rechnungen} et d’autres.',
            ],
            [
              '{analytics}',
              'Le chiffre d’affaires, les montants ouverts et le travail de l’équipe en chiffres.',
            ],
          ],
        },
        { heading: 'Commencer un mandat' },
        {
          text: 'À côté du logo se trouvent toujours deux boutons : **{newHagelAuftrag}** et **{newParkschadenAuftrag}**.',
        },
        { heading: 'Les symboles en haut à droite' },
        {
          legend: {
            addressBook: '**{addressBook}** : clients, assurances et partenaires.',
            backup: '**{backupMenu}** : sauvegarder et restaurer toutes les données.',
            settings:
              '**{settings}** : tout ce que vous pouvez adapter, en onze onglets : {settings.nav.betrieb}, {settings.nav.finanzen}, {settings.nav.hagelschaden}, {settings.nav.parkschaden}, {settings.nav.mietfahrzeug}, {settings.nav.dokumente}, {settings.nav.email}, {settings.nav.team}, {settings.nav.anwendung}, {settings.nav.speicher} et {settings.nav.support}.',
            mail: '**{email}** : indique si Zelvano peut envoyer depuis votre boîte mail. {red:Rouge} signifie : pas encore configuré. Un clic vous y mène. Si c’est configuré, un clic teste la connexion.',
            folderMissing:
              '**{autoSaveTitle}** : ce symbole est toujours {red:rouge} et n’apparaît que si quelque chose ne va pas. Aucun dossier n’est alors choisi, ou Zelvano n’y a pas accès. Un clic règle le problème.',
          },
        },
        {
          text: 'S’y ajoutent {icon:search} pour chercher partout et {icon:language} pour la langue. Sur le téléphone et dans une fenêtre étroite, la plupart de ces symboles se trouvent dans le menu {icon:headerMenu}.',
        },
        {
          tip: 'Cette aide a elle aussi un champ de recherche en haut. Un seul mot suffit, par exemple «rappel».',
        },
      ],
    },
    'start-setup': {
      title: 'Configurer Zelvano pour votre atelier',
      search:
        'configurer configuration installer installation débuter commencer entreprise adresse logo charger taux horaire tva ide siret banque iban rib numéros préfixe e-mail boîte mail techniciens dossier de travail emplacement que régler en premier liste de contrôle',
      content: [
        {
          text: 'Sept étapes dans les paramètres suffisent. Ouvrez-les en haut à droite avec {icon:settings} ; les onglets sont à gauche.',
        },
        {
          steps: [
            '**{settings.nav.betrieb}** : choisissez d’abord la **{region.label}** et la **{settings.nav.language}**. La région détermine la monnaie, la TVA et les tableaux tarifaires.',
            'Dans le même onglet, saisissez le nom de l’entreprise, l’adresse et les taux horaires, et chargez votre logo.',
            '**{settings.nav.finanzen}** : contrôlez le taux de TVA. Ajoutez votre numéro de TVA et vos coordonnées bancaires. La section paiement QR n’existe qu’avec un IBAN de Suisse ou du Liechtenstein.',
            '**{settings.nav.dokumente}** : réglez le préfixe et le prochain numéro pour chaque sorte de document.',
            '**{settings.nav.email}** : cliquez sur **{smtpEnabled}** et saisissez votre adresse professionnelle et le mot de passe. Pour les fournisseurs connus, Zelvano remplit lui-même le serveur, le port et le serveur IMAP.',
            '**{settings.nav.team}** : saisissez vos techniciens.',
            '**{settings.nav.speicher}** : choisissez le **{autoSaveTitle}** pour les photos, les PDF et les sauvegardes, et cliquez sur **{save}**. Quand tout est prêt, il n’y a plus de symbole rouge en haut à droite.',
          ],
        },
        {
          warning:
            'Réglez la région, les préfixes et les numéros avant le premier document. Ce qui est émis garde son numéro et son taux de TVA.',
        },
        {
          tip: 'Vous voulez d’abord vous exercer ? Les données de démonstration le permettent sans risque : «{article:start-demo}».',
        },
      ],
    },
    'start-first-job': {
      title: 'Du premier mandat au paiement',
      search:
        'déroulement premier mandat première facture mode d’emploi guide pas à pas étape par étape devis offre rapport de travail différence accepté transformer statut nouveau en cours terminé facture quittance comptant espèces carte paiement payé photo enregistrer numéro le client paie tout de suite',
      content: [
        {
          text: 'Dix étapes mènent du formulaire vide au paiement. Décidez d’abord par quoi vous commencez.',
        },
        { heading: '{kostenvoranschlag} ou {arbeitsrapport} ?' },
        {
          facts: [
            [
              '{kostenvoranschlag}',
              'Rien n’est encore réparé ; le client veut connaître le prix. S’il est d’accord, mettez le document sur **{statusAkzeptiert}**. Il devient alors un rapport de travail au statut **{statusNeu}**, avec un nouveau numéro.',
            ],
            [
              '{arbeitsrapport}',
              'La réparation est convenue. Il sert de base à la facture ou à la quittance.',
            ],
          ],
        },
        { heading: 'En dix étapes jusqu’au paiement' },
        {
          steps: [
            'Cliquez en haut sur **{newHagelAuftrag}** ou **{newParkschadenAuftrag}**. Si la réparation est déjà convenue, choisissez tout de suite **{arbeitsrapport}** sous **{documentType}**.',
            'Reprenez le client avec **{selectFromAddressBook}**, ou saisissez-le sous **{newPrivateCustomer}**.',
            'Saisissez le véhicule. Si une assurance paie, ajoutez **{insurance}** et **{schadenNr}**.',
            'Saisissez les dommages. Le total en bas se calcule en même temps.',
            'Ajoutez des photos {icon:camera} et cliquez sur **{save}**. Le mandat reçoit maintenant son numéro.',
            'Quand vous commencez la réparation, mettez le rapport sur **{statusInArbeit}** dans la liste. Pour cela, cliquez sur le cercle devant la ligne.',
            'Quand la voiture est prête, mettez-le sur **{statusErledigt}**. Vous pouvez ensuite créer la facture ou la quittance.',
            'Regardez le PDF {icon:preview}, ou envoyez-le au client {icon:mail}.',
            'Cliquez sur **{createInvoice}** {icon:invoice}. Si le client paie tout de suite en espèces, par carte ou avec TWINT, choisissez plutôt **{quittungSubmenuLabel}** dans le menu {icon:menu}.',
            'Quand l’argent est arrivé, choisissez **{paymentReceivedAction}** dans le menu {icon:menu} de la facture. Une fois tout payé, elle porte l’étiquette {mark:paid}.',
          ],
        },
        {
          warning:
            'Un mandat finit par une facture ou par une quittance, jamais par les deux. Sinon, vous réclamez l’argent deux fois.',
        },
        {
          tip: 'À chaque enregistrement, Zelvano dépose lui-même le PDF et une sauvegarde du mandat dans le dossier de travail.',
        },
      ],
    },
    'start-companies': {
      title: 'Gérer plusieurs entreprises sur un ordinateur',
      search:
        'plusieurs entreprises deuxième entreprise deuxième atelier autre entreprise succursale filiale deux sociétés séparé séparer raccourci bureau menu démarrer profil changer numéros mélangés',
      content: [
        {
          text: 'Chaque entreprise a ses propres données, numéros et paramètres. Vous en ajoutez une dans _{settings} › {settings.nav.betrieb} › {mehrereBetriebeTitle}_. Zelvano l’ouvre tout de suite dans sa propre fenêtre et crée pour elle des raccourcis sur le bureau et dans le menu Démarrer. Ce n’est possible que sur l’ordinateur, pas sur la tablette ni dans le navigateur.',
        },
        {
          warning:
            'Choisissez un dossier de travail à part pour chaque entreprise. Si deux entreprises partagent le même, leurs numéros et leurs listes de clients se mélangent.',
        },
      ],
    },
    'start-demo': {
      title: 'S’exercer avec des données de démo',
      search:
        'démo données de démo données de démonstration exemple exemples données de test s’exercer essayer tester découvrir jouer formation apprendre entreprise fictive charger enlever supprimer effacer démarrer à vide retrouver mes données',
      content: [
        {
          text: 'Avec une entreprise inventée, vous essayez tout sans qu’un vrai client s’en aperçoive.',
        },
        { heading: 'Ce que vous obtenez' },
        {
          text: 'Des clients, des assurances et des sous-traitants, ainsi que des devis, des rapports de travail, des quittances et des factures. Comme dans la vraie vie, certains viennent d’être créés, d’autres sont déjà remis, payés, relancés ou annulés. Tout est calculé selon les tarifs et la TVA de la région choisie.',
        },
        { heading: 'Charger les données de démo' },
        {
          steps: [
            'Ouvrez {icon:settings} _{settings} › {settings.nav.speicher} › {demoLoaderTitle}_. Il vous faut pour cela un dossier de travail vide.',
            'Choisissez la **{demoLoaderRegionLabel}** et saisissez [{figure:demoPhrase}].',
            'Cliquez sur **{demoLoaderButton}**. Zelvano supprime d’abord les rapports, factures et clients de cet appareil. Si ce sont vos propres données, il les sauvegarde d’abord et vous demande encore une confirmation. Après quelques secondes, le {dashboard} de l’entreprise de démo vous accueille.',
          ],
        },
        {
          note: 'Au tout premier démarrage, cela va encore plus vite : **{welcomeLoadDemo}** se trouve sous le choix de la région.',
        },
        { heading: 'Enlever les données de démo' },
        {
          text: 'Dans le même onglet, ouvrez **{resetDataTitle}**, saisissez [{figure:resetPhrase}] et cliquez sur **{resetDataButton}**. Zelvano démarre ensuite vide. Les PDF et les photos restent dans le dossier de travail si vous décochez **{resetDataAlsoEraseFolder}**.',
        },
        {
          text: 'Si vous aviez auparavant vos propres données, choisissez plutôt {icon:backup} › **{backupRestoreButton}**. Zelvano enlève les données de démo et restaure votre sauvegarde.',
        },
        {
          warning:
            'Ne chargez jamais les données de démo là où vous traitez de vrais mandats. Ceux-ci disparaissent de l’appareil et ne reviennent que par la sauvegarde.',
        },
      ],
    },
    'start-regions': {
      title: 'Région, langue et monnaie',
      search:
        'région pays suisse allemagne autriche belgique pays-bas hollande italie australie monnaie devise francs euro dollar taux de tva gst changer de langue allemand anglais italien français langue des documents pdf dans une autre langue facture en allemand le client ne parle pas français globe',
      content: [
        {
          text: 'La région détermine la monnaie, la TVA, les tableaux tarifaires et les sortes de documents. Vous choisissez la langue indépendamment, séparément pour vous et pour vos clients.',
        },
        { heading: 'Ce que la région détermine' },
        {
          facts: [
            [
              '{region.switzerland}',
              'CHF, {figure:vatCH} de TVA, section paiement QR sur la facture',
            ],
            ['{region.germany}', 'EUR, {figure:vatDE}'],
            ['{region.austria}', 'EUR, {figure:vatAT}'],
            ['{region.belgium}', 'EUR, {figure:vatBE}'],
            ['{region.netherlands}', 'EUR, {figure:vatNL}'],
            ['{region.italy}', 'EUR, {figure:vatIT}'],
            ['{region.australia}', 'AUD, {figure:vatAU} de GST'],
          ],
        },
        {
          text: 'Vous choisissez la région dans _{settings} › {settings.nav.betrieb}_. La section paiement QR n’existe qu’en Suisse, et seulement avec un IBAN de Suisse ou du Liechtenstein.',
        },
        {
          warning:
            'Si vous changez de région plus tard, elle ne vaut que pour les nouveaux documents. S’il en existe déjà, Zelvano demande d’abord confirmation.',
        },
        { heading: 'La langue de l’application' },
        {
          text: 'Elle se trouve juste à côté de la région. Vous avez le choix entre {figure:languages}, en Australie seulement l’anglais.',
        },
        { heading: 'La langue de vos documents' },
        {
          text: '{new:4.27} Les PDF et les e-mails peuvent avoir une autre langue que l’application. Cliquez à côté de la recherche sur {icon:language} : la fenêtre vous demande la langue de l’application, puis celle pour **{languageQuickDocs}**. Vous trouvez la même chose sous **{docLangTitle}** dans _{settings} › {settings.nav.betrieb}_.',
        },
        {
          text: 'Au début, c’est la langue de l’application. Il y a une exception : si vous ouvrez Zelvano la première fois dans une autre langue que celle de votre pays, vous écrivez aux clients dans la langue habituelle. Si l’application change de langue plus tard, les documents gardent la leur. Pour qu’ils suivent, choisissez **{docLangAuto}**.',
        },
        {
          warning:
            'Vos propres modèles d’e-mail et textes de facture ne s’appliquent que dans la langue dans laquelle vous les avez écrits. Dans les documents d’une autre langue, Zelvano prend ses propres textes. Seules les conditions de location restent toujours telles que vous les avez saisies.',
        },
        {
          warning:
            'Zelvano traduit les noms proposés au clic : pièces endommagées, dé-/montage et prestations externes. Ce que vous avez tapé ou renommé vous-même reste tel quel.',
        },
        {
          text: 'Si vous travaillez pour un donneur d’ordre, c’est sa langue qui s’applique. Zelvano la lit dans son fichier de mandat ; si elle n’est pas juste, corrigez-la dans son entrée du carnet d’adresses.',
        },
      ],
    },
  },
})
