/*
 * Offers the way to the search in two forms. Without `useIcon` everything is left to the shared
 * bar; with it, a press goes to the search directly, taking along the current query and the
 * marketplace's context.
 */
import { useContext } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Touchable } from "../../../../src/kit/Touchable";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { SearchBarButton, type SearchBarButtonProps } from "../../../../src/search/SearchBarButton";
import { goToSearch } from "../../../../src/search/SearchBarButton/goToSearch";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

type Props = Pick<
  SearchBarButtonProps,
  "navigator" | "searchQuery" | "placeholderText" | "hideForSingleExperience" | "style" | "buttonStyle"
> & {
  /** Where something else needs the room. */
  useIcon?: boolean;
};

/** The way into the instant marketplace's search: a bar, or its icon alone. */
export function InstantSearchBarButton({ useIcon, ...bar }: Props) {
  // Read before the early return, although only the icon uses it, because hooks must run in the
  // same order on each render.
  const context = useContext(Marketplace.context);
  if (!useIcon) return <SearchBarButton {...bar} />;
  return (
    <View style={[styles.end, bar.style]}>
      <Touchable
        accessibilityLabel={bar.searchQuery || I18n.t("search")}
        onPress={() => goToSearch(bar.navigator, bar.searchQuery, context)}
        style={styles.button}
      >
        <Image source={ThemeManager.icons.instantSearchButtton()} style={styles.icon} />
      </Touchable>
    </View>
  );
}

/**
 * The button is 44 wide and high around an icon of 24, which leaves more room for the finger than
 * the picture shows.
 */
const styles = StyleSheet.create({
  end: { alignItems: "flex-end" },
  button: { width: 44, height: 44, alignItems: "flex-end", justifyContent: "center" },
  icon: { width: 24, height: 24 },
});
