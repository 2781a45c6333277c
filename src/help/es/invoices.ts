/*
 * Holds the Spanish wording of the invoice help section, following an invoice from creation out of
 * one job, several jobs or none, through its states and numbering, to correction, credit,
 * cancellation and copies. As in the insurance section, a single literal passes through
 * translateSection when the module loads, with the German section serving only as a type. The
 * articles lean on each other: the rules on when an invoice may be changed, deleted or cancelled
 * appear in several of them, worded for different questions. A change to one such rule therefore
 * has to be carried through the status, numbering, country, credit and cancellation texts
 * together.
 */
import { translateSection } from '../articleTexts'
import type { invoices as german } from '../de/invoices'

/**
 * The keys invoices-cancel and invoices-credit are also link targets: the country article names
 * them in {article:...} tokens inside plain strings, so renaming a key means editing those strings
 * too. Each facts entry is a pair, label first and explanation second, and swapping them would
 * still type-check as two strings. The list in invoices-copy finishes the sentence that ends in
 * "si", which is why its items start in lower case and carry their own commas. In invoiceFlow the
 * property names are fixed identifiers, and only the caption is Spanish text; the states come from
 * the same tokens that the facts below explain.
 */
export const invoices = translateSection<typeof german>()({
  title: '{rechnungen}',
  articles: {
    'invoices-create': {
      title: 'Facturar un trabajo',
      search:
        'crear factura hacer factura hacer una factura facturar trabajo cobrar trabajo informe a factura factura nueva dirección de facturación importe neto iva descuento moneda listo terminado marca verde',
      content: [
        {
          text: 'Cualquier trabajo terminado se convierte en factura con dos clics. La factura toma todos los datos del trabajo.',
        },
        {
          steps: [
            'Abra la pestaña **{arbeitsrapporte}** y pase el ratón por la fila del trabajo. En el móvil, manténgala pulsada.',
            'Pulse {icon:invoice} **{createInvoice}**. Si el trabajo no está terminado todavía, la entrada está en el menú {icon:menu}.',
            'Confirme con **{invoiceCreateConfirmConfirm}**. Si a la factura le falta algo, la pregunta lo dice y le lleva hasta allí.',
            'Aparece la factura con su número. Con **{emailSenden}** le llega al cliente. Ahora la encuentra en la pestaña **{rechnungen}**, y el trabajo está en **{statusErledigt}**.',
          ],
        },
        {
          note: '**{invoiceCreateConfirmDontAskAgain}** quita la pregunta para siempre en este dispositivo.',
        },
        { heading: 'Qué toma la factura del trabajo' },
        {
          facts: [
            ['{kunde}', 'Nombre y dirección. Si tiene {billingAddress} propia, vale esa.'],
            ['{fahrzeug}', 'Marca y modelo.'],
            [
              '{datum}',
              'La fecha de reparación o, si no la hay, la del documento, y el número de informe.',
            ],
            [
              '{betrag}',
              'El total después del descuento, como importe neto. El impuesto se suma aparte.',
            ],
            [
              'Impuesto',
              'El tipo de _{settings} › {settings.nav.finanzen}_. Para clientes en el extranjero se aplican automáticamente las reglas correctas.',
            ],
            ['{currency}', 'La moneda del trabajo.'],
          ],
        },
        {
          tip: 'La factura sigue unida al trabajo. Si cambia allí un precio, la factura lo sigue mientras no esté bloqueada. El distintivo {mark:billed} en la fila del trabajo lleva a ella.',
        },
      ],
    },
    'invoices-batch': {
      title: 'Poner varios trabajos en una factura',
      search:
        'factura conjunta varios trabajos una factura facturar juntos agrupar tres coches una factura factura mensual flota empresa mismo cliente contratante factura sub aviso de finalización monedas distintas varios coches',
      content: [
        {
          text: 'Marque todos los trabajos de un cliente y haga con ellos una factura conjunta.',
        },
        {
          steps: [
            'En la pestaña **{arbeitsrapporte}**, marque a la izquierda al menos dos trabajos del mismo cliente. En el móvil, mantenga pulsada la primera fila y toque después las demás.',
            'Pulse abajo, en la barra oscura, {icon:invoice} **{batchInvoiceTooltip}**. La cifra dice cuántos son.',
            'Aparece la factura: un solo número y una línea por trabajo con fecha, vehículo, número de informe e importe, primero el más reciente.',
          ],
        },
        { heading: 'Qué puede ir junto en una factura' },
        {
          facts: [
            ['El mismo cliente', 'Si no, no se crea ninguna factura y un mensaje dice por qué.'],
            ['Sin facturar', 'Ninguno de los trabajos está ya en una factura o en un recibo.'],
            ['Una sola moneda', 'Todos los trabajos se facturan en la misma moneda.'],
          ],
        },
        {
          tip: 'Da igual qué subcontratista haya hecho el trabajo. Solo el cliente tiene que ser el mismo.',
        },
        { heading: 'Si trabaja para un contratante' },
        {
          text: 'También los trabajos de un mismo contratante van así en una factura para él. Cada línea lleva el importe que ha acordado con él. Los avisos de finalización que aún no tiene salen con la factura, un archivo por trabajo. Los trabajos de contratantes distintos no se pueden mezclar.',
        },
        {
          warning:
            'Si los trabajos están en monedas distintas, Zelvano no hace la factura y dice cuáles son. Haga una factura para cada moneda.',
        },
      ],
    },
    'invoices-manual': {
      title: 'Hacer una factura sin trabajo',
      search:
        'factura manual factura libre factura sin trabajo factura a mano vender herramientas servicio repercutir gastos línea posición cantidad precio unitario categoría etiqueta color tipo granizo aparcamiento texto inicial texto final euros francos qr editar',
      content: [
        {
          text: 'Para herramientas, servicios o gastos que repercute, haga la factura a mano. Pulse **{manualInvoiceCreate}** arriba a la derecha en la pestaña **{rechnungen}**.',
        },
        {
          steps: [
            'Escriba el nombre del cliente. Si está en {addressBook}, elíjalo; si no, escriba su dirección. Las empresas del extranjero necesitan también su número de IVA.',
            'Escriba las líneas: **{manualInvoiceColBeschreibung}**, **{manualInvoiceColDatum}**, **{manualInvoiceColMenge}** y **{manualInvoiceColPreis}**. El total se calcula solo; [Enter] empieza la línea siguiente.',
            'Compruebe **{rechnungsdatum}** y **{manualInvoiceCurrency}**. Viene puesta la moneda de su país; para clientes del extranjero puede cambiarla. Aparece en la lista, en el PDF y en los archivos para la contabilidad.',
            'Si quiere que la factura destaque con un color en la lista, despliegue **{invoiceCategoryLabel}** y escriba un nombre. {new:4.27}',
            'Al lado, elija como **{manualInvoiceDamageTypeLabel}** {invoiceDamageTypeHagel} o {invoiceDamageTypePark}, si se trata de un daño. {new:4.27}',
            'Cambie **{manualInvoiceIntroText}** y **{manualInvoiceClosingText}** si los habituales no encajan. El texto final va debajo de los totales. Lo que deje vacío no sale en la factura.',
            'Pulse **{manualInvoiceSubmit}**. La factura tiene enseguida su número y aparece marcada en la lista.',
          ],
        },
        { heading: 'Categoría y tipo' },
        {
          facts: [
            [
              '{invoiceCategoryLabel}',
              'Un nombre que elige usted. Solo está en la lista de facturas, nunca en el PDF ni en los análisis.',
            ],
            [
              'Gestionar las categorías',
              'En _{settings} › {settings.nav.dokumente} › {invoiceCategoryManageTitle}_. Los nombres nuevos valen también para las facturas antiguas. Las categorías eliminadas se quedan en ellas.',
            ],
            [
              '{manualInvoiceDamageTypeLabel}',
              'Con él, el filtro de la lista vuelve a encontrar la factura.',
            ],
            [
              'El tipo en el PDF',
              'Solo aparece si activa **{invoiceShowDamageTypeLabel}** en _{settings} › {settings.nav.dokumente}_.',
            ],
            [
              'Cambiarlos después',
              'En cualquier momento, en el menú {icon:menu} con **{invoiceCategoryTypeChangeTitle}**, también después de enviar o cobrar. El tipo nuevo solo sale en los PDF que se creen a partir de entonces.',
            ],
          ],
        },
        {
          tip: 'El número sale de la misma serie sin huecos que el de todas las facturas, y para el impuesto valen las mismas reglas. En Suiza lleva la sección de pago QR si hay un IBAN de Suiza o de Liechtenstein; con otro IBAN, no la lleva.',
        },
        {
          warning:
            'La factura solo se puede cambiar mientras está en **{statusRechnungErstellt}**, en el menú {icon:menu} con **{bearbeiten}**. Después del primer envío queda bloqueada. A partir de ahí, los errores se corrigen con una nota de crédito o una anulación.',
        },
      ],
    },
    'invoices-status': {
      title: 'Qué dice el estado de una factura',
      search:
        'estado factura creada enviada pagada pagada en parte recordatorio de pago 1.er requerimiento 2.º requerimiento vencida saldada dada de baja anulada proceso cómo va la factura',
      content: [
        {
          text: 'El estado dice dónde está la factura: todavía con usted, con el cliente o pagada. Un clic en él permite elegir otro.',
        },
        {
          invoiceFlow: {
            created: '{statusRechnungErstellt}',
            delivered: '{statusRechnungZugestellt}',
            paid: '{statusRechnungBezahlt}',
            dunning: '{statusZahlungserinnerung}',
            cancelled: '{statusStorniert}',
            caption: 'El camino de una factura',
          },
        },
        {
          facts: [
            [
              '{statusRechnungErstellt}',
              'Tiene su número, pero el cliente aún no la ha recibido. Solo mientras está así se puede cambiar libremente en todos los países.',
            ],
            [
              '{statusRechnungZugestellt}',
              'La tiene el cliente. Zelvano pone este estado automáticamente cuando sale el correo. Si ha impreso la factura, elíjalo a mano.',
            ],
            [
              '{partiallyPaidBadge}',
              'Ha llegado menos dinero del que se pedía. El resto sigue pendiente.',
            ],
            ['{statusRechnungBezahlt}', 'Usted ha confirmado el pago.'],
            [
              '{statusZahlungserinnerung}, {status1Mahnung}, {status2Mahnung}',
              'Los tres niveles cuando el cliente no paga. Si el plazo ha pasado, la fecha y el importe salen además en rojo en la lista.',
            ],
            [
              '{settledBadge}',
              'El resto pendiente se ha dado de baja. Ya no se debe nada y el caso está cerrado.',
            ],
            [
              '{statusStorniert}',
              'Ya no vale, y el motivo queda anotado. La fila sigue en la lista, en gris.',
            ],
          ],
        },
      ],
    },
    'invoices-draft-issue': {
      title: 'Cómo se evitan huecos en los números de factura',
      search:
        'número de factura numeración serie correlativa hueco huecos sin huecos consecutivo falta un número falta número número que falta número libre número repetido duplicado borrador emitir eliminar factura borrar factura dos dispositivos sin conexión sin internet § 14 ustg',
      content: [
        {
          text: 'Cada factura recibe su número al crearse, y ningún número va a dos clientes. Para ello, Zelvano mira en la carpeta de trabajo y lo anota allí, para que ningún otro dispositivo lo use.',
        },
        { heading: 'Borrador' },
        {
          text: 'Solo si la emisión no se ha podido hacer o se ha interrumpido queda un {mark:draft} sin número. Pulse **{issueInvoiceButton}** en su fila y lo recibe.',
        },
        { heading: 'Eliminar una factura' },
        {
          text: 'Una factura que nunca se ha enviado se puede eliminar. Su número queda libre. Si era la última, Zelvano retrocede en la cuenta, también en sus otros dispositivos. Si estaba en medio, le ofrece el número en la próxima factura.',
        },
        {
          text: 'Lo que el cliente ha tenido o pagado queda guardado con su número, también si se anula. Eso incluye todo lo que se ha enviado, impreso, descargado o marcado como entregado, también como copia.',
        },
        { heading: 'Cerrar un hueco' },
        {
          text: 'Si hay un número libre, la próxima factura pregunta: tome el número libre, que es lo recomendado, o el siguiente. **{gapFillNeverAgain}** acaba con la pregunta para ese número.',
        },
        {
          text: 'Los huecos más antiguos solo se ofrecen si activa **{offerExistingInvoiceGapsLabel}** en _{settings} › {settings.nav.dokumente}_. Viene desactivado porque algún cliente podría tener ya ese número.',
        },
        { heading: 'Sin conexión y con varios dispositivos' },
        {
          text: 'Las facturas se crean también sin internet. Si trabajan varios dispositivos juntos, lo mejor es emitirlas con conexión. Si aun así un número sale dos veces, lo verá en rojo encima de la lista de facturas. **{duplicateAssignNewNumber}** lo arregla; si las dos las tiene ya el cliente, use **{duplicateResolveStorno}**.',
        },
        {
          warning:
            'En Alemania, Austria y los demás países de la UE, la serie no puede tener huecos (en Alemania, § 14 UStG). Si ya hay números más recientes, allí una factura no se puede eliminar. Zelvano ofrece anularla.',
        },
      ],
    },
    'invoices-regions': {
      title: 'Hasta cuándo se puede cambiar una factura',
      search:
        'cambiar factura modificar factura editar factura corregir factura factura mal factura incorrecta factura errónea importe equivocado error en la factura bloqueada candado suiza alemania austria australia ue país región matrícula equivocada anular y editar',
      content: [
        {
          text: 'Depende del país y del estado. Cambie el importe en el trabajo y guarde: Zelvano pregunta y adapta la factura.',
        },
        {
          facts: [
            [
              'Suiza, Australia',
              '**{statusRechnungErstellt}**: se cambia libremente. Desde **{statusRechnungZugestellt}** y en cualquier nivel de reclamación: se cambia si confirma la pregunta. La versión que tiene el cliente queda en el **{historie}**.',
            ],
            [
              'Alemania, Austria y resto de la UE',
              '**{statusRechnungErstellt}**: se cambia si confirma la pregunta. Desde **{statusRechnungZugestellt}** y en cualquier nivel de reclamación: solo anularla y emitir otra.',
            ],
            [
              'En todos los países',
              '**{statusRechnungBezahlt}**: bloqueada. Los errores se corrigen con una nota de crédito o una anulación.',
            ],
          ],
        },
        {
          text: 'El candado {icon:lock} junto al estado indica que la factura está bloqueada. Si abre su trabajo, le ofrece **{stornierenUndBearbeiten}**: la factura se anula y, al guardar, se crea la correcta.',
        },
        {
          tip: 'Si el cliente tiene una factura equivocada, vea «{article:invoices-cancel}». Si solo había un importe demasiado alto, basta con «{article:invoices-credit}».',
        },
        { heading: 'Qué se puede hacer con la factura bloqueada' },
        {
          text: 'En el trabajo puede seguir cambiando técnicos, nota, datos del vehículo, número de pedido y fecha, pero no precios ni importes. La factura se queda como está, aunque la vuelva a imprimir. Si lleva una matrícula equivocada, solo queda anularla y emitir otra.',
        },
      ],
    },
    'invoices-credit': {
      title: 'Emitir una nota de crédito',
      search:
        'nota de crédito abono factura de abono factura rectificativa factura de anulación nota de crédito parcial cobrado de más importe demasiado alto factura mal el cliente reclama descuento posterior devolver dinero reembolso devolución corrección',
      content: [
        {
          text: 'Con una nota de crédito retira, entera o en parte, una factura que el cliente ya tiene. En Alemania, Austria y el resto de la UE se llama factura de anulación.',
        },
        {
          text: 'En el menú {icon:menu} de la factura, elija **{gutschriftErstellen}**; en la UE, **{stornorechnungErstellen}**. Se puede en cuanto la factura está enviada, pagada o reclamada. El motivo es obligatorio.',
        },
        {
          facts: [
            ['Importe entero', 'Toda la factura estaba mal, o el trabajo no se hizo.'],
            ['{teilgutschrift}', 'Solo sobraba una parte. Usted escribe el importe.'],
          ],
        },
        {
          text: 'La nota de crédito es un documento aparte con su propia numeración. El prefijo y el próximo número están en _{settings} › {settings.nav.dokumente} › {numberingSettings}_. La encuentra en la pestaña **{rechnungen}**. Una factura abonada por completo aparece allí en gris; sin **{storniertAnzeigen}**, está oculta.',
        },
        {
          tip: 'Un borrador sin número no admite nota de crédito; emítalo antes. Una nota de crédito no lleva sección de pago QR.',
        },
      ],
    },
    'invoices-cancel': {
      title: 'Anular y sustituir una factura',
      search:
        'anular anulación factura mal cliente equivocado facturado dos veces retirar factura factura sustitutiva factura nueva sustituir reemplazar corregir cancelar factura no se puede eliminar la factura corregir factura enviada factura ya enviada',
      content: [
        {
          text: 'Una factura que el cliente ya tiene se anula, no se elimina. Solo puede eliminar lo que el cliente nunca ha tenido; en Alemania, Austria y el resto de la UE, ni siquiera eso si ya hay números más recientes.',
        },
        { heading: 'Cómo se hace' },
        {
          steps: [
            'En el menú {icon:menu} de la factura, elija **{cancelInvoiceAction}**.',
            'Escriba el motivo, por ejemplo «cliente equivocado» o «facturado dos veces».',
            'Deje marcado **{ersatzrechnungErstellen}** si quiere volver a facturar los mismos trabajos. La factura nueva se puede cambiar otra vez.',
            'Pulse **{confirmCancellation}**. La factura antigua aparece en gris en la lista, y la nueva tiene el número siguiente.',
          ],
        },
        { heading: 'Qué pasa después' },
        {
          facts: [
            ['Número', 'Se queda en la factura anulada y no se vuelve a usar.'],
            [
              'PDF',
              'Antes se guarda la factura tal como la tiene el cliente. En el **{historie}** la puede volver a descargar.',
            ],
            ['Trabajo', 'Vuelve a estar libre y se puede facturar de nuevo.'],
            [
              'Factura sustitutiva',
              'Tiene un número nuevo. Cada factura menciona a la otra, y el dinero ya cobrado cuenta para la nueva.',
            ],
            [
              'Lista',
              'Las facturas anuladas están en gris. **{storniertAnzeigen}**, en {icon:menu} encima de la lista, las oculta y las muestra.',
            ],
            ['{historie}', 'El motivo, la hora y los trabajos quedan anotados para siempre.'],
          ],
        },
        {
          warning:
            'Una anulación no se puede deshacer. Si solo había un importe demasiado alto, basta con una **{teilgutschrift}**.',
        },
      ],
    },
    'invoices-copy': {
      title: 'Enviar otra vez una factura',
      search:
        'copia duplicado factura perdida perdido la factura reenviar volver a enviar enviar otra vez segundo ejemplar marca de agua evitar pago doble imprimir copia copia por correo descargar copia copia del informe',
      content: [
        {
          text: 'Envíe una copia. Lleva cruzada la marca «{pdfKopieWatermark}» para que nadie pague dos veces.',
        },
        {
          text: 'En el menú {icon:menu} de la factura, en **{kopieAction}**, elija {drucken}, {emailAlsKopie} o {download}. Le sirve, por ejemplo, si',
        },
        {
          list: [
            'el cliente ha perdido la factura,',
            'paga la aseguradora y el cliente recibe la factura como información.',
          ],
        },
        {
          tip: 'Una copia no cambia ni el estado ni la fecha de envío. Los errores se corrigen con una nota de crédito o una anulación.',
        },
        {
          warning:
            'No envíe una copia en lugar de la factura. El nombre del archivo termina en «{kopieFilenameSuffix}», el asunto empieza por «{kopieEmailSubjectPrefix}», el **{historie}** la anota aparte y no lleva los datos de la factura electrónica.',
        },
        { heading: 'Copias de presupuestos e informes {new:4.27}' },
        {
          text: 'El mismo menú **{kopieAction}** está en los presupuestos y en los informes de trabajo y de daños de aparcamiento. Si el trabajo tiene descuento, elija la versión para el cliente o para el seguro.',
        },
        {
          tip: 'Una copia por correo no cuenta como envío. El icono {icon:mailSent}, la fecha de envío y el distintivo {mark:versionSent} se quedan como estaban.',
        },
      ],
    },
  },
})
