import { getLevelsData } from './levels';

test.each([
  [0, ''],
  [2, 'SUPPORTER'],
  [3, 'SUPPORTER INSIDER'],
  [10, 'SUPPORTER INSIDER HERO'],
])('%d invited friends unlock %p', (successInvites, levels) => {
  const unlocked = getLevelsData({ t: String, successInvites }).filter(
    ({ status }) => status === 'UNLOCKED',
  );
  expect(unlocked.map(({ level }) => level).join(' ')).toBe(levels);
});
