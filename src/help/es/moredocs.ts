/*
 * Supplies the Spanish text of a help section about receipts, rental contracts for replacement
 * cars, handover records, the ZIP package of a job and passing a job to another workshop. The text
 * is plain data keyed by article id and goes through translateSection, typed with the German
 * section, which makes the German module the reference for its shape. An article joins a title and
 * a string of search words to an ordered content array, where a block has a single key such as
 * steps, facts, marks or warning that says what kind of text it holds. The object is built once,
 * when the module loads.
 */
import { translateSection } from '../articleTexts'
import type { moredocs as german } from '../de/moredocs'

/**
 * The empty first call only fixes the type argument; the second takes the object. The German
 * import is type-only, so it is erased and loads no German text at run time. Ids, block keys and
 * names in braces are identifiers and stay untranslated, while the words around them are free.
 * Braces inside backticks, as in {fahrzeug}, are placeholders the reader types into a template.
 * The two rental articles must agree: first and last day both count, so the 3rd to the 5th makes
 * three days, and an open-ended rental joins an invoice automatically only after its return is
 * recorded, and only with an invoice payment method.
 */
export const moredocs = translateSection<typeof german>()({
  title: 'Otros documentos',
  articles: {
    'invoices-quittung': {
      title: 'Hacer un recibo cuando el cliente paga en el acto',
      search:
        'recibo comprobante justificante ticket efectivo al contado pago en efectivo tarjeta pago con tarjeta twint transferencia bizum pagado en el acto paga al recoger el coche confirmar cobro importe recibido con recibo firma en lugar de factura enviar recibo anular recibo recibo mal',
      content: [
        {
          text: 'El recibo demuestra que el cliente ha pagado al recoger el coche. Un trabajo lleva factura o recibo, nunca los dos.',
        },
        {
          steps: [
            'En la pestaña **{arbeitsrapporte}**, abra el menú {icon:menu} de un informe con el estado **{statusErledigt}** y elija **{quittungSubmenuLabel}**.',
            'Elija **{receiptModalMethodLabel}** y **{receiptModalPaymentDateLabel}**. El importe viene del informe.',
            'Haga firmar al cliente, si quiere.',
            'Pulse **{receiptModalConfirm}**. Aparece el PDF, y el recibo está en la pestaña **{tabQuittungen}**.',
          ],
        },
        {
          text: 'Puede elegir {paymentMethodCash}, {paymentMethodCard}, {paymentMethodTransfer} y {paymentMethodOther}; en Suiza, también {paymentMethodTwint}.',
        },
        { heading: 'Número, archivo y firma' },
        {
          list: [
            'Los recibos tienen números propios, por ejemplo {figure:receiptNumber}.',
            'El PDF está en la carpeta de trabajo, dentro del año, en _{figure:receiptsFolder}_. Cada recibo tiene allí su propia carpeta.',
            'El informe lleva el distintivo {mark:receipted} y queda cerrado. Un clic en él le lleva al recibo.',
            'Su propia firma la anota una sola vez en _{settings} › {settings.nav.dokumente} › {receiptOperatorSignatureTitle}_. Sale en todos los recibos nuevos.',
          ],
        },
        { heading: 'Ver y enviar' },
        {
          text: 'Un clic en la fila muestra el recibo {icon:preview}. A la derecha, lo envía por correo {icon:mail} o lo imprime. **{download}** e **{historie}** están en el menú {icon:menu}.',
        },
        {
          text: 'El correo ofrece como adjuntos el informe y el contrato de alquiler, si los hay. Marque lo que quiera enviar; el recibo va siempre. {new:4.27}',
        },
        { heading: 'Anular un recibo' },
        {
          text: 'En el menú {icon:menu} del recibo, elija **{stornieren}** e indique el motivo. El trabajo vuelve a estar en **{statusErledigt}** y puede hacer otro recibo. El antiguo queda en la lista, en gris, y conserva su PDF.',
        },
      ],
    },
    'invoices-mietvertrag': {
      title: 'Alquilar un coche de sustitución al cliente',
      search:
        'contrato de alquiler coche de alquiler coche de sustitución vehículo de sustitución coche de cortesía prestar coche alquilar flota tarifa diaria precio por día franquicia responsabilidad civil conductor novel calendario duración fecha final abierta devolución devolver hora de recogida vencido gratis condiciones de alquiler marcadores firma volver a emitir errata anular contrato de alquiler',
      content: [
        {
          text: 'El cliente firma el contrato de alquiler en la pantalla y, tras la devolución, usted factura el alquiler. Existe en estos países: {region.switzerland}, {region.germany}, {region.austria}, {region.belgium} y {region.netherlands}. {new:4.26}',
        },
        {
          steps: [
            'En _{settings} › {settings.nav.mietfahrzeug}_, marque arriba del todo **{mietfahrzeugEnableTitle}**, añada debajo sus coches y guarde.',
            'En el menú {icon:menu} de un presupuesto o de un informe de trabajo, elija **{rentalSubmenuLabel}** y haga firmar al cliente.',
            'Cuando vuelva el coche, pulse {icon:rental} **{rentalRecordReturn}** en el contrato, en la pestaña **{tabMietvertraege}**. Ponga el día en que volvió de verdad.',
            'Pulse allí {icon:invoice} **{rentalCreateInvoiceAction}** y emita la factura. Después, la columna **{rentalInvoicedBadge}** muestra su número.',
          ],
        },
        {
          note: 'En la fila está lo que toca a continuación: {icon:rental} si el coche va con retraso, {icon:invoice} si ya ha vuelto. En los demás casos, las dos cosas están en el menú {icon:menu}.',
        },
        { heading: 'Qué fija en los ajustes' },
        {
          list: [
            '**{mietfahrzeugFleetTitle}**: marca, modelo, matrícula y tarifa diaria. La tarifa diaria incluye el IVA.',
            '**{mietfahrzeugExcessTitle}**: lo que paga el arrendatario tras un daño, para {mietfahrzeugExcessHaftpflicht}, {mietfahrzeugExcessNeulenker}, {mietfahrzeugExcessUnder25} y {mietfahrzeugExcessVollkasko}. Los campos vacíos no salen en el contrato.',
            '**{mietfahrzeugIncludedTitle}**: lo que va incluido en el precio.',
            '**{mietfahrzeugTermsTitle}**: el texto de todos los contratos. En cada contrato se puede cambiar.',
            '**{mietfahrzeugInvoiceTextTitle}**: `{fahrzeug}`, `{vertrag}` y `{tage}` los rellena Zelvano.',
            '**{mietfahrzeugEmailTextTitle}**: con `{nummer}` y `{datum}`. Si Zelvano añade su firma de correo, quite la despedida; si no, saldría dos veces. {new:4.27}',
          ],
        },
        { heading: 'Duración y precio' },
        {
          list: [
            'Ya viene elegido un coche que está libre.',
            'Solo es obligatoria la fecha de inicio. Sin fecha final, la duración queda abierta.',
            'Las horas de recogida y de devolución pueden quedar vacías. Si el coche vuelve el mismo día, Zelvano propone la devolución una hora después de la recogida.',
            'En el calendario, pulse primero **{rentalSelectStartHint}** o **{rentalSelectEndHint}** y después el día. La duración aparece en color.',
            'Abajo se calculan al momento el neto, el IVA y el total. Cuentan tanto el primer día como el último.',
            'La tarifa diaria se puede cambiar para este contrato. Con **{rentalKostenlosLabel}** no hay tarifa, ni importe, ni factura.',
          ],
        },
        {
          warning:
            'Los días rojos del calendario ya están alquilados. Zelvano avisa, pero no lo impide: elija otro coche, o dos clientes esperarán el mismo.',
        },
        { heading: 'Qué dice el estado' },
        {
          marks: {
            rentalPlanned: 'El alquiler todavía no ha empezado.',
            rentalRunning: 'El coche lo tiene el cliente.',
            rentalOverdue: 'La fecha final ha pasado y nadie ha registrado la devolución.',
            rentalReturned: 'El coche ha vuelto.',
            cancelled: 'El contrato ya no vale. El motivo está en el **{historie}**.',
          },
        },
        { heading: 'Encontrar, corregir y anular contratos' },
        {
          list: [
            'Todos los contratos están en la pestaña **{tabMietvertraege}**. Desde el trabajo se llega con el coche {icon:rental} de su fila.',
            'Los números son así: {figure:rentalNumber}. El PDF está en la carpeta de trabajo, dentro del año, en _{figure:rentalsFolder}_.',
            'Las erratas se corrigen en el menú con {icon:correct} **{rentalEditSubmenuLabel}**. El número y la firma se quedan.',
            'Si se ha acordado otra cosa, elija **{rentalReissueAction}**. El contrato nuevo tiene otro número, y el cliente vuelve a firmar.',
            'Un contrato facturado solo se anula después de anular su factura o su recibo.',
          ],
        },
        {
          tip: 'Si la duración quedó abierta, cobre mediante la factura: cuenta los días hasta la devolución registrada. No añada una fecha final al contrato firmado. Así queda tal como lo firmó el cliente.',
        },
        {
          warning:
            'Si un daño de aparcamiento ya incluye un suplemento por el coche de sustitución, la factura del alquiler avisa. Quite uno de los dos; si no, el cliente paga el coche dos veces.',
        },
        {
          text: 'Si paga una aseguradora, el alquiler va en la factura dividida. Cómo se hace está en «{article:insurance-abtretung}». {new:4.27}',
        },
      ],
    },
    'mietvertrag-autobill': {
      title: 'Cuándo entra el alquiler automáticamente en la factura',
      search:
        'facturar coche de sustitución automáticamente alquiler en la factura contrato de alquiler forma de pago factura al arrendatario factura a la aseguradora pago en efectivo gratis fecha final falta el coche de alquiler en la factura coche de alquiler cobrado dos veces mal facturado factura sustitutiva recibo con alquiler factura conjunta versión antigua dispositivos',
      content: [
        {
          text: 'La **{rentalModalPayment}** del contrato de alquiler decide si el alquiler va en la próxima factura o en el próximo recibo del trabajo.',
        },
        {
          facts: [
            [
              '{rentalPaymentInvoiceRenter}, {rentalPaymentInvoiceInsurance}',
              'El alquiler se añade automáticamente cuando el contrato tiene fecha final o el coche ha vuelto.',
            ],
            [
              '{rentalPaymentCash}, {rentalPaymentOther}, {rentalKostenlosLabel}',
              'El alquiler no se añade nunca automáticamente.',
            ],
          ],
        },
        {
          list: [
            'También se factura un alquiler que todavía está en **{rentalStatusPlanned}**. Si al final no se hace, anule antes el contrato.',
            'Sin fecha final, el alquiler no entra hasta que registre la devolución en el menú del contrato: **{rentalRecordReturn}**. Entonces cuentan los días hasta ella.',
            'Con **{rentalCreateInvoiceAction}**, en el contrato, factura el alquiler aparte. Funciona con cualquier forma de pago.',
          ],
        },
        {
          tip: 'Si falta un alquiler en la factura, Zelvano dice cuál y por qué justo después de emitirla. Ocurre también con las facturas conjuntas y con un segundo contrato de alquiler: facture esos por separado.',
        },
        { heading: 'El alquiler está en la factura y no debería' },
        {
          steps: [
            'Anule la factura y desmarque al hacerlo **{ersatzrechnungErstellen}**.',
            'Elija en el contrato de alquiler otra **{rentalModalPayment}**, por ejemplo **{rentalPaymentCash}**.',
            'Vuelva a crear la factura. El alquiler ya no está en ella.',
          ],
        },
        {
          warning:
            'Una factura sustitutiva toma el alquiler de la factura anulada, pero solo una vez. Por eso, si deja marcado **{ersatzrechnungErstellen}**, volvería a aparecer.',
        },
        { heading: 'En el recibo' },
        {
          text: 'Para los recibos valen las mismas reglas. Antes de firmar, el cliente ve tres importes: el trabajo, el alquiler y la suma.',
        },
        {
          note: 'Un alquiler pagado así está, en los archivos para la contabilidad, entre los recibos. En los ingresos de los análisis no aparece, porque allí solo cuentan las facturas.',
        },
        {
          warning:
            'Active los contratos de alquiler cuando todos sus dispositivos tengan la versión nueva. Las versiones antiguas recalculan esas facturas sin el alquiler, y el importe deja de ser correcto.',
        },
      ],
    },
    'documents-abnahme': {
      title: 'Confirmar con el cliente la entrega del coche',
      search:
        'acta de entrega entrega recogida recoger el coche devolver vehículo kilometraje kilómetros depósito combustible defecto defectos reserva queja reclamación garantía lista de comprobación firma del cliente taller terminado',
      content: [
        {
          text: 'Con el acta de entrega, el cliente confirma que ha recogido el coche terminado. Forma parte del informe y no tiene número propio. Existe en estos países: {region.switzerland}, {region.germany}, {region.austria} y {region.australia}.',
        },
        {
          legend: {
            protocol:
              '**{abnahmeSubmenuCreateLabel}**: en la fila o en el menú {icon:menu} de un informe terminado, de trabajo o de daños de aparcamiento, aunque ya esté facturado. El cliente y el coche ya vienen puestos. El nombre y el lugar se pueden cambiar.',
            edit: '**Datos y firma**: kilometraje, nivel del depósito y la firma en el dispositivo. Sin ella, el campo queda vacío y el cliente firma en papel. Su propia firma, si la tiene guardada, se añade sola.',
            warning:
              '**Reservas**: si el cliente no está conforme, marque **{abnahmeWithReservationsToggle}** y escriba de qué se queja. La declaración del acta cambia entonces. La garantía legal la conserva en cualquier caso.',
            protocolSigned:
              '**Tres casillas**: la reparación está terminada, los daños que quedan se han comentado, el coche está limpio. Lo que marque sale en el PDF.',
            preview:
              '**{abnahmeSubmenuViewLabel}**: desde aquí imprime o envía el acta otra vez. **{abnahmeSubmenuResignLabel}** la sustituye por una nueva, después de preguntar.',
          },
        },
        { note: 'El texto legal del final del acta depende de su país.' },
      ],
    },
    'moredocs-jobpackage': {
      title: 'Entregar todo lo de un trabajo en un archivo',
      search:
        'paquete del trabajo zip exportar exportación todo junto trabajo entero documentación expediente aseguradora abogado pleito juicio litigio disputa archivo guardar prueba readme fotos documentos adjuntos backup',
      content: [
        {
          text: 'En el menú {icon:menu} del trabajo, elija **{jobPackageExport}**. Recibe un archivo ZIP para la aseguradora, un pleito o su propio archivo. Su nombre lleva el número de informe y el cliente.',
        },
        { heading: 'Qué contiene' },
        {
          facts: [
            ['{rapport}', 'El informe, como PDF nuevo.'],
            [
              '{rechnung}',
              'La factura en la que está el trabajo, con sus notas de crédito o facturas de anulación. Si está repartida con una aseguradora, van las dos partes.',
            ],
            ['{abtretungserklaerung}', 'Con la firma del cliente, si la hay.'],
            ['`fotos/`', 'Todas las fotos del trabajo.'],
            ['`dokumente/`', 'Los archivos que ha adjuntado.'],
            [
              '`backup/`',
              'El historial, el registro de todos los cambios y una copia completa de los datos del trabajo.',
            ],
            [
              '`README.txt`',
              'La portada: cliente, coche, matrícula, fecha, estado y una lista del contenido.',
            ],
          ],
        },
        { heading: 'Si faltan adjuntos' },
        {
          text: 'Los adjuntos se toman de la carpeta del trabajo. Si no se puede llegar a ella o se ha movido algún archivo, el paquete se crea igualmente. Un mensaje dice cuántos adjuntos faltan. Lo mismo pone en el `README.txt`.',
        },
        {
          tip: 'Lea el `README.txt` antes de entregar el paquete. Demuestra lo que hay dentro.',
        },
      ],
    },
    'moredocs-jobtransfer': {
      title: 'Traspasar un trabajo a otro taller o compartirlo',
      search:
        'traspasar trabajo traspaso ceder compartir pasar trabajo otro taller socio taller asociado compañero archivo zvx enviar importar aceptar cifrar clave compartido recibido a medias 50/50 recuperar deshacer traspaso dejar de compartir demasiado trabajo',
      content: [
        {
          text: 'Envíe el trabajo al otro taller como archivo `.zvx`. El taller hace con él un trabajo propio, con su número, su membrete y sus datos bancarios. Con un subcontratista, en cambio, el trabajo y el cliente siguen siendo de usted.',
        },
        {
          text: 'Para ello, elija **{jobTransferExport}** en el menú {icon:menu} de un presupuesto o de un informe de trabajo. Elija el **{jobTransferModeTitle}** y pulse **{emailSenden}** o **{download}**.',
        },
        { heading: 'Traspasar o compartir' },
        {
          facts: [
            [
              '{jobTransferModeFull}',
              'El otro taller lo hace y lo factura todo. Su trabajo pasa al estado **{statusUebergeben}** y aparece en violeta en la lista. Solo lo puede ver y archivar. Ya no cuenta para los ingresos ni para la remuneración de los técnicos.',
            ],
            [
              '{jobTransferModeShared}',
              'Los dos trabajan en el coche, y cada uno factura su parte. Su trabajo sigue activo y lleva el distintivo {mark:shared}.',
            ],
          ],
        },
        {
          warning:
            'Facture su parte de un trabajo compartido con **{manualInvoiceCreate}**, en la pestaña **{rechnungen}**. **{createInvoice}**, en el trabajo, le cobra al cliente el importe entero.',
        },
        { heading: 'Qué se envía y qué se queda' },
        {
          facts: [
            ['Se envía', 'Cliente, coche, daños, precios y fotos.'],
            [
              'Se queda con usted',
              'Firmas, acta de entrega, facturas, documentos adjuntos, contratos de alquiler y notas internas.',
            ],
          ],
        },
        {
          warning:
            'Si el trabajo tiene en marcha un **{direktVersicherung}**, no se puede traspasar ni compartir. Restablézcalo antes. Después de traspasar o compartir, ya no está disponible para ese trabajo.',
        },
        { heading: 'Cifrar el archivo' },
        {
          text: '**{jobTransferEncrypt}** viene desactivado. Al activarlo se crea una clave. **{jobTransferKeyByEmail}** la manda en un correo aparte, para que no caigan las dos cosas en malas manos. Más tarde la encuentra en el menú de la fila, en **{jobTransferShowKey}**.',
        },
        {
          warning:
            'Sin cifrar, cualquiera que tenga el archivo puede leer el nombre, la dirección y los daños del cliente. Antes de enviarlo por correo, Zelvano pregunta una vez; con **{download}**, no.',
        },
        { heading: 'Aceptar un archivo' },
        {
          text: 'En el ordenador basta con un doble clic en el archivo. O pulse arriba en la ventana {icon:backup} y elija **{jobTransferImportMenu}**. Ve el remitente, el cliente, el coche y cuántas fotos hay. Si el archivo está cifrado, escriba la clave.',
        },
        {
          text: 'Después elija qué pasa con el cliente: vincularlo, crearlo o no guardarlo. Si el mismo nombre ya está en {addressBook}, aunque ponga «Mueller» por «Müller», Zelvano propone vincularlo. Si solo se parece, pregunta; si no le dice otra cosa, crea un cliente nuevo. Que coincida el correo electrónico no basta nunca.',
        },
        {
          warning:
            'Si los dos talleres facturan los daños por granizo en monedas distintas, el archivo se rechaza. Pónganse antes de acuerdo en el ajuste **{swissHailCurrencyLabel}**.',
        },
        {
          warning: 'También se rechaza un archivo de otro país, uno ya importado y el suyo propio.',
        },
        { heading: 'Deshacer un traspaso' },
        {
          text: '**{jobTransferRevert}**, en el menú de la fila, vuelve a liberar el trabajo. Queda anotado en el historial. **{jobTransferRevertShared}** quita el distintivo {mark:shared}.',
        },
        {
          warning:
            'Deshaga un traspaso solo si el otro taller no ha aceptado el trabajo. Si no, el cliente recibe dos facturas por la misma reparación.',
        },
      ],
    },
  },
})
