import { platform } from "../../platform";
import { isRefusal } from "../../src/api/isRefusal";
import { I18n } from "../../src/i18n/I18n";
import { refusalOf } from "../../src/ordering/placeOrder";
import { unsettledOrders } from "../../src/ordering/unsettledOrders";
import { appStore } from "../../src/store/appStore";
import { isRecord } from "../../src/utils/isRecord";
import { presentTexts } from "../../src/utils/presentTexts";
import { storedValue } from "../../src/utils/storedValue";
import { confirmAgain } from "./confirmAgain";
import type { MoneyTransferPayload, MoneyTransferResult } from "./MoneyData";
import { MoneyInfoActions } from "./MoneyInfoActions";
import { MoneyTransactionStatus } from "./MoneyUtil";

const { PENDING, SUCCESS, TOPUP_PENDING, VERIFICATION_REQUIRED } = MoneyTransactionStatus;
const onTheWay: readonly unknown[] = [PENDING, SUCCESS, TOPUP_PENDING, VERIFICATION_REQUIRED];

/** Two transfers are the same where the same amount goes to the same person. */
export const transferKey = ({ customerCode, phoneNumber, email, amount }: MoneyTransferPayload): string =>
  `transfer/${customerCode || phoneNumber || email}/${amount}`;
export const acceptanceKey = (transferRequestCode: string): string => `request/${transferRequestCode}`;

/** What was sent off without an answer. It outlives the app: who closed it in the middle is asked, too. */
const openUnanswered = () => {
  const stored = storedValue(`unansweredCredits:${unsettledOrders.owner()}`, presentTexts);
  const read = () => stored.read().catch((): string[] => []);
  return {
    has: async (key: string) => (await read()).includes(key),
    add: async (key: string) => stored.write([...new Set([...(await read()), key])]),
    remove: async (key: string) => stored.write((await read()).filter((one) => one !== key)),
  };
};

/** Two fingers, or two screens, send the same once. */
const atWork = new Set<string>();

interface Sending<Answer> {
  /** Names what is the same when it is sent twice. */
  key: string;
  send: () => Promise<{ data: Answer }>;
  /** Throws where the answer tells nothing. */
  read: (data: unknown) => Answer;
  /** Says yes where even the answer leaves open what becomes of it. */
  isOpen?: (answer: Answer) => boolean;
  /** What the customer is asked before it goes out once more. */
  question: string;
}

/**
 * Sends off what must not go out twice. Where the answer to the same was lost before, it may have arrived: then the
 * customer is asked first, and nothing is answered if they would rather not.
 */
export async function sendOnce<Answer>(sending: Sending<Answer>): Promise<Answer | undefined> {
  const { key, send, read, isOpen, question } = sending;
  if (!platform.connection.isOnline()) throw refusalOf({ error: I18n.t("order_offline_message") });
  if (atWork.has(key)) return undefined;
  atWork.add(key);
  const unanswered = openUnanswered();
  try {
    if ((await unanswered.has(key)) && !(await confirmAgain(question))) return undefined;
    await unanswered.add(key);
    const answer = read((await send()).data);
    if (!isOpen?.(answer)) await unanswered.remove(key);
    return answer;
  } catch (error) {
    if (isRefusal(error)) await unanswered.remove(key);
    // Either way the balance and the history aren't what they were thought to be.
    appStore.dispatch(MoneyInfoActions.fetchInfo());
    throw error;
  } finally {
    atWork.delete(key);
  }
}

function readResult(data: unknown): MoneyTransferResult {
  if (!isRecord(data) || (onTheWay.includes(data.status) && !data.transferCode)) {
    throw new Error("The answer can't be read");
  }
  return data as unknown as MoneyTransferResult;
}

/** Sends credits, or accepts to. */
export const moveCredits = (key: string, send: () => Promise<{ data: MoneyTransferResult }>) =>
  sendOnce({
    key,
    send,
    read: readResult,
    isOpen: ({ status }) => status === PENDING,
    question: "money_again_message",
  });
