/*
 * Supplies the Spanish help on document history, stored versions and keeping the log, as data
 * handed to `translateSection` on import. The three articles go from reading one document's
 * history, through its older versions and PDFs, to archiving, exporting and checking the whole
 * log. Button and status names are brace tokens rather than Spanish words, and `{statusErledigt}`
 * recurs in both the version triggers and the PDF list, so the two places name the same status.
 * Words such as "hacienda" appear only in the `search` strings, which lets them differ from the
 * wording of the text.
 */
import { translateSection } from '../articleTexts'
import type { audit as german } from '../de/audit'

/**
 * Tokens with a colon come in two kinds: in `{green:verde}` and `{red:rojo}` the part after the
 * colon is Spanish wording, whereas in `{icon:history}` it is an identifier that must not be
 * translated. In the version triggers, "Antes de que" means the state is kept before the change,
 * while "Al" and "Cuando" tie it to the event itself, so the openings are not interchangeable.
 * Block order matters as well: "En la misma tarjeta" relies on the export paragraph before it
 * having named the card. `{auditRetention24}` is described as the preset, so a different preset
 * needs a new sentence here.
 */
export const audit = translateSection<typeof german>()({
  title: 'Historial y pruebas',
  articles: {
    'audit-trail': {
      title: '¿Quién ha cambiado qué y cuándo?',
      search:
        'historial registro registro de actividad reloj quién ha cambiado quién lo ha modificado cuándo se envió ha llegado el correo enviado prueba demostrar justificar hacienda inspección fiscal auditoría inspector el seguro pregunta manipulación a prueba de manipulaciones línea de tiempo detalles nota',
      content: [
        {
          text: 'Zelvano anota en cada documento quién lo ha creado, cambiado, enviado o anulado, y cuándo. No tiene que activar nada. Se conservan tres cosas:',
        },
        {
          facts: [
            [
              '{activityLog}',
              'Cada acción, por ejemplo crear, editar, enviar, anular y archivar, con fecha, hora y quién la ha hecho.',
            ],
            [
              '{emailHistory}',
              'Cada correo enviado, con destinatario y hora, y si se ha entregado.',
            ],
            [
              '{documentVersions}',
              'Cómo estaba el documento antes de cada cambio importante, con el PDF que recibió entonces el cliente.',
            ],
          ],
        },
        { heading: 'Por qué el registro sirve como prueba' },
        {
          text: 'Cada entrada está encadenada con la anterior. Si alguien cambia después una entrada, la cadena deja de encajar, y una comprobación muestra el punto.',
        },
        { heading: 'Dónde ve el historial' },
        {
          text: 'En la fila del documento, abra {icon:menu} y pulse {icon:history} **{historie}**. El historial se abre a la derecha, con dos pestañas:',
        },
        {
          facts: [
            [
              '{timelineStory}',
              'Los pasos más importantes en una línea de tiempo: creado, en curso, terminado, facturado, pagado.',
            ],
            [
              '{timelineDetails}',
              'Todo, también lo que se ha ido guardando y los recálculos. Aquí están también los correos y las versiones.',
            ],
          ],
        },
        {
          text: 'Los colores de la línea de tiempo: el gris significa creado; el azul, en curso; el {green:verde}, terminado, enviado o pagado; el {red:rojo}, anulado. Arriba del todo puede añadir una nota, por ejemplo después de una llamada.',
        },
      ],
    },
    'audit-versions': {
      title: 'Versiones anteriores y el PDF de entonces',
      search:
        'versión versiones v2 v3 versión anterior versión antigua antes después pdf de entonces qué recibió el cliente qué le envié reclamación disputa recorte el seguro recorta prueba sobrescrito modificado tras el envío original recuperar informe recuperar factura',
      content: [
        {
          text: 'Si cambia un documento que ya se ha enviado, la versión anterior se conserva. En el historial {icon:history}, en **{timelineDetails}** › **{documentVersions}**, encuentra todas las versiones.',
        },
        {
          text: 'En la lista, el documento lleva entonces un distintivo: {mark:version}, más tarde v3, etc. En los trabajos, un clic en él abre las versiones.',
        },
        { heading: 'Cuándo se crea una versión' },
        {
          facts: [
            ['{versionTriggerSend}', 'Antes de que el documento salga por correo.'],
            ['{versionTriggerHandOut}', 'Al imprimir o descargar una factura.'],
            ['{versionTriggerEdit}', 'Antes de que cambie un documento enviado.'],
            [
              '{versionTriggerStatus}',
              'Cuando cambia el estado, por ejemplo a **{statusErledigt}**.',
            ],
            ['{versionTriggerCancel}', 'Antes de que anule una factura.'],
            ['{versionTriggerCreditNote}', 'Antes de que cree una nota de crédito.'],
            ['{versionTriggerRecalc}', 'Antes de que se recalcule el importe.'],
            [
              '{versionTriggerCustomerApproval}',
              'Cuando el cliente firma el informe en la pantalla.',
            ],
            ['{versionTriggerSyncMerge}', 'Antes de que se aplique el cambio de otro dispositivo.'],
          ],
        },
        { heading: 'El PDF de entonces' },
        {
          text: 'Con cada envío y cada cierre, Zelvano guarda el PDF tal como estaba en ese momento. Lo descarga con {icon:download} en la versión. Para ello tiene que haber una carpeta de trabajo. Solo se borra si lo activa en _{settings} › {settings.nav.speicher} › {pdfArchiv}_.',
        },
        { text: 'Ocurre en cuatro momentos:' },
        {
          list: [
            'Envía por correo un informe, una factura, una nota de crédito o una declaración de cesión.',
            'Un trabajo pasa a **{statusErledigt}**, o una factura a **{statusRechnungZugestellt}**.',
            'Anula una factura.',
            'Crea una nota de crédito.',
          ],
        },
        {
          tip: 'Si un cliente reclama o una aseguradora recorta el importe, responda con este PDF. Muestra exactamente lo que envió.',
        },
      ],
    },
    'audit-retention': {
      title: 'Conservar, exportar y comprobar el registro',
      search:
        'conservación plazo de conservación archivo archivar 10 años gobd gebüv ley obligación legal inspección fiscal hacienda asesor fiscal auditor exportar json entregar el registro comprobar cadena rotura roturas sellar paquete forense perito entradas antiguas desaparecidas',
      content: [
        {
          text: 'Las entradas antiguas del registro pasan solas a un archivo. Así, Zelvano sigue siendo rápido y no se pierde nada.',
        },
        { heading: 'Cuánto tiempo se quedan aquí las entradas' },
        {
          text: 'El tiempo se elige en el ordenador, en _{settings} › {settings.nav.speicher} › {auditRetentionTitle}_. Vienen puestos **{auditRetention24}**. También puede elegir {auditRetention12}, {auditRetention60}, {auditRetention120} y «{auditRetentionUnlimited}». El archivo son ficheros en la carpeta de trabajo y va, por tanto, en la copia de seguridad de esta.',
        },
        {
          text: 'Con **{auditRetentionRunButton}** archiva en el momento. En **{auditRetentionRestoreSection}** recupera años sueltos. En el historial de un documento, la casilla **{auditRetentionShowArchived}** muestra también el archivo.',
        },
        {
          warning:
            'El archivo forma parte de la conservación obligatoria por ley: 10 años según la GeBüV en Suiza y según los GoBD en Alemania. Zelvano no borra nada de él. Pero si se pierde la carpeta de trabajo, falta también el archivo. Por eso, haga siempre copia de toda la carpeta de trabajo.',
        },
        { heading: 'Entregar el registro' },
        {
          text: 'Si su gestor o un inspector le pide el registro, pulse **{auditExport}** en _{settings} › {settings.nav.speicher} › {auditProtokoll}_. El archivo contiene el registro entero.',
        },
        { heading: 'Comprobar que nada ha cambiado' },
        {
          text: 'En la misma tarjeta, pulse **{chainCheckButton}**. Si todo está bien, pone: «{chainAllValid}».',
        },
        {
          text: 'La comprobación se salta las entradas que vienen de una copia de seguridad o de otro dispositivo. Cada rotura que no se puede explicar la muestra con fecha, documento y causante. Entonces tiene dos posibilidades:',
        },
        {
          facts: [
            [
              '{chainForensicExport}',
              'Guarda en un archivo la entrada, las de al lado y el documento. Con él, un perito puede estudiar el caso.',
            ],
            [
              '{chainSealButton}',
              'Acepta las roturas que vienen de copias antiguas o de sincronizar dispositivos. Los cambios posteriores se siguen comprobando. También el sellado queda en el registro.',
            ],
          ],
        },
      ],
    },
  },
})
