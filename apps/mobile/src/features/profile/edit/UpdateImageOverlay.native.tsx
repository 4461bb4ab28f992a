import { IS_IOS } from '@korvane/platform';
import { FullWindowOverlay } from 'react-native-screens';
import { UploadVeil } from './UploadVeil';

/** Android has no such layer, so that the veil covers what it is drawn in. */
export const UpdateImageOverlay = () =>
  IS_IOS ? (
    <FullWindowOverlay>
      <UploadVeil />
    </FullWindowOverlay>
  ) : (
    <UploadVeil />
  );
