import type {StoredCard} from '@kelvo/model';
import {emptyProfile, type ProfileAction, profileReducer} from './profileReducer';

const card = (id: string): StoredCard => ({id, scheme: 'Visa', last4: '4242', expiryMonth: 1, expiryYear: 2030});
const [a, b, c] = ['A', 'B', 'C'].map(card);
const load = (defaultCard: string, cards = [a, b, c]): ProfileAction => ({
  type: 'SET_SAVED_CARDS',
  payload: {cards, defaultCard, lastUsedCard: 'A'},
});
const prefer = (id: string): ProfileAction => ({type: 'UPDATED_DEFAULT_SAVED_CARD', payload: {id}});
const remove = (id: string): ProfileAction => ({type: 'REMOVE_SAVED_CARD', payload: {id}});

test.each([
  ['loaded', [load('B')], {cards: [b, a, c], defaultCard: 'B', lastUsedCard: 'A'}],
  ['loaded without a default', [load('')], {cards: [a, b, c], defaultCard: '', lastUsedCard: 'A'}],
  ['given another default', [load('B'), prefer('C')], {cards: [c, b, a], defaultCard: 'C', lastUsedCard: 'A'}],
  ['given a default before they are loaded', [prefer('C')], undefined],
  ['without their default', [load('B'), remove('B')], {cards: [a, c], defaultCard: '', lastUsedCard: 'A'}],
  ['without the last one used', [load('B'), remove('A')], {cards: [b, c], defaultCard: 'B', lastUsedCard: ''}],
  ['of which none is left', [load('B', []), remove('A')], {cards: [], defaultCard: '', lastUsedCard: ''}],
  ['emptied before they are loaded', [remove('A')], {cards: [], defaultCard: '', lastUsedCard: ''}],
])('saved cards %s', (_case, actions, savedCards) =>
  expect(actions.reduce(profileReducer, emptyProfile).savedCards).toEqual(savedCards),
);

test('a new address joins the list once there is one', () => {
  const home = {
    id: 'home',
    customerId: 'ann',
    addressLine1: '1 High Street',
    addressPostTown: 'LONDON',
    addressPostcode: 'N1 1AA',
  };
  const add: ProfileAction = {type: 'ADD_DELIVERY_ADDRESS', payload: home};
  expect(profileReducer(emptyProfile, add).savedAddresses).toBeUndefined();
  expect(profileReducer({savedAddresses: []}, add).savedAddresses).toEqual([home]);
});
