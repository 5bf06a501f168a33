import {multiElements, singleElement, validateJoinWaitingList} from '@kelvo/model';
import {addressText, plain} from '../addressText';
import {whereIs} from '../delivery';
import {attributes, found, open} from '../routes';

export const addressRoutes = open({
  'GET /addresses/autocomplete': ({query, pharmacy}) =>
    multiElements(
      pharmacy.records.addresses
        .map(address => ({suggestion: addressText(address), udprn: address.udprn, umprn: address.umprn}))
        .filter(({suggestion}) => plain(suggestion).includes(plain(query.q))),
    ),
  'GET /addresses/udprn/:udprn': ({params, pharmacy}) =>
    singleElement(found(pharmacy.records.addresses.find(({udprn}) => String(udprn) === params.udprn))),
  'GET /addresses/umprn/:umprn': ({params, pharmacy}) =>
    singleElement(found(pharmacy.records.addresses.find(({umprn}) => String(umprn) === params.umprn))),
  'GET /addresses/is-address-in-same-day-zone': ({query}) => singleElement(whereIs(String(query.postcode))),
  'POST /addresses/waiting-list': request => singleElement(attributes(request, validateJoinWaitingList)),
});
