/*
 * Gives the detail sheets their common frame: an overlay of limited height whose title and content
 * scroll together. `MoneySheet` leaves its buttons and its closing to the caller, who holds the
 * ref. `MoneyNotice` builds on it for sheets without a choice, and closes itself.
 */
import { type ReactNode, type Ref, useRef } from "react";
import { ScrollView } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Overlay, type OverlayHandle } from "../../../src/kit/Overlay";
import { Text } from "../../../src/kit/Text";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { MoneyPrimaryButton } from "../MoneyPrimaryButton";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

interface Props {
  ref?: Ref<OverlayHandle>;
  navigator: ScreenNavigator;
  title?: string;
  /**
   * Handed on to the overlay. A sheet with work under way passes false, so that it isn't closed
   * before the answer is there.
   */
  canBeClosed?: boolean;
  children: ReactNode;
}

/** A sheet that tells more of something, over the screen that it belongs to. */
export const MoneySheet = ({ ref, navigator, title, canBeClosed, children }: Props) => (
  <Overlay
    scrollsItself
    ref={ref}
    navigator={navigator}
    canBeClosed={canBeClosed}
    contentContainerStyle={sheetStyles.sheet}
  >
    {() => (
      <ScrollView contentContainerStyle={sheetStyles.content}>
        {title ? (
          <Text allowFontScaling accessibilityRole="header" style={sheetStyles.title}>
            {title}
          </Text>
        ) : null}
        {children}
      </ScrollView>
    )}
  </Overlay>
);

/** One that only has to be read: its button closes it. */
export function MoneyNotice({ navigator, title, children }: Omit<Props, "ref" | "canBeClosed">) {
  // The notice holds the handle itself, which is why its props leave out `ref`.
  const sheet = useRef<OverlayHandle>(null);
  return (
    <MoneySheet ref={sheet} navigator={navigator} title={title}>
      {children}
      <MoneyPrimaryButton
        title={I18n.t("money_got_it").toUpperCase()}
        onPress={() => sheet.current?.close(true)}
      />
    </MoneySheet>
  );
}

/** Of all of Money's sheets. */
export const sheetStyles = MoneyStyleSheet.create({
  sheet: {
    maxHeight: "0.85 * $screenHeight",
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
    backgroundColor: "$moneyBackground",
  },
  content: { gap: 16, padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 15" },
  title: { fontSize: 22, lineHeight: 30, fontWeight: "bold", color: "$charcoalGreyColor" },
});
