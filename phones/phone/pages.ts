import type { DOMWindow } from 'jsdom';
import type { Host } from '../device/host.ts';

/** Lays nothing out, so nothing ever changes its size. */
class ResizeObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
}

/** The application's own pages run in a browser without a picture, each apart from all else. */
export const createPages = (fail: Host['fail']) => {
  const windows = new Map<number, DOMWindow>();
  let isStopped = false;

  const pages: Host['pages'] = {
    async open(tag, html, onMessage, onLoad) {
      // Most walks need none, and it takes a while.
      const { JSDOM, VirtualConsole } = await import('jsdom');
      if (isStopped) return;
      const console = new VirtualConsole().on('jsdomError', fail);
      new JSDOM(html, {
        pretendToBeVisual: true,
        runScripts: 'dangerously',
        virtualConsole: console,
        beforeParse(window) {
          // Answered while it still begins, a page that speaks hears the answer.
          windows.set(tag, window);
          Object.assign(window, { ResizeObserver, ReactNativeWebView: { postMessage: onMessage } });
          window.Range.prototype.getBoundingClientRect = () => new window.DOMRect();
        },
      });
      onLoad();
    },
    run: (tag, script) => windows.get(tag)?.eval(script),
  };

  return {
    pages,
    /** As a keyboard does, behind what stands there. Says whether there was a field for it. */
    write(tag: number, text: string): boolean {
      const field = windows.get(tag)?.document.querySelector<HTMLElement>('[contenteditable=true]');
      const line = field?.lastElementChild;
      if (!field || !line) return false;
      field.focus();
      line.querySelector('br')?.remove();
      line.append(text);
      return true;
    },
    stop() {
      isStopped = true;
      for (const window of windows.values()) window.close();
    },
  };
};
