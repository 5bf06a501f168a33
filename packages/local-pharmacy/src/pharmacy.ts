import {errorResponse} from '@kelvo/model';
import type {Person, Records} from './records';
import {Answer, type Call, INVALID, match, Refusal, type Route} from './routes';
import {addressRoutes} from './routes/addresses';
import {authRoutes} from './routes/auth';
import {cardRoutes} from './routes/cards';
import {checkoutRoutes} from './routes/checkout';
import {customerMessagingRoutes} from './routes/customerMessaging';
import {customerRepeatRoutes} from './routes/customerRepeats';
import {customerRoutes} from './routes/customers';
import {gpRoutes} from './routes/gp';
import {healthcareProviderRoutes} from './routes/healthcareProviders';
import {linkedAccountRoutes} from './routes/linkedAccounts';
import {notificationConfigRoutes} from './routes/notificationConfig';
import {orderRoutes} from './routes/orders';
import {pageRoutes} from './routes/pages';
import {patientFeedbackRoutes} from './routes/patientFeedback';
import {repeatRequestRoutes} from './routes/repeatRequests';
import {serviceRoutes} from './routes/services';
import {settingsRoutes} from './routes/settings';
import {seed} from './seed';
import {Sessions} from './sessions';

const routes: Route[] = [
  ...authRoutes,
  ...customerRoutes,
  ...orderRoutes,
  ...addressRoutes,
  ...gpRoutes,
  ...healthcareProviderRoutes,
  ...settingsRoutes,
  ...customerRepeatRoutes,
  ...repeatRequestRoutes,
  ...cardRoutes,
  ...notificationConfigRoutes,
  ...customerMessagingRoutes,
  ...patientFeedbackRoutes,
  ...linkedAccountRoutes,
  ...checkoutRoutes,
  ...serviceRoutes,
  ...pageRoutes,
];

/** All that a token opens whose only scope is to set a password. */
const PASSWORD_RESET = ['GET /auth/tokens', 'PATCH /auth/users/:id'];

/** What the next matching request meets instead of, or before, the usual answer. */
export type Incident = {
  /** Answered in place of the usual answer. */
  status?: number;
  body?: unknown;
  /** Answered this many milliseconds later. */
  delay?: number;
  /** Answered only when this has come. */
  until?: Promise<unknown>;
  /** The connection breaks before the request arrives. */
  offline?: boolean;
  /**
   * The request is carried out, then the connection breaks, or something on the way answers with the status: the app
   * can't know that it succeeded. A browser may repeat a request whose connection broke.
   */
  answerLost?: boolean;
  /** The same, but the request is carried out only so many milliseconds after that. */
  carriedOutAfter?: number;
};

/** What reaches a running app by itself. */
type DeviceEvent = 'push' | 'flags' | 'link';

export class Offline extends Error {}

export class Pharmacy {
  records: Records = seed();
  sessions = new Sessions();
  /** Every request since the last reset, in order. */
  calls: Call[] = [];
  /** Requests that no endpoint answers: a test with one of these has failed. */
  unknown: string[] = [];
  /** The apps that are running. */
  readonly devices = new Set<(event: DeviceEvent, data: unknown) => void>();
  private incidents: {pattern: string; incident: Incident}[] = [];

  /** Lets the next request that matches "METHOD /path/:name" fail, wait or be answered otherwise. */
  next(pattern: string, incident: Incident): void {
    this.incidents.push({pattern, incident});
  }

  /** Holds the answer to the next such request back until the function is called that this gives back. */
  hold(pattern: string, incident: Omit<Incident, 'until'> = {}): () => void {
    let release = () => {};
    this.next(pattern, {...incident, until: new Promise<void>(resolve => (release = resolve))});
    return release;
  }

  /** Who is named so in the seed, by id or e-mail address. */
  person(name: string): Person {
    const person = this.records.people.find(({id, email}) => id === name || email === name.toLowerCase());
    if (!person) throw new Refusal(404, 'NOT_FOUND', `Nobody here is called ${name}`);
    return person;
  }

  tellDevices(event: DeviceEvent, data: unknown): void {
    for (const device of this.devices) device(event, data);
  }

  /** The requests that matched "METHOD /path/:name". */
  received(pattern: string): Call[] {
    return this.calls.filter(call => match(pattern, call));
  }

  reset(): void {
    this.records = seed();
    this.sessions = new Sessions();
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
    if (incident?.carriedOutAfter) setTimeout(() => void this.carryOut(call), incident.carriedOutAfter);
    const isCarriedOut = !incident?.carriedOutAfter && (!incident?.status || incident.answerLost);
    const answer = isCarriedOut ? await this.carryOut(call) : undefined;
    if (incident?.status)
      return new Answer(incident.status, incident.body ?? errorResponse('INCIDENT', incident.status));
    if (!answer || incident?.answerLost) throw new Offline();
    return answer;
  }

  private async carryOut(call: Call): Promise<Answer> {
    try {
      const result = await this.handle(call);
      return result instanceof Answer ? result : new Answer(200, result);
    } catch (error) {
      if (error instanceof Refusal) {
        // Whoever builds a screen wants to know what was wrong with its request.
        if (error.code === INVALID) console.warn(`${call.method} ${call.path} was refused: ${error.detail}`);
        return refused(error);
      }
      console.error(`${call.method} ${call.path}`, error);
      return refused(new Refusal(500, 'GENERAL_ERROR'));
    }
  }

  private takeIncident(call: Call): Incident | undefined {
    const index = this.incidents.findIndex(({pattern}) => match(pattern, call));
    return index < 0 ? undefined : this.incidents.splice(index, 1)[0].incident;
  }

  private async handle(call: Call): Promise<unknown> {
    for (const route of routes) {
      const params = match(route.pattern, call);
      if (!params) continue;
      const session = this.sessions.of(call.headers.authorization);
      const request = {...call, params, pharmacy: this};
      if (route.open) return route.handle(request);
      if (!session) throw new Refusal(401, 'UNAUTHORIZED');
      if (session.scope === 'reset_password' && !PASSWORD_RESET.includes(route.pattern))
        throw new Refusal(403, 'INSUFFICIENT_SCOPE');
      const person = this.person(session.userId);
      const answer = await route.handle({...request, session, person});
      if (!person.blanks || answer instanceof Answer) return answer;
      return withNulls(answer, person.blanks[route.pattern]);
    }
    this.unknown.push(`${call.method} ${call.path}`);
    throw new Refusal(404, 'NOT_FOUND', `No endpoint ${call.method} ${call.path}`);
  }
}

const withNulls = (answer: unknown, blanks: string[] = []): unknown =>
  JSON.parse(JSON.stringify(answer, (name, value) => (value === undefined || blanks.includes(name) ? null : value)));

const refused = ({status, code, detail}: Refusal) => new Answer(status, errorResponse(code, status, detail));
