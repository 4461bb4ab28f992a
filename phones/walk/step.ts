import type { Phone } from '../phone/index.ts';

/** One task of a signed-in member. It begins on the portfolio, and must return to it. */
export interface Step {
  title: string;
  run(phone: Phone): Promise<void>;
}
