/*
 * Checks the order in which handlers are asked, and that removed ones are skipped.
 */
import { listen, pressBack } from './register';

test('a press of Back goes from the newest handler to the oldest, until one has dealt with it', () => {
  const asked: string[] = [];
  const handler = (name: string, deals: boolean) => () => {
    asked.push(name);
    return deals;
  };
  listen(handler('navigator', true));
  const stopScreen = listen(handler('screen', true));
  const stopSheet = listen(handler('closed sheet', false));

  // The closed sheet declines, so the press moves on to the screen, which ends it before the
  // navigator.
  pressBack();
  expect(asked).toEqual(['closed sheet', 'screen']);

  stopSheet();
  stopScreen();
  pressBack();
  expect(asked).toEqual(['closed sheet', 'screen', 'navigator']);
});
