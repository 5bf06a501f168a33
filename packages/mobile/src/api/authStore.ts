import {
  AuthIdentityProvider,
  type ClientAuthStatus,
  type SecurityEventType,
  timeUntilTokenRefreshRequired,
} from '@kelvo/model';
import {device} from '../platform/device';
import {settings} from '../platform/settings';
import {type ApiClient, getApiUrl, path} from './apiClient';
import {logFailure} from './logFailure';

export interface SessionAuthStatus {
  authorized: boolean;
}

export interface TokenInfo {
  /** Issued and expiring, in Unix seconds. */
  token: {iat: number; exp: number};
  user?: {
    id: string;
    /** Named again when the password is changed. */
    grantId: string;
    email: string;
    intercomHash: string;
  };
}

interface Grant {
  access_token: string;
  refresh_token: string;
  scope?: string;
}

interface Refresh {
  /** Milliseconds until the access token should be refreshed. */
  timeUntilRefresh: number;
  tokenInfo: TokenInfo;
}

export type TokenGrantResponse = Grant & Refresh;

export interface PasswordSignIn {
  username: string;
  password: string;
  scope?: string;
}

export interface TokenGrantRequest extends Partial<PasswordSignIn> {
  grantType: string;
  code?: string;
  redirectUri?: string;
}

export interface BiometricsSignIn {
  payload: string;
  signature: string;
  userId: string;
  deviceId: string;
}

export interface BiometricsVerification {
  /** The server wants another step first. */
  authStatus?: ClientAuthStatus;
  email?: string;
  biometricsGrantResponse?: Grant;
}

export interface BiometricsAnswer extends BiometricsVerification {
  biometricsGrantResponse?: Grant & Pick<Refresh, 'timeUntilRefresh'>;
}

export interface ScopeOptions {
  resetPassword?: boolean;
  welcome?: boolean;
  forgotPassword?: boolean;
}

export interface SecurityEvent {
  id: string;
  type: SecurityEventType;
  at: Date;
}

const CUSTOMER_SCOPES = ['customer', 'online_access'];

/** An answer came back for a session that is over, so it changed nothing. */
export class SessionEnded extends Error {
  constructor() {
    super('The session has ended');
  }
}

/** Says who somebody is, without being their session. */
export interface Identification {
  accessToken: string;
  tokenInfo?: TokenInfo;
}

/** What one sign-in holds. A refresh changes it; the next sign-in or a sign-out puts another in its place. */
interface Held extends Identification {
  refreshToken: string;
  authStatus: SessionAuthStatus;
  /** In milliseconds by the phone's clock, counted from the answer: that clock may be wrong. */
  expiresAt: number;
  /** On its way. A refresh token works once, so there is never a second. */
  refresh?: Promise<Refresh>;
  /** Settles when the sign-ins have ended that may put other tokens in place of these. */
  replacement?: Promise<void>;
}

/** Hears whose the new tokens are, or nothing when that couldn't be learnt. */
type SignInListener = (userId?: string) => void;

const nothing = (): Held => ({
  accessToken: '',
  refreshToken: '',
  authStatus: {authorized: false},
  expiresAt: Number.POSITIVE_INFINITY,
});

const holding = ({access_token, refresh_token}: Grant) => ({
  accessToken: access_token,
  refreshToken: refresh_token,
  authStatus: {authorized: true},
});

/** The `Authorization` of a request. */
export const bearer = (token: string): string | false => token !== '' && `Bearer ${token}`;

/** Whoever signs in is nobody yet, whoever else is signed in. */
const asNobody = {Authorization: false} as const;

/** The authorisation endpoints, and the only holder of the session's tokens. They live in memory alone. */
export class AuthStore {
  private held = nothing();
  private holderNumber = 0;
  /** The holder's id; known from the first token information until the sign-out. */
  private userId?: string;
  private readonly signInListeners = new Set<SignInListener>();

  constructor(readonly api: ApiClient) {}

  /**
   * Stands for whoever holds the tokens: another number after a sign-out or when somebody else has signed in, the same
   * after a refresh or when the same person signs in again.
   */
  get holder(): number {
    return this.holderNumber;
  }

  /** Gives back what stops the listener. */
  onSignIn(listener: SignInListener): () => void {
    this.signInListeners.add(listener);
    return () => void this.signInListeners.delete(listener);
  }

  get accessToken(): string {
    return this.held.accessToken;
  }

  set accessToken(token: string) {
    if (typeof token !== 'string') throw new Error('Access token must be a string');
    this.held.accessToken = token;
  }

  get refreshToken(): string {
    return this.held.refreshToken;
  }

  set refreshToken(token: string) {
    if (typeof token !== 'string') throw new Error('Refresh token must be a string');
    this.held.refreshToken = token;
  }

  get hasExpired(): boolean {
    return Date.now() >= this.held.expiresAt;
  }

  /** Settles when it is known whose tokens will be held; nothing while none are about to be replaced. */
  get replacement(): Promise<void> | undefined {
    return this.held.replacement;
  }

  get authStatus(): SessionAuthStatus {
    return this.held.authStatus;
  }

  get intercomHash(): string | undefined {
    return this.held.tokenInfo?.user?.intercomHash;
  }

  async login({username, password, scope}: PasswordSignIn): Promise<TokenGrantResponse> {
    this.held = nothing();
    return this.tokenGrant({grantType: 'password', username, password, scope});
  }

  tokenGrant(request: TokenGrantRequest): Promise<TokenGrantResponse> {
    return this.replaceTokens(async () => {
      const grant = await this.unlessReplaced(this.requestGrant(request));
      return {...grant, ...(await this.signIn(grant))};
    });
  }

  /** Asks for tokens by which to learn who somebody is. Those that are held stay. */
  async checkPassword(credentials: PasswordSignIn): Promise<Identification> {
    const {access_token: accessToken} = await this.requestGrant({grantType: 'password', ...credentials});
    return {accessToken, tokenInfo: await this.getTokenInfo(accessToken)};
  }

  getTokenInfo(accessToken = this.accessToken): Promise<TokenInfo> {
    return this.api.get({
      url: '/auth/tokens',
      headers: {'mobile-platform': device.platform, Authorization: bearer(accessToken)},
    });
  }

  registerUser(user: object): Promise<unknown> {
    return this.api.create({url: '/auth/users', attributes: {...user}});
  }

  verifyBiometricsLogin(proof: BiometricsSignIn): Promise<BiometricsAnswer | undefined> {
    return this.replaceTokens(async () => {
      const answer = await this.unlessReplaced(this.checkBiometrics(proof));
      if (!answer) return undefined;
      const {biometricsGrantResponse: grant, ...status} = answer;
      if (!grant) return status;
      const {timeUntilRefresh} = await this.signIn(grant);
      return {...status, biometricsGrantResponse: {...grant, timeUntilRefresh}};
    });
  }

  /** Learns who has signed the payload. The tokens that are held stay. */
  async checkBiometrics({
    payload,
    signature,
    userId,
    deviceId,
  }: BiometricsSignIn): Promise<BiometricsVerification | undefined> {
    const answer = await this.api.create<BiometricsVerification>({
      url: '/auth/biometrics/verify',
      attributes: {
        payload,
        signature,
        userId,
        deviceId,
        scope: CUSTOMER_SCOPES.join(' '),
        client_id: settings.clientId,
      },
      headers: asNobody,
    });
    const {authStatus, email, biometricsGrantResponse} = answer;
    if (authStatus) return {authStatus, email};
    return biometricsGrantResponse && answer;
  }

  async removeBiometricsLogin(deviceId: string): Promise<Pick<Refresh, 'timeUntilRefresh'>> {
    const grant = await this.unlessReplaced(
      this.api.request<Grant>({
        method: 'POST',
        url: '/auth/biometrics/remove',
        body: {attributes: {deviceId, client_id: settings.clientId}},
      }),
    );
    const {timeUntilRefresh} = await this.keep(grant);
    return {timeUntilRefresh};
  }

  beginCustomerAuth(username: string, options: ScopeOptions = {}): Promise<unknown> {
    return this.api.get({
      url: getApiUrl(settings.apiBase, ['auth', 'authorize'], {
        username,
        redirect_uri: settings.webAppRoot,
        client_id: settings.clientId,
        scope: getScopes(options, [...CUSTOMER_SCOPES]).join(' '),
        welcome: options.welcome,
      }),
      mayBePage: true,
    });
  }

  async completeAuth(link: object): Promise<{uri: string}> {
    const {held} = this;
    const answer = await this.api.get<{uri: string}>({
      url: '/auth/callback',
      query: {...link},
      headers: asNobody,
    });
    // A link goes on after a sign-out: whoever opens it after a long time is signed out just then.
    if (this.held !== held && this.accessToken) throw new SessionEnded();
    return answer;
  }

  refreshAccessToken(): Promise<Refresh> {
    const {held} = this;
    held.refresh ??= this.requestRefresh().finally(() => {
      held.refresh = undefined;
    });
    return held.refresh;
  }

  async setTokenInfo(): Promise<Refresh> {
    if (!this.accessToken) throw new Error('Access token not found. Token info was not set.');
    return this.holdOnceKnown(this.held);
  }

  /** For the holder of the tokens, or for whoever a check of their password has identified. */
  async changePassword(password: string, {accessToken, tokenInfo}: Identification = this.held): Promise<void> {
    const user = tokenInfo?.user;
    if (!user) return;
    await this.api.patch({
      url: path`/auth/users/${user.id}`,
      attributes: {password, grantCode: user.grantId},
      headers: {Authorization: bearer(accessToken)},
    });
  }

  async logout(): Promise<void> {
    this.held = nothing();
    this.userId = undefined;
    this.holderNumber += 1;
  }

  async getAuthEvents(): Promise<SecurityEvent[]> {
    const events = await this.api.getMultiple<Omit<SecurityEvent, 'at'> & {at?: string | null}>({
      url: '/auth/events/me',
    });
    // One without a time gets an invalid date, not 1970.
    return events.map(event => ({...event, at: new Date(event.at ?? '')}));
  }

  async beginNhsLogin(query: Record<string, string | undefined>, redirectUri?: string): Promise<string> {
    const {nhsLoginUri} = await this.api.get<{nhsLoginUri: string}>({
      url: '/auth/authorize',
      query: {
        redirect_uri: redirectUri || settings.webAppRoot,
        client_id: settings.clientId,
        scope: CUSTOMER_SCOPES.join(' '),
        identity_provider: AuthIdentityProvider.NHSLogin,
        ...query,
      },
    });
    return nhsLoginUri;
  }

  async checkNhsLogin(email: string): Promise<boolean> {
    const {nhsLoginAvailable} = await this.api.get<{nhsLoginAvailable: boolean}>({
      url: '/auth/users/nhs-login',
      query: {email},
      headers: asNobody,
    });
    return nhsLoginAvailable;
  }

  async nhsLoginAccountRecovery(email: string): Promise<void> {
    await this.api.get({url: '/auth/users/nhs-login/recover', query: {email}});
  }

  async reredirectToPgd(): Promise<string | undefined> {
    try {
      const {url} = await this.api.get<{url: string}>({url: '/auth/redirect-to-pgd'});
      return url;
    } catch (error) {
      logFailure('Could not open the clinic', error);
      return undefined;
    }
  }

  private requestGrant({code, grantType, redirectUri, username, password, scope}: TokenGrantRequest): Promise<Grant> {
    return this.api.create({
      url: '/auth/tokens',
      attributes: {
        client_id: settings.clientId,
        code,
        grant_type: grantType,
        redirect_uri: redirectUri,
        username,
        password,
        scope,
      },
      bare: true,
      headers: asNobody,
    });
  }

  private async requestRefresh(): Promise<Refresh> {
    const grant = await this.unlessReplaced(
      this.api.create<Grant>({
        url: '/auth/tokens',
        attributes: {client_id: settings.clientId, grant_type: 'refresh_token', refresh_token: this.refreshToken},
        bare: true,
        headers: {Authorization: bearer(this.accessToken)},
      }),
    );
    return this.keep(grant);
  }

  /** Tells whoever needs the held tokens to wait for the end of `signIn`, which may replace them. */
  private replaceTokens<T>(signIn: () => Promise<T>): Promise<T> {
    const {held} = this;
    const outcome = signIn();
    if (!held.accessToken) return outcome;
    const replacement = Promise.allSettled([held.replacement, outcome]).then(() => {
      if (held.replacement === replacement) held.replacement = undefined;
    });
    held.replacement = replacement;
    return outcome;
  }

  /** Somebody's tokens stay until it is known whose the new ones are. Where there are none, the new ones are held at once. */
  private async signIn(grant: Grant): Promise<Refresh> {
    const held = {...nothing(), ...holding(grant)};
    if (!this.accessToken) this.held = held;
    try {
      return await this.holdOnceKnown(held);
    } catch (error) {
      // They may be anybody's: the patient who was signed in before must not go on with them.
      if (this.held === held) this.holdFor(undefined);
      throw error;
    }
  }

  private keep(grant: Grant): Promise<Refresh> {
    Object.assign(this.held, holding(grant));
    return this.setTokenInfo();
  }

  private async holdOnceKnown(held: Held): Promise<Refresh> {
    const tokenInfo = await this.unlessReplaced(this.getTokenInfo(held.accessToken));
    const timeUntilRefresh = timeUntilTokenRefreshRequired(tokenInfo);
    held.tokenInfo = tokenInfo;
    // Where the phone's clock runs far ahead nothing is known about the token's end: it is used as it is.
    held.expiresAt =
      timeUntilRefresh > 0 ? Date.now() + 1000 * (tokenInfo.token.exp - tokenInfo.token.iat) : Number.POSITIVE_INFINITY;
    this.held = held;
    this.holdFor(tokenInfo.user?.id);
    return {timeUntilRefresh, tokenInfo};
  }

  /** A grant, or what is known of its tokens, counts only while nobody has signed in or out since it was asked for. */
  private async unlessReplaced<T>(request: Promise<T>): Promise<T> {
    const {held} = this;
    const answer = await request;
    if (this.held !== held) throw new SessionEnded();
    return answer;
  }

  private holdFor(userId: string | undefined): void {
    if (this.userId && this.userId !== userId) this.holderNumber += 1;
    this.userId = userId;
    for (const listener of this.signInListeners) listener(userId);
  }
}

export function getScopes({resetPassword, welcome, forgotPassword}: ScopeOptions, scopes: string[] = []): string[] {
  if (resetPassword) {
    scopes.push('reset_password');
    if (welcome) scopes.push('reset_password_new');
    else if (forgotPassword) scopes.push('reset_password_forgot');
  }
  return scopes;
}
