/*
 * Draws one scene by its name from a module that comes through a dynamic import; until it is there
 * the box stays empty. SceneName follows the keys of the loaded object.
 */
import { PictureBox, type PictureProps } from "../PictureBox";
import { useLoaded } from "../useLoaded";

const load = () => import("./scenes").then(({ scenes }) => scenes);
export type SceneName = keyof Awaited<ReturnType<typeof load>>;

/** A flag, a background or another larger drawing. */
export function Scene({
  name,
  width = 36,
  height = 24,
  ...rest
}: PictureProps & { name: SceneName; width?: number; height?: number; isMirrored?: boolean }) {
  const Drawing = useLoaded(load)?.[name];
  return (
    <PictureBox width={width} height={height} {...rest}>
      {Drawing ? <Drawing /> : null}
    </PictureBox>
  );
}
