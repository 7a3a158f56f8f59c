import { useEffectEvent, useState } from "react";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { useAppSelector } from "../../store/AppHooks";
import { inTurn } from "../../utils/inTurn";
import { present } from "../../utils/present";
import { colours } from "../shell/colours";
import { ZURUtil } from "../ZURUtil";
import type { PredictionsState } from "./usePredictions";

/**
 * What the game has to say by itself, one thing at a time: how to play, the choice of a star team, and a level that the
 * customer has reached. Where the phone can't tell what was shown, nothing is.
 */
export function useInvitations(
  navigator: ScreenNavigator,
  state: PredictionsState,
  loadedAt: number | undefined,
  reload: () => void,
): void {
  const customerId = useAppSelector(({ customer }) => customer.id);
  const isInFront = () => navigator.screenIsCurrentlyVisible();

  const checkLevelUp = async () => {
    const { allLevels, level, nextLevel, currency, totalCredit, badgesToNextLevel, goatLevel } = state;
    const current = present(allLevels).find(({ title }) => title === level);
    if (!current) return;
    const threshold = current.badges || 0;
    const stored = await ZURUtil.getLevel(customerId);
    // The first level begins at 0, which is stored like any other.
    if (stored !== "" && threshold <= Number(stored)) return;
    if (stored !== "" && !isInFront()) return;
    await ZURUtil.setLevel(customerId, String(threshold));
    if (stored === "") return;
    await navigator.showOverlay({
      screen: "zarn.ZURLevelUpScreen",
      passProps: {
        level,
        nextLevel,
        currency,
        totalCredit,
        totalTrophies: state.totalBadges,
        badgesToNextLevel,
        goatLevel,
        onClose: () => undefined,
      },
    });
  };

  const invite = useEffectEvent(async () => {
    if (customerId === undefined || loadedAt === undefined) return;
    if (!(await ZURUtil.getSkipHowToPlay(customerId))) {
      if (isInFront()) await navigator.showModal({ screen: "zarn.ZURHowToPlayScreen" });
      return;
    }
    if (!(await ZURUtil.getSkipFavoriteTeam(customerId))) {
      if (isInFront()) {
        await navigator.showModal({
          screen: "zarn.ZURFavoriteTeamScreen",
          passProps: { onSubmit: reload },
          options: { layout: { backgroundColor: colours.page, componentBackgroundColor: colours.page } },
        });
      }
      return;
    }
    await checkLevelUp();
  });
  /** The next one sees what the one before has opened. */
  const [turn] = useState(inTurn);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each load may bring another level
  useVisibleEffect(() => {
    turn(() => invite()).catch(() => undefined);
    return undefined;
  }, [loadedAt]);
}
