import type { ConnectionFlow, CreateWebformInput } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { clearNullishFields, Logger } from '@korvane/utils';
import { useState } from 'react';
import { SLUG_TO_CONNECTION_TYPE } from '../sources/web-form';
import { CREATE_ADAPTER_WEB_FORM } from './documents/web-forms';

type CreatedWebForm = { uuid: string; broker: string; dashboardUuid?: string };

type Options = {
  flow: ConnectionFlow;
  /** The slug of the broker. */
  slug: string;
  /** The portfolio that gets the data. */
  portfolioUuid?: string;
  /** The id of the connection that is renewed. */
  connectionId?: number;
  cb(webForm: CreatedWebForm): void;
  /** Called when the web form couldn't be created. */
  onError?(): void;
};

/** Creates a web form, which is one attempt to connect a broker. Its page needs only the uuid. */
export const useCreateWebForm = ({
  flow,
  slug,
  portfolioUuid,
  connectionId,
  cb,
  onError,
}: Options) => {
  const queryClient = useQueryClient();
  const [processing, setProcessing] = useState(false);

  const start = async () => {
    const type = SLUG_TO_CONNECTION_TYPE[slug];
    if (!type) return;
    const payload: CreateWebformInput = {
      flow_type: flow,
      connection_type: type,
      ...clearNullishFields({ connection_id: connectionId, dashboard_uuid: portfolioUuid }),
    };
    setProcessing(true);
    const uuid = await create(queryClient, payload);
    setProcessing(false);
    if (uuid) cb({ uuid, broker: slug, dashboardUuid: portfolioUuid });
    else onError?.();
  };
  return { start, processing };
};

const create = async (
  queryClient: ReturnType<typeof useQueryClient>,
  payload: CreateWebformInput,
) => {
  try {
    const { data } = await queryClient.mutate(CREATE_ADAPTER_WEB_FORM, {
      variables: { payload },
      fetchPolicy: 'no-cache',
    });
    return data?.createAdapterWebform?.uuid;
  } catch (error) {
    Logger.error(error);
  }
};
