/*
 * Draws the payment slip of a Swiss invoice from one `QrBillData`. `QrSlip` lays out the receipt
 * and the payment part, and both use the same `Details` and `Amount`, so their figures agree. The
 * code is drawn from `buildQrBillPayload`, and the printed reference and message come from the
 * same functions as those in the payload. A change to either therefore reaches print and code
 * together.
 */
import type { ReactNode } from 'react'
import type { TextTable } from '../../locales/types'
import { drawQr } from '../../utils/drawQr'
import type { QrBillData, QrBillParty } from './billData'
import { buildQrBillPayload, buildQrReference, messageOf } from './payload'
import QR_SLIP_CSS from './qrSlip.css?inline'

/** The languages that the standard knows labels in; the others get English. */
export const QR_SLIP_LANGUAGES = ['de', 'fr', 'it', 'en']

/**
 * Groups an IBAN by fours: CH4431999123000889012 becomes "CH44 3199 9123 0008 8901 2". The
 * lookahead prevents a blank at the end when the length divides by four.
 */
const groupFromLeft = (text: string) => text.replace(/(.{4})(?=.)/g, '$1 ')
/**
 * Counts from the end, so the first group may be shorter: 1234567 by threes gives "1 234 567". The
 * `\B` prevents a blank at the start, as 123456 would otherwise get one.
 */
const groupFromRight = (digits: string, size: number) =>
  digits.replace(new RegExp(`\\B(?=(\\d{${size}})+$)`, 'g'), ' ')

/**
 * 1234.5 becomes "1 234.50". The blank is for the eye only; the payload has the same amount
 * without it.
 */
function formatQrAmount(amount: number) {
  const [whole = '', cents] = amount.toFixed(2).split('.')
  return `${groupFromRight(whole, 3)}.${cents}`
}

/**
 * The second drawing lies over the middle of the code and hides some of its modules. The error
 * correction of QR codes has to make up for them, so a larger cross could make the code
 * unreadable.
 */
function QrCode({ payload }: { payload: string }) {
  const { size, path } = drawQr(payload)
  return (
    <div className="qr-code">
      <svg viewBox={`0 0 ${size} ${size}`} shapeRendering="crispEdges">
        <path d={path} />
      </svg>
      <svg className="qr-cross" viewBox="0 0 7 7">
        <path fill="#fff" d="M0 0h7v7H0z" />
        <path d="M.5 .5h6v6h-6z" />
        <path fill="#fff" d="M1.555 2.915h3.89v1.17h-3.89zM2.915 1.555h1.17v3.89h-1.17z" />
      </svg>
    </div>
  )
}

/**
 * The country is not printed, though the code carries it. An empty street leaves no blank line.
 */
const Party = ({ party: { name, street, postalCode, city } }: { party: QrBillParty }) => (
  <>
    <p>{name}</p>
    {street && <p>{street}</p>}
    <p>
      {postalCode} {city}
    </p>
  </>
)

/** The payer writes into it, so only its corners are drawn. */
function EmptyBox({ width, height }: { width: number; height: number }) {
  // Each corner has arms of 3 mm. In a box 52 wide, the upper right one runs from 49 to 52 and
  // then down to 3.
  const corners = [
    `M0 3V0H3M${width - 3} 0H${width}V3`,
    `M${width} ${height - 3}V${height}H${width - 3}M3 ${height}H0V${height - 3}`,
  ]
  // The viewBox has the same numbers as the size in millimetres, so one unit is one millimetre.
  // The lines run along the edge, and half their width falls outside the viewBox; clipping would
  // make them thinner.
  return (
    <svg
      className="qr-box"
      style={{ width: `${width}mm`, height: `${height}mm` }}
      viewBox={`0 0 ${width} ${height}`}
    >
      <path fill="none" stroke="#000" strokeWidth=".53" d={corners.join('')} />
    </svg>
  )
}

type SlipProps = { bill: QrBillData; texts: TextTable }

/**
 * The caller passes the `box` because its size differs between the two parts. Only the payment
 * part passes a `message`, so the receipt goes without one. `box` is used only when the bill names
 * no debtor, and the heading changes with it.
 */
function Details({ bill, texts, box, message }: SlipProps & { box: ReactNode; message?: string }) {
  return (
    <>
      <h3>{texts.qrSlipAccount}</h3>
      <p>{groupFromLeft(bill.creditorIban)}</p>
      <Party party={bill.creditor} />
      {bill.useQrReference && (
        <>
          <h3>{texts.qrSlipReference}</h3>
          <p className="qr-reference">{groupFromRight(buildQrReference(bill.invoiceNumber), 5)}</p>
        </>
      )}
      {message && (
        <>
          <h3>{texts.qrSlipAdditionalInfo}</h3>
          <p>{message}</p>
        </>
      )}
      <h3>{bill.debtor ? texts.qrSlipPayableBy : texts.qrSlipPayableByBlank}</h3>
      {bill.debtor ? <Party party={bill.debtor} /> : box}
    </>
  )
}

const Amount = ({ bill, texts }: SlipProps) => (
  <div className="qr-amount">
    <div>
      <h3>{texts.qrSlipCurrency}</h3>
      <p>{bill.currency}</p>
    </div>
    <div>
      <h3>{texts.qrSlipAmount}</h3>
      <p>{formatQrAmount(bill.amount)}</p>
    </div>
  </div>
)

/** Where to cut. Few fonts have the sign, so it is drawn. */
const Scissors = () => (
  <svg className="qr-scissors" viewBox="0 0 20 12">
    <g fill="none" stroke="#000" strokeWidth="1.2">
      <circle cx="3.5" cy="3" r="2.2" />
      <circle cx="3.5" cy="9" r="2.2" />
      <path d="M5.4 4.2 19 10M5.4 7.8 19 2" />
    </g>
  </svg>
)

/** The last page of a Swiss invoice: the receipt, and the part with the code that banks read. */
export function QrSlip({ bill, texts }: SlipProps) {
  return (
    <section className="qr-page">
      <style>{QR_SLIP_CSS}</style>
      <Scissors />
      <div className="qr-slip">
        <div className="qr-receipt">
          <h2>{texts.qrSlipReceipt}</h2>
          <div className="qr-details">
            <Details bill={bill} texts={texts} box={<EmptyBox width={52} height={20} />} />
          </div>
          <Amount bill={bill} texts={texts} />
          <h3 className="qr-acceptance">{texts.qrSlipAcceptancePoint}</h3>
        </div>
        <div className="qr-payment">
          <div className="qr-left">
            <h2>{texts.qrSlipPaymentPart}</h2>
            <QrCode payload={buildQrBillPayload(bill)} />
            <Amount bill={bill} texts={texts} />
          </div>
          <div className="qr-right">
            <Details
              bill={bill}
              texts={texts}
              message={messageOf(bill)}
              box={<EmptyBox width={65} height={25} />}
            />
          </div>
        </div>
      </div>
    </section>
  )
}
