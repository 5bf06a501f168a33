import {randomBytes} from 'node:crypto';

export type Session = {
  userId: string;
  scope: string;
  accessToken: string;
  refreshToken: string;
  iat: number;
  exp: number;
};

const HOUR = 3600;

/** Who is signed in, by token. A refresh replaces both tokens; the old access token works until it expires. */
export class Sessions {
  lifetime = HOUR;
  private readonly byAccessToken = new Map<string, Session>();
  private readonly byRefreshToken = new Map<string, Session>();

  start(userId: string, scope: string): Session {
    const iat = Math.floor(Date.now() / 1000);
    const token = () => randomBytes(24).toString('base64url');
    const session = {userId, scope, accessToken: token(), refreshToken: token(), iat, exp: iat + this.lifetime};
    this.byAccessToken.set(session.accessToken, session);
    this.byRefreshToken.set(session.refreshToken, session);
    return session;
  }

  refresh(refreshToken: string): Session | undefined {
    const session = this.byRefreshToken.get(refreshToken);
    if (!session) return undefined;
    this.byRefreshToken.delete(refreshToken);
    return this.start(session.userId, session.scope);
  }

  of(authorization: string | undefined): Session | undefined {
    const session = this.byAccessToken.get(authorization?.replace(/^Bearer /, '') ?? '');
    return session && session.exp > Date.now() / 1000 ? session : undefined;
  }

  endAll(): void {
    this.byAccessToken.clear();
    this.byRefreshToken.clear();
  }
}
