import {validateTokenGrant} from './tokenGrants';

const password = {grant_type: 'password', username: ' ann@lee.uk ', password: ' secret ', client_id: 'app'};
const code = {grant_type: 'authorization_code', client_id: 'app', redirect_uri: 'kelvo://callback', code: '1'};
const refresh = {grant_type: 'refresh_token', client_id: 'app', refresh_token: '1'};

test.each([
  [{...password, scope: ''}, password, []],
  [code, code, []],
  [{...code, scope: 'customer'}, code, ['scope: Unexpected field']],
  [{...refresh, scope: 'customer'}, {...refresh, scope: 'customer'}, []],
  [
    {...refresh, refresh_token: undefined},
    {grant_type: 'refresh_token', client_id: 'app'},
    ['refresh_token: Must be text'],
  ],
  [{...code, grant_type: 'implicit'}, {...code, grant_type: 'implicit'}, ['grant_type: Unknown grant type']],
  [undefined, undefined, ['grant_type: Unknown grant type']],
])('the token request %j is read as %j, with the errors %j', (request, value, errors) => {
  const result = validateTokenGrant({value: request, options: {parse: true}});
  expect(result.value).toEqual(value);
  expect(result.errors.map(({field, text}) => `${field}: ${text}`)).toEqual(errors);
});
