/*
 * Shows the match days as a timeline above a long list, and lets the customer predict, share and
 * go to rewards. `usePredictions` owns the shared state: loads and predictions change it there,
 * and this screen adjusts the selection and toast through `change`. Each successful load stamps
 * `loadedAt`, which scrolls both views to the selected day and is handed to the comeback and
 * invitation hooks. `showToast` tells sending a prediction apart from loading the days, since both
 * use `screenState`.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import { I18n } from "../../i18n/I18n";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { useLatest } from "../../utils/useLatest";
import { DayList, type DayListHandle } from "../DayList";
import { BannerBox } from "../DayList/BannerBox";
import { bannerHeight } from "../DayList/banners";
import { ZURLevelProgress } from "../levels/ZURLevelProgress";
import type { ZURMatch } from "../PredictionData";
import { DayHeader, headerHeights } from "../predict/DayHeader";
import { type CardKind, cardHeights, cardKindOf } from "../predict/matchCards";
import { PredictionToast } from "../predict/PredictionToast";
import { shareMatches } from "../predict/shareMatches";
import { Timeline, type TimelineHandle } from "../predict/Timeline";
import { useInvitations } from "../predict/useInvitations";
import { usePredictions } from "../predict/usePredictions";
import { ZURGameItem } from "../predict/ZURGameItem";
import { IconButton } from "../shell/IconButton";
import { OfPlayer } from "../shell/OfPlayer";
import { ZURButton } from "../shell/ZURButton";
import { ZURLoader } from "../shell/ZURLoader";
import { ZURPageError } from "../shell/ZURPageError";
import { ZURPageHeader } from "../shell/ZURPageHeader";
import { ZURText } from "../shell/ZURText";
import { useComeback } from "../useComeback";
import type { ZURMatchDay } from "../util/formatting";
import type { ListHeights } from "../util/ZURListUtil";
import { ZURDayStatusType, ZURMatchStatusType, ZURScreenType } from "../ZURTypes";
import { ZURUtil } from "../ZURUtil";
import { styles } from "./styles";

export interface ZURGameScreenProps extends ScreenProps {
  /** The day to open on. */
  date?: string;
  /** What a link opens above the matches: one of `ZURScreenType`. */
  screen?: string;
}

/** A match with the card that it gets until the days change, so that the list counts what it draws. */
interface Card {
  match: ZURMatch;
  kind: CardKind;
}
/**
 * `data` holds the day's matches as cards, while `day` keeps the original for headers, banners and
 * sharing.
 */
type CardDay = { day: ZURMatchDay; data: readonly Card[] };

const gap = 16;
/**
 * A banner of height 0 gets no gap, so nothing is reserved for it; one of 100 takes 116.
 */
const withMargin = (height: number) => (height > 0 ? height + gap : 0);

/**
 * These numbers must match what the render functions below draw, since the list is told its
 * heights here. A change to a banner, header or card height has to reach both sides, or
 * `scrollToDay` may stop at the wrong place.
 */
const heights: ListHeights<CardDay, Card> = {
  getItemHeight: ({ item }) => cardHeights[item.kind],
  getSeparatorHeight: () => gap,
  getSectionSeparatorHeight: () => gap,
  getSectionHeaderHeight: ({ section: { day, data } }) =>
    (data.length > 0 ? headerHeights.full : headerHeights.withoutMatches) +
    withMargin(bannerHeight(day.topBanner)),
  getSectionFooterHeight: ({ section: { day } }) => withMargin(bannerHeight(day.bottomBanner)),
  getSectionEmptyViewHeight: () => headerHeights.emptyBox,
};
const keyOf = ({ match }: Card) => String(match.matchId);

/**
 * Switches to the home tab instead of popping a screen.
 */
const goBack = () => ZURUtil.showTab(TabBarItemIndex.ZUR_HOME);

/** The prediction game: the customer calls the score of each match before it begins. */
export const ZURGameScreen = (props: ZURGameScreenProps) => (
  <OfPlayer navigator={props.navigator} onBackPress={goBack}>
    <Predictions {...props} />
  </OfPlayer>
);

function Predictions({ navigator, date, screen }: ZURGameScreenProps) {
  const { state, change, fetchData, predictMatch } = usePredictions(date);
  const { data, selectedDayIndex, selectedMatchId, screenState, showToast, error, currency } = state;
  const gameLogo = useAppSelector(({ zur }) => zur.logo?.imageUrl);

  const timeline = useRef<TimelineHandle>(null);
  const list = useRef<DayListHandle>(null);
  // Undefined until the first load succeeds. Each later success gives it a new time, which reruns
  // the effects that depend on it.
  const [loadedAt, setLoadedAt] = useState<number>();
  /** The customer goes down the list, and sees more of it meanwhile. */
  const [isReading, setReading] = useState(false);

  // The time is stamped only when `fetchData` resolves to a truthy value, so other loads neither
  // scroll the list nor count as fresh.
  const load = useCallback(
    async (loading?: ScreenState) => {
      if (await fetchData(loading)) setLoadedAt(Date.now());
    },
    [fetchData],
  );
  useEffect(() => void load(), [load]);
  // A selected card holds back the reload on coming back. A `selectedMatchId` of 0 means that no
  // card is selected.
  useComeback(loadedAt, () => {
    if (!selectedMatchId) void load(ScreenState.RELOADING);
  });
  useInvitations(navigator, state, loadedAt, () => void load());

  // The index is compared with undefined because day 0 is a valid target.
  const scrollTo = useCallback((index: number | undefined, isAnimated: boolean) => {
    if (index === undefined) return;
    timeline.current?.scrollTimeline(index);
    list.current?.scrollToDay(index, isAnimated);
  }, []);
  // Read through a ref so that the effect runs after loads only. With the index as a dependency,
  // each newly selected day would make the list jump without animation.
  const loadedDay = useLatest(selectedDayIndex);
  useEffect(() => {
    if (loadedAt === undefined) return undefined;
    // The timeout puts the scroll after the current work, when the list has been rendered. It is
    // cancelled on unmount or when another load finishes first.
    const timer = setTimeout(() => scrollTo(loadedDay.current, false));
    return () => clearTimeout(timer);
  }, [loadedAt, scrollTo]);

  // Depends on `data` alone, so selecting a card or showing a toast hands the list the same days.
  const days = useMemo(
    () =>
      data.map(
        (day): CardDay => ({ day, data: day.data.map((match) => ({ match, kind: cardKindOf(match) })) }),
      ),
    [data],
  );
  // A tap on the timeline moves both views with animation. `onDayReached` below is the way back,
  // from the list to the timeline.
  const selectDate = useCallback(
    (day: { date?: string; index: number }) => {
      AnalyticsZAT.track("zur_calendar", { prediction_screen_date: day.date });
      change({ selectedDayIndex: day.index });
      scrollTo(day.index, true);
    },
    [change, scrollTo],
  );
  const selectMatch = useCallback((matchId: number) => change({ selectedMatchId: matchId }), [change]);
  const gotoRewards = useCallback(
    () => void oneAtATime(navigator).push({ screen: "zarn.ZURRewardsScreen" }),
    [navigator],
  );
  // Both checks run on mount and whenever the link's `screen` changes; other values open nothing.
  useEffect(() => {
    if (screen === ZURScreenType.Rewards) gotoRewards();
    if (screen === ZURScreenType.HowToPlay) void navigator.showModal({ screen: "zarn.ZURHowToPlayScreen" });
  }, [screen, gotoRewards, navigator]);
  // A won match leads to the rewards, and any other status opens its card for a prediction.
  const onStatusPress = useCallback(
    ({ matchId, status }: { matchId: number; status?: string }) => {
      if (status === ZURMatchStatusType.Won) gotoRewards();
      else selectMatch(matchId);
    },
    [gotoRewards, selectMatch],
  );
  const gotoShare = (day: ZURMatchDay) => shareMatches(day, day.data);
  /** The match that was sent, on whichever day it is now. */
  const share = () => {
    // Searches every day by `shareMatchId` and not by the selected card, because the customer may
    // have touched another match since. If the match is in none of the days, nothing is shared or
    // tracked.
    for (const day of data) {
      const match = day.data.find(({ matchId }) => matchId === state.shareMatchId);
      if (!match) continue;
      AnalyticsZAT.track("zur_share_ps_score_popup");
      shareMatches(day, [match]);
      return;
    }
  };

  // With the toast flag on, `LOADING` means a prediction is on its way: the cards stay and show
  // it. With the flag off, the loader takes their place. `DEFAULT` counts as loading too, so the
  // first render, before the effect has asked for data, doesn't show an empty game.
  const isSending = showToast && screenState === ScreenState.LOADING;
  const isLoading =
    !showToast && (screenState === ScreenState.LOADING || screenState === ScreenState.DEFAULT);
  // A failed prediction is not a failed page; it goes to the toast.
  const isFailed = !showToast && screenState === ScreenState.ERROR;
  const renderRightView = () => {
    // Without a currency the credit can't be formatted, so the whole right side waits for it.
    if (!currency) return null;
    const today = data.find(({ status }) => status === ZURDayStatusType.Present);
    return (
      <View style={styles.right}>
        <IconButton
          icon={ThemeManager.icons.zurShare()}
          label={I18n.t("zur_share")}
          onPress={() => {
            // The header shares today's matches, so with no present day in the data a press does
            // nothing.
            if (!today) return;
            AnalyticsZAT.track("zur_ps_share_header");
            gotoShare(today);
          }}
        />
        <ZURButton
          onPress={() => {
            AnalyticsZAT.track("zur_rewards_predictionscreen");
            gotoRewards();
          }}
        >
          <View>
            <ZURText style={styles.rewards}>{I18n.t("zur_rewards")}</ZURText>
            <ZURText weight="semibold" style={styles.credit}>
              {getFormattedPrice(state.totalCredit || 0, currency, 0)}
            </ZURText>
          </View>
        </ZURButton>
      </View>
    );
  };
  // `match` is spread first, so the props after it win over fields of the same name. While one
  // prediction is being sent, every card gets `isLoading`.
  const renderMatch = ({ match, kind }: Card) => (
    <ZURGameItem
      {...match}
      kind={kind}
      isLoading={isSending}
      isSelected={selectedMatchId === match.matchId}
      onPredictNowPress={predictMatch}
      onMatchPress={selectMatch}
      onStatusPress={onStatusPress}
    />
  );
  // A failed load takes over the page only when there are no days. With days at hand they stay and
  // the toast carries the error. Refreshing and reloading also keep the list in place, as neither
  // counts as `isLoading`. Hiding the toast sets `SUCCESS`, which clears an `ERROR` that would
  // bring the message back.
  return (
    <View style={styles.screen}>
      <ZURPageHeader
        logo={state.logo || gameLogo || ThemeManager.icons.zurLogo()}
        onBackPress={goBack}
        renderRightView={renderRightView}
      />
      {isLoading ? <ZURLoader showAnimation /> : null}
      {isFailed && data.length === 0 ? <ZURPageError message={error} onRetry={() => void load()} /> : null}
      {!isLoading && (data.length > 0 || !isFailed) ? (
        <>
          <ZURLevelProgress
            {...state}
            totalTrophies={state.totalBadges || 0}
            isShort={isReading}
            onPress={() => {
              AnalyticsZAT.track("zur_timeline_redirect_reward");
              gotoRewards();
            }}
          />
          <View role="radiogroup" style={styles.timeline}>
            <Timeline
              ref={timeline}
              days={data}
              selectedDayIndex={selectedDayIndex}
              onDatePress={selectDate}
            />
          </View>
          {data.length === 0 ? (
            <ZURText style={styles.nothing}>{I18n.t("zur_no_matches_yet")}</ZURText>
          ) : null}
          <View style={styles.list}>
            <DayList
              ref={list}
              days={days}
              heights={heights}
              keyOf={keyOf}
              renderHeader={({ day }) => (
                <DayHeader
                  navigator={navigator}
                  day={day}
                  onShare={gotoShare}
                  onLeaveCard={() => selectMatch(0)}
                />
              )}
              renderMatch={renderMatch}
              renderFooter={({ day }) =>
                day.bottomBanner ? (
                  <BannerBox navigator={navigator} row={day.bottomBanner} index={day.index} />
                ) : null
              }
              onDayReached={(index) => {
                // Only the timeline follows here. Scrolling the list as well would work against
                // the customer's own movement.
                change({ selectedDayIndex: index });
                timeline.current?.scrollTimeline(index);
              }}
              onTurn={setReading}
              contentContainerStyle={styles.matches}
              refreshing={screenState === ScreenState.REFRESHING}
              onRefresh={() => void load(ScreenState.REFRESHING)}
            />
          </View>
        </>
      ) : null}
      <PredictionToast
        isAccepted={showToast && screenState === ScreenState.SUCCESS}
        error={screenState === ScreenState.ERROR && data.length > 0 ? error : ""}
        onShare={share}
        onHide={() => change({ showToast: false, error: "", screenState: ScreenState.SUCCESS })}
      />
    </View>
  );
}

ZURGameScreen.options = () => ZURUtil.navigationOptions();
