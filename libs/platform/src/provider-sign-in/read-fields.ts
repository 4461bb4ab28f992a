/**
 * The fields of an address. Most providers send their answer after "#", some send it or only errors
 * after "?".
 */
export const readFields = (address: string) =>
  new URLSearchParams(address.replace(/^[^?#]*/, '').replace(/[?#]/g, '&'));
