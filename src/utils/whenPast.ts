/** Countdowns are over as soon as their last second begins. What a server changes at that time is there only after it. */
export const whenPast = (time: string, act: () => void): void =>
  void setTimeout(act, Math.max(0, Date.parse(time) - Date.now()));
