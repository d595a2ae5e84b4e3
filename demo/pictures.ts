const tints = ['#8bc6a3,#4f9d78', '#f3c77b,#d9924a', '#e79a8f,#c65f55', '#9bb8e8,#5c7fc4', '#c4b0e0,#8d72bd', '#b9cf7e,#7f9c3f']

/** A picture of goods that needs no file: the first two letters on a soft tint, always the same for a name. */
export function goodsPicture(name: string) {
  const [light, dark] = tints[[...name].reduce((sum, letter) => sum + letter.codePointAt(0)!, 0) % tints.length].split(',')
  const label = name.replace(/【.*?】/g, '').slice(0, 2)
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 160"><defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs><rect width="160" height="160" fill="url(#g)"/><circle cx="128" cy="30" r="52" fill="#fff" opacity=".16"/><text x="80" y="96" font-size="46" font-family="sans-serif" fill="#fff" text-anchor="middle">${label}</text></svg>`
  return `data:image/svg+xml,${encodeURIComponent(svg)}`
}
