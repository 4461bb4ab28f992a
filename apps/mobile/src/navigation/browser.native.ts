import { Linking } from 'react-native';

/** The link that started the application, if one did. */
export const readStartLink = () => Linking.getInitialURL();

/** A device's way back needs no entries. */
export const followNavigation = () => {};
