/** The phone's picture while the app starts. The browser has none. */
export interface SplashScreen {
  /** To be called before anything is drawn. */
  keep(): void;
  /** Fades it out; does nothing once it has gone. */
  hide(): void;
}

export const splashScreen: SplashScreen = {
  keep: () => undefined,
  hide: () => undefined,
};
