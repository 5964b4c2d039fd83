/*
 * Floating button whose popover leads to the study calendar and to the course lists of
 * `studyTypes`. Every row goes through `leave`, which hides the popover before it navigates. The
 * first course row is drawn as chosen by its place in the list, yet pressing it still pushes its
 * page.
 */
import { HIDE_POPOVER_ALERT } from '@common/event/eventNames';
import { Picture, Popover, StyleSheet } from '@common/ui';
import { View } from 'react-native';
import { StudyTypeRow } from './StudyTypeRow';
import { studyTypes } from './studyTypes';

/** What the page's header offers on phones; a browser's pages have none. */
export function WebStudyMenu() {
  // Wraps a navigation into a press handler: `leave(open)` runs nothing by itself and returns the
  // function that a row calls when pressed.
  const leave = (open: () => void) => () => {
    // The popover is hidden by an event, since this component holds no open state of its own that
    // it could reset.
    HIDE_POPOVER_ALERT.sendEvent({ visible: false });
    open();
  };
  return (
    <Popover
      placement="top"
      accessibilityLabel="更多"
      triggerStyle={styles.button}
      overlay={
        <View>
          <StudyTypeRow
            title={'studyCalendar'.itn()}
            image={globalImages.module_study_study_calendar}
            isSelected={false}
            onPress={leave(() => globalRouter.push('studyCalendar'))}
          />
          {studyTypes().map(({ type, title, image, chosenImage }, index) => (
            <StudyTypeRow
              key={type}
              title={title}
              image={index === 0 ? chosenImage : image}
              isSelected={index === 0}
              onPress={leave(() => globalRouter.push('study', { type }))}
            />
          ))}
        </View>
      }
    >
      <Picture source={globalImages.module_study_study_pop} style={styles.icon} />
    </Popover>
  );
}

const styles = StyleSheet.create({ button: { right: 15, bottom: 60 }, icon: { width: 44, height: 44 } });
