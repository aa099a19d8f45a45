using ProtoBuf;

namespace ZarnGame;

/// <summary>Where and how a player starts; the i-th start point of a map is player i's.</summary>
[ProtoContract]
public class StartPointData
{
    [ProtoMember(10)] public int x;
    [ProtoMember(20)] public int y;
    [ProtoMember(30)] public EDirection startDirection;

    public StartPointData() { }

    public StartPointData(int x, int y, EDirection startDirection)
    {
        this.x = x;
        this.y = y;
        this.startDirection = startDirection;
    }
}
