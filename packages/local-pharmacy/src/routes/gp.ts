import {buildPagingMetadata, type GeneralPractice, multiElements, singleElement} from '@kelvo/model';
import {extractOutcode} from '@kelvo/utilities';
import {plain} from '../addressText';
import {found, open, type Request} from '../routes';

const FINSBURY = {latitude: 51.5246, longitude: -0.1087};

/** The pharmacy guesses where someone is by their postcode's neighbours; without one it looks around itself. */
const nearest = ({query, pharmacy: {records}}: Request) => {
  const area = extractOutcode(String(query.postcode ?? ''));
  const from = records.addresses.find(({postcode}) => area && postcode.startsWith(area)) ?? FINSBURY;
  const distance = ({latitude, longitude}: GeneralPractice) =>
    Math.hypot(latitude - (from.latitude ?? 0), longitude - (from.longitude ?? 0));
  return records.practices.toSorted((a, b) => distance(a) - distance(b));
};

function page(practices: GeneralPractice[], {query}: Request) {
  const count = Number(query.count ?? 10);
  const number = Number(query.page ?? 1);
  const {length} = practices;
  const shown = practices.slice((number - 1) * count, number * count);
  return multiElements(shown, undefined, buildPagingMetadata(number, count, length, length));
}

export const gpRoutes = open({
  'GET /general-practices/paginated': request => {
    const wanted = plain(request.query.q);
    const practices = request.pharmacy.records.practices.filter(({name, postcode}) =>
      plain(`${name} ${postcode}`).includes(wanted),
    );
    return page(practices, request);
  },
  'GET /general-practices/nearest': request => multiElements(nearest(request).slice(0, Number(request.query.count))),
  'GET /general-practices/nearest-to-postcode': request => page(nearest(request), request),
  'GET /general-practices/:id': ({params, pharmacy}) =>
    singleElement(found(pharmacy.records.practices.find(({id}) => String(id) === params.id))),
});
