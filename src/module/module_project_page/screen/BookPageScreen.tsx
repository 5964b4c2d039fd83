/*
 * Shows the course page of one book, chosen by the number in the address, with pictures that
 * belong to the app instead of loaded text. Besides that it prompts for the user's exam goals
 * while the page is open, and for books with a card it offers a window to redeem it.
 */
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { LoginEvent } from '@common/event/eventNames';
import { usePageStore } from '@common/helper/page/usePageStore';
import { usePageTitle } from '@common/helper/page/usePageTitle';
import type { ScreenProps } from '@common/navigation/routes';
import { useEffect } from 'react';
import { type BookCourse, bookCourse } from '../store/bookCourses';
import { ProjectPageStore } from '../store/ProjectPageStore';
import { BookCoursePage } from '../view/BookCoursePage';
import { CampaignPicture } from '../view/CampaignPicture';
import { promptForGoals } from '../view/ExamIntentionPromptModal';
import { StudyCardRedeemModal } from '../view/StudyCardRedeemModal';

function askForGoals() {
  // Holds the way to call off the latest prompt. A login replaces it, so the cleanup below must
  // read the variable when it runs and not keep the first function.
  let callOff = promptForGoals();
  const login = EventListenerHelper.addEventListener(LoginEvent.HomeLoginSuccess, () => {
    // The earlier prompt is called off before a new one begins, so two never run side by side.
    callOff();
    callOff = promptForGoals();
  });
  return () => {
    callOff();
    login.remove();
  };
}

function askForCard(book: BookCourse) {
  // The arrow around close is needed: the constant gets its value only when showModal returns,
  // after the element has been made.
  const close = showModal(<StudyCardRedeemModal book={book} close={() => close()} />);
}

/** The course that comes with one of the school's books. */
export function BookPageScreen(screen: ScreenProps<'bookPage'>) {
  const book = bookCourse(globalRouter.getParams(screen).clouseType);
  const store = usePageStore(() => new ProjectPageStore());
  useEffect(askForGoals, []);
  usePageTitle(book.title);

  return (
    <BookCoursePage
      store={store}
      courseId={book.cid}
      onFetch={() => store.loadBook(book)}
      onGet={book.hasCard ? () => askForCard(book) : undefined}
      details={
        <>
          <CampaignPicture source={globalImages.module_Project_BookPageFlow} name="加入学习群，领取课程，开始学习" />
          <CampaignPicture source={book.uriImg} name={book.title} />
        </>
      }
    />
  );
}
