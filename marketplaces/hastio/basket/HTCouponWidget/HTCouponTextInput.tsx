/*
 * Draws the coupon field with its one button and the message beneath it. It holds no state: the
 * typed text comes in as couponCode, the basket's own coupon as couponInfo, and edits and presses
 * go out through the callbacks. The two can differ, and the look follows the basket's coupon, not
 * the typed text.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { TextInput } from "../../../../src/kit/TextInput";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import type { HTCouponInfo } from "../HTBasketData";

export interface CouponFieldProps {
  /**
   * The text in the field, which need not be the code that the basket holds.
   */
  couponCode: string;
  placeholderText: string;
  /** An empty field gives nothing. */
  onCouponCodeChange: (code?: string) => void;
  /** What the basket holds, and what the server says of it. */
  couponInfo: HTCouponInfo;
  /**
   * Called with the text as typed; it is not trimmed or changed in case here.
   */
  applyCoupon: (code: string) => void;
  /**
   * Takes no code, because it concerns the one that the basket holds.
   */
  removeCoupon: () => void;
  /** Only its member "coupon" counts here. */
  isLoading: Readonly<Record<string, boolean>>;
}

export function HTCouponTextInput(props: CouponFieldProps) {
  const { couponCode, placeholderText, couponInfo, applyCoupon, removeCoupon, isLoading } = props;
  const { code, successMessage, errorMessage } = couponInfo;
  // The messages count only while the basket holds a code. A success or error text without a code
  // colours nothing and is not shown.
  const isAttached = Boolean(code);
  const isAccepted = isAttached && Boolean(successMessage);
  // A refused code is still attached, so it is offered for removal, but the field stays editable,
  // unlike with an accepted one.
  const isRefused = isAttached && Boolean(errorMessage);

  // The choice rests on the attached code. If the basket holds "AB" and the customer edits the
  // field to "ABC", the button still removes; applying comes back once the basket holds no code.
  // An empty field disables applying.
  const action = isAttached ? (
    <Button
      title={I18n.t("ht_basket_remove")}
      onPress={removeCoupon}
      style={styles.action}
      textStyle={styles.remove}
    />
  ) : (
    <Button
      title={I18n.t("ht_basket_apply")}
      disabled={!couponCode}
      onPress={() => applyCoupon(couponCode)}
      style={[styles.action, !couponCode && styles.dimmed]}
      textStyle={styles.apply}
    />
  );
  // The loader takes the button's place, so a second press can't start while the coupon is being
  // worked on. The outer view of the message stays mounted even when empty, since a live region
  // announces changes inside it and may stay silent if it appears together with its text.
  return (
    <View>
      <View style={[styles.field, isAccepted && styles.accepted, isRefused && styles.refused]}>
        <Image source={Icons.coupon()} style={styles.icon} />
        <TextInput
          value={couponCode}
          onChangeText={(text) => props.onCouponCodeChange(text || undefined)}
          placeholder={placeholderText}
          placeholderTextColor={HTColors.fontSecondary}
          accessibilityLabel={placeholderText}
          autoCapitalize="none"
          autoCorrect={false}
          readOnly={isAccepted}
          style={[styles.input, I18n.selectedLocale().startsWith("ar") && styles.arabic]}
        />
        {isLoading.coupon ? <Loader size={20} color={HTColors.primary} style={styles.action} /> : action}
      </View>
      <View aria-live="polite">
        {isAttached ? (
          <View style={styles.message}>
            {isAccepted ? <Image source={Icons.couponCheck()} style={styles.check} /> : null}
            <Text style={[styles.reason, isAccepted && styles.good, isRefused && styles.bad]}>
              {isAccepted ? ` ${successMessage} ` : errorMessage}
            </Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The input's least width grows with the text scale, which is what makes the row wrap. The
 * automatic start margin of the action keeps it at the end of whichever row it lands on.
 */
const styles = StyleSheet.create({
  // Large letters put the button beneath the code.
  field: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    paddingStart: HTSpacing.level6,
    borderWidth: 1,
    borderRadius: HTSpacing.level4,
    borderColor: HTColors.searchBackground,
  },
  accepted: { borderWidth: 2, borderColor: HTColors.secondary },
  refused: { borderWidth: 2, borderColor: HTColors.statusClosed },
  icon: { width: 20, height: 20 },
  input: {
    flex: 1,
    minWidth: "125 * $textScale",
    minHeight: 46,
    paddingHorizontal: HTSpacing.level4,
    fontSize: HTFontSizes.level7,
    color: HTColors.fontPrimary,
  },
  arabic: { textAlign: "right" },
  action: { marginStart: "auto", minWidth: 72, minHeight: 46, paddingHorizontal: HTSpacing.level6 },
  dimmed: { opacity: 0.5 },
  apply: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.primary },
  remove: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.fontSecondary },
  message: { flexDirection: "row", alignItems: "center", minHeight: 20, marginTop: HTSpacing.level3 },
  check: { width: 16, height: 16 },
  reason: { flexShrink: 1, fontSize: HTFontSizes.level6, color: HTColors.fontSecondary },
  good: { color: HTColors.statusOpen },
  bad: { color: HTColors.statusClosed },
});
