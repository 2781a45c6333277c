/**
 * Draws a car panel as a photo for a repair shows it: a striped lamp mirrored in the paint and bent by
 * the dents. Runs in a page, so it stands alone. Lengths are centimetres on the panel: x to the right,
 * y up along it, z towards the camera.
 */
export function drawPanel({ kind, paint, flakes, eye, target, zoom, lamp, dents, rings, seed }) {
  const [width, height] = [1024, 768]
  // Repeats the same series for the same seed, so a picture can be drawn again exactly. Flakes,
  // rings and grain all take from this one state, so an added, dropped or moved call changes the
  // noise of whatever is drawn after it.
  let state = seed
  const random = () => {
    state = (state * 1_103_515_245 + 12_345) % 2 ** 31
    return state / 2 ** 31
  }
  const subtract = (a, b) => [a[0] - b[0], a[1] - b[1], a[2] - b[2]]
  const dot = (a, b) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2]
  const cross = (a, b) => [
    a[1] * b[2] - a[2] * b[1],
    a[2] * b[0] - a[0] * b[2],
    a[0] * b[1] - a[1] * b[0],
  ]
  const unit = (a) => {
    const length = Math.hypot(...a)
    return [a[0] / length, a[1] / length, a[2] / length]
  }
  const clamp = (value, low = 0, high = 1) => Math.min(high, Math.max(low, value))
  // Also runs downwards when `from` is the larger: smooth(3.4, 1.2, 2.3) is halfway and gives 0.5,
  // anything above 3.4 gives 0. Equal bounds would divide by zero.
  const smooth = (from, to, value) => {
    const part = clamp((value - from) / (to - from))
    return part * part * (3 - 2 * part)
  }

  const forward = unit(subtract(target, eye))
  // The helper axis is the panel's y for a door and its z otherwise. A camera looking exactly
  // along that axis makes the cross product zero, and `unit` then yields NaN.
  const right = unit(cross(forward, kind === 'door' ? [0, 1, 0] : [0, 0, 1]))
  const up = cross(right, forward)

  /** Dents by the cells that they reach. */
  const CELL = 6
  // A dent is entered in every cell within three times its size, so `slopeAt` has to read just one
  // cell. With x = 10 and size 2 it reaches from 4 to 16, which is columns 0 to 2.
  const cells = new Map()
  for (const [x, y, size, depth] of dents) {
    const reach = size * 3
    for (let column = Math.floor((x - reach) / CELL); column <= (x + reach) / CELL; column += 1)
      for (let row = Math.floor((y - reach) / CELL); row <= (y + reach) / CELL; row += 1) {
        const key = column * 1000 + row
        cells.set(key, [...(cells.get(key) ?? []), [x, y, size, depth]])
      }
  }

  /** Slopes of a soft edge that runs along a line. */
  const edge = (distance, softness, slope) =>
    slope * Math.exp(-(distance * distance) / (softness * softness))

  // For other kinds the handle lies at x = 999, far outside the panel, so its shadow fades to
  // nothing without a separate check.
  const HANDLE = { x: kind === 'door' ? 31 : 999, y: 5, half: 8.5, radius: 1.5 }
  const farFromHandle = (x, y) =>
    Math.hypot(Math.max(Math.abs(x - HANDLE.x) - HANDLE.half, 0), y - HANDLE.y)

  /** The hollow behind the handle, and its shadow. */
  function darkenBesideHandle(x, y) {
    if (farFromHandle(x, y) < HANDLE.radius) return 1
    // Measured 1.1 cm higher, which moves the shadow below the handle. At its darkest 38 % of the
    // light remains.
    return 1 - 0.62 * smooth(3.4, 1.2, farFromHandle(x, y + 1.1))
  }

  // Returns how steeply the height changes along x and y. The points themselves stay on the plane
  // z = 0; curvature, creases and dents show because these slopes tilt the normal and thereby bend
  // the reflection.
  function slopeAt(x, y) {
    let slopeX = -x / (kind === 'door' ? 900 : 330)
    let slopeY = -(y - 5) / (kind === 'door' ? 210 : 620)
    if (kind === 'door') {
      slopeY += edge(y - 14 - x * 0.03, 1.3, 0.22) + edge(y + 30, 2.2, -0.16)
      const aside = y - HANDLE.y
      if (farFromHandle(x, y) < HANDLE.radius) slopeY -= (aside / HANDLE.radius) * 0.5
    } else {
      const crease = Math.abs(x) - 38 - (y + 40) * 0.09
      slopeX += Math.sign(x) * edge(crease, 1.8, 0.11)
    }
    // Must be built like the key under which the dents were entered, or they vanish from the
    // picture.
    const key = Math.floor(x / CELL) * 1000 + Math.floor(y / CELL)
    for (const [dentX, dentY, size, depth] of cells.get(key) ?? []) {
      const [dx, dy] = [x - dentX, y - dentY]
      // Derivative of a bell-shaped hollow, still to be multiplied by the offset: zero in the
      // middle, steepest at about 0.7 times the size, then fading. A positive depth goes into the
      // panel.
      const slope = ((2 * depth) / (size * size)) * Math.exp(-(dx * dx + dy * dy) / (size * size))
      slopeX += dx * slope
      slopeY += dy * slope
    }
    return [slopeX, slopeY]
  }

  const lampNormal = unit(lamp.normal)
  const lampRight = unit(cross(lampNormal, lamp.upright))
  const lampUp = cross(lampRight, lampNormal)

  /** What of the hall is seen in this direction: the lamp, else walls and ceiling out of focus. */
  function lookAround(from, direction) {
    const towards = dot(direction, lampNormal)
    const way = dot(subtract(lamp.at, from), lampNormal) / towards
    const height = kind === 'door' ? direction[1] : direction[2]
    const hall = 0.03 + 0.1 * smooth(-0.3, 0.95, height) ** 2
    // Written as a negation so that NaN, from a ray lying in the lamp's plane, also ends here and
    // not just a lamp behind the ray.
    if (!(way > 0)) return [hall, hall, hall * 1.05]
    const hit = subtract(
      [from[0] + direction[0] * way, from[1] + direction[1] * way, from[2] + direction[2] * way],
      lamp.at,
    )
    const [across, along] = [dot(hit, lampRight), dot(hit, lampUp)]
    const soft = 1.2
    const inside =
      smooth(soft, -soft, Math.abs(across) - lamp.width / 2) *
      smooth(soft, -soft, Math.abs(along) - lamp.height / 2)
    // Distance to the middle of the nearest bright stripe, in stripe widths from 0 to 0.5. With
    // stripes of 10, 2 cm gives 0.2 and is bright, 5 cm gives 0.5 and is dark. The added 1000
    // keeps the remainder positive below the lamp's centre.
    const place = Math.abs(((along / lamp.stripe + 1000.5) % 1) - 0.5)
    const glow = smooth(0.31, 0.19, place)
    const lit = 0.02 + glow * 2.6
    return [0, 1, 2].map((tone) => {
      const warm = [1, 0.985, 0.94][tone]
      return hall * (1 - inside) + lit * warm * inside
    })
  }

  /** How far a point lies from the next gap, and behind it from this panel. */
  function readPlace(x, y) {
    // The signs differ by kind: on a door the trim is a strip where `trim` is negative, otherwise
    // it starts where `trim` turns positive and ends at the glass. `glass` is positive on the
    // glass in both cases, and `shade` relies on this.
    if (kind === 'door') {
      const gap = Math.min(Math.abs(x + 52 + (y < 0 ? y * 0.04 : 0)), Math.abs(x - 50 + y * 0.05))
      return { gap, glass: y - 33 - x * 0.02, trim: Math.abs(y - 31.6 - x * 0.02) - 1.1 }
    }
    const side = Math.abs(x) - 68 + (y + 40) * 0.05
    const back = y - 46 + (x * x) / 420
    return { gap: Math.min(Math.abs(side), Math.abs(back)), glass: back - 7, trim: back - 0.5 }
  }

  function shade(x, y, view) {
    const { gap, glass, trim } = readPlace(x, y)
    const isGlass = glass > 0
    const isTrim = kind === 'door' ? trim < 0 : trim > 0 && !isGlass
    const [slopeX, slopeY] = isGlass ? [-x / 260, kind === 'door' ? 0.1 : -0.45] : slopeAt(x, y)
    const normal = unit([-slopeX, -slopeY, 1])
    const facing = -dot(view, normal)
    const mirrored = [0, 1, 2].map((axis) => view[axis] + 2 * facing * normal[axis])
    const seen = lookAround([x, y, 0], mirrored)
    if (isTrim) return seen.map((tone) => 0.025 + tone * 0.05)
    // Paint mirrors little when seen straight on, 0.055, and up to 0.955 at a grazing angle.
    const clear = 0.055 + 0.9 * (1 - clamp(facing)) ** 4.6
    const glare = isGlass ? 0.16 : 0.75
    const spark = isGlass ? 0 : (random() - 0.5) * flakes
    const lightness = isGlass
      ? 0
      : 0.16 + 0.75 * clamp(0.5 - mirrored[1] * 0.35 + mirrored[2] * 0.35) ** 2
    const base = isGlass ? [0.012, 0.016, 0.02] : paint
    const shadow = smooth(0.1, 0.42, gap)
    const besideHandle = darkenBesideHandle(x, y)
    return [0, 1, 2].map((tone) => {
      const colour = base[tone] * (lightness + spark) + base[tone] * seen[tone] * 0.3
      return (
        (colour + seen[tone] * (clear + 0.05) * glare * 2) * (0.1 + 0.9 * shadow) * besideHandle
      )
    })
  }

  /** The pen with which dents are counted on the car. */
  function markAt(x, y) {
    let chalk = 0
    for (const [ringX, ringY, radius] of rings) {
      const angle = Math.atan2(y - ringY, x - ringX)
      // The angle is multiplied by whole numbers so that the ring closes where `atan2` jumps from
      // π to -π.
      const wobble = radius * (1 + 0.05 * Math.sin(angle * 2 + ringX) + 0.03 * Math.sin(angle * 5))
      const distance = Math.abs(Math.hypot(x - ringX, y - ringY) - wobble)
      chalk = Math.max(chalk, smooth(0.17, 0.06, distance) * (0.62 + 0.25 * random()))
    }
    return chalk
  }

  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width, height })
  const context = canvas.getContext('2d', { alpha: false })
  const image = context.createImageData(width, height)
  const SAMPLES = [
    [0.25, 0.25],
    [0.75, 0.25],
    [0.25, 0.75],
    [0.75, 0.75],
  ]
  const far = [0.05, 0.052, 0.056]
  for (let row = 0; row < height; row += 1)
    for (let column = 0; column < width; column += 1) {
      const sum = [0, 0, 0]
      for (const [offsetX, offsetY] of SAMPLES) {
        // Both directions are divided by the height, which keeps the scale equal on the two axes.
        // A smaller `zoom` narrows the view and so enlarges the panel.
        const across = ((column + offsetX - width / 2) / height) * zoom
        const down = ((height / 2 - row - offsetY) / height) * zoom
        const view = unit(
          [0, 1, 2].map((axis) => forward[axis] + right[axis] * across + up[axis] * down),
        )
        // Length of the ray to the plane z = 0: from a height of 100 with a view z of -0.5 it is
        // 200. Rays that point away give a negative length and get the dark background.
        const way = -eye[2] / view[2]
        const [x, y] = [eye[0] + view[0] * way, eye[1] + view[1] * way]
        const isSeen = way > 0 && way < 420
        const tones = isSeen ? shade(x, y, view) : far
        const chalk = isSeen && rings.length > 0 ? markAt(x, y) : 0
        for (const tone of [0, 1, 2])
          sum[tone] += (tones[tone] * (1 - chalk) + 0.82 * chalk) / SAMPLES.length
      }
      const corner = Math.hypot(column / width - 0.5, row / height - 0.5)
      const vignette = 1 - 0.9 * corner * corner
      const grain = (random() - 0.5) * 0.012
      const place = (row * width + column) * 4
      for (const tone of [0, 1, 2]) {
        // Compresses bright tones so that the lamp doesn't burn out, then applies the gamma.
        // Flakes can push a sum below zero, and without the lower bound the fractional power would
        // give NaN.
        const exposed = (1 - Math.exp(-Math.max(0, sum[tone] * vignette) * 2.2)) ** (1 / 2.2)
        image.data[place + tone] = 255 * clamp(exposed * (0.72 + 0.3 * exposed) + grain)
      }
      image.data[place + 3] = 255
    }
  context.putImageData(image, 0, 0)
  return canvas.toDataURL('image/jpeg', 0.7)
}
