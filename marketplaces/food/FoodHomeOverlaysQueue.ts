/** Shows what the food home has to say one after another, never two things at once. */
export class FoodHomeOverlaysQueue {
  static queue: (() => void)[] = [];
  static isRunning = false;

  static enqueue<Given extends unknown[]>(
    operation: (...given: Given) => void,
    receiver: unknown,
    args: Given,
  ): void {
    FoodHomeOverlaysQueue.queue.push(() => operation.apply(receiver, args));
  }

  static start(): void {
    if (FoodHomeOverlaysQueue.isRunning) return;
    FoodHomeOverlaysQueue.isRunning = true;
    FoodHomeOverlaysQueue.runNext();
  }

  /** Called by each step once its overlay has closed, or when it shows nothing. */
  static runNext(): void {
    const next = FoodHomeOverlaysQueue.queue.shift();
    if (next) next();
    else FoodHomeOverlaysQueue.isRunning = false;
  }

  static flush(): void {
    FoodHomeOverlaysQueue.queue = [];
  }
}
