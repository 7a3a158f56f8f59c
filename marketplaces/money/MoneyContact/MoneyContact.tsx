/*
 * Draws a pressable row: a picture in a circle, then name, contact and an optional note, then
 * whatever `renderAfter` adds. A press sets `isPending` and hands the caller a function that
 * clears it again. Between the two, the circle shows a loader if `withLoading` asks for one. The
 * caller's styles come after the row's own and so override them.
 */
import { type ReactNode, useState } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Image } from "../../../src/kit/Image";
import { Loader } from "../../../src/kit/Loader";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { contactText } from "../../../src/utils/contactText";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import MoneyThemeManager from "../theme/MoneyTheme";

export interface MoneyContactProps {
  id?: string;
  title?: string;
  /** A phone number or an e-mail address. */
  subTitle?: string;
  /**
   * An empty text becomes "-", as with `title`; when the prop is left out, nothing is drawn in its
   * place.
   */
  initials?: string;
  /** In place of initials. */
  avatar?: boolean;
  note?: string;
  /** Calls back when the press has been dealt with. */
  onPress?: (onDone: () => void) => void;
  /** Shows a loader until then. */
  withLoading?: boolean;
  disabled?: boolean;
  /**
   * Both 0 and a missing value give 0.2, because the fallback is chosen with `||`.
   */
  activeOpacity?: number;
  /**
   * Drawn inside the touchable, at the end of the row; the texts take all the width between it and
   * the circle.
   */
  renderAfter?: () => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  initialsStyle?: StyleProp<ViewStyle>;
  initialsTextStyle?: StyleProp<TextStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  subTitleTextStyle?: StyleProp<TextStyle>;
}

/** Somebody to send credits to, or to ask for some. */
export function MoneyContact(props: MoneyContactProps) {
  const { title, subTitle, initials, avatar, note, onPress, renderAfter } = props;
  const [isPending, setPending] = useState(false);
  const { colors, icons } = MoneyThemeManager;
  const press = () => {
    // Without a handler nobody would call back, and the loader would stay for good.
    if (!onPress) return;
    // Set before the handler runs, because the handler may call back at once. In the other order
    // the `true` would come last and leave the loader standing.
    setPending(true);
    // The handler has to call this on failure too, since nothing else here ends the pending state.
    onPress(() => setPending(false));
  };
  // The first that applies wins: the loader, then the avatar, then the initials. A contact with an
  // avatar therefore still shows the loader while its press is pending.
  const drawPicture = () => {
    if (props.withLoading && isPending) return <Loader size={24} color={colors.moneyPurple()} />;
    if (avatar) return <Image source={icons.moneyAvatar()} style={styles.avatar} />;
    return <Text style={[styles.initials, props.initialsTextStyle]}>{initials === "" ? "-" : initials}</Text>;
  };
  return (
    <Touchable
      accessibilityLabel={undefined}
      testID={props.id}
      disabled={props.disabled}
      activeOpacity={props.activeOpacity || 0.2}
      onPress={press}
      style={[styles.row, props.containerStyle]}
    >
      <View style={[styles.circle, props.initialsStyle]} aria-hidden>
        {drawPicture()}
      </View>
      <View style={[styles.texts, props.contentContainerStyle]}>
        <Text allowFontScaling numberOfLines={2} style={[styles.title, props.titleTextStyle]}>
          {title === "" ? "-" : title}
        </Text>
        <Text allowFontScaling numberOfLines={2} style={[styles.subTitle, props.subTitleTextStyle]}>
          {subTitle && contactText(subTitle)}
        </Text>
        {note ? (
          <View style={styles.noteLine}>
            <Text style={styles.note}>{note}</Text>
            <Image source={icons.moneyCircularInfo()} style={styles.info} />
          </View>
        ) : null}
      </View>
      {renderAfter?.()}
    </Touchable>
  );
}

/**
 * The circle's radius is half its side. Its border takes 1 on each side of the 40, which leaves 38
 * inside, so the avatar of 36 fits with 1 to spare all round.
 */
const styles = MoneyStyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 64, paddingVertical: 8 },
  circle: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 20,
    borderColor: "$zarnGrey3",
    backgroundColor: "$whiteColor",
  },
  initials: { fontSize: 14, fontWeight: "bold", color: "$moneyTextBlue" },
  avatar: { width: 36, height: 36 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 15, lineHeight: 20, fontWeight: "600", color: "$charcoalGreyColor" },
  subTitle: { fontSize: 13, lineHeight: 18, color: "$steelColor" },
  noteLine: { flexDirection: "row", alignItems: "center", gap: 4 },
  note: { flexShrink: 1, fontSize: 10, lineHeight: 14, color: "$moneyPurple" },
  info: { width: 18, height: 18 },
});
