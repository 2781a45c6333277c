/*
 * Supplies the Spanish help text for the settings: finding the right tab, numbering, invoice
 * extras, technicians, billing in francs, updates, support and privacy. As in the mail and PDF
 * section, a single object is passed through `translateSection` with the German section's type,
 * and there is no logic of its own. The articles lean on each other and on the rest of the help
 * through tokens: `{section:data}` points to a chapter, `{article:analytics-team}` to one article,
 * and `{settings.nav.…}` to the name of a tab. Such references are plain strings here, so a
 * mistyped key inside one looks like ordinary text to the type of a string property.
 */
import { translateSection } from '../articleTexts'
import type { settings as german } from '../de/settings'

/**
 * Tokens differ in what may be translated. In `{link:privacyMail:correo}` and `{green:verde}` only
 * the last part is Spanish wording; `{figure:vffs}`, `{icon:print}` and `{new:4.27}` have none.
 * Several sentences state rules with numbers, so rewording must keep the arithmetic. Pay is AW ×
 * rate × share with 10 AW to the hour: 25 AW at 80 per hour and a 50 % share give 2.5 × 80 × 0.5 =
 * 100, and an empty share counts as 100 %. The sample
 * `2026-03-14--081500--pre-update-v4.26.63.zip` reads as day, 08:15:00, then the version before
 * the update.
 */
export const settings = translateSection<typeof german>()({
  title: 'Ajustes',
  articles: {
    'settings-overview': {
      title: 'Dónde se ajusta cada cosa',
      search:
        'ajustes configuración preferencias opciones rueda dentada engranaje adaptar cambiar guardar no se guarda dónde está dónde encuentro pestaña buscar región país idioma datos de la empresa dirección logotipo iva tarifa por hora plazo de pago banco iban tabla de tarifas coches de alquiler equipo aplicación almacenamiento soporte',
      content: [
        {
          text: 'La rueda dentada {icon:settings}, arriba a la derecha, abre los ajustes. A la izquierda elige la pestaña; a la derecha cambia lo que quiera. Solo queda guardado cuando pulsa abajo **{save}**.',
        },
        {
          facts: [
            [
              '{settings.nav.betrieb}',
              'Región e idioma, datos de la empresa, tarifas por hora, el logotipo y una imagen para la factura.',
            ],
            [
              '{settings.nav.finanzen}',
              'Impuesto, plazos, datos bancarios, factura electrónica y los listados para la contabilidad.',
            ],
            [
              '{settings.nav.hagelschaden}',
              'Las tablas de tarifas que ofrece, la deducción por desabollado previo (VD) y las piezas que desmonta y monta el propio cliente.',
            ],
            ['{settings.nav.parkschaden}', 'Las formas de cálculo que ofrece y sus valores.'],
            [
              '{settings.nav.mietfahrzeug}',
              'Sus coches de sustitución, franquicias, servicios y condiciones de alquiler. Esta pestaña solo existe en países con contratos de alquiler.',
            ],
            [
              '{settings.nav.dokumente}',
              'Números, nombres de archivo, los textos de la factura y lo que muestra además.',
            ],
            [
              '{settings.nav.email}',
              'Buzón, remitente, firma y plantillas. Aquí también se prueba la conexión.',
            ],
            [
              '{settings.nav.team}',
              'Los técnicos, su remuneración y el trabajo con subcontratistas.',
            ],
            [
              '{settings.nav.anwendung}',
              'Calidad de las fotos, fotos del móvil, escáner de vehículos y pantalla.',
            ],
            [
              '{settings.nav.speicher}',
              'Carpeta de trabajo, dispositivos, sincronización, copias de seguridad, espacio, histórico de PDF y cuánto se conserva el registro. Abajo del todo se eliminan todos los datos.',
            ],
            [
              '{settings.nav.support}',
              'Actualizaciones, diagnóstico y el contacto con el soporte.',
            ],
          ],
        },
        {
          tip: '¿No sabe en qué pestaña está algo? Escriba una palabra arriba, en **{settings.search}**, por ejemplo «logotipo».',
        },
        { note: 'Cómo guardar sus datos está en el capítulo «{section:data}».' },
      ],
    },
    'settings-numbering': {
      title: 'Fijar números y nombres de archivo',
      search:
        'número numeración serie número de documento número de factura número de informe prefijo contador próximo número cambiar número subir empezar de nuevo empezar desde uno año nuevo número equivocado nombre de archivo nombre del pdf marcadores otro programa seguir numeración',
      content: [
        {
          text: 'Cada documento recibe automáticamente el número siguiente. Con qué empieza y por dónde sigue lo decide en _{settings} › {settings.nav.dokumente} › {numberingSettings}_.',
        },
        { heading: 'Con qué empieza un número' },
        {
          facts: [
            ['{numberingGroupKvHagel}', '{figure:hailEstimatePrefix}'],
            ['{numberingGroupKvPark}', '{figure:parkingEstimatePrefix}'],
            ['{numberingGroupRapportHagel}', '{figure:hailReportPrefix}'],
            ['{numberingGroupRapportPark}', '{figure:parkingReportPrefix}'],
            ['{numberingGroupQuittung}', '{figure:receiptPrefix}'],
            ['{numberingGroupRechnung}', '{figure:invoicePrefix}'],
            [
              '{numberingGroupGutschrift}',
              '{figure:creditNotePrefixCH} en Suiza, {figure:creditNotePrefixEU} en los países del euro',
            ],
            ['{numberingGroupAbtretung}', '{figure:assignmentPrefix}'],
          ],
        },
        {
          note: 'En **{praefixLabel}** puede escribir otra cosa, si quiere. En Australia se usan prefijos ingleses ({figure:australianPrefixes}); solo la factura empieza también allí por {figure:invoicePrefix}. Con un prefijo nuevo, Zelvano vuelve a contar desde 1.',
        },
        { heading: 'Decidir usted el próximo número {new:4.26}' },
        {
          text: 'Lo necesita, por ejemplo, si hasta ahora trabajaba con otro programa.',
        },
        {
          steps: [
            'Escriba la cifra en **{naechsteNr}** y salga del campo.',
            'Lea lo que pone debajo, en **{vorschau}**: así se llamará de verdad el próximo documento.',
            'Pulse **{save}**. Desde ahora, todos los dispositivos con la misma carpeta de trabajo siguen contando desde ahí.',
          ],
        },
        {
          note: 'Un número ya usado no vuelve, salvo que permita rellenar huecos en las facturas con **{offerExistingInvoiceGapsLabel}**. Si su cifra es demasiado baja, Zelvano toma el siguiente libre por encima; la vista previa lo muestra. Las notas de crédito tienen un prefijo propio y cuentan aparte.',
        },
        { heading: 'Cómo se llaman los PDF' },
        {
          text: 'En **{filenameTemplateTitle}** decide cómo se llaman los archivos de la carpeta de trabajo, por separado para informes y facturas. Zelvano rellena los marcadores `{Nr}`, `{Fahrzeug}`, `{Kennzeichen}`, `{Kunde}` y `{Datum}`. Debajo ve enseguida un ejemplo, y **{zuruecksetzen}** recupera el nombre habitual.',
        },
        {
          warning:
            'Elija los prefijos antes del primer documento. Un cambio posterior solo vale para los documentos nuevos, y tendrá dos series a la vez.',
        },
      ],
    },
    'settings-invoice-layout': {
      title: 'Qué más puede mostrar la factura',
      search:
        'diseño de la factura aspecto presentación adaptar factura línea de detalle matrícula número de pedido número de bastidor vin tipo de daño centro de coste detalles del cálculo desglose del precio desglosar el cliente no entiende la factura descuento del cliente mostrar descuento bruto sello de calidad certificado publicidad imagen abajo a la derecha',
      content: [
        {
          text: 'Hay cinco datos que activa si los necesita. Cuatro están en _{settings} › {settings.nav.dokumente} › {invoiceRowDetailTemplateTitle}_; la imagen, en _{settings} › {settings.nav.betrieb}_.',
        },
        { heading: 'Matrícula y número de pedido' },
        {
          text: '**{invoiceRowDetailEnabledLabel}** pone una línea pequeña debajo de cada vehículo. Si falta la matrícula, pone el final del número de bastidor; los datos vacíos no salen. La línea se puede escribir de otra forma, con los marcadores `{Kennzeichen}` y `{AuftragsNr}`.',
        },
        { heading: 'Tipo de daño' },
        {
          text: '**{invoiceShowDamageTypeLabel}** escribe debajo del centro de coste de qué se trataba: granizo, aparcamiento o las dos cosas.',
        },
        { heading: 'De dónde sale el precio {new:4.27}' },
        {
          text: '**{invoiceRowFiguresLabel}** muestra debajo de cada vehículo de qué se compone su importe:',
        },
        {
          list: [
            'los AW de desabollado y de desmontaje/montaje',
            'las tarifas fijas del vehículo de la lista alemana de AW, o la preparación en la tarifa austriaca',
            'la tarifa por hora, el material de consumo y, al final, el descuento del cliente',
          ],
        },
        {
          text: 'Todo junto da el importe de la línea. Lo que un informe no tiene no sale. Para las facturas a contratantes hay una opción propia, **{invoiceRowFiguresSubLabel}**.',
        },
        { heading: 'El descuento del cliente {new:4.27}' },
        {
          text: '**{invoiceShowDiscountLabel}** muestra debajo de cada vehículo el importe antes del descuento y el descuento con su porcentaje. Así se aclara también quien conoce el informe para el seguro. No cambian ni el importe facturado, ni el total, ni el impuesto, ni la sección de pago QR. Si la factura ya muestra de dónde sale el precio, el descuento solo está allí.',
        },
        { heading: 'Un sello o publicidad' },
        {
          text: 'En **{certImageTitle}**, suba una imagen JPG o PNG. Sale abajo a la derecha en la factura. Con el control deslizante la hace más grande o más pequeña; al principio tiene 100 píxeles de alto como máximo. **{invoicePreview}** muestra la factura terminada.',
        },
        {
          warning:
            'Las facturas a aseguradoras y las notas de crédito no llevan nunca detalles del precio ni descuentos; las facturas a contratantes, nunca el descuento del cliente. Una factura emitida conserva sus cifras.',
        },
      ],
    },
    'settings-team': {
      title: 'Añadir técnicos y fijar su remuneración',
      search:
        'técnico técnicos empleado empleados trabajador nuevo empleado equipo añadir sueldo salario remuneración porcentaje comisión tarifa por hora desmontaje/montaje desmontaje el cliente desmonta él mismo estrella predeterminado subcontratistas activar',
      content: [
        {
          text: 'Añada a cada persona una sola vez en _{settings} › {settings.nav.team}_. En el trabajo la elige después con un clic.',
        },
        { heading: 'Las dos listas' },
        {
          facts: [
            [
              '{technikerliste}',
              'Quien saca las abolladuras. **{technikerPayoutPctLabel}** es la parte del valor del trabajo que recibe, sin impuesto. Escriba 100 si lo recibe todo; con el campo vacío, los análisis solo muestran una raya.',
            ],
            [
              '{demontageTechnikerliste}',
              'Quien desmonta piezas y las vuelve a montar. Muchas veces es el propio cliente; por eso ya está en la lista. Aquí hay, además de la parte, una tarifa por hora. La remuneración es AW × tarifa × parte; 10 AW son una hora. Si la parte está vacía, vale 100 %.',
            ],
          ],
        },
        {
          text: 'Con la estrella {icon:standard} deja a una persona de la segunda lista como predeterminada. Sale en el PDF si en el trabajo no se ha elegido a nadie.',
        },
        { heading: '{subcontractorEnabledLabel}' },
        {
          text: 'Actívela si da trabajos a otras empresas o los recibe de ellas. Solo entonces existen la pestaña en {addressBook}, la asignación y las órdenes de trabajo. La **{subDefaultAwRateLabel}** ya viene puesta después en cada asignación nueva.',
        },
        {
          tip: 'Lo que alguien ha ganado en el último mes lo muestra {analytics}. Más sobre esto: «{article:analytics-team}».',
        },
      ],
    },
    'settings-swiss-hail-currency': {
      title: 'Facturar daños por granizo en francos',
      search:
        'francos chf euros eur tabla suiza vffs zúrich zürich granizo trabajar en suiza frontera transfronterizo empresa alemana empresa austriaca moneda de facturación cambiar moneda no puedo hacer factura conjunta',
      content: [
        {
          text: 'Una empresa de Alemania, Austria, Bélgica, los Países Bajos o Italia puede anotar y facturar en francos los trabajos con una tabla suiza de granizo. Son {figure:vffs} y {figure:zurich}.',
        },
        {
          text: 'Para ello, elija los francos (CHF) en _{settings} › {settings.nav.hagelschaden}_, en **{swissHailCurrencyLabel}**. Todas las demás tablas siguen en euros. En Suiza y en Australia no existe este ajuste.',
        },
        {
          facts: [
            [
              'Tarifa',
              'Su tarifa de desabollado vale en estos trabajos como importe en francos; no se convierte nada. Si necesita otra, póngala en el cliente o en el trabajo.',
            ],
            [
              'Precio fijo o a mano',
              'También los trabajos sin número de abolladuras siguen la tabla elegida.',
            ],
            [
              'Trabajos que ya existen',
              'Cambian de moneda en cuanto los vuelve a guardar. A los euros se vuelve igual.',
            ],
            [
              '{awListProfileName} {new:4.27}',
              'Se factura siempre en euros, también desde una empresa suiza. Las tablas {austrianProfileLabel} y {upexProfileName} siguen en la moneda de su empresa.',
            ],
            ['Documentos enviados', 'Las facturas y los informes enviados conservan su moneda.'],
          ],
        },
        {
          tip: 'Una factura solo tiene una moneda. Si selecciona juntos trabajos en francos y en euros, Zelvano dice que con ellos no puede hacer una factura conjunta.',
        },
      ],
    },
    'settings-update-check': {
      title: 'Actualizar Zelvano',
      search:
        'actualización actualizar update versión nueva descargar instalar reiniciar apk tableta permiso novedades qué versión tengo sin internet bloqueado no se actualiza falla la actualización copia antes de actualizar se queda colgado se ha quedado parado tarda mucho omitir onedrive carpeta de descargas',
      content: [
        {
          text: 'Cuando hay una versión nueva, aparece abajo a la derecha una pequeña tarjeta. No se instala nada sin su permiso.',
        },
        { heading: 'Cómo se actualiza' },
        {
          steps: [
            'En la tarjeta, pulse **{updaterDownloadButton}**. Mientras tanto puede seguir trabajando.',
            'Pulse **{updaterInstallButton}** en cuanto la tarjeta lo ofrezca. En el ordenador, Zelvano se abre enseguida en la versión nueva, en el punto donde estaba. En la tableta, Android pregunta la primera vez si Zelvano puede instalar algo: permítalo.',
          ],
        },
        {
          text: 'Su versión está en _{settings} › {settings.nav.support} › {updaterTitle}_; **{updaterCheckButton}** busca una nueva en el momento. Si no hay internet o la dirección está bloqueada, no aparece ninguna tarjeta y usted sigue trabajando como siempre.',
        },
        { heading: 'La copia antes de actualizar' },
        {
          text: 'Primero, Zelvano guarda sus datos fuera de la carpeta de trabajo. En el ordenador es la carpeta `Zelvano Backups`, en sus documentos.',
        },
        {
          text: '{new:4.27} Otra carpeta se elige en _{settings} › {settings.nav.speicher} › {preUpdateBackupTitle}_. Solo vale para este dispositivo. Si en ese momento no se puede guardar allí, la copia va a la carpeta habitual y, si hace falta, a las descargas. Zelvano le dice entonces dónde está.',
        },
        {
          text: 'En cada carpeta se quedan las últimas {figure:backupsBeforeUpdates} copias completas y las últimas {figure:backupsBeforeUpdates} sin fotos, también si varios dispositivos guardan allí. En las descargas, Zelvano no borra nunca nada. El nombre del archivo lleva el día, la hora y la versión anterior, por ejemplo `2026-03-14--081500--pre-update-v4.26.63.zip`.',
        },
        {
          text: 'Si la copia completa no se consigue, se hace una sin fotos; su nombre termina en `--daten`. Si tampoco se consigue, Zelvano pregunta si quiere actualizar de todos modos.',
        },
        {
          text: 'Una ventana muestra cuánto tiempo lleva la copia. Si se queda parada, pulse **{preUpdateBackupSkipButton}** y decida si sigue sin ella. Casi siempre es que OneDrive ha desviado la carpeta habitual. En ese caso hay un aviso en la pestaña {settings.nav.speicher}; elija allí una carpeta que solo esté en este ordenador.',
        },
        {
          tip: 'Una copia se recupera arriba en la ventana con {icon:backup} › **{backupRestoreButton}**.',
        },
      ],
    },
    'settings-support': {
      title: 'Pedir ayuda al soporte',
      search:
        'soporte ayuda necesito ayuda informar de un problema error fallo no funciona va lento se cuelga se cierra teléfono de ayuda desarrolladores fabricante contactar escribir diagnóstico informe de diagnóstico registro log fotos huérfanas script de mantenimiento',
      content: [
        {
          text: 'En _{settings} › {settings.nav.support}_ ve si algo va mal y escribe al soporte.',
        },
        {
          facts: [
            ['{updaterTitle}', 'Su versión y si hay una nueva.'],
            [
              '{diagnoseTitle}',
              'Versión, tipo de dispositivo, región, número de entradas, carpeta de trabajo con la última sincronización, espacio y fotos sin informe. El {green:verde} significa bien; el amarillo es un aviso; el {red:rojo}, un error. Un clic en un aviso le lleva a donde se soluciona.',
            ],
            [
              '{supportContactTitle}',
              'Abre un correo al soporte con el informe de diagnóstico adjunto. En un ordenador con Windows se añade el registro del programa de los últimos días. El asunto y el texto se pueden cambiar.',
            ],
            [
              '{supportScriptTitle}',
              'Solo si el soporte le envía un archivo que corrige un error: ábralo aquí.',
            ],
          ],
        },
        {
          warning:
            'El informe y el registro solo contienen datos técnicos, por ejemplo versión, espacio, tablas, avisos y errores. De sus clientes y trabajos no llevan nada. Escriba, por tanto, de qué informe se trata.',
        },
      ],
    },
    'settings-privacy': {
      title: 'Protección de datos: qué derechos tiene',
      search:
        'protección de datos privacidad rgpd lopd lopdgdd ley de protección de datos política de privacidad acceso supresión borrar mis datos oposición datos personales derechos quién ve mis datos',
      content: [
        {
          text: 'Puede pedir **acceso** a sus datos personales, hacer que se **borren** y **oponerse** a su uso.',
        },
        { text: 'Para ello, escriba al fabricante un {link:privacyMail:correo}.' },
        {
          text: 'Sus trabajos, facturas y clientes están en sus dispositivos y en su carpeta de trabajo. Qué envía Zelvano, cuándo y adónde está abajo en la ventana, en **{footerDatenschutz}**.',
        },
        { tip: 'La {link:privacy:política de privacidad completa} está también en internet.' },
      ],
    },
  },
})
