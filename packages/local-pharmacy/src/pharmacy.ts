import {errorResponse} from '@kelvo/model';
import {Answer, type Call, match, Refusal, type Route} from './routes';
import {authRoutes} from './routes/auth';
import {serviceRoutes} from './routes/services';
import {type Records, seed} from './seed';
import {Sessions} from './sessions';

const routes: Route[] = [...authRoutes, ...serviceRoutes];

/** What the next matching request meets instead of, or before, the usual answer. */
export type Incident = {
  /** Answered in place of the usual answer. */
  status?: number;
  body?: unknown;
  /** Answered this many milliseconds later. */
  delay?: number;
  /** Answered only when this has come. */
  until?: Promise<unknown>;
  /** The connection breaks without an answer. */
  offline?: boolean;
};

export class Offline extends Error {}

export class Pharmacy {
  records: Records = seed();
  readonly sessions = new Sessions();
  /** Every request since the last reset, in order. */
  calls: Call[] = [];
  /** Requests that no endpoint answers: a test with one of these has failed. */
  unknown: string[] = [];
  /** The apps that are told at once of a push message or a changed flag. */
  readonly devices = new Set<(event: 'push' | 'flags', data: unknown) => void>();
  private incidents: {pattern: string; incident: Incident}[] = [];

  /** Lets the next request that matches "METHOD /path/:name" fail, wait or be answered otherwise. */
  next(pattern: string, incident: Incident): void {
    this.incidents.push({pattern, incident});
  }

  tellDevices(event: 'push' | 'flags', data: unknown): void {
    for (const device of this.devices) device(event, data);
  }

  /** The requests that matched "METHOD /path/:name". */
  received(pattern: string): Call[] {
    return this.calls.filter(call => match(pattern, call));
  }

  reset(): void {
    this.records = seed();
    this.sessions.endAll();
    this.calls = [];
    this.unknown = [];
    this.incidents = [];
  }

  async answer(call: Call): Promise<Answer> {
    this.calls.push(call);
    const incident = this.takeIncident(call);
    if (incident?.delay) await new Promise(resolve => setTimeout(resolve, incident.delay));
    await incident?.until;
    if (incident?.offline) throw new Offline();
    if (incident?.status)
      return new Answer(incident.status, incident.body ?? errorResponse('INCIDENT', incident.status));
    try {
      const result = await this.handle(call);
      return result instanceof Answer ? result : new Answer(200, result);
    } catch (error) {
      if (error instanceof Refusal) return refused(error);
      console.error(`${call.method} ${call.path}`, error);
      return refused(new Refusal(500, 'GENERAL_ERROR'));
    }
  }

  private takeIncident(call: Call): Incident | undefined {
    const index = this.incidents.findIndex(({pattern}) => match(pattern, call));
    return index < 0 ? undefined : this.incidents.splice(index, 1)[0].incident;
  }

  private handle(call: Call): unknown {
    for (const route of routes) {
      const params = match(route.pattern, call);
      if (!params) continue;
      const session = this.sessions.of(call.headers.authorization);
      if (!session && !route.open) throw new Refusal(401, 'UNAUTHORIZED');
      return route.handle({...call, params, pharmacy: this, session: session as NonNullable<typeof session>});
    }
    this.unknown.push(`${call.method} ${call.path}`);
    throw new Refusal(404, 'NOT_FOUND', `No endpoint ${call.method} ${call.path}`);
  }
}

const refused = ({status, code, detail}: Refusal) => new Answer(status, errorResponse(code, status, detail));
