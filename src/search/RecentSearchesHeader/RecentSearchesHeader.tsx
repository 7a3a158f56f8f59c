/*
 * Draws the title row above the recent searches, with a button that clears them. A press does not
 * clear anything yet: it opens a native alert, and the caller's onClear runs from there.
 */
import { Alert, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";

export function RecentSearchesHeader({ onClear }: { onClear: () => void }) {
  // Cancel has no handler, so choosing it just closes the alert. OK is the one path to onClear,
  // which does the clearing itself.
  const confirm = () =>
    Alert.alert("", I18n.t("clear_recent_search_confirmation"), [
      { text: I18n.t("alert_cancel"), style: "cancel" },
      { text: I18n.t("alert_ok"), onPress: onClear },
    ]);
  return (
    <View style={styles.header}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("recent_searches")}
      </Text>
      <Button title={I18n.t("clear")} onPress={confirm} textStyle={styles.clear} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: "$edgeSpacing",
  },
  title: { fontSize: 14, fontWeight: "bold", color: "$charcoalGreyColor" },
  button: { minWidth: 0, paddingHorizontal: 0 },
  clear: { fontSize: 13, color: "$accentColor" },
});
