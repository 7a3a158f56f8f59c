/*
 * Shows a list of credit movements with their state and expiry, loading further pages as the
 * reader reaches the end. The component keeps no state: the entries, the filter and the loading
 * flag come from the parent, and a request for more goes back to it through getWalletData. Two
 * plain functions turn a status into colours, icons and labels, and each row calls them while it
 * renders.
 */
import { I18n } from "../../i18n/I18n";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { toAmount } from "../../utils/toAmount";
import { type ExpiryLook, Transaction, type TransactionLook } from "../Transaction";
import type { CreditFilter, ExpiringCreditData } from "../WalletData";
import { WalletList } from "../WalletList";

interface Props {
  data?: ExpiringCreditData;
  filter: CreditFilter;
  /** Loads the page that the filter names. */
  getWalletData: (filter: CreditFilter) => void;
  isLoading: boolean;
}

/**
 * An unknown or missing status falls to the last case, so it looks the same as a cancelled credit.
 * A new status needs its own case here.
 */
function getStyle(status: string | number | undefined): TransactionLook {
  const { icons, colors } = ThemeManager;
  switch (status) {
    case "pending":
      return {
        icon: icons.creditsPending(),
        style: { color: colors.orangeColor() },
        statusName: I18n.t("pending"),
      };
    case "expired":
      return {
        icon: icons.creditsExpired(),
        style: { color: colors.steelColor() },
        statusName: I18n.t("expired"),
      };
    case "credited":
      return {
        icon: icons.creditsAdded(),
        style: { color: colors.greenColor() },
        statusName: I18n.t("credited"),
      };
    default:
      return {
        icon: icons.creditsRemoved(),
        style: { color: colors.instantRedColor() },
        statusName: I18n.t("cancelled"),
      };
  }
}

/**
 * Only "credited" gets the orange pill, as those credits can still lapse; the rest are grey. The
 * label turns on "expired" alone, so a pending credit reads "expires" on grey.
 */
function getExpireAtStyle(status: string): ExpiryLook {
  const { lightOrangeColor, orangeColor, ghostWhiteColor, steelColor } = ThemeManager.colors;
  const isDue = status === "credited";
  return {
    buttonStyle: { backgroundColor: isDue ? lightOrangeColor() : ghostWhiteColor() },
    textStyle: { color: isDue ? orangeColor() : steelColor() },
    label: I18n.t(status === "expired" ? "expired" : "expires"),
  };
}

/** Credits that are still to come, and those that have to be spent in time. */
export function ExpiringCredits({ data, filter, getWalletData, isLoading }: Props) {
  // Page 2 of 3 asks for page 3, and on page 3 the test 3 < 3 stops it. The loading check keeps
  // repeated end-of-list events from asking for the same page twice.
  const loadNextPage = () => {
    const pageNo = toAmount(data?.page?.pageNo) ?? 1;
    if (pageNo < amountOf(data?.page?.pageCount) && !isLoading)
      getWalletData({ ...filter, pageNo: pageNo + 1 });
  };
  return (
    <WalletList
      entries={data?.transactions}
      isLoading={isLoading}
      onEndReached={loadNextPage}
      renderEntry={({ createdAt, ...credit }, ground) => (
        <Transaction
          {...credit}
          date={createdAt}
          containerStyle={ground}
          getStyle={getStyle}
          getExpireAtStyle={getExpireAtStyle}
        />
      )}
    />
  );
}
