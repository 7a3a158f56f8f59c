/*
 * Lays an optional help button and a round close button in one row at the top of a food order's
 * tracking page. It keeps no state: each press goes straight to the callback passed in, and
 * leaving out onHelp leaves out the help button.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Button } from "../../../src/kit/Button";
import { Image } from "../../../src/kit/Image";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

interface Props {
  onDismiss: () => void;
  /** Guests have no order to be helped with. */
  onHelp?: () => void;
}

export const FoodOrderTrackingHeader = ({ onDismiss, onHelp }: Props) => (
  <View style={styles.header}>
    {onHelp ? (
      <Button title={I18n.t("food_need_help")} onPress={onHelp} style={styles.help} textStyle={styles.text} />
    ) : null}
    <Touchable accessibilityLabel={I18n.t("close")} onPress={onDismiss} style={styles.close}>
      <Image source={ThemeManager.icons.formClose()} style={styles.icon} />
    </Touchable>
  </View>
);

/**
 * The auto start margin of close takes up the free width, so the button stays at the end even when
 * no help button stands before it; space-between alone would put a lone child at the start.
 */
const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    width: "100%",
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 8,
    backgroundColor: "$whiteColor",
  },
  help: { minHeight: 34, justifyContent: "center" },
  text: { fontSize: "$increasedLargeFont", fontWeight: "600", color: "$accentColor" },
  close: {
    marginStart: "auto",
    width: 34,
    height: 34,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 17,
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(0.2),
  },
  icon: { width: 16, height: 16 },
});
