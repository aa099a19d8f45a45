using ProtoBuf;

namespace ZarnGame.Server;

internal sealed class RoomTable() : RecordTable<int, RoomRecord>("rooms");

/// <summary>With its rows in <see cref="RoomInputTable"/>, this is all that is needed to rebuild a room.</summary>
[ProtoContract]
internal sealed class RoomRecord
{
    /// <summary>As it was before the first input; battles run on copies.</summary>
    [ProtoMember(1, IsRequired = true)] public ZezBattleRoomSetting Setting { get; set; } = new();

    /// <summary>By player index.</summary>
    [ProtoMember(2)] public List<RoomSeat> Seats { get; set; } = [];

    [ProtoMember(3)] public DateTime? FinishedAt { get; set; }

    [ProtoMember(4, IsRequired = true)] public int ReplayKey { get; set; } = -1;
}
