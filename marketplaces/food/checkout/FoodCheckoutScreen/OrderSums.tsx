/*
 * Shows the summary of the order from the session data: an optional notice written in HTML, the
 * sums, and the cashback. Nothing is added up here; the data goes on as it came.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodCashback } from "../../notices/FoodCashback";
import { FoodOrderSummary } from "../../summary/FoodOrderSummary";
import { goToVipUrl } from "../../vip/goToVipUrl";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { Section } from "./Section";

/** What the order is made up of, down to what is left to pay. */
export function OrderSums({ checkout }: CheckoutPartProps) {
  // The default lets the summary render before there is session data, with empty sums in place of
  // a crash on `data.orderSummaryInfo`.
  const { data = {}, restaurantData } = useCheckoutState(checkout);
  // Without this address `onVipPress` is null, so the summary has nothing to call for a press.
  const { vipNudgeUrl } = restaurantData.restaurant;
  return (
    <Section title={I18n.t("food_summary")}>
      <View style={styles.content}>
        {data.orderSummaryInfo ? <HtmlView value={data.orderSummaryInfo} style={styles.notice} /> : null}
        <FoodOrderSummary
          data={data}
          onVipPress={
            vipNudgeUrl ? (text) => goToVipUrl({ source: "page_checkout", text }, vipNudgeUrl) : null
          }
        />
        <FoodCashback cashback={data.orderCashback} />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, marginHorizontal: "$edgeSpacing" },
  notice: { padding: 12, borderRadius: 8, backgroundColor: "$foodLightBlueColor" },
});
