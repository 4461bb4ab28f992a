import type { ConnectionType } from '@korvane/gql';
import { type ComponentType, memo, type ReactNode } from 'react';
import { SLUG_TO_CONNECTION_TYPE } from '../../sources/web-form';
import type { LoadAnalytics } from '../analytics';
import { type LoadedWebForm, useGetWebForm } from '../use-get-web-form';
import { WebFormContextProvider } from '../web-form-context';
import type { FlowProps } from './flow';

/** What the address of a page says. */
export type PageProps = Pick<FlowProps, 'abortUrl' | 'redirectUrl'> & {
  uuid: string;
  dashboardUuid?: string;
};

type Options = {
  /** Names the component for developers. */
  name: string;
  broker: string;
  LoaderComponent: ComponentType;
  ErrorComponent: ComponentType<Pick<PageProps, 'abortUrl' | 'redirectUrl'>>;
  FormComponent: ComponentType<FlowProps>;
  /** Tells what lies below it about the attempt, in the way of the page. */
  ContextAdapter: ComponentType<LoadedWebForm & { broker: string; children: ReactNode }>;
  analytics: LoadAnalytics;
};

/** Asks what an attempt to connect a broker is about, and then shows its form. */
export const createWebFormLoader = ({
  name,
  broker,
  LoaderComponent,
  ErrorComponent,
  FormComponent,
  ContextAdapter,
  analytics,
}: Options) => {
  const connectionType = SLUG_TO_CONNECTION_TYPE[broker] as ConnectionType;

  return Object.assign(
    memo(({ uuid, dashboardUuid, ...page }: PageProps) => {
      const webForm = useGetWebForm(uuid, connectionType, analytics);
      if (webForm.state === 'loading') return <LoaderComponent />;
      if (webForm.state === 'error') return <ErrorComponent {...page} />;
      const loaded = {
        ...webForm.result,
        dashboardUuid: webForm.result.dashboardUuid || dashboardUuid,
      };
      return (
        <WebFormContextProvider uuid={uuid}>
          <ContextAdapter broker={broker} {...loaded}>
            <FormComponent {...loaded} {...page} />
          </ContextAdapter>
        </WebFormContextProvider>
      );
    }),
    { displayName: `${name}WebFormLoader` },
  );
};
