import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodOrderSummary } from "../../summary/FoodOrderSummary";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { Section } from "./Section";
import { goToVipUrl } from "./VIPBanner";

/** What the order is made up of, down to what is left to pay. */
export function OrderSums({ checkout }: CheckoutPartProps) {
  const { data = {}, restaurantData } = useCheckoutState(checkout);
  const { vipNudgeUrl } = restaurantData.restaurant;
  return (
    <Section title={I18n.t("food_summary")}>
      {data.orderSummaryInfo ? <HtmlView value={data.orderSummaryInfo} style={styles.notice} /> : null}
      <FoodOrderSummary
        data={data}
        onVipPress={vipNudgeUrl ? (text) => goToVipUrl({ text }, vipNudgeUrl) : null}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: "$edgeSpacing", marginBottom: 12 },
});
