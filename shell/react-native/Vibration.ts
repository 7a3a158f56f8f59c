/** Browsers refuse, loudly, to vibrate before the page was first touched. */
export function vibrate(pattern: number | readonly number[]): void {
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.([pattern].flat());
}

export const Vibration = {
  vibrate: (pattern: number | readonly number[] = 400, _repeat?: boolean) => vibrate(pattern),
  cancel: () => vibrate(0),
};
