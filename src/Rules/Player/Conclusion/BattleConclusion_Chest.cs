/*
 * Pairs a chest status with the list of chests won, as a conclusion item of kind Chest.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>The chests won.</summary>
[ProtoContract]
public class BattleConclusion_Chest(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    [ProtoMember(110)] public EAfterBattleChestStatus chestStatus;
    /// <summary>
    /// Starts empty, so a battle without chests gives an empty list, not null.
    /// </summary>
    [ProtoMember(120)] public List<ChestDBEntity> chestList = [];

    public BattleConclusion_Chest() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.Chest;
}
