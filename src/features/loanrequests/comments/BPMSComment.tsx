import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import {
  CommonInput,
  CustomImage,
  ErrorWidgetContainer,
  Frame,
  GeneralInfoBox,
  GreenHeader,
  Press,
  Svg,
} from '@/components';
import { newestOnly } from '@/core/hooks/newestOnly';
import { useLockedRequest } from '@/core/hooks/useLocked';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { mayHaveBeenDone, reportUnlessTold } from '@/core/net/errors';
import { quietly } from '@/core/net/quietly';
import type { Id } from '@/core/types/common';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { DISABLE_OPACITY, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { BpmsApi } from '../api';
import type { RequestComment } from '../requestTypes';
import { CommentItem, isOwnComment } from './CommentItem';

const POLL_MS = 10_000;

const loadComments = async (serviceRequestId: Id) =>
  recordsIn((await BpmsApi.getBPMSComment({ serviceRequestId })).data.data).reverse();

const copiesOf = (text: string, comments: RequestComment[]) =>
  comments.filter((comment) => isOwnComment(comment) && comment.message === text).length;

/**
 * Loads the comments again at a regular interval. This doesn't use `useLoad`, which drops an answer once a newer load
 * has begun: if the bank answered more slowly than the interval, no comment would ever be shown.
 */
function useComments(serviceRequestId: Id) {
  const [comments, setComments] = useState<RequestComment[]>();
  const [failed, setFailed] = useState(false);
  const [inOrder] = useState(newestOnly);
  const read = useCallback(
    () =>
      inOrder(() => loadComments(serviceRequestId), setComments).catch((error: unknown) => {
        reportUnlessTold(error);
        setFailed(true);
      }),
    [inOrder, serviceRequestId],
  );
  useEffect(() => {
    void read();
    const timer = setInterval(() => void read(), POLL_MS);
    return () => clearInterval(timer);
  }, [read]);
  const retry = () => {
    setFailed(false);
    void read();
  };
  return { comments, failed, read, retry };
}

export const BPMSComment = ({ route }: ScreenProps<'bpmsComment'>) => {
  const serviceRequestId = route.params.requestId;
  const { comments, failed, read, retry } = useComments(serviceRequestId);
  const [message, setMessage] = useState('');
  const scroll = useRef<ScrollView>(null);
  const toEnd = () => scroll.current?.scrollToEnd({ animated: true });

  // If the answer to a message was lost, the message may have arrived. So before the same text is sent again, the
  // comments are loaded, and if they contain the message, it isn't sent.
  const unanswered = useRef<{ text: string; copies: number }>(undefined);
  const hasArrived = async (text: string) => {
    const before = unanswered.current;
    return before?.text === text && copiesOf(text, await loadComments(serviceRequestId)) > before.copies;
  };

  const [send, isSending] = useLockedRequest(async () => {
    const text = message.trim();
    if (!(await hasArrived(text))) {
      try {
        await BpmsApi.postBPMSComment({ message: text, serviceRequestId });
      } catch (error) {
        // Without the comments from before it, an earlier one with the same text could be taken for this message.
        if (!comments || !mayHaveBeenDone(error)) throw error;
        if (unanswered.current?.text !== text) unanswered.current = { text, copies: copiesOf(text, comments) };
        if (!(await hasArrived(text))) throw error;
      }
    }
    unanswered.current = undefined;
    // What the customer has typed meanwhile stays.
    setMessage((typed) => (typed === message ? '' : typed));
    // A failure's toast would seem to be about the message, which has arrived.
    await quietly(read);
  });

  return (
    <Frame
      backgroundColor={Colors.light}
      bar={<GreenHeader headerTitle="گفتگو" hasBack />}
      scroll={{ ref: scroll, onContentSizeChange: toEnd, contentContainerStyle: styles.content }}
      loading={isSending || (!comments && !failed)}
      footer={
        <View style={styles.inputRow}>
          <Press
            onPress={() => void send()}
            disabled={!message || isSending}
            aria-label="ارسال"
            style={[styles.send, !message && styles.disabled]}
          >
            <Svg name="ArrowRight" size={15} color={Colors.light} />
          </Press>
          <CommonInput
            placeholder="پیام شما"
            value={message}
            onChangeText={setMessage}
            hasIcon={false}
            multiline
            numberOfLines={7}
            maxHeight={200}
            style={styles.input}
            inputContainerStyle={styles.box}
          />
        </View>
      }
    >
      <GeneralInfoBox
        scale={0.9}
        fontSize={FontSize.xSmall}
        message="گفتگوی شما با کارشناسان فنی به صورت آنلاین نیست و در اولین فرصت پاسخ شما را خواهند داد."
        style={styles.notice}
      />
      {!comments && failed && <ErrorWidgetContainer missing="متن گفتگو" getData={retry} />}
      {comments?.length === 0 && (
        <CustomImage source={Images.emptyChat} width={285} height={225} style={styles.empty} />
      )}
      <View role="log" style={styles.comments}>
        {comments?.map((comment) => (
          <CommentItem key={comment.id} comment={comment} />
        ))}
      </View>
    </Frame>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: SPACE_AROUND.medium },
  notice: { marginTop: SPACE_AROUND.large },
  empty: { alignSelf: 'center', marginTop: SPACE_AROUND.large },
  comments: { marginTop: 'auto', gap: SPACE_AROUND.medium },
  // The negative margins cancel the footer's padding, which `BPMSLayout` has for one wide button.
  inputRow: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: SPACE_AROUND.xSmall,
    margin: -SPACE_AROUND.medium,
    marginBottom: 0,
  },
  send: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.button,
  },
  disabled: { opacity: DISABLE_OPACITY },
  input: { flex: 1 },
  box: { borderRadius: ROUND.large },
});
