/*
 * The shared loader with the wheel's size and colour, filling its parent unless `style` says
 * otherwise. The default colour is read from the theme on rendering, not on import.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { Loader } from "../../kit/Loader";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Props {
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export const SpinTheWheelLoader = ({ color = ThemeManager.colors.blackColor(), size = 36, style }: Props) => (
  <Loader color={color} size={size} style={[styles.loader, style]} />
);

const styles = StyleSheet.create({ loader: { flex: 1 } });
