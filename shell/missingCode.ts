import { say } from "./ports/say";
import { ToastAndroid } from "./react-native/ToastAndroid";

/** So that a server that lacks a part can't make the app start over and over. */
const LEAST_AGE = 10_000;

/**
 * Many browsers never ask again for code that once failed to come, and an updated server has none of the old files:
 * then only a new page helps.
 */
async function startAfresh(): Promise<void> {
  const isServed = await fetch("/", { method: "HEAD" }).then(
    ({ ok }) => ok,
    () => false,
  );
  if (!isServed) ToastAndroid.show(say("You're offline", "أنت غير متصل بالإنترنت"), ToastAndroid.SHORT);
  else if (performance.now() > LEAST_AGE) window.location.reload();
}

/**
 * Phones bring the whole app along, browsers fetch it in parts. Of those that don't come, only the screens that the
 * customer wants to open matter: nobody else has caught their failure.
 */
export function followMissingCode(): void {
  const missing = new WeakSet<Error>();
  window.addEventListener("vite:preloadError", ({ payload }) => missing.add(payload));
  window.addEventListener("unhandledrejection", ({ reason }) => {
    if (missing.has(reason)) void startAfresh();
  });
}
