/*
 * Turns the state after a prediction or a load into at most one toast. An error goes before an
 * acceptance, and with neither nothing is drawn. Both toasts report through onHide; the state
 * itself stays with the parent.
 */
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { GameToast } from "../shell/GameToast";
import { ZURButton } from "../shell/ZURButton";

interface Props {
  isAccepted: boolean;
  /** Why a prediction or a load has failed; "" for no failure. */
  error: string;
  onShare: () => void;
  onHide: () => void;
}

/** What has come of a prediction, with a way to tell friends. */
export function PredictionToast({ isAccepted, error, onShare, onHide }: Props) {
  // The two toasts have different keys, so React mounts a new one when an error gives way to an
  // acceptance, rather than reusing the old one with its inner state.
  if (error) return <GameToast key="error" isSolid isError message={error} onHide={onHide} />;
  if (!isAccepted) return null;
  return (
    <GameToast
      key="accepted"
      isSolid
      message={I18n.t("zur_prediction_accepted")}
      onHide={onHide}
      renderRight={() => (
        <ZURButton
          title={I18n.t("zur_share")}
          onPress={onShare}
          renderAfter={() => <Image source={ThemeManager.icons.zurShare()} style={styles.icon} />}
          style={styles.share}
          titleStyle={styles.text}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  share: { gap: 6, minHeight: 36, paddingHorizontal: 8 },
  text: { color: "$whiteColor" },
  icon: { width: 16, height: 16 },
});
