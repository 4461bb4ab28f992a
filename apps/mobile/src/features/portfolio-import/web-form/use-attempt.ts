import { getWebFormStatus, useCreateWebForm, useOpenbankingContext } from '@korvane/connections';
import { ConnectionFlow, WebformStatus } from '@korvane/gql';
import { GET_DASHBOARDS, getDashboards } from '@korvane/portfolio';
import { isTemporaryFailure, lookUp, useQueryClient } from '@korvane/query';
import { Logger, Toast, useAbortableEffect } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import { useEffectEvent, useRef, useState } from 'react';
import { useNavigation } from '../../../navigation/use-navigation';
import { renewPortfolios } from '../completion/use-flow-completion';
import { findAttempts, forgetAttempts, rememberAttempt, type Target } from './attempts';
import { isSeen, noteSeen } from './seen-portfolios';
import { CHECK_DELAYS_MS } from './with-openbanking-context';

/**
 * Provides the id of the web form, and the function that ends the flow once the broker is connected.
 *
 * An earlier form may have connected it after the user had left the page. The flow ends then, because
 * another login would connect the same account twice. An unused form is opened again: the server
 * accepts only one login for it. A renewal always gets a new form, because it can be repeated.
 */
export const useAttempt = (target: Target) => {
  const { slug, flow, connectionId, portfolioUUID } = target;
  const queryClient = useQueryClient();
  const { ifStillHere } = useNavigation();
  const { goBack, onFlowComplete } = useOpenbankingContext();
  const [uuid, setUuid] = useState('');
  const isEnding = useRef(false);
  const isRenewal = Boolean(connectionId);
  const goOn = ifStillHere(onFlowComplete);
  const fail = ifStillHere(() => {
    Toast.error();
    goBack();
  });
  const { start } = useCreateWebForm({
    slug,
    flow,
    connectionId,
    portfolioUuid: portfolioUUID,
    cb: (created) => {
      if (!isRenewal) {
        rememberAttempt(target, created.uuid);
        // What this broker fills already doesn't come from this form, even if it has no data yet.
        for (const one of getDashboards(queryClient))
          if (one.connection?.slug === slug) noteSeen(one);
      }
      setUuid(created.uuid);
    },
    onError: fail,
  });

  const end = async (made: ConnectionFlow) => {
    await renewPortfolios(queryClient);
    if ((await goOn(made)) && !isRenewal) forgetAttempts(slug);
  };
  const complete = async (made = flow) => {
    if (isEnding.current) return;
    isEnding.current = true;
    await end(made).catch((error) => {
      Logger.error(error);
      fail();
    });
  };

  const askStatus = (attempt: string) =>
    getWebFormStatus(queryClient, { uuid: attempt, broker: slug }).catch((error) => {
      if (isTemporaryFailure(error)) throw error;
      return undefined;
    });

  /** Whether this broker is connected to a portfolio that the user hasn't seen yet. */
  const hasUnseen = async () => {
    const { data } = await queryClient.query(GET_DASHBOARDS, lookUp());
    return data?.dashboards?.some((one) => one.connection?.slug === slug && !isSeen(one));
  };

  /**
   * Ends the flow if one of the earlier forms was successful, unless the user has seen or deleted its
   * portfolio. Returns those that are unused.
   */
  const checkEarlier = async (signal: AbortSignal) => {
    const forms = await Promise.all(
      findAttempts(slug).map(async (one) => ({ ...one, status: await askStatus(one.uuid) })),
    );
    const made = forms.findLast(({ status }) => status === WebformStatus.COMPLETED);
    if (made && (await hasUnseen()) && !signal.aborted) {
      // It may have connected another portfolio, which the completion of a creation finds.
      complete(isEqual(made.target, target) ? flow : ConnectionFlow.CREATE);
    }
    return forms.filter(({ status }) => status === WebformStatus.CREATED);
  };

  const begin = async (signal: AbortSignal) => {
    const unused = isRenewal ? [] : await checkEarlier(signal);
    if (signal.aborted || isEnding.current) return;
    const same = unused.find((form) => isEqual(form.target, target));
    if (same) setUuid(same.uuid);
    else start();
    if (unused.length === 0) return;
    // The broker may still be checking the last login.
    const look = () => signal.aborted || checkEarlier(signal).catch(Logger.error);
    for (const delay of CHECK_DELAYS_MS.slice(1)) setTimeout(look, delay);
  };
  const tryToBegin = useEffectEvent((signal: AbortSignal) => {
    begin(signal).catch((error) => {
      Logger.error(error);
      if (!signal.aborted) fail();
    });
  });
  useAbortableEffect((signal) => tryToBegin(signal), []);

  return { uuid, complete };
};
