/*
 * Shows a strip about membership on a course that is not bought yet. Members read whether they can
 * study it free of charge; others are invited to join, and a press opens the membership page.
 * Without a named `firstVip` nothing is drawn, as the invitation is built on that name.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { useContext } from 'react';

import { DetailContextContext } from './DetailContextContext';

/**
 * Only this value of `is_vip_course` brings the refusal; with another value, or none, a member is
 * told that the course is free.
 */
const NOT_FOR_MEMBERS = 2;

/** Tells members what they get of the course, and invites everybody else. */
export function VipStrip({ vipName }: { vipName: string }) {
  const { courseData, isVipUser } = useContext(DetailContextContext);
  // The empty object stands in for missing `vipData`: both fields come out undefined, and the next
  // line ends the render.
  const { is_vip_course, firstVip } = courseData.vipData ?? {};
  if (courseData.isBuy() || !firstVip?.name) return null;

  const memberText =
    is_vip_course === NOT_FOR_MEMBERS
      ? `您是${vipName}，不能免费学习该课程，如有疑问请咨询客服`
      : `您已是${vipName}，可以免费学习该课程，快去报名吧`;
  // `isVipUser` switches off the press and also hides the call to join and its arrow, so members
  // get plain information.
  return (
    <Touchable style={styles.strip} clickEnable={!isVipUser} onPress={() => globalRouter.push('vip')}>
      <Picture source={globalImages.module_course_vip_logo} style={styles.logo} />
      <Text style={styles.text}>{isVipUser ? memberText : `开通${firstVip.name}即可免费报名该课程`}</Text>
      {!isVipUser && (
        <>
          <Text style={styles.open}>立即开通</Text>
          <Picture source={globalImages.module_course_vip_go} style={styles.arrow} />
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: {
    marginTop: 12,
    minHeight: 36,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 4,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#FDF3DF',
  },
  logo: { width: 16, height: 16, marginRight: 6 },
  text: { flex: 1, fontSize: 12, lineHeight: 17, color: '#764902' },
  open: { marginLeft: 8, fontSize: 12, fontWeight: 'bold', color: '#764902' },
  arrow: { width: 6, height: 10, marginLeft: 4 },
});
