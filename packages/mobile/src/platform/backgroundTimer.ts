/** The app's one repeating timer that also runs while the app is in the background. */
export interface BackgroundTimer {
  /** Calls `task` after each interval until stopped; a timer that runs already is replaced. */
  start(task: () => void, intervalMs: number): void;
  stop(): void;
}

let running: ReturnType<typeof setInterval> | undefined;

export const backgroundTimer: BackgroundTimer = {
  start(task, intervalMs) {
    clearInterval(running);
    running = setInterval(task, intervalMs);
  },
  stop() {
    clearInterval(running);
    running = undefined;
  },
};
