import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNavigation, useRoute } from '../../navigation/use-navigation';

/** Under which name a screen is told of a picture, unless it wants another one. */
export const DEFAULT_FIELD = 'uri';

export interface CameraRollListener {
  /** Hears of the picture that was chosen. */
  onGetUri?: (path: string) => void;
  /** Under which name the screen is told of it. */
  field?: string;
  /** False where the screen keeps the picture among its parameters. */
  withClearing?: boolean;
}

/** Takes the picture that somebody has come back with from the camera roll. */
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
