/*
 * Fades in a message over the top of its container while the owner's `isVisible` is true. A state
 * of its own, `isShown`, decides whether anything is drawn, so the close button can remove the
 * banner while `isVisible` is still true.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, type StyleProp, type TextStyle, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";

export interface SnackBarProps {
  isVisible: boolean;
  message: string;
  dismissible?: boolean;
  /** The banner has gone; it shows again after `isVisible` was false. */
  onDismiss?: () => void;
  styles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/** A banner at the top of its container. */
export function SnackBar(props: SnackBarProps) {
  const { isVisible, message, dismissible, onDismiss } = props;
  const [isShown, setShown] = useState(isVisible);
  // Kept in a ref, so that redraws go on with the same value and don't restart the fade.
  const opacity = useRef(new Animated.Value(0)).current;

  // Runs only when `isVisible` changes. A new message in an open banner doesn't fade in again, and
  // a closed banner stays closed until the prop has gone to false and back.
  useEffect(() => {
    setShown(isVisible);
    Animated.timing(opacity, { toValue: isVisible ? 1 : 0, duration: 500, useNativeDriver: true }).start();
  }, [isVisible, opacity]);

  // Must stay below the hooks, which React needs in the same order on each render.
  if (!isShown) return null;
  const dismiss = () => {
    setShown(false);
    onDismiss?.();
  };
  return (
    <Animated.View accessibilityRole="alert" style={[styles.banner, { opacity }, props.styles]}>
      {dismissible && (
        <Touchable accessibilityLabel={I18n.t("close")} onPress={dismiss} style={styles.dismiss}>
          <Image source={ThemeManager.icons.snackBarCross()} />
        </Touchable>
      )}
      <Text allowFontScaling style={[styles.message, props.textStyles]}>
        {message}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: "absolute",
    top: 0,
    start: 0,
    end: 0,
    marginHorizontal: "$edgeSpacing",
    marginTop: "$statusBarHeight",
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: "$fadedRedColor",
  },
  dismiss: { marginEnd: 10 },
  message: { flex: 1, fontSize: 16, color: "$whiteColor" },
});
