/*
 * Turns the server's badge keys into a column of icons, drawn from the shared badge table.
 * Pressing one opens the same overlay whichever badge it was, as no key is passed along.
 * oneAtATime wraps the navigator for that call.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Touchable } from "../../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { presentTexts } from "../../../../../src/utils/presentTexts";
import { DailyProductBadges, isDailyProductBadge } from "../badges";

interface Props {
  /** The server's keys. */
  badgelist: readonly string[] | null | undefined;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
}

/** What is worth knowing about a grocery, as signs on its picture. A press explains them. */
export function DailyProductBoxBadges({ badgelist, navigator, style }: Props) {
  // A key the table doesn't have must be dropped here: the lookups below would otherwise read
  // titleKey of undefined and throw. If nothing is left, not even the empty column with the
  // caller's style is drawn.
  const known = presentTexts(badgelist).filter(isDailyProductBadge);
  if (known.length === 0) return null;
  return (
    <View style={[styles.column, style]}>
      {known.map((key) => (
        <Touchable
          key={key}
          accessibilityLabel={I18n.t(DailyProductBadges[key].titleKey)}
          onPress={() => void oneAtATime(navigator).showOverlay({ screen: "zarn.DailyProductBadgesScreen" })}
        >
          <Image source={DailyProductBadges[key].icon()} style={styles.icon} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 5 }, icon: { width: 25, height: 25 } });
