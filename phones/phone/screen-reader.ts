import type { Platform } from '../device/host.ts';
import type { Props, ViewNode } from '../device/renderer.ts';
import { isField, isModal, isScroller, isText } from '../layout/box.ts';
import { readTexts } from './views.ts';

const isSwitch = ({ viewName }: ViewNode) => viewName.endsWith('Switch');
const readText = (view: ViewNode) => readTexts([view]).join('');
const join = (texts: string[]) => texts.filter(Boolean).join(', ');

/** The last modal is above everything else. */
const findModal = (views: ViewNode[]): ViewNode | undefined =>
  views.flatMap((view) => findModal(view.children) ?? (isModal(view) ? [view] : [])).at(-1);

/** What VoiceOver reads, by the rules of React Native's code for iOS. */
const readOnIphone = (view: ViewNode): string[] => {
  const { props, children } = view;
  if (props.accessibilityElementsHidden || props.opacity === 0) return [];
  const name = String(props.accessibilityLabel ?? '');
  if (isText(view)) return [name || readText(view)];
  if (isField(view) || isSwitch(view)) return [name];
  const inner = children.find((child) => child.props.accessibilityViewIsModal);
  const parts = (inner ? [inner] : children).flatMap(readOnIphone);
  return props.accessible ? [name || join(parts)] : parts;
};

/** An element of Android's own tree, which leaves out views without a meaning. */
interface Element {
  text: string;
  isControl: boolean;
  isScroller: boolean;
  children: Element[];
}

const describe = ({ accessibilityLabel, accessibilityState, accessibilityValue }: Props) => {
  const { busy } = (accessibilityState ?? {}) as { busy?: boolean };
  const { text } = (accessibilityValue ?? {}) as { text?: string };
  return join([String(accessibilityLabel ?? ''), busy ? 'busy' : '', text ?? '']);
};
const isControl = (view: ViewNode) =>
  Boolean(view.props.accessible || view.props.focusable) ||
  isField(view) ||
  isSwitch(view) ||
  isScroller(view);
/** A view with one of these has an element of its own. */
const MEANINGS = [
  'role',
  'accessibilityRole',
  'accessibilityState',
  'accessibilityActions',
  'testID',
  'accessibilityLiveRegion',
];

const toElements = (view: ViewNode): Element[] => {
  const { props } = view;
  const importance = props.importantForAccessibility;
  if (importance === 'no-hide-descendants' || props.opacity === 0) return [];
  const isOwn =
    isText(view) ||
    isControl(view) ||
    describe(props) !== '' ||
    MEANINGS.some((name) => props[name]);
  const children = isText(view) ? [] : view.children.flatMap(toElements);
  if (importance === 'no' || !(isOwn || importance === 'yes')) return children;
  const text =
    describe(props) ||
    (isText(view)
      ? readText(view)
      : isField(view)
        ? String(props.text || props.placeholder || '')
        : '');
  return [{ text, isControl: isControl(view), isScroller: isScroller(view), children }];
};

const isSpeaking = ({ text, children, isScroller: isList }: Element): boolean =>
  text !== '' || children.some((child) => !child.isControl && !isList && isSpeaking(child));

/** What TalkBack reads: a control or an entry of a list is read with everything in it. */
const readOnAndroid = (element: Element, outer?: Element, isInside = false): string[] => {
  const { text, children } = element;
  const isEntry = (inner: Element, list?: Element) =>
    inner.isControl || (Boolean(list?.isScroller) && isSpeaking(inner));
  const speak = (part: Element): string =>
    part.text || join(part.children.filter((inner) => !isEntry(inner, part)).map(speak));
  const isUnit = isEntry(element, outer);
  const isRead = isUnit ? isSpeaking(element) : !isInside && text !== '';
  return [
    ...(isRead ? [speak(element)] : []),
    ...children.flatMap((child) => readOnAndroid(child, element, isInside || isUnit)),
  ];
};

/** Returns the texts at which the screen reader of a phone stops, in their order. */
export const readAloud = (views: ViewNode[], platform: Platform): string[] => {
  const modal = findModal(views);
  const shown = modal ? [modal] : views;
  if (platform === 'ios') return shown.flatMap(readOnIphone);
  return shown.flatMap(toElements).flatMap((element) => readOnAndroid(element));
};
