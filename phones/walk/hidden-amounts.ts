import assert from 'node:assert/strict';
import type { ViewNode } from '../device/renderer.ts';
import type { Step } from './step.ts';

/** Views whose descriptions for screen readers are made differently on phones and in browsers. */
const DESCRIBED = ['PORTFOLIO_SCREEN_PERFORMANCE', 'TRANSACTIONS_TRANSACTION'];
const AMOUNT = /[€$]|x\d/;

export const hiddenAmounts: Step = {
  title: 'hides all amounts, also from screen readers',
  async run(phone) {
    for (const id of DESCRIBED) assert.match(readOut(await phone.see(id)), AMOUNT);
    await phone.press('PORTFOLIO_VISIBILITY_SWICHER');
    await phone.read('Show');
    for (const id of DESCRIBED) assert.doesNotMatch(readOut(await phone.see(id)), AMOUNT);
    await phone.press('PORTFOLIO_VISIBILITY_SWICHER');
    await phone.read('Hide');
  },
};

/** Returns the names, descriptions and values of a view and of those in it. */
const readOut = ({ props, children }: ViewNode): string => {
  const { accessibilityHint, accessibilityLabel, accessibilityValue } = props;
  const own = JSON.stringify([accessibilityLabel, accessibilityHint, accessibilityValue]);
  return [own, ...children.map(readOut)].join(' ');
};
