/*
 * Draws a card with a title, a text and a button to manage the delivery, and below a divider an
 * icon with a note. It decides nothing itself: the caller picks the texts, the icon and where the
 * button leads, so one layout serves both repeated and one-time deliveries.
 */
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { Image, type ImageSource } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { styles } from "./styles";

interface Props {
  /**
   * Also ends the button's accessibility label. Two of these cards can stand on one page, and
   * their buttons would otherwise sound alike.
   */
  title: string;
  text: string;
  onManage: () => void;
  icon: ImageSource;
  /** How often it comes, or that it comes once. */
  note: string;
}

/** When the product is delivered next. */
export const NextDelivery = ({ title, text, onManage, icon, note }: Props) => (
  <View style={styles.section}>
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text allowFontScaling style={styles.title}>
          {title}
        </Text>
        <Text allowFontScaling style={styles.text}>
          {text}
        </Text>
      </View>
      <Button
        title={I18n.t("daily_manage_button")}
        accessibilityLabel={`${I18n.t("daily_manage_button")}: ${title}`}
        onPress={onManage}
        style={[styles.button, styles.quietButton]}
        textStyle={styles.quietButtonText}
      />
    </View>
    <View style={styles.divider} />
    <View style={styles.row}>
      <Image source={icon} style={styles.icon} />
      <Text allowFontScaling style={styles.text}>
        {note}
      </Text>
    </View>
  </View>
);
