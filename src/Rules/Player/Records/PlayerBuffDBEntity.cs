using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A timed bonus on battle rewards.</summary>
[ProtoContract]
public class PlayerBuffDBEntity
{
    private PlayerBuffExcelEntity? m_excel;

    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public string BuffID { get; set; } = "";
    [ProtoMember(40), EndTime] public DateTime EndTime { get; set; }

    /// <summary>When the end was last set.</summary>
    [Stored(1)] public DateTime ChangedAt { get; set; }

    /// <summary><c>null</c> if the decoration has no table row.</summary>
    public PlayerBuffExcelEntity? excel => m_excel ??= PlayerBuffExcelManager.Instance.GetDataByID(BuffID);
}
