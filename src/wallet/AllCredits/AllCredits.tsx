/*
 * Turns the wallet's transactions into rows of a list and asks for a further page when the end of
 * the list is reached. The component keeps no state of its own: what it asks for comes back to it
 * through `data`.
 */
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { Transaction, type TransactionLook } from "../Transaction";
import type { WalletData } from "../WalletData";
import { WalletList } from "../WalletList";

interface Props {
  data?: WalletData;
  /** Loads the page that the query names. */
  getWalletData: (query: string) => void;
  isLoading: boolean;
}

/**
 * Only amounts above 0 are green, so exactly 0 is drawn in red.
 */
function getStyle(amount: string | number | undefined): TransactionLook {
  const { greenColor, instantRedColor } = ThemeManager.colors;
  return { style: { color: amountOf(amount) > 0 ? greenColor() : instantRedColor() } };
}

/** Every movement of credits, the newest first. */
export function AllCredits({ data, getWalletData, isLoading }: Props) {
  const loadNextPage = () => {
    // Without a token there is no further page, and `isLoading` keeps a second arrival at the end
    // from asking for the same one. Unencoded, a "+" or "&" in the token would change the query.
    if (data?.nextToken && !isLoading) getWalletData(`?nextToken=${encodeURIComponent(data.nextToken)}`);
  };
  return (
    <WalletList
      entries={data?.transactions}
      isLoading={isLoading}
      onEndReached={loadNextPage}
      renderEntry={({ amounts, occurredAt, type, item, description }, ground) => (
        <Transaction
          amount={amounts}
          date={occurredAt}
          type={type}
          item={item}
          description={description}
          containerStyle={ground}
          getStyle={getStyle}
        />
      )}
    />
  );
}
