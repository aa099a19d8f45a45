/*
 * Shows one union log notice as a single text, whose wording and colour both follow from the log's
 * text id.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A notice of the union's log, coloured as good or bad news.</summary>
[NeedsRect]
public class SystemLogPrefab : Component
{
    [Part] public Text messageText = null!;
    public SKColor positiveColor;
    public SKColor negativeColor;

    /// <summary>
    /// Works by exclusion: a text id that isn't listed here, a new one included, counts as good
    /// news.
    /// </summary>
    public static bool isMessagePositive(string textId) => textId is not
        (nameof(UnionNotice.Demote) or nameof(UnionNotice.LeaveUnion) or nameof(UnionNotice.RejectPendingRequest) or nameof(UnionNotice.KickMember));

    /// <summary>
    /// A title without a localization is passed on as empty text.
    /// </summary>
    public void Init(UnionSystemLogData log) => SetMessage(
        UnionTexts.Of("UnionLog", log.TextId, log.SenderName, log.RelatedMemberName, log.Title.GetLocalization() ?? ""), isMessagePositive(log.TextId));

    public void SetMessage(string message, bool isPositive)
    {
        messageText.Content = message;
        messageText.Color = isPositive ? positiveColor : negativeColor;
    }
}
