/*
 * Supplies the Spanish text of a help section that follows the money after invoicing: recording
 * payments, reminding late payers and writing off a remainder, then foreign currency, invoices
 * abroad without VAT and electronic invoices. It is plain data passed through translateSection
 * with the type of the German section, imported as a type only. The first three articles build on
 * one another, since a recorded part payment leaves the outstanding rest that is later either
 * reminded or written off. Content blocks keep their array order, so a heading applies to the
 * blocks after it until the next heading.
 */
import { translateSection } from '../articleTexts'
import type { payments as german } from '../de/payments'

/**
 * The figures described here have to stay consistent across articles. If 800 of 1000 arrives, 200
 * is outstanding; if another customer pays 50 too much, that 50 is listed apart and the
 * outstanding sum stays 200, not 150. Writing off the 200 needs a part payment first, and undoing
 * it makes the 200 outstanding again. A reminder level rises when the letter is sent, whereas
 * being overdue depends on the payment term alone. In facts, the first entry of a pair is the
 * term, either a label in braces or Spanish words, and the second explains it, so their order
 * matters.
 */
export const payments = translateSection<typeof german>()({
  title: 'Cobros e impuestos',
  articles: {
    'invoices-payment': {
      title: 'Registrar un cobro',
      search:
        'pago cobro pago dinero recibido ha llegado el dinero marcar como pagado el seguro paga menos la aseguradora paga menos recorte recortado deducción descuento por pronto pago pago parcial pagada en parte anticipo pagado de más importe pendiente resto extracto bancario suma pendiente recibido transferencia registrar un pago pago reducido pagó menos',
      content: [
        {
          text: 'Si ha llegado todo el importe, pulse **{markPaidShort}** en la fila de la factura. Si la aseguradora o el cliente ha pagado menos, anote lo que ha llegado de verdad.',
        },
        {
          text: 'Para ello, elija **{paymentReceivedAction}** {icon:payment} en el menú {icon:menu} de la factura:',
        },
        {
          facts: [
            [
              '{paymentAmountLabel}',
              'Lo que ha entrado en la cuenta. Si más tarde llega algo más, anótelo como **{paymentFurther}**.',
            ],
            ['{paymentDateLabel}', 'El día que pone en el extracto bancario.'],
            [
              '{paymentNoteLabel}',
              'Por qué ha sido menos, por ejemplo «la aseguradora no ha aceptado la pintura».',
            ],
          ],
        },
        {
          text: 'Al escribirlo ya ve lo que aún faltará como **{invoiceTableOutstanding}**, y lo que ha llegado de más, como **{paymentOverpayment}**. En la lista, la factura recibe el distintivo {mark:partlyPaid}. El resto sigue pendiente hasta que se paga o se da de baja.',
        },
        {
          text: '{new:4.27} Encima figura cada cobro por separado. **{paymentClear}** quita uno equivocado; si la factura estaba pagada con él, vuelve a estar pendiente. Lo que devuelva al cliente, anótelo como **{paymentReturned}**.',
        },
        { heading: 'Las sumas de encima de la lista' },
        {
          text: '{new:4.26} Para cada moneda pone cuánto dinero falta por llegar. Cuentan las facturas que muestra el filtro.',
        },
        {
          facts: [
            ['{invoiceTableOutstanding}', 'Lo que aún deben los clientes. Nunca menos de cero.'],
            ['{invoiceTableReceived}', 'Todos los cobros registrados.'],
            ['{invoiceTableInvoiced}', 'Los importes de todas las facturas.'],
            ['{invoiceTableDeducted}', '{invoiceTableDeductedTooltip}, si hay.'],
            [
              '{overpaidBadge}',
              'Solo si alguien ha pagado demasiado: lo devuelve o lo descuenta de otra factura. {new:4.27}',
            ],
            ['{waitingPayments}', '{waitingPaymentsTooltip}. {new:4.27}'],
          ],
        },
        {
          note: 'Lo pagado de más va aparte. Así, el dinero de un cliente no reduce lo que debe otro.',
        },
        {
          tip: 'Puede registrar un cobro en cualquier momento, sea cual sea el estado de la factura, mientras no esté anulada. Si se anula y sustituye una factura pagada, su dinero cuenta para la nueva al mismo pagador. En el **{exportCenter}**, el importe cobrado, la parte dada de baja y la fecha tienen columnas propias.',
        },
      ],
    },
    'invoices-dunning': {
      title: 'Si un cliente no paga',
      search:
        '1.er requerimiento enviar un recordatorio reclamar reclamación reclamar pago recordatorio de pago requerimiento 1.er requerimiento 2.º requerimiento primer aviso segundo aviso cliente no paga moroso morosos impago impagado vencida retraso plazo vencido plazo de pago intervalo texto del recordatorio deudas cobros pendientes quién me debe dinero recordar',
      content: [
        {
          text: 'Cuando ha pasado el plazo, la fila de la factura ofrece **{remindCustomer}**. Un clic abre el correo adecuado.',
        },
        {
          warning:
            'Zelvano no reclama nunca por su cuenta. Pone una factura vencida en **{statusZahlungserinnerung}**, pero no envía nada ni sube de nivel. Si usted no hace nada, el cliente no se entera.',
        },
        { heading: 'Los tres niveles' },
        {
          facts: [
            ['{statusZahlungserinnerung}', 'Amable, en cuanto ha pasado el plazo de pago.'],
            ['{status1Mahnung}', 'La primera reclamación formal.'],
            ['{status2Mahnung}', 'La última antes de tomar otras medidas.'],
          ],
        },
        { heading: 'Cómo reclamar' },
        {
          steps: [
            'Pulse **{remindCustomer}** o, en el menú {icon:menu}, {icon:mail} **{emailSenden}**. Si el cliente ya tiene la carta del nivel actual, Zelvano propone la siguiente; la factura pasa a ese nivel en cuanto se envía. Otra carta, o de nuevo la última, se elige en el correo en **{mailReminderLetter}**.',
            'Lea el correo, cambie lo que quiera y pulse **{emailPreviewSend}**. El **{historie}** de la factura muestra la reclamación en rojo.',
          ],
        },
        {
          text: 'El asunto y el texto de los tres niveles se cambian en _{settings} › {settings.nav.email} › {emailVorlagenSection}_. Allí, `{RechnungNr}` se convierte en el número de la factura.',
        },
        { heading: '¿Quién debe cuánto?' },
        {
          text: 'Una factura está vencida cuando ha pasado su plazo de pago; el nivel de reclamación no influye. El plazo habitual está en _{settings} › {settings.nav.finanzen}_; el de un cliente concreto, en {addressBook}.',
        },
        {
          text: 'En **{analytics}**, **{analyticsArAging}** ordena el dinero pendiente por días ({figure:agingBands}), y **{analyticsTopOverdueCustomersTitle}** dice dónde hay más. Una factura solo desaparece de ahí cuando registra su cobro.',
        },
        { heading: 'Qué anota el historial' },
        {
          text: '{new:4.27} Los recordatorios y requerimientos salen en rojo en el **{historie}**, tanto en **{timelineStory}** como en **{timelineDetails}**. Allí lee también **{dunningInfoDueSince}**, **{dunningInfoSentAt}** y **{dunningInfoNextNotice}**.',
        },
        {
          text: 'Los días hasta el siguiente nivel, normalmente {figure:reminderDays}, se cambian en _{settings} › {settings.nav.finanzen}_ como **{reminderIntervalDaysLabel}**. Pasados esos días, la fila vuelve a ofrecer **{remindCustomer}**. Con `0` no ocurre, y falta el último dato.',
        },
        {
          tip: 'También puede anular una factura reclamada o hacerle una nota de crédito. Si su importe todavía se puede cambiar, lo dice «{article:invoices-regions}».',
        },
      ],
    },
    'invoices-writeoff': {
      title: 'Dar de baja un resto pendiente',
      search:
        'dar de baja resto pendiente saldo condonar perdonar aceptar recorte el seguro recorta peritaje tarifa horaria depreciación cortesía incobrable pérdida impago cancelar deuda cerrar factura saldada deshacer baja el cliente ya no paga concurso quiebra',
      content: [
        {
          text: '{new:4.26} Si acepta un recorte o el dinero ya no va a llegar, cierre el resto con **{writeOffShortfallAction}**. La entrada está en el menú {icon:menu} de la factura en cuanto hay una parte pagada y algo pendiente.',
        },
        { heading: 'El motivo' },
        {
          facts: [
            [
              '{writeOffReasonAssessment}',
              'La aseguradora ha recortado según un peritaje y usted está de acuerdo.',
            ],
            ['{writeOffReasonRateCap}', 'Solo paga una tarifa por hora más baja.'],
            [
              '{writeOffReasonBetterment}',
              'Descuenta lo que el coche ha ganado de valor con las piezas nuevas.',
            ],
            ['{writeOffReasonGoodwill}', 'Quiere tener un detalle con el cliente.'],
            ['{writeOffReasonUncollectible}', 'El cliente no puede o no quiere pagar.'],
          ],
        },
        { heading: 'Cómo se contabiliza' },
        {
          facts: [
            [
              '{writeOffTreatmentCredit}',
              'Se crea una nota de crédito parcial. La factura baja, con su impuesto. Es lo correcto cuando acepta un recorte.',
            ],
            [
              '{writeOffTreatmentExpense}',
              'El resto cuenta como gasto. El impuesto no lo recupera.',
            ],
          ],
        },
        {
          text: 'Después no queda nada pendiente, y la factura lleva el distintivo {mark:settled}. Pase el ratón por encima para ver cómo se ha contabilizado. También el **{historie}** menciona la baja.',
        },
        {
          warning:
            'El importe de la factura no cambia nunca. **{writeOffUndoAction}**, en el menú {icon:menu}, vuelve a dejar pendiente el resto y anula la nota de crédito que se creó para ello.',
        },
      ],
    },
    'invoices-currency': {
      title: 'Facturas en moneda extranjera',
      search:
        'moneda extranjera divisa moneda euros francos dólares chf eur aud convertir cambio tipo de cambio extracto bancario importe en francos importe en euros contabilidad extranjero cliente alemania',
      content: [
        {
          text: 'Cada factura aparece en la lista en su propia moneda, y encima cada moneda tiene su propia suma. Además, puede anotar lo que el banco le ha abonado en su moneda.',
        },
        { heading: 'Anotar el importe del banco' },
        {
          steps: [
            'Abra el menú {icon:menu} de la factura en moneda extranjera.',
            'Elija **{manualLocalAmountAction}**. La entrada menciona su propia moneda.',
            'Escriba el importe del extracto bancario. En la nota, ponga de dónde sale: «{manualChfNotePlaceholder}».',
            'Pulse **{save}**. El importe aparece en pequeño debajo del de la factura. **{manualChfClear}** lo quita más tarde.',
          ],
        },
        {
          tip: 'Es solo una nota para la contabilidad. Zelvano no convierte nada ni consulta tipos de cambio; el importe de la factura se queda como está.',
        },
      ],
    },
    'invoices-reverse-charge': {
      title: 'Cuándo una factura al extranjero va sin IVA',
      search:
        'reverse charge inversión del sujeto pasivo iva extranjero impuesto 0 por ciento exento sin iva cliente de la ue intracomunitario empresa en el extranjero número de iva nif-iva uid cliente suizo desde alemania empresa alemana § 3a ustg exportación tercer país por qué no lleva iva',
      content: [
        {
          text: 'Con una empresa del extranjero, muchas veces es el cliente quien paga el impuesto. Zelvano lo reconoce automáticamente y emite la factura con el 0 %.',
        },
        { heading: 'Empresa en un país de la UE' },
        {
          text: 'Si se cumplen los tres puntos, el PDF lleva la mención de la inversión del sujeto pasivo (Reverse Charge) y, en la dirección, el número de IVA del cliente. Las dos cosas las exige la administración fiscal de ambos países. Vale también si su empresa está en Suiza.',
        },
        {
          facts: [
            [
              'Usted',
              'Está sujeto al impuesto, y su número está en _{settings} › {settings.nav.finanzen}_.',
            ],
            ['El país', 'El cliente está en la UE, pero no en el país de usted.'],
            [
              'El número del cliente',
              'El campo **{kundeUstIdNr}** está relleno en su ficha, en {addressBook}.',
            ],
          ],
        },
        {
          warning:
            'Sin ese número se aplica el tipo habitual de su país, también en el extranjero. Para particulares es lo correcto. Zelvano no comprueba con la administración fiscal si un número es válido. De eso responde usted.',
        },
        { heading: 'Taller en la UE, empresa de fuera' },
        {
          text: 'Si un taller alemán o austriaco factura a una empresa suiza, el servicio no está sujeto al impuesto en su propio país (§ 3a, apdo. 2, UStG). Ponga la UID de la empresa en ese mismo campo, por ejemplo `CHE-123.456.789`. La factura sale entonces en euros y con el 0 %, y el cliente paga el impuesto en su país.',
        },
        {
          note: 'Vale tanto para facturas de trabajos como para las manuales. Al hacer una factura manual, un aviso lo dice en cuanto se cumple.',
        },
      ],
    },
    'invoices-zugferd': {
      title: 'Factura electrónica (ZUGFeRD)',
      search:
        'zugferd factura electrónica e-factura facturae xrechnung factur-x xml en 16931 comfort obligatorio alemania cliente empresa administración pública pequeña empresa § 19 ustg número fiscal leer programa de contabilidad datev',
      content: [
        {
          text: 'Una factura electrónica es un PDF normal que lleva dentro sus importes de forma que la contabilidad del cliente los pueda leer. En Alemania, las empresas tienen que aceptar estas facturas; enviarlas será obligatorio por etapas. El formato se llama ZUGFeRD.',
        },
        { heading: 'Activarla' },
        {
          text: 'Marque **{zugferdEnabledLabel}** en _{settings} › {settings.nav.finanzen}_. Esta opción solo existe en la región de Alemania. Viene desactivada; en los datos de demostración está activada.',
        },
        {
          text: 'El perfil es EN 16931 (COMFORT), para empresas. XRechnung, para la administración pública, llegará más adelante. A partir de entonces llevan los datos todas las facturas que descargue o envíe por correo. En el menú {icon:menu}, **{zugferdExportXmlAction}** guarda solo los datos.',
        },
        {
          text: 'Si un cliente no las quiere, desmarque **{customerAcceptsEInvoicesLabel}** en su ficha, en {addressBook}. Recibirá PDF normales.',
        },
        {
          warning:
            'Si falta algún dato, no se crea la factura electrónica y Zelvano dice cuál falta. De usted hacen falta empresa, número de IVA, calle, código postal, localidad e IBAN; del cliente, nombre, calle, código postal, localidad y país. Complételo antes de enviar el correo: si no, sale un PDF normal.',
        },
        { heading: 'Pequeñas empresas y casos especiales' },
        {
          text: 'Si como pequeña empresa no está sujeto al impuesto (§ 19 UStG), basta con el número fiscal en lugar del número de IVA. La factura lleva la mención de la exención. Con uno de los dos números, el destinatario la acepta; sin ninguno, la rechaza.',
        },
        {
          text: 'Las facturas a un contratante y las facturas parciales del **{direktVersicherung}** son siempre PDF normales, porque en ellas quien paga y el cliente no son los mismos. También falta allí la entrada para guardar los datos.',
        },
        {
          tip: 'Una copia no lleva nunca los datos.',
        },
      ],
    },
  },
})
