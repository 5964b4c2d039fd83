import { drawRow } from '@common/view/registry/drawRow';
import { act, fireEvent, screen } from '@testing-library/react-native';

const switchOneToOne = (configs: object) =>
  act(async () => {
    globalStore.configStore.configs = configs;
  });

test('a teacher shows under any of the names that the school uses', async () => {
  await switchOneToOne({ project_common_setting: { switch_oto_module: 1 } });
  expect(await drawRow('teacher_item', { teacher_name: '李', level_name: '特级' })).toBe('[ic_oto] 李 特级');
  await switchOneToOne({});
  expect(await drawRow('teacher_item', { real_name: '李', introduction: '一\n二\n三' })).toBe('李 一\n二...');
  // Who is invited teaches one-to-one without the switch.
  expect(await drawRow('teacher_item', { is_invite_teacher: 1 })).toContain('[ic_oto]');
});

test.each([
  [{ id: 1, teacher_id: 7 }, 7],
  [{ id: 1, teacher_id: 0 }, 1],
])('a press on %j opens the teacher %i', async (data, id) => {
  const push = jest.spyOn(globalRouter, 'push').mockImplementation();
  await drawRow('teacher_item', data);
  await fireEvent.press(screen.getByRole('button'));
  expect(push).toHaveBeenCalledWith('teacherDetail', { id });
});
