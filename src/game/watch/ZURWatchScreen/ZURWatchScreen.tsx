import { useEffect, useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { CompoundFlatList, type CompoundSection } from "../../../kit/CompoundFlatList";
import { RefreshControl } from "../../../kit/RefreshControl";
import { ViewableItemsHandler } from "../../../kit/ViewableItemsHandler";
import type { ScreenProps } from "../../../navigation/screens";
import { ScreenState } from "../../../store/states";
import { present } from "../../../utils/present";
import { cmsSection } from "../../cmsSection";
import { MatchesRow } from "../../fixtures/MatchesRow";
import { ZURScreenView } from "../../shell/ZURScreenView";
import { useComeback } from "../../useComeback";
import { useGameData } from "../../useGameData";
import { ZURService } from "../../ZURService";
import { ZURUtil } from "../../ZURUtil";
import { carousels } from "../carousels";
import { ZURVideoHero } from "../ZURVideoHero";

const heroKey = "homepage-video-hero";

/** The videos of the league. */
export function ZURWatchScreen({ navigator }: ScreenProps) {
  const { status, data = {}, error, loadedAt, load } = useGameData(ZURService.getHomeData, navigator);
  const [viewable] = useState(() => new ViewableItemsHandler());
  useEffect(() => {
    ZURUtil.setModalVisibility();
    const subscription = navigator.onAppear(() => {
      void ZURUtil.gotoIntroScreen(navigator);
      AnalyticsZAT.track("rsl_watch");
    });
    return () => {
      subscription.remove();
      viewable.clearViewableItemHandler();
    };
  }, [navigator, viewable]);
  useComeback(loadedAt, () => void load(ScreenState.RELOADING));

  const schedule = present(data.schedule);
  const fixtures: CompoundSection = {
    keyExtractor: () => "homepage-schedule",
    renderItem: () => <MatchesRow navigator={navigator} matches={schedule} />,
  };
  const sections: CompoundSection[] = [
    {
      keyExtractor: () => heroKey,
      renderItem: () => (
        <ZURVideoHero
          ref={(row) => {
            viewable.itemsRefs[heroKey] = row;
          }}
          navigator={navigator}
          videos={data.mainVideos}
        />
      ),
    },
    ...(schedule.length > 0 ? [fixtures] : []),
    cmsSection({ navigator, viewable, cms: data.cms, position: "middle" }),
    carousels({ navigator, viewable, categories: data.otherVideos }),
    cmsSection({ navigator, viewable, cms: data.cms, position: "bottom" }),
  ];
  return (
    <ZURScreenView
      navigator={navigator}
      pageName="homepage"
      status={status}
      error={error}
      onRetry={() => void load()}
    >
      <CompoundFlatList
        offsetHeader="none"
        compoundData={sections}
        viewabilityConfigCallbackPairs={viewable.viewabilityConfigCallbackPairs}
        ListFooterComponent={<View style={{ height: 24 }} />}
        refreshControl={
          <RefreshControl
            refreshing={status === ScreenState.REFRESHING}
            onRefresh={() => {
              AnalyticsZAT.track("rsl_refresh", { pn: "homepage" });
              void load(ScreenState.REFRESHING);
            }}
            tintColor="white"
          />
        }
      />
    </ZURScreenView>
  );
}

ZURWatchScreen.options = () => ZURUtil.navigationOptions();
