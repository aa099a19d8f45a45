/*
 * Defines table rows that govern when a computer player sends emojis, and finds the row for an
 * arena level and deck strength. The first exact match in list order wins, otherwise the first row
 * of the table, so the result is null only if the table is empty.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>When a computer player sends an emoji.</summary>
[ProtoContract]
public class AIUsingEmojiExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string id { get; init; } = "";
    [ProtoMember(20)] public int arenaLv { get; init; }
    [ProtoMember(30)] public EAIDeckStrengh deckStrength { get; init; }
    /// <summary>
    /// Tags 40 and 41 pair this threshold with its chance, as 60 and 61 do for the combo count.
    /// </summary>
    [ProtoMember(40)] public int damageThreshold { get; init; }
    [ProtoMember(41)] public int damageChance { get; init; }
    [ProtoMember(50)] public int lethalChance { get; init; }
    [ProtoMember(60)] public int comboCount { get; init; }
    [ProtoMember(61)] public int comboChance { get; init; }
    [ProtoMember(70)] public int delaySecondLowerBound { get; init; }
    [ProtoMember(71)] public int delaySecondUpperBound { get; init; }

    public override string ID => id;
}

public sealed class AIUsingEmojiExcelManager : ExcelManager<AIUsingEmojiExcelManager, AIUsingEmojiExcelEntity, string>
{
    /// <summary>The first row when none fits.</summary>
    public AIUsingEmojiExcelEntity? GetUsingExcelByLevelAndType(int arenaLv, EAIDeckStrengh strength) =>
        GetList().Find(row => row.arenaLv == arenaLv && row.deckStrength == strength) ?? GetList().FirstOrDefault();
}
