import {
  type ComponentProps,
  type ComponentType,
  createElement,
  type JSXElementConstructor,
  lazy,
  useEffect,
  useLayoutEffect,
  useState,
} from "react";
import { Platform } from "react-native";

export type LazyComponent<Props> = ComponentType<Props> & { preload: () => Promise<unknown> };

interface Module<Props> {
  default: ComponentType<Props>;
}

/**
 * A component whose code loads when it is first drawn, within a `<Suspense>`. Once that is loaded, it shows at once.
 *
 *     const Markup = loadable(() => import("./markup"));
 */
export function loadable<Props extends object>(load: () => Promise<Module<Props>>): LazyComponent<Props> {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    const module = await load();
    loaded = module.default;
    return module;
  };
  const fetched = () =>
    lazy(() => preload().catch((reason) => ({ default: failed(reason) }))) as unknown as ComponentType<Props>;
  // React keeps the result of a fetch for good. After a failure, the next component that is drawn fetches the code again.
  const failed = (reason: unknown) =>
    // biome-ignore lint/correctness/noComponentHookFactories: made once for each failure
    function Failed() {
      useLayoutEffect(() => {
        Later = fetched();
        throw reason;
      }, []);
      return null;
    };
  let Later = Platform.OS === "web" ? fetched() : read(preload);
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each component, at module level
  function Loadable(props: Props) {
    const [Now] = useState(() => loaded ?? Later);
    return createElement(Now, props);
  }
  return Object.assign(Loadable, { preload });
}

/** For phones. A `<Suspense>` would hold the code back for a third of a second, and the screen would slide in empty. */
function read<Props extends object>(load: () => Promise<Module<Props>>): ComponentType<Props> {
  // biome-ignore lint/correctness/noComponentHookFactories: as above
  return function Read(props: Props) {
    const [module, setModule] = useState<Module<Props>>();
    const [failure, setFailure] = useState<{ reason: unknown }>();
    useEffect(() => {
      load().then(setModule, (reason) => setFailure({ reason }));
    }, []);
    if (failure) throw failure.reason;
    return module ? createElement(module.default, props) : null;
  };
}

/**
 * The components of a module that loads as a whole, by name. If each loaded by itself, the bundler would put what they
 * share into the file that every start loads.
 *
 *     const part = partsOf(() => import("./screens"));
 *     const Beaches = part("Beaches");
 */
// biome-ignore lint/suspicious/noExplicitAny: any component
export const partsOf = <Parts extends { [Name in keyof Parts]: JSXElementConstructor<any> }>(
  load: () => Promise<Parts>,
) => {
  return <Name extends keyof Parts>(name: Name) =>
    loadable<ComponentProps<Parts[Name]>>(async () => ({
      default: (await load())[name] as ComponentType<ComponentProps<Parts[Name]>>,
    }));
};
