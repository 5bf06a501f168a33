import {CustomerOrder, threeDsPaymentInfo} from '../customerOrder';
import {Answer, API_PATH, found, open} from '../routes';

type Link = [title: string, url: string];

const escapes: Record<string, string> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;'};
const html = (text: string) => text.replace(/[&<>"]/g, character => escapes[character]);

/** The app's browser build draws these pages itself, from the heading and the links: they lead on by links alone. */
const page = (heading: string, links: Link[]) =>
  `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>${html(heading)}</title>
<h1>${html(heading)}</h1><ul>${links.map(([title, url]) => `<li><a href="${html(url)}">${html(title)}</a>`).join('')}</ul>`;

/** Pages of others that the app shows, and what a person at this machine wants to see of the pharmacy. */
export const pageRoutes = open({
  'GET /dev/mail': ({pharmacy: {records}}) =>
    page(
      records.mails.length > 0 ? 'E-mails that were sent' : 'No e-mail was sent yet',
      records.mails.map(({to, subject, link}) => [`${subject} (to ${to})`, link]),
    ),
  'GET /dev/nhs-login': ({query, pharmacy}) => {
    const {personId} = found(pharmacy.records.signInLinks.get(String(query.state)));
    const callback = `${API_PATH}/auth/callback?state=${query.state}`;
    return page('NHS login', [
      [`Continue as ${pharmacy.person(personId).email}`, `${callback}&code=nhs`],
      ['Do not share my details', callback],
    ]);
  },
  'GET /dev/3ds/:person/:order': request =>
    page('Is it you who pays?', [
      ['Yes, pay', `${request.path}/approve`],
      ['No', threeDsPaymentInfo.failureUrl],
    ]),
  'GET /dev/3ds/:person/:order/approve': ({pharmacy, path}) => {
    const yes = {method: 'POST', path: path.replace('/approve', ''), query: {}, headers: {}, body: undefined};
    pharmacy.answer(yes).catch(() => {});
    return page('Thank you', [['Back to the pharmacy', threeDsPaymentInfo.successUrl]]);
  },
  /** The bank tells the pharmacy of the patient's yes: let it come late, or never, and the patient is back before. */
  'POST /dev/3ds/:person/:order': async ({pharmacy, params}) => {
    const person = pharmacy.person(params.person);
    const order = found(person.orders.find(({id}) => id === params.order));
    // The page can be opened again, the order placed once.
    if (order.challengedPayment) await new CustomerOrder(order, person, pharmacy.records).place();
  },
  'GET /dev/courier': () => page('Your courier is two streets away', []),
  'GET /dev/clinic': () => page('Kelvo Clinic', []),
  'GET /dev/photos/:id': ({pharmacy, params}) => {
    const {type, bytes} = found(pharmacy.records.photos.get(params.id));
    return new Answer(200, bytes, {'content-type': type});
  },
});
