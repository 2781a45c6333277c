/** As large as a phone makes them, and as hard to encode. May be sent to a page as text. */
export async function paintPhoto() {
  const canvas = new OffscreenCanvas(4032, 3024)
  const context = canvas.getContext('2d')
  for (let line = 0; line < 20_000; line++) {
    if (!context) break
    context.fillStyle = `hsl(${line % 360} 60% ${line % 90}%)`
    context.fillRect((line * 7919) % 4032, (line * 6007) % 3024, 60, 40)
  }
  const blob = await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 })
  return Array.from(new Uint8Array(await blob.arrayBuffer()))
}
