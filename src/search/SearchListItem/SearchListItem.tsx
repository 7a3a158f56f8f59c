/*
 * Renders one search as a row with two touch areas, one that searches and one that puts the text
 * into the field, followed by a row for each further category. The text is rendered as HTML, while
 * the label around the arrow needs it plain, so it passes through `plainText` there. The item
 * holds no state: presses go straight to the callbacks in the props.
 */
import { memo } from "react";
import { Platform, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HapticsView } from "../../kit/HapticsView";
import { HtmlView } from "../../kit/HtmlView";
import { plainText } from "../../kit/HtmlView/markup";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { About, Touchable } from "../../kit/Touchable";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";
import { present } from "../../utils/present";
import type { SuggestionCategory } from "../SearchSuggestionsData";
import { styles } from "./styles";

export interface SearchListItemProps {
  /** HTML: what is plain text has to be escaped. */
  text?: string;
  /**
   * The order matters: the first one is what a press on the text itself searches in.
   */
  categories?: readonly SuggestionCategory[];
  /** Searches; in the category, if given. */
  onPress: (category?: SuggestionCategory) => void;
  /** Puts the text into the field, to go on from there. */
  onSetSearch: () => void;
  style?: StyleProp<ViewStyle>;
}

const Category = ({ category }: { category: SuggestionCategory }) => (
  <Text allowFontScaling style={styles.place}>
    {I18n.t("suggestion_in_category")} <Text style={styles.category}>{category.name}</Text>
  </Text>
);

/** A search to repeat or to take up, and the categories that it can be made in; the first goes with the text. */
export const SearchListItem = memo(function SearchListItem(props: SearchListItemProps) {
  const { text, onPress, onSetSearch, style } = props;
  // With [audio, gaming, toys], `first` is audio and `others` are gaming and toys. Without
  // categories `first` is undefined, so a press on the text calls `onPress(undefined)`, a search
  // in no category.
  const [first, ...others] = present(props.categories);
  // Undefined and empty texts give no row at all, not even its border or categories.
  if (!text) return null;
  return (
    <HapticsView
      hapticsStyle={Platform.OS === "ios" ? IOSHapticsStyles.SOFT : AndroidHapticsStyles.CONFIRM}
      disabled={!Marketplace.isZarn()}
      style={[styles.item, style]}
    >
      <View style={styles.line}>
        <Touchable accessibilityLabel={undefined} onPress={() => onPress(first)} style={styles.search}>
          <HtmlView value={text} stylesheet={{ p: styles.text }} />
          {first && <Category category={first} />}
        </Touchable>
        <About value={plainText(text)}>
          <Touchable accessibilityLabel={I18n.t("search_set")} onPress={onSetSearch} style={styles.set}>
            <Image source={ThemeManager.icons.setArrow()} style={styles.arrow} />
          </Touchable>
        </About>
      </View>
      {others.map((category) => (
        <Touchable
          key={category.url}
          accessibilityLabel={undefined}
          onPress={() => onPress(category)}
          style={styles.other}
        >
          <Category category={category} />
        </Touchable>
      ))}
    </HapticsView>
  );
});
