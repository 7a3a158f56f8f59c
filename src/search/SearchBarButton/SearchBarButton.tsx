import { useContext } from "react";
import { Pressable, type StyleProp, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { goToSearch } from "./goToSearch";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
}

function getMarketplacePlaceholder(): string {
  if (Marketplace.isFood()) return I18n.t("food_search_placeholder");
  return I18n.t(Marketplace.isInstant() ? "search" : "search_placeholder");
}

/** The way into search, on pages that have no search field of their own. */
export function SearchBarButton({ navigator, style }: Props) {
  const context = useContext(Marketplace.context);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => goToSearch(navigator, context)}
      style={[styles.touchArea, style]}
    >
      {({ pressed }) => (
        <>
          <Image source={ThemeManager.icons.search()} style={styles.icon} />
          <Text numberOfLines={1} style={[styles.text, pressed && styles.pressed]}>
            {getMarketplacePlaceholder()}
          </Text>
        </>
      )}
    </Pressable>
  );
}
