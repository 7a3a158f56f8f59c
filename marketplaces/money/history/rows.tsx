/*
 * Turns a transaction or a request into the props of a history row. The type selects icon and
 * title from a map, the status is put into words and colour by `MoneyUtil`, and the first name or
 * code at hand becomes the subtitle.
 */
import { I18n } from "../../../src/i18n/I18n";
import type { PictureSource } from "../../../src/theme/pictureGetter";
import type { MoneyCreditsRequestData, MoneyTransactionData } from "../MoneyData";
import { MoneyUtil } from "../MoneyUtil";
import MoneyThemeManager from "../theme/MoneyTheme";
import { HistoryRow } from "./HistoryRow";

const { icons } = MoneyThemeManager;

/** Icon and title of each type; others have neither. */
type Looks = ReadonlyMap<string, readonly [icon: () => PictureSource, title: string]>;

/**
 * The icons are kept as functions and called when a row is drawn, not when this module loads.
 */
const transactions: Looks = new Map([
  ["sent", [icons.moneyCreditsSentTransaction, "money_credits_sent"]],
  ["received", [icons.moneyCreditsReceivedTransaction, "money_credits_received"]],
  ["topup", [icons.moneyCreditsTopupTransaction, "money_credits_added"]],
]);
const requests: Looks = new Map([
  ["sent", [icons.moneyRequestSent, "money_request_sent"]],
  ["received", [icons.moneyRequestReceived, "money_request_received"]],
]);

/**
 * A type that is missing or not in the map gives no icon and an empty title instead of an error.
 */
function look(looks: Looks, type = "") {
  const [icon, title] = looks.get(type) ?? [];
  return { icon: icon?.(), title: title ? I18n.t(title) : "" };
}

interface Props<Entry> {
  data: Entry;
  onPress: () => void;
}

/**
 * What follows the spread data outweighs fields of the same name in it. Empty texts are skipped
 * for the subtitle: with an empty name, no contact and a `topupCode` of "T7", it reads "T7".
 */
export const TransactionRow = ({ data, onPress }: Props<MoneyTransactionData>) => (
  <HistoryRow
    {...data}
    {...look(transactions, data.type)}
    subtitle={data.name || data.contact || data.topupCode || data.transferCode}
    statusText={MoneyUtil.getMoneyTransactionStatusText(data.status)}
    statusColor={MoneyUtil.getMoneyTransactionStatusColor(data.status)}
    onPress={onPress}
  />
);

/**
 * Without a name or contact the subtitle stays empty; the request's code isn't shown in its stead.
 */
export const RequestRow = ({ data, onPress }: Props<MoneyCreditsRequestData>) => (
  <HistoryRow
    {...data}
    {...look(requests, data.type)}
    subtitle={data.name || data.contact}
    statusText={MoneyUtil.getMoneyRequestStatusText(data.status)}
    statusColor={MoneyUtil.getMoneyRequestStatusColor(data.status)}
    onPress={onPress}
  />
);
