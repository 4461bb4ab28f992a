import { createConnectionFlowFactory, createWebFormLoader } from '@korvane/connections/web-form';
import { useFetchLocation } from '@korvane/settings';
import { readAddress } from './address';
import { BROKERS } from './brokers';
import { PageProvider, usePage } from './page-context';
import { LoadFailure } from './parts/LoadFailure';
import { Waiting } from './parts/Waiting';

const FORMS = new Map(
  Object.entries(BROKERS).map(([broker, { analytics, ...flows }]) => [
    broker,
    createWebFormLoader({
      name: broker,
      broker,
      LoaderComponent: Waiting,
      ErrorComponent: LoadFailure,
      FormComponent: createConnectionFlowFactory({ name: broker, ...flows }),
      ContextAdapter: ({ children }) => children,
      analytics,
    }),
  ]),
);

/** The form for the broker in the page's address. */
export const BrokerPage = ({ address }: { address: string }) => {
  const { broker = '', ...attempt } = readAddress(address) ?? {};
  return (
    <PageProvider broker={broker}>
      <Form {...attempt} />
    </PageProvider>
  );
};

type Attempt = Partial<Record<'abortUrl' | 'redirectUrl' | 'uuid', string>>;

const Form = ({ uuid, redirectUrl, abortUrl }: Attempt) => {
  const { broker, farewell } = usePage();
  // The forms read the user's country only once, when they are mounted.
  const { loading } = useFetchLocation();
  const BrokerForm = FORMS.get(broker);

  if (!BrokerForm || !uuid || !redirectUrl || !abortUrl) return <LoadFailure />;
  if (farewell !== undefined) return <Waiting text={farewell} />;
  if (loading) return <Waiting />;
  return <BrokerForm abortUrl={abortUrl} redirectUrl={redirectUrl} uuid={uuid} />;
};
