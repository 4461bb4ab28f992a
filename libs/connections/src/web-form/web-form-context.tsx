import { createContext, type ReactNode, use } from 'react';

/** The web form that the user is filling in. */
export const WebFormContext = createContext({ uuid: '' });

type Props = { uuid: string; children: ReactNode };

export const WebFormContextProvider = ({ uuid, children }: Props) => (
  <WebFormContext value={{ uuid }}>{children}</WebFormContext>
);

export const useWebFormContext = () => use(WebFormContext);
