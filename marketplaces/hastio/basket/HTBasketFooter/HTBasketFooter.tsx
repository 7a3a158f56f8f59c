/*
 * Draws the bar with the delivery address, the amount left to pay and the button that leads on. It
 * keeps no basket state of its own: the figures come in through `basket`, and presses go back out
 * through `action`, `scrollToBottom` or `onApplePayToken`. Whether the basket reaches the store's
 * minimum decides what else is shown, the minimum order box or, for customers without membership
 * info, the membership strip. The same amount feeds the text, the announcement and the wallet's
 * invoice, so they agree with each other.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useTotalAnnouncement } from "../../../../src/ordering/useTotalAnnouncement";
import { ApplePay } from "../../../../src/payment/ApplePay";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { isAmount } from "../../../../src/utils/isAmount";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { inCurrency } from "../amounts";
import { HTAddressSelect } from "../HTAddressSelect";
import type { HTBasketData, HTPrices } from "../HTBasketData";
import { HTMinOrderBox } from "../HTMinOrderBox";
import { MembershipStrip } from "./MembershipStrip";

export interface HTBasketFooterProps {
  /** Or an order. */
  basket: HTPrices & Pick<HTBasketData, "minOrderInfo" | "orderAddressCode">;
  navigator: ScreenNavigator;
  /**
   * Also goes to the announcement of the total, so it has to make sense next to an amount.
   */
  btnTitle: string;
  /**
   * Runs from the plain button only. While the wallet's button is shown, `onApplePayToken` is what
   * gets called.
   */
  action: () => void;
  /**
   * Holds for whichever of the two buttons is shown. The footer doesn't work it out from
   * `minOrderInfo`, so a caller that wants small baskets held back has to pass it.
   */
  actionDisabled?: boolean;
  /** Shows how the price is made up, which stands at the end of the screen. */
  scrollToBottom: () => void;
  /** The customer pays with the phone's wallet: its own button takes the other one's place. */
  isApplePay?: boolean;
  /** Also gets the amount that the customer has approved. */
  onApplePayToken?: (token: string, approved: number) => void;
  /** Without it another address holds for the whole app. */
  editCartAddress?: (addressKey: string) => unknown;
  addressReadOnly?: boolean;
  disableFarAwayBanner?: boolean;
  /** Without the membership. */
  hideMOVBanner?: boolean;
}

/** Where it goes, what it comes to, and the one way on. */
export function HTBasketFooter(props: HTBasketFooterProps) {
  const { basket, navigator, btnTitle, action, actionDisabled, onApplePayToken } = props;
  const { minOrderInfo, currencyCode, orderAddressCode, orderPaymentAmount, membershipInfo } = basket;
  // A number in any case, which `toFixed` and the invoice need. Whether there was an amount at all
  // is asked of `orderPaymentAmount` itself, with `isAmount`.
  const total = amountOf(orderPaymentAmount);
  // Without an amount the hook gets undefined instead of a number that nobody has to pay, just as
  // the text below shows a dash.
  useTotalAnnouncement(isAmount(orderPaymentAmount) ? total : undefined, btnTitle);
  // Only an explicit false counts as too small. With no `minOrderInfo`, or one without the flag,
  // the comparison gives false, so no box is shown and the strip may take its place.
  const isTooSmall = minOrderInfo?.isMovExceeded === false;
  // The wallet's button needs both `isApplePay` and `onApplePayToken`. If either is missing the
  // plain button stays, so there is a way on in both cases.
  return (
    <View style={styles.footer}>
      {/* One offer at a time: first the basket has to be enough for the store. */}
      {props.hideMOVBanner || membershipInfo || isTooSmall ? null : <MembershipStrip navigator={navigator} />}
      <View style={styles.content}>
        {isTooSmall ? <HTMinOrderBox minOrderInfo={minOrderInfo} currencyCode={currencyCode} /> : null}
        <HTAddressSelect
          navigator={navigator}
          orderAddressCode={orderAddressCode}
          editCartAddress={props.editCartAddress}
          addressReadOnly={props.addressReadOnly}
          disableFarAwayBanner={props.disableFarAwayBanner}
        />
        <View style={styles.row}>
          <View style={styles.sum}>
            <Text style={styles.total}>
              {isAmount(orderPaymentAmount) ? inCurrency(currencyCode, total.toFixed(2)) : "–"}
            </Text>
            <Button
              title={I18n.t("ht_basket_breakdown")}
              onPress={props.scrollToBottom}
              textStyle={styles.link}
            />
          </View>
          {props.isApplePay && onApplePayToken ? (
            <ApplePay
              invoice={{ total }}
              onPay={onApplePayToken}
              disabled={actionDisabled}
              style={styles.wallet}
            />
          ) : (
            <Button
              title={btnTitle}
              onPress={action}
              disabled={actionDisabled}
              style={[styles.button, actionDisabled && styles.disabled]}
              textStyle={[styles.buttonText, actionDisabled && styles.disabledText]}
            />
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * Sizes such as "0.5 * $screenWidth" are worked out by the theme's `StyleSheet`; React Native's
 * own doesn't know them. Both buttons have that same width, so changing the payment method doesn't
 * move the sum beside them.
 */
const styles = StyleSheet.create({
  footer: {
    backgroundColor: HTColors.white,
    elevation: 10,
    shadowColor: HTColors.black,
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.08,
    shadowRadius: 12,
  },
  content: {
    gap: HTSpacing.level4,
    paddingHorizontal: HTSpacing.level8,
    paddingTop: HTSpacing.level5,
    paddingBottom: `${HTSpacing.level5} + $safeAreaBottomSpacing`,
  },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: HTSpacing.level4 },
  sum: { flexShrink: 1, alignItems: "flex-start" },
  total: { fontSize: HTFontSizes.level9, fontWeight: "bold", color: HTColors.fontPrimary },
  link: { fontSize: HTFontSizes.level6, textDecorationLine: "underline", color: HTColors.primary },
  button: {
    width: "0.5 * $screenWidth",
    minHeight: 48,
    paddingHorizontal: HTSpacing.level4,
    borderRadius: HTSpacing.level6,
    backgroundColor: HTColors.secondary,
  },
  disabled: { backgroundColor: HTColors.backgroundDisabled },
  buttonText: {
    textAlign: "center",
    fontSize: HTFontSizes.level8,
    fontWeight: "bold",
    color: HTColors.fontLighter,
  },
  disabledText: { color: HTColors.fontChild },
  wallet: { width: "0.5 * $screenWidth" },
});
