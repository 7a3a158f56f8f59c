import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import type { ZURRewardsData } from "../PredictionData";
import { GameHtml } from "../shell/GameHtml";
import { styles as shared } from "./styles";
import { Trophies } from "./Trophies";

/** How often the customer was right. */
export function PredictionsPanel(props: ZURRewardsData) {
  const { scoreBadges, winnerBadges, totalPredictions, totalMatches } = props;
  const cell = (text: string, count?: number) => (
    <View style={styles.cell}>
      <GameHtml value={text} style={styles.text} />
      <View style={styles.pill}>
        <Trophies count={count} />
      </View>
    </View>
  );
  return (
    <View style={shared.panel}>
      <View style={styles.cells}>
        {cell(I18n.t("zur_correct_score_predictions"), scoreBadges)}
        {cell(I18n.t("zur_correct_winner_predictions"), winnerBadges)}
      </View>
      <GameHtml
        value={I18n.t("zur_matches_predicted_label", {
          totalPredictions: totalPredictions || 0,
          totalMatches: totalMatches || 0,
        })}
        style={styles.text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cells: { flexDirection: "row", gap: 8, marginBottom: 16 },
  cell: { flex: 1, alignItems: "center", justifyContent: "space-between", gap: 8 },
  text: { fontSize: 13, lineHeight: 18, textAlign: "center", color: "$whiteColor" },
  pill: { paddingHorizontal: 10, paddingVertical: 6, borderRadius: 16, backgroundColor: "#2E3746" },
});
