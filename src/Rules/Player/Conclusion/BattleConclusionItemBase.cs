/*
 * Base of the items that BattleConclusionContainer keeps in a table, one for each
 * battleConclusionType. A new subclass needs its own ProtoInclude number, or protobuf-net cannot
 * serialise it through this base. Those numbers identify the subclass in the encoded data, so both
 * ends must agree on them, and they must not clash with each other or with member 10.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>One kind of what a battle changes for a player.</summary>
[ProtoContract]
[ProtoInclude(10001, typeof(BattleConclusion_Basic))]
[ProtoInclude(10002, typeof(BattleConclusion_LastDeck))]
[ProtoInclude(10003, typeof(BattleConclusion_NormalWinLose))]
[ProtoInclude(10004, typeof(BattleConclusion_UpdateCard))]
[ProtoInclude(10005, typeof(BattleConclusion_DisplayPlayer))]
[ProtoInclude(10006, typeof(BattleConclusion_ELO))]
[ProtoInclude(10007, typeof(BattleConclusion_Chest))]
[ProtoInclude(10008, typeof(BattleConclusion_Reward))]
[ProtoInclude(10009, typeof(BattleConclusion_Replay))]
[ProtoInclude(10010, typeof(BattleConclusion_UpdateArenaAndShop))]
[ProtoInclude(10011, typeof(BattleConclusion_PastRivals))]
[ProtoInclude(10101, typeof(BattleConclusion_SingleBattle))]
[ProtoInclude(10102, typeof(BattleConclusion_UnionBattle))]
[ProtoInclude(10103, typeof(BattleConclusion_FairBattle))]
[ProtoInclude(10104, typeof(BattleConclusion_Campaign))]
[ProtoInclude(10105, typeof(BattleConclusion_Mission))]
[ProtoInclude(10106, typeof(BattleConclusion_UnionTerritory))]
[ProtoInclude(10107, typeof(BattleConclusion_Knockout))]
[ProtoInclude(10108, typeof(BattleConclusion_FFA_Connect))]
public abstract class BattleConclusionItemBase(HashSet<EBattleConclusionParam>? parameters = null)
{
    /// <summary>Which parts apply.</summary>
    [ProtoMember(10)] public HashSet<EBattleConclusionParam> conclusionParams = parameters ?? [];

    /// <summary>
    /// The container's key: a second item with the same value replaces the first, and a subclass
    /// without an override is filed under None.
    /// </summary>
    public virtual EBattleConclusionType battleConclusionType => EBattleConclusionType.None;

    /// <summary>
    /// An override that returns false makes RemoveItemsNotSendToClient drop the item.
    /// </summary>
    public virtual bool shouldSendToClient => true;
}
