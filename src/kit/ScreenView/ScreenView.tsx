/*
 * Forms the root of a screen, which fills its parent on a white ground and pads its top to clear
 * the chosen header.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewProps, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { KeyboardAwareView } from "../KeyboardAwareView";
import { type HeaderOffset, UIManager } from "../UIManager";

export interface ScreenViewProps extends ViewProps {
  /** The bar that the content starts below. */
  offsetHeader?: HeaderOffset;
  offsetTop?: number;
  isKeyboardAware?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The root of a screen. */
export function ScreenView({
  offsetHeader = "header",
  offsetTop = 0,
  isKeyboardAware,
  style,
  ...rest
}: ScreenViewProps) {
  // A change of this flag while mounted swaps the component type, so React mounts the children
  // anew and their state is lost.
  const Container = isKeyboardAware ? KeyboardAwareView : View;
  // This padding stands last in the styles, so a paddingTop in style cannot replace it.
  const paddingTop = UIManager.contentTopOffset(offsetHeader, offsetTop, style);
  return <Container {...rest} style={[styles.container, style, { paddingTop }]} />;
}

const styles = StyleSheet.create({ container: { flex: 1, backgroundColor: "$whiteColor" } });
