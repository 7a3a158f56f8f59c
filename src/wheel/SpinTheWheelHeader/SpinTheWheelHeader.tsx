/*
 * Draws a row with a round button on the left, a title in the middle, and on the right either the
 * rewards and help buttons or an empty space. Leaving is up to the caller: `onBackPress` serves
 * both the left button and the phone's back button. The two right buttons navigate by themselves,
 * through the navigator that was passed in, and report the press before they do.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { HapticsButton } from "../../kit/HapticsButton";
import { Image, type ImageSource } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useBackKey } from "../../navigation/useBackKey";
import { ThemeManager } from "../../theme/ThemeManager";
import { feel } from "../feel";
import { darkScreen } from "../look";
import { openStaticPage } from "../openStaticPage";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  title?: string;
  leftIcon?: ImageSource;
  /** What the left button is called. */
  leftLabel?: string;
  /**
   * Without it the left button stays in its place but is disabled.
   */
  onBackPress?: () => void;
  showRightButtons?: boolean;
  htpUrl?: string;
  style?: StyleProp<ViewStyle>;
}

/** The top row of the wheel's screens. The phone's own back button does what its left one does. */
export function SpinTheWheelHeader(props: Props) {
  const { navigator, title, onBackPress, showRightButtons, htpUrl, style } = props;
  const { icons } = ThemeManager;
  // The two defaults are independent: a caller that changes the icon alone still has a button
  // called "close", so an arrow needs its own `leftLabel`.
  const { leftIcon = icons.stwClose(), leftLabel = I18n.t("close") } = props;

  useBackKey(onBackPress);

  const gotoRewards = () => {
    AnalyticsZAT.track("stw_rewards_cta");
    // Nothing waits for the push; the handler returns at once.
    void oneAtATime(navigator).push({
      screen: "zarn.SpinTheWheelRewardsScreen",
      passProps: {},
      options: darkScreen,
    });
  };
  const gotoFAQs = () => {
    AnalyticsZAT.track("stw_htp_cta", { pn: "header" });
    // The help button shows whether or not `htpUrl` was given, so undefined can be passed on here.
    openStaticPage(navigator, htpUrl, I18n.t("stw_howtoplay"));
  };

  return (
    <View style={[styles.row, style]}>
      <HapticsButton
        {...feel}
        accessibilityLabel={leftLabel}
        disabled={!onBackPress}
        onPress={() => onBackPress?.()}
        style={styles.round}
      >
        <Image source={leftIcon} style={styles.icon} />
      </HapticsButton>
      <Text allowFontScaling accessibilityRole="header" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {showRightButtons ? (
        <>
          <HapticsButton
            {...feel}
            title={I18n.t("stw_my_rewards")}
            onPress={gotoRewards}
            renderBefore={() => <Image source={icons.stwGift()} style={styles.icon} />}
            style={styles.pill}
            textStyle={styles.pillText}
          />
          <HapticsButton
            {...feel}
            accessibilityLabel={I18n.t("stw_howtoplay")}
            onPress={gotoFAQs}
            style={styles.round}
          >
            <Image source={icons.stwQuestionMark()} style={styles.icon} />
          </HapticsButton>
        </>
      ) : (
        <View style={styles.space} />
      )}
    </View>
  );
}
