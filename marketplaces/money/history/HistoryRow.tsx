/*
 * Lays out one line of the history: icon, texts, amount with status, and a chevron. It knows
 * nothing of transactions or requests; the callers turn their data into these plain props. The
 * whole row is one touchable, so a press anywhere on it calls `onPress`.
 */
import { View } from "react-native";
import { Image, type ImageSource } from "../../../src/kit/Image";
import { Price } from "../../../src/kit/Price";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { toAmount } from "../../../src/utils/toAmount";
import MoneyThemeManager from "../theme/MoneyTheme";
import { styles } from "./styles";

interface Props {
  /**
   * Without an icon its round place stays, so the texts of all rows begin at the same distance
   * from the edge.
   */
  icon?: ImageSource;
  title: string;
  subtitle?: string;
  date?: string;
  /**
   * Passed through `toAmount` first: where that gives undefined, no price is drawn, while the
   * status keeps its place. An amount of 0 isn't caught by a mere test for truth.
   */
  amount?: number;
  /**
   * An empty colour adds no style of its own, so the text keeps what `status` gives it.
   */
  statusText: string;
  /** Empty for a status that nobody knows. */
  statusColor: string;
  onPress: () => void;
}

/** One transaction or request; a press tells more. */
export const HistoryRow = (props: Props) => (
  <Touchable accessibilityLabel={undefined} onPress={props.onPress} style={styles.row}>
    <View style={styles.iconPlace}>
      {props.icon ? <Image source={props.icon} resizeMode="contain" style={styles.icon} /> : null}
    </View>
    <View style={styles.facts}>
      <View style={styles.texts}>
        <Text allowFontScaling style={styles.title}>
          {props.title}
        </Text>
        <Text allowFontScaling numberOfLines={2} style={styles.subtitle}>
          {props.subtitle}
        </Text>
        <Text allowFontScaling numberOfLines={2} style={styles.date}>
          {props.date}
        </Text>
      </View>
      <View style={styles.figures}>
        {toAmount(props.amount) === undefined ? null : <Price price={props.amount} style={styles.amount} />}
        <Text
          allowFontScaling
          style={[styles.status, props.statusColor ? { color: props.statusColor } : null]}
        >
          {props.statusText}
        </Text>
      </View>
    </View>
    <Image source={MoneyThemeManager.icons.moneyChevronForward()} style={styles.chevron} />
  </Touchable>
);
