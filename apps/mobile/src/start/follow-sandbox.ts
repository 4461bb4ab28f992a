import { sleep } from '@korvane/utils';
import { reloadPage } from '../navigation/browser';

/**
 * For development. After an edit of its own code the sandbox restarts, which closes the connection
 * for hot reloading. That isn't opened again, so the page reloads once the sandbox answers.
 */
export const followSandbox = () => {
  const connection = new WebSocket(`ws://${location.host}/hot`);
  connection.onclose = async () => {
    do await sleep(500);
    while (!(await fetch('/').catch(() => undefined))?.ok);
    reloadPage();
  };
};
