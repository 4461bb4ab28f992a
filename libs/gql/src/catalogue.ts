/** Everything that the API's schema and the application's documents give a name to. */
export { Currency } from './currency';
export * from './generated/constants';
export * from './generated/enumerations';
