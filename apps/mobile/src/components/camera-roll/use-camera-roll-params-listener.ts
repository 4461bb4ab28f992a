import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNavigation, useRoute } from '../../navigation/use-navigation';

/** Default name of the screen parameter that receives the picture. */
export const DEFAULT_FIELD = 'uri';

export interface CameraRollListener {
  /** Called with the path of the selected picture. */
  onGetUri?: (path: string) => void;
  /** Name of the screen parameter that receives the picture. */
  field?: string;
  /** Whether to clear the parameter afterwards. */
  withClearing?: boolean;
}

/** Receives the picture when the user returns from the camera roll. */
export const useCameraRollParamsListener = ({
  onGetUri,
  field = DEFAULT_FIELD,
  withClearing = true,
}: CameraRollListener) => {
  const { setParams } = useNavigation();
  const params = { ...useRoute().params } as Record<string, unknown>;
  const isFocused = useIsFocused();
  const path = params[field];
  const take = useEffectEvent((chosen: string) => {
    if (!onGetUri) return;
    onGetUri(chosen);
    if (withClearing) setParams({ [field]: null });
  });
  useEffect(() => {
    if (isFocused && typeof path === 'string' && path) take(path);
  }, [isFocused, path]);
};
