/*
 * Supplies the French help texts about insurance work as one data object: billing the insurer
 * directly and having a customer confirm a repair by signature. Each article pairs a title and a
 * string of lowercase search phrases with an ordered content array, whose blocks are told apart by
 * their single key, such as text, steps, facts or warning. The German section enters only as a
 * type, so this import is erased on compilation and loads no German text at runtime. The object
 * passes through translateSection once, when the module loads, and the result is what importers
 * receive.
 */
import { translateSection } from '../articleTexts'
import type { insurance as german } from '../de/insurance'

/**
 * The first call takes only the German type, the second the French object. Braced tokens and
 * backticked file names are not French prose, so they stay as written while the words around them
 * change. Apostrophes are typographic because a straight one would end the single-quoted string.
 * The two VAT facts must split the same total: with net 1000, VAT 100 and an excess of 200, a
 * private customer pays 200 and the insurer 900, while a company pays 300 and the insurer 800,
 * 1100 either way. The text announcing three rental conditions relies on the three-item list
 * directly after it.
 */
export const insurance = translateSection<typeof german>()({
  title: 'Assurance',
  articles: {
    'insurance-abtretung': {
      title: 'Facturer directement à l’assurance',
      search:
        'assurance facturer directement assurance directe cession déclaration de cession céder la créance signature franchise facture fractionnée facture partagée deux factures numéro de sinistre numéro de police page de couverture impôt préalable déduction tva entreprise privé geste voiture de remplacement voiture de location l’assurance paie enlever le rabais site succursale réinitialiser casco tous risques assurance grêle',
      content: [
        {
          text: 'Zelvano répartit le montant sur deux factures : l’assurance reçoit sa part, le client la franchise. Pour qu’elle vous verse l’argent directement, le client vous cède d’abord sa créance.',
        },
        { heading: '{abtretungserklaerung}' },
        {
          text: 'Dans le menu {icon:menu} du mandat, choisissez {icon:sign} **{abtretungserklaerungErstellen}**. Contrôlez l’assurance et le numéro de sinistre, puis le client signe sur l’écran. Ensuite, le symbole {icon:sign} dans la ligne rouvre la déclaration.',
        },
        { heading: '{direktVersicherung}' },
        {
          text: 'L’entrée {icon:insurance} **{direktVersicherung}** existe pour les rapports de travail où une assurance est saisie. Elle se trouve dans le menu {icon:menu}, et dans la ligne quand le travail est terminé. En haut de la fenêtre, vous voyez le montant net, la TVA et le total.',
        },
        {
          steps: [
            '**{versicherungsfall}** : saisissez la **{selbstbehalt}** et indiquez si vous en prenez une partie à votre charge à titre commercial. Choisissez si le client est un particulier ou une entreprise qui récupère toute la TVA.',
            '**{abtretungserklaerung}** : si elle manque encore, cliquez sur **{erstellen}** et faites signer le client.',
            '**{splitRechnung}** : les montants se calculent pendant la saisie. S’ils sont justes, cliquez sur **{splitRechnungErstellen}**. Sans franchise, il n’y a que la facture à l’assurance.',
            '**{dokumenteVersenden}** : à gauche, vous envoyez à l’assurance la page de couverture, le rapport, la cession et la facture, à droite au client sa facture et des copies. Vous pouvez tout regarder avant l’envoi {icon:preview}. Sous chaque bouton, vous voyez ensuite ce qui est parti et quand.',
          ],
        },
        {
          facts: [
            [
              '{insuranceVatModePrivate}',
              'L’assurance paie le montant avec TVA, moins la franchise. Le client paie la franchise.',
            ],
            [
              '{insuranceVatModeCompanyFullDeduction}',
              'L’assurance paie le montant sans TVA, moins la franchise. Le client paie la franchise et toute la TVA.',
            ],
          ],
        },
        {
          warning:
            'Si le rapport a un rabais, Zelvano demande confirmation avant de facturer, puis l’enlève. L’assurance paie le prix complet. S’il vous faut de nouveau le rabais plus tard, vous devez le ressaisir.',
        },
        {
          text: 'L’étiquette {mark:direct} reste sur le mandat. Un clic dessus montre ce qui est déjà fait et quand. Tant qu’il n’existe aucune facture valable, **{zuruecksetzen}** efface toute la démarche, franchise comprise.',
        },
        { heading: 'Ce qui figure sur les documents' },
        {
          list: [
            'L’adresse des deux factures est celle du client, avec en dessous le numéro de sinistre et le numéro de police comme référence. {new:4.25.28}',
            'La **{deckblatt}** porte l’adresse complète de l’assurance. Si elle en a plusieurs, choisissez la bonne sous **{insuranceOfficeSelectLabel}**.',
            'La QR-facture pour l’assurance n’indique pas de payeur, car ce n’est pas le client qui la paie.',
          ],
        },
        { heading: 'Si le client avait un véhicule de remplacement' },
        {
          text: 'La location figure sur les mêmes factures. {new:4.27} **{insuranceRentalPayerLabel}** Choisissez {insuranceRentalPayerInsurance}, {insuranceRentalPayerCustomer} ou {insuranceRentalPayerNone}. La proposition suit le mode de paiement du contrat de location. Il faut pour cela trois choses :',
        },
        {
          list: [
            'Le contrat de location a une date de fin, ou la restitution est saisie. Les jours jusque-là comptent alors.',
            'Il est valable, pas gratuit et pas encore facturé.',
            'La monnaie et le taux de TVA sont les mêmes que pour le mandat, et le mandat n’est pas exonéré.',
          ],
        },
        {
          text: 'Pour un client privé, toute la location figure sur l’une des deux factures. Pour une entreprise, l’assurance paie la location sans TVA. La TVA correspondante figure sur une ligne à part de la facture du client. C’est pourquoi sa copie de la facture d’assurance montre aussi la location sans TVA.',
        },
        {
          warning:
            'Tant que la location est facturée, la durée, le tarif journalier et le véhicule sont verrouillés dans le contrat. Contrôlez-les avant, sinon vous devrez annuler la facture. Vous pouvez encore modifier tout le reste.',
        },
        {
          note: 'Facturez à part les contrats qui ne conviennent pas ici.',
        },
        { heading: 'Ce que devient la signature' },
        {
          text: 'La signature figure dans le PDF et dans l’historique et ne change plus. Si vous modifiez la déclaration, le client signe encore une fois. Une fois envoyée, elle reste verrouillée.',
        },
        {
          tip: 'Le PDF signé se trouve aussi dans le dossier du mandat. Son nom commence par `Abtretungserklärung_`, suivi du numéro. _{settings} › {settings.nav.speicher}_ vous dit où est le dossier de travail.',
        },
      ],
    },
    'insurance-customer-approval': {
      title: 'Faire confirmer la réparation sur l’appareil',
      search:
        'signature du client confirmation du client le client confirme le client signe donner le mandat commande ordre de réparation accord approbation approuver d’accord signer le devis signature tablette sur place nom en majuscules modifié après confirmation confirmer à nouveau le client dit je n’ai jamais commandé cela',
      content: [
        {
          text: 'Par sa signature sur la tablette ou le téléphone, le client confirme sur place que le devis est juste et que vous pouvez réparer.',
        },
        {
          steps: [
            'Dans le menu {icon:menu} du mandat, choisissez {icon:approve} **{customerApprovalSign}**.',
            'Donnez l’appareil au client. Il voit sa voiture, le montant et la phrase qu’il confirme.',
            'Il écrit son nom en majuscules et signe en dessous.',
            'Touchez **{customerApprovalConfirm}**. Le PDF apparaît, et vous pouvez tout de suite le télécharger ou l’envoyer par e-mail.',
          ],
        },
        {
          text: 'La ligne porte ensuite le symbole {icon:insurance}. Survolez-le pour voir qui a confirmé et quand. Un clic ouvre le PDF.',
        },
        {
          text: 'Si le mandat change plus tard, l’étiquette {mark:changedAfterApproval} s’ajoute. Le PDF indique alors la version confirmée et la version actuelle. La signature ne vaut toujours que pour la version confirmée. Avec **{customerApprovalReSign}**, le client signe la nouvelle version.',
        },
        {
          tip: 'Si vous envoyez le rapport par e-mail, cochez la confirmation dans l’aperçu comme pièce jointe supplémentaire.',
        },
        {
          note: 'Le PDF signé se trouve dans le dossier du mandat sous le nom `Kundenbestätigung.pdf`. Il reste tel quel, même si vous modifiez le rapport plus tard.',
        },
      ],
    },
  },
})
