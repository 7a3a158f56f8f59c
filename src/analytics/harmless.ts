import { AnalyticsHelper } from "./AnalyticsHelper";

/** Tracking never stops its caller: what fails is lost, and nothing else. */
export async function attempt(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (failure) {
    AnalyticsHelper.debug(failure);
  }
}

type Methods = Record<string, (...values: never[]) => unknown>;
type Harmless<Of extends Methods> = { [Name in keyof Of]: (...values: Parameters<Of[Name]>) => void };

/** The methods, each of which attempts what it does. */
export function harmless<Of extends Methods>(methods: Of): Harmless<Of> {
  const guarded = Object.entries(methods).map(([name, method]) => [
    name,
    (...values: never[]) => void attempt(() => method(...values)),
  ]);
  return Object.fromEntries(guarded);
}
