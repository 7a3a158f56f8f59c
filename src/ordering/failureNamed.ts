import type { Failure } from "./OrderKind";

const failures: Readonly<Record<string, Failure>> = {
  cancelled: "cancelled",
  canceled: "cancelled",
  undelivered: "undelivered",
};

/** How an order came to nothing that was placed before, by the word that every shop has for it. */
export const failureNamed = (status = ""): Failure | undefined =>
  Object.hasOwn(failures, status) ? failures[status] : undefined;
