import type {Place} from './navigation';

/** What is left of an order's path must be one plain segment: it becomes a part of the pharmacy's addresses. */
const isOrderId = (text: string) => /^[^/\\%#]+$/.test(text) && text !== '.' && text !== '..';

/** The place in the app that a notification's or link's path names, such as "/order/8f2c/track". */
export function getNavigationFromPath(link: string): Place | undefined {
  const [path, query] = link.split('?');
  if (path.includes('order')) {
    const id = ['/order/', '/one-page-order/', '/track', '/redeliver'].reduce(
      (rest, part) => rest.replace(part, ''),
      path,
    );
    return isOrderId(id) ? ['Order', {screen: 'Details', params: {id}}] : undefined;
  }
  if (path.includes('deactivate-my-nomination/nominationRemoved=true')) return ['Main', {screen: 'ProfileMain'}];
  if (path.includes('deactivate-my-nomination'))
    return ['Profile', {screen: 'RemoveNomination', params: {feedbackOnly: true}}];
  if (path.includes('request')) return ['Medication', {screen: 'SelectRequestItems'}];
  if (path.includes('profile'))
    return ['Profile', {screen: 'PersonalDetails', params: {emailUpdated: query?.includes('email-updated')}}];
  if (path === '/my-account/auto-delivery') return ['Profile', {screen: 'AddressBook'}];
  return undefined;
}
