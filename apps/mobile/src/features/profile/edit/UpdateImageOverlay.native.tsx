import { IS_IOS } from '@korvane/platform';
import { FullWindowOverlay } from 'react-native-screens';
import { Layer } from '../../../controls/Layer/Layer';
import { UploadVeil } from './UploadVeil';

/** Only iOS needs a window of its own above all others. */
const Cover = IS_IOS ? FullWindowOverlay : Layer;

/** Covers the whole screen while a picture is uploaded. Touches pass through it. */
export const UpdateImageOverlay = () => (
  <Cover>
    <UploadVeil />
  </Cover>
);
