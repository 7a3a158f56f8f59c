import { I18n } from "../../../../src/i18n/I18n";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { RequestState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodHorizontalSelector } from "../../FoodHorizontalSelector";
import { setRiderTipRequest } from "../sessionChanges";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { Section } from "./Section";

/** In the shop's money. */
export const riderTips = [0, 3, 5, 10, 15, 20];

/** What the rider gets on top. Who pays at the door gives it there. */
export function RiderTip({ checkout }: CheckoutPartProps) {
  const { data, requestState, selectedPaymentMethod } = useCheckoutState(checkout);
  const isBlocked = selectedPaymentMethod === PaymentMethods.COD;
  return (
    <Section title={I18n.t("food_rider_tip")} isFaded={isBlocked}>
      <FoodHorizontalSelector
        data={riderTips}
        keyExtractor={String}
        selectedIndex={riderTips.indexOf(data?.orderRiderTip ?? 0)}
        onSelect={(tip) => setRiderTipRequest(checkout, tip)}
        disabled={requestState === RequestState.LOADING}
        blocked={isBlocked}
        description={I18n.t("food_rider_tip_description")}
        renderItem={(tip, isSelected) => {
          const style = [styles.amount, isSelected && styles.selected];
          return tip === 0 ? (
            <Text style={style}>{I18n.t("food_rider_tip_none")}</Text>
          ) : (
            <Price price={tip} precision={0} style={style} />
          );
        }}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  amount: { minWidth: 44, textAlign: "center", fontSize: 14, fontWeight: "600", color: "$foodSlateGray" },
  selected: { color: "$accentColor" },
});
