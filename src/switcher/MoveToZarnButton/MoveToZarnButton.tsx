/*
 * Offers a button that takes the customer to the zarn marketplace and draws nothing when
 * `Marketplace.isZarn()` already holds, so a screen can place it without a check of its own.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Marketplace } from "../../marketplace/Marketplace";
import { afresh } from "../../marketplace/RenderOptions";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * Depends on no prop, so it stands outside the component and every render hands the button the
 * same function.
 */
const goToZarn = () => void Marketplace.switchToMarketplace("zarn", afresh);

/** The way out of another marketplace that has nothing to show. */
export function MoveToZarnButton({ style }: { style?: StyleProp<ViewStyle> }) {
  if (Marketplace.isZarn()) return null;
  return (
    <Button
      title={I18n.t("move_to_zarn")}
      onPress={goToZarn}
      renderAfter={() => <Image source={ThemeManager.icons.backToZarnButton()} style={styles.icon} />}
      style={[styles.button, style]}
      textStyle={styles.text}
    />
  );
}

/**
 * The caller's `style` comes after `button` in the array, so it can override these margins and
 * paddings.
 */
const styles = StyleSheet.create({
  button: { flexDirection: "row", minHeight: 44, marginTop: 16, paddingHorizontal: 16 },
  text: { fontSize: "$appFontCallout", fontWeight: "bold", color: "$accentColor" },
  icon: { width: 18, height: 18, marginStart: 8 },
});
