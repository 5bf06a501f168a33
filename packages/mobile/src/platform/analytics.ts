export type AnalyticsParameters = Record<string, string | number | boolean>;

export interface Analytics {
  /** Returns at once; nobody waits for the service. */
  record(event: string, parameters?: AnalyticsParameters): void;
}

export const analyticsStandIn: {events: {event: string; parameters?: AnalyticsParameters}[]} = {events: []};

export const analytics: Analytics = {
  record: (event, parameters) => void analyticsStandIn.events.push({event, parameters}),
};
