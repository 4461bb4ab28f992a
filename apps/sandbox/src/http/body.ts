import type { IncomingMessage } from 'node:http';

const MAX_BYTES = 1024 * 1024;

/** An invalid request. The message says what to send instead. */
export class BadInput extends Error {}

/** An absent body counts as an empty object. */
export async function readJsonObject(request: IncomingMessage): Promise<Record<string, unknown>> {
  return parseJsonObject((await readText(request)) || '{}');
}

/** Reads a body with one JSON object on each line. */
export async function readJsonLines(request: IncomingMessage): Promise<Record<string, unknown>[]> {
  return (await readText(request)).split('\n').map(parseJsonObject);
}

async function readText(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    if (size > MAX_BYTES) {
      throw new BadInput(`The body is longer than ${MAX_BYTES} bytes.`);
    }
    chunks.push(chunk);
  }
  return Buffer.concat(chunks).toString();
}

function parseJsonObject(text: string): Record<string, unknown> {
  const value = parseJson(text);
  if (typeof value !== 'object' || value === null || Array.isArray(value)) {
    throw new BadInput('The body must be a JSON object.');
  }
  return value as Record<string, unknown>;
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new BadInput('The body must be valid JSON.');
  }
}
