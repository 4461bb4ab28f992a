import { createPortal } from 'react-dom';
import { UploadVeil } from './UploadVeil';

/** Covers the whole page while a picture is uploaded. Touches pass through it. */
export const UpdateImageOverlay = () => createPortal(<UploadVeil />, document.body);
