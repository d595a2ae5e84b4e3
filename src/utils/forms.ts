import { Refused } from './answer'

/** Marks every broken field of a form, and throws the first message for whoever shows it. */
export async function checked(form?: { validate: () => Promise<void> }) {
  await form?.validate().catch(([first]: { message: string }[]) => {
    throw new Refused(first.message)
  })
}
