/*
 * Shows the banners that came with the Money info in the store. One picture stands still, and
 * several go into an endless slider that moves by itself. While the info loads a placeholder keeps
 * the space, and without success or without banners nothing is drawn. Pressing a banner hands its
 * link to `ModuleHelper`.
 */
import { useState } from "react";
import { View } from "react-native";
import { ModuleHelper } from "../../../src/cms/ModuleHelper";
import { I18n } from "../../../src/i18n/I18n";
import { ContainerLoadingPlaceholder } from "../../../src/kit/ContainerLoadingPlaceholder";
import { Image } from "../../../src/kit/Image";
import { Slider } from "../../../src/kit/Slider";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useVisibleEffect } from "../../../src/navigation/useVisibleEffect";
import { useAppSelector } from "../../../src/store/AppHooks";
import MoneyThemeManager from "../theme/MoneyTheme";
import { styles } from "./styles";

/** What Money has to say: a picture, or several that take turns. */
export function Banners({ navigator }: { navigator: ScreenNavigator }) {
  const { isLoading, isSuccess, banners } = useAppSelector(({ moneyInfo }) => moneyInfo);
  const [isSeen, setSeen] = useState(true);
  // The cleanup marks the banners as unseen, and the next run marks them as seen again; the slider
  // learns of it through `isViewable`.
  useVisibleEffect(() => {
    setSeen(true);
    return () => setSeen(false);
  }, []);

  const { metrics, colors } = MoneyThemeManager;
  // The screen less both edges: 390 wide with a spacing of 16 leaves 358.
  const width = metrics.screenWidth() - 2 * metrics.edgeSpacing();
  // Also covers a failed load, which is neither loading nor a success and so leaves no gap.
  if (!isSuccess) {
    return isLoading ? (
      <ContainerLoadingPlaceholder width={width} height={75} styles={styles.bannerPlaceholder} />
    ) : null;
  }
  // The picture's address is the key, so it has to differ between banners. Labels count from 1. A
  // banner without a target doesn't dim when pressed.
  const views = banners.map(({ imageUrl, targetUrl }, index) => (
    <Touchable
      key={imageUrl}
      accessibilityLabel={I18n.t("money_banner", { number: index + 1 })}
      activeOpacity={targetUrl ? 0.7 : 1}
      onPress={() => ModuleHelper.handlePress({ linkUrl: targetUrl, navigator })}
      style={styles.slide}
    >
      <Image source={imageUrl} resizeMode="contain" style={styles.banner} />
    </Touchable>
  ));
  if (views.length === 0) return null;
  // A single banner is drawn without the slider, as it has nothing to take turns with.
  return (
    <View style={styles.banners}>
      {views.length === 1 ? (
        views
      ) : (
        <Slider
          views={views}
          autoScroll
          infinite
          isViewable={isSeen}
          indicatorActiveColor={colors.moneyPurple()}
        />
      )}
    </View>
  );
}
