/*
 * Draws a saved card's brand icon and its last digits behind four stars. The brand is put in
 * capitals for the lookup, which doesn't know small letters, and the number is kept left to right
 * so that the stars stay before the digits in right-to-left languages.
 */
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { lastDigits } from "../../utils/lastDigits";
import { leftToRight } from "../../utils/leftToRight";
import { getPaymentMethodData } from "../getPaymentMethodData";
import type { SavedPaymentCard } from "../SavedPaymentCard";

/** A saved card as its owner knows it: by the brand and the last digits. */
export const CardNumber = ({ card: { ccType, ccMasked } }: { card: SavedPaymentCard }) => (
  <>
    <Image
      source={getPaymentMethodData(ccType?.toUpperCase()).image()}
      accessibilityLabel={ccType}
      resizeMode="contain"
      style={styles.brand}
    />
    <Text allowFontScaling style={styles.number}>
      {leftToRight(`**** ${lastDigits(ccMasked)}`)}
    </Text>
  </>
);

/**
 * The number must not shrink, or its digits could be cut in a narrow line.
 */
const styles = StyleSheet.create({
  brand: { width: 32, height: 20 },
  number: { flexShrink: 0, fontSize: 14, fontWeight: "bold" },
});
