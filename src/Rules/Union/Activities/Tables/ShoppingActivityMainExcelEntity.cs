using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A union shopping event.</summary>
[ProtoContract]
public class ShoppingActivityMainExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public List<string> targetIdList { get; init; } = [];
    [ProtoMember(30)] public List<string> openStageList { get; init; } = [];

    public override string ID => id;

    /// <summary>The target after this one, cyclically; the first for an unknown one, and <c>null</c> if there are no targets.</summary>
    public string? GetNextTargetId(string? input) =>
        targetIdList.Count == 0 ? null : targetIdList[(targetIdList.FindLastIndex(target => target == input) + 1) % targetIdList.Count];
}

public sealed class ShoppingActivityMainExcelManager : ExcelManager<ShoppingActivityMainExcelManager, ShoppingActivityMainExcelEntity, string>
{
    public ShoppingActivityMainExcelEntity? GetEventIdByTargetID(string targetId) => GetList().Find(row => row.targetIdList.Contains(targetId));
}
