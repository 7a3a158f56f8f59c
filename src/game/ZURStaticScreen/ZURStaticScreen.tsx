import { useEffect, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import type { StaticPageData } from "../../catalog/CatalogPageData";
import { CatalogService } from "../../catalog/CatalogService";
import { Module } from "../../cms/Module";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { CompoundFlatList, section } from "../../kit/CompoundFlatList";
import { RefreshControl } from "../../kit/RefreshControl";
import { ViewableItemsHandler } from "../../kit/ViewableItemsHandler";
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
  const { status, data, error, load } = useGameData(
    () => CatalogService.getDynamicLoaderData(url) as Promise<{ data: StaticPageData }>,
  );
  const [viewable] = useState(() => new ViewableItemsHandler());
  useEffect(() => AnalyticsZAT.track("zur_static_page", { url }), [url]);
  useEffect(() => () => viewable.clearViewableItemHandler(), [viewable]);

  const sections = present(data?.data);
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
        key={sections.length}
        offsetHeader="none"
        disableVirtualization
        viewabilityConfigCallbackPairs={viewable.viewabilityConfigCallbackPairs}
        refreshControl={
          <RefreshControl
            refreshing={status === ScreenState.REFRESHING}
            onRefresh={() => void load(ScreenState.REFRESHING)}
            tintColor="white"
          />
        }
        compoundData={[
          section({
            data: StaticPageUtil.getFlatModules(sections),
            keyExtractor: (_, index) => String(index),
            renderItem: (item, index) => (
              <Module
                ref={(row) => {
                  viewable.itemsRefs[index] = row;
                }}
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
