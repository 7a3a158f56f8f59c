/*
 * Draws the card that splits the cost of the cart into lines, read from the cart part of the
 * store. Subtotal, shipping and total keep their rows even while there is no invoice, whereas
 * savings, the payment fee and cashback get a row only when amountOf finds a sum other than zero.
 * Amounts are shown as the invoice gives them, apart from savings, whose sign is turned. Nothing
 * is added up here, so the total is the invoice's own. Cashback stands below the total, apart from
 * the lines that lead up to it.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { Image } from "../../../../../src/kit/Image";
import { Price } from "../../../../../src/kit/Price";
import { Text } from "../../../../../src/kit/Text";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../../src/utils/amountOf";
import { toAmount } from "../../../../../src/utils/toAmount";
import { Sum } from "../Sum";
import { summaryStyles as styles } from "./styles";

/**
 * The title is a node rather than a string because the shipping line puts a button beside its
 * label. The amount comes as children and lands at the far edge, since the row spreads its two
 * parts.
 */
const Row = ({ title, children }: { title: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.label}>{title}</View>
    {children}
  </View>
);

const Label = ({ text }: { text: string }) => (
  <Text allowFontScaling style={styles.text}>
    {text}
  </Text>
);

/** What the cart comes to, and why. */
export function OrderSummary({ navigator }: { navigator: ScreenNavigator }) {
  const {
    invoice,
    count = 0,
    coupon,
    dailyDeliveryModalInfo,
    isDailyVip,
  } = useAppSelector(({ cart }) => cart);
  // Without an invoice each of these is undefined, which drops the optional lines. The shipping
  // line compares with exactly 0 instead of testing for falsiness, so a fee that yields no number
  // is not announced as free.
  const { subtotal, discountCoupon, cashbackCoupon, feeShipping, feePayment, discountCredit, total } =
    invoice ?? {};
  // One of the two is enough, as the overlay draws title and content independently. Empty strings
  // count as nothing, and then the info button is left out.
  const hasInfo = Boolean(dailyDeliveryModalInfo?.title || dailyDeliveryModalInfo?.content);
  // The texts travel as a prop, so the overlay shows what the store held when this card was last
  // rendered.
  const explainFee = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.DailyFeeDescriptionScreen",
      passProps: { deliveryModalInfo: dailyDeliveryModalInfo },
    });
  // Gives a row for money taken off, or null when there is none. A sum that amountOf reads as 15
  // is shown as -15, while 0 or a missing sum yields no row.
  const saving = (title: string, sum: number | undefined) =>
    amountOf(sum) ? (
      <Row title={<Label text={title} />}>
        <Price allowFontScaling price={-amountOf(sum)} style={styles.discount} />
      </Row>
    ) : null;
  const { dailyInfoIcon, dailyPdpVip } = ThemeManager.icons;
  return (
    <View style={styles.card}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("daily_order_summary")}
      </Text>
      <Row title={<Label text={`${I18n.t("cart_subtotal")} (${I18n.t("item", { count })})`} />}>
        <Sum price={subtotal} style={styles.text} />
      </Row>
      {saving(I18n.t("cart_coupon_discount", { code: coupon?.code ?? "" }), discountCoupon)}
      <Row
        title={
          <>
            <Label text={I18n.t("shipping_fee")} />
            {hasInfo ? (
              <Button
                accessibilityLabel={`${I18n.t("shipping_fee")}: ${I18n.t("more_info")}`}
                onPress={explainFee}
                style={styles.info}
              >
                <Image source={dailyInfoIcon()} style={styles.icon} />
              </Button>
            ) : null}
          </>
        }
      >
        {toAmount(feeShipping) === 0 ? (
          <View style={styles.label}>
            {isDailyVip ? <Image source={dailyPdpVip()} style={styles.icon} /> : null}
            <Text style={styles.discount}>{I18n.t("free")}</Text>
          </View>
        ) : (
          <Sum price={feeShipping} style={styles.text} />
        )}
      </Row>
      {amountOf(feePayment) ? (
        <Row title={<Label text={I18n.t("fee_payment")} />}>
          <Price allowFontScaling price={feePayment} style={styles.text} />
        </Row>
      ) : null}
      {saving(I18n.t("store_credit"), discountCredit)}
      <View style={[styles.row, styles.totalRow]}>
        <Text allowFontScaling style={styles.total}>
          {I18n.t("cart_total")}
        </Text>
        <Sum price={total} style={styles.total} />
      </View>
      {amountOf(cashbackCoupon) ? (
        <Row title={<Label text={I18n.t("cart_coupon_cashback")} />}>
          <Price allowFontScaling price={cashbackCoupon} style={styles.discount} />
        </Row>
      ) : null}
    </View>
  );
}
