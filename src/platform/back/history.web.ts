// For the browser all screens are one page, so its Back button would leave the app from any of them. The app therefore
// adds steps to the browser's history, and going back by one counts as a press of Back.
//
// Steps are added at each click or key, since browsers skip those that a page adds by itself. Only a customer who
// presses Back more often than there are steps, without touching anything in between, leaves the app.
const FEWEST = 10;
const MOST = 20;

const stepOf = (state: unknown) => (state as { step?: number } | null)?.step ?? 0;

export const watchHistory = (pressBack: () => void) => {
  let step = stepOf(history.state);

  const laySteps = () => {
    const goal = Math.min(MOST, Math.max(FEWEST, step + 1));
    while (step < goal) history.pushState({ step: ++step }, '');
  };
  addEventListener('click', laySteps, true);
  addEventListener('keydown', laySteps, true);

  addEventListener('popstate', ({ state }) => {
    const backwards = stepOf(state) < step;
    step = stepOf(state);
    if (backwards) pressBack();
  });
};
