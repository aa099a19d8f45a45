using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public record struct MapSlotCoordinate(int x, int y)
{
    [ProtoMember(100)] public int x = x;
    [ProtoMember(110)] public int y = y;

    public readonly int DistanceTo(MapSlotCoordinate other) => Math.Abs(x - other.x) + Math.Abs(y - other.y);

    /// <summary>The text of a battle's record rows: "x,y".</summary>
    public readonly string ToRecordString() => $"{x},{y}";

    /// <summary>Starts from (0, 0) and keeps what parsed before a part fails.</summary>
    public static MapSlotCoordinate FromRecordString(string? text)
    {
        var coordinate = new MapSlotCoordinate(0, 0);
        var parts = (text ?? "").Split(',');
        if (!int.TryParse(parts[0], out coordinate.x)) return coordinate;
        if (parts.Length > 1) int.TryParse(parts[1], out coordinate.y);
        return coordinate;
    }
}
