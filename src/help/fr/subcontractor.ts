/*
 * Supplies the French help for subcontracted work, told from both sides: the company that hands a
 * job out and the one that carries it out. The articles follow a job file from assignment through
 * import, reply, billing and correction, with separate topics for pay terms, self-written reports,
 * encryption keys and passing a report on. As in the start section, everything is one object
 * literal given to translateSection and typed against its German counterpart. Articles lean on one
 * another through article tokens, so a rule such as how pay is settled is explained in one place
 * and linked from another.
 */
import { translateSection } from '../articleTexts'
import type { subcontractor as german } from '../de/subcontractor'

/**
 * The keys sub-vonsub-vergutung and sub-correction are also targets of article tokens in this
 * object, so renaming either means changing those links too. "Vous" changes sides between
 * articles: it is the client company in sub-auftraggeber, the subcontractor in sub-sub, and
 * sub-correction addresses both under separate headings, so check the side before moving a
 * sentence. Order matters where prose points at a list: "Les deux dernières étapes" in sub-sub
 * means sending the report and then the invoice. The material share is a worked case: with a 25 %
 * discount the customer pays 75 %, so 200 of consumables gives the subcontractor 150, while an
 * empty field means 100 %.
 */
export const subcontractor = translateSection<typeof german>()({
  title: 'Sous-traitance',
  articles: {
    'sub-auftraggeber': {
      title: 'Confier un mandat à un sous-traitant',
      search:
        'sous-traitant sous-traitance confier attribuer un mandat transmettre entreprise externe partenaire fichier de mandat zvx envoyer rendez-vous rémunération consommables préparation contact client autorisations droits modifier le rapport délégation sans rapport seulement le client comptabilité marque comptabilisé réponse importer trop de travail trouver de l’aide film vidéo',
      content: [
        {
          text: 'Vous attribuez le rapport à un sous-traitant et lui envoyez le fichier du mandat. Le client et la facture restent chez vous.',
        },
        {
          warning:
            'La fonction est désactivée au départ. Activez la **{subcontractorEnabledLabel}** dans _{settings} › {settings.nav.team}_ et saisissez le sous-traitant dans le carnet d’adresses. Avant cela, vous ne voyez rien de ce qui est décrit ici.',
        },
        {
          steps: [
            'Ouvrez le rapport de travail et choisissez l’entreprise plus bas, sous **{assignSubcontractor}**.',
            'Contrôlez ce qu’il reçoit. La proposition pour la grêle et les dommages parking vient de son contact ; un clic sur la ligne bleue à côté la modifie pour ce mandat. Cliquez ensuite sur **{assignButton}**.',
            'Cliquez sur **{subSendShort}** : il reçoit le fichier par e-mail. Vous pouvez aussi le télécharger sous **{subManage}**, près de **{subExportFileSection}**. Le rapport reçoit son propre numéro, comme {figure:subReportNumber}, et se trouve désormais dans l’onglet **{subArbeit}**.',
            'Quand sa réponse arrive, ouvrez le fichier en haut de la fenêtre avec {icon:importDocument} **{subJobImportShort}**. Votre rapport montre ensuite son travail, et il ne manque plus que le paiement.',
          ],
        },
        { text: 'Un {link:video:petit film} montre toute la démarche.' },
        { heading: 'Ce que vous réglez pour chaque mandat' },
        {
          text: 'Ces données se trouvent derrière la ligne bleue lors de l’attribution, puis sous **{subEditTerms}**.',
        },
        {
          facts: [
            ['{subAppointmentLabel}', 'Il figure dans l’e-mail au sous-traitant.'],
            [
              '{subInclConsumables}',
              'Décochez la case si vous les fournissez. S’il facture à l’heure, ils s’ajoutent à sa rémunération avec les tableaux suisses. Avec les calculs pour l’Allemagne et l’Autriche, ils ne sont pas compris.',
            ],
            ['{subInclVorbereitung}', 'Décochez la case si vous préparez la voiture vous-même.'],
            [
              '{subPermNoCustomerContact}',
              'Il n’envoie alors rien au client. C’est vous qui l’informez.',
            ],
            [
              '{delegationAttachTitle}',
              'Seulement pour un mandat sans rapport, voir plus bas. Si le rapport qui suit comporte un rabais, le client reçoit sa version, celle pour l’assurance ou les deux. La proposition vient du contact du client. {new:4.27}',
            ],
            [
              '{subCanEditRapport}',
              'Sinon, il peut seulement regarder le rapport et annoncer la fin des travaux.',
            ],
            [
              '{subCanCreateRapports}',
              'Il peut aussi écrire des rapports pour vous sans avoir reçu de fichier.',
            ],
          ],
        },
        {
          warning:
            'Il peut écrire de nouveaux rapports tant que le dernier fichier envoyé le permet. Un nouveau fichier sans ce droit le lui retire. Tous les droits demandent que **{hasZelvano}** soit coché dans son contact. Ceux qui n’utilisent pas Zelvano ne reçoivent que des PDF.',
        },
        { heading: 'Transmettre un client sans rapport' },
        {
          text: 'Si personne n’a encore vu la voiture, cliquez dans l’onglet **{subArbeit}** sur **{subNewCustomerAction}**. Vous n’envoyez que le client et la rémunération ; le sous-traitant saisit les dommages sur place. Jusqu’à l’arrivée de son rapport, le mandat figure sur la page d’accueil sous **{subOpenDelegationsTitle}**. Ensuite, il porte l’étiquette {mark:subOpen}. {new:4.27}',
        },
        { heading: 'Marquer des mandats pour votre comptabilité' },
        {
          text: 'Si vous tenez vos comptes ailleurs, activez **{subBookedMarkerSettingLabel}** dans _{settings} › {settings.nav.team}_ et donnez-lui un nom. Vous la posez ensuite dans l’onglet **{subArbeit}**, dans le menu {icon:menu} du mandat, et le filtre la trouve. Elle n’est que pour vous : personne ne la reçoit, et le statut, la facture et le décompte ne changent pas.',
        },
      ],
    },
    'sub-vonsub-vergutung': {
      title: 'Contrôler ce qu’un sous-traitant reçoit pour son rapport',
      search:
        'contrôler la rémunération le sous-traitant demande trop montant ne correspond pas montant faux conditions forfait adapter écart différence envoyer de nouvelles conditions changer le taux base de rémunération recalculer réduit réduction du rapport du sous-traitant',
      content: [
        {
          text: 'Dans l’onglet **{subArbeit}**, cliquez sur l’étiquette {mark:subOpen} du rapport. La fenêtre montre le montant et d’où il vient.',
        },
        {
          text: 'Vous y lisez les conditions convenues en toutes lettres, pour un forfait avec son montant. Un forfait ne change pas, quels que soient les AW, le net et le rabais. {new:4.27}',
        },
        { heading: 'Payer autrement ce seul rapport' },
        {
          text: 'Cliquez sur **{vonSubOverrideEdit}**. Cela ne vaut que dans votre entreprise : le sous-traitant continue de calculer avec ses conditions. C’est pourquoi la fenêtre montre les deux montants et la différence. Une fois le rapport payé, plus rien ne peut être adapté.',
        },
        {
          warning:
            'Une facture que le sous-traitant a déjà établie reste à l’ancien montant. Convenez de l’adaptation avec lui avant de payer.',
        },
        { heading: 'Nouvelles conditions pour la suite' },
        {
          text: 'Modifiez la rémunération dans son contact du carnet d’adresses et enregistrez. Ouvrez-le ensuite avec {icon:preview} et cliquez sur **{subSendTermsAction}**. La nouvelle rémunération s’applique dès son prochain rapport. Les rapports existants et les mandats ouverts gardent l’ancienne.',
        },
        { heading: 'Après avoir réduit un rapport' },
        {
          text: 'Zelvano adapte la rémunération à l’enregistrement. Si elle n’est pas juste pour un ancien rapport, cliquez dans la fenêtre **{subcontractors}** sur **{vonSubRefreshExtras}**. Ce qui est payé ne change pas.',
        },
        {
          tip: 'Envoyez une correction après chaque modification : «{article:sub-correction}». Seul le prochain fichier du sous-traitant montre si elle est arrivée.',
        },
      ],
    },
    'sub-sub': {
      title: 'Exécuter un mandat pour un donneur d’ordre',
      search:
        'donneur d’ordre mandant mandat reçu recevoir fichier zvx ouvrir importer double-clic travailler comme sous-traitant annoncer la fin des travaux terminé envoyer le rapport au client facture au donneur d’ordre écart modification justifier note plusieurs entreprises mauvaise entreprise donneur d’ordre en double fusionner',
      content: [
        {
          text: 'Ouvrez le fichier que le donneur d’ordre vous envoie. Il devient un mandat complet. Le fichier finit par `.zvx` et arrive en général par e-mail.',
        },
        {
          steps: [
            'Cliquez en haut de la fenêtre sur {icon:importDocument} **{subJobImportShort}** et choisissez le fichier. Sous Windows, un double-clic dessus suffit, ou vous le glissez dans la fenêtre. Cliquez ensuite sur **{subJobImportConfirm}**.',
            'Modifiez le mandat, si le donneur d’ordre le permet.',
            'Dans la ligne, cliquez sur {icon:partner} **{subAuftragModalTitle}**, puis sur **{subSendRapportToCustomer}**. La TVA et la monnaie sont celles du donneur d’ordre.',
            'Cliquez sur **{subSendInvoiceNoDeviation}**. La fin des travaux est ainsi annoncée elle aussi, et l’étape porte une coche.',
          ],
        },
        {
          note: 'Si vous ne voyez pas **{subJobImportShort}**, cliquez sur {icon:backup} et choisissez **{jobTransferImportMenu}**. Cette entrée ouvre les mêmes fichiers.',
        },
        {
          text: 'Les deux dernières étapes ne dépendent pas l’une de l’autre. Ce qui est fait porte une coche et l’heure.',
        },
        {
          text: 'Si vous avez modifié le rapport, Zelvano vous demande brièvement avant la réponse ce qui a changé. Le bouton s’appelle alors **{subSendDeviationAndInvoice}**. Si vous modifiez un rapport après la facture, **{subReplaceInvoiceAndSend}** la remplace par une nouvelle.',
        },
        {
          text: 'Si vous gérez plusieurs entreprises sur un ordinateur, la fenêtre propose d’ouvrir le fichier dans une autre. C’est en général sa place quand il ne se déchiffre pas ou que le mandat correspondant manque.',
        },
        {
          tip: 'Zelvano reconnaît le donneur d’ordre à chaque fichier, même après un déménagement. S’il figure malgré tout deux fois dans le carnet d’adresses, un message y apparaît pour fusionner les deux.',
        },
      ],
    },
    'sub-konditionen': {
      title: 'Quelle rémunération s’applique à votre prochain rapport',
      search:
        'conditions actualisées rémunération modifiée nouvelles conditions du donneur d’ordre le donneur d’ordre paie moins mandats reçus mandat sans rapport délégation reçue mandat ouvert retirer croix taux faux anciennes conditions zvx',
      content: [
        {
          text: 'Votre prochain rapport suit les dernières conditions habituelles que le donneur d’ordre a envoyées, sauf si un de ses mandats ouverts en prévoit d’autres. Ce qu’il convient pour une seule voiture ne vaut que pour elle.',
        },
        {
          text: 'Les nouvelles conditions arrivent dans un fichier sans mandat. Ouvrez-le comme les autres et cliquez sur **{subTermsUpdateImportConfirm}**. Elles ne s’appliquent qu’aux nouveaux rapports. {new:4.27}',
        },
        { heading: 'Mandats qui arrivent sans rapport' },
        {
          text: 'Ils figurent avec leurs conditions sur la page d’accueil sous **{subReceivedDelegationsTitle}**. De là, vous commencez directement le rapport pour la grêle ou les dommages parking. Tant qu’un nouveau rapport n’indique pas de client, le plus ancien mandat ouvert fixe la rémunération. Ensuite, c’est le mandat de ce client.',
        },
        {
          warning:
            'Retirez avec la croix chaque mandat qui est décommandé ou que vous n’exécuterez jamais. Sinon, il continue de fixer la rémunération, même si de nouvelles conditions sont là depuis longtemps.',
        },
      ],
    },
    'sub-originated': {
      title: 'Écrire soi-même un rapport pour un donneur d’ordre',
      search:
        'au nom du donneur d’ordre mandant créer un rapport nouveau rapport pour le donneur d’ordre sans fichier rapport de sous-traitance sub- numéro préfixe saisir les taux du donneur d’ordre dommages parking pour cent montant convenu pas de rémunération facture impossible clients du donneur d’ordre masquer fusionner net brut quel rapport le client reçoit zvx',
      content: [
        {
          text: 'Choisissez le donneur d’ordre dans un nouveau mandat : Zelvano calcule alors avec son pays, son taux de TVA et ses taux horaires. Vous n’avez pas besoin d’un fichier de sa part.',
        },
        {
          warning:
            'C’est possible seulement s’il le permet : avec **{subCanCreateRapports}** ou avec un mandat sans rapport. Sinon, il est en gris dans le choix. Demandez-lui alors un nouveau fichier avec ce droit.',
        },
        {
          steps: [
            'Commencez un nouveau mandat et choisissez l’entreprise à gauche sous **{auftraggeber}**. Si Zelvano ne connaît pas encore ses taux, saisissez-les ; cela ne se fait qu’une fois.',
            'Saisissez le client et les dommages, puis enregistrez. Le rapport reçoit un numéro comme {figure:subReportNumber} : une abréviation pour vous deux et un numéro courant.',
            'Mettez le rapport sur **{statusErledigt}** dès que le travail est fait.',
            'Dans la ligne, cliquez sur {icon:partner} **{subAuftragModalTitle}**, puis sur **{subSendOriginatedRapportAndInvoice}**. La facture part avec le fichier du rapport, et la ligne montre {mark:billed}.',
          ],
        },
        {
          text: 'Pour les dommages parking, vous avez le choix entre **{parkModePauschalpreis}** et **{parkModeEinzelpreise}**. Le donneur d’ordre en fixe la rémunération à part ; d’habitude, c’est {figure:parkingShare}.',
        },
        {
          warning:
            'Si ses conditions ne donnent aucun montant, la fenêtre demande le **{subAgreedAmount}**. Sans lui, il n’y a pas de facture. Ne saisissez que ce que vous avez convenu avec lui. {new:4.26.40}',
        },
        {
          tip: 'Votre facture va au donneur d’ordre. C’est lui qui règle avec le client.',
        },
        { heading: 'Clients du donneur d’ordre' },
        {
          text: 'Ouvrez son entrée dans le carnet d’adresses avec {icon:preview} : vous y trouvez les clients qu’il vous a envoyés. Vous pouvez les modifier {icon:edit}. **{aufCustHide}** en retire un du choix, jusqu’à ce que le donneur d’ordre l’envoie de nouveau. Vous fusionnez les doublons définitivement. {new:4.27}',
        },
        { heading: 'Quel rapport le client reçoit' },
        {
          text: 'Si un rapport a un rabais, il existe deux versions : nette pour le client et brute pour l’assurance. Sous **{subAttachSectionTitle}**, vous réglez dans l’entrée du client laquelle il reçoit par e-mail. {new:4.27}',
        },
      ],
    },
    'sub-billing': {
      title: 'Comment la rémunération se calcule et se paie',
      search:
        'modèle de rémunération taux tarif horaire aw pour cent pourcentage part forfait montant fixe part des consommables exclure la préparation décompte payer le sous-traitant marquer comme payé réinitialiser le paiement petit matériel dé-/montage suppléments facture du sous-traitant détails rabais 25 % 75 %',
      content: [
        {
          text: 'Il y a trois façons de payer un sous-traitant. Vous la choisissez dans son contact et la changez au besoin pour un mandat en particulier.',
        },
        {
          facts: [
            [
              '{subPayModelAwRate}',
              'Un taux horaire pour les AW fournies, dix AW font une heure. Les consommables et les suppléments fixes s’y ajoutent.',
            ],
            [
              '{subPayModelPercentage}',
              'Une part du net après rabais, sans TVA. Pendant la saisie, vous voyez ce que chacun reçoit.',
            ],
            ['{subPayModelFixed}', 'Un montant fixe pour le mandat.'],
          ],
        },
        { heading: 'Grêle et dommages parking séparés' },
        {
          text: 'Chaque contact a une **{subHagelPaymentModel}** et une **{subParkPaymentModel}**. Les mandats avec les deux suivent la rémunération pour la grêle.',
        },
        { heading: 'Exclure les consommables et la préparation' },
        {
          text: 'Si vous fournissez le matériel ou préparez la voiture vous-même, décochez la case. Le montant baisse, et la facture et le décompte le mentionnent. Pour un forfait, rien ne change. Une fois le mandat envoyé, ses conditions sont fixées ; d’autres ne valent que dès le suivant.',
        },
        { heading: 'Ne payer qu’une partie du matériel' },
        {
          text: 'Avec le **{subPayModelAwRate}**, vous fixez sous **{subConsumablesShareLabel}** combien le sous-traitant reçoit des consommables. Si le client paie avec 25 % de rabais, 75 % sont équitables. Un champ vide signifie 100 %. Vous trouvez ce champ dans le contact, dans l’attribution, dans le mandat sans rapport et sous **{vonSubOverrideEdit}**.',
        },
        {
          warning:
            'Cette part ne compte que si les deux entreprises ont la nouvelle version. Une version plus ancienne calcule avec tout le matériel. Comparez alors le montant avant de payer.',
        },
        { heading: 'Le décompte' },
        {
          text: 'Quand le travail est terminé, le document **{subBillingDocument}** se trouve dans la fenêtre du mandat. Il indique la date, le véhicule, le numéro du rapport, le calcul et le montant. Avec le **{subPayModelAwRate}**, le débosselage, le petit matériel, le dé-/montage et les suppléments sont détaillés. Le sous-traitant peut ouvrir le même décompte chez lui. Avec **{invoiceRowFiguresSubLabel}** dans _{settings} › {settings.nav.dokumente}_, le calcul figure aussi sur sa facture.',
        },
        { heading: 'Payer' },
        {
          text: 'Le paiement est d’abord **{subPayOffen}**, puis **{subPayAbrechnungErstellt}** et à la fin **{subPayBezahlt}**. **{subPayTeilbezahlt}** s’affiche quand un rapport donne davantage après le paiement ; **{subMarkPaid}** règle le reste. Chaque changement figure dans l’**{historie}**. Vous avez trois possibilités :',
        },
        {
          facts: [
            [
              '{icon:mail} {subBillingDocument}',
              'Il reçoit le décompte par e-mail. Le montant est fixé dès maintenant, même si le mandat change encore.',
            ],
            ['{subMarkPaid}', 'Après le virement. Le montant est ainsi fixé.'],
            ['{zuruecksetzen}', 'Retire un paiement que vous avez marqué par erreur.'],
          ],
        },
        {
          text: 'Un rapport que le sous-traitant a écrit lui-même se paie dans la fenêtre de ce rapport : «{article:sub-vonsub-vergutung}».',
        },
      ],
    },
    'sub-encryption': {
      title: 'Chiffrer les fichiers de mandat',
      search:
        'chiffrement chiffrer crypter cryptage clé fichier de clé pdrkey zvx protection des données sûr sécurisé le fichier ne s’ouvre pas mauvaise clé clé perdue ordinateur remplacé réinstallé transmettre à nouveau non chiffré en attente confirmé',
      content: [
        {
          text: 'Vous n’avez rien à faire : la clé est créée avec le premier mandat et voyage dans son fichier. À l’import, le sous-traitant la reprend sans rien saisir. Dès lors, tous les fichiers sont chiffrés dans les deux sens.',
        },
        { heading: 'Transmettre la clé dans un fichier' },
        {
          text: 'Dans le carnet d’adresses, ouvrez le contact dans l’onglet _{subcontractors}_ pour le modifier et cliquez sur **{subKeyExport}**. Le sous-traitant importe le fichier dans votre entrée, dans l’onglet _{auftraggeber}_, avec **{subKeyImport}**.',
        },
        {
          note: 'Il n’a cette entrée qu’après avoir importé le premier mandat.',
        },
        { heading: 'Si la clé est perdue' },
        {
          text: 'Si le sous-traitant a un nouvel ordinateur, ouvrez {icon:partner} **{subcontractors}** dans un de ses mandats, puis **{subEncryptionKey}**. Avec **{subKeyRetransmit}**, la clé accompagne de nouveau le prochain fichier de mandat. {new:4.27}',
        },
        {
          tip: 'Le contact indique où en est le chiffrement : **{subKeyStatusNone}**, **{subKeyStatusPending}** ou **{subKeyStatusConfirmed}**. Ce n’est qu’avec le dernier que vous êtes sûr qu’il a la clé.',
        },
      ],
    },
    'sub-forward': {
      title: 'Transmettre un rapport à un autre sous-traitant',
      search:
        'transmettre transmission autre sous-traitant pas le temps malade surchargé donner un mandat céder le rapport troisième entreprise transmis archivé révoquer la transmission informer le donneur d’ordre',
      content: [
        {
          text: 'Si vous n’arrivez pas à faire le travail vous-même, transmettez votre rapport avec ses photos. L’autre entreprise exécute le mandat et règle directement avec le donneur d’ordre.',
        },
        {
          text: 'C’est possible avec les rapports que vous avez écrits vous-même pour un donneur d’ordre. Vous ne pouvez pas transmettre les rapports qu’il vous a attribués, ceux qui sont déjà facturés ni ceux que quelqu’un vous a transmis.',
        },
        {
          steps: [
            'Dans la ligne, cliquez sur {icon:partner} **{subAuftragModalTitle}**, puis en bas sur {icon:handOn} **{subForwardOpenBtn}**.',
            'Choisissez l’entreprise dans vos contacts ou saisissez son nom et son e-mail. Avec **{subForwardSaveContact}**, elle reste enregistrée avec sa clé pour la prochaine fois.',
            'Cochez **{subForwardNotifyAuftraggeber}** si le donneur d’ordre doit le savoir. Un deuxième e-mail, pour lui, s’ouvre alors.',
            'Cliquez sur **{subForwardSendBtn}** ou **{subForwardDownloadBtn}**. Votre rapport est ensuite archivé et porte l’étiquette {mark:forwarded}.',
          ],
        },
        {
          text: 'Si vous changez d’avis, faites-le réapparaître avec **{archiviertAnzeigen}** dans le menu {icon:menu} au-dessus de la liste. Cliquez sur l’étiquette, puis sur **{subForwardRevokeBtn}**. Dites-le aussi à l’autre entreprise, car le fichier reste chez elle.',
        },
        {
          text: 'Chez l’autre entreprise, le rapport garde son numéro. Ce sont ses propres conditions avec le donneur d’ordre qui s’appliquent. Si elle n’en a pas encore, Zelvano lui demande une fois la part convenue.',
        },
        {
          warning:
            'Votre clé avec le donneur d’ordre n’est pas transmise. Les fichiers entre les deux ne sont donc pas chiffrés au début, jusqu’à ce que le donneur d’ordre envoie à la nouvelle entreprise son propre mandat.',
        },
      ],
    },
    'sub-correction': {
      title: 'Corriger un rapport du sous-traitant',
      search:
        'correction corriger rapport du sous-traitant faux erreur dans le rapport modifié fichier de correction importer la correction le donneur d’ordre a modifié facture de remplacement facture adaptée annulation montant modifié',
      content: [
        {
          text: 'Modifiez le rapport, puis envoyez la correction au sous-traitant. Les deux entreprises ont ainsi de nouveau les mêmes chiffres.',
        },
        { heading: 'Si vous êtes le donneur d’ordre' },
        {
          steps: [
            'Après l’enregistrement, cliquez dans la ligne sur {mark:correctionDue}. L’étiquette vous le rappelle tant qu’il a l’ancienne version.',
            'Dans la fenêtre, cliquez sur **{subCorrectionSendBtn}** ou téléchargez le **{subCorrectionDownloadBtn}**. L’étiquette disparaît.',
          ],
        },
        { heading: 'Si vous êtes le sous-traitant' },
        {
          text: 'Ouvrez le fichier comme un nouveau mandat. Vous voyez quel rapport il modifie et ce qui arrive à votre facture. La correction n’est reprise qu’avec **{subCorrectionImportConfirm}**.',
        },
        {
          text: 'Si le rapport est déjà facturé et que votre montant change, le bouton s’appelle **{subCorrectionImportInvoiceConfirm}**. Zelvano annule l’ancienne facture, crée la nouvelle et propose l’e-mail au donneur d’ordre.',
        },
        {
          warning:
            'Zelvano ne touche pas aux factures payées ou annulées. Il indique la différence, et vous la réglez vous-même.',
        },
        {
          warning:
            'Si vous avez modifié le rapport depuis le dernier envoi, la correction remplace vos modifications. La fenêtre vous avertit. Mettez-vous d’abord d’accord avec le donneur d’ordre sur la bonne version.',
        },
      ],
    },
  },
})
