import { platform } from "../../platform";

/** A screen that fails when a worker calls it back takes no other request with it. */
export function* alone(run: Generator) {
  try {
    yield* run;
  } catch (error) {
    platform.crashReporter.captureException(error);
  }
}
