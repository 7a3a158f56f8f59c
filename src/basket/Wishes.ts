import { Marketplace } from "../marketplace/Marketplace";
import { ScreenModel } from "../store/ScreenModel";

export interface Wish {
  /** The quantity last asked for. */
  asked: number;
  /** Shown ahead of the basket. */
  isAhead: boolean;
  /** Changes that the server hasn't answered yet. */
  open: number;
}

interface Press extends Pick<Wish, "asked" | "isAhead"> {
  /** How long further presses are waited for; without it each goes by itself. */
  pause?: number;
  /** Asks the server, and calls back once the basket holds what has come of it. */
  send: (onEnd: () => void) => void;
}

/**
 * What is asked of a basket's lines and not answered yet. It outlives the tiles, which come and go as a list is
 * scrolled, and two of the same line count together.
 */
export class Wishes extends ScreenModel<Readonly<Record<string, Wish | undefined>>> {
  private timers = new Map<string, ReturnType<typeof setTimeout>>();
  private beginnings = 0;

  constructor() {
    super({});
  }

  press(line: string, { asked, isAhead, pause, send }: Press): void {
    clearTimeout(this.timers.get(line));
    this.set({ [line]: { asked, isAhead, open: this.state[line]?.open ?? 0 } });
    if (pause === undefined) {
      this.send(line, send);
      return;
    }
    const marketplace = Marketplace.getSelectedMarketplace();
    const sendHere = () =>
      marketplace === Marketplace.getSelectedMarketplace()
        ? this.send(line, send)
        : this.set({ [line]: undefined });
    this.timers.set(line, setTimeout(sendHere, pause));
  }

  private send(line: string, send: Press["send"]): void {
    const { beginnings } = this;
    const count = (change: 1 | -1) => {
      const wish = this.state[line];
      const open = (wish?.open ?? 0) + change;
      this.set({ [line]: wish && open > 0 ? { ...wish, open } : undefined });
    };
    count(1);
    send(() => {
      if (beginnings === this.beginnings) count(-1);
    });
  }

  forget(): void {
    this.beginnings += 1;
    for (const timer of this.timers.values()) clearTimeout(timer);
    this.timers.clear();
    this.set(Object.fromEntries(Object.keys(this.state).map((line) => [line, undefined])));
  }
}
