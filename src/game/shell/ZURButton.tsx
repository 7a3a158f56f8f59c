/*
 * Wraps a touchable row in haptics and fills it with either a loader or the button's content. The
 * props are split in two steps: some are used here, and what remains goes on to `Touchable`. One
 * flag made of `disabled` and `isLoading` switches off both the haptics and the press, so a button
 * that loads can't be pressed twice.
 */
import type { ReactNode } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { HapticsView } from "../../kit/HapticsView";
import { Loader } from "../../kit/Loader";
import { Touchable, type TouchableProps } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { lightPress } from "./haptics";
import { ZURText } from "./ZURText";

export interface ZURButtonProps extends Omit<TouchableProps, "accessibilityLabel" | "isBusy" | "children"> {
  title?: string;
  /** For a button without any text. */
  accessibilityLabel?: string;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  renderBefore?: () => ReactNode;
  renderAfter?: () => ReactNode;
  /**
   * Replaces the default loader while `isLoading` is set; if it returns null or undefined, the
   * default is shown after all.
   */
  renderLoader?: () => ReactNode;
  children?: ReactNode;
}

/** A button that is felt. Without content or a press handler it does not appear. */
export function ZURButton(props: ZURButtonProps) {
  const { title, isLoading, disabled, style, titleStyle, children, renderBefore, renderAfter, ...others } =
    props;
  // The title serves as the label unless the caller gives one. `renderLoader` is taken out here so
  // that it doesn't reach `Touchable` with the rest.
  const { onPress, renderLoader, accessibilityLabel = title, ...rest } = others;
  // An empty title counts as no content. Callers such as `ZURError` rely on this: they pass on an
  // optional handler, and without it the button is simply absent.
  if (!(title || children) || typeof onPress !== "function") return null;
  const isOff = Boolean(disabled || isLoading);
  const loader = () => renderLoader?.() ?? <Loader color={ThemeManager.colors.blackColor()} size={24} />;
  return (
    <HapticsView hapticsStyle={lightPress()} disabled={isOff}>
      <Touchable
        {...rest}
        onPress={onPress}
        accessibilityLabel={accessibilityLabel}
        disabled={isOff}
        isBusy={isLoading}
        style={[styles.row, style]}
      >
        {isLoading ? (
          loader()
        ) : (
          <>
            {renderBefore?.()}
            {children}
            {title ? (
              <ZURText weight="medium" style={[styles.title, disabled && styles.disabledTitle, titleStyle]}>
                {title}
              </ZURText>
            ) : null}
            {renderAfter?.()}
          </>
        )}
      </Touchable>
    </HapticsView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  title: { fontSize: 14, color: "$blackColor" },
  disabledTitle: { color: "#262728" },
});
