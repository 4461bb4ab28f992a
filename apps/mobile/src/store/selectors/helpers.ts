import { useSelector } from 'react-redux';
import type { RootState } from '..';

export const isPageScrollDisabled = ({ helpers }: RootState) => helpers.isPageScrollDisabled;
export const redirectHelper = ({ helpers }: RootState) => helpers.redirect;
export const interruption = ({ helpers }: RootState) => helpers.interruption;
export const hasStorageFailed = ({ helpers }: RootState) => helpers.hasStorageFailed;
export const location = ({ helpers }: RootState) => helpers.location;
export const progressCreationState = ({ helpers }: RootState) => helpers.progressCreationState;

export const useScrollDisabled = () => useSelector(isPageScrollDisabled);
export const useRedirectHelper = () => useSelector(redirectHelper);
export const useInterruption = () => useSelector(interruption);
export const useHasStorageFailed = () => useSelector(hasStorageFailed);
export const useProgressPostCreationState = () => useSelector(progressCreationState);
