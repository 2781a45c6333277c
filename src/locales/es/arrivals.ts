export const arrivals = {
  conflictsFailed: '{n} errores',
  arrivedFrom: 'Del dispositivo {name}: {parts}',
  arrivedJobs: '{n} informes',
  arrivedJobsOne: '1 informe',
  arrivedInvoices: '{n} facturas',
  arrivedInvoicesOne: '1 factura',
  arrivedReceipts: '{n} recibos',
  arrivedReceiptsOne: '1 recibo',
  arrivedRentals: '{n} contratos de alquiler',
  arrivedRentalsOne: '1 contrato de alquiler',
  arrivedUndoLate: 'Esto se ha modificado desde entonces y queda así.',
  arrivedUndoKept: 'Lo anulado sigue anulado, y un pago se elimina en la propia factura.',
  arrivedUndoOut: 'Lo que se ha enviado, entregado o firmado queda así.',
  arrivedOutlived:
    '{labels}: eliminado en un dispositivo, pero modificado en otro. Por eso se conserva.',
  primaryTakeSettings: 'Adoptar los ajustes de allí',
  clockDiffers:
    'El reloj de este dispositivo difiere {minutes} minutos del de la carpeta de trabajo. Compruebe la fecha y la hora.',
  clockDiffersByDays:
    'Este dispositivo cree que es el {own}; en la carpeta de trabajo es el {folder}. Ajuste la fecha y la hora: aparecen en las facturas.',
}
