import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { NothingCame } from "../answer/nothing-came";
import { SkeletonBones } from "../answer/skeleton";
import { Card } from "../list/card";
import { PollWidget } from "../poll-widget";
import { Footer, type FooterHandle } from "../screen/footer";
import { Text } from "../text";
import { State } from "./state";

export function Lists() {
  const footer = useRef<FooterHandle>(null);
  return (
    <>
      <State name="a long list, whose bar makes room while it is read">
        <View style={styles.host}>
          <ScrollView scrollEventThrottle={16} onScroll={(event) => footer.current?.animate(event)}>
            <SkeletonBones count={20} style={styles.bone} />
          </ScrollView>
          <Footer ref={footer} />
        </View>
      </State>
      <State name="what belongs together, and an entry to be pressed">
        <Card style={styles.card}>
          <Text kind="strong">Szkło</Text>
        </Card>
        <Card role="button" onPress={() => {}} style={styles.card}>
          <Text kind="strong">Papier</Text>
        </Card>
      </State>
      <State name="something that didn't come">
        <NothingCame text="Nie można wczytać listy zgłoszeń" onRetry={() => {}} />
      </State>
      <State name="the city's poll">
        <PollWidget />
      </State>
    </>
  );
}

const styles = StyleSheet.create({
  host: { height: 420, marginTop: 8, marginHorizontal: -20, overflow: "hidden" },
  card: { marginTop: 10, padding: 14 },
  bone: { height: 60, marginBottom: 10, marginHorizontal: 20 },
});
