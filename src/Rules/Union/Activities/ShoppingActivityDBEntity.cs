/*
 * Ties a run of the shopping event to its row in the event table, to the item being collected and
 * to its boss fight stages.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>What a union collects in one run of the shopping event.</summary>
[ProtoContract]
public class ShoppingActivityDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int ActivityKey { get; set; }
    [ProtoMember(30)] public string ShoppingActivityMainId { get; set; } = "";
    [ProtoMember(40)] public string shoppingActivityTargetId { get; set; } = "";
    /// <summary>
    /// The initializer keeps this an empty list, not null, when the data has no stages.
    /// </summary>
    [ProtoMember(60)] public List<UnionBossFightStageDBEntity> stagesInThisActivity { get; set; } = [];

    public ShoppingActivityDBEntity() { }

    /// <summary>
    /// Sets the two ids alone; both keys stay 0 and the stages empty. The target isn't checked
    /// against the event's targetIdList.
    /// </summary>
    public ShoppingActivityDBEntity(ShoppingActivityMainExcelEntity main, string targetId) =>
        (ShoppingActivityMainId, shoppingActivityTargetId) = (main.id, targetId);
}
