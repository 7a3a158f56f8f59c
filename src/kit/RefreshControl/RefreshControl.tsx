/*
 * Wraps the native refresh control and gives its spinner the theme's loader colour.
 */
import { RefreshControl as NativeRefreshControl, type RefreshControlProps } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";

/** Pull to refresh, in the marketplace's colour. */
export function RefreshControl(props: RefreshControlProps) {
  // On iOS tintColor applies, on Android colors. The caller's props come last and win over both.
  const color = ThemeManager.colors.loaderColor();
  return <NativeRefreshControl tintColor={color} colors={[color]} {...props} />;
}
