/*
 * Draws the button that leads into search, either as a bar in the page or as the compact button
 * that floats over it. Both forms share one text and one press handler, which goes back to the
 * search screen when there is a query and opens a search otherwise. The bar adds haptics, image
 * search and, if configured, suggestions that roll by beside the text.
 */
import { memo, useContext } from "react";
import { type Animated, Platform, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HapticsView } from "../../kit/HapticsView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ExperienceUtil } from "../../marketplace/ExperienceUtil";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";
import { ImageSearchButton } from "../ImageSearchButton";
import { CompactSearchButton } from "./CompactSearchButton";
import { goToSearch } from "./goToSearch";
import { type AnimatedSearchConfig, RollingPlaceholder } from "./RollingPlaceholder";
import { styles } from "./styles";

export interface SearchBarButtonProps {
  navigator: ScreenNavigator;
  /** Of results that a search screen opened: the text it searched for. The button leads back there. */
  searchQuery?: string;
  placeholderText?: string;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  /** Draws nothing where the customer has one marketplace only. */
  hideForSingleExperience?: boolean;
  animatedSearchConfig?: AnimatedSearchConfig;
  /** A round button over the page, which widens once the page is scrolled. */
  isCompact?: boolean;
  pageOffsetYAnimated?: Animated.Value;
}

/**
 * With rolling suggestions the text is a fixed lead-in, as the lines beside it do the suggesting.
 * Otherwise each marketplace names its own placeholder.
 */
function getMarketplacePlaceholder(isAnimated = false): string {
  return I18n.t(isAnimated ? "search_animated" : Marketplace.shop.search.placeholder);
}

const softPress = () => (Platform.OS === "ios" ? IOSHapticsStyles.SOFT : AndroidHapticsStyles.CONFIRM);

/** The way into search, on pages that have no search field of their own. */
export const SearchBarButton = memo(function SearchBarButton(props: SearchBarButtonProps) {
  const { navigator, searchQuery, buttonStyle, animatedSearchConfig } = props;
  const context = useContext(Marketplace.context);
  // The selector returns a boolean, so other changes to the store don't render the button again.
  // The marketplaces are counted only if the caller asked for hiding; with one or none the button
  // is hidden.
  const isHidden = useAppSelector(
    ({ whoami }) =>
      Boolean(props.hideForSingleExperience) &&
      ExperienceUtil.getAvailableExperiencesName(whoami.data).length < 2,
  );
  // Stands after the hooks, which must run in the same order on every render.
  if (isHidden) return null;

  // A missing config and an empty list of options both count as not animated.
  const isAnimated = Boolean(animatedSearchConfig?.options?.length);
  // Empty strings fall through to the next choice. The compact button has no rolling lines, so it
  // keeps the ordinary placeholder even when options are given.
  const text =
    searchQuery || props.placeholderText || getMarketplacePlaceholder(isAnimated && !props.isCompact);
  const search = () => goToSearch(navigator, searchQuery, context);
  if (props.isCompact) {
    return (
      <CompactSearchButton
        text={text}
        offset={props.pageOffsetYAnimated}
        onPress={search}
        buttonStyle={buttonStyle}
      />
    );
  }
  // Haptics are switched off outside the food marketplace. buttonStyle comes last in its list and
  // so wins over the marketplace's own look.
  return (
    <HapticsView hapticsStyle={softPress()} disabled={!Marketplace.isFood()} style={props.style}>
      <View style={[styles.button, Marketplace.isZarn() && styles.zarnButton, buttonStyle]}>
        <Touchable accessibilityLabel={text} activeOpacity={1} onPress={search} style={styles.entry}>
          <Image source={ThemeManager.icons.search()} style={styles.icon} />
          <Text numberOfLines={1} style={styles.text}>
            {text}
          </Text>
          {isAnimated && animatedSearchConfig && <RollingPlaceholder config={animatedSearchConfig} />}
        </Touchable>
        <ImageSearchButton navigator={navigator} />
      </View>
    </HapticsView>
  );
});
