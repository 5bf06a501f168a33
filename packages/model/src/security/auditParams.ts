import type {AppType} from './appType';

/** Who changed a record, and from where. */
export interface AuditParams {
  userResponsibleId: string;
  app: AppType;
}
