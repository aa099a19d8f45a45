using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A notice before a union activity starts.</summary>
[ProtoContract]
public class UnionNewsTickerExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(2)] public string unionActivityID { get; init; } = "";
    [ProtoMember(3)] public List<int> countDownNotify { get; init; } = [];
    [ProtoMember(4)] public List<int> notifyDuration { get; init; } = [];
    [ProtoMember(5)] public string contentEN { get; init; } = "";
    [ProtoMember(6)] public string contentZH { get; init; } = "";
    [ProtoMember(7)] public string contentCN { get; init; } = "";

    public override string ID => id;
}

public sealed class UnionNewsTickerExcelManager : ExcelManager<UnionNewsTickerExcelManager, UnionNewsTickerExcelEntity, string>;
