/*
 * Shows CMS modules on a card over a dimmed screen, and animates it out of the bottom corner and
 * back. One value, `presence`, runs from 0 to 1 and drives the dimming, the card's opacity, its
 * scale and its path. The close button, a press on the dimmed ground, the hardware back button and
 * the parent screen's disappearance all lead to the same close(), which plays the motion backwards
 * and then dismisses the overlay. The opener hears of it through onClose when the effect is
 * cleaned up, not when closing begins.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { Animated, BackHandler, Pressable, View } from "react-native";
import type { CmsModuleItem } from "../../../../src/cms/CmsPage";
import { Module } from "../../../../src/cms/Module";
import { useRows } from "../../../../src/cms/useRows";
import { useVisibility } from "../../../../src/cms/useVisibility";
import { SafeArea } from "../../../../src/device/SafeArea";
import { I18n } from "../../../../src/i18n/I18n";
import { CompoundFlatList, section } from "../../../../src/kit/CompoundFlatList";
import { Image } from "../../../../src/kit/Image";
import { Touchable } from "../../../../src/kit/Touchable";
import { useStillness } from "../../../../src/kit/useStillness";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

export interface InstantFloatingButtonOverlayScreenProps extends ScreenProps {
  modules: readonly CmsModuleItem[];
  closeButtonBgColor?: string;
  /** Of the screen beneath, where what is opened from here goes on. */
  parentNavigator: ScreenNavigator;
  canonicalUrl: string;
  onClose: () => void;
}

const DURATION = 400;

/** A page on a card, which grows out of the button that opened it. */
export function InstantFloatingButtonOverlayScreen(props: InstantFloatingButtonOverlayScreenProps) {
  const { navigator, parentNavigator, canonicalUrl, closeButtonBgColor, onClose } = props;
  const modules = useRows(props.modules);
  const presence = useRef(new Animated.Value(0)).current;
  // A ref and not state, so that a second call in the same moment already sees it. Several ways to
  // close can coincide, for example a press on the button and the parent disappearing, and the
  // overlay must be dismissed once.
  const isLeaving = useRef(false);
  const isStill = useStillness();
  const { handler, referenceOf } = useVisibility();

  const move = (toValue: number, onEnd?: () => void) =>
    Animated.timing(presence, { toValue, duration: isStill ? 0 : DURATION, useNativeDriver: true }).start(
      onEnd,
    );
  const close = () => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    // Dismissed only when the motion has ended, or the card would vanish at once. A refused
    // dismissal is swallowed, since nothing waits for this promise.
    move(0, () => void navigator.dismissOverlay().catch(() => undefined));
  };
  // Effect events see the props of the latest render without being dependencies. Were onClose a
  // dependency, a new function for it would run the cleanup below and report the card as closed
  // while it is still open.
  const begin = useEffectEvent(() => move(1));
  const leave = useEffectEvent(close);
  const tellClosed = useEffectEvent(onClose);
  useEffect(() => {
    begin();
    const subscriptions = [
      BackHandler.addEventListener("hardwareBackPress", () => {
        leave();
        // Marks the press as handled, so it doesn't also go to handlers registered earlier or to
        // the system's default.
        return true;
      }),
      // What was opened from here would stand beneath.
      parentNavigator.onDisappear(() => leave()),
    ];
    // Covers an unmount that didn't come through close() as well, so the opener can rely on being
    // told.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      // In whatever way it has gone.
      tellClosed();
    };
  }, [parentNavigator]);

  const { screenWidth, screenHeight } = ThemeManager.metrics;
  const width = screenWidth() - 32;
  // The card scales about its centre, so this is the way from there to a point near the screen's
  // end edge. On a screen 360 wide the card is 328, and the offset 328 / 2 - 16 = 148. It turns
  // negative in right-to-left layouts, where the end is on the left.
  const corner = I18n.isRTL() ? -(width / 2 + 16) : width / 2 - 16;
  // The full distance at presence 0 and none at 1, so the card arrives in its place just as it
  // reaches full size.
  const fromCorner = (distance: number) =>
    presence.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  // A screen 800 high gives a card of 584, which starts its way 292 lower. The height is fixed,
  // and the list scrolls within it.
  const height = Math.round(0.73 * screenHeight());
  return (
    <View aria-modal role="dialog" aria-label={I18n.t("view_all")} style={styles.screen}>
      <Animated.View style={[styles.dim, { opacity: presence }]}>
        <Pressable aria-hidden tabIndex={-1} onPress={close} style={fill} />
      </Animated.View>
      <Animated.View
        style={[
          styles.block,
          {
            opacity: presence,
            transform: [
              { translateX: fromCorner(corner) },
              { translateY: fromCorner(height / 2) },
              { scale: presence },
            ],
          },
        ]}
      >
        <View style={[styles.card, { height }]}>
          <CompoundFlatList
            offsetHeader="none"
            viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
            compoundData={[
              section<CmsModuleItem>({
                data: modules,
                // Modules get the parent's navigator, so what they open goes onto the screen
                // beneath; its disappearance then closes this card.
                renderItem: (item, index) => (
                  <Module
                    ref={referenceOf(String(index))}
                    index={index}
                    item={item}
                    navigator={parentNavigator}
                    canonicalUrl={canonicalUrl}
                    isActiveScreen
                  />
                ),
              }),
            ]}
          />
        </View>
        <Touchable
          accessibilityLabel={I18n.t("close")}
          onPress={close}
          style={[styles.close, closeButtonBgColor ? { backgroundColor: closeButtonBgColor } : null]}
        >
          <Image source={ThemeManager.icons.instantCloseTooltip()} style={styles.closeIcon} />
        </Touchable>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: "flex-end" },
  dim: { ...fill, backgroundColor: () => ThemeManager.colors.blackColor(0.5) },
  block: {
    gap: 12,
    marginHorizontal: 16,
    marginBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing + 60" : 70),
  },
  card: { overflow: "hidden", borderRadius: 16, backgroundColor: "$whiteColor" },
  close: {
    alignSelf: "flex-end",
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 20,
    backgroundColor: "$instantCTAColor",
  },
  closeIcon: { width: 22, height: 22 },
});
