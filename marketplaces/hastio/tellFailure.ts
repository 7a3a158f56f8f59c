import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { showFeedBack } from "./kit/showFeedBack";

/** Shows why the server refused. What it didn't put into words isn't told. */
export function tellFailure(navigator: ScreenNavigator | undefined, failure: unknown): void {
  const { response } = (failure ?? {}) as { response?: { data?: { error?: unknown } | null } };
  const text = response?.data?.error;
  if (navigator && text && typeof text === "string") showFeedBack(navigator, text);
}

/** The answer. Where the server refuses, the customer hears why before the caller does. */
export async function told<Answer>(navigator: ScreenNavigator, answer: Promise<Answer>): Promise<Answer> {
  try {
    return await answer;
  } catch (failure) {
    tellFailure(navigator, failure);
    throw failure;
  }
}
