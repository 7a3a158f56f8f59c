/*
 * Loads the home data and turns it into an ordered list of sections for LeaguePage to draw. The
 * tiles and the modules are in every list, while the hero picture and the matches join only when
 * there is data for them. The game's settings are fetched apart from the page, on mounting and
 * again when the customer's status changes. One visibility object links the modules with the page,
 * which gets its handler.
 */
import { useEffect, useRef } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { useVisibility } from "../../cms/useVisibility";
import type { CompoundSection } from "../../kit/CompoundFlatList";
import { Image } from "../../kit/Image";
import { EventEmitter } from "../../links/EventEmitter";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import { closeModals } from "../../navigation/closeModals";
import type { ScreenProps } from "../../navigation/screens";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { present } from "../../utils/present";
import { MatchesRow } from "../fixtures/MatchesRow";
import { LeaguePage } from "../shell/LeaguePage";
import { useComeback } from "../useComeback";
import { useGameData } from "../useGameData";
import { useLeagueModules } from "../useLeagueModules";
import { ZURActions } from "../ZURActions";
import { ZURService } from "../ZURService";
import { ZURUtil } from "../ZURUtil";
import { styles } from "./styles";
import { Tiles } from "./Tiles";

/** The front page of the game. */
export function ZURHomeScreen({ navigator }: ScreenProps) {
  const page = useGameData(ZURService.getHomeData, navigator);
  // Until there is data an empty object takes its place, so the sections below can be built
  // without further checks.
  const { data = {}, loadedAt, load } = page;
  const dispatch = useAppDispatch();
  const customerStatus = useAppSelector(({ customer }) => customer.status);
  const visibility = useVisibility();
  useEffect(() => {
    AnalyticsZAT.track("rsl_homepage");
    ZURUtil.setModalVisibility();
    // Tied to each appearance of the screen, not to mounting alone. The cleanup removes the
    // listener, or a screen that is gone would still react.
    const subscription = navigator.onAppear(() => void ZURUtil.gotoIntroScreen(navigator));
    return () => subscription.remove();
  }, [navigator]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the settings depend on who is signed in
  useEffect(() => void dispatch(ZURActions.getConfig()), [dispatch, customerStatus]);
  useComeback(loadedAt, () => void load(ScreenState.RELOADING));

  // Stops a second tap while the modals are closing. A ref changes at once, where state would wait
  // for the next render and let a quick tap through. Nothing resets it while the screen is
  // mounted.
  const isLeaving = useRef(false);
  const gotoMerch = () => {
    const { shopMerchURL: link } = data;
    if (!link || isLeaving.current) return;
    isLeaving.current = true;
    AnalyticsZAT.track("rsl_hp_merch");
    // The link waits until the modals have closed, so that its target doesn't open beneath the
    // game.
    void closeModals().then(() => EventEmitter.handleDeepLink({ link, payload: "inAppDeepLink" }));
  };
  // Returns the handler instead of acting, so the calls in the tiles below track nothing until a
  // press.
  const gotoTab = (event: string, tab: number) => () => {
    AnalyticsZAT.track(event);
    ZURUtil.showTab(tab);
  };

  const modulesAt = useLeagueModules(data.cms, navigator, visibility);
  const schedule = present(data.schedule);
  // The order of the pushes is the order on the page.
  const sections: CompoundSection[] = [];
  if (data.bgURL) {
    sections.push({
      keyExtractor: () => "homepage-hero",
      renderItem: () => <Image source={data.bgURL} resizeMode="cover" style={styles.hero} />,
    });
  }
  sections.push({
    keyExtractor: () => "homepage-tabs",
    renderItem: () => (
      <Tiles
        title={data.title}
        subtitle={data.subtitle}
        gotoPelanto={gotoTab("rsl_hp_pelanto", TabBarItemIndex.ZUR_PREDICT)}
        gotoWatch={gotoTab("rsl_hp_highlights", TabBarItemIndex.ZUR_WATCH)}
        gotoMerch={data.shopMerchURL ? gotoMerch : undefined}
        gotoFixtures={gotoTab("rsl_hp_fixtures", TabBarItemIndex.ZUR_SCHEDULE)}
      />
    ),
  });
  // Leaves out the title of the row along with its cards when there are no matches.
  if (schedule.length > 0) {
    sections.push({
      keyExtractor: () => "homepage-schedule",
      renderItem: () => <MatchesRow navigator={navigator} matches={schedule} />,
    });
  }
  sections.push(modulesAt("bottom"));
  return (
    <LeaguePage
      isHomeScreen
      navigator={navigator}
      pageName="homepage"
      page={page}
      sections={sections}
      viewable={visibility.handler}
    />
  );
}

ZURHomeScreen.options = () => ZURUtil.navigationOptions();
