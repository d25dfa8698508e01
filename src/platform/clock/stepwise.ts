/**
 * Replaces the native clock where that is missing. Of JavaScript's two clocks one can be set by the user, and the other may
 * stop while the phone sleeps. So each call adds the larger of the two differences since the last call.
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
