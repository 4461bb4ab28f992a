import { choosePicture } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { preparePicture } from './prepare-picture';
import {
  type CameraRollListener,
  DEFAULT_FIELD,
  useCameraRollParamsListener,
} from './use-camera-roll-params-listener';

declare module '../../navigation/route-params' {
  interface RouteParams {
    CAMERA_ROLL: CameraRollParams;
  }
}

export interface CameraRollParams {
  /** Whether to use the whole picture. */
  disableCropper?: boolean;
  /** Name of the parameter of the opening screen that receives the picture. */
  field?: string;
}

interface Options extends CameraRollListener {
  initialParams?: CameraRollParams;
  /** Called just before the camera roll opens. */
  onNavigateSuccess?: () => void;
}

/** Returns a function that lets the user select or take a picture. */
export const useNavigateToCameraRoll = ({
  initialParams,
  onNavigateSuccess,
  ...listener
}: Options = {}) => {
  const { t } = useTranslation();
  const { navigate, setParams } = useNavigation();
  useCameraRollParamsListener(listener);
  return (extraParams?: CameraRollParams) => {
    const { field = DEFAULT_FIELD } = listener;
    const params = { ...initialParams, ...extraParams, field };
    onNavigateSuccess?.();
    if (choosePicture) {
      const choose = choosePicture().then((path) => path && preparePicture(path, params));
      choose.then(
        (path) => path && setParams({ [field]: path }),
        () => Toast.error({ text: t('validations:picture_unreadable') }),
      );
    } else {
      navigate(ROUTE.CAMERA_ROLL.stack, { screen: ROUTE.CAMERA_ROLL.GALLERY, ...params });
    }
  };
};
