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
}

public sealed class ShoppingActivityMainExcelManager : ExcelManager<ShoppingActivityMainExcelManager, ShoppingActivityMainExcelEntity, string>;
