/*
 * Turns flat log rows into typed entries: the row's LogType picks the class and the meaning of its
 * parameters, then the shared header is copied over.
 */
using System.Globalization;

namespace ZarnGame;

public static class UnionLogConverter
{
    /// <summary>The typed entry of a row; <c>null</c> for a kind that has none.</summary>
    public static UnionLogData? GetLogData(UnionLogDBEntity row)
    {
        // Parsed before the kind is known, so text such as "hello" quietly gives 0, while "12"
        // gives 12.
        var number = int.TryParse(row.param1, NumberStyles.Integer, CultureInfo.InvariantCulture, out int parsed) ? parsed : 0;
        // A System title can parse from a bare number, so IsDefined turns undefined values into 0.
        // ShareReplay takes its message from param2, because param1 holds the key.
        UnionLogData? log = row.LogType switch
        {
            ChatLogType.System => new UnionSystemLogData
            {
                TextId = row.param1,
                RelatedMemberName = row.param2,
                Title = Enum.TryParse(row.param3, out UnionTitle title) && Enum.IsDefined(title) ? title : 0,
            },
            ChatLogType.Chat => new UnionChatLogData(row.param1),
            ChatLogType.Pending => new UnionPendingLogData(row.param1),
            ChatLogType.CardRequest => new UnionCardRequestLogData(number) { Message = row.param1 },
            ChatLogType.ShareReplay => new UnionShareReplayLogData(row.param2, number),
            ChatLogType.ShareDeck => new UnionShareDeckLogData { Message = row.param1 },
            ChatLogType.Emoji => new UnionEmojiLogData(row.param1),
            ChatLogType.UnionEveyOneGift => new UnionEveryOneGiftLogData(row.param1) { shareGiftID = number },
            _ => null,
        };
        // Kinds without an entry skip the header and stay null.
        if (log != null)
        {
            log.LogKey = row.Key;
            log.UnionKey = row.UnionKey;
            log.LogTime = row.LogTime;
            log.SenderKey = row.SenderKey;
            log.SenderName = row.SenderName;
        }
        return log;
    }
}
