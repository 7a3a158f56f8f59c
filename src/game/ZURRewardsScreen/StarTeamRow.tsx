import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ZURTeam } from "../PredictionData";
import { ZURButton } from "../shell/ZURButton";
import { ZURText } from "../shell/ZURText";
import { styles } from "./styles";

interface Props {
  /** Empty for who hasn't chosen yet. */
  team?: ZURTeam;
  onPress: () => void;
}

/** The team that the customer is a fan of, or the way to choose one. */
export function StarTeamRow({ team, onPress }: Props) {
  const { icons } = ThemeManager;
  const badge = <Image source={icons.zurStarTeamBadge()} style={styles.icon} />;
  if (team && Object.keys(team).length > 0) {
    return (
      <View style={styles.row}>
        {badge}
        <ZURText style={[styles.text, styles.grow]}>{I18n.t("zur_your_star_team")}</ZURText>
        <Image source={team.flag} style={own.flag} />
        <ZURText weight="semibold" style={styles.text}>
          {team.name}
        </ZURText>
      </View>
    );
  }
  return (
    <ZURButton onPress={onPress} style={styles.row}>
      {badge}
      <View style={styles.grow}>
        <ZURText weight="semibold" style={styles.text}>
          {I18n.t("zur_select_star_team")}
        </ZURText>
        <ZURText style={styles.quiet}>{I18n.t("zur_submit_and_win")}</ZURText>
      </View>
      <Image source={icons.zurChevronRight()} style={styles.smallIcon} />
    </ZURButton>
  );
}

const own = StyleSheet.create({ flag: { width: 28, height: 28 } });
