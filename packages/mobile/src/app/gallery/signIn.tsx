import {type ComponentProps, useState} from 'react';
import {NhsLoginButton} from '../../components/NhsLoginButton';

function NhsLogin(props: Partial<ComponentProps<typeof NhsLoginButton>>) {
  const [nhsLoginError, setNhsLoginError] = useState(false);
  return (
    <NhsLoginButton
      email="regular@example.com"
      handleUriUpdate={() => {}}
      nhsLoginAccountRecoveryEnabled={false}
      nhsLoginError={nhsLoginError}
      setNhsLoginError={setNhsLoginError}
      {...props}
    />
  );
}

export const signIn = {
  NhsLoginButton: {
    'before the form': () => <NhsLogin />,
    alone: () => <NhsLogin buttonOnly />,
    'after a failure': () => <NhsLogin buttonOnly nhsLoginError />,
  },
};
