/*
 * Draws a pressable box that holds a title or, while it is loading, a spinner in its place. The
 * marketplace context decides among three style sheets, the flags lay further looks over the
 * chosen one, and the props that are left go on to the touchable. Later looks win, so the border
 * beats the outline and the caller's style beats both.
 */
import { useContext } from "react";
import type { StyleProp, TextStyle } from "react-native";
import { Marketplace } from "../../marketplace/Marketplace";
import { Loader } from "../Loader";
import { Text } from "../Text";
import { Touchable, type TouchableProps } from "../Touchable";
import { htStyles, styles as mainStyles, moneyStyles } from "./styles";

export interface PrimaryButtonProps
  extends Pick<
    TouchableProps,
    "onPress" | "disabled" | "style" | "testID" | "activeOpacity" | "onPressIn" | "onPressOut"
  > {
  title: string | undefined;
  isLoading?: boolean;
  /** Another way on, beside the one that most customers want. */
  isOutlined?: boolean;
  addBorder?: boolean;
  textStyle?: StyleProp<TextStyle>;
  loaderColor?: string;
}

/** The one thing that a screen wants the customer to do next. */
export function PrimaryButton(props: PrimaryButtonProps) {
  const { title, isLoading, disabled, isOutlined, addBorder, style, textStyle, loaderColor, ...rest } = props;
  const context = useContext(Marketplace.context);
  // The hook above has to run before this return, because React needs the same hooks in the same
  // order at every render.
  if (!title || typeof props.onPress !== "function") return null;

  const styles = Marketplace.getStylesFromContext(context, { default: mainStyles, moneyStyles, htStyles });
  // An outlined button keeps its outlined text colour when it is disabled, since the style faded
  // then pales the whole box.
  const textLook = [styles.text, isOutlined ? styles.outlinedText : disabled && styles.disabledText];
  return (
    <Touchable
      {...rest}
      accessibilityLabel={title}
      disabled={disabled}
      isBusy={isLoading}
      style={[
        styles.button,
        isOutlined && styles.outlined,
        disabled && (isOutlined ? styles.faded : styles.disabled),
        addBorder && styles.border,
        style,
      ]}
    >
      {isLoading ? (
        <Loader color={loaderColor ?? String((isOutlined ? styles.outlinedText : styles.text).color)} />
      ) : (
        <Text allowFontScaling style={[textLook, textStyle]}>
          {title}
        </Text>
      )}
    </Touchable>
  );
}
