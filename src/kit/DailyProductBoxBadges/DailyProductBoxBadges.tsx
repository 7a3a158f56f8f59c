/*
 * Draws a column of icons for those of the server's badge keys that the app knows. The list is
 * filtered first, so an unknown key is dropped before its title and icon are looked up. Each icon
 * opens the same overlay, which is not told which badge was pressed.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { presentTexts } from "../../utils/presentTexts";
import { Image } from "../Image";
import { Touchable } from "../Touchable";
import { DailyProductBadges, isDailyProductBadge } from "./badges";

interface Props {
  /** The server's keys. */
  badgelist: readonly string[] | null | undefined;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
}

/** What is worth knowing about a grocery, as signs on its picture. A press explains them. */
export function DailyProductBoxBadges({ badgelist, navigator, style }: Props) {
  // The guard also narrows the texts to the table's keys, which the lookups below need. From
  // "vegan" and an unknown key only "vegan" is left.
  const known = presentTexts(badgelist).filter(isDailyProductBadge);
  // Without this, an empty column would still take up whatever room `style` gives it.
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
