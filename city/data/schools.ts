/** A subject: who teaches it, the room, the marks so far (the newest last), and when it is taught, as day and lesson. */
export interface Taught {
  name: string;
  teacher: string;
  room: string;
  marks: string;
  times: string;
}

export interface SchoolData {
  name: string;
  className: [number: string, symbol: string];
  subjects: Taught[];
}

/** Mondays are 1. Each letter of a week is a lesson of that subject. */
const secondary: SchoolData = {
  name: "I Liceum Ogólnokształcące im. Latarników w Morviku",
  className: ["2", "b"],
  subjects: [
    {
      name: "Matematyka",
      teacher: "Joanna Kruk",
      room: "12",
      marks: "4 3+ 5 2 4- 5",
      times: "1.1 2.3 3.2 4.4 5.1 6.2 7.2",
    },
    {
      name: "Język polski",
      teacher: "Ewa Zimna",
      room: "7",
      marks: "5- 4 4+ 5",
      times: "1.2 2.1 3.3 4.1 5.2 6.3 7.3",
    },
    {
      name: "Język angielski",
      teacher: "Mark Stone",
      room: "21",
      marks: "6 5 5+",
      times: "1.3 3.4 5.4 6.4 7.4",
    },
    { name: "Historia", teacher: "Paweł Gruba", room: "9", marks: "3 4 4", times: "1.4 4.2 6.5 7.5" },
    { name: "Biologia", teacher: "Alicja Mech", room: "31", marks: "5 4+", times: "1.5 3.1 6.1" },
    { name: "Chemia", teacher: "Alicja Mech", room: "32", marks: "3- 4", times: "2.2 5.3 7.1" },
    { name: "Fizyka", teacher: "Tomasz Wir", room: "33", marks: "4 2+ 3", times: "2.4 4.3" },
    {
      name: "Wychowanie fizyczne",
      teacher: "Olga Sprint",
      room: "sala",
      marks: "6 5",
      times: "1.6 3.5 5.5 6.6 7.6",
    },
    { name: "Informatyka", teacher: "Tomasz Wir", room: "k2", marks: "6 6", times: "2.5 4.5" },
  ],
};

const primary: SchoolData = {
  name: "Szkoła Podstawowa nr 4 im. Mieczysława Karłowicza",
  className: ["6", "a"],
  subjects: [
    {
      name: "Matematyka",
      teacher: "Renata Iks",
      room: "4",
      marks: "3 4 3+ 5",
      times: "1.2 2.1 3.1 4.2 6.1 7.1",
    },
    {
      name: "Język polski",
      teacher: "Danuta Pióro",
      room: "5",
      marks: "4 4- 5",
      times: "1.1 2.2 3.2 4.1 5.1 6.2 7.2",
    },
    { name: "Język angielski", teacher: "Kate Moore", room: "14", marks: "5 5-", times: "1.3 3.3 5.2 6.3" },
    { name: "Przyroda", teacher: "Jan Leśny", room: "8", marks: "5 6", times: "1.4 4.3 6.4 7.3" },
    { name: "Historia", teacher: "Danuta Pióro", room: "5", marks: "4", times: "2.3 5.3 7.4" },
    { name: "Muzyka", teacher: "Lena Trel", room: "1", marks: "6", times: "2.4 6.5" },
    { name: "Plastyka", teacher: "Lena Trel", room: "1", marks: "5+", times: "3.4 7.5" },
    {
      name: "Wychowanie fizyczne",
      teacher: "Adam Bieg",
      room: "sala",
      marks: "5 6",
      times: "1.5 2.5 3.5 4.4 5.4 7.6",
    },
  ],
};

/** An account of the register. A parent has one for each child. */
export interface RegisterAccount {
  Id: number;
  UserId: number;
  /** 4 a teacher, 5 a parent, 8 a pupil. */
  GroupId: number;
  holder: [firstname: string, lastname: string];
  pupil?: [firstname: string, lastname: string];
  school: SchoolData;
}

const anna: [string, string] = ["Anna", "Wilk"];

export const registerAccounts: RegisterAccount[] = [
  { Id: 7001, UserId: 4001, GroupId: 5, holder: anna, pupil: ["Maja", "Wilk"], school: secondary },
  { Id: 7002, UserId: 4002, GroupId: 5, holder: anna, pupil: ["Antoni", "Wilk"], school: primary },
  { Id: 7003, UserId: 4001, GroupId: 8, holder: ["Maja", "Wilk"], school: secondary },
  {
    Id: 7004,
    UserId: 4003,
    GroupId: 5,
    holder: ["Ewa", "Sikora"],
    pupil: ["Leon", "Sikora"],
    school: primary,
  },
  { Id: 7005, UserId: 4900, GroupId: 4, holder: ["Joanna", "Kruk"], school: secondary },
];
