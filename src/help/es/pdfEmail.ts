/*
 * Supplies the Spanish help text for setting up a mailbox and sending mail, for the kinds of PDF
 * document, and for printing. It is data only: one nested object goes through `translateSection`,
 * and the result is exported under the same name as its German counterpart. The German section
 * comes in through `import type`, so it lends its shape to the compile step and this import leaves
 * nothing behind at run time. Button names, field labels and figures mostly appear as brace tokens
 * instead of Spanish words, and nothing here resolves them, so they have to reach
 * `translateSection` exactly as written.
 */
import { translateSection } from '../articleTexts'
import type { pdfEmail as german } from '../de/pdfEmail'

/**
 * The empty first call fixes the German type by hand, the second takes the Spanish object. Article
 * keys such as `pdf-print` are ids and stay untranslated. `search` is a loose word list, so
 * everyday variants like "imprimo" belong there. Blocks in `content` are flat and ordered: a
 * `heading` is an entry of its own, so moving a block past one puts it under another topic. Both
 * `{Vorname}` and `{save}` use braces, but the backticks mark the first as something the user
 * types into a template; keep its German spelling and its backticks, or the instruction no longer
 * shows what to type.
 */
export const pdfEmail = translateSection<typeof german>()({
  title: 'PDF, impresión y correo',
  articles: {
    'pdf-email-send': {
      title: 'Configurar el correo y enviar',
      search:
        'correo electrónico correo e-mail email mail enviar configurar buzón cuenta smtp servidor puerto contraseña contraseña de aplicación gmail gmx outlook hotmail microsoft 365 yahoo icloud t-online bluewin swisscom sunrise hispeed probar conexión certificado autofirmado conexión interrumpida error no se envía el correo no sale no funciona no llega adjunto demasiado grande dirección de respuesta remitente destinatario asunto plantilla saludo tutear tuteo tú usted',
      content: [
        {
          text: 'Lo mejor es que Zelvano envíe desde su propio buzón. Se configura una sola vez, en cuatro pasos.',
        },
        {
          facts: [
            [
              '{smtpSectionTitle} (recomendado)',
              'El cliente ve como remitente el correo de su empresa. Con **{imapCopyToSent}** queda una copia en su buzón.',
            ],
            [
              'Servicio de envío',
              'No hay que configurar nada. El remitente no es entonces su buzón, pero las respuestas de los clientes llegan al correo de su empresa. Si no está disponible, Zelvano le pide los datos de su buzón al enviar.',
            ],
          ],
        },
        {
          note: 'En la tableta, en **{androidEmailModeTitle}**, elija también si envía Zelvano o si se abre su aplicación de correo.',
        },
        { heading: 'Configurar el buzón' },
        {
          steps: [
            'Abra _{settings} › {settings.nav.email}_ y marque **{smtpEnabled}**.',
            'Escriba el correo de su empresa en **{smtpUser}**. Con los proveedores conocidos, el servidor se rellena solo; **{smtpProviderAutoSetup}** recupera estos datos si los ha cambiado.',
            'Escriba la **{smtpPass}**. La mayoría de los proveedores pide una contraseña de aplicación propia.',
            'Pulse **{smtpTestConnection}**. Si no funciona a la primera, Zelvano prueba las demás configuraciones habituales y pregunta si las conserva. Cuando ponga «{smtpTestSuccess}», pulse **{save}**.',
          ],
        },
        {
          note: 'Se reconocen automáticamente {figure:mailProviders}. Con los demás, escriba el servidor que le indique su proveedor.',
        },
        {
          tip: 'La contraseña de aplicación se crea en la página del proveedor y solo vale para Zelvano. Hace falta con {figure:mailProvidersWithHint}. Con {figure:mailProvidersToOpen}, permita además en el correo web el acceso de otros programas. En cuanto Zelvano reconoce al proveedor, le indica dónde se hace.',
        },
        {
          note: '**{smtpReplyToLabel}**: si quiere que los clientes respondan a otra dirección, escríbala aquí. Si el campo está vacío, responden al remitente. {new:4.27}',
        },
        { heading: 'Si se rechaza el certificado' },
        {
          text: 'Zelvano comprueba que habla de verdad con su servidor de correo. Casi solo falla con un servidor propio que ha emitido él mismo su certificado o al que se accede por la dirección IP. La prueba de conexión se lo dice.',
        },
        {
          tip: '**{smtpTlsInsecureLabel}** lo soluciona, pero úselo solo con su propio servidor. Si no, un extraño podría leer su contraseña.',
        },
        { heading: 'Si la conexión se corta al enviar' },
        {
          text: 'En ese caso, casi siempre sus ajustes son correctos. La culpa suele ser de un antivirus que revisa el correo, del cortafuegos del router, de una VPN o de un fallo breve.',
        },
        {
          steps: [
            'Envíe el correo otra vez.',
            'Si no sale, reparta los adjuntos en dos correos.',
            'Si tampoco así, revise el antivirus y el cortafuegos, o use otra red, por ejemplo el punto de acceso del móvil. Cuando el correo sale, Zelvano lo dice.',
          ],
        },
        {
          note: 'La última línea del mensaje de error, «{emailErrorTechnicalDetail}», es para el soporte.',
        },
        { heading: 'Enviar un correo' },
        {
          text: 'Antes de cada envío se abre la **{emailPreviewTitle}**. Allí cambia el destinatario, el asunto y el texto, y marca qué PDF se adjuntan. Si el cliente tiene varias direcciones, elíjalas con las casillas; lo que marque pasa al campo **{emailPreviewTo}**. Las facturas van al **{billingEmail}**, si lo hay.',
        },
        {
          text: '**{emailPreviewSend}** envía el correo. La factura pasa a **{statusRechnungZugestellt}**, y el **{historie}** dice el día y el destinatario.',
        },
        {
          tip: 'Si los adjuntos son muy grandes, la vista previa avisa. Quite alguno o envíe dos correos.',
        },
        { heading: 'De tú o de usted {new:4.27}' },
        {
          text: 'Marque **{perDu}** en la ficha del cliente, en {addressBook}, y Zelvano le propone los correos con tuteo. Debajo del texto de la vista previa puede cambiar siempre entre **{emailToneFormal}** y **{emailToneInformal}**. Si ya ha cambiado el texto, Zelvano pregunta antes de sustituirlo. También le ofrece recordar su elección para ese cliente.',
        },
        {
          text: 'Los textos de las dos formas están en _{settings} › {settings.nav.email} › {emailVorlagenSection}_; con **{emailToneEditLabel}** pasa de una a otra. El tuteo solo existe en alemán y en neerlandés, y no en Australia. En los demás idiomas no aparece la elección.',
        },
        {
          text: 'En **{emailPerDuLabel}** escribe el **{emailAnredeDuLabel}**. `{Vorname}` se convierte en el nombre de pila y desaparece si no hay ninguno; la vista previa de debajo muestra los dos casos. Si desactiva allí el tuteo, su empresa trata a todos de usted.',
        },
        {
          warning:
            'Los documentos tratan siempre de usted. Un PDF se archiva, se reenvía y lo leen otras personas.',
        },
      ],
    },
    'pdf-types': {
      title: 'Qué documentos hay en PDF',
      search:
        'pdf documentos tipos presupuesto informe de trabajo informe de daños de aparcamiento factura factura de anulación nota de crédito recibo declaración de cesión confirmación del cliente acta de entrega contrato de alquiler carta de presentación orden de trabajo liquidación sub factura qr código qr sección de pago iban falta el qr versión para el seguro sin descuento',
      content: [
        {
          text: 'Cada documento sale como un PDF terminado. Cuáles hay depende de cómo vaya el trabajo y de su país.',
        },
        {
          facts: [
            ['{kostenvoranschlag}', 'Lo que va a costar la reparación.'],
            [
              '{arbeitsrapport}',
              'La reparación de un daño por granizo. Es la base de la factura y de lo que se reclama a la aseguradora.',
            ],
            [
              '{parkschadenrapport}',
              'Lo mismo para los daños de aparcamiento, con el cálculo elegido.',
            ],
            ['{rechnung}', 'También como factura corregida, {gutschrift} o {stornorechnungLabel}.'],
            [
              '{quittung}',
              'Confirma un pago sin factura, para clientes que pagan en efectivo o en el acto.',
            ],
            [
              '{abtretungserklaerung}',
              'El cliente cede al taller su derecho de cobro frente a la aseguradora. Firmada.',
            ],
            [
              '{customerApprovalTitle}',
              'El cliente acepta el precio y encarga el trabajo. Firmada.',
            ],
            [
              '{abnahmePdfTitle}',
              'La entrega del coche terminado, con reservas si las hay. Firmada.',
            ],
            ['{mietvertrag}', 'Para el coche de sustitución, en países con contratos de alquiler.'],
            ['{deckblatt}', 'La carta a la aseguradora cuando paga directamente.'],
            ['{workOrderTitle}', 'Lo que tiene que hacer un subcontratista.'],
            ['{subBillingTitle}', 'Lo que recibe por cada trabajo.'],
          ],
        },
        {
          text: 'Solo en Suiza lleva la factura la sección de pago QR con IBAN e importe, para clientes de Suiza y de Liechtenstein. La **{qrSlipEnabledLabel}** tiene que estar activada en _{settings} › {settings.nav.finanzen}_. Además hacen falta un IBAN de Suiza o de Liechtenstein y su dirección completa, con código postal y localidad. Con otro IBAN, la factura sale sin ella.',
        },
        {
          tip: 'Si un trabajo tiene descuento, hay dos versiones: para el cliente, con descuento; para el seguro, sin él. Al descargar, imprimir y enviar, elija cuál.',
        },
      ],
    },
    'pdf-print': {
      title: 'Imprimir un documento',
      search:
        'imprimir impresora imprimo papel ventana de impresión páginas ejemplares imprimir copia no imprime el pdf no se abre demasiado grande demasiadas fotos ctrl+p',
      content: [
        {
          text: 'Cualquier PDF se imprime directamente, sin descargarlo antes.',
        },
        {
          steps: [
            'Abra el menú {icon:menu} en la fila del documento.',
            'Elija {icon:print} **{drucken}**. Zelvano crea el PDF y abre con él la ventana de impresión.',
            'Elija como siempre impresora, páginas y ejemplares. El documento sale por la impresora.',
          ],
        },
        { heading: 'Informes con descuento y copias' },
        {
          text: 'Si un informe tiene descuento, elija primero la versión para **{variantKunde}** o **{variantVersicherung}**. Si la hoja no debe pasar por el documento original, elija en el menú **{kopieAction}** la entrada **{druckenAlsKopie}**. Entonces lleva la marca «{pdfKopieWatermark}».',
        },
        { heading: 'Desde la vista previa' },
        {
          text: 'Todas las vistas previas tienen también abajo el botón {icon:print} **{drucken}**: las facturas, la declaración de cesión, la confirmación del cliente y los papeles para la aseguradora.',
        },
        {
          tip: 'Si no pasa nada o el PDF no se puede crear, casi siempre el documento es demasiado grande o el servicio de PDF no ha respondido un momento. Inténtelo otra vez o quite algunas fotos.',
        },
      ],
    },
  },
})
