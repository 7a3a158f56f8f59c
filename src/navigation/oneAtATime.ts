import type { ScreenNavigator } from "./ScreenNavigator";

/** By then a screen covers what has opened it. */
const untilItCovers = 600;

const lastOpened = new WeakMap<ScreenNavigator, number>();

/**
 * For taps: a second one, or a second finger, that comes before the first has opened its screen opens nothing, and
 * is answered with `false`.
 */
export function oneAtATime(navigator: ScreenNavigator): ScreenNavigator {
  const guarded =
    <Request>(open: (request: Request) => Promise<unknown>) =>
    async (request: Request): Promise<unknown> => {
      if (Date.now() - (lastOpened.get(navigator) ?? 0) < untilItCovers) return false;
      lastOpened.set(navigator, Date.now());
      return open(request);
    };
  return {
    ...navigator,
    push: guarded(navigator.push),
    showModal: guarded(navigator.showModal),
    showOverlay: guarded(navigator.showOverlay),
  };
}
