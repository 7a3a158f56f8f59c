/*
 * Asks the customer to confirm a favourite team in a pop-up that shows its crest, its name and a
 * warning. Neither button calls the caller directly: both close the overlay, and its `onDismiss`
 * then runs `closed`, which picks between `onConfirm` and `onCancel`. A ref carries the decision
 * from the press to that moment.
 */
import { useEffect, useRef } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { LeagueTeam } from "../PredictionData";
import { colours } from "../shell/colours";
import { ZURButton } from "../shell/ZURButton";
import { ZURText } from "../shell/ZURText";
import { ZURUtil } from "../ZURUtil";

export interface ZURFavoriteTeamConfirmationScreenProps extends ScreenProps {
  /**
   * May be missing or an empty record; the pop-up then leaves out crest and name but can still be
   * confirmed.
   */
  team?: Partial<LeagueTeam>;
  /** Both are called once the overlay has closed. */
  onConfirm: () => void;
  onCancel?: () => void;
}

/** Asks once more: the choice can't be changed later. */
export function ZURFavoriteTeamConfirmationScreen(props: ZURFavoriteTeamConfirmationScreenProps) {
  const { navigator, team, onConfirm, onCancel } = props;
  const sheet = useRef<OverlayHandle>(null);
  // A ref rather than state: it changes nothing on the screen, and `closed` reads the current
  // value even if it was created in a render before the press.
  const isConfirmed = useRef(false);
  useEffect(() => AnalyticsZAT.track("zur_favourite_team_confirm_page"), []);

  // Every dismissal without a confirmation counts as a cancel, the "change team" button included.
  // It is tracked as an exit even if no `onCancel` was given.
  const closed = () => {
    if (isConfirmed.current) return onConfirm();
    AnalyticsZAT.track("zur_favorite_team_exit");
    onCancel?.();
  };
  const confirm = () => {
    // Has to be set before closing, because `closed` reads it on dismissal. The other way round, a
    // confirmation could be taken for a cancel.
    isConfirmed.current = true;
    sheet.current?.close(true);
  };
  const { icons } = ThemeManager;
  // The buttons reach the overlay through `sheet`, and `onDismiss` is the single place where the
  // outcome is passed on. Calling `onConfirm` from a button as well would report the choice twice.
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      isPopup
      hideCloseButton
      onDismiss={closed}
      accessibilityLabel={I18n.t("zur_submit_your_team")}
      emptyAreaStyle={styles.backdrop}
      popupContainerStyle={styles.popup}
      contentContainerStyle={styles.card}
    >
      {() => (
        <>
          <ZURText accessibilityRole="header" style={styles.title}>
            {I18n.t("zur_submit_your_team")}
          </ZURText>
          {team && Object.keys(team).length > 0 ? (
            <>
              <View style={styles.crestPlace}>
                <Image source={team.flag} style={styles.crest} />
                <Image source={icons.zurStarTeamBadge()} style={styles.star} />
              </View>
              <ZURText weight="semibold" style={styles.name}>
                {team.name}
              </ZURText>
            </>
          ) : null}
          <View style={styles.note}>
            <Image source={icons.zurAlert()} style={styles.alert} />
            <ZURText style={styles.noteText}>{I18n.t("zur_you_cannot_change_later")}</ZURText>
          </View>
          <View style={styles.buttons}>
            <View style={styles.place}>
              <ZURButton
                title={I18n.t("zur_change_team")}
                onPress={() => sheet.current?.close(true)}
                style={[styles.button, styles.outlined]}
                titleStyle={styles.yellow}
              />
            </View>
            <View style={styles.place}>
              <ZURButton
                title={I18n.t("zur_confirm")}
                onPress={confirm}
                style={[styles.button, styles.filled]}
              />
            </View>
          </View>
        </>
      )}
    </Overlay>
  );
}

// Only the status bar comes from the game's common options; the others aren't taken over.
ZURFavoriteTeamConfirmationScreen.options = () => ({ statusBar: ZURUtil.navigationOptions().statusBar });

/**
 * The star is 32 high and pulled up by 16, so its upper half covers the foot of the crest. `card`
 * centres its children, so `buttons` has to stretch itself to the full width; `place` then gives
 * each button an equal share of what the gap of 12 leaves, for instance 144 each out of 300.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: "rgba(0, 0, 0, 0.9)" },
  /** A little wider than other pop-ups. */
  popup: { width: "$screenWidth - 32", marginHorizontal: -14 },
  card: {
    alignItems: "center",
    padding: 24,
    borderRadius: 16,
    backgroundColor: colours.page,
  },
  title: { fontSize: 20, fontWeight: "bold", textAlign: "center", color: "$whiteColor" },
  crestPlace: { alignItems: "center", marginTop: 20 },
  crest: { width: 100, height: 100 },
  star: { width: 32, height: 32, marginTop: -16 },
  name: { marginTop: 8, fontSize: 16, textAlign: "center", color: "$whiteColor" },
  note: { flexDirection: "row", alignItems: "center", gap: 8, marginVertical: 20 },
  alert: { width: 20, height: 20 },
  noteText: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: colours.quiet },
  buttons: { flexDirection: "row", gap: 12, alignSelf: "stretch" },
  place: { flex: 1 },
  button: { minHeight: 44, justifyContent: "center", borderRadius: 22 },
  outlined: { borderWidth: 1, borderColor: "$zurYellow" },
  filled: { backgroundColor: "$zurYellow" },
  yellow: { color: "$zurYellow" },
});
