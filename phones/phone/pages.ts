import type { DOMWindow } from 'jsdom';
import type { Host } from '../device/host.ts';

/** jsdom has no layout, so elements never change their size. */
class ResizeObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
}

/** Runs the application's own pages for web views in jsdom, each in a window of its own. */
export const createPages = (
  fail: Host['fail'],
  onFocus: (tag: number, hasFocus: boolean) => void,
) => {
  const windows = new Map<number, DOMWindow>();
  let isStopped = false;

  const pages: Host['pages'] = {
    async open(tag, html, onMessage, onLoad) {
      // Loaded late, because it takes a while and most steps don't need it.
      const { JSDOM, VirtualConsole } = await import('jsdom');
      if (isStopped) return;
      const console = new VirtualConsole().on('jsdomError', fail);
      new JSDOM(html, {
        pretendToBeVisual: true,
        runScripts: 'dangerously',
        virtualConsole: console,
        beforeParse(window) {
          // Stored before the page's scripts run, because the application may answer their messages
          // at once.
          windows.set(tag, window);
          Object.assign(window, { ResizeObserver, ReactNativeWebView: { postMessage: onMessage } });
          window.addEventListener('focusin', () => onFocus(tag, true));
          window.addEventListener('focusout', () => onFocus(tag, false));
          window.Range.prototype.getBoundingClientRect = () => new window.DOMRect();
        },
      });
      onLoad();
    },
    run: (tag, script) => windows.get(tag)?.eval(script),
  };

  return {
    pages,
    /** Types after the existing text. Returns whether the page has a field. */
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
