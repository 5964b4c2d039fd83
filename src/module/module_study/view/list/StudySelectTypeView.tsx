/*
 * Draws the menu that drops from the page's header and switches between the user's course lists.
 * The rows come from `studyTypes`; the one whose type equals `selectIndex` gets the highlighted
 * image and does nothing when pressed. Another row first closes the menu through `onClose`, then
 * pushes the `study` page with its type. Whether the menu is open is held by the parent, so
 * nothing here remembers it.
 */
import { useStatusBarHeight } from '@common/navigation/useStatusBarHeight';
import { ImageBackground, Modal, StyleSheet } from '@common/ui';
import { HEAD_VIEW_HEIGHT } from '@common/view/header/HeaderView';
import { StudyTypeRow } from './StudyTypeRow';
import { studyTypes } from './studyTypes';

interface StudySelectTypeViewProps {
  isOpen: boolean;
  /** The list that the page shows. */
  selectIndex: number;
  onClose(): void;
}

/** Leads to the hidden and the expired courses, below the button that opens it. */
export const StudySelectTypeView = ({ isOpen, selectIndex, onClose }: StudySelectTypeViewProps) => (
  <Modal visible={isOpen} maskClosable maskStyle={styles.mask} style={StyleSheet.absoluteFill} onClose={onClose}>
    <ImageBackground
      source={globalImages.module_study_course_alter_icon}
      style={[styles.menu, { top: useStatusBarHeight() + HEAD_VIEW_HEIGHT - 8 }]}
    >
      {studyTypes().map(({ type, title, image, chosenImage }) => (
        <StudyTypeRow
          key={type}
          title={title}
          image={type === selectIndex ? chosenImage : image}
          isSelected={type === selectIndex}
          onPress={() => {
            // The list on show is not pushed again on top of itself, and the menu stays open.
            if (type === selectIndex) return;
            // Close before leaving, or the parent would still hold the menu open when the user
            // comes back.
            onClose();
            globalRouter.push('study', { type });
          }}
        />
      ))}
    </ImageBackground>
  </Modal>
);

const styles = StyleSheet.create({
  mask: { backgroundColor: 'transparent' },
  menu: { position: 'absolute', right: 8, width: 130, height: 146, paddingTop: 16 },
});
