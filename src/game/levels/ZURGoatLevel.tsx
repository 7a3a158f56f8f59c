/*
 * Draws the panel of the top level: badge, prize, a message about the customer's rank, and the
 * leaderboard. Whether the level is locked decides most of it: a locked one has a disabled badge,
 * a gold ring with a lock, and no leaderboard. The message is the unlock date if the level is
 * locked and has one; otherwise it is chosen from the server's texts or the customer's rank. The
 * leaderboard draws its entries in the order in which they come and marks the selected ones.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Gradient } from "../../kit/Gradient";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { present } from "../../utils/present";
import { toAmount } from "../../utils/toAmount";
import type { ZURGoatLeaderboardEntry, ZURGoatLevelInfo, ZURRewardsData } from "../PredictionData";
import { colours } from "../shell/colours";
import { ZURText } from "../shell/ZURText";
import { creditText } from "./levelMessages";
import { ZURGradientButton } from "./ZURGradientButton";

interface Props
  extends Pick<ZURRewardsData, "leaderboard" | "rank" | "maxRank" | "rankTitleMessage" | "rankTextMessage"> {
  goatLevel?: ZURGoatLevelInfo;
}

/**
 * The last rank that still wins the prize. The prize's text says ten in words of its own, so the
 * two have to change together.
 */
const eligible = 10;
/**
 * Stands in for the size of the ranking when maxRank can't be read as an amount.
 */
const usuallyRanked = 10_000;

/** The prize for the best ten, and how near the customer is. */
export function ZURGoatLevel({ goatLevel = {}, leaderboard, ...ranks }: Props) {
  const { icons } = ThemeManager;
  // Without a goatLevel both are undefined, and the panel is drawn as unlocked. A locked level
  // that lacks a date message falls through to the rank message.
  const { isLocked, unlockDateMessage } = goatLevel;
  return (
    <View style={styles.panel}>
      <Image source={isLocked ? icons.zurGoatBadgeDisabled() : icons.zurGoatBadge()} style={styles.badge} />
      <ZURText accessibilityRole="header" style={styles.name}>
        {I18n.t("zur_level_goat")}
      </ZURText>
      <ZURText style={styles.quiet}>{I18n.t("zur_greatest_of_all_time")}</ZURText>
      <ZURGradientButton
        colors={isLocked ? colours.gold : colours.lime}
        style={styles.prize}
        contentStyle={styles.prizeContent}
      >
        {isLocked ? <Image source={icons.zurLock()} style={styles.lock} /> : null}
        <View style={!isLocked && styles.centred}>
          <ZURText style={styles.prizeText}>{I18n.t("zur_top_ten_ranks_win")}</ZURText>
          <ZURText style={styles.credit}>{creditText(goatLevel)}</ZURText>
        </View>
      </ZURGradientButton>
      {isLocked && unlockDateMessage ? (
        <ZURText style={styles.message}>{unlockDateMessage}</ZURText>
      ) : (
        <RankMessage {...ranks} />
      )}
      {!isLocked && <Leaderboard entries={present(leaderboard)} />}
    </View>
  );
}

/**
 * The first case that fits wins. With a maxRank of 1000, rank 7 is eligible, rank 250 is almost
 * there, and rank 1500 is told that it isn't in the top 1000. Rank 0 ends there too, while a
 * negative rank shows nothing.
 */
function RankMessage({ rankTitleMessage, rankTextMessage, ...ranks }: Omit<Props, "goatLevel">) {
  const rank = amountOf(ranks.rank);
  // The fallback is for undefined alone, so a maxRank of 0 stays 0 and leaves no rank almost
  // there.
  const ranked = toAmount(ranks.maxRank) ?? usuallyRanked;
  // The server's words come before anything worked out here, but only as a pair: with just a title
  // or just a text, both are dropped and the rank decides.
  if (rankTitleMessage && rankTextMessage) {
    return <Message title={rankTitleMessage} text={rankTextMessage} />;
  }
  // This doesn't look at maxRank: rank 7 is eligible even where maxRank is 5.
  if (rank > 0 && rank <= eligible) {
    return (
      <Message
        title={I18n.t("zur_goat_current_rank")}
        rank={rank}
        isGood
        text={I18n.t("zur_goat_eligible")}
      />
    );
  }
  if (rank > eligible && rank <= ranked) {
    return (
      <Message title={I18n.t("zur_goat_current_rank")} rank={rank} text={I18n.t("zur_goat_almost_there")} />
    );
  }
  // Has to come before the last message, which would otherwise be shown for negative ranks too.
  if (rank < 0) return null;
  // Formatted without decimals, as it is a number of places within a sentence.
  const count = I18n.toNumber(ranked, { precision: 0 });
  return <Message title={I18n.t("zur_goat_not_in_topk", { count })} text={I18n.t("zur_goat_keep_trying")} />;
}

/**
 * The pill with the number appears only for a rank other than 0, so texts without a rank leave it
 * out. The green pill marks a rank that wins.
 */
const Message = (props: { title: string; text: string; rank?: number; isGood?: boolean }) => (
  <View style={styles.rankMessage}>
    <View style={styles.rankTitle}>
      <ZURText weight="semibold" style={styles.message}>
        {props.title}
      </ZURText>
      {props.rank ? (
        <View style={[styles.rank, props.isGood && styles.goodRank]}>
          <ZURText weight="semibold" style={styles.rankText}>
            {I18n.toNumber(props.rank, { precision: 0 })}
          </ZURText>
        </View>
      ) : null}
    </View>
    <ZURText style={styles.quiet}>{props.text}</ZURText>
  </View>
);

/**
 * Rows are keyed by their index because ranks repeat; this is fine as a row keeps no state of its
 * own. A selected row has a gradient instead of the divider, with two more gradients, one high,
 * along its top and bottom edges. The gradients come first in the row, so that the cells are
 * painted over them.
 */
function Leaderboard({ entries }: { entries: readonly ZURGoatLeaderboardEntry[] }) {
  const { icons } = ThemeManager;
  return (
    <View style={styles.board}>
      <View style={styles.boardTitle}>
        <ZURText weight="semibold" accessibilityRole="header" style={styles.message}>
          {I18n.t("zur_leaderboard_title")}
        </ZURText>
      </View>
      <View style={styles.row}>
        <ZURText style={styles.column}>{I18n.t("zur_leaderboard_rank_num")}</ZURText>
        <ZURText style={styles.column}>{I18n.t("zur_leaderboard_trophies")}</ZURText>
      </View>
      {entries.map(({ rank, badges, isSelected }, index) => (
        // Several may share a rank.
        <View key={index} style={[styles.row, !isSelected && styles.divider]}>
          {isSelected ? (
            <>
              <Gradient from="#38AE05" to={colours.panel} />
              <View style={[styles.edge, styles.top]}>
                <Gradient from="#38AE05" to={colours.panel} />
              </View>
              <View style={[styles.edge, styles.bottom]}>
                <Gradient from="#38AE05" to={colours.panel} />
              </View>
            </>
          ) : null}
          <View style={styles.cell}>
            <Image source={icons.zurGoatBadge()} style={styles.icon} />
            <ZURText weight="semibold" style={styles.rankText}>
              {rank}
            </ZURText>
          </View>
          <View style={styles.cell}>
            <ZURText weight="semibold" style={styles.rankText}>
              {badges}
            </ZURText>
            <Image source={icons.zurTrophy()} style={styles.icon} />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The panel clips its content, which keeps the square corners of the last leaderboard row inside
 * the rounded ones. The edges are positioned absolutely and so take no room from the row's two
 * cells.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: "center",
    paddingTop: 20,
    borderRadius: 16,
    overflow: "hidden",
    backgroundColor: colours.panel,
  },
  badge: { width: 56, height: 56 },
  name: { marginTop: 8, fontSize: 20, fontWeight: "bold", color: "$whiteColor" },
  quiet: { fontSize: 13, lineHeight: 18, textAlign: "center", color: colours.quiet },
  prize: { marginVertical: 16 },
  prizeContent: { paddingVertical: 8, paddingHorizontal: 24 },
  lock: { width: 24, height: 24 },
  centred: { alignItems: "center" },
  prizeText: { fontSize: 12, lineHeight: 16, color: "$whiteColor" },
  credit: { fontSize: 18, lineHeight: 24, fontWeight: "bold", color: "$whiteColor" },
  message: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "$whiteColor" },
  rankMessage: { alignItems: "center", gap: 4, paddingHorizontal: 16, marginBottom: 20 },
  rankTitle: { flexDirection: "row", alignItems: "center", gap: 8 },
  rank: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 12, backgroundColor: "#2E3746" },
  goodRank: { backgroundColor: colours.green },
  rankText: { fontSize: 14, color: "$whiteColor" },
  board: { alignSelf: "stretch" },
  boardTitle: { alignItems: "center", paddingVertical: 10, backgroundColor: "#2E3746" },
  row: {
    minHeight: 40,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 20,
  },
  divider: { borderTopWidth: 1, borderColor: colours.line },
  edge: { position: "absolute", start: 0, end: 0, height: 1 },
  top: { top: 0 },
  bottom: { bottom: 0 },
  column: { fontSize: 11, textTransform: "uppercase", color: colours.quiet },
  cell: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 16, height: 16 },
});
