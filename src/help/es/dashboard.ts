/*
 * Supplies the Spanish text of two help articles about the dashboard: what its figures and lists
 * show, and what can be done there without opening a job. The text is pure data, built once when
 * the module loads and handed to translateSection, whose result is the export. The German section
 * takes part only as a type: import type is erased on compilation, so no German text is loaded
 * through this import. The alias german is needed because both modules export the same name, and
 * an unaliased import would clash with the constant declared here.
 */
import { translateSection } from '../articleTexts'
import type { dashboard as german } from '../de/dashboard'

/**
 * The empty first call fixes the German type by hand and leaves the second free to infer the type
 * of the Spanish object, since TypeScript cannot infer some type arguments while others are
 * written out. Braced names such as {dashInArbeit} sit in ordinary quotes, not template literals,
 * so they reach translateSection as literal text and must keep their exact spelling. Each facts
 * entry is a label and explanation pair. Blocks form a flat list, so a heading covers what follows
 * it by position alone. {figure:unbilledDays} is a token, whereas "7 días" and "Hasta cinco" are
 * fixed words that need editing by hand.
 */
export const dashboard = translateSection<typeof german>()({
  title: '{dashboard}',
  articles: {
    'dashboard-overview': {
      title: 'Qué muestra el panel',
      search:
        'panel dashboard página de inicio pantalla principal resumen recuadros cifras trabajos nuevos en curso vencidas enviadas pendiente terminado sin facturar olvidé facturar plazo plazo de pago quién no ha pagado ordenar mixto copia de seguridad aviso amarillo 7 días hoy qué hay que hacer tareas',
      content: [
        {
          text: 'El panel dice qué hay que hacer hoy: qué coches esperan, cuáles están en reparación y quién no ha pagado todavía. Un clic en una cifra abre la lista con esos mismos documentos.',
        },
        {
          facts: [
            [
              '{dashNeueAuftraege}',
              'Informes de granizo y de aparcamiento con el estado **{statusNeu}**.',
            ],
            ['{dashInArbeit}', 'Informes en los que se está trabajando.'],
            [
              '{dashRechnungenZugestellt}',
              'Facturas que el cliente ya tiene y que siguen pendientes. No cuentan las pagadas, las anuladas ni las que tienen nota de crédito.',
            ],
            [
              '{dashUnbilled}',
              'Trabajos listos que llevan días sin factura ni recibo. La cifra es naranja y solo aparece si hay alguno. Un borrador ya cuenta como factura. En la lista, esos mismos trabajos llevan el distintivo {mark:unbilled}.',
            ],
            [
              '{dashOverdue}',
              'Facturas cuyo plazo de pago ha pasado. La cifra es roja y solo aparece si hay alguna.',
            ],
          ],
        },
        {
          text: 'En _{settings} › {settings.nav.finanzen} › {settings.terms}_ decide después de cuántos días le recuerda Zelvano un trabajo listo. Al principio son {figure:unbilledDays}; con 0 se lo recuerda enseguida.',
        },
        {
          tip: 'Una factura está vencida cuando desde su envío han pasado más días de los que permite el plazo. Cuenta el plazo con el que se emitió; si no lo tiene, el del cliente; y si tampoco, el suyo habitual. Si cambia más tarde el habitual, en las facturas antiguas no se mueve nada.',
        },
        { heading: 'Las tres listas' },
        {
          facts: [
            [
              '{dashNeueAuftraege}',
              'Los cinco siguientes, con fecha de reparación, cliente, vehículo, matrícula, tipo y número de informe.',
            ],
            [
              '{dashInArbeit}',
              'Hasta cinco. Con **{markCompleted}**, al final de la fila, cierra el trabajo.',
            ],
            [
              '{dashRechnungenZugestellt}',
              'Hasta cinco. Las vencidas están marcadas en rojo. Si una factura incluye varios coches, en el vehículo pone **{dashGemischt}**.',
            ],
          ],
        },
        {
          text: 'Para ordenar los trabajos, pulse **{dashRepDatum}**, **{datum}** o **{rapportNr}**; un segundo clic invierte el orden. Un clic en una fila le lleva al documento en su lista.',
        },
        {
          warning:
            'Si arriba hay un aviso amarillo, la última copia automática tiene más de 7 días. Si ahora se pierde algo, falta el trabajo de esos días. Pulse el aviso y luego **{autoBackupManualButton}**.',
        },
      ],
    },
    'dashboard-actions': {
      title: 'Qué puede hacer directamente en el panel',
      search:
        'botón terminado cerrar trabajo acabar dar por terminado deshacer delegación delegar encargos abiertos pasar cliente subcontratista sub resumen cuánto debo pendiente pagado empresa trabajos en marcha quitar cruz',
      content: [
        {
          text: 'Aquí puede hacer tres cosas sin abrir ningún trabajo: cerrar reparaciones, no perder de vista a los clientes que ha pasado a otros y ver cuánto debe a sus subcontratistas.',
        },
        { heading: 'Cerrar un trabajo' },
        {
          text: 'En la lista **{dashInArbeit}**, pulse **{markCompleted}**. El trabajo desaparece de la lista y queda listo para facturar. Si no era ese, pulse **{vaultScanUndo}** en el mensaje de abajo.',
        },
        {
          tip: 'Así cierra por la tarde varios coches terminados en pocos segundos.',
        },
        { heading: '{subOpenDelegationsTitle}' },
        {
          text: 'Aquí están los clientes que ha pasado a un subcontratista y que todavía no tienen informe: nombre, empresa y el día en que envió el archivo. Cuando vuelve el trabajo terminado, la entrada desaparece sola. Con {icon:dismiss} la quita a mano.',
        },
        { heading: '{subcontractorSummary}' },
        {
          text: 'Abajo del todo, cada subcontratista tiene una fila. Un clic en ella muestra todos sus trabajos, con número de informe, cliente, vehículo e importe.',
        },
        {
          facts: [
            [
              '{subJobsInProgress}, {subJobsCompleted}',
              'Cuántos trabajos tiene en marcha y cuántos ha terminado.',
            ],
            [
              '{subAmountOwed}',
              'Lo que aún le debe por trabajo terminado. Los francos y los euros van por separado.',
            ],
            ['{subAmountPaid}', 'Lo que ya ha recibido.'],
          ],
        },
      ],
    },
  },
})
