/*
 * Draws one side of a match: a round flag inside a gradient ring, the name below it, and a star on
 * the ring's lower edge for a favourite. The outcome props choose the ring's colours through
 * flagBgColor. The component is memoised, so it draws again only when a prop changes.
 */
import { memo } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { StaticImage } from "../../kit/StaticImage";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { colours } from "../shell/colours";
import { ZURText } from "../shell/ZURText";

interface Props {
  name?: string;
  flagUrl?: string;
  isFavorite?: boolean;
  isDisabled?: boolean;
  isWinner?: boolean;
  isLoser?: boolean;
  isDrawer?: boolean;
  /** As many as the card has room for. */
  nameLines?: number;
}

/** Arabic letters reach further down. */
const lineHeight = () => (I18n.isRTL() ? 20 : 17);

/** The ring around the crest, from top to bottom. */
export function flagBgColor({ isWinner, isLoser, isDrawer }: Props): [string, string] {
  const top = "rgba(31, 37, 48, 1)";
  // The first outcome that is set wins, in the order winner, loser, drawer. The three share the
  // dark top colour and differ only at the bottom.
  if (isWinner) return [top, "rgba(56, 174, 4, 1)"];
  if (isLoser) return [top, "rgba(255, 0, 0, 1)"];
  if (isDrawer) return [top, "rgba(254, 238, 0, 1)"];
  // Without an outcome the ring is a faint tint, at a tenth of full opacity.
  return ["rgba(255, 255, 255, 0.1)", "rgba(155, 255, 255, 0.1)"];
}

/** A side of a match: its crest and its name. */
export const ZURTeam = memo(function ZURTeam(props: Props) {
  // The name keeps room for all the lines it may take, even when it is shorter. Two lines reserve
  // 34, or 40 in a right-to-left language, so short and long names take up the same height.
  const { name, flagUrl, isFavorite, isDisabled, nameLines = 1 } = props;
  return (
    <View style={styles.team}>
      <View style={styles.ring}>
        <platform.views.Gradient
          colors={flagBgColor(props)}
          start={{ x: 0, y: 0 }}
          end={{ x: 0, y: 1 }}
          style={styles.ringGround}
        />
        <View style={styles.flag}>
          <StaticImage url={flagUrl} width={40} ratio={100} />
        </View>
        {isFavorite ? (
          <Image source={ThemeManager.icons.zurStarTeamBadgeSmall()} style={styles.star} />
        ) : null}
      </View>
      <ZURText
        numberOfLines={nameLines}
        style={[styles.name, { minHeight: nameLines * lineHeight() }, isDisabled && styles.disabled]}
      >
        {name}
      </ZURText>
    </View>
  );
});

/**
 * The flag of 40 sits centred in the ring of 48, which leaves a band of 4 around it. The star
 * hangs 12 below the ring, just as far as the name's top margin, so it ends where the text begins.
 */
const styles = StyleSheet.create({
  team: { flexShrink: 1, alignItems: "center", width: 84 },
  ring: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
  ringGround: { position: "absolute", width: 48, height: 48, borderRadius: 24 },
  flag: { width: 40, height: 40, borderRadius: 20, overflow: "hidden", backgroundColor: colours.disc },
  star: { position: "absolute", bottom: -12, width: 20, height: 20 },
  name: {
    alignSelf: "stretch",
    marginTop: 12,
    fontSize: 14,
    lineHeight,
    textAlign: "center",
    color: "$whiteColor",
  },
  disabled: { opacity: 0.6 },
});
