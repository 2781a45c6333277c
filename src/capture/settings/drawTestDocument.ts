export const TEST_PLATE = 'ZH 123456'

const LINES = [
  'Fahrzeugausweis (Test)',
  'Marke und Typ: Testmarke Modell X',
  `Kontrollschild: ${TEST_PLATE}`,
  'Farbe: Blau',
  '1. Inverkehrsetzung: 01.2020',
]

/** A document of nobody. */
export function drawTestDocument() {
  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width: 480, height: 300 })
  const context = canvas.getContext('2d')
  if (context) {
    context.fillStyle = 'white'
    context.fillRect(0, 0, 480, 300)
    context.fillStyle = 'black'
    context.font = '20px sans-serif'
    for (const [index, line] of LINES.entries()) context.fillText(line, 24, 24 + 48 * index)
  }
  const mimeType = 'image/jpeg'
  const dataUrl = canvas.toDataURL(mimeType, 0.85)
  return { imageBase64: dataUrl.slice(dataUrl.indexOf(',') + 1), mimeType }
}
