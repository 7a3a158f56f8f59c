/*
 * Draws the picture whose address the store keeps under the loyalty banners, 126 by 34 unless the
 * caller's `style` overrides that, and draws nothing while the address is missing or empty.
 */
import type { ImageStyle, StyleProp } from "react-native";
import { I18n } from "../i18n/I18n";
import { Image } from "../kit/Image";
import { useAppSelector } from "../store/AppHooks";
import { StyleSheet } from "../theme/StyleSheet";

/** The membership's name, at the top of its sheets. */
export function Logo({ style }: { style?: StyleProp<ImageStyle> }) {
  const uri = useAppSelector(({ customer }) => customer.loyalty?.banners?.misc?.zarnColorIcon);
  return uri ? (
    <Image
      source={{ uri }}
      accessibilityLabel={I18n.t("membership_name")}
      resizeMode="contain"
      style={[styles.logo, style]}
    />
  ) : null;
}

const styles = StyleSheet.create({ logo: { alignSelf: "center", width: 126, height: 34 } });
