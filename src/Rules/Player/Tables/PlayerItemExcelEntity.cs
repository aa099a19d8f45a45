/*
 * Describes a row of the player item table: its effect, the parameters for it and how the item is
 * shown. Name and description aren't stored but looked up by itemID on each read, from two
 * separate text categories.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>An item that players own and use.</summary>
[ProtoContract]
public class PlayerItemExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string itemID { get; init; } = "";
    [ProtoMember(20)] public EItemEffectType ItemEffectType { get; init; }
    [ProtoMember(30)] public string strParam { get; init; } = "";
    [ProtoMember(40)] public TimeSpan timeParam { get; init; }
    /// <summary>
    /// GetAllEnablePlayerItemTable leaves out rows where this is false, but they stay in the table
    /// itself.
    /// </summary>
    [ProtoMember(45)] public bool IsEnable { get; init; }
    [ProtoMember(50)] public string itemImage { get; init; } = "";
    [ProtoMember(60)] public string GainItemImage { get; init; } = "";
    [ProtoMember(70)] public string GainItemTail { get; init; } = "";
    [ProtoMember(80)] public bool IsRestockable { get; init; }
    [ProtoMember(90)] public bool IsShowIfNotItem { get; init; }

    public override string ID => itemID;

    public bool IsReachNewArenaItem => ItemEffectType == EItemEffectType.ReachNewArena;

    public string itemName => Localizer.GetLocalization("PlayerItemCategory", itemID);
    public string itemIntro => Localizer.GetLocalization("PlayerItemDescCategory", itemID);
}

/// <summary>
/// Protobuf stores the number, which follows from the position: ReachNewArena is 6, and a kind
/// inserted before it would make stored rows mean another effect.
/// </summary>
public enum EItemEffectType
{
    None,
    OpenAllChest,
    GetPlayerBuff,
    ReduceOpeningChestTime,
    SendShareGift,
    GoToShop,
    ReachNewArena,
}
