import { getScale } from '@korvane/ui-kit';
import { create } from './elements';
import { handOver } from './hand-over';
import styles from './styles';

/** The first contents of the linked screen. */
export interface Preview {
  kind: 'instrument' | 'person' | 'post';
  /** The header, which doesn't scroll. */
  bar?: Node;
  content: Parameters<typeof create>[2][];
}

/**
 * Shows the preview in the element of the splash screen, with the same layout as the screen. It is
 * in a closed shadow root, so that code and tests that search the page find only the texts of the
 * screen.
 */
export const showPreview = ({ kind, bar, content }: Preview) => {
  const splash = document.querySelector<HTMLElement>('#splash');
  // The application is open already.
  if (!splash || splash.inert) return;
  const main = create('main', {}, ...content);
  const page = create('div', { className: kind }, create('header', {}, bar), main);
  const scale = String(getScale({ width: innerWidth, height: innerHeight }));
  page.style.zoom = scale;
  // For headers whose height doesn't depend on the scale.
  page.style.setProperty('--scale', scale);
  const root = splash.attachShadow({ mode: 'closed' });
  root.append(create('style', {}, styles), page);
  splash.dataset.preview = kind;
  handOver(splash, root, main);
};
