/*
 * Supplies the Spanish help texts on working with document lists: row icons and menus, tabs,
 * search, badges, batch actions, and deleting or restoring. It is pure data, built once when the
 * module loads and passed through translateSection, whose result is the export. The German section
 * comes in through a type-only import, which is erased at compile time, so it serves as a type
 * argument and adds no runtime dependency here. Each article pairs a title and a plain list of
 * search words with an ordered content array, in which every block is an object whose key names
 * its kind, such as text, legend, facts or steps.
 */
import { translateSection } from '../articleTexts'
import type { documents as german } from '../de/documents'

/**
 * The empty first call exists to carry the type argument; the second takes the texts. Article ids
 * and the keys inside legend and marks are identifiers, so translate their values and leave the
 * keys alone. Braced tokens are references too: the warning in 'documents-badges' writes
 * {mark:versionSent}, matching the versionSent key in that article's marks, so renaming one means
 * changing the other. Bare tokens such as {delete} stand where a button or status name belongs,
 * which keeps that wording out of the prose. Array order carries meaning: steps are instructions
 * in sequence, and a heading introduces the blocks after it.
 */
export const documents = translateSection<typeof german>()({
  title: 'Gestionar documentos',
  articles: {
    'documents-icons': {
      title: 'Qué hacen los iconos y menús de una fila',
      search:
        'iconos símbolos botones menú tres puntos acciones lápiz editar ojo vista previa sobre enviar correo abrir carpeta descargar pdf imprimir impresora papelera casco apretón de manos subcontratista emitir factura recibo nota de crédito factura de anulación contrato de alquiler cesión firma acta de entrega comprobar fotos duplicar copia exportar zip restaurar historial qué significa este icono',
      content: [
        {
          text: 'Un clic en la fila abre el documento. Lo demás que puede hacer con él está a la derecha: los siguientes pasos, como iconos; el resto, en el menú {icon:menu}.',
        },
        {
          text: 'En el ordenador, los iconos de un trabajo aparecen al pasar el ratón por su fila. En el móvil y la tableta, el menú {icon:menu} está siempre junto al trabajo; en el móvil, con el siguiente paso al lado.',
        },
        { heading: 'Iconos de un trabajo' },
        {
          legend: {
            preview: '**{vorschau}**: muestra el PDF terminado. No se envía nada.',
            mail: '**{emailSenden}**: abre la vista previa del correo. Si hay un acta de entrega, elija primero qué envía: el informe o el acta.',
            done: 'El siguiente estado, por ejemplo **{markAccepted}** o **{markCompleted}**.',
            insurance:
              '**{direktVersicherung}**: reparte la factura entre la aseguradora y el cliente.',
            invoice: '**{createInvoice}**: factura el trabajo terminado.',
            receipt:
              '**{quittungSubmenuLabel}**: el cliente paga en el acto y no hace falta factura.',
            partner:
              '**{subcontractors}** o **{subAuftragModalTitle}**: remuneración, documentos y pago de un trabajo que ha encargado o recibido. Una cifra como 2/4 dice hasta dónde ha llegado.',
            menu: '**{invoiceTableActions}**: todo lo demás.',
          },
        },
        {
          note: 'Si un contratante no ha permitido los cambios, su trabajo no se abre. La fila lo dice al pulsarla.',
        },
        { heading: 'Fila de una factura' },
        {
          text: 'Un clic en la fila muestra la factura. El siguiente paso está al lado, con su nombre: **{issueInvoiceButton}** en un borrador, porque el número se asigna al emitirlo; después, **{emailSenden}**, **{remindCustomer}** o **{markPaidShort}**. En el menú {icon:menu} encuentra:',
        },
        {
          legend: {
            history: '**{historie}**: quién ha hecho qué con la factura y cuándo.',
            mail: '**{emailSenden}**: en la vista previa puede adjuntar también los informes.',
            print: '**{drucken}**: abre la ventana de impresión con el PDF.',
            download: '**{download}**: guarda el PDF.',
            folder: '**{ordnerOeffnen}**: la carpeta con los PDF guardados, en el ordenador.',
            payment: '**{paymentReceivedAction}**: lo que se ha cobrado de verdad.',
            creditNote:
              '**{gutschriftErstellen}**: corrige una factura que el cliente ya tiene. En los países de la UE se llama **{stornorechnungErstellen}**.',
            cancel: '**{cancelInvoiceAction}**: la factura deja de valer, su número se queda.',
            delete:
              '**{delete}**: quita los borradores y las facturas que nunca se enviaron. En todas las demás, lleva a la anulación.',
          },
        },
        { heading: 'Menú de un trabajo' },
        {
          legend: {
            history: '**{historie}**: qué ha pasado, correos enviados y versiones anteriores.',
            print:
              '**{drucken}**: abre la ventana de impresión. En un trabajo con descuento, elija la versión para el cliente o para el seguro.',
            download: '**{downloadPDF}**: con la misma elección.',
            copy: '**{kopieAction}**: el mismo documento con la marca «{pdfKopieWatermark}».',
            folder: '**{ordnerOeffnen}**: la carpeta del trabajo, si hay carpeta de trabajo.',
            photos:
              '**{fotosPruefen}**: mira si todas las fotos están en la carpeta de trabajo y encuentra las que se han movido. Dice cuántas faltan y nunca borra ninguna. {new:4.27}',
            sign: '**{abtretungserklaerungErstellen}**: el cliente le cede su derecho de cobro frente a la aseguradora. Después, la entrada muestra la declaración.',
            insurance: '**{direktVersicherung}**: solo si el trabajo tiene una aseguradora.',
            approve:
              '**{customerApprovalSign}**: el cliente confirma el trabajo en el dispositivo. Después, la entrada muestra la confirmación.',
            rental:
              '**{rentalSubmenuLabel}**: para el coche de sustitución. Si todavía no hay ninguno, la entrada le lleva a donde se añade.',
            protocol:
              '**{abnahmeSubmenuCreateLabel}**: el cliente firma al recoger el coche. Después puede ver el acta o repetirla.',
            billedElsewhere:
              '**{externBilledMenuSet}**: para trabajos que ha facturado fuera de Zelvano.',
            duplicate: '**{parkDuplicate}**: un trabajo nuevo con los mismos datos.',
            package:
              '**{jobPackageExport}**: todo lo del trabajo en un archivo, para la aseguradora, el abogado o su archivo.',
            transfer: '**{jobTransferExport}**: a otro taller que usa Zelvano.',
            restore: '**{wiederherstellen}**: recupera un documento archivado o anulado.',
            delete:
              '**{delete}**, en rojo: quita los trabajos nuevos. Lo que ya se ha enviado o facturado solo pasa al archivo.',
          },
        },
        {
          note: 'El menú solo muestra lo que se puede hacer en ese momento. Lo que toca después pasa a la fila como icono; por ejemplo, la factura, en cuanto el trabajo está terminado.',
        },
        {
          tip: '{new:4.25.28} Antes de crear una factura, Zelvano pregunta. Con **{invoiceCreateConfirmDontAskAgain}** quita la pregunta para siempre en este dispositivo. Si a la factura le falta algo, pregunta de todos modos.',
        },
      ],
    },
    'documents-tabs': {
      title: 'Qué documento está en qué pestaña',
      search:
        'pestañas listas presupuesto oferta informe de trabajo trabajo trabajo sub subcontratista factura nota de crédito recibo efectivo pagado coche de alquiler coche de sustitución contrato de alquiler dónde está dónde encuentro falta una pestaña no aparece no se ve',
      content: [
        {
          text: 'Cada tipo de documento tiene su propia pestaña en la parte superior de la ventana. Cada fila muestra fecha, cliente, vehículo y estado, y lo que puede hacer a continuación.',
        },
        {
          facts: [
            [
              '{kostenvoranschlaege}',
              'Ofertas sin compromiso, de granizo y de aparcamiento juntas. Si se acepta una, sigue como informe.',
            ],
            [
              '{arbeitsrapporte}',
              'Las reparaciones. El filtro {icon:filter} separa granizo y aparcamiento con **{typ}**.',
            ],
            [
              '{subArbeit}',
              'Trabajos que ha dado a un subcontratista o que ha recibido de un contratante.',
            ],
            [
              '{rechnungen}',
              'Facturas y notas de crédito o facturas de anulación, en una tabla propia con importes y plazos.',
            ],
            [
              '{tabQuittungen}',
              'Trabajos pagados en el acto. El recibo sustituye a la factura; nunca hay los dos.',
            ],
            ['{tabMietvertraege}', 'Contratos de coches de sustitución.'],
          ],
        },
        {
          warning:
            'Si falta una pestaña, está desactivada. **{tabMietvertraege}** solo existe en países con contratos de alquiler, y solo cuando los activa en _{settings} › {settings.nav.mietfahrzeug}_. **{subArbeit}** necesita la **{subcontractorEnabledLabel}** en _{settings} › {settings.nav.team}_.',
        },
      ],
    },
    'documents-search': {
      title: 'Buscar, filtrar y ordenar documentos',
      search:
        'buscar encontrar buscador búsqueda general búsqueda global ctrl+k lupa matrícula número de bastidor vin chasis cliente nombre número filtro filtrar restablecer estado tipo granizo aparcamiento manual categoría aseguradora empresa sub ordenar orden fecha importe descuento importe para el seguro trabajo desaparecido no lo encuentro no aparece',
      content: [
        {
          text: 'Escriba en el buscador de encima de la lista lo que sepa del coche o del cliente. Basta con una parte, y el orden de las palabras da igual.',
        },
        { heading: 'El buscador de la lista' },
        {
          text: 'En las pestañas {kostenvoranschlaege}, {arbeitsrapporte} y {subArbeit} encuentra número de documento, cliente, empresa, matrícula, número de bastidor, marca, modelo, aseguradora, número de pedido y técnico. Los espacios y los guiones no importan. Si un coche se ha encontrado por el número de bastidor, la fila muestra sus seis últimas cifras. {new:4.27}',
        },
        {
          text: 'En las demás pestañas busca número, cliente, vehículo y número de informe. Si ahí no hay nada, la lista dice en qué pestañas hay resultados.',
        },
        { heading: '{globalSearchTitle}' },
        {
          text: 'La lupa {icon:search} de la cabecera o [{globalSearchKeys}] busca a la vez en trabajos, facturas, recibos, contratos de alquiler y clientes. Con [↓] y [↑] elige, [Enter] abre y [Esc] cierra. Un documento aparece marcado en su pestaña; un cliente, en {addressBook}. {new:4.27}',
        },
        { heading: '{listFilters}' },
        {
          text: 'Los estados están como botones encima de la lista; todos los demás filtros, en {icon:filter}. Si hay alguno puesto, **{zuruecksetzen}** vuelve a mostrar todo.',
        },
        {
          facts: [
            [
              '{status}',
              'Cambia según la pestaña. La cifra dice cuántos documentos son. Los estados detallados de una factura están en {icon:filter}.',
            ],
            ['{typ}: {arbeitsrapporte}', '{hagelschaden} o {parkBadge}.'],
            [
              '{typ}: {rechnungen}',
              '{hagelschaden}, {parkBadge}, {invoiceTypeMix}, {invoiceTypeManual}, {gutschrift} y sus propias categorías.',
            ],
            ['{versicherung}', 'Todas las aseguradoras que aparecen en la lista.'],
            ['{subFirma}', 'Solo en {subArbeit}.'],
            [
              '{subStateFilterLabel}',
              'Solo en {subArbeit}: hasta dónde han llegado el trabajo y su pago.',
            ],
            ['{kunde}', 'Al escribir salen sugerencias.'],
          ],
        },
        { heading: 'Orden' },
        {
          text: 'Pulse el título de una columna: **{kunde}**, **{versicherung}**, **{betrag}** o **{datum}**. Un segundo clic invierte el orden. Las facturas se ordenan por **{invoiceTableNr}** o **{datum}**, primero la más reciente. El dispositivo recuerda su elección. En pantallas más pequeñas, el orden de los trabajos se elige en {icon:menu}, encima de la lista.',
        },
        {
          note: 'En el móvil no existe este menú. Todo lo que contiene está allí en {icon:filter}.',
        },
        { heading: 'Importe para el cliente o para el seguro' },
        {
          text: 'En {icon:menu}, encima de la lista, elija para el **{betrag}** entre **{variantKunde}** y **{variantVersicherung}**. La aseguradora ve el total sin el descuento del cliente; entonces aparece en azul. Con esto no se guarda ni se recalcula nada. Puede haber pequeñas diferencias de redondeo, y se sigue ordenando por el importe del cliente. {new:4.27}',
        },
        { heading: 'La fecha de un informe' },
        {
          text: 'La fila muestra el día en que el informe pasó por última vez a **{statusInArbeit}** o a **{statusErledigt}**. Así, lo que está en marcha queda arriba. La fecha de reparación y la de la factura se quedan como están.',
        },
      ],
    },
    'documents-badges': {
      title: 'Qué significan los distintivos de una fila',
      search:
        'distintivos etiquetas marcas colores facturado sin facturar con recibo vencida rojo verde naranja amarillo borrador versión v2 v3 modificado tras el envío candado bloqueada sub pendiente sub-in directo técnico clip adjuntos coche de sustitución nota de crédito factura de anulación pagada en parte qué significa esta etiqueta',
      content: [
        {
          text: 'Los distintivos dicen cómo va un trabajo. Si uno tiene color, hay algo que hacer.',
        },
        {
          facts: [
            [
              'Círculo al principio de la fila',
              'El estado. Un clic en él permite elegir otro. El verde significa terminado.',
            ],
            ['Iconos pequeños', 'Otros documentos del trabajo. Un clic los abre.'],
            [
              'Palabra delante del importe',
              'Primero, lo más importante. Si hay más, al lado pone una cifra como +2; un clic muestra todos.',
            ],
          ],
        },
        { note: 'En el móvil, la palabra y los iconos están debajo del trabajo.' },
        { heading: 'Palabras de un trabajo' },
        {
          marks: {
            billed: 'Hay una factura. Un clic le lleva a ella.',
            billOverdue: 'La factura está vencida.',
            unbilled: 'El trabajo está terminado desde hace unos días, pero nadie lo ha facturado.',
            receipted: 'Pagado en el acto. Un clic le lleva al recibo.',
            billedElsewhere: 'Facturado fuera de Zelvano.',
            direct: 'La factura se reparte entre la aseguradora y el cliente.',
            subOpen:
              'El trabajo lo tiene un subcontratista. Está {subStateZugewiesen}, {subStateInArbeit}, {subStateOffen} (el trabajo ha vuelto, pero aún le debe el dinero) o {subStateBezahlt}. {new:4.27}',
            subOutdated: 'El subcontratista tiene todavía las cifras de antes de un cambio.',
            received: 'El trabajo viene de un contratante.',
            technicians:
              'Cuántos técnicos trabajan en él. Pase el ratón por encima para ver los nombres.',
            version: 'Editado más tarde; antes, nadie más tenía el documento.',
            versionSent:
              'Editado después de enviarse, confirmarse o facturarse. El distintivo dice el motivo.',
            photosMissing: 'Faltan fotos después de una restauración.',
          },
        },
        { heading: 'Iconos de un trabajo' },
        {
          legend: {
            rental: 'Hay un contrato de alquiler de un coche de sustitución.',
            mailSent:
              'Enviado por correo. Pase el ratón por encima para ver el día y el destinatario.',
            sign: 'El cliente ha cedido su derecho de cobro.',
            insurance: 'El cliente ha confirmado el trabajo.',
            protocolSigned: 'El cliente ha firmado la entrega.',
            report: 'Cuántos documentos hay adjuntos.',
          },
        },
        { heading: 'Distintivos de una factura' },
        {
          marks: {
            draft: 'Todavía no tiene número. Lo recibe al emitirla.',
            partlyPaid: 'Una parte está pagada; el resto sigue pendiente.',
            overpaid: 'Ha llegado más dinero del que se pedía.',
            settled: 'El resto pendiente se ha dado de baja.',
            paid: 'El candado dice que el estado ya no cambia. Se corrige con una nota de crédito o una anulación.',
          },
        },
        {
          note: 'Las notas de crédito, que en los países de la UE son facturas de anulación, tienen los importes en rojo. La flecha de su fila lleva a la factura.',
        },
        {
          warning:
            'Con {mark:versionSent}, el cliente o la aseguradora tiene otra versión que usted. Lea el **{historie}** antes de volver a enviar el documento.',
        },
      ],
    },
    'documents-batch': {
      title: 'Trabajar con varios documentos a la vez',
      search:
        'varios seleccionar seleccionar todo marcar casilla selección en bloque acción conjunta juntos un correo con varios varios pdf descargar eliminar varios muchos de golpe marcar como pagado',
      content: [
        {
          text: 'Marque los documentos; lo que elija después abajo vale para todos.',
        },
        {
          steps: [
            'Marque la casilla a la izquierda de cada fila. La casilla del encabezado selecciona todas las filas que ve.',
            'Abajo aparece una barra oscura. Dice cuántos documentos hay seleccionados y cuánto suman.',
            'Pulse en la barra lo que quiera hacer con todos. Un mensaje le dice cuándo está hecho.',
          ],
        },
        {
          note: 'En el móvil, mantenga pulsada la primera fila y toque después las demás. Funciona con los trabajos, no con las facturas.',
        },
        {
          facts: [
            ['{downloadPDF}', 'Cada documento como un PDF propio.'],
            [
              '{emailSenden}',
              'Un único correo con todos los documentos. Tienen que ser del mismo cliente, y diez como máximo.',
            ],
            ['{batchInvoiceTooltip}', 'Una sola factura para varios trabajos del mismo cliente.'],
            ['{techJobsMarkPaid}', 'En facturas: hoy ha llegado todo el importe pendiente.'],
            [
              '{delete}',
              'Quita los documentos nuevos y archiva los demás. Las facturas que el cliente ya tiene se quedan.',
            ],
          ],
        },
        {
          tip: 'Para una factura conjunta, elija primero el cliente en el filtro {icon:filter}. Así, la casilla del encabezado solo selecciona sus trabajos.',
        },
        {
          warning:
            'Antes de eliminar, Zelvano pregunta una sola vez para todos. Compruebe la cantidad y los nombres que aparecen en la pregunta. Los documentos que ya no ve tras una búsqueda nueva siguen seleccionados; la barra dice cuántos son.',
        },
      ],
    },
    'documents-archive': {
      title: 'Eliminar, archivar y recuperar',
      search:
        'eliminar borrar archivo archivar archivado restaurar recuperar papelera anular anulado borrado sin querer por error documento perdido desaparecido falta un trabajo deshacer conservar definitivo borrar un informe',
      content: [
        {
          text: 'Solo se elimina para siempre lo que nadie más tiene. Todo lo demás pasa al archivo, y de allí lo recupera.',
        },
        {
          facts: [
            [
              'Trabajo nuevo',
              'Si está en {statusEntwurf} o {statusNeu} y nunca se ha enviado ni facturado, **{delete}** lo quita para siempre.',
            ],
            [
              'Cualquier otro trabajo',
              'Enviado, aceptado o facturado: **{delete}** lo pasa al archivo. Solo desaparece de la lista.',
            ],
            [
              'Factura',
              'Si la tiene el cliente, no se elimina, sino que se anula con un motivo. Una factura anulada no vuelve; en su lugar se crea una factura sustitutiva.',
            ],
            [
              'Estado {statusStorniert}',
              'Zelvano pide un motivo; en los borradores, solo una confirmación. En el campo del estado no se puede deshacer, pero con **{wiederherstellen}** sí.',
            ],
          ],
        },
        { heading: 'Recuperar un documento' },
        {
          steps: [
            'Abra {icon:menu} encima de la lista, en el móvil {icon:filter}, y elija **{archiviertAnzeigen}**. En la pestaña {rechnungen} se llama **{storniertAnzeigen}**.',
            'Busque el documento al final de la lista. Está en gris.',
            'En su menú {icon:menu}, elija **{wiederherstellen}** {icon:restore}. Vuelve a estar con los demás. Las facturas anuladas no tienen esta entrada.',
          ],
        },
        {
          tip: '¿Falta un documento? Muestre primero los archivados y pulse después **{zuruecksetzen}**, por si queda algún filtro puesto.',
        },
        {
          warning:
            'Si elimina otra vez un documento archivado, lo pierde con sus fotos y adjuntos. Zelvano pregunta antes. En el registro queda que el documento existió y quién lo eliminó; así, la numeración se puede explicar al cliente y a Hacienda.',
        },
      ],
    },
  },
})
