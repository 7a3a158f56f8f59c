/*
 * Draws a pill with the sort and filter buttons over the bottom of a list, and a round button
 * beside it when there is a way back up. It keeps no state: the parent says whether a filter
 * applies and, by giving or withholding onBackToTop, whether the round button is there.
 */
import { View } from "react-native";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Props {
  /**
   * Changes only the icon of the filter button; pressing it calls onFilter either way.
   */
  isFiltered: boolean;
  onSort: () => void;
  onFilter: () => void;
  /** Given once the list is scrolled further than a screen. */
  onBackToTop?: () => void;
}

/** Floats over a list's end: its order, its filter, and the way back up. */
export function ListBar({ isFiltered, onSort, onFilter, onBackToTop }: Props) {
  const { sortIcon, filterIcon, filtersAppliedIcon, arrowTop } = ThemeManager.icons;
  // Draws one half of the pill. The key is a translation key, and the icon is a function that is
  // called when the image is drawn.
  const button = (key: string, icon: typeof sortIcon, onPress: () => void) => (
    <Button
      title={I18n.t(key)}
      onPress={onPress}
      renderBefore={() => <Image source={icon()} style={styles.icon} />}
      style={styles.button}
      textStyle={styles.text}
    />
  );
  // The outer view spans the full width. With box-none it lets touches beside the buttons through
  // to the list beneath, while its children still take theirs; otherwise that strip couldn't be
  // used to scroll.
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <View style={styles.bar}>
        {button("sort", sortIcon, onSort)}
        <View style={styles.line} />
        {button("filter", isFiltered ? filtersAppliedIcon : filterIcon, onFilter)}
      </View>
      {onBackToTop ? (
        <Touchable accessibilityLabel={I18n.t("back_to_top")} onPress={onBackToTop} style={styles.top}>
          <Image source={arrowTop()} style={styles.topIcon} />
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The round button is placed absolutely within the strip, so its coming and going doesn't push the
 * pill off centre. Both are 44 high with a radius of 22, half of that, which rounds the pill's
 * ends and makes the button a circle.
 */
const styles = StyleSheet.create({
  place: {
    position: "absolute",
    start: 0,
    end: 0,
    bottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 20),
    alignItems: "center",
    justifyContent: "center",
  },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    height: 44,
    borderRadius: 22,
    backgroundColor: "$accentColor",
    ...ThemeManager.styles.shadow(0.2),
  },
  button: { flexDirection: "row", alignItems: "center", height: 44, paddingHorizontal: 20 },
  line: { width: 1, height: 20, backgroundColor: "$whiteColor" },
  icon: { width: 16, height: 16, marginEnd: 8, tintColor: "$whiteColor" },
  text: { fontSize: 14, fontWeight: "bold", color: "$whiteColor" },
  top: {
    position: "absolute",
    end: "$edgeSpacing",
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 22,
    backgroundColor: "$charcoalGreyColor",
  },
  topIcon: { width: 18, height: 18, tintColor: "$whiteColor" },
});
