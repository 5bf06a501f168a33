const cvvChecks = new Map([
  ['X', 'No CVV2 information is available'],
  ['U', 'The issuer has not certified or has not provided the encryption keys to the interchange'],
  ['P', 'Card verification not performed, CVD was not on the card. Not all cards have a CVD value encoded'],
  ['Y', 'Card verification performed, and CVD was valid'],
  ['D', 'Card verification performed, and CVD was invalid'],
  [
    'N',
    'Authorizing entity has not attempted card verification or could not verify the CVD due to a security device error',
  ],
]);

export const interpretCVVCheckResponse = (code: string) => cvvChecks.get(code) ?? 'Unknown CVV Check response';

const avsChecks = new Map([
  ['A', 'A - Street address matches, ZIP code does not match.'],
  ['B', 'B - [Visa] Street address matches. ZIP code not verified (incorrect format).'],
  ['C', 'C - [Visa] Street address and ZIP code not verified (incorrect format).'],
  ['D', 'D - [Visa] Street address and ZIP code match.'],
  ['F', 'F - [Visa] Street address and ZIP code match. Applies to UK-issued cards.'],
  ['G', 'G - [Visa] Not verified or not supported.'],
  ['I', 'I - [Visa] Street address and ZIP code not verified.'],
  ['M', 'M - [Visa] Street address and ZIP code match.'],
  ['N', 'N - Street address and ZIP code do not match.'],
  ['P', 'P - [Visa] ZIP code matches. Street address not verified (incorrect format).'],
  ['R', 'R - Service unavailable.'],
  ['S', 'S - [AMEX, Mastercard] Not supported.'],
  ['U', 'U - Address not verified due to lack of issuer support or system malfunction.'],
  ['W', 'W - [Mastercard] ZIP code matches, street address does not match.'],
  ['X', 'X - [Mastercard] ZIP code and address match.'],
  ['Y', 'Y - Cardholder street address and ZIP code match.'],
  ['Z', 'Z - ZIP code matches.'],
  ['AE1', 'AE1 - [AMEX] Cardholder name incorrect but ZIP code matches.'],
  ['AE2', 'AE2 - [AMEX] Cardholder name incorrect, but street and ZIP code match.'],
  ['AE3', 'AE3 - [AMEX] Cardholder name incorrect, but street matches.'],
  ['AE4', 'AE4 - [AMEX] Cardholder name matches.'],
  ['AE5', 'AE5 - [AMEX] Cardholder name and ZIP code match.'],
  ['AE6', 'AE6 - [AMEX] Cardholder name, street, and ZIP code match.'],
  ['AE7', 'AE7 - [AMEX] Cardholder name and street match.'],
  ['AE8', 'AE8 - [AMEX] Cardholder name, street and ZIP code do not match.'],
]);

const unknownAvsCheck = 'Unknown AVS Check response.';

/** One line for each code in the text: a payment may carry several. */
export function interpretAVSCheckResponse(code: string) {
  const codes = code.match(/AE\d|[A-Z]/g) ?? [''];
  return codes.map(each => avsChecks.get(each) ?? unknownAvsCheck).join('\n');
}

const responseSummaries = new Map([
  ['1', 'APPROVED - request was successful.'],
  ['2', 'SOFT DECLINE - request was declined, though subsequent attempts may be successful.'],
  [
    '3',
    'HARD DECLINE - request was declined. Most hard declines require the issuer or cardholder to rectify the outstanding issue(s) before a subsequent attempt can be made.',
  ],
  [
    '4',
    'RISK RESPONSES - request triggered a risk response. The status of the response will depend on the action specified in our risk settings.',
  ],
]);

const doNotHonour = `The patient's bank declined the payment with the message "Declined - Do not honour" and gave no further reason.

There are several possible scenarios that can trigger this response code:
1.  The payment was stopped by the bank's fraud rules.
2.  The bank has placed a temporary hold on the card.
3.  The bank has locked this purchase after repeated declines.
4.  The seller is in another country than the bank that issued the card.`;

const declinedByBank = 'The cardholder’s bank has declined the payment.';

const responseDescriptions = new Map([
  ['20005', doNotHonour],
  ['20012', 'The transaction is invalid.'],
  ['20013', 'The amount is invalid or above the maximum that the card programme allows.'],
  ['20057', 'The card cannot be used for this kind of transaction.'],
  ['20061', 'The payment exceeds the amount limit of the account or card.'],
  ['20062', 'The card is restricted at account level.'],
  ['20064', "The sender's details are missing from the request."],
  ['20065', 'The account has reached its limit on the frequency of withdrawals.'],
  ['20093', 'The payment is barred by law, regulation or agreement.'],
  ['20096', "A field of the request failed the issuer's checks."],
  ['20154', 'Issuer requests a non-3DS payment be resubmitted with 3DS authentication.'],
  ['30004', 'The payment was declined. The customer should call their bank.'],
  ['30007', 'Fraud was detected. Do not retry the payment and do not supply the order.'],
  ['30015', 'The card number is invalid: it does not start with 3, 4, 5 or 6.'],
  ['30016', 'A payout from online gambling is not allowed on this card.'],
  ['30033', 'The card has expired.'],
  ['30034', 'The bank suspects fraud.'],
  ['30035', declinedByBank],
  ['30036', 'The card is restricted.'],
  ['30037', declinedByBank],
  ['30038', 'The number of PIN attempts has been exceeded.'],
  ['30041', 'The card has been reported lost.'],
  ['30043', 'The card has been reported stolen.'],
  ['30044', 'Anonymous prepaid cards cannot pay more than 50 EUR (AMLD5).'],
  ['30045', 'This type of fund transfer is not allowed.'],
  ['40101', 'The payment was blocked by our risk settings.'],
  ['40102', "Payments from the shopper's country are restricted."],
  ['40103', 'An attribute of the payment is on our blacklist.'],
  [
    '40104',
    'Our configuration requires a CVV to be entered, but no CVV was provided with this payment, or the CVV is incorrect.',
  ],
  ['40111', 'The address check found no match, and our risk settings stop such payments.'],
  ['40131', 'The shipping country and the billing country differ.'],
  ['40132', 'The shipping country and the country that issued the card (BIN) differ.'],
  ['40133', 'The country of the IP address and the shipping country differ.'],
  ['40135', 'The country that issued the card (BIN) and the billing country differ.'],
  ['40136', 'The country of the IP address and the billing country differ.'],
  ['40138', 'The country of the IP address and the country that issued the card (BIN) differ.'],
]);

export interface InterpretedResponseCode {
  responseSummary: string;
  responseDescription?: string;
}

export function interpretResponseCode(code: string): InterpretedResponseCode {
  const responseSummary = code.length < 5 ? undefined : responseSummaries.get(code.charAt(0));
  if (!responseSummary) {
    return {
      responseSummary: 'UNKNOWN RESPONSE - request triggered an unknown response.',
      responseDescription: 'Unknown response code.',
    };
  }
  const responseDescription = responseDescriptions.get(code);
  return responseDescription ? {responseSummary, responseDescription} : {responseSummary};
}
