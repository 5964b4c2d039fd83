import { showBottomModal } from './modal/dialogs';
import { SheetChoices } from './SheetChoices';

interface ActionSheetOptions {
  options: string[];
  title?: string;
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
}

/** A sheet of choices that slides up from the bottom; `onChoose` gets the place of the pressed one. */
function showActionSheetWithOptions(
  { options, title, cancelButtonIndex = -1, destructiveButtonIndex }: ActionSheetOptions,
  onChoose: (index: number) => void,
) {
  const choose = (index: number) => {
    close();
    onChoose(index);
  };
  const close = showBottomModal(
    <SheetChoices
      title={title}
      options={options}
      cancel={cancelButtonIndex}
      destructive={destructiveButtonIndex}
      onChoose={choose}
    />,
  );
}

export const ActionSheet = { showActionSheetWithOptions };
