import { UPDATE_USER, updateUserActionCreator } from '@korvane/auth';
import { GetOnboardingDocument } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { Analytics } from '@korvane/utils';
import { useDispatch } from 'react-redux';
import { OnboardingStatus } from '../../navigation/redirect-to-onboarding';
import { UPDATE_ONBOARDING } from './documents';

/** The steps that the application reports, in their order. */
const ONBOARDING_STATUSES_IN_ORDER: (string | null | undefined)[] = [
  OnboardingStatus.PICK_INTERESTS,
  OnboardingStatus.CREATE_PROFILE,
  OnboardingStatus.COMPLETE,
];

type FinishedStep = typeof OnboardingStatus.PICK_INTERESTS | typeof OnboardingStatus.CREATE_PROFILE;

type StepData = { user?: { tags: string[] } };

/** The event that is logged for each step. */
const EVENT_BY_STATUS: Record<FinishedStep, (data: StepData) => Record<string, unknown>> = {
  [OnboardingStatus.PICK_INTERESTS]: ({ user }) => ({
    step: 'interests',
    result: (user?.tags ?? []).join(';').toUpperCase(),
  }),
  [OnboardingStatus.CREATE_PROFILE]: () => ({ step: 'profile', result: null }),
};

/** Repeating an earlier step doesn't undo the later ones. */
export const getLatestStatus = (saved: string | null | undefined, finished: string) => {
  const rank = (status: string) => ONBOARDING_STATUSES_IN_ORDER.indexOf(status);
  return saved && rank(saved) >= rank(finished) ? saved : finished;
};

/** Returns a function that saves a step's data, and marks the step as finished. */
export const useCompleteOnboardingStep = () => {
  const client = useQueryClient();
  const dispatch = useDispatch();

  const saveUser = async (payload: { tags: string[] }) => {
    await client.mutate(UPDATE_USER, { variables: { payload } });
    dispatch(updateUserActionCreator(payload));
  };
  /** Returns the last finished step, which may be a later one if another device has continued. */
  const saveStatus = async (status: string) => {
    const { data } = await client.mutate(UPDATE_ONBOARDING, { variables: { payload: { status } } });
    const reached = data?.updateOnboarding?.status ?? status;
    client.getCache().modify({
      fields: { getOnboarding: (held) => held && { ...held, status: reached } },
    });
    return reached;
  };

  return async (finished: FinishedStep, data: StepData = {}) => {
    Analytics.log(Analytics.EVENTS.ONBOARDING_STEP_FINISHED, EVENT_BY_STATUS[finished](data));
    const saved = client.readQuery({ query: GetOnboardingDocument })?.onboarding?.status;
    const [reached] = await Promise.all([
      saveStatus(getLatestStatus(saved, finished)),
      data.user && saveUser(data.user),
    ]);
    return reached;
  };
};
