/*
 * Holds one level of one wonder as a table row, keyed by wonder and level together, with
 * parameters that can be read singly or as a list.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The numbers of a wonder at one of its levels.</summary>
[ProtoContract]
public class WonderLevelExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string wonderID { get; init; } = "";
    [ProtoMember(20)] public int wonderLevel { get; init; }
    [ProtoMember(30)] public int manaCost { get; init; }
    /// <summary>
    /// paramList keeps this order, so param1 is at index 0 and param6 at index 5.
    /// </summary>
    [ProtoMember(210)] public float param1 { get; init; }
    [ProtoMember(220)] public float param2 { get; init; }
    [ProtoMember(230)] public float param3 { get; init; }
    [ProtoMember(240)] public float param4 { get; init; }
    [ProtoMember(250)] public float param5 { get; init; }
    [ProtoMember(260)] public float param6 { get; init; }

    /// <summary>A new list at every read.</summary>
    public List<float> paramList => [param1, param2, param3, param4, param5, param6];

    public override string ID => $"{wonderID}_{wonderLevel}";
}
