/*
 * Turns a title or children into a pressable that can show itself as busy. Touchable receives the
 * press, the spoken name and the busy flag, and the marketplace context chooses between the
 * default and the money styles. While loading, the loader lies over the content, which stays laid
 * out but invisible, so the button keeps the room of its content.
 */
import { type ReactNode, useContext } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { Loader } from "../Loader";
import { Text } from "../Text";
import { Touchable, type TouchableProps } from "../Touchable";
import { styles as defaultStyles, moneyStyles } from "./styles";

/** A button is spoken by its title; one that shows only other content says what it does. */
type Spoken =
  | { title: string | undefined; accessibilityLabel?: string }
  | { title?: undefined; accessibilityLabel: string };

/**
 * isBusy is left out because isLoading drives it, and the label because Spoken ties it to the
 * title.
 */
export type ButtonProps = Omit<TouchableProps, "accessibilityLabel" | "children" | "isBusy"> &
  Spoken & {
    children?: ReactNode;
    isLoading?: boolean;
    innerStyle?: StyleProp<ViewStyle>;
    childrenStyle?: StyleProp<ViewStyle>;
    textStyle?: StyleProp<TextStyle>;
    loaderColor?: string;
    renderLoader?: () => ReactNode;
    /**
     * Drawn outside the inner view, so it stays visible while loading, as renderAfter does.
     */
    renderBefore?: () => ReactNode;
    renderAfter?: () => ReactNode;
  };

/** Anything that can be pressed. Without content or a press handler it does not appear. */
export function Button({
  title,
  children,
  onPress,
  isLoading,
  style,
  innerStyle,
  childrenStyle,
  textStyle,
  loaderColor = ThemeManager.colors.loaderColor(),
  renderLoader,
  renderBefore,
  renderAfter,
  accessibilityLabel = title,
  ...rest
}: ButtonProps) {
  const context = useContext(Marketplace.context);
  // An empty title counts as no content. The check stands after useContext, so that the hook runs
  // on every render, also when nothing is drawn.
  if (!(title || children) || typeof onPress !== "function") return null;

  const styles = Marketplace.getStylesFromContext(context, { default: defaultStyles, moneyStyles });
  // False or undefined when not loading, which a style array skips.
  const hidden = isLoading && styles.hidden;
  return (
    <Touchable
      {...rest}
      accessibilityLabel={accessibilityLabel}
      isBusy={isLoading}
      onPress={onPress}
      style={[styles.container, style]}
    >
      {renderBefore?.()}
      <View style={innerStyle}>
        {isLoading ? (
          <View style={styles.loader}>
            {renderLoader ? renderLoader() : <Loader size={24} color={loaderColor} />}
          </View>
        ) : null}
        {children ? (
          <View style={[childrenStyle, hidden]}>{children}</View>
        ) : (
          <Text allowFontScaling style={[textStyle, hidden]}>
            {title}
          </Text>
        )}
      </View>
      {renderAfter?.()}
    </Touchable>
  );
}
