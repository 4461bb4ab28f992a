import { IS_IOS } from '@korvane/platform';
import { FullWindowOverlay } from 'react-native-screens';
import { UploadVeil } from './UploadVeil';

/** Only iOS needs a window of its own above all others. */
export const UpdateImageOverlay = () =>
  IS_IOS ? (
    <FullWindowOverlay>
      <UploadVeil />
    </FullWindowOverlay>
  ) : (
    <UploadVeil />
  );
