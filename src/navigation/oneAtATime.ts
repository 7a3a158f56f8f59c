import type { ScreenNavigator } from "./ScreenNavigator";

/** By then a screen covers what has opened it. */
const untilItCovers = 600;

const lastOpened = new WeakMap<object, number>();

/** Whether a press may open something: not while what `opener` opened before is still on its way. */
export function mayOpen(opener: object): boolean {
  if (Date.now() - (lastOpened.get(opener) ?? 0) < untilItCovers) return false;
  lastOpened.set(opener, Date.now());
  return true;
}

/**
 * For taps: a second one, or a second finger, that comes before the first has opened its screen opens nothing, and
 * is answered with `false`.
 */
export function oneAtATime(navigator: ScreenNavigator): ScreenNavigator {
  const guarded =
    <Request>(open: (request: Request) => Promise<unknown>) =>
    async (request: Request): Promise<unknown> =>
      mayOpen(navigator) && open(request);
  return {
    ...navigator,
    push: guarded(navigator.push),
    showModal: guarded(navigator.showModal),
    showOverlay: guarded(navigator.showOverlay),
  };
}
