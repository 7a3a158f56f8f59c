/*
 * Draws one product with a footer that depends on its eligibility. A returnable product gets a
 * button that leads to the form, an expired one a grey box, and any other value an outlined box
 * with an info icon. The message from the data is shown in all three, so the reason or the time
 * limit comes from there and not from this code.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { joinWords } from "../../i18n/joinWords";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { OrderItem } from "../../orders/OrderItem";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ReturnableProductData } from "../ReturnData";

interface Props {
  returnable: ReturnableProductData;
  onPress: () => void;
}

export function ReturnableCard({ returnable, onPress }: Props) {
  // A missing eligibility counts as returnable. Footer has the same default, and the two must
  // agree, or a dimmed product could carry a working button.
  const { productDetails, eligibility = "returnable" } = returnable;
  const canReturn = eligibility === "returnable";
  return (
    <View style={styles.card}>
      {productDetails ? (
        <OrderItem
          item={productDetails}
          isClickable={false}
          showQuantity={false}
          style={canReturn ? undefined : styles.dimmed}
        />
      ) : null}
      <Footer returnable={returnable} onPress={onPress} />
    </View>
  );
}

/**
 * Of the three footers the first alone uses onPress, so a product that can't go back offers
 * nothing to press.
 */
function Footer({ returnable: { productDetails, eligibility = "returnable", message }, onPress }: Props) {
  if (eligibility === "returnable") {
    return (
      <Touchable
        accessibilityLabel={joinWords([I18n.t("return_item_button"), productDetails?.title, message])}
        onPress={onPress}
        style={styles.button}
      >
        <Text style={styles.buttonText}>{I18n.t("return_item_button").toUpperCase()}</Text>
        <View style={styles.separator} />
        <Text style={styles.until}>{message}</Text>
        <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
      </Touchable>
    );
  }
  // closed comes second in the style list, so its border and background win over those of box.
  if (eligibility === "expired") {
    return (
      <View style={[styles.box, styles.closed]}>
        <Text style={styles.closedText}>{message}</Text>
      </View>
    );
  }
  // Reached by every value other than returnable and expired, so a new kind of eligibility lands
  // here and is treated as not returnable.
  return (
    <View style={styles.box}>
      <Text style={styles.notEligible}>{message}</Text>
      <Image source={ThemeManager.icons.returnStatusInfo()} style={styles.arrow} />
    </View>
  );
}

/**
 * Shared by the button and the boxes, so that all footers have the same size. Without the const
 * assertion "row" and "center" would widen to string and no longer fit the style types. It is
 * spread first, which lets each style add to it or override it.
 */
const row = {
  flexDirection: "row",
  alignItems: "center",
  minHeight: 44,
  marginHorizontal: 12,
  marginBottom: 12,
  paddingHorizontal: 12,
  borderWidth: 1,
  borderRadius: 4,
} as const;

const styles = StyleSheet.create({
  card: {
    marginBottom: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  dimmed: { opacity: 0.4 },
  button: { ...row, borderColor: "$accentColor" },
  buttonText: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
  separator: { width: 1, height: 10, marginHorizontal: 10, backgroundColor: "$steelColor" },
  until: { flex: 1, fontSize: 13, color: "$steelColor" },
  arrow: { width: 16, height: 16 },
  box: { ...row, justifyContent: "center", gap: 8, borderColor: "#9BA0B1" },
  notEligible: { fontSize: 13, fontWeight: "600", textAlign: "center" },
  closed: { borderColor: "#F0F1F4", backgroundColor: "#F0F1F4" },
  closedText: { fontSize: 13, textAlign: "center", color: "$steelColor" },
});
