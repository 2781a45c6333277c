import type { history as german } from '../de/history'

export const history: typeof german = {
  auditRecalculated: '{nr} ricalcolata: {old} → {new}',
  auditRefreshed: '{nr} aggiornata (importo invariato)',
  auditJobImported: 'Singolo rapporto importato: {nr}',
  auditInvoiceImported: 'Singola fattura importata: {nr}',
  auditExternBilled: 'Contrassegnato a mano come fatturato: {reason}',
  auditExternBilledCleared: 'Contrassegno «Fatturato esternamente» rimosso',
  auditBookedMarked: 'Contrassegnato come contabilizzato',
  auditBookedCleared: 'Contrassegno «contabilizzato» rimosso',
  auditDiscountRemoved: 'Sconto del {percent}% su {nr} rimosso (assicurazione diretta)',
  auditSharingReverted: 'Condivisione revocata',
  auditPackageExported: "Pacchetto dell'incarico esportato ({nr}): {pdfs}, {photos}, {documents}",
  auditPackagePdfs: '{n} PDF',
  auditPackagePdfsOne: '{n} PDF',
  auditPackageDocuments: '{n} allegato/i',
  auditMailPartsMissing:
    "Non tutti gli allegati facoltativi dell'e-mail sono stati preparati ({names}) — verificare gli allegati all'invio.",
  auditReportsOpen:
    'E-mail della fattura di subappalto: {open}/{all} avvisi di fine lavori in sospeso',
  auditSigned: 'firmata',
  auditRatesPinned: 'Valori della tariffa fissati (migrazione v4.24.39): {nr}',
  auditVonSubHealed: 'Base del compenso del subappaltatore corretta: {nr}',
  auditSubAssignment: 'Assegnazione al subappaltatore',
  auditOrphanRemoved: 'Assegnazione al subappaltatore senza incarico rimossa: {id}',
  auditDuplicateJoined: 'Assegnazione doppia al subappaltatore unita: {id} → {survivor}',
  auditSupportScript: 'Script di manutenzione del supporto: {op} → {status} ({n})',
  auditCopyFailed:
    'Non è stato possibile scrivere nella cartella di lavoro la copia di sicurezza di {record} (4 tentativi). Si riprova al prossimo salvataggio o allineamento.',
  auditCopyLate:
    'Copia di sicurezza di {record} creata in ritardo (controllo della cartella di lavoro, motivo: {reason}).',
  auditNumberTwice:
    "Numero di fattura {nr} assegnato due volte — ripresa la copia dell'altro dispositivo (da risolvere nella scheda Fatture).",
  auditDeletedElsewhere: '{record}: rimosso perché eliminato su un altro dispositivo.',
  auditKeptHere:
    '{record}: conservato. Un altro dispositivo ha eliminato questo documento, ma si trova ancora nella cartella di lavoro; per sicurezza non è stato rimosso. Nessuna azione necessaria.',
}
