import type { ROUTE } from './route';

/**
 * What each screen is told when it opens. A screen declares its own beside itself:
 *
 *     declare module '../../navigation/route-params' {
 *       interface RouteParams {
 *         [ROUTE.SHARED_ROUTES.INSTRUMENT.DETAILS]: { symbol: string };
 *       }
 *     }
 *
 * One that declares nothing takes nothing. What a stack itself wants to know stands here under the
 * stack's name.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the screens fill it
export interface RouteParams {}

type NoParams = Record<string, never>;

type Group = { stack: string };
type Routes = typeof ROUTE;
type TabGroup = Extract<Routes['MAIN'][keyof Routes['MAIN']], Group>;
type AnyGroup = Extract<Routes[keyof Routes], Group> | TabGroup;

/** The names in a record of them, however deep. */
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
  // Whoever reads the mail where they aren't signed in confirms a new address among these.
  | (Stack['stack'] extends 'AUTH' ? 'SETTINGS__EMAIL_VERIFICATION' : never);

type Stacks = { [Stack in AnyGroup as Stack['stack']]: Inside<Stack> };

export type RouteName = NamesIn<Routes>;
export type SharedRouteName = SharedName;

type Own<Name> = Name extends keyof RouteParams ? RouteParams[Name] : unknown;

/** A screen inside of a stack, which opens there at once. */
type Step<Name> = Name extends RouteName
  ? {
      screen: Name;
      /** False: above the stack's first screen, so that there is a way back to it. */
      initial?: boolean;
    } & ParamsField<ParamsOf<Name>>
  : never;

type ParamsField<Params> = NoParams extends Params ? { params?: Params } : { params: Params };

export type ParamsOf<Name> = Name extends keyof Stacks
  ? (Step<Stacks[Name]> | { screen?: undefined }) & Own<Name>
  : Name extends keyof RouteParams
    ? RouteParams[Name]
    : NoParams;

/** What follows a route's name in a request to open it. */
export type ParamsArgument<Name> =
  NoParams extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

/** A request as data: what a link, a push message or a notice leads to. */
export type Destination = {
  [Name in RouteName]: [name: Name, ...params: ParamsArgument<Name>];
}[RouteName];
