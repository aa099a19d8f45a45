/*
 * Holds one row of the arena table, with values set only at initialisation. ArenaExcelManager
 * groups the rows by arenaType and orders them by arenaLv, so these two together identify a level.
 * The methods turn raw columns into usable values: a card level for a rarity, a mail template, or
 * the wonder types behind the stored numbers.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A level of a ladder: its ratings, maps and what it allows.</summary>
[ProtoContract]
public class ArenaExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public EArenaType arenaType { get; init; }
    [ProtoMember(20)] public int arenaLv { get; init; }
    [ProtoMember(30)] public string arenaName { get; init; } = "";
    [ProtoMember(50)] public int minGold { get; init; }
    [ProtoMember(60)] public int maxGold { get; init; }
    /// <summary>
    /// Both minELO and maxELO belong to the level: with 100 and 199, ratings 100 and 199 match and
    /// 200 does not.
    /// </summary>
    [ProtoMember(70)] public int minELO { get; init; }
    [ProtoMember(75)] public int FierceELONumber { get; init; }
    [ProtoMember(80)] public int maxELO { get; init; }
    [ProtoMember(81)] public int minELOCanMeet { get; init; }
    [ProtoMember(82)] public int maxELOCanMeet { get; init; }
    [ProtoMember(90)] public int matchmakingStartRange { get; init; }
    [ProtoMember(91)] public int matchmakingEndRange { get; init; }
    [ProtoMember(100)] public float winPlusRatio { get; init; }
    [ProtoMember(110)] public float loseMinusRatio { get; init; }
    /// <summary>
    /// Indexed by the rarity's SlotCardLevelIndex, so the list needs an entry for each index that
    /// can be asked for.
    /// </summary>
    [ProtoMember(120)] public List<int> slotCardLevel { get; init; } = [];
    [ProtoMember(130)] public float turnTime { get; init; }
    [ProtoMember(140)] public List<int> allowWonderType { get; init; } = [];
    [ProtoMember(150)] public List<int> mapIds { get; init; } = [];
    [ProtoMember(160)] public string enterRankReward { get; init; } = "";

    public override int ID => id;

    /// <summary>The level of cards that slots give.</summary>
    public int GetSlotCardLevelByRarity(CardRarityType rarity) => slotCardLevel[rarity.SlotCardLevelIndex()];

    /// <summary>
    /// The key is the level alone, so equal levels of different ladders share a style name.
    /// </summary>
    public string arenaStyleName => Localizer.GetLocalization("ArenaStyleName", arenaLv.ToString(), isShowErrorLog: true);

    /// <summary>The mail sent on entering the level; <c>null</c> if there is none.</summary>
    public MailTemplateExcelEntity? getEnterRankReward => MailTemplateExcelManager.Instance.GetDataByID(enterRankReward);

    /// <summary>A fierce arena shows its map in another look.</summary>
    public bool isFierceNow(int elo) => elo < FierceELONumber;

    /// <summary>
    /// Numbers that EWonderType does not define are dropped, so the result can be shorter than the
    /// column.
    /// </summary>
    public List<EWonderType> GetAllowWonderType() =>
        [.. allowWonderType.Select(type => (EWonderType)type).Where(Enum.IsDefined)];
}
