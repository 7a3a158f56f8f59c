import { signal } from "./signal";

export type Destination = "analytics" | "attribution" | "messaging" | "crashReporter" | "zat";

/** One thing that left the app for a service outside. */
export interface ShellEvent {
  destination: Destination;
  name: string;
  data?: unknown;
  time: number;
}

const recorded: ShellEvent[] = [];
const arrivals = signal<ShellEvent>();

export const events = (): readonly ShellEvent[] => recorded;
export const onEvent = arrivals.on;

export function record(destination: Destination, name: string, data?: unknown): void {
  const event = { destination, name, data, time: Date.now() };
  recorded.push(event);
  arrivals.emit(event);
}

/** A function of an outside service that only takes what it is given. */
export const recorder =
  (destination: Destination, name: string) =>
  (...data: unknown[]): void =>
    record(destination, name, data.length > 1 ? data : data[0]);

/** The in-house tracker has no SDK: its batches leave as requests to its host. */
export function recordTrackedBatch({ url, body }: { url: string; body: unknown }): void {
  if (typeof body !== "string" || !new URL(url, window.location.href).pathname.endsWith("/track/v2/")) return;
  const batch: unknown = JSON.parse(body);
  if (!Array.isArray(batch)) return;
  for (const { ev, em } of batch as { ev: string; em: unknown }[]) record("zat", ev, em);
}
