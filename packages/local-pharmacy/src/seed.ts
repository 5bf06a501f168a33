/**
 * The people who are known to the pharmacy when it opens. Everyone signs in with the same password; a person is named
 * after what makes their case worth looking at.
 */
export const PASSWORD = 'Medicine-2027';

export type User = {id: string; email: string; password: string; customerId: string};

export type Records = ReturnType<typeof seed>;

export function seed() {
  const users: User[] = [
    {id: 'user-amara', email: 'amara@example.com', password: PASSWORD, customerId: 'customer-amara'},
    {id: 'user-bill', email: 'bill@example.com', password: PASSWORD, customerId: 'customer-bill'},
  ];
  /** Which features are on; what isn't named here is off. */
  const flags: Record<string, unknown> = {};
  return {users, flags};
}
