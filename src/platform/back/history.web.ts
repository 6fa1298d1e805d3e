// Screens are not pages to the browser: its Back button would leave the app from any of them. So the app lays steps
// into the browser's history; going back over one is a press of Back.
//
// They are laid at each touch, since browsers pass over steps that a page lays on its own. Only a customer who presses
// Back more often than there are steps, without touching anything in between, leaves.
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
