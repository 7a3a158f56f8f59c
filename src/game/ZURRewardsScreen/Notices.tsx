import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ZURButton } from "../shell/ZURButton";
import { ZURText } from "../shell/ZURText";
import { styles } from "./styles";

interface Props {
  creditMessage?: string;
  onLearnMore: () => void;
}

export function Notices({ creditMessage, onLearnMore }: Props) {
  const alert = <Image source={ThemeManager.icons.zurAlert()} style={styles.smallIcon} />;
  const [notice, more] = [`${I18n.t("zur_rewards_alert_rank")} `, I18n.t("zur_learn_more")];
  return (
    <View style={own.notices}>
      <ZURButton onPress={onLearnMore} style={own.notice}>
        {alert}
        <ZURText style={[styles.quiet, styles.grow]}>
          {notice}
          <ZURText style={[styles.quiet, own.link]}>{more}</ZURText>
        </ZURText>
      </ZURButton>
      {creditMessage ? (
        <View style={own.notice}>
          {alert}
          <ZURText style={[styles.quiet, styles.grow]}>{creditMessage}</ZURText>
        </View>
      ) : null}
    </View>
  );
}

const own = StyleSheet.create({
  notices: { gap: 12 },
  notice: { flexDirection: "row", alignItems: "center", gap: 8 },
  link: { textDecorationLine: "underline", color: "$zurYellow" },
});
