/*
 * Draws the caller's actions as round icon buttons with a title below, in the order of the list.
 * The marketplace decides the colours: a black icon on yellow for one, a white icon on the accent
 * colour for the others.
 */
import { View } from "react-native";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

export interface WalletAction {
  /**
   * Serves as the React key and as the name of the function looked up in `ThemeManager.icons`. So
   * an icon may occur only once in a list, and a new name here needs an icon there.
   */
  icon: "addCredits" | "bankTransfer" | "redeemGiftCard";
  title: string;
  onPress: () => void;
}

/** What can be done with the credits. */
export const WalletActions = ({ actions }: { actions: readonly WalletAction[] }) => {
  const { accentColor, whiteColor, yellowColor, blackColor } = ThemeManager.colors;
  const isZarn = Marketplace.isZarn();
  return (
    <View style={styles.actions}>
      {actions.map(({ icon, title, onPress }) => (
        <Touchable key={icon} accessibilityLabel={title} onPress={onPress} style={styles.action}>
          <View style={[styles.badge, { backgroundColor: isZarn ? yellowColor() : accentColor() }]}>
            <Image
              source={ThemeManager.icons[icon]()}
              style={[styles.actionIcon, { tintColor: isZarn ? blackColor() : whiteColor() }]}
            />
          </View>
          <Text allowFontScaling numberOfLines={2} style={styles.actionTitle}>
            {title}
          </Text>
        </Touchable>
      ))}
    </View>
  );
};
