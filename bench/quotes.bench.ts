/*
 * Feeds quotes at a steady rate into the pricing through a fake connection, and reads from the
 * event loop how busy the process was meanwhile. The subscriptions have to exist before the first
 * quote is sent.
 */
import { performance } from 'node:perf_hooks';
import { setTimeout as wait } from 'node:timers/promises';
import { Pricing, type Quote } from '../libs/instruments/src/quotes/pricing.ts';
import type { Measurement } from './measurement.ts';

const LISTINGS = 300;
const QUOTES_PER_SECOND = 500;
const SECONDS = 3;

/**
 * Measures the work for live prices without rendering: for one portfolio with all instruments, and
 * all rows.
 */
const measurement: Measurement = {
  title: `${QUOTES_PER_SECOND} quotes per second for ${LISTINGS} instruments`,
  async run() {
    // Does nothing until `Pricing` creates its connection, which replaces it with the real
    // receiver.
    let receive = (_text: string) => {};
    const pricing = new Pricing(({ onMessage }) => {
      receive = onMessage;
      return { open() {}, close() {}, send: () => true };
    });
    const prices = new Map<string, number>();
    const items = Array.from({ length: LISTINGS }, (_, isin) => ({
      isin: `${isin}`,
      currency: '',
    }));
    for (const listed of [items, ...items.map((item) => [item])]) {
      pricing.subscribe(listed, ({ isin, value }: Quote) => prices.set(isin, value));
    }

    const start = performance.now();
    const before = performance.eventLoopUtilization();
    for (let sent = 0; sent < QUOTES_PER_SECOND * SECONDS; await wait(20)) {
      // Derived from the elapsed time, so that a late timer doesn't lower the rate: after 20 ms 10
      // quotes are due, and after a delay until 50 ms the loop catches up to 25.
      const due = ((performance.now() - start) / 1000) * QUOTES_PER_SECOND;
      for (; sent < due; sent += 1) {
        const timestamp = new Date().toISOString();
        receive(JSON.stringify({ ...items[sent % LISTINGS], value: sent, timestamp }));
      }
    }
    // The share of time in which the loop was busy, so 0.05 is printed as 50 ms per second. It
    // includes the work of building the messages here.
    const { utilization } = performance.eventLoopUtilization(before);
    pricing.pause();
    if (prices.size < LISTINGS) throw new Error(`Only ${prices.size} prices arrived.`);
    return [`work per second  ${(utilization * 1000).toFixed(1).padStart(5)} ms`];
  },
};

export default measurement;
