/*
 * Holds the French help texts on working with documents: row symbols and menus, tabs, search and
 * filters, badges, batch actions, and archiving or restoring. The texts are one nested object,
 * passed through translateSection, whose result is exported. The German section comes in as a type
 * alone, so it sets the shape to translate against without being loaded at runtime through this
 * import. An article pairs a title and a string of search words with an ordered content list,
 * whose blocks are distinguished by their key, such as text, facts, legend, marks or steps. Braced
 * placeholders stay raw strings here; nothing in this code fills them in.
 */
import { translateSection } from '../articleTexts'
import type { documents as german } from '../de/documents'

/**
 * The first call takes only the type argument, the second takes the texts. Translate values, not
 * keys: article ids and keys inside legend and marks are identifiers, and {mark:versionSent} in
 * the badges article repeats the marks key versionSent. Keep braced names, ** and _ pairs and
 * bracketed keys such as [Enter] exactly as written. Apostrophes in the French are typographic
 * (’), since a straight one would end the single-quoted string. Limits written as words do not
 * follow the program: the batch e-mail maximum, "dix", must be edited by hand if that limit
 * changes.
 */
export const documents = translateSection<typeof german>()({
  title: 'Gérer les documents',
  articles: {
    'documents-icons': {
      title: 'Ce que font les symboles et menus d’une ligne',
      search:
        'symboles icônes boutons menu trois points actions crayon modifier œil oeil aperçu enveloppe envoyer e-mail dossier ouvrir télécharger pdf imprimer imprimante corbeille supprimer casque poignée de main sous-traitant facture émettre quittance note de crédit facture d’annulation contrat de location cession signature procès-verbal de réception vérifier les photos dupliquer copie exporter zip restaurer historique que veut dire ce symbole signification',
      content: [
        {
          text: 'Un clic sur la ligne ouvre le document. Ce que vous pouvez faire d’autre se trouve à droite : les prochaines étapes sous forme de symboles, tout le reste dans le menu {icon:menu}.',
        },
        {
          text: 'Sur l’ordinateur, les symboles d’un mandat apparaissent dès que vous survolez sa ligne. Sur le téléphone et la tablette, le menu {icon:menu} est toujours à côté du mandat, sur le téléphone avec la prochaine étape.',
        },
        { heading: 'Symboles d’un mandat' },
        {
          legend: {
            preview: '**{vorschau}** : montre le PDF terminé. Rien n’est envoyé.',
            mail: '**{emailSenden}** : ouvre l’aperçu de l’e-mail. S’il y a un procès-verbal de réception, choisissez d’abord ce que vous envoyez : le rapport ou le procès-verbal.',
            done: 'Le prochain statut, par exemple **{markAccepted}** ou **{markCompleted}**.',
            insurance:
              '**{direktVersicherung}** : partage la facture entre l’assurance et le client.',
            invoice: '**{createInvoice}** : facture le travail terminé.',
            receipt:
              '**{quittungSubmenuLabel}** : le client paie tout de suite, il n’y a pas de facture.',
            partner:
              '**{subcontractors}** ou **{subAuftragModalTitle}** : rémunération, documents et paiement d’un travail que vous avez confié ou reçu. Un chiffre comme 2/4 indique où il en est.',
            menu: '**{invoiceTableActions}** : tout le reste.',
          },
        },
        {
          note: 'Si un donneur d’ordre n’a pas autorisé les modifications, son mandat ne s’ouvre pas. La ligne vous le dit quand vous cliquez.',
        },
        { heading: 'Ligne d’une facture' },
        {
          text: 'Un clic sur la ligne montre la facture. La prochaine étape figure en toutes lettres à côté : **{issueInvoiceButton}** pour un brouillon, car seule l’émission donne le numéro, ensuite **{emailSenden}**, **{remindCustomer}** ou **{markPaidShort}**. Dans le menu {icon:menu}, vous trouvez :',
        },
        {
          legend: {
            history: '**{historie}** : qui a fait quoi avec la facture, et quand.',
            mail: '**{emailSenden}** : dans l’aperçu, vous pouvez aussi joindre les rapports.',
            print: '**{drucken}** : ouvre la fenêtre d’impression avec le PDF.',
            download: '**{download}** : enregistre le PDF.',
            folder: '**{ordnerOeffnen}** : le dossier avec les PDF enregistrés, sur l’ordinateur.',
            payment: '**{paymentReceivedAction}** : ce que vous avez vraiment reçu.',
            creditNote:
              '**{gutschriftErstellen}** : corrige une facture que le client a déjà. Dans les pays de l’UE, l’entrée s’appelle **{stornorechnungErstellen}**.',
            cancel: '**{cancelInvoiceAction}** : la facture n’est plus valable, son numéro reste.',
            delete:
              '**{delete}** : enlève les brouillons et les factures jamais envoyées. Pour toutes les autres, l’entrée mène à l’annulation.',
          },
        },
        { heading: 'Menu d’un mandat' },
        {
          legend: {
            history:
              '**{historie}** : ce qui s’est passé, les e-mails envoyés et les versions précédentes.',
            print:
              '**{drucken}** : ouvre la fenêtre d’impression. Pour un mandat avec rabais, vous choisissez la version pour le client ou pour l’assurance.',
            download: '**{downloadPDF}** : avec le même choix.',
            copy: '**{kopieAction}** : le même document avec la mention «{pdfKopieWatermark}».',
            folder: '**{ordnerOeffnen}** : le dossier du mandat, s’il y a un dossier de travail.',
            photos:
              '**{fotosPruefen}** : contrôle si toutes les photos sont dans le dossier de travail et retrouve celles qui ont été déplacées. Zelvano dit combien il en manque et n’en supprime jamais. {new:4.27}',
            sign: '**{abtretungserklaerungErstellen}** : le client cède sa créance envers l’assurance. Plus tard, l’entrée montre la déclaration.',
            insurance:
              '**{direktVersicherung}** : seulement si une assurance est saisie dans le mandat.',
            approve:
              '**{customerApprovalSign}** : le client confirme le mandat sur l’appareil. Ensuite, l’entrée montre la confirmation.',
            rental:
              '**{rentalSubmenuLabel}** : pour le véhicule de remplacement. Si aucun véhicule de location n’est encore saisi, l’entrée vous y mène.',
            protocol:
              '**{abnahmeSubmenuCreateLabel}** : le client signe à la remise de la voiture. Ensuite, vous pouvez afficher le procès-verbal ou le refaire.',
            billedElsewhere:
              '**{externBilledMenuSet}** : pour un travail que vous avez facturé hors de Zelvano.',
            duplicate: '**{parkDuplicate}** : un nouveau mandat avec les mêmes données.',
            package:
              '**{jobPackageExport}** : tout le mandat dans un seul fichier, pour l’assurance, l’avocat ou vos archives.',
            transfer: '**{jobTransferExport}** : à un autre atelier qui utilise Zelvano.',
            restore: '**{wiederherstellen}** : ramène un document archivé ou annulé.',
            delete:
              '**{delete}**, en rouge : enlève les nouveaux mandats. Ce qui est déjà envoyé ou facturé va seulement dans les archives.',
          },
        },
        {
          note: 'Le menu ne montre que ce qui est possible en ce moment. La prochaine étape apparaît comme symbole dans la ligne, par exemple la facture dès que le travail est terminé.',
        },
        {
          tip: '{new:4.25.28} Avant de créer une facture, Zelvano demande confirmation. **{invoiceCreateConfirmDontAskAgain}** désactive cette question pour toujours sur cet appareil. S’il manque quelque chose sur la facture, il pose quand même la question.',
        },
      ],
    },
    'documents-tabs': {
      title: 'Quel document se trouve dans quel onglet',
      search:
        'onglets onglet listes devis offre rapport de travail rapport mandat sous-traitance sous-traitant facture note de crédit quittance payé comptant véhicule de remplacement véhicule de location contrat de location où trouver onglet manque pas visible',
      content: [
        {
          text: 'Chaque sorte de document a son propre onglet en haut de la fenêtre. Chaque ligne montre la date, le client, le véhicule, le statut et ce que vous pouvez faire ensuite.',
        },
        {
          facts: [
            [
              '{kostenvoranschlaege}',
              'Des offres sans engagement, grêle et dommages parking ensemble. Une offre acceptée continue comme rapport.',
            ],
            [
              '{arbeitsrapporte}',
              'Les réparations. Le filtre {icon:filter} sépare la grêle des dommages parking avec **{typ}**.',
            ],
            [
              '{subArbeit}',
              'Les mandats que vous avez confiés à un sous-traitant ou reçus d’un donneur d’ordre.',
            ],
            [
              '{rechnungen}',
              'Les factures et les notes de crédit ou factures d’annulation, dans leur propre tableau avec montants et délais.',
            ],
            [
              '{tabQuittungen}',
              'Les mandats payés tout de suite. La quittance remplace la facture ; il n’y a jamais les deux.',
            ],
            ['{tabMietvertraege}', 'Les contrats pour les véhicules de remplacement.'],
          ],
        },
        {
          warning:
            'Si un onglet manque, il est désactivé. **{tabMietvertraege}** n’existe que dans les pays avec contrats de location, et seulement après activation dans _{settings} › {settings.nav.mietfahrzeug}_. **{subArbeit}** demande la **{subcontractorEnabledLabel}** dans _{settings} › {settings.nav.team}_.',
        },
      ],
    },
    'documents-search': {
      title: 'Chercher, filtrer et trier des documents',
      search:
        'chercher recherche trouver retrouver un mandat un devis un ancien mandat recherche globale partout ctrl+k loupe plaque immatriculation numéro de châssis vin client nom numéro filtre filtrer réinitialiser statut type grêle parking manuel catégorie assurance sous-traitant trier tri ordre date montant rabais montant assurance mandat disparu perdu introuvable',
      content: [
        {
          text: 'Tapez dans le champ de recherche au-dessus de la liste ce que vous savez de la voiture ou du client. Une partie suffit, et l’ordre des mots n’a pas d’importance.',
        },
        { heading: 'Champ de recherche de la liste' },
        {
          text: 'Dans les onglets {kostenvoranschlaege}, {arbeitsrapporte} et {subArbeit}, il trouve le numéro du document, le client, l’entreprise, l’immatriculation, le numéro de châssis, la marque, le modèle, l’assurance, le numéro de commande et le technicien. Les espaces et les tirets ne comptent pas. Si une voiture a été trouvée par son numéro de châssis, la ligne en montre les six derniers caractères. {new:4.27}',
        },
        {
          text: 'Dans les autres onglets, il cherche le numéro, le client, le véhicule et le numéro de rapport. S’il n’y a rien ici, la liste indique les onglets où il y a des résultats.',
        },
        { heading: '{globalSearchTitle}' },
        {
          text: 'La loupe {icon:search} tout en haut ou [{globalSearchKeys}] cherche à la fois dans les mandats, factures, quittances, contrats de location et clients. Choisissez avec [↓] et [↑], ouvrez avec [Enter], fermez avec [Esc]. Un document apparaît en évidence dans son onglet, un client dans le carnet d’adresses. {new:4.27}',
        },
        { heading: '{listFilters}' },
        {
          text: 'Les statuts sont des boutons au-dessus de la liste, tous les autres filtres se trouvent derrière {icon:filter}. Si un filtre est choisi, **{zuruecksetzen}** montre de nouveau tout.',
        },
        {
          facts: [
            [
              '{status}',
              'Différents selon l’onglet. Le chiffre indique le nombre de documents. Les statuts détaillés d’une facture se trouvent derrière {icon:filter}.',
            ],
            ['{typ} : {arbeitsrapporte}', '{hagelschaden} ou {parkBadge}.'],
            [
              '{typ} : {rechnungen}',
              '{hagelschaden}, {parkBadge}, {invoiceTypeMix}, {invoiceTypeManual}, {gutschrift} et vos propres catégories.',
            ],
            ['{versicherung}', 'Toutes celles qui figurent dans la liste.'],
            ['{subFirma}', 'Seulement dans {subArbeit}.'],
            [
              '{subStateFilterLabel}',
              'Seulement dans {subArbeit} : où en sont le travail et son paiement.',
            ],
            ['{kunde}', 'Des propositions apparaissent pendant la saisie.'],
          ],
        },
        { heading: 'Ordre' },
        {
          text: 'Cliquez sur un titre de colonne : **{kunde}**, **{versicherung}**, **{betrag}** ou **{datum}**. Un deuxième clic inverse l’ordre. Les factures se trient par **{invoiceTableNr}** ou **{datum}**, la plus récente en premier. L’appareil retient votre choix. Sur les petits écrans, vous choisissez l’ordre des mandats sous {icon:menu} au-dessus de la liste.',
        },
        {
          note: 'Sur le téléphone, ce menu n’existe pas. Vous y trouvez tout son contenu derrière {icon:filter}.',
        },
        { heading: 'Montant pour le client ou l’assurance' },
        {
          text: 'Sous {icon:menu} au-dessus de la liste, vous choisissez pour le **{betrag}** entre **{variantKunde}** et **{variantVersicherung}**. L’assurance voit le total sans le rabais du client ; il s’affiche alors en bleu. Rien n’est enregistré ni recalculé. De petites différences d’arrondi sont possibles, et le tri suit toujours le montant du client. {new:4.27}',
        },
        { heading: 'Date d’un rapport' },
        {
          text: 'La ligne montre le jour où le rapport est passé pour la dernière fois sur **{statusInArbeit}** ou **{statusErledigt}**. Ainsi, le travail en cours est en haut. La date de réparation et celle de la facture ne changent pas.',
        },
      ],
    },
    'documents-badges': {
      title: 'Ce que disent les étiquettes d’une ligne',
      search:
        'étiquettes badges marques couleurs facturé non facturé quittancé en retard rouge vert orange jaune brouillon version v2 v3 modifié après envoi cadenas verrouillé sub ouvert sub-in direct technicien trombone pièces jointes véhicule de remplacement note de crédit facture d’annulation payée en partie que veut dire signification',
      content: [
        {
          text: 'Les étiquettes disent où en est un mandat. Une étiquette en couleur signifie : ici, il y a quelque chose à faire.',
        },
        {
          facts: [
            [
              'Cercle devant la ligne',
              'Le statut. Un clic dessus en choisit un autre. Vert signifie terminé.',
            ],
            ['Petits symboles', 'D’autres documents du mandat. Un clic les ouvre.'],
            [
              'Mot devant le montant',
              'Le plus important d’abord. S’il y en a d’autres, un chiffre comme +2 figure à côté ; un clic les montre tous.',
            ],
          ],
        },
        { note: 'Sur le téléphone, le mot et les symboles figurent sous le mandat.' },
        { heading: 'Mots d’un mandat' },
        {
          marks: {
            billed: 'Il y a une facture. Un clic y mène.',
            billOverdue: 'La facture est en retard.',
            unbilled: 'Le travail est terminé depuis quelques jours, mais personne ne l’a facturé.',
            receipted: 'Payé tout de suite. Un clic mène à la quittance.',
            billedElsewhere: 'Facturé hors de Zelvano.',
            direct: 'La facture est partagée entre l’assurance et le client.',
            subOpen:
              'Un sous-traitant a le mandat. Il est {subStateZugewiesen}, {subStateInArbeit}, {subStateOffen} (le travail est revenu, vous devez encore l’argent) ou {subStateBezahlt}. {new:4.27}',
            subOutdated: 'Le sous-traitant a encore les chiffres d’avant une modification.',
            received: 'Le mandat vient d’un donneur d’ordre.',
            technicians:
              'Le nombre de techniciens qui y travaillent. Survolez l’étiquette pour voir leurs noms.',
            version: 'Modifié plus tard ; avant, personne n’avait le document.',
            versionSent:
              'Modifié après avoir été envoyé, confirmé ou facturé. L’étiquette indique la raison.',
            photosMissing: 'Il manque des photos après une restauration.',
          },
        },
        { heading: 'Symboles d’un mandat' },
        {
          legend: {
            rental: 'Il y a un contrat de location pour un véhicule de remplacement.',
            mailSent:
              'Envoyé par e-mail. Survolez le symbole pour voir le jour et le destinataire.',
            sign: 'Le client a cédé sa créance.',
            insurance: 'Le client a confirmé le mandat.',
            protocolSigned: 'Le client a signé la réception.',
            report: 'Le nombre de documents joints.',
          },
        },
        { heading: 'Étiquettes d’une facture' },
        {
          marks: {
            draft: 'Elle n’a pas encore de numéro. Elle le reçoit à l’émission.',
            partlyPaid: 'Une partie est payée, le solde reste ouvert.',
            overpaid: 'Vous avez reçu plus d’argent que demandé.',
            settled: 'Le solde ouvert est passé en perte.',
            paid: 'Le cadenas dit que le statut ne change plus. On corrige avec une note de crédit ou une annulation.',
          },
        },
        {
          note: 'Les notes de crédit, ou factures d’annulation dans l’UE, ont des montants en rouge. La flèche dans leur ligne mène à la facture.',
        },
        {
          warning:
            'Avec {mark:versionSent}, le client ou l’assurance a une autre version que vous. Lisez l’**{historie}** avant d’envoyer de nouveau le document.',
        },
      ],
    },
    'documents-batch': {
      title: 'Traiter plusieurs documents à la fois',
      search:
        'plusieurs sélectionner tout sélectionner cocher case sélection en lot groupé ensemble facture groupée envoyer plusieurs factures ensemble e-mail groupé télécharger plusieurs pdf supprimer beaucoup à la fois marquer comme payé',
      content: [
        {
          text: 'Cochez les documents ; ce que vous choisissez ensuite en bas de l’écran vaut pour tous.',
        },
        {
          steps: [
            'Cochez la case à gauche de chaque ligne. La case dans l’en-tête de la liste choisit toutes les lignes que vous voyez.',
            'Une barre sombre apparaît en bas. Elle indique le nombre de documents choisis et leur montant total.',
            'Dans la barre, cliquez sur l’action à appliquer à tous. Un message vous dit quand c’est fait.',
          ],
        },
        {
          note: 'Sur le téléphone, appuyez longuement sur la première ligne, puis touchez les autres. Cela marche pour les mandats, pas pour les factures.',
        },
        {
          facts: [
            ['{downloadPDF}', 'Chaque document dans son propre PDF.'],
            [
              '{emailSenden}',
              'Un seul e-mail avec tous les documents. Ils doivent appartenir au même client, dix au maximum.',
            ],
            ['{batchInvoiceTooltip}', 'Une facture commune pour des mandats du même client.'],
            [
              '{techJobsMarkPaid}',
              'Pour les factures : tout le montant ouvert est arrivé aujourd’hui.',
            ],
            [
              '{delete}',
              'Enlève les nouveaux documents et met les autres dans les archives. Les factures que le client a déjà restent en place.',
            ],
          ],
        },
        {
          tip: 'Pour une facture groupée, choisissez d’abord le client dans le filtre {icon:filter}. La case dans l’en-tête ne touche alors que ses mandats.',
        },
        {
          warning:
            'Avant de supprimer, Zelvano ne pose la question qu’une fois pour tous. Contrôlez le nombre et les noms dans la question. Les documents que vous ne voyez plus après une nouvelle recherche restent eux aussi sélectionnés ; la barre en indique le nombre.',
        },
      ],
    },
    'documents-archive': {
      title: 'Supprimer, archiver et restaurer',
      search:
        'supprimer effacer archives archiver archivé restaurer récupérer corbeille annuler annulé supprimé par erreur document disparu perdu mandat manque revenir en arrière conserver définitivement supprimer un rapport',
      content: [
        {
          text: 'Vous ne pouvez supprimer définitivement que ce que personne d’autre n’a. Tout le reste va dans les archives, et vous pouvez l’en ressortir.',
        },
        {
          facts: [
            [
              'Nouveau mandat',
              'S’il est sur {statusEntwurf} ou {statusNeu} et n’a jamais été envoyé ni facturé, **{delete}** l’enlève définitivement.',
            ],
            [
              'Tout autre mandat',
              'Envoyé, accepté ou facturé : **{delete}** le met dans les archives. Il disparaît seulement de la liste.',
            ],
            [
              'Facture',
              'Si le client l’a, elle est annulée avec un motif au lieu d’être supprimée. Une facture annulée ne revient pas ; une facture de remplacement prend sa place.',
            ],
            [
              'Statut {statusStorniert}',
              'Zelvano demande un motif, pour les brouillons un simple oui. Le champ du statut ne permet pas de revenir en arrière, mais **{wiederherstellen}** le permet.',
            ],
          ],
        },
        { heading: 'Récupérer un document' },
        {
          steps: [
            'Ouvrez {icon:menu} au-dessus de la liste, sur le téléphone {icon:filter}, et choisissez **{archiviertAnzeigen}**. Dans l’onglet {rechnungen}, l’entrée s’appelle **{storniertAnzeigen}**.',
            'Cherchez le document à la fin de la liste. Il est en gris.',
            'Choisissez **{wiederherstellen}** {icon:restore} dans son menu {icon:menu}. Il est de nouveau parmi les autres. Pour les factures annulées, cette entrée n’existe pas.',
          ],
        },
        {
          tip: 'Un document manque ? Affichez d’abord les documents archivés, puis cliquez sur **{zuruecksetzen}** si un filtre est encore choisi.',
        },
        {
          warning:
            'Si vous supprimez encore une fois un document archivé, vous le perdez avec ses photos et ses pièces jointes. Zelvano demande d’abord confirmation. Le journal garde la trace que le document a existé et de qui l’a supprimé ; la numérotation reste ainsi claire pour le client et le fisc.',
        },
      ],
    },
  },
})
