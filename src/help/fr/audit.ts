/*
 * Supplies the French wording of the help section on document history and evidence: who changed
 * what, which earlier versions and PDFs are kept, and how the log is archived, exported and
 * checked. It is pure data: a section title leads to articles keyed by id, and each article holds
 * a title, a search string and an ordered array of content blocks. The finished object passes
 * through translateSection once, when the module loads, and the result is the export. The German
 * section enters as a type argument, so this import is erased and loads no German text at run
 * time. Names in braces are not resolved here and leave as literal text.
 */
import { translateSection } from '../articleTexts'
import type { audit as german } from '../de/audit'

/**
 * The empty first call fixes the German type; the second takes the French object. Sentences
 * announce how many entries follow, so text and array must change together: "Trois choses"
 * precedes three facts, "quatre moments" a list of four, "deux possibilités" two facts. In facts,
 * each pair is label first, explanation second; both are strings, so position alone carries the
 * meaning. Braces sit in ordinary quotes, not template literals: '{activityLog}' stays those exact
 * characters, and a translated name inside them would be a different key. In {green:vert} the part
 * after the colon is French wording. The curly apostrophe keeps "l’heure" from ending its
 * single-quoted string.
 */
export const audit = translateSection<typeof german>()({
  title: 'Historique et preuves',
  articles: {
    'audit-trail': {
      title: 'Qui a modifié quoi et quand ?',
      search:
        'historique journal journal d’activité horloge qui a modifié quand envoyé e-mail arrivé preuve prouver suivre retracer fisc impôts révision contrôleur l’assurance demande manipulation infalsifiable ligne du temps détails note audit',
      content: [
        {
          text: 'Pour chaque document, Zelvano note qui l’a créé, modifié, envoyé ou annulé, et quand. Vous n’avez rien à activer. Trois choses sont conservées :',
        },
        {
          facts: [
            [
              '{activityLog}',
              'Chaque action, par exemple créer, modifier, envoyer, annuler et archiver, avec la date, l’heure et la personne.',
            ],
            [
              '{emailHistory}',
              'Chaque e-mail envoyé, avec le destinataire et l’heure, et s’il a été remis.',
            ],
            [
              '{documentVersions}',
              'L’état avant chaque modification importante, avec le PDF que le client a reçu à l’époque.',
            ],
          ],
        },
        { heading: 'Pourquoi le journal sert de preuve' },
        {
          text: 'Chaque entrée est enchaînée à la précédente. Si quelqu’un modifie une entrée après coup, la chaîne ne tient plus, et un contrôle montre l’endroit.',
        },
        { heading: 'Où voir l’historique' },
        {
          text: 'Dans la ligne du document, ouvrez {icon:menu} et cliquez sur {icon:history} **{historie}**. L’historique s’ouvre à droite, avec deux onglets :',
        },
        {
          facts: [
            [
              '{timelineStory}',
              'Les étapes principales sur une ligne du temps : créé, en cours, terminé, facturé, payé.',
            ],
            [
              '{timelineDetails}',
              'Tout, y compris les enregistrements intermédiaires et les recalculs. Vous y trouvez également les e-mails et les versions.',
            ],
          ],
        },
        {
          text: 'Les couleurs de la ligne du temps : gris pour créé, bleu pour en cours, {green:vert} pour terminé, envoyé ou payé, {red:rouge} pour annulé. Tout en haut, vous pouvez ajouter une note, par exemple après un appel téléphonique.',
        },
      ],
    },
    'audit-versions': {
      title: 'Versions précédentes et PDF de l’époque',
      search:
        'version versions v2 v3 état précédent ancienne version avant après pdf de l’époque qu’est-ce que le client a reçu réclamation litige réduction l’assurance réduit preuve écrasé modifié après envoi original rapport facture retrouver',
      content: [
        {
          text: 'Si vous modifiez un document déjà envoyé, son état précédent est conservé. Dans l’historique {icon:history}, vous trouvez chaque version sous **{timelineDetails}** › **{documentVersions}**.',
        },
        {
          text: 'Dans la liste, le document porte alors une étiquette : {mark:version}, plus tard v3 et ainsi de suite. Pour les mandats, un clic dessus ouvre les versions.',
        },
        { heading: 'Quand une version est créée' },
        {
          facts: [
            ['{versionTriggerSend}', 'Avant chaque envoi du document par e-mail.'],
            ['{versionTriggerHandOut}', 'Quand une facture est imprimée ou téléchargée.'],
            ['{versionTriggerEdit}', 'Avant chaque changement d’un document déjà envoyé.'],
            [
              '{versionTriggerStatus}',
              'Quand le statut change, par exemple sur **{statusErledigt}**.',
            ],
            ['{versionTriggerCancel}', 'Avant l’annulation d’une facture.'],
            ['{versionTriggerCreditNote}', 'Avant la création d’une note de crédit.'],
            ['{versionTriggerRecalc}', 'Avant un nouveau calcul du montant.'],
            ['{versionTriggerCustomerApproval}', 'Quand le client signe le rapport sur l’écran.'],
            [
              '{versionTriggerSyncMerge}',
              'Avant la reprise d’une modification faite sur un autre appareil.',
            ],
          ],
        },
        { heading: 'Le PDF de l’époque' },
        {
          text: 'À chaque envoi et à chaque fin de travail, Zelvano conserve le PDF tel qu’il était à ce moment. Vous le téléchargez à côté de la version avec {icon:download}. Il faut pour cela un dossier de travail. Le PDF n’est supprimé que si vous l’activez sous _{settings} › {settings.nav.speicher} › {pdfArchiv}_.',
        },
        { text: 'Cela se passe à quatre moments :' },
        {
          list: [
            'Vous envoyez par e-mail un rapport, une facture, une note de crédit ou une déclaration de cession.',
            'Un mandat passe sur **{statusErledigt}** ou une facture sur **{statusRechnungZugestellt}**.',
            'Vous annulez une facture.',
            'Vous créez une note de crédit.',
          ],
        },
        {
          tip: 'Si un client réclame ou si une assurance réduit le montant, répondez avec ce PDF. Il montre exactement ce que vous avez envoyé.',
        },
      ],
    },
    'audit-retention': {
      title: 'Conserver, exporter et vérifier le journal',
      search:
        'conservation durée de conservation conserver archives archiver 10 ans gobd olico gebüv loi obligation légale contrôle fiscal fisc réviseur révision export json transmettre le journal vérifier la chaîne rupture ruptures sceller paquet d’expertise expert anciennes entrées disparues',
      content: [
        {
          text: 'Les anciennes entrées du journal vont toutes seules dans des archives. Zelvano reste ainsi rapide, et rien ne se perd.',
        },
        { heading: 'Combien de temps les entrées restent ici' },
        {
          text: 'Vous choisissez la durée sur l’ordinateur sous _{settings} › {settings.nav.speicher} › {auditRetentionTitle}_. Le réglage de départ est **{auditRetention24}**. Vous avez aussi le choix entre {auditRetention12}, {auditRetention60}, {auditRetention120} et **{auditRetentionUnlimited}**. Les archives sont des fichiers du dossier de travail et font donc partie de sa sauvegarde.',
        },
        {
          text: 'Avec **{auditRetentionRunButton}**, vous archivez tout de suite. Sous **{auditRetentionRestoreSection}**, vous faites revenir une année. Dans l’historique d’un document, la case **{auditRetentionShowArchived}** montre aussi les archives.',
        },
        {
          warning:
            'Les archives font partie de la conservation légale : 10 ans selon l’Olico en Suisse et selon la GoBD en Allemagne. Zelvano n’y supprime rien. Mais si le dossier de travail se perd, les archives sont perdues aussi. Sauvegardez donc toujours tout le dossier de travail.',
        },
        { heading: 'Transmettre le journal' },
        {
          text: 'Si votre fiduciaire ou un contrôleur demande le journal, cliquez sous _{settings} › {settings.nav.speicher} › {auditProtokoll}_ sur **{auditExport}**. Le fichier contient tout le journal.',
        },
        { heading: 'Vérifier que rien n’a été modifié' },
        {
          text: 'Au même endroit, cliquez sur **{chainCheckButton}**. Si tout est en ordre, vous lisez : **{chainAllValid}**.',
        },
        {
          text: 'Le contrôle saute les entrées qui viennent d’une sauvegarde ou d’un deuxième appareil. Il montre chaque rupture qu’il ne s’explique pas, avec la date, le document et la cause. Vous avez alors deux possibilités :',
        },
        {
          facts: [
            [
              '{chainForensicExport}',
              'Enregistre l’entrée, ses voisines et le document correspondant dans un fichier. Un expert peut ainsi examiner le cas.',
            ],
            [
              '{chainSealButton}',
              'Vous acceptez les ruptures qui viennent d’anciennes sauvegardes ou de la synchronisation entre appareils. Les modifications suivantes sont toujours contrôlées. Le scellement figure lui aussi dans le journal.',
            ],
          ],
        },
      ],
    },
  },
})
