/*
 * Opens a page of the host by its path through callAppForUser, so a browser shows a toast instead.
 */
import { callAppForUser } from './callHost';
import type { DOWNLOAD_FILE_TYPE, NATIVE_PATH } from './constants';

interface NativePages {
  [NATIVE_PATH.DOWNLOAD_PATH]: Record<string, never>;
  [NATIVE_PATH.GOLD_PATH]: Record<string, never>;
  [NATIVE_PATH.LIBRARY_DETAIL_PATH]: { id: number };
  [NATIVE_PATH.PREVIEW_DETAIL_PATH]: {
    uri: string;
    title?: string;
    fileType?: DOWNLOAD_FILE_TYPE;
    /** The course. */
    id?: string;
    classId?: number;
    className?: string;
    needDownload?: boolean;
    /** The kind of material; the host spells it so. */
    warkType?: number;
  };
}

/**
 * Path is inferred from the first argument and picks the fitting params: GOLD_PATH takes only {},
 * LIBRARY_DETAIL_PATH needs a numeric id.
 */
export const toNativePage = <Path extends NATIVE_PATH>(path: Path, params: NativePages[Path]) =>
  callAppForUser('toPage', path, params);
