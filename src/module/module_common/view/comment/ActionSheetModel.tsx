import { SheetChoices } from '@common/ui';
import { closeModal } from '@common/ui/modal/dialogs';

interface ActionSheetModelProps {
  ButtonList: string[];
  onButtonTap(text: string): void;
}

/** What can be done with a comment: the content of a modal, which closes with the choice. */
export const ActionSheetModel = ({ ButtonList, onButtonTap }: ActionSheetModelProps) => (
  <SheetChoices
    options={ButtonList}
    onChoose={(index) => {
      closeModal();
      onButtonTap(ButtonList[index]);
    }}
  />
);
