import { View } from "react-native";
import config from "../../api/altConfig";
import type { CmsModuleItem } from "../../cms/CmsPage";
import { Module } from "../../cms/Module";
import { rowMemory } from "../../cms/rowMemory";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { bannerHeight } from "./banners";

interface Props {
  navigator: ScreenNavigator;
  row: CmsModuleItem;
  /** That of the day. */
  index: number;
}

const spacing = { top: 0, bottom: 0 };

/** A banner above or below the matches of a day, in the room that the list has counted for it. */
export const BannerBox = ({ navigator, row, index }: Props) => (
  <View style={{ height: bannerHeight(row), marginVertical: 8, overflow: "hidden" }}>
    <Module
      navigator={navigator}
      // Every answer brings it again; what it has reported hangs on its record, which lives with the screen.
      item={rowMemory(navigator, `day ${index} ${JSON.stringify(row)}`, () => ({
        ...row,
        outerSpacing: spacing,
        margin: spacing,
      }))}
      index={index}
      canonicalUrl={config.zurPelantoUrl}
      screenWidth={ThemeManager.metrics.screenWidth() - 32}
      isActiveScreen
      isActiveTab
    />
  </View>
);
