using ProtoBuf;

namespace ZarnGame;

/// <summary>The player's choices while opening a chest: from a slot's key to the key of the chosen entry.</summary>
[ProtoContract]
public class PlayerSeleteOrChangeForChest
{
    [ProtoMember(10)] public Dictionary<int, int> selectData { get; set; } = [];
    [ProtoMember(20)] public Dictionary<int, int> changeData { get; set; } = [];
}
