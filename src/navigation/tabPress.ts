let last: { componentId: string; at: number } | undefined;

/** The press that led to a tab. It is over before the tab's screen appears, and perhaps before its code is there. */
export const tabPress = {
  note(componentId: string): void {
    last = { componentId, at: Date.now() };
  },
  /** When the press was that has brought the customer to this screen, if one has. It is told once. */
  take(componentId: string): number | undefined {
    if (last?.componentId !== componentId) return undefined;
    const { at } = last;
    last = undefined;
    return at;
  },
};
