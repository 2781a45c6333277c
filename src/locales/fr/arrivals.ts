export const arrivals = {
  conflictsFailed: '{n} erreurs',
  arrivedFrom: "De l'appareil {name} : {parts}",
  arrivedJobs: '{n} rapports',
  arrivedJobsOne: '1 rapport',
  arrivedInvoices: '{n} factures',
  arrivedInvoicesOne: '1 facture',
  arrivedReceipts: '{n} quittances',
  arrivedReceiptsOne: '1 quittance',
  arrivedRentals: '{n} contrats de location',
  arrivedRentalsOne: '1 contrat de location',
  arrivedUndoLate: 'Cela a été modifié depuis et reste tel quel.',
  arrivedUndoKept: 'Ce qui est annulé le reste, et un paiement se retire sur la facture elle-même.',
  arrivedUndoOut: 'Ce qui est envoyé, remis ou signé reste tel quel.',
  arrivedOutlived:
    '{labels} : supprimé sur un appareil, mais modifié sur un autre. Il reste donc en place.',
  primaryTakeSettings: 'Reprendre ses réglages',
  clockDiffers:
    'L’horloge de cet appareil diffère de {minutes} minutes de celle du dossier de travail. Veuillez vérifier la date et l’heure.',
  clockDiffersByDays:
    'Cet appareil croit être le {own} ; dans le dossier de travail, nous sommes le {folder}. Veuillez régler la date et l’heure : les factures les portent.',
}
