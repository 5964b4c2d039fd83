import { AccountStore } from '@common/account/AccountStore';
import { ConfigStore } from '@common/config/ConfigStore';
import { DistributeGlobalStore } from '@common/distribute/DistributeGlobalStore';
import { LoginStore } from '@common/login/LoginStore';
import { CampusStore } from '@common/school/CampusStore';
import { DetailMapStore } from '@common/storage/DetailMapStore';
import { AppointmentStore } from '@feature/appointment/store/AppointmentStore';
import { TestBean } from '@feature/demo/bean/TestBean';
import { IndexStore } from '@feature/main/store/IndexStore';
import { PersonStore } from '@feature/main/store/PersonStore';
import { configure } from 'mobx';

// Some pages act on the server while they are being made.
configure({ enforceActions: 'never' });

/** The stores that live as long as the app. Their order is the order of their start-up tasks within a phase. */
export class RootStore {
  readonly demoMapStore = new DetailMapStore(TestBean);
  readonly accountStore = new AccountStore();
  readonly configStore = new ConfigStore();
  readonly loginStore = new LoginStore();
  readonly campusStore = new CampusStore();
  readonly appointmentStore = new AppointmentStore();
  readonly distributeStore = new DistributeGlobalStore();
  readonly personStore = new PersonStore();
  readonly indexStore = new IndexStore();
  readonly periodAppointmentStore = new AppointmentStore();
}
