import { type ReactNode, useEffectEvent, useLayoutEffect, useRef } from "react";
import { Animated, Easing, type StyleProp, type TextStyle, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Animation } from "../Animation";
import { Image } from "../Image";
import { Text } from "../Text";

export interface ToastProps {
  message?: string;
  /** "top" stands under the top bar; anything else at the bottom. */
  position?: string;
  isErrorMessage?: boolean;
  /** How long it stays between coming and going, in milliseconds. */
  toastDuration?: number;
  /** It has faded out; its owner takes it away. */
  onHide?: () => void;
  /** In place of the icon. */
  renderLeft?: () => ReactNode;
  /** In place of the message. */
  customMessage?: () => ReactNode;
  renderRight?: () => ReactNode;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  messageStyle?: StyleProp<TextStyle>;
}

const FADE = 500;
const easing = Easing.inOut(Easing.linear);

/** A short notice over the screen, which comes as soon as it is drawn and goes by itself. */
export function Toast(props: ToastProps) {
  const { position, isErrorMessage, renderLeft, customMessage, renderRight } = props;
  const opacity = useRef(new Animated.Value(0)).current;
  const hasCome = useRef(false);
  const endNow = useEffectEvent(() => props.onHide?.());
  const leave = useEffectEvent(() => Animation.perform(opacity, 0, FADE, easing, endNow));
  const stay = useEffectEvent(() => setTimeout(leave, props.toastDuration || 3000));

  // Where its screen is hidden until somebody has signed in again, a fade stops halfway. Then it is no news any more.
  useLayoutEffect(() => {
    if (hasCome.current) return endNow();
    hasCome.current = true;
    let leaving: ReturnType<typeof setTimeout>;
    Animation.perform(opacity, 1, FADE, easing, () => {
      leaving = stay();
    });
    return () => {
      clearTimeout(leaving);
      opacity.setValue(0);
    };
  }, [opacity]);

  const { cancellationError, addToCartTick } = ThemeManager.icons;
  const icon = isErrorMessage ? (
    <Image source={cancellationError()} style={[styles.icon, styles.errorIcon]} />
  ) : (
    <Image source={addToCartTick()} style={[styles.icon, styles.successIcon]} />
  );
  return (
    <Animated.View
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      style={[styles.toast, position === "top" ? styles.top : styles.bottom, props.style, { opacity }]}
    >
      {renderLeft ? renderLeft() : icon}
      {customMessage ? (
        customMessage()
      ) : (
        <Text
          allowFontScaling
          numberOfLines={props.numberOfLines}
          style={[styles.message, props.messageStyle]}
        >
          {props.message}
        </Text>
      )}
      {renderRight?.()}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: "absolute",
    start: "$baseSpacing",
    end: "$baseSpacing",
    flexDirection: "row",
    alignItems: "center",
    padding: 8,
    borderRadius: 5,
    backgroundColor: () => ThemeManager.colors.blackColor(0.83),
    boxShadow: "3px 6px 6px rgba(0, 0, 0, 0.11)",
  },
  top: { top: "$contentTopOffset + 4", zIndex: 99 },
  bottom: { bottom: 4, zIndex: 2 },
  icon: { marginStart: 4, marginEnd: 12 },
  errorIcon: { width: 15, height: 15 },
  /** The theme's greens are too dark for this ground. */
  successIcon: { tintColor: "#6CC17A" },
  message: { flex: 1, fontSize: "$increasedBaseFont", color: "$whiteColor" },
});
