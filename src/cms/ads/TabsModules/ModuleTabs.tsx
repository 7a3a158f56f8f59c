/*
 * Draws lists of modules behind tabs and reports the impressions of those modules itself, telling
 * each Module that its holder does so. The chosen tab is kept in row state under the item, so it
 * outlives the component. Opening a tab stores its index and then reports its modules; coming on
 * the screen reports the first tab.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { Analytics } from "../../../analytics/Analytics";
import { Tabs, type TabsProps } from "../../../kit/Tabs";
import type { CmsModuleItem } from "../../CmsPage";
import { Module } from "../../Module";
import type { PageContext } from "../../moduleTable";
import { isFirstTime } from "../../rowMemory";
import { ModuleUtil } from "../../StaticModuleTypes";
import { useRowState } from "../../useRowState";

export interface TabsInputs
  extends Pick<PageContext, "navigator" | "canonicalUrl" | "isActiveScreen" | "storeCode" | "analytics"> {
  item: CmsModuleItem;
  isViewable: boolean;
}

interface Props extends TabsInputs, Pick<TabsProps, "tabs" | "customTabButtons"> {
  /** What stands in each tab. */
  rows: readonly (readonly { item: CmsModuleItem; index: number }[])[];
}

/** Modules behind tabs. A tab's modules are reported when it is first shown. */
export function ModuleTabs({ item, isViewable, tabs, customTabButtons, rows, ...page }: Props) {
  const { canonicalUrl, analytics } = page;
  const [activeTabIndex, setActiveTabIndex] = useRowState(item, "activeTab", 0);

  // Reports the modules of one tab, at most once for each item and tab. A tab without a list of
  // rows counts as empty.
  const trackTab = (tab: number) => {
    // The order matters: a tab opened while the row is off the screen must not use up its first
    // time, or its impression would be lost.
    if (!isViewable || !isFirstTime(item, `impressionOfTab${tab}`)) return;
    for (const row of rows[tab] ?? []) {
      // Modules that track themselves are left out, as they would be counted twice.
      if (ModuleUtil.isSelfTracked(row.item.type ?? "")) continue;
      Analytics.trackGapt({ type: "impression", data: row.item, fromUrl: canonicalUrl, analytics });
    }
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first tab counts when the row comes on the screen
  useEffect(() => trackTab(0), [isViewable]);

  return (
    <Tabs
      tabs={tabs}
      customTabButtons={customTabButtons}
      initialActiveTabIndex={activeTabIndex}
      onTabChange={(tab) => {
        setActiveTabIndex(tab);
        trackTab(tab);
      }}
      slideStyle={{ paddingVertical: 0 }}
      views={rows.map((modules, tab) => (
        <View key={tab}>
          {modules.map((row, place) => (
            <Module
              key={place}
              {...page}
              {...row}
              isActiveTab={isViewable && tab === activeTabIndex}
              isReportedByHolder
            />
          ))}
        </View>
      ))}
    />
  );
}
