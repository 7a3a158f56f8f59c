import { I18n } from "../../../../src/i18n/I18n";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { InstantOrderSummary } from "../InstantOrderSummary";
import { Section } from "./Section";

export function SummarySection() {
  const orderSummary = useAppSelector(({ instantCart }) => instantCart.cartData.orderSummary);
  const banners = useAppSelector(({ instantCart }) => instantCart.cartData.summaryBanners);
  return (
    <Section title={I18n.t("instant_order_summary")}>
      <InstantOrderSummary orderSummary={orderSummary} banners={banners} />
    </Section>
  );
}
