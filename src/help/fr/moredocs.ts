/*
 * Supplies the French wording of one help section: receipts, rental contracts for replacement
 * cars, handover records, and exporting a job or passing it to another workshop. The German
 * section is brought in with `import type`, so it serves the compiler alone and this import loads
 * no German text at runtime. Its shape goes to `translateSection` as a type argument, and the
 * French object goes to the function which that first call returns. The module keeps no state of
 * its own; its single result is the exported section, built once when the module is first loaded.
 */
import { translateSection } from '../articleTexts'
import type { moredocs as german } from '../de/moredocs'

/**
 * Article ids such as 'invoices-mietvertrag' are keys, not wording, so they stay untranslated;
 * `{article:…}` links name articles by such ids. Each `content` entry holds one kind of block, and
 * array order is reading order, so a `heading` must stay directly before what it introduces.
 * Braced tokens like `{icon:menu}` or `{tabQuittungen}` are also identifiers: move them within a
 * sentence, but keep their spelling. Braces inside backticks differ: `{fahrzeug}`, `{vertrag}` and
 * `{tage}` are shown to readers as text they can type. Keys under `marks` and `legend` stay as
 * they are; only their values are French.
 */
export const moredocs = translateSection<typeof german>()({
  title: 'Autres documents',
  articles: {
    'invoices-quittung': {
      title: 'Établir une quittance (reçu) si le client paie tout de suite',
      search:
        'quittance reçu payer comptant justificatif de paiement ticket de caisse comptant espèces cash argent liquide carte paiement par carte twint virement chèque payé tout de suite paie en venant chercher la voiture accuser réception montant reçu avec remerciements signature au lieu d’une facture envoyer la quittance annuler la quittance quittance fausse',
      content: [
        {
          text: 'La quittance prouve que le client a payé en venant chercher sa voiture. Un mandat reçoit une facture ou une quittance, jamais les deux.',
        },
        {
          steps: [
            'Dans l’onglet **{arbeitsrapporte}**, ouvrez le menu {icon:menu} d’un rapport au statut **{statusErledigt}** et choisissez **{quittungSubmenuLabel}**.',
            'Choisissez le **{receiptModalMethodLabel}** et la **{receiptModalPaymentDateLabel}**. Le montant vient du rapport.',
            'Faites signer le client, si vous le souhaitez.',
            'Cliquez sur **{receiptModalConfirm}**. Le PDF apparaît, et la quittance se trouve dans l’onglet **{tabQuittungen}**.',
          ],
        },
        {
          text: 'Vous avez le choix entre {paymentMethodCash}, {paymentMethodCard}, {paymentMethodTransfer} et {paymentMethodOther}, en Suisse aussi {paymentMethodTwint}.',
        },
        { heading: 'Numéro, classement et signature' },
        {
          list: [
            'Les quittances ont leurs propres numéros, par exemple {figure:receiptNumber}.',
            'Le PDF se trouve dans le dossier de travail, sous l’année, dans _{figure:receiptsFolder}_. Chaque quittance y a son propre dossier.',
            'Le rapport porte l’étiquette {mark:receipted} et est ainsi clos. Un clic dessus mène à la quittance.',
            'Vous saisissez une seule fois votre propre signature dans _{settings} › {settings.nav.dokumente} › {receiptOperatorSignatureTitle}_. Elle figure sur chaque nouvelle quittance.',
          ],
        },
        { heading: 'Afficher et envoyer' },
        {
          text: 'Un clic sur la ligne montre la quittance {icon:preview}. À droite, vous l’envoyez par e-mail {icon:mail} ou l’imprimez. **{download}** et **{historie}** se trouvent dans le menu {icon:menu}.',
        },
        {
          text: 'L’e-mail propose de joindre aussi le rapport et le contrat de location, s’ils existent. Cochez ce qui doit partir ; la quittance est toujours jointe. {new:4.27}',
        },
        { heading: 'Annuler une quittance' },
        {
          text: 'Dans le menu {icon:menu} de la quittance, choisissez **{stornieren}** et indiquez le motif. Le mandat est ensuite de nouveau **{statusErledigt}**, et vous pouvez établir une nouvelle quittance. L’ancienne reste en gris dans la liste et garde son PDF.',
        },
      ],
    },
    'invoices-mietvertrag': {
      title: 'Louer un véhicule de remplacement au client',
      search:
        'contrat de location voiture de location véhicule de location voiture de remplacement véhicule de remplacement voiture de prêt prêter une voiture louer parc de véhicules flotte tarif journalier franchise responsabilité civile nouveau conducteur calendrier durée de location date de fin ouverte restitution rendre heure de prise en charge en retard gratuit conditions de location signature réémettre faute de frappe annuler le contrat de location',
      content: [
        {
          text: 'Le client signe le contrat de location sur l’écran, et vous facturez la location après la restitution. Cela existe dans ces pays : {region.switzerland}, {region.germany}, {region.austria}, {region.belgium} et {region.netherlands}. {new:4.26}',
        },
        {
          steps: [
            'Dans _{settings} › {settings.nav.mietfahrzeug}_, cliquez tout en haut sur **{mietfahrzeugEnableTitle}**, saisissez vos voitures en dessous et enregistrez.',
            'Dans le menu {icon:menu} d’un devis ou d’un rapport de travail, choisissez **{rentalSubmenuLabel}** et faites signer le client.',
            'Quand la voiture est revenue, ouvrez l’onglet **{tabMietvertraege}** et cliquez sur {icon:rental} **{rentalRecordReturn}** dans la ligne du contrat. Indiquez le jour où elle est vraiment revenue.',
            'Cliquez au même endroit sur {icon:invoice} **{rentalCreateInvoiceAction}** et émettez la facture. La colonne **{rentalInvoicedBadge}** indique ensuite son numéro.',
          ],
        },
        {
          note: 'La ligne montre la prochaine étape : {icon:rental} pour une voiture en retard, {icon:invoice} pour une voiture rendue. Sinon, vous trouvez les deux dans le menu {icon:menu}.',
        },
        { heading: 'Ce que vous réglez dans les paramètres' },
        {
          list: [
            '**{mietfahrzeugFleetTitle}** : marque, modèle, immatriculation et tarif journalier. Le tarif journalier comprend la TVA.',
            '**{mietfahrzeugExcessTitle}** : ce que le locataire paie lui-même après un dommage, pour {mietfahrzeugExcessHaftpflicht}, {mietfahrzeugExcessNeulenker}, {mietfahrzeugExcessUnder25} et {mietfahrzeugExcessVollkasko}. Les champs vides ne figurent pas dans le contrat.',
            '**{mietfahrzeugIncludedTitle}** : ce qui est compris dans le prix de location.',
            '**{mietfahrzeugTermsTitle}** : le texte de chaque contrat. Vous pouvez le modifier dans un contrat en particulier.',
            '**{mietfahrzeugInvoiceTextTitle}** : Zelvano remplit lui-même `{fahrzeug}`, `{vertrag}` et `{tage}`.',
            '**{mietfahrzeugEmailTextTitle}** : avec `{nummer}` et `{datum}`. Si Zelvano ajoute votre signature, laissez de côté la formule de salutation, sinon elle figure deux fois. {new:4.27}',
          ],
        },
        { heading: 'Durée et prix' },
        {
          list: [
            'Une voiture libre est déjà proposée.',
            'Seule la date de début est obligatoire. Sans date de fin, la durée est ouverte.',
            'Vous pouvez laisser vides les heures de prise en charge et de restitution. Si la voiture revient le même jour, Zelvano propose la restitution une heure après la prise en charge.',
            'Dans le calendrier, choisissez d’abord **{rentalSelectStartHint}** ou **{rentalSelectEndHint}**, puis le jour. La durée apparaît en couleur.',
            'En bas, le net, la TVA et le total se calculent tout seuls. Le premier et le dernier jour comptent tous les deux.',
            'Vous pouvez changer le tarif journalier pour ce contrat. Avec **{rentalKostenlosLabel}**, il n’y a ni tarif, ni montant, ni facture.',
          ],
        },
        {
          warning:
            'Les jours en rouge dans le calendrier sont déjà loués. Zelvano vous avertit, mais ne l’empêche pas : choisissez une autre voiture, sinon deux clients attendent la même.',
        },
        { heading: 'Ce que dit le statut' },
        {
          marks: {
            rentalPlanned: 'La location n’a pas encore commencé.',
            rentalRunning: 'La voiture est chez le client.',
            rentalOverdue: 'La date de fin est passée, et personne n’a saisi la restitution.',
            rentalReturned: 'La voiture est revenue.',
            cancelled: 'Le contrat n’est plus valable. Le motif figure dans l’**{historie}**.',
          },
        },
        { heading: 'Trouver, corriger et annuler des contrats' },
        {
          list: [
            'Tous les contrats se trouvent dans l’onglet **{tabMietvertraege}**. Depuis le mandat, la voiture {icon:rental} dans sa ligne y mène.',
            'Les numéros ressemblent à ceci : {figure:rentalNumber}. Le PDF se trouve dans le dossier de travail, sous l’année, dans _{figure:rentalsFolder}_.',
            'Corrigez les fautes de frappe dans le menu avec {icon:correct} **{rentalEditSubmenuLabel}**. Le numéro et la signature restent.',
            'Si vous avez convenu autre chose, choisissez **{rentalReissueAction}**. Le nouveau contrat a un nouveau numéro, et le client signe encore une fois.',
            'Pour annuler un contrat facturé, annulez d’abord sa facture ou sa quittance.',
          ],
        },
        {
          tip: 'Si la durée était ouverte, passez par la facture : elle compte les jours jusqu’à la restitution saisie. N’ajoutez pas de date de fin dans le contrat signé. Il reste ainsi tel que le client l’a signé.',
        },
        {
          warning:
            'Si un dommage parking contient déjà un supplément pour le véhicule de remplacement, la facture de location vous le signale. Enlevez alors l’un des deux, sinon le client paie la voiture deux fois.',
        },
        {
          text: 'Si une assurance paie, la location figure sur la facture fractionnée. «{article:insurance-abtretung}» explique comment faire. {new:4.27}',
        },
      ],
    },
    'mietvertrag-autobill': {
      title: 'Quand la location s’ajoute d’elle-même à la facture',
      search:
        'voiture de remplacement facturer automatiquement voiture de location sur la facture contrat de location mode de paiement facture au locataire facture à l’assurance paiement en espèces gratuit date de fin voiture de location manque sur la facture facturée deux fois facturée par erreur facture de remplacement quittance avec voiture de location facture groupée ancienne version appareils',
      content: [
        {
          text: 'Le **{rentalModalPayment}** du contrat de location détermine si la location figure sur la prochaine facture ou quittance du mandat.',
        },
        {
          facts: [
            [
              '{rentalPaymentInvoiceRenter}, {rentalPaymentInvoiceInsurance}',
              'La location s’ajoute toute seule, dès que le contrat a une date de fin ou que la voiture est de retour.',
            ],
            [
              '{rentalPaymentCash}, {rentalPaymentOther}, {rentalKostenlosLabel}',
              'La location ne s’ajoute jamais toute seule.',
            ],
          ],
        },
        {
          list: [
            'Une location encore au statut **{rentalStatusPlanned}** est facturée aussi. Si elle n’a pas lieu, annulez le contrat avant.',
            'Sans date de fin, la location n’est pas ajoutée tant que vous n’avez pas saisi la restitution dans le menu du contrat : **{rentalRecordReturn}**. Les jours jusque-là comptent alors.',
            'Avec **{rentalCreateInvoiceAction}** dans le contrat, vous facturez la location à part. Cela marche avec chaque mode de paiement.',
          ],
        },
        {
          tip: 'S’il manque une location sur la facture, Zelvano dit laquelle et pourquoi, juste après l’émission. Cela vaut aussi pour les factures groupées et pour un deuxième contrat de location : facturez ceux-ci un par un.',
        },
        { heading: 'La location figure à tort sur la facture' },
        {
          steps: [
            'Annulez la facture et décochez **{ersatzrechnungErstellen}**.',
            'Dans le contrat de location, choisissez un autre **{rentalModalPayment}**, par exemple **{rentalPaymentCash}**.',
            'Créez de nouveau la facture. La location n’y figure plus.',
          ],
        },
        {
          warning:
            'Une facture de remplacement reprend la location de la facture annulée, mais une seule fois. Si **{ersatzrechnungErstellen}** restait coché, la location y figurerait donc de nouveau.',
        },
        { heading: 'Sur la quittance' },
        {
          text: 'Les mêmes règles s’appliquent aux quittances. Avant de signer, le client voit trois montants : le mandat, la location et les deux ensemble.',
        },
        {
          note: 'Une location payée ainsi figure parmi les quittances dans les fichiers pour la comptabilité. Le chiffre d’affaires des analyses ne la contient pas, car seules les factures y comptent.',
        },
        {
          warning:
            'N’activez les contrats de location que lorsque tous vos appareils ont la nouvelle version. Les versions plus anciennes recalculent une telle facture sans la location, et le montant devient faux.',
        },
      ],
    },
    'documents-abnahme': {
      title: 'Faire confirmer la remise de la voiture au client',
      search:
        'procès-verbal de réception pv de réception réception remise restitution remettre la voiture venir chercher la voiture rendre le véhicule kilométrage niveau du réservoir défaut défauts réserve réclamation garantie liste de contrôle signature client atelier terminé',
      content: [
        {
          text: 'Dans le procès-verbal de réception, le client confirme qu’il a repris la voiture terminée. Il fait partie du rapport et n’a pas de numéro à lui. Il existe dans ces pays : {region.switzerland}, {region.germany}, {region.austria} et {region.australia}.',
        },
        {
          legend: {
            protocol:
              '**{abnahmeSubmenuCreateLabel}** : dans la ligne ou dans le menu {icon:menu} d’un rapport de travail ou de dommages parking terminé, même s’il est déjà facturé. Le client et la voiture sont déjà remplis. Vous pouvez modifier le nom et le lieu.',
            edit: '**Données et signature** : kilométrage, niveau de carburant et signature sur l’appareil. Sans elle, le champ reste vide, et le client signe sur papier. Votre signature enregistrée s’ajoute toute seule.',
            warning:
              '**Réserve** : si le client n’est pas satisfait, cochez **{abnahmeWithReservationsToggle}** et notez ce qu’il conteste. La déclaration du procès-verbal change alors. Sa garantie légale reste acquise dans tous les cas.',
            protocolSigned:
              '**Trois cases** : la réparation est terminée, les dommages résiduels sont discutés, la voiture est propre. Ce qui est coché figure dans le PDF.',
            preview:
              '**{abnahmeSubmenuViewLabel}** : d’ici, vous imprimez ou envoyez le procès-verbal encore une fois. **{abnahmeSubmenuResignLabel}** le remplace par un nouveau, après confirmation.',
          },
        },
        {
          note: 'La mention légale à la fin du procès-verbal dépend de votre pays.',
        },
      ],
    },
    'moredocs-jobpackage': {
      title: 'Transmettre tout un mandat dans un seul fichier',
      search:
        'paquet du mandat zip exporter export tout ensemble mandat complet documents dossier complet assurance avocat cas juridique litige tribunal archives classement preuve readme photos pièces jointes backup',
      content: [
        {
          text: 'Dans le menu {icon:menu} du mandat, choisissez **{jobPackageExport}**. Vous recevez un fichier ZIP pour l’assurance, un litige ou vos archives. Son nom se compose du numéro de rapport et du client.',
        },
        { heading: 'Ce qu’il contient' },
        {
          facts: [
            ['{rapport}', 'Le rapport dans un nouveau PDF.'],
            [
              '{rechnung}',
              'La facture sur laquelle figure le mandat, avec ses notes de crédit ou factures d’annulation. Si elle est partagée avec une assurance, vous recevez les deux parties.',
            ],
            ['{abtretungserklaerung}', 'Avec la signature du client, s’il y en a une.'],
            ['`fotos/`', 'Toutes les photos du mandat.'],
            ['`dokumente/`', 'Les fichiers que vous avez joints.'],
            [
              '`backup/`',
              'L’historique, le journal de toutes les modifications et une sauvegarde complète des données du mandat.',
            ],
            [
              '`README.txt`',
              'La page de couverture : client, voiture, immatriculation, date, statut et une liste du contenu.',
            ],
          ],
        },
        { heading: 'S’il manque des pièces jointes' },
        {
          text: 'Les pièces jointes viennent du dossier du mandat. S’il n’est pas accessible ou si un fichier a été déplacé, le paquet est créé quand même. Un message dit combien de pièces jointes manquent. `README.txt` le dit aussi.',
        },
        {
          tip: 'Lisez `README.txt` avant de transmettre le paquet. Il atteste ce qui s’y trouve.',
        },
      ],
    },
    'moredocs-jobtransfer': {
      title: 'Transférer ou partager un mandat avec un autre atelier',
      search:
        'transférer un mandat transfert partager partage céder donner transmettre autre atelier autre entreprise partenaire collègue confrère zvx envoyer le fichier importer reprendre chiffrer clé partagé transféré 50/50 récupérer annuler le transfert annuler le partage trop de travail',
      content: [
        {
          text: 'Envoyez le mandat à l’autre atelier dans un fichier `.zvx`. Il en fait son propre mandat, avec son numéro, son en-tête et ses coordonnées bancaires. Avec un sous-traitant, au contraire, le mandat et le client restent chez vous.',
        },
        {
          text: 'Choisissez pour cela **{jobTransferExport}** dans le menu {icon:menu} d’un devis ou d’un rapport de travail. Choisissez le **{jobTransferModeTitle}** et cliquez sur **{emailSenden}** ou **{download}**.',
        },
        { heading: 'Transférer ou partager' },
        {
          facts: [
            [
              '{jobTransferModeFull}',
              'L’autre atelier fait et facture tout. Votre mandat reçoit le statut **{statusUebergeben}** et figure en violet dans la liste. Vous ne pouvez plus que l’afficher et l’archiver. Il ne compte plus dans le chiffre d’affaires ni dans la rémunération des techniciens.',
            ],
            [
              '{jobTransferModeShared}',
              'Les deux ateliers travaillent sur la voiture, et chacun facture sa part. Votre mandat reste actif et porte l’étiquette {mark:shared}.',
            ],
          ],
        },
        {
          warning:
            'Facturez votre part d’un mandat partagé avec **{manualInvoiceCreate}** dans l’onglet **{rechnungen}**. **{createInvoice}** dans le mandat demande au client le montant complet.',
        },
        { heading: 'Ce qui part et ce qui reste' },
        {
          facts: [
            ['Part avec le fichier', 'Client, voiture, dommages, prix et photos.'],
            [
              'Reste chez vous',
              'Signatures, procès-verbal de réception, factures, documents joints, contrats de location et notes internes.',
            ],
          ],
        },
        {
          warning:
            'Si une **{direktVersicherung}** est en cours pour le mandat, vous ne pouvez ni le transférer ni le partager. Réinitialisez-la d’abord. Après un transfert ou un partage, elle n’existe plus pour ce mandat.',
        },
        { heading: 'Chiffrer le fichier' },
        {
          text: '**{jobTransferEncrypt}** est désactivé au départ. Si vous l’activez, une clé est créée. **{jobTransferKeyByEmail}** l’envoie dans un e-mail à part, pour que les deux ne tombent pas ensemble en de mauvaises mains. Plus tard, vous la trouvez dans le menu de la ligne sous **{jobTransferShowKey}**.',
        },
        {
          warning:
            'Sans chiffrement, toute personne qui a le fichier peut lire le nom, l’adresse et le dommage du client. Avant l’envoi par e-mail, Zelvano demande une fois confirmation ; avec **{download}** il ne le fait pas.',
        },
        { heading: 'Reprendre un fichier' },
        {
          text: 'Sur l’ordinateur, il suffit de double-cliquer sur le fichier. Ou cliquez en haut de la fenêtre sur {icon:backup} et choisissez **{jobTransferImportMenu}**. Vous voyez l’expéditeur, le client, la voiture et le nombre de photos. Si le fichier est chiffré, saisissez la clé.',
        },
        {
          text: 'Choisissez ensuite ce que devient le client : le relier, le créer ou le laisser de côté. Si le même nom est déjà dans le carnet d’adresses, même «Mueller» pour «Müller», Zelvano propose de le relier. Si le nom est seulement semblable, Zelvano vous pose la question et crée sinon un nouveau client. La même adresse e-mail ne suffit jamais à elle seule.',
        },
        {
          warning:
            'Si les deux ateliers facturent la grêle en monnaies différentes, le fichier est refusé. Choisissez d’abord la même monnaie dans les deux ateliers sous **{swissHailCurrencyLabel}**.',
        },
        {
          warning:
            'Un fichier d’un autre pays, un fichier déjà repris et votre propre fichier sont refusés aussi.',
        },
        { heading: 'Annuler un transfert' },
        {
          text: '**{jobTransferRevert}** dans le menu de la ligne libère de nouveau le mandat. L’historique en garde la trace. **{jobTransferRevertShared}** enlève l’étiquette {mark:shared}.',
        },
        {
          warning:
            'N’annulez un transfert que si l’autre atelier n’a pas repris le mandat. Sinon, le client reçoit deux factures pour la même réparation.',
        },
      ],
    },
  },
})
