/** A page of a list. */
export interface PageBean<Row = object> {
  list: Row[];
}

/** A province, city or district. */
export interface AreaBean {
  id: number;
  area_name: string;
}

/** A file that the user has chosen: a browser's own `File`, or where the phone keeps it. */
export type PickedFile = File | { uri: string; name: string; type: string; size: number };

export interface UploadedFile {
  path: string;
  originalName: string;
}

/** A reason to complain. */
export interface ComplaintTag {
  tag: number;
  name: string;
}

/** An attribute that the school has defined, with the values to choose from. */
export interface AttributeBean {
  attr: string;
  value: { id: number; name: string }[];
}

/** The code that was sent to the user's mobile number: money only moves with one. */
export interface SmsProof {
  mobile: string;
  code: string;
}
