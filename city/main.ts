import { City } from "./city";

const city = await City.open({ port: Number(process.env.PORT ?? 8090) });
console.log(`The stand-in city answers at ${city.url}, and tells about itself at ${city.url}/_city`);
City.prepare();
