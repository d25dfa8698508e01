import { type ComponentType, createElement, lazy, useState } from "react";

export type LazyComponent<Props> = ComponentType<Props> & { preload: () => Promise<unknown> };

/** A component whose code loads when it is first drawn. Once that is there, it shows at once. */
export function loadable<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): LazyComponent<Props> {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    const module = await load();
    loaded = module.default;
    return module;
  };
  const Lazy = lazy(preload) as unknown as ComponentType<Props>;
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each component, at module level
  function Loadable(props: Props) {
    const [Now] = useState(() => loaded ?? Lazy);
    return createElement(Now, props);
  }
  return Object.assign(Loadable, { preload });
}
