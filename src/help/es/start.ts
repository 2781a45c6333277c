/*
 * Supplies the Spanish wording for the introductory help: finding the way around, first setup, the
 * route from a job to payment, several companies, demo data and regions. The whole text is one
 * object literal passed to translateSection, with the German section used purely as a type, so
 * nothing from the German module is loaded at runtime through this import. Each article pairs a
 * title and a string of search words with an ordered list of content blocks. The blocks build on
 * one another, so headings, steps and warnings have to stay in their sequence. Nothing here
 * computes or holds changing state.
 */
import { translateSection } from '../articleTexts'
import type { start as german } from '../de/start'

/**
 * The empty second pair of parentheses is needed because TypeScript cannot infer some type
 * arguments while others are given: the first call fixes the German type, the second takes the
 * literal. Article ids are keys, not wording; start-setup links to start-demo through
 * {article:start-demo}, so renaming one means changing both. Leave names inside braces
 * untranslated, but translate display text such as rojo in {red:rojo}. Numbers in the prose depend
 * on the lists: seven setup steps, ten steps to payment, eleven settings tabs. Adding a step to
 * start-first-job means changing its introduction and heading too. Search strings also hold
 * synonyms missing from the article, such as holanda.
 */
export const start = translateSection<typeof german>()({
  title: 'Primeros pasos',
  articles: {
    'start-orientation': {
      title: 'Cómo está organizado Zelvano',
      search:
        'estructura resumen vista general orientación soy nuevo por dónde empiezo empezar primeros pasos introducción conocer dónde está dónde encuentro menú cabecera barra de arriba iconos símbolos botones logotipo página de inicio pantalla principal panel vistas pestañas icono rojo trabajo nuevo volver atrás',
      content: [
        {
          text: 'En la parte superior de la ventana empieza trabajos, cambia de vista y abre las herramientas. Debajo está lo que tiene entre manos.',
        },
        { heading: 'Las cuatro vistas' },
        {
          facts: [
            [
              '{dashboard}',
              'Lo que hay que hacer hoy. Aquí empieza el día, y un clic en el logotipo le trae de vuelta desde cualquier sitio.',
            ],
            [
              'Trabajo',
              'Aquí anota el cliente, el vehículo y los daños. La vista se abre con un trabajo nuevo y con cada clic en uno guardado.',
            ],
            [
              'Listas',
              'Cada tipo de documento tiene su pestaña debajo del logotipo: {kostenvoranschlaege}, {arbeitsrapporte}, {rechnungen} y otras.',
            ],
            [
              '{analytics}',
              'Los ingresos, los importes pendientes y el trabajo del equipo en cifras.',
            ],
          ],
        },
        { heading: 'Empezar un trabajo' },
        {
          text: 'Junto al logotipo hay siempre dos botones: **{newHagelAuftrag}** y **{newParkschadenAuftrag}**.',
        },
        { heading: 'Los iconos de arriba a la derecha' },
        {
          legend: {
            addressBook: '**{addressBook}**: clientes, aseguradoras y socios.',
            backup: '**{backupMenu}**: guardar todos los datos y recuperarlos.',
            settings:
              '**{settings}**: todo lo que puede adaptar, en once pestañas: {settings.nav.betrieb}, {settings.nav.finanzen}, {settings.nav.hagelschaden}, {settings.nav.parkschaden}, {settings.nav.mietfahrzeug}, {settings.nav.dokumente}, {settings.nav.email}, {settings.nav.team}, {settings.nav.anwendung}, {settings.nav.speicher} y {settings.nav.support}.',
            mail: '**{email}**: si Zelvano puede enviar desde su buzón. En {red:rojo}, todavía no está configurado; un clic le lleva allí. Si ya lo está, un clic comprueba la conexión.',
            folderMissing:
              '**{autoSaveTitle}**: este icono es siempre {red:rojo} y solo aparece cuando falta algo. O no hay carpeta elegida, o Zelvano no puede entrar en ella. Un clic lo soluciona.',
          },
        },
        {
          text: 'También están {icon:search} para buscar en todo y {icon:language} para el idioma. En el móvil y en una ventana estrecha, la mayoría de estos iconos están en el menú {icon:headerMenu}.',
        },
        {
          tip: 'Esta ayuda también tiene un buscador arriba. Basta con una palabra, por ejemplo «recordatorio».',
        },
      ],
    },
    'start-setup': {
      title: 'Preparar Zelvano para su empresa',
      search:
        'configurar configuración instalación empezar de cero empresa dirección subir logotipo tarifa por hora impuesto iva nif banco iban factura qr números numeración prefijo correo buzón técnicos carpeta de trabajo dónde se guarda qué configuro primero lista de comprobación',
      content: [
        {
          text: 'Bastan siete pasos en los ajustes. Ábralos arriba a la derecha con {icon:settings}; las pestañas están a la izquierda.',
        },
        {
          steps: [
            '**{settings.nav.betrieb}**: elija primero **{region.label}** e **{settings.nav.language}**. La región determina la moneda, el impuesto y las tablas de tarifas.',
            'En la misma pestaña, escriba la empresa, la dirección y las tarifas por hora, y suba su logotipo.',
            '**{settings.nav.finanzen}**: compruebe el tipo impositivo. Añada su número fiscal y los datos bancarios. La sección de pago QR solo existe con un IBAN de Suiza o de Liechtenstein.',
            '**{settings.nav.dokumente}**: fije el prefijo y el próximo número de cada tipo de documento.',
            '**{settings.nav.email}**: marque **{smtpEnabled}** y escriba el correo de su empresa y la contraseña. Con los proveedores conocidos, Zelvano rellena por usted el servidor, el puerto y el servidor IMAP.',
            '**{settings.nav.team}**: añada a sus técnicos.',
            '**{settings.nav.speicher}**: elija la **{autoSaveTitle}** para fotos, PDF y copias de seguridad, y pulse **{save}**. Cuando todo está listo, ya no queda ningún icono rojo arriba a la derecha.',
          ],
        },
        {
          warning:
            'Fije la región, los prefijos y los números antes del primer documento. Lo que ya se ha emitido conserva su número y su tipo impositivo.',
        },
        {
          tip: '¿Prefiere practicar antes? Con los datos de demostración lo hace sin riesgo: «{article:start-demo}».',
        },
      ],
    },
    'start-first-job': {
      title: 'Del primer trabajo al cobro',
      search:
        'proceso primer trabajo instrucciones paso a paso cómo se hace presupuesto oferta informe de trabajo diferencia aceptado aceptar convertir estado nuevo en curso terminado factura recibo efectivo tarjeta pago pagado foto guardar número el cliente paga en el acto',
      content: [
        {
          text: 'Diez pasos llevan del formulario vacío al dinero. Antes, decida con qué documento empieza.',
        },
        { heading: '¿{kostenvoranschlag} o {arbeitsrapport}?' },
        {
          facts: [
            [
              '{kostenvoranschlag}',
              'Todavía no se ha reparado nada; el cliente quiere saber el precio. Si dice que sí, pase el documento a **{statusAkzeptiert}**. Se convierte en un informe de trabajo con el estado **{statusNeu}** y un número nuevo.',
            ],
            ['{arbeitsrapport}', 'La reparación está acordada. De él sale la factura o el recibo.'],
          ],
        },
        { heading: 'En diez pasos hasta el dinero' },
        {
          steps: [
            'Pulse arriba **{newHagelAuftrag}** o **{newParkschadenAuftrag}**. Si la reparación ya está acordada, elija directamente **{arbeitsrapport}** en **{documentType}**.',
            'Traiga al cliente con **{selectFromAddressBook}** o escríbalo en **{newPrivateCustomer}**.',
            'Anote el vehículo. Si paga una aseguradora, rellene también **{insurance}** y **{schadenNr}**.',
            'Anote los daños. El total de abajo se calcula al momento.',
            'Añada fotos {icon:camera} y pulse **{save}**. Ahora el trabajo recibe su número.',
            'Cuando empiece la reparación, pase el informe a **{statusInArbeit}** en la lista. Para ello, pulse el círculo al principio de la fila.',
            'Cuando el coche esté listo, páselo a **{statusErledigt}**. A partir de ahí puede hacer la factura o el recibo.',
            'Mire el PDF {icon:preview} o envíeselo al cliente {icon:mail}.',
            'Pulse **{createInvoice}** {icon:invoice}. Si el cliente paga en el acto, en efectivo, con tarjeta o con TWINT, elija en su lugar **{quittungSubmenuLabel}** en el menú {icon:menu}.',
            'Cuando llegue el dinero de la factura, elija **{paymentReceivedAction}** en su menú {icon:menu}. Si está todo pagado, lleva el distintivo {mark:paid}.',
          ],
        },
        {
          warning:
            'Un trabajo termina con una factura o con un recibo, nunca con los dos. Si no, cobra dos veces.',
        },
        {
          tip: 'Cada vez que guarda, Zelvano deja automáticamente el PDF y una copia del trabajo en la carpeta de trabajo.',
        },
      ],
    },
    'start-companies': {
      title: 'Llevar varias empresas en un ordenador',
      search:
        'varias empresas segunda empresa dos empresas otra empresa filial sucursal separar separadas acceso directo escritorio menú inicio perfil cambiar de empresa números mezclados',
      content: [
        {
          text: 'Cada empresa tiene sus propios datos, números y ajustes. Cree otra en _{settings} › {settings.nav.betrieb} › {mehrereBetriebeTitle}_. Zelvano la abre enseguida en su propia ventana y le crea accesos directos en el escritorio y en el menú Inicio. Esto solo se puede hacer en el ordenador, no en la tableta ni en el navegador.',
        },
        {
          warning:
            'Elija una carpeta de trabajo distinta para cada empresa. Si dos comparten la misma, se mezclan sus números y sus clientes.',
        },
      ],
    },
    'start-demo': {
      title: 'Practicar con datos de demostración',
      search:
        'demo datos de demostración datos de ejemplo datos de prueba practicar probar ensayar conocer formación aprender empresa ficticia cargar quitar borrar eliminar empezar vacío recuperar mis datos',
      content: [
        {
          text: 'Con una empresa inventada puede probarlo todo sin que ningún cliente real se entere.',
        },
        { heading: 'Qué recibe' },
        {
          text: 'Clientes, aseguradoras y subcontratistas, además de presupuestos, informes de trabajo, recibos y facturas. Están en plena vida: recién creados, enviados, pagados, reclamados o anulados. Todo está calculado con las tarifas y los impuestos de la región elegida.',
        },
        { heading: 'Cómo cargar los datos de demostración' },
        {
          steps: [
            'Abra {icon:settings} _{settings} › {settings.nav.speicher} › {demoLoaderTitle}_. Necesita una carpeta de trabajo vacía.',
            'Elija la **{demoLoaderRegionLabel}** y escriba [{figure:demoPhrase}].',
            'Pulse **{demoLoaderButton}**. Zelvano elimina primero los informes, las facturas y los clientes de este dispositivo. Si son suyos, antes hace una copia y pregunta otra vez. En unos segundos le recibe el {dashboard} de la empresa de demostración.',
          ],
        },
        {
          note: 'La primera vez que abre Zelvano es aún más rápido: debajo de la región está **{welcomeLoadDemo}**.',
        },
        { heading: 'Cómo deshacerse de ellos' },
        {
          text: 'Abra **{resetDataTitle}** en la misma pestaña, escriba [{figure:resetPhrase}] y pulse **{resetDataButton}**. Zelvano empieza después vacío. Los PDF y las fotos se quedan en la carpeta de trabajo si desmarca **{resetDataAlsoEraseFolder}**.',
        },
        {
          text: 'Si antes tenía datos propios, elija en su lugar {icon:backup} › **{backupRestoreButton}**. Zelvano quita los datos de demostración y recupera su copia.',
        },
        {
          warning:
            'No cargue nunca datos de demostración donde lleva trabajos reales. Estos desaparecen del dispositivo y solo vuelven desde la copia de seguridad.',
        },
      ],
    },
    'start-regions': {
      title: 'Región, idioma y moneda',
      search:
        'región país suiza alemania austria bélgica países bajos holanda italia australia moneda francos euros dólares tipo impositivo iva gst factura qr idioma lengua cambiar idioma inglés francés italiano alemán español idioma de los documentos pdf en otro idioma factura en francés el cliente no habla español globo terráqueo',
      content: [
        {
          text: 'La región determina la moneda, el impuesto, las tablas de tarifas y los tipos de documento. El idioma lo elige aparte: uno para usted y otro para sus clientes.',
        },
        { heading: 'Qué fija la región' },
        {
          facts: [
            [
              '{region.switzerland}',
              'CHF, impuesto del {figure:vatCH}, sección de pago QR en la factura',
            ],
            ['{region.germany}', 'EUR, {figure:vatDE}'],
            ['{region.austria}', 'EUR, {figure:vatAT}'],
            ['{region.belgium}', 'EUR, {figure:vatBE}'],
            ['{region.netherlands}', 'EUR, {figure:vatNL}'],
            ['{region.italy}', 'EUR, {figure:vatIT}'],
            ['{region.australia}', 'AUD, {figure:vatAU} de GST'],
          ],
        },
        {
          text: 'La región se elige en _{settings} › {settings.nav.betrieb}_. La sección de pago QR solo existe en Suiza, y solo con un IBAN de Suiza o de Liechtenstein.',
        },
        {
          warning:
            'Si cambia de región más adelante, solo vale para los documentos nuevos. Si ya hay alguno, Zelvano pregunta antes.',
        },
        { heading: 'El idioma de la aplicación' },
        {
          text: 'Está justo al lado de la región. Puede elegir entre {figure:languages}; en Australia, solo inglés.',
        },
        { heading: 'El idioma de sus documentos' },
        {
          text: '{new:4.27} Los PDF y los correos pueden ir en otro idioma que la aplicación. Pulse {icon:language} junto al buscador: la ventana pregunta por el idioma de la aplicación y, aparte, por el de **{languageQuickDocs}**. Lo mismo encuentra como **{docLangTitle}** en _{settings} › {settings.nav.betrieb}_.',
        },
        {
          text: 'Al principio es el idioma de la aplicación. Solo hay una excepción: si la primera vez abre Zelvano en un idioma que no es el habitual de su país, a los clientes se les escribe en el habitual. Si más tarde la aplicación cambia de idioma, los documentos conservan el suyo. Si deben seguirla, elija **{docLangAuto}**.',
        },
        {
          warning:
            'Sus propias plantillas de correo y sus textos de factura solo valen en el idioma en que los escribió. En documentos en otro idioma, Zelvano usa sus propios textos. Solo las condiciones de alquiler salen siempre tal como usted las escribió.',
        },
        {
          warning:
            'Los nombres ya preparados que se eligen con un clic los traduce Zelvano: piezas dañadas, desmontaje/montaje y servicios externos. Lo que usted mismo ha escrito o cambiado de nombre se queda como está.',
        },
        {
          text: 'Si trabaja para un contratante, vale su idioma. Zelvano lo lee en el archivo del trabajo; si no es correcto, cámbielo en su ficha, en {addressBook}.',
        },
      ],
    },
  },
})
