import { say } from "./ports/say";
import { ToastAndroid } from "./react-native/ToastAndroid";

/** So that a server that lacks a part can't make the app start over and over. */
const LEAST_AGE = 10_000;

/**
 * Phones bring the whole app along, browsers fetch it in parts. They never ask again for a part that once failed to
 * come; only a new page does.
 */
export function followMissingCode(): void {
  window.addEventListener("vite:preloadError", async () => {
    const isServed = await fetch("/", { method: "HEAD" }).then(
      ({ ok }) => ok,
      () => false,
    );
    if (!isServed) ToastAndroid.show(say("You're offline", "أنت غير متصل بالإنترنت"), ToastAndroid.SHORT);
    else if (performance.now() > LEAST_AGE) window.location.reload();
  });
}
