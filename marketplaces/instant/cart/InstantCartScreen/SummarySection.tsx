/*
 * Lists what the order costs, from the cart in the store: the rows of `orderSummary` come first,
 * and where credits pay a share, two rows worked out here follow them. The section's link opens an
 * overlay about the fees, while `onCTAPress` is only handed on to the summary. Nothing is loaded
 * or changed here, so the rows follow whatever cart the store holds.
 */
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { getFormattedPrice } from "../../../../src/i18n/getFormattedPrice";
import { I18n } from "../../../../src/i18n/I18n";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { present } from "../../../../src/utils/present";
import { dueOf, paidByCredits } from "../credits";
import type { InstantSummaryRow } from "../InstantCartData";
import { InstantOrderSummary } from "../InstantOrderSummary";
import { Section } from "./Section";

interface Props {
  navigator: ScreenNavigator;
  onCTAPress: (code: string, event?: string) => void;
}

/** What the cart comes to. */
export function SummarySection({ navigator, onCTAPress }: Props) {
  const cart = useAppSelector(({ instantCart }) => instantCart.cartData);
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  const { summaryBanners: banners, orderSubtotal: subtotal, feeDescription: fees } = cart;
  const credits = paidByCredits(cart);
  // Without credits this stays empty and the cart's own rows stand alone. With credits of 30 and
  // 70 still due, the first row shows the formatted 30 behind a minus and the second the formatted
  // 70, marked as the total.
  const payment: readonly InstantSummaryRow[] =
    credits > 0
      ? [
          { title: I18n.t("instant_from_credits"), value: `- ${getFormattedPrice(credits, currency)}` },
          {
            title: I18n.t("instant_left_to_pay"),
            value: getFormattedPrice(dueOf(cart), currency),
            isTotal: true,
          },
        ]
      : [];
  const explain = () => {
    AnalyticsZAT.trackPage("fees_modal");
    // `infoLines` comes after the spread, so it wins over a field of that name in the description.
    // Spreading undefined `fees` adds nothing and doesn't throw.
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
        orderSummary={[...present(cart.orderSummary), ...payment]}
        banners={banners}
        onCTAPress={onCTAPress}
        onNudgeClick={() => AnalyticsZAT.track("nudge_click", { lc: "cart", tot: subtotal })}
      />
    </Section>
  );
}
