/*
 * Stores a starting buff as the id of its table row plus the parameters drawn for it.
 * GetBannedCardList reads intParamList as card ids for ban buffs.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A buff that an event battle gives at its start.</summary>
[ProtoContract]
public class SingleBattleStartingBuffDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int mainRecordKey { get; set; }
    [ProtoMember(25)] public string specialGeneralBuffId { get; set; } = "";
    [ProtoMember(27)] public OwnerOfBuff_SingleBattle buffOwner { get; set; }
    [ProtoMember(30)] public int intParam { get; set; }
    [ProtoMember(31)] public int intParam2 { get; set; }
    [ProtoMember(40)] public string intParamListInStr { get; set; } = "";
    [ProtoMember(60)] public string stringParam { get; set; } = "";

    /// <summary>Stored as numbers joined by ":".</summary>
    public List<int> intParamList
    {
        // Skips pieces that aren't numbers, so "3:x:7" gives 3 and 7. Each read builds a new list;
        // to change the stored value, assign a whole list.
        get => [.. intParamListInStr.Split(':').Where(static part => int.TryParse(part, out _)).Select(int.Parse)];
        set => intParamListInStr = string.Join(':', value);
    }

    /// <summary>
    /// Leaves out key and mainRecordKey, so equal buffs of different runs match. The list is
    /// compared as text, which makes 1:2 differ from 2:1.
    /// </summary>
    public bool IsSame(SingleBattleStartingBuffDBEntity other) =>
        (specialGeneralBuffId, buffOwner, intParam, intParam2, intParamListInStr, stringParam)
        == (other.specialGeneralBuffId, other.buffOwner, other.intParam, other.intParam2, other.intParamListInStr, other.stringParam);
}

/// <summary>
/// Stored by number in buffOwner; buffs drawn for a run are produced with Player.
/// </summary>
public enum OwnerOfBuff_SingleBattle
{
    All = 0,
    Player = 1,
    AI = 2,
}
