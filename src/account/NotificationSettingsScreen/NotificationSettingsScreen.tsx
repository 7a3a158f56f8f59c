/*
 * Lets the customer open the system's notification settings and choose the language in which
 * messages arrive. The first card only leads out of the app, as it neither reads nor shows whether
 * notifications are allowed. The second card keeps no state of its own: a choice in the list
 * dispatches an update, and the label, the loader and any message come back through the customer
 * part of the store.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsBraze } from "../../analytics/AnalyticsBraze";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { toTitleCase } from "../../utils/toTitleCase";
import { CustomerActions } from "../CustomerActions";
import { useFreshMessages } from "../useFreshMessages";

/** Whether the shop may notify the customer, and in which language it writes. */
export const NotificationSettingsScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  // The empty dependency list reports the page once per mount to both services, not on each
  // render.
  useEffect(() => {
    Analytics.trackPage("notification_settings");
    AnalyticsBraze.trackPage("notification_settings");
  }, []);
  // The touch is recorded before the attempt, so it counts even if the settings fail to open. Such
  // a failure is swallowed and the customer stays on this screen.
  const openSettings = () => {
    Analytics.trackTouch({ eventAction: "touch_notification_settings" });
    platform.permissions.openSettings().catch(() => undefined);
  };
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.card}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {toTitleCase(I18n.t("app_notifications"))}
        </Text>
        <Button
          title={I18n.t("notifications_settings_link")}
          onPress={openSettings}
          style={styles.link}
          textStyle={styles.linkText}
        />
        <Text allowFontScaling style={styles.text}>
          {I18n.t("notification_settings_description")}
        </Text>
      </View>
      <LanguageCard navigator={navigator} />
    </ScrollView>
  );
};

// As a function, it looks up the title and the colour when the options are asked for, not when the
// module loads. A language or theme set after loading is therefore still respected.
NotificationSettingsScreen.options = () => ({
  topBar: {
    title: { text: I18n.t("notifications_settings_screen_title") },
    background: { color: ThemeManager.colors.zarnGrey4() },
  },
});

/** The language of messages and mails. That of the app stays as it is. */
function LanguageCard({ navigator }: { navigator: ScreenNavigator }) {
  // The store is read here and not in the screen, so a change of language or loading state doesn't
  // by itself render the first card again.
  const dispatch = useAppDispatch();
  const languageCode = useAppSelector(({ customer }) => customer.languageCode);
  // Shared customer state, not private to this card. While it is true the loader replaces the row,
  // so the list can't be opened for a second choice during an update.
  const isLoading = useAppSelector(({ customer }) => customer.isLoading);
  const message = useAppSelector(({ customer }) => customer.message);
  useFreshMessages();

  // Looks up the label for the stored code. With an entry of id "en" and label "English", the code
  // "en" shows "English". A code that is missing or not in the list gives an empty label, not an
  // error.
  const label = I18n.languages.find(({ id }) => id === languageCode)?.label ?? "";
  // The arguments are positional and the language is the third. The others are passed as null, so
  // a value in the wrong place would land in another field.
  const choose = ({ id }: { id: string }) =>
    void dispatch(CustomerActions.updateCustomerV2(null, null, id, null, null, null));
  // Opens the general list screen, which is told by `itemIdKey` and `itemTextKey` which fields of
  // a language to use. `selectedItem` must therefore be a code, like the ids in the list. The push
  // goes through `oneAtATime` and its result isn't awaited.
  const openList = () =>
    void oneAtATime(navigator).push({
      screen: "zarn.ListingScreen",
      passProps: {
        list: I18n.languages,
        selectedItem: languageCode,
        itemIdKey: "id",
        itemTextKey: "label",
        onSelect: choose,
      },
    });
  return (
    <View style={styles.card}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("receive_communication_in")}
      </Text>
      {isLoading ? (
        <Loader size={24} style={styles.loader} />
      ) : (
        <Touchable
          accessibilityLabel={`${I18n.t("common_language")}: ${label}`}
          onPress={openList}
          style={styles.row}
        >
          <View style={styles.language}>
            <Text allowFontScaling style={styles.text}>
              {I18n.t("common_language")}
            </Text>
            <Text allowFontScaling style={styles.label}>
              {label}
            </Text>
          </View>
          <Image source={ThemeManager.icons.arrowDown()} style={styles.arrow} />
        </Touchable>
      )}
      {message ? (
        <Text allowFontScaling accessibilityRole="alert" style={styles.error}>
          {message}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The loader has the same height and top margin as the row, 52 and 8, so the card keeps its size
 * when one replaces the other, as long as the row needs no more than its minimum.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: "$zarnGrey4" },
  content: { gap: 8, padding: "$edgeSpacing" },
  card: { padding: "$edgeSpacing", borderRadius: 16, backgroundColor: "$whiteColor" },
  title: { fontSize: 17, lineHeight: 24, fontWeight: "bold" },
  link: { alignSelf: "flex-start", alignItems: "flex-start", minHeight: 44 },
  linkText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
  text: { fontSize: 13, lineHeight: 19, color: "$steelColor" },
  row: { flexDirection: "row", alignItems: "center", minHeight: 52, marginTop: 8 },
  loader: { height: 52, marginTop: 8 },
  language: { flex: 1 },
  label: { fontSize: 15, lineHeight: 22, fontWeight: "bold" },
  error: { fontSize: 13, lineHeight: 19, color: "$redColor" },
  arrow: { width: 20, height: 20 },
});
