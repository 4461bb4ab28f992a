import { openPageAndReturn } from './open-page-and-return';

const APPLICATION = 'com.korvane.app://signed-in';

/** Providers return only to web pages, so this page redirects to the application. */
export const getReturnAddress = (webApplication: string) => `${webApplication}/signed-in.html`;

/**
 * Opens a page over the application until it returns. Returns the full return address, or undefined
 * if the user has closed the page.
 */
export const openPage = (address: string, _returnAddress: string) =>
  openPageAndReturn(address, APPLICATION);
