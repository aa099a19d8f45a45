/*
 * Describes emojis as table rows and answers which of them are shown, on sale or given by default.
 * The manager's Init loads the table and then keeps the opened rows only, and the list methods
 * filter what GetList returns after that. Names are localised on demand from the row's own fields.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>An emoji that players send in battles.</summary>
[ProtoContract]
public class MotionEmojiExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string emojiID { get; init; } = "";
    [ProtoMember(20)] public string emojiName { get; init; } = "";
    [ProtoMember(30)] public bool isDefault { get; init; }
    [ProtoMember(40)] public int showingIndex { get; init; }
    [ProtoMember(50)] public bool isOpening { get; init; }
    [ProtoMember(55)] public bool isShowing { get; init; }
    [ProtoMember(60)] public bool isSaleing { get; init; }
    [ProtoMember(70)] public EEmojiType emojiType { get; init; }
    [ProtoMember(80)] public EEmojiGetPath getPath { get; init; }
    /// <summary>
    /// The id of a hero's card, read only if getPath is CharacterReward. If no card has this id,
    /// the display name falls back to the text stored for emojiID.
    /// </summary>
    [ProtoMember(90)] public int belongRole { get; init; }
    [ProtoMember(100)] public bool useFlying { get; init; }

    public override string ID => emojiID;

    /// <summary>A hero's emojis are named after the hero and the mood.</summary>
    public string GetDisplayName() => getPath == EEmojiGetPath.CharacterReward && BaseCardExcelManager.Instance.GetDataByID(belongRole) is { } hero
        ? string.Format(Localizer.GetLocalization("UIEmoji", $"{emojiType}"), hero.cardName)
        : Localizer.GetLocalization("EmojiNameCategory", emojiID);
}

public sealed class MotionEmojiExcelManager : ExcelManager<MotionEmojiExcelManager, MotionEmojiExcelEntity, string>
{
    public override bool Init(bool forceInit = false)
    {
        // The filter must follow the load, and it runs only if the base reports success; the
        // caller gets that result unchanged.
        var isLoaded = base.Init(forceInit);
        if (isLoaded) KeepRows(static emoji => emoji.isOpening);
        return isLoaded;
    }

    /// <summary>
    /// FindAll makes a new list that the caller may reorder, but the rows in it are shared. They
    /// come in the order of GetList, not by showingIndex.
    /// </summary>
    public List<MotionEmojiExcelEntity> GetAllShowingEmojis() => GetList().FindAll(static emoji => emoji.isShowing);

    public List<string> GetDefaultEmojiIds() => [.. GetList().Where(static emoji => emoji.isDefault).Select(static emoji => emoji.emojiID)];

    public List<MotionEmojiExcelEntity> GetNonDefaultEmojis() => GetList().FindAll(static emoji => !emoji.isDefault);

    /// <summary>What is shown for an unknown id.</summary>
    public MotionEmojiExcelEntity? GetOneDefault() => GetList().FirstOrDefault();

    public List<MotionEmojiExcelEntity> GetSaleingEmojis() => GetList().FindAll(static emoji => emoji.isSaleing);

    /// <summary>Those of the given ones that have the type, and then all others of it that are on sale.</summary>
    public List<MotionEmojiExcelEntity> SelectSpecificEmojiByType(List<string> ids, EEmojiType emojiType)
    {
        // Unknown ids give null and are dropped by OfType. The order of the ids is kept, and
        // isSaleing is not asked, so an emoji that is no longer sold stays selectable.
        var selected = ids.Select(GetDataByID).OfType<MotionEmojiExcelEntity>().Where(emoji => emoji.emojiType == emojiType).ToList();
        // Except leaves out what is already selected: with ids a and b, and b and c on sale, the
        // result is a, b, c.
        selected.AddRange(GetList().Where(emoji => emoji.isSaleing && emoji.emojiType == emojiType).Except(selected));
        return selected;
    }
}

/// <summary>
/// The names are also text keys in "UIEmoji", and protobuf stores the numbers, so add members at
/// the end and rename them together with their texts.
/// </summary>
public enum EEmojiType
{
    None,
    Happy,
    Angry,
    Sad,
}

public enum EEmojiGetPath
{
    None,
    Shop,
    CharacterReward,
    Event,
}
