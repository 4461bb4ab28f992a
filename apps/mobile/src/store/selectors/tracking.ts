import { SearchSection } from '@korvane/search';
import { createSelector } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import type { RootState } from '..';
import { categoryOf } from '../last-searches';
import { services } from '../services';
import { getUserId } from './user';

const INSTRUMENTS = [SearchSection.INSTRUMENTS];

export const explanatoryCompleted = ({ tracking }: RootState) => tracking.explanatoryCompleted;
export const opens = ({ tracking }: RootState) => tracking.opens;
/** The searches of the signed-in account, or of the guest. */
export const selectLastSearches = createSelector(
  [({ tracking }: RootState) => tracking.lastSearches, getUserId],
  (searches, id) => searches.filter(({ accountId }) => accountId === id),
);
export const selectLastSearchesByCategoryList = createSelector(
  [selectLastSearches, (_: RootState, categories: readonly string[]) => categories],
  (searches, categories) => searches.filter((item) => categories.includes(categoryOf(item))),
);
export const selectLastSearchedInstruments = (state: RootState) =>
  selectLastSearchesByCategoryList(state, INSTRUMENTS);
export const selectShowSecondSharingDashboard = ({ tracking }: RootState) => {
  const prompt = tracking.dynamicSharing.secondDashboardShare;
  return Boolean(prompt?.shouldShow && !prompt.shown);
};
export const rewindBannerHideCountSelector = ({ tracking }: RootState) =>
  tracking.rewindBannerHideCount;

/** Whether the password of an unconfirmed account with this address was entered on this device. */
export const isUnconfirmedHere = (email: string) => {
  const { unconfirmedEmail } = services.store.getState().tracking;
  return unconfirmedEmail !== null && normalize(unconfirmedEmail) === normalize(email);
};

/** The parameter of a link can also be a list. */
const normalize = (email: unknown) => String(email).trim().toLowerCase();

export const useOpens = () => useSelector(opens);
export const useAppOpens = useOpens;
export const useTrackingSelector = useSelector.withTypes<RootState>();
export const useRewindBannerHideCount = () => useSelector(rewindBannerHideCountSelector);
