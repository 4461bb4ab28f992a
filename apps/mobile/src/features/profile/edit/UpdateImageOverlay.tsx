import { createPortal } from 'react-dom';
import { UploadVeil } from './UploadVeil';

/** Covers everything for as long as a picture is on its way; touches pass through it. */
export const UpdateImageOverlay = () => createPortal(<UploadVeil />, document.body);
