import { type ComponentType, useEffect, useState } from 'react';
import { usePage } from '../page-context';

/**
 * The first step of a renewal. The login with kept credentials is tried once: whoever comes back
 * from the second step would otherwise be sent there again, and never see the form.
 */
export const tryStoredLoginOnce = <Props extends object>(
  StoredLogin: ComponentType<Props>,
  Form: ComponentType<Props>,
) =>
  function FirstStep(props: Props) {
    const { isStoredLoginTried, setStoredLoginTried } = usePage();
    const [Step] = useState(() => (isStoredLoginTried ? Form : StoredLogin));
    useEffect(() => setStoredLoginTried(true), [setStoredLoginTried]);
    return <Step {...props} />;
  };
