/*
 * Supplies the French wording of the help section on money owed: recording payments, reminders,
 * write-offs, foreign currency, invoices without VAT and electronic invoices. As the German
 * section is a type-only import, it gives `translateSection` a shape to work with and no text. The
 * first call takes just that type, and the second receives the French titles, search words and
 * content blocks. Everything is literal data evaluated at load time, so changing the help means
 * editing strings here, not logic.
 */
import { translateSection } from '../articleTexts'
import type { payments as german } from '../de/payments'

/**
 * `search` is one long string of words a reader might type, including synonyms, spelling variants
 * and abbreviations missing from the article, so it need not read as a sentence. In `facts`, each
 * row is a pair: the term first, then its explanation, as in '{paymentDateLabel}' followed by the
 * day on the bank statement. Swapping the two would still be valid strings but would reverse the
 * meaning. Apostrophes in the prose are the typographic ’, which doesn't end a single-quoted
 * string; a straight one would need escaping. `{RechnungNr}` in backticks is literal template text
 * for the reader, so its German spelling and capitals must survive translation.
 */
export const payments = translateSection<typeof german>()({
  title: 'Paiements et TVA',
  articles: {
    'invoices-payment': {
      title: 'Saisir l’encaissement d’une facture',
      search:
        'paiement paiement reçu encaissement encaisser argent arrivé facture payée marquer comme payée assurance paie moins réduction réduit déduction escompte paiement partiel acompte payé en partie trop perçu payé en trop montant ouvert solde reste dû relevé bancaire total somme virement enregistrer un paiement paiement réduit',
      content: [
        {
          text: 'Si le montant complet est arrivé, cliquez sur **{markPaidShort}** dans la ligne de la facture. Si l’assurance ou le client a payé moins, notez ce que vous avez vraiment reçu.',
        },
        {
          text: 'Pour cela, choisissez **{paymentReceivedAction}** {icon:payment} dans le menu {icon:menu} de la facture :',
        },
        {
          facts: [
            [
              '{paymentAmountLabel}',
              'Ce qui est arrivé sur le compte. Si un autre versement suit plus tard, saisissez-le comme **{paymentFurther}**.',
            ],
            ['{paymentDateLabel}', 'Le jour indiqué sur le relevé bancaire.'],
            [
              '{paymentNoteLabel}',
              'Pourquoi il y avait moins, par exemple «L’assurance n’a pas reconnu la peinture».',
            ],
          ],
        },
        {
          text: 'Pendant la saisie, vous voyez ce qui manquera encore comme **{invoiceTableOutstanding}**, et un excédent comme **{paymentOverpayment}**. Dans la liste, la facture porte l’étiquette {mark:partlyPaid}. Son solde reste ouvert jusqu’à ce qu’il soit payé ou passé en perte.',
        },
        {
          text: '{new:4.27} Chaque paiement figure au-dessus. **{paymentClear}** enlève celui qui est faux ; si la facture était payée grâce à lui, elle est de nouveau ouverte. Ce que vous remboursez au client, saisissez-le comme **{paymentReturned}**.',
        },
        { heading: 'Les totaux au-dessus de la liste' },
        {
          text: '{new:4.26} Pour chaque monnaie, vous voyez combien d’argent doit encore arriver. Seules comptent les factures que le filtre affiche.',
        },
        {
          facts: [
            [
              '{invoiceTableOutstanding}',
              'Ce que les clients vous doivent encore. Jamais moins de zéro.',
            ],
            ['{invoiceTableReceived}', 'Tous les paiements saisis.'],
            ['{invoiceTableInvoiced}', 'Les montants de toutes les factures.'],
            ['{invoiceTableDeducted}', '{invoiceTableDeductedTooltip}, s’il y en a.'],
            [
              '{overpaidBadge}',
              'Seulement si quelqu’un a payé trop : vous le remboursez ou le déduisez d’une autre facture. {new:4.27}',
            ],
            ['{waitingPayments}', '{waitingPaymentsTooltip}. {new:4.27}'],
          ],
        },
        {
          note: 'Le trop-perçu est compté à part. Ainsi, l’argent d’un client ne diminue pas la dette d’un autre.',
        },
        {
          tip: 'Vous pouvez saisir un paiement à tout moment, quel que soit le statut de la facture, tant qu’elle n’est pas annulée. Si une facture payée est annulée et remplacée, son argent compte pour la nouvelle au même payeur. Dans le **{exportCenter}**, le montant payé, la part passée en perte et la date ont chacun leur colonne.',
        },
      ],
    },
    'invoices-dunning': {
      title: 'Quand un client ne paie pas',
      search:
        '1re relance envoyer un rappel rappel rappels relance relancer rappel de paiement 1er rappel 2e rappel premier rappel deuxième rappel mise en demeure sommation le client ne paie pas mauvais payeur facture impayée impayés en retard retard de paiement échéance dépassée délai de paiement intervalle texte du rappel débiteurs créances ouvertes qui doit de l’argent',
      content: [
        {
          text: 'Quand le délai est passé, la ligne de la facture propose **{remindCustomer}**. Un clic ouvre l’e-mail qui convient.',
        },
        {
          warning:
            'Zelvano n’envoie jamais de rappel de lui-même. Il met une facture en retard sur **{statusZahlungserinnerung}**, mais il n’envoie rien et ne passe pas au rappel suivant. Si vous ne faites rien, le client n’en sait rien.',
        },
        { heading: 'Les trois niveaux' },
        {
          facts: [
            [
              '{statusZahlungserinnerung}',
              'Un rappel aimable, dès que le délai de paiement est passé.',
            ],
            ['{status1Mahnung}', 'Le premier rappel formel.'],
            ['{status2Mahnung}', 'Le dernier avant d’autres démarches.'],
          ],
        },
        { heading: 'Comment relancer un client' },
        {
          steps: [
            'Cliquez sur **{remindCustomer}**, ou dans le menu {icon:menu} sur {icon:mail} **{emailSenden}**. Si le client a déjà la lettre du niveau actuel, Zelvano propose la suivante ; la facture passe à ce niveau dès que la lettre est envoyée. Pour une autre lettre, ou la dernière encore une fois, choisissez-la dans l’e-mail sous **{mailReminderLetter}**.',
            'Lisez l’e-mail, modifiez ce que vous voulez et cliquez sur **{emailPreviewSend}**. L’**{historie}** de la facture montre le rappel en rouge.',
          ],
        },
        {
          text: 'L’objet et le texte des trois niveaux se modifient dans _{settings} › {settings.nav.email} › {emailVorlagenSection}_. `{RechnungNr}` y devient le numéro de la facture.',
        },
        { heading: 'Qui doit combien ?' },
        {
          text: 'Une facture est en retard quand son délai de paiement est passé, quel que soit le niveau de rappel. Le délai habituel se règle dans _{settings} › {settings.nav.finanzen}_, celui d’un client en particulier dans le {addressBook}.',
        },
        {
          text: 'Sous **{analytics}**, **{analyticsArAging}** classe l’argent à recevoir par nombre de jours ({figure:agingBands}), et **{analyticsTopOverdueCustomersTitle}** montre qui doit le plus. Une facture n’en disparaît que lorsque vous saisissez son paiement.',
        },
        { heading: 'Ce que l’historique retient' },
        {
          text: '{new:4.27} Les rappels figurent en rouge dans l’**{historie}**, sous **{timelineStory}** comme sous **{timelineDetails}**. Vous y lisez aussi **{dunningInfoDueSince}**, **{dunningInfoSentAt}** et **{dunningInfoNextNotice}**.',
        },
        {
          text: 'L’intervalle jusqu’au niveau suivant est en général de {figure:reminderDays} jours. Vous le modifiez dans _{settings} › {settings.nav.finanzen}_ sous **{reminderIntervalDaysLabel}**. Ensuite, la ligne propose de nouveau **{remindCustomer}**. Avec `0`, elle ne le fait pas, et la dernière indication disparaît.',
        },
        {
          tip: 'Vous pouvez aussi annuler ou créditer une facture après un rappel. Pour savoir si son montant peut encore changer, voyez «{article:invoices-regions}».',
        },
      ],
    },
    'invoices-writeoff': {
      title: 'Passer un solde en perte',
      search:
        'passer en perte perte amortir solde reste ouvert accepter la réduction assurance réduit expertise taux horaire plafonné vétusté geste commercial irrécouvrable perte sur débiteurs soldée clôturer annuler la perte le client ne paiera plus faillite',
      content: [
        {
          text: '{new:4.26} Si vous acceptez une réduction ou si l’argent ne viendra plus, clôturez le solde avec **{writeOffShortfallAction}**. L’entrée se trouve dans le menu {icon:menu} de la facture dès qu’une partie est payée et qu’il reste quelque chose à payer.',
        },
        { heading: 'Le motif' },
        {
          facts: [
            [
              '{writeOffReasonAssessment}',
              'L’assurance a réduit le montant après une expertise, et vous êtes d’accord.',
            ],
            ['{writeOffReasonRateCap}', 'Elle ne paie qu’un taux horaire plus bas.'],
            [
              '{writeOffReasonBetterment}',
              'Elle déduit la valeur que la voiture a gagnée avec des pièces neuves.',
            ],
            ['{writeOffReasonGoodwill}', 'Vous faites un geste envers le client.'],
            ['{writeOffReasonUncollectible}', 'Le client ne peut ou ne veut pas payer.'],
          ],
        },
        { heading: 'La comptabilisation' },
        {
          facts: [
            [
              '{writeOffTreatmentCredit}',
              'Une note de crédit partielle est créée. La facture diminue, TVA comprise. C’est le bon choix quand vous acceptez une réduction.',
            ],
            [
              '{writeOffTreatmentExpense}',
              'Le solde devient une charge. Vous ne récupérez pas la TVA.',
            ],
          ],
        },
        {
          text: 'Ensuite, plus rien n’est ouvert, et la facture porte l’étiquette {mark:settled}. Survolez-la pour voir la comptabilisation. L’**{historie}** mentionne aussi le passage en perte.',
        },
        {
          warning:
            'Le montant de la facture lui-même ne change jamais. **{writeOffUndoAction}** dans le menu {icon:menu} rouvre le solde et annule la note de crédit créée pour lui.',
        },
      ],
    },
    'invoices-currency': {
      title: 'Facturer en monnaie étrangère',
      search:
        'monnaie étrangère euro francs dollar chf eur aud devise devises convertir conversion cours taux de change relevé bancaire montant en francs comptabilité étranger client allemagne france',
      content: [
        {
          text: 'Dans la liste, chaque facture figure dans sa propre monnaie, et chaque monnaie a son total au-dessus. Vous pouvez noter en plus ce que la banque a crédité dans votre monnaie.',
        },
        { heading: 'Noter le montant de la banque' },
        {
          steps: [
            'Ouvrez le menu {icon:menu} de la facture en monnaie étrangère.',
            'Choisissez **{manualLocalAmountAction}**. L’entrée indique votre propre monnaie.',
            'Saisissez le montant du relevé bancaire. Dans la note, indiquez d’où il vient : «{manualChfNotePlaceholder}».',
            'Cliquez sur **{save}**. Le montant apparaît en petit sous celui de la facture. **{manualChfClear}** l’enlève plus tard.',
          ],
        },
        {
          tip: 'Ce n’est qu’une note pour la comptabilité. Zelvano ne convertit rien et ne cherche aucun cours ; le montant de la facture reste tel quel.',
        },
      ],
    },
    'invoices-reverse-charge': {
      title: 'Quand une facture pour l’étranger est sans TVA',
      search:
        'reverse charge autoliquidation auto-liquidation tva étranger 0 pour cent sans tva hors taxe exonéré ue client entreprise à l’étranger numéro de tva intracommunautaire ide client suisse client en allemagne atelier allemand § 3a ustg exportation pays tiers pourquoi pas de tva',
      content: [
        {
          text: 'Avec une entreprise à l’étranger, c’est souvent le client qui doit la TVA. Zelvano le reconnaît tout seul et établit la facture avec 0 %.',
        },
        { heading: 'Entreprise dans un pays de l’UE' },
        {
          text: 'Si les trois points sont remplis, le PDF indique que le destinataire doit la TVA (autoliquidation, «reverse charge») et mentionne son numéro de TVA dans l’adresse. Les administrations fiscales des deux pays l’exigent. Cela vaut aussi si votre atelier est en Suisse.',
        },
        {
          facts: [
            [
              'Vous',
              'Vous êtes assujetti à la TVA, et votre numéro figure dans _{settings} › {settings.nav.finanzen}_.',
            ],
            ['Le pays', 'Le client est dans l’UE, mais pas dans votre pays.'],
            ['Son numéro', 'Le **{kundeUstIdNr}** figure dans le {addressBook}.'],
          ],
        },
        {
          warning:
            'Sans ce numéro, le taux habituel de votre pays s’applique, même à l’étranger. Pour les clients privés, c’est juste. Zelvano ne vérifie pas auprès du fisc si un numéro est valable. Vous en êtes responsable.',
        },
        { heading: 'Atelier dans l’UE, entreprise en dehors' },
        {
          text: 'Si un atelier allemand ou autrichien facture à une entreprise suisse, la prestation n’est pas imposable dans son propre pays (§ 3a al. 2 UStG). Saisissez l’IDE de l’entreprise dans le même champ, par exemple `CHE-123.456.789`. La facture est alors en euros avec 0 %, et le client paie la TVA chez lui.',
        },
        {
          note: 'Cela vaut pour les factures issues de mandats comme pour les factures manuelles. Quand vous écrivez une facture manuelle, un message vous prévient dès que c’est le cas.',
        },
      ],
    },
    'invoices-zugferd': {
      title: 'Facture électronique (ZUGFeRD)',
      search:
        'zugferd facture électronique e-facture efacture xrechnung factur-x facturx xml en 16931 comfort obligatoire obligation allemagne client entreprise administration publique petite entreprise § 19 ustg numéro fiscal lire logiciel de comptabilité datev',
      content: [
        {
          text: 'Une facture électronique est un PDF ordinaire dont la comptabilité du client peut aussi lire les montants. En Allemagne, les entreprises doivent accepter ces factures ; en envoyer devient obligatoire par étapes. Le format s’appelle ZUGFeRD.',
        },
        { heading: 'L’activer' },
        {
          text: 'Cliquez dans _{settings} › {settings.nav.finanzen}_ sur **{zugferdEnabledLabel}**. L’option n’existe que dans la région Allemagne. Elle est désactivée au départ, et activée dans les données de démonstration.',
        },
        {
          text: 'Le profil est EN 16931 (COMFORT) pour les clients entreprises. XRechnung, pour les administrations, suivra plus tard. Dès lors, toutes les factures que vous téléchargez ou envoyez par e-mail contiennent ces données. Dans le menu {icon:menu}, **{zugferdExportXmlAction}** enregistre les données seules.',
        },
        {
          text: 'Si un client n’en veut pas, décochez **{customerAcceptsEInvoicesLabel}** dans le {addressBook}. Il reçoit alors des PDF ordinaires.',
        },
        {
          warning:
            'S’il manque une indication, aucune facture électronique n’est créée, et Zelvano dit ce qui manque. De vous, il faut : entreprise, n° de TVA, rue, NPA, localité et IBAN. Du client : nom, rue, NPA, localité et pays. Complétez avant d’envoyer l’e-mail, sinon c’est un PDF ordinaire qui part.',
        },
        { heading: 'Petites entreprises et cas particuliers' },
        {
          text: 'Si vous n’êtes pas assujetti comme petite entreprise (§ 19 UStG), votre numéro fiscal suffit à la place du n° de TVA. La facture mentionne l’exonération. Avec l’un des deux numéros, le destinataire l’accepte ; sans aucun des deux, il la refuse.',
        },
        {
          text: 'Les factures à un donneur d’ordre et les factures partielles d’une **{direktVersicherung}** sont toujours des PDF ordinaires, car le payeur n’est pas le client. L’entrée de menu pour les données n’y figure pas non plus.',
        },
        {
          tip: 'Une copie ne contient jamais ces données.',
        },
      ],
    },
  },
})
