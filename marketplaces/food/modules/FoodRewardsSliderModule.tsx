/*
 * Draws a horizontal track of rewards, where open ones can be pressed to copy their code and
 * locked ones cannot. The module works out how far the customer has come, opens the list at that
 * offset and draws a `Stop` per reward. Each stop also receives its successor, because it paints
 * half of the track between the two. The row's impression is reported once, when it is first
 * within the screen.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import type { Frame } from "../../../src/cms/CmsPage";
import { EmptyRow } from "../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { isFirstTime } from "../../../src/cms/rowMemory";
import { useKeptPlace } from "../../../src/cms/useKeptPlace";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { OptimizedFlatList } from "../../../src/kit/OptimizedFlatList";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

interface Reward {
  /**
   * Missing counts as open, both for the colours and for the place at which the list opens.
   */
  isLocked?: boolean;
  imageUrl?: string;
  /** The code that the customer takes along. */
  copyText?: string;
}

/**
 * What the row's item is read as. Both fields may be missing: without a header image the list
 * stands alone, and without rewards an empty row takes the module's place.
 */
export interface RewardSlider extends Frame {
  headerImgUrl?: string;
  rewards?: readonly Reward[];
}

/** What a reward takes of the list's length. */
const LENGTH = 106;

/** The list opens at what the customer has reached. */
export function getReachedReward(rewards: readonly Reward[]): number {
  // Relies on open rewards coming before locked ones, since whatever follows the first locked one
  // is not looked at. With none locked this is -1, and the list's length stands in for it.
  const locked = rewards.findIndex(({ isLocked }) => isLocked);
  // The last open reward is the one before the first locked one. Open, open, locked gives 2 - 1 =
  // 1; four open ones give 4 - 1 = 3. With the first one locked, or with no rewards, -1 is raised
  // to 0.
  return Math.max(0, (locked < 0 ? rewards.length : locked) - 1);
}

/**
 * Undefined would come out as unlocked, so the stop tests `next` before asking. `styles` is
 * declared further down, which works because this runs while drawing, after the module has loaded.
 */
const shadeOf = (reward: Reward | undefined) => (reward?.isLocked ? styles.locked : styles.unlocked);

interface StopProps {
  reward: Reward;
  /**
   * Undefined at the last reward, whose right half of the track then stays without colour.
   */
  next: Reward | undefined;
  index: number;
}

/** One reward on the way, with the track that leads to it and on to the next. */
function Stop({ reward, next, index }: StopProps) {
  // The left bar takes this reward's colour and the right bar the next one's. The two halves
  // between neighbouring badges therefore match, and the track changes colour at a badge, not
  // midway.
  const { isLocked, imageUrl, copyText = "" } = reward;
  const Icon = ThemeManager.icons[isLocked ? "foodRewardLocked" : "foodRewardUnlocked"];
  // Reached for open rewards only, as the touchable is disabled while the reward is locked.
  const copy = () => {
    AnalyticsZAT.track("food_rewards_slider_copy", { ix: index });
    platform.clipboard.setString(copyText);
  };
  return (
    <View style={styles.reward}>
      <View style={styles.track}>
        <View style={[styles.bar, index > 0 && shadeOf(reward)]} />
        <View style={[styles.badge, shadeOf(reward)]}>
          <Icon />
        </View>
        <View style={[styles.bar, next && shadeOf(next)]} />
      </View>
      <Touchable
        accessibilityLabel={I18n.t(isLocked ? "food_reward_locked" : "food_reward_copy", { code: copyText })}
        disabled={isLocked}
        onPress={copy}
        style={styles.pictureBox}
      >
        <Image source={imageUrl} resizeMode="contain" style={styles.picture} />
      </Touchable>
    </View>
  );
}

/** Rewards that open one after another. Those that have can be copied. */
export function FoodRewardsSliderModule({ item, isInScreenBounds }: ModuleInputs) {
  const { headerImgUrl, rewards = [] }: RewardSlider = item;
  // The offset is in points: index 1 opens the list at 106. `LENGTH` must equal the width that a
  // stop really takes, since `getItemLayout` places the stops by it without measuring.
  const place = useKeptPlace(item, LENGTH * getReachedReward(rewards));
  useEffect(() => {
    // The order of the tests matters. Asking `isFirstTime` first would use up the one report on a
    // render that is still off the screen.
    if (isInScreenBounds && isFirstTime(item, "impression")) {
      AnalyticsZAT.track("food_rewards_slider_impression");
    }
  }, [item, isInScreenBounds]);
  if (rewards.length === 0) return <EmptyRow />;
  return (
    <>
      {headerImgUrl ? <Image source={headerImgUrl} resizeMode="contain" style={styles.header} /> : null}
      <OptimizedFlatList
        {...place}
        horizontal
        data={rewards}
        showsHorizontalScrollIndicator={false}
        getItemLayout={(_, index) => ({ length: LENGTH, offset: LENGTH * index, index })}
        contentContainerStyle={styles.list}
        renderItem={({ item: reward, index }) => (
          <Stop reward={reward} next={rewards[index + 1]} index={index} />
        )}
      />
    </>
  );
}

/**
 * A stop's picture box fills its length: 94 for the picture and a margin of 6 on either side make
 * 106, the value of `LENGTH`.
 */
const styles = StyleSheet.create({
  header: { width: "100%", aspectRatio: 6 },
  list: { paddingHorizontal: "$edgeSpacing - 6", paddingTop: 12 },
  reward: { width: LENGTH },
  track: { flexDirection: "row", alignItems: "center" },
  bar: { flex: 1, height: 4 },
  badge: { width: 24, height: 24, borderRadius: 12, alignItems: "center", justifyContent: "center" },
  unlocked: { backgroundColor: "$foodKellyGreenColor" },
  locked: { backgroundColor: "$foodLavenderGray" },
  pictureBox: { marginHorizontal: 6, marginTop: 8 },
  picture: { width: 94, height: 94 },
});
