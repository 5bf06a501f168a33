interface Entry {
  data: unknown;
  isLoading: boolean;
  isError: boolean;
  refetch(): unknown;
}

/** What a step needs before it can show, as `CheckoutContainer` takes it: `{...firstLoad(items, summary)}`. */
export function firstLoad(...entries: Entry[]) {
  const failed = entries.filter(({data, isError}) => isError && data === undefined);
  return {
    isLoading: entries.some(({isLoading}) => isLoading),
    tryAgain: failed.length > 0 && (() => failed.forEach(({refetch}) => void refetch())),
  };
}
