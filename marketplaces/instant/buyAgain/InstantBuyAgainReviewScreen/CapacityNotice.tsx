/*
 * Picks one of three texts, with a matching background, for the state of the cart, and shows
 * nothing if the text for that state is missing or empty.
 */
import { View } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { BuyAgainPage } from "../BuyAgainPage";

interface Props {
  texts: BuyAgainPage["reviewText"];
  isBulky: boolean;
  isTooMuch: boolean;
}

/** Says whether the cart can go as it is. */
export function CapacityNotice({ texts = {}, isBulky, isTooMuch }: Props) {
  // Too much is asked first, because such a cart is often bulky as well: 11 litres with limits of
  // 5 and 10 sets both flags, and the alert has to win.
  const [text, look] = isTooMuch
    ? [texts.alert, styles.alert]
    : isBulky
      ? [texts.information, styles.information]
      : [texts.success, styles.success];
  if (!text) return null;
  return (
    <View accessibilityLiveRegion="polite" style={[styles.notice, look]}>
      <Text allowFontScaling style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: "$edgeSpacing", padding: 12, borderRadius: 8 },
  success: { backgroundColor: "#E3F4E9" },
  information: { backgroundColor: "$instantFadedBlueColor" },
  alert: { backgroundColor: "#FDE7E1" },
  text: { fontSize: 14, lineHeight: 20 },
});
