import {
  singleElement,
  validateAddPaymentCard,
  validateDefaultCardUpdateRequestModel,
  validateExpiryDateUpdateRequestModel,
} from '@kelvo/model';
import {newCard} from '../payments';
import type {Person} from '../records';
import {Answer, attributes, found, Refusal, signedIn} from '../routes';

const cardOf = ({cards}: Person, wanted: string) => found(cards.cards.find(({id}) => id === wanted));

export const cardRoutes = signedIn({
  'GET /card/:email': ({params, person}) => {
    if (params.email !== person.email) throw new Refusal(403, 'FORBIDDEN');
    return singleElement(person.cards);
  },
  'POST /card': request => {
    const {cards} = request.person;
    const {token, name, setAsDefault} = attributes(request, validateAddPaymentCard);
    const added = newCard(token, {name, bin: '424242', type: 'Credit'});
    cards.cards.push(added);
    if (setAsDefault) cards.defaultCard = added.id;
    return singleElement(added);
  },
  'PATCH /card/default': request => {
    const {email, default: id} = attributes(request, validateDefaultCardUpdateRequestModel);
    if (email !== request.person.email) throw new Refusal(403, 'FORBIDDEN');
    request.person.cards.defaultCard = cardOf(request.person, id).id;
    return singleElement({});
  },
  'PATCH /card/:id': request =>
    singleElement(
      Object.assign(
        cardOf(request.person, request.params.id),
        attributes(request, validateExpiryDateUpdateRequestModel),
      ),
    ),
  'DELETE /card/:id': ({params, person: {cards}, person}) => {
    const {id: gone} = cardOf(person, params.id);
    cards.cards = cards.cards.filter(({id}) => id !== gone);
    if (cards.defaultCard === gone) cards.defaultCard = '';
    if (cards.lastUsedCard === gone) cards.lastUsedCard = '';
    return new Answer(204);
  },
});
