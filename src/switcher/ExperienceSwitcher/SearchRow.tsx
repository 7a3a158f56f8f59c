/*
 * Shows the search button, with a wishlist button beside it in zarn or a filter button in food, in
 * a bar that can fold away. isHidden drives the folding: it becomes an expansion value that sets
 * height and opacity together, while the flag itself turns off touches, focus and screen readers
 * without waiting for the animation. The side buttons act in different ways: the wishlist goes
 * through the navigator, the filters through an event whose listener does the rest.
 */
import { memo, useContext } from "react";
import { Animated, View } from "react-native";
import { customerStatusHandler } from "../../account/customerStatusHandler";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { CanFocus, Touchable } from "../../kit/Touchable";
import { useExpansion } from "../../kit/useExpansion";
import { EventEmitter } from "../../links/EventEmitter";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { type AnimatedSearchConfig, SearchBarButton } from "../../search/SearchBarButton";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

/**
 * Height of the open bar. It is multiplied by the expansion, so at 0.5 the bar is 26 high and half
 * opaque.
 */
const HEIGHT = 52;

const WishlistButton = memo(function WishlistButton({ navigator }: { navigator: ScreenNavigator }) {
  // The badge below tests count > 0 and not count itself: a bare 0 would be drawn as a child, and
  // React Native accepts no text outside a Text.
  const count = useAppSelector(({ wishlist }) => wishlist.wishlistItemsCount);
  // The push is handed over as a callback and not run here; open passes itself along too, so the
  // handler is able to start the same press again.
  const open = () =>
    customerStatusHandler(navigator, open, () => void navigator.push({ screen: "zarn.WishlistScreen" }));
  return (
    <Touchable
      accessibilityLabel={I18n.t("switcher_wishlist", { count })}
      onPress={open}
      style={styles.sideButton}
    >
      <Image source={ThemeManager.icons.favourite()} style={styles.sideIcon} />
      {count > 0 && (
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{count}</Text>
        </View>
      )}
    </Touchable>
  );
});

function FoodFilterButton() {
  return (
    <Touchable
      accessibilityLabel={I18n.t("switcher_food_filters")}
      onPress={() => EventEmitter.emitter.emit("openFoodHomeScreenFilters")}
      style={styles.sideButton}
    >
      <Image source={ThemeManager.icons.foodFilterbutton()} style={styles.sideIcon} />
    </Touchable>
  );
}

interface Props {
  navigator: ScreenNavigator;
  animatedSearchConfig?: AnimatedSearchConfig;
  /**
   * Folds the bar but keeps it mounted, so its parts keep their state.
   */
  isHidden: boolean;
}

/** The bar under the marketplaces: it leaves while the page is scrolled down. */
export const SearchRow = memo(function SearchRow({ navigator, animatedSearchConfig, isHidden }: Props) {
  const context = useContext(Marketplace.context);
  const expansion = useExpansion(!isHidden);
  return (
    <Animated.View
      aria-hidden={isHidden}
      pointerEvents={isHidden ? "none" : "auto"}
      style={[styles.collapsible, { height: Animated.multiply(expansion, HEIGHT), opacity: expansion }]}
    >
      <CanFocus value={!isHidden}>
        <View style={styles.searchRow}>
          <SearchBarButton
            navigator={navigator}
            animatedSearchConfig={animatedSearchConfig}
            style={styles.searchButton}
          />
          {context.isZarn() && <WishlistButton navigator={navigator} />}
          {context.isFood() && <FoodFilterButton />}
        </View>
      </CanFocus>
    </Animated.View>
  );
});
