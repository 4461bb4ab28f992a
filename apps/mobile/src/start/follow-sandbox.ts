import { sleep } from '@korvane/utils';
import { loadAnew } from '../navigation/browser';

/**
 * While one develops, the sandbox starts again after each edit of its own. It hands on the connection
 * that brings edits of the application, which breaks then and isn't renewed: the page has to be loaded
 * anew once the sandbox answers.
 */
export const followSandbox = () => {
  const connection = new WebSocket(`ws://${location.host}/hot`);
  connection.onclose = async () => {
    do await sleep(500);
    while (!(await fetch('/').catch(() => undefined))?.ok);
    loadAnew();
  };
};
