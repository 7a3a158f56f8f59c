import { unsettledOrders } from "../ordering/unsettledOrders";
import { inTurn } from "../utils/inTurn";
import { isRecord } from "../utils/isRecord";
import { storedValue } from "../utils/storedValue";

/** Something that was sent off, and whose end nobody has seen. */
export interface Sent {
  /** Names what is the same when it is sent twice. */
  key: string;
  /** When it was sent off, which tells it from all others. */
  since: number;
  /** Its number, once the server has said it. */
  code?: string;
  /** How many there were like it, where it has no number. */
  before?: number;
  /** The server has answered, with an error of its own. */
  hasFailed?: boolean;
}

const change = inTurn();

/** What a customer has sent off. It outlives the app: who closed it in the middle is asked, too. */
export function sentOff(owner = unsettledOrders.owner()) {
  const stored = storedValue(`sentOff:${owner}`, (all) =>
    Array.isArray(all)
      ? all.filter((one): one is Sent => isRecord(one) && typeof one.since === "number")
      : [],
  );
  const read = () => stored.read().catch((): Sent[] => []);
  const update = (next: (all: Sent[]) => Sent[]) => change(async () => stored.write(next(await read())));
  return {
    read,
    /** Takes the place of what was known of it before. */
    keep: (sent: Sent) =>
      update((all) => [
        ...all.filter(({ since, code }) => since !== sent.since && (!code || code !== sent.code)),
        sent,
      ]),
    forget: (isMeant: (one: Sent) => boolean) => update((all) => all.filter((one) => !isMeant(one))),
  };
}
