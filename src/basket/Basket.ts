import type { AxiosRequestConfig } from "axios";
import { isRefusal } from "../api/isRefusal";
import { RequestQueue } from "../api/RequestQueue";
import { Marketplace } from "../marketplace/Marketplace";
import { ScreenModel } from "../store/ScreenModel";
import { inTurn } from "../utils/inTurn";
import { isRecord } from "../utils/isRecord";
import { Wishes } from "./Wishes";

type Ask<Answer> = () => Promise<{ data: Answer }>;
type Send<Answer> = (held?: Answer) => Promise<{ data: Answer }>;

export interface ChangeEnd<Answer> {
  /** The basket, or what the server asks before it changes anything. */
  answer?: Answer;
  /** Why the change wasn't made. An answer beside it is the basket, read again. */
  failure?: unknown;
}

/**
 * What a server holds for a customer and changes line by line. Changes go out one after another, and the last word is
 * the server's, also where an answer was lost.
 */
export class Basket<Answer> {
  /** What is asked of its lines, for the steppers that show them. */
  readonly wishes = new Wishes();
  /** How many changes the server hasn't answered yet. */
  readonly underWay = new ScreenModel({ changes: 0 });
  private beginnings = 0;
  private answeredChanges = 0;
  /** An answer was lost, and nobody knows yet whether its change was made. */
  private isInDoubt = false;
  private readonly queue = new RequestQueue();
  private turns = inTurn();

  /** `isAnswer` tells what the server says of the basket from whatever else may come. */
  constructor(
    private readonly read: Ask<Answer>,
    private readonly isAnswer: (data: unknown) => boolean = isRecord,
  ) {}

  /** The options of a request that changes the basket. */
  next(): AxiosRequestConfig {
    return this.queue.next();
  }

  /**
   * For changes that are worked out from the answer to the one before. What still waits for its turn when the basket
   * becomes somebody else's is left undone, and ends with nothing.
   */
  inTurn<Result>(work: () => Promise<Result>): Promise<Result | undefined> {
    const { beginnings } = this;
    return this.turns(async () => (beginnings === this.beginnings ? work() : undefined));
  }

  /**
   * Sends a change. It ends with nothing where the basket has become somebody else's meanwhile. `isMade` tells from
   * the basket whether a change of which nothing was heard has been made. After a lost answer the next change is
   * handed the basket that was read since.
   */
  async change(
    send: Send<Answer>,
    isMade: (basket: Answer) => boolean = () => false,
  ): Promise<ChangeEnd<Answer> | undefined> {
    const { beginnings } = this;
    const end = await this.attempt(send, isMade).finally(this.hold());
    return beginnings === this.beginnings ? end : undefined;
  }

  /** Counts a change as under way until what this returns is called: also one that isn't answered by the basket. */
  hold(): () => void {
    const count = (step: 1 | -1) => this.underWay.set({ changes: this.underWay.state.changes + step });
    count(1);
    return () => count(-1);
  }

  private async attempt(send: Send<Answer>, isMade: (basket: Answer) => boolean): Promise<ChangeEnd<Answer>> {
    const { beginnings } = this;
    let held: Answer | undefined;
    if (this.isInDoubt) {
      // The customer may be asking once more for what is there already.
      try {
        held = await this.load();
      } catch (failure) {
        return { failure };
      }
      if (beginnings !== this.beginnings) return { failure: new Error("The customer has left") };
      if (!held || !this.isAnswer(held)) return { failure: new Error("The answer holds no basket") };
      if (isMade(held)) return { answer: held };
    }
    const marketplace = Marketplace.getSelectedMarketplace();
    try {
      const { data: answer } = await send(held);
      this.answeredChanges += 1;
      if (!this.isAnswer(answer)) throw new Error("The answer holds no basket");
      this.isInDoubt = false;
      return { answer };
    } catch (failure) {
      this.answeredChanges += 1;
      if (isRefusal(failure) || beginnings !== this.beginnings) return { answer: held, failure };
      this.isInDoubt = true;
      if (marketplace !== Marketplace.getSelectedMarketplace()) return { failure };
      const read = await this.load().catch(() => undefined);
      const answer = this.isAnswer(read) ? read : undefined;
      if (answer && isMade(answer)) return { answer };
      // It may still be on its way.
      this.isInDoubt = true;
      return { answer, failure };
    }
  }

  /** Reads the basket. Nothing comes of it where the customer has gone to another marketplace. */
  async load(read = this.read): Promise<Answer | undefined> {
    const marketplace = Marketplace.getSelectedMarketplace();
    const isGone = () => marketplace !== Marketplace.getSelectedMarketplace();
    let seen: number;
    let data: Answer;
    do {
      seen = this.answeredChanges;
      try {
        ({ data } = await read());
      } catch (failure) {
        if (isGone()) return undefined;
        throw failure;
      }
      // Read before a change and here after it, a basket would undo on the screen what the customer just did.
    } while (seen !== this.answeredChanges && !isGone());
    if (isGone()) return undefined;
    if (this.isAnswer(data)) this.isInDoubt = false;
    return data;
  }

  /** The store begins anew. What was sent for the last one still arrives, but is no longer told. */
  leave(): void {
    this.beginnings += 1;
    this.isInDoubt = false;
    this.turns = inTurn();
    this.wishes.forget();
  }

  /** Another customer comes: what this one still wanted must not reach the next one's basket. */
  forget(): void {
    this.queue.drop();
    this.leave();
  }
}
