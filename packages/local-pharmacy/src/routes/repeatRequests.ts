import {randomUUID} from 'node:crypto';
import {isRepeat, multiElements, singleElement, validateCreateRepeatRequest} from '@kelvo/model';
import {attributes, found, signedIn} from '../routes';
import {repeatRequest} from '../seed/builders';

export const repeatRequestRoutes = signedIn({
  'GET /repeat-requests': ({person}) =>
    multiElements(person.repeatRequests.toSorted((a, b) => b.created.localeCompare(a.created))),
  'GET /repeat-requests/:id': ({params, person}) =>
    singleElement(found(person.repeatRequests.find(({requestId}) => requestId === params.id))),
  'POST /repeat-requests': request => {
    const {items, note} = attributes(request, validateCreateRepeatRequest);
    const asked = request.person.repeats.filter(repeat => isRepeat(repeat, items));
    for (const repeat of asked) repeat.hasOpenRepeatRequest = true;
    const made = repeatRequest(randomUUID(), {
      created: new Date().toISOString(),
      items: asked.map(({id, description}) => ({id, description})),
      note,
    });
    request.person.repeatRequests.push(made);
    return singleElement(made);
  },
});
