import { EventEmitter } from '@korvane/utils';
import { DefaultAuthStrategy, type TokenStrategy } from './token-strategies';

export const AuthEventType = { STATE_CHANGED: 'state-changed' } as const;
type AuthEvents = {
  [AuthEventType.STATE_CHANGED]: boolean;
  /**
   * A session has ended. The answers to its requests no longer arrive, so whatever waits for one
   * outside of a component has to stop here.
   */
  'logged-out': undefined;
};

/** Holds the session's token and announces changes. */
export class Auth {
  private authStrategy: TokenStrategy;
  private readonly emitter = new EventEmitter<AuthEvents>();
  private hasLeft = false;

  constructor(strategy: TokenStrategy = new DefaultAuthStrategy()) {
    this.authStrategy = strategy;
  }

  init(strategy: TokenStrategy) {
    this.authStrategy = strategy;
    this.triggerStateChange();
  }

  on: EventEmitter<AuthEvents>['on'] = (event, handler) => this.emitter.on(event, handler);
  off: EventEmitter<AuthEvents>['off'] = (event, handler) => this.emitter.off(event, handler);

  getToken() {
    return this.authStrategy.getToken();
  }

  saveToken(token: string) {
    this.hasLeft = false;
    this.authStrategy.saveToken(token);
    this.triggerStateChange();
  }

  logout() {
    this.authStrategy.logout();
    this.emitter.emit('logged-out', undefined);
    this.triggerStateChange();
  }

  /** Ends the session because the member wants it. */
  leave() {
    this.hasLeft = true;
    this.logout();
  }

  /** Whether the session has ended although the member didn't sign out. */
  isLost() {
    return !this.isLoggedIn() && !this.hasLeft;
  }

  isLoggedIn() {
    return Boolean(this.getToken());
  }

  triggerStateChange() {
    this.emitter.emit(AuthEventType.STATE_CHANGED, this.isLoggedIn());
  }
}

/** The application's instance. It has no token until the stored session has been read. */
export const ClientAuth = new Auth();
