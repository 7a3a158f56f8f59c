import { I18n } from "../../src/i18n/I18n";
import { refusalOf } from "../../src/ordering/placeOrder";
import { type Sending, sendOnce } from "../../src/payment/sendOnce";
import { type Sent, sentOff } from "../../src/payment/sentOff";
import { appStore } from "../../src/store/appStore";
import { isRecord } from "../../src/utils/isRecord";
import { toAmount } from "../../src/utils/toAmount";
import { withoutNulls } from "../../src/utils/withoutNulls";
import type { MoneyTransferPayload, MoneyTransferResult } from "./MoneyData";
import { MoneyInfoActions } from "./MoneyInfoActions";
import { MoneySendCreditsService } from "./MoneySendCreditsService";
import { MoneyService } from "./MoneyService";
import { MoneyTransactionStatus } from "./MoneyUtil";
import { shortfall } from "./shortfall";

const { PENDING, SUCCESS, TOPUP_PENDING, VERIFICATION_REQUIRED } = MoneyTransactionStatus;
const onTheWay: readonly unknown[] = [PENDING, SUCCESS, TOPUP_PENDING, VERIFICATION_REQUIRED];

/** Two transfers are the same where the same amount goes to the same person. */
export const transferKey = ({ customerCode, phoneNumber, email, amount }: MoneyTransferPayload): string =>
  `transfer/${customerCode || phoneNumber || email}/${amount}`;
export const acceptanceKey = (transferRequestCode: string): string => `request/${transferRequestCode}`;

/** Sends what moves credits, or asks for some, and has the balance read anew where nobody knows what came of it. */
export async function sendToFriend<Answer>(sending: Sending<Answer>): Promise<Answer | undefined> {
  let answer: Answer | undefined;
  try {
    answer = await sendOnce(sending);
    return answer;
  } finally {
    if (!answer) appStore.dispatch(MoneyInfoActions.fetchInfo());
  }
}

function readResult(data: unknown): MoneyTransferResult {
  if (!isRecord(data) || (onTheWay.includes(data.status) && !data.transferCode)) {
    throw new Error("The answer can't be read");
  }
  return data as unknown as MoneyTransferResult;
}

/** What the server says of a transfer whose end nobody has seen. */
async function lookUp({ code }: Sent, isLate: boolean): Promise<string | undefined> {
  const answer = code ? await MoneySendCreditsService.getTransferCreditsStatus(code) : undefined;
  const status = answer?.data?.status;
  if (status === SUCCESS) return I18n.t("money_again_arrived", { number: code });
  if (status === PENDING || status === TOPUP_PENDING) return I18n.t("money_again_pending", { number: code });
  // The code that confirms it may still be on its way to the server.
  if (!status || (status === VERIFICATION_REQUIRED && !isLate)) throw new Error("Nobody can tell");
  return undefined;
}

/** Who sends something once more sees first what the balance pays by now. */
async function weighAgain({ key, total, lack }: Pick<Move, "key" | "total" | "lack">): Promise<void> {
  if (!(await sentOff().read()).some((one) => one.key === key)) return;
  const { data } = await MoneyService.getInfo();
  if (!isRecord(data)) throw new Error("The answer is no record");
  const info = withoutNulls(data);
  appStore.dispatch(MoneyInfoActions.fetchInfoSuccess(info));
  const balance = toAmount(info.transferableBalance);
  if (balance === undefined || shortfall(balance, total) === lack) return;
  throw refusalOf({ error: I18n.t("money_balance_changed") });
}

interface Move {
  key: string;
  /** What is to go out, and what the balance lacks for it, as the customer has seen it. */
  total: number;
  lack: number;
  /** Whom the credits go to, as the customer knows them. */
  name?: string;
  send: () => Promise<{ data: MoneyTransferResult }>;
  onLook: () => void;
}

/** The transfers of this run, for the screens that only know their codes. */
const moves = new Map<string, Pick<Move, "key" | "name">>();
export const nameOf = (code: string): string | undefined => moves.get(code)?.name;

/** Sends credits, or accepts to. */
export async function moveCredits(move: Move): Promise<MoneyTransferResult | undefined> {
  const { key, name, send, onLook } = move;
  await weighAgain(move);
  return sendToFriend({
    key,
    send: async () => readResult((await send()).data),
    outcomeOf: ({ status, transferCode }) => {
      moves.set(transferCode, { key, name });
      // Others wait for a code or for their payment first.
      return status === SUCCESS || status === PENDING ? { code: transferCode } : "nothing";
    },
    lookUp,
    risk: "money_again_message",
    onLook,
  });
}

/** From now on a transfer may go out, whatever happens to the answers. What comes back takes that back. */
export async function letGo(code: string): Promise<() => Promise<void>> {
  const key = moves.get(code)?.key;
  if (!key) return async () => undefined;
  const list = sentOff();
  const wasGone = (await list.read()).some((one) => one.code === code);
  await list.keep({ key, code, since: Date.now() });
  return async () => {
    if (!wasGone) await list.forget((one) => one.code === code);
  };
}

/** The customer has seen how a transfer ended. */
export const settle = (code: string, hasArrived: boolean): Promise<void> =>
  sentOff().forget((one) => one.code === code || (hasArrived && one.key === moves.get(code)?.key));
