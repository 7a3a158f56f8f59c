/*
 * Slides a bar up from the bottom when the store holds a message, and down again when that message
 * is to leave. The store decides what is said and when; this component only keeps the shift of the
 * bar. The bar stays mounted throughout, so it can move out with its text still on it.
 */
import { memo, useEffect, useRef } from "react";
import { Animated, Easing } from "react-native";
import { shouldSnackBarLeave } from "../../snackbar/snackBar";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { Animation } from "../Animation";
import { Button } from "../Button";
import { Image, type ImageSource } from "../Image";
import { Text } from "../Text";
import { useStillness } from "../useStillness";

/** Far enough to be out of sight. */
const BELOW = 200;

/** Confirms what the customer just did. Each screen on which that can happen draws it once, at its bottom. */
export const SnackBarAnimated = memo(function SnackBarAnimated() {
  const snackBar = useAppSelector((state) => state.snackBar);
  const shift = useRef(new Animated.Value(BELOW)).current;
  // With stillness the bar takes its new place at once.
  const duration = useStillness() ? 0 : 500;
  // True until the first effect has run; a ref, because changing it needs no redraw.
  const isNew = useRef(true);
  const { isVisible, message, icon, buttonTitle, buttonAction } = snackBar;
  const isLeaving = shouldSnackBarLeave(snackBar);

  // Without a dependency list it runs after each render. The first run only clears `isNew`, so the
  // bar stays at 200 below; later ones move it to 0 or back to 200.
  useEffect(() => {
    // What was said before this screen opened stays on the others.
    if (!isNew.current && (isVisible || isLeaving)) {
      Animation.perform(shift, isVisible ? 0 : BELOW, duration, Easing.inOut(Easing.linear));
    }
    isNew.current = false;
  });

  // While it leaves, the bar is still drawn, so it is hidden from screen readers and its button
  // can't take the focus.
  return (
    <Animated.View aria-hidden={isLeaving} style={[styles.bar, { transform: [{ translateY: shift }] }]}>
      {typeof icon === "function" && <Image source={icon() as ImageSource} style={styles.icon} />}
      <Text allowFontScaling accessibilityLiveRegion="polite" numberOfLines={2} style={styles.message}>
        {message}
      </Text>
      {buttonTitle ? (
        <Button
          title={buttonTitle}
          focusable={!isLeaving}
          onPress={() => buttonAction?.()}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      ) : null}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    bottom: 0,
    start: 0,
    end: 0,
    minHeight: 56,
    zIndex: 2,
    elevation: 1,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$charcoalGreyColor",
  },
  icon: { marginStart: 4, marginEnd: 11 },
  message: {
    flex: 1,
    marginEnd: 10,
    fontSize: "$increasedBaseFont",
    fontWeight: "bold",
    color: "$whiteColor",
  },
  button: { paddingVertical: 8 },
  buttonText: { fontSize: "$increasedBaseFont", textDecorationLine: "underline", color: "$whiteColor" },
});
