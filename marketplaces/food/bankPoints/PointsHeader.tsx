/*
 * Draws the bar above the steps of a points sheet, with the logo at one end and a cancel button at
 * the other. It decides nothing itself: the caller passes the handler, and leaves it out where
 * there is nothing left to cancel.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Button } from "../../../src/kit/Button";
import { Image } from "../../../src/kit/Image";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

/** The programme's name, and the way out for who can't or won't go on. */
export const PointsHeader = ({ onCancel }: { onCancel?: () => void }) => (
  <View style={styles.bar}>
    <Image source={ThemeManager.icons.adcbTouchpoints()} resizeMode="contain" style={styles.logo} />
    <Button
      title={I18n.t("common_cancel")}
      onPress={onCancel}
      style={styles.cancel}
      textStyle={styles.cancelText}
    />
  </View>
);

/**
 * Minimum heights let the bar and the button grow with larger text, while the logo is fitted into
 * a fixed 176 by 24.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 56,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$foodLightGray",
  },
  logo: { width: 176, height: 24 },
  cancel: { minHeight: 44, justifyContent: "center" },
  cancelText: { fontSize: 15, fontWeight: "600", color: "$pinkColor" },
});
