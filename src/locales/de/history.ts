/** What happened, as the history of a document tells it. */
export const history = {
  auditRecalculated: '{nr} neuberechnet: {old} → {new}',
  auditRefreshed: '{nr} aktualisiert (Betrag unverändert)',
  auditJobImported: 'Einzelner Rapport importiert: {nr}',
  auditInvoiceImported: 'Einzelne Rechnung importiert: {nr}',
  auditExternBilled: 'Manuell als verrechnet markiert: {reason}',
  auditExternBilledCleared: 'Markierung «Extern verrechnet» entfernt',
  auditBookedMarked: 'Buchhaltungs-Marker gesetzt',
  auditBookedCleared: 'Buchhaltungs-Marker entfernt',
  auditDiscountRemoved: 'Rabatt {percent}% auf {nr} entfernt (Direkt-Versicherung)',
  auditSharingReverted: 'Teilung aufgehoben',
  auditPackageExported: 'Job-Paket exportiert ({nr}): {pdfs}, {photos}, {documents}',
  auditPackagePdfs: '{n} PDFs',
  auditPackagePdfsOne: '{n} PDF',
  auditPackageDocuments: '{n} Anhang/Anhänge',
  auditMailPartsMissing:
    'Optionale E-Mail-Anhänge konnten nicht vollständig vorbereitet werden ({names}) — bitte Anhänge im Versand-Dialog prüfen.',
  auditReportsOpen: 'Sub-Rechnung E-Mail: {open}/{all} Fertigmeldungen offen',
  auditSigned: 'unterschrieben',
  auditRatesPinned: 'Tarif-Werte fixiert (Migration v4.24.39): {nr}',
  auditVonSubHealed: 'VON-SUB Vergütungsbasis korrigiert: {nr}',
  auditSubAssignment: 'Subunternehmer-Zuweisung',
  auditOrphanRemoved: 'Verwaiste Subunternehmer-Zuweisung entfernt: {id}',
  auditDuplicateJoined: 'Doppelte Subunternehmer-Zuweisung zusammengeführt: {id} → {survivor}',
  auditSupportScript: 'Support-Wartungsskript: {op} → {status} ({n})',
  auditCopyFailed:
    'Sicherungskopie für {record} konnte nicht in den Arbeitsordner geschrieben werden (4 Versuche). Beim nächsten Speichern oder Abgleich wird der Schreibvorgang wiederholt.',
  auditCopyLate:
    'Sicherungskopie für {record} verspätet erstellt (Arbeitsordner-Abgleich, Auslöser: {reason}).',
  auditNumberTwice:
    'Doppelte Rechnungsnummer {nr} erkannt — Kopie des anderen Geräts übernommen (im Rechnungen-Tab beheben).',
  auditDeletedElsewhere: '{record} wurde entfernt, weil es auf einem anderen Gerät gelöscht wurde.',
  auditKeptHere:
    '{record} wurde behalten: Ein anderes Gerät hat dieses Dokument gelöscht, doch es ist im Arbeitsordner noch vorhanden — sicherheitshalber wurde es nicht entfernt. Keine Aktion nötig.',
}
