/*
 * Gives the draw settings that a chest's content refers to by fortuneChestParamId.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How a fortune chest draws its cards.</summary>
[ProtoContract]
public class FortuneChestParamExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string fortuneChestParamId { get; init; } = "";
    [ProtoMember(10)] public int NumberOfCardsInPool { get; init; }
    /// <summary>
    /// Shown in the chest's title ahead of the content's choice and change counts. Even 0 takes
    /// precedence, because only a missing row makes GetDescriptionTitle fall back to them.
    /// </summary>
    [ProtoMember(20)] public int NumberOfCardsDraw { get; init; }
    [ProtoMember(30)] public int LegendaryChance { get; init; }
    [ProtoMember(40)] public string chestDescription { get; init; } = "";

    public override string ID => fortuneChestParamId;

    public string ChestDescription => ChestDescriptionExcelEntity.TextOf(chestDescription);
}

public sealed class FortuneChestParamExcelManager : ExcelManager<FortuneChestParamExcelManager, FortuneChestParamExcelEntity, string>;
