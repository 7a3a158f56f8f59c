import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { RefreshControl } from "../../kit/RefreshControl";
import { ScreenView } from "../../kit/ScreenView";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenProps } from "../../navigation/screens";
import { ScreenState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { ZURGoatLevel } from "../levels/ZURGoatLevel";
import { ZURRewardLevels } from "../levels/ZURRewardLevels";
import { colours } from "../shell/colours";
import { LinkRow } from "../shell/LinkRow";
import { OfPlayer } from "../shell/OfPlayer";
import { ZURButton } from "../shell/ZURButton";
import { ZURLoader } from "../shell/ZURLoader";
import { ZURPageError } from "../shell/ZURPageError";
import { ZURPageHeader } from "../shell/ZURPageHeader";
import { useComeback } from "../useComeback";
import { useGameData } from "../useGameData";
import { ZURService } from "../ZURService";
import { ZURUtil } from "../ZURUtil";
import { CreditPanel } from "./CreditPanel";
import { Notices } from "./Notices";
import { PredictionsPanel } from "./PredictionsPanel";
import { StarTeamRow } from "./StarTeamRow";
import { styles } from "./styles";

const { LOADING, ERROR, REFRESHING, RELOADING } = ScreenState;

/** What the customer has won with the game, and where that places them. */
export const ZURRewardsScreen = (props: ScreenProps) => (
  <OfPlayer navigator={props.navigator} onBackPress={() => void props.navigator.pop()}>
    <Rewards {...props} />
  </OfPlayer>
);

function Rewards({ navigator }: ScreenProps) {
  const { status, data = {}, error, loadedAt, load } = useGameData(ZURService.getRewards);
  useEffect(() => AnalyticsZAT.track("zur_reward_page"), []);
  useComeback(loadedAt, () => void load(RELOADING));
  const { icons } = ThemeManager;
  const goBack = () => void navigator.pop();

  const openPage = (url: string, title: string) =>
    void oneAtATime(navigator).push({
      screen: "zarn.ZURStaticScreen",
      passProps: { url, title, onBackPress: goBack },
    });
  const gotoHowToPlay = () => {
    AnalyticsZAT.track("zur_rewards_howtoplay");
    openPage("/zur-howtoplay", I18n.t("zur_howtoplay_title"));
  };
  const gotoTermsAndConditions = (event: string) => {
    AnalyticsZAT.track(event);
    openPage("/zur-tncs", I18n.t("zur_terms_and_conditions"));
  };
  const gotoFaqs = (event: string) => {
    AnalyticsZAT.track(event);
    openPage("/zur-faqs", I18n.t("zur_faqs"));
  };
  const gotoShare = () => {
    AnalyticsZAT.track("zur_share_rewardspage");
    const { totalBadges: trophies, totalCredit: credit, currency, level } = data;
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.ZURShareScreen",
      passProps: { isRewards: true, trophies, credit, currency, level },
    });
  };
  const gotoFavoriteTeam = () => {
    AnalyticsZAT.track("zur_rewards_favorite_team");
    void oneAtATime(navigator).showModal({
      screen: "zarn.ZURFavoriteTeamScreen",
      passProps: { onSubmit: () => void load() },
      options: { layout: { backgroundColor: colours.page, componentBackgroundColor: colours.page } },
    });
  };
  const retry = () => {
    AnalyticsZAT.track("zur_retry_rewards");
    void load();
  };
  return (
    <ScreenView offsetHeader="none" style={styles.screen}>
      <View style={styles.top}>
        <ZURPageHeader
          title={I18n.t("zur_rewards_title")}
          onBackPress={goBack}
          renderRightView={() => (
            <ZURButton
              title={I18n.t("zur_share")}
              onPress={gotoShare}
              renderAfter={() => <Image source={icons.zurShare()} style={styles.shareIcon} />}
              style={styles.share}
              titleStyle={styles.shareText}
            />
          )}
        />
      </View>
      {status === LOADING && <ZURLoader showAnimation />}
      {status === ERROR && <ZURPageError message={error} onRetry={retry} />}
      {status !== LOADING && status !== ERROR && (
        <ScrollView
          showsVerticalScrollIndicator={false}
          refreshControl={
            <RefreshControl
              refreshing={status === REFRESHING}
              onRefresh={() => void load(REFRESHING)}
              tintColor="white"
            />
          }
          contentContainerStyle={styles.content}
        >
          <CreditPanel {...data} />
          <PredictionsPanel {...data} />
          <StarTeamRow team={data.favoriteTeam} onPress={gotoFavoriteTeam} />
          <ZURRewardLevels {...data} />
          <ZURGoatLevel {...data} />
          <Notices
            creditMessage={data.creditMessage}
            onLearnMore={() => {
              AnalyticsZAT.track("zur_learnmore_rewardspage");
              gotoFaqs("zur_faqs_rewardspage");
            }}
          />
          <View>
            <LinkRow
              icon={icons.zurHowToPlay()}
              text={I18n.t("zur_howtoplay_title")}
              onPress={gotoHowToPlay}
            />
            <LinkRow
              icon={icons.zurTermsConditions()}
              text={I18n.t("zur_terms_and_conditions")}
              onPress={() => gotoTermsAndConditions("zur_tnc_rewardspage")}
            />
            <LinkRow
              icon={icons.zurFaqs()}
              text={I18n.t("zur_faqs")}
              onPress={() => gotoFaqs("zur_faqs_rewardspage")}
            />
          </View>
        </ScrollView>
      )}
    </ScreenView>
  );
}

ZURRewardsScreen.options = () => ZURUtil.navigationOptions();
