/*
 * Shows a delivery warning as one pressable row with its title and a link text, and leaves the
 * details to the caller's handler. The address components pass their warning on unchecked, because
 * the decision whether there is anything to show is made here.
 */
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { DeliveryWarning } from "./ShownAddress";

interface Props {
  warning?: DeliveryWarning | null;
  onPress?: () => void;
}

export function DeliveryWarningRow({ warning, onPress }: Props) {
  // Either text is enough for a row. Without a handler there is none, since nothing would open the
  // details that it offers.
  if (!(warning?.title || warning?.message) || typeof onPress !== "function") return null;
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} style={styles.row}>
      <Image source={ThemeManager.icons.deliveryWarning()} style={styles.icon} />
      <Text allowFontScaling style={styles.text}>
        <Text style={styles.title}>{warning.title}</Text>{" "}
        <Text style={styles.more}>{I18n.t("learn_more")}</Text>
      </Text>
    </Touchable>
  );
}

/**
 * The text takes the remaining width, so a long title wraps beside the icon.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 36,
    marginTop: 8,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: "#FDECEE",
  },
  icon: { width: 16, height: 16 },
  text: { flex: 1 },
  title: { fontWeight: "bold" },
  more: { color: "$blueColor" },
});
