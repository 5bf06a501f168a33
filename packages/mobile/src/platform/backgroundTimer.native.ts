import {BackgroundTimer as NativeTimer} from 'react-native-nitro-bg-timer';
import type {BackgroundTimer} from './backgroundTimer';

let running: number | undefined;

export const backgroundTimer: BackgroundTimer = {
  start(task, intervalMs) {
    backgroundTimer.stop();
    running = NativeTimer.setInterval(task, intervalMs);
  },
  stop() {
    if (running !== undefined) NativeTimer.clearInterval(running);
    running = undefined;
  },
};
