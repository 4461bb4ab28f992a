import type { ConnectionType } from '@korvane/gql';
import { type ComponentType, memo, type ReactNode } from 'react';
import { SLUG_TO_CONNECTION_TYPE } from '../../sources/web-form';
import type { LoadAnalytics } from '../analytics';
import { type LoadedWebForm, useGetWebForm } from '../use-get-web-form';
import { WebFormContextProvider } from '../web-form-context';
import type { FlowProps } from './flow';

/** The parameters in the address of the page. */
export type PageProps = Pick<FlowProps, 'abortUrl' | 'redirectUrl'> & {
  uuid: string;
  dashboardUuid?: string;
};

type Options = {
  /** Used for the component's display name. */
  name: string;
  broker: string;
  LoaderComponent: ComponentType;
  ErrorComponent: ComponentType<Pick<PageProps, 'abortUrl' | 'redirectUrl'>>;
  FormComponent: ComponentType<FlowProps>;
  /** Provides the loaded web form to the components below it. */
  ContextAdapter: ComponentType<LoadedWebForm & { broker: string; children: ReactNode }>;
  analytics: LoadAnalytics;
};

/** Creates a component that loads a web form and then shows its flow. */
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
