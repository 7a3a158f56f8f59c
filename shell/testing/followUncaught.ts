import { onTestFinished, vi } from "vitest";

/** Gets the failures that nobody catches until the test ends, as the phone does to tell of code that can't come. */
export function followUncaught() {
  const others = process.listeners("unhandledRejection");
  const hear = vi.fn((_failure: unknown) => undefined);
  process.removeAllListeners("unhandledRejection");
  process.on("unhandledRejection", hear);
  onTestFinished(() => {
    process.off("unhandledRejection", hear);
    for (const other of others) process.on("unhandledRejection", other);
  });
  return hear;
}
