/** Cells of one size in rows of `columns`. */
export interface Grid { columns: number, width: number, height: number }

export const placeAt = (position: number, { columns, width, height }: Grid) =>
  ({ left: position % columns * width, top: Math.floor(position / columns) * height })

const within = (value: number, last: number) => Math.max(0, Math.min(last, value))

/** The position that a dragged cell lies over by more than half. */
export function positionAt(left: number, top: number, { columns, width, height }: Grid, count: number) {
  const row = height ? Math.round(top / height) : 0
  const column = within(Math.round(left / (width || 1)), columns - 1)
  return within(row * columns + column, count - 1)
}

/** Everything between the two positions moves up by one. */
export function moved<T>(order: readonly T[], from: number, to: number) {
  const next = [...order]
  next.splice(to, 0, ...next.splice(from, 1))
  return next
}
