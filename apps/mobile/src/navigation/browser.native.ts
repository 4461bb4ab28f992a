import { Linking } from 'react-native';

/** The link that started the application, if one did. */
export const readStartLink = () => Linking.getInitialURL();

/** A device opens the application first, and then the link. */
export const isOpenedByLink = false;
export const markLinkedScreen = () => {};
export const arriveAtLink = () => {};
export const isPageBusy = () => false;

/** A device's way back needs no entries. */
export const followNavigation = () => {};

/** What is installed on a device is never replaced while it runs. */
export const getKeptPlace = () => undefined;
export const loadAnew = () => {};
