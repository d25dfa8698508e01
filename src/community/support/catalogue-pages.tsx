import { type PictureName, pictures } from "@assets/pictures";
import type { ReactNode } from "react";
import { ImageBackground, ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { Awaited } from "@/ui/answer/awaited";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { AppButton } from "@/ui/button/app-button";
import { Pressable } from "@/ui/button/pressable";
import { Pages, useOpened } from "@/ui/pages";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { AddressView } from "./address-view";
import { type Branch, inLines, listed, type Offer, resolved } from "./catalogue";
import { Information } from "./information";
import { OfferList, OfferView } from "./offers";
import { useCatalogue, useOffers } from "./queries";

/** The catalogue: from the kinds of support to an offer, and to the address of its institution. */
export const Catalogue = () => (
  <Awaited answer={useCatalogue()} waiting={<Waiting />}>
    {(tree) => (
      <Pages>
        <Kinds tree={tree} />
      </Pages>
    )}
  </Awaited>
);

/** An opened page. The back button is at its end, beside another one if there is `button`. */
function Page({ children, button }: { children: ReactNode; button?: ReactNode }) {
  const { t } = useLang("common");
  const { back } = useOpened();
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      <View style={[styles.foot, LayoutStyles.get().fieldsContainer]}>
        <AppButton
          mode="framed"
          style={styles.back}
          text={t.text(button ? "back1" : "return")}
          onPress={back}
        />
        {button}
      </View>
    </View>
  );
}

function BranchPage({ tree, branch }: { tree: readonly Branch[]; branch: Branch }) {
  const { open } = useOpened();
  const { id, name, _refs } = branch;
  if (_refs?.type === "informationTable")
    return (
      <Page>
        <Information id={_refs.infoId ?? 0} />
      </Page>
    );
  return (
    <Page>
      <Text kind="entry" role="heading" style={styles.title}>
        {inLines(name)}
      </Text>
      {_refs?.type === "task" ? (
        <OfferList branchId={id} onOpen={(offer) => open(<OfferPage branchId={id} offer={offer} />)} />
      ) : (
        <Entries tree={tree} branch={branch} />
      )}
    </Page>
  );
}

function OfferPage({ branchId, offer }: { branchId: number; offer: Offer }) {
  const { t } = useLang("wspiera");
  const { open } = useOpened();
  // The institution may have loaded after the offer was opened.
  const { institution } = useOffers(branchId).data?.find(({ id }) => id === offer.id) ?? offer;
  const showAddress =
    institution &&
    (() =>
      open(
        <Page>
          <AddressView title={offer.name} institution={institution} />
        </Page>,
      ));
  return (
    <Page
      button={
        showAddress && (
          <AppButton style={styles.address} text={t.text("show_address")} onPress={showAddress} />
        )
      }
    >
      <OfferView offer={offer} />
    </Page>
  );
}

function useOpenBranch(tree: readonly Branch[]) {
  const { open } = useOpened();
  return (event: string, branch: Branch) => {
    const { id, name, parentId } = branch;
    Common.logEvent(event, { id, name, parent: parentId });
    open(<BranchPage tree={tree} branch={resolved(tree, branch)} />);
  };
}

/** The kinds of support, each with its own picture if there is one. */
function Kinds({ tree }: { tree: readonly Branch[] }) {
  const { t } = useLang("wspiera");
  const open = useOpenBranch(tree);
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
            onPress={() => open("Wspiera Category Open", branch)}
          >
            <ImageBackground
              source={pictures[own in pictures ? (own as PictureName) : "support/cat0"]}
              style={styles.banner}
              imageStyle={styles.picture}
              resizeMode="stretch"
            >
              <Text weight="bold" style={[styles.name, branch.id === 594 && styles.longName]}>
                {inLines(branch.name)}
              </Text>
            </ImageBackground>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

function Entries({ tree, branch }: { tree: readonly Branch[]; branch: Branch }) {
  const { shapes } = useCurrentTheme().themeStyles;
  const open = useOpenBranch(tree);
  return listed(branch).map((entry) => (
    <Pressable
      key={entry.id}
      role="button"
      style={[styles.entry, { borderColor: shapes.blueBorderColor }]}
      onPress={() => open("Wspiera Subcategory Open", entry)}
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
  foot: { flexDirection: "row", gap: 10, paddingBottom: 10 },
  back: { flex: 1, width: undefined },
  address: { flex: 2, width: undefined },
  title: { marginVertical: 10, textAlign: "center" },
  beginning: { gap: 15, paddingVertical: 30 },
  introduction: { marginBottom: 15, textAlign: "center" },
  banner: { aspectRatio: 854 / 184, justifyContent: "center", paddingLeft: 20, paddingRight: 110 },
  picture: { width: "100%", height: "100%", borderRadius: 10 },
  name: { color: "#05132A", fontSize: 16, lineHeight: 20 },
  longName: { fontSize: 14, lineHeight: 18 },
  entry: { minHeight: 52, justifyContent: "center", padding: 12, borderWidth: 1, borderRadius: 10 },
  centred: { textAlign: "center" },
});
