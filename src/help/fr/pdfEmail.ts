/*
 * Supplies the French wording of the help section on e-mailing, listing and printing PDF
 * documents. The object literal goes through `translateSection`, typed against the German section,
 * and the result is exported as `pdfEmail`. Each article is keyed by an id and carries a title, a
 * string of search words and an ordered `content` array. The blocks in that array hold one key
 * each, which names the kind of block, so the reading order of an article is simply the array
 * order. The German module is imported as a type only, so the import is erased on compilation and
 * does not load the German texts at runtime.
 */
import { translateSection } from '../articleTexts'
import type { pdfEmail as german } from '../de/pdfEmail'

/**
 * The empty first call exists to pass `typeof german` explicitly; TypeScript cannot infer some
 * type arguments of one call while others are given. Article ids and brace tokens such as
 * `{smtpPass}` or `{figure:mailProviders}` are identifiers, so keep them verbatim and translate
 * around them. `{Vorname}` in backticks stays German too, because readers are told about that
 * exact placeholder. Counts in prose must follow the arrays: the first article promises "quatre
 * étapes", and its first `steps` list has four entries. French text uses the typographic
 * apostrophe, since a straight one would end the single-quoted string.
 */
export const pdfEmail = translateSection<typeof german>()({
  title: 'PDF, e-mail, impression',
  articles: {
    'pdf-email-send': {
      title: 'Configurer et envoyer des e-mails',
      search:
        'e-mail email mail courriel envoyer envoi un devis une facture un rapport configurer boîte mail smtp configuration auto serveur port mot de passe mot de passe d’application gmail gmx outlook hotmail microsoft 365 yahoo icloud t-online bluewin swisscom sunrise hispeed tester la connexion certificat autosigné connexion interrompue erreur ne marche pas ne fonctionne pas e-mail ne part pas le mail n’est pas parti n’arrive pas pièce jointe trop grande adresse de réponse expéditeur destinataire objet modèle formule tu vous tutoyer vouvoyer',
      content: [
        {
          text: 'Le mieux est d’envoyer depuis votre propre boîte mail. Vous la configurez une seule fois, en quatre étapes.',
        },
        {
          facts: [
            [
              '{smtpSectionTitle} (recommandé)',
              'Le client voit votre adresse professionnelle comme expéditeur. Avec **{imapCopyToSent}**, une copie reste dans votre boîte mail.',
            ],
            [
              'Service d’envoi',
              'Il ne demande aucune configuration. L’expéditeur n’est alors pas votre boîte mail, mais les réponses des clients arrivent à l’adresse de votre entreprise. S’il n’est pas disponible, Zelvano vous demande votre boîte mail au moment de l’envoi.',
            ],
          ],
        },
        {
          note: 'Sur la tablette, vous choisissez aussi sous **{androidEmailModeTitle}** si Zelvano envoie lui-même ou ouvre votre application de messagerie.',
        },
        { heading: 'Configurer la boîte mail' },
        {
          steps: [
            'Ouvrez _{settings} › {settings.nav.email}_ et cliquez sur **{smtpEnabled}**.',
            'Saisissez votre adresse professionnelle comme **{smtpUser}**. Pour les fournisseurs connus, le serveur se remplit tout seul ; **{smtpProviderAutoSetup}** rétablit ces données si vous les avez modifiées.',
            'Saisissez le **{smtpPass}**. La plupart des fournisseurs exigent pour cela un mot de passe d’application.',
            'Cliquez sur **{smtpTestConnection}**. Si cela ne marche pas du premier coup, Zelvano essaie les autres réglages habituels et demande s’il doit les garder. Quand «{smtpTestSuccess}» s’affiche, cliquez sur **{save}**.',
          ],
        },
        {
          note: 'Zelvano reconnaît tout seul {figure:mailProviders}. Pour tous les autres, saisissez le serveur que votre fournisseur indique.',
        },
        {
          tip: 'Vous créez un mot de passe d’application chez le fournisseur ; il ne sert qu’à Zelvano. Il en faut un chez {figure:mailProvidersWithHint}. Chez {figure:mailProvidersToOpen}, autorisez en plus l’accès d’autres programmes dans le webmail. Dès que Zelvano reconnaît le fournisseur, il montre où cela se fait.',
        },
        {
          note: '**{smtpReplyToLabel}** : si les clients doivent répondre à une autre adresse, saisissez-la ici. Si le champ reste vide, ils répondent à l’expéditeur. {new:4.27}',
        },
        { heading: 'Si le certificat est refusé' },
        {
          text: 'Zelvano vérifie qu’il parle vraiment avec votre serveur de messagerie. Cela n’échoue en général que si le serveur se trouve chez vous et a établi lui-même son certificat, ou si vous l’appelez par son adresse IP. Le test de connexion vous le dit.',
        },
        {
          tip: '**{smtpTlsInsecureLabel}** règle le problème, mais seulement pour votre propre serveur. Sinon, un inconnu pourrait lire votre mot de passe.',
        },
        { heading: 'Si la connexion se coupe pendant l’envoi' },
        {
          text: 'Vos réglages sont alors presque toujours justes. La cause est un antivirus qui contrôle les e-mails, le pare-feu du routeur, un VPN ou une courte panne.',
        },
        {
          steps: [
            'Envoyez l’e-mail encore une fois.',
            'Si cela ne marche pas, répartissez les pièces jointes sur deux e-mails.',
            'Si cela n’aide pas non plus, contrôlez l’antivirus et le pare-feu, ou prenez un autre réseau, par exemple le partage de connexion du téléphone. Quand l’e-mail est parti, Zelvano vous le dit.',
          ],
        },
        {
          note: 'La dernière ligne du message d’erreur, «{emailErrorTechnicalDetail}», est destinée au support.',
        },
        { heading: 'Envoyer un e-mail' },
        {
          text: 'Avant chaque envoi, l’**{emailPreviewTitle}** s’ouvre. Vous y modifiez le destinataire, l’objet et le texte, et vous cochez les PDF à joindre. Si le client a plusieurs adresses, cochez celles que vous voulez ; elles passent dans le champ **{emailPreviewTo}**. Les factures vont à l’**{billingEmail}**, s’il y en a un.',
        },
        {
          text: '**{emailPreviewSend}** fait partir l’e-mail. La facture passe ensuite sur **{statusRechnungZugestellt}**, et l’**{historie}** indique le jour et le destinataire.',
        },
        {
          tip: 'Si les pièces jointes sont très lourdes, l’aperçu vous avertit. Enlevez-en alors quelques-unes ou envoyez deux e-mails.',
        },
        { heading: 'Tu ou vous {new:4.27}' },
        {
          text: 'Si vous cochez **{perDu}** pour un client dans le {addressBook}, Zelvano propose ses e-mails à la forme «tu». Sous le texte de l’aperçu, vous changez à tout moment entre **{emailToneFormal}** et **{emailToneInformal}**. Si vous avez déjà modifié le texte, Zelvano demande confirmation avant de le remplacer. Il propose aussi de retenir votre choix pour ce client.',
        },
        {
          text: 'Les textes des deux formes se trouvent dans _{settings} › {settings.nav.email} › {emailVorlagenSection}_. Vous y choisissez la forme à modifier sous «{emailToneEditLabel}». La forme «tu» n’existe qu’en allemand et en néerlandais, et pas en Australie. Dans les autres langues, ce choix n’existe pas.',
        },
        {
          text: 'Sous **{emailPerDuLabel}**, vous écrivez la **{emailAnredeDuLabel}**. `{Vorname}` devient le prénom et disparaît si aucun n’est saisi ; l’aperçu en dessous montre les deux cas. Si vous y désactivez la forme «tu», votre atelier vouvoie tout le monde.',
        },
        {
          warning:
            'Les documents eux-mêmes gardent toujours le «vous». Un PDF est classé, transmis et lu par d’autres.',
        },
      ],
    },
    'pdf-types': {
      title: 'Quels documents existent en PDF',
      search:
        'pdf documents types sortes devis rapport de travail dommages parking facture facture d’annulation note de crédit quittance déclaration de cession confirmation client procès-verbal de réception contrat de location page de couverture ordre de travail décompte sous-traitant qr-facture facture qr code qr section paiement bulletin de versement iban manque version pour l’assurance sans rabais',
      content: [
        {
          text: 'Chaque document est créé en PDF, prêt à l’emploi. Lesquels existent dépend de l’avancement du mandat et de votre pays.',
        },
        {
          facts: [
            ['{kostenvoranschlag}', 'Ce que la réparation coûtera.'],
            [
              '{arbeitsrapport}',
              'Le travail sur des dégâts de grêle. C’est la base de la facture et de la créance envers l’assurance.',
            ],
            [
              '{parkschadenrapport}',
              'La même chose pour les dommages parking, avec le calcul choisi.',
            ],
            ['{rechnung}', 'Aussi comme facture corrigée, {gutschrift} ou {stornorechnungLabel}.'],
            [
              '{quittung}',
              'Confirme un paiement sans facture, pour les clients qui paient en espèces ou tout de suite.',
            ],
            [
              '{abtretungserklaerung}',
              'Le client cède à l’atelier sa créance envers l’assurance. Avec signature.',
            ],
            [
              '{customerApprovalTitle}',
              'Le client accepte le prix et passe commande. Avec signature.',
            ],
            [
              '{abnahmePdfTitle}',
              'La remise de la voiture terminée, avec les réserves éventuelles. Avec signature.',
            ],
            [
              '{mietvertrag}',
              'Pour le véhicule de remplacement, dans les pays avec contrats de location.',
            ],
            ['{deckblatt}', 'La lettre à l’assurance, quand elle paie directement.'],
            ['{workOrderTitle}', 'Ce qu’un sous-traitant doit faire.'],
            ['{subBillingTitle}', 'Ce qu’il reçoit pour chaque mandat.'],
          ],
        },
        {
          text: 'La section paiement QR, avec l’IBAN et le montant, n’est jointe à la facture qu’en Suisse, pour les clients de Suisse et du Liechtenstein. Il faut pour cela **{qrSlipEnabledLabel}** dans _{settings} › {settings.nav.finanzen}_, un IBAN de Suisse ou du Liechtenstein et votre adresse complète avec NPA et localité. Avec un autre IBAN, la facture n’a pas cette section.',
        },
        {
          tip: 'Si un mandat a un rabais, il existe deux versions : avec rabais pour le client, sans rabais pour l’assurance. Vous choisissez laquelle au moment de télécharger, d’imprimer et d’envoyer.',
        },
      ],
    },
    'pdf-print': {
      title: 'Imprimer un document',
      search:
        'imprimer imprimante impression papier fenêtre d’impression pages exemplaires imprimer une copie n’imprime pas pdf ne marche pas trop grand trop de photos ctrl+p',
      content: [
        {
          text: 'Chaque PDF s’imprime directement, sans que vous le téléchargiez d’abord.',
        },
        {
          steps: [
            'Ouvrez le menu {icon:menu} dans la ligne du document.',
            'Choisissez {icon:print} **{drucken}**. Zelvano crée le PDF et ouvre la fenêtre d’impression.',
            'Choisissez comme d’habitude l’imprimante, les pages et le nombre d’exemplaires. Le document sort de l’imprimante.',
          ],
        },
        { heading: 'Rapports avec rabais et copies' },
        {
          text: 'Si un rapport a un rabais, choisissez d’abord la version pour **{variantKunde}** ou **{variantVersicherung}**. Si la feuille ne doit pas passer pour le document lui-même, prenez **{druckenAlsKopie}** sous **{kopieAction}** dans le menu. Elle porte alors la mention «{pdfKopieWatermark}».',
        },
        { heading: 'Depuis l’aperçu' },
        {
          text: 'Chaque aperçu a aussi en bas le bouton {icon:print} **{drucken}**, pour les factures comme pour la déclaration de cession, la confirmation client et les papiers de l’assurance.',
        },
        {
          tip: 'S’il ne se passe rien ou si le PDF ne peut pas être créé, le document est en général trop lourd, ou le service PDF était brièvement indisponible. Essayez encore une fois ou enlevez quelques photos.',
        },
      ],
    },
  },
})
