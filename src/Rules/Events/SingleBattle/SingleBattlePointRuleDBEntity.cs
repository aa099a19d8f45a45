using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A score rule drawn for a run.</summary>
[ProtoContract]
public class SingleBattlePointRuleDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int mainRecordKey { get; set; }
    [ProtoMember(30)] public string groupName { get; set; } = "";
    /// <summary>The id of a row of the point table.</summary>
    [ProtoMember(40)] public string ruleName { get; set; } = "";
}
