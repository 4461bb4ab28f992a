import type { Platform } from '../device/host.ts';
import type { Props, ViewNode } from '../device/renderer.ts';
import type { Screen } from '../device/screen.ts';
import { type Box, isField, isModal, isPicture, isText } from './box.ts';
import { layOutText, type Paragraph } from './lines.ts';
import { createNativeViews } from './native-views.ts';
import { findRun, readFieldRuns, readInside, readRuns } from './runs.ts';
import { applyStyles } from './styles.ts';
import { type Frame, type Size, YogaNode } from './yoga.ts';

const SWITCH = { width: 51, height: 31 };
const NOWHERE = { x: 0, y: 0, width: 0, height: 0 };

/**
 * Places the views that React renders, as React Native does. Only what has changed since the last
 * time is laid out again, when somebody asks for a place.
 */
export const createLayout = (platform: Platform, screen: Screen) => {
  const boxes = new Map<number, Box>();
  const native = createNativeViews(platform, screen);
  const root = new YogaNode();
  let views: ViewNode[] = [];
  let roots: Box[] = [];
  /** Whether React has rendered something since the last layout. */
  let isRendered = false;
  /** Whether a place or size may have changed since then. */
  let isOld = false;
  const changed = new Set<Box>();

  const style = (box: Box) => {
    const old = box.props;
    box.props = { ...box.view.props, ...box.animated };
    Object.assign(box.props, native.adapt(box));
    if (applyStyles(box.yoga, old, box.props)) isOld = true;
  };

  const layOutLines = (box: Box, size: Size): Paragraph => {
    const width = isField(box.view) && !box.props.multiline ? Infinity : size.width;
    const height = box.props.adjustsFontSizeToFit ? size.height : Infinity;
    const key = `${width} ${height}`;
    const known = box.paragraphs.get(key);
    const paragraph = known ?? layOutText(box.runs, { width, height }, { ...box.props, platform });
    box.paragraphs.set(key, paragraph);
    return paragraph;
  };
  /** The lines of a text or field, in the size that it has. */
  const readLines = (box: Box) => layOutLines(box, box.yoga.readContent());
  const readText = (box: Box) => {
    const old = box.children;
    box.children = [];
    const attach = (view: ViewNode) => {
      const child = sync(view, box);
      child.yoga.layOut();
      box.children.push(child);
      return child.yoga.readFrame();
    };
    box.runs = isField(box.view) ? readFieldRuns(box) : readRuns(box, attach);
    for (const child of old) if (!box.children.includes(child)) remove(child);
    box.paragraphs.clear();
    box.yoga.measureAgain();
    isOld = true;
  };

  const remove = ({ tag, children, yoga }: Box) => {
    for (const child of children) remove(child);
    yoga.free();
    boxes.delete(tag);
  };
  /** Replaces the children from the first different one on. */
  const replace = (parent: YogaNode, old: Box[], next: Box[]) => {
    const start = old.findIndex((child, index) => child !== next[index]);
    const same = start < 0 ? old.length : start;
    for (const child of old.slice(same)) {
      parent.removeChild(child.yoga);
      if (!next.includes(child)) remove(child);
    }
    for (const [index, child] of next.slice(same).entries())
      parent.insertChild(child.yoga, same + index);
    if (same < Math.max(old.length, next.length)) isOld = true;
  };

  const create = (view: ViewNode) => {
    const box: Box = {
      ...{ tag: view.tag, view, children: [], props: {}, animated: {}, isLayer: false },
      ...{ frame: NOWHERE, offset: { x: 0, y: 0 }, yoga: new YogaNode() },
      ...{ runs: [], paragraphs: new Map() },
    };
    if (isText(view) || isField(view)) box.yoga.measureWith((size) => layOutLines(box, size));
    if (view.viewName.endsWith('Switch')) box.yoga.measureWith(() => SWITCH);
    boxes.set(view.tag, box);
    return box;
  };
  /** Follows React's changes. A view that hasn't changed is still the same object. */
  const sync = (view: ViewNode, parent?: Box): Box => {
    const known = boxes.get(view.tag);
    if (known?.view === view) return known;
    // A new text from React replaces what was typed.
    if (known && isField(view) && readInside(view) !== readInside(known.view))
      known.typed = undefined;
    const box = Object.assign(known ?? create(view), { view, parent });
    style(box);
    box.isLayer = isModal(view) || native.isSheet(box);
    if (isText(view) || isField(view)) readText(box);
    else if (!isPicture(view)) {
      const children = view.children.map((child) => sync(child, box));
      replace(box.yoga, box.children, children);
      box.children = children;
    }
    return box;
  };

  const move = (box: Box, frame: Frame) => {
    const { x, y, width, height } = box.frame;
    if (x === frame.x && y === frame.y && width === frame.width && height === frame.height) return;
    box.frame = frame;
    changed.add(box);
  };
  const readFrames = (list: Box[]) => {
    for (const box of list) {
      if (!box.yoga.takeNews()) continue;
      move(box, native.place(box, box.yoga.readFrame()));
      if (!isText(box.view)) readFrames(box.children);
      else
        for (const child of box.children) {
          move(child, findRun(box, readLines(box), child.tag) ?? NOWHERE);
          readFrames(child.children);
        }
    }
  };
  const update = () => {
    if (isRendered) {
      isRendered = false;
      const next = views.map((view) => sync(view));
      replace(root, roots, next);
      roots = next;
    }
    if (!isOld) return;
    isOld = false;
    root.layOut(screen);
    readFrames(roots);
  };
  const find = (tag: number) => {
    update();
    return boxes.get(tag);
  };

  return {
    ...native,
    platform,
    screen,
    find,
    readLines,
    readRoots() {
      update();
      return roots;
    },
    /** Takes over what React has rendered. */
    render(next: ViewNode[]) {
      views = next;
      isRendered = true;
    },
    /** Sets props without React, as animations do. */
    animate(tag: number, props: Props) {
      const box = find(tag);
      if (!box) return;
      Object.assign(box.animated, props);
      style(box);
    },
    /** Call it when the size or the insets of the screen have changed. */
    adaptToScreen() {
      for (const box of boxes.values()) {
        style(box);
        if (box.view.viewName === 'RNCSafeAreaProvider') changed.add(box);
      }
      isOld = true;
    },
    /** Changes the text of a field. */
    write(tag: number, text: string) {
      const box = find(tag);
      if (!box) return;
      box.typed = text;
      readText(box);
    },
    /** Returns the boxes whose place or size has changed since the last call. */
    takeChanges() {
      update();
      const list = [...changed].filter((box) => boxes.get(box.tag) === box);
      changed.clear();
      return list;
    },
  };
};

export type Layout = ReturnType<typeof createLayout>;
