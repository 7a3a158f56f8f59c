/*
 * Shows two predicted scores as discs with a word between them, for cards without steppers.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { goalsOf } from "../goalsOf";
import { ZURText } from "../shell/ZURText";
import { cardStyles as styles } from "./cardStyles";

/**
 * A 0 from goalsOf gets through ?? as a score; the dash is for none at all, as on a locked card,
 * which passes no scores.
 */
const Disc = ({ score }: { score?: number }) => (
  <View style={styles.disc}>
    <ZURText style={styles.score}>{goalsOf(score) ?? "-"}</ZURText>
  </View>
);

/** What the customer has predicted, where it can't be changed. */
export const ScoreDiscs = ({ score1, score2 }: { score1?: number; score2?: number }) => (
  <View style={styles.scores}>
    <Disc score={score1} />
    <ZURText style={styles.versus}>{I18n.t("zur_vs")}</ZURText>
    <Disc score={score2} />
  </View>
);
