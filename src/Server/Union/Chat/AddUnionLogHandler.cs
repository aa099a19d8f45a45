/*
 * Writes a member's entry into the union chat. ParametersOf checks the text and turns each
 * permitted kind into log parameters, or refuses it with null. The entry is then logged under the
 * sender's own player, and a mate may answer it later.
 */
using System.Globalization;

namespace ZarnGame.Server;

/// <summary>Members write texts and emoji, and share replays and decks. All other kinds of entry are made by the server alone.</summary>
public sealed class AddUnionLogHandler : RequestHandler<AddUnionLogRequest, AddUnionLogResponse>
{
    /// <summary>
    /// Passed to the plain text check for all kinds of entry; ordinary chat must also keep within
    /// MAX_UNION_CHAT_LETTERS.
    /// </summary>
    private const int LongestLink = 600;

    protected override GameOPResultCode Handle(AddUnionLogRequest request, AddUnionLogResponse response, Account sender)
    {
        if (Get<Unions>().Of(sender) is not { } union) return GameOPResultCode.NotUnionMemberError;
        if (request.logData is not UnionChatLogData log || ParametersOf(log, sender) is not { } parameters) return GameOPResultCode.NoAuthorityError;

        // From the request come only the kind and the checked parameters; the author is the
        // account that sent it.
        Get<UnionLogs>().Add(union, sender.Player, log.GetLogType(), parameters);
        Get<UnionMates>().AnswerLater(union, sender, log.GetLogType());
        return GameOPResultCode.Success;
    }

    /// <summary><c>null</c> for an entry that the sender may not write.</summary>
    private string[]? ParametersOf(UnionChatLogData log, Account sender)
    {
        // These checks come before the switch, so emoji ids and links have to pass them as well.
        var text = log.Message;
        if (!TypedText.IsVisible(text) || !UnionSettingRules.IsPlainText(text, LongestLink)) return null;
        return log switch
        {
            UnionEmojiLogData when sender.Data.hasEmojiByID(text) => [text],
            UnionShareDeckLogData when UrlBuildAndParse.IsDeckURL(text) => [text],
            UnionShareReplayLogData { replayRecordKey: var key } when UrlBuildAndParse.IsReplayURL(text) && Get<ReplayTable>().Peek(key) != null =>
                [key.ToString(CultureInfo.InvariantCulture), text],
            _ when log.GetLogType() == ChatLogType.Chat && text.Length <= GameDefinitions.Instance.MAX_UNION_CHAT_LETTERS =>
                [BanWordExcelManager.Instance.HarmonyString(text)],
            _ => null,
        };
    }
}
