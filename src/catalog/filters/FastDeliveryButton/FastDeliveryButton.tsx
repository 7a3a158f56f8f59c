/*
 * Draws a button that shows which delivery a search is narrowed to and asks its owner to open the
 * choice. The chosen code is read from the search and looked up among the options that the facets
 * give; the option found decides both the label and the colours. The button changes no search
 * itself: a press measures where it stands and hands that height to onPress. Whether it is open or
 * loading is also the owner's to say.
 */
import { useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { Loader } from "../../../kit/Loader";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { CatalogFacet, CatalogSearchQuery } from "../../CatalogPageData";
import { deliveryOptions, FULFILLMENT } from "../deliveryOptions";
import { choicesIn } from "../searchChanges";

interface Props {
  search: CatalogSearchQuery;
  facets: readonly CatalogFacet[];
  isOpen?: boolean;
  isLoading?: boolean;
  /** Given how far down the screen the button stands. */
  onPress: (top: number) => void;
}

/** The way to the deliveries that a listing can be narrowed to; it bears the name of the chosen one. */
export function FastDeliveryButton({ search, facets, isOpen, isLoading, onPress }: Props) {
  // Held for measuring at the moment of a press, since scrolling may have moved the button since
  // it was drawn. The view is marked as not collapsable because Android may otherwise leave it out
  // of the native tree, with nothing to measure.
  const button = useRef<View>(null);
  // One choice is shown at most; if the search holds several, the first one counts.
  const [chosen] = choicesIn(search, FULFILLMENT);
  // Stays undefined when nothing is chosen or when the facets don't offer the chosen code. The
  // button then has its general name and unselected colours.
  const option = deliveryOptions(facets).find(({ code }) => code === chosen);
  const { chevronDown, chevronUp } = ThemeManager.icons;
  return (
    <View ref={button} collapsable={false}>
      <Touchable
        accessibilityLabel={undefined}
        accessibilityState={{ expanded: Boolean(isOpen) }}
        isBusy={isLoading}
        onPress={() => button.current?.measureInWindow((_x, top) => onPress(top))}
        style={[styles.button, option && styles.selected]}
      >
        <Text style={[styles.label, option && styles.selectedLabel]}>
          {option?.name ?? I18n.t("filter_fast_delivery")}
        </Text>
        {isLoading ? (
          <Loader size={11} color={ThemeManager.colors.blueColor()} style={styles.loader} />
        ) : (
          <Image
            source={isOpen ? chevronUp() : chevronDown()}
            style={[styles.chevron, option && styles.selectedChevron]}
          />
        )}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    height: 30,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "#FEF77E",
    borderRadius: 8,
    backgroundColor: "#FEF77E",
  },
  selected: { borderColor: "$blueColor", backgroundColor: "$whiteColor" },
  label: { fontSize: 13, fontWeight: "bold", color: "$blackColor" },
  selectedLabel: { color: "$blueColor" },
  chevron: { width: 11, height: 11, marginStart: 6, tintColor: "$blackColor" },
  selectedChevron: { tintColor: "$blueColor" },
  loader: { width: 11, marginStart: 6 },
});
