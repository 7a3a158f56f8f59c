/*
 * Draws a coupon's code, title, description and hint next to a button that applies or removes it.
 * The card keeps no state: the list passes in which request is running, and the presses go back to
 * it through onApply and onRemove.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { InstantCoupons } from "../InstantCartData";

interface Props {
  /**
   * The element type of the server's list, which itself can be missing.
   */
  coupon: NonNullable<InstantCoupons["coupons"]>[number];
  /**
   * True for the one card whose request is running. InstantCouponsScreen sets isBusy on all cards
   * meanwhile, this one included, so no second request can be started from the list.
   */
  isLoading: boolean;
  /** Another one is on its way. */
  isBusy: boolean;
  onApply: () => void;
  onRemove: () => void;
}

/** One coupon, or why it can't be used yet. */
export function InstantCouponCard({ coupon, isLoading, isBusy, onApply, onRemove }: Props) {
  // The hint decides about the button only while the coupon isn't applied. Applied, with or
  // without a hint: remove. Not applied and no hint: apply. Not applied with a hint: no button,
  // and the hint stands as the reason.
  const { couponCode, title, description, isApplied, hint } = coupon;
  // The code joins this word in the accessibility label, as in "Apply TEN", because several cards
  // would otherwise have buttons of the same name.
  const action = I18n.t(isApplied ? "remove" : "apply");
  return (
    <View style={[styles.card, isApplied && styles.applied]}>
      <View style={styles.texts}>
        <Text style={styles.code}>{couponCode}</Text>
        {title ? <Text style={styles.title}>{title}</Text> : null}
        {description ? <Text style={styles.text}>{description}</Text> : null}
        {hint ? <Text style={styles.hint}>{hint}</Text> : null}
      </View>
      {isApplied || !hint ? (
        <Button
          title={action}
          accessibilityLabel={`${action} ${couponCode}`}
          isLoading={isLoading}
          disabled={isBusy}
          onPress={isApplied ? onRemove : onApply}
          style={styles.button}
          textStyle={[styles.action, isApplied && styles.remove]}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    marginBottom: 10,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: "$instantProductBoxBorderGray",
  },
  applied: { borderColor: "$instantGreenColor" },
  texts: { flex: 1, gap: 2 },
  code: { fontSize: 15, fontWeight: "bold", color: "$instantPrimaryColor" },
  title: { fontSize: 14, color: "$instantCTAColor" },
  text: { fontSize: 13, color: "$instantGrayColor" },
  hint: { fontSize: 13, color: "$instantRedColor" },
  button: { minWidth: 64, minHeight: 44, justifyContent: "center" },
  action: { textAlign: "center", fontSize: 14, fontWeight: "bold", color: "$instantPrimaryColor" },
  remove: { color: "$instantRedColor" },
});
