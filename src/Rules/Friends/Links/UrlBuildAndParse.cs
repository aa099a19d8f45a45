/*
 * Builds and reads share links for replays, union invitations, invitation codes and emoji markers;
 * deck links use the same prefixes and helpers. The Generate methods write a label, then the
 * pieces in a fixed order, and end with MessagePiece. On the way back HasLabel tests prefix and
 * label, and a regex picks out the pieces. A change to a piece's name or place must therefore be
 * made in both the writer and its regex.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace ZarnGame;

/// <summary>
/// Writes and reads share links: a prefix, a label, and name=value pieces with a Base64 message last. Nothing is percent-encoded. Links are
/// untrusted input, so the readers report failure and never throw.
/// </summary>
public static partial class UrlBuildAndParse
{
    public const string AppScheme = "tolvanefight://";
    private const string replayLabel = "?func=replay&";
    private const string deckLabel = "?func=deck&";
    private const string inviteToUnionLabel = "?func=inviteToGuild&";
    private const string invitationCodeLabel = "?func=invitationCode&";
    private const string emojiLabel = "?func=emoji&";
    private const string UnknownMessage = "UnknownMessage";

    /// <summary>The start of every link that is written.</summary>
    public static string prefix => $"https://{GameDefinitions.Instance.SHARE_LINK_HOST}/deeplink/";

    /// <summary>What a link that is read may start with.</summary>
    public static string[] prefixsForCheck => [prefix, AppScheme];

    public static string replayPrefix => prefix + replayLabel;

    public static string deckPrefix => prefix + deckLabel;

    public static string inviteToUnionPrefix => prefix + inviteToUnionLabel;

    public static string invitationCodePrefix => prefix + invitationCodeLabel;

    public static string emojiPrefix => prefix + emojiLabel;

    /// <summary>
    /// Enums go out as numbers, and the pieces stand in the order that ReplayPieces expects. Each
    /// number ends in &amp;, which closes its value for the regex.
    /// </summary>
    public static string GenerateShareReplayURL(BattleRecordDBEntity battleRecord, EReplayListType replayType, string message) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{replayPrefix}battleKey={battleRecord.key}&replayType={(int)replayType}&arenaLv={battleRecord.arenaLv}&gameMode={(int)battleRecord.gameMode}&")
        + MessagePiece(message);

    public static string GenerateInviteToUnionURL(int unionKey, string inviterKey, string? message = null) =>
        string.Create(CultureInfo.InvariantCulture, $"{inviteToUnionPrefix}key={unionKey}&inviter={inviterKey}&")
        + MessagePiece(message ?? Localizer.GetLocalization("UIInviteUnionObject", "Message"));

    public static string GenerateInvitationCodeURL(string inviterKey, string invitationCode, string? message = null) =>
        $"{invitationCodePrefix}inviter={inviterKey}&invitationCode={invitationCode}&"
        + MessagePiece(message ?? Localizer.GetLocalization("UIInvitationCodeInfo", "URLMessage"));

    /// <summary>Cuts a link out of the message with which it was shared. Returns the text itself if it holds none.</summary>
    public static string LinkIn(string text)
    {
        // A missing prefix gives -1, so Max picks the one present, or the later of two. The link
        // then runs to the first white space. After a four-letter word and a space, start is 5.
        var start = prefixsForCheck.Max(prefix => text.IndexOf(prefix, StringComparison.Ordinal));
        return start < 0 ? text : text[start..].Split(default(char[]), count: 2)[0];
    }

    /// <summary>The code in an invitation link, also within the message with which it was shared. Returns the text itself if it holds none.</summary>
    public static string InvitationCodeIn(string text) =>
        LinkIn(text) is var link && IsSimpleInvitationURL(link) ? InvitationCodePiece().Match(link).Groups[1].Value : text;

    /// <summary>The marker that stands for an emoji in a chat text.</summary>
    public static string ParseEmojiString(string emojiId) => emojiPrefix + emojiId;

    public static bool IsSimpleReplayURL(string? url) => HasLabel(url, replayLabel);

    public static bool IsSimpleUnionInviteURL(string? url) => HasLabel(url, inviteToUnionLabel);

    public static bool IsSimpleInvitationURL(string? url) => HasLabel(url, invitationCodeLabel);

    /// <summary>
    /// Goes further than the label test, since the four numbers must parse too.
    /// </summary>
    public static bool IsReplayURL(string url) => IsSimpleReplayURL(url) && ResolveReplayURL(url, out _, out _, out _, out _, out _);

    public static bool IsInviteURL(string url) => IsSimpleUnionInviteURL(url) && ResolveInviteToUnionURL(url, out _);

    /// <summary>
    /// Text around the marker would stay in the id that is looked up, so an emoji message holds the
    /// marker and its id alone.
    /// </summary>
    public static bool IsEmoji(string msg) =>
        msg.Contains(emojiPrefix, StringComparison.Ordinal) && MotionEmojiExcelManager.Instance.GetDataByID(ResolveEmojiId(msg)) != null;

    public static string ResolveEmojiId(string msg) => msg.Replace(emojiPrefix, "", StringComparison.Ordinal).Trim();

    public static bool ResolveReplayURL(
        string replayUrl, out int battleKey, out EReplayListType replayType, out int arenaLv, out EGameMode gameMode, out string message)
    {
        // Set first so that a failed read returns these defaults. They are replaced together once
        // all four numbers have parsed.
        battleKey = 0;
        replayType = EReplayListType.None;
        arenaLv = 0;
        gameMode = (EGameMode)2;
        message = "";
        // Without a match the groups are empty strings, which TryNumber rejects.
        var found = ReplayPieces().Match(replayUrl).Groups;
        if (!TryNumber(found[1].Value, out int key) || !TryNumber(found[2].Value, out int type)
            || !TryNumber(found[3].Value, out int arena) || !TryNumber(found[4].Value, out int mode)) return false;
        battleKey = key;
        replayType = (EReplayListType)type;
        arenaLv = arena;
        gameMode = (EGameMode)mode;
        message = Base64Decode(found[5].Value);
        return true;
    }

    public static bool ResolveInviteToUnionURL(string link, out int unionKey)
    {
        var isRead = TryNumber(UnionKeyPiece().Match(link).Groups[1].Value, out int key);
        // A key of 9999999999 matches the regex but overflows int, so TryNumber fails and unionKey
        // becomes -1.
        unionKey = isRead ? key : -1;
        return isRead;
    }

    public static bool ResolveInviteToUnionURL(string link, out int unionKey, out string inviterKey, out string message)
    {
        inviterKey = "";
        message = "";
        var tail = link.IndexOf("m=", StringComparison.Ordinal);
        // The short overload sets unionKey first, so it can hold a real key even when a missing
        // inviter or message makes this return false.
        if (!ResolveInviteToUnionURL(link, out unionKey) || InviterPiece().Match(link) is not { Success: true } inviter || tail < 0) return false;
        inviterKey = inviter.Groups[1].Value;
        message = Base64Decode(link[(tail + 2)..]);
        return true;
    }

    /// <summary>
    /// The Base64 alphabet has no &amp; or _, at which deck links are split, so a message can't
    /// break up the pieces around it.
    /// </summary>
    public static string Base64Encode(string AStr) => Convert.ToBase64String(Encoding.UTF8.GetBytes(AStr));

    public static string Base64Decode(string ABase64)
    {
        // Base64 turns four characters into at most three bytes, so a buffer as long as the text
        // has enough room.
        var bytes = new byte[ABase64.Length];
        return IsBase64String(ABase64) && Convert.TryFromBase64String(ABase64, bytes, out int length)
            ? Encoding.UTF8.GetString(bytes, 0, length)
            : UnknownMessage;
    }

    /// <summary>
    /// Tests length and alphabet only. "A===" passes here but Convert rejects it, so Base64Decode
    /// needs the Try form to fall back to UnknownMessage. Empty text passes and decodes to an empty
    /// string.
    /// </summary>
    public static bool IsBase64String(string s) => s.Trim() is var text && text.Length % 4 == 0 && Base64Text().IsMatch(text);

    private static string MessagePiece(string message) => "m=" + Base64Encode(message);

    /// <summary>
    /// The link must start the text, so one within a message has to go through LinkIn first. Null
    /// gives false.
    /// </summary>
    private static bool HasLabel(string? url, string label) =>
        url != null && prefixsForCheck.Any(start => url.StartsWith(start + label, StringComparison.Ordinal));

    /// <summary>
    /// Accepts a leading sign and surrounding blanks, so " -5" gives -5. Empty or overflowing text
    /// returns false and sets 0.
    /// </summary>
    private static bool TryNumber(string text, out int number) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out number);

    // Without backtracking, so that a crafted link can't stall the reader.
    [GeneratedRegex("battleKey=([^&]*)&.*?replayType=([^&]*)&.*?arenaLv=([^&]*)&.*?gameMode=([^&]*)&.*?m=(.*)", RegexOptions.NonBacktracking)]
    private static partial Regex ReplayPieces();

    [GeneratedRegex("key=([0-9]+)")]
    private static partial Regex UnionKeyPiece();

    [GeneratedRegex("inviter=([0-9]+)")]
    private static partial Regex InviterPiece();

    [GeneratedRegex("&invitationCode=([^&]*)")]
    private static partial Regex InvitationCodePiece();

    [GeneratedRegex(@"^[a-zA-Z0-9\+/]*={0,3}$")]
    private static partial Regex Base64Text();
}
