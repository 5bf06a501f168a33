import {interpretAVSCheckResponse, interpretCVVCheckResponse, interpretResponseCode} from './cardProcessorResponses';

test.each([
  ['Y', 'Card verification performed, and CVD was valid'],
  ['y', 'Unknown CVV Check response'],
])('CVV check %j reads %j', (code, text) => {
  expect(interpretCVVCheckResponse(code)).toBe(text);
});

test.each([
  ['Y', 'Y - Cardholder street address and ZIP code match.'],
  ['AE5', 'AE5 - [AMEX] Cardholder name and ZIP code match.'],
  ['YM', 'Y - Cardholder street address and ZIP code match.\nM - [Visa] Street address and ZIP code match.'],
  ['AE9', 'Unknown AVS Check response.'],
  ['E', 'Unknown AVS Check response.'],
  ['', 'Unknown AVS Check response.'],
  ['12y', 'Unknown AVS Check response.'],
])('AVS check %j reads %j', (code, text) => {
  expect(interpretAVSCheckResponse(code)).toBe(text);
});

const softDecline = 'SOFT DECLINE - request was declined, though subsequent attempts may be successful.';
const unknown = {
  responseSummary: 'UNKNOWN RESPONSE - request triggered an unknown response.',
  responseDescription: 'Unknown response code.',
};

test.each([
  ['10000', {responseSummary: 'APPROVED - request was successful.'}],
  [
    '20154',
    {
      responseSummary: softDecline,
      responseDescription: 'Issuer requests a non-3DS payment be resubmitted with 3DS authentication.',
    },
  ],
  ['29999', {responseSummary: softDecline}],
  ['201540', {responseSummary: softDecline}],
  ['2015', unknown],
  ['50000', unknown],
])('response code %j is explained to staff', (code, response) => {
  expect(interpretResponseCode(code)).toEqual(response);
});
