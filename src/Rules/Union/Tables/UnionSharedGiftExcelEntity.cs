using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A gift for a whole union.</summary>
[ProtoContract]
public class UnionSharedGiftExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string SharedGiftID { get; init; } = "";
    [ProtoMember(10)] public List<string> rewardList { get; init; } = [];

    public override string ID => SharedGiftID;
}

public sealed class UnionSharedGiftExcelManager : ExcelManager<UnionSharedGiftExcelManager, UnionSharedGiftExcelEntity, string>;
