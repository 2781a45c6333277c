/*
 * Supplies the French help texts for the life of an invoice, from billing one or several jobs,
 * through statuses, numbering and editing limits, to credit notes, cancellation and copies.
 * Articles are keyed by id, and the content of each is an array whose order carries the
 * explanation, opening with a plain text block before any steps, facts or warnings. The articles
 * lean on one another: the one on editing limits links by id to those on cancelling and crediting.
 * As in any type-only import, the German section is gone at runtime and serves purely to type the
 * argument of translateSection.
 */
import { translateSection } from '../articleTexts'
import type { invoices as german } from '../de/invoices'

/**
 * Article ids double as link targets: renaming invoices-cancel or invoices-credit means changing
 * the article tokens in invoices-regions too. Some rules are told twice and must change together;
 * that an EU invoice cannot be deleted once newer numbers exist stands in both
 * invoices-draft-issue and invoices-cancel. The invoiceFlow block maps fixed English keys to
 * status tokens, so only its caption is translated. In invoices-copy the list finishes the
 * sentence before it, hence the lowercase items. Facts are label and text pairs; for a delivered
 * invoice, the regions table gives editing after confirmation in Switzerland, but cancelling and
 * redoing in Germany.
 */
export const invoices = translateSection<typeof german>()({
  title: '{rechnungen}',
  articles: {
    'invoices-create': {
      title: 'Facturer un mandat',
      search:
        'créer une facture factures faire une facture écrire une facture envoyer la facture facturer facturation mandat rapport en facture nouvelle facture adresse de facturation montant net tva rabais monnaie terminé coche verte',
      content: [
        {
          text: 'Chaque mandat terminé devient une facture en deux clics. Elle reprend tout du mandat.',
        },
        {
          steps: [
            'Ouvrez l’onglet **{arbeitsrapporte}** et survolez la ligne du mandat. Sur le téléphone, appuyez longuement dessus.',
            'Cliquez sur {icon:invoice} **{createInvoice}**. Si le mandat n’est pas encore terminé, l’entrée se trouve dans le menu {icon:menu}.',
            'Confirmez avec **{invoiceCreateConfirmConfirm}**. S’il manque quelque chose sur la facture, la question l’indique et vous y mène.',
            'La facture apparaît avec son numéro. **{emailSenden}** l’envoie au client. Vous la trouvez maintenant dans l’onglet **{rechnungen}**, et le mandat est sur **{statusErledigt}**.',
          ],
        },
        {
          note: '**{invoiceCreateConfirmDontAskAgain}** désactive la question pour toujours sur cet appareil.',
        },
        { heading: 'Ce que la facture reprend du mandat' },
        {
          facts: [
            ['{kunde}', 'Nom et adresse. Une {billingAddress} à part est prioritaire.'],
            ['{fahrzeug}', 'Marque et modèle.'],
            [
              '{datum}',
              'La date de réparation, sinon celle du document, avec le numéro du rapport.',
            ],
            [
              '{betrag}',
              'Le total après déduction du rabais, comme montant net. La TVA s’y ajoute.',
            ],
            [
              'TVA',
              'Le taux de _{settings} › {settings.nav.finanzen}_. Pour les clients à l’étranger, les bonnes règles s’appliquent toutes seules.',
            ],
            ['{currency}', 'La monnaie du mandat.'],
          ],
        },
        {
          tip: 'La facture reste liée au mandat. Si vous y changez un prix, elle suit tant qu’elle n’est pas verrouillée. L’étiquette {mark:billed} dans la ligne du mandat mène à la facture.',
        },
      ],
    },
    'invoices-batch': {
      title: 'Mettre plusieurs mandats sur une facture',
      search:
        'facture groupée facture collective plusieurs mandats une seule facture facturer ensemble regrouper trois voitures facture mensuelle flotte entreprise même client donneur d’ordre facture de sous-traitance avis de fin monnaies mélangées plusieurs voitures',
      content: [
        {
          text: 'Cochez tous les mandats d’un client et créez-en une facture groupée.',
        },
        {
          steps: [
            'Dans l’onglet **{arbeitsrapporte}**, cochez à gauche au moins deux mandats du même client. Sur le téléphone, appuyez longuement sur la première ligne, puis touchez les autres.',
            'Cliquez en bas dans la barre sombre sur {icon:invoice} **{batchInvoiceTooltip}**. Le chiffre dit combien il y en a.',
            'La facture apparaît : un seul numéro et, pour chaque mandat, une ligne avec la date, le véhicule, le numéro du rapport et le montant, le plus récent en premier.',
          ],
        },
        { heading: 'Ce qui peut aller sur une même facture' },
        {
          facts: [
            ['Le même client', 'Sinon, aucune facture n’est créée, et un message dit pourquoi.'],
            [
              'Pas encore facturé',
              'Aucun des mandats ne figure déjà sur une facture ou une quittance.',
            ],
            ['Une seule monnaie', 'Tous les mandats sont facturés dans la même monnaie.'],
          ],
        },
        {
          tip: 'Peu importe quel sous-traitant a fait le travail. Seul le client doit être le même.',
        },
        { heading: 'Si vous travaillez pour un donneur d’ordre' },
        {
          text: 'Les mandats d’un même donneur d’ordre peuvent aussi aller ensemble sur une facture à son nom. Chaque ligne indique le montant convenu avec lui. Les avis de fin de travaux qu’il n’a pas encore partent avec la facture, un fichier par mandat. Les mandats de différents donneurs d’ordre ne se mélangent pas.',
        },
        {
          warning:
            'Zelvano refuse les mandats en monnaies différentes et indique lesquelles. Créez une facture pour chaque monnaie.',
        },
      ],
    },
    'invoices-manual': {
      title: 'Établir une facture sans mandat',
      search:
        'facture manuelle facture libre facture sans mandat facture à la main vendre un outil outillage prestation de service refacturer position ligne quantité prix unitaire catégorie étiquette couleur type grêle dommages parking texte d’introduction texte de conclusion euro francs qr bulletin de versement',
      content: [
        {
          text: 'Pour des outils, des services ou des frais que vous refacturez, écrivez la facture à la main. Cliquez pour cela sur **{manualInvoiceCreate}** en haut à droite de l’onglet **{rechnungen}**.',
        },
        {
          steps: [
            'Tapez le nom du client. S’il est dans le carnet d’adresses, choisissez-le ; sinon, saisissez son adresse. Pour les entreprises à l’étranger, ajoutez le numéro de TVA.',
            'Écrivez les positions : **{manualInvoiceColBeschreibung}**, **{manualInvoiceColDatum}**, **{manualInvoiceColMenge}** et **{manualInvoiceColPreis}**. Le total se calcule tout seul ; [Enter] commence la ligne suivante.',
            'Contrôlez la **{rechnungsdatum}** et la **{manualInvoiceCurrency}**. La monnaie de votre pays est choisie d’avance ; vous pouvez la changer pour les clients à l’étranger. Elle figure dans la liste, sur le PDF et dans les fichiers pour la comptabilité.',
            'Si la facture doit porter une étiquette de couleur dans la liste, dépliez **{invoiceCategoryLabel}** et saisissez un nom. {new:4.27}',
            'À côté, choisissez comme **{manualInvoiceDamageTypeLabel}** {invoiceDamageTypeHagel} ou {invoiceDamageTypePark}, s’il s’agit d’un dommage. {new:4.27}',
            'Modifiez le **{manualInvoiceIntroText}** et le **{manualInvoiceClosingText}** si les textes habituels ne conviennent pas. Le texte de conclusion figure sous les totaux. Un texte que vous videz ne figure pas sur la facture.',
            'Cliquez sur **{manualInvoiceSubmit}**. La facture a tout de suite son numéro et apparaît en évidence dans la liste.',
          ],
        },
        { heading: 'Catégorie et type' },
        {
          facts: [
            [
              '{invoiceCategoryLabel}',
              'Un nom que vous choisissez vous-même. Il ne figure que dans la liste des factures, jamais sur le PDF ni dans les analyses.',
            ],
            [
              'Gérer les catégories',
              'Dans _{settings} › {settings.nav.dokumente} › {invoiceCategoryManageTitle}_. Un nouveau nom vaut aussi pour les anciennes factures. Les catégories supprimées y restent.',
            ],
            [
              '{manualInvoiceDamageTypeLabel}',
              'Il permet au filtre de la liste de retrouver la facture.',
            ],
            [
              'Le type sur le PDF',
              'Il n’y figure que si vous activez **{invoiceShowDamageTypeLabel}** dans _{settings} › {settings.nav.dokumente}_.',
            ],
            [
              'Modifier plus tard',
              'À tout moment dans le menu {icon:menu} avec **{invoiceCategoryTypeChangeTitle}**, même après l’envoi ou le paiement. Un nouveau type ne figure que sur les PDF créés ensuite.',
            ],
          ],
        },
        {
          tip: 'Le numéro vient de la même suite sans lacune que toutes les factures, et les mêmes règles de TVA s’appliquent. En Suisse, la section paiement QR est jointe si un IBAN de Suisse ou du Liechtenstein est enregistré ; avec un autre IBAN, il n’y en a pas.',
        },
        {
          warning:
            'Vous ne pouvez modifier la facture que tant qu’elle est sur **{statusRechnungErstellt}**, avec **{bearbeiten}** dans le menu {icon:menu}. Après le premier envoi, elle est verrouillée. Corrigez alors les erreurs avec une note de crédit ou une annulation.',
        },
      ],
    },
    'invoices-status': {
      title: 'Ce que dit le statut d’une facture',
      search:
        'statut facture créée remise payée payée en partie paiement partiel rappel de paiement 1er rappel 2e rappel en retard soldée passée en perte annulée déroulement où en est la facture',
      content: [
        {
          text: 'Le statut dit où en est la facture : encore chez vous, chez le client ou payée. Un clic dessus en choisit un autre.',
        },
        {
          invoiceFlow: {
            created: '{statusRechnungErstellt}',
            delivered: '{statusRechnungZugestellt}',
            paid: '{statusRechnungBezahlt}',
            dunning: '{statusZahlungserinnerung}',
            cancelled: '{statusStorniert}',
            caption: 'Le parcours d’une facture',
          },
        },
        {
          facts: [
            [
              '{statusRechnungErstellt}',
              'Elle a son numéro, le client ne l’a pas encore. C’est le seul moment où elle se modifie librement dans tous les pays.',
            ],
            [
              '{statusRechnungZugestellt}',
              'Le client l’a. Zelvano choisit ce statut tout seul dès que l’e-mail est parti. Si vous avez imprimé la facture, choisissez-le à la main.',
            ],
            [
              '{partiallyPaidBadge}',
              'Vous avez reçu moins d’argent que demandé. Le solde reste ouvert.',
            ],
            ['{statusRechnungBezahlt}', 'Vous avez confirmé le paiement.'],
            [
              '{statusZahlungserinnerung}, {status1Mahnung}, {status2Mahnung}',
              'Les trois niveaux quand le client ne paie pas. Une fois le délai passé, la date et le montant sont aussi en rouge dans la liste.',
            ],
            [
              '{settledBadge}',
              'Le solde est passé en perte. Plus rien n’est ouvert, le cas est clos.',
            ],
            [
              '{statusStorniert}',
              'Elle n’est plus valable, et le motif est noté. La ligne reste en gris dans la liste.',
            ],
          ],
        },
      ],
    },
    'invoices-draft-issue': {
      title: 'Des numéros de facture sans lacune',
      search:
        'numéro de facture numéros numérotation suite lacune trou sans interruption continue numéro manquant il manque un numéro numéro libre numéro en double brouillon émettre supprimer une facture deux appareils hors ligne sans internet § 14 ustg fisc impôts contrôle fiscal',
      content: [
        {
          text: 'Chaque facture reçoit son numéro à la création, et aucun numéro ne va à deux clients. Pour cela, Zelvano regarde dans le dossier de travail et y inscrit le numéro, afin qu’aucun autre appareil ne l’attribue.',
        },
        { heading: 'Brouillon' },
        {
          text: 'Un {mark:draft} sans numéro ne reste que si l’émission a été empêchée ou interrompue. Cliquez dans sa ligne sur **{issueInvoiceButton}**, et il le reçoit.',
        },
        { heading: 'Supprimer une facture' },
        {
          text: 'Vous pouvez supprimer une facture qui n’a jamais été envoyée. Son numéro se libère. Si c’était le dernier, Zelvano revient en arrière, sur vos autres appareils aussi. S’il était au milieu, il vous le propose pour la prochaine facture.',
        },
        {
          text: 'Ce que le client a eu ou payé reste enregistré sous son numéro, même annulé. Cela comprend tout ce qui a été envoyé, imprimé, téléchargé ou marqué comme remis, même en copie.',
        },
        { heading: 'Combler une lacune' },
        {
          text: 'Si un numéro est libre, la prochaine facture vous pose la question : prendre le numéro libre, c’est recommandé, ou le suivant. **{gapFillNeverAgain}** met fin à la question pour ce numéro.',
        },
        {
          text: 'Zelvano ne propose les lacunes plus anciennes que si vous activez **{offerExistingInvoiceGapsLabel}** dans _{settings} › {settings.nav.dokumente}_. C’est désactivé, parce qu’un client pourrait déjà avoir un tel numéro.',
        },
        { heading: 'Sans connexion et avec plusieurs appareils' },
        {
          text: 'Les factures se créent aussi sans internet. Si plusieurs appareils travaillent ensemble, émettez-les de préférence avec une connexion. Si un numéro apparaît malgré tout deux fois, un message rouge le dit au-dessus de la liste des factures. **{duplicateAssignNewNumber}** règle le problème ; si les deux sont déjà chez le client, prenez **{duplicateResolveStorno}**.',
        },
        {
          warning:
            'En Allemagne, en Autriche et dans les autres pays de l’UE, la suite doit être sans lacune (en Allemagne § 14 UStG). S’il existe déjà des numéros plus récents, une facture ne peut pas y être supprimée. Zelvano propose de l’annuler.',
        },
      ],
    },
    'invoices-regions': {
      title: 'Jusqu’à quand modifier une facture',
      search:
        'modifier une facture changer la facture corriger la facture facture fausse erreur sur la facture montant faux verrouillée cadenas bloquée suisse allemagne autriche australie ue pays région plaque fausse',
      content: [
        {
          text: 'Cela dépend du pays et du statut. Modifiez le montant dans le mandat et enregistrez : Zelvano vous demande confirmation et adapte la facture.',
        },
        {
          facts: [
            [
              'Suisse, Australie',
              '**{statusRechnungErstellt}** : modifiable librement. Dès **{statusRechnungZugestellt}** et à chaque niveau de rappel : modifiable après confirmation. La version que le client a reçue reste dans l’**{historie}**.',
            ],
            [
              'Allemagne, Autriche et reste de l’UE',
              '**{statusRechnungErstellt}** : modifiable après confirmation. Dès **{statusRechnungZugestellt}** et à chaque niveau de rappel : seulement annuler et refaire.',
            ],
            [
              'Partout',
              '**{statusRechnungBezahlt}** : verrouillée. Corrigez les erreurs avec une note de crédit ou une annulation.',
            ],
          ],
        },
        {
          text: 'Le cadenas {icon:lock} près du statut montre que la facture est verrouillée. Si vous ouvrez son mandat, il propose **{stornierenUndBearbeiten}** : la facture est annulée, et la bonne est créée à l’enregistrement.',
        },
        {
          tip: 'Si le client a reçu une facture fausse, voyez «{article:invoices-cancel}». Si seul un montant était trop élevé, «{article:invoices-credit}» suffit.',
        },
        { heading: 'Ce qui reste possible quand la facture est verrouillée' },
        {
          text: 'Dans le mandat, vous pouvez encore changer le technicien, la note, les données du véhicule, le numéro de commande et la date, mais pas les prix ni les montants. La facture reste telle quelle, même si vous la réimprimez. Si elle porte une immatriculation fausse, il ne reste qu’à l’annuler et à la refaire.',
        },
      ],
    },
    'invoices-credit': {
      title: 'Établir une note de crédit',
      search:
        'note de crédit avoir facture d’annulation note de crédit partielle trop facturé montant trop élevé facture fausse client réclame rabais après coup remboursement rendre l’argent correction',
      content: [
        {
          text: 'Avec une note de crédit, vous reprenez en tout ou en partie une facture que le client a déjà. En Allemagne, en Autriche et dans le reste de l’UE, elle s’appelle facture d’annulation.',
        },
        {
          text: 'Dans le menu {icon:menu} de la facture, choisissez **{gutschriftErstellen}**, dans l’UE **{stornorechnungErstellen}**. C’est possible dès qu’elle est remise, payée ou rappelée. Un motif est obligatoire.',
        },
        {
          facts: [
            ['Montant entier', 'Toute la facture était fausse, ou le travail n’a pas été fait.'],
            ['{teilgutschrift}', 'Seule une partie était de trop. Vous saisissez le montant.'],
          ],
        },
        {
          text: 'La note de crédit est un document à part avec sa propre suite de numéros. Le préfixe et le prochain numéro se trouvent dans _{settings} › {settings.nav.dokumente} › {numberingSettings}_. Vous trouvez la note de crédit dans l’onglet **{rechnungen}**. Une facture entièrement créditée y est en gris ; sans **{storniertAnzeigen}**, elle est masquée.',
        },
        {
          tip: 'Un brouillon sans numéro ne peut pas être crédité ; émettez-le d’abord. Une note de crédit n’a pas de section paiement QR.',
        },
      ],
    },
    'invoices-cancel': {
      title: 'Annuler et remplacer une facture',
      search:
        'annuler une facture annulation facture envoyée par erreur facture fausse mauvais client facturé deux fois à double reprendre la facture facture de remplacement nouvelle facture remplacer corriger supprimer la facture impossible corriger une facture envoyée facture déjà envoyée',
      content: [
        {
          text: 'Une facture que le client a déjà s’annule, elle ne se supprime pas. Vous ne pouvez supprimer que ce que le client n’a jamais eu ; en Allemagne, en Autriche et dans le reste de l’UE, même cela est impossible s’il existe déjà des numéros plus récents.',
        },
        { heading: 'Comment procéder' },
        {
          steps: [
            'Dans le menu {icon:menu} de la facture, choisissez **{cancelInvoiceAction}**.',
            'Écrivez le motif, par exemple «mauvais client» ou «facturé deux fois».',
            'Laissez **{ersatzrechnungErstellen}** coché si les mêmes mandats doivent être facturés de nouveau. La nouvelle facture peut de nouveau être modifiée.',
            'Cliquez sur **{confirmCancellation}**. L’ancienne facture est en gris dans la liste, et la nouvelle a le numéro suivant.',
          ],
        },
        { heading: 'Ce qui se passe ensuite' },
        {
          facts: [
            ['Numéro', 'Il reste attribué à la facture annulée et ne sert plus.'],
            [
              'PDF',
              'La facture est d’abord conservée telle que le client l’a reçue. Vous la téléchargez de nouveau dans l’**{historie}**.',
            ],
            ['Mandat', 'Il est de nouveau libre et peut être facturé encore une fois.'],
            [
              'Facture de remplacement',
              'Elle a un nouveau numéro. Les deux factures se mentionnent l’une l’autre, et l’argent déjà reçu compte pour la nouvelle.',
            ],
            [
              'Liste',
              'Les factures annulées sont en gris. **{storniertAnzeigen}** sous {icon:menu} au-dessus de la liste les masque et les affiche.',
            ],
            ['{historie}', 'Le motif, l’heure et les mandats y restent pour toujours.'],
          ],
        },
        {
          warning:
            'Une annulation est définitive. Si seul un montant était trop élevé, une **{teilgutschrift}** suffit.',
        },
      ],
    },
    'invoices-copy': {
      title: 'Envoyer une facture encore une fois',
      search:
        'copie double duplicata facture perdue client a perdu renvoyer encore une fois envoyer à nouveau deuxième exemplaire filigrane mention éviter double paiement payer deux fois imprimer une copie copie par e-mail télécharger une copie copie du rapport',
      content: [
        {
          text: 'Envoyez une copie. Elle porte en travers la mention «{pdfKopieWatermark}», pour que personne ne paie deux fois.',
        },
        {
          text: 'Dans le menu {icon:menu} de la facture, sous **{kopieAction}**, choisissez {drucken}, {emailAlsKopie} ou {download}. C’est utile par exemple quand',
        },
        {
          list: [
            'le client a perdu la facture,',
            'l’assurance paie et le client reçoit la facture pour information.',
          ],
        },
        {
          tip: 'Une copie ne change ni le statut ni la date d’envoi. Corrigez les erreurs avec une note de crédit ou une annulation.',
        },
        {
          warning:
            'N’envoyez pas de copie à la place de la facture. Le nom du fichier finit par «{kopieFilenameSuffix}», l’objet commence par «{kopieEmailSubjectPrefix}», l’**{historie}** la mentionne à part, et elle ne contient pas les données d’une facture électronique.',
        },
        { heading: 'Copies de devis et de rapports {new:4.27}' },
        {
          text: 'Le même menu **{kopieAction}** existe pour les devis, les rapports de travail et les rapports de dommages parking. Si le mandat a un rabais, choisissez la version pour le client ou pour l’assurance.',
        },
        {
          tip: 'Une copie par e-mail ne compte pas comme remise. Le symbole {icon:mailSent}, la date d’envoi et l’étiquette {mark:versionSent} restent tels qu’ils étaient.',
        },
      ],
    },
  },
})
