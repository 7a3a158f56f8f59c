import { type ComponentType, lazy, Suspense } from "react";

/** For rows that few pages have and that bring much code. Until it has come, the row is empty. */
export function lazyModule<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const Loaded = lazy(async () => ({ default: await load() }));
  return (props: Props) => (
    <Suspense fallback={null}>
      <Loaded {...props} />
    </Suspense>
  );
}
