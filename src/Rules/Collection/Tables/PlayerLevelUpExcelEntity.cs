/*
 * Holds the row of one account level, keyed by that level.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What an account level needs and allows.</summary>
[ProtoContract]
public class PlayerLevelUpExcelEntity : DataWithID<int>
{
    [ProtoMember(30)] public int lv { get; init; }
    [ProtoMember(32)] public float LifeIncRatio { get; init; }
    [ProtoMember(34)] public float AttackIncRatio { get; init; }
    /// <summary>
    /// GetLvExpFromCul subtracts this level by level: if levels 1, 2 and 3 need 0, 100 and 200, a
    /// total of 130 gives level 2 with 30 left.
    /// </summary>
    [ProtoMember(40)] public int requireExp { get; init; }
    [ProtoMember(50)] public int cumulativeExp { get; init; }
    [ProtoMember(60)] public int minNumberOfDeck { get; init; }
    [ProtoMember(70)] public int maxNumberOfDeck { get; init; }
    [ProtoMember(80)] public int maxNormalMissionCount { get; init; }
    [ProtoMember(90)] public int maxFriendNum { get; init; }
    /// <summary>
    /// SlotCardLevelIndex turns a rarity into a position here; a list too short for it makes
    /// GetSlotCardLevelByRarity throw.
    /// </summary>
    [ProtoMember(100)] public List<int> slotCardLevel { get; init; } = [];
    [ProtoMember(110)] public int WonderPowerLevel { get; init; }

    public override int ID => lv;

    /// <summary>The level of cards that slots give.</summary>
    public int GetSlotCardLevelByRarity(CardRarityType rarity) => slotCardLevel[rarity.SlotCardLevelIndex()];
}
