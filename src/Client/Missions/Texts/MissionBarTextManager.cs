/*
 * Turns a mission's description into a row of text and picture objects. SetText clears the old
 * row, PrepareText swaps tokens for markers and queues their ids, and GenerateBar splits the
 * result and takes the ids back in the same order. So "Win {card_7} now" becomes "Win :card: now",
 * then a text, a picture and a text. The queues and the font size are only meaningful within one
 * SetText call.
 */
using System.Text.RegularExpressions;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Lays a mission's description out as one row of texts and pictures: "{card_7}" becomes that card, "{slot_Id}" that board slot.</summary>
[NeedsRect]
public partial class MissionBarTextManager : Component
{
    private const string CARD_REPLACE = "card";
    private const string SLOT_REPLACE = "slot";
    private const char SPLIT_CHAR = ':';
    private const string FONT_SIZE_FINISH = "</size>";
    /// <summary>
    /// Any value that is not positive means that texts get no size tag.
    /// </summary>
    private const int NoFontSize = -1;

    [Part] public RectTransform prefabParent = null!;
    [Part] public Text textPrefab = null!;
    [Part] public MissionSubMessageImageBase cardImagePrefab = null!;
    [Part] public MissionSubMessageImageBase slotImagePrefab = null!;
    [NotCopied] public readonly List<Text> textList = [];
    [NotCopied] public readonly List<MissionSubMessageImageBase> imageList = [];
    /// <summary>
    /// Cards and slots have separate queues, so each marker takes the next id of its own kind,
    /// however the two are mixed.
    /// </summary>
    [NotCopied] private readonly Queue<MissionSubMessageParam> cardQueue = new();
    [NotCopied] private readonly Queue<MissionSubMessageParam> slotQueue = new();
    [NotCopied] private int usedSpecialFontSize = NoFontSize;

    [GeneratedRegex(@"\{card_([0-9]+)\}")]
    private static partial Regex CARD_PATTERN { get; }

    /// <summary>
    /// Ids may hold letters and underscores only; a token with a digit in its id does not match and
    /// stays in the text as written.
    /// </summary>
    [GeneratedRegex(@"\{slot_([a-zA-Z_]+)\}")]
    private static partial Regex SLOT_PATTERN { get; }

    [GeneratedRegex("<size=([0-9]+)>")]
    private static partial Regex FONT_SIZE_PATTERN { get; }

    /// <summary>Replaces the whole row. A colon splits the text and is not shown.</summary>
    public void SetText(string message)
    {
        // Destroyed objects stay until the end of the frame; inactive ones take no room in the layout below.
        foreach (var piece in textList.Concat<Component>(imageList)) piece.Object.Active = false;
        prefabParent.RemoveAllChilds();
        textList.Clear();
        imageList.Clear();
        cardQueue.Clear();
        slotQueue.Clear();
        usedSpecialFontSize = NoFontSize;
        PrepareText(ref message);
        GenerateBar(message);
        // Comes last, since the layout can only be measured once all pieces are in place.
        UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(prefabParent);
    }

    /// <summary>
    /// Colour, alpha and font size reach only the texts present now. The next SetText builds new
    /// ones, so set them again after it.
    /// </summary>
    public void SetTextColor(SKColor color) => textList.ForEach(text => text.Color = color);

    /// <summary>
    /// Replaces the alpha and keeps the colour: 0.5 gives 127.5, rounded to 128. Values outside 0
    /// to 1 are clamped, as the cast to a byte needs.
    /// </summary>
    public void SetAlpha(float alpha) => textList.ForEach(text => text.Color = text.Color.WithAlpha((byte)MathF.Round(Math.Clamp(alpha, 0, 1) * 255)));

    public void SetFontSize(int size) => textList.ForEach(text => text.FontSize = size);

    /// <summary>Strips the size tags, and replaces each token by a marker while its id is queued.</summary>
    private void PrepareText(ref string message)
    {
        var sizeTags = FONT_SIZE_PATTERN.Matches(message);
        // One size serves the whole row, so the last valid tag wins: sizes 20 and 30 in one
        // message give 30 everywhere.
        foreach (Match tag in sizeTags) SetSpeicalFontSize(tag.Groups[1].Value);
        if (sizeTags.Count > 0) message = FONT_SIZE_PATTERN.Replace(message, "").Replace(FONT_SIZE_FINISH, "");
        message = CARD_PATTERN.Replace(message, token => Mark(token, cardQueue, MissionSubMessageType.cardImage, CARD_REPLACE));
        message = SLOT_PATTERN.Replace(message, token => Mark(token, slotQueue, MissionSubMessageType.slotImage, SLOT_REPLACE));

        static string Mark(Match token, Queue<MissionSubMessageParam> queue, MissionSubMessageType type, string marker)
        {
            // Replace visits the matches from left to right, so the queue order equals the marker
            // order.
            queue.Enqueue(new(type, token.Groups[1].Value));
            return $"{SPLIT_CHAR}{marker}{SPLIT_CHAR}";
        }
    }

    private void SetSpeicalFontSize(string digits)
    {
        // A number too large for an int is ignored and leaves the earlier size.
        if (int.TryParse(digits, out var size)) usedSpecialFontSize = size;
    }

    private void GenerateBar(string message)
    {
        // Neighbouring tokens such as "{card_7}{card_8}" give ":card::card:", whose empty pieces
        // must not become texts.
        foreach (var piece in message.Split(SPLIT_CHAR, StringSplitOptions.RemoveEmptyEntries))
        {
            if (piece == CARD_REPLACE) AddPicture(cardImagePrefab, cardQueue);
            else if (piece == SLOT_REPLACE) AddPicture(slotImagePrefab, slotQueue);
            else Add(textPrefab, textList).Content = usedSpecialFontSize > 0 ? $"<size={usedSpecialFontSize}>{piece}{FONT_SIZE_FINISH}" : piece;
        }
    }

    private void AddPicture(MissionSubMessageImageBase pattern, Queue<MissionSubMessageParam> queue)
    {
        // A marker without a queued id adds nothing, for example when the message itself contains
        // ":card:".
        if (queue.TryDequeue(out var param)) Add(pattern, imageList).Init(param);
    }

    private T Add<T>(T pattern, List<T> pieces) where T : Component
    {
        var piece = SceneObject.Instantiate(pattern.Object, prefabParent).GetComponent<T>()!;
        // The copy takes over the template's state, so this lets a template be kept inactive.
        piece.Object.Active = true;
        pieces.Add(piece);
        return piece;
    }
}
