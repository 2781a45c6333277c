/*
 * Builds the Spanish help section on figures, filters, page blocks and technician pay as one
 * static object, evaluated once when the module loads. The German section supplies only a type
 * argument: `import type` is erased, so no German text is loaded from here. Within an article,
 * `search` holds a flat run of query words, while `content` is an ordered array of blocks with one
 * key apiece, such as `text`, `facts` or `steps`. Brace tokens sit in ordinary quoted strings, so
 * they leave this module unresolved, and the code that shows the articles has to replace them.
 */
import { translateSection } from '../articleTexts'
import type { analytics as german } from '../de/analytics'

/**
 * The empty second pair of parentheses separates the explicit type argument from the object, which
 * goes to the returned function. Article ids double as link targets: the sections article points
 * to `{article:analytics-team}`, so renaming that key means changing the link too. Two headings
 * say "siete", and each is followed by a `facts` list of seven pairs; adding or dropping a pair
 * makes the heading wrong. In the pay text, 10 AW make one hour, so 25 AW at 60 an hour and 50
 * percent come to 2.5 × 60 × 0.5 = 75, not 25 × 60 × 0.5.
 */
export const analytics = translateSection<typeof german>()({
  title: '{analytics}',
  articles: {
    'analytics-overview': {
      title: 'Qué significan las cifras',
      search:
        'cifras indicadores números estadística estadísticas análisis ingresos facturación cuánto he ganado cobros recibidos dinero recibido cobros pendientes pendiente media valor del trabajo plazo de cobro cuándo pagan los clientes conversión porcentaje aceptado vacío sin datos servidor',
      content: [
        {
          text: 'La pestaña **{analytics}** convierte sus informes y facturas en cifras: lo que ha facturado, lo que está pendiente y lo rápido que pagan los clientes.',
        },
        {
          warning:
            'Zelvano lo calcula todo en su dispositivo, con los datos que hay en él. Para esto no se envía nada a ningún servidor.',
        },
        { heading: 'Los siete recuadros de arriba' },
        {
          facts: [
            [
              '{analyticsKpiReceived}',
              '{new:4.27} Lo que ha entrado de verdad por facturas. Si una aseguradora paga de más, cuenta aquí, pero no en los ingresos. Así, las cifras coinciden con las tablas para los impuestos. Los recibos no cuentan.',
            ],
            [
              '{analyticsKpiOutstanding}',
              '{new:4.27} Lo que los clientes aún deben, descontados los pagos parciales y las bajas. El mismo total está encima de la lista de facturas.',
            ],
            [
              '{analyticsKpiRevenue}',
              'Lo que ha facturado en el periodo, con una línea por moneda. Da igual si ya está pagado.',
            ],
            ['{analyticsKpiAvgJob}', 'Lo que deja de media un trabajo.'],
            ['{analyticsKpiPaidJobs}', 'Cuántos trabajos están pagados, también en porcentaje.'],
            ['{analyticsKpiLeadTime}', 'Cuántos días tardan de media los clientes.'],
            ['{analyticsKpiConversion}', 'Cuántos trabajos han acabado en factura.'],
          ],
        },
        {
          text: 'Si todavía no tiene informes ni facturas, la página está vacía. No muestra ceros.',
        },
      ],
    },
    'analytics-filters': {
      title: 'Elegir el periodo y los filtros',
      search:
        'periodo filtro filtros filtrar fecha desde hasta mes trimestre este año año pasado últimos 30 días 90 días 12 meses moneda región granizo aparcamiento tipo de daño limitar comparar francos euros sumar',
      content: [
        {
          text: 'Lo que elija en la barra de arriba vale para todas las cifras de la página.',
        },
        {
          facts: [
            ['{analyticsDateRange_all}', 'Todo lo que ha anotado alguna vez.'],
            ['{analyticsDateRange_ytd}', 'Desde el 1 de enero.'],
            ['{analyticsDateRange_last12m}', 'Un año hacia atrás desde hoy.'],
            ['{analyticsDateRange_last90d}', 'Más o menos un trimestre.'],
            ['{analyticsDateRange_last30d}', 'Más o menos un mes.'],
            ['{analyticsDateRange_custom}', 'Elige usted el primer día y el último.'],
          ],
        },
        {
          text: 'Al lado elige la moneda, la región y el tipo de daño, es decir, granizo o aparcamiento. La moneda y la región solo aparecen si trabaja de verdad con varias.',
        },
        {
          warning:
            'Zelvano no suma nunca importes en monedas distintas. Los francos, los euros y los dólares tienen cada uno su línea.',
        },
        {
          tip: 'Pulse una fila, por ejemplo un cliente con facturas vencidas. Verá enseguida sus facturas.',
        },
      ],
    },
    'analytics-sections': {
      title: 'Los siete apartados',
      search:
        'apartados bloques gráfico ingresos mensuales flujo de caja mejores clientes top clientes aseguradoras clientes morosos vencidas embudo conversión tamaño de abolladuras piezas más frecuentes marcas de coche descuento margen subcontratistas contratantes ordenar mover orden plegar falta un apartado',
      content: [
        {
          text: 'Cada apartado responde a una pregunta sobre su empresa. Si no hay datos, no aparece. Así, quien trabaja solo no ve recuadros vacíos.',
        },
        {
          facts: [
            [
              '{analyticsRevenueTitle}',
              'Los ingresos de cada mes en barras, las facturas pendientes según su antigüedad y los cinco clientes que llevan más tiempo sin pagar.',
            ],
            [
              '{analyticsCustomersTitle}',
              'Sus mejores clientes con el último trabajo, las aseguradoras más importantes y el reparto entre empresas, particulares y aseguradoras.',
            ],
            [
              '{analyticsFunnelTitle}',
              'Cómo los trabajos se convierten en facturas y las facturas en cobros, con el porcentaje de cada paso.',
            ],
            [
              '{analyticsOperationsTitle}',
              'El valor de los trabajos según el tipo de daño, el tamaño de las abolladuras, las piezas y marcas más frecuentes y lo que le cuestan los descuentos.',
            ],
            [
              '{analyticsTeamTitle}',
              'Lo que ha hecho cada técnico y lo que recibe por ello. Más sobre esto: «{article:analytics-team}».',
            ],
            [
              '{analyticsSubTitle}',
              'Solo si da trabajos a otros: remuneración, margen, lo pagado, lo pendiente y cuánto tarda el pago, por empresa. Los informes que ha hecho él mismo van en una línea aparte.',
            ],
            [
              '{analyticsAufTitle}',
              'Solo si trabaja para otras empresas: cuántos trabajos recibe de cada una, cuántos ha terminado, facturado y cobrado.',
            ],
          ],
        },
        {
          tip: 'Con **{analyticsArrange}**, arriba a la derecha, arrastre los apartados por {icon:drag} hasta ponerlos en su orden. **{analyticsArrangeDone}** termina, **{analyticsLayoutReset}** recupera el orden habitual. Un clic en un título pliega o despliega el apartado. Todo esto solo vale para este dispositivo.',
        },
      ],
    },
    'analytics-team': {
      title: 'Cuánto ha ganado cada técnico',
      search:
        'técnico técnicos sueldo nómina salario remuneración prima bonus comisión pagar pagado marcar como pagado empleado empleados rendimiento ingresos por técnico repartir valor del trabajo parte cambiar ajustar dos técnicos desmontaje/montaje aw copiar excel semana tarifa por hora montador',
      content: [
        {
          text: 'El apartado **{analyticsTeamTitle}** muestra lo que ha trabajado cada técnico y lo que le corresponde. Es la base para sueldos y primas.',
        },
        { heading: 'Cómo se reparten los ingresos' },
        {
          text: 'El valor de cada trabajo, después del descuento y sin impuesto, se reparte entre los técnicos de desabollado que figuran en el vehículo. Mide, por tanto, el trabajo y no las facturas; sus importes completos están en **{analyticsCustomersTitle}**.',
        },
        {
          text: 'Si en el trabajo no hay nadie, cuenta para el usuario principal. Es quien figura con nombre y apellidos en _{settings} › {settings.nav.betrieb} › {unternehmensdaten}_. Solo cuentan los informes de trabajo terminados, en la fecha que figura en la lista, sin los archivados.',
        },
        { heading: 'Los trabajos de un técnico' },
        {
          text: 'Pulse un nombre para ver sus trabajos. Un clic en uno de ellos abre la vista previa del informe; desde allí también lo imprime.',
        },
        {
          facts: [
            [
              'Cada fila',
              'Fecha, empresa, marca, modelo, matrícula o número de bastidor y el valor del trabajo.',
            ],
            ['H y P', 'Granizo (H) y aparcamiento (P), en todos los idiomas.'],
            ['Asterisco *', 'Varios técnicos comparten el trabajo.'],
            [
              '{analyticsRrWorkload}',
              'Quien desmonta y monta piezas tiene su propia tabla. Muestra AW en lugar de un importe, porque el valor del trabajo va entero a quienes desabollan.',
            ],
          ],
        },
        { heading: 'Remuneración y «{techJobsColPaid}» {new:4.26}' },
        {
          text: 'Quien desabolla recibe un porcentaje de su parte. Quien desmonta y monta recibe AW × tarifa por hora × porcentaje; 10 AW son una hora. Las dos cosas se fijan en _{settings} › {settings.nav.team}_. Mientras allí no haya nada, aquí pone una raya.',
        },
        {
          text: 'Cuando haya pagado un trabajo al técnico, márquelo en **{techJobsColPaid}**. Abajo pone entonces lo que falta. Si después se añade trabajo, la fila indica el resto; un clic en la casilla lo marca también como pagado. El usuario principal no tiene esta columna: no se paga a sí mismo.',
        },
        { heading: 'Cambiar una parte a mano' },
        {
          steps: [
            'Pulse el valor del trabajo en la fila.',
            'Escriba el importe y pulse [Enter].',
            'Los demás técnicos reciben el resto. El total del trabajo no cambia.',
            'El signo † indica que alguien ha cambiado la parte.',
            'Si quiere volver a repartir por igual, pulse otra vez el valor y después {icon:undo}. El † desaparece.',
          ],
        },
        {
          text: 'También este importe es después del descuento y sin impuesto. Zelvano recuerda la proporción: si cambia el informe, cambian todas las partes. El desmontaje/montaje se reparte siempre por igual.',
        },
        {
          text: 'Si en el trabajo de granizo ha asignado piezas sueltas, vale ese reparto. Lo indica el signo ‡. Un importe puesto a mano manda, y {icon:undo} vuelve a las piezas. Solo se reparte por igual cuando no hay nada asignado.',
        },
        { heading: 'Trabajos con otras empresas' },
        {
          warning:
            'Los trabajos que ha dado a otros, los que ha recibido y los que ha hecho como subcontratista no cuentan para los técnicos de desabollado, porque su informe lleva el precio completo del cliente. Su dinero está en **{analyticsSubTitle}** y **{analyticsAufTitle}**. La tabla de desmontaje/montaje sí los incluye.',
        },
        { heading: 'Entregar la lista' },
        {
          text: '**{copy}**, arriba a la derecha, se lleva la lista entera. En un correo la pega como tabla; en Excel, como números. **{techJobsGroupByWeek}** pone a cada semana un título y un total, y con {icon:copy} copia una semana suelta.',
        },
      ],
    },
  },
})
