/*
 * Loads the teams, shows them in rows of three and sends the chosen one after a confirmation
 * overlay. Two statuses run side by side: `status` for loading the teams, and `favorite` for
 * sending the choice, which drives the button's spinner and the toast. A tile press only stores an
 * id; the request starts when the overlay calls `onConfirm`. On success the modal is dismissed
 * first and `onSubmit` is called after that.
 */
import { useEffect, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { platform } from "../../../platform";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { untilAnswered } from "../../api/untilAnswered";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenProps } from "../../navigation/screens";
import { useBackKey } from "../../navigation/useBackKey";
import { useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { fill } from "../../theme/fill";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { useIsHere } from "../../utils/useIsHere";
import type { LeagueTeam } from "../PredictionData";
import { colours } from "../shell/colours";
import { GameToast } from "../shell/GameToast";
import { IconButton } from "../shell/IconButton";
import { ZURButton } from "../shell/ZURButton";
import { ZURLoader } from "../shell/ZURLoader";
import { ZURPageError } from "../shell/ZURPageError";
import { useGameData } from "../useGameData";
import { ZURService } from "../ZURService";
import { ZURUtil } from "../ZURUtil";
import { styles } from "./styles";
import { TeamTile } from "./TeamTile";

export interface ZURFavoriteTeamScreenProps extends ScreenProps {
  /** A team has been chosen, and the screen has closed. */
  onSubmit?: () => void;
}

const { DEFAULT, LOADING, SUCCESS, ERROR } = ScreenState;
/**
 * Must agree with the tile width in `TeamTile`, which divides the row by 3.
 */
const perRow = 3;

/** Lets the customer choose the team that they are a fan of, once and for all. */
export function ZURFavoriteTeamScreen({ navigator, onSubmit }: ZURFavoriteTeamScreenProps) {
  // The ref keeps the id from the first render, so the mount effect below can read it without
  // depending on the store.
  const customerId = useRef(useAppSelector(({ customer }) => customer.id));
  const { status, data, error } = useGameData(ZURService.getTeams, navigator);
  const [selectedTeamId, setSelectedTeamId] = useState<LeagueTeam["id"]>();
  const [favorite, setFavorite] = useState<{ status: ScreenState; message: string }>({
    status: DEFAULT,
    message: "",
  });
  const isHere = useIsHere();
  // The flag is written as soon as the screen opens, so leaving without a choice sets it too.
  useEffect(() => {
    AnalyticsZAT.track("zur_favourite_team_page");
    void ZURUtil.setSkipFavoriteTeamFlag(customerId.current);
  }, []);

  // Shared by the close icon, the back key and the button for choosing later. None of these calls
  // `onSubmit`.
  const closeModal = () => {
    AnalyticsZAT.track("zur_favorite_team_exit");
    void navigator.dismissModal();
  };
  useBackKey(closeModal);

  const teams = present(data?.teams);
  // Looked up on each render, so `team` is undefined until a tile is pressed. The submit button
  // tests `team` and not the id, because an id may be 0.
  const team = teams.find(({ id }) => id === selectedTeamId);
  const isSending = favorite.status === LOADING;

  // Runs from the overlay, possibly after this screen has gone. `isHere` guards the state updates
  // and the dismissal, while `onSubmit` is called on every success.
  const selectFavoriteTeam = async (teamId: LeagueTeam["id"]) => {
    AnalyticsZAT.track("zur_favorite_team_submit", { tid: teamId });
    setFavorite({ status: LOADING, message: "" });
    try {
      // The request is passed as a function so that it can be started again when no answer comes.
      const answer = await untilAnswered(() => ZURService.selectFavoriteTeam({ teamId }));
      // The choice counts, whether or not the customer has waited for it here.
      if (isHere()) {
        // `||` also replaces an empty `result` with the translated text.
        const message = answer.data?.result || I18n.t("zur_favorite_team_success_message");
        setFavorite({ status: SUCCESS, message });
        // A failed dismissal is swallowed here. Otherwise it would land in the catch below, show a
        // saved choice as an error and skip `onSubmit`.
        await navigator.dismissModal().catch(() => undefined);
      }
    } catch (failure) {
      // The return keeps `onSubmit` from running after a failure. The selected id is untouched, so
      // the customer can submit again.
      if (isHere()) setFavorite({ status: ERROR, message: getDefaultApiError(failure) });
      return;
    }
    onSubmit?.();
  };
  // `onConfirm` holds on to the team that was passed to the overlay, so the team shown there is
  // the one sent.
  const gotoFavoriteTeamConfirmScreen = () => {
    if (!team) return;
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.ZURFavoriteTeamConfirmationScreen",
      passProps: { team, onConfirm: () => void selectFavoriteTeam(team.id) },
      options: { layout: { backgroundColor: colours.page, componentBackgroundColor: colours.page } },
    });
  };

  // Seven teams give ceil(7 / 3) = 3 rows, cut at 0–3, 3–6 and 6–9, with one team in the last. No
  // teams give no rows.
  const rows = Array.from({ length: Math.ceil(teams.length / perRow) }, (_, row) =>
    teams.slice(row * perRow, (row + 1) * perRow),
  );
  // The background and close icon stay in every status, so the customer can leave while loading or
  // after an error. Hiding the toast resets `favorite` to `DEFAULT`, which removes it from the
  // tree.
  return (
    <View style={styles.screen}>
      <Image
        source={data?.bgImageUrl || ThemeManager.images.zurStarTeamBG()}
        resizeMode="cover"
        style={fill}
      />
      <View style={styles.close}>
        <IconButton icon={ThemeManager.icons.zurClose()} label={I18n.t("close")} onPress={closeModal} />
      </View>
      {status === LOADING && <ZURLoader />}
      {status === ERROR && <ZURPageError message={error} />}
      {status === SUCCESS && (
        <>
          <View style={styles.band} />
          <ScrollView
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
            style={styles.list}
          >
            <View role="radiogroup" aria-label={I18n.t("zur_select_star_team")} style={styles.grid}>
              {rows.map((row, index) => (
                <View key={index} style={styles.row}>
                  {row.map((one) => (
                    <TeamTile
                      key={one.id}
                      team={one}
                      isSelected={one.id === selectedTeamId}
                      onPress={() => setSelectedTeamId(one.id)}
                    />
                  ))}
                </View>
              ))}
            </View>
          </ScrollView>
          <View style={styles.footer}>
            <platform.views.Gradient
              colors={["rgba(0, 0, 0, 0)", "rgba(0, 0, 0, 1)"]}
              start={{ x: 0, y: 0 }}
              end={{ x: 0, y: 1 }}
              style={styles.fade}
            />
            <ZURButton
              title={I18n.t("zur_submit")}
              disabled={!team}
              isLoading={isSending}
              onPress={gotoFavoriteTeamConfirmScreen}
              style={[styles.submit, !team && styles.disabled]}
              titleStyle={[styles.submitText, !team && styles.disabledText]}
            />
            <ZURButton
              title={I18n.t("zur_set_it_later")}
              onPress={closeModal}
              style={styles.later}
              titleStyle={styles.laterText}
            />
          </View>
        </>
      )}
      {favorite.status === SUCCESS || favorite.status === ERROR ? (
        <GameToast
          key={favorite.status}
          isError={favorite.status === ERROR}
          message={favorite.message}
          onHide={() => setFavorite({ status: DEFAULT, message: "" })}
        />
      ) : null}
    </View>
  );
}

ZURFavoriteTeamScreen.options = () => ZURUtil.navigationOptions();
