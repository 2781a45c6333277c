export const arrivals = {
  conflictsFailed: '{n} fouten',
  arrivedFrom: 'Van apparaat {name}: {parts}',
  arrivedJobs: '{n} rapporten',
  arrivedJobsOne: '1 rapport',
  arrivedInvoices: '{n} facturen',
  arrivedInvoicesOne: '1 factuur',
  arrivedReceipts: '{n} kwitanties',
  arrivedReceiptsOne: '1 kwitantie',
  arrivedRentals: '{n} huurovereenkomsten',
  arrivedRentalsOne: '1 huurovereenkomst',
  arrivedUndoLate: 'Dit is intussen verder bewerkt en blijft zo.',
  arrivedUndoKept:
    'Wat geannuleerd is blijft geannuleerd, en een betaling verwijdert u bij de factuur zelf.',
  arrivedUndoOut: 'Wat verstuurd, overhandigd of ondertekend is, blijft zo.',
  arrivedOutlived:
    '{labels}: op het ene apparaat verwijderd, op het andere verder bewerkt. Daarom blijft het bestaan.',
  primaryTakeSettings: 'Instellingen daarvan overnemen',
  clockDiffers:
    'De klok van dit apparaat wijkt {minutes} minuten af van die van de werkmap. Controleer datum en tijd.',
  clockDiffersByDays:
    'Dit apparaat denkt dat het {own} is; in de werkmap is het {folder}. Stel datum en tijd goed in: ze staan op facturen.',
}
