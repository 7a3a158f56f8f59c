/*
 * Builds the league's video home page from a single load: the hero, the coming matches if there
 * are some, and the carousels with modules before and after them. One visibility handler is shared
 * throughout, as the rows store their handles in it and LeaguePage receives it too.
 */
import { useEffect } from "react";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { useVisibility } from "../../../cms/useVisibility";
import type { CompoundSection } from "../../../kit/CompoundFlatList";
import type { ScreenProps } from "../../../navigation/screens";
import { ScreenState } from "../../../store/states";
import { present } from "../../../utils/present";
import { MatchesRow } from "../../fixtures/MatchesRow";
import { LeaguePage } from "../../shell/LeaguePage";
import { useComeback } from "../../useComeback";
import { useGameData } from "../../useGameData";
import { useLeagueModules } from "../../useLeagueModules";
import { ZURService } from "../../ZURService";
import { ZURUtil } from "../../ZURUtil";
import { carousels } from "../carousels";
import { ZURVideoHero } from "../ZURVideoHero";

/**
 * Serves as both the section's key and the name of its handle, so the two can't drift apart.
 */
const heroKey = "homepage-video-hero";

/** The videos of the league. */
export function ZURWatchScreen({ navigator }: ScreenProps) {
  const page = useGameData(ZURService.getHomeData, navigator);
  // Until something has loaded, the empty default lets the sections be built from undefined lists,
  // and the hero then draws nothing.
  const { data = {}, loadedAt, load } = page;
  const visibility = useVisibility();
  // The watch event belongs to each appearance of the screen, not to its mounting. Removing the
  // old subscription matters when the navigator changes, or one appearance could be counted twice.
  useEffect(() => {
    ZURUtil.setModalVisibility();
    const subscription = navigator.onAppear(() => {
      void ZURUtil.gotoIntroScreen(navigator);
      AnalyticsZAT.track("rsl_watch");
    });
    return () => subscription.remove();
  }, [navigator]);
  useComeback(loadedAt, () => void load(ScreenState.RELOADING));

  const modulesAt = useLeagueModules(data.cms, navigator, visibility);
  const schedule = present(data.schedule);
  const fixtures: CompoundSection = {
    keyExtractor: () => "homepage-schedule",
    renderItem: () => <MatchesRow navigator={navigator} matches={schedule} />,
  };
  // Only the schedule is left out here when it is empty; the hero stays in the list and handles
  // missing videos itself.
  const sections: CompoundSection[] = [
    {
      keyExtractor: () => heroKey,
      renderItem: () => (
        <ZURVideoHero
          ref={(row) => {
            // React hands over null when the hero unmounts, which clears the entry instead of
            // leaving a dead handle behind.
            visibility.handler.itemsRefs[heroKey] = row;
          }}
          navigator={navigator}
          videos={data.mainVideos}
        />
      ),
    },
    ...(schedule.length > 0 ? [fixtures] : []),
    modulesAt("middle"),
    carousels({ navigator, viewable: visibility.handler, categories: data.otherVideos }),
    modulesAt("bottom"),
  ];
  return (
    <LeaguePage
      navigator={navigator}
      pageName="homepage"
      page={page}
      sections={sections}
      viewable={visibility.handler}
    />
  );
}

ZURWatchScreen.options = () => ZURUtil.navigationOptions();
