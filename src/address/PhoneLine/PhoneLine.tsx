/*
 * Shows a phone number in one row, with an icon for verified or not verified where that is known.
 */
import { type StyleProp, type TextStyle, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Props {
  /**
   * A missing or empty number draws nothing, so callers may pass it unchecked.
   */
  phone?: string;
  /** Shows no mark where that is not known. */
  isPhoneVerified?: boolean;
  style?: StyleProp<TextStyle>;
}

/**
 * The Unicode left-to-right override, which keeps the groups of a number in order inside
 * right-to-left text.
 */
const LEFT_TO_RIGHT = "\u202D";

/**
 * +971-50-2345678 is shown as +971 50 2345678. String() keeps replaceAll from failing should the
 * data hold a number.
 */
export function PhoneLine({ phone, isPhoneVerified, style }: Props) {
  if (!phone) return null;
  const { phoneVerified, phoneNotVerified } = ThemeManager.icons;
  return (
    <View style={styles.row}>
      <Text allowFontScaling style={style}>
        {LEFT_TO_RIGHT + String(phone).replaceAll("-", " ")}
      </Text>
      {typeof isPhoneVerified === "boolean" && (
        <Image
          source={isPhoneVerified ? phoneVerified() : phoneNotVerified()}
          accessibilityLabel={I18n.t(isPhoneVerified ? "phone_verified" : "phone_not_verified")}
          style={styles.icon}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 6 },
  icon: { width: 16, height: 16 },
});
