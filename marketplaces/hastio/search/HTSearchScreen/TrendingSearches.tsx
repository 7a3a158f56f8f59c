/*
 * Shows popular searches as tags that wrap over several lines, under a header. Pressing one hands
 * its query to the caller, which does the searching.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { HTSuggestion } from "../../catalog/HTWidgetData";
import { HTTag } from "../../kit/HTTag";
import { HTSpacing } from "../../theme/tokens";
import { HTModuleHeader } from "../../widgets/HTModuleHeader";

interface TrendingSearchesProps {
  /**
   * Each q serves as a key, so it may occur only once. An empty list hides the header too.
   */
  data: readonly HTSuggestion[];
  /**
   * Gets q, the query itself, and not the text on the tag.
   */
  onPress: (query: string) => void;
}

export const TrendingSearches = ({ data, onPress }: TrendingSearchesProps) =>
  data.length > 0 ? (
    <View style={styles.section}>
      <HTModuleHeader title={I18n.t("ht_search_trending")} />
      <View style={styles.tags}>
        {data.map(({ q, text }) => (
          <HTTag key={q} type="border" text={text} onPress={() => onPress(q)} customStyle={styles.tag} />
        ))}
      </View>
    </View>
  ) : null;

/**
 * gap spaces the tags both within a line and between lines.
 */
const styles = StyleSheet.create({
  section: { gap: HTSpacing.level6, paddingHorizontal: HTSpacing.level9, paddingVertical: HTSpacing.level9 },
  tags: { flexDirection: "row", flexWrap: "wrap", gap: HTSpacing.level4 },
  tag: { minHeight: 36 },
});
