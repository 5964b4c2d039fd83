import { august, qixi } from '../campaigns/august';
import { beginStudy } from '../campaigns/beginStudy';
import { bookPage } from '../campaigns/bookPage';
import { codes } from '../campaigns/codes';
import { doubleEleven, doubleElevenTiers } from '../campaigns/doubleEleven';
import { june } from '../campaigns/june';
import { named } from '../campaigns/kit';
import { lucky } from '../campaigns/lucky';
import { may } from '../campaigns/may';
import { beforeExam, nationalDay } from '../campaigns/nationalDay';
import { september, september25 } from '../campaigns/september';
import { spring } from '../campaigns/spring';
import { july, june18 } from '../campaigns/summer';
import { tutors } from '../campaigns/tutors';
import { christmas, doubleTwelve, newYear } from '../campaigns/winter';
import type { Pictures } from '../render';

/** Each campaign draws its own, with what art/campaigns/kit.ts gives them all. */
export const pictures: Pictures = {
  ...bookPage,
  ...lucky,
  ...codes,
  ...beginStudy,
  ...named('DoubleT_', doubleTwelve),
  ...named('Chrismas_', christmas),
  ...named('NewYear_', newYear),
  ...named('StudyBegin2023_', spring),
  ...named('202305_', may),
  ...named('202306_', june),
  ...named('202307_', july),
  ...named('202307_', tutors),
  ...named('2023618_', june18),
  ...named('20230802_', august),
  ...named('20230803_', qixi),
  ...named('202309_', september),
  ...named('20230925_', september25),
  ...named('202310_', nationalDay),
  ...named('20231001_', beforeExam),
  ...named('2023doubuleT_', doubleEleven),
  ...named('2023doubuleT', doubleElevenTiers),
};
