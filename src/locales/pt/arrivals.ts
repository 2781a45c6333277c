export const arrivals = {
  conflictsFailed: '{n} erros',
  arrivedFrom: 'Do dispositivo {name}: {parts}',
  arrivedJobs: '{n} relatórios',
  arrivedJobsOne: '1 relatório',
  arrivedInvoices: '{n} faturas',
  arrivedInvoicesOne: '1 fatura',
  arrivedReceipts: '{n} recibos',
  arrivedReceiptsOne: '1 recibo',
  arrivedRentals: '{n} contratos de aluguel',
  arrivedRentalsOne: '1 contrato de aluguel',
  arrivedUndoLate: 'Isto foi alterado desde então e permanece assim.',
  arrivedUndoKept:
    'O que foi cancelado continua cancelado, e um pagamento é removido na própria fatura.',
  arrivedUndoOut: 'O que foi enviado, entregue ou assinado permanece assim.',
  arrivedOutlived:
    '{labels}: excluído em um dispositivo, mas alterado em outro. Por isso permanece.',
  primaryTakeSettings: 'Adotar as configurações de lá',
  clockDiffers:
    'O relógio deste dispositivo difere {minutes} minutos do da pasta de trabalho. Verifique a data e a hora.',
  clockDiffersByDays:
    'Este dispositivo acredita que é {own}; na pasta de trabalho é {folder}. Acerte a data e a hora: elas aparecem nas faturas.',
}
