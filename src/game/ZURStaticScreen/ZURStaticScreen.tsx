/*
 * Loads one page by its path and lists its modules on a game screen that can go back. The loader
 * hook supplies status, data and error to the screen view, which offers a retry, and the same load
 * function serves the pull to refresh. The page's data is turned into rows, and each row's module
 * registers itself with the visibility hook, whose viewability pairs are given to the list.
 */
import { useEffect } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import type { StaticPageData } from "../../catalog/CatalogPageData";
import { CatalogService } from "../../catalog/CatalogService";
import { Module } from "../../cms/Module";
import { keyOfRow, usePageRows } from "../../cms/useRows";
import { useVisibility } from "../../cms/useVisibility";
import { CompoundFlatList, section } from "../../kit/CompoundFlatList";
import { RefreshControl } from "../../kit/RefreshControl";
import type { ScreenProps } from "../../navigation/screens";
import { ScreenState } from "../../store/states";
import { present } from "../../utils/present";
import { ZURScreenView } from "../shell/ZURScreenView";
import { useGameData } from "../useGameData";
import { ZURUtil } from "../ZURUtil";

export interface ZURStaticScreenProps extends ScreenProps {
  /** The path of its page. */
  url: string;
  title: string;
  onBackPress?: () => void;
}

/** A page of texts about the game. */
export function ZURStaticScreen({ navigator, url, title }: ZURStaticScreenProps) {
  // The cast only tells the compiler what this path returns; the answer isn't checked at runtime.
  const { status, data, error, load } = useGameData(
    () => CatalogService.getDynamicLoaderData(url) as Promise<{ data: StaticPageData }>,
  );
  const { handler, referenceOf } = useVisibility();
  // Depends on the path alone, so a refresh or a new title doesn't count as another view.
  useEffect(() => AnalyticsZAT.track("zur_static_page", { url }), [url]);

  // The number of modules is the list's key: when it changes, say from 0 to 12 after the first
  // load, React mounts a new list. A refresh that brings 12 again keeps the list and its scroll
  // position.
  const listKey = present(data?.data).length;
  const rows = usePageRows(data?.data, listKey);
  return (
    <ZURScreenView
      navigator={navigator}
      title={title}
      status={status}
      error={error}
      onRetry={() => void load()}
      canGoBack
      hideAccount
    >
      <CompoundFlatList
        key={listKey}
        offsetHeader="none"
        disableVirtualization
        viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
        refreshControl={
          <RefreshControl
            refreshing={status === ScreenState.REFRESHING}
            onRefresh={() => void load(ScreenState.REFRESHING)}
            tintColor="white"
          />
        }
        compoundData={[
          section({
            data: rows,
            keyExtractor: keyOfRow,
            // The ref is filed under the same key that the list uses for the row. Keep both on
            // keyOfRow, or what is seen can't be matched to its module.
            renderItem: (item, index) => (
              <Module
                ref={referenceOf(keyOfRow(item))}
                navigator={navigator}
                item={item}
                index={index}
                canonicalUrl={data?.canonical_url}
                isActiveScreen
              />
            ),
          }),
        ]}
      />
    </ZURScreenView>
  );
}

ZURStaticScreen.options = () => ZURUtil.navigationOptions();
