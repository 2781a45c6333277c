export const arrivals = {
  conflictsFailed: '{n} errori',
  arrivedFrom: 'Dal dispositivo {name}: {parts}',
  arrivedJobs: '{n} rapporti',
  arrivedJobsOne: '1 rapporto',
  arrivedInvoices: '{n} fatture',
  arrivedInvoicesOne: '1 fattura',
  arrivedReceipts: '{n} ricevute',
  arrivedReceiptsOne: '1 ricevuta',
  arrivedRentals: '{n} contratti di noleggio',
  arrivedRentalsOne: '1 contratto di noleggio',
  arrivedUndoLate: 'Nel frattempo è stato modificato e resta così.',
  arrivedUndoKept:
    'Ciò che è annullato resta annullato, e un pagamento si rimuove dalla fattura stessa.',
  arrivedUndoOut: 'Ciò che è stato inviato, consegnato o firmato resta così.',
  arrivedOutlived:
    '{labels}: eliminato su un dispositivo, ma modificato su un altro. Quindi rimane.',
  primaryTakeSettings: 'Riprendi le impostazioni da lì',
  clockDiffers:
    'L’orologio di questo dispositivo differisce di {minutes} minuti da quello della cartella di lavoro. Controllare data e ora.',
  clockDiffersByDays:
    'Questo dispositivo crede che sia il {own}; nella cartella di lavoro è il {folder}. Imposti data e ora corrette: compaiono sulle fatture.',
}
