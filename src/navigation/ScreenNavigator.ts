import type { ScreenOptions, Subscription } from "../../platform";
import type { HeaderType } from "./HeaderTypes";
import type { ScreenRequest } from "./ScreenParams";

export type OpenRequest = ScreenRequest & { options?: ScreenOptions };

/** How a screen moves on. Every operation acts on the screen that owns the record. */
export interface ScreenNavigator {
  componentId: string;
  isTabScreen(): boolean;
  push(request: OpenRequest & { animationType?: "fade" }): Promise<unknown>;
  showModal(request: OpenRequest & { id?: string }): Promise<unknown>;
  showOverlay(request: OpenRequest): Promise<unknown>;
  dismissModal(options?: ScreenOptions): Promise<unknown>;
  dismissOverlay(): Promise<unknown>;
  pop(options?: ScreenOptions & { animationType?: "fade" }): Promise<unknown>;
  popToRoot(): Promise<unknown>;
  resetTo(request: OpenRequest & { animated?: boolean }): Promise<unknown>;
  switchToTab(index: number): void;
  screenIsCurrentlyVisible(): boolean;
  screenHeader(): HeaderType;
  /** Runs at once when the screen is visible, and at each later appearance. */
  onAppear(handler: () => void): Subscription;
  onDisappear(handler: () => void): Subscription;
}
