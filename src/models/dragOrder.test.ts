/*
 * Checks where a dragged cell lands, in a plain list and in a grid of three columns, and how the
 * order changes.
 */
import { expect, it } from 'vitest'
import { moved, placeAt, positionAt } from './dragOrder'

const rows = { columns: 1, width: 300, height: 60 }
const tiles = { columns: 3, width: 100, height: 100 }

it.each([
  ['a row dragged less than half over the next one stays', rows, 0, 0, 29, 0],
  ['and moves beyond that', rows, 0, 0, 31, 1],
  ['a fast drag passes several rows at once', rows, 0, 0, 190, 3],
  ['above the list is the first place', rows, 2, 0, -500, 0],
  ['below it the last', rows, 2, 0, 900, 4],
  ['a tile moves to the next line', tiles, 2, -210, 90, 3],
  ['right of a line is its last column', tiles, 0, 900, 0, 2],
])('%s', (_, grid, from, dx, dy, to) => {
  // The tile at 2 starts at left 200, top 0. Dragged by -210 and 90 it lies at -10, 90, which
  // rounds to column 0 of row 1: position 3.
  const { left, top } = placeAt(from, grid)
  expect(positionAt(left + dx, top + dy, grid, 5)).toBe(to)
})

it('keeps the order of all others', () => {
  expect(moved(['a', 'b', 'c', 'd'], 2, 0)).toEqual(['c', 'a', 'b', 'd'])
  expect(moved(['a', 'b', 'c', 'd'], 0, 3)).toEqual(['b', 'c', 'd', 'a'])
})
