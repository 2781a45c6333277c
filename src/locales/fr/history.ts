/*
 * Supplies the French wording for audit-trail entries: invoices recalculated or refreshed, single
 * imports, externally billed or booked marks, subcontract assignments, backup copies and deletions
 * seen on another device. It is pure data, with no logic and no state. The German table is
 * imported for its type alone, so the import is erased when compiled and no German text is loaded
 * through it. That type decides which keys must exist here, while the braced names inside the
 * strings are ordinary characters that stay in place until whoever displays the entry fills them
 * in.
 */
import type { history as german } from '../de/history'

/**
 * The annotation makes a missing or extra key a compile error, so a key has to be added to or
 * removed from the German table as well. Slot names inside the strings are not checked: renaming
 * {old} compiles and would leave the braces in the entry. With nr R-12, old 100 and new 120,
 * auditRecalculated reads "R-12 recalculée : 100 → 120". The singular and plural PDF keys share
 * one text because the French abbreviation does not change, yet both must stay to satisfy the
 * type. The four attempts in auditCopyFailed are fixed text, not a slot, so they do not follow any
 * retry setting.
 */
export const history: typeof german = {
  auditRecalculated: '{nr} recalculée : {old} → {new}',
  auditRefreshed: '{nr} mise à jour (montant inchangé)',
  auditJobImported: 'Rapport isolé importé : {nr}',
  auditInvoiceImported: 'Facture isolée importée : {nr}',
  auditExternBilled: 'Marqué comme facturé à la main : {reason}',
  auditExternBilledCleared: 'Marque « Facturé en externe » retirée',
  auditBookedMarked: 'Marqué comme comptabilisé',
  auditBookedCleared: 'Marque « comptabilisé » retirée',
  auditDiscountRemoved: 'Rabais de {percent}% sur {nr} retiré (assurance directe)',
  auditSharingReverted: 'Partage annulé',
  auditPackageExported: 'Dossier du mandat exporté ({nr}) : {pdfs}, {photos}, {documents}',
  auditPackagePdfs: '{n} PDF',
  auditPackagePdfsOne: '{n} PDF',
  auditPackageDocuments: '{n} pièce(s) jointe(s)',
  auditMailPartsMissing:
    "Les pièces jointes facultatives n'ont pas toutes pu être préparées ({names}) — veuillez les vérifier lors de l'envoi.",
  auditReportsOpen: 'E-mail de facture de sous-traitance : {open}/{all} avis de fin en attente',
  auditSigned: 'signée',
  auditRatesPinned: 'Tarifs fixés (migration v4.24.39) : {nr}',
  auditVonSubHealed: 'Base de rémunération du sous-traitant corrigée : {nr}',
  auditSubAssignment: 'Attribution de sous-traitance',
  auditOrphanRemoved: 'Attribution de sous-traitance sans mandat supprimée : {id}',
  auditDuplicateJoined: 'Attribution de sous-traitance en double fusionnée : {id} → {survivor}',
  auditSupportScript: 'Script de maintenance du support : {op} → {status} ({n})',
  auditCopyFailed:
    "La copie de sauvegarde de {record} n'a pas pu être écrite dans le dossier de travail (4 essais). Nouvel essai au prochain enregistrement ou à la prochaine synchronisation.",
  auditCopyLate:
    'Copie de sauvegarde de {record} créée en retard (contrôle du dossier de travail, raison : {reason}).',
  auditNumberTwice:
    "Numéro de facture {nr} attribué deux fois — copie de l'autre appareil reprise (à régler dans l'onglet Factures).",
  auditDeletedElsewhere: '{record} : supprimé ici, car supprimé sur un autre appareil.',
  auditKeptHere:
    "{record} : conservé. Un autre appareil a supprimé ce document, mais il se trouve encore dans le dossier de travail ; par sécurité, il n'a pas été supprimé. Rien à faire.",
}
