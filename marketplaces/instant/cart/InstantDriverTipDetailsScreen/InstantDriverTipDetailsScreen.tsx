/*
 * Shows a sheet with a banner, a heading, a description and a list of points, as found in the tip
 * details handed over by the opener. It loads nothing and keeps no state: the content comes in
 * through the props, and the navigator goes on to the overlay that frames it.
 */
import { View } from "react-native";
import { Image } from "../../../../src/kit/Image";
import { Overlay } from "../../../../src/kit/Overlay";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { InstantCartData } from "../InstantCartData";

export interface InstantDriverTipDetailsScreenProps extends ScreenProps {
  /**
   * May be missing, and so may its modal; the sheet then opens without a banner, heading or
   * description.
   */
  driverTipDetails?: InstantCartData["driverTipDetails"];
}

/** What becomes of a tip. */
export function InstantDriverTipDetailsScreen(props: InstantDriverTipDetailsScreenProps) {
  // The empty object stands in for missing details, so that taking them apart doesn't throw and
  // the checks below can leave parts out one by one.
  const { bannerImg, title, description, bulletPoints } = props.driverTipDetails?.tipModal ?? {};
  // Points are keyed by their text, which therefore has to differ from one point to the next.
  return (
    <Overlay navigator={props.navigator}>
      {() => (
        <>
          {bannerImg ? (
            <Image source={{ uri: bannerImg }} resizeMode="contain" style={styles.banner} />
          ) : null}
          <View style={styles.body}>
            {title ? (
              <Text allowFontScaling accessibilityRole="header" style={styles.title}>
                {title}
              </Text>
            ) : null}
            {description ? (
              <Text allowFontScaling style={styles.text}>
                {description}
              </Text>
            ) : null}
            {present(bulletPoints).map(({ icon, text }) => (
              <View key={text} style={styles.point}>
                {icon ? <StaticImage url={icon} width={20} /> : null}
                <Text allowFontScaling style={[styles.text, styles.pointText]}>
                  {text}
                </Text>
              </View>
            ))}
          </View>
        </>
      )}
    </Overlay>
  );
}

/**
 * The 35 comes on top of the safe area, so the last point stays clear of the lower edge on screens
 * without such an area too.
 */
const styles = StyleSheet.create({
  banner: { width: "100%", height: 138, marginTop: 16 },
  body: {
    gap: 20,
    padding: "$edgeSpacing",
    paddingTop: 20,
    paddingBottom: "$safeAreaBottomSpacing + 35",
  },
  title: { fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
  text: { fontSize: 15, lineHeight: 21, color: "$instantCTAColor" },
  point: { flexDirection: "row", alignItems: "center", gap: 12 },
  pointText: { flex: 1 },
});
