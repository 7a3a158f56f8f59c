/*
 * Heads the recent searches with a title and a button that clears them. The button doesn't call
 * `onClear` itself: it opens an alert, and the call comes from the alert's confirming choice, so
 * cancelling leaves the list alone.
 */
import { Alert, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import { styles } from "./styles";

export function RecentSearchesHeader({ onClear }: { onClear: () => void }) {
  const confirm = () =>
    Alert.alert("", I18n.t("clear_recent_search_confirmation"), [
      { text: I18n.t("alert_cancel"), style: "cancel" },
      { text: I18n.t("alert_ok"), onPress: onClear },
    ]);
  return (
    <View style={styles.header}>
      <Text allowFontScaling accessibilityRole="header" style={styles.headerText}>
        {I18n.t("recent_searches")}
      </Text>
      <Button title={I18n.t("clear")} onPress={confirm} textStyle={styles.clear} style={styles.clearButton} />
    </View>
  );
}
