/*
 * Shows a banner with a progress bar while the customer's profile is known to be incomplete, and
 * opens the profile editor on a press. The percentage comes from the store and decides both
 * whether the banner is drawn and whether its impressions are tracked. Those are sent from the
 * navigator's onAppear, so coming back to the screen counts again. Page name and URL from the
 * parent context go into the event and on to the editor.
 */
import { useEffect } from "react";
import { I18nManager, View } from "react-native";
import { platform } from "../../../../platform";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { Image } from "../../../kit/Image";
import type { ParentContext } from "../../../kit/ProductBox";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { useAppSelector } from "../../../store/AppHooks";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { Frame } from "../../CmsPage";
import { EmptyRow } from "../../ModuleWrapper";

export interface PersonalizeShopping extends Frame {
  title?: string;
  subTitle?: string;
}

/**
 * Takes the two texts but not the rest of the frame, which ModuleWrapper draws around the banner.
 */
interface PersonalizeShoppingModuleProps extends Pick<PersonalizeShopping, "title" | "subTitle"> {
  navigator: ScreenNavigator;
  parentContext?: ParentContext;
}

/** Invites to complete the profile, and shows how much is there already. */
export function PersonalizeShoppingModule(props: PersonalizeShoppingModuleProps) {
  const { navigator, title, subTitle, parentContext } = props;
  // Without a parent context both stay undefined, and the banner works all the same.
  const { pageName, canonicalUrl } = parentContext ?? {};
  const completion = useAppSelector(({ customer }) => customer.profileCompletionPercentage);
  // An undefined percentage means nothing is known yet and hides the banner, while 0 shows it. 99
  // is still shown, 100 is not.
  const isShown = completion !== undefined && completion < 100;

  // Stands before the early return because hooks must run on each render; the check for isShown is
  // therefore repeated inside.
  useEffect(() => {
    if (!isShown) return;
    const subscription = navigator.onAppear(() =>
      AnalyticsZAT.track("profile_banner_impression", { completion, pn: pageName, curl: canonicalUrl }),
    );
    // A rise from 40 to 60 runs this before subscribing again. Without it the old listener would
    // go on reporting 40 beside the new one.
    return () => subscription.remove();
  }, [navigator, isShown, completion, pageName, canonicalUrl]);

  // The marker row in place of null lets the surrounding frame disappear too, heading included.
  if (!isShown) return <EmptyRow />;
  const edit = () =>
    void navigator.push({
      screen: "zarn.ProfileEditScreenV2",
      passProps: { trackingParams: { plx: pageName, pcurl: canonicalUrl } },
    });
  const { icons } = ThemeManager;
  // Read while drawing, by which time the platform has to be provided; at the top of the module it
  // would be read on import.
  const { Gradient } = platform.views;
  // The fill takes the percentage as its width, so 40 covers 40% of the track. For right-to-left
  // languages the gradient's ends are swapped, so its first colour stays where the bar begins.
  return (
    <Touchable accessibilityLabel={undefined} activeOpacity={0.5} onPress={edit} style={styles.banner}>
      <Image source={icons.personalizedExperienceAvatar()} style={styles.avatar} />
      <View style={styles.middle}>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.progress}>
          <View style={styles.track}>
            <Gradient
              colors={["#DAF91C", "#74DA5B"]}
              locations={[0.1, 1]}
              start={{ x: I18nManager.isRTL ? 1 : 0, y: 0 }}
              end={{ x: I18nManager.isRTL ? 0 : 1, y: 0 }}
              style={[styles.fill, { width: `${completion}%` }]}
            />
          </View>
          <Text style={styles.pill}>{completion}%</Text>
        </View>
        <Text style={styles.subTitle}>{subTitle}</Text>
      </View>
      <Image source={icons.personalizedExperienceChevronRight()} style={styles.chevron} />
    </Touchable>
  );
}

/**
 * The track takes the width that the pill leaves over, and its hidden overflow keeps the fill
 * within the rounded ends.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 10,
    backgroundColor: "#FCF5BF",
  },
  avatar: { width: 47, height: 47 },
  middle: { flex: 1, paddingHorizontal: 8 },
  title: { fontSize: 14, fontWeight: "600" },
  progress: { flexDirection: "row", alignItems: "center", marginVertical: 10 },
  track: {
    flex: 1,
    height: 8,
    marginEnd: 10,
    overflow: "hidden",
    borderRadius: 24,
    backgroundColor: "$whiteColor",
  },
  fill: { height: 8, borderRadius: 24 },
  pill: {
    overflow: "hidden",
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 40,
    fontSize: 12,
    fontWeight: "700",
    color: "$whiteColor",
    backgroundColor: "#38AE04",
  },
  subTitle: { fontSize: 12 },
  chevron: { width: 28, height: 28 },
});
