/*
 * Puts a title above a list of searches, with a clear button at the other end if there is
 * something to call. It keeps no state: clearing is left to the caller's onClear.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

interface HTSearchResultsHeaderProps {
  title: string;
  /**
   * Without it the header is the title alone.
   */
  onClear?: () => void;
}

export const HTSearchResultsHeader = ({ title, onClear }: HTSearchResultsHeaderProps) => (
  <View style={styles.header}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {onClear ? (
      <Touchable accessibilityLabel={undefined} onPress={onClear}>
        <Text style={styles.clear}>{I18n.t("ht_search_clear")}</Text>
      </Touchable>
    ) : null}
  </View>
);

/**
 * space-between pushes the clear button to the far edge; a title without one stays at the start.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: HTSpacing.level4,
    paddingHorizontal: HTSpacing.level9,
    paddingVertical: HTSpacing.level4,
  },
  title: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level8, fontWeight: "bold" },
  clear: { color: HTColors.primary, fontSize: HTFontSizes.level6 },
});
