import {randomUUID, verify} from 'node:crypto';
import {
  AuthIdentityProvider,
  ClientAuthStatus,
  DelegatedAuthIdentityProviderCustomer,
  GrantType,
  multiElements,
  type RegistrationDetails,
  SecurityEventType,
  singleElement,
  type TokenGrantRequest,
  validateBeginAuthRequest,
  validateRegisterUserRequest,
  validateRemoveBiometricsLogin,
  validateTokenGrant,
  validateUpdateUserRequest,
  validateVerifyBiometricsLogin,
} from '@kelvo/model';
import {password} from '@kelvo/password-strength-validator';
import type {Pharmacy} from '../pharmacy';
import type {Person, Records, SignInLink} from '../records';
import {attributes, checked, found, open, Refusal, type Request, signedIn} from '../routes';
import {account} from '../seed/builders';
import type {Session} from '../sessions';

const grant = ({accessToken, refreshToken, scope, iat, exp}: Session) => ({
  access_token: accessToken,
  refresh_token: refreshToken,
  scope,
  token_type: 'Bearer',
  expires_in: exp - iat,
});

const grantIdOf = ({accessToken}: Session) => accessToken.slice(0, 8);

function note(person: Person, type: SecurityEventType) {
  person.securityEvents.unshift({id: randomUUID(), type, at: new Date().toISOString()});
}

function signIn(pharmacy: Pharmacy, person: Person, scope = 'customer online_access') {
  note(person, SecurityEventType.Login);
  return grant(pharmacy.sessions.start(person.id, scope));
}

function giveGrant(request: TokenGrantRequest, pharmacy: Pharmacy) {
  const {people, signInCodes} = pharmacy.records;
  switch (request.grant_type) {
    case GrantType.PasswordCredentials: {
      const person = people.find(({email}) => email === request.username.toLowerCase());
      if (!person?.password || person.password !== request.password) throw new Refusal(400, 'INVALID_GRANT');
      return signIn(pharmacy, person, request.scope);
    }
    case GrantType.AuthorizationCode: {
      const link = signInCodes.get(request.code);
      if (!signInCodes.delete(request.code) || !link) throw new Refusal(400, 'INVALID_GRANT');
      return signIn(pharmacy, pharmacy.person(link.personId), link.scope);
    }
    case GrantType.RefreshToken: {
      const session = pharmacy.sessions.refresh(request.refresh_token);
      if (!session) throw new Refusal(401, 'INVALID_GRANT');
      return grant(session);
    }
  }
}

function newLink({pharmacy, query, headers}: Request, {id}: Person, scope: string, isNhsLogin = false): string {
  const state = randomUUID();
  // The app may name a place of its own, such as /order/1.
  const redirectUri = new URL(String(query.redirect_uri ?? ''), `http://${headers.host}/`).href;
  pharmacy.records.signInLinks.set(state, {personId: id, scope, redirectUri, isNhsLogin, isUsed: false});
  return state;
}

/** The link leads back into the app: in a browser to the page that asked for it, on a phone by the app's scheme. */
function mail({pharmacy, headers}: Request, to: string, subject: string, state: string) {
  pharmacy.records.mails.unshift({to, subject, link: `${headers.origin ?? 'kelvo:/'}/callback?state=${state}`});
}

/** The account keeps its address until the new one is confirmed. */
export function mailConfirmation(request: Request, person: Person, address: string) {
  const place = {redirect_uri: '/profile?email-updated'};
  const state = newLink({...request, query: place}, person, 'customer online_access');
  Object.assign(found(request.pharmacy.records.signInLinks.get(state)), {confirms: address});
  mail(request, address, 'Confirm your new e-mail address', state);
}

function changeAddress(person: Person, email: string) {
  person.email = email.toLowerCase();
  if (person.customer) Object.assign(person.customer, {email, updatedEmailAddress: null});
}

function mailLink(request: Request, to: string, subject: string, scope: string) {
  const person = request.pharmacy.records.people.find(({email}) => email === to.toLowerCase());
  if (person) mail(request, to, subject, newLink(request, person, scope));
}

/** NHS login knows everybody; who is new here begins a registration with what it tells. */
function knownToNhsLogin({people}: Records, email: string): Person {
  const known = people.find(person => person.email === email.toLowerCase());
  if (known) return known;
  const id = randomUUID();
  const registration: RegistrationDetails = {
    id,
    delegationProvider: DelegatedAuthIdentityProviderCustomer.NHSLogin,
    givenNames: 'Sam',
    familyNames: 'Newman',
    dateOfBirth: '1990-02-14',
    nhsNumber: '9434765919',
  };
  people.push({...account(id, email.toLowerCase()), registration});
  return people[people.length - 1];
}

/** Why a link can't be followed, if so. NHS login comes back without a code when the patient refuses. */
function linkProblem(link: SignInLink | undefined, code: unknown): ClientAuthStatus | undefined {
  if (!link) return ClientAuthStatus.Failure;
  if (link.isNhsLogin && !code) return ClientAuthStatus.NhsLoginError;
  if (!link.isUsed) return undefined;
  if (link.isNhsLogin) return ClientAuthStatus.NhsLoginLinkExpired;
  return link.scope.includes('reset_password_forgot') ? ClientAuthStatus.ResetOld : ClientAuthStatus.RegistrationOld;
}

export const authRoutes = [
  ...open({
    'POST /auth/tokens': ({body, pharmacy}) => giveGrant(checked(body, validateTokenGrant), pharmacy),
    'POST /auth/users': request => {
      const {email} = attributes(request, validateRegisterUserRequest);
      const {people} = request.pharmacy.records;
      const isKnown = people.some(person => person.email === email.toLowerCase());
      const id = randomUUID();
      if (!isKnown) people.push({...account(id, email.toLowerCase()), registration: {id}});
      return singleElement({});
    },
    'GET /auth/authorize': request => {
      const asked = checked(request.query, validateBeginAuthRequest);
      if (asked.identity_provider === AuthIdentityProvider.NHSLogin) {
        const person = knownToNhsLogin(request.pharmacy.records, asked.registrationEmail ?? 'nhs-login@example.com');
        const state = newLink(request, person, asked.scope, true);
        return singleElement({nhsLoginUri: `http://${request.headers.host}/dev/nhs-login?state=${state}`});
      }
      mailLink(request, asked.username ?? '', asked.welcome ? 'Welcome to Kelvo' : 'Your link to Kelvo', asked.scope);
      return singleElement({});
    },
    'GET /auth/callback': ({query, pharmacy}) => {
      const {records} = pharmacy;
      const link = records.signInLinks.get(String(query.state));
      const uri = new URL(link?.redirectUri ?? 'http://localhost/');
      const problem = linkProblem(link, query.code);
      if (!link || problem) {
        uri.searchParams.set('auth_status', problem ?? '');
        if (link?.isNhsLogin) uri.searchParams.set('email', pharmacy.person(link.personId).email);
        return singleElement({uri: uri.href});
      }
      const code = randomUUID();
      link.isUsed = true;
      if (link.confirms) changeAddress(pharmacy.person(link.personId), link.confirms);
      records.signInCodes.set(code, link);
      uri.searchParams.set('code', code);
      return singleElement({uri: uri.href});
    },
    'GET /auth/users/nhs-login': ({query, pharmacy}) =>
      singleElement({
        nhsLoginAvailable: pharmacy.records.people.some(
          ({email, customer}) => email === String(query.email).toLowerCase() && customer?.isNhsLoginVerified,
        ),
      }),
    'GET /auth/users/nhs-login/recover': request => {
      mailLink(request, String(request.query.email), 'Sign in without NHS login', 'customer online_access');
      return singleElement({});
    },
    'POST /auth/biometrics/verify': request => {
      const {payload, signature, userId, deviceId, scope} = attributes(request, validateVerifyBiometricsLogin);
      const person = request.pharmacy.records.people.find(({id}) => id === userId);
      const key = person?.biometricKeys.get(deviceId);
      const isSigned =
        key &&
        verify(
          'sha256',
          Buffer.from(payload),
          {key: Buffer.from(key, 'base64'), format: 'der', type: 'spki'},
          Buffer.from(signature, 'base64'),
        );
      if (!person || !isSigned) return singleElement({authStatus: ClientAuthStatus.Forbidden, email: person?.email});
      return singleElement({biometricsGrantResponse: signIn(request.pharmacy, person, scope)});
    },
  }),
  ...signedIn({
    'GET /auth/tokens': ({session, person}) =>
      singleElement({
        token: {iat: session.iat, exp: session.exp},
        user: {id: person.id, grantId: grantIdOf(session), email: person.email, intercomHash: 'local'},
      }),
    'PATCH /auth/users/:id': request => {
      const {params, session, person} = request;
      if (!session.scope.split(' ').includes('reset_password')) throw new Refusal(403, 'INSUFFICIENT_SCOPE');
      const {password: chosen, grantCode} = attributes(request, validateUpdateUserRequest(password()));
      if (params.id !== person.id || grantCode !== grantIdOf(session)) throw new Refusal(403, 'FORBIDDEN');
      person.password = chosen;
      note(person, SecurityEventType.PasswordChange);
      return singleElement({});
    },
    'POST /auth/biometrics/remove': request => {
      const {session, person, pharmacy} = request;
      person.biometricKeys.delete(attributes(request, validateRemoveBiometricsLogin).deviceId);
      return grant(pharmacy.sessions.start(person.id, session.scope));
    },
    'GET /auth/events/me': ({person}) => multiElements(person.securityEvents),
    'GET /auth/redirect-to-pgd': ({headers}) => singleElement({url: `http://${headers.host}/dev/clinic`}),
  }),
];
