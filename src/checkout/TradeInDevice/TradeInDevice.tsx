/*
 * Shows a traded-in device in words, in one of two layouts chosen by confirmationScreen. During
 * checkout the box explains itself with a note above and one below the device; on confirmation
 * both notes give way to a heading outside the box. The edit button depends on onEdit alone, not
 * on the layout.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";

export interface TradeInDeviceProps {
  /** What the device is, in words. Without them there is nothing to see. */
  device?: string;
  /**
   * Without a function here there is no edit button, so a confirmation that should be read-only
   * has to leave it out.
   */
  onEdit?: () => void;
  /** The trade-in is agreed on: the device stands alone, under a heading. */
  confirmationScreen?: boolean;
}

/** The old device that pays a part of the new one. */
export function TradeInDevice({ device, onEdit, confirmationScreen }: TradeInDeviceProps) {
  // An empty text counts as no device too, so neither the heading nor the box is left standing
  // around nothing.
  if (!device) return null;
  return (
    <View style={styles.section}>
      {confirmationScreen ? (
        <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
          {I18n.t("trade_in_device")}
        </Text>
      ) : null}
      <View style={styles.box}>
        {confirmationScreen ? null : (
          <Text allowFontScaling style={styles.note}>
            {I18n.t("your_trade_in_device")}
          </Text>
        )}
        <View style={styles.row}>
          <Text allowFontScaling style={styles.device}>
            {device}
          </Text>
          {typeof onEdit === "function" ? (
            <Touchable accessibilityLabel={`${I18n.t("edit")}, ${device}`} onPress={onEdit}>
              <Text allowFontScaling style={styles.edit}>
                {I18n.t("edit")}
              </Text>
            </Touchable>
          ) : null}
        </View>
        {confirmationScreen ? null : (
          <Text allowFontScaling style={styles.note}>
            💰 {I18n.t("trade_in_device_value")}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * These need the theme's StyleSheet, as React Native's own knows no names like $edgeSpacing.
 */
const styles = StyleSheet.create({
  section: { gap: 10, marginTop: 10, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  heading: { fontSize: 19, fontWeight: "bold" },
  box: { gap: 6, padding: 14, borderRadius: 8, backgroundColor: "$lightGrayColor" },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  device: { flex: 1, fontSize: 15, fontWeight: "bold" },
  edit: { fontSize: 14, color: "$accentColor" },
  note: { fontSize: 13, color: "$steelColor" },
});
