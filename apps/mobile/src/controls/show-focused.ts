import { IS_WEB } from '@korvane/platform';
import type { FocusEvent } from 'react';

/**
 * Props of a row that scrolls sideways: shows the whole control that the keyboard has focused.
 * Chromium leaves a control where it is as long as any part of it is visible.
 */
export const SHOW_FOCUSED: object = IS_WEB
  ? {
      onFocus({ currentTarget: row, target: control }: FocusEvent<HTMLElement>) {
        const frame = row.getBoundingClientRect();
        const { left, right } = control.getBoundingClientRect();
        const isCut = left < frame.left || right > frame.right;
        // A row that moves under a finger or mouse would lose the press.
        if (!isCut || !control.matches(':focus-visible')) return;
        control.scrollIntoView({ block: 'nearest', inline: 'center' });
      },
    }
  : {};
