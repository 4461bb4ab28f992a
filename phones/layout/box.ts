import type { Props, ViewNode } from '../device/renderer.ts';
import type { Paragraph, Run } from './lines.ts';
import type { Frame, YogaNode } from './yoga.ts';

/** A view with its place. Texts within texts, and the shapes in pictures, have none of their own. */
export interface Box {
  tag: number;
  view: ViewNode;
  parent?: Box;
  children: Box[];
  /** The props from React, with those that animations and native code have set. */
  props: Props;
  /** Relative to the parent, and without transformations. */
  frame: Frame;
  /** Modals and sheets lie over everything else, and aren't moved by the views around them. */
  isLayer: boolean;
  /** How far the content was scrolled. */
  offset: Point;
  animated: Props;
  yoga: YogaNode;
  /** What is written in a text or field. */
  runs: Run[];
  /** The lines for each size that was tried. */
  paragraphs: Map<string, Paragraph>;
  /** What the user or the application has written into a field. */
  typed?: string;
}

export interface Point {
  x: number;
  y: number;
}

export const isText = ({ viewName }: ViewNode) =>
  /^(RCTText|RCTSelectableText|RCTParagraph|Paragraph)$/.test(viewName);
export const isField = ({ viewName }: ViewNode) => /TextInput/.test(viewName);
export const isPage = ({ viewName }: ViewNode) => viewName === 'RNCWebView';
export const isPicture = ({ viewName }: ViewNode) => viewName.startsWith('RNSVGSvgView');
export const isModal = ({ viewName }: ViewNode) => viewName === 'ModalHostView';
export const isScroller = ({ viewName }: ViewNode) => viewName.endsWith('ScrollView');
/** Whether a view hides what is outside of it. */
export const isCutting = ({ view, props }: Box) =>
  isScroller(view) || (props.overflow ?? 'visible') !== 'visible';
/** Such a view has no place of its own, but only its children have. */
export const isBoxless = ({ props }: Box) => props.display === 'contents';

/** Finds the nearest box that passes the test: this one, or one around it. */
export const findAround = (box: Box | undefined, test: (box: Box) => boolean): Box | undefined =>
  box && (test(box) ? box : findAround(box.parent, test));

/** The frame of a view without a place is that of its children. */
export const readFrame = (box: Box): Frame => {
  if (!isBoxless(box)) return box.frame;
  const frames = box.children.map(readFrame);
  const x = Math.min(...frames.map((frame) => frame.x));
  const y = Math.min(...frames.map((frame) => frame.y));
  return {
    x,
    y,
    width: Math.max(...frames.map((frame) => frame.x + frame.width)) - x,
    height: Math.max(...frames.map((frame) => frame.y + frame.height)) - y,
  };
};
