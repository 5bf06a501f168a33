export const IsolationLevel = {
  Serializable: 'SERIALIZABLE',
  RepeatableRead: 'REPEATABLE READ',
  ReadCommitted: 'READ COMMITTED',
  ReadUncomitted: 'READ UNCOMMITTED',
} as const;
export type IsolationLevel = (typeof IsolationLevel)[keyof typeof IsolationLevel];
