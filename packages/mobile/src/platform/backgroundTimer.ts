import {AppState} from 'react-native';

interface Running {
  task: () => void;
  intervalMs: number;
  stop: () => void;
}

/**
 * The app's one repeating timer. A phone holds an app's timers up while it is in the background, and keeping it awake
 * for one would empty its battery: what fell due meanwhile runs once, as soon as the patient returns.
 */
export const backgroundTimer = {
  running: undefined as Running | undefined,

  /** Calls `task` after each interval until stopped; a timer that runs already is replaced. */
  start(task: () => void, intervalMs: number): void {
    backgroundTimer.stop();
    let due = Date.now() + intervalMs;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const check = () => {
      clearTimeout(timer);
      if (backgroundTimer.running !== running) return;
      const isDue = Date.now() >= due;
      if (isDue) due = Date.now() + intervalMs;
      timer = setTimeout(check, due - Date.now());
      if (isDue) task();
    };
    const returning = AppState.addEventListener('change', check);
    const stop = () => {
      clearTimeout(timer);
      returning.remove();
    };
    const running = {task, intervalMs, stop};
    backgroundTimer.running = running;
    check();
  },

  stop(): void {
    backgroundTimer.running?.stop();
    backgroundTimer.running = undefined;
  },
};
