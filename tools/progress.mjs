const EVERY_MS = 30_000;

/** A Playwright reporter that regularly tells `npm test` how many journeys have ended. */
export default class Progress {
  #done = 0;
  #failed = 0;

  onBegin(_config, suite) {
    const all = suite.allTests().length;
    const tell = () => {
      // Before the first has ended, the journeys may still be waiting for the build.
      if (this.#done > 0) process.send?.(`  ${this.#done} of ${all} journeys, ${this.#failed} failed`);
    };
    setInterval(tell, EVERY_MS).unref();
  }

  onTestEnd(test, { retry }) {
    if (!test.ok() && retry < test.retries) return; // is tried again
    this.#done += 1;
    if (!test.ok()) this.#failed += 1;
  }
}
