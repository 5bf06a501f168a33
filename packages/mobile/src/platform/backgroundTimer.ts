/** The app's one repeating timer that also runs while the app is in the background. */
export interface BackgroundTimer {
  /** Calls `task` after each interval until stopped; a timer that runs already is replaced. */
  start(task: () => void, intervalMs: number): void;
  stop(): void;
}

/** What runs now. */
export const backgroundTimerStandIn: {running?: {task: () => void; intervalMs: number}} = {};

let timer: ReturnType<typeof setInterval> | undefined;

export const backgroundTimer: BackgroundTimer = {
  start(task, intervalMs) {
    clearInterval(timer);
    timer = setInterval(task, intervalMs);
    backgroundTimerStandIn.running = {task, intervalMs};
  },
  stop() {
    clearInterval(timer);
    backgroundTimerStandIn.running = undefined;
  },
};
