import type { ROUTE } from './route';

/**
 * The parameters of each screen. A screen declares them in its own file:
 *
 *     declare module '../../navigation/route-params' {
 *       interface RouteParams {
 *         [ROUTE.SHARED_ROUTES.INSTRUMENT.DETAILS]: { symbol: string };
 *       }
 *     }
 *
 * A screen that declares none has none. Parameters of a whole stack are declared under its name.
 */
// biome-ignore lint/suspicious/noEmptyInterface: screens add their parameters
export interface RouteParams {}

type NoParams = Record<string, never>;

type Group = { stack: string };
type Routes = typeof ROUTE;
type TabGroup = Extract<Routes['MAIN'][keyof Routes['MAIN']], Group>;
type AnyGroup = Extract<Routes[keyof Routes], Group> | TabGroup;

/** All names in a nested record. */
type NamesIn<Names> = Names extends string
  ? Names
  : { [Key in keyof Names]: NamesIn<Names[Key]> }[keyof Names];
type SharedName = NamesIn<Routes['SHARED_ROUTES']>;

/** What can be opened directly inside of a stack: its screens, and stacks by their own names. */
type Inside<Stack extends AnyGroup> =
  | {
      [Key in Exclude<keyof Stack, 'stack'>]: Stack[Key] extends Group
        ? Stack[Key]['stack']
        : Stack[Key];
    }[Exclude<keyof Stack, 'stack'>]
  | (Stack extends TabGroup ? SharedName : never)
  // The link that confirms a new address may be opened by a guest, who only has this stack.
  | (Stack['stack'] extends 'AUTH' ? 'SETTINGS__EMAIL_VERIFICATION' : never);

type Stacks = { [Stack in AnyGroup as Stack['stack']]: Inside<Stack> };

export type RouteName = NamesIn<Routes>;
export type SharedRouteName = SharedName;

type Own<Name> = Name extends keyof RouteParams ? RouteParams[Name] : unknown;

/** The screen that a stack opens with. */
type Step<Name> = Name extends RouteName
  ? {
      screen: Name;
      /** False opens it above the stack's first screen, so that the user can go back to that. */
      initial?: boolean;
    } & ParamsField<ParamsOf<Name>>
  : never;

type ParamsField<Params> = NoParams extends Params ? { params?: Params } : { params: Params };

export type ParamsOf<Name> = Name extends keyof Stacks
  ? (Step<Stacks[Name]> | { screen?: undefined }) & Own<Name>
  : Name extends keyof RouteParams
    ? RouteParams[Name]
    : NoParams;

/** The arguments after a route's name in `navigate` and `push`. */
export type ParamsArgument<Name> =
  NoParams extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

/** The route that a link, a push message or a notification opens. */
export type Destination = {
  [Name in RouteName]: [name: Name, ...params: ParamsArgument<Name>];
}[RouteName];
