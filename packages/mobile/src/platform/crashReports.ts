import type {ComponentType} from 'react';

export interface CrashReportSettings {
  dsn: string;
  environment: string;
  release: string;
  distribution: string;
}

export interface CrashReports {
  start(settings: CrashReportSettings): void;
  /** Lets the reporter see what the root component throws. */
  wrapRoot<Props extends Record<string, unknown>>(root: ComponentType<Props>): ComponentType<Props>;
  /** Tells of an error that the app has survived. */
  report(error: unknown): void;
  /** Whose crash it is; nobody's while signed out. */
  setCustomer(customerId: string | undefined): void;
}

export const crashReportsStandIn: {
  settings?: CrashReportSettings;
  customerId?: string;
  reported?: unknown;
} = {};

export const crashReports: CrashReports = {
  start(settings) {
    crashReportsStandIn.settings = settings;
  },
  wrapRoot: root => root,
  report(error) {
    crashReportsStandIn.reported = error;
  },
  setCustomer(customerId) {
    crashReportsStandIn.customerId = customerId;
  },
};
