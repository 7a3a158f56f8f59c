import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { InstantOrderSummary } from "../InstantOrderSummary";
import { Section } from "./Section";

interface Props {
  navigator: ScreenNavigator;
  onCTAPress: (code: string, event?: string) => void;
}

/** What the cart comes to. */
export function SummarySection({ navigator, onCTAPress }: Props) {
  const orderSummary = useAppSelector(({ instantCart }) => instantCart.cartData.orderSummary);
  const banners = useAppSelector(({ instantCart }) => instantCart.cartData.summaryBanners);
  const subtotal = useAppSelector(({ instantCart }) => instantCart.cartData.orderSubtotal);
  const fees = useAppSelector(({ instantCart }) => instantCart.cartData.feeDescription);
  const explain = () => {
    AnalyticsZAT.trackPage("fees_modal");
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.InstantDescriptionOverlayScreen",
      passProps: {
        modal: { ...fees, infoLines: fees?.fees },
        isOverlay: true,
        lineIconDimensions: { width: 40, height: 40 },
      },
    });
  };
  return (
    <Section title={I18n.t("instant_order_summary")} link={{ text: fees?.label, onPress: explain }}>
      <InstantOrderSummary
        orderSummary={orderSummary}
        banners={banners}
        onCTAPress={onCTAPress}
        onNudgeClick={() => AnalyticsZAT.track("nudge_click", { lc: "cart", tot: subtotal })}
      />
    </Section>
  );
}
