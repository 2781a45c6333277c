/**
 * Builds the demo businesses' logos as SVG text, one for each region code. Each logo is a list of
 * shapes followed by two lines of text, all placed in the same 600 by 200 units, with y as the
 * baseline of the text. Text goes into the markup unescaped, so an ampersand or angle bracket in a
 * name would have to be written as an entity.
 */
const letters = (x, y, size, weight, text, fill, spacing = 0) =>
  `<text x="${x}" y="${y}" font-family="Inter, Arial, sans-serif" font-size="${size}" font-weight="${weight}" letter-spacing="${spacing}" fill="${fill}">${text}</text>`

/**
 * Joins the parts in the order given, and SVG paints later parts over earlier ones. The white
 * strokes of the AT logo therefore have to follow its filled square.
 */
const logo = (...parts) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="200" viewBox="0 0 600 200">${parts.join('')}</svg>`

/** By region. The letters are those that the page has. */
export const LOGOS = {
  CH: logo(
    '<path d="M18 150 74 52l27 42 19-28 52 84z" fill="#16324f"/>',
    '<path d="M74 52l27 42-14 9-13-14-15 12-13-6z" fill="#dfe8f1"/>',
    '<path d="M18 162h154" stroke="#e0532f" stroke-width="7"/>',
    letters(200, 102, 52, 700, 'RÄTIKON', '#16324f', 2),
    letters(202, 142, 27, 500, 'Drücktechnik AG', '#5b6b7c', 1),
  ),
  DE: logo(
    '<circle cx="92" cy="100" r="68" fill="none" stroke="#0f5e5a" stroke-width="11"/>',
    '<path d="M44 118c22-34 70-40 104-20M52 92c24-24 56-28 86-14M60 140c20-20 48-24 76-12" fill="none" stroke="#0f5e5a" stroke-width="8" stroke-linecap="round"/>',
    letters(192, 100, 54, 700, 'Wellenau', '#0f5e5a', -1),
    letters(194, 140, 27, 500, 'Beulendoktor GmbH', '#64707a'),
  ),
  AT: logo(
    '<rect x="26" y="36" width="128" height="128" rx="22" fill="#8c1d2f"/>',
    '<path d="M52 128V72h20c17 0 28 11 28 28s-11 28-28 28zM112 128V72" fill="none" stroke="#fff" stroke-width="13"/>',
    '<circle cx="130" cy="122" r="8" fill="#fff"/>',
    letters(184, 102, 50, 700, 'DELLENHOF', '#2b2b33', 1),
    letters(186, 141, 26, 500, 'Smart Repair Graz', '#8c1d2f', 1),
  ),
  AU: logo(
    '<path d="M24 132c30-62 92-78 148-44l-18 12c-40-18-78-8-104 32z" fill="#c5671b"/>',
    '<path d="M40 152c28-38 74-50 122-28" fill="none" stroke="#1d3c46" stroke-width="9" stroke-linecap="round"/>',
    letters(198, 100, 54, 700, 'Ironbark', '#1d3c46', -1),
    letters(200, 141, 27, 500, 'Dent Repairs Pty Ltd', '#6b6f6c'),
  ),
}
