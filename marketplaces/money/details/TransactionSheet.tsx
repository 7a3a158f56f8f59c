/*
 * Builds the three sheets that tell of a transaction: credits sent, received and topped up.
 * `sheetOf` makes a screen from a title and a function for the rows that differ, and sets these
 * between the date and amount above and the status below. `withParty` supplies those rows where
 * somebody else takes part.
 */
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { toAmount } from "../../../src/utils/toAmount";
import type { MoneyTransactionData } from "../MoneyData";
import { type MoneyRow, MoneyRows } from "../MoneyRows";
import { MoneyUtil } from "../MoneyUtil";
import { MoneyNotice } from "./MoneySheet";

export interface TransactionSheetProps extends ScreenProps {
  /** As the history has it. */
  data: MoneyTransactionData;
}

/** A sheet that tells of one transaction. `rowsOf` adds what only some have. */
const sheetOf =
  (title: string, rowsOf: (data: MoneyTransactionData) => MoneyRow[]): ScreenComponent =>
  ({ navigator, data }: TransactionSheetProps) => (
    <MoneyNotice navigator={navigator} title={I18n.t(title)}>
      <MoneyRows
        rows={[
          { label: I18n.t("money_date"), value: data.date },
          { label: I18n.t("money_amount"), value: toAmount(data.amount) },
          ...rowsOf(data),
          {
            label: I18n.t("money_status"),
            value: MoneyUtil.getMoneyTransactionStatusText(data.status),
            color: MoneyUtil.getMoneyTransactionStatusColor(data.status),
          },
        ]}
      />
    </MoneyNotice>
  );

/**
 * The contact stands beneath the name unless the two are equal: somebody known only by a number
 * would otherwise have it shown twice. An empty message gets no row.
 */
const withParty =
  (label: string) =>
  ({ transferCode, message, name, contact }: MoneyTransactionData): MoneyRow[] => [
    { label: I18n.t("money_transaction_id"), value: transferCode, isSelectable: true },
    ...(message ? [{ label: I18n.t("money_message"), value: message }] : []),
    { label: I18n.t(label), value: name, second: contact === name ? undefined : contact },
  ];

/**
 * Only keys are passed here. They are translated when the sheet is drawn, so loading this module
 * doesn't settle the language.
 */
export const MoneyCreditsSentTransactionDetailsScreen = sheetOf("money_credits_sent", withParty("money_to"));

export const MoneyCreditsReceivedTransactionDetailsScreen = sheetOf(
  "money_credits_received",
  withParty("money_from"),
);

/**
 * Nobody else takes part in a top-up, so its own code takes the place of the party's rows.
 */
export const MoneyCreditsToppedUpTransactionDetailsScreen = sheetOf(
  "money_credits_added",
  ({ topupCode }) => [{ label: I18n.t("money_topup_id"), value: topupCode, isSelectable: true }],
);
