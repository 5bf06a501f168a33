import type {Phone} from './app';

/** What the bank does with a new card is decided by how its number ends. */
export const ends = {asks: '3220', declines: '0002', givesNoToken: '0119'};
export const CODE = '7391';

export async function enterCard(phone: Phone, end: string) {
  await phone.type('cardholder-name', 'Amara Okafor');
  await phone.type('card-number-frames', `4000 0000 0000 ${end}`);
  await phone.type('card-expiry-date-frames', '0640');
  await phone.type('cvv-frames', CODE);
  await phone.press('enter-payment-submit-button');
}

/** What others could read on the phone: the console, what the app has stored, and where it has been. */
export function watch({page, context}: Phone) {
  const words: string[] = [];
  page.on('console', message => words.push(message.text()));
  page.on('framenavigated', frame => words.push(frame.url()));
  return async () => [...words, page.url(), JSON.stringify(await context.storageState())].join('\n');
}
