/*
 * Draws the bar at the top of a modal: a place for going back, the title and Cancel, and on
 * Android a pressable area above the bar as well. One animated value, `presence`, runs from 0 to 1
 * and sets how dark that area is. Cancel and the area above both go through `leave`, which fades
 * `presence` out and asks navigation to close only when the fade has ended. Going back skips the
 * fade and pops at once.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, Easing, Platform, View } from "react-native";
import { platform } from "../../../platform";
import { NavigationUtil } from "../../../src/analytics/NavigationUtil";
import { I18n } from "../../../src/i18n/I18n";
import { Animation } from "../../../src/kit/Animation";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { CanFocus, Touchable } from "../../../src/kit/Touchable";
import { useIsCramped } from "../../../src/kit/useIsCramped";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { fill } from "../../../src/theme/fill";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

export interface GroceryModalHeaderProps {
  navigator: ScreenNavigator;
  headerTitle?: string;
  /** How much of what lies below an Android phone leaves to be seen. */
  overlayHeight?: number;
  /** Leads back to the step before. */
  shouldRenderBackButton?: boolean;
}

const slowAtBothEnds = Easing.inOut(Easing.ease);

/** The top of the grocery marketplace's modals: back a step, or out of them. */
export function GroceryModalHeader(props: GroceryModalHeaderProps) {
  const { navigator, headerTitle, overlayHeight = 50, shouldRenderBackButton = false } = props;
  // Counted once, as the header mounts. Read anew on each render, the count would change with
  // modals opened later, and the darkening would vanish or appear under an open header. A count of
  // 1 darkens, 2 doesn't.
  const [isOnlyModal] = useState(() => NavigationUtil.numOfOpenedModals === 1);
  const presence = useRef(new Animated.Value(0)).current;
  const coming = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    // Starts after 100 ms and takes 250, so the darkening is complete about 350 ms after mounting.
    coming.current = setTimeout(() => Animation.perform(presence, 1, 250, slowAtBothEnds), 100);
    return () => clearTimeout(coming.current);
  }, [presence]);
  // The pending fade-in is stopped first: after a press within the first 100 ms it would otherwise
  // start during the closing and work against it. `close` is called from the end of the 50 ms
  // fade, on iOS too, where nothing is drawn with `presence`. Nobody waits for its promise, so a
  // rejection is swallowed here.
  const leave = (close: () => Promise<unknown>) => {
    clearTimeout(coming.current);
    Animation.perform(presence, 0, 50, undefined, () => void close().catch(() => undefined));
  };

  const isAndroid = Platform.OS === "android";
  // Then the title needs the room that would keep it in the middle.
  const isCramped = useIsCramped();
  // Without a back button its place holds an invisible Cancel, which makes it as wide as the real
  // one even where the translated word is wider than the minimum of 56. It is hidden from screen
  // readers and can't be focused, yet a touch there still pops. When space is cramped the word is
  // left out and only the minimum width remains.
  return (
    <>
      {isAndroid ? (
        <Touchable
          accessibilityLabel={I18n.t("close")}
          activeOpacity={1}
          onPress={() => leave(() => platform.navigation.dismissAllModals())}
          style={[styles.above, { height: overlayHeight + RADIUS }]}
        >
          {/* Another modal below has darkened the screen already. */}
          {isOnlyModal ? <Animated.View style={[fill, styles.dim, { opacity: presence }]} /> : null}
        </Touchable>
      ) : null}
      <View style={[styles.header, isAndroid && { marginTop: overlayHeight }]}>
        <CanFocus value={shouldRenderBackButton}>
          <Touchable
            aria-hidden={!shouldRenderBackButton}
            accessibilityLabel={I18n.t("back")}
            onPress={() => void navigator.pop()}
            style={styles.side}
          >
            {shouldRenderBackButton ? (
              <Image source={ThemeManager.icons.groceryBackButton()} style={styles.back} />
            ) : isCramped ? null : (
              <Text allowFontScaling style={[styles.cancel, styles.unseen]}>
                {I18n.t("common_cancel")}
              </Text>
            )}
          </Touchable>
        </CanFocus>
        {headerTitle ? (
          <Text
            allowFontScaling
            accessibilityRole="header"
            numberOfLines={isCramped ? 3 : 2}
            style={styles.title}
          >
            {headerTitle}
          </Text>
        ) : null}
        <Touchable
          accessibilityLabel={undefined}
          onPress={() => leave(() => navigator.dismissModal())}
          style={[styles.side, styles.end]}
        >
          <Text allowFontScaling style={styles.cancel}>
            {I18n.t("common_cancel")}
          </Text>
        </Touchable>
      </View>
    </>
  );
}

/**
 * The area above is this much taller than `overlayHeight`, while the header starts at
 * `overlayHeight` and is drawn over it. With the default of 50 the area is 62 high, and its last
 * 12 lie behind the header's rounded corners, so that the corners are cut out of the same
 * darkness. Both uses have to keep the same number.
 */
const RADIUS = 12;

const styles = StyleSheet.create({
  above: { position: "absolute", top: 0, start: 0, end: 0 },
  dim: { backgroundColor: "rgba(30, 30, 30, 0.7)" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    // A function, so that the platform is looked up when it is called and not once as the module
    // loads.
    minHeight: () => (Platform.OS === "ios" ? 60 : "$contentTopOffset + 5"),
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
    borderTopStartRadius: RADIUS,
    borderTopEndRadius: RADIUS,
    backgroundColor: "$whiteColor",
  },
  /** As wide as each other, so that the title stands in the middle. */
  side: { minWidth: 56 },
  end: { alignItems: "flex-end" },
  back: { width: 24, height: 24 },
  title: { flex: 1, textAlign: "center", fontSize: 16, lineHeight: 22, fontWeight: "bold" },
  cancel: { fontSize: 14, color: "$accentColor" },
  unseen: { opacity: 0 },
});
