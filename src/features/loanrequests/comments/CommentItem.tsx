/*
 * Draws one message of the conversation, with its sender's name and the time in the Persian
 * calendar. One question, whether the customer wrote it, decides the side, the colours, the avatar
 * and whose name is shown. `BPMSComment` asks the same question when it counts copies of a message
 * that may have been lost.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar, CustomText } from '@/components';
import { miladitoShamsi } from '@/core/util/dates';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { RequestComment } from '../requestTypes';

const small = { color: Colors.lightDark, fontSize: FontSize.xSmall };

/**
 * Both a missing `senderUser` and an empty object `{}` count as a message from the staff; a single
 * key in it is enough to make the message the customer's own.
 */
export const isOwnComment = ({ senderUser }: RequestComment) => Object.keys(senderUser ?? {}).length > 0;

export const CommentItem = ({ comment }: { comment: RequestComment }) => {
  const { message, createdDate, senderUser, senderBackOfficeUser } = comment;
  const isOwn = isOwnComment(comment);
  const sender = isOwn ? senderUser : senderBackOfficeUser;
  // Used for the outer row and for the line with name and time, so that both are mirrored
  // together.
  const flexDirection = isOwn ? 'row' : 'row-reverse';
  return (
    <View style={[styles.comment, { flexDirection }]}>
      <Avatar avatarId={isOwn ? sender?.avatarId : undefined} size={40} svgSize={20} />
      <View style={styles.body}>
        <View style={[styles.about, { flexDirection }]}>
          <CustomText textMessage={[sender?.firstName, sender?.lastName].filter(Boolean).join(' ')} {...small} />
          <CustomText textMessage={miladitoShamsi(createdDate, 'HH:mm jYYYY/jMM/jD')} thin {...small} />
        </View>
        <View style={[styles.bubble, isOwn ? styles.own : styles.staff]}>
          <CustomText textMessage={message ?? ''} color={isOwn ? Colors.light : Colors.dark} thin />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  comment: { gap: SPACE_AROUND.xSmall },
  body: { flex: 0.9, gap: INNER_CARD_SPACE.xxxSmall },
  about: { flexWrap: 'wrap', columnGap: SPACE_AROUND.xSmall },
  bubble: { padding: INNER_CARD_SPACE.medium, borderRadius: ROUND.medium },
  own: { backgroundColor: Colors.secondary, borderTopStartRadius: 0 },
  staff: { backgroundColor: Colors.background, borderTopEndRadius: 0 },
});
