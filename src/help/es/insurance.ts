/*
 * Holds the Spanish wording of the insurance help section: one article on billing an insurer
 * directly under an assignment signed by the customer, the other on having the customer confirm a
 * repair on the device. It is data with no logic of its own; the literal goes through
 * translateSection once, when the module loads, and the result is exported. The German section is
 * imported as a type only, so it lends its shape to the call and the import leaves nothing behind
 * at run time. Tokens in braces, such as {icon:menu} or {splitRechnung}, stay plain strings here,
 * because these are ordinary quotes and not template literals.
 */
import { translateSection } from '../articleTexts'
import type { insurance as german } from '../de/insurance'

/**
 * The empty second pair of parentheses matters: TypeScript can't infer some type arguments while
 * others are given, so the German type is fixed in the first call and the literal's type can be
 * inferred in the second. Article keys and brace tokens are identifiers and stay untranslated; the
 * file names in backticks keep their German spelling too. The two VAT cases must keep adding up to
 * the same total. With net 1000, tax 80 and deductible 200, a private customer pays 200 and the
 * insurer 880; a company pays 200 + 80 = 280 and the insurer 800. Both give 1080.
 */
export const insurance = translateSection<typeof german>()({
  title: 'Seguro',
  articles: {
    'insurance-abtretung': {
      title: 'Cobrar directamente a la aseguradora',
      search:
        'seguro cobro directo cobrar al seguro aseguradora cesión declaración de cesión ceder derecho de cobro firma franquicia factura dividida dos facturas número de siniestro número de póliza carta de presentación deducción del iva empresa particular coche de sustitución coche de alquiler paga el seguro quitar descuento sede sucursal restablecer todo riesgo seguro de granizo',
      content: [
        {
          text: 'Zelvano reparte el importe en dos facturas: la aseguradora recibe su parte; el cliente, la franquicia. Para que la aseguradora le pague directamente a usted, el cliente le cede antes su derecho de cobro.',
        },
        { heading: '{abtretungserklaerung}' },
        {
          text: 'En el menú {icon:menu} del trabajo, elija {icon:sign} **{abtretungserklaerungErstellen}**. Compruebe la aseguradora y el número de siniestro, y el cliente firma en la pantalla. Después, el icono {icon:sign} de la fila vuelve a abrir la declaración.',
        },
        { heading: '{direktVersicherung}' },
        {
          text: 'La entrada {icon:insurance} **{direktVersicherung}** existe en los informes de trabajo que tienen una aseguradora. Está en el menú {icon:menu}; si el trabajo está terminado, en la fila. Arriba en la ventana ve el neto, el IVA y el total.',
        },
        {
          steps: [
            '**{versicherungsfall}**: escriba la **{selbstbehalt}** y si asume usted una parte por cortesía. Elija si el cliente es un particular o una empresa que recupera todo el IVA.',
            '**{abtretungserklaerung}**: si todavía falta, pulse **{erstellen}** y haga firmar al cliente.',
            '**{splitRechnung}**: los importes se calculan mientras escribe. Si son correctos, pulse **{splitRechnungErstellen}**. Sin franquicia, solo hay la factura a la aseguradora.',
            '**{dokumenteVersenden}**: a la izquierda envía a la aseguradora la carta de presentación, el informe, la cesión y la factura; a la derecha, al cliente, su factura y copias. Todo se puede ver antes {icon:preview}. Debajo de cada botón pone después qué salió y cuándo.',
          ],
        },
        {
          facts: [
            [
              '{insuranceVatModePrivate}',
              'La aseguradora paga el importe con impuesto, menos la franquicia. El cliente paga la franquicia.',
            ],
            [
              '{insuranceVatModeCompanyFullDeduction}',
              'La aseguradora paga el importe sin impuesto, menos la franquicia. El cliente paga la franquicia y todo el impuesto.',
            ],
          ],
        },
        {
          warning:
            'Si el informe tiene un descuento, Zelvano pregunta antes de facturar y lo quita. La aseguradora paga el precio completo. Si más tarde necesita otra vez el descuento, tiene que volver a ponerlo.',
        },
        {
          text: 'El distintivo {mark:direct} se queda en el trabajo. Un clic en él muestra qué está hecho y cuándo. Mientras no haya una factura válida, **{zuruecksetzen}** quita todo el proceso, con la franquicia.',
        },
        { heading: 'Qué pone en los documentos' },
        {
          list: [
            'En la dirección de las dos facturas está el cliente; debajo, como referencia, los números de siniestro y de póliza. {new:4.25.28}',
            'La **{deckblatt}** lleva la dirección completa de la aseguradora. Si tiene varias, elija la correcta en **{insuranceOfficeSelectLabel}**.',
            'La factura QR para la aseguradora no lleva pagador, porque no la paga el cliente.',
          ],
        },
        { heading: 'Si el cliente tuvo un coche de sustitución' },
        {
          text: 'El alquiler va en las mismas facturas. {new:4.27} En **{insuranceRentalPayerLabel}**, elija {insuranceRentalPayerInsurance}, {insuranceRentalPayerCustomer} o {insuranceRentalPayerNone}. La propuesta sigue la forma de pago del contrato de alquiler. Hacen falta tres cosas:',
        },
        {
          list: [
            'El contrato de alquiler tiene fecha final, o la devolución está registrada. Entonces cuentan los días hasta ella.',
            'Es válido, no es gratuito y todavía no está facturado.',
            'La moneda y el tipo impositivo son los mismos que en el trabajo, y el trabajo no está exento de impuesto.',
          ],
        },
        {
          text: 'Con un particular, todo el alquiler va en una de las dos facturas. Con una empresa, la aseguradora paga el alquiler sin impuesto. El impuesto va como línea aparte en la factura del cliente. Por eso, también su copia de la factura de la aseguradora muestra el alquiler sin impuesto.',
        },
        {
          warning:
            'Mientras el alquiler esté facturado, la duración, la tarifa diaria y el vehículo del contrato están bloqueados. Compruébelos antes; si no, tendrá que anular la factura. Todo lo demás se puede seguir cambiando.',
        },
        { note: 'Los contratos que no encajan aquí se facturan con una factura aparte.' },
        { heading: 'Qué pasa con la firma' },
        {
          text: 'La firma está en el PDF y en el historial, y ya no cambia. Si cambia la declaración, el cliente firma otra vez. Una vez enviada, queda bloqueada.',
        },
        {
          tip: 'El PDF firmado está también en la carpeta del trabajo. Su nombre empieza por `Abtretungserklärung_` y sigue con el número. Dónde está la carpeta de trabajo lo dice _{settings} › {settings.nav.speicher}_.',
        },
      ],
    },
    'insurance-customer-approval': {
      title: 'Pedir al cliente que confirme la reparación en el dispositivo',
      search:
        'firma del cliente confirmación del cliente el cliente confirma el cliente firma encargar reparación autorización autorizar aprobar aprobación de acuerdo firmar presupuesto tableta en el sitio nombre en mayúsculas modificado tras la confirmación confirmar de nuevo el cliente dice que no lo ha encargado yo no pedí eso',
      content: [
        {
          text: 'El cliente firma en el momento, en la tableta o en el móvil, que el presupuesto es correcto y que usted puede reparar.',
        },
        {
          steps: [
            'En el menú {icon:menu} del trabajo, elija {icon:approve} **{customerApprovalSign}**.',
            'Dele el dispositivo al cliente. Ve su coche, el importe y la frase que confirma.',
            'Escribe su nombre en mayúsculas y firma debajo.',
            'Toque **{customerApprovalConfirm}**. Aparece el PDF, y lo puede descargar o enviar por correo enseguida.',
          ],
        },
        {
          text: 'En la fila aparece después el icono {icon:insurance}. Pase el ratón por encima y verá quién ha confirmado y cuándo. Un clic abre el PDF.',
        },
        {
          text: 'Si más tarde se cambia el trabajo, aparece el distintivo {mark:changedAfterApproval}. El PDF menciona entonces la versión confirmada y la actual. La firma sigue valiendo solo para la confirmada. Con **{customerApprovalReSign}**, el cliente firma la nueva.',
        },
        {
          tip: 'Si envía el informe por correo, marque la confirmación como adjunto en la vista previa.',
        },
        {
          note: 'El PDF firmado está en la carpeta del trabajo con el nombre `Kundenbestätigung.pdf`. Se queda como está, aunque más tarde cambie el informe.',
        },
      ],
    },
  },
})
