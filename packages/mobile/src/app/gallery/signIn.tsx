import {type ComponentProps, type PropsWithChildren, useState} from 'react';
import {StoresContext, useStores} from '../../api/StoresContext';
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

/** The pharmacy takes its time. */
function Unanswered({children}: PropsWithChildren) {
  const stores = useStores();
  const [slow] = useState(() => {
    const auth = Object.assign(Object.create(stores.auth), {beginNhsLogin: () => new Promise(() => {})});
    return {...stores, auth};
  });
  return <StoresContext value={slow}>{children}</StoresContext>;
}

export const signIn = {
  NhsLoginButton: {
    'before the form': () => <NhsLogin />,
    alone: () => <NhsLogin buttonOnly />,
    'busy once it is pressed': () => (
      <Unanswered>
        <NhsLogin buttonOnly />
      </Unanswered>
    ),
    'after a failure': () => <NhsLogin buttonOnly nhsLoginError />,
  },
};
