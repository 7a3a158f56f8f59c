import { type ReactNode, useContext } from "react";
import {
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from "react-native";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { Loader } from "../Loader";
import { Text } from "../Text";
import { styles as defaultStyles, moneyStyles } from "./styles";
import { useTouchArea } from "./useTouchArea";

/** A button is spoken by its title; one that shows other content says what it does. */
type Spoken =
  | { title: string | undefined; accessibilityLabel?: string }
  | { title?: undefined; accessibilityLabel: string };

export type ButtonProps = Omit<TouchableOpacityProps, "accessibilityLabel" | "children"> &
  Spoken & {
    children?: ReactNode;
    isLoading?: boolean;
    innerStyle?: StyleProp<ViewStyle>;
    childrenStyle?: StyleProp<ViewStyle>;
    textStyle?: StyleProp<TextStyle>;
    loaderColor?: string;
    renderLoader?: () => ReactNode;
    renderBefore?: () => ReactNode;
    renderAfter?: () => ReactNode;
  };

/** Anything that can be pressed. Without content or a press handler it does not appear. */
export function Button(props: ButtonProps) {
  const {
    title,
    children,
    onPress,
    isLoading,
    disabled,
    style,
    innerStyle,
    childrenStyle,
    textStyle,
    loaderColor = ThemeManager.colors.loaderColor(),
    renderLoader,
    renderBefore,
    renderAfter,
    accessibilityLabel = title,
    accessibilityState,
    ...rest
  } = props;
  const context = useContext(Marketplace.context);
  const { touchable, area } = useTouchArea();
  if (!(title || children) || typeof onPress !== "function") return null;

  const styles = Marketplace.getStylesFromContext(context, { default: defaultStyles, moneyStyles });
  const hidden = isLoading && styles.hidden;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...touchable}
      {...rest}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ ...accessibilityState, disabled: Boolean(disabled), busy: Boolean(isLoading) }}
      onPress={onPress}
      disabled={Boolean(disabled || isLoading)}
      style={[styles.container, style]}
    >
      {area}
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
          <Text style={[textStyle, hidden]}>{title}</Text>
        )}
      </View>
      {renderAfter?.()}
    </TouchableOpacity>
  );
}
