/*
 * Shows how the game is played as four ticked lines over a darkened picture. Mounting is enough to
 * mark the screen as seen for the current customer. The cross, the back key and the play button
 * all end in the same step, which tracks an event and dismisses the modal.
 */
import { useEffect, useRef } from "react";
import { Platform, ScrollView, View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import type { ScreenProps } from "../../navigation/screens";
import { useBackKey } from "../../navigation/useBackKey";
import { useAppSelector } from "../../store/AppHooks";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { colours } from "../shell/colours";
import { IconButton } from "../shell/IconButton";
import { ZURButton } from "../shell/ZURButton";
import { ZURText } from "../shell/ZURText";
import { ZURUtil } from "../ZURUtil";

/**
 * A function, so that the texts are looked up at each render and not once when the module loads.
 * Each text also serves as the React key of its row, so no two may be the same.
 */
const instructions = () => [
  I18n.t("zur_howtoplay_1"),
  I18n.t("zur_howtoplay_2"),
  I18n.t("zur_howtoplay_3"),
  I18n.t("zur_howtoplay_4"),
];

/** Four steps to the first trophy, shown to each customer once. */
export function ZURHowToPlayScreen({ navigator }: ScreenProps) {
  // The selector runs at every render, but the ref keeps only its first result. The mark is
  // therefore saved for the customer who opened the screen, even if the store changes while it is
  // up.
  const customerId = useRef(useAppSelector(({ customer }) => customer.id));
  // Saved on mounting rather than on leaving, so that it doesn't depend on how the screen goes
  // away.
  useEffect(() => void ZURUtil.setSkipHowToPlay(customerId.current), []);
  // The dismissal isn't awaited, so nothing after a call may count on the screen being gone.
  const leave = (event: string) => {
    AnalyticsZAT.track(event);
    void navigator.dismissModal();
  };
  const closeModal = () => leave("zur_intro_exit");
  // The back key counts as the cross: both report "zur_intro_exit", while the play button reports
  // "zur_lets_play".
  useBackKey(closeModal);
  const { images, icons } = ThemeManager;
  // The picture and its shade come first so that the rest lies over them. The play button stands
  // outside the scroll view and so stays in place however long the texts are.
  return (
    <View style={styles.screen}>
      <Image source={images.zurHowToPlayBg()} resizeMode="cover" style={fill} />
      <View style={[fill, styles.shade]} />
      <View style={styles.close}>
        <IconButton icon={icons.zurClose()} label={I18n.t("close")} onPress={closeModal} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={images.zurHowToPlayLogo()} resizeMode="contain" style={styles.logo} />
        <Image source={images.zurHowToPlayTitle()} resizeMode="contain" style={styles.title} />
        {instructions().map((text) => (
          <View key={text} style={styles.row}>
            <Image source={images.zurHowToPlayCheckmark()} style={styles.check} />
            <ZURText weight="semibold" style={styles.text}>
              {text}
            </ZURText>
          </View>
        ))}
      </ScrollView>
      <ZURButton
        title={I18n.t("zur_lets_play")}
        onPress={() => leave("zur_lets_play")}
        style={styles.play}
        titleStyle={styles.playText}
      />
    </View>
  );
}

ZURHowToPlayScreen.options = () => ZURUtil.navigationOptions();

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    paddingTop: "$statusBarHeightValue + 8",
    // Adds a margin to the phone's own inset: with an inset of 20 this is 52 on Android and 36
    // elsewhere.
    paddingBottom: () => ThemeManager.metrics.safeAreaBottomSpacing() + (Platform.OS === "android" ? 32 : 16),
    backgroundColor: colours.page,
  },
  shade: { backgroundColor: "rgba(0, 0, 0, 0.3)" },
  close: { alignSelf: "flex-start", marginStart: 8 },
  content: { flexGrow: 1, justifyContent: "center", gap: 16, padding: 16 },
  logo: { alignSelf: "center", width: "$screenWidth - 32", height: 96 },
  title: { alignSelf: "center", width: 220, height: 48, marginBottom: 12, opacity: 0.9 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  check: { width: 28, height: 28 },
  text: { flex: 1, fontSize: 19, lineHeight: 28, color: "$whiteColor" },
  play: {
    alignSelf: "center",
    justifyContent: "center",
    width: "$screenWidth * 0.4",
    height: 48,
    marginTop: 12,
    borderRadius: 24,
    backgroundColor: "$zurYellow",
  },
  playText: { fontSize: 15, textTransform: "uppercase" },
});
