/*
 * Supplies the Spanish help texts on creating and pricing jobs: the job form, hail pricing by
 * tariff table, parking damage, photos, PDF import, document scanning and keyboard entry. The
 * object is built once at module load and goes straight through translateSection, with the German
 * section taking part purely as a type. General articles lead to specialised ones through
 * {article:...} tokens, so the table overview in 'estimates-forms' sends readers on to the
 * Australian and parking articles. Many rates and limits are written as {figure:...} tokens, while
 * others are typed into the sentences, so a pricing change can require edits in both places.
 */
import { translateSection } from '../articleTexts'
import type { estimates as german } from '../de/estimates'

/**
 * Article ids double as link targets: {article:estimates-park} and {article:keyboard-grid} name
 * keys of this object, so renaming a key means updating those tokens. In panelMap the key and its
 * label token can differ, as with quarterL and {quarterPanelL}, and the caption's count of 14 is
 * typed by hand to match the panels listed. Size limits are literal text as well and depend on the
 * table: by the ranges given, a 22 mm dent is small under {figure:vffs} (0–25 mm) but medium under
 * {figure:zurich} (20–35 mm). Keep both halves of such a sentence in step when changing either
 * range.
 */
export const estimates = translateSection<typeof german>()({
  title: 'Trabajos y precios',
  articles: {
    'estimates-forms': {
      title: 'Crear un trabajo',
      search:
        'trabajo nuevo crear añadir anotar registrar informe presupuesto oferta elegir cliente vehículo matrícula aseguradora número de siniestro técnico fecha de reparación tarifa por hora cambiar tarifa tabla de tarifas cambiar tabla qué tabla país región guardar ventana formulario columnas interrumpido a medias sin terminar dónde está mi trabajo',
      content: [
        {
          text: 'Pulse arriba **{newHagelAuftrag}** o **{newParkschadenAuftrag}**, rellene la ventana y pulse **{save}**. Al guardar por primera vez, el trabajo recibe su número.',
        },
        {
          threeColumns: {
            left: 'De qué se trata',
            leftItems: 'Cliente, vehículo, técnicos, documentos, fotos',
            center: '{damageInput}',
            centerItems:
              'Abolladuras y suplementos por pieza, piezas dañadas, desmontaje/montaje, nota',
            right: 'Precio, en el recuadro azul',
            rightItems: 'Tarifas, descuento, suma, {gesamttotal}',
            caption:
              'Así está dividida la ventana. En el móvil, los campos van uno debajo de otro.',
          },
        },
        { heading: 'Los datos de la izquierda' },
        {
          facts: [
            [
              '{kunde}',
              'Las empresas y los particulares están juntos en {addressBook}. Con **{selectFromAddressBook}** lo busca allí.',
            ],
            ['{newPrivateCustomer}', 'Sirve para escribir un cliente nuevo sin salir del trabajo.'],
            [
              '{insurance}, {schadenNr}',
              'Las dos cosas están en los datos del vehículo. Las necesita después para la declaración de cesión y para el **{direktVersicherung}**.',
            ],
            [
              '{techniker}',
              'Quien quita las abolladuras. Puede poner a varios. La lista está en los ajustes, en **{settings.nav.team}**.',
            ],
            [
              '{demontageTechniker}',
              'Quien desmonta y vuelve a montar las piezas. Para ello hay allí una lista propia. Empieza por el cliente. El nombre sale en el informe.',
            ],
            [
              '{reparaturdatumLabel}',
              'Se pone sola cuando el trabajo pasa a **{statusInArbeit}**. La puede cambiar o vaciar. Sale en el informe y en una columna propia de la factura. Los presupuestos no tienen este campo.',
            ],
          ],
        },
        { heading: 'Cuánto cuesta una hora' },
        {
          text: 'La **{ansatzAusbeulLabel}** está en el recuadro azul, debajo de los daños. Viene de _{settings} › {settings.nav.betrieb} › {allgemeineAngaben}_. Para una empresa concreta puede fijar otra en su ficha, en {addressBook}.',
        },
        {
          text: 'Para el desmontaje/montaje puede fijar una tarifa propia en los mismos sitios. {new:4.27} Si queda vacía, vale la tarifa de desabollado. En cuanto el trabajo tiene desmontaje/montaje en AW, esta tarifa está también en el recuadro azul. Allí la cambia solo para ese trabajo. El informe muestra entonces las dos.',
        },
        {
          note: 'Los informes guardados conservan sus tarifas, aunque cambie los ajustes.',
        },
        { heading: 'Qué tabla de tarifas vale' },
        {
          text: 'La tabla se elige en cada trabajo de granizo, arriba a la izquierda, en **{pricingTable}**. Cuáles se ofrecen ahí lo decide en los ajustes, en **{settings.nav.hagelschaden}**. {new:4.26}',
        },
        {
          facts: [
            [
              '{region.switzerland}',
              'Las cinco tablas. Los trabajos nuevos empiezan con {figure:vffs}. Además están {figure:zurich}, {awListProfileName}, {austrianProfileLabel} y {upexProfileName}.',
            ],
            [
              '{region.germany}',
              'Las mismas tablas. Los trabajos nuevos empiezan con **{awListProfileName}**.',
            ],
            [
              '{region.austria}',
              'Las mismas tablas. Los trabajos nuevos empiezan con **{austrianProfileLabel}**.',
            ],
            [
              '{region.belgium}',
              'Las mismas tablas. Los trabajos nuevos empiezan con **{upexProfileName}**.',
            ],
            ['{region.netherlands}', 'Como en Alemania.'],
            ['{region.italy}', 'Como en Alemania.'],
            [
              '{region.australia}',
              'Ninguna tabla; a cambio, cinco métodos: «{article:estimates-au-hail}».',
            ],
            [
              '{settings.nav.parkschaden}',
              'En todos los países y sin tabla de tarifas: «{article:estimates-park}».',
            ],
          ],
        },
        { heading: 'Si le interrumpen' },
        {
          text: 'Si sale de un trabajo sin guardar, le espera arriba a la derecha en **{goOnWithJob}**. Un clic le devuelve a sus datos, también después de reiniciar.',
        },
        {
          tip: 'Con {icon:preview}, junto al total general, ve el documento antes de guardarlo o enviarlo.',
        },
        {
          tip: 'Para el mismo cliente, lo más rápido es empezar el siguiente trabajo desde su ficha: «{article:addressbook-customers}».',
        },
      ],
    },
    'estimates-hail': {
      title: 'Daños por granizo con la tabla suiza (VFFS, Zúrich)',
      search:
        'granizo daños por granizo granizada vffs zúrich zürich tabla suiza contar abolladuras pequeña mediana grande clase de tamaño cuadrícula pieza suplemento aluminio acero de alta resistencia pegado técnica de pegado desabollado previo vd pieza nueva parachoques pieza propia precio fijo sin tabla piezas dañadas recambios molduras precios desmontaje/montaje servicios externos pintor gastos accesorios preparación material de consumo descuento orden reordenar',
      content: [
        {
          text: 'Anote en cada pieza cuántas abolladuras pequeñas, medianas y grandes tiene. Zelvano toma de la tabla las unidades de trabajo (AW) y recalcula el precio con cada cifra.',
        },
        {
          panelMap: {
            hood: '{hood}',
            fenderFL: '{fenderFL}',
            fenderFR: '{fenderFR}',
            doorFL: '{doorFL}',
            doorFR: '{doorFR}',
            doorRL: '{doorRL}',
            doorRR: '{doorRR}',
            roofRailL: '{roofRailL}',
            roofRailR: '{roofRailR}',
            roof: '{roof}',
            quarterL: '{quarterPanelL}',
            quarterR: '{quarterPanelR}',
            trunkUpper: '{trunkUpper}',
            trunkLower: '{trunkLower}',
            caption: 'Las 14 piezas fijas, vistas desde arriba.',
          },
        },
        {
          text: 'Las filas pueden seguir el orden en que rodea el coche. Pulse {icon:reorder}, arrastre las piezas a su sitio y termine con **{hailReorderDone}**. **{hailResetPanelOrder}** recupera el orden habitual.',
        },
        { heading: 'Clases de tamaño' },
        {
          facts: [
            ['{austrianKlein}', '0–25 mm con {figure:vffs}, 0–20 mm con {figure:zurich}.'],
            ['{austrianMittel}', '25–50 mm con {figure:vffs}, 20–35 mm con {figure:zurich}.'],
            [
              '{austrianGross}',
              'Más de 50 mm con {figure:vffs}, más de 35 mm con {figure:zurich}. Una abolladura grande cuenta {figure:swissLargeDent} veces lo que una mediana.',
            ],
          ],
        },
        { heading: '{zuschlage}' },
        {
          facts: [
            [
              '{aluHf}',
              'Aluminio o acero de alta resistencia: +{figure:swissMetal}. La misma pieza del otro lado del coche se activa a la vez.',
            ],
            [
              '{glueTech}',
              'Técnica de pegado: +{figure:swissGlue}. En los costados traseros y los largueros del techo ya viene activada.',
            ],
            [
              '{vordruckenLong}',
              'El pintor hace el resto: −{figure:swissPush}. La deducción se cambia en los ajustes, en **{settings.nav.hagelschaden}**.',
            ],
            [
              '{neuTeilShort}',
              'La pieza se sustituye. Sus abolladuras ya no se pueden anotar y no cuestan nada.',
            ],
          ],
        },
        {
          note: 'En el móvil, los suplementos aparecen al tocar el nombre de la pieza.',
        },
        { heading: '{demontageSectionTitle} {new:4.27}' },
        {
          text: 'Despliegue **{demontageSectionTitle}** y pulse las piezas que se desmontan. Ponga en cada una AW o un importe. Los suplementos no cuentan aquí, y en el informe el desmontaje/montaje va aparte.',
        },
        {
          text: 'Las piezas sin AW y sin importe las desmonta el propio cliente. El informe las menciona; la factura, no. La lista de piezas se lleva en los ajustes, en **{settings.nav.hagelschaden}**.',
        },
        { heading: 'Piezas propias {new:4.26}' },
        {
          text: 'Si falta una pieza, por ejemplo el parachoques, pulse debajo de la tabla {icon:new} **{hailAddCustomPanel}** y póngale un nombre. Cuenta en el total. En el informe lleva el signo °.',
        },
        { heading: 'Precio fijo, sin tabla' },
        {
          steps: [
            'En **{pricingTable}**, elija **{pauschalProfileLabel}**. Las filas de las piezas desaparecen.',
            'Escriba el trabajo en AW o como importe. Fuera de Suiza y de Austria solo existe el importe.',
            'Si cobra preparación, póngala en el recuadro azul. Empieza en 0 y solo sale en el informe si la pone.',
            'Ajuste allí también, si hace falta, el material de consumo, la tarifa y el descuento.',
            'Añada piezas dañadas, servicios externos y gastos accesorios. Se puede en todos los países. El total general de abajo muestra ahora el precio completo.',
          ],
        },
        { heading: '{beschaedigteTeile} {new:4.27}' },
        {
          text: 'Pulse las piezas o escríbalas. Si elige **{teileModePriced}**, las cobra, también con las tablas alemana y belga. Un precio vale para los dos lados del coche. Si están elegidos los dos, cuenta dos veces.',
        },
        {
          text: 'La suma está en la línea **{teileTotalRowLabel}** del recuadro azul y en el documento. Las piezas, una a una, van al final del PDF en una página propia. También su nota sale en el informe.',
        },
        { heading: '{fremdleistungen} {new:4.27}' },
        {
          text: 'Los trabajos de otras empresas, como los del pintor, se anotan con precio en **{fremdleistungen}**. Este apartado y el de **{nebenkosten}** se activan antes en _{settings} › {settings.nav.hagelschaden} › {fremdleistungenSettingsTitle}_. Allí está también la lista para elegir. En el PDF van después de las piezas.',
        },
        { heading: 'El precio en el recuadro azul' },
        {
          facts: [
            ['{ansatzAusbeulLabel}', 'Lo que cuesta una hora. 10 AW son una hora.'],
            [
              '{verbrauchsmat}',
              'El {figure:swissMaterial} de la mano de obra, {figure:swissMaterialMax} como máximo. Puede poner otro importe.',
            ],
            [
              '{preparation} {new:4.26}',
              '{figure:swissPreparation} AW; con **{vordruckenLong}** en alguna pieza, {figure:swissPreparationPushed} AW. Si pone otro valor, manda el suyo. Si vacía el campo, vuelve a valer la regla.',
            ],
            ['{teileTotalRowLabel}', 'La suma de las piezas con precio.'],
            ['{fremdleistungen}', 'La suma de los trabajos de otras empresas.'],
            ['{nebenkosten}', 'Por ejemplo, prueba de conducción, limpieza y residuos.'],
            [
              '{rabatt}',
              'Se aplica a la mano de obra. A las piezas, los servicios externos y los gastos accesorios, solo si lo marca allí.',
            ],
            [
              '{vorRabatt}, {nachRabatt}',
              'Estas dos líneas solo existen si hay descuento. El PDF lleva entonces en el título **{variantKunde}** o **{variantVersicherung}**.',
            ],
          ],
        },
        {
          note: 'La factura solo menciona las piezas y los servicios externos si en los ajustes está activado **{invoiceRowFiguresLabel}**.',
        },
        {
          note: 'Un trabajo con precios de piezas o con servicios externos no se puede asignar a un subcontratista. Los precios de las piezas no cuentan nunca para su remuneración.',
        },
        {
          tip: 'Sin ratón va más rápido: «{article:keyboard-grid}».',
        },
      ],
    },
    'estimates-techniker-zuweisung': {
      title: 'Repartir las piezas entre varios técnicos',
      search:
        'asignar técnico asignar técnicos repartir reparto dividir iniciales quién ha hecho qué trabajar entre dos varios técnicos parte signo de interrogación equipo análisis pieza',
      content: [
        {
          text: 'Si varios técnicos trabajan en el mismo coche, pulse las iniciales al final de cada fila. Así sabe Zelvano quién ha reparado cada pieza. Se puede con las tablas suizas y con la austriaca.',
        },
        {
          steps: [
            'Escriba a la izquierda, en **{techniker}**, los nombres separados por comas, o elíjalos de la lista. A partir de dos nombres, al final de cada fila con abolladuras hay una raya.',
            'Pulse la raya. Se convierte en las iniciales del primer técnico. En el móvil la ve al tocar el nombre de la pieza.',
            'Siga pulsando hasta que estén las iniciales correctas. Después del último vuelve la raya. Debajo de la tabla pone ahora cuántos AW tiene cada uno.',
          ],
        },
        {
          text: 'También puede asignar así la preparación y el material de consumo, en las tablas suizas y en la austriaca.',
        },
        {
          facts: [
            ['Raya', 'No hay nadie asignado. El trabajo cuenta para todos por igual.'],
            [
              '?AB en amarillo',
              'Este nombre ya no está en el trabajo. Hasta que vuelva a estar, el trabajo cuenta para todos por igual.',
            ],
            ['{neuTeil}', 'Pierde la asignación y las iniciales, porque nadie la repara.'],
            [
              '{hagelTechTallyLabel}',
              'Esta línea, debajo de la tabla, suma los AW de cada técnico.',
            ],
          ],
        },
        {
          tip: '¿Uno ha hecho solo dos piezas y el otro el resto? Asigne primero esas dos. Después pulse {icon:technician} encima de la columna y **{hagelTechRest}**.',
        },
        { heading: 'Para qué sirve' },
        {
          text: 'El informe de trabajo imprime las iniciales detrás de las piezas y una línea por técnico con su parte. Estas líneas se pueden quitar: _{settings} › {settings.nav.team} › {settingsPrintTechSplitLabel}_. También el análisis del equipo sigue esta asignación.',
        },
        {
          note: 'Si un subcontratista avisa de que ha terminado, su asignación llega con el aviso. Si le da usted un trabajo, la suya no se envía. Las órdenes de trabajo, los presupuestos y los recibos no llevan iniciales.',
        },
      ],
    },
    'estimates-bvat': {
      title: 'Daños por granizo con la lista alemana de AW y con Austria 2025',
      search:
        'lista alemana de aw lista aw alemania austria 2025 tabla austriaca unidades de trabajo divisor 10 12 horizontal vertical diámetro mm tarifa fija tiempo de preparación acabado traslado cavidades zona de alcance material de pegado ajustar aw cambiar lápiz asterisco manual preparación horas material de consumo precio incorrecto 20 por ciento',
      content: [
        {
          text: 'Anote en cada pieza cuántas abolladuras hay de cada diámetro. En la lista alemana son ocho clases; en la austriaca, tres. La tabla se elige arriba a la izquierda, en **{pricingTable}**.',
        },
        { heading: 'Lista alemana de AW: los tamaños' },
        {
          text: 'Las columnas van de 10 a 80 mm. Si las abolladuras son de distinto tamaño, cuenta la media. Suplementos: {aluminium} +{figure:germanMetal}, {glueTech} +{figure:germanGlue}, {vordrucken} −{figure:germanPush}.',
        },
        { heading: 'Horizontal y vertical' },
        {
          text: 'Para las piezas **horizontales** ({hood}, {roof}, {trunkUpper}) vale una tabla más alta que para las **verticales**. La elige Zelvano. Junto a la pieza pone **{orientation.short.h}** o **{orientation.short.v}**.',
        },
        { heading: 'Dos ediciones: la de 10 y la de 12' },
        {
          text: 'La lista existe con 10 y con 12 AW por hora. La edición está encima de las piezas, en **{divider.label}**. Los trabajos nuevos empiezan con 10.',
        },
        {
          warning:
            'Con la edición equivocada cobra alrededor de un 20 % de más o de menos. Aclare con la aseguradora cuál vale antes del primer trabajo, y compruebe el divisor antes de guardar.',
        },
        { heading: '{flatRate.heading}' },
        {
          facts: [
            ['{flatRate.setup}', 'Activado.'],
            [
              '{flatRate.finish}',
              'Cuentan automáticamente por cada pieza con abolladuras, hasta un máximo. La línea aparece con la primera abolladura.',
            ],
            [
              '{flatRate.overreach}',
              'Desactivada. Actívela para vehículos de 1,60 m de altura o más.',
            ],
            ['{flatRate.cavity}', 'Desactivada. Suma también el material. El techo no entra.'],
            ['{flatRate.transfer}', 'Activados.'],
            [
              '{flatRate.glueMaterial}',
              'Cuenta automáticamente, según cuántas piezas se reparan con pegado.',
            ],
          ],
        },
        {
          text: 'Si trabaja con precio fijo, sin tabla, no se aplica ninguna de estas tarifas.',
        },
        { heading: 'Ajustar los AW a mano {new:4.26}' },
        {
          steps: [
            'Pulse los AW de la pieza. El lápiz {icon:edit} aparece al pasar el ratón por encima. Solo se puede en piezas con abolladuras.',
            'Escriba su valor y pulse [Enter].',
            'La cifra es ahora naranja y lleva un asterisco. En el informe hay una nota al pie: **{awManuallyAdjusted}**.',
            '¿Quiere volver al valor de la tabla? Pulse otra vez la cifra y después {icon:restore}.',
          ],
        },
        { heading: 'Austria 2025' },
        {
          text: 'Esta tabla calcula en horas en lugar de AW. Sus clases son 0–20, 21–30 y 31–45 mm. Para el aluminio tiene valores propios, alrededor de un 23 % más altos.',
        },
        {
          text: 'La **{vorrichten}** la cuenta Zelvano: {figure:austrianPreparation} horas por pieza reparada, {figure:austrianPreparationMax} hora como máximo. En el recuadro azul puede poner otro valor.',
        },
        {
          note: 'En la tabla austriaca, **{glueTech}** cuenta como el aluminio. **{vordruckenLong}** no cambia allí el precio.',
        },
      ],
    },
    'estimates-upex': {
      title: 'Daños por granizo con la tabla belga UPEX',
      search:
        'upex bélgica tabla belga ae unidades de trabajo diámetro ø10 ø20 ø30 ejemplo de cálculo cómo se calcula sumar suplementos ptp push to paint voilage ondulación ondulada perito informes antiguos volver a anotar cambiar valor sobrescribir',
      content: [
        {
          text: 'Anote en cada pieza cuántas abolladuras miden unos 10, 20, 30 mm o más. Zelvano calcula con la tabla UPEX {figure:upexVersion} en unidades de trabajo (AE). 10 AE son una hora. {new:4.26}',
        },
        { heading: 'Los cuatro tamaños' },
        {
          facts: [
            ['{upexBand10Label}', 'Hasta 10 mm.'],
            ['{upexBand20Label}', 'Alrededor de 20 mm.'],
            ['{upexBand30Label}', 'Alrededor de 30 mm.'],
            ['{upexBandOver30Label}', 'Más de 30 mm, hasta 50 mm.'],
          ],
        },
        {
          warning:
            'La tabla no incluye abolladuras de más de 50 mm. Sin un acuerdo, no las paga nadie. Aclare antes el precio con el perito.',
        },
        { heading: 'De dónde sale el valor de una pieza' },
        {
          text: 'Primero cuentan **todas** las abolladuras juntas en la columna de 10 mm. Después se suma, por cada clase mayor, lo que dice su columna para **su** cantidad. Un ejemplo:',
        },
        {
          facts: [
            [
              'Abolladuras',
              '{figure:upexDents10} de hasta 10 mm, {figure:upexDents20} de unos 20 mm, {figure:upexDents30} de unos 30 mm y {figure:upexDentsOver30} mayores',
            ],
            ['Las {figure:upexDents} juntas', '{figure:upexBase} AE'],
            ['{figure:upexDents20} de unos 20 mm', '+ {figure:upexAdd20} AE'],
            ['{figure:upexDents30} de unos 30 mm', '+ {figure:upexAdd30} AE'],
            ['{figure:upexDentsOver30} de más de 30 mm', '+ {figure:upexAddOver30} AE'],
            ['En total', '**{figure:upexResult} AE**'],
          ],
        },
        {
          note: 'Si una cantidad no está en la tabla, vale la fila más próxima. Si queda justo en medio, vale la más alta.',
        },
        { heading: 'Suplementos' },
        {
          text: 'El aluminio cuesta +{figure:upexMetal}; la técnica de pegado, +{figure:upexGlue}. Los dos juntos son +{figure:upexMetalAndGlue}, porque se suman.',
        },
        { heading: 'Desabollado previo y piezas onduladas' },
        {
          text: 'Si el pintor hace el resto, active **{upexPtpShort}**: −{figure:upexPush}. Si la pieza solo está ondulada, use **{upexVoilageShort}**: −{figure:upexWavy}. Los dos vienen desactivados y no están en la tabla. Son una oferta de su empresa.',
        },
        { heading: 'Cambiar un valor' },
        {
          text: 'Pulse las AE de la pieza {icon:edit} y escriba su valor. El informe muestra entonces los dos: el de la tabla y el que se cobra.',
        },
        {
          note: 'El desmontaje/montaje se suma sin límite. Esta tabla no calcula preparación.',
        },
        { heading: 'Informes antiguos' },
        {
          warning:
            'Los informes belgas antiguos conservan su importe, pero sus abolladuras no están anotadas por los cuatro tamaños. Vuelva a anotarlas antes de enviar un informe así. Si no, el desglose no es correcto.',
        },
      ],
    },
    'estimates-au-hail': {
      title: 'Cobrar daños por granizo en Australia',
      search:
        'australia granizo hail gst triage triaje nivel categoría precio por pieza precio por vehículo horas método forma de cálculo sin tabla desmontaje/montaje',
      content: [
        {
          text: 'Elija encima de las piezas uno de los cinco métodos y ponga el precio o las horas. Para esto no hay tabla de tarifas. Los métodos solo aparecen si su empresa está en Australia.',
        },
        {
          facts: [
            [
              '{hailGroupManualPrice}, {hailScopePerPanel}',
              'Un importe por cada pieza. Así empiezan los trabajos nuevos.',
            ],
            ['{hailGroupManualPrice}, {hailScopePerVehicle}', 'Un importe para todo el coche.'],
            [
              '{hailGroupHoursUnits}, {hailScopePerPanel}',
              'Horas por cada pieza, multiplicadas por su tarifa.',
            ],
            [
              '{hailGroupHoursUnits}, {hailScopePerVehicle}',
              'Horas para todo el coche, multiplicadas por su tarifa.',
            ],
            [
              '{hailModeTriageCategories}',
              'Un precio fijo según el número de abolladuras. Vienen puestos {figure:triagePrices}. Los niveles se cambian en los ajustes, en **{settings.nav.hagelschaden}**.',
            ],
          ],
        },
        {
          text: 'Si calcula **por pieza**, debajo puede anotar también el desmontaje/montaje. Ponga a cada línea un nombre y un precio u horas. En el informe van en un apartado propio.',
        },
        {
          tip: 'Puede cambiar de método en cualquier momento. Lo que haya puesto en otro se conserva y vuelve a estar cuando regresa a él.',
        },
        { note: 'El GST y el descuento se aplican al final.' },
      ],
    },
    'estimates-park': {
      title: 'Registrar daños de aparcamiento',
      search:
        'daños de aparcamiento daño de aparcamiento parking golpe de parking una abolladura bollo bollos golpe puerta arañazo precio por pieza precio fijo cálculo en aw cálculo por horas units smart smart-aw smart-chf smart-eur tabla de abolladuras tamaño profundidad características arista suplemento desplazamiento coche de sustitución pieza de recambio pulido material pintura tarifa de aparcamiento dos abolladuras doble',
      content: [
        {
          text: 'Pulse **{newParkschadenAuftrag}**, elija arriba cómo calcula y pulse en el coche la pieza dañada. Allí anota las abolladuras y su precio.',
        },
        { heading: 'Seis formas de calcular' },
        {
          facts: [
            ['{parkModeEinzelpreise}', 'Un importe por cada daño.'],
            ['{parkModePauschalpreis}', 'Un importe para todo el coche.'],
            [
              '{parkModeAWBerechnung}',
              'AW por cada daño, multiplicados por su tarifa. En Austria se llama **{parkModeStundenBerechnung}**; en Australia, **{parkModeUnitsBerechnung}**.',
            ],
            [
              '{parkGroupDeutschland}: {parkGroupDeAwOption}',
              'Elige para cada abolladura el tamaño, de {figure:parkSmallest} a {figure:parkLargest} mm, y las características. Los AW salen de la lista alemana. A ello se suman {figure:parkPreparation} AW de preparación por pieza, {figure:parkPreparationMax} AW como máximo. Si una pieza se va a pintar de todos modos, active **{parkBvatPaintRequired}**. Eso baja el precio un {figure:parkPaint}.',
            ],
            [
              '{parkGroupSmartAwOption}',
              'Como la anterior, pero con valores que fija usted. Tiene cuatro características más: {smartMerkmalRand}, {smartMerkmalKerbe}, {smartMerkmalZugang} e {smartMerkmalInduktion}. A partir de la segunda abolladura en una pieza hay un descuento. Si no se puede dejar del todo lisa, el precio también baja.',
            ],
            [
              '{parkModeDentTable}',
              'Un importe por cada abolladura, de una tabla por tamaños. En Australia viene puesta; en los demás países, actívela.',
            ],
          ],
        },
        {
          text: 'Qué formas se ofrecen en el trabajo y qué valores tienen lo decide en los ajustes, en **{settings.nav.parkschaden}**.',
        },
        { heading: 'Con importes por abolladura: {parkModeDentTable}' },
        {
          text: 'Elija el tamaño en centímetros y la profundidad. Otros suplementos cuentan en porcentaje o como importe. El desmontaje/montaje se anota por pieza. En **{parkDentTableServicesHeading}** hay importes fijos, también abonos, por ejemplo por un presupuesto ya pagado.',
        },
        {
          text: 'Si falta una línea de desmontaje/montaje, créela con **{parkDentTableAddCustomRr}**. {new:4.26} Se guarda, y después la puede elegir en todos los trabajos.',
        },
        { heading: 'Describir un daño' },
        {
          text: 'Pulse cómo es la abolladura: tamaño y material y, en **{parkMehrOptionen}**, también posición, estado, dificultad y método. Esto sale **como texto** en el informe y no cuesta nada. Con **{parkGroupDeutschland}: {parkGroupDeAwOption}** y **{parkGroupSmartAwOption}** faltan los botones que ya cuentan como característica.',
        },
        {
          warning:
            'Con estas dos formas, una característica cuenta **por cada abolladura**. **{bvatMerkmalKante}** en dos abolladuras cuesta dos veces {figure:parkEdge} AW. Si solo una de las dos está en la arista, anótelas por separado. Si no, cobra de más.',
        },
        { heading: '{parkSurchargesAndDiscounts}' },
        {
          facts: [
            ['{surchargAnfahrt}', 'Su viaje hasta el cliente.'],
            [
              '{surchargeMaterial}',
              'Con **{parkModeAWBerechnung}**, también en porcentaje de la mano de obra.',
            ],
            ['{surchargeVorbereitung}', 'Con **{parkModeAWBerechnung}**, también en AW.'],
            ['{surchargeDeMontage}', 'Desmontar piezas y volver a montarlas.'],
            ['{surchargeSchleifPolier}', 'Lijar y pulir.'],
            ['{surchargeErsatzteil}', 'Lo que monta nuevo.'],
            ['{surchargeErsatzwagen}', 'Con el número de días.'],
            ['{surchargeBenutzerdefiniert}', 'Todo lo demás, con nombre e importe propios.'],
          ],
        },
        {
          note: 'Con **{parkGroupDeutschland}: {parkGroupDeAwOption}** y **{parkGroupSmartAwOption}**, el material, la preparación y el lijado están ocultos. Sus valores se conservan y vuelven a contar en cuanto cambia de forma.',
        },
        { heading: 'La tarifa para daños de aparcamiento' },
        {
          text: 'Los daños de aparcamiento pueden tener una tarifa por hora propia. Se fija en _{settings} › {settings.nav.betrieb} › {allgemeineAngaben}_ y, para una empresa concreta, en su ficha, en {addressBook}.',
        },
        { note: 'Si no hay ninguna, Zelvano calcula con {figure:parkRate} por hora.' },
      ],
    },
    'estimates-photos': {
      title: 'Fotos y documentos del trabajo',
      search:
        'foto fotos fotos del móvil foto del teléfono imagen imágenes añadir cámara iphone android código qr pasar fotos safari la conexión no es privada girar orden ordenar leyenda título faltan fotos fotos desaparecidas cuántas fotos pdf demasiado grande zip archivo documento adjuntar pdf anexo carta peritaje categoría punto de acceso wifi',
      content: [
        {
          text: 'En el trabajo, pulse **{cameraCapture}** o **{chooseFiles}** en **{photoTitle}**. Las fotos salen después también en el PDF del informe.',
        },
        {
          facts: [
            ['Hacer o elegir', 'Puede elegir varias imágenes a la vez.'],
            [
              '{photoCaption}',
              'Escríbala debajo de la foto. Sale también en la página de fotos del PDF.',
            ],
            [
              '{photoRotate}',
              '{icon:rotate} gira la foto 90 grados, también en el PDF y en los adjuntos posteriores.',
            ],
            [
              'Orden',
              'Arrastre una foto a su sitio por {icon:drag}, arriba a la izquierda. El PDF sigue este orden.',
            ],
          ],
        },
        { heading: 'Cuántas fotos entran en el PDF {new:4.26}' },
        {
          text: 'Un trabajo admite {figure:photos} fotos. Las primeras {figure:printedPhotos} entran siempre en el PDF. Las demás, mientras no se haga demasiado grande.',
        },
        {
          text: 'Si Zelvano no puede cargar fotos de la carpeta de trabajo, pregunta antes de descargar, imprimir y enviar, y dice cuántas faltan. {new:4.27} Con **{cancel}** no se crea ningún documento ni sale nada. Al abrir un trabajo, Zelvano busca por sí mismo las fotos perdidas. A mano se hace en la lista de trabajos: {icon:menu} › **{fotosPruefen}**.',
        },
        { heading: 'Fotos fuera del PDF' },
        {
          text: 'Lo que no cabe en el PDF va, al descargar, en un archivo `photos-extra.zip`. Al enviar un informe, ya viene marcado. Lo puede desmarcar.',
        },
        {
          text: 'En lugar de ese archivo, puede adjuntar a un informe o presupuesto todas las fotos juntas en un ZIP. {new:4.27} Este no viene marcado. Solo puede ir **uno de los dos**.',
        },
        { heading: 'Fotos directamente del móvil' },
        {
          steps: [
            'En el ordenador o en la tableta, pulse **{photoCompanionButton}** y lea el código QR con la cámara del móvil.',
            'En el móvil se abre una pequeña página de fotos. Haga allí las fotos.',
            'Las fotos aparecen enseguida en el trabajo.',
          ],
        },
        {
          text: 'Las fotos solo pasan por su red wifi, sin nube y sin otra aplicación. Si no necesita el botón, quítelo en los ajustes, en **{settings.nav.anwendung}**.',
        },
        {
          tip: 'La primera vez, Safari avisa de que la conexión no es privada. Toque «Mostrar detalles», después «visitar este sitio web» y otra vez «Visitar sitio web». Si no hay conexión, su router mantiene separados los dispositivos. Conecte entonces el ordenador o la tableta al punto de acceso del móvil.',
        },
        { heading: 'Adjuntar documentos PDF' },
        {
          steps: [
            'En **{documentsTitle}**, pulse **{documentsAdd}** y elija el PDF.',
            'Con {icon:edit} le pone un nombre. Pulse el recuadro de color hasta que la categoría sea la correcta: {documentsCategoryInsurance}, {documentsCategoryCustomer}, {documentsCategoryInternal} u {documentsCategoryOther}.',
            'Guarde el trabajo. El PDF está ahora en la carpeta del trabajo, en `Dokumente`.',
          ],
        },
        {
          note: 'Zelvano reduce las fotos y quita el lugar donde se hicieron.',
        },
      ],
    },
    'estimates-docimport': {
      title: 'Tomar un cálculo de un PDF',
      search:
        'importar importación leer pdf documento cálculo silverdat dat hoja de abolladuras peritaje informe pericial copiar a mano escáner de granizo unidades de tiempo horas pintura piezas de recambio comprobación rojo deshacer portón trasero otras clases de tamaño',
      content: [
        {
          text: 'En el trabajo de granizo, pulse {icon:importDocument} **{docImportButton}** y elija el PDF. Zelvano lee en él las abolladuras y los importes, y usted no los tiene que copiar. El archivo se lee en su dispositivo; no se envía nada.',
        },
        {
          text: 'El botón está oculto hasta que lo activa en _{settings} › {settings.nav.hagelschaden} › {docImportSettingsTitle}_. Aparece en Suiza, en trabajos con {figure:vffs} o {figure:zurich}, en el ordenador y en Android.',
        },
        { heading: 'Qué documentos entiende Zelvano' },
        {
          facts: [
            ['{docImportKindDellenprotokoll}', 'El número de abolladuras por pieza.'],
            [
              '{docImportKindSilverdat}',
              'Además, vehículo, desmontaje/montaje, gastos accesorios, piezas de recambio y pintura. El tiempo puede estar en horas o en unidades de tiempo.',
            ],
          ],
        },
        { heading: 'Cómo se hace' },
        {
          steps: [
            'Elija el PDF o arrástrelo a la ventana del trabajo.',
            'Mire las comprobaciones de arriba del todo. El verde significa que las cifras del documento cuadran. Si alguna está en rojo, no se toma nada.',
            'Repase las líneas. Si el trabajo dice otra cosa que el documento, está elegido el valor del trabajo. Pulse el otro si es el que debe valer.',
            'Pulse **{docImportApply}**. El trabajo muestra ahora las cifras nuevas. Hasta que guarde, **{docImportUndoBannerAction}** lo deshace todo.',
          ],
        },
        { heading: 'Adónde van los importes' },
        {
          facts: [
            [
              'Mano de obra',
              'Al apartado **{demontageSectionTitle}**, como importe fijo, tal como está impreso.',
            ],
            ['{nebenkosten}', 'Al apartado **{nebenkosten}**.'],
            [
              '{docImportMoneyLackierung}',
              'Al apartado **{fremdleistungen}**, una línea por trabajo y una para el material de pintura. Juntas suman la pintura del documento.',
            ],
            ['{docImportMoneyParts}', 'Al apartado **{beschaedigteTeile}**, con precios.'],
            ['Tarifa por hora', 'El trabajo la toma, salvo que la desmarque.'],
          ],
        },
        {
          warning:
            'Con importes tomados del documento, el trabajo ya no se puede asignar a un subcontratista. La ventana los enumera antes. La pintura la puede dejar fuera por separado.',
        },
        {
          text: 'Zelvano redondea cada línea; el documento, solo su total. La ventana muestra los pocos céntimos de diferencia. No se suman nunca en ningún sitio.',
        },
        { heading: 'Líneas especiales' },
        {
          facts: [
            [
              'Tiempo con asterisco',
              'Se puso a mano en el documento. Lo puede tomar como AW fijos. Una importación posterior corregida los sustituye, pero nunca un valor que haya escrito usted.',
            ],
            ['Metal ligero 25 %', 'En la pieza se activa el aluminio.'],
            [
              'Portón trasero',
              'El documento solo tiene una línea para él. Elija si las abolladuras cuentan arriba, abajo o repartidas. Salen AW distintos.',
            ],
            ['Observaciones', 'Zelvano las muestra, pero no las escribe en el trabajo.'],
            [
              'Otros AW con tamaños mezclados',
              'Vale el valor del documento. Se ven los dos hasta que cambie la línea.',
            ],
          ],
        },
        {
          tip: '¿Ha recibido un PDF corregido? Impórtelo otra vez sin más. Sustituye las líneas de la primera importación, y las suyas se quedan.',
        },
        {
          warning:
            'Si el documento calcula con otras clases de tamaño que el trabajo, no se toma nada. Ponga antes a la izquierda la tabla de tarifas correcta.',
        },
        {
          note: 'Dos programas pueden dar distinto peso a los tamaños mezclados. La ventana dice entonces la diferencia en AW. El número de abolladuras es correcto de todos modos.',
        },
      ],
    },
    'estimates-scanner': {
      title: 'Escanear el permiso de circulación y el VIN',
      search:
        'escanear permiso de circulación escáner documentación del coche ficha técnica matriculación foto del permiso rellenar matrícula automáticamente ia inteligencia artificial proveedor clave api infomaniak mistral protección de datos titular tapar barra roja ocultar vin número de bastidor chasis año del modelo id de producto saldo el escáner no funciona error',
      content: [
        {
          text: 'En los datos del vehículo, pulse {icon:scanDocument}, haga una foto del permiso de circulación y acepte los valores que propone Zelvano. La foto la lee un proveedor de IA que elige usted.',
        },
        {
          text: 'El escáner viene desactivado. En _{settings} › {settings.nav.anwendung} › {settingsScanSection}_ lo activa, confirma la lista de protección de datos y guarda su propia clave del proveedor. Solo entonces aparece el botón.',
        },
        {
          facts: [
            [
              '{scanRegionCH}',
              'Los datos se quedan en Suiza. Aquí hace falta también un ID de producto.',
            ],
            ['{scanRegionEU}', 'Los datos se quedan en la UE.'],
            ['{scanRegionUS}', 'Los datos salen de Suiza y de la UE. Esto lo confirma aparte.'],
          ],
        },
        {
          note: 'Use una cuenta de empresa con contrato de encargo del tratamiento. El proveedor cobra cada consulta a través de su clave.',
        },
        { heading: 'Cómo se escanea' },
        {
          steps: [
            'Pulse {icon:scanDocument} y haga una foto del documento, o elija una imagen. Arriba a la derecha pone **{scanDocOriginCh}** o **{scanDocOriginEu}**, según su país. De ello depende dónde está la barra roja y cómo se lee.',
            'Si la imagen está de lado, enderécela con las dos flechas de giro. La barra roja salta entonces al nombre y la dirección del titular. Se lee la imagen entera. Con **{scanCrop}** la limita a un marco azul.',
            'Mueva la barra roja hasta que tape por completo el nombre y la dirección. En la imagen que se envía, esa zona está pintada. El dispositivo recuerda el sitio; **{scanRedactResetButton}** lo olvida. Si la barra está rayada, viene de una imagen anterior o girada. Fíjese entonces muy bien.',
            'Pulse **{scanDocument}**. Con ello confirma que el titular está tapado.',
            'Compare los valores con la imagen y pulse **{scanApply}**. Los datos del vehículo están ahora rellenos.',
          ],
        },
        {
          text: 'Se proponen marca, modelo, matrícula, número de bastidor, color, primera matriculación y la aseguradora, si figura en el permiso. Zelvano la busca en {addressBook}. En Suiza elige con ella también la tabla de tarifas adecuada.',
        },
        { heading: 'Protección de datos' },
        {
          warning:
            'Zelvano **no toma datos del titular** ni guarda la imagen. Va del dispositivo directamente al proveedor elegido. Informe a la persona afectada. Si no está de acuerdo, escriba los datos a mano. Eso siempre es posible.',
        },
        {
          warning:
            'En Suiza viene puesto **Infomaniak**. Lo que este proveedor dice sobre almacenamiento, conservación, entrenamiento y sus centros de datos en Ginebra está, con fecha, donde lo activa. Lea las condiciones de otro proveedor antes de cambiar. Si no, no sabe qué pasa con las imágenes.',
        },
        { heading: 'Si no funciona' },
        {
          facts: [
            [
              'Sin datos del vehículo',
              'Compruebe el recorte y **{scanDocOriginCh}** o **{scanDocOriginEu}**. O pruebe con **{scanRetryFullImage}**.',
            ],
            [
              'Texto en lugar de datos, o cortado',
              'Zelvano lo intenta por sí mismo una segunda vez, con una instrucción más estricta. Si no basta, pulse **{settingsScanTest}** en los ajustes o elija otro proveedor.',
            ],
            [
              'ID de producto o modelo no encontrado',
              'Compruebe el ID de producto en los ajustes.',
            ],
            [
              'Saldo o demasiadas consultas',
              'Mire en su cuenta del proveedor o espere un momento.',
            ],
            [
              '{scanDiagTitle}',
              'Esta línea gris no contiene ni el vehículo ni el titular. La puede copiar y enviar al soporte.',
            ],
          ],
        },
        { heading: 'Solo el VIN' },
        {
          text: 'Con {icon:scanVin} fotografía el número de bastidor en el parabrisas, en el montante de la puerta o en el salpicadero. {new:4.25} Solo se envía el recorte con el número. De sus 17 caracteres, Zelvano lee sin internet la marca y el año aproximado del modelo. Lo consigue también si escribe el número.',
        },
        {
          note: 'El año del modelo es orientativo y no es la primera matriculación. Los dos escaneos solo existen en el ordenador y en tabletas Android.',
        },
      ],
    },
    'keyboard-grid': {
      title: 'Introducir abolladuras con el teclado',
      search:
        'teclado teclas flechas enter intro tabulador tab atajo atajos más rápido sin ratón fila siguiente saltar sustituir cifra barra espaciadora escape ctrl s guardar',
      content: [
        {
          text: 'Escriba una cifra y pulse [Enter]: ya está en la pieza siguiente. Así anota un coche entero sin tocar el ratón.',
        },
        {
          facts: [
            ['[←] [→]', 'Una columna a la izquierda o a la derecha.'],
            ['[↑] [↓]', 'Una pieza hacia arriba o hacia abajo.'],
            ['[Enter]', 'Como [↓]: a la pieza siguiente.'],
            ['[Tab]', 'Al campo siguiente de la fila.'],
            [
              'Escribir una cifra',
              'Vale enseguida, y el precio se recalcula. No tiene que confirmar nada.',
            ],
            ['[{keySpace}]', '{keysSwitch}.'],
            ['[Esc]', '{keysTakeBack}.'],
            ['[Ctrl] [S]', 'Guardar el trabajo.'],
          ],
        },
        {
          tip: 'Al entrar en un campo, su contenido está seleccionado. Escriba sin más; la cifra nueva sustituye a la antigua.',
        },
        {
          note: 'Las flechas funcionan en las tablas suiza y austriaca, en la lista alemana de AW, en la tabla belga y, en Australia, con precio u horas por pieza. Allí, [↑], [↓] y [Enter] van de pieza en pieza.',
        },
      ],
    },
  },
})
