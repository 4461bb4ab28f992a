import type { Step } from './step.ts';

const HANDLE = 'DASHBOARD_SETTINGS_DRAG_PORTFOLIO';

export const portfolioOrder: Step = {
  title: 'changes the order of portfolios by dragging',
  async run(phone) {
    await phone.press('PORTFOLIO_SHARE_SETTINGS_BUTTON');
    await phone.press('DASHBOARD_SETTINGS_EDIT_LIST');
    // Moves the last portfolio to the top.
    const finger = await phone.touch(HANDLE, 50);
    await phone.press(HANDLE, 400);
    finger.moveTo(50, -1000);
    await phone.pause(100);
    finger.lift();
    await phone.pause();
    await phone.press('DASHBOARD_SETTINGS_EDIT_LIST');

    await phone.press('DASHBOARD_SETTINGS_OPEN_PORTFOLIO_SETTINGS');
    const { props } = await phone.see('DASHBOARD_SETTINGS_PORTFOLIO_NAME_EDITOR');
    const name = props.text ?? props.value;
    if (name !== 'Long-term') throw new Error(`The last portfolio is ${name}.`);
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
  },
};
