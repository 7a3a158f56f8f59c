/*
 * Shows a delivery fee with its breakdown by handing both to FeeSheet. The one thing it works out
 * itself is the amount, formatted with the currency name of the country in the settings.
 */
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import type { ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import type { CartItemData, FeeGroupDetails } from "../CartData";
import { FeeSheet } from "../FeeSheet";

export interface ShippingFeeDetailsScreenProps extends ScreenProps {
  title?: string;
  shippingFee?: number;
  /** The lines of the cart. */
  items?: readonly CartItemData[];
  shippingFeeGroupDetails: FeeGroupDetails;
}

/** What makes up a delivery fee. */
export function ShippingFeeDetailsScreen(props: ShippingFeeDetailsScreenProps) {
  // A fee that is undefined is shown as a formatted 0; the title has no such default.
  const { navigator, title, shippingFee = 0, shippingFeeGroupDetails } = props;
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  return (
    <FeeSheet
      navigator={navigator}
      title={title}
      amount={getFormattedPrice(shippingFee, currency)}
      details={shippingFeeGroupDetails}
    />
  );
}
