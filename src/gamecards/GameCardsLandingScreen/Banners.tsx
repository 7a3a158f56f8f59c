/*
 * Draws the store's banners at the width of the screen and opens a banner's path when it is
 * pressed. It also keeps track of whether the screen is seen, and tells the slider through
 * `isViewable`.
 */
import { useState } from "react";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Slider } from "../../kit/Slider";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { GameCardBanner } from "../GameCardData";

interface Props {
  banners: readonly GameCardBanner[] | undefined;
  navigator: ScreenNavigator;
}

/** What the store advertises: a picture, or several that take turns. */
export function Banners({ banners, navigator }: Props) {
  const [isSeen, setSeen] = useState(true);
  // The cleanup marks the banners as unseen, and the next run takes that back.
  useVisibleEffect(() => {
    setSeen(true);
    return () => setSeen(false);
  }, []);

  // The path is handed over as it came; this component doesn't interpret it.
  const open = (unstructured: string) =>
    void navigator.push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: { unstructured, isHomeScreen: false },
    });
  // Labels count from 1, so index 0 is read out as banner 1. One without a path can't be pressed
  // and is announced as an image.
  const views = present(banners).map(({ imageUrl, targetUrl }, index) => (
    <Touchable
      key={imageUrl}
      accessibilityLabel={I18n.t("gm_c_banner", { number: index + 1 })}
      accessibilityRole={targetUrl ? "button" : "image"}
      disabled={!targetUrl}
      activeOpacity={0.7}
      onPress={() => targetUrl && open(targetUrl)}
    >
      <Image source={imageUrl} resizeMode="contain" style={styles.banner} />
    </Touchable>
  ));
  // One banner alone is drawn without the slider and its dots; with none, nothing is drawn.
  if (views.length < 2) return views[0] ?? null;
  return (
    <Slider
      views={views}
      autoScroll
      infinite
      isViewable={isSeen}
      indicatorStyle={styles.dot}
      indicatorActiveColor={ThemeManager.colors.accentColor()}
    />
  );
}

const styles = StyleSheet.create({
  banner: { width: "$screenWidth", height: 120, marginTop: 15 },
  dot: { width: 16, height: 2 },
});
