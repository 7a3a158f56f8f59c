/*
 * Connects the coupon field to the request that changes the basket's coupon. Applying and removing
 * both go through `set`, which shows the loading, waits for `onSet` and keeps the text of a
 * failure. The coupon and the server's messages come back through `couponInfo`.
 */
import { useState } from "react";
import { View } from "react-native";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { CouponField } from "../../../../src/cart/CouponField";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { FoodCheckoutSessionData } from "../../FoodCheckoutSessionData";

interface FoodCouponInputProps {
  couponInfo?: FoodCheckoutSessionData["couponInfo"];
  /** An empty code takes the coupon off. */
  onSet: (code: string) => Promise<unknown>;
  disabled: boolean;
}

/** The basket's coupon, and what came of the last code. */
export function FoodCouponInput({ couponInfo = {}, onSet, disabled }: FoodCouponInputProps) {
  const [isLoading, setLoading] = useState(false);
  // A failed request goes before the `errorMessage` in the basket, so it has to be cleared at the
  // next try for that one to be seen.
  const [failure, setFailure] = useState("");
  const set = async (wanted: string) => {
    setLoading(true);
    setFailure("");
    // The rejection is turned into a text here, so the loading below ends after a failure as well.
    await onSet(wanted).catch((error) => setFailure(getDefaultApiError(error)));
    setLoading(false);
  };
  return (
    <View style={styles.field}>
      <CouponField
        code={couponInfo.code}
        error={failure || couponInfo.errorMessage}
        message={couponInfo.successMessage}
        onApply={(code) => void set(code)}
        onRemove={() => void set("")}
        isLoading={isLoading}
        isDisabled={disabled}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { marginHorizontal: "$edgeSpacing" } });
