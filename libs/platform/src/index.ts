export { APP_VERSION } from './app-version';
export { signInWithApple } from './apple-sign-in';
export { APPLICATION_ID } from './application-id';
export { deleteCopies, deleteCopy } from './cached-copy';
export { CodeScanner, openPermissionSettings } from './camera';
export { copyPicture, copyText } from './clipboard';
export { askConsent } from './consent';
export { readDecimalMarks } from './decimal-marks';
export {
  ANDROID,
  DEVICE_UNIQUE_ID,
  IOS,
  IS_ABOVE_14_IOS,
  IS_ANDROID,
  IS_IOS,
  IS_MAC,
  IS_WEB,
  MACOS,
} from './device';
export { type PickedDocument, pickDocuments } from './document-picker';
export { signInWithFacebook } from './facebook-sign-in';
export { type DownloadedFile, downloadToCache } from './file-download';
export { signInWithGoogle } from './google-sign-in';
export { type HapticKind, vibrate } from './haptics';
export { cropImage, redrawImage } from './image-cropper';
export type { CropOptions, PicturePart } from './image-cropper/cropped-image';
export { takeInstallParameters } from './install-parameters';
export { reserveKeepalive } from './keepalive-budget';
export { keptFiles } from './kept-files';
export { keyValueStorage } from './key-value-storage';
export { isLeftBefore, onLeaving, tellLeaving } from './leaving';
export { LOCAL_ORIGIN } from './local-origin';
export { isInLowPowerMode } from './low-power-mode';
export { openMailInbox } from './mail-inbox';
export { monitoring } from './monitoring';
export { NavigationBar } from './navigation-bar';
export { network } from './network';
export { observeActiveAndOnline } from './observe-active-and-online';
export { otherWindows } from './other-windows';
export { clearPageCookies } from './page-cookies';
export { photoLibrary } from './photo-library';
export type { Photo, PhotoAccess, PhotoAlbum } from './photo-library/photo-library';
export { choosePicture } from './picture-chooser';
export { savePicture } from './picture-saving';
export { openPlaid } from './plaid';
export type { SignIn } from './provider-sign-in';
export { pushMessaging } from './push-messaging';
export type { PushData, PushMessaging, PushPermission } from './push-messaging/push-messaging';
export { remoteConfig } from './remote-config';
export { onScreenshot } from './screenshots';
export { secureStorage } from './secure-storage';
export { separateTexts } from './separate-texts';
export {
  openSystemShareSheet,
  type SharedContent,
  type ShareResult,
  USER_DID_NOT_SHARE,
} from './share-sheet';
export { requestRating } from './store-rating';
export { createSupportChat } from './support-chat';
export { readSystemLocales } from './system-locale';
export { measureText } from './text-measure';
export type { TextMeasure, TextRun } from './text-measure/text-box';
export { onUncaughtError } from './uncaught-errors';
export { inAppBrowser, openUrl } from './url-opener';
export { type FlushPolicies, startUsageEvents, type UsageEvents } from './usage-events';
export { useRetryWhenOnline } from './use-retry-when-online';
