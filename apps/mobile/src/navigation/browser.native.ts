import { Linking } from 'react-native';

/** The link that started the application, or null. */
export const readStartLink = () => Linking.getInitialURL();

/** On a device, the usual first screens are shown before the link is followed. */
export const isOpenedByLink = false;
export const forgetLink = () => {};
export const isPageBusy = () => false;
export const hasPreview = () => false;

/** Devices have their own back button, and no history of entries. */
export const followNavigation = () => {};

/** An installed application is never replaced while it runs. */
export const getScreensBeforeReload = () => undefined;
export const reloadPage = () => {};
