import type { PictureName } from "@assets/pictures";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { settings } from "@/common";
import type { TextKey } from "@/i18n";
import { GalleryThumbButton } from "@/news";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { askBeforeOpening, HtmlRenderer } from "@/ui/html";
import { Icon } from "@/ui/icon";
import { LongPage } from "@/ui/screen/long-page";
import { outOfReach } from "@/ui/screen/out-of-reach";
import { PageTitle } from "@/ui/screen/page-title";
import { useScreen } from "@/ui/screen/use-screen";
import { Separator } from "@/ui/separator";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { type Animal, badgesOf, picturesOf, sexOf, WAITING } from "./animal";
import { Badge } from "./badge";
import { ShelterHeader } from "./header";

interface Props {
  animal: Animal;
  /** The animal lives with a foster family, so another phone number answers questions. */
  isFostered: boolean;
  isOnShow: boolean;
}

/** The details of an animal. */
export function AnimalView({ animal, isFostered, isOnShow }: Props) {
  const { phone, mobile } = settings.shelter;
  return (
    <View style={sharedStyles.container} {...outOfReach(!isOnShow)}>
      <LongPage>
        <ShelterHeader images={picturesOf(animal).slice(0, 1)} phone={isFostered ? mobile : phone} />
        <View style={styles.page}>
          <Name animal={animal} isOnShow={isOnShow} />
          <Facts animal={animal} />
          <Badges animal={animal} />
          <AboutAdoption animal={animal} />
          <Character animal={animal} />
          <Health animal={animal} />
          <Story animal={animal} />
        </View>
      </LongPage>
    </View>
  );
}

type OfAnimal = Pick<Props, "animal">;

function Name({ animal, isOnShow }: Pick<Props, "animal" | "isOnShow">) {
  const { t } = useLang("animals");
  const { navigation } = useScreen();
  const { name, meta, categories } = animal;
  return (
    <>
      <View style={styles.name}>
        {meta?.reference_number && <Text kind="small">{`(${meta.reference_number})`}</Text>}
        <PageTitle isOnShow={isOnShow}>{name}</PageTitle>
      </View>
      {categories.includes(WAITING) && (
        <AppButton
          text={t.text("virtual_adoption")}
          onPress={() => navigation?.navigate("AnimalForm", { animal })}
        />
      )}
    </>
  );
}

/** The shelter's words for yes and no are translated; others stay in Polish. */
function useFacts({ meta = { adoption: [] } }: Animal) {
  const { t } = useLang("animals");
  const fact = (label: TextKey<"animals">, value: unknown = "") => `${t.text(label)}: ${value ?? ""}`;
  const yesNo = (label: TextKey<"animals">, value = "") => fact(label, value && t.word("yesno", value));
  return { t, meta, fact, yesNo };
}

function Facts({ animal }: OfAnimal) {
  const { t, meta, fact, yesNo } = useFacts(animal);
  const sex = sexOf(animal);
  const facts = [
    `${t.text("sex").toUpperCase()}: ${sex ? t.text(sex) : ""}`,
    // 0 for one that is younger than a year.
    Number(meta.age?.replace(",", ".")) > 0 && `${fact("age", meta.age)} ${t.text("years")}`,
    fact("size", meta.size),
    fact("type", meta.race),
    yesNo("chip", meta.chip),
  ];
  return (
    <>
      <Separator />
      <View style={styles.facts}>
        {facts.map(
          (text) =>
            text && (
              <Text key={text} kind="small">
                {text}
              </Text>
            ),
        )}
      </View>
      <Separator />
    </>
  );
}

function Badges({ animal }: OfAnimal) {
  const shown = badgesOf(animal);
  if (shown.length === 0) return null;
  return (
    <View style={styles.badges}>
      {shown.map((badge) => (
        <Badge key={badge.text} badge={badge} style={styles.badge} />
      ))}
    </View>
  );
}

function AboutAdoption({ animal }: OfAnimal) {
  const { t } = useLang("animals");
  return (
    <>
      {animal.meta?.adoption.map((note) => (
        <View key={note} style={styles.note}>
          <Text style={styles.noteText}>{note.toUpperCase()}</Text>
        </View>
      ))}
      <Text kind="body" colour="blueLight" style={styles.hint}>
        {t.text("adoption_hint")}
      </Text>
    </>
  );
}

const kinds: Record<string, PictureName> = { kot: "animals/cat", pies: "animals/dog" };

function Character({ animal }: OfAnimal) {
  const { meta, fact } = useFacts(animal);
  const { character, adults_attitude, children_attitude, cats_attitude, location_info } = meta;
  return (
    <>
      {(character || adults_attitude || children_attitude || cats_attitude) && (
        <Block icon={kinds[meta.type ?? ""]}>
          <Text kind="body">{fact("characteristics", character)}</Text>
          <Text kind="body">{fact("to_adults", adults_attitude)}</Text>
          <Text kind="body">{fact("to_children", children_attitude)}</Text>
          <Text kind="body">{fact("to_cats", cats_attitude)}</Text>
        </Block>
      )}
      {location_info && (
        <Block icon="common/location">
          <Text kind="body">{location_info}</Text>
        </Block>
      )}
    </>
  );
}

function Health({ animal }: OfAnimal) {
  const { meta, fact, yesNo } = useFacts(animal);
  const { deworming, flea, health, vaccination, castration } = meta;
  if (!(deworming || flea || health || vaccination || castration)) return null;
  return (
    <Block icon="animals/health">
      <Text kind="body">{yesNo("worms", deworming)}</Text>
      <Text kind="body">{yesNo("flea", flea)}</Text>
      <Text kind="body">{fact("health", health)}</Text>
      <Text kind="body">{yesNo("vaccination", vaccination)}</Text>
      <Text kind="body">{yesNo("castr", castration)}</Text>
    </Block>
  );
}

function Story({ animal }: OfAnimal) {
  const { name: screen } = useScreen();
  const { meta, gallery, name } = animal;
  return (
    <>
      {meta?.additional_info && (
        <HtmlRenderer
          html={meta.additional_info.replaceAll("\n", "<br/>")}
          setQuestion={askBeforeOpening(screen)}
        />
      )}
      <GalleryThumbButton gallery={gallery.map((image) => ({ title: name, name: image }))} />
    </>
  );
}

function Block({ icon, children }: { icon?: PictureName; children: ReactNode }) {
  return (
    <>
      <Separator />
      <View style={styles.block}>
        <View style={styles.icon}>{icon && <Icon picture={icon} style={styles.icon} />}</View>
        <View style={styles.lines}>{children}</View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 20, paddingBottom: 80 },
  name: { alignItems: "center" },
  facts: { flexDirection: "row", flexWrap: "wrap", columnGap: 24, rowGap: 8 },
  badges: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  badge: { minHeight: 30, justifyContent: "center", paddingHorizontal: 14, borderRadius: 15 },
  noteText: { fontSize: 12, lineHeight: 16, textAlign: "center", color: "#ffffff" },
  note: {
    minHeight: 50,
    justifyContent: "center",
    paddingVertical: 8,
    paddingHorizontal: 24,
    borderRadius: 25,
    backgroundColor: "rgba(38, 74, 85, 0.75)",
  },
  hint: { textAlign: "center" },
  block: { flexDirection: "row", gap: 16 },
  icon: { width: 30, height: 30 },
  lines: { flex: 1, gap: 6 },
});
