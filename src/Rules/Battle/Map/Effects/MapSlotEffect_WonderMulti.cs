using ProtoBuf;

namespace ZarnGame;

/// <summary>A wonder's slot on a board for up to four teams.</summary>
[ProtoContract]
public class MapSlotEffect_WonderMulti : MapSlotEffect_Wonder
{
    /// <summary>By the owning team.</summary>
    public static readonly string[] TextureNames = ["WonderPlayer", "WonderRival", "WonderRivalBlue", "WonderRivalYellow"];
}
