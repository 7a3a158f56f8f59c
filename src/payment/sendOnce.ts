import { Alert } from "react-native";
import { platform } from "../../platform";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { hasAnswered } from "../api/hasAnswered";
import { isRefusal } from "../api/isRefusal";
import { I18n } from "../i18n/I18n";
import { refusalOf } from "../ordering/placeOrder";
import { unsettledOrders } from "../ordering/unsettledOrders";
import { type Sent, sentOff } from "./sentOff";

/** Until then a request whose answer was lost may still arrive. In milliseconds. */
const LATEST_ARRIVAL = 60_000;

/** What an answer tells: it is there, nothing has gone out, or it is on its way under a number. */
type Outcome = "there" | "nothing" | { code: string };

export interface Sending<Answer> extends Pick<Sent, "key" | "before"> {
  /** Throws where the answer tells nothing. */
  send: () => Promise<Answer>;
  /** Without it any answer means that it is there. */
  outcomeOf?: (answer: Answer) => Outcome;
  /**
   * What there is to say of an earlier one whose end nobody has seen; nothing where nothing has come of it. Throws
   * where nobody can tell. `isLate` says that it would have arrived by now.
   */
  lookUp?: (earlier: Sent, isLate: boolean) => Promise<string | undefined>;
  /** The text that says what may have become of it otherwise. */
  risk: string;
  /** Leads to where the customer sees what has become of it. */
  onLook?: () => void;
}

/** Two fingers, or two screens, send the same once. */
const atWork = new Set<string>();

/**
 * Sends off what must not go out twice by accident. Where the same was sent before and nobody has seen its end, the
 * customer is asked first, and nothing is answered if they would rather not. What it throws says what is known.
 */
export async function sendOnce<Answer>(sending: Sending<Answer>): Promise<Answer | undefined> {
  const { key, before, send, outcomeOf } = sending;
  if (!platform.connection.isOnline()) throw refusalOf({ error: I18n.t("order_offline_message") });
  if (atWork.has(key)) return undefined;
  atWork.add(key);
  const owner = unsettledOrders.owner();
  const list = sentOff(owner);
  try {
    const doubt = await findDoubt(sending, list);
    if (doubt && !(await confirmAgain(doubt, sending.onLook))) return undefined;
    // Nothing goes out in the name of who has signed in meanwhile.
    if (owner !== unsettledOrders.owner()) return undefined;
    const sent: Sent = { key, before, since: Date.now() };
    await list.keep(sent);
    try {
      const answer = await send();
      const outcome = outcomeOf?.(answer) ?? "there";
      if (typeof outcome === "object") await list.keep({ ...sent, ...outcome });
      else await list.forget((one) => one.since === sent.since || (outcome === "there" && one.key === key));
      return answer;
    } catch (error) {
      if (isRefusal(error)) {
        await list.forget(({ since }) => since === sent.since);
        throw error;
      }
      const hasFailed = hasAnswered(error);
      if (hasFailed) await list.keep({ ...sent, hasFailed });
      const cause = hasFailed ? getDefaultApiError(error) : I18n.t("no_answer");
      throw { response: { data: { error: `${cause} ${I18n.t(sending.risk)}` } } };
    }
  } finally {
    atWork.delete(key);
  }
}

/** What the customer has to know before the same goes out once more. */
async function findDoubt(
  { key, lookUp, risk }: Pick<Sending<unknown>, "key" | "lookUp" | "risk">,
  list: ReturnType<typeof sentOff>,
): Promise<string | undefined> {
  let doubt: string | undefined;
  for (const earlier of (await list.read()).filter((one) => one.key === key)) {
    const isLate = Math.abs(Date.now() - earlier.since) >= LATEST_ARRIVAL;
    const silence = `${I18n.t(earlier.hasFailed ? "again_after_error" : "again_after_silence")} ${I18n.t(risk)}`;
    const found = lookUp ? await lookUp(earlier, isLate).catch(() => silence) : silence;
    if (found) doubt = found;
    else await list.forget(({ since }) => since === earlier.since);
  }
  return doubt;
}

const confirmAgain = (doubt: string, onLook?: () => void) =>
  new Promise<boolean>((resolve) => {
    const leave = (act?: () => void) => () => {
      resolve(false);
      act?.();
    };
    Alert.alert(
      I18n.t("again_title"),
      doubt,
      [
        { text: I18n.t("common_cancel"), style: "cancel", onPress: leave() },
        ...(onLook ? [{ text: I18n.t("again_look"), onPress: leave(onLook) }] : []),
        { text: I18n.t("again_send"), onPress: () => resolve(true) },
      ],
      { cancelable: false },
    );
  });
