/** The enumerations of the API's schema, and the compiled documents of the application. */
export { Currency } from './currency';
export * from './generated/constants';
export * from './generated/enumerations';
