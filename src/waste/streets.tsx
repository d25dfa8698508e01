import { useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";
import { api } from "@/services/api";
import { useCurrentTheme, useLang } from "@/services/context";
import { list, text } from "@/services/replies";
import { Awaited } from "@/ui/answer/awaited";
import { useAnswer } from "@/ui/answer/use-answer";
import { Pressable } from "@/ui/button/pressable";
import { Private } from "@/ui/private";
import { Text } from "@/ui/text";

/** Each service has its own list of streets. */
const services = { reminders: api.wastes.getSubscriptionStreets, pickups: api.wastes.getSrodowiskoStreets };

interface Props {
  service: keyof typeof services;
  typed: string;
  onFound?: () => void;
  onChoose: (street: string) => void;
}

/** The streets that match what was typed. Use that as the `key`. */
export function Streets({ service, typed, onFound, onChoose }: Props) {
  const { t } = useLang("wastes");
  const { shapes } = useCurrentTheme().themeStyles;
  const answer = useAnswer({
    queryKey: ["streets", service, typed],
    staleTime: 5 * 60_000,
    ask: (options) => services[service](typed, options),
    read: list(text),
    alerts: ["NETWORK_RETRY_TITLE", "NETWORK_RETRY_TITLE"],
  });
  const isFound = Boolean(answer.data?.length);
  const tell = useEffectEvent(() => onFound?.());
  useEffect(() => {
    if (isFound) tell();
  }, [isFound]);
  const line = { borderColor: shapes.lighterSemitransparentBorder };
  return (
    <Awaited answer={answer}>
      {(streets) =>
        streets.length > 0 ? (
          <Private style={[styles.streets, line]}>
            {streets.map((street) => (
              <Pressable
                key={street}
                role="button"
                style={[styles.street, line]}
                onPress={() => onChoose(street)}
              >
                <Text kind="body">{street}</Text>
              </Pressable>
            ))}
          </Private>
        ) : (
          <Text kind="body" role="status" style={styles.nothing}>
            {t.text("empty")}
          </Text>
        )
      }
    </Awaited>
  );
}

const styles = StyleSheet.create({
  streets: { marginBottom: 10, borderTopWidth: 1 },
  street: { minHeight: 48, justifyContent: "center", paddingHorizontal: 10, borderBottomWidth: 1 },
  nothing: { paddingVertical: 10, textAlign: "center" },
});
