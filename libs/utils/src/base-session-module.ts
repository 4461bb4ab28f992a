import { createId } from './create-id';

/** Names the session at hand; it has a name before the first `new`. */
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
