import { ConnectionFlow, FeatureType, type GetOpenbankingConnectionFormQuery } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { isObject, useMountedRef, useOneAtATime, withBusy } from '@korvane/utils';
import { useState } from 'react';
import { GET_OPENBANKING_CONNECTION_FORM } from '../connections/open-banking-documents';
import { usePortfolioImportContext } from '../context/import-context';
import { useOpenbankingContext } from '../context/openbanking-context';
import { ConnectivityTracker } from '../tracker/connectivity-tracker';
import { askUntilReady } from './ask-until-ready';
import { showErrorMessage } from './show-error-message';

/** The result of a bank's page. */
export type ConnectionForm = NonNullable<GetOpenbankingConnectionFormQuery['form']>;

const POLLING_INTERVAL_MS = 500;
const FIRST_ERROR_STATUS = 300;

/** Checks whether the bank has accepted the input on its page. */
export const useFormValidation = (
  token: string,
  onValid: (form: ConnectionForm) => unknown,
  flow: ConnectionFlow = ConnectionFlow.CREATE,
) => {
  const queryClient = useQueryClient();
  const { t } = useTranslation();
  const { slug } = usePortfolioImportContext();
  const { goBack } = useOpenbankingContext();
  const isMounted = useMountedRef();
  const [processing, setProcessing] = useState(false);
  // A double press on the bank's page may call this twice.
  const alone = useOneAtATime();

  const ask = async () => {
    const { data } = await queryClient.query(GET_OPENBANKING_CONNECTION_FORM, {
      variables: { token },
      fetchPolicy: 'no-cache',
    });
    return data?.form;
  };
  const refuse = (error: unknown) => {
    showErrorMessage(t, error);
    goBack();
    ConnectivityTracker.failedByFlow(flow, slug, error, FeatureType.OPENBANKING);
  };

  const check = async () => {
    const form = await askUntilReady(ask, {
      pause: POLLING_INTERVAL_MS,
      isWaiting: () => isMounted.current,
    });
    if (form && isRefused(form)) refuse(getFirstError(form));
    // The bank's page stays covered until `onValid` has ended, because it is no longer needed.
    else if (form) await onValid(form);
  };
  const fail = (error: unknown) => {
    if (isMounted.current) refuse(error);
  };
  const validate = () => alone(() => withBusy(setProcessing, () => check().catch(fail)));
  return { validate, processing };
};

const isRefused = (form: ConnectionForm) =>
  (form.service_response_code ?? 0) >= FIRST_ERROR_STATUS || Boolean(getFirstError(form));

const getFirstError = ({ service_response_body: body }: ConnectionForm): unknown =>
  isObject(body) && 'errors' in body && Array.isArray(body.errors) ? body.errors[0] : undefined;
