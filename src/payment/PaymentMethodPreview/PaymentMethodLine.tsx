/*
 * Draws a payment method as an icon with its text and, where there is one, a number. Empty parts
 * are dropped before joining, so a method without a number gets no trailing space.
 */
import { View } from "react-native";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import type { PaymentMethodData } from "../getPaymentMethodData";

/** A way to pay, in one line. */
export const PaymentMethodLine = ({ image, text, number }: PaymentMethodData) => (
  <View style={styles.line}>
    <Image source={image()} resizeMode="contain" style={styles.icon} />
    <Text allowFontScaling style={styles.text}>
      {[text, number].filter(Boolean).join(" ")}
    </Text>
  </View>
);

/**
 * The icon's width follows from its height: 16 × 38 / 24 is about 25.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 10 },
  icon: { height: 16, aspectRatio: 38 / 24 },
  text: { flexShrink: 1, fontSize: 14, fontWeight: "bold" },
});
