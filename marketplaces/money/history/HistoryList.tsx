/*
 * Shows one paged list in whichever condition it is: failed, loading, empty or filled. The caller
 * owns the pages and says how an entry is keyed and drawn, so the same code serves transactions
 * and requests. Retry, pull to refresh and reaching the end all go back to the functions that came
 * with `pages`.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import type { usePages } from "../../../src/api/usePages";
import { ContainerLoadingPlaceholder } from "../../../src/kit/ContainerLoadingPlaceholder";
import { useBeginAnew } from "../../../src/kit/FeedbackView";
import { FlatList } from "../../../src/kit/FlatList";
import { Image, type ImageSource } from "../../../src/kit/Image";
import { NextPage } from "../../../src/kit/NextPage";
import { Text } from "../../../src/kit/Text";
import { ScreenState } from "../../../src/store/states";
import { MoneyApiError } from "../MoneyApiError";
import MoneyThemeManager from "../theme/MoneyTheme";
import { styles } from "./styles";

interface Props<Entry> {
  /**
   * The raw `answer` is left out, so the list can't come to depend on the shape of one server
   * reply.
   */
  pages: Omit<ReturnType<typeof usePages<object, Entry>>, "answer">;
  /**
   * May give undefined for an entry without a code; its position in the list is then the key.
   */
  keyOf: (entry: Entry) => string | undefined;
  renderEntry: (entry: Entry) => ReactNode;
  emptyImage: ImageSource;
  emptyTitle: string;
}

/**
 * Stands in for the whole list at first and is handed to the footer as its placeholder for a
 * further page.
 */
function Placeholders() {
  const { screenWidth, edgeSpacing } = MoneyThemeManager.metrics;
  const width = screenWidth() - 2 * edgeSpacing();
  return (
    <View style={styles.placeholders}>
      {Array.from({ length: 8 }, (_, index) => (
        <ContainerLoadingPlaceholder
          key={String(index)}
          width={width}
          height={60}
          styles={styles.placeholder}
        />
      ))}
    </View>
  );
}

const Separator = () => <View style={styles.separator} />;

/** The entries of one kind, page by page. */
export function HistoryList<Entry>({ pages, keyOf, renderEntry, emptyImage, emptyTitle }: Props<Entry>) {
  const { entries, screenState, message, load, loadNextPage } = pages;
  // Hooks have to run on each drawing in the same order, so this one stands before the early
  // returns.
  useBeginAnew(screenState === ScreenState.ERROR);
  if (screenState === ScreenState.ERROR) {
    return <MoneyApiError hideImage title={message} onRetry={() => void load()} style={styles.failure} />;
  }
  // Tested before the length, or a list still on its way would claim to be empty.
  if (screenState === ScreenState.LOADING) return <Placeholders />;
  if (entries.length === 0) {
    return (
      <View style={styles.empty}>
        <Image source={emptyImage} resizeMode="contain" style={styles.emptyImage} />
        <Text allowFontScaling style={styles.emptyTitle}>
          {emptyTitle}
        </Text>
      </View>
    );
  }
  // A refresh passes both state checks above, so entries already there stay visible while
  // `refreshing` shows that newer ones are on their way.
  return (
    <FlatList
      data={entries}
      renderItem={({ item }) => renderEntry(item)}
      keyExtractor={(entry, index) => keyOf(entry) ?? String(index)}
      offsetHeader="none"
      showsVerticalScrollIndicator={false}
      initialNumToRender={20}
      estimatedItemSize={84}
      onEndReachedThreshold={0.2}
      onEndReached={() => void loadNextPage()}
      onRefresh={() => void load(ScreenState.REFRESHING)}
      refreshing={screenState === ScreenState.REFRESHING}
      ItemSeparatorComponent={Separator}
      ListFooterComponent={<NextPage pages={pages} placeholder={<Placeholders />} />}
    />
  );
}
