/** What stands on the letters of the businesses. Each function runs in a page, so it stands alone. */

async function loadFont(url) {
  const font = new FontFace('Hand', `url(${url})`)
  document.fonts.add(await font.load())
}

/** A name as somebody writes it who has done so a thousand times: no line runs straight. */
export const drawSignature = `async (name, seed, fontUrl) => {
  await (${loadFont})(fontUrl)
  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width: 320, height: 80 })
  const written = new OffscreenCanvas(320, 80)
  const pen = written.getContext('2d')
  const short = seed % 2 ? name.replace(/^(\\S)\\S*/, '$1.') : name
  pen.font = '400 ' + (seed % 3 ? 44 : 50) + 'px Hand'
  pen.fillStyle = '#17234d'
  const scale = Math.min(1.25, 270 / pen.measureText(short).width)
  pen.setTransform(scale, -0.05, -0.16 - (seed % 4) * 0.04, 1, 26, 52)
  pen.fillText(short, 0, 0)
  pen.setTransform(1, 0, 0, 1, 0, 0)
  const length = pen.measureText(short).width * scale
  pen.strokeStyle = '#17234d'
  pen.lineWidth = 1.7
  pen.lineCap = 'round'
  pen.beginPath()
  pen.moveTo(18 + length, 44)
  pen.bezierCurveTo(length + 44, 34 + seed, length * 0.6, 66, 30 + seed * 3, 64 + (seed % 5))
  pen.stroke()
  const context = canvas.getContext('2d')
  for (let x = 0; x < 320; x += 1) {
    const shift = Math.sin(x / (17 + (seed % 5)) + seed) * 2.4 + Math.sin(x / 7 + seed * 2) * 0.7
    context.drawImage(written, x, 0, 1, 80, x, shift, 1, 80)
  }
  return canvas.toDataURL('image/png')
}`

/** The picture is white where nothing is drawn, as it comes from a designer. */
export async function drawLogo(svg) {
  const image = new Image()
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`
  await image.decode()
  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width: 600, height: 200 })
  const context = canvas.getContext('2d', { alpha: false })
  context.fillStyle = '#fff'
  context.fillRect(0, 0, 600, 200)
  context.drawImage(image, 0, 0, 600, 200)
  return canvas.toDataURL('image/png')
}
