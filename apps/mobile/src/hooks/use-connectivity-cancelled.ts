import { useConnectivityCancellation } from '@korvane/connections';
import type { FeatureType } from '@korvane/gql';
import { type EventArg, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback } from 'react';

type BeforeRemove = EventArg<'beforeRemove', true, { action: { type: string; payload?: object } }>;

/**
 * Logs an event when the user goes back from a step of the import. Steps that close by themselves
 * aren't logged.
 */
export const useConnectivityCancelled = (
  slug?: string | null,
  type?: FeatureType,
  disabled = false,
) => {
  const { addListener, isFocused } = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const subscribe = useCallback(
    (report: () => void) =>
      addListener('beforeRemove', ({ data: { action } }: BeforeRemove) => {
        if (action.type === 'GO_BACK' && !isSynthetic(action.payload) && !disabled && isFocused()) {
          report();
        }
      }),
    [addListener, isFocused, disabled],
  );
  useConnectivityCancellation(subscribe, slug, type);
};

const isSynthetic = (payload: object = {}) => 'synthetic' in payload && payload.synthetic === true;
