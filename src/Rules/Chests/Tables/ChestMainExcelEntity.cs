/*
 * Describes each chest type by its key, which also serves as the localization id of its name.
 * CardTier decides which tier's cards a roll may use before rarities are downgraded.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A chest type: its time and pictures.</summary>
[ProtoContract]
public class ChestMainExcelEntity : DataWithID<string>
{
    [ProtoMember(3)] public string chestType { get; init; } = "";
    [ProtoMember(10)] public TimeSpan requireTime { get; init; }
    /// <summary>
    /// When set, CardTier ignores the player's arena level and returns the highest Standard one. A
    /// chest from the cycle also looks up its content by that tier, so the type then needs a
    /// ChestInfoExcelEntity row at exactly that level.
    /// </summary>
    [ProtoMember(12)] public bool allowAllCards { get; init; }
    [ProtoMember(15)] public ChestFunctionalType chestFunctionalType { get; init; }
    [ProtoMember(20)] public string closeImageName { get; init; } = "";
    [ProtoMember(30)] public string openImageName { get; init; } = "";
    [ProtoMember(50)] public string topChestImageName { get; init; } = "";
    [ProtoMember(51)] public string secondTopChestImageName { get; init; } = "";
    [ProtoMember(60)] public string botChestImageName { get; init; } = "";
    [ProtoMember(70)] public int chestDetailOrder { get; init; }
    [ProtoMember(80)] public EChestImgForGiftType ChestImgForGiftType { get; init; }
    [ProtoMember(90)] public string ChestSlotImg { get; init; } = "";

    public override string ID => chestType;

    public string chestName => Localizer.GetLocalization("ChestNameCategory", chestType);

    /// <summary>The arena tier whose cards a chest of this type and tier can hold.</summary>
    public int CardTier(int arenaLv) => allowAllCards ? ArenaExcelManager.Instance.GetMaxLv(EArenaType.Standard) : arenaLv;
}

public sealed class ChestMainExcelManager : ExcelManager<ChestMainExcelManager, ChestMainExcelEntity, string>;

/// <summary>
/// Rows serialize these as numbers counted from 0, so new members belong at the end. One inserted
/// before Change would make a stored 3, now Fortune, read as Change.
/// </summary>
public enum ChestFunctionalType
{
    Normal,
    Select,
    Change,
    Fortune,
    CycleChest,
}

public enum EChestImgForGiftType
{
    /// <summary>
    /// Not the default: a row that leaves ChestImgForGiftType unset holds 0, which is Normal.
    /// </summary>
    None = -1,
    Normal = 0,
    VIPType1 = 1,
    VIPType2 = 2,
    VIPTypeDouble = 3,
    FixChestType1 = 4,
    FixChestType2 = 5,
}
