import { expect, test } from './app'

test('a new phone starts on the sign-in page with an identity of its own @both', async ({ app, page }) => {
  await app.open()
  await expect(page.getByText('我要开店')).toBeVisible()
  expect(await app.storage('uuid')).toHaveLength(36)
  await app.shot('login')
})
