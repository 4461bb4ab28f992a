import { listTargets } from './open-application';

const STORE = 'https://play.google.com/store/apps/details?id=com.bank';
const FALLBACK = `S.browser_fallback_url=${encodeURIComponent(STORE)}`;

const links: [link: string, targets: string[]][] = [
  ['bank://confirm?id=1', ['bank://confirm?id=1']],
  ['tel:+49301234', ['tel:+49301234']],
  ['JavaScript:alert(1)', []],
  ['content://settings/secure', []],
  ['com.korvane.app://web-link/settings', []],
  [
    `intent://confirm?id=1#Intent;scheme=bank;package=com.bank;${FALLBACK};end`,
    ['bank://confirm?id=1', STORE],
  ],
  [
    'intent://confirm#Intent;scheme=bank;component=com.bank/.Hidden;package=com.bank;B.x=true;end',
    ['bank://confirm', 'market://details?id=com.bank'],
  ],
  ['intent://x#Intent;scheme=file;S.browser_fallback_url=javascript:alert(1);end', []],
  ['intent:#Intent;action=android.intent.action.CALL;end', []],
  ['intent://x#Intent;scheme=intent;end', []],
];

test.each(links)('a bank’s page that leads to %s opens %j', (link, targets) => {
  expect(listTargets(link)).toEqual(targets);
});
