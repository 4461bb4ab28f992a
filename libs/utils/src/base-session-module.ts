import { createId } from './create-id';

/** The id of the current session. There is one before the first call of `new`. */
export class BaseSessionModule {
  private id = createId();

  new() {
    this.id = createId();
  }

  get(): string {
    return this.id;
  }

  set(id: string) {
    this.id = id;
  }
}
