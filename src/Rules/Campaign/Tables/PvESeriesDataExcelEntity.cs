using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A character's story on the world map.</summary>
[ProtoContract]
public class PvESeriesDataExcelEntity : DataWithID<int>
{
    [ProtoMember(5)] public int seiresID { get; init; }
    [ProtoMember(10)] public int charCardID { get; init; }
    [ProtoMember(20)] public string charName { get; init; } = "";
    [ProtoMember(30)] public float positionX { get; init; }
    [ProtoMember(40)] public float positionY { get; init; }
    [ProtoMember(45)] public string ModleName { get; init; } = "";
    [ProtoMember(50)] public List<string> unlockCondition { get; init; } = [];
    [ProtoMember(60)] public string unlockInfo { get; init; } = "";
    [ProtoMember(70)] public string chapterName { get; init; } = "";

    public override int ID => seiresID;
}

public sealed class PvESeriesDataExcelManager : ExcelManager<PvESeriesDataExcelManager, PvESeriesDataExcelEntity, int>;
