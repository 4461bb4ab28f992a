import type { Phone } from '../phone/index.ts';

/** One thing that people do. It begins on the portfolio, signed in, and leads back to it. */
export interface Step {
  title: string;
  walk(phone: Phone): Promise<void>;
}
