import {singleElement} from '@kelvo/model';
import {open, Refusal, signedIn} from '../routes';
import type {Session} from '../sessions';

const grant = ({accessToken, refreshToken, scope, iat, exp}: Session) => ({
  access_token: accessToken,
  refresh_token: refreshToken,
  scope,
  token_type: 'Bearer',
  expires_in: exp - iat,
});

export const authRoutes = [
  ...open({
    'GET /': () => singleElement({open: true}),
    'POST /auth/tokens': ({body, pharmacy}) => {
      const {grant_type, username, password, refresh_token, scope} = body as Record<string, string | undefined>;
      if (grant_type === 'refresh_token') {
        const session = pharmacy.sessions.refresh(refresh_token ?? '');
        if (!session) throw new Refusal(401, 'INVALID_GRANT');
        return grant(session);
      }
      const user = pharmacy.records.users.find(({email}) => email === username?.toLowerCase());
      if (!user || user.password !== password) throw new Refusal(400, 'INVALID_GRANT');
      return grant(pharmacy.sessions.start(user.id, scope ?? 'customer online_access'));
    },
  }),
  ...signedIn({
    'GET /auth/tokens': ({session, pharmacy}) => {
      const user = pharmacy.records.users.find(({id}) => id === session.userId);
      return singleElement({
        token: {iat: session.iat, exp: session.exp},
        user: {id: session.userId, grantId: session.accessToken.slice(0, 8), email: user?.email, intercomHash: 'local'},
      });
    },
  }),
];
