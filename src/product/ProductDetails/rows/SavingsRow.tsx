/*
 * Stacks the instalment tag, the cashback message and the trade-in banner for the product. Offer
 * and terms come from the page, the instalment plans from the settings in the store. Each part has
 * its own condition, so the row can shrink to the instalment tag alone.
 */
import { memo } from "react";
import { View } from "react-native";
import { EMITag } from "../../../payment/EMITag";
import { useAppSelector } from "../../../store/AppHooks";
import { EMITagTypes } from "../../../store/statuses";
import { StyleSheet } from "../../../theme/StyleSheet";
import { currentPrice } from "../../../utils/currentPrice";
import { CashBackMessage } from "../../blocks/CashBackMessage";
import { TradeInBanner } from "../../blocks/TradeInBanner";
import type { ProductPage } from "../page";

/** Instalments, money back, and what an old device is worth. */
export const SavingsRow = memo(function SavingsRow({ page }: { page: ProductPage }) {
  const { product, offer, terms, navigator } = page;
  // Selects just this member, so other changes in the settings don't render the row again.
  const emi = useAppSelector(({ settings }) => settings.emi);
  // The cashback message asks for an offer as well, since terms made by termsOf can hold the
  // product's descriptions when there is no offer.
  return (
    <View>
      <EMITag
        showLink
        emi={emi}
        navigator={navigator}
        price={currentPrice(offer?.price, offer?.sale_price)}
        type={EMITagTypes.PDP}
        emiValue={offer?.emi_value}
        interestPercentage={offer?.interest_percentage}
        filterKeys={offer?.filter_keys}
        style={styles.instalments}
      />
      {offer ? (
        <CashBackMessage
          description={terms.vip_cashback_description}
          cobrandDescription={terms.cobrand_cashback_description}
          navigator={navigator}
        />
      ) : null}
      {terms.trade_in_enabled ? (
        <TradeInBanner product={product} offer={offer} navigator={navigator} />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({ instalments: { marginTop: 12 } });
