export class AppDownloadInfoBean {
  /** The day on which the user closed the download banner, as yyyy/MM/dd. */
  date = '';
}
