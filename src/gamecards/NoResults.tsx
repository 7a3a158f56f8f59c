import { View } from "react-native";
import { I18n } from "../i18n/I18n";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";

/** In the place of a grid that a search or a filter has left empty. */
export const NoResults = ({ text }: { text?: string }) => (
  <View accessibilityLiveRegion="polite" style={styles.box}>
    <Text allowFontScaling style={styles.title}>
      {I18n.t("gm_c_no_search_results_title")}
    </Text>
    {text ? (
      <Text allowFontScaling style={styles.text}>
        {text}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: "center", gap: 6, paddingVertical: 60 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: "bold" },
  text: { fontSize: 14, lineHeight: 20, color: "$steelColor" },
});
