import type { ReactNode } from "react";
import { StyleSheet } from "../../theme/StyleSheet";
import { InfiniteScrollErrorMessage } from "../InfiniteScrollErrorMessage";
import { Loader } from "../Loader";

interface Props {
  /** What `usePages` tells of the list. */
  pages: { isLoadingPage: boolean; pageError?: string; loadNextPage: () => Promise<void> };
  /** Instead of the loader. */
  placeholder?: ReactNode;
}

/** The foot of a list that comes page by page: more is on its way, or can be asked for again where it didn't come. */
export function NextPage({ pages, placeholder = <Loader style={styles.loader} /> }: Props) {
  const { isLoadingPage, pageError, loadNextPage } = pages;
  if (isLoadingPage) return placeholder;
  if (!pageError) return null;
  return <InfiniteScrollErrorMessage error={pageError} onRetry={() => void loadNextPage()} />;
}

const styles = StyleSheet.create({ loader: { paddingVertical: 12 } });
