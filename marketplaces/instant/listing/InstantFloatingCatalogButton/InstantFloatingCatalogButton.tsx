/*
 * Fetches the rows of a CMS page and, if there are any, floats a button that opens them in an
 * overlay. The rows are fetched ahead and passed to the overlay, which therefore has nothing to
 * load. While the overlay is open the button renders nothing but stays mounted, keeping its rows.
 * Its open state is held twice, locally to hide the button and in the store for the rest of the
 * app, and both are set together. The overlay's onClose, or a failure to open it, brings the
 * button back.
 */
import { memo, useEffect, useRef, useState } from "react";
import { Animated, type StyleProp, type ViewStyle } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import type { CmsModuleItem } from "../../../../src/cms/CmsPage";
import { StaticPageUtil } from "../../../../src/cms/StaticPageUtil";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { InstantCatalogActions } from "../../catalog/InstantCatalogActions";
import { InstantCatalogService } from "../../catalog/InstantCatalogService";

/** A page that the server offers over another one. */
export interface FloatingCatalogPage {
  /** Its catalog path. */
  url: string;
  title?: string;
  iconUrl?: string;
  bgColor?: string;
  textColor?: string;
  /** For events. */
  code?: string;
}

interface Props extends FloatingCatalogPage {
  navigator: ScreenNavigator;
  /** Only its icon shows, while the page is read. */
  collapsed: boolean;
  style?: StyleProp<ViewStyle>;
}

const WIDE = 120;
/**
 * The collapsed width and the minimum height alike; with a radius of half of it, the collapsed
 * button is a circle.
 */
const ROUND = 50;

/**
 * Width is a layout property, which the native driver can't animate, so these motions run in
 * JavaScript.
 */
const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: false });

/** The rows of the page, once there are any. */
function useFloatingRows(url: string): readonly CmsModuleItem[] {
  const [rows, setRows] = useState<readonly CmsModuleItem[]>([]);
  useEffect(() => {
    // Belongs to one run of the effect. When `url` changes or the button goes, a late answer for
    // the old address is ignored and can't overwrite newer rows.
    let isWanted = true;
    const show = (found: readonly CmsModuleItem[]) => {
      if (isWanted) setRows(found);
    };
    // A failed request ends like an empty page, with no rows and so no button. The rejection goes
    // no further.
    InstantCatalogService.getFloatingCatalogButtonData(url).then(
      ({ data }) => show(StaticPageUtil.getFlatModules(present(data.results))),
      () => show([]),
    );
    return () => {
      isWanted = false;
    };
  }, [url]);
  return rows;
}

/** Opens a page over the one that it floats on. Without rows to show it isn't there. */
export const InstantFloatingCatalogButton = memo(function InstantFloatingCatalogButton(props: Props) {
  const { navigator, url, title, iconUrl, code, collapsed } = props;
  const { bgColor = ThemeManager.colors.instantCTAColor() } = props;
  const dispatch = useAppDispatch();
  const modules = useFloatingRows(url);
  const [isOpen, setOpen] = useState(false);
  const width = useRef(new Animated.Value(WIDE)).current;
  const opacity = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    // Opening out takes 150 ms: first the width grows, then the words fade in, so they don't
    // appear in a box still too narrow for them. Collapsing brings the opacity back to 0, from
    // where the next fade begins.
    const steps = collapsed
      ? [move(opacity, 0, 50), move(width, ROUND, 100)]
      : [move(width, WIDE, 100), move(opacity, 1, 50)];
    const motion = Animated.sequence(steps);
    motion.start();
    return () => motion.stop();
  }, [collapsed, width, opacity]);

  // A boolean, so that the impression below depends on there being rows and not on which array
  // holds them. Opening and closing the page doesn't change it, so the button's return isn't
  // counted again.
  const hasContent = modules.length > 0;
  useEffect(() => {
    if (hasContent) AnalyticsZAT.track("floating_impression", { wc: code });
  }, [hasContent, code]);

  // Stands after all hooks, which have to run on every render, including those that show nothing.
  if (!hasContent || isOpen) return null;
  const setPageOpen = (isPageOpen: boolean) => {
    setOpen(isPageOpen);
    dispatch(InstantCatalogActions.setFloatingOverlayVisibility(isPageOpen));
  };
  const open = async () => {
    // Set before the overlay is asked for, so the button is gone at once and can't be pressed
    // again while the overlay is on its way.
    setPageOpen(true);
    AnalyticsZAT.track("floating_click", { wc: code });
    try {
      await navigator.showOverlay({
        screen: "zarn.InstantFloatingButtonOverlayScreen",
        passProps: {
          closeButtonBgColor: bgColor,
          modules,
          parentNavigator: navigator,
          canonicalUrl: url,
          // The overlay calls this when it unmounts, after its closing motion, so the button
          // doesn't show beneath a card that is still shrinking.
          onClose: () => setPageOpen(false),
        },
      });
    } catch (error) {
      // It didn't come, which the phone tells.
      setPageOpen(false);
      // Thrown on so that the failure isn't hidden: the press handler doesn't await open(), so it
      // surfaces as an unhandled rejection, which the test for a failed opening expects.
      throw error;
    }
  };
  return (
    <Animated.View style={[styles.place, { width, backgroundColor: bgColor }, props.style]}>
      <Touchable
        accessibilityLabel={title ?? I18n.t("view_all")}
        onPress={() => void open()}
        style={styles.button}
      >
        {iconUrl ? <Image source={iconUrl} resizeMode="contain" style={styles.icon} /> : null}
        {title && !collapsed ? (
          <Animated.View style={[styles.words, { opacity }]}>
            <Text
              numberOfLines={2}
              style={[styles.title, props.textColor ? { color: props.textColor } : null]}
            >
              {title}
            </Text>
          </Animated.View>
        ) : null}
      </Touchable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  place: {
    position: "absolute",
    bottom: 16,
    end: 16,
    minHeight: ROUND,
    borderRadius: ROUND / 2,
    elevation: 5,
    boxShadow: "0 3px 10px rgba(32, 26, 64, 0.35)",
  },
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    minHeight: ROUND,
    paddingHorizontal: 10,
  },
  icon: { width: 26, height: 26 },
  words: { flexShrink: 1 },
  title: { fontSize: 13, lineHeight: 16, fontWeight: "600", color: "$whiteColor" },
});
