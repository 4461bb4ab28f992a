import { answerBack, countBackHandlers } from './back-handlers';
import { closeOnBack } from './close-on-back';

test('pressing a button twice shows the pages once, and one step back closes them', async () => {
  const pages = new Set<AbortSignal>();
  const show = (signal: AbortSignal) =>
    new Promise<void>((resolve) => {
      pages.add(signal);
      signal.addEventListener('abort', () => {
        pages.delete(signal);
        resolve();
      });
    });
  const visits = [closeOnBack(show), closeOnBack(show)];
  expect([pages.size, countBackHandlers()]).toEqual([1, 1]);
  answerBack();
  await Promise.all(visits);
  expect([pages.size, countBackHandlers()]).toEqual([0, 0]);
});
