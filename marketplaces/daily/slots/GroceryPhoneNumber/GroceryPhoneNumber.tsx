/*
 * Shows a phone number next to a pill that says whether it is verified. One flag, isPhoneVerified,
 * picks the pill's tint, icon, text and text color, so the four always agree.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { contactText } from "../../../../src/utils/contactText";

interface Props {
  phone: string;
  /**
   * Left out, it counts as not verified, so a number of unknown state gets the red pill.
   */
  isPhoneVerified?: boolean;
}

/** The number that the driver calls, and whether it is proved to be the customer's. */
export function GroceryPhoneNumber({ phone, isPhoneVerified = false }: Props) {
  // The icons are functions: the fitting one is picked first and called afterwards, so the other
  // isn't called at all.
  const { phoneVerified, phoneNotVerified } = ThemeManager.icons;
  return (
    <View style={styles.row}>
      <View style={[styles.pill, isPhoneVerified ? styles.verified : styles.unverified]}>
        <Image source={(isPhoneVerified ? phoneVerified : phoneNotVerified)()} style={styles.icon} />
        <Text style={[styles.label, isPhoneVerified ? styles.verifiedText : styles.unverifiedText]}>
          {I18n.t(isPhoneVerified ? "grocery_phone_verified" : "grocery_phone_unverified")}
        </Text>
      </View>
      <Text allowFontScaling style={styles.phone}>
        {contactText(phone)}
      </Text>
    </View>
  );
}

/**
 * The row wraps, so a long number moves below the pill on a narrow screen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 12,
  },
  verified: { backgroundColor: "rgba(47, 86, 201, 0.1)" },
  unverified: { backgroundColor: "rgba(198, 47, 47, 0.08)" },
  icon: { width: 12, height: 12 },
  label: { fontSize: 11, fontWeight: "bold" },
  verifiedText: { color: "$blueColor" },
  unverifiedText: { color: "$groceryRed" },
  phone: { fontSize: 13, color: "$steelColor" },
});
