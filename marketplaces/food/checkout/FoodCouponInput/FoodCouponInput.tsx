import { useState } from "react";
import { View } from "react-native";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { TextInput } from "../../../../src/kit/TextInput";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodCheckoutSessionData } from "../../FoodCheckoutSessionData";

interface FoodCouponInputProps {
  couponInfo?: FoodCheckoutSessionData["couponInfo"];
  /** An empty code takes the coupon off. */
  onSet: (code: string) => Promise<unknown>;
  disabled: boolean;
}

/** Takes a coupon's code, and says what came of it. */
export function FoodCouponInput({ couponInfo = {}, onSet, disabled }: FoodCouponInputProps) {
  const { code = "", successMessage, errorMessage } = couponInfo;
  const [text, setText] = useState(code);
  const [isLoading, setLoading] = useState(false);
  const [failure, setFailure] = useState("");
  const [isActive, setActive] = useState(false);
  const isApplied = code !== "" && !errorMessage;
  const message = failure || errorMessage;

  const set = async (wanted: string) => {
    if (isLoading || disabled) return;
    setLoading(true);
    setFailure("");
    try {
      await onSet(wanted);
    } catch (error) {
      setFailure(getDefaultApiError(error));
    }
    setLoading(false);
  };
  return (
    <View style={styles.box}>
      <View style={[styles.row, isActive && styles.active]}>
        <Image source={ThemeManager.icons.coupon()} style={styles.icon} />
        <TextInput
          value={text}
          onChangeText={setText}
          onFocus={() => setActive(true)}
          onBlur={() => setActive(false)}
          onSubmitEditing={() => text.trim() && void set(text.trim())}
          editable={!isApplied}
          accessibilityLabel={I18n.t("food_checkout_coupon_code")}
          placeholder={I18n.t("food_coupon_placeholder")}
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="done"
          style={[styles.input, text ? styles.filled : null]}
        />
        <Button
          title={I18n.t(isApplied ? "food_coupon_remove" : "food_coupon_apply")}
          disabled={disabled || !text.trim()}
          isLoading={isLoading}
          onPress={() => void set(isApplied ? "" : text.trim())}
          style={[styles.button, (disabled || !text.trim()) && styles.dimmed]}
          textStyle={styles.buttonText}
        />
      </View>
      {message ? (
        <Text accessibilityRole="alert" style={[styles.message, styles.error]}>
          {message}
        </Text>
      ) : null}
      {successMessage && !message ? (
        <Text style={[styles.message, styles.success]}>{successMessage}</Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, marginHorizontal: "$edgeSpacing" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 4,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$borderColor",
  },
  active: { borderColor: "$formInputActiveColor" },
  icon: { width: 20, height: 20, marginStart: 8 },
  // The row shows the focus.
  input: { flex: 1, minWidth: 0, height: 42, fontSize: 15, outlineStyle: "solid", outlineWidth: 0 },
  filled: { fontWeight: "bold" },
  button: {
    minHeight: 42,
    justifyContent: "center",
    paddingHorizontal: 18,
    borderRadius: 9,
    backgroundColor: "$foodGreen",
  },
  dimmed: { opacity: 0.7 },
  buttonText: { fontSize: 14, fontWeight: "bold", color: "$whiteColor" },
  message: { padding: 10, fontSize: 13, borderRadius: 8 },
  error: { color: "#B3261E", backgroundColor: "#FDECEA" },
  success: { color: "$foodGreen", backgroundColor: "#E8F6EE" },
});
