/**
 * For a phone without the app's own clock. JavaScript has two: one can be set, the other may stand still while the phone
 * sleeps. Since the last look as much time has passed as the one says that has gone further.
 */
export function stepwise() {
  const read = () => [Date.now(), performance.now()] as const;
  let [time, ran] = read();
  let passed = ran;
  return () => {
    const [newTime, newRan] = read();
    passed += Math.max(newTime - time, newRan - ran);
    [time, ran] = [newTime, newRan];
    return passed;
  };
}
