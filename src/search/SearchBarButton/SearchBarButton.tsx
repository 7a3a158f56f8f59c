import { memo, useContext } from "react";
import type { Animated, StyleProp, ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ExperienceUtil } from "../../marketplace/ExperienceUtil";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { CompactSearchButton } from "./CompactSearchButton";
import { goToSearch } from "./goToSearch";
import { type AnimatedSearchConfig, RollingPlaceholder } from "./RollingPlaceholder";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  animatedSearchConfig?: AnimatedSearchConfig;
  placeholderText?: string;
  /** Draws nothing where the customer has one marketplace only. */
  hideForSingleExperience?: boolean;
  /** A round button over the page, which widens once the page is scrolled. */
  isCompact?: boolean;
  pageOffsetYAnimated?: Animated.Value;
}

function getMarketplacePlaceholder(isAnimated: boolean): string {
  if (isAnimated) return I18n.t("search_animated");
  if (Marketplace.isFood()) return I18n.t("food_search_placeholder");
  return I18n.t(Marketplace.isInstant() ? "search" : "search_placeholder");
}

/** The way into search, on pages that have no search field of their own. */
export const SearchBarButton = memo(function SearchBarButton(props: Props) {
  const { navigator, style, animatedSearchConfig, isCompact, pageOffsetYAnimated } = props;
  const context = useContext(Marketplace.context);
  const isHidden = useAppSelector(
    ({ whoami }) =>
      Boolean(props.hideForSingleExperience) &&
      ExperienceUtil.getAvailableExperiencesName(whoami.data).length < 2,
  );
  const isAnimated = Boolean(animatedSearchConfig?.options?.length);
  const placeholder = props.placeholderText || getMarketplacePlaceholder(isAnimated);
  if (isHidden) return null;
  if (isCompact) {
    return (
      <CompactSearchButton
        placeholder={placeholder}
        offset={pageOffsetYAnimated}
        onPress={() => goToSearch(navigator, context)}
      />
    );
  }
  return (
    <Touchable
      accessibilityLabel={placeholder}
      activeOpacity={1}
      onPress={() => goToSearch(navigator, context)}
      style={[styles.button, style]}
    >
      <Image source={ThemeManager.icons.search()} style={styles.icon} />
      <Text numberOfLines={1} style={styles.text}>
        {placeholder}
      </Text>
      {isAnimated && animatedSearchConfig && <RollingPlaceholder config={animatedSearchConfig} />}
    </Touchable>
  );
});
