import { BadInput } from '../http/body.ts';

type Fields = Record<string, unknown>;

/** What the services document for their requests. Each check throws `BadInput` for other forms. */

export interface SentEvent {
  anonymousId?: string;
  context?: { device?: { token?: string; type?: string }; traits?: object };
  event?: string;
  messageId?: string;
  name?: string;
  properties?: Fields;
  timestamp?: string;
  traits?: object;
  type?: string;
  userId?: string;
}

const EVENT_TYPES = ['alias', 'group', 'identify', 'page', 'screen', 'track'];
const LONGEST_EVENT = 32_000;
const PHONES = ['android', 'ios'];

/** A batch of events for Segment. */
export function readBatch({ batch, writeKey }: Fields): SentEvent[] {
  check(writeKey, '"writeKey" is missing.');
  check(Array.isArray(batch), '"batch" must be a list of events.');
  for (const event of batch as SentEvent[]) {
    const { anonymousId, context, messageId, timestamp, type = '', userId } = event;
    const { token, type: phone = '' } = context?.device ?? {};
    check(EVENT_TYPES.includes(type), `There is no type "${type}".`);
    check(type !== 'track' || event.event, 'An event to track needs a name in "event".');
    check(anonymousId || userId, 'An event needs "anonymousId" or "userId".');
    check(messageId && isTime(timestamp), 'An event needs "messageId" and "timestamp".');
    check(!token || PHONES.includes(phone), 'A push token needs "ios" or "android" as "type".');
    check(JSON.stringify(event).length <= LONGEST_EVENT, 'An event is longer than 32 KB.');
  }
  return batch as SentEvent[];
}

/** A report for Customer.io on what has happened to a push message. */
export function checkPushReport({ delivery_id, device_id, event, timestamp }: Fields) {
  check(delivery_id && device_id, '"delivery_id" or "device_id" is missing.');
  check(['converted', 'delivered', 'opened'].includes(String(event)), `No event "${event}".`);
  check(Number.isInteger(timestamp), '"timestamp" must be in seconds.');
}

interface Bucket {
  start?: string;
  stop?: string;
  toggles?: Record<string, { yes?: number; no?: number; variants?: Record<string, number> }>;
}

/** A report for Unleash on how often flags were read. */
export function checkFlagMetrics({ appName, bucket = {} }: Fields) {
  const { start, stop, toggles = {} } = bucket as Bucket;
  check(appName, '"appName" is missing.');
  check(isTime(start) && isTime(stop), '"bucket" needs "start" and "stop".');
  const counts = Object.values(toggles).flatMap(({ no, variants, yes }) => [
    no,
    yes,
    ...Object.values(variants ?? {}),
  ]);
  check(counts.length > 0 && counts.every(Number.isInteger), '"toggles" must contain counts.');
}

function isTime(text = '') {
  return !Number.isNaN(Date.parse(text));
}

function check(isValid: unknown, message: string): asserts isValid {
  if (!isValid) {
    throw new BadInput(message);
  }
}
