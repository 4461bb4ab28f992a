import { useTranslation } from '@korvane/translations';
import { createContext, type ReactNode, use, useRef, useState } from 'react';
import { leaveFor } from './application';

interface Page {
  broker: string;
  /** Shown until the application closes the page. */
  farewell?: string;
  leave(address: string, farewell?: string): void;
  /** Whether the stored credentials were tried. If so, the first step asks for new ones. */
  isStoredLoginTried: boolean;
  setStoredLoginTried(isTried: boolean): void;
}

const PageContext = createContext<Page>({
  broker: '',
  leave() {},
  isStoredLoginTried: false,
  setStoredLoginTried() {},
});

export const usePage = () => use(PageContext);

type Props = { broker: string; children: ReactNode };

export const PageProvider = ({ broker, children }: Props) => {
  const [farewell, setFarewell] = useState<string>();
  const [isStoredLoginTried, setStoredLoginTried] = useState(false);
  const hasLeftRef = useRef(false);
  const leave = (address: string, text = '') => {
    if (hasLeftRef.current) return;
    hasLeftRef.current = true;
    setFarewell(text);
    leaveFor(address);
  };
  return (
    <PageContext value={{ broker, farewell, leave, isStoredLoginTried, setStoredLoginTried }}>
      {children}
    </PageContext>
  );
};

/** Both hooks return the function that ends a flow. The application recognises the addresses. */
export const useOnFlowFinish = (redirectUrl: string) => {
  const { t } = useTranslation();
  const { leave } = usePage();
  return () => leave(redirectUrl, t('portfolio_import:import_via_api_retrieve_data'));
};

export const useOnFlowCancel = (abortUrl: string) => {
  const { leave } = usePage();
  return () => leave(abortUrl);
};
