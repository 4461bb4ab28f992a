import type { IncomingMessage, ServerResponse } from 'node:http';
import { BadInput, readJsonObject } from '../http/body.ts';
import { sendJson } from '../http/router.ts';
import type { Controls } from './controls.ts';

export function createControlHandler(controls: Controls) {
  return async (request: IncomingMessage, response: ServerResponse, path: string) => {
    const name = `${request.method} ${path.replace('/sandbox/', '')}`;
    const control = Object.hasOwn(controls, name) ? controls[name] : undefined;
    if (!control) {
      const message = `There is no ${name}, only: ${Object.keys(controls).join(', ')}.`;
      return sendJson(response, 404, { message });
    }
    try {
      sendJson(response, 200, control(await readJsonObject(request)) ?? {});
    } catch (error) {
      if (!(error instanceof BadInput)) {
        throw error;
      }
      sendJson(response, 400, { message: error.message });
    }
  };
}
