/**
 * While a payment is open nothing may rebuild the screens under it. A payment screen calls `begin` and, when it
 * closes, what `begin` returned; work that would rebuild them goes through `whenClosed`.
 */
let open = 0;
const waiting = new Set<() => void>();

export const openPayment = {
  begin(): () => void {
    open += 1;
    let isOpen = true;
    return () => {
      if (!isOpen) return;
      isOpen = false;
      open -= 1;
      if (open > 0) return;
      const due = [...waiting];
      waiting.clear();
      for (const run of due) run();
    };
  },
  /** Holds the screens until whoever waits for the work has shown what came of it. */
  async during<Result>(work: () => Promise<Result>): Promise<Result> {
    const close = openPayment.begin();
    try {
      return await work();
    } finally {
      setTimeout(close);
    }
  },
  isOpen: (): boolean => open > 0,
  /** Runs at once, or when the last open payment has closed; the same function waits only once. */
  whenClosed(run: () => void): void {
    if (open > 0) waiting.add(run);
    else run();
  },
};
