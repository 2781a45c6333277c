/**
 * All measures are those of the Swiss payment standard, on the printed sheet. The page covers what
 * the print repeats on every page, such as the footer.
 */
export const QR_SLIP_CSS = `
@page qr-bill { margin: 0 }
.qr-page { page: qr-bill; position: relative; z-index: 10; break-before: page; box-sizing: border-box; width: 210mm; height: 296.9mm; margin: 0 auto; overflow: hidden; background: #fff; color: #000; font-family: "Liberation Sans", "Helvetica Neue", Helvetica, Arial, sans-serif }
.qr-page * { box-sizing: border-box; margin: 0; padding: 0 }
.qr-slip { position: absolute; top: 192mm; left: 0; display: flex; width: 210mm; height: 104.9mm; border-top: .5pt dashed #000 }
.qr-scissors { position: absolute; top: 190.2mm; left: 5mm; z-index: 1; width: 6mm; height: 3.6mm; background: #fff }
.qr-receipt, .qr-payment { padding: 5mm; overflow: hidden }
.qr-receipt { width: 62mm; border-right: .5pt dashed #000 }
.qr-payment { display: flex; gap: 5mm; width: 148mm }
.qr-left { flex: none; width: 51mm }
.qr-right { flex: 1; min-width: 0 }
.qr-page h2 { height: 7mm; font-size: 11pt; font-weight: bold; line-height: 1.2 }
.qr-details { min-height: 56mm; padding-bottom: 2mm }
.qr-page h3 { margin-top: 2mm; font-size: 6pt; font-weight: bold; line-height: 1.2 }
.qr-right h3 { margin-top: 2.5mm; font-size: 8pt }
.qr-page h3:first-child { margin-top: 0 }
.qr-page p { overflow-wrap: anywhere; font-size: 8pt; line-height: 1.25 }
.qr-right p { font-size: 9pt }
.qr-page .qr-reference { font-size: 7.5pt; white-space: nowrap }
.qr-right .qr-reference { font-size: 9pt }
.qr-code { position: relative; width: 46mm; height: 46mm; margin: 5mm 0 }
.qr-code svg { display: block; width: 100%; height: 100% }
.qr-code .qr-cross { position: absolute; top: 19.5mm; left: 19.5mm; width: 7mm; height: 7mm }
.qr-amount { display: flex; gap: 5mm; height: 14mm; font-weight: bold }
.qr-left .qr-amount h3 { font-size: 8pt }
.qr-left .qr-amount p { font-size: 10pt }
.qr-page .qr-acceptance { margin: 0; text-align: right }
.qr-box { display: block; margin-top: 1mm; overflow: visible }
`
