import type { history as german } from '../de/history'

export const history: typeof german = {
  auditRecalculated: '{nr} herberekend: {old} → {new}',
  auditRefreshed: '{nr} bijgewerkt (bedrag ongewijzigd)',
  auditJobImported: 'Afzonderlijk werkrapport geïmporteerd: {nr}',
  auditInvoiceImported: 'Afzonderlijke factuur geïmporteerd: {nr}',
  auditExternBilled: 'Handmatig als gefactureerd gemarkeerd: {reason}',
  auditExternBilledCleared: 'Markering «Extern gefactureerd» verwijderd',
  auditBookedMarked: 'Als geboekt gemarkeerd',
  auditBookedCleared: 'Markering «geboekt» verwijderd',
  auditDiscountRemoved: 'Korting van {percent}% op {nr} verwijderd (directe verzekering)',
  auditSharingReverted: 'Delen ongedaan gemaakt',
  auditPackageExported: 'Opdrachtpakket geëxporteerd ({nr}): {pdfs}, {photos}, {documents}',
  auditPackagePdfs: "{n} pdf's",
  auditPackagePdfsOne: '{n} pdf',
  auditPackageDocuments: '{n} bijlage(n)',
  auditMailPartsMissing:
    'Niet alle optionele e-mailbijlagen konden worden voorbereid ({names}) — controleer de bijlagen bij het verzenden.',
  auditReportsOpen: 'E-mail subfactuur: {open}/{all} gereedmeldingen open',
  auditSigned: 'ondertekend',
  auditRatesPinned: 'Tariefwaarden vastgelegd (migratie v4.24.39): {nr}',
  auditVonSubHealed: 'VAN-SUB vergoedingsbasis gecorrigeerd: {nr}',
  auditSubAssignment: 'Toewijzing aan onderaannemer',
  auditOrphanRemoved: 'Toewijzing aan onderaannemer zonder opdracht verwijderd: {id}',
  auditDuplicateJoined: 'Dubbele toewijzing aan onderaannemer samengevoegd: {id} → {survivor}',
  auditSupportScript: 'Onderhoudsscript van support: {op} → {status} ({n})',
  auditCopyFailed:
    'De reservekopie van {record} kon niet in de werkmap worden geschreven (4 pogingen). Bij de volgende keer opslaan of afstemmen wordt het opnieuw geprobeerd.',
  auditCopyLate:
    'Reservekopie van {record} te laat gemaakt (controle van de werkmap, aanleiding: {reason}).',
  auditNumberTwice:
    'Factuurnummer {nr} bestaat dubbel — kopie van het andere apparaat overgenomen (op te lossen in het tabblad Facturen).',
  auditDeletedElsewhere: '{record} is verwijderd, omdat het op een ander apparaat is verwijderd.',
  auditKeptHere:
    '{record} is behouden: een ander apparaat heeft dit document verwijderd, maar het staat nog in de werkmap — voor de zekerheid is het niet verwijderd. Geen actie nodig.',
}
