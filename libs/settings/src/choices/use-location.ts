/*
 * Joins the country list, the user's current country and a function that changes it. An update
 * looks up the option for the code, notifies the user, then sends the change through the shared
 * `useUserUpdate` hook.
 */
import { useTranslation } from '@korvane/translations';
import { Toast, useNotify } from '@korvane/utils';
import { ORDERED_COUNTRY_OPTIONS } from '../countries/country-options';
import { useUserLocationSelector } from '../countries/user-location';
import { GET_USER_LOCATION, UPDATE_USER_LOCATION } from '../documents/location';
import { type UpdateCallbacks, type UpdateOptions, useUserUpdate } from '../use-user-update';

export const SUPPORTED_LOCATIONS = ORDERED_COUNTRY_OPTIONS;

/**
 * The comparison is exact: `DE` finds Germany, while `de` and `DEU` give undefined.
 */
export const findLocationOption = (code: string) =>
  SUPPORTED_LOCATIONS.find((option) => option.code === code);

interface Options extends UpdateCallbacks {
  /** Whether toasts show the result of a change. */
  notifications?: boolean;
}

/** The user's country, all supported countries, and a function that changes it. */
export const useLocation = ({
  notifications = false,
  onUpdateCompleted,
  onUpdateError,
}: Options = {}) => {
  const { t } = useTranslation();
  const notify = useNotify(notifications);
  const send = useUserUpdate(UPDATE_USER_LOCATION, GET_USER_LOCATION);

  return {
    selectedLocation: useUserLocationSelector(),
    supportedLocations: SUPPORTED_LOCATIONS,
    async update(location: string, options?: UpdateOptions) {
      const option = findLocationOption(location);
      // An unknown code ends the update before any toast, request or callback.
      if (!option) return;
      // This runs before the request is awaited, so it doesn't wait for the server; a refusal is
      // reported later by `onUpdateError`.
      notify('success', t('validations:change_country'));
      // The payload needs just the code, but `shown` also carries the name because the mutation
      // selects both.
      const { code, name } = option;
      await send(
        {
          payload: { country: code },
          shown: { country: { __typename: 'Country', code, name } },
          options,
        },
        {
          onUpdateCompleted,
          onUpdateError(error) {
            if (notifications) Toast.error();
            onUpdateError?.(error);
          },
        },
      );
    },
  };
};
