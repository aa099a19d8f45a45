/*
 * Links a news ticker row to one occurrence of its union activity, so that separate occurrences
 * can be told apart.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A run of a union activity was announced.</summary>
[ProtoContract]
public class ActivityNotifyRelationDBEntity
{
    [ProtoMember(1)] public int Key { get; set; }
    [ProtoMember(3)] public string activityID { get; set; } = "";
    [ProtoMember(4)] public string newsTickerIdentifier { get; set; } = "";
    [ProtoMember(5)] public int actSequenceValue { get; set; }

    public ActivityNotifyRelationDBEntity() { }

    /// <summary>
    /// Both ids come from the ticker row, while the caller supplies the occurrence; Key stays 0.
    /// </summary>
    public ActivityNotifyRelationDBEntity(UnionNewsTickerExcelEntity row, int occurrence) =>
        (activityID, newsTickerIdentifier, actSequenceValue) = (row.unionActivityID, row.ID, occurrence);
}
