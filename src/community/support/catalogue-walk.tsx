import { type PictureName, pictures } from "@assets/pictures";
import type { ReactNode } from "react";
import { ImageBackground, ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { AppButton } from "@/ui/app-button";
import { NothingCame } from "@/ui/nothing-came";
import { Pressable } from "@/ui/pressable";
import { SkeletonBone } from "@/ui/skeleton";
import type { Steps } from "@/ui/steps";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { Layer } from "../layer";
import { AddressView } from "./address-view";
import { type Branch, findBranch, inLines, listed, type Offer, resolved } from "./catalogue";
import { Information } from "./information";
import { OfferList, OfferView } from "./offers";
import { useCatalogue } from "./queries";

/** A place in the tree, an offer found there, or where its institution is. */
export type Step = { branch: number } | { offer: Offer } | { address: Offer };

interface Props {
  steps: Steps<Step>;
  onBack: () => void;
}

export function CatalogueWalk({ steps, onBack }: Props) {
  const { data: tree, alert, refetch } = useCatalogue();
  const taken = steps.use();
  if (!tree) return alert ? <NothingCame text={alert} onRetry={refetch} leadsOut /> : <Waiting />;
  return (
    <>
      <Layer isCovered={taken.length > 0}>
        <Kinds tree={tree} steps={steps} />
      </Layer>
      {taken.map((step, depth) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: steps come and go at the end of the way only
        <Layer key={depth} isCovered={depth < taken.length - 1}>
          <Stop step={step} tree={tree} steps={steps} onBack={onBack} />
        </Layer>
      ))}
    </>
  );
}

function Stop({ step, tree, steps, onBack }: Props & { step: Step; tree: readonly Branch[] }) {
  const { t } = useLang("common");
  const back = <AppButton mode="framed" text={t.text("return")} onPress={onBack} />;
  const page = (content: ReactNode, foot: ReactNode = back) => (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>{content}</ScrollView>
      <View style={[styles.foot, LayoutStyles.get().fieldsContainer]}>{foot}</View>
    </View>
  );
  if ("address" in step) return page(<AddressView offer={step.address} />);
  if ("offer" in step)
    return page(
      <OfferView offer={step.offer} />,
      <View style={styles.buttons}>
        <AppButton mode="framed" style={styles.small} text={t.text("back1")} onPress={onBack} />
        <AppButton
          style={styles.large}
          text={t.text("show_address", "wspiera")}
          onPress={() => steps.go({ address: step.offer })}
        />
      </View>,
    );
  const opened = findBranch(tree, step.branch);
  const branch = opened && resolved(tree, opened);
  if (branch?._refs?.type === "informationTable") return page(<Information id={branch._refs.infoId ?? 0} />);
  return page(
    branch && (
      <>
        <Text kind="entry" role="heading" style={styles.title}>
          {inLines(branch.name)}
        </Text>
        {branch._refs?.type === "task" ? (
          <OfferList branchId={branch.id} onOpen={(offer) => steps.go({ offer })} />
        ) : (
          <Entries branch={branch} steps={steps} />
        )}
      </>
    ),
  );
}

const tell = (event: string, { id, name, parentId }: Branch) =>
  Common.logEvent(event, { id, name, parent: parentId });

/** The kinds of support, each on a picture of its own where there is one. */
function Kinds({ tree, steps }: { tree: readonly Branch[]; steps: Steps<Step> }) {
  const { t } = useLang("wspiera");
  return (
    <ScrollView contentContainerStyle={styles.beginning}>
      <Text kind="small" colour="blueLight" style={styles.introduction}>
        {t.text("free_form_db")}
      </Text>
      {tree.map((branch) => {
        const own = `support/cat${branch.id}`;
        return (
          <Pressable
            key={branch.id}
            role="button"
            style={LayoutStyles.get().fieldsContainer}
            onPress={() => {
              tell("Wspiera Category Open", branch);
              steps.go({ branch: branch.id });
            }}
          >
            <ImageBackground
              source={pictures[own in pictures ? (own as PictureName) : "support/cat0"]}
              style={styles.banner}
              imageStyle={styles.picture}
              resizeMode="stretch"
            >
              <Text style={[styles.name, branch.id === 594 && styles.longName]}>{inLines(branch.name)}</Text>
            </ImageBackground>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

function Entries({ branch, steps }: { branch: Branch; steps: Steps<Step> }) {
  const { shapes } = useCurrentTheme().themeStyles;
  return listed(branch).map((entry) => (
    <Pressable
      key={entry.id}
      role="button"
      style={[styles.entry, { borderColor: shapes.blueBorderColor }]}
      onPress={() => {
        tell("Wspiera Subcategory Open", entry);
        steps.go({ branch: entry.id });
      }}
    >
      <Text kind="body" style={styles.centred}>
        {inLines(entry.name)}
      </Text>
    </Pressable>
  ));
}

function Waiting() {
  return (
    <View style={styles.beginning} aria-busy>
      {[0, 1, 2, 3].map((place) => (
        <SkeletonBone
          key={place}
          containerStyle={{ ...styles.banner, ...LayoutStyles.get().fieldsContainer }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 15, padding: 20 },
  foot: { paddingBottom: 10 },
  buttons: { flexDirection: "row", gap: 10 },
  small: { flex: 1, width: undefined },
  large: { flex: 2, width: undefined },
  title: { marginVertical: 10, textAlign: "center" },
  beginning: { gap: 15, paddingVertical: 30 },
  introduction: { marginBottom: 15, textAlign: "center" },
  banner: { aspectRatio: 854 / 184, justifyContent: "center", paddingLeft: 20, paddingRight: 110 },
  picture: { width: "100%", height: "100%", borderRadius: 10 },
  name: { color: "#05132A", fontFamily: "overpassbold", fontSize: 16, lineHeight: 20 },
  longName: { fontSize: 14, lineHeight: 18 },
  entry: { minHeight: 52, justifyContent: "center", padding: 12, borderWidth: 1, borderRadius: 10 },
  centred: { textAlign: "center" },
});
