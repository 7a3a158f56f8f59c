/*
 * Draws one team as a radio button: crest and name, plus a yellow border, a gradient and a check
 * icon while it is chosen. The tile keeps no state of its own. A press only calls `onPress`, so
 * whoever renders the tiles decides which one is selected.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { HapticsView } from "../../kit/HapticsView";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { LeagueTeam } from "../PredictionData";
import { lightPress } from "../shell/haptics";
import { ZURText } from "../shell/ZURText";

interface Props {
  team: LeagueTeam;
  isSelected: boolean;
  onPress: () => void;
}

export const TeamTile = ({ team: { name, flag }, isSelected, onPress }: Props) => (
  <HapticsView hapticsStyle={lightPress()}>
    <Touchable
      accessibilityLabel={name}
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.tile, isSelected && styles.selected]}
    >
      {isSelected ? (
        <platform.views.Gradient
          colors={["rgba(254, 238, 0, 0.5)", "rgba(254, 238, 0, 0)"]}
          start={{ x: 0, y: 0 }}
          end={{ x: 0, y: 1 }}
          style={fill}
        />
      ) : null}
      <Image source={flag} style={styles.crest} />
      <ZURText numberOfLines={2} style={styles.name}>
        {name}
      </ZURText>
      {isSelected ? (
        <View style={styles.check}>
          <Image source={ThemeManager.icons.zurStarCheck()} style={styles.checkIcon} />
        </View>
      ) : null}
    </Touchable>
  </HapticsView>
);

/**
 * The 80 taken off the screen width is the grid's side padding (2 × 24) plus the two gaps in a row
 * (2 × 16): a screen of 380 gives tiles of 100. The transparent border keeps its pixel reserved,
 * so selecting a tile recolours it without moving the content. A one-line name needs 122 in
 * height, and `minHeight` lifts that to 136.
 */
const styles = StyleSheet.create({
  tile: {
    width: "($screenWidth - 80) / 3",
    minHeight: 136,
    alignItems: "center",
    paddingVertical: 10,
    paddingHorizontal: 4,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: "transparent",
    borderRadius: 8,
    backgroundColor: "rgba(16, 16, 20, 0.7)",
  },
  selected: { borderColor: "$zurYellow" },
  crest: { width: 80, height: 80 },
  name: { marginTop: 4, fontSize: 13, lineHeight: 16, textAlign: "center", color: "$whiteColor" },
  check: { position: "absolute", top: 6, end: 6 },
  checkIcon: { width: 20, height: 20 },
});
