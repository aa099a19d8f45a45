/*
 * Links a run of a union activity to the table row of the war fought in it.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One territory war.</summary>
[ProtoContract]
public class TerritoryActivityDBEntity
{
    [ProtoMember(1)] public int Key { get; set; }
    [ProtoMember(2)] public int ActivityKey { get; set; }
    [ProtoMember(3)] public string TerritoryActivityId { get; set; } = "";

    public TerritoryActivityDBEntity() { }

    /// <summary>
    /// Key is left at 0 here, and TerritoryKey in UnionActivity_TerritoryEventData reports whatever
    /// it holds, so assign it before relying on that value.
    /// </summary>
    public TerritoryActivityDBEntity(TerritoryFightMainExcelEntity main, int activityKey) => (TerritoryActivityId, ActivityKey) = (main.id, activityKey);

    public override string ToString() => $"[Territory Activity DBEntity]ActivityKey = {ActivityKey}, TerritoryActivityId={TerritoryActivityId}";
}
