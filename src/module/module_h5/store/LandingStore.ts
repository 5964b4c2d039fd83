import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecords } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import { countDownTo } from '@common/helper/value/countDownTo';
import type { ScreenProps } from '@common/navigation/routes';
import { sendSmsCode } from '@common/view/form/sendSmsCode';
import { observable } from 'mobx';
import { type FieldValue, LandingApi, LandingField, LandingTypeEnum } from '../api/LandingApi';

const WAIT = 60_000;

/** What is wrong with a mobile number. */
function faultOf(mobile: string) {
  if (!mobile) return '请输入手机号';
  return /^1\d{10}$/.test(mobile) ? '' : '请输入正确格式的手机号';
}

const emptyValue = ({ id, type }: LandingField): FieldValue => ({
  id,
  type,
  content: '',
  ...(type === LandingTypeEnum.Mobile && { code: '' }),
});

/** A page that an advertisement leads to, and what its visitor has filled in. */
export class LandingStore {
  readonly id: number;
  private readonly channel: number;
  @observable accessor background = '';
  @observable accessor button = '';
  @observable accessor fields: LandingField[] = [];
  /** In the order of the fields. */
  @observable accessor values: FieldValue[] = [];
  /** Until another code can be sent. */
  @observable accessor secondsLeft = 0;
  readonly sending = new Once();
  private stopCounting = () => {};

  constructor(screen: ScreenProps<'landing'>) {
    const { id = 0, channel = 0 } = globalRouter.getParams(screen);
    this.id = id;
    this.channel = channel;
    LandingApi.addCount(id, channel).catch(() => undefined);
  }

  dispose() {
    this.stopCounting();
  }

  load = async () => {
    const { background_image, btn_title, land_page_attr } = await LandingApi.getDetail(this.id);
    this.background = background_image;
    this.button = btn_title;
    // A field that nobody can fill in would keep the form from being sent.
    this.fields = mapRecords(LandingField, land_page_attr).filter(({ type }) => LandingTypeEnum[type]);
    // Loaded again, it must not undo what the visitor has typed.
    this.values = this.fields.map((field) => this.values.find(({ id }) => id === field.id) ?? emptyValue(field));
  };

  /** A code for this number, unless one was sent just now. */
  async sendCode(mobile: string) {
    const fault = faultOf(mobile);
    if (fault) return showToast(fault);
    if (this.secondsLeft > 0) return;
    await sendSmsCode(mobile, 'landPageChannelLink');
    this.stopCounting = countDownTo(Date.now() + WAIT, (left) => {
      this.secondsLeft = Math.ceil(left);
    });
  }

  submit() {
    const fault = this.fields.map(this.faultIn).find(Boolean);
    if (fault) return showToast(fault);
    const send = async () => {
      const close = noteModal();
      await LandingApi.submit(this.values, this.id, this.channel);
      showToast('提交成功');
      close();
      this.values = this.fields.map(emptyValue);
    };
    this.sending.run(send).catch(showFailure);
  }

  private faultIn = ({ title, type }: LandingField, index: number) => {
    const { content, code } = this.values[index];
    if (!content) return `请输入${title}`;
    if (type !== LandingTypeEnum.Mobile) return '';
    return faultOf(content) || (code ? '' : '请输入手机验证码');
  };
}
