import { clickGotoQCTip } from './CampaignQrPopup';

/** Shows the code that leads to the tutors. */
export const clickGotoCallTip = () =>
  clickGotoQCTip({ source: globalImages.module_Project_202307_qc, name: '联系学长学姐' });
