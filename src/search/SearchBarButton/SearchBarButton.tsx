import { useContext } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { goToSearch } from "./goToSearch";
import { type AnimatedSearchConfig, RollingPlaceholder } from "./RollingPlaceholder";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  animatedSearchConfig?: AnimatedSearchConfig;
}

function getMarketplacePlaceholder(isAnimated: boolean): string {
  if (isAnimated) return I18n.t("search_animated");
  if (Marketplace.isFood()) return I18n.t("food_search_placeholder");
  return I18n.t(Marketplace.isInstant() ? "search" : "search_placeholder");
}

/** The way into search, on pages that have no search field of their own. */
export function SearchBarButton({ navigator, style, animatedSearchConfig }: Props) {
  const context = useContext(Marketplace.context);
  const isAnimated = Boolean(animatedSearchConfig?.options?.length);
  const placeholder = getMarketplacePlaceholder(isAnimated);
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
}
