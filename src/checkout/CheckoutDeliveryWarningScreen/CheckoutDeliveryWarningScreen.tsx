/*
 * Shows a delivery warning in a sheet: a fixed icon, the title, the message and, where the warning
 * has some, a row of pictures. It only displays what it is given and reports nothing back. The
 * title also serves as the sheet's accessibility label.
 */
import { View } from "react-native";
import type { DeliveryWarning } from "../../address/ShippingAddress";
import { Image } from "../../kit/Image";
import { Overlay } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";

export interface CheckoutDeliveryWarningScreenProps extends ScreenProps {
  deliveryWarning?: DeliveryWarning | null;
}

/** What may get in the way of a delivery to the chosen address. */
export function CheckoutDeliveryWarningScreen(props: CheckoutDeliveryWarningScreenProps) {
  const { navigator, deliveryWarning } = props;
  // Covers both null and undefined: the sheet then opens with its icon but without title or
  // message.
  const { title, message, icons } = deliveryWarning ?? {};
  // The icons are addresses of pictures. Each address is also the React key below, so it should
  // occur once in a warning.
  const pictures = present(icons);
  // Without pictures the row is left out altogether, or its top margin would leave a gap under the
  // message.
  return (
    <Overlay navigator={navigator} accessibilityLabel={title}>
      {() => (
        <View style={styles.content}>
          <Image source={ThemeManager.icons.deliveryWarning()} style={styles.icon} />
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Text allowFontScaling style={styles.message}>
            {message}
          </Text>
          {pictures.length > 0 ? (
            <View style={styles.pictures}>
              {pictures.map((uri) => (
                <Image key={uri} source={{ uri }} resizeMode="contain" style={styles.picture} />
              ))}
            </View>
          ) : null}
        </View>
      )}
    </Overlay>
  );
}

/**
 * Pictures wrap when a line is full. Three need 3 × 75 + 2 × 12 = 249, which fits a sheet 320
 * wide, where the padding leaves 272; a fourth would need 336 and moves down.
 */
const styles = StyleSheet.create({
  content: { alignItems: "center", padding: 24, paddingBottom: "$safeAreaBottomSpacing + 24" },
  icon: { width: 32, height: 32 },
  title: { marginTop: 12, fontSize: 17, fontWeight: "bold", textAlign: "center" },
  message: { marginTop: 6, fontSize: 15, lineHeight: 22, color: "$steelColor", textAlign: "center" },
  pictures: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 12, marginTop: 20 },
  picture: { width: 75, height: 66 },
});
