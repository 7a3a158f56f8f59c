/*
 * Draws one of the history tabs as a thin frame around a white filling. It keeps no state: the
 * parent says whether the tab is active and reacts to the press.
 */
import { View } from "react-native";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { MoneyGradient } from "../MoneyGradient";
import MoneyThemeManager from "../theme/MoneyTheme";
import { styles } from "./styles";

interface Props {
  title: string;
  isActive: boolean;
  onPress: () => void;
}

/**
 * An inactive tab gives its frame a plain colour. An active one passes undefined, which leaves the
 * colouring to `MoneyGradient`.
 */
export const FilterButton = ({ title, isActive, onPress }: Props) => (
  <Touchable
    accessibilityLabel={title}
    accessibilityRole="tab"
    aria-selected={isActive}
    onPress={onPress}
    style={styles.filter}
  >
    <MoneyGradient
      color={isActive ? undefined : MoneyThemeManager.colors.moneyPlaceholder()}
      style={styles.frame}
    >
      <View style={styles.fill}>
        <Text style={[styles.filterText, isActive && styles.activeText]}>{title}</Text>
      </View>
    </MoneyGradient>
  </Touchable>
);
