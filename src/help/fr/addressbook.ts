/*
 * Holds the French help on the address book as data: a section title and articles under fixed ids,
 * each with a title, search words and an ordered list of content blocks. The German section comes
 * in through a type import, which is erased on compiling, so its text is not loaded from here and
 * only its shape reaches translateSection. Names in braces stay unresolved in these strings;
 * findHelp, for one, fills those in titles from the text table before it compares them with a
 * query. Section id and icon, which a HelpSection also carries, are not set here.
 */
import { translateSection } from '../articleTexts'
import type { addressbook as german } from '../de/addressbook'

/**
 * The first call takes only the German type, so that the second can work out the type of its
 * argument by itself; TypeScript does not infer some type arguments while others are given.
 * Article ids are link targets and stay the same in every language. Leave braced names as they are
 * when rewording. The CSV column titles stay English because readers copy them into their own
 * file. The rates are described as a fallback chain: with 100 for the workshop, 90 for the
 * customer and 80 in the blue field, 80 counts; without the blue field 90, and without both 100.
 */
export const addressbook = translateSection<typeof german>()({
  title: '{addressBook}',
  articles: {
    'addressbook-customers': {
      title: 'Saisir des clients et leurs conditions',
      search:
        'client clients créer saisir ajouter nouveau client adresse carnet d’adresses contact client entreprise client privé personne de contact adresse de facturation e-mail de facturation e-mail de l’atelier plusieurs adresses tutoyer tu vouvoyer vous taux taux horaire prix spécial rabais tarif propre préparation ne pas facturer dé-/montage dommages parking numéro de tva autoliquidation étranger garage concessionnaire partenaire',
      content: [
        {
          text: 'Ouvrez en haut le carnet d’adresses {icon:addressBook}, choisissez **{companyCustomers}** ou **{privateCustomers}** et cliquez sur {icon:new}. Vous ne saisissez chaque client qu’une fois. Il est ensuite proposé dans chaque nouveau mandat.',
        },
        { heading: 'Privé ou entreprise' },
        {
          facts: [
            ['{privateCustomer}', 'Prénom et nom, adresse, e-mail et téléphone.'],
            [
              '{companyCustomer}',
              'Entreprise, personne de contact, adresse, n° de TVA, rabais et délai de paiement. S’y ajoutent les conditions décrites plus bas.',
            ],
          ],
        },
        { heading: 'Trois adresses e-mail' },
        {
          facts: [
            ['{mainEmail}', 'Pour les rapports et tout le reste.'],
            ['{billingEmail}', 'Les factures vont d’abord à cette adresse.'],
            ['{werkstattEmail}', 'Pour l’atelier, s’il a une autre adresse que le bureau.'],
          ],
        },
        {
          text: 'Avant l’envoi, chaque adresse enregistrée apparaît avec une case à cocher. Cela vaut pour tous les documents, y compris les quittances, les contrats de location et les procès-verbaux de réception.',
        },
        { heading: '{perDu} {new:4.27}' },
        {
          text: 'Si **{perDu}** est coché, Zelvano écrit les e-mails à ce client à la forme «tu». Avant chaque envoi, vous pouvez changer dans l’aperçu. Les rapports et les factures gardent le «vous». Plus de détails sous _{section:pdf-email} › {article:pdf-email-send}_.',
        },
        { heading: 'Conditions pour les entreprises' },
        {
          facts: [
            [
              '{showContactPersonOnInvoiceLabel} {new:4.27}',
              'La case est cochée. Sans elle, la facture ne porte que l’entreprise et l’adresse. Cela vaut aussi pour les factures existantes, dès que vous les imprimez ou les envoyez de nouveau.',
            ],
            [
              '{hagelVorbereitungBelongsToCustomerLabel}',
              'Pour les clients qui préparent eux-mêmes leurs voitures. Les nouveaux mandats grêle commencent alors sans préparation. Vous pouvez quand même la saisir dans le champ bleu, en bas du mandat. Les dommages parking et les rapports enregistrés ne changent pas.',
            ],
            [
              '{ansatzAusbeulLabel} {new:4.27}',
              'Le taux convenu s’applique à tous les tableaux tarifaires grêle, y compris l’allemand, l’autrichien et le belge. Si le champ reste vide, le taux de votre atelier s’applique. Ce qui figure dans le champ bleu est toujours prioritaire. Les rapports enregistrés gardent leur taux. Pour le mettre à jour, choisissez-y de nouveau le client et enregistrez.',
            ],
            [
              '{ansatzAusbeulLabel} {figure:vffs}, {figure:zurich}',
              'Un taux à part pour l’un des tableaux suisses, par exemple grâce à un partenariat avec une assurance. Si le champ reste vide, le taux du client s’applique. Là aussi, le champ bleu est prioritaire.',
            ],
            [
              '{ansatzParkschadenLabel}',
              'Pour les dommages parking. Si le champ reste vide, le taux pour dommages parking des paramètres s’applique.',
            ],
            [
              '{ansatzDemontageLabel} {new:4.27}',
              'Pour le dé-/montage dans les rapports grêle. Si le champ reste vide, le taux dé-/montage de votre atelier s’applique. S’il est vide lui aussi, c’est le taux débosselage. Les rapports enregistrés ne changent pas.',
            ],
          ],
        },
        { heading: 'Entreprises dans un autre pays de l’UE' },
        {
          text: 'Saisissez le pays et le n° de TVA de l’entreprise. La facture indique alors 0 % de TVA et en donne la raison. Plus de détails sous _{section:payments} › {article:invoices-reverse-charge}_.',
        },
        { heading: 'Saisir des clients privés dans le mandat' },
        {
          text: 'Si un client n’est pas encore dans le carnet d’adresses, cliquez dans le mandat sur **{newPrivateCustomer}**. Si **{saveToContacts}** est coché, il entre aussi dans le carnet d’adresses. Sinon, il ne figure que dans ce mandat.',
        },
        {
          tip: 'Vous pouvez aussi commencer un mandat depuis le client. Dans le carnet d’adresses, cliquez dans sa ligne sur {icon:preview}, puis sur **{newHagelAuftrag}** ou **{newParkschadenAuftrag}**.',
        },
      ],
    },
    'addressbook-insurances': {
      title: 'Les assurances et leurs succursales',
      search:
        'assurance assurances assureur compagnie saisir succursale succursales site sites siège principal agence service des sinistres assurance directe axa zurich mobilière mobiliar bâloise vaudoise allianz helvetia generali groupe mutuel smile modifier l’adresse',
      content: [
        {
          text: 'Dans le carnet d’adresses, les assurances ont leur propre onglet : **{versicherungen}**. Elles restent ainsi séparées des clients. Seul le nom de l’entreprise est obligatoire. Vous pouvez ajouter l’adresse, le téléphone, l’e-mail, le site web, la personne de contact et une note.',
        },
        {
          text: 'Si un mandat mentionne une assurance, vous pouvez le lui facturer avec **{direktVersicherung}**.',
        },
        { heading: 'Succursales' },
        {
          facts: [
            [
              'Pour chaque succursale',
              'Désignation, rue, NPA, localité, e-mail et téléphone. Avec **{insuranceAddOffice}**, vous en saisissez autant qu’il vous en faut.',
            ],
            [
              'Sans succursale',
              'C’est le siège principal qui compte. Le carnet d’adresses dit alors : **{insuranceNoOffices}**',
            ],
            [
              'À l’envoi',
              'Dans la fenêtre **{direktVersicherung}**, vous choisissez à quel site vont les documents.',
            ],
          ],
        },
        { heading: 'Ce qui est déjà saisi' },
        {
          text: 'Les nouveaux ateliers en Suisse commencent avec dix assurances : AXA, Zurich, Mobilière, Baloise, Vaudoise, Allianz Suisse, Helvetia, Generali, Groupe Mutuel et Smile Direct. Vous pouvez les modifier, les compléter et les supprimer.',
        },
        {
          note: 'Si vous restaurez plus tard une sauvegarde, vos propres assurances remplacent celles qui étaient fournies. Il n’y a pas de doublons.',
        },
      ],
    },
    'addressbook-contacts-import': {
      title: 'Reprendre les contacts d’un autre programme',
      search:
        'importer des clients contacts importer import reprendre fichier csv bexio google contacts outlook excel liste déménagement changer de programme autre logiciel lire des adresses groupes catégories libellés doublons tutoyer forme d’appel supprimer tous les contacts vider le carnet d’adresses sauvegarder restaurer',
      content: [
        {
          text: 'Enregistrez les contacts de l’autre programme dans un fichier CSV et importez-le ici. Cela se fait sous _{settings} › {settings.nav.speicher} › {adressbuchSectionTitle}_ ou dans le carnet d’adresses par {icon:menu}.',
        },
        {
          facts: [
            ['bexio', 'Exportez-y vos contacts dans un fichier CSV.'],
            ['{contactsImportFormatGoogle}', 'Choisissez «Exporter» et le format «CSV Google».'],
            [
              'Microsoft Outlook',
              'Prenez la fonction «Importer/Exporter» et exportez les contacts dans un fichier CSV.',
            ],
          ],
        },
        {
          text: 'Zelvano reconnaît lui-même de quel programme vient le fichier. Enregistrez votre propre liste Excel en CSV avec ces titres de colonnes : `Company`, `First Name`, `Last Name`, `E-mail Address`, `Mobile Phone`, `Business Phone`, `Business Street`, `Business Postal Code`, `Business City`, `Notes`.',
        },
        { heading: 'Comment faire' },
        {
          steps: [
            'Cliquez sur **{contactsImportButton}** et choisissez le fichier. Un aperçu montre combien de contacts sont reconnus.',
            'Choisissez les groupes que vous voulez reprendre. Ce sont les catégories de bexio et d’Outlook ou les libellés de Google.',
            'Cliquez sur **{contactsImportConfirmButton}**. Un message dit combien de contacts se sont ajoutés. Les entreprises se trouvent maintenant sous **{companyCustomers}**, les personnes sous **{privateCustomers}**.',
          ],
        },
        { heading: 'Ce qui arrive aux contacts existants' },
        {
          list: [
            'Ceux qui sont déjà dans le carnet d’adresses sont ignorés et ne changent pas. Zelvano les reconnaît au nom et à l’entreprise, et sans nom à l’adresse e-mail.',
            'Si vous importez encore une fois le même fichier, il n’y a pas de doublons.',
            'Les lignes sans nom ni entreprise sont ignorées.',
            'Si bexio indique la forme d’appel «Du» (tu), Zelvano coche **{perDu}** pour ce client. {new:4.27}',
          ],
        },
        {
          warning:
            'Un **{perDu}** repris de bexio s’applique tout de suite : le prochain e-mail tutoie le client. Passez les cases en revue après l’import. Avant chaque envoi, l’aperçu montre la forme utilisée, et vous la changez d’un clic.',
        },
        {
          tip: 'Au même endroit, vous sauvegardez et restaurez tout le carnet d’adresses : **{customersBackupTitle}**.',
        },
        {
          note: 'Tout en bas se trouve **{deleteAllContactsTitle}**. Vous y saisissez d’abord [{deleteAllContactsPhrase}], puis vous confirmez encore une fois. Les rapports et factures existants gardent leurs coordonnées.',
        },
      ],
    },
  },
})
