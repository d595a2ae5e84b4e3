/** One value in a path or query. A comma stays: it joins ids. */
export const encodeValue = (value: unknown) => encodeURIComponent(String(value)).replace(/%2C/g, ',')

/** Tag for paths: encodes every joined value once. */
export function path(parts: TemplateStringsArray, ...values: unknown[]) {
  return parts.reduce((text, part, index) => text + encodeValue(values[index - 1]) + part)
}

/**
 * Query or form text of a record. Fields without a value are left out, a list of plain
 * values is joined with commas, and any other nested value travels as its JSON text.
 */
export function queryText(record: object) {
  return Object.entries(record)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeValue(plain(value))}`)
    .join('&')
}

function plain(value: unknown): unknown {
  if (Array.isArray(value) && value.every(part => typeof part !== 'object'))
    return value.join(',')
  return typeof value === 'object' ? JSON.stringify(value) : value
}

export function withQuery(address: string, record?: object) {
  const query = record && queryText(record)
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address
}
