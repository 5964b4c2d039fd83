import type { AttrBean } from '@common/account/AttrBean';
import { AttrTypeEnum as Kind } from '@common/enum/CommonEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import type { MeantInputProps } from '@common/ui';
import { dayOf } from '@common/view/calendar/days';
import { Upload } from '@common/view/upload/Upload';
import type { AttrOption, UserAttrBean } from '../bean/UserAttrBean';

/** What a user has said to an attribute; each kind uses some of the fields. */
export class AttributeValue {
  /** An option's id, several with commas, a text, an identity number, or a day in seconds. */
  text = '';
  /** The addresses of pictures. */
  images: string[] = [];
  /** Others that the school does not have yet. */
  upload = new Upload();
  /** In seconds; 0 for none. */
  start_time = 0;
  end_time = 0;
  province_id = 0;
  city_id = 0;
  district_id = 0;
  areaName = '';
  /** Street and house. */
  address = '';
}

export interface Attribute extends UserAttrBean {
  value: AttrOption[];
  given: AttributeValue;
}

function readPictures(type: Kind, text: string): string[] {
  if (type === Kind.SINGLE_IMAGE) return text ? [text] : [];
  try {
    const paths = JSON.parse(text);
    return Array.isArray(paths) ? paths.map(String) : [];
  } catch {
    return [];
  }
}

/** An attribute with what the server knows of it. `text`: the field of the record that holds the answer. */
export function readAttribute(
  attribute: UserAttrBean,
  stored: Partial<AttrBean> | '' | undefined,
  text: 'attr_val' | 'attr_val_id',
): Attribute {
  const { province_name = '', city_name = '', district_name = '', ...fields } = stored || {};
  const answer = String(fields[text] ?? '');
  const isPicture = attribute.type === Kind.SINGLE_IMAGE || attribute.type === Kind.MULTI_IMAGE;
  const given = mapRecord(AttributeValue, {
    ...fields,
    text: isPicture ? '' : answer,
    images: isPicture ? readPictures(attribute.type, answer) : [],
    areaName: [province_name, city_name, district_name].join(''),
  });
  return { ...attribute, value: Array.isArray(attribute.value) ? attribute.value : [], given };
}

export const chosenIds = ({ text }: AttributeValue) => text.split(',').filter(Boolean).map(Number);

const optionNames = ({ value, given }: Attribute) =>
  chosenIds(given)
    .flatMap((id) => value.find((option) => option.id === id)?.name ?? [])
    .join(',');

const HOUR = 3600;

/**
 * The school's day that an answer means; nothing for none. Many are midnights there, and in the summers from 1986 to 1991
 * that was an hour earlier.
 */
export const givenDay = (seconds: number | string) => (Number(seconds) ? dayOf(Number(seconds) + HOUR) : '');

const idText = (number: string) => number && `${number.slice(0, 3)}****${number.slice(14, 18)}`;

interface KindOfAttribute {
  /** Stands in the row until there is an answer. */
  hint: string;
  /** What the row says of an answer. */
  show(attribute: Attribute): string;
  isFilled(value: AttributeValue): boolean;
  /** How a typed answer is read; as it stands, when absent. */
  meaning?: MeantInputProps['meaning'];
  /** The answer as the server takes it, beside the attribute's id. */
  send(value: AttributeValue, text: 'attr_val' | 'attr_val_id'): object;
}

const isTextFilled = ({ text }: AttributeValue) => text !== '';
const sendText: KindOfAttribute['send'] = ({ text }, name) => ({ [name]: text });

const choice: KindOfAttribute = { hint: '请选择', show: optionNames, isFilled: isTextFilled, send: sendText };
const line: KindOfAttribute = { hint: '请输入', show: () => '', isFilled: isTextFilled, send: sendText };
const pictures: KindOfAttribute = {
  hint: '上传',
  show: () => '查看',
  isFilled: ({ images }) => images.length > 0,
  send: ({ images }, name) => ({ [name]: images[0] ?? '' }),
};

export const attributeKinds: Record<Kind, KindOfAttribute> = {
  [Kind.SINGLE_SELECT]: choice,
  [Kind.MULTI_SELECT]: choice,
  [Kind.SINGLE_TEXT]: line,
  [Kind.MULTI_TEXT]: { ...line, show: ({ given }) => given.text },
  [Kind.ADDRESS]: {
    hint: '请选择',
    show: ({ given }) => given.areaName + given.address,
    isFilled: ({ province_id, address }) => province_id !== 0 && address !== '',
    send: ({ province_id, city_id, district_id, address }, name) => ({
      ...(name === 'attr_val_id' && { type: Kind.ADDRESS }),
      province_id,
      city_id,
      district_id,
      address,
    }),
  },
  [Kind.ID_CARD]: { ...line, meaning: 'identity', hint: '请选择', show: ({ given }) => idText(given.text) },
  [Kind.DATE]: { ...choice, show: ({ given }) => givenDay(given.text) },
  [Kind.TIME_RANGE]: {
    hint: '请选择',
    show: () => '',
    isFilled: ({ start_time, end_time }) => start_time !== 0 && end_time !== 0,
    send: ({ start_time, end_time }) => ({ start_time, end_time }),
  },
  [Kind.SINGLE_IMAGE]: pictures,
  [Kind.MULTI_IMAGE]: {
    ...pictures,
    // The list travels as JSON in either case: here the whole answer is that.
    send: ({ images }, name) => ({ [name]: name === 'attr_val' && images.length ? JSON.stringify(images) : images }),
  },
};

/** Whether there is anything to send: half an address or one end of a time is. */
export const hasAnswer = ({ type, given }: Attribute) =>
  type === Kind.ADDRESS ? given.province_id !== 0 : attributeKinds[type].isFilled(given);
