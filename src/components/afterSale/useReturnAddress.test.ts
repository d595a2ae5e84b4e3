/*
 * Runs useReturnAddress against mocked address and inventory answers to check which address it
 * settles on. The show event is fired by hand, and the shell records the pages that were opened. A
 * value left with handOff plays the address that another page passes back.
 */
import type { AfterSaleService } from '@/models/afterSale'
import { expect, it, vi } from 'vitest'
import { shallowRef } from 'vue'
import { handOff } from '@/utils/handOff'
import { fire } from '../../../test/lifecycle'
import { shell } from '../../../test/shell'
import { useReturnAddress } from './useReturnAddress'

const region = { province: '云南省', city: '昆明市', county: '呈贡区', town: '' }
const warehouse = { warehouse_id: 41, warehouse_name: '一号仓', warehouse_province: '云南省', warehouse_city: '昆明市', warehouse_county: '呈贡区', warehouse_address: '云南省昆明市呈贡区新城路 9 号' }
/**
 * Looked up at each call, so a test can swap the answer after the mock is in place.
 */
const answer = vi.hoisted(() => ({ inventory: () => Promise.resolve(true) }))
vi.mock('@/utils/filters', () => ({ isServerScm: () => answer.inventory() }))
vi.mock('@/api/addressApi', () => ({
  getAddressList: () => Promise.resolve([{ ...region, addr_id: 1, addr: '春融街 88 号', def_addr: 1 }]),
  getShopAddressList: () => Promise.resolve([warehouse]),
}))

it('keeps the merchant\'s choice, and takes none that was meant for another page', async () => {
  const picked = handOff('updateAddressInfo')
  const other = { ...region, addr_id: 9, addr: '云南省昆明市呈贡区文昌路 1 号' } as never
  // Left before anyone chose: showing the page must not take it, and choose clears it.
  picked.leave(other)
  const { address, load, choose } = useReturnAddress(shallowRef<AfterSaleService>())
  await fire('show')
  const loaded = load()
  await Promise.all([choose(), choose()]) // impatient: nobody knows yet where the goods go
  await loaded
  expect(address.value?.addr_id).toBe(41)
  expect(shell.opened).toEqual([['navigateTo', '/mine-module/addressSales?from=checkout']])
  expect(picked.peek()).toBeUndefined()
  // Now a choice is pending, so the next show takes it, and the second load must not replace it.
  picked.leave(other)
  await fire('show')
  await load()
  expect(address.value).toMatchObject({ addr_id: 9, addr: '文昌路 1 号' })
})

it('takes the shop\'s own addresses when nobody can tell about the inventory service', async () => {
  answer.inventory = () => Promise.reject(new Error('no answer'))
  const { address, toWarehouse, load } = useReturnAddress(shallowRef<AfterSaleService>())
  await load()
  expect(toWarehouse.value).toBe(false)
  expect(address.value?.addr_id).toBe(1)
})
