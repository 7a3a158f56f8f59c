/*
 * Draws the earlier searches as a row of chips that scrolls sideways. Each chip has two separate
 * touch areas: the text repeats the search and the icon removes it. Both hand over the plain text,
 * so the component keeps no state and the new list comes back from its parent.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { queryOf, type RecentSearch } from "../../../../src/search/RecentSearches";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface Props {
  searches: readonly RecentSearch[];
  onPress: (text: string) => void;
  onRemove: (text: string) => void;
}

/** Earlier searches side by side, to repeat or to forget. */
export const RecentChips = ({ searches, onPress, onRemove }: Props) => (
  <View style={styles.section}>
    <Text allowFontScaling accessibilityRole="header" style={styles.title}>
      {I18n.t("recent_searches")}
    </Text>
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {searches.map((search, index) => {
        // A search is stored either as a string or as an object with a query; from here on only
        // its text counts.
        const text = queryOf(search);
        return (
          <View key={`${text} ${index}`} style={styles.chip}>
            <Touchable accessibilityLabel={undefined} onPress={() => onPress(text)} style={styles.search}>
              <Text numberOfLines={1} style={styles.text}>
                {text}
              </Text>
            </Touchable>
            <Touchable
              accessibilityLabel={`${I18n.t("instant_remove_search")}: ${text}`}
              onPress={() => onRemove(text)}
              style={styles.remove}
            >
              <Image source={ThemeManager.icons.instantRemoveSuggestion()} style={styles.icon} />
            </Touchable>
          </View>
        );
      })}
    </ScrollView>
  </View>
);

/**
 * The radius is half the chip's height of 36, which makes the ends round. A long search is cut off
 * at 180, so the remove button stays within reach. The small icon sits in a touch area of 34 by
 * 36.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 16 },
  title: { marginHorizontal: "$edgeSpacing", fontSize: 16, fontWeight: "bold" },
  row: { gap: 8, paddingTop: 12, paddingHorizontal: "$edgeSpacing" },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    height: 36,
    borderRadius: 18,
    backgroundColor: "$instantFadedBlueColor",
  },
  search: { maxWidth: 180, height: 36, justifyContent: "center", paddingStart: 14 },
  text: { fontSize: 14 },
  remove: { width: 34, height: 36, alignItems: "center", justifyContent: "center" },
  icon: { width: 12, height: 12 },
});
