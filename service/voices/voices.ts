import { ahei } from './ahei';
import { ajiu } from './ajiu';
import { aze } from './aze';
import { bel } from './bel';
import { boksil } from './boksil';
import { bram } from './bram';
import { cass } from './cass';
import { corwin } from './corwin';
import { dohyun } from './dohyun';
import { duzhong } from './duzhong';
import { finch } from './finch';
import { geumdo } from './geumdo';
import { gonzo } from './gonzo';
import { gorota } from './gorota';
import { guyan } from './guyan';
import { haruka } from './haruka';
import { hotaru } from './hotaru';
import { hwaran } from './hwaran';
import { ian } from './ian';
import { jinzhi } from './jinzhi';
import { jonah } from './jonah';
import { kongi } from './kongi';
import { laotang } from './laotang';
import { linchuan } from './linchuan';
import { liuer } from './liuer';
import { mabel } from './mabel';
import { mamezo } from './mamezo';
import { miho } from './miho';
import { minato } from './minato';
import { mobai } from './mobai';
import { nari } from './nari';
import { okja } from './okja';
import { ortega } from './ortega';
import { pingan } from './pingan';
import { qinglan } from './qinglan';
import { ritsu } from './ritsu';
import { rowan } from './rowan';
import { seol } from './seol';
import { seoyun } from './seoyun';
import { siwoo } from './siwoo';
import { thistle } from './thistle';
import { tsukiko } from './tsukiko';
import { vex } from './vex';
import type { Voice } from './Voice';
import { xiaoman } from './xiaoman';
import { yucheng } from './yucheng';
import { yuzu } from './yuzu';
import { zhiyuan } from './zhiyuan';

/** By the id of the character. Who is not listed here speaks as `strangers` do. */
export const voices: Record<string, Voice | undefined> = {
  ahei,
  ajiu,
  aze,
  bel,
  boksil,
  bram,
  cass,
  corwin,
  dohyun,
  duzhong,
  finch,
  geumdo,
  gonzo,
  gorota,
  guyan,
  haruka,
  hotaru,
  hwaran,
  ian,
  jinzhi,
  jonah,
  kongi,
  laotang,
  linchuan,
  liuer,
  mabel,
  mamezo,
  miho,
  minato,
  mobai,
  nari,
  okja,
  ortega,
  pingan,
  qinglan,
  ritsu,
  rowan,
  seol,
  seoyun,
  siwoo,
  thistle,
  tsukiko,
  vex,
  xiaoman,
  yucheng,
  yuzu,
  zhiyuan,
};
