using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A medal that a player owns.</summary>
[ProtoContract]
public class PlayerOwnedMedalDBEntity
{
    private MedalExcelEntity? m_excel;

    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public string MedalID { get; set; } = "";
    [ProtoMember(40)] public DateTime StartTime { get; set; }
    [ProtoMember(50), EndTime] public DateTime EndTime { get; set; }
    [ProtoMember(60)] public int Count { get; set; }

    /// <summary><c>null</c> if the medal has no table row.</summary>
    public MedalExcelEntity? excel => m_excel ??= MedalExcelManager.Instance.GetDataByID(MedalID);
}
