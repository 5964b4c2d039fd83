/** After a stored video's address: asks the storage for the frame at one second. */
export const POSTER_IMAGE_SUFFIX = '?x-oss-process=video/snapshot,t_1000,f_jpg,m_fast,ar_auto';
