export type AnalyticsParameters = Record<string, string | number | boolean>;

export interface Analytics {
  record(event: string, parameters?: AnalyticsParameters): Promise<void>;
}

export const analyticsStandIn: {events: {event: string; parameters?: AnalyticsParameters}[]} = {events: []};

export const analytics: Analytics = {
  async record(event, parameters) {
    analyticsStandIn.events.push({event, parameters});
  },
};
