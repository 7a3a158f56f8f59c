import { type ComponentType, createContext, memo } from "react";

/** Whether the customer sees the screen, for the rows whose list doesn't say so itself. */
export const IsActiveScreen = createContext(true);

/** Tells a page's rows whether its screen is seen. When that changes they are drawn again, and not the page. */
export function withActiveScreen<Props extends { isActiveScreen?: boolean }>(
  Page: ComponentType<Omit<Props, "isActiveScreen">>,
) {
  const Still = memo(Page) as unknown as typeof Page;
  return function ActiveScreen({ isActiveScreen = true, ...props }: Props) {
    return (
      <IsActiveScreen value={isActiveScreen}>
        <Still {...props} />
      </IsActiveScreen>
    );
  };
}
