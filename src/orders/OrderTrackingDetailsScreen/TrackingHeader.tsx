/*
 * Draws the page's top bar with a back button, a title and a help button. The title gives way to
 * the order's status once the status section has scrolled away, and the help button then shrinks
 * to an icon to leave room for it. Over a map the bar floats on a fading background and keeps its
 * plain title. It holds no state: the screen decides what is away, what the status says and
 * whether help is offered.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { toSentenceCase } from "../../utils/toSentenceCase";
import type { TrackingHelp } from "./useTrackingHelp";

interface Props {
  onBack: () => void;
  help?: TrackingHelp;
  /** The part of the page that says how the order stands has left the screen. */
  isStatusAway?: boolean;
  /** What to say in its place: text with mark-up. */
  status?: string;
  /** It lies over the live map. */
  isOverMap?: boolean;
}

/** As large as the titles of all top bars. */
const barText = { allowFontScaling: false };

/** The page's own top bar, which says how the order stands when nothing else on the screen does. */
export function TrackingHeader({ onBack, help, isStatusAway, status, isOverMap }: Props) {
  // Falsy while the status section is on the screen, and also when there is no status text, so the
  // plain title stays in both cases.
  const shown = isStatusAway && status;
  // The shadow sets the bar off from content that has scrolled beneath it; over a map the
  // transparent style takes its place. A status without a line break gets extra side padding, one
  // such as "A<br>B" doesn't.
  return (
    <View style={[styles.header, isOverMap ? styles.overMap : isStatusAway && ThemeManager.styles.shadow2()]}>
      {isOverMap ? (
        <platform.views.Gradient
          colors={["#FFFFFF", "rgba(255, 255, 255, 0)"]}
          start={{ x: 0, y: 0 }}
          end={{ x: 0, y: 1 }}
          style={fill}
        />
      ) : null}
      <Touchable accessibilityLabel={I18n.t("back")} onPress={onBack} style={styles.back}>
        <Image source={ThemeManager.icons.back()} style={styles.icon} />
      </Touchable>
      {shown && !isOverMap ? (
        <View style={[styles.title, !shown.includes("<br>") && styles.spacious]}>
          <HtmlView value={shown} nodeComponentProps={barText} />
        </View>
      ) : (
        <Text accessibilityRole="header" numberOfLines={1} style={[styles.title, styles.text]}>
          {toSentenceCase(I18n.t("tracking_details"))}
        </Text>
      )}
      <HelpButton help={help} isShort={Boolean(shown)} />
    </View>
  );
}

function HelpButton({ help, isShort }: Pick<Props, "help"> & { isShort: boolean }) {
  // The screen passes no help while it is loading, so the button is missing until then.
  if (!help) return null;
  const { title, isLoading, open } = help;
  // The icon form shows no text, so the title serves as its accessibility label. The loader
  // replaces the icon inside the same 44 by 44 box, which keeps the bar from shifting.
  return isShort ? (
    <Touchable accessibilityLabel={title} isBusy={isLoading} onPress={open} style={styles.back}>
      {isLoading ? (
        <Loader size={18} />
      ) : (
        <Image source={ThemeManager.icons.smartAssistBlue()} style={styles.icon} />
      )}
    </Touchable>
  ) : (
    <Button title={title} isLoading={isLoading} onPress={open} style={styles.help} textStyle={styles.link} />
  );
}

/**
 * The header's height includes its top padding: an offset of 90 with a status bar of 30 leaves 60
 * for the content. Its zIndex matters over the map, which is rendered later and would otherwise
 * cover it.
 */
const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    height: "$contentTopOffset",
    paddingTop: "$statusBarHeight",
    paddingHorizontal: 8,
    backgroundColor: "$whiteColor",
  },
  overMap: { position: "absolute", top: 0, start: 0, end: 0, backgroundColor: "transparent" },
  back: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  icon: { width: 22, height: 22 },
  title: { flex: 1 },
  spacious: { paddingHorizontal: 8 },
  text: { fontSize: 17, ...ThemeManager.styles.semiboldTextStyle() },
  help: { minHeight: 44, paddingHorizontal: 8, justifyContent: "center" },
  link: { fontSize: 14, color: "$accentColor", ...ThemeManager.styles.semiboldTextStyle() },
});
