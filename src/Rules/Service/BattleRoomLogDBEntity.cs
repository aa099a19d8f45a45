using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>Something went wrong in a battle room.</summary>
[ProtoContract]
public class BattleRoomLogDBEntity
{
    public int key { get; set; }
    public int roomId { get; set; }
    public DateTime occurTime { get; set; }
    public string reason { get; set; } = "";
    public string full_reason { get; set; } = "";
}
