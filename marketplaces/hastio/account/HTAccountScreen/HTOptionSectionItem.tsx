/*
 * Describes a row of the account screen as data and draws it: an icon, a title with an optional
 * value below it, and something at the end. The row only reports a press; HTOptionSection reads
 * `screen` and `onAction` and acts on them.
 */
import { View } from "react-native";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

export interface HTOptionItem {
  title: string;
  icon: ImageSource;
  /** Below the title. */
  selectedValue?: string;
  /** At the end of the row, instead of the chevron. */
  description?: string;
  /**
   * Draws the chevron and nothing more. Whether a press leads anywhere depends on `screen` and
   * `onAction`, and a description takes the chevron's place even when this is true.
   */
  hasNavigation?: boolean;
  /** Opened by a press, before `onAction` is called. */
  screen?:
    | "zarn.AddressesScreen"
    | "zarn.HTEmptyAddressScreen"
    | "zarn.HTEmptyPaymentMethodScreen"
    | "zarn.HTProfileScreen"
    | "zarn.PaymentCardsScreen";
  onAction?: () => void;
}

/**
 * The section spreads the whole item into the props, so `screen` and `onAction` arrive here too.
 * They are left unread, since `onPress` already covers both.
 */
export function HTOptionSectionItem(props: HTOptionItem & { onPress: () => void }) {
  const { title, icon, selectedValue, description, hasNavigation, onPress } = props;
  const renderEnd = () => {
    // An empty description counts as none and falls through to the chevron, if the row has one.
    if (description) {
      return (
        <Text numberOfLines={1} style={styles.description}>
          {description}
        </Text>
      );
    }
    return hasNavigation ? <Image source={Icons.navRight()} style={styles.chevron} /> : null;
  };
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} style={styles.row}>
      <Image source={icon} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {selectedValue ? <Text style={styles.value}>{selectedValue}</Text> : null}
      </View>
      {renderEnd()}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: HTSpacing.level6,
    minHeight: 52,
    paddingHorizontal: HTSpacing.level10,
    paddingVertical: HTSpacing.level4,
  },
  icon: { width: 22, height: 22 },
  texts: { flexGrow: 1 },
  title: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level7 },
  value: { color: HTColors.fontSecondary, fontSize: HTFontSizes.level5 },
  description: { flexShrink: 1, color: HTColors.fontSecondary, fontSize: HTFontSizes.level6 },
  chevron: { width: 14, height: 14 },
});
