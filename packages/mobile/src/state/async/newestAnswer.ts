/**
 * For what is loaded in one place and changed in another: the older answer loses. Keep one for each thing that is held.
 *
 * - What was asked for before a later load that has landed counts no more.
 * - What was asked for before a change may lack it, and is asked for again.
 */
export class NewestAnswer<Answer> {
  private moment = 0;
  private changedAt = 0;
  private landedAt = 0;
  private latest?: {askedAt: number; answer: Promise<Answer | undefined>};

  /** What is held has changed at the pharmacy, or may have: say so when the change has been answered or has failed. */
  noteChange(): void {
    this.changedAt = ++this.moment;
  }

  /** Completes with nothing when the answer counts no more: then there is nothing to keep, and nothing to tell. */
  load(ask: () => Promise<Answer>): Promise<Answer | undefined> {
    const askedAt = ++this.moment;
    const unlessOvertaken = async (settle: () => Answer | undefined) => {
      if (askedAt < this.landedAt) return undefined;
      if (askedAt > this.changedAt) return settle();
      const isAskedAgain = this.latest && this.latest.askedAt > this.changedAt;
      // Whoever asked again tells of a failure.
      return isAskedAgain ? this.latest?.answer.catch(() => undefined) : this.load(ask);
    };
    const answer = ask().then(
      value =>
        unlessOvertaken(() => {
          if (value !== undefined) this.landedAt = askedAt;
          return value;
        }),
      error =>
        unlessOvertaken(() => {
          throw error;
        }),
    );
    this.latest = {askedAt, answer};
    return answer;
  }
}
