/*
 * Runs the search page through its two ways of use: drawing results itself, and handing the text
 * to another page. Storage is emptied and the hints are answered by a mock before each test, so
 * the history holds only what a test puts there.
 */
import { CommonApi } from '@common/api/CommonApi';
import { openPage } from '@common/app/openPage';
import { StorageHelper } from '@common/storage/StorageHelper';
import { Text } from '@common/ui';
import { fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, useEffect } from 'react';
import { SearchScreen } from './SearchScreen';

const goBack = jest.spyOn(globalRouter, 'goBack').mockImplementation();

const open = (props: Partial<ComponentProps<typeof SearchScreen>>) =>
  openPage(
    'courseSearch',
    {},
    { courseSearch: <SearchScreen searchHistorySaveKey="COURSEHISTORYSEARCH" {...props} /> },
  );
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('请输入内容'), text);
const press = (name: string) => fireEvent.press(screen.getByText(name));

beforeEach(() => {
  StorageHelper.clear();
  jest.spyOn(CommonApi, 'getSearchList').mockResolvedValue({ list: [{ title: '高等数学与线性代数学' }] });
});

const onResultsOpen = jest.fn();
function Results({ text }: { text: string }) {
  // Runs on mounting only, so the count tells a new mount from a mere change of text.
  useEffect(() => onResultsOpen(), []);
  return <Text>{`结果：${text}`}</Text>;
}

test('a search shows its results, from the field, a hint or the history', async () => {
  await open({ renderContentList: (text) => <Results text={text} />, needSearchKeyWordList: true });
  await type('数学');
  // The hint's title holds the word twice, each drawn as a text of its own.
  expect(screen.getAllByText('数学')).toHaveLength(2);
  await press('搜索');
  expect(screen.getByText('结果：数学')).toBeOnTheScreen();

  // Typing leaves the old results in place until the next submit, which drops the full stop and
  // the space from the search but not from the field.
  await type('代数。 ');
  expect(screen.getByText('结果：数学')).toBeOnTheScreen();
  await press('搜索');
  expect(screen.getByText('结果：代数')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('代数。 ')).toBeOnTheScreen();
  expect(onResultsOpen).toHaveBeenCalledTimes(1);
  await press('搜索');
  // The same text submitted again mounts the results anew.
  expect(onResultsOpen).toHaveBeenCalledTimes(2);

  await type('');
  await press('数学');
  expect(screen.getByText('结果：数学')).toBeOnTheScreen();

  await type('');
  await type('代数');
  await fireEvent.press(await screen.findByText('高等数学与线性代数学'));
  expect(screen.getByText('结果：高等数学与线性代数学')).toBeOnTheScreen();

  // A blank is no text to search, so the button offers to cancel.
  await type(' ');
  await press('取消');
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a page that takes the text itself gets it too, and closes', async () => {
  StorageHelper.save('COURSEHISTORYSEARCH', ['数学']);
  const onSubmitText = jest.fn();
  await open({ onSubmitText });
  await type(' 李老师');
  await press('搜索');
  await type('');
  await press('取消');
  await press('数学');
  // Cancelling hands over an empty text too, which lets the other page drop its search.
  expect(onSubmitText.mock.calls).toEqual([['李老师'], [''], ['数学']]);
  expect(goBack).toHaveBeenCalledTimes(3);
});
